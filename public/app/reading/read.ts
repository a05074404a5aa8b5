import type { Subject } from '../../lang/reading.ts';
import {
  FACE_FEATURES,
  type FaceFeature,
  HAND_FEATURES,
  type HandFeature,
  judgeFace,
  judgeHand,
  MAJOR_LINES,
  rdPct,
  THIRDS,
} from '../../vision.ts';
import { type Html, html, type Piece } from '../shell/html.ts';
import { type FineCards, rdFineCards } from './creases.ts';
import type { Findings } from './findings.ts';
import { card, fine, rdGauge, readingAt } from './parts.ts';
import { words } from './texts.ts';

/** A face or a hand, put into words. */
export interface ReadingResult {
  kind: Subject;
  head: string;
  /** Four of them. */
  good: string[];
  care: string;
  money: number;
  long: number;
  /** The measure whose money tip is given. */
  moneyTop: keyof ReturnType<typeof words>['money']['tipMine'];
  parts: Piece;
  moneyParts: Piece;
  longParts: Piece;
  meas: [label: string, value: string][];
  fine?: FineCards;
}

type Measured<K extends Subject> = Pick<Findings<K>, 'kind' | 'med' | 'fine'>;

/** The tilt of the eyes is told in hundredths, with its sign. */
function shown(key: string, value: number): string {
  if (key !== 'tilt') return value.toFixed(2);
  return `${rdPct(value) < 0 ? '−' : '+'}${Math.abs(rdPct(value))}`;
}

/** What the photo itself showed takes the last place. */
const goodPoints = (measured: string[], cards?: FineCards): string[] =>
  cards ? measured.with(3, cards.good) : measured;

function readFace({ med, fine: found }: Measured<'face'>): ReadingResult {
  const { sam, shape: shapes, FF, careFace, headFace, lab, mlab } = words();
  const { places, third, shape, distinct, care, ...scores } = judgeFace(med);
  const cards = found && rdFineCards.face(found);
  const gauges = (...keys: FaceFeature[]): Html[] =>
    keys.map(key => rdGauge(FF[key], places[key], shown(key, med[key])));
  const thirds = html`<div class="rd-thirds">${THIRDS.map(
    key => html`<span style="flex:${med[key].toFixed(3)}">${lab[key]} <b>${rdPct(med[key])}%</b></span>`,
  )}</div>`;
  return {
    kind: 'face',
    ...scores,
    head: headFace(sam.k[third], shapes[shape][0]),
    good: goodPoints([sam[third], shapes[shape][1], ...distinct.map(key => readingAt(FF[key], places[key]))], cards),
    care: careFace[care],
    parts: [
      card('📐', sam.T, [sam.k[third], sam[third]], { figure: thirds, below: fine(sam.note) }),
      card('🙂', shapes.T, shapes[shape]),
      gauges('gap', 'tilt', 'noseLen', 'lip'),
    ],
    moneyParts: gauges('nose', 'brow', 'mouth', 'jaw'),
    longParts: gauges('phil', 'browLen'),
    meas: [
      [sam.T, sam.line(rdPct(med.up), rdPct(med.mid), rdPct(med.low))],
      ...(['shape', ...FACE_FEATURES, 'sym'] as const).map((key): [string, string] => [
        mlab[key],
        shown(key, med[key]),
      ]),
    ],
    fine: cards,
  };
}

/** Where the four lines would run, for a photo whose creases couldn't be read. */
function linePlaces(): Html {
  const { lines } = words();
  const below = MAJOR_LINES.map(
    line => html`<p class="rd-place ${line}"><b>${lines[line][0]}</b> ${lines[line][1]}</p>`,
  );
  return card('〰\ufe0f', lines.T, ['', lines.note], { below });
}

function readHand({ med, fine: found }: Measured<'hand'>): ReadingResult {
  const { type: types, HF, careHand, headHand, mlab } = words();
  const { places, type, distinct, ...scores } = judgeHand(med);
  const cards = found && rdFineCards.hand(found);
  const gauges = (...keys: HandFeature[]): Html[] =>
    keys.map(key => rdGauge(HF[key], places[key], shown(key, med[key])));
  return {
    kind: 'hand',
    ...scores,
    head: headHand(types[type][0]),
    good: goodPoints([types[type][1], ...distinct.map(key => readingAt(HF[key], places[key]))], cards),
    care: careHand[type],
    parts: [card('✋', types.T, types[type], { below: fine(types.note) }), gauges('fing'), !cards && linePlaces()],
    moneyParts: gauges('pinky', 'base', 'ir'),
    longParts: gauges('thumb', 'palm'),
    meas: HAND_FEATURES.map(key => [mlab[key], shown(key, med[key])]),
    fine: cards,
  };
}

export const rdRead = (findings: Measured<'face'> | Measured<'hand'>): ReadingResult =>
  findings.kind === 'face' ? readFace(findings) : readHand(findings);
