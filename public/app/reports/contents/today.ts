import { CN, type Concern, cnScore, isConcern } from '../../../concern.ts';
import { periodFortune } from '../../../fortune.ts';
import { concernReadingTexts, reportTexts } from '../../concern/texts.ts';
import { cgBox } from '../../concern/wording.ts';
import type { OrderView } from '../../orders/lookup.ts';
import { type Html, html, type Piece } from '../../shell/html.ts';
import { L } from '../../shell/language.ts';
import { godName } from '../../shell/names.ts';
import { onWorry } from '../../shell/offers.ts';
import { type Period, periodPillar } from '../../shell/person.ts';
import { rptTexts } from '../../shop/texts.ts';
import { gcBox } from '../../widgets/gcbox.ts';
import { fine, heading, para, scoreHead } from './kit.ts';
import { timeTeller } from './pair.ts';
import { partnerOf, type Subject, subjectOf } from './subject.ts';

// The one part of a report that changes daily. It is never printed.

const RING = 84;

const fortuneIn = (period: Period, { chart, gender }: Subject) => periodFortune(chart, periodPillar(period), gender);

const card = (label: string, note: string, ...blocks: Piece[]): Html =>
  html`<section class="card rp-body rp-today"><h2>${label}</h2>${blocks}${fine(note)}</section>`;

function onConcern(concern: Concern, subject: Subject): Html {
  const { today, dayOf } = concernReadingTexts().CN_READING;
  const day = fortuneIn('today', subject);
  return card(
    today,
    reportTexts().CN_REPORT.T.todayNote,
    scoreHead(cnScore(concern, day), { title: dayOf(godName(day.god)) }, RING),
    cgBox(CN[concern].cg, day.god),
  );
}

function forTwo(subject: Subject, partner: Subject): Html {
  const { RPT } = rptTexts();
  const scores = [fortuneIn('today', subject).score, fortuneIn('today', partner).score] as const;
  return card(
    RPT.today,
    RPT.todayNote,
    heading(RPT.match.todayLine(subject.name, scores[0], partner.name, scores[1])),
    para(timeTeller([subject, partner])(periodPillar('today'), scores)),
  );
}

function inItsMonth(subject: Subject): Html {
  const { RPT } = rptTexts();
  const { god, score } = fortuneIn('today', subject);
  const { title, text, tip } = L.DAY[god];
  const month = fortuneIn('month', subject).god;
  return card(
    RPT.today,
    RPT.todayNote,
    scoreHead(score, { title, under: text }, RING),
    gcBox(`${L.MONTH[month].title} — ${L.MONTH[month].text}`, RPT.godCaution[month], tip, 'flow'),
  );
}

/** None for a compatibility report without its partner. */
export function todayBox(view: OrderView): Html | false {
  const subject = subjectOf(view);
  const { prod } = view;
  if (isConcern(prod)) return onWorry(() => onConcern(prod, subject));
  if (prod !== 'match') return inItsMonth(subject);
  const partner = partnerOf(view);
  return !!partner && forTwo(subject, partner);
}
