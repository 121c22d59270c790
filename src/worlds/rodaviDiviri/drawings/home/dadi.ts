/*
 * Draws the knitting grandmother and works out the stitches that move her. One action holds four
 * stitches: stitch turns u into three curves, hand turns two of them into the position and angle
 * of the working hand, and the motions read one or both. Because needle, arm and yarn share these
 * sources, they stay joined without knowing of one another. The fabric alone also looks at from
 * and to, since it must remember earlier touches.
 */
import { beats, between, round } from '../../rig/curves';
import { move, scaleAt, turn, type Motions } from '../../rig/motions';
import { moving, redrawn } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, line, ovalOutline, path, rect, rectOutline, sheet } from '../../rig/paper';
import { groundShadow } from '../../rig/pieces';
import { head, skinOf } from '../people';

const sari = '#8ca3b4';
/**
 * The hands drawn here take their colour by the same person's name as the head.
 */
const skin = skinOf('dadi');

/** Grandmother knits. Four stitches with every touch, and the red piece grows. */
export const dadi = () =>
  groundShadow(60, 107, 42) +
  sheet(rectOutline(32, 44, 6, 62, 2), P.brown, 0.7) +
  rect(30, 42, 34, 5, P.earth, 2) +
  rect(34, 52, 20, 4, P.earth, 1.6) +
  sheet(rectOutline(32, 82, 48, 6, 2), P.earth, 0.8) +
  rect(72, 87, 6, 19, P.brown, 1.4) +
  moving(
    'wool-roll',
    [100, 99],
    sheet(ovalOutline(100, 98, 8.4, 8), P.red, 0.6) + line('M94 94Q101 92 106 98M93 99Q100 96 105 103M97 91.4Q104 96 103 104', P.rose, 1.3),
  ) +
  sheet('M42 80Q40 66 44 58Q50 51 60 52Q70 52 74 60Q78 70 78 80Q88 84 88 94L87 104Q64 108 44 104Q38 96 42 80Z', sari) +
  path('M45 57Q52 51.6 60 52Q69 52.4 72 58L69 66Q58 70 48 66Z', P.plum) +
  path('M60 52Q70 52 74 60L58 80Q44 84 42.4 76Q54 70 60 52Z', '#9db3c2') +
  line('M61.4 52.6Q56 70 43 78M44 103Q64 107 87 103', P.gold, 2.4) +
  path('M70 103L70.6 106.6L82 106.6Q83 103 79 102.4Z', P.brown) +
  moving('dadi-gaze', [58, 47], head('dadi')) +
  redrawn('knit-yarn', [100, 94], P.red, 1.3) +
  moving(
    'knit-fabric',
    [62, 69],
    sheet('M50 71L73 70.4L74 88Q62 91 49 88.6Z', P.red, 0.6) + line('M51 75.6L73 75M50.6 80.4L73.4 79.8M50 85.2L73.8 84.6', P.rose, 1.6),
  ) +
  moving('steady-hand', [55, 70], line('M36 66L62 74', P.metal, 1.8) + line('M47 60L43 72L54 72', skin, 5) + line('M47.6 59L45 66', P.plum, 7.4) + dot(55, 71.6, 3.4, skin)) +
  moving('knit-loop', [], line('M64 69q2.4 -5 5 0', P.rose, 1.5)) +
  redrawn('knit-arm', [78, 72], skin, 5) +
  line('M72 60L77 70', P.plum, 7.6) +
  moving('stitch-hand', [], line('M-2 1L15 -14', P.metal, 1.8) + dot(0, 0, 3.6, skin));

/** Within each stitch the needle goes in, the wool round it, and the loop is pulled through. */
function stitch(u: number) {
  // At u 0.3 this gives 0.2, a fifth of the way into the second stitch. The end needs its own
  // case, because 4 % 1 is 0: rowsDone would then find 3 rows instead of 4 and the last one would
  // vanish.
  const step = u >= 1 ? 1 : (4 * u) % 1;
  return {
    step,
    insert: beats(step, [0, 0, 0.22, 1, 0.49, 1, 0.77, 0.16, 1, 0]),
    pull: beats(step, [0, 0, 0.46, 0, 0.7, 1, 0.83, 0.7, 1, 0]),
    wrap: beats(step, [0, 0, 0.22, 0, 0.43, 1, 0.66, 0.45, 0.86, 0, 1, 0]),
  };
}

/**
 * Rests at (69, 76) and reaches (75, 73), turned by -17 degrees, when insert is 1 and pull is 0.
 */
function hand(u: number) {
  const { insert, pull } = stitch(u);
  return { x: 69 + 6 * insert - 3 * pull, y: 76 - 3 * insert + 2 * pull, turned: -17 * insert + 12 * pull };
}

/** Rows that are done, of the four stitches of an action. */
const rowsDone = (u: number) => (Math.floor(Math.min(3.999, 4 * u)) + between(stitch(u).step, 0.72, 0.92)) / 4;

export const dadiMotions: Motions = {
  'stitch-hand': ({ u }) => {
    // The hand and needle are drawn round (0, 0), so the turn happens about the hand before the
    // move sets it in place. Swapping the two would swing the whole offset round the corner of the
    // picture.
    const { x, y, turned } = hand(u);
    return { transform: `${move(x, y)} ${turn(turned, 0, 0)}` };
  },
  'knit-arm': ({ u }, [x = 0, y = 0]) => {
    // The path is rebuilt from the fixed elbow to the moving hand, so the arm changes length and
    // keeps both ends attached.
    const to = hand(u);
    return { d: `M${x} ${y}L${round(to.x)} ${round(to.y)}` };
  },
  'steady-hand': ({ u }, [x = 0, y = 0]) => {
    const { insert, pull } = stitch(u);
    return { transform: turn(-3 * insert + 2 * pull, x, y) };
  },
  'dadi-gaze': ({ u }, [x = 0, y = 0]) => {
    const { insert, pull } = stitch(u);
    return { transform: turn(2.6 * insert - 1.2 * pull, x, y) };
  },
  'knit-yarn': ({ u }, [x = 0, y = 0]) => {
    const { x: handX, y: handY, turned } = hand(u);
    const angle = (turned * Math.PI) / 180;
    // This is the needle's end, (15, -14) in the stitch-hand drawing, turned and moved as the hand
    // is. At rest it lies at (84, 62). If that needle line changes, the 15 and 14 must change here
    // too, or the yarn will hang beside it.
    const tip = { x: handX + 15 * Math.cos(angle) + 14 * Math.sin(angle), y: handY + 15 * Math.sin(angle) - 14 * Math.cos(angle) };
    const { wrap } = stitch(u);
    // As the wool wraps, the bend of the curve goes from (92, 84) to (97, 75), out and up.
    return { d: `M${x} ${y}Q${round(92 + 5 * wrap)} ${round(84 - 9 * wrap)} ${round(tip.x)} ${round(tip.y)}` };
  },
  'knit-loop': ({ u }) => {
    const { pull, wrap } = stitch(u);
    return { transform: move(4 * pull, -2 * wrap), opacity: 0.36 + 0.64 * wrap };
  },
  'wool-roll': ({ u }, [x = 0, y = 0]) => ({ transform: turn(-11 * stitch(u).wrap, x, y) }),
  /** It grows for four touches, and then she has all she needs. */
  'knit-fabric': ({ u, from, to }, [x = 0, y = 0]) => {
    // From 1 to 2, halfway through, two of four rows are done and rows is 1.5. A still moment, or
    // a count already at 4, shows no new growth even while the hands go on knitting.
    const rows = from === to || from >= 4 ? Math.min(4, from) : from + rowsDone(u);
    // The anchor is just above the top edge, so the piece lengthens downwards, up to 1.28 times
    // its height at 4 rows.
    return { transform: scaleAt(x, y, 1, 1 + 0.07 * Math.min(4, rows)) };
  },
};
