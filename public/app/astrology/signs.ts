export { vBig3 } from './big3.ts';
export { vStar } from './star.ts';
export { vStarMatch } from './starmatch.ts';
