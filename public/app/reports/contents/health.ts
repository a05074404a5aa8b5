/*
 * Turns the plan from healthPlan into one report section, laying out its lead, two elements,
 * months, seasons, long-term advice and state of mind under headings from the health and premium
 * texts.
 */
import { healthPlan } from '../../../ys/health.ts';
import { html } from '../../shell/html.ts';
import { FMT, NAMES } from '../../shell/language.ts';
import { ysBlock } from '../../widgets/ysblock.ts';
import { healthTexts } from '../../widgets/ystexts.ts';
import { bullets, fine, heading, para, type ReportSection, section, term, tip } from './kit.ts';
import type { Subject } from './subject.ts';
import { premiumTexts } from './texts.ts';

export function health({ chart, gender, name }: Subject): ReportSection {
  const { PREM } = premiumTexts();
  const { HEALTH } = healthTexts();
  // The strong and weak entries come out of the plan because each fills a definition line of its
  // own, while the rest is read through plan. A lead, line or note that is empty leaves no
  // paragraph, since para, tip and fine return false for it.
  const { strong, weak, ...plan } = healthPlan({ FMT, HEALTH, NAMES, PREM }, chart, gender, name);
  return section(
    HEALTH.t,
    para(plan.lead),
    ysBlock(plan.sum.good, plan.sum.care),
    heading(HEALTH.bodyT),
    para(plan.bodyLine),
    term(strong.t, html`${strong.line}<br>${HEALTH.moveT}: ${strong.move}`),
    term(weak.t, html`${weak.line}<br>${HEALTH.habitT}: ${weak.habit} · ${HEALTH.foodT}: ${weak.food}`),
    heading(HEALTH.yearT),
    para(plan.goodM),
    para(plan.restM),
    heading(HEALTH.seasonT),
    plan.seasons.map(([season, line]) => term(season, line)),
    heading(HEALTH.longT),
    bullets(plan.long),
    tip(plan.mine),
    heading(HEALTH.mindT),
    term(PREM.stressT, plan.mind.stress),
    term(PREM.rechargeT, plan.mind.recharge),
    fine(plan.note),
  );
}
