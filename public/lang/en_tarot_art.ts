import type { ArtLabels, ArtText, Deck, God } from './tarot.ts';

export const GODS5: Deck<God> = [
  ['Hermes', 'Greek messenger and god of travelers. He left his cradle for an adventure the day he was born.'],
  ['Thoth', 'Egyptian god of wisdom and magic, said to have invented writing.'],
  ['Isis', 'Egyptian goddess of magic, who learned even the secret name of the sun god Ra.'],
  ['Demeter', 'Greek goddess of grain. The fields turn green again whenever her daughter comes home.'],
  ['Zeus', 'King of the Greek gods. He rules the sky and upholds oaths and order.'],
  ['Apollo', 'Greek god of prophecy and music, who guided people through his oracle at Delphi.'],
  ['Aphrodite', 'Greek goddess of love, born of sea foam. Paris chose her for the golden apple.'],
  ['Nike', 'Greek goddess of victory, who flies down to crown the winner.'],
  ['Sekhmet', 'Egypt’s lioness goddess. She is the fiercest of them all and, once calmed, a healer.'],
  ['Hecate', 'Greek goddess of night and crossroads. Torch in hand, she helped Demeter seek her daughter.'],
  ['Tyche', 'Greek goddess of fortune, who carries the horn of plenty and steers the luck of cities.'],
  ['Themis', 'Greek goddess of law and order, who sits beside Zeus as his counselor.'],
  ['Odin', 'Chief of the Norse gods. He hung nine nights on the world tree to win the runes.'],
  ['Persephone', 'Greek queen of the underworld. Each year she returns to the earth and brings the spring.'],
  ['Iris', 'Greek goddess of the rainbow, who carries messages between heaven and earth.'],
  ['Dionysus', 'Greek god of wine and ecstasy. He casts the spell, yet he was also called the Liberator.'],
  ['Thor', 'Norse god of thunder, who guards the human world from giants with his hammer, Mjölnir.'],
  ['Astraea', 'The Greek star maiden. Last of the gods to live among people, she became Virgo.'],
  ['Selene', 'Greek goddess of the moon. She drives across the night and visits the sleeping Endymion.'],
  ['Amaterasu', 'Japan’s sun goddess. When she came out of the rock cave, light returned to the world.'],
  ['Osiris', 'Egyptian god of rebirth. Revived by Isis, he became judge of the afterlife.'],
  ['Gaia', 'The Greek earth goddess, mother of the sky, the mountains, and the sea.'],
];

export const ARTUI: ArtLabels = {
  title: 'Reading the picture on this card',
  who: 'Who',
  gaze: 'Gaze',
  hold: 'In the hands',
  marks: 'Patterns and background',
  read: 'So we read it like this',
  brief: 'In the picture',
  rv: 'This time the picture came out upside down. We read that as its energy being blocked or overdone.',
  note: 'This describes the very card art you are looking at.',
};

export const ART5: readonly ArtText[] = [];
