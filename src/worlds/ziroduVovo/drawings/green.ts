/** Life on the picnic green: each part of the town has its own. */
import { box, draw, oval, place, type Piece, type Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import { blue, cream, gold, ink, pink, red, stone, teal, violet, wood } from './colours';
import { drawPerson } from './people';

/**
 * A scene paints around its own 0, 0; drawGreen moves the origin to its place on the green.
 */
type Draw = (surface: Surface, time: number) => void;

/**
 * Puts the parts of a scene that never move into one stamp, painted at the current origin. Pieces
 * must stay inside the bounds given here. Call it once per picture, outside the drawing functions,
 * since every call sets up another stamp.
 */
const still = (pieces: readonly Piece[]) => {
  const image = stamp<number>({ left: -62, top: -62, right: 66, bottom: 14 }, (surface) => draw(surface, pieces));
  return (surface: Surface) => image(surface, 0, 0, 0);
};

const poles = still([
  ['#3f3a4a2b', oval(4, 4, 54, 6)],
  [wood[3], 'M-52 2V-42M52 2V-42', 3.2],
  [wood[1], 'M-53 2V-42M51 2V-42', 1.2],
  [wood[1], 'M-14 3Q-16 -7 -6 -7H10Q20 -7 18 3Q2 9 -14 3Z'],
  [wood[2], 'M-13 -1Q2 4 17 -1', 1.6],
  [pink[0], 'M-9 -7Q-4 -13 3 -9Q10 -13 13 -7Z'],
]);
/**
 * Left edge, width, cloth and border colour. The cloths must stay between the poles at -52 and 52.
 */
const cloths = [[-47, 21, pink[1], gold[1]], [-23, 15, cream[0], blue[1]], [-5, 24, teal[1], red[1]], [22, 23, gold[1], pink[2]]] as const;
/** Saris in the breeze. */
const laundry: Draw = (surface, time) => {
  poles(surface);
  surface.strokeStyle = stone[3];
  surface.lineWidth = 1.1;
  surface.beginPath();
  surface.moveTo(-52, -41);
  surface.quadraticCurveTo(0, -34, 52, -41);
  surface.stroke();
  for (const [x, wide, colour, border] of cloths) {
    // The phase depends on x, so the breeze runs along the line and the cloths do not swing in
    // step.
    const sway = 3.4 * Math.sin(1.7 * time - x * 0.06);
    // Follows the sag of the rope drawn above: -37.5 in the middle, where the curve also has its
    // lowest point, and about -40.6 at x -47. Change the rope and this must change too.
    const top = -37.5 + 0.0014 * x * -x;
    const foot = top + 28;
    surface.fillStyle = colour;
    surface.beginPath();
    surface.moveTo(x, top);
    surface.lineTo(x + wide, top);
    surface.quadraticCurveTo(x + wide + sway * 0.2, top + 16, x + wide + sway, foot);
    // The hem takes the full sway while the top corners stay on the rope, so the cloth swings from
    // above. The border below repeats this sine; with another one it would leave the hem.
    surface.quadraticCurveTo(x + wide / 2 + sway, foot + 3 * Math.sin(2.3 * time + x), x + sway, foot);
    surface.quadraticCurveTo(x + sway * 0.2, top + 16, x, top);
    surface.fill();
    surface.strokeStyle = border;
    surface.lineWidth = 3.4;
    surface.beginPath();
    surface.moveTo(x + sway * 0.9 + 1, foot - 3);
    surface.quadraticCurveTo(x + wide / 2 + sway, foot - 3 + 3 * Math.sin(2.3 * time + x), x + wide + sway * 0.9 - 1, foot - 3);
    surface.stroke();
  }
};

/**
 * Only the bodies; both heads are missing here because they move and are painted over this stamp.
 */
const cattle = still([
  ['#3f3a4a2b', `${oval(-8, 3, 34, 6)}${oval(42, 4, 17, 4)}`],
  // The cow rests; her calf stands close to her.
  [cream[2], 'M-40 -2Q-42 -22 -22 -25Q-12 -31 -4 -25Q12 -24 15 -9Q17 2 8 3H-32Q-39 3 -40 -2Z'],
  [cream[0], 'M-40 -2Q-42 -22 -22 -25Q-12 -31 -4 -25Q4 -24 9 -16Q-6 -6 -16 -6Q-30 -6 -32 2Q-39 3 -40 -2Z'],
  [wood[1], 'M-33 -17Q-26 -22 -20 -17Q-20 -9 -28 -10Q-34 -11 -33 -17Z'],
  [cream[2], 'M-22 3Q-16 -4 -6 -1L4 3Z'],
  ['#d8d0c4', 'M37 2V-9M48 2V-9', 3.4],
  [wood[0], 'M32 -8Q31 -19 41 -19H49Q55 -17 53 -8Q44 -4 32 -8Z'],
]);
/**
 * Drawn around the point where it joins the neck, so that turning it in cows makes the head nod.
 * The garland's beads follow a curve: 9 below that point in the middle, 6.84 at the ends.
 */
const cowHead: readonly Piece[] = [
  [stone[1], 'M-7 -12Q-13 -18 -9 -23M6 -12Q12 -18 8 -23', 2.6],
  [red[1], `${oval(-9, -23, 1.7)}${oval(8, -23, 1.7)}`],
  [cream[2], 'M-8 -9L-16 -11Q-14 -4 -8 -5ZM7 -9L15 -11Q13 -4 7 -5Z'],
  [cream[0], 'M-8 -12Q0 -16 7.5 -12Q8 -3 5 2H-5.5Q-8.5 -3 -8 -12Z'],
  [pink[0], 'M-6 0Q0 -4 5.5 0Q6 6 0 6.5T-6 0Z'],
  [ink, `${oval(-4, -7, 1.2)}${oval(3.6, -7, 1.2)}${oval(-2, 2, 0.7)}${oval(2, 2, 0.7)}`],
  [gold[1], [-6, -3, 0, 3, 6].map((x) => oval(x, 9 - x * x * 0.06, 2)).join('')],
];
const calfHead: readonly Piece[] = [
  [wood[1], 'M-5 -6L-10 -8Q-9 -3 -5 -3ZM5 -6L10 -8Q9 -3 5 -3Z'],
  [wood[0], 'M-5.5 -8Q0 -11 5.5 -8Q5 0 3 3H-3Q-5 0 -5.5 -8Z'],
  [cream[1], oval(0, 2, 3.6, 2.8)],
  [ink, `${oval(-2.4, -3.6, 0.9)}${oval(2.4, -3.6, 0.9)}`],
];
/**
 * The order gives the depth: the tail first, so the body covers its root, then the bodies, then
 * the heads.
 */
const cows: Draw = (surface, time) => {
  surface.strokeStyle = cream[2];
  surface.lineWidth = 2;
  surface.beginPath();
  surface.moveTo(-39, -14);
  surface.quadraticCurveTo(-49, -12, -46 + 4 * Math.sin(1.9 * time), -2);
  surface.stroke();
  cattle(surface);
  place(surface, 13, -17, () => draw(surface, cowHead), { turn: 0.07 * Math.sin(0.9 * time) });
  // The calf dips its head by up to 2 for half of each cycle and holds it level for the other
  // half, because Math.max cuts off the negative sine.
  place(surface, 32, -17 + Math.max(0, Math.sin(0.7 * time)) * 2, () => draw(surface, calfHead), { turn: -0.16 + 0.1 * Math.sin(1.3 * time) });
};

const wicket = still([
  ['#e8cfa0', 'M-50 5L-46 -3H48L54 5Z'],
  [wood[1], 'M-44 1V-16M-40 1V-16M-36 1V-16', 2],
  [wood[3], 'M-45 -16.5H-35', 1.6],
]);
/**
 * The origin lies at the grip, between handle and blade, so the bat turns in the batter's hands.
 */
const bat: readonly Piece[] = [[wood[0], box(-2.4, -3, 4.8, 16, 2)], [red[1], 'M0 -3V-9', 2.2]];
/** One bowls, one bats, all afternoon. */
const cricket: Draw = (surface, time) => {
  wicket(surface);
  // One ball takes 1 / 0.55, about 1.8, on the clock: it comes in the first half and flies off in
  // the second.
  const part = (time * 0.55) % 1;
  const comes = part < 0.5;
  // The bowler's arm is up from 0.9 across the restart to 0.12, so it stays raised while the ball
  // leaves.
  drawPerson(surface, 44, 2, 1, part > 0.9 || part < 0.12, time);
  drawPerson(surface, -25, 2, 3, false, time);
  // The bat drops from 0.9 to 0.65 while the ball comes, jumps to -0.45 at the hit and eases back
  // to 0.
  place(surface, -14, -12, () => draw(surface, bat), { turn: comes ? 0.9 - 0.5 * part : -0.9 * (1 - part) });
  // Both halves meet at -12: the ball comes from 50 - 124 * 0.5 and leaves from there towards 42.
  // Changing one number alone makes it jump sideways at the bat.
  const x = comes ? 50 - 124 * part : -12 + 108 * (part - 0.5);
  const y = comes ? -22 + 34 * part - 10 * Math.abs(Math.sin(part * 9)) : -9 - 88 * (part - 0.5) * (1.08 - part);
  surface.fillStyle = red[2];
  surface.beginPath();
  surface.arc(x, y, 2.6, 0, 2 * Math.PI);
  surface.fill();
};

const cart = still([
  ['#3f3a4a2b', oval(4, 3, 44, 6)],
  [wood[3], 'M-26 -14V-46M26 -14V-46', 2.4],
  [violet[2], 'M-36 -42L-28 -54H28L36 -42Q30 -37 24 -42Q18 -37 12 -42Q6 -37 0 -42Q-6 -37 -12 -42Q-18 -37 -24 -42Q-30 -37 -36 -42Z'],
  [cream[0], 'M-24 -42L-19 -54H-9.5L-12 -42Q-18 -37 -24 -42ZM0 -42V-54H9.5L12 -42Q6 -37 0 -42ZM24 -42L19 -54H28L36 -42Q30 -37 24 -42Z'],
  [blue[2], box(-30, -16, 60, 14, 3)],
  [blue[1], box(-30, -16, 60, 6, 3)],
  [gold[1], [-22, -11, 0, 11, 22].map((x) => `M${x} -8l3 3l-3 3l-3 -3Z`).join('')],
  // The kettle, small glasses of tea, and samosas.
  ['#c9d3d6', 'M-21 -17Q-22 -27 -14 -27T-7 -17Z'],
  ['#8fa1aa', 'M-7 -21L-2 -26M-20 -27Q-14 -34 -8 -27', 1.8],
  [wood[0], `${box(3, -22, 4, 5.6, 1)}${box(9, -22, 4, 5.6, 1)}`],
  [gold[2], 'M16 -17L20 -24L24 -17ZM21 -17L25 -23L29 -17Z'],
  [wood[3], `${oval(-18, 0, 7)}${oval(18, 0, 7)}`],
  [wood[0], `${oval(-18, 0, 3)}${oval(18, 0, 3)}`],
]);
const tea: Draw = (surface, time) => {
  // Painted before the cart, so that the counter hides the lower part of the seller. The customer
  // comes last and stands in front.
  drawPerson(surface, -2, -6, 8, false, time);
  cart(surface);
  surface.strokeStyle = '#ffffff99';
  surface.lineWidth = 2;
  surface.beginPath();
  for (const wisp of [0, 1]) {
    // The two wisps are half a cycle apart, so one is midway when the other starts again at the
    // kettle's spout.
    const rise = (time * 0.5 + wisp / 2) % 1;
    surface.moveTo(-2, -27 - 12 * rise);
    surface.quadraticCurveTo(2 + 3 * Math.sin(3 * time + wisp), -32 - 12 * rise, -1, -36 - 12 * rise);
  }
  surface.stroke();
  // Waves for about 2.6 of every 12.6 on the clock.
  drawPerson(surface, 46, 4, 5, Math.sin(0.5 * time) > 0.8, time);
};

const shorePlace = still([
  ['#3f3a4a2b', oval(4, 4, 52, 7)],
  [wood[3], 'M-52 3Q-44 -17 -14 -18Q18 -19 30 1Q-10 8 -52 3Z'],
  [teal[2], 'M-52 3Q-44 -17 -14 -18Q18 -19 30 1Q14 -8 -12 -8Q-38 -8 -52 3Z'],
  [teal[0], 'M-40 -7Q-28 -15 -12 -15', 2],
  [cream[0], 'M-46 1Q-12 6 24 0', 1.8],
  // Fish dry on a line.
  [wood[3], 'M32 3V-28M58 3V-28M31 -26H59', 2.2],
  ['#9fb9c6', [37, 43, 49, 55].map((x) => `M${x} -25Q${x + 3.4} -18 ${x} -11Q${x - 3.4} -18 ${x} -25ZM${x} -12l3 4h-6Z`).join('')],
]);
/**
 * Without its tail, which fishery draws first in the same local coordinates so that the body
 * covers where it begins.
 */
const cat: readonly Piece[] = [
  [gold[2], 'M-8 0Q-10 -11 0 -12Q9 -12 9 0Z'],
  [gold[1], 'M-8 0Q-10 -11 0 -12Q-2 -6 -2 0Z'],
  [gold[2], 'M4 -10L4 -20L8 -17H12L16 -20V-11Q14 -6 10 -6T4 -10Z'],
  [cream[0], oval(10, -9.4, 2.6, 1.8)],
  [ink, `${oval(7.6, -13, 0.9)}${oval(12.4, -13, 0.9)}`],
];
/** Nobody watches dried fish more closely. */
const fishery: Draw = (surface, time) => {
  shorePlace(surface);
  place(surface, 6, -14, () => {
    surface.strokeStyle = gold[2];
    surface.lineWidth = 2.6;
    surface.beginPath();
    surface.moveTo(-7, -2);
    // Only the tip sways, between -19 and -13; the root stays at the body.
    surface.quadraticCurveTo(-17, -2, -16 + 3 * Math.sin(1.6 * time), -12);
    surface.stroke();
    draw(surface, cat);
  });
};

/**
 * The order counts, since drawGreen picks by index. The offsets 0 and 2 in greenSpots lead to
 * different scenes as long as there are at least three.
 */
const scenes = [laundry, cows, cricket, tea, fishery] as const;
/** Two places on every green, never with the same scene. */
export const greenSpots = [[138, 704, 0], [752, 698, 2]] as const;

/**
 * Any whole number from 0 up will do: 7 leaves 2 after division by 5, the cricket match. A
 * negative one can find no scene and would throw.
 */
export const drawGreen = (surface: Surface, x: number, y: number, scene: number, time: number) => place(surface, x, y, () => scenes[scene % scenes.length]!(surface, time));
