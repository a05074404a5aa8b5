export interface AffItem {
  /** The shop's title of the product. */
  name: string;
  /** The partner link, with the operator's tag. An item without an https address isn't shown. */
  url: string;
  /** The picture on the partner's server, or empty. */
  img: string;
  /** For whoever keeps the table; not shown. */
  word: string;
}

/** By element: wood, fire, earth, metal, water. The operator replaces the table whole, with links of their own. */
export const AFF_COUPANG: Record<number, readonly AffItem[]> = {
  0: [
    { name: '초록색 머그잔', url: '', img: '', word: '초록 머그' },
    { name: '원목 연필꽂이', url: '', img: '', word: '나무 소품' },
  ],
  1: [
    { name: '빨간색 카드 지갑', url: '', img: '', word: '빨강 지갑' },
    { name: '유리병 향초', url: '', img: '', word: '향초' },
  ],
  2: [
    { name: '노란색 손수건', url: '', img: '', word: '노랑 손수건' },
    { name: '베이지색 파우치', url: '', img: '', word: '베이지 파우치' },
  ],
  3: [
    { name: '흰색 텀블러', url: '', img: '', word: '하양 텀블러' },
    { name: '금색 책갈피', url: '', img: '', word: '금색 책갈피' },
  ],
  4: [
    { name: '파란색 물병', url: '', img: '', word: '파랑 물병' },
    { name: '남색 수첩', url: '', img: '', word: '남색 수첩' },
  ],
};
