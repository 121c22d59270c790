/*
 * Draws the things on the quay that people use: a mailbox, a water pump, a bed of three plants and
 * a market stall. Bodies that do not change are stamps, and since each of those has just one
 * picture, its key is a constant 0. The flag, the pump's handle and the plants depend on the state
 * passed in and are drawn afresh on every call. Nothing is remembered between calls.
 */
import { box, draw, oval, place, type Piece, type Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import type { Point } from '../../../lib/page/touch';
import { brick, cream, gold, ink, leaf, pink, red, stone, teal, violet, wood } from './colours';

/**
 * The origin lies in the body, not at its foot: the box reaches from -20 down to 14, where the
 * shadow is.
 */
const mailbox: readonly Piece[] = [
  ['#3f3a4a30', oval(6, 14, 15, 4)],
  [red[3], box(-10, 8, 20, 6, 2)],
  [red[2], box(-9, -12, 18, 23, 3)],
  [red[1], box(-9, -12, 12, 23, 3)],
  [red[2], 'M-12 -11Q-11 -20 0 -20T12 -11Z'],
  [red[1], 'M-12 -11Q-11 -20 0 -20Q-3 -16 -2 -11Z'],
  [ink, box(-6, -7, 12, 3, 1.4)],
  [cream[0], box(-5, -1, 10, 8, 1.4)],
  [red[1], 'M-4 0L0 3.4L4 0', 1.1],
];
const flag: readonly Piece[] = [[gold[2], 'M0 0V-14', 2], [gold[1], 'M-1 -15H9V-8H-1Z']];
const mailboxStamp = stamp<number>({ left: -14, top: -22, right: 23, bottom: 19 }, (surface) => draw(surface, mailbox));
export function drawMailbox(surface: Surface, x: number, y: number, up: boolean) {
  mailboxStamp(surface, x, y, 0);
  // The flag's own origin is the foot of its pole, so it turns about that point. 1.9 radians are
  // about 109 degrees, which lets the lowered pole dip a little below its pivot.
  place(surface, x + 10, y - 3, () => draw(surface, flag), { turn: up ? 0 : 1.9 });
}

const pumpBody: readonly Piece[] = [
  ['#3f3a4a30', oval(6, 4, 21, 5)],
  [stone[1], oval(2, 3, 20, 6)],
  [stone[0], oval(2, 1.6, 18, 5)],
  [teal[3], box(-4.5, -25, 9, 27, 2)],
  [teal[2], box(-4.5, -25, 6, 27, 2)],
  [teal[2], 'M3 -19H11Q14 -19 14 -15', 4.4],
  [teal[1], box(-7, -32, 14, 8, 3)],
  // A pot of beaten brass waits under the spout.
  [gold[2], 'M8 -1Q7 -8 11 -9H17Q21 -8 20 -1Q14 3 8 -1Z'],
  [gold[0], 'M10 -2Q9 -7 12 -8', 1.6],
  [gold[1], 'M10 -10H18', 2.2],
];
const pumpHandle: readonly Piece[] = [[teal[3], 'M2 0Q-12 -6 -22 2', 3.4], [red[1], 'M-19 -0.5L-24 4', 4.4]];
const pumpStamp = stamp<number>({ left: -20, top: -34, right: 29, bottom: 10 }, (surface) => draw(surface, pumpBody));
export function drawPump(surface: Surface, { x, y }: Point, swing: number) {
  // `swing` sets both the angle's size and its phase, so as it falls to 0 the strokes fade out and
  // the handle comes to rest: 1 gives about 0.31 radians, 0.5 about -0.37. The handle comes before
  // the body, whose head then covers the pivot.
  place(surface, x, y - 27, () => draw(surface, pumpHandle), { turn: 0.75 * Math.sin(swing * 9) * swing });
  pumpStamp(surface, x, y, 0);
}

/** Three plants that every watering makes taller: marigold, sunflower, hibiscus. */
export function drawPlants(surface: Surface, { x, y }: Point, growth: number, time: number) {
  for (const [index, dx] of [-27, 0, 27].entries()) {
    // Growth 3 gives heights of 23, 25 and 27. Only the tip sways, each with its own phase, while
    // the foot stays put.
    const high = 7 + 6 * growth + (index === 0 ? -2 : index === 2 ? 2 : 0);
    const top = x + dx + 1.4 * Math.sin(1.6 * time + index);
    const up = y - high;
    surface.strokeStyle = leaf[2];
    surface.lineWidth = 2.4;
    surface.lineCap = 'round';
    surface.beginPath();
    surface.moveTo(x + dx, y);
    surface.quadraticCurveTo(x + dx, y - high / 2, top, up);
    surface.stroke();
    surface.fillStyle = leaf[1];
    surface.beginPath();
    for (let pair = 0; pair <= growth; pair++) {
      // Spreads one more pair than `growth` over the stem. For the middle plant at growth 2 they
      // sit about 3, 7.7 and 12.3 above the soil, so the leaves stay below the tip at 19.
      const at = y - 3 - (high - 5) * (pair / (growth + 1));
      surface.ellipse(x + dx - 4.6, at, 4.6, 2.1, 0.5, 0, 2 * Math.PI);
      // Ends the leaf's outline. Without it the leaves would hang together in one path, and the
      // fill would also cover the area between their starting points.
      surface.closePath();
      surface.ellipse(x + dx + 4.6, at - 1.6, 4.6, 2.1, -0.5, 0, 2 * Math.PI);
      surface.closePath();
    }
    surface.fill();
    // Below growth 2 there are only leaves; the flower is skipped and the next plant follows.
    if (growth < 2) continue;
    // Not a number of petals but the measure for the flower's size; there are always seven, set in
    // a slightly flattened ring.
    const petals = growth === 2 ? 4 : 6;
    surface.fillStyle = [gold[1], gold[0], pink[2]][index]!;
    surface.beginPath();
    for (let petal = 0; petal < 7; petal++) {
      const angle = (petal / 7) * 2 * Math.PI;
      const [px, py] = [top + Math.cos(angle) * petals * 0.85, up + Math.sin(angle) * petals * 0.75];
      // Starts at the point where the circle begins, so no line joins one petal to the next.
      surface.moveTo(px + petals * 0.55, py);
      surface.arc(px, py, petals * 0.55, 0, 2 * Math.PI);
    }
    surface.fill();
    surface.fillStyle = [brick[1], wood[2], gold[0]][index]!;
    surface.beginPath();
    surface.arc(top, up, petals * 0.55, 0, 2 * Math.PI);
    surface.fill();
  }
}

/** A table of the morning's market: a tray for fruit between flowers and fish. */
const stall: readonly Piece[] = [
  ['#3f3a4a30', 'M-34 10H38L48 16H-24Z'],
  [wood[3], 'M-30 4V13M30 4V13', 3.4],
  [wood[2], box(-37, -2, 74, 10, 3)],
  [teal[1], 'M-37 1H37V7Q31 12 24.7 7Q18 12 12.3 7Q6 12 0 7Q-6 12 -12.3 7Q-18 12 -24.7 7Q-31 12 -37 7Z'],
  [teal[2], [-30.8, -6.2, 18.5].map((x) => `M${x} 1h12.3V7q-6.2 5 -12.3 0Z`).join('')],
  [wood[0], box(-37, -12, 74, 14, 3)],
  [wood[1], box(-26, -11, 52, 11, 3)],
  [wood[2], 'M-25 -0.5H25', 1.4],
  // Marigolds and roses on the left, silver fish on ice to the right.
  [wood[2], 'M-38 -4Q-38 -9 -32 -9T-26 -4Z'],
  [gold[1], `${oval(-35, -9, 2.5)}${oval(-30, -9.5, 2.5)}${oval(-32.6, -12, 2.5)}`],
  [pink[2], `${oval(-37, -7, 1.8)}${oval(-28, -7.4, 1.8)}`],
  ['#e8f7fa', 'M26 -3L28 -10H38L39 -3Z'],
  ['#8fb2c4', 'M27.5 -7Q31 -10 35 -7L37.5 -9V-5L35 -7Q31 -4 27.5 -7Z'],
  [violet[2], oval(29.4, -7.4, 0.6)],
];
/**
 * The tray in the middle is left empty, so fruit has to be drawn after the stall. The bounds take
 * in the shadow, which reaches 48 to the right and 16 down.
 */
const stallStamp = stamp<number>({ left: -42, top: -16, right: 50, bottom: 18 }, (surface) => draw(surface, stall));
export const drawStall = (surface: Surface, { x, y }: Point) => stallStamp(surface, x, y, 0);
