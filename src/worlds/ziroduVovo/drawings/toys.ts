/*
 * Draws one of ten toys at a chosen place on the canvas, as it looks for a given setting and
 * moment. A toy function works only from the values it is handed and remembers nothing between
 * frames, so movement comes from the caller passing new values. Fixed parts go through still,
 * moving ones are placed afresh on each call, and the order of painting decides what hides what. A
 * toy is drawn around its own origin, which drawToy moves to where the toy is wanted.
 */
import { clamp } from '../../../lib/clamp';
import { box, draw, oval, place, type Piece, type Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import type { ToyId } from '../rules/toys';
import { blue, brick, cream, gold, hair, ink, pink, red, skins, stone, teal, violet, water, wood } from './colours';
import { drawGull } from './river';

/**
 * One moment of a toy. The setting is a whole step, while at may lie in between, so shapes that
 * glide read at and shapes that switch at once read the setting. How far at runs differs by toy:
 * the chute is drawn for 0 to 1, the loom for 0 to 3.
 */
interface Shown {
  surface: Surface;
  setting: number;
  /** Between two settings while it changes. */
  at: number;
  /** 1 just after a change, then fading. */
  pulse: number;
  time: number;
}

type Draw = (shown: Shown) => void;

/**
 * Wraps unchanging pieces in a stamp with one frame for all toys, 148 wide and 98 high. New
 * artwork has to fit in it; the lock, the widest, reaches from -66 to 64. A still part has no
 * variants, hence the constant key 0.
 */
const still = (pieces: readonly Piece[]) => {
  const image = stamp<number>({ left: -72, top: -52, right: 76, bottom: 46 }, (surface) => draw(surface, pieces));
  return (surface: Surface) => image(surface, 0, 0, 0);
};
const mix = (from: number, to: number, part: number) => from + (to - from) * part;

const fish: readonly Piece[] = [
  [gold[2], 'M8 0L15 -5V5Z'],
  [gold[1], 'M-10 0Q-1 -8 9 0Q-1 8 -10 0Z'],
  [red[1], 'M-1 -4Q2 -9 5 -3Z'],
  [ink, oval(-5.6, -1, 1.1)],
];
const reelBase = still([
  ['#3f3a4a30', oval(12, 9, 18, 4.4)],
  [wood[3], box(5, -6, 8, 16, 2)],
  [wood[1], box(5, -6, 5, 16, 2)],
  [wood[2], 'M9 -4L-13 -40', 3],
  [wood[0], 'M8.4 -5L-13 -40', 1.2],
]);
const spool: readonly Piece[] = [[red[2], oval(0, 0, 8.5)], [red[1], oval(-0.8, -0.8, 7)], [cream[0], 'M-5 0H5M0 -5V5', 2], [gold[1], oval(0, -9, 2.6)]];
const reel: Draw = ({ surface, at, pulse, time }) => {
  const y = mix(-9, -22, at) + (at > 0.5 ? Math.sin(5 * time) * pulse * 2 : 0);
  surface.strokeStyle = '#fffaf0dd';
  surface.lineWidth = 1;
  surface.beginPath();
  surface.moveTo(-13, -40);
  surface.lineTo(-19, y - 6);
  surface.stroke();
  // The fish is paler while it is low. The alpha sits on the shared surface, so it has to go back
  // to 1 below, or the ripple and the rod would be faint too.
  surface.globalAlpha = mix(0.75, 1, at);
  place(surface, -19, y, () => draw(surface, fish), { turn: at * (1.35 + 0.2 * Math.sin(9 * time) * (0.3 + pulse)) });
  surface.globalAlpha = 1;
  if (at < 0.5) {
    surface.strokeStyle = '#f3fff2bb';
    surface.lineWidth = 1.4;
    surface.beginPath();
    surface.ellipse(-19, -11, 9 + 1.6 * Math.sin(3 * time), 3, 0, 0, 2 * Math.PI);
    surface.stroke();
  }
  reelBase(surface);
  place(surface, 9, 1, () => draw(surface, spool), { turn: at * 7 });
};

const rescueBase = still([
  ['#0f4a5544', oval(21, 13, 15, 4)],
  [wood[3], `${box(12, -8, 6, 20, 2)}${box(25, -8, 6, 20, 2)}`],
  [wood[1], box(9, -9, 25, 10, 2)],
  [wood[0], box(9, -9, 25, 4, 2)],
  [red[1], box(19, -27, 5, 19, 2)],
  [cream[0], 'M19 -21H24M19 -14H24', 2.4],
]);
const swimmer: readonly Piece[] = [
  ['#0f4a5544', oval(1, 5, 14, 4)],
  [skins[3], 'M-6 -3L-12 -12M6 -3L12 -11', 3],
  [red[1], oval(0, 1, 12, 6.4)],
  [cream[0], 'M-11 -2Q-8 -5 -4.5 -5L-3 0Q-7 1 -9 4ZM11 -2Q8 -5 4.5 -5L3 0Q7 1 9 4Z'],
  [water[3], oval(0, -0.4, 5.4, 2.4)],
  [hair, oval(0, -10, 6)],
  [skins[3], oval(0, -8.6, 5)],
  [ink, `${oval(-1.9, -8.8, 0.8)}${oval(1.9, -8.8, 0.8)}`],
  ['#ffffff', 'M-2 -6.4Q0 -4 2 -6.4Z'],
];
const rescue: Draw = ({ surface, at, time }) => {
  const x = mix(-21, 2, at);
  const y = mix(-2, 6, at) + Math.sin(2.2 * time);
  surface.strokeStyle = cream[1];
  surface.lineWidth = 1.8;
  surface.beginPath();
  surface.moveTo(21, -20);
  // The control point drops or lifts with at. At 0 the rope runs from -20 to about -2 with its
  // control at 4, so it sags; at 1 the control is at -6, near the straight line, and the rope
  // looks taut.
  surface.quadraticCurveTo((x + 21) / 2, mix(4, -6, at), x + 10, y);
  surface.stroke();
  rescueBase(surface);
  place(surface, x, y, () => draw(surface, swimmer), { turn: 0.06 * Math.sin(2.6 * time) });
};

const lockBase = still([
  ['#0f4a5555', box(-62, -32, 102, 54, 6)],
  [stone[3], box(-66, -38, 102, 56, 5)],
  [stone[1], box(-66, -38, 102, 52, 5)],
  [stone[0], box(-66, -38, 102, 7, 3)],
  ['#2a5560', box(-56, -31, 82, 40, 3)],
  [`${stone[2]}99`, 'M-62 -24h4M-62 -13h4M-62 -2h4M28 -24h5M28 -13h5M28 -2h5M-62 8h4', 1.4],
]);
const lockFront = still([
  // Three marks on the gate: low, middle and high water.
  [wood[3], box(20, -34, 8, 46, 2)],
  [wood[1], box(20, -34, 5, 46, 2)],
  [cream[0], 'M16 0H20M16 -10H20M16 -20H20', 2.4],
  ['#0f4a5555', oval(47, 18, 17, 5)],
  [stone[3], box(36, -14, 18, 33, 3)],
  [stone[1], box(36, -14, 13, 33, 3)],
  [teal[2], 'M24 -25H45', 4.6],
]);
const wheel: readonly Piece[] = [
  [gold[3], oval(0, 1.6, 17)],
  [gold[1], oval(0, 0, 17)],
  ['#7b5a4a', oval(0, 0, 11.6)],
  [gold[1], 'M-14 0H14M0 -14V14', 4.6],
  [gold[0], 'M-12 -10Q-6 -16 3 -15.5', 2.4],
  [red[1], oval(0, 0, 4.4)],
  [gold[0], `${oval(0, -16.4, 3)}${oval(0, 16.4, 3)}${oval(16.4, 0, 3)}${oval(-16.4, 0, 3)}`],
];
const paperBoat: readonly Piece[] = [
  [wood[2], 'M0 0V-19', 1.8],
  [cream[0], 'M1.5 -18L14 -4H1.5Z'],
  [red[1], 'M-1.5 -16L-10 -4H-1.5Z'],
  [red[2], 'M-17 -3H18Q15 6 9 7H-9Q-15 6 -17 -3Z'],
  [red[1], 'M-17 -3H18L17 0H-16Z'],
  [cream[0], 'M-14 2.4H14.6', 1.6],
];
const lock: Draw = ({ surface, at, time }) => {
  lockBase(surface);
  // One step of at is 10 units of water, and up is negative. For 0, 1 and 2 the level is 0, -10
  // and -20, the heights of the three marks on the gate; change one and the other must follow.
  const level = -10 * at;
  const swell = 1.1 * Math.sin(2.2 * time);
  surface.fillStyle = water[2];
  surface.beginPath();
  surface.moveTo(-56, level + swell);
  // Two curves meet at -15 and bend opposite ways, so the surface rolls around the level. The
  // sides at -56 and 26 and the floor at 9 are the inner walls drawn in lockBase.
  surface.quadraticCurveTo(-35, level - 2.2 * swell, -15, level);
  surface.quadraticCurveTo(5, level + 2.2 * swell, 26, level - swell);
  surface.lineTo(26, 9);
  surface.lineTo(-56, 9);
  surface.fill();
  surface.fillStyle = water[0];
  surface.fillRect(-56, level - 0.6, 82, 2.4);
  place(surface, -18, level - 1 + swell * 0.7, () => draw(surface, paperBoat), { turn: 0.04 * Math.sin(1.8 * time) });
  lockFront(surface);
  place(surface, 45, -25, () => draw(surface, wheel), { turn: at * 2.1 });
};

const prismBase = still([
  ['#3f3a4a30', oval(6, 13, 19, 4)],
  [stone[3], 'M-4 12L-2 3H2L4 12Z'],
  [stone[1], box(-10, 10, 20, 4, 2)],
]);
const glass: readonly Piece[] = [
  ['#bfe8efdd', 'M0 -21L15 4H-15Z'],
  ['#ecfbffcc', 'M0 -21L-15 4H-6Z'],
  ['#7fb9cbcc', 'M0 -21L15 4H8Z'],
  ['#ffffff', 'M-12 2L-1 -16', 1.4],
];
const prism: Draw = ({ surface, at, pulse }) => {
  prismBase(surface);
  surface.lineCap = 'round';
  surface.strokeStyle = '#fffbe0';
  surface.lineWidth = 2.6;
  surface.beginPath();
  surface.moveTo(-29, -16);
  surface.lineTo(-5, -7);
  surface.stroke();
  for (const [beam, colour] of [red[1], gold[1], blue[1]].entries()) {
    // With y pointing down, a larger angle aims lower. At 0 the beams leave at -0.5, -0.24 and
    // 0.02; at 1 they leave at -0.08, 0.18 and 0.44, so the whole fan swings down while its spread
    // stays the same.
    const angle = -0.5 + 0.42 * at + 0.26 * beam;
    surface.strokeStyle = colour;
    surface.lineWidth = 3.4 + 1.6 * pulse;
    surface.beginPath();
    surface.moveTo(4, -7);
    surface.lineTo(4 + 30 * Math.cos(angle), -7 + 30 * Math.sin(angle));
    surface.stroke();
  }
  place(surface, 0, -1, () => draw(surface, glass), { turn: -0.22 + 0.22 * at });
};

const lookoutBase = still([
  ['#3f3a4a30', oval(6, 14, 18, 4)],
  [wood[3], 'M0 0L-10 13M0 0L10 13M0 0V14', 3.2],
]);
const tube: readonly Piece[] = [
  [gold[3], box(-20, -6, 17, 10, 3)],
  [gold[1], box(-20, -6, 17, 7, 3)],
  [teal[2], box(-5, -9, 18, 16, 3)],
  [teal[1], box(-5, -9, 18, 8, 3)],
  [gold[1], box(-6, -10, 3.6, 18, 1)],
];
/** What the child sees out there. */
const sights: readonly (readonly Piece[])[] = [
  [[water[1], 'M-10 3H10Q7 10 0 10T-10 3Z'], [red[1], 'M-7 1H8L5 5H-5Z'], [cream[0], 'M0 0V-7L6 0Z']],
  [['#ffffff', 'M-8 -2Q-4 -6 0 -1Q4 -6 8 -2Q4 -2 0 3Q-4 -2 -8 -2Z'], [gold[1], oval(0, 2.4, 1.4)]],
  [[red[1], 'M-3 8L-2 -4H2L3 8Z'], [cream[0], 'M-2.6 3H2.6V0H-2.4Z'], [gold[0], 'M2 -5L9 -8V-2ZM-2 -5H2V-8H-2Z']],
  [[water[1], 'M-10 3H10Q7 10 0 10T-10 3Z'], [gold[1], 'M-6 0Q0 -5 5 0L8 -3V3L5 0Q0 5 -6 0Z'], [ink, oval(-3, -0.4, 0.8)]],
];
const lookout: Draw = ({ surface, setting, at, pulse }) => {
  lookoutBase(surface);
  place(surface, 0, -3, () => draw(surface, tube), { turn: -0.42 + 0.14 * at });
  place(surface, 19, -20, () => {
    surface.fillStyle = gold[2];
    surface.beginPath();
    surface.arc(0, 0, 13, 0, 2 * Math.PI);
    surface.fill();
    surface.fillStyle = blue[0];
    surface.beginPath();
    surface.arc(0, 0, 10.6, 0, 2 * Math.PI);
    surface.fill();
    // The setting must be 0 to 3. The exclamation mark only quiets the type checker, so a fifth
    // setting needs a fifth sight.
    draw(surface, sights[setting]!);
  }, { size: 1 + 0.14 * pulse });
};

const feederBase = still([
  ['#3f3a4a30', oval(6, 13, 16, 4)],
  [wood[2], 'M0 13V-12', 3.6],
  [wood[3], box(-20, -14, 40, 4, 2)],
  [wood[1], box(-20, -16, 40, 4, 2)],
  [gold[1], [-7, -4, -1, 2, 5, 8].map((x) => oval(x, -17, 1.5)).join('')],
  [wood[2], 'M-15 -16V-30M15 -16V-30', 1.8],
  [brick[2], 'M-21 -28L0 -40L21 -28Z'],
  [brick[1], 'M-21 -28L0 -40L4 -28Z'],
]);
const feeder: Draw = ({ surface, at, time }) => {
  feederBase(surface);
  for (const bird of [0, 1]) {
    // Here at counts birds at the table. With 1.5 the first has near 1 and sits, while the second
    // has near 0.5 and is halfway in, at 34.5 across and -36.5 down. One value thus brings them in
    // one after the other.
    const near = clamp(at - bird, 0, 1);
    if (near < 0.03) continue;
    const side = bird ? 1 : -1;
    const pecks = near > 0.95 ? Math.max(0, Math.sin(2.3 * time + 2 * bird)) * 2.4 : 0;
    drawGull(surface, side * mix(58, 11, near), mix(-56, -17, near) + pecks, -side, near < 0.95, time);
  }
};

const stampBase = still([
  ['#3f3a4a30', oval(6, 13, 32, 5)],
  [wood[3], box(-29, -2, 58, 15, 4)],
  [wood[1], box(-29, -4, 58, 14, 4)],
  ['#f5dca2', box(-25, -1, 50, 9, 2.6)],
  [stone[3], 'M-25 -3V-33H25V-3', 3],
  [stone[2], 'M-25 -33H25', 4.6],
]);
const star = 'M0 -4.6L1.5 -1.5L4.8 -1.2L2.3 1L3.1 4.2L0 2.5L-3.1 4.2L-2.3 1L-4.8 -1.2L-1.5 -1.5Z';
const printed: readonly Piece[] = [['#c08f4a', star]];
const head: readonly Piece[] = [[stone[3], 'M0 -16V-6', 3.4], [red[2], box(-8, -7, 16, 9, 2)], [red[1], box(-8, -7, 11, 9, 2)], [gold[1], oval(0, -2.6, 2)]];
/** It comes down fast, leaves its star, and moves on to the next place. */
const press: Draw = ({ surface, setting, pulse }) => {
  stampBase(surface);
  const part = 1 - pulse;
  // The newest star is held back until part 0.2, when the head is almost at its lowest, so it
  // seems to come from the press. At setting 0 the count is first -1, then 0, and the loop prints
  // nothing.
  const stars = part < 0.2 ? setting - 1 : setting;
  for (let mark = 0; mark < stars; mark++) place(surface, -16 + 16 * mark, 3.6, () => draw(surface, printed), { size: 0.9 });
  const moved = clamp((part - 0.4) / 0.4, 0, 1);
  // The head slides between part 0.4 and 0.8. Setting 1 takes it from place 0 to 1, setting 3
  // leaves it at 2, the last place, and setting 0 brings it back from 2 to 0.
  const over = mix(setting ? setting - 1 : 2, Math.min(2, setting), moved);
  // The square root puts the lowest point at part 0.25, where the sine is 1 and the head is at -5,
  // so the way back up takes three times as long.
  place(surface, -16 + 16 * over, -16 + 11 * Math.sin(Math.PI * Math.sqrt(part)), () => draw(surface, head));
};

const chuteBase = still([
  ['#3f3a4a30', 'M-20 15H24L34 20H-12Z'],
  [wood[3], 'M-19 -26V14M-11 -26V14', 3],
  [wood[1], box(-27, -31, 22, 6, 2)],
  [blue[3], 'M-8 -28Q4 -22 8 -4Q11 8 27 9V15Q5 15 1 0Q-2 -16 -12 -22Z'],
  [blue[1], 'M-8 -28Q4 -22 8 -4Q11 8 27 9V11Q8 11 4 -2Q0 -18 -10 -24Z'],
]);
const parcel: readonly Piece[] = [[wood[2], box(-7, -12, 15, 12, 1.6)], [wood[0], box(-7, -12, 11, 12, 1.6)], [red[1], 'M0 -12V0M-7 -6H8', 1.8], [red[1], 'M0 -12Q-6 -17 -4 -12M0 -12Q6 -17 4 -12', 1.4]];
const chute: Draw = ({ surface, at }) => {
  chuteBase(surface);
  // Two straight legs joined at (4, -8), which both formulas give at 0.5, so the parcel does not
  // jump. At 0.25 it is at (-5.5, -19).
  const x = at < 0.5 ? mix(-15, 4, 2 * at) : mix(4, 20, 2 * at - 1);
  const y = at < 0.5 ? mix(-30, -8, 2 * at) : mix(-8, 10, 2 * at - 1);
  place(surface, x, y, () => draw(surface, parcel), { turn: 1.1 * Math.sin(Math.PI * clamp(at, 0, 1)) });
};

const loomBase = still([
  ['#3f3a4a30', oval(6, 14, 32, 4)],
  [wood[3], 'M-27 14V-31M27 14V-31', 4],
  [wood[1], 'M-28 14V-31M26 14V-31', 1.8],
  [wood[2], 'M-29 -29H29M-29 9H29', 4.6],
  [cream[1], Array.from({ length: 12 }, (_, thread) => `M${-22 + 4 * thread} -27V7`).join(''), 1],
]);
const bands = ([[pink[2], gold[0]], [teal[2], cream[0]], [gold[1], red[2]]] as const).map(([colour, trim], band): readonly Piece[] => [
  [colour, box(-23, -1 - 9 * band, 46, 8.4, 1)],
  [trim, [-18, -9, 0, 9, 18].map((x) => `M${x - 3} ${3.2 - 9 * band}l3 -2.6l3 2.6l-3 2.6Z`).join('')],
]);
const shuttle: readonly Piece[] = [[wood[3], 'M-10 0Q0 -6 10 0Q0 6 -10 0Z'], [red[1], oval(0, 0, 3.4, 1.9)]];
const loom: Draw = ({ surface, at }) => {
  loomBase(surface);
  // Here at counts woven bands. Rounding up shows a band while it is still growing, and the 0.02
  // keeps a value such as 1.01 from opening the next one. The limit of 3 is the length of bands.
  const woven = Math.min(3, Math.ceil(at - 0.02));
  for (let band = 0; band < woven; band++) {
    const part = clamp(at - band, 0, 1);
    // A clip can only shrink, so each band needs its own save and restore; otherwise the next
    // would show just where both clips overlap.
    surface.save();
    surface.beginPath();
    // Odd bands are uncovered from the right. At 1.5 the second band has part 0.5 and shows from 0
    // to 23, and its open edge at 0 is where the shuttle is.
    if (band % 2) surface.rect(23 - 46 * part, -30, 46 * part, 40);
    else surface.rect(-23, -30, 46 * part, 40);
    surface.clip();
    draw(surface, bands[band]!);
    surface.restore();
  }
  // Over two bands the shuttle goes across and back: turn 0.5 and 1.5 both put it at 0. Its height
  // stops at 2.4 bands, so it ends on the third instead of climbing above it.
  const turn = at % 2;
  place(surface, -26 + 52 * (turn > 1 ? 2 - turn : turn), 3 - 9 * Math.min(2.4, at), () => draw(surface, shuttle));
};

const organBase = still([
  ['#3f3a4a30', oval(7, 14, 30, 5)],
  [violet[3], box(-26, 2, 52, 12, 4)],
  [violet[2], box(-26, 0, 52, 11, 4)],
  [gold[1], [-16, 0, 16].map((x) => oval(x, 6, 2.6)).join('')],
  ['#d8f4f6cc', `${box(-21, -22, 10, 24, 4)}${box(-5, -30, 10, 32, 4)}${box(11, -17, 10, 19, 4)}`],
  [water[1], `${box(-19.5, -10, 7, 11, 2)}${box(-3.5, -14, 7, 15, 2)}${box(12.5, -8, 7, 9, 2)}`],
  ['#ffffff', 'M-19 -19V-6M-3 -27V-6M13 -14V-6', 1.4],
  [violet[1], `${oval(-16, -22, 6, 2.4)}${oval(0, -30, 6, 2.4)}${oval(16, -17, 6, 2.4)}`],
]);
const organ: Draw = ({ surface, setting, pulse, time }) => {
  organBase(surface);
  if (!setting) return;
  const [x, top] = ([[-16, -22], [0, -30], [16, -17]] as const)[setting - 1]!;
  surface.strokeStyle = '#ffffffdd';
  surface.fillStyle = '#bfeaf299';
  surface.lineWidth = 1.2;
  surface.beginPath();
  // The loop includes the setting itself, so setting 1 blows two bubbles. Once the pulse is gone
  // their rise is 13.95 and 18, and they stay up there, swaying with time.
  for (let bubble = 0; bubble <= setting; bubble++) {
    const rise = 18 * (1 - pulse) * (0.55 + (0.45 * (bubble + 1)) / (setting + 1));
    const bx = x + 4 * Math.sin(bubble * 2.4 + 2 * time);
    const by = top - 4 - rise - 2.4 * bubble;
    surface.moveTo(bx + 3.6, by);
    surface.arc(bx, by, 3.6 - 0.4 * bubble, 0, 2 * Math.PI);
  }
  surface.fill();
  surface.stroke();
};

const toys: Record<ToyId, Draw> = { reel, rescue, lock, prism, lookout, feeder, stamp: press, chute, loom, organ };

export const drawToy = (id: ToyId, x: number, y: number, shown: Shown) => place(shown.surface, x, y, () => toys[id](shown));
