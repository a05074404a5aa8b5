import { josa } from './ko_ui.ts';

/** What other screens say of the study course; its lessons are loaded on first use. */
export const COURSE = {
  title: '사주 첫걸음',
  menuSub: '내 사주를 펴 놓고 배우는 10강',
  sajuRowSub: '천간, 지지, 오행, 십신이 무슨 말인지 열 번에 나눠 배워요',
  tapHint: '글자를 누르면 뜻과 자리를 풀어 드려요.',
  tapHintMore: '처음이라면 사주 첫걸음부터',
  /** Number of lessons. */
  count: 10,
};

/** Buttons of every tour, and the steps of the chart's own; `s1` to `s10` carry markup. */
export const TOUR = {
  again: '? 설명 보기',
  skip: '건너뛰기',
  next: '다음 ›',
  done: '다 봤어요',
  end: '언제든 「? 설명 보기」로 다시 볼 수 있어요',
  saju: {
    s1h: '이게 사주팔자예요',
    s1: '기둥이 <b>네 개</b>, 기둥마다 글자가 <b>두 개</b>. 그래서 사주(四柱), 팔자(八字)라고 불러요.',
    s2h: '태어난 정보',
    s2: '양력과 음력 생일, 태어난 시각과 장소예요. 여덟 글자는 모두 여기서 나와요.',
    s3h: '시각 보정',
    s3: '시계가 가리킨 시각을 태어난 곳의 <b>태양시</b>로 고쳤어요. 해를 보고 재는 시각이라 시계와 몇십 분까지 달라지죠.',
    s4h: '네 기둥의 이름',
    s4: '<b>오른쪽부터</b> 읽어요. 연주는 뿌리와 어린 시절, 월주는 부모와 사회, 일주는 나와 배우자, 시주는 자녀와 노년이에요.',
    s5h: '윗줄은 천간(天干)',
    s5: '하늘의 기운을 적은 글자예요. 남들 눈에 먼저 띄는 <b>겉모습</b>을 여기서 읽죠.',
    s6h: '아랫줄은 지지(地支)',
    s6: (animal: string) => `열두 띠 동물이 사는 줄이에요. 맨 오른쪽 글자가 내 띠, <b>${animal}띠</b>고요.`,
    s7h: '여기가 「나」, 일간(日干)',
    s7: (name: string, hj: string, stem: string, image: string) =>
      `태어난 날의 윗글자가 여덟 글자의 주인공이에요. ${name}님은 <b>${hj}(${stem})</b>, ${josa(image, '이에요', '예요')}.`,
    s8h: '작은 글자는 십신(十神)',
    s8: (god: string) =>
      `나와 그 글자의 <b>사이</b>를 말해요. 여기는 <b>${josa(god, '</b>이에요', '</b>예요')}. 비견과 겁재는 내 편, 식신과 상관은 표현, 편재와 정재는 돈, 편관과 정관은 책임, 편인과 정인은 배움이고요.`,
    s9h: '색은 오행, + −는 음양',
    s9: '초록은 목, 빨강은 화, 노랑은 토, 회색은 금, 파랑은 수예요. <b>+</b>는 양, <b>−</b>는 음이고요.',
    s10h: '누르면 더 나와요',
    s10: '아무 글자나 눌러 보세요. 뜻과 자리가 나와요. 처음이라면 10강짜리 <b>사주 첫걸음</b>부터 보면 편해요.',
  },
};
