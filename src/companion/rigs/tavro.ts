/*
 * Builds the SVG parts and measures of one rig whose back is a patchwork computed from angles. The
 * quilt is worked out once when the module loads, like the other still parts, and only the tail is
 * redrawn for a raised value. Within the quilt, points are found by angle and by share of the
 * radius, and arcs, patches, prints and seams are all made from such points.
 */
import { inks } from '../../pictures/palette';
import { solid } from '../../pictures/shapes';
import type { Rig } from './rig';
import { between, bothSides, oval, shape, stroke, tidy } from './shapes';

const [pale, leaf, deep, dark] = inks.leaf;
const skin = between(leaf, pale, 0.12);
/**
 * Darker than the skin, so that feet, tail and neck stand apart from the head and body.
 */
const limb = between(leaf, deep, 0.38);

/** Cloth and print of each patch, clockwise from the lower right. */
const cloths = [
  [inks.violet[1], inks.violet[0]],
  [inks.honey[1], inks.honey[0]],
  [inks.rose[1], inks.rose[0]],
  [inks.teal[1], inks.teal[0]],
  [inks.peach[1], inks.peach[0]],
  [inks.leaf[0], inks.leaf[2]],
  [inks.sky[1], inks.sky[0]],
  [inks.honey[1], inks.honey[0]],
] as const;

/** The shell: patches of cloth around its rim, striped and dotted in turn, with the seams showing. */
function quilt(): string {
  // Centre and radii of the ellipse that the patches are measured on. The rim drawn beneath them
  // reaches a little further.
  const [x, y, rx, ry] = [206, 290, 126, 100];
  // The patches share 292 degrees, 36.5 for each of the eight. The 68 degrees left over, from 56
  // to 124, are a gap at the bottom.
  const step = 292 / cloths.length;
  // Turns an angle in degrees and a share of the radius into a point. As y grows downwards, angles
  // run clockwise on screen: 0 is right, 90 is down, and spot(90, 0.4) is (206, 330).
  const spot = (angle: number, share: number) => {
    const turn = (angle * Math.PI) / 180;
    return [tidy(x + Math.cos(turn) * rx * share), tidy(y + Math.sin(turn) * ry * share)] as const;
  };
  // The flags ask for the short arc in the clockwise direction, so to must be larger than from, by
  // less than 180 degrees.
  const along = (from: number, to: number, share: number) =>
    `M${spot(from, share).join(' ')}A${tidy(rx * share)} ${tidy(ry * share)} 0 0 1 ${spot(to, share).join(' ')}`;

  const patches = cloths.map(([cloth, print], index) => {
    // Each patch gives up 1.6 degrees at either end for the seam. The first runs from 125.6 to
    // 158.9, the second starts at 162.1.
    const start = 124 + index * step + 1.6;
    const end = start + step - 3.2;
    const middle = (start + end) / 2;
    // Outer arc, straight side inwards, straight inner edge, and Z for the side back out.
    const piece = `${along(start, end, 0.97)}L${spot(end, 0.4).join(' ')}L${spot(start, 0.4).join(' ')}Z`;
    // Each pair is degrees from the middle of the patch and share of the radius. A patch reaches
    // 16.65 degrees to either side, so offsets up to 11 keep the dots on the cloth.
    const dots = [[-9, 0.88], [8, 0.84], [-3, 0.73], [11, 0.68], [-11, 0.66]] as const;
    return (
      shape(piece, cloth) +
      (index % 2
        ? dots.map(([turn, share]) => oval(...spot(middle + turn, share), 4.6, 4.6, print)).join('')
        : [0.88, 0.77, 0.66].map((share) => stroke(along(start + 4, end - 4, share), print, 4.4)).join('')) +
      stroke(`M${spot(end + 1.6, 0.94).join(' ')}L${spot(end + 1.6, 0.5).join(' ')}`, inks.cream[0], 3, '5 7')
    );
  });
  // Later shapes cover earlier ones, so the rim comes first. The two ovals meet at x = 73 on the
  // left, while the darker one reaches 341 on the right against 337, which leaves a shaded edge
  // there.
  return oval(x + 1, y + 1, rx + 8, ry + 8, inks.earth[2]) + oval(x - 1, y - 1, rx + 6, ry + 6, inks.earth[1]) + patches.join('');
}

const foot = (x: number) =>
  shape(`M${x - 27} 410C${x - 31} 384 ${x - 22} 362 ${x} 362C${x + 22} 362 ${x + 31} 384 ${x + 27} 410Q${x} 415 ${x - 27} 410Z`, limb) +
  [-14, 0, 14].map((toe) => oval(x + toe, 406, 6, 5, pale)).join('');

const head = 'M200 70C252 70 288 104 288 154C288 206 252 240 200 240C148 240 112 206 112 154C112 104 148 70 200 70Z';

/** A young tortoise with patient eyes, a quilt for a shell and a satchel for whatever the day brings. */
export const tavro: Rig = {
  shadow: 128,
  // The root stays fixed and only the tip moves: its first point goes from (326, 392) at raised 0
  // to (332, 366) at raised 1.
  tail: (raised) => shape(`M270 366Q304 372 ${tidy(326 + raised * 6)} ${tidy(392 - raised * 26)}Q${tidy(332 + raised * 6)} ${tidy(404 - raised * 26)} ${tidy(320 + raised * 4)} ${tidy(405 - raised * 18)}Q294 410 268 402Z`, limb),
  back: quilt(),
  leftFoot: foot(166),
  rightFoot: foot(234),
  body:
    shape('M176 220H224V270H176Z', limb) +
    solid('M200 240C250 240 272 284 270 326C268 372 242 396 200 396C158 396 132 372 130 326C128 284 150 240 200 240Z', [200, 318], leaf, limb) +
    shape('M200 262C234 262 250 292 249 326C248 362 230 384 200 384C170 384 152 362 151 326C150 292 166 262 200 262Z', inks.honey[0]) +
    stroke('M158 304Q200 314 242 304M152 342Q200 353 248 342', inks.honey[1], 4),
  worn:
    stroke('M158 258Q196 318 258 344', inks.earth[2], 11) +
    stroke('M158 258Q196 318 258 344', inks.earth[1], 3, '7 8') +
    solid('M236 334Q264 324 292 334Q298 356 293 378Q266 388 238 380Q231 356 236 334Z', [264, 356], inks.earth[1], inks.earth[2]) +
    shape('M234 333Q264 322 294 333Q294 352 265 360Q236 354 234 333Z', inks.earth[2]) +
    oval(265, 355, 6, 6, inks.honey[1]),
  // Draws nothing at any raised value.
  ears: () => '',
  skull:
    solid(head, [200, 155], skin, limb, 6) +
    oval(158, 96, 22, 12, between(skin, pale, 0.6), -32) +
    oval(200, 88, 13, 8, limb) +
    oval(228, 98, 9, 6, limb, 24) +
    oval(176, 104, 7, 5, limb, -20),
  markings:
    bothSides(oval(140, 190, 17, 11, inks.rose[1])) +
    oval(193, 180, 2.8, 3.8, dark, 14) +
    oval(207, 180, 2.8, 3.8, dark, -14),
  hat: '',
  eyes: { apart: 39, high: 152, rx: 25, ry: 27, iris: '#8A5A36', lid: skin },
  brows: { apart: 41, high: 114, width: 26, colour: deep, thickness: 6 },
  mouth: { kind: 'lips', high: 202, half: 25, colour: dark },
  arms: { kind: 'arm', shoulder: [50, 276], length: 76, thickness: 31, tone: limb, hand: limb, girth: 1.06 },
  headSize: 1.07,
  habit: { tilt: -3, rightOut: 34, rightHigh: 306, leftOut: 84 },
};
