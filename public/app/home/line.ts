import { seedOf } from '../../features.ts';
import { vmName } from '../cat/cats.ts';
import { type Html, html } from '../shell/html.ts';
import { FMT, L } from '../shell/language.ts';
import { filled, or, whole } from '../shell/shape.ts';
import { type PersonRecord, record, saveSoon } from '../shell/state.ts';

declare module '../shell/state.ts' {
  interface Data {
    /** Counts the lines that have stood under the greeting. */
    hl?: { c: number };
  }
}

const hlOf = record('hl', filled({ c: or(whole(-1), -1) }));

/** Eight lines make a row; the number is a line's place among those of its kind. */
const ROW = [
  ['comfort', 0],
  ['comfort', 1],
  ['comfort', 2],
  ['saying', 0],
  ['comfort', 3],
  ['comfort', 4],
  ['trust', 0],
  ['saying', 1],
] as const;
const PER_ROW = { comfort: 5, saying: 2, trust: 1 };
/** Here the counter starts again, at the end of a row. */
const END = 300_000;

/** The line under the greeting. It stays until `hlBump`, in every language on the same entry. */
export function homeLine({ id, name }: Pick<PersonRecord, 'id' | 'name'>): Html {
  const count = Math.max(0, hlOf().c);
  const [kind, nth] = ROW[count % ROW.length]!;
  const turn = Math.floor(count / ROW.length) * PER_ROW[kind] + nth;

  const { cheer, bless, quotes } = L.HOMELINE;
  if (kind === 'trust') {
    const { home } = L.TRUST;
    return html`<a class="hl-trust" href="#why">🛰️ ${home[turn % home.length]} ›</a>`;
  }
  // Everybody starts somewhere else.
  const entry = turn + seedOf(id || 'x');
  if (kind === 'saying') {
    const [saying, author] = quotes[entry % quotes.length]!;
    return html`${FMT.quoted(saying)} <span class="hl-w">— ${author}</span>`;
  }
  const lines = entry % 2 ? bless : cheer;
  const line = lines[Math.floor(entry / 2) % lines.length]!;
  return html`${FMT.says(
    vmName(),
    line.replaceAll('{n}', () => name),
  )}`;
}

export function hlBump(): void {
  const line = hlOf();
  line.c = (line.c + 1) % END;
  saveSoon();
}
