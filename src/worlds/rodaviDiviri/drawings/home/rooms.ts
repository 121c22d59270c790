/*
 * Builds SVG markup for a fan, a balcony window, a clock, a radio and a potted plant by joining
 * strings, so what comes later in a sum is painted on top. Moving parts are wrapped in helpers
 * that take a pivot in the same coordinates as the shapes, which means a shape and its pivot must
 * be shifted together. The shutters instead name the `door` motion, which is defined at the end
 * and receives their hinge as its numbers.
 */
import { round } from '../../rig/curves';
import { scaleAt, type Motions } from '../../rig/motions';
import { glide, moving, spin, swing } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, group, line, ovalOutline, path, rect, rectOutline, sheet } from '../../rig/paper';
import { echo, flower, groundShadow, leaf } from '../../rig/pieces';

/**
 * The blade is drawn once, pointing up, and turned by 0, 120 and 240 degrees about (60, 60), the
 * point the spin also uses. The gold hub comes last to cover the blade roots at y 54.
 */
export const fan = () =>
  rect(58, 4, 4, 40, P.shade, 1) +
  sheet(rectOutline(49, 2, 22, 8, 3), P.metal, 0.6) +
  spin(
    [60, 60],
    3,
    [0, 120, 240]
      .map((angle) => group(sheet('M57 54Q51 33 54.6 10.4Q60 5.6 65.6 9.8Q69 32 63 54Z', P.teal) + line('M57 20L63 15M57 29L63.4 24M57.4 38L63.4 33', P.mint, 2.2), `rotate(${angle} 60 60)`))
      .join(''),
  ) +
  dot(60, 60, 9.6, P.gold) +
  dot(59.4, 59.2, 5.2, P.mango);

const slats = [0, 1, 2, 3, 4];
/**
 * The hinge lies on the outer edge: x 27 for the left panel, 93 for the right one, which spans
 * 60.4 to 93. Slats start at y 29 and step by 10.4, so the fifth ends at 76.6, inside the panel's
 * lower edge at 82.
 */
const shutter = (left: number, hinge: readonly [x: number, y: number]) =>
  moving('door', [...hinge], sheet(rectOutline(left, 24, 32.6, 58, 1.4), P.teal, 0.8) + slats.map((slat) => rect(left + 4.6, 29 + slat * 10.4, 23.4, 6, P.mint, 1.6)).join(''));

/** The shutters fold away, and there is the morning. */
export const balconyWindow = () =>
  sheet(rectOutline(20, 16, 80, 74, 2), P.earth) +
  rect(27, 24, 66, 58, P.paleBlue, 1) +
  dot(74, 40, 8.6, P.mango) +
  path('M27 70Q42 56 58 66Q74 54 93 66L93 82L27 82Z', P.mint) +
  path('M27 76Q48 66 68 76Q82 70 93 76L93 82L27 82Z', P.leaf) +
  line('M60 24L60 82', P.earth, 2.4) +
  shutter(27, [27, 38]) +
  shutter(60.4, [93, 38]) +
  sheet(rectOutline(14, 88, 92, 6.4, 2), P.tan, 0.8) +
  leaf(38, 92, 0.8, P.leaf, -20) +
  leaf(52, 92, 0.9, P.teal, 12) +
  leaf(72, 92, 0.8, P.leaf, 24) +
  flower(44, 78, 7, P.rose) +
  flower(66, 79, 6.4, P.mango, P.red) +
  sheet('M26 91L86 90.6L82 104.4L30 104.8Z', P.coral) +
  line('M31 97.6L81 97.2', P.cream, 1.8);

const ticks = Array.from({ length: 12 }, (_, hour) => {
  const angle = (hour * Math.PI) / 6;
  // Sine for x and minus cosine for y put hour 0 at the top and run clockwise. Hour 3 gives "80.4
  // 49.0" at radius 20.4.
  const at = (r: number) => `${(60 + Math.sin(angle) * r).toFixed(1)} ${(49 - Math.cos(angle) * r).toFixed(1)}`;
  // Hours 0, 3, 6 and 9 leave no remainder and get a mark 4 long; the others get 2.
  return `M${at(20.4)}L${at(hour % 3 ? 18.4 : 16.4)}`;
}).join('');

export const clock = () =>
  sheet('M32 26Q34 10 60 9Q86 10 88 26L88 106Q60 112 32 106Z', P.earth) +
  rect(42, 74, 36, 30, P.brown, 2) +
  swing([60, 58], 21, 2.3, line('M60 58L60 92', P.gold, 2.6) + sheet(ovalOutline(60, 93, 6.6, 6.6), P.mango, 0.6) + dot(58.4, 91, 2, P.milk)) +
  sheet(ovalOutline(60, 49, 26.4), P.teal, 0.8) +
  path(ovalOutline(60, 49, 22.4), P.cream) +
  line(ticks, P.earth, 1.7) +
  line('M60 49L69 43.6', P.ink, 3) +
  spin([60, 49], 1, line('M60 49L60 32.6', P.ink, 2)) +
  dot(60, 49, 3, P.coral);

/**
 * The needle stands at x 74 on a strip from 64 to 97, so a shift of 9 to either side stays on it.
 */
export const radio = () =>
  groundShadow(60, 107, 42) +
  line('M94 52L108 18', P.shade, 2.2) +
  dot(108.4, 17, 2.4, P.shade) +
  line('M30 52Q32 36 60 36Q88 36 90 52', P.brown, 4.6) +
  sheet(rectOutline(15, 50, 92, 56, 7), P.earth) +
  rect(20, 55, 82, 46, P.coral, 4) +
  sheet('M26 62Q26 60 28 60L58 60L58 95L28 95Q26 95 26 93Z', P.cream, -0.5) +
  line('M30 66L54 66M30 72L54 72M30 78L54 78M30 84L54 84M30 90L54 90', P.earth, 2) +
  rect(64, 60, 33, 10, P.cream, 1.6) +
  line('M68 67.6L68 65M73 67.6L73 65M78 67.6L78 65M83 67.6L83 65M88 67.6L88 65M93 67.6L93 65', P.earth, 1) +
  glide(9, 0, line('M74 61.4L74 68.6', P.mango, 2.6)) +
  spin([86, 78], 0.65, sheet(ovalOutline(86, 78, 8), P.teal, 0.6) + line('M86 78L86 72', P.mint, 2.2)) +
  dot(70, 80, 4, P.teal) + line('M66 92L96 92', P.cream, 1.8) +
  echo(109, 58);

const sprigs = [
  [59, 74, -58, 1],
  [60, 74, 58, 1],
  [59, 62, -48, 1.1],
  [60, 61, 50, 1.1],
  [59.4, 49, -40, 1.05],
  [60, 48, 42, 1.05],
  [59.6, 37, -18, 0.95],
  [60, 36, 20, 0.95],
] as const;

/**
 * Leaves swing about their own stalks inside the swing of the whole plant, with alternating signs
 * and a last argument growing by 0.03. The pot follows to hide the stem's foot.
 */
export const tulsi = () =>
  groundShadow(60, 107, 28) +
  swing([59, 81], 10, 1.5, line('M59 82Q61 60 59.6 32', P.teal, 3.2) + sprigs.map(([x, y, angle, size], index) => swing([x, y], index % 2 ? 15 : -15, 2.5, leaf(x, y, size, index % 2 ? P.leaf : P.teal, angle), round(0.03 * index))).join('')) +
  sheet('M36 82L84 81.4L78 105.8L42 106.2Z', P.coral) +
  sheet(rectOutline(33, 76, 54, 9, 2), P.earth, 0.7) +
  line('M40 95L45.6 90L51 95.4L56.6 90L62 95.4L67.6 90L73 95.2L79 90.6', P.cream, 2.2);

/**
 * At level 1 the width factor is 0.16, so a 32.6 wide shutter still shows about 5.2.
 */
export const roomMotions: Motions = {
  /** Folds towards its hinge. */
  door: ({ level }, [x = 0, y = 0]) => ({ transform: scaleAt(x, y, 1 - 0.84 * level, 1) }),
};
