import { tenGod } from '../../fortune.ts';
import { bookOffered } from '../reports/book/record.ts';
import { esc, html, raw } from '../shell/html.ts';
import { L, NAMES, sentences } from '../shell/language.ts';
import { godName, STEM_HANJA, stemEl } from '../shell/names.ts';
import { active, sajuOf } from '../shell/person.ts';
import { type TourStep, tourRun } from './tour.ts';

export function homeTour(onEnd: () => void): void {
  const { HOMETOUR } = L;
  const person = active();
  const step = (n: 1 | 2 | 3 | 4 | 5 | 6, els: string, more?: string | false | null): TourStep => ({
    els,
    h: HOMETOUR[`s${n}h`],
    t: html`${sentences(HOMETOUR[`s${n}`], more)}`,
  });
  const steps = [
    step(1, '.day'),
    step(2, '.kongpill'),
    step(3, '#hfairyFree'),
    step(4, '.qgrid'),
    step(5, '#advtrack'),
    step(6, '.tabbar .mid', person && bookOffered(person) && HOMETOUR.s6Book),
  ];
  tourRun('home', steps, onEnd, true);
}

/** The chart is read column by column: hour, day, month, year, each with its label, its stem and its branch. */
export function sajuTour(): void {
  const person = active();
  if (!person) return;
  const { day, month, year } = sajuOf(person).pillars;
  const texts = L.TOUR.saju;
  const monthStem = '.pillars .col:nth-child(3) .lab + .ch';
  const mine = [esc(person.name), STEM_HANJA[day.stem]!, stemEl(day.stem), L.DAY_MASTER[day.stem]!.image] as const;
  const steps: [els: string, heading: string, text: string][] = [
    ['.pillars', texts.s1h, texts.s1],
    ['.head + .meta', texts.s2h, texts.s2],
    ['.meta + .meta', texts.s3h, texts.s3],
    ['.pillars .lab', texts.s4h, texts.s4],
    ['.pillars .lab + .ch', texts.s5h, texts.s5],
    ['.pillars .ch:last-child', texts.s6h, texts.s6(NAMES.animals[year.branch]!)],
    ['.pillars .me .lab + .ch', texts.s7h, texts.s7(...mine)],
    [`${monthStem} .god`, texts.s8h, texts.s8(godName(tenGod(day.stem, month.stem)))],
    [`${monthStem} .rd small`, texts.s9h, texts.s9],
    ['.taphint', texts.s10h, texts.s10],
  ];
  tourRun(
    'saju',
    steps.map(([els, h, text]) => ({ els, h, t: raw(text) })),
  );
}
