/*
 * Turns a pose and a rig's measures into SVG strings for eyes, brows and mouth, which are drawn
 * anew for every pose. The shapes are worked out around their own middle and then moved to the
 * stage, whose middle line is x = 200. Heights grow downwards, so a negative offset lifts
 * something. Pieces are joined from back to front: lids cover the eyeball, the tongue covers the
 * throat, and the upper beak covers the lower.
 */
import { ink } from '../../pictures/palette';
import type { Pose } from './pose';
import { moved, oval, shape, stroke, tidy } from './shapes';

export interface Eyes {
  /** Distance from the middle line, height on the stage, half width and half height. */
  apart: number;
  high: number;
  rx: number;
  ry: number;
  iris: string;
  lid: string;
  /** Little flicks at the outer corners. */
  lashes?: boolean;
}

const mix = (from: number, to: number, share: number) => from + (to - from) * share;

/** One eye about its own middle; `outer` tells which side its outer corner is on. */
function drawEye(eyes: Eyes, pose: Pose, outer: -1 | 1): string {
  const grown = 1 + pose.wide * 0.12;
  const rx = eyes.rx * grown;
  const ry = eyes.ry * grown;
  // Only the eye on the left of the picture (`outer` -1) can wink.
  const blink = Math.max(pose.blink, outer < 0 ? pose.wink : 0);
  const joy = pose.joy;
  // Laughter pushes the lower lid up from the start, while the upper one joins in only above a joy
  // of 0.55: at 0.5 it stays open, at 0.775 it is half shut, at 1 both meet.
  const upper = Math.max(blink, pose.droop, (joy - 0.55) / 0.45);
  const lower = Math.max(blink, joy);

  // The iris follows the smaller radius, so it stays nearly round in a narrow eye. With radii 32
  // and 33 it measures 25.6 and travels at most 11.5 sideways when `lookX` is 1.
  const iris = Math.min(rx, ry) * 0.8;
  const x = pose.lookX * (rx - iris * 0.8);
  const y = pose.lookY * (ry - iris * 0.72);
  const ball =
    oval(0, 0, rx, ry, '#fff') +
    oval(x, y, iris, iris * 1.06, ink) +
    oval(x, y + iris * 0.42, iris * 0.68, iris * 0.5, eyes.iris) +
    oval(x, y + iris * 0.06, iris * 0.5, iris * 0.56, ink) +
    oval(x - iris * 0.34, y - iris * 0.42, iris * 0.34, iris * 0.36, '#fff') +
    oval(x + iris * 0.36, y + iris * 0.44, iris * 0.14, iris * 0.14, '#fff');

  // The lids meet on a line that hangs when the eye rests and arches when it laughs.
  const laughing = joy > blink;
  const meet = laughing ? ry * 0.12 : ry * 0.3;
  const arch = laughing ? -ry * 0.95 : ry * 0.62;
  // Half the width of the lid at a given height. The lid's ellipse is 1.5 larger than the eyeball,
  // so no white shows at the rim; the Math.max keeps the root from turning into NaN beyond the top
  // or bottom.
  const corner = (height: number) => (rx + 1.5) * Math.sqrt(Math.max(0, 1 - (height / (ry + 1.5)) ** 2));
  const edge = (left: number, right: number, bow: number) =>
    `${tidy(-corner(left))} ${tidy(left)}Q0 ${tidy((left + right) / 2 + bow)} ${tidy(corner(right))} ${tidy(right)}`;
  // Closes a lid along the rim, from the right corner back to the left: sweep 1 runs through the
  // bottom, 0 over the top. `height` must be that of the edge's left end, and `large` is needed
  // once the lid covers more than half the eye.
  const around = (height: number, sweep: 0 | 1, large: boolean) =>
    `A${tidy(rx + 1.5)} ${tidy(ry + 1.5)} 0 ${large ? 1 : 0} ${sweep} ${tidy(-corner(height))} ${tidy(height)}Z`;
  let lids = '';
  if (lower > 0.03) {
    // Fully closed, both lids reach the same `meet` and `arch`, so their edges coincide.
    const height = mix(ry, meet, lower);
    lids += shape(`M${edge(height, height, mix(-ry * 0.1, arch, lower))}${around(height, 1, height < 0)}`, eyes.lid);
  }
  const lash = Math.min(rx, ry) * 0.17;
  if (upper > 0.03) {
    const height = mix(-ry, meet, upper);
    // Lowers the outer corner when worried and raises it when determined. The product is 0 for an
    // open or shut eye and greatest half way: a tilt of 1 with `ry` 24 gives 3 units.
    const slant = pose.browTilt * outer * ry * 0.5 * upper * (1 - upper);
    // The cube keeps the lid's open curve until it is nearly shut; at half way only an eighth of
    // the change has happened.
    const line = edge(height - slant, height + slant, mix(-ry * 0.42, arch, upper ** 3));
    lids += shape(`M${line}${around(height - slant, 0, height > 0)}`, eyes.lid);
    lids += stroke(`M${line}`, ink, mix(lash * 0.6, lash, upper));
  }
  if (eyes.lashes) {
    // The flicks ride down with the upper lid, and `outer` mirrors them, so they point away from
    // the nose on both sides.
    const height = mix(-ry * 0.42, meet, Math.max(0, upper));
    const start = corner(height) * outer;
    lids +=
      stroke(`M${tidy(start * 0.98)} ${tidy(height)}q${tidy(outer * 5)} -1 ${tidy(outer * 9)} -6`, ink, lash * 0.8) +
      stroke(`M${tidy(start * 0.9)} ${tidy(height - 7)}q${tidy(outer * 3)} -2 ${tidy(outer * 6)} -8`, ink, lash * 0.7);
  }
  return ball + lids;
}

export function drawEyes(eyes: Eyes, pose: Pose): string {
  return ([-1, 1] as const)
    .map((side) => moved(drawEye(eyes, pose, side), `translate(${200 + side * eyes.apart} ${eyes.high})`))
    .join('');
}

export interface Brows {
  apart: number;
  high: number;
  width: number;
  colour: string;
  thickness: number;
}

export function drawBrows(brows: Brows, pose: Pose): string {
  return ([-1, 1] as const)
    .map((side) => {
      const half = brows.width / 2;
      const line = stroke(`M${-half} 3Q0 ${tidy(-5 - pose.browRaise * 2)} ${half} 3`, brows.colour, brows.thickness);
      const high = brows.high - pose.browRaise * 9;
      // Mirrored by `side`: a tilt of 1 drops the outer ends by 26 degrees, -0.3 lays the brows
      // level, and -1 drops the inner ends by 14.
      return moved(line, `translate(${200 + side * brows.apart} ${tidy(high)}) rotate(${tidy(side * (6 + pose.browTilt * 20))})`);
    })
    .join('');
}

export interface Mouth {
  kind: 'lips' | 'beak';
  /** Height on the stage and half width of the closed mouth. */
  high: number;
  half: number;
  /** Line of the lips, or the upper half of the beak. */
  colour: string;
  /** Lower half of the beak. */
  shade?: string;
}

const throat = '#7A2E3A';
const tongue = '#F08A93';

export function drawMouth(mouth: Mouth, pose: Pose): string {
  const open = Math.max(0, pose.mouthOpen);
  const art = mouth.kind === 'beak' ? drawBeak(mouth, pose, open) : drawLips(mouth, pose, open);
  return moved(art, `translate(200 ${mouth.high})`);
}

function drawLips(mouth: Mouth, pose: Pose, open: number): string {
  const half = mouth.half * (1 + pose.mouthWide * 0.3 - (open > 0.1 ? 0.08 : 0));
  // A smile lifts the corners and sags the middle; a negative one does the reverse. With `half` 17
  // and a smile of 0.7, the corners rise about 3.3.
  const corner = -pose.smile * half * 0.28;
  const bow = pose.smile * half * 0.75;
  if (open < 0.06) return stroke(`M${tidy(-half)} ${tidy(corner)}Q0 ${tidy(corner + bow * 1.3)} ${tidy(half)} ${tidy(corner)}`, mouth.colour, 4.6);

  const roof = corner + bow * 0.35;
  // Only a smile deepens the open mouth; the Math.max keeps a frown from making it shallower.
  const depth = corner + Math.max(0, bow) * 0.9 + half * (0.5 + open * 1.7);
  // The tongue lies on the middle stretch of the lower lip, so it needs no clipping.
  const lip = (share: number): [number, number] => [half * (1 - 2 * share) * 0.98, corner + 2 * share * (1 - share) * (depth - corner) * 1.04];
  const [right, left] = [lip(0.24), lip(0.76)];
  // A quadratic curve passes half way between its control point and its level ends, so doubling
  // the wanted middle and subtracting an end gives the control point that follows the lip.
  const below = 2 * (corner + (depth - corner) * 0.52) - right[1];
  return (
    shape(
      `M${tidy(-half)} ${tidy(corner)}Q0 ${tidy(roof)} ${tidy(half)} ${tidy(corner)}C${tidy(half * 0.9)} ${tidy(depth * 0.78)} ${tidy(-half * 0.9)} ${tidy(depth * 0.78)} ${tidy(-half)} ${tidy(corner)}Z`,
      throat,
    ) +
    shape(
      `M${tidy(right[0])} ${tidy(right[1])}Q0 ${tidy(below)} ${tidy(left[0])} ${tidy(left[1])}Q0 ${tidy(right[1] - half * 0.4)} ${tidy(right[0])} ${tidy(right[1])}Z`,
      tongue,
    )
  );
}

function drawBeak(mouth: Mouth, pose: Pose, open: number): string {
  const half = mouth.half * (1 + pose.mouthWide * 0.14);
  const corner = -pose.smile * half * 0.22;
  const drop = half * (0.7 + open * 1.25);
  const tip = half * 0.72;
  // The throat is drawn smaller than the lower beak, which leaves a rim of `shade` around it. Up
  // to an opening of 0.05 a single closed shape stands in for all three.
  const lower =
    open > 0.05
      ? shape(`M${tidy(-half * 0.86)} ${tidy(corner)}Q${tidy(-half * 0.5)} ${tidy(drop * 1.2)} 0 ${tidy(drop * 1.2)}Q${tidy(half * 0.5)} ${tidy(drop * 1.2)} ${tidy(half * 0.86)} ${tidy(corner)}Z`, mouth.shade ?? mouth.colour) +
        shape(`M${tidy(-half * 0.72)} ${tidy(corner)}Q${tidy(-half * 0.4)} ${tidy(drop)} 0 ${tidy(drop)}Q${tidy(half * 0.4)} ${tidy(drop)} ${tidy(half * 0.72)} ${tidy(corner)}Z`, throat) +
        oval(0, drop * 0.72, half * 0.26, drop * 0.16, tongue)
      : shape(`M${tidy(-half * 0.6)} ${tidy(corner + 4)}Q0 ${tidy(tip * 1.9)} ${tidy(half * 0.6)} ${tidy(corner + 4)}Z`, mouth.shade ?? mouth.colour);
  return (
    lower +
    shape(
      `M0 ${tidy(-half * 0.92)}C${tidy(half * 0.5)} ${tidy(-half * 0.9)} ${tidy(half)} ${tidy(corner - half * 0.34)} ${tidy(half)} ${tidy(corner)}C${tidy(half * 0.7)} ${tidy(corner + half * 0.3)} ${tidy(half * 0.3)} ${tidy(tip * 0.7)} 0 ${tidy(tip)}C${tidy(-half * 0.3)} ${tidy(tip * 0.7)} ${tidy(-half * 0.7)} ${tidy(corner + half * 0.3)} ${tidy(-half)} ${tidy(corner)}C${tidy(-half)} ${tidy(corner - half * 0.34)} ${tidy(-half * 0.5)} ${tidy(-half * 0.9)} 0 ${tidy(-half * 0.92)}Z`,
      mouth.colour,
    ) +
    oval(-half * 0.3, -half * 0.42, half * 0.2, half * 0.12, 'rgba(255,255,255,0.55)', -30)
  );
}
