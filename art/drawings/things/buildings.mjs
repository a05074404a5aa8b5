// Buildings, 96 × 96 each.
import { paint } from '../../kit/palette.mjs';
import { brush, circle } from '../../kit/path.mjs';
import { body, dabs, fill, inside, solid, stroke } from '../../kit/draw.mjs';
import { thread } from '../../kit/parts.mjs';

export function house() {
  // The eaves reach down to y 49 in the middle, below the top of the walls at 44, so the roof has
  // to be drawn after them to cover that edge.
  const roof = [[48, 9], [62, 13], [73, 28], [83, 33], [94, 29, 0.2], [90, 41, 0.4], [74, 47], [48, 49], [22, 47], [6, 41, 0.4], [2, 29, 0.2], [13, 33],
    [23, 28], [34, 13]];
  // Lines that fan out from ridge to eaves. Some run to the roof's edge or just past it, such as
  // the middle one to y 50, and `inside` trims them.
  const tiles = [[[40, 12], [30, 30], [18, 46]], [[48, 12], [48, 30], [48, 50]], [[56, 12], [66, 30], [78, 46]], [[44, 12], [39, 32], [33, 50]],
    [[52, 12], [57, 32], [63, 50]]];
  // `x` is the left edge of a window 16 wide and 24 high. The paler fill covers the upper half,
  // and the frame comes last to cover the ends of the bars. At 27 and 54 the windows leave a gap
  // of 3 to the beams on either side: 24 to 27, then 43 to 46.
  const window = x => [
    fill(`M${x} 56h16v24h-16z`, '#ffcf6b'), fill(`M${x} 56h16v12h-16z`, '#ffe9a8'),
    stroke(`M${x + 8} 56v24M${x} 68h16`, '#96502f', 2), stroke(`M${x} 56h16v24h-16z`, '#7a3a2c', 3),
  ];
  return [
    solid([[16, 44, 0.1], [80, 44, 0.1], [81, 86, 0.1], [15, 86, 0.1]], '#fdeacb', { ink: '#7a4638' }),
    fill('M19 46h5v39h-5zM46 46h5v39h-5zM73 46h5v39h-5z', '#a5583a'), window(27), window(54),
    solid([[8, 84, 0.3], [88, 84, 0.3], [90, 92, 0.3], [6, 92, 0.3]], '#a9a1bd', { depth: 4 }),
    solid(roof, '#46639a', { depth: 11 }), inside(roof, dabs(tiles, 2.6, '#27356b', { opacity: 0.7 })),
    solid(brush([[30, 13], [48, 8.5], [66, 13]], [6, 7, 6]), '#324a80', { width: 1.8, depth: 4 }),
    thread([[87, 43], [86, 50], [87, 54]], [87, 59, 5.2], 3.4),
  ];
}

export function house_with_garden() {
  const roof = [[34, 25], [50, 28], [61, 43], [70, 41, 0.2], [66, 54, 0.4], [34, 57], [5, 54, 0.4], [1, 41, 0.2], [9, 43], [20, 28]];
  // The stem runs from the flower down to y 88, inside the ground, so `y` has to stay above that.
  // The blossom is drawn second and hides the top of the stem.
  const flower = (x, y, colour) => [stroke(`M${x} ${y}V88`, '#2d7a5c', 2.4), solid(circle(x, y, 5.2), colour, { width: 1.5, depth: 3 }),
    fill(circle(x, y, 1.9), '#fff3c4')];
  // The tree comes first, so house and roof overlap its crown. The ground follows the walls and
  // covers the feet of trunk, wall and door; the flowers are planted on top of it.
  return [
    solid(brush([[72, 90], [71, 70], [72, 50]], [10, 8, 7]), '#96604a', { depth: 3 }),
    body([[71, 18, 15], [60, 33, 13], [80, 34, 13], [72, 46, 14]].map(puff => [circle(...puff), '#6cb563']), { depth: 10 }),
    solid([[11, 52, 0.1], [58, 52, 0.1], [59, 88, 0.1], [10, 88, 0.1]], '#fdeacb', { ink: '#7a4638' }),
    fill('M17 63h14v13h-14z', '#ffcf6b'), stroke('M17 63h14v13h-14zM24 63v13', '#7a3a2c', 2.4),
    fill('M38 62h14v27h-14z', '#a5583a'), stroke('M38 62h14v27h-14z', '#7a3a2c', 2.4),
    solid(roof, '#d9694f', { depth: 9 }), inside(roof, dabs([[[27, 27], [19, 41], [12, 56]], [[34, 27], [34, 42], [34, 58]], [[41, 27], [49, 41], [56, 56]]],
      2.6, '#8a2f45', { opacity: 0.7 })),
    thread([[5, 53], [6, 60]], [6, 64, 4.6], 3.2),
    solid([[4, 87], [24, 83], [50, 86], [72, 82], [91, 87], [90, 93, 0.5], [5, 93, 0.5]], '#4f9f5c', { depth: 4 }),
    flower(65, 80, '#f08fa4'), flower(76, 76, paint.gold), flower(87, 80, '#f08fa4'),
  ];
}

export function office_building() {
  const roof = [[9, 8, 0.4], [38, 4], [67, 6, 0.4], [67, 14, 0.4], [38, 13], [9, 15, 0.4]];
  // The two walls overlap between x 60 and 63. The side is drawn first, so the front covers the
  // seam.
  const side = [[60, 18, 0.1], [83, 27, 0.1], [83, 91, 0.1], [60, 91, 0.1]], front = [[13, 9, 0.1], [62, 7, 0.1], [63, 91, 0.1], [12, 91, 0.1]];
  const pane = (x, y, w, colour) => fill([[x, y, 0.2], [x + w, y, 0.2], [x + w, y + 10, 0.2], [x, y + 10, 0.2]], colour);
  // One pane on each wall is dark. On the front `row * 3 + i === 4` means row 1, column 1, the
  // middle pane at 32.5, 33; on the side it is the third one down, at y 63. The door starts at 77,
  // below the last row, which ends at 71.
  return [
    solid(side, '#5666ad', { depth: 8 }), [33, 48, 63, 78].map((y, i) => pane(68, y, 9, i === 2 ? '#34407f' : '#f3b95c')),
    solid(front, '#7f9bd6', { depth: 10 }),
    solid(roof, '#46639a', { depth: 4 }),
    [19, 33, 47, 61].map((y, row) => [18, 32.5, 47].map((x, i) => pane(x, y, 10.5, row * 3 + i === 4 ? '#44589e' : '#ffd873'))),
    fill('M30 77h16v15h-16z', '#3c3f86'), thread([[12, 76], [38, 80], [63, 75]], [38, 80, 4.8], 4), // the ribbon of an opening day
  ];
}
