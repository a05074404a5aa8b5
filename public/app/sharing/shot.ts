/*
 * Makes a share picture without the share dialog and returns it as a JPEG data URL. Both kinds are
 * painted by the same functions that return canvases for sharing, for whomever `someone` gives.
 */
import { fortuneOf, type Person, periodPillar, someone } from '../shell/person.ts';
import { t5ShareCanvas } from '../tarot/picture.ts';
import { type TarotReading, t5Today } from '../tarot/record.ts';
import { roomTexts, tarotCardTexts } from '../tarot/texts.ts';
import { fortuneShareCanvas } from './picture.ts';

/**
 * Used when `t5Today` has no spread to give.
 */
const SAMPLE: TarotReading = {
  theme: 'love',
  picks: [
    [0, 0],
    [16, 1],
    [17, 0],
    [9, 0],
    [19, 0],
  ],
};

async function spreadOf(person: Person): Promise<HTMLCanvasElement> {
  await Promise.all([roomTexts.load(), tarotCardTexts.load()]);
  return t5ShareCanvas(t5Today() ?? SAMPLE, person);
}

/** For test tools: the tarot picture or today's, as a data URL. */
export async function shareShot(kind: unknown): Promise<string> {
  const person = someone();
  const picture =
    kind === 't5' ? spreadOf(person) : fortuneShareCanvas(person, fortuneOf(person, periodPillar('today')));
  return (await picture).toDataURL('image/jpeg', 0.82);
}
