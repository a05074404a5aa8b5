import { expect, test } from 'vitest';
import { browserVoice, razeVoiceIdx } from '../../public/app/shell/voices.ts';

/** "tag name identifier" */
const voices = (all: string[]) =>
  all.map(voice => voice.split(' ')).map(([lang = '', name = '', voiceURI = '']) => ({ lang, name, voiceURI }));

test.each([
  [['en-US Female', 'ko-KR Korean ko-kr-x-koc', 'KO-kr Korean ko-kr-x-ISM'], 2],
  [['ko-KR 남성', 'ko-KR Korean x-kod', 'ko-KR Plain'], 2],
  [['ja-JP 女性', 'ko-KR Male', 'ko-KR 남자'], 1],
  [['ko-KR 여성'], 0],
  [['en-US Female'], undefined],
])('of %j the phone speaks Korean with number %s', (all, chosen) => {
  expect(razeVoiceIdx(voices(all), 'ko-KR')).toBe(chosen);
});

test.each([
  [['en-US Samantha', 'ja-JP Otoya', 'ja-JP KYOKO'], 'KYOKO'],
  [['en-US Samantha', 'ja-JP Otoya'], 'Otoya'],
  [['en-US Samantha'], undefined],
])('of %j the browser speaks Japanese with %s', (all, name) => {
  expect(browserVoice(voices(all), 'ja-JP')?.name).toBe(name);
});
