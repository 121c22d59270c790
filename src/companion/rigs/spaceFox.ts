/*
 * Builds the SVG parts and measures of one rig. The inks are mixed first, because the part
 * builders and the exported object both draw on them. The still parts are strings made once when
 * the module loads, while the tail and the ears are functions of a raised value and are drawn anew
 * on each call. Paired parts either stand equally far from x = 200 or are drawn on the left and
 * mirrored by bothSides.
 */
import { ink, inks } from '../../pictures/palette';
import { solid } from '../../pictures/shapes';
import type { Rig } from './rig';
import { between, bothSides, moved, oval, shape, stroke, tidy } from './shapes';

const [pale, lilac, violet, deep] = inks.violet;
const fur = between(lilac, violet, 0.5);
/**
 * A share of 0.55 goes 55 percent of the way to white on each channel: a channel of 200 would
 * become 200 × 0.45 + 255 × 0.55 = 230.25, written as e6.
 */
const suit = between(pale, '#FFFFFF', 0.55);
const fold = between(pale, lilac, 0.55);
const glass = between(inks.sky[0], lilac, 0.35);
const white = between(pale, '#FFFFFF', 0.5);

/**
 * The outline reaches equally far to both sides of x, so boots at 166 and 234, each 34 from the
 * middle, match as mirror images.
 */
const boot = (x: number) =>
  solid(`M${x - 29} 410C${x - 33} 386 ${x - 22} 366 ${x} 366C${x + 22} 366 ${x + 33} 386 ${x + 29} 410Q${x} 415 ${x - 29} 410Z`, [x, 390], suit, fold) +
  stroke(`M${x - 25} 405Q${x} 410 ${x + 25} 405`, inks.teal[2], 9);

/**
 * The tail turns about its root at (236, 372). A negative angle is anticlockwise in SVG, so raised
 * 1 gives -16 degrees and lifts the tip, which lies right of the root.
 */
const brush = (raised: number) =>
  moved(
    shape('M228 378C282 404 344 374 350 300C352 270 340 246 322 232C318 272 284 286 262 304C240 322 222 344 228 378Z', fur) +
      shape('M350 300C352 270 340 246 322 232C320 254 308 268 294 279C306 296 330 306 350 300Z', white),
    `rotate(${tidy(-raised * 16)} 236 372)`,
  );

/**
 * Only the left ear is drawn. It rests at 4 degrees and reaches -6 at raised 1, which swings the
 * tip outwards; the mirrored copy then does the same on the right.
 */
const ear = (raised: number) =>
  moved(
    shape('M116 128C100 92 104 54 120 36C148 46 176 72 184 98Z', fur) + shape('M127 118C118 96 118 78 124 68C142 76 158 92 165 106Z', between(pale, inks.rose[1], 0.45)) +
      shape('M107.1 65.8C109.1 53.6 113.6 43.2 120 36C131.8 40.2 143.5 47.2 153.8 55.9Q140 54 132 62Q120 58 107.1 65.8Z', deep),
    `rotate(${tidy(4 - raised * 10)} 150 112)`,
  );

/**
 * Drawn around the origin, so that scaling leaves its centre alone and a translate alone decides
 * where it sits.
 */
const star = 'M0 -13L3.8 -4.6L13 -4L6 2.2L8.2 11.4L0 6.4L-8.2 11.4L-6 2.2L-13 -4L-3.8 -4.6Z';

/** Zirav Azu, a little fox in a soft suit, from somewhere further than the moon. */
export const spaceFox: Rig = {
  shadow: 112,
  tail: brush,
  back: solid('M136 262H264Q276 262 276 280V350Q276 364 262 364H138Q124 364 124 350V280Q124 262 136 262Z', [200, 312], lilac, violet),
  leftFoot: boot(166),
  rightFoot: boot(234),
  body:
    solid('M200 238C250 238 274 284 272 328C270 374 244 398 200 398C156 398 130 374 128 328C126 284 150 238 200 238Z', [200, 318], suit, fold) +
    stroke('M146 362Q200 380 254 362', fold, 5),
  worn:
    solid('M172 290H228Q238 290 238 300V330Q238 340 228 340H172Q162 340 162 330V300Q162 290 172 290Z', [200, 315], inks.teal[1], inks.teal[2]) +
    moved(shape(star, inks.honey[1]), 'translate(183 315) scale(1.05)') +
    oval(214, 306, 6, 6, inks.rose[2]) +
    oval(214, 324, 6, 6, white) +
    stroke('M148 256Q200 282 252 256', inks.teal[2], 17) +
    stroke('M150 253Q200 278 250 253', inks.teal[1], 8),
  // The glass has to come before the ears, or its opaque ovals would cover them. The lighter oval
  // is smaller and shifted up and left, which leaves a rim of 2 units at the left and 8 at the
  // right.
  ears: (raised) => oval(200, 142, 136, 128, glass) + oval(197, 139, 131, 123, between(glass, '#FFFFFF', 0.12)) + bothSides(ear(raised)),
  skull:
    solid('M200 86C250 86 284 110 290 150C294 172 306 186 318 198C300 214 280 218 270 220C252 236 228 244 200 244C172 244 148 236 130 220C120 218 100 214 82 198C94 186 106 172 110 150C116 110 150 86 200 86Z', [200, 166], fur, violet, 5) +
    bothSides(shape('M200 178C186 164 152 172 120 184C106 190 94 196 82 198C100 214 120 218 130 220C148 236 172 244 203 244V178Z', white)) +
    oval(164, 104, 20, 9, lilac, -26),
  markings:
    bothSides(oval(136, 202, 15, 9, inks.rose[1])) +
    oval(200, 200, 40, 28, white) +
    shape('M186 184Q200 176 214 184Q214 196 200 200Q186 196 186 184Z', ink) +
    oval(195, 185, 5, 2.5, 'rgba(255,255,255,0.6)', -14),
  hat:
    stroke('M92 108Q112 54 166 34', 'rgba(255,255,255,0.85)', 9) +
    stroke('M82 146Q82 138 84 132', 'rgba(255,255,255,0.85)', 9) +
    stroke('M316 178Q302 226 262 250', 'rgba(255,255,255,0.5)', 6),
  eyes: { apart: 40, high: 158, rx: 22, ry: 25, iris: '#7C4FB0', lid: fur },
  brows: { apart: 42, high: 121, width: 22, colour: deep, thickness: 6 },
  mouth: { kind: 'lips', high: 211, half: 16, colour: ink },
  arms: { kind: 'arm', shoulder: [52, 278], length: 88, thickness: 33, tone: fold, hand: inks.teal[1], girth: 1.08 },
  habit: { tilt: -3 },
};
