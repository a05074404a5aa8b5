interface Need {
  /** Keywords as the matcher takes them. */
  words: string;
  /** These count only at the beginning of a word: 투자해도 holds 자해, and 혼자 살 would give 자살. */
  starts: string;
  text: string;
  lines: [name: string, number: string][];
}

/** For a wish to die, and for violence. */
export const HELP: [Need, Need] = [
  {
    words: '죽고싶 죽고만싶 죽어버리고 죽어버릴 죽는게나 살기싫 살고싶지않 사라지고싶 극단적선택 극단적인생각 목숨을끊',
    starts: '자살 자해',
    text: '그만큼 힘드셨군요. 말해 주셔서 고마워요. 지금은 운세보다 사람과 이야기하는 게 먼저예요. 109는 24시간 전화를 받아요. 당장 위험하다면 119에 연락하세요.',
    lines: [
      ['자살예방 상담전화', '109'],
      ['긴급 구조', '119'],
    ],
  },
  {
    words: '폭력 폭행 아동학대 협박 스토킹 성추행 한테맞았 에게맞았 맞고살 손찌검 죽이겠',
    starts: '학대 감금 때려요 때려서 때립 때리 때린 때렸',
    text: '폭력과 위협은 참아야 할 일이 아니고, 겪은 사람의 잘못도 아니에요. 운세보다 안전이 먼저예요. 1366은 24시간 상담을 받고, 지금 위험하다면 112에 신고하세요.',
    lines: [
      ['여성긴급전화', '1366'],
      ['경찰', '112'],
    ],
  },
];
