import { SHEET } from './writer.ts';

// Sets chapters on pages as a book does. All measures are pixels from a page's top edge.

/** Below this lies the footer. */
const LIMIT = SHEET.height - 74;
/** A page filled beyond this takes no further chapter. */
const FULL = 0.72 * SHEET.height;
/** About what a page holds below its heading. */
const ROOM = LIMIT - 130;
/** Two lines of text. */
const OPENING = 60;

/** What never ends a page. */
const leads = (node: Node | null | undefined): boolean => node instanceof Element && node.matches('h2, h3, h4, thead');

const heightOf = (element: Element): number => element.getBoundingClientRect().height;

function inWords(text: Text): string[] {
  const words = new Intl.Segmenter(undefined, { granularity: 'word' }).segment(text.data);
  return Array.from(words, ({ segment }) => segment);
}

/** What the second part of a table or a numbered list takes over from the first. */
function carryOver(first: Element, second: Element): void {
  if (first instanceof HTMLTableElement && first.tHead) second.prepend(first.tHead.cloneNode(true));
  if (first instanceof HTMLOListElement) second.setAttribute('start', String(first.start + first.children.length));
}

/**
 * Takes children off a block's end until the page `fits`, and gives them in a copy of the block. A child taller than
 * `whole` is cut in turn. Where nothing of the block can stay, it is left as it was.
 */
function cut(block: Element, fits: () => boolean, whole: number): Element | undefined {
  const rest = block.cloneNode() as Element;
  for (const node of [...block.childNodes]) if (node instanceof Text) node.replaceWith(...inWords(node));
  const endsOpen = (): boolean => leads(block.lastElementChild) || block.lastChild?.nodeValue?.trim() === '';
  for (let last = block.lastChild; last && (!fits() || endsOpen()); last = block.lastChild) {
    const tall = last instanceof Element && !leads(last) && heightOf(last) > whole;
    rest.prepend((tall && cut(last as Element, fits, whole)) || last);
  }
  const stays = block.hasChildNodes();
  if (stays) carryOver(block, rest);
  else block.append(...rest.childNodes);
  for (const part of [block, rest]) part.normalize();
  return stays ? rest : undefined;
}

/** Replaces the chapters in a box, each a page of any length, by pages that hold what fits. `cont` marks a repeated heading. */
export function pdfFlow(box: Element, cont: string): void {
  const chapters = [...box.querySelectorAll('.pdf-page')];
  const model = chapters[0]?.cloneNode() as Element | undefined;
  if (!model) return;
  model.append(chapters[0]!.lastElementChild!.cloneNode(true));
  for (const chapter of chapters) chapter.remove();

  let page: Element | undefined;
  const blocks = (): Element[] => [...page!.children].slice(0, -1);
  const put = (...more: Element[]): void => page!.lastElementChild!.before(...more);
  const used = (): number => blocks().at(-1)!.getBoundingClientRect().bottom - page!.getBoundingClientRect().top;
  const fits = (): boolean => used() <= LIMIT;

  function newPage(...first: Element[]): void {
    page = box.appendChild(model!.cloneNode(true) as Element);
    put(...first);
  }

  function continued(heading: Element): Element {
    const copy = heading.cloneNode(true) as Element;
    copy.append(' ', Object.assign(document.createElement('small'), { textContent: `(${cont})` }));
    return copy;
  }

  function place(block: Element, heading: Element): void {
    put(block);
    while (!fits()) {
      const before = blocks().slice(0, -1);
      // Under another chapter, a heading doesn't stay behind with just its opening line either.
      const opens = (other: Element): boolean =>
        before[0] !== heading && other.previousElementSibling === heading && heightOf(other) < OPENING;
      const lead = before.slice(before.findLastIndex(other => !leads(other) && !opens(other)) + 1);
      const alone = lead.length === before.length;
      const rest = (alone || heightOf(block) > ROOM) && (cut(block, fits, ROOM) ?? (alone && cut(block, fits, 0)));
      if (rest) {
        newPage(continued(heading), rest);
        block = rest;
      } else if (alone) return;
      else newPage(...(lead.includes(heading) ? [] : [continued(heading)]), ...lead, block);
    }
  }

  for (const chapter of chapters) {
    const [heading, ...body] = [...chapter.children].slice(0, -1) as [Element, ...Element[]];
    if (!page || used() > FULL) newPage();
    for (const block of [heading, ...body]) place(block, heading);
  }
  for (const [i, footer] of box.querySelectorAll('.pdf-page > footer').entries()) footer.append(` · ${i + 1}`);
}
