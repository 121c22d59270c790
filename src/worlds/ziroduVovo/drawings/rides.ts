/*
 * Paints the fairground ride of a district, picking one of five painters by the fair's kind. Fixed
 * shapes are tables of pieces built when the module loads, listed from back to front; the painters
 * place them and add by hand what bends or swings, such as ropes and tails. Everything that
 * changes arrives in the `Ride` record, so nothing is remembered between frames and the same
 * record gives the same picture. Riders, mounts and ducks share one layout: the sine of an angle
 * decides depth, size and which way they face.
 */
import { box, draw, oval, place, type Piece, type Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import type { Point } from '../../../lib/page/touch';
import type { HarborDistrict } from '../land/district';
import { blue, cream, gold, hair, ink, leaf, pink, red, skins, stone, teal, violet, water, wood } from './colours';

/**
 * What a painter gets for one frame. The balloon and the kite read `body`, the other three stay at
 * `fair`.
 */
interface Ride {
  surface: Surface;
  /** Where it stands, and where its body is now. */
  fair: Point;
  /**
   * A point on the map like `fair`, not an offset from it.
   */
  body: Point;
  /**
   * An angle in radians that may grow without limit, since it is used only inside sines and
   * cosines.
   */
  phase: number;
  /**
   * 0 is at rest. It narrows the balloon's shadow by 5 a unit, so it must not pass 4: `ellipse`
   * throws on a negative radius.
   */
  level: number;
  time: number;
}

/**
 * `x` and `y` are close to the middle of the face, and the dress ends 9 below. The hair is larger
 * and sits 1.6 higher than the face painted over it, so it shows as a cap. `skin` must be a valid
 * index, as the `!` only quiets the type check.
 */
const rider = (x: number, y: number, skin: number, dress: string): Piece[] => [
  [dress, `M${x - 5} ${y + 9}Q${x - 4.6} ${y + 3.6} ${x} ${y + 3.6}T${x + 5} ${y + 9}Z`],
  [hair, oval(x, y - 1.2, 5)],
  [skins[skin]!, oval(x, y + 0.4, 4.1)],
  [ink, `${oval(x - 1.6, y + 0.2, 0.7)}${oval(x + 1.6, y + 0.2, 0.7)}M${x - 1.2} ${y + 2}q1.2 1.2 2.4 0Z`],
];

/**
 * The basket follows the rider, so it hides the lower part of the passenger.
 */
const balloon: readonly Piece[] = [
  [red[2], 'M0 -38Q27 -38 27 -13Q26 4 8 15H-8Q-26 4 -27 -13Q-27 -38 0 -38Z'],
  [gold[1], 'M0 -38Q17 -36 17 -13Q16 5 5 15H-5Q-16 5 -17 -13Q-17 -36 0 -38Z'],
  [pink[1], 'M0 -38Q7 -34 7 -13Q7 4 2 15H-2Q-7 4 -7 -13Q-7 -34 0 -38Z'],
  [cream[0], 'M-26.6 -15Q0 -5 26.6 -15L26.8 -9Q0 1 -26.8 -9Z'],
  [teal[2], [-21, -11, 0, 11, 21].map((x) => oval(x, -7.4 - x * x * 0.008, 2.2)).join('')],
  ['#ffffff55', 'M-18 -27Q-13 -34 -6 -35Q-15 -28 -17 -18Z'],
  [wood[3], 'M-7 15L-7 25M7 15L7 25', 1.2],
  ...rider(0, 20, 2, leaf[1]),
  [wood[2], box(-9, 25, 18, 12, 3)],
  [wood[0], 'M-8 28H8M-8 32H8', 1.4],
];
const peg: readonly Piece[] = [[wood[3], box(-2, -5, 4, 7, 1)]];
/**
 * The pieces span -27 to 27 across and -38 to 37 down; the box has to grow with them.
 */
const balloonStamp = stamp<number>({ left: -29, top: -40, right: 29, bottom: 39 }, (surface) => draw(surface, balloon));

function drawBalloon({ surface, fair, body, level }: Ride) {
  surface.fillStyle = '#3f3a4a30';
  surface.beginPath();
  // The shadow slides right and shrinks as the balloon rises: at level 0 it is 8 to the right with
  // radii 20 and 5, at level 1 it is 20 to the right with radii 15 and 4.
  surface.ellipse(fair.x + 8 + 12 * level, fair.y + 2, 20 - 5 * level, 5 - level, 0, 0, 2 * Math.PI);
  surface.fill();
  surface.strokeStyle = wood[2];
  surface.lineWidth = 1.4;
  surface.beginPath();
  surface.moveTo(fair.x + 18, fair.y + 1);
  // The rope sags because its control point lies 16 below the middle height: with the fair at y
  // 100 and the body at y 0 that is 66. It ends just inside the basket's floor, which is painted
  // over it afterwards.
  surface.quadraticCurveTo(fair.x + 15, (fair.y + body.y) / 2 + 16, body.x + 6, body.y + 36);
  surface.stroke();
  place(surface, fair.x + 18, fair.y + 1, () => draw(surface, peg));
  balloonStamp(surface, body.x, body.y, 0);
}

const carouselBase: readonly Piece[] = [
  ['#3f3a4a30', oval(7, 5, 42, 10)],
  [violet[2], oval(0, 3, 38, 10)],
  [pink[0], oval(0, 0, 38, 10)],
  [gold[1], 'M0 0V-40', 5],
];
const carouselRoof: readonly Piece[] = [
  [red[2], 'M-42 -39Q-20 -52 0 -62Q20 -52 42 -39Q35 -33 28 -38Q21 -32 14 -37Q7 -31 0 -36Q-7 -31 -14 -37Q-21 -32 -28 -38Q-35 -33 -42 -39Z'],
  [cream[0], 'M0 -62Q-16 -52 -28 -38Q-21 -32 -14 -37ZM0 -62L0 -36Q7 -31 14 -37ZM0 -62Q20 -52 28 -38Q35 -33 42 -39Q20 -52 0 -62Z'],
  [gold[1], oval(0, -64, 3.4)],
];
/**
 * Paired with `mounts` by index. Another seat needs an entry in both, and the list of seats and
 * the division by 3 in `drawRoundabout` must follow.
 */
const seats = [rider(0, -18, 1, blue[1]), rider(0, -18, 3, gold[1]), rider(0, -18, 4, pink[1])] as const;
/** Elephant, horse and fish. */
const mounts: readonly (readonly Piece[])[] = [
  [['#9aa6b4', 'M-12 0V-8Q-11 -14 -2 -14H5Q12 -15 13 -8Q14 -2 17 -1Q12 3 10 -4V0H6V-4H-6V0Z'], [red[1], box(-6, -14, 10, 7, 2)]],
  [[wood[1], 'M-12 0L-10 -12H5L10 -20L15 -15L11 -8L10 0H7L5 -5H-6L-8 0Z'], [teal[1], box(-5, -13, 9, 6, 2)]],
  [[gold[1], 'M-16 -12L-10 -7Q0 -15 13 -7Q0 2 -10 -5L-16 -1Z'], [gold[2], oval(7, -8, 1.2)]],
];
function drawRoundabout({ surface, fair: { x, y }, phase }: Ride) {
  place(surface, x, y, () => {
    draw(surface, carouselBase);
    const placed = [0, 1, 2].map((seat) => ({ seat, angle: phase + (seat * 2 * Math.PI) / 3 }));
    // A smaller sine is farther back and is painted first. At phase 0 the sines are 0, 0.87 and
    // -0.87, so the order is seat 2, 0, 1.
    placed.sort((one, other) => Math.sin(one.angle) - Math.sin(other.angle));
    for (const { seat, angle } of placed) {
      // The circle is flattened to 28 by 7, and the sine of the doubled angle lifts and lowers a
      // seat twice a turn. In front, at a quarter turn, it stands at y 8 with size 1.02; at the
      // back, at y -6 with size 0.78. The mounts are drawn facing right, so the front half, which
      // moves left as the phase grows, is mirrored.
      place(
        surface,
        28 * Math.cos(angle),
        1 + 7 * Math.sin(angle) - 2 * Math.sin(2 * angle),
        () => {
          surface.strokeStyle = gold[2];
          surface.lineWidth = 1.6;
          surface.beginPath();
          surface.moveTo(0, -4);
          surface.lineTo(0, -38);
          surface.stroke();
          // Before the mount, which then covers the hem of the dress.
          draw(surface, seats[seat]!);
          draw(surface, mounts[seat]!);
        },
        { flip: Math.sin(angle) > 0 ? -1 : 1, size: 0.9 + 0.12 * Math.sin(angle) },
      );
    }
    draw(surface, carouselRoof);
  });
}

const pond: readonly Piece[] = [
  [stone[2], oval(0, 2, 43, 19)],
  [stone[0], oval(0, 0, 43, 19)],
  [water[3], oval(0, 0.6, 38, 15.6)],
  [water[1], oval(0, 3, 36, 12.6)],
  [leaf[1], `${oval(-17, 7, 6, 2.6)}${oval(15, -7, 5, 2)}`],
  [pink[1], `${oval(-17, 5, 2.4, 2)}${oval(15, -8.6, 2, 1.6)}`],
  [pink[0], `${oval(-17, 4, 1.2, 1.6)}${oval(15, -9.6, 1, 1.2)}`],
];
const duck: readonly Piece[] = [
  ['#0f4a5533', oval(0, 1.4, 10, 2.6)],
  [cream[0], 'M-11 -5Q-7 -1 -4 -6Q1 -8 3 -6Q1 -14 6 -14Q11 -14 11 -9Q10 -6 8 -5Q9 2 0 2Q-9 2 -11 -5Z'],
  [cream[2], 'M-6 -3Q0 -6 4 -2Q-1 1 -6 -3Z'],
  [gold[2], 'M10.6 -10.5L15 -9L10.6 -7.8Z'],
  [ink, oval(7.4, -10.6, 0.9)],
];
function drawDucks({ surface, fair: { x, y }, phase, time }: Ride) {
  place(surface, x, y, () => {
    draw(surface, pond);
    // Steps of 2.1 are nearly a third of a turn. The ducks look alike, so sorting bare angles is
    // enough; no seat number has to travel along.
    const placed = [0, 1, 2].map((index) => phase + index * 2.1).sort((one, other) => Math.sin(one) - Math.sin(other));
    for (const angle of placed) {
      const bobs = 0.8 * Math.sin(3 * time + angle);
      place(surface, 25 * Math.cos(angle), 1 + 9 * Math.sin(angle) + bobs, () => draw(surface, duck), { flip: Math.sin(angle) > 0 ? -1 : 1, size: 0.86 + 0.1 * Math.sin(angle) });
    }
  });
}

const chimeFrame: readonly Piece[] = [
  ['#3f3a4a30', oval(6, 2, 38, 5)],
  [wood[3], 'M-32 2L-28 -50M32 2L28 -50', 4],
  [wood[1], 'M-35 -50Q0 -60 35 -50', 5],
  [gold[1], `${oval(-35, -50, 3)}${oval(35, -50, 3)}`],
];
/**
 * Lengths run 32, 28, 24, 20, 16. The origin is the top of the string, so a turn swings the bar
 * from where it hangs.
 */
const bars = [red[1], gold[1], leaf[1], blue[1], violet[1]].map((colour, index): readonly Piece[] => [
  [stone[3], 'M0 0V8', 1.2],
  [colour, box(-3.6, 8, 7.2, 32 - 4 * index, 3)],
  ['#ffffff66', `M-1.8 11V${34 - 4 * index}`, 1.6],
]);
function drawChimes({ surface, fair: { x, y }, phase, level }: Ride) {
  place(surface, x, y, () => {
    draw(surface, chimeFrame);
    // The squared term lowers the outer bars by 1.6 to follow the arched beam. Neighbours swing
    // 0.8 radians apart, so the movement ripples along the row; at level 0 they hang still.
    bars.forEach((bar, index) => place(surface, -22 + 11 * index, -53 + 0.4 * (index - 2) ** 2, () => draw(surface, bar), { turn: 0.32 * level * Math.sin(phase * 2.6 + index * 0.8) }));
  });
}

const kite: readonly Piece[] = [
  [red[1], 'M0 -20L17 0L0 20L-17 0Z'],
  [gold[1], 'M0 -20L17 0L0 0Z M0 20L-17 0L0 0Z'],
  [cream[0], oval(0, 0, 4.6)],
  [wood[3], 'M0 -20V20M-17 0Q0 -9 17 0', 1.2],
];
const flyer = rider(0, -22, 2, teal[1]);
const flyerBody: readonly Piece[] = [['#3f3a4a30', oval(4, 0, 9, 2.6)], [teal[2], 'M-3 -11V-1M3 -11V-1', 4], [teal[1], box(-6, -18, 12, 9, 3)], [skins[2], 'M5 -15L12 -24', 3]];
function drawKite({ surface, fair, body, time }: Ride) {
  place(surface, fair.x, fair.y, () => {
    draw(surface, flyerBody);
    draw(surface, flyer);
  });
  surface.strokeStyle = '#fffaf0cc';
  surface.lineWidth = 1;
  surface.beginPath();
  // Starts where the raised arm in `flyerBody` ends, at 12, -24; move both together.
  surface.moveTo(fair.x + 12, fair.y - 24);
  surface.quadraticCurveTo(fair.x + 10, body.y + 26, body.x, body.y);
  surface.stroke();
  surface.strokeStyle = pink[1];
  surface.lineWidth = 2;
  surface.beginPath();
  surface.moveTo(body.x, body.y + 20);
  // The two control points sway in opposite directions, which bends the tail into an S, and the
  // tip is a radian out of step with them.
  surface.bezierCurveTo(body.x + 9 * Math.sin(3 * time), body.y + 28, body.x - 9 * Math.sin(3 * time), body.y + 34, body.x + 5 * Math.sin(3 * time + 1), body.y + 42);
  surface.stroke();
  place(surface, body.x, body.y, () => draw(surface, kite), { turn: 0.16 * Math.sin(1.3 * time) });
}

/**
 * A new kind of fair needs a key here, or the lookup in `drawRide` no longer passes the type
 * check.
 */
const rides = { balloon: drawBalloon, roundabout: drawRoundabout, ducks: drawDucks, chimes: drawChimes, kite: drawKite } as const;

export const drawRide = (kind: HarborDistrict['fair']['kind'], ride: Ride) => rides[kind](ride);
