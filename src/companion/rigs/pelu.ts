/*
 * Describes one companion as SVG parts and measures on the common stage, mirrored around x = 200.
 * Most parts are fixed strings built once on loading; the tail and ears are functions because they
 * depend on the pose. Eyes, brows, mouth and wings are given only as measures, from which the rig
 * draws them for the pose at hand. Within a part, later pieces cover earlier ones.
 */
import { inks } from '../../pictures/palette';
import { solid } from '../../pictures/shapes';
import type { Rig } from './rig';
import { between, bothSides, moved, oval, shape, stroke, tidy } from './shapes';

const [pale, sky, blue, deep] = inks.sky;
const down = between(sky, blue, 0.3);
const wing = between(blue, deep, 0.12);

/**
 * Three toes spread 13 units apart from one ankle; the oval covers the place where they meet.
 */
const foot = (x: number) =>
  [-13, 0, 13].map((toe) => stroke(`M${x} 394L${x + toe} 406`, inks.honey[2], 13)).join('') + oval(x, 394, 10, 8, inks.honey[2]);

/**
 * The control point lies 11 lower, so the little arc dips 5.5 in its middle.
 */
const feather = (x: number, y: number) => stroke(`M${x - 8} ${y}Q${x} ${y + 11} ${x + 8} ${y}`, sky, 5);

/**
 * One goggle, from the back: a dark edge shifted by 1.5, the rim, the glass, a lighter patch and
 * two glints.
 */
const lens = (x: number) =>
  oval(x + 1.5, 91.5, 30, 27, inks.earth[3]) +
  oval(x, 90, 29, 26, inks.honey[2]) +
  oval(x, 90, 21, 18.5, inks.teal[2]) +
  oval(x - 2, 87, 18, 14, inks.teal[1]) +
  stroke(`M${x - 11} 91L${x - 2} 79M${x - 1} 94L${x + 6} 85`, 'rgba(255,255,255,0.8)', 4.5);

/** Varumi, a round owlet who invents things: goggles up, tuft on end. */
export const pelu: Rig = {
  shadow: 104,
  // Turns about a point inside the body, so the root stays hidden behind it; fully raised is 14
  // degrees anticlockwise.
  tail: (raised) =>
    moved(
      shape('M170 372Q160 414 182 412Q190 404 192 396Q196 416 208 412Q214 402 212 394Q224 412 234 402Q236 384 226 370Z', deep),
      `rotate(${tidy(raised * -14)} 200 366)`,
    ),
  back: '',
  leftFoot: foot(168),
  rightFoot: foot(232),
  body:
    solid('M200 214C264 214 300 262 300 312C300 368 258 398 200 398C142 398 100 368 100 312C100 262 136 214 200 214Z', [200, 308], down, blue) +
    shape('M200 250C242 250 262 286 261 320C260 362 234 386 200 386C166 386 140 362 139 320C138 286 158 250 200 250Z', pale) +
    [feather(172, 292), feather(200, 292), feather(228, 292), feather(186, 316), feather(214, 316), feather(172, 340), feather(200, 340), feather(228, 340), feather(186, 363), feather(214, 363)].join(''),
  worn: '',
  // The outer tufts turn opposite ways, so raising fans them out: the left goes from 4 to -6
  // degrees, the right from -4 to 8. The middle one is drawn last and covers their roots.
  ears: (raised) =>
    moved(shape('M190 84C170 62 158 50 148 48C152 30 178 40 196 66Z', blue), `rotate(${tidy(-raised * 10 + 4)} 200 80)`) +
    moved(shape('M212 84C226 60 242 50 254 52C252 32 224 36 204 64Z', blue), `rotate(${tidy(raised * 12 - 4)} 200 80)`) +
    moved(shape('M184 86C186 52 192 32 208 16C222 34 222 62 216 86Z', down), `rotate(${tidy(raised * 4)} 200 84)`),
  skull:
    solid('M200 62C266 62 310 102 310 160C310 214 264 248 200 248C136 248 90 214 90 160C90 102 136 62 200 62Z', [200, 155], down, blue, 6),
  markings:
    shape('M200 138C214 112 250 108 274 126C300 146 300 192 274 212C250 230 216 226 200 206C184 226 150 230 126 212C100 192 100 146 126 126C150 108 186 112 200 138Z', pale) +
    bothSides(oval(122, 204, 16, 10, inks.rose[1])),
  hat:
    stroke('M103 126Q134 96 200 92Q266 96 297 126', inks.earth[3], 16) +
    stroke('M103 124Q134 94 200 90Q266 94 297 124', inks.earth[2], 13) +
    stroke('M190 90H210', inks.honey[2], 11) +
    lens(163) +
    lens(237),
  eyes: { apart: 44, high: 168, rx: 32, ry: 33, iris: '#3F86B8', lid: between(pale, sky, 0.12), lashes: true },
  brows: { apart: 46, high: 126, width: 28, colour: blue, thickness: 6 },
  mouth: { kind: 'beak', high: 203, half: 19, colour: inks.honey[1], shade: inks.honey[2] },
  arms: { kind: 'wing', shoulder: [80, 270], length: 78, thickness: 34, tone: blue, hand: wing, girth: 1.36 },
  habit: { tilt: 3 },
};
