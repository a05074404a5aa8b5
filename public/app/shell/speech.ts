import { FMT } from './language.ts';
import { reduceMotion } from './page.ts';
import { hush, speak } from './phone.ts';
import { plain } from './typeset.ts';

interface Reading {
  box: Element;
  button: HTMLElement | undefined;
}

/** Only one voice at a time. */
let current: Reading | null = null;

/** Ends the reading at once; with a place, only one that goes on inside it. */
export function stopRead(place?: Element): void {
  if (!current || place?.contains(current.box) === false) return;
  const { box, button } = current;
  current = null;
  hush();
  mark(box);
  button?.classList.remove('on');
}

/**
 * Reads a box aloud, line by line: its elements with `data-say`, whose value is spoken in place of the visible text
 * if there is one. A second press of the button stops.
 */
export async function readAloud(box: Element, button?: HTMLElement): Promise<void> {
  const again = button?.classList.contains('on');
  stopRead();
  if (again) return;
  const reading = { box, button };
  current = reading;
  button?.classList.add('on');
  for (const line of box.querySelectorAll<HTMLElement>('[data-say]')) {
    // A redraw takes the lines away.
    if (!line.isConnected) break;
    mark(box, line);
    await speak(plain(line.dataset.say || line.textContent).trim(), FMT.tts);
    if (current !== reading) return;
  }
  stopRead();
}

function mark(box: Element, line?: HTMLElement): void {
  box.querySelector('.speaking')?.classList.remove('speaking');
  line?.classList.add('speaking');
  line?.scrollIntoView({ block: 'center', behavior: reduceMotion() ? 'auto' : 'smooth' });
}
