import type { God } from '../fortune.ts';
import type { Tuple } from './shape.ts';

/** The calendar of good days for two, which is Korean alone. */
export const PAIR_DAYS = {
  lead: '앞으로 석 달에서 둘 다 운이 좋은 날을 달마다 닷새까지 골랐어요. 이번 달은 남은 날만 봤어요.',
  /** What the two may do on such a day, when its kind comes first and second. */
  act: {
    bigyeon: ['하고 싶은 것을 하나씩 골라 번갈아 해 보세요.', '각자 하고 싶은 것을 하고 저녁에 만나 들려주세요.'],
    geopjae: ['운동이나 놀이로 가볍게 겨뤄 보세요.', '함께 해 볼 만한 목표를 하나 정해 보세요.'],
    siksin: ['맛있는 것을 함께 먹고 느긋하게 이야기하세요.', '사진을 정리하며 좋았던 일을 이야기해 보세요.'],
    sanggwan: ['서로에게 하고 싶던 말을 하나씩 꺼내 보세요.', '노래나 전시처럼 보고 듣는 일을 함께 즐기세요.'],
    pyeonjae: ['가 보지 않은 곳으로 함께 나서 보세요.', '서로의 친구를 한자리에 불러 보세요.'],
    jeongjae: ['함께 쓸 돈이나 앞으로의 일정을 정하기 좋아요.', '집이나 방을 함께 정리하기 좋아요.'],
    pyeongwan: ['미뤄 둔 힘든 일을 둘이 나눠 끝내세요.', '몸을 쓰는 일을 함께 하고 푹 쉬세요.'],
    jeonggwan: ['소개나 인사처럼 격식 있는 자리를 잡기 좋아요.', '둘 사이의 약속 하나를 새로 정하기 좋아요.'],
    pyeonin: ['조용한 곳에서 둘만의 이야기를 나누세요.', '같은 책이나 영화를 보고 생각을 나눠 보세요.'],
    jeongin: ['고마웠던 일을 말로 전하기 좋아요.', '둘이 함께 아는 어른에게 안부를 전하세요.'],
  } satisfies Record<God, Tuple<string, 2>>,
};
