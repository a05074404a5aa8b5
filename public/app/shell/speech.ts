import { type Html, html } from './html.ts';
import { FMT } from './language.ts';
import { tell } from './owner.ts';
import { glideTo } from './page.ts';
import { hush, speak } from './phone.ts';
import { plain } from './typeset.ts';

/** Plays the clips of one line; false leaves the line to the device's voice. */
export type Recording = (ids: string[]) => Promise<boolean>;
/** Gives nothing where no complete recording exists. */
type Voice = (signal: AbortSignal) => Promise<Recording | undefined>;

let recorded: Voice | undefined;

/** The voice for boxes with `data-fairy`, whose lines name their clips in `data-vc`. */
export function lendVoice(voice: Voice): void {
  recorded = voice;
}

/** Only one voice at a time: all that is said hangs on this, and every stop ends it. */
let run = new AbortController();
/** The box that is being read. */
let readOut: Element | undefined;

export const readRunning = (): boolean => !!readOut;

/** Silences whatever is being said; with a place, only what is read aloud inside it. */
export function stopRead(place?: Element): void {
  if (place && !place.contains(readOut ?? null)) return;
  run.abort();
  run = new AbortController();
  readOut = undefined;
  tell('speaking', false);
}

/** Says a text in the device's voice, and ends with it. */
export function speakLine(text: string, language = FMT.tts): Promise<void> {
  const { signal } = run;
  signal.addEventListener('abort', hush);
  return speak(plain(text).replace(/\s+/g, ' ').trim(), language, signal);
}

/** `stop` is its label while it reads. */
export const listenButton = (act: string, label: string, stop?: string): Html =>
  html`<button class="btn sub listen" data-act="${act}" ${stop && html`data-stop="${stop}"`}>${label}</button>`;

/** The elements with `data-say`; in a box without any, its titles, paragraphs and list items. */
function linesOf(box: Element): HTMLElement[] {
  const marked = [...box.querySelectorAll<HTMLElement>('[data-say]')];
  if (marked.length) return marked;
  const lines = [...box.querySelectorAll<HTMLElement>('.rs-t, p, li')];
  // A paragraph within a list item is read with that.
  return lines.filter(line => line.textContent.trim().length > 1 && !lines.includes(line.parentElement!));
}

/** Marks the button as in use until the signal ends. */
function press(button: HTMLElement, signal: AbortSignal): void {
  const { stop } = button.dataset;
  const label = [...button.childNodes];
  button.classList.add('on');
  if (stop) button.replaceChildren(stop);
  signal.addEventListener('abort', () => {
    button.classList.remove('on');
    if (stop) button.replaceChildren(...label);
  });
}

function highlight(line: HTMLElement): void {
  for (let fold = line.closest('details'); fold; fold = fold.parentElement!.closest('details')) fold.open = true;
  line.classList.add('speaking');
  glideTo(line, 'center');
}

/**
 * Reads a box aloud, line by line. A value of `data-say` is spoken in place of the visible text. A second press of
 * the button stops.
 */
export async function readAloud(box: Element | null, button?: HTMLElement | null): Promise<void> {
  if (!box) return;
  const again = button?.classList.contains('on');
  stopRead();
  if (again) return;
  const { signal } = run;
  readOut = box;
  tell('speaking', true);
  if (button) press(button, signal);
  const unmark = (): void => box.querySelector('.speaking')?.classList.remove('speaking');
  signal.addEventListener('abort', unmark);

  const clips = box.matches('[data-fairy="1"]') && (await recorded?.(signal).catch(console.error));
  for (const line of linesOf(box)) {
    // A redraw takes the lines away.
    if (signal.aborted || !line.isConnected) break;
    unmark();
    highlight(line);
    const { vc, say } = line.dataset;
    const played = clips && vc && (await clips(vc.split(' ')));
    if (!played && !signal.aborted) await speakLine(say || line.textContent, (box as HTMLElement).lang || undefined);
  }
  if (!signal.aborted) stopRead();
}
