// XX: the trumpets sound, and before Osiris, crook and flail crossed, the people rise from the water.
import { paint } from '../../kit/palette.mjs';
import { brush, circle, curl, flip, mirrored, star } from '../../kit/path.mjs';
import { backdrop, body, dab, fade, fill, inside, move, pens, solid, stroke } from '../../kit/draw.mjs';
import { card } from '../../kit/card.mjs';
import { put } from '../../kit/emblems.mjs';
import { cloud, halo, stars, thread } from '../../kit/parts.mjs';
import { drape } from './parts/cloth.mjs';
import { collar } from './parts/egypt.mjs';
import { head, neck, skins } from './parts/head.mjs';
import { bangle, fist, limb } from './parts/limbs.mjs';
import { mortal } from './parts/mortal.mjs';
import { daybreak } from './parts/props.mjs';
import { peaks } from './parts/scenery.mjs';

const pen = pens.scene, fine = { ...pen, width: 1.3, depth: 4 }, { gold } = paint, skin = '#62bc90', linen = '#fff8ec', ink = '#7a5080', lapis = '#3a55a8',
  coral = '#e4694a';
/**
 * Index 0 keeps the points as given and index 1 mirrors them about x 280, the middle axis of the
 * card, so callers pick a side with `[side]` or map over the pair.
 */
const both = points => [points, flip(points, 280)];

const bank = puffs => cloud(puffs, '#ffe6b0', { curls: '#e0984c', ink: '#8a5a48', width: 1.4, depth: 9, dark: 0.55 });

/** A trumpet blown from a cloud at the side, with its banner and its sound. */
function trumpet(side) {
  // `at` takes points measured along the trumpet from its mouthpiece, then scales, turns and
  // places them before mirroring; `of` takes card coordinates and only mirrors. On side 0 the
  // middle of the bell's rim, [176, 0], is 158.4 long after scaling and lands near 132, 462; on
  // side 1 that is 428, 462.
  const at = points => both(put(points, 58, 322, 62, 0.9))[side], of = points => both(points)[side];
  // The banner comes first so the tube covers its upper edge, and the cloud comes last to hide the
  // mouthpiece. The three sound marks grow and fade outward: half-heights 22, 28, 34 at opacities
  // 0.95, 0.75, 0.55.
  return [
    drape(of([[72, 350, 0.1], [100, 402, 0.1], [92, 484, 0.1], [74, 458, 0.1], [50, 472, 0.1], [60, 404]]), coral,
      { depth: 6, width: 1.5, pattern: fill(star(...of([[78, 420]])[0], 14), gold) }),
    solid(at([[0, -4, 0], [110, -6], [152, -13], [176, -32, 0.1], [176, 32, 0.1], [152, 13], [110, 6], [0, 4, 0]]), gold, { ...pen, width: 1.7, depth: 5 }),
    solid(at([[176, -32], [184, 0], [176, 32], [169, 0]]), '#c8783a', fine), [36, 98].map(along => solid(circle(...at([[along, 0]])[0], 8), gold, fine)),
    [200, 216, 232].map((far, i) => dab(at([[far - 6, -22 - i * 6], [far, 0], [far - 6, 22 + i * 6]]), 4, '#ffffff', { opacity: 0.95 - i * 0.2 })),
    bank(of([[30, 326, 22], [58, 306, 26, 200], [90, 312, 16], [108, 316, 10], [30, 284, 26]])),
  ];
}

/**
 * Drawn around 0, 0 in the measure of `head`, so the caller can place and scale head and crown as
 * one. No fringe is asked for, because the mitre covers the forehead down to y -26; `hair`
 * therefore only tints the brows.
 */
function crownedHead() {
  const plume = [[30, -40], [56, -58], [62, -104], [58, -134], [72, -146], [62, -160], [42, -148], [28, -100]];
  const mitre = mirrored([[0, -166], [11, -160], [10, -146, 0.5], [22, -122], [42, -76], [46, -36], [44, -4, 0.2], [36, -22, 0.3], [0, -26]], 0);
  // The plumes lie behind the mitre, and the beard starts at y 44 so that the chin, which ends at
  // 48, covers its top. The chevrons have their points on x 0, so the same strokes slope in
  // mirrored directions on the two plumes. Without a `lip` the head draws no lashes, which is why
  // the outer eye lines are added here.
  return [
    [plume, flip(plume)].map(shape =>
      [solid(shape, coral, fine), inside(shape, [-136, -118, -100, -82, -64].map(y => stroke(`M-80 ${y - 16}L0 ${y + 20}L80 ${y - 16}`, gold, 3)))]),
    solid(brush([[0, 44], [0, 66], [3, 84]], [13, 16, 11]), lapis, fine), stroke('M-6 56h12M-7 65h14M-5 74h13', gold, 2),
    head({ skin, hair: '#2b3d6a', eyes: 'lowered', look: [0, 0.9], iris: gold, cheeks: false }),
    [1, -1].map(side => dab([[side * 28, 6], [side * 33, 6], [side * 39, 4]], [3.4, 1], paint.ink)),
    solid(mitre, linen, { ...pen, ink }), inside(mitre, stroke([[-48, -22], [-30, -30], [0, -33], [30, -30], [48, -22]], gold, 11)),
    solid([[0, -30], [-8, -50], [0, -64], [8, -50]], gold, fine), fill(circle(0, -50, 3.6), coral),
  ];
}

function osiris() {
  // One path stroked three times: the dark 12 leaves a rim around the gold 9, and the lapis 8
  // shows for 3 units in every 22 as bands.
  const staff = points => [stroke(points, '#6a3a3c', 12), stroke(points, gold, 9), stroke(points, lapis, 8, { strokeDasharray: '3 19' })];
  const shroud = mirrored([[280, 300], [330, 304], [350, 334], [344, 420], [332, 480], [322, 570, 0], [280, 570]], 280);
  // Two sets of twelve slanting lines, mirror images about x 280: the first pair runs from 110 to
  // 230 and from 450 to 330 between y 440 and 580. The rectangle in the pattern cuts the net off
  // above y 470, and `drape` cuts it to the shroud.
  const net = Array.from({ length: 12 }, (_, i) => `M${110 + i * 24} 440l120 140M${450 - i * 24} 440l-120 140`).join('');
  // Later entries cover earlier ones: sleeves over forearms, collar over sleeves, fists over
  // staffs so that the fingers close around them. The forearms cross, so the one from the left
  // ends at the fist at x 327, on the flail, and the other at 233, on the crook. The bangles' 34
  // degrees follow the slope of the forearms, which rise 32 over 46; the fists take only a fifth
  // of it.
  return [
    move(280, 236, neck(skin, 15)), drape(shroud, linen, { ink, pattern: inside('M200 470H360V580H200Z', stroke(net, '#48b0b0', 2)) }),
    thread([[224, 466], [280, 474], [336, 466]], [280, 474, 7], 6),
    both([[212, 434], [262, 424], [308, 392]]).map(forearm => body(limb(forearm, [33, 27, 19], skin), { ...pen, depth: 6 })),
    [0, 1].map(side => drape(both([[236, 306], [210, 316], [194, 370], [189, 430], [204, 453], [244, 450, 0.2], [236, 412, 0.2], [228, 410, 0.3],
      [234, 360]])[side], linen,
      { ink, depth: 8, hems: [both([[233, 408], [238, 430], [242, 454]])[side]] })),
    collar(280, 304, 66, [coral, gold, lapis, gold]),
    staff([[246, 412], [220, 352], [186, 276], [172, 250], [152, 244], [142, 262], [154, 282]]),
    [[412, 334], [396, 342], [380, 340]].map(end =>
      [stroke([[374, 262], [end[0] - 4, 296], end], coral, 6, { strokeDasharray: '0.1 7' }), solid(circle(...end, 5.5), gold, fine)]),
    staff([[314, 412], [344, 340], [376, 262]]),
    [[-1, -34], [1, 34]].map(([way, turn]) => [bangle(280 - way * 20, 399, turn, 24), fist(280 - way * 47, 380, { skin, way, turn: turn * 0.2, size: 1.1 })]),
    move(280, 232, crownedHead(), 1.05),
  ];
}

function waves(y, colour, shift) {
  // Nine crests 68 apart, the last trough 578 beyond `shift`. To span the water from x 20 to 540,
  // `shift` has to stay between -38 and 20; the closing corners at -40 and 640 then lie outside
  // the crests.
  const crests = Array.from({ length: 9 }, (_, i) => shift + i * 68);
  // The water has no outline of its own (width 0); the pale stroke runs through the same crest
  // points and so stays on its upper edge.
  return [
    solid([[-40, y, 0], ...crests.flatMap(x => [[x, y - 10], [x + 34, y + 4]]), [640, 820, 0], [-40, 820, 0]], colour, { ...pen, width: 0, depth: 8 }),
    stroke(crests.flatMap(x => [[x, y - 10], [x + 34, y + 4]]), '#e3fbff', 2.4),
    crests.map(x => dab(curl(x, y + 12, 11, { turn: 180 }), 2.4, '#e3fbff', { opacity: 0.7 })),
  ];
}

/**
 * Petals turn about their shared base, the outer ones first so that the upright one ends on top.
 * The remainder by 72 is zero for -72, 72 and 0, which get the deeper pink, and not for -38 and
 * 38.
 */
const lotus = (x, y) => [-72, 72, -38, 38, 0].map(turn =>
  solid(put([[0, 0], [-10, -18], [0, -38, 0.1], [10, -18]], x, y, turn), turn % 72 ? '#fbc4d0' : '#f8a0b8', fine));

/**
 * The second arm is the first mirrored by hand, with `way` -1 and the opposite `bend`, so a change
 * to one needs the same change in the other.
 */
const raised = [[[-84, 42], [-106, -24], { pose: 'open', bend: -14 }], [[84, 42], [106, -24], { pose: 'open', way: -1, bend: 14 }]];
/**
 * `who` is spread after `arms`, so a figure that brings its own arms replaces the raised ones.
 */
const risen = (x, y, size, who) => move(x, y, mortal({ arms: raised, ...who }), size);

/**
 * The order is the depth of the scene. The cloud bank follows Osiris to cover the end of his
 * shroud at y 570, and the waves at 732 and 764 follow the three risen figures so that they stand
 * in the water. The side figures turn and look inward and up, the middle one straight up. Sun,
 * halo and daybreak share the centre 280, 222, close to his head at 280, 232; move them together.
 */
export default () => card(20,
  backdrop('#061c2c', '#0c3848', '#1c7478', '#fbd880', '#fbd880'), daybreak(280, 222, [132, 180, 236, 304], '#5cd8c0'),
  fill(circle(280, 222, 100), fade([[0.4, '#ffe9a6'], [1, '#f0a83c']], { ball: [0.5, 0.5, 0.5] })), halo(280, 222, 106),
  peaks([[70, 552, 80], [490, 560, 76]], 612, '#c8884c', { mist: '#f8cc78' }),
  fill('M20 610H540V800H20Z', fade([[0, '#8cc8e0'], [0.4, '#3878c0']])), trumpet(0), trumpet(1), osiris(),
  bank([[176, 560, 18], [206, 552, 26, 200], [246, 560, 28], [286, 562, 28, 90, -1], [326, 556, 28], [360, 554, 24, 180], [388, 562, 16]]),
  waves(660, '#4088cc', 10),
  risen(128, 626, 0.56, { skin: skins.brown, hair: '#3c2434', tunic: gold, fringe: 'curls', turn: 0.5, look: [0.8, -1], tilt: -8 }),
  risen(432, 626, 0.56, { skin: skins.fair, hair: '#9a4a34', tunic: '#f8c0cc', fringe: 'parted', lip: '#d9566a', turn: -0.5, look: [-0.8, -1], tilt: 8 }),
  risen(280, 664, 0.48, { skin: skins.warm, hair: '#5a3440', tunic: coral, fringe: 'swept', look: [0, -1], mouth: 'laugh' }),
  waves(732, '#2c60b0', -20), waves(764, '#204490', 14), lotus(200, 758), lotus(362, 758),
  stars([[110, 170, 9], [160, 110, 6], [76, 226, 5]].flatMap(spot => both([spot]).flat()), '#ffffff'));
