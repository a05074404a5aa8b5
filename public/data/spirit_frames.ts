export type Frame = 'blush' | 'candy' | 'talk' | 'wave';
export type Film = 'greet' | 'candy' | 'pet';

/** The expressions that `img/spirit/` holds of a fairy, as ID_FRAME.png, each exactly over the full picture. */
export const SPIRIT_FRAMES: Record<string, readonly Frame[]> = {
  ara: ['blush', 'candy', 'talk', 'wave'],
  chaeni: ['blush', 'talk', 'wave'],
  eunbi: ['blush', 'candy', 'talk', 'wave'],
};

/** Her films, as ID_FILM.webm with the poster ID_still.png. A film plays in place of the frames. */
export const SPIRIT_VIDS: Record<string, readonly Film[]> = {};
