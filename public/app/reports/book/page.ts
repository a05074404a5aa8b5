import { CONFIG } from '../../../config.ts';
import { bufB64 } from '../../shell/bytes.ts';
import { fields, maybe, oneOf, type Shaped, such, text, UNSOUND, whole } from '../../shell/shape.ts';
import { data, type PersonRecord } from '../../shell/state.ts';
import { VERSION } from '../../shell/version.ts';

// What the app and the book page on the web say to each other.

function bookWho({ name, gender, calendar, leap, y, m, d, city, timeUnknown, h, mi }: PersonRecord) {
  const { timeRule, ziRule } = data.settings;
  const time = timeUnknown ? { timeUnknown } : { h, mi };
  return { name, gender, calendar, leap: !!leap, y, m, d, city, timeRule, ziRule, ...time };
}

function bookCode(person: PersonRecord, gold: boolean): string {
  const code = JSON.stringify({ ...bookWho(person), ...(gold && { tier: 'gold' }) });
  return bufB64(new TextEncoder().encode(code).buffer);
}

/** The birth stands in the fragment, which never reaches the server. */
export const bookAddress = (use: 'app' | 'pdf', person: PersonRecord, gold: boolean): string =>
  `${CONFIG.WEB_BASE}/book/index.html?${use}=1&v=${VERSION}#${bookCode(person, gold)}`;

/** In ms. Without a network the page comes from the cache, at once, or not at all. */
export const OFFLINE_PATIENCE = 5_000;

const MESSAGE = fields({
  k: oneOf(['book']),
  ready: Boolean,
  page: maybe(whole(1)),
  total: maybe(whole(1)),
  pdfProg: maybe(whole()),
  pdfDone: Boolean,
  buf: maybe(such<ArrayBuffer>(value => value instanceof ArrayBuffer)),
  pdfErr: maybe(text),
});

export type BookMessage = Shaped<typeof MESSAGE>;

/** Hears that frame alone, and only while it shows a page of the web base. */
export function listenTo(frame: HTMLIFrameElement, signal: AbortSignal, hear: (message: BookMessage) => void): void {
  const home = URL.canParse(CONFIG.WEB_BASE) && new URL(CONFIG.WEB_BASE).origin;
  const heard = ({ source, origin, data: said }: MessageEvent): void => {
    const message = source === frame.contentWindow && origin === home ? MESSAGE(said) : UNSOUND;
    if (message !== UNSOUND) hear(message);
  };
  addEventListener('message', heard, { signal });
}
