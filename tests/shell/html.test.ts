import { expect, test, vi } from 'vitest';
import { type Html, html, later } from '../../public/app/shell/html.ts';
import { soundBlock } from '../../public/app/shell/slots.ts';

/** What stands at once, with "…" for what is left for later. */
const atOnce = ({ stretches }: Html): string =>
  stretches.map(stretch => (typeof stretch === 'string' ? stretch : '…')).join('');

test('what is left for later is escaped like the rest, however deep it lies', () => {
  const markup = html`<p>${'<'}${[html`<b>${later(() => ['&', html`<i>${later(() => '>')}</i>`])}</b>`]}</p>`;
  expect(atOnce(markup)).toBe('<p>&lt;<b>…</b></p>');
  expect(markup.source).toBe('<p>&lt;<b>&amp;<i>&gt;</i></b></p>');
});

test('a block keeps its parts for later, and loses only the one that fails', () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  const fail = () => {
    throw new Error('no chart');
  };
  const block = soundBlock(() => html`<p>${later(fail)}and${later(() => '!')}</p>`);
  expect(atOnce(block)).toBe('<p>…and…</p>');
  expect(block.source).toBe('<p>and!</p>');
  expect(soundBlock(fail).source).toBe('');
  expect(logged).toHaveBeenCalledTimes(2);
});
