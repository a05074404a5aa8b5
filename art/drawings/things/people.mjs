// People, 96 × 96 each.
import { circle, flip } from '../../kit/path.mjs';
import { body, solid } from '../../kit/draw.mjs';
import { put } from '../../kit/emblems.mjs';
import { bead, thread } from '../../kit/parts.mjs';

/**
 * The figure at the back is painted first; the front one then covers it where the shoulders meet,
 * between x 40 and 68. Head and shoulders go into one body call per figure.
 */
export const busts_in_silhouette = () => [
  body([[circle(69, 15, 7), '#f0a052'], [circle(68, 34, 16), '#f0a052'],
    [[[66, 50], [83, 56], [92, 71], [93, 87, 0.4], [40, 87, 0.4], [44, 58]], '#f0a052']], { depth: 8 }),
  body([[circle(35, 34, 20), '#5a6cc0'], [[[35, 56], [54, 61], [66, 75], [68, 92, 0.4], [3, 92, 0.4], [5, 75], [16, 61]], '#5a6cc0']],
    { depth: 10 }),
  thread([[20, 60], [35, 68], [50, 60]], [34, 69, 5.4]),
];

/** Two wrists on one thread. */
export function handshake() {
  const pen = { ink: '#8a4048', width: 2, depth: 5 }, left = '#ffdcb8', right = '#e5a47c';
  const sleeve = put([[0, -17, 0.2], [16, -15, 0.2], [16, 15, 0.2], [0, 17, 0.2]], 9, 57, -28);
  // The length includes the pointed end, so r should stay below it. finger(66, 55, 26, 4.6, 158)
  // starts at 66, 55 and ends near 42, 65.
  const finger = (x, y, length, r, turn) => put([[0, -r], [length - r, -r], [length, 0], [length - r, r], [0, r]], x, y, turn);
  // The order makes the grip: left hand, right fingers across it, the back of the right hand over
  // their roots, then the left thumb on top. The sleeves cover both wrists.
  return [
    thread([[26, 56], [32, 74], [47, 82], [62, 74], [68, 56]], null, 4.4),
    solid([[18, 38], [34, 25], [50, 21], [66, 30], [68, 46], [56, 58], [42, 62], [28, 62]], left, pen),
    [[66, 55, 26, 4.6], [64, 48, 32, 4.8], [62, 40, 34, 4.8], [62, 32, 30, 4.6]].map(([x, y, length, r]) => solid(finger(x, y, length, r, 158), right, pen)),
    solid([[77, 38], [66, 26], [57, 30], [56, 42], [58, 56], [67, 62]], right, pen),
    solid(finger(38, 27, 32, 5.6, 3), left, pen),
    solid(sleeve, '#3fa588', { depth: 7 }), solid(flip(sleeve, 47), '#8a66cc', { depth: 7 }), bead(47, 82, 6.4),
  ];
}
