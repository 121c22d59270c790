/*
 * Draws a traffic light with a waiting car, a tea seller, a sugarcane press and a fruit cart as
 * layered SVG strings. Most movement comes from helpers given a pivot or a distance. The traffic
 * light has motions of its own: the lamps ask `phaseOf` which of them is lit, and the car follows
 * the same `from` and `to` with its timing set to suit the change of lights.
 */
import { between, round } from '../../rig/curves';
import { move, type Moment, type Motions } from '../../rig/motions';
import { contour, glide, lean, moving, reveal, spin, trail } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, line, ovalOutline, path, rect, rectOutline, sheet } from '../../rig/paper';
import { groundShadow, wheel } from '../../rig/pieces';
import { arm, standingLegs, upperBody } from '../people';
import { mango } from '../tree';

/**
 * The dim disc is permanent, and the lit one with its highlight lies over it and is shown or
 * hidden by `signal`. The index must equal the lamp's phase: 0 at the top, 1 in the middle, 2 at
 * the bottom.
 */
const lamp = (index: number, y: number, dim: string, lit: string) => dot(48, y, 8, dim) + moving('signal', [index], dot(48, y, 8, lit) + dot(46, y - 2.4, 2.4, P.milk));

export const trafficLight = () =>
  groundShadow(60, 107, 44) +
  line('M60 99L116 99', P.metal, 2) + line('M74 92L74 106', P.cream, 3) +
  sheet(rectOutline(44.6, 72, 6.8, 34, 1.4), P.shade, 0.7) + sheet(rectOutline(34, 8, 28, 66, 6), P.ink) +
  lamp(0, 20.6, '#5a3a3c', P.coral) + lamp(1, 41, '#5c4a34', P.mango) + lamp(2, 61.4, '#31503f', P.mint) +
  moving(
    'signal-car',
    [],
    sheet('M70 94Q70 86 77 85L82 77L97 77L103 85Q109 86 109 94L109 99L70 99Z', P.coral, 0.7) + path('M82 85L85 80L89.6 80L89.6 85ZM92 80L96 80L99.6 85L92 85Z', P.paleBlue) + dot(79, 100, 5, P.ink) + dot(79, 100, 1.9, P.metal) + dot(100, 100, 5, P.ink) + dot(100, 100, 1.9, P.metal),
  );

/**
 * Shared by the stream, the glass and the cup, so that the tea matches. The stream is painted
 * before the glass, which hides its lower end at (104, 78), and both shapes it changes between end
 * at that point.
 */
const tea = '#c98a55';

/** The higher the stream, the better the foam. */
export const chaiSeller = () =>
  groundShadow(62, 107, 42) +
  standingLegs('chaiwala') +
  upperBody({ person: 'chaiwala', arms: arm('chaiwala', P.blue, [[70, 60], [82, 74], [93, 77]]), over: path('M50 62L69 62L71 84L48 84Z', P.cream) + line('M53 68L66 68', P.coral, 2) }) +
  sheet('M42 88L118 87L115 94L44 94.6Z', P.earth) + rect(48, 93, 64, 12, P.tan, 1) + line('M60 94L60 104M74 94L74 104M88 94L88 104M102 94L102 104', P.earth, 1.6) +
  reveal(0.24, 0.76, contour('M110 57Q110 66 104 78', 'M106 40Q108 60 104 78', 'none', `stroke="${tea}" stroke-width="2.6" stroke-linecap="round"`)) +
  sheet('M96 75L111 75L109 87.6L98 87.6Z', P.metal, 0.6) + path('M96.6 77L110.4 77L110 80L97 80Z', tea) + rect(48, 79, 7, 8.4, P.cream, 1.4) + path('M48.4 81L54.6 81L54 84L49 84Z', tea) +
  lean(
    [48, 59],
    -16,
    arm('chaiwala', P.blue, [[47, 60], [62, 72], [79, 62]]) + line('M78 54Q80 43 89 44Q97 45 97 54', P.shade, 3) + sheet('M76 66Q74 54 87 52Q99 52 101 60L109 54L111 57L101 68Q95 72 87 72Q78 72 76 66Z', P.teal, 0.7) + dot(88, 51, 2, P.mango),
  );

/**
 * Five spokes, 72 degrees apart and 20 long. The ring of radius 21 is 5 thick and begins at 18.5,
 * so the spokes reach into it without a gap.
 */
const fly = [0, 72, 144, 216, 288].map((angle) => `M64 59L${(64 + Math.cos((angle * Math.PI) / 180) * 20).toFixed(1)} ${(59 + Math.sin((angle * Math.PI) / 180) * 20).toFixed(1)}`).join('');

/**
 * Three drops are offset by about a third each to make a steady drip. They fall 15, from y 57 to
 * the juice at 72, and the glass is painted afterwards to cover them.
 */
export const sugarcanePress = () =>
  groundShadow(60, 107, 46) +
  glide(6, 5, line('M18 28L50 58M26 20L58 52', P.leaf, 5.4) + line('M27 34L24 39M37 43L33 48M35 27L32 32M45 37L42 42', P.teal, 1.6) + path('M18 28L6 22L14 18L8 10L22 20L26 20L28 6L34 22Z', P.mint)) +
  sheet(rectOutline(42, 44, 40, 36, 3), P.teal) + line('M47 72L77 72', P.mint, 2) +
  sheet('M12 80L108 80L106 88L14 88Z', P.earth) + rect(20, 87, 6, 20, P.brown, 1.4) + rect(94, 87, 6, 20, P.brown, 1.4) +
  line('M80 54L90.6 54L90.6 57', P.shade, 3.6) + [0, 1, 2].map((index) => trail(0, 15, round(index * 0.33), path('M90.6 57q2.6 3.4 0 5q-2.6 -1.6 0 -5Z', P.mango))).join('') +
  sheet('M83 66L98 66L96 80L85 80Z', P.sky, 0.5) + path('M84 72L97.4 72L96.4 79L85.4 79Z', P.mango) +
  spin([64, 59], 1.8, '<circle cx="64" cy="59" r="21" fill="none" stroke="#1f5f5b" stroke-width="5"/>' + line(fly, P.mango, 3.4) + line('M64 59L82 44', P.earth, 4) + dot(84, 42, 4.6, P.earth)) + dot(64, 59, 5, P.mango);

/**
 * Eight strips of 11.6 run from x 14 to 106.8, alternating in colour, with a rounded lower edge.
 */
const awning = [0, 1, 2, 3, 4, 5, 6, 7].map((index) => path(`M${14 + index * 11.6} 26L${25.6 + index * 11.6} 26L${25.6 + index * 11.6} 36Q${19.8 + index * 11.6} 43 ${14 + index * 11.6} 36Z`, index % 2 ? P.cream : P.mint)).join('');
const orange = (x: number, y: number) => sheet(ovalOutline(x, y, 6.6), P.gold, 0.4) + dot(x - 1.8, y - 2.2, 1.5, P.cream) + path(`M${x} ${y - 6}l3 -2.4l1 2.6Z`, P.leaf);

/**
 * The fruit comes before the cart, whose rim at y 68 cuts off the lowest row, so it seems to lie
 * inside. One orange in the upper row rolls.
 */
export const fruitCart = () =>
  groundShadow(60, 107, 48) +
  line('M22 34L22 76M100 34L100 76', P.shade, 3) + sheet('M16 26Q20 14 60 13Q100 14 106 26Z', P.teal) + awning +
  orange(34, 64) + orange(47, 64) + mango(62, 63) + mango(76, 64) + orange(88, 65) + orange(41, 55) + mango(56, 54, 0.9) + glide(7, 1, orange(70, 55)) +
  sheet('M10 70L112 70L108 86L14 86Z', P.earth) + rect(10, 68, 102, 5, P.mango, 1.6) + line('M20 79L102 79', P.brown, 1.6) + line('M108 76L119 68', P.brown, 4) +
  wheel(32, 97, 8, P.ink) + wheel(90, 97, 8, P.ink);

/**
 * Going from 0 to 2 shows lamp 0 until 0.12, lamp 1 until 0.52 and then lamp 2. At rest, where
 * `from` equals `to`, the lamp is the rounded stop whatever `u` says.
 */
const phaseOf = ({ u, from, to }: Moment) => {
  if (from === to || u < 0.12) return Math.round(from);
  return u < 0.52 ? 1 : Math.round(to);
};

export const stallMotions: Motions = {
  signal: (now, [index = 0]) => ({ opacity: phaseOf(now) === index ? 1 : 0 }),
  'signal-car': ({ u, from, to }) => {
    // Going up, the car waits until 0.54, just after the new lamp lights at 0.52, and has arrived
    // by 0.91. Going down, it returns within the first 0.35. Halving a resting stop gives 0 for
    // stop 0 and 1 for stop 2, which are shifts of 0 and 25.
    const gone = from === to ? from / 2 : to > from ? between(u, 0.54, 0.91) : 1 - between(u, 0, 0.35);
    return { transform: move(25 * gone, 0) };
  },
};
