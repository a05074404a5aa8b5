/*
 * Holds what the guardian fairies say and the labels around them: choosing one, greeting and
 * feeding it, its growth, the evening question about the day and the morning alarm. FAIRY covers
 * the fairies themselves, SPV a few lines for the moving ones, and FYCHK the evening and morning
 * talks. Many sets are tuples picked by position, so the order of their entries carries meaning.
 * Names become subjects through FMT.subj, other particles come from josa and ending.
 */
import { FMT } from './ko_ui.ts';
import { ending, josa } from './particles.ts';

type Three = [string, string, string];
/**
 * Generic, since the five places hold a pair in moods, three replies in REPLY and a single line in
 * CLOSE.
 */
type Five<T> = [T, T, T, T, T];

/**
 * The rest parameter has the type Three, so a fairy with two or four lines does not compile.
 */
const fairy = (tag: string, ...lines: Three) => ({ tag, lines });

export const FAIRY = {
  title: '내 수호 요정',
  pickT: '수호 요정을 골라 주세요',
  pickSub: '날마다 인사하고 별사탕을 주면 정이 쌓이고, 요정이 쑥쑥 자라요.',
  rec: (element: string, name: string) =>
    `⭐ 추천 — 내 사주에 가장 적은 「${element}」 기운을 ${FMT.subj(name)} 채워 줘요`,
  recTag: '추천',
  locked: (lv: number) => `레벨 ${lv}에 만나요`,
  hi: '인사하기',
  candy: '별사탕 주기',
  fortune: '🔮 오늘의 운세 같이 보기',
  done: '오늘은 했어요',
  love: '정',
  // points is the distance still to go, not the total reached so far.
  next: (points: number, stage: string) => `${stage}까지 ${points} 남았어요`,
  max: '다 자랐어요!',
  PET: [
    '헤헤, 간지러워요!',
    '손이 따끈따끈해요.',
    '거기요, 거기! 조금만 더요.',
    '날개가 저절로 파닥거려요.',
    '이러다 잠들겠어요…',
    '머리가 헝클어져도 좋아요!',
  ] as [...Three, ...Three],
  // The +3 is part of the text, as are +5 and +10 in gotHi and gotCandy; whoever changes what an
  // action earns must change these too.
  gotPet: (name: string) => `${FMT.subj(name)} 행복해해요 (정 +3)`,
  petHint: '손가락으로 살살 쓰다듬어 보세요',
  gotHi: (name: string) => `${FMT.subj(name)} 반갑게 손을 흔들어요 (정 +5)`,
  gotCandy: (name: string) => `${FMT.subj(name)} 별사탕을 맛있게 먹었어요 (정 +10)`,
  // 로 follows a vowel but also a final ㄹ, where other particles take the consonant form. This is
  // the one josa call here with a fourth argument.
  grew: (name: string, stage: string) => `🎉 ${FMT.subj(name)} ${josa(stage, '으로', '로', true)} 자랐어요!`,
  coll: '요정 도감',
  // The 10 is the number of entries in LIST and does not follow it by itself.
  collSub: (count: number) => `만난 요정 ${count}/10`,
  dayLine: {
    // The four lines follow the cycle wood, fire, earth, metal, water, in which each element feeds
    // the next. This one is for a day with the fairy's own element.
    same: (el: string) => `오늘은 저와 같은 「${el}」 기운의 날이에요. 힘이 두 배로 나요!`,
    // The fairy's element feeds that of the day: a wood fairy on a fire day.
    gen: (el: string) => `오늘의 「${el}」 기운은 제가 북돋는 기운이에요. 뒤에서 힘껏 밀어 드릴게요!`,
    // The other way round, the day feeds the fairy: a wood fairy on a water day.
    genMe: (el: string) => `오늘은 「${el}」 기운이 저를 키워 주는 날이에요. 받은 만큼 나눠 드릴게요!`,
    // Takes the two elements that are left, earth and metal for a wood fairy.
    other: (el: string) => `오늘은 저와 결이 다른 「${el}」 기운의 날이에요. 제가 곁에서 균형을 잡을게요.`,
  },
  LIST: {
    chorong: fairy(
      '나무 요정',
      '새싹이 하나 더 났어요. 세어 봤어요!',
      '초롱꽃에 이슬을 받아 뒀어요. 첫 모금 드릴게요.',
      '안 크는 것 같은 날엔 뿌리가 크는 중이에요.',
    ),
    harang: fairy(
      '불꽃 요정',
      '등불 켜 뒀어요. 어두운 데는 제가 앞장설게요!',
      '손 시리면 이리 와요. 저는 늘 따끈해요.',
      '불씨는 작아도 돼요. 후 불면 살아나거든요.',
    ),
    nuri: fairy(
      '흙 요정',
      '꿀단지가 꽉 찼어요. 한 숟갈 먼저 드세요!',
      '밥은 먹었어요? 저는 그게 제일 궁금해요.',
      '넘어져도 괜찮아요. 흙을 폭신하게 골라 놨어요.',
    ),
    eunbi: fairy(
      '달빛 요정',
      '딸랑! 반가울 때만 울리는 방울이에요.',
      '달빛으로 왕관을 닦았어요. 눈부셔요?',
      '마음이 시끄러우면 방울 소리만 들어 봐요.',
    ),
    ara: fairy(
      '바다 요정',
      '제일 동그란 물방울을 골라 왔어요!',
      '조개에 귀를 대 봐요. 파도를 담아 뒀어요.',
      '걱정은 저한테 줘요. 썰물에 실어 보낼게요.',
    ),
    daon: fairy(
      '봄꽃 요정',
      '좋은 일이 다 온다고 해서 다온이에요!',
      '화관에 꽃이 하나 남아요. 꽂아 드릴까요?',
      '봄은 제 주머니에 있어요. 필요하면 말해요.',
    ),
    chaeni: fairy(
      '색동 요정',
      '바람개비가 돌아요. 좋은 바람이 오나 봐요!',
      '소매에서 색 하나 골라요. 오늘 빌려드릴게요.',
      '바람이 없으면 제가 달려요. 그럼 돌거든요!',
    ),
    tori: fairy(
      '달토끼 요정',
      '달에서 갓 찧은 떡이에요. 아직 말랑해요!',
      '귀가 길어서 작은 한숨도 다 들려요.',
      '쿵덕쿵덕, 떡은 여러 번 찧어야 쫄깃해져요.',
    ),
    seola: fairy(
      '눈꽃 요정',
      '세상에 하나뿐인 눈송이예요. 드릴게요!',
      '밤새 눈을 깔아 뒀어요. 첫 발자국 찍어요.',
      '손은 차가워도 반가운 마음은 안 녹아요.',
    ),
    mir: fairy(
      '아기 용 요정',
      '제 여의주예요. 특별히 만져 봐도 돼요!',
      '오늘은 구름 한 뼘만큼 날았어요. 봤어요?',
      '뿔이 조금 자랐어요. 크면 등에 태워 줄게요!',
    ),
  },
};

/** For the fairies who move and speak. */
export const SPV = {
  hiAgain: '또 인사하기',
  candyAgain: '사탕 또 주기',
  sayHi: '안녕하세요! 오늘도 힘내요!',
  sayYum: '맛있어요! 고마워요!',
};

/**
 * moods and REPLY run in the same order, from the best day to the saddest, so the index of the
 * chosen mood also finds its three replies. Reordering one without the other would answer a sad
 * day with cheers.
 */
export const FYCHK = {
  eveQ: (n: string) => `${n}님, 오늘 하루 어땠어요?`,
  eveSub: '기분을 고르고 한 줄 들려주면 요정이 답해요',
  moods: [
    ['😄', '최고였어요'],
    ['🙂', '좋았어요'],
    ['😐', '그럭저럭'],
    ['😔', '힘들었어요'],
    ['😢', '속상해요'],
  ] as Five<[emoji: string, label: string]>,
  notePh: '한 줄이면 충분해요 (안 써도 돼요)',
  send: '요정에게 들려주기',
  again: '다시 들려주기',
  saved: '기록장에도 남겨 뒀어요',
  doneT: '오늘 이야기 잘 들었어요',
  REPLY: [
    [
      '와, 듣기만 해도 날개가 들썩여요!',
      '최고의 날이라니, 제가 한 바퀴 돌고 올게요!',
      '오늘은 병에 담아 두고 싶은 날이네요!',
    ],
    ['좋은 하루였다니 저도 배가 불러요.', '어쩐지 발소리가 가볍더라고요.', '이런 날이 쌓이는 게 제일 좋아요.'],
    ['그럭저럭도 하루를 다 건넌 거예요.', '별일 없는 날도 저는 듣고 싶었어요.', '심심한 날은 마음이 쉬어 간 날이에요.'],
    [
      '힘들었는데도 여기까지 와 줬네요.',
      '오늘 많이 애썼어요. 이제 내려놓아도 돼요.',
      '무거운 하루였군요. 잠깐 같이 앉아 있어요.',
    ],
    [
      '많이 속상했겠어요. 말해 줘서 고마워요.',
      '울어도 괜찮아요. 제가 옆에 있을게요.',
      '지금은 괜찮은 척하지 않아도 돼요.',
    ],
  ] as Five<Three>,
  /** By the fairy's element. */
  CLOSE: [
    '자는 동안 새잎 하나 틔워 둘게요 🌱',
    '밤새 등불은 제가 지킬게요 🔥',
    '따뜻한 꿀물 한 잔 두고 갈게요 🍯',
    '잠들 때까지 방울을 살살 울려 줄게요 🔔',
    '잔잔한 물소리로 재워 줄게요 💧',
  ] as Five<string>,
  /** By tomorrow's score, the best first. */
  tmr: ['내일은 운이 밝은 날이에요.', '내일은 무난하게 흘러가는 날이에요.', '내일은 저랑 쉬엄쉬엄 가요.'] as Three,
  breathe: '🫧 30초 숨 고르기',
  breatheIn: '들이쉬고…',
  breatheOut: '내쉬고…',
  breatheDone: '잘했어요, 이 숨 그대로 쉬어요.',
  care: '저는 곁에 있을 수는 있지만 상담사는 아니에요. 마음이 많이 힘들면 혼자 견디지 말고 전화해 주세요. 전문 상담사가 24시간 들어 줘요.',
  /** In a note on the day these call for the help lines, though in a question on love or work some would not. */
  MEM: {
    bad: '어제는 힘들었죠. 오늘은 좀 어때요?',
    good: '어제는 좋은 날이었죠. 저도 덩달아 신났어요!',
    // The particle must suit the last letter, so anything after it that is no letter is cut off
    // for the test, while the quote keeps the note whole. "좋은 날!!" is tested as "좋은 날" and takes
    // 이라는. Digits and emoji are cut as well, so a note made only of these passes an empty string
    // to ending.
    note: (note: string) =>
      `어제 들려준 「${note}」${ending(note.replace(/\P{L}+$/u, ''), '이라는', '라는')} 말, 기억하고 있어요.`,
  },
  alarmT: '☀️ 요정 모닝콜',
  alarmSub: '정한 시각에 요정이 깨워 줘요 (앱 전용)',
  alarmAt: '깨울 시각',
  // Hour and minute are strings and are printed untouched, so the caller pads them: "7" and "05"
  // give 7:05.
  alarmOn: (hour: string, minute: string, name: string) => `매일 ${hour}:${minute}에 ${FMT.subj(name)} 깨워 줄게요`,
  alarmOff: '모닝콜을 껐어요',
  eveNotify: '🌙 밤 9시 ‘오늘 어땠어요?’',
  eveNotifySub: '하루가 저물 때 요정이 먼저 물어봐요 (앱 전용)',
  eveOn: '밤 9시에 요정이 물어볼게요',
  eveOff: '저녁 알림을 껐어요',
  webOnly: '알림은 휴대폰 앱에서만 받을 수 있어요',
  denied: '알림이 꺼져 있어요. 설정에서 켜 주세요',
  needFairy: '수호 요정을 먼저 골라 주세요',
  alarmNote: '알람 시계처럼 계속 울리지 않고, 알림 소리가 한 번 나요.',
  exactBtn: '⏰ 정확한 시각에 울리기',
  exactNote: '지금은 몇 분 늦게 올 수 있어요. 설정의 ‘알람 및 리마인더’를 허용하면 제시간에 울려요.',
  nTitle: (name: string) => `☀️ ${name}: 좋은 아침이에요!`,
  // n is the person being woken, whereas nTitle takes the fairy's name.
  nBody: (n: string, line: string) => `${n}님, 일어날 시간이에요. ${line}`,
  eTitle: (name: string) => `🌙 ${name}: 오늘 하루 어땠어요?`,
  eBody: (n: string) => `${n}님, 오늘도 수고했어요. 저한테 들려줄래요?`,
  mornT: (n: string) => `좋은 아침이에요, ${n}님!`,
  mornScore: (score: number, title: string) => `오늘의 운세 ${score}점 · ${title}`,
  listen: '🔊 요정 목소리로 듣기',
  readStop: '⏸ 그만 읽기',
  toFortune: '오늘의 운세 자세히 보기',
};
