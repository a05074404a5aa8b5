import './look.css';
import { CONFIG } from '../../config.ts';
import { type Html, html, later } from '../shell/html.ts';
import { LANG, UI } from '../shell/language.ts';
import type { View } from '../shell/owner.ts';
import { request } from '../shell/server.ts';
import { openSheet, toast } from '../shell/sheet.ts';
import { trustLine } from '../widgets/trust.ts';
import { docTexts } from './texts.ts';

/** Puts in what belongs to the operator. */
const filled = (text: string): string =>
  text
    .replace('{ai}', CONFIG.AI_PROVIDER && `${LANG() === 'en' ? ' ' : ''}(${CONFIG.AI_PROVIDER})`)
    .replace('{web}', CONFIG.WEB_BASE)
    .replace('{contact}', CONFIG.CONTACT || UI.contactSoon);

const clause = ([heading, text]: [string, string]): Html => html`<h3>${heading}</h3><p>${filled(text)}</p>`;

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

/** The build writes the licences beside the app, in paragraphs and "#" headings. */
const licenceText = (text: string): Html[] =>
  text
    .trim()
    .split(/\n{2,}/)
    .map(part =>
      part.startsWith('#') ? html`<h3>${part.replace(/^#+ /, '')}</h3>` : html`<p class="fine">${part}</p>`,
    );

export async function showLicences(_: string, button: HTMLElement): Promise<void> {
  const text = await request('licenses.txt', { ms: 8_000 })
    .then(answer => answer.text())
    .catch(() => '');
  if (!button.isConnected) return;
  if (text)
    openSheet(html`<h2>${button.textContent}</h2><div class="licences">${licenceText(text)}</div>
      <button class="btn sub wide" data-act="close">${UI.close}</button>`);
  else toast(UI.failTitle);
}
