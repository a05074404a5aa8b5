// The mark as phones show it, 400 × 400.
import { backdrop, move } from '../kit/draw.mjs';
import { logo } from './mascot.mjs';

const marked = size => move(200 * (1 - size), 200 * (1 - size), logo(), size);

/** iPhones cut off the corners only. */
export const icon = () => [backdrop('#ffb866', '#f4732a'), marked(0.84)];

/** Android keeps a circle of two thirds, and lays its own ground below: icon_ground.xml. */
export const mark = () => marked(0.58);

/** Fills any screen, so a phone held upright shows less than half of the width. The ground is that of the empty web view, which follows. */
export const launch = () => [backdrop('#f0f2f7'), marked(0.2)];
