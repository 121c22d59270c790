/** Four pairs of busy hands around one woven mat: tracing, threading, sorting, painting a leaf. */
import { inks, skins } from '../../../src/pictures/palette';
import { box, dot, line, path } from '../../../src/pictures/shapes';
import { at, each, leaf, picture } from '../shapes';

const { leaf: green, sky, honey, peach, violet, teal, rose, earth, cream } = inks;

/** A hand that points up from the wrist at (0, 0), index finger out; `thing` lies between the fingers. */
function hand(x: number, y: number, turn: number, skin: string, deep: string, sleeve: string, cuff: string, thing = '', flip = 1) {
  // The order makes the grip: palm and curled fingers, then `thing`, then the first finger and
  // thumb over it. The sleeve comes last to hide the wrist, and is long enough to run off the
  // picture in each of the four poses. A `flip` of −1 would mirror the hand.
  return at(
    x,
    y,
    line('M12 40V160', skin, 54) +
      box(-26, -10, 78, 74, 30, skin) +
      path('M-30 24L-10 -12L-26 -44L-4 -50V30Z', deep) +
      [4, 23, 40].map((fx, i) => box(fx, -30 + i * 7, 21, 50, 10.5, i % 2 ? deep : skin)).join('') +
      line('M4 34Q30 44 48 28', deep, 3.5) +
      thing +
      line('M-6 12Q-6 -40 2 -78', skin, 25) +
      line('M-16 34Q-42 0 -24 -42', skin, 23) +
      path('M-3 -90q8 -3 10 6l0 7q-8 2 -12 -3Z', '#fff', 'opacity=".5"') +
      box(-26, 84, 80, 200, 14, sleeve) + box(-30, 78, 88, 24, 12, cuff),
    [flip, 1],
    turn,
  );
}

/**
 * The last stripe starts at 23 × 60 − 20 = 1360 and ends at 1390, past the right edge, so the
 * weave has no gap there.
 */
const weave = Array.from({ length: 24 }, (_, i) => box(i * 60 - 20, 62, 30, 336, 0, honey[0], 'opacity=".55"')).join('');
/**
 * The mat overshoots the picture by 30 on both sides, so no end shows. The inner field starts 14
 * further in, which leaves the coloured border.
 */
const mat =
  box(-30, 48, 1440, 364, 0, peach[2]) + box(-30, 62, 1440, 336, 0, '#FBE3AE') + weave +
  Array.from({ length: 47 }, (_, i) => path(`M${i * 30 - 6} 74l12 12l-12 12l-12 -12ZM${i * 30 - 6} 362l12 12l-12 12l-12 -12Z`, i % 2 ? teal[2] : rose[2])).join('') +
  Array.from({ length: 58 }, (_, i) => line(`M${i * 24} 50v-16M${i * 24} 410v16`, peach[2], 5)).join('');

const slip = (x: number, y: number, turn: number, body: string) => at(x, y, box(-96, -106, 200, 224, 16, '#000', 'opacity=".09"') + box(-100, -112, 200, 224, 16, cream[0]) + body, 1, turn);
/**
 * Three layers of one letter: a wide pale bed, the dashed guide, and the part already traced,
 * which stops at (24, −14) on the right-hand stroke.
 */
const tracing = slip(
  200, 226, -5,
  line('M-58 66L0 -70L58 66M-34 18H34', cream[2], 34) +
    line('M-58 66L0 -70L58 66M-34 18H34', earth[1], 5, 'stroke-dasharray="1 13"') +
    line('M-58 66L0 -70L24 -14', violet[2], 27),
);
/**
 * The tip has to meet the end of the traced line. Through its own turn and the hand's it comes to
 * about (222, 213), and the line ends near (223, 210). Moving the slip, the hand or the crayon
 * breaks this contact.
 */
const crayon = at(-16, -78, path('M-9 -6L0 -34L9 -6Z', violet[2]) + box(-13, -8, 26, 128, 6, violet[2]) + box(-13, 10, 26, 92, 0, violet[3]), 1, -24);

/**
 * Offsets from (500, 246), with y stretched by 1.1 when drawn, chosen to follow the thread: the
 * third bead falls at (570, 272), where the curve is at about (570, 274).
 */
const beads = [[0, 0, violet[2]], [34, 16, honey[2]], [70, 24, teal[2]], [107, 22, rose[2]], [142, 10, sky[2]], [172, -12, peach[2]]] as const;
/**
 * Only the loose beads get a dark hole. The thread is painted first, so the strung beads cover it.
 */
const threading =
  line('M470 212Q560 330 690 226', earth[3], 5) +
  each(beads, ([x, y, bead]) => at(500 + x, 246 + y * 1.1, dot(4, 7, 21, '#000', 'opacity=".09"') + dot(0, 0, 21, bead) + dot(-6, -7, 5, '#fff', 'opacity=".7"'))) +
  each([[436, 132, rose[2]], [506, 160, honey[2]], [580, 128, sky[2]], [648, 156, violet[2]], [424, 322, teal[2]]], ([x, y, bead]) => at(x, y, dot(4, 7, 21, '#000', 'opacity=".09"') + dot(0, 0, 21, bead) + dot(0, 0, 7, '#2E2A3B', 'opacity=".35"') + dot(-8, -9, 4.5, '#fff', 'opacity=".7"')));

function bowl(x: number, y: number, rim: string, inner: string, fill: readonly [string, string]) {
  // The furthest piece reaches about 42 from the middle, inside the inner bowl's 54. The central
  // one is last and so lies on top.
  const heap = [[-24, 8], [0, 18], [24, 8], [-14, -14], [14, -14], [0, 0]] as const;
  return at(
    x,
    y,
    dot(6, 10, 66, '#000', 'opacity=".09"') + dot(0, 0, 66, rim) + dot(0, 0, 54, inner) +
      each(heap, ([px, py], i) => dot(px, py, 17, i % 2 ? fill[1] : fill[0]) + dot(px - 5, py - 6, 4, '#fff', 'opacity=".55"')),
  );
}
/**
 * The middles are 140 apart in the upper row, against a width of 132, so the bowls do not touch.
 */
const sorting =
  bowl(812, 160, rose[1], rose[0], [rose[2], '#C9506A']) +
  bowl(952, 160, sky[1], sky[0], [sky[2], sky[3]]) +
  bowl(882, 290, honey[1], honey[0], [honey[2], '#DD9220']);

const pot = (x: number, y: number, paint: string) => at(x, y, dot(4, 7, 25, '#000', 'opacity=".09"') + dot(0, 0, 25, cream[0]) + dot(0, 0, 18, paint));
const print =
  at(1196, 226, box(-106, -104, 220, 216, 14, '#000', 'opacity=".09"') + box(-110, -110, 220, 216, 14, cream[0]) +
    each([[-52, 0, -24, violet[1], violet[2]], [22, -4, 12, rose[1], rose[2]], [-34, 94, -14, honey[1], honey[2]]], ([x, y, turn, light, deep]) => leaf(x, y, 92, light, deep, turn)), 1, 4) +
  pot(1058, 300, violet[2]) + pot(1052, 240, honey[1]);

/**
 * The hands lie over everything else. The third is turned by 200 degrees and so reaches in from
 * above; its `sky[2]` dot ends near (980, 211), over the rim of the bowl with the same colour.
 */
const activities = picture(
  1380,
  460,
  box(0, 0, 1380, 460, 0, '#F6D59A') + mat + tracing + threading + sorting + print +
    hand(274, 314, -12, skins[3], '#93592F', teal[2], teal[1], crayon) +
    hand(704, 310, -8, skins[1], '#CF9A6C', violet[2], violet[1], '', 1) +
    hand(1000, 120, 200, skins[4], '#6B3F25', honey[2], honey[1], dot(-12, -92, 19, sky[2])) +
    hand(1280, 336, -16, skins[2], '#B57C4F', rose[2], rose[1], leaf(-24, -40, 104, green[1], green[2], -6)),
);

/**
 * File and drawing share one size here, so one unit is one pixel.
 */
export const drawings = [{ file: 'home/activities.webp', width: 1380, height: 460, svg: activities }];
