export interface Distress {
  /** Keywords as the matcher takes them. */
  words: string;
  /** These count only at the beginning of a word: 투자해도 holds 자해, and 혼자 살 would give 자살. */
  starts: string[];
  /** Everyday phrases that hold one of the keywords. */
  harmless: string[];
  text: string;
  /** Public lines of the reader's likely country. */
  lines: [name: string, number: string][];
}

export const HELP: Record<'life' | 'violence', Distress> = {
  life: {
    words: `죽고싶 죽고만싶 죽고파 죽어버리고 죽어버릴 죽는게나 죽는게낫 죽는편이 죽어야겠 죽을래 살기싫 살기가싫 살고싶지않
      살고싶지가않 살이유가없 그만살고싶 사라지고싶 없어지고싶 삶을끝 생을마감 극단적선택 극단적인선택 극단적인생각 목숨을끊
      뛰어내리고싶 자살하 자살할 자살충동 자살생각 자살시도`,
    starts: ['자살', '자해'],
    harmless: ['같이', '함께', '혼자', '랑', '집에', '집에서', '동네에', '동네에서'].flatMap(how => [
      `${how}살기싫`,
      `${how}살고싶지않`,
    ]),
    text: '그만큼 힘드셨군요. 말해 주셔서 고마워요. 지금은 운세보다 사람과 이야기하는 게 먼저예요. 아래 번호는 24시간 전화를 받아요. 당장 위험하다면 119에 연락하세요.',
    lines: [
      ['자살예방 상담전화', '109'],
      ['정신건강 위기상담', '1577-0199'],
    ],
  },
  violence: {
    words:
      '폭력 폭행 아동학대 협박 스토킹 스토커 성추행 한테맞았 에게맞았 맞고살 손찌검 죽이겠 죽여버린 목을졸 목을조르 두들겨',
    starts: ['학대', '감금', '때려요', '때려서', '때립', '때리', '때린', '때렸'],
    harmless: [],
    text: '폭력과 위협은 참아야 할 일이 아니고, 겪은 사람의 잘못도 아니에요. 운세보다 안전이 먼저예요. 1366은 24시간 상담을 받고, 지금 위험하다면 112에 신고하세요.',
    lines: [
      ['여성긴급전화', '1366'],
      ['경찰', '112'],
    ],
  },
};
