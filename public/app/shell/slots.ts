import { Html, html, later, type Piece } from './html.ts';
import { type Block, byRank, guarded, owners, type Ranked, type Slots } from './owner.ts';

/** A block that fails is left out, and so is a failing part that it left for later; the others stand. */
export function soundBlock(make: () => Piece): Html {
  const stretches = guarded(() => html`${make()}`.stretches) ?? [];
  return new Html(stretches.map(stretch => (typeof stretch === 'string' ? stretch : () => soundBlock(stretch))));
}

interface Host<Told extends unknown[]> {
  /** The screen's own parts, which take their places among the blocks. */
  own?: Ranked<Block<Told>>;
  /** From this rank on all lies below the window. */
  below?: number;
}

/** Whatever is offered for a slot, by rank. */
export function slot<S extends keyof Slots>(
  name: S,
  told: Slots[S],
  { own, below = Infinity }: Host<Slots[S]> = {},
): Html {
  const offers = owners().map(owner => owner.blocks?.[name] as Ranked<Block<Slots[S]>> | undefined);
  return html`${byRank([own, ...offers]).map(([rank, block]) => {
    const make = (): Html => soundBlock(() => block(...told));
    return rank < below ? make() : later(make);
  })}`;
}
