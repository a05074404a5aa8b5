import { beforeAll, expect, test, vi } from 'vitest';
import { html, raw, verbatim } from '../../public/app/shell/html.ts';
import { bindLang } from '../../public/app/shell/language.ts';
import { apart } from '../../public/app/shell/parts.ts';
import { data } from '../../public/app/shell/state.ts';
import { plain } from '../../public/app/shell/typeset.ts';
import type { LangCode } from '../../public/lang/index.ts';
import { fakePage } from '../device.ts';
import { MINA } from '../mina.ts';

beforeAll(fakePage);

/** Shows a no-break space as "_" and a joint as "~". */
const seen = (text: string): string => text.replaceAll('\u00a0', '_').replaceAll('\u00ad', '~');

test.each<[LangCode, string, string]>([
  ['ko', '음력 3.15 · 서울 › 보기 — 끝', '음력 3.15_· 서울_› 보기_— 끝'],
  ['ko', '물(수)이에요. 「정인」의 날, 낮 12시를 ‘정오’라고', '물~(수)~이에요. 「정인」~의 날, 낮 12시를 ‘정오’~라고'],
  ['ko', '하루 세 번 카드, 볼 수 있어요', '하루 세_번 카드, 볼 수_있어요'],
  ['ja', '経験値 +5 · 豆 +5', '経験値_+5・豆_+5'],
  ['ja', 'みずがめ座とかに座、ここに座る。38〜40枚', 'みずが~め~座とか~に~座、ここに座る。38〜~40~枚'],
  ['en', 'A put-it-back month → self-reflection', 'A_put-~it-~back month_→ self-reflection'],
  ['en', 'Plan A ends at 11 pm, 1–2 amps on 👋', 'Plan A ends at 11_pm, 1–~2 amps on_👋'],
  ['ko', '대운 70%에 丁未(정미)년 💌 끝', '대운 70%~에 丁未~(정미)~년 💌 끝'],
  ['ja', '2027年4月は65点', '2027~年4~月は65~点'],
  ['ja', '2026年12月29日（火）', '2026~年12~月~29~日（火）'],
  ['ja', '第1回は「印綬」の日、約29分', '第~1~回は「印綬」~の~日、約~29分'],
  ['ja', 'その日は「土」の日。', 'その~日は「土」~の~日。'],
])('%s: "%s"', async (lang, text, set) => {
  await bindLang(lang);
  expect(seen(html`${text}`.text)).toBe(set);
});

test('a particle stays with a bracket in bold, and attributes stay as they are', async () => {
  await bindLang('ko');
  const name = '엄마(서울)의 · 집';
  const field = html`<input value="${name}"><b>일간(日干)</b>이라고`;
  expect(seen(field.text)).toBe(`<input value="${name}"><b>일간~(日干)</b>~이라고`);
});

test.each<[LangCode, string]>([
  ['ja', 'A · B 第1回'],
  ['en', 'self-made 1–2'],
  ['ko', '엄마(서울)의 · 집'],
])('%s: what a user typed stays letter for letter', async (lang, typed) => {
  await bindLang(lang);
  for (const markup of [verbatim(typed), html`<textarea rows="3">${typed}</textarea>`])
    expect(markup.text).toBe(markup.source);
});

test.each(['A · B', 'R&D · 山田 · 次郎'])('the name %s keeps its dots in a Japanese sentence', async name => {
  await bindLang('ja');
  data.people = [{ ...MINA, name }];
  expect(html`今日 · ${name} · 大吉`.text).toBe(`今日・${name.replace('&', '&amp;')}・大吉`);
  data.people = [];
});

test.each(['https://my-app.example/#tti-3-week', 'help-desk@my-app.example'])(
  '%s stays letter for letter',
  async address => {
    await bindLang('en');
    expect(seen(html`Self-made: ${address}`.text)).toBe(`Self-~made: ${address}`);
  },
);

test.each([
  ['<a href="#all">All ›</a>', '<a href="#all">All_[›]</a>'],
  ['<button data-act="back">‹ Back</button>', '<button data-act="back">[‹] Back</button>'],
  ['<p>Saju › Shelf</p>', '<p>Saju_› Shelf</p>'],
  ['<textarea rows="3">‹ typed ›</textarea>', '<textarea rows="3">‹ typed ›</textarea>'],
])('only the arrow of a label is kept from a screen reader: %s', async (markup, set) => {
  await bindLang('en');
  expect(seen(raw(markup).text).replace(/<[\w-]+ aria-hidden="true">(.)<\/[\w-]+>/g, '[$1]')).toBe(set);
});

test('in Safari, a Japanese heading may break after a comma, and is copied without the mark', async () => {
  vi.resetModules();
  vi.stubGlobal('CSS', { supports: () => false });
  const { bindLang } = await import('../../public/app/shell/language.ts');
  const safari = await import('../../public/app/shell/typeset.ts');
  await bindLang('ja');
  const set = safari.typeset('<h1>はい、<bdi>さくら</bdi>さん、<i title="あ、い">ね</i></h1>');
  expect(set).toBe('<h1>はい、\u200b<bdi>さくら</bdi>さん、<i title="あ、い">ね</i></h1>');
  expect(safari.plain(set)).not.toContain('\u200b');
});

test('the painted marks of an enumeration are still heard and copied', async () => {
  await bindLang('ko');
  const { text } = apart('함께한 날 · 적중률 (올해 · 작년) — 행운');
  expect(text.match(/<soft-mark class/g)).toHaveLength(2);
  expect(plain(text.replace(/<[^>]+>/g, ''))).toBe('함께한 날 · 적중률 (올해 · 작년) — 행운');
});
