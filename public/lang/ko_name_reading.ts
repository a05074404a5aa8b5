/*
 * Gives the Korean wording for reading one name and for matching two. The caller does the analysis
 * and picks the flow and balance texts; here only the script decides the unit and the note on
 * method, and `matchBand` chooses the verdict.
 */
import type { NameScript } from '../features.ts';
import { matchBand } from './name_match.ts';

export const NAME = {
  title: '이름 풀이',
  ph: '이름 (예: 김하늘)',
  go: '풀이',
  sound: '소리 오행의 흐름',
  yinyang: '획수의 음양',
  // Latin names are judged by their number of letters, the others by strokes: 4 gives '4글자' or
  // '4획'.
  strokes: (n: number, script: NameScript) => (script === 'latin' ? `${n}글자` : `${n}획`),
  flowGood: '소리끼리 서로 살려 주는 상생의 이름이에요. 예부터 사람의 도움이 따르고 일이 술술 이어지는 흐름으로 봐요.',
  flowMixed: '소리가 한 번 부딪히는 곳이 있어 인상이 또렷한 이름이에요. 고비를 만나면 오히려 힘을 내는 흐름으로 봐요.',
  flowSame: '처음부터 끝까지 한 기운으로 이어지는 이름이에요. 뜻이 한결같고, 한 우물을 팔 때 운이 붙어요.',
  yyGood: '홀수와 짝수 획이 섞여 음양이 잘 어울려요. 나설 때와 기다릴 때를 아는 이름이에요.',
  yyAll: '획수가 홀수나 짝수 한쪽으로 모여 색깔이 분명해요. 성향이 다른 사람과 손잡으면 균형이 맞아요.',
  /** By whose rules the sounds were sorted and the strokes counted. */
  school: {
    hangul:
      '요즘 작명에서 널리 쓰는 자음 분류를 따랐어요. ㅇ ㅎ을 수, ㅁ ㅂ ㅍ을 토로 보는 옛 분류로는 결과가 다를 수 있어요.',
    kana: '가나 이름이라 일본식으로 읽었어요. 오행은 오십음도의 행으로 나누고, 획은 히라가나로 셌어요.',
    latin: '영문 이름은 재미로 옮겨 본 풀이예요. 오행은 소리 마디의 첫 글자로, 음양은 글자 수로 봤어요.',
  } satisfies Record<NameScript, string>,
  hanjaSoon: '한자 획수로 보는 81수리 풀이는 준비 중이에요.',
  bad: '한글 이름을 두 글자 이상 넣어 주세요.',
};

export const NAMEMATCH = {
  title: '이름 궁합',
  a: '내 이름',
  b: '상대 이름',
  go: '궁합 보기',
  bad: '두 사람의 이름을 한글로 넣어 주세요.',
  result: (p: number) => `이름 궁합 ${p}%`,
  // `matchBand` must return 0 to 3, best match first; the `!` only quiets the compiler, and
  // another index would yield undefined.
  msg: (p: number) =>
    [
      '이름부터 찰떡같이 맞는 천생연분이에요.',
      '나란히 부르기만 해도 잘 어울리는 사이예요.',
      '알아 갈수록 더 좋아지는 사이예요.',
      '매력이 서로 달라서 심심할 틈이 없는 사이예요.',
    ][matchBand(p)]!,
  note: '두 이름의 획수를 번갈아 적고 이웃한 수끼리 더해 가는 놀이예요. 근거는 없으니 재미로만 보세요.',
};
