import './look.css';
import { BRANCH_HANJA } from '../../engine/manse.ts';
import { KYU_EL, type KyuCell, kyuBoard, kyuOf, kyuRel } from '../../features.ts';
import { JP } from '../../lang/ja_jp.ts';
import { today } from '../shell/date.ts';
import { type Html, html } from '../shell/html.ts';
import { EL_CLASS } from '../shell/icons.ts';
import type { ViewResult } from '../shell/owner.ts';
import { apart, disc, naming } from '../shell/parts.ts';
import { dayOf, sajuOf, someone } from '../shell/person.ts';
import { learn } from '../study/texts.ts';
import { bullets } from '../widgets/duo.ts';

const T = JP.kyusei;
const STARS = [1, 2, 3, 4, 5, 6, 7, 8, 9];

const nameOf = (star: number): string => T.stars[star - 1]!;
const colourOf = (star: number): string => EL_CLASS[KYU_EL[star - 1]!]!;

export function vKyusei(): ViewResult {
  const person = someone();
  const { by, me, sub } = kyuOf(sajuOf(person));
  const now = dayOf(today());
  const { by: year, me: yearStar, sub: monthStar } = kyuOf(now);
  const monthBranch = now.pillars.month.branch;
  const yearBoard = kyuBoard(yearStar, now.pillars.year.branch, me, sub);
  const monthBoard = kyuBoard(monthStar, monthBranch, me, sub);
  const both = yearBoard.filter(({ g }, i) => g && monthBoard[i]!.g).map(({ k }) => T.dirs[k]);
  const friends = STARS.filter(star => star !== me && kyuRel(me, star));
  // The ox month begins in January, and so on to the rat month in December.
  const monthTitle = T.monthT(monthBranch || 12, nameOf(monthStar));
  const monthSpan = T.monthSpan(BRANCH_HANJA[monthBranch]!, learn().BRANCH_MONTH[monthBranch]!);
  return {
    back: 'all',
    title: T.title,
    html: html`<p class="fine">${T.lead}</p>
      <section class="card"><h2>${naming(T.meT, person)}</h2><p class="say al-name ${colourOf(me)}">${nameOf(me)}</p>
        <p class="meta">${apart(`${T.from(by)} · ${T.symT(T.symbol[me - 1]!)}`)}</p><p>${T.desc[me - 1]}</p></section>
      <section class="card"><h2>${T.subT} · ${nameOf(sub)}</h2><p class="fine">${T.subLead}</p>
        <p>${sub === me ? T.sameNote : T.subDesc[sub - 1]}</p></section>
      <section class="card"><h2>🧭 ${T.bothT}</h2>
        ${both.length > 0 && html`<p class="say al-name">${both.join('・')}</p>`}<p>${both.length ? T.bothLead : T.bothNone}</p></section>
      ${boardCard(T.yearT(year, nameOf(yearStar)), T.yearSpan, yearBoard, 'ha')}
      ${boardCard(monthTitle, monthSpan, monthBoard, 'ham')}
      <section class="card"><h2>${T.matchT}</h2><p class="fine">${T.matchLead}</p>
        <p class="chips al-chips">${friends.map(star => html`<span class="tag ${colourOf(star)}">${nameOf(star)}</span>`)}</p></section>
      <section class="card"><h2>${T.legendT}</h2>${bullets(T.legend)}</section>
      <p class="fine">${T.how}</p><p class="fine">${T.note}</p>${disc()}`,
  };
}

const LEVELS = ['', `○ ${T.good1}`, `◎ ${T.good2}`];

/** `broken` is what this board calls the direction across from its branch. */
function boardCard(title: string, span: string, board: KyuCell[], broken: 'ha' | 'ham'): Html {
  const marks = ({ bad }: KyuCell): string[] => bad.map(mark => T.bad[mark === 'ha' ? broken : mark]);
  const square = (cell: KyuCell): Html =>
    html`<p class="${cell.bad.length ? 'care' : `g${cell.g}`}"><small>${T.dirs[cell.k]}</small><b>${T.short[cell.s - 1]}</b>
      ${(cell.g ? [LEVELS[cell.g]] : marks(cell)).map(line => html`<small>${line}</small>`)}</p>`;
  const goodLine = ({ k, s, g }: KyuCell): Html =>
    html`<li><b>${T.dirs[k]}</b>（${nameOf(s)}）${g === 2 && html`<em class="tag new">${LEVELS[g]}</em>`}</li>`;
  const badLine = (cell: KyuCell): Html => html`<li><b>${T.dirs[cell.k]}</b> — ${marks(cell).join('・')}</li>`;
  const good = board.filter(({ g }) => g);
  return html`<section class="card al-period"><h2>${title}</h2><p class="meta">${span}</p>
    <div class="al-board">${board.map(square)}</div>
    <h3>${T.goodT}</h3>${good.length ? html`<ul>${good.map(goodLine)}</ul>` : html`<p>${T.goodNone}</p>`}
    <h3>${T.badT}</h3><ul>${board.filter(({ bad }) => bad.length).map(badLine)}</ul></section>`;
}
