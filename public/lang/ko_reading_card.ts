/**
 * Holds the Korean title and home line of the face and palm reading.
 */
export const READING_CARD = {
  title: '관상·손금',
  homeSub: '카메라로 찍으면 선을 그어\u00a0가며 풀이해요',
};
