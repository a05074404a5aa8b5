// What a photo shows of a face or a hand, given the points that a detector found on it: numbers and keys, no words.

export * from './vision/drawing.ts';
export * from './vision/edge.ts';
export * from './vision/face.ts';
export * from './vision/geometry.ts';
export type { Picture } from './vision/image.ts';
export type { Wishes } from './vision/layout.ts';
export * from './vision/measures.ts';
export * from './vision/medians.ts';
export * from './vision/palm.ts';
export * from './vision/rules.ts';
export type { CreaseMeasures } from './vision/track.ts';
export * from './vision/zoom.ts';
