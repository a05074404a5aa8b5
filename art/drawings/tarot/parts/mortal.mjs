// The people at the feet of a god, around the middle of the head and in its measure: the tunic ends at y 330.
import { move } from '../../../kit/draw.mjs';
import { thread } from '../../../kit/parts.mjs';
import { bodice, drape, sleeve } from './cloth.mjs';
import { head, longHair, neck } from './head.mjs';
import { arm } from './limbs.mjs';

/** `arms`: for the left and the right one, [elbow, wrist, options of `arm`]. `face` are the options of `head`; painted lips bring long hair. */
export function mortal({ skin, hair, tunic, arms, tilt = 0, ...face }) {
  const folds = [-1, 0, 1].map(side => [[side * 18, 186], [side * 30, 250], [side * 38, 330]]);
  return [
    face.lip && move(0, 0, longHair(hair, { length: 120, width: 58 }), 1.1, tilt / 2), neck(skin),
    drape([[-34, 170], [34, 170], [52, 240], [62, 330, 0.2], [0, 338], [-62, 330, 0.2], [-52, 240]], tunic, { folds, hems: [[[-66, 322], [0, 330], [66, 322]]] }),
    drape(bodice(0, 0, 48, 36), tunic), thread([[-36, 176], [0, 183], [36, 176]], null, 6),
    arms.map(([elbow, wrist, options], i) => {
      const shoulder = [i ? 45 : -45, 90], cuff = shoulder.map((v, k) => (v + elbow[k]) / 2);
      return [arm([shoulder, elbow, wrist], { skin, ...options }), sleeve(shoulder, cuff, tunic, { width: 38 })];
    }),
    move(0, 0, head({ skin, hair, ...face }), 1.1, tilt),
  ];
}
