import { html } from '../shell/html.ts';
import { UI } from '../shell/language.ts';
import { openLayer } from '../shell/layers.ts';
import { $, show } from '../shell/page.ts';
import { pause } from '../shell/wait.ts';
import { fairyTexts } from './texts.ts';

/** In seconds: the whole exercise, and one breath in or out. */
const LENGTH = 30;
const HALF = 4;

/** Half a minute of slow breathing, which ends on a breath out. A tap ends it sooner. */
export async function fyBreathe(): Promise<void> {
  if ($('#fybr')) return;
  const { breathe, breatheIn, breatheOut, breatheDone } = fairyTexts().FYCHK;
  const { element, signal, close } =
    openLayer(html`<div id="fybr" role="dialog" aria-modal="true" aria-label="${breathe}">
    <div><i></i><b></b></div><p aria-live="polite"></p><button class="btn ghost">${UI.close}</button></div>`);
  element.addEventListener('click', () => close());
  const [circle, counter, words] = ['i', 'b', 'p'].map(tag => element.querySelector(tag)!) as [
    Element,
    Element,
    Element,
  ];
  const say = (line: string): unknown => words.textContent === line || show(words, html`${line}`);

  for (let left = LENGTH; left > 0; left--) {
    // Circle and words both follow the count, so neither can run ahead.
    const intoBreath = (LENGTH * HALF * 2 - left) % (HALF * 2);
    for (const swell of circle.getAnimations()) swell.currentTime = intoBreath * 1000;
    say(intoBreath < HALF ? breatheIn : breatheOut);
    counter.textContent = String(left);
    if (!(await pause(1_000, signal))) return;
  }
  element.classList.add('done');
  counter.textContent = '';
  say(breatheDone);
  if (await pause(2_200, signal)) close();
}
