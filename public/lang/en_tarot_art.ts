/*
 * Holds the English text that explains the picture on each card: who the figure is, what the
 * picture shows and how that leads to the card's meaning. Two arrays run in parallel, one
 * introducing the deity and one describing the scene, while a separate object gives the headings
 * for the scene's fields. Nothing is computed here, and the pieces are joined only by array
 * position and by matching field names. The position is the same as in the main card list, so
 * index 16 is The Tower there, Thor in the first array and the struck tower in the second.
 */
import type { ArtLabels, ArtText, Deck, God } from './tarot.ts';

/**
 * Each entry is a pair, with the deity's name first and a short introduction second, and neither
 * mentions the card it belongs to. The link is the index alone: 0 is Hermes for The Fool, 10 is
 * Tyche for Wheel of Fortune, 21 is Gaia for The World. Dropping or moving one pair would put the
 * wrong deity on every card after it, with no error from the strings themselves. The same names
 * open the scenes in ART5, so replacing a deity means editing both arrays at the same index.
 * Apostrophes are typographic (’), which lets the single-quoted strings go without escapes.
 */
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

/**
 * Five keys, who, gaze, hold, marks and read, have the same names as the fields of an ART5 entry,
 * so each heading can be paired with its text by key. Renaming one on only one side breaks that
 * pairing. The other keys have no counterpart in the entries. The rv sentence is general and
 * covers a reversed draw of whichever card came up, because ART5 has a single upright description
 * per card. It concerns the whole picture being turned over, which is different from The Hanged
 * Man, whose figure already hangs head down when the card is upright.
 */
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

/**
 * The numbered comments inside are labels for the reader; the real key is the position, which must
 * match GODS5 and the card list. Every who text names the deity found at the same index in GODS5.
 * The first four fields state what is visible, and read then draws on those details in a fixed
 * pattern: an observation, a sentence with “So this card stands for”, and one detail explained.
 * For The Hermit, the key in hold returns in read as the answer you already have. If a picture
 * changes, check read along with the field that describes the changed detail, or the reading will
 * cite something not shown.
 */
export const ART5: Deck<ArtText> = [
  // 0 The Fool
  {
    who: 'Hermes, in winged cap and sandals, strides toward the edge of a cliff.',
    gaze: 'His eyes are on the sky, bright with expectation, and nowhere near his feet.',
    hold: 'He carries a white rose in one hand and a pink bundle on a staff in the other.',
    marks: 'A white dog leaps at his heels. The sun is rising over the mountains, under a violet Milky Way.',
    read: 'He has packed one bundle, and the day has only just begun. So this card stands for a fresh start, made with a light heart. The dog is the friend who reminds you to look down now and then.',
  },
  // 1 The Magician
  {
    who: 'Ibis-headed Thoth, crowned with the moon, stands behind a table laid with tools.',
    gaze: 'He stares toward his raised wand with complete concentration.',
    hold: 'One hand lifts a shining wand, one points down. A cup, a sword, and a star coin lie ready.',
    marks:
      'An infinity sign floats over his head. Papyrus grows against rays of green light, and white lilies bloom below.',
    read: 'Every tool is within reach, and the wand is already lit. So this card stands for the power to turn an idea into something real. The infinity sign is talent, which doesn’t run out with use.',
  },
  // 2 The High Priestess
  {
    who: 'Isis, a sun disc between her horns, sits enthroned between two pillars with her wings spread.',
    gaze: 'Her eyes and lips are closed. She is listening to something inside.',
    hold: 'Both hands hold a scroll on her lap, still tied with red cord.',
    marks:
      'The left pillar is black and the right one white. A pomegranate veil hangs behind her, and a crescent moon lies at her feet.',
    read: 'She has the answer in her hands and is in no hurry to unroll it. So this card stands for intuition, and for the wisdom to wait. The veil covers the part of the story you haven’t been told yet.',
  },
  // 3 The Empress
  {
    who: 'Demeter, in a crown of rays, sits at ease in the middle of a golden wheat field.',
    gaze: 'She looks right at you and smiles, like a host at the door.',
    hold: 'One arm cradles a sheaf of ripe wheat, and the other hand is raised in welcome.',
    marks:
      'Her white dress is covered in pomegranates and flowers. Thick forest stands behind her, and a waterfall feeds a stream.',
    read: 'The water keeps flowing, and even with her arm full there’s a whole field left. So this card stands for the plenty that comes of patient care. Her raised hand invites you to come and enjoy it.',
  },
  // 4 The Emperor
  {
    who: 'Long-bearded Zeus, draped in crimson, sits on a stone throne carved with rams’ heads.',
    gaze: 'He looks steadily ahead, like someone who has already decided.',
    hold: 'He holds a tall scepter in one hand and a golden orb in the other.',
    marks:
      'An eagle spreads its wings on top of the throne. Lightning drops from dark clouds on both sides, above rocky peaks.',
    read: 'The sky is full of lightning, and neither the throne nor its owner moves an inch. So this card stands for stability and the responsibility that keeps it. The orb is the piece of the world in your care.',
  },
  // 5 The Hierophant
  {
    who: 'Apollo, in a laurel crown and blue mantle, sits on a high seat under an arch.',
    gaze: 'He looks kindly ahead while two kneeling listeners look up at him.',
    hold: 'He lifts two fingers in blessing and holds a lyre. Two crossed keys lie at his feet.',
    marks:
      'The listeners kneel on either side of a red carpet, hands together. A brazier burns beyond each white pillar.',
    read: 'One who knows is speaking, and two who want to learn are listening. So this card stands for sound teaching and a mentor’s help. The gold and silver keys lie closest to the people who came to ask.',
  },
  // 6 The Lovers
  {
    who: 'Aphrodite stands on a cloud before a scallop shell, blessing the couple below.',
    gaze: 'She gazes down, and the two of them see only each other.',
    hold: 'Her hands are open and empty. From the couple’s joined hands, a red thread curls into a heart.',
    marks:
      'Fine golden rays cross a pink sky, where three white doves fly and a small Eros aims his bow. Roses bloom on both sides.',
    read: 'The goddess only opens her arms; it’s the couple who took each other’s hand. So this card stands for a true match and a choice you make yourself. The red thread is the bond that follows from it.',
  },
  // 7 The Chariot
  {
    who: 'Nike stands in a golden chariot, in a flame-colored dress, her white wings spread wide.',
    gaze: 'She looks straight ahead. The sphinxes close their eyes and leave the way to her.',
    hold: 'One hand lifts a laurel wreath high, and the other gathers both red reins.',
    marks:
      'A black sphinx and a white one wait side by side before the chariot. Behind her are city walls and a clear blue sky.',
    read: 'She has left the city with two opposite creatures held in a single hand. So this card stands for the victory that comes when all your strength pulls one way. The wreath, raised in advance, is confidence.',
  },
  // 8 Strength
  {
    who: 'Lion-headed Sekhmet, a sun disc on her head, stands beside a great lion.',
    gaze: 'Her look is soft, and the lion has closed his eyes to smile.',
    hold: 'She has no weapon. One bare hand rests on the lion’s mane.',
    marks:
      'The lion wears a garland of roses, and an infinity sign floats above her. A low sun hangs over dunes and palms.',
    read: 'The fiercest of goddesses has made a lion smile with one touch. So this card stands for the courage that wins by calming things down. Where a chain might be there are flowers, because these two trust each other.',
  },
  // 9 The Hermit
  {
    who: 'Hecate, in a hooded violet robe, stands on a snowy peak with only a black dog for company.',
    gaze: 'She looks quietly toward her lantern, and the dog turns the same way.',
    hold: 'She lifts a lantern with a six-pointed star. Her other hand rests by the key at her chest.',
    marks: 'Seven moons wax and wane across the night sky. Far below, a path winds toward distant mountains.',
    read: 'She climbed the winding path alone and sees by a light she brought herself. So this card stands for stepping back to find your own answer. The key around her neck says you already have it with you.',
  },
  // 10 Wheel of Fortune
  {
    who: 'Tyche, blindfolded and crowned with a city wall, turns a great wheel.',
    gaze: 'Her eyes are covered and her mouth is smiling. She plays no favorites.',
    hold: 'One hand is on the hub of the wheel, and the other grips a spoke.',
    marks:
      'Zodiac signs circle the rim, and a sphinx sits on top. Fruit and coins spill from a horn of plenty among the clouds.',
    read: 'The wheel is already moving, and even the goddess can’t see where it will stop. So this card stands for a turning point that comes unannounced. The spilled fruit and coins go to whoever picks them up in time.',
  },
  // 11 Justice
  {
    who: 'Themis, in a red robe, crown, and white veil, sits upright between two pillars.',
    gaze: 'She wears no blindfold and looks straight at things as they are.',
    hold: 'She holds an upright sword in one hand and level scales in the other.',
    marks: 'Red pillars stand on either side of a checkered floor. Behind her, the violet sky is full of stars.',
    read: 'Nothing here leans: the sword, the scales, and her back are all true. So this card stands for a fair judgment and the result you’ve earned. The sword is the decision, which comes after the weighing.',
  },
  // 12 The Hanged Man
  {
    who: 'White-bearded Odin hangs upside down from a great tree, one foot tied with red cord.',
    gaze: 'His eyes are closed and his face is calm. Two ravens keep watch.',
    hold: 'He holds nothing. Both arms are folded behind his back.',
    marks: 'A golden halo circles his head. Runes glow in the air and down the trunk, under a roof of autumn leaves.',
    read: 'He can’t move at all, yet his head is the brightest thing in the forest. So this card stands for the insight you get by stopping and looking the other way up. The runes are answers you can only read by waiting.',
  },
  // 13 Death
  {
    who: 'Persephone, in a flower crown and dark violet dress, leads a white horse through a meadow.',
    gaze: 'She looks at the pomegranate in her hand, at peace with the season behind her.',
    hold: 'She holds a red pomegranate in one hand and the horse’s reins in the other.',
    marks:
      'The sun rises between two towers, under three butterflies. There’s no skeleton here, only poppies and lilies.',
    read: 'After a winter in the underworld, she has come back to the fields at dawn. So this card stands for the end of one season and the start of the next. The pomegranate is full of seeds, as most endings are.',
  },
  // 14 Temperance
  {
    who: 'Winged Iris stands at the water’s edge, one foot on the grass and one in the stream.',
    gaze: 'Her eyes are lowered toward the pouring water. She is in no hurry.',
    hold: 'She pours from a silver cup into a gold one without spilling a drop.',
    marks: 'A rainbow arches behind her, and a golden path leads to the mountains. Irises bloom on both sides.',
    read: 'Between land and water, silver and gold, nothing runs over. So this card stands for the harmony of different things mixed in the right measure. Even the rainbow needs both rain and sun.',
  },
  // 15 The Devil
  {
    who: 'Dionysus, crowned with vine leaves, lounges on a high throne with a man and a woman at his feet.',
    gaze: 'He grins at you as if offering a round. The woman watches him, and the man watches her.',
    hold: 'He raises a gold cup full of wine and lets the other hand hang easy.',
    marks:
      'A thin, loose chain joins the pair at the wrist. Torches burn on both sides, and grapevines crowd overhead.',
    read: 'The party is sweet, the chain is slack enough to slip, and still nobody leaves. So this card stands for a temptation or a habit you stay with by choice. Look closely: the god isn’t even holding the chain.',
  },
  // 16 The Tower
  {
    who: 'Red-bearded Thor stands on a cliff in his helmet and sea-green cloak.',
    gaze: 'He looks up at the struck tower and doesn’t flinch.',
    hold: 'He grips his hammer but keeps it lowered at his side.',
    marks:
      'Lightning forks out of dark, swirling clouds into a stone tower. Flames leap from the top, and broken blocks scatter.',
    read: 'The bolt has broken the top of the tower, but the rock under Thor’s feet is whole. So this card stands for a sudden change that cracks an old structure. The lowered hammer will do for rebuilding.',
  },
  // 17 The Star
  {
    who: 'Astraea, in a white dress and a crown of stars, kneels on one knee beside a pool.',
    gaze: 'She looks down toward the pool, her face completely at rest.',
    hold: 'She pours from two jugs, one into the pool and one onto the land.',
    marks:
      'Seven small stars surround a great eight-pointed one. A bird sits in a tree, and flowers open where the water falls.',
    read: 'It’s still night, but the stars are bright and the water pours freely. So this card stands for hope, and for recovery where things had run dry. The great star is a wish, far off but good to steer by.',
  },
  // 18 The Moon
  {
    who: 'Selene, in a crescent crown, drives a two-horse chariot past the full moon.',
    gaze: 'She watches the way ahead while a dog and a wolf lift their heads to the sky.',
    hold: 'She keeps a firm hold on the red reins, one in each hand.',
    marks:
      'A rabbit pounds a mortar in the moon. A path winds between two towers, and a crayfish climbs out of the water.',
    read: 'The moon is bright, yet there’s no telling where the path below leads. So this card stands for the worry and imagination that fill a dim view. Keep hold of the reins, as she does, and the night passes.',
  },
  // 19 The Sun
  {
    who: 'Amaterasu steps out of a rock cave, her white sleeves and red skirt flowing.',
    gaze: 'She looks up toward the shining mirror. The sun and the child both beam.',
    hold: 'She raises a round mirror to the light and lays her other hand on her heart.',
    marks:
      'Under a great sun, a laughing child waves from a white horse. A sacred rope hangs over the cave, and sunflowers fill the field.',
    read: 'The moment she comes out of hiding, the whole field lights up. So this card stands for the success and joy of letting yourself be seen. The mirror shows her that the light was hers all along.',
  },
  // 20 Judgement
  {
    who: 'Green-faced Osiris, in a tall white crown, appears on a cloud above the water.',
    gaze: 'His eyes are calmly lowered, and the three people below look up to him.',
    hold: 'His arms are crossed on his chest, holding the crook and the flail.',
    marks:
      'Trumpets sound from clouds in a deep green sky. People rise from the water among lotus flowers, arms in the air.',
    read: 'A god who came back to life is calling, and those who had gone under stand up gladly. So this card stands for a second chance and the decision to answer it. His green is the color of new shoots.',
  },
  // 21 The World
  {
    who: 'Gaia, crowned with flowers, dances on one foot inside a round laurel wreath.',
    gaze: 'She looks back over her shoulder, pleased with how far she has come.',
    hold: 'She holds a slender, star-tipped wand in each hand.',
    marks:
      'The blue globe of the earth floats behind her. An angel, an eagle, a lion, and a bull watch from the four corners.',
    read: 'The wreath has closed without a gap, and all four corners are filled. So this card stands for completion and the freedom that follows. She keeps dancing because every ending starts the next round.',
  },
];
