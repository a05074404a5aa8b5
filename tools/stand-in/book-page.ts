/*
 * Decodes a birth from the address's fragment, works out its pillars and fills the page's main
 * element with a cover and four chapters. The query then decides what happens: with "pdf" the
 * pages are drawn and go to the parent window as one PDF, otherwise they stay on screen and
 * scrolling reports the page in sight. Both ways talk to the parent through the same kind of
 * message, and so does a failure.
 */
import { fontsOf } from '../../public/app/reports/pdf/fonts.ts';
import { drawPages } from '../../public/app/reports/pdf/press.ts';
import { SHEET, writePdf } from '../../public/app/reports/pdf/writer.ts';
import { type Html, html, type Piece } from '../../public/app/shell/html.ts';
import { EL_CLASS } from '../../public/app/shell/icons.ts';
import { b64d } from '../../public/app/shell/link.ts';
import { placeOf } from '../../public/app/shell/places.ts';
import { BRANCH_HANJA, computeSaju, gzHanja, mod, STEM_ELEMENT, STEM_HANJA } from '../../public/engine/manse.ts';
import { ttiMates } from '../../public/features.ts';
import { tenGodOfBranch } from '../../public/fortune.ts';
import { BOOKX } from '../../public/lang/ko_book.ts';
import { NAMES } from '../../public/lang/ko_names.ts';

// Stands in for the web's book page, in the browser: a few pages for the person in its address, and every message.

type BookCode = Parameters<typeof computeSaju>[0] & { name: string; city: string; tier?: 'gold' };

const NOTICE = '실제 분석서를 대신하는 견본이에요. 몇 쪽만 담았어요.';

/**
 * Each message carries k = 'book', by which a listener can tell it from others. The target '*'
 * lets it reach a parent of another origin, as the app is on a phone.
 */
const tell = (message: object): void => parent.postMessage({ k: 'book', ...message }, '*');

const entry = (title: string, ...lines: string[]): Html =>
  html`<h3>${title}</h3>${lines.map(line => html`<p>${line}</p>`)}`;

/**
 * The day's stem gives the element, which picks the season's text and both pictures; the year's
 * branch picks the matching animals. Three month branches share a season: branch 2 gives index 0,
 * branch 5 gives 1, and branch 1 wraps round to 11 and gives 3. A pillar can be missing, so the
 * chart wraps only those that exist.
 */
function bookOf({ name, city, tier, ...birth }: BookCode): { style: string; pages: Html } {
  const { tz, lon } = placeOf(city);
  const { hour, day, month, year } = computeSaju({ ...birth, tz, lon }).pillars;
  const element = STEM_ELEMENT[day.stem]!;
  // Spring begins with the tiger's month, the third branch.
  const season = BOOKX.SEASON[element]![Math.floor(mod(month.branch - 2, 12) / 3)]!;
  const { good, bad } = ttiMates(year.branch);
  const signs = (...animals: number[]): string => animals.map(animal => `${NAMES.animals[animal]}띠`).join(' · ');
  const [god] = NAMES.tenGods[tenGodOfBranch(day.stem, day.branch)];
  const stem = [STEM_HANJA[day.stem]!, NAMES.stems[day.stem]!, NAMES.elements[element]!] as const;
  const branch = [BRANCH_HANJA[day.branch]!, NAMES.branches[day.branch]!, NAMES.animals[day.branch]!] as const;
  const chapters: [title: string, body: Piece][] = [
    [
      BOOKX.iljuT(gzHanja(day)),
      html`<div class="chart">${[hour, day, month, year].map(pillar => pillar && html`<b>${gzHanja(pillar)}</b>`)}</div>
        <p>${BOOKX.ilju(...stem, ...branch, god)}</p>`,
    ],
    [BOOKX.seasonT, html`<p>${BOOKX.seasonLead}</p>${entry(season.t, season.b)}`],
    [
      BOOKX.matchT,
      [
        entry(`${BOOKX.mTtiGood}: ${signs(...good)}`, BOOKX.mSamhap, BOOKX.mYukhap),
        entry(`${BOOKX.mTtiChung}: ${signs(bad)}`, BOOKX.mChung, BOOKX.matchNote),
      ],
    ],
    ['맺음말', html`<p>${BOOKX.endNote}</p><p>${NOTICE}</p>`],
  ];
  // The cover counts as page 1, so the first chapter, at i = 0, gets the number 2.
  return {
    style: `--paper:url(paper_${EL_CLASS[element]}.jpg);--cover:url(cover_${tier ? 'gold_' : ''}${EL_CLASS[element]}.jpg)`,
    pages: html`<section class="cover"><div><h1>사주명리 분석서</h1><p>${name}</p></div><footer>${NOTICE}</footer></section>
      ${chapters.map(([title, body], i) => html`<section><h2>${title}</h2>${body}<footer>${i + 2}</footer></section>`)}`,
  };
}

function view(book: HTMLElement): void {
  const total = book.children.length;
  let large = false;
  // Fits a sheet to the window's width: a window half as wide as the sheet gives 0.5, or 1 while
  // enlarged.
  const zoom = (): void => book.style.setProperty('zoom', String(((large ? 2 : 1) * innerWidth) / SHEET.width));
  // Pages follow each other downwards, so the number of tops above the window's middle is the
  // current page: with three above it and the fourth below, this gives 3.
  const shown = (): number =>
    [...book.children].filter(page => page.getBoundingClientRect().top < innerHeight / 2).length;
  zoom();
  addEventListener('resize', zoom);
  addEventListener('dblclick', () => {
    large = !large;
    zoom();
  });
  addEventListener('scroll', () => tell({ page: shown(), total }));
  tell({ ready: true, page: 1, total });
}

async function print(book: HTMLElement): Promise<void> {
  const pictures = await drawPages(book, (i, total) => tell({ pdfProg: i + 1, total }));
  tell({ pdfDone: true, buf: await writePdf(pictures, document.title).arrayBuffer(), total: pictures.length });
}

/**
 * Style and pages have to be in the document before its fonts are awaited, and the fonts before
 * anything is measured or drawn. The mere presence of "pdf" in the query counts, whatever its
 * value.
 */
async function start(): Promise<void> {
  const book = document.querySelector('main')!;
  const { style, pages } = bookOf(b64d(location.hash.slice(1)) as unknown as BookCode);
  book.style.cssText = style;
  book.innerHTML = pages.source;
  await fontsOf(document);
  await (new URLSearchParams(location.search).has('pdf') ? print : view)(book);
}

// An undecodable address ends here as well as a failed drawing, so the parent gets pdfErr even
// when no PDF was asked for.
start().catch(error => tell({ pdfErr: `분석서를 만들지 못했어요. (${error})` }));
