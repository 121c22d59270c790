/*
 * Describes one companion as SVG parts and measures on the common stage, with a ringed tail that
 * bends anew for the pose and a scarf put together from single leaves. The sprout is a part of its
 * own beside the figure, so it stays put when the figure moves. The resting pose in `habit` is
 * matched to it: an outward distance of 128 times the girth of 1.08 puts the pointing hand near x
 * = 338, just above the sprout at 340. Moving one means adjusting the other.
 */
import { ink, inks } from '../../pictures/palette';
import { solid } from '../../pictures/shapes';
import type { Rig } from './rig';
import { between, bothSides, moved, oval, shape, stroke, tidy } from './shapes';

/**
 * The palest shade is skipped here and taken as `inks.honey[0]` where it is needed.
 */
const [, honey, amber, rust] = inks.honey;
const fur = between(honey, amber, 0.45);
const paws = between(inks.earth[3], rust, 0.4);
const white = between(inks.honey[0], '#FFFFFF', 0.25);

const foot = (x: number) =>
  shape(`M${x - 28} 410C${x - 32} 386 ${x - 20} 368 ${x} 368C${x + 20} 368 ${x + 32} 386 ${x + 28} 410Q${x} 415 ${x - 28} 410Z`, paws);

/** Rings, drawn from the tip down: every shorter stretch covers the beginning of the one before. */
function brush(raised: number): string {
  // Raising moves the tip and the middle of the tail but not its root: from rest to 1 the tip goes
  // from 74, 262 to 89, 244.
  const swing = raised * 30;
  // One coordinate of a cubic Bézier curve at `t`; `a` is the root, `d` the tip, and `b` and `c`
  // pull the curve between them.
  const bend = (t: number, a: number, b: number, c: number, d: number) =>
    tidy((1 - t) ** 3 * a + 3 * (1 - t) ** 2 * t * b + 3 * (1 - t) * t * t * c + t ** 3 * d);
  const point = (t: number) =>
    `${bend(t, 176, 70, 20 - swing * 0.2, 74 + swing * 0.5)} ${bend(t, 372, 428, 330, 262 - swing * 0.6)}`;
  // Follows the curve from the root to `end` in 16 straight steps. Shorter stretches run along the
  // same curve, so the rings stay on the tail however it bends.
  const stretch = (end: number) => 'M' + Array.from({ length: 17 }, (_, step) => point((end * step) / 16)).join('L');
  // Shares of the tail's length, which must fall: a longer stretch drawn later would hide the
  // rings before it. The band between 0.84 and 1 remains as the dark tip.
  const rings = [1, 0.84, 0.71, 0.58, 0.45, 0.32];
  // After the tip, odd rings take the fur colour and even ones white. Only the first stretch has
  // round ends, which rounds the tip; the others end flat, so the rings have straight borders.
  return rings
    .map((end, ring) => `<path d="${stretch(end)}" fill="none" stroke="${ring === 0 ? paws : ring % 2 ? fur : white}" stroke-width="50" stroke-linejoin="round"${ring ? '' : ' stroke-linecap="round"'}/>`)
    .join('');
}

/**
 * The stem sits at 0, 0 and the leaf points right, 48 units long. Scaling and turning happen
 * before the move, so the stem lands exactly on `x`, `y`; a turn of 104 makes the leaf hang almost
 * straight down.
 */
const leafShape = (x: number, y: number, turn: number, size: number, tone: string, vein: string) =>
  moved(shape('M0 0C10 -20 34 -20 48 0C34 20 10 20 0 0Z', tone) + stroke('M6 0H38', vein, 3), `translate(${x} ${y}) rotate(${turn}) scale(${size})`);

/** Leaves of the scarf: the ends hang down first, then the ring around the neck. */
const scarf = [
  [152, 276, 104, 0.8], [166, 280, 74, 0.95], [132, 252, 40, 1], [268, 252, 140, 1], [154, 268, 22, 1.05], [246, 268, 158, 1.05], [178, 276, 2, 1.05],
] as const;

/** A sprout with a ladybird on it: small enough to be overlooked by everybody else. */
const find =
  oval(340, 412, 26, 5, 'rgba(46,42,59,0.12)') +
  stroke('M340 410Q342 388 338 366', inks.leaf[2], 6) +
  leafShape(338, 376, -34, 0.82, inks.leaf[1], inks.leaf[2]) +
  leafShape(338, 380, 212, 0.72, inks.leaf[2], inks.leaf[1]) +
  moved(
    oval(13, -1, 7, 7, ink) + oval(0, 0, 14, 12, '#E0484A') + stroke('M-1 -11V11', ink, 2.4) +
      oval(-7, -4, 2.6, 2.6, ink) + oval(-6, 5, 2.6, 2.6, ink) + oval(5, -4, 2.6, 2.6, ink) + oval(6, 5, 2.6, 2.6, ink) +
      oval(-4, -8, 3, 1.6, 'rgba(255,255,255,0.7)', -20),
    'translate(356 352) rotate(-24)',
  );

/**
 * The outline reaches down to 242, just past the top of the body at 236, so no gap opens at the
 * neck.
 */
const head = 'M200 78C258 78 296 110 302 156C308 204 262 242 200 242C138 242 92 204 98 156C104 110 142 78 200 78Z';

/** A red-panda cub in a scarf of leaves, forever pointing at something small. */
export const rupo: Rig = {
  shadow: 112,
  beside: find,
  tail: brush,
  back: '',
  leftFoot: foot(168),
  rightFoot: foot(232),
  body:
    solid('M200 236C248 236 272 284 270 328C268 374 242 398 200 398C158 398 132 374 130 328C128 284 152 236 200 236Z', [200, 318], fur, amber) +
    shape('M200 276C230 276 246 304 245 334C244 368 226 388 200 388C174 388 156 368 155 334C154 304 170 276 200 276Z', inks.honey[0]),
  worn: scarf.map(([x, y, turn, size], index) => leafShape(x, y, turn, size, index % 2 ? inks.leaf[1] : inks.leaf[2], index % 2 ? inks.leaf[2] : inks.leaf[1])).join(''),
  // Drawn for the left ear, with fur, lining and inner shade nested in that order. It turns about
  // its base, from 8 degrees at rest to -6 when raised, which swings the tip outwards.
  ears: (raised) =>
    bothSides(
      moved(
        shape('M100 132C76 106 72 62 92 52C116 44 152 72 162 98Z', amber) + shape('M108 120C92 100 88 72 100 66C116 62 138 82 146 98Z', white) + shape('M114 116C104 102 102 88 110 84C120 84 130 92 138 100Z', rust),
        `rotate(${tidy(8 - raised * 14)} 130 110)`,
      ),
    ),
  skull:
    solid(head, [200, 160], fur, amber, 6) +
    oval(160, 98, 24, 10, honey, -24) +
    bothSides(shape('M104 160C128 160 150 180 152 204C152 222 146 230 138 230Q124 230 116 222Q118 218 118 216Q102 214 92 202Q98 200 99 196Q88 188 86 174Q98 174 104 160Z', white)),
  markings:
    bothSides(
      shape('M134 122C144 108 166 108 172 120C166 130 146 132 134 122Z', white) +
        shape('M140 180C150 176 164 182 166 196C168 214 166 228 158 234C146 232 138 226 134 222C146 212 146 194 140 180Z', between(amber, rust, 0.35)),
    ) +
    oval(200, 204, 38, 30, white) +
    shape('M184 182Q200 174 216 182Q216 196 200 199Q184 196 184 182Z', ink) +
    oval(194, 183, 5, 2.6, 'rgba(255,255,255,0.6)', -14),
  hat: '',
  eyes: { apart: 42, high: 158, rx: 22, ry: 24, iris: '#9A5B2C', lid: fur },
  brows: { apart: 46, high: 119, width: 22, colour: white, thickness: 9 },
  mouth: { kind: 'lips', high: 211, half: 17, colour: ink },
  arms: { kind: 'arm', shoulder: [50, 278], length: 80, thickness: 31, tone: paws, hand: paws, girth: 1.08 },
  headSize: 1.04,
  habit: { rightOut: 128, rightHigh: 322, rightPoint: 1, lookX: 0.5, lookY: 0.35, tilt: 4 },
};
