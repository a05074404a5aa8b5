import './look.css';
import { CONFIG } from '../../config.ts';
import type { Clause } from '../../lang/ko_docs.ts';
import { type Html, html, later, verbatim } from '../shell/html.ts';
import { LANG, UI } from '../shell/language.ts';
import type { View } from '../shell/owner.ts';
import { request } from '../shell/server.ts';
import { openSheet, toast } from '../shell/sheet.ts';
import { trustLine } from '../widgets/trust.ts';
import { docTexts } from './texts.ts';

/** Puts in what belongs to the operator. */
function filled(text: string): string {
  const { AI_PROVIDER: name, WEB_BASE, CONTACT } = CONFIG;
  const ai = name && { ko: `(${name})`, ja: `（${name}）`, en: ` (${name})` }[LANG()];
  const values = { ai, web: WEB_BASE, contact: CONTACT || UI.contactSoon };
  return text.replace(/\{(ai|web|contact)\}/g, (_, key: keyof typeof values) => values[key]);
}

const clause = ([heading, ...paragraphs]: Clause): Html =>
  html`<h3>${heading}</h3>${paragraphs.map(text => html`<p>${filled(text)}</p>`)}`;

export const vDoc: View = kind => {
  const { DOCS, DOCS_STORE } = docTexts();
  if (!Object.hasOwn(DOCS, kind)) throw new Error(`No document "${kind}"`);
  const name = kind as keyof typeof DOCS;
  const { title, body, note } = { ...DOCS[name], ...(CONFIG.NO_PAY && DOCS_STORE[name]) };
  const sources = name === 'sources';
  return {
    back: 'more',
    title,
    html: html`${sources && trustLine()}
      <article class="card doc">${body.map(clause)}<p class="fine">${filled(note)}</p></article>
      ${sources && later(credits)}`,
  };
};

function credits(): Html {
  const { title, body, licences } = docTexts().CREDITS;
  return html`<article class="card doc"><h2>${title}</h2>${body.map(clause)}
    <button class="btn sub wide" data-act="licences">${licences}</button></article>`;
}

/** The build writes the licences beside the app, in paragraphs and "#" headings. Their typed rules would clutter a narrow column. */
const licenceText = (text: string): Html[] =>
  text
    .replace(/^[ *]*[-=*]{4,}[ *]*$|^\* | +\*$/gm, '')
    .trim()
    .split(/\n{2,}/)
    .map(part =>
      part.startsWith('#') ? html`<h3>${part.replace(/^#+ /, '')}</h3>` : html`<p class="fine">${verbatim(part)}</p>`,
    );

export async function showLicences(_: string, button: HTMLElement): Promise<void> {
  const text = await request('licenses.txt', { ms: 8_000 })
    .then(answer => answer.text())
    .catch(() => '');
  if (!button.isConnected) return;
  if (text)
    openSheet(html`<h2>${button.textContent}</h2><div class="licences" lang="en">${licenceText(text)}</div>
      <button class="btn sub wide" data-act="close">${UI.close}</button>`);
  else toast(UI.failTitle);
}
