/*
 * Draws the father with a picture book and moves cover, page, hand and head. opened and turned
 * split one action into two overlapping parts, first the cover and then the page, and three of the
 * motions are built from them. The hand motion is used twice, for the arm under the book and for
 * the fingers over it, so the two stay joined while the book lies between.
 */
import { beats, between } from '../../rig/curves';
import { move, scaleAt, turn, type Moment, type Motions } from '../../rig/motions';
import { moving } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, line, path, rect, rectOutline, sheet } from '../../rig/paper';
import { groundShadow } from '../../rig/pieces';
import { head, skinOf } from '../people';

const skin = skinOf('papa');
/**
 * The point the cover and page are scaled about. The left half is measured from it, but the right
 * half has 75 written in its paths, so both must be changed together.
 */
const spine = [75, 65] as const;
const cover = '#9c4336';

/** He opens the picture book and turns a page for whoever listens. */
export const papa = () =>
  groundShadow(60, 107, 40) +
  sheet(rectOutline(31, 46, 6, 60, 2), P.brown, 0.7) +
  rect(29, 44, 28, 5, P.earth, 2) +
  sheet(rectOutline(31, 83, 48, 6, 2), P.earth, 0.8) +
  rect(70, 88, 6, 18, P.brown, 1.4) +
  sheet('M44 82Q42 90 50 90L74 89L73 102L80 102L84 84Q74 78 44 82Z', P.tan, 0.7) +
  path('M71.6 101L80 101Q87 102 87 106.4L71.4 106.6Z', P.brown) +
  rect(54.6, 46, 9, 9, skin, 2) +
  sheet('M43 60Q50 52 59 52.6Q69 52 74 60L73 86Q58 89 44 85Z', P.blue) +
  line('M59 54L58.4 84', P.sky, 1.3) +
  path('M54 52.6L59.4 58L64.6 52.4L62 51.4L56.6 51.4Z', P.paleBlue) +
  moving('reader-look', [57, 48], head('papa')) +
  moving('reader-hand', [], line('M71 62L82 78L97 76', skin, 5) + line('M71 61L78.4 72', P.blue, 7.8)) +
  sheet(`M${spine[0] - 25} 56L${spine[0]} 54.6L${spine[0]} 78L${spine[0] - 24} 79.4Z`, cover, 0.8) +
  path(`M${spine[0] - 22} 58.4L${spine[0]} 57L${spine[0]} 75.6L${spine[0] - 21} 77Z`, P.cream) +
  line('M58 62.6L70 61.6M58.4 66.6L70 65.6M58.6 70.6L67 69.8', P.metal, 1.4) +
  moving(
    'reader-cover',
    [...spine],
    sheet('M75 54.6L100 56L99 79.4L75 78Z', cover, 0.8) + path('M75 57L97 58.4L96 77L75 75.6Z', P.cream) + dot(90, 63.4, 3.4, P.mango) + line('M78.6 73.4Q84 66.4 94.6 74', P.leaf, 2.4),
  ) +
  moving('reader-page', [...spine], sheet('M75 57L96 58.6L95 76.4L75 75.4Z', P.milk, 0.5) + line('M79 63L91 64M79 67.6L91 68.4', P.tan, 1.3)) +
  line('M46 62L42 74L54 76', skin, 5) +
  line('M46.6 61L43.4 70', P.blue, 7.8) +
  dot(55, 75.4, 3.5, skin) +
  moving('reader-hand', [], dot(97.4, 75.4, 3.5, skin));

/**
 * Works in both directions: from 0 to 1 it opens, from 1 to 0 it closes, and with equal ends it
 * stays put.
 */
const opened = ({ u, from, to }: Moment) => from + (to - from) * between(u, 0.08, 0.45);
/**
 * Starts at 0.43, just before the cover is done at 0.45, so the two movements run into each other.
 */
const turned = ({ u, from, to }: Moment) => (from === to ? 0 : between(u, 0.43, 0.83));

export const papaMotions: Motions = {
  'reader-look': ({ u }, [x = 0, y = 0]) => ({ transform: turn(9 * beats(u, [0, 0, 0.22, 0.6, 0.46, 1, 0.78, 0.82, 1, 0]), x, y) }),
  'reader-cover': (now, [x = 0, y = 0]) => ({ transform: scaleAt(x, y, 0.12 + 0.88 * opened(now), 1) }),
  /** It sweeps over the spine, and back when the book is closed. */
  'reader-page': (now, [x = 0, y = 0]) => {
    // Opening takes the angle from 0 to pi, which carries the page from the right side to the
    // left; closing runs the same way back.
    const angle = Math.PI * (now.to >= now.from ? turned(now) : 1 - turned(now));
    // The first factor is the cover's own width, so the page never outgrows it: half open gives
    // 0.56, and shut leaves 0.12, a thin strip. The cosine narrows the page to nothing over the
    // spine and then mirrors it.
    return { transform: scaleAt(x, y, (0.12 + 0.88 * opened(now)) * Math.cos(angle), 1 - 0.07 * Math.sin(angle)) };
  },
  'reader-hand': (now) => {
    // Zero at both ends of the turn and 1 in the middle, so the hand goes out with the page and
    // returns.
    const reach = Math.sin(Math.PI * turned(now));
    return { transform: move(-7 * (1 - opened(now)) - 8 * reach, -3 * reach) };
  },
};
