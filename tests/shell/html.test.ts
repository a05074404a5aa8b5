import { expect, test } from 'vitest';
import { type Html, html, later } from '../../public/app/shell/html.ts';

/** What stands at once, with "…" for what is left for later. */
const atOnce = ({ stretches }: Html): string =>
  stretches.map(stretch => (typeof stretch === 'string' ? stretch : '…')).join('');

test('what is left for later is escaped like the rest, however deep it lies', () => {
  const markup = html`<p>${'<'}${[html`<b>${later(() => ['&', html`<i>${later(() => '>')}</i>`])}</b>`]}</p>`;
  expect(atOnce(markup)).toBe('<p>&lt;<b>…</b></p>');
  expect(markup.source).toBe('<p>&lt;<b>&amp;<i>&gt;</i></b></p>');
});
