import { isReady, LANGS, pack } from '../../lang/index.ts';
import { html } from '../shell/html.ts';
import { bindLang, LANG, UI } from '../shell/language.ts';
import { tell } from '../shell/owner.ts';
import { clearCharts } from '../shell/person.ts';
import { render } from '../shell/router.ts';
import { closeSheet, openSheet, toast } from '../shell/sheet.ts';
import { data, saveData } from '../shell/state.ts';
import { within } from '../shell/wait.ts';

export function langSheet(): void {
  openSheet(
    html`<h2>${UI.langTitle}</h2><div class="langs">${LANGS.map(({ code, flag, name, ready }) => {
      const here = code === LANG();
      return html`<button class="row ${here && 'on'}" data-lang="${code}" ${here && html`aria-current="true"`}>
      <span aria-hidden="true">${flag}</span><b lang="${code}">${name}</b>${
        ready ? here && html`<span class="end">✓</span>` : html`<small>${UI.soon}</small>`
      }</button>`;
    })}</div>`,
  );
}

export async function chooseLang(code: string, button: HTMLElement): Promise<void> {
  if (!isReady(code)) return toast(UI.langSoon);
  try {
    await within(pack(code));
  } catch (error) {
    console.error(error);
    return toast(UI.failTitle);
  }
  // Whoever has closed the sheet meanwhile, or chosen again, has changed their mind.
  if (!button.isConnected) return;
  data.lang = code;
  saveData();
  await bindLang(code);
  clearCharts();
  tell('langChanged');
  closeSheet();
  render();
}
