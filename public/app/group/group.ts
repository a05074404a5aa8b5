import { addPersonChip, personChip } from '../widgets/chips.ts';
import { typeLine } from '../widgets/matchlines.ts';
import './look.css';

import { CONFIG } from '../../config.ts';
import { dayElement } from '../../fortune.ts';
import { rewardShare } from '../habits/xp.ts';
import { buzz } from '../shell/haptics.ts';
import { type Html, html, verbatim } from '../shell/html.ts';
import { EL_CLASS } from '../shell/icons.ts';
import { FMT, L, NAMES, sentences } from '../shell/language.ts';
import type { ViewResult } from '../shell/owner.ts';
import { disc } from '../shell/parts.ts';
import type { Person } from '../shell/person.ts';
import { redraw } from '../shell/router.ts';
import { shareImage } from '../shell/share.ts';
import { toast } from '../shell/sheet.ts';
import { seal } from '../widgets/chart.ts';
import { othersOf } from '../widgets/duo.ts';
import { grpSvg } from './drawing.ts';
import { type GroupMap, type GroupPair, grpCalc, grpLv } from './map.ts';
import { grpMembers, toggleMember } from './members.ts';
import { grpShareCanvas } from './picture.ts';
import { groupTexts } from './texts.ts';

const RANKED = 6;

const words = () => groupTexts().GROUP;

export function vGroup(): ViewResult {
  const { lead, need } = words();
  const members = grpMembers();
  const map = grpCalc(members);
  const cards = [mapCard, pairsCard, rolesCard, rankingCard, balanceCard];
  return {
    back: 'match',
    title: L.GROUP.title,
    html: html`<p class="when">${lead}</p>${chipsCard(members)}
      ${members.length < 2 ? html`<p class="card">${need}</p>` : cards.map(card => card(members, map))}${disc()}`,
    share: grpShare,
  };
}

function chipsCard(members: Person[]): Html {
  const { pick, me, add, invite } = words();
  const person = members[0]!;
  const chip = (other: Person): Html =>
    personChip(html`data-act="gsel" data-id="${other.id}"`, other, members.includes(other));
  return html`<section class="card partners grp-pick"><h2>${pick}</h2>
    <div class="chips"><span class="chip grp-me"><span>${verbatim(person.name)} · ${me}</span></span>${othersOf(person).map(chip)}
      ${addPersonChip(add)}</div>
    <button class="btn sub wide" data-act="invmake">${invite} ›</button></section>`;
}

function mapCard(members: Person[], map: GroupMap): Html {
  const { legend, share } = words();
  const entry = ([label, band]: [string, string], level: number): Html =>
    html`<li><svg viewBox="0 0 28 8" aria-hidden="true"><path class="grp-l${level}" d="M3 4h22" stroke-linecap="round"/></svg>
      <b>${label}</b><small>${band}</small></li>`;
  return html`<section class="card"><div class="grp-sky">${grpSvg(members, map)}</div><ul class="grp-legend">${legend.map(entry)}</ul>
    <button class="btn wide" data-act="gshare">↗ ${share}</button></section>`;
}

const pairLine = (members: Person[], { i, j, s }: GroupPair, level: number): Html =>
  html`<span>${verbatim(members[i]!.name)} × ${verbatim(members[j]!.name)}</span><b class="grp-pt${level}">${words().pt(s)}</b>`;

function pairsCard(members: Person[], { rs, pairs }: GroupMap): Html {
  const { best, learn, learnTip } = words();
  const top = pairs[0]!;
  const pair = [members[top.i]!.name, members[top.j]!.name] as const;
  const reason = typeLine(top.m.type, NAMES.elements[dayElement(rs[top.i]!)]!, pair);
  return html`<section class="card grp-pairs"><h2>${best}</h2><p class="pair">${pairLine(members, top, 0)}</p><p>${reason}</p>
    ${pairs.length > 1 && html`<h2>${learn}</h2><p class="pair">${pairLine(members, pairs.at(-1)!, 1)}</p><p>${learnTip}</p>`}</section>`;
}

function rolesCard(members: Person[], { rs }: GroupMap): Html {
  const { roles, ROLE } = words();
  const rows = rs.map((chart, i) => {
    const [title, line] = ROLE[dayElement(chart)]!;
    return html`<div class="row">${seal(chart.pillars.day.stem)}
      <span><b>${verbatim(members[i]!.name)} · <span class="part">${title}</span></b><small>${line}</small></span></div>`;
  });
  return html`<section class="card list grp-roles"><h2>${roles}</h2>${rows}</section>`;
}

const rankingCard = (members: Person[], { pairs }: GroupMap): Html =>
  html`<section class="card"><h2>${words().pairs}</h2><ul class="grp-rank">${pairs
    .slice(0, RANKED)
    .map(
      (pair, i) => html`<li class="pair"><i>${i + 1}</i>${pairLine(members, pair, grpLv(pair.s))}</li>`,
    )}</ul></section>`;

function balanceCard(_: Person[], { rs }: GroupMap): Html {
  const { balance, balOk, balMiss, balMany } = words();
  const counts = EL_CLASS.map((_, element) => rs.filter(chart => dayElement(chart) === element).length);
  const missing = NAMES.elements.filter((_, element) => !counts[element]);
  const most = Math.max(...counts);
  const cell = (count: number, element: number): Html =>
    html`<li class="${EL_CLASS[element]} ${!count && 'grp-none'}"><span>${NAMES.elementHanja[element]}</span><b>${count}</b></li>`;
  return html`<section class="card"><h2>${balance}</h2><ul class="grp-balance">${counts.map(cell)}</ul>
    <p>${sentences(missing.length ? balMiss(FMT.list(missing)) : balOk, balMany(NAMES.elements[counts.indexOf(most)]!, most))}</p></section>`;
}

/* --- actions --- */

export function chooseMember(_: string, chip: HTMLElement): void {
  buzz();
  if (toggleMember(chip.dataset.id!)) redraw();
  else toast(words().full);
}

export async function grpShare(): Promise<void> {
  const members = grpMembers();
  if (members.length < 2) {
    toast(words().need);
    return;
  }
  toast(L.HOME4.making);
  await shareImage(grpShareCanvas(members), words().shareText(`${CONFIG.WEB_BASE}/#group`), 'velmo_group.jpg');
  rewardShare('picture');
}
