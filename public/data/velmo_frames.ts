interface CatPictures {
  /** The layers that lie over its base picture. */
  frames: readonly ('tail' | 'look' | 'talk' | 'blink')[];
  /** Centre and diameter of its crystal ball, in percent of the square. */
  ball: { x: number; y: number; d: number };
}

const frames = ['blink', 'look', 'talk'] as const;
const ball = { x: 63.1, y: 74.9, d: 32.8 };

/** What `img/velmo/` holds of each cat, in the picker's order. */
export const VELMO_CATS: Record<string, CatPictures> = {
  velmo: { frames, ball },
  cheese: { frames, ball: { ...ball, x: 63 } },
  kkamang: { frames, ball },
  samsaek: { frames, ball },
  gureum: { frames, ball },
};
