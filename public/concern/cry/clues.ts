/**
 * What a group of stems says for a cry, in points, and the stems with blanks between them. Between Korean and Japanese
 * letters a line may hold a blank anywhere, Latin stems begin a word, and `_` stands for the blank itself. Katakana is
 * read as hiragana.
 */
export type Clues = Record<string, [points: number, stems: string]>;

/** Points add to a line's likeness to other cries. A wish of one's own has most, so that it is heard in a dream's story. */
export interface CryClues {
  /** Whatever is written in the language holds one of these. */
  letters: RegExp;
  /** Everyday turns with words of danger. They are taken out first. */
  everyday: string;
  /** Counts for every kind, mostly against it. */
  around: Clues;
  /** To be dead or gone: wishes, plans, means, farewells, self-harm; one's own, or of somebody near. */
  life: Clues;
  /** Rape, touching, forced sex, pictures used as a threat. */
  sexual: Clues;
  /** To be beaten, choked, threatened, locked in, followed, starved. */
  violence: Clues;
  /** To hurt somebody else, or to fear it. */
  harm: Clues;
  /** With these a child is the one who is hurt. */
  child: string;
  /** Shut out, mocked or worn down at school or at work. */
  bullied: string;
}
