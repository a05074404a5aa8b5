import { CONCERNS, type Concern } from '../../concern.ts';
import { filled, oneOf, or, text } from '../shell/shape.ts';
import { record } from '../shell/state.ts';

declare module '../shell/state.ts' {
  interface Data {
    /** The worry that is followed day by day, and the line that was written about it. */
    counsel?: { c: Concern | null; memo: string };
  }
}

export const csOf = record('counsel', filled({ c: or(oneOf(CONCERNS), null), memo: or(text, '') }));
