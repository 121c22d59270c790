import { box, draw, oval, place, type Piece, type Surface } from '../../../lib/page/pathArt';
import type { Point } from '../../../lib/page/touch';
import type { HarborDistrict } from '../land/district';
import { brick, cream, gold, hair, ink, leaf, pink, red, skins, stone, teal, violet, wood } from './colours';
import { stamp } from './stamps';

const jib = -82;

/** A hammerhead crane; its crew sits high up and sees everything. */
const crane: readonly Piece[] = [
  ['#3f3a4a30', 'M-14 8L30 14L52 9L12 0Z'],
  [gold[3], 'M-15 8L-8 -70H8L15 8M-12 -16H12M-10 -42H10M-12 -16L10 -42M12 -16L-10 -42M-14 6L12 -16M14 6L-12 -16', 3.4],
  [gold[1], 'M-15 7L-8 -70M13 7L7 -70', 3.6],
  [gold[0], 'M-15.5 6L-9 -68', 1.2],
  [stone[3], `${box(-20, 5, 12, 6, 2)}${box(8, 5, 12, 6, 2)}`],
  // The long arm with its counterweight, painted like a festival gate.
  [gold[3], 'M-64 -79H122M-64 -90L0 -104L122 -86', 2.4],
  [gold[2], [-52, -36, -20, 16, 34, 52, 70, 88, 106].map((x) => `M${x} -79L${x + 8} ${x < 0 ? -92 + (x + 60) * -0.12 : -101 + x * 0.13}L${x + 16} -79`).join(''), 1.6],
  [gold[1], box(-66, -84, 190, 6, 2)],
  [gold[0], 'M-64 -83H122', 1.4],
  [red[1], [-60, -28, 24, 56, 88, 116].map((x) => box(x, -84, 6, 6)).join('')],
  [red[2], box(-66, -80, 22, 15, 3)],
  [red[1], box(-66, -80, 17, 15, 3)],
  [teal[2], box(-12, -79, 25, 21, 4)],
  ['#c4ecef', box(-9, -76, 19, 12, 2)],
  [hair, oval(1, -69.5, 4.6)],
  [skins[3], oval(1, -68.2, 3.7)],
  [gold[1], 'M-4.4 -69.5Q-4 -75 1 -75T6.4 -69.5Z'],
  [ink, `${oval(-0.2, -68, 0.6)}${oval(2.6, -68, 0.6)}`],
  [teal[1], box(-12, -63, 25, 5, 2)],
  [red[1], 'M0 -104V-112L9 -109L0 -106', 1.6],
];
const craneStamp = stamp<number>({ left: -70, top: -116, right: 128, bottom: 17 }, (surface) => draw(surface, crane));
const hook: readonly Piece[] = [
  [red[1], box(-4.5, -5, 9, 7, 2.4)],
  [cream[0], 'M-4 -1.5H4', 1.6],
  ['#56606c', 'M0 2V5Q5 6 4 10Q1 13.5 -3.4 10.5', 2.4],
];

/** The trolley runs along the arm; a lamp blinks while the crane is at work. */
export function drawCrane(surface: Surface, { x, y }: Point, hookX: number, works: boolean, time: number) {
  craneStamp(surface, x, y, 0);
  if (works) {
    surface.fillStyle = time % 0.5 < 0.3 ? '#ffe27acc' : '#ffb13a66';
    surface.beginPath();
    surface.arc(x, y - 108, 9, 0, 2 * Math.PI);
    surface.fill();
  }
  surface.fillStyle = red[2];
  surface.fillRect(x + hookX - 9, y + jib - 3, 18, 7);
}

/** The hook hangs from the trolley on two ropes, and the load swings behind. */
export function drawHook(surface: Surface, { x, y }: Point, hookX: number, hookY: number, swing: number) {
  const reach = hookX + swing * 52;
  surface.strokeStyle = '#5b5560';
  surface.lineWidth = 1.3;
  surface.beginPath();
  for (const side of [-1, 1]) {
    surface.moveTo(x + hookX + 4 * side, y + jib);
    surface.lineTo(x + reach + 2.5 * side, y + hookY - 4);
  }
  surface.stroke();
  place(surface, x + reach, y + hookY, () => draw(surface, hook), { turn: -swing });
}

const railing = (x: number): string => `M${x} 0V74`;
const deck: readonly Piece[] = [
  [wood[3], box(-21, 0, 42, 74)],
  [wood[1], box(-19, 0, 38, 74)],
  [`${wood[0]}66`, box(-19, 0, 8, 74)],
  [`${wood[2]}aa`, Array.from({ length: 11 }, (_, plank) => `M-19 ${6.6 * (plank + 0.5)}H19`).join(''), 1.1],
  [teal[3], `${railing(-20)}${railing(20)}`, 4.2],
  [teal[1], `${railing(-20.8)}${railing(19.2)}`, 2.2],
  [gold[1], [4, 26, 48, 70].flatMap((y) => [oval(-20, y, 2.6), oval(20, y, 2.6)]).join('')],
];
const underside: readonly Piece[] = [
  [wood[3], box(-21, 0, 42, 74)],
  [wood[2], 'M-14 2V72M-5 2V72M5 2V72M14 2V72', 3],
  [wood[1], 'M-19 12H19M-19 34H19M-19 56H19', 3],
];
const deckStamp = stamp<number>({ left: -28, top: -1, right: 28, bottom: 75 }, (surface, below) => draw(surface, below ? underside : deck));

/** One half of the bridge: it grows shorter as it rises, and stands up from its bank. */
function drawLeaf(surface: Surface, x: number, bank: number, reach: number, side: 1 | -1, opening: number) {
  // The southern one must not hide the boat that it lets through.
  const rise = (side > 0 ? 34 : 15) * Math.sin((Math.PI / 2) * opening);
  const tip = bank + side * reach - rise;
  const long = Math.abs(tip - bank);
  const seenFromBelow = side > 0 && tip < bank;
  surface.save();
  surface.translate(x, Math.min(tip, bank));
  surface.scale(1 + 0.06 * opening, long / 74);
  deckStamp(surface, 0, 0, seenFromBelow ? 1 : 0);
  surface.restore();
  surface.strokeStyle = red[1];
  surface.lineWidth = 3.4;
  surface.beginPath();
  surface.moveTo(x - 19, tip);
  surface.lineTo(x + 19, tip);
  surface.stroke();
}

const tower: readonly Piece[] = [
  ['#3f3a4a30', oval(7, 3, 13, 4)],
  [stone[2], box(-8, -18, 16, 22, 2)],
  [stone[0], box(-8, -18, 10, 22, 2)],
  [brick[2], 'M-11 -17L0 -27L11 -17Z'],
  [brick[1], 'M-11 -17L0 -27L2 -17Z'],
  [teal[2], 'M-3 3V-6Q-3 -9 0 -9T3 -6V3Z'],
];
const towerStamp = stamp<number>({ left: -13, top: -29, right: 22, bottom: 8 }, (surface) => draw(surface, tower));

const signal: readonly Piece[] = [
  ['#3f3a4a30', oval(4, 15, 8, 2.4)],
  ['#4b5663', 'M0 14V-2', 3],
  ['#39404c', box(-7, -17, 14, 24, 5)],
  [gold[1], 'M-5 10H5', 2.4],
];

function drawLights(surface: Surface, x: number, y: number, go: boolean) {
  place(surface, x, y, () => {
    draw(surface, signal);
    for (const [isGreen, at] of [[false, -10.5], [true, -0.5]] as const) {
      const lit = isGreen === go;
      surface.fillStyle = lit ? (isGreen ? '#62e08a' : '#ff6a55') : '#59616d';
      surface.beginPath();
      surface.arc(0, at, 4, 0, 2 * Math.PI);
      surface.fill();
      if (!lit) continue;
      surface.globalAlpha = 0.28;
      surface.beginPath();
      surface.arc(0, at, 8.5, 0, 2 * Math.PI);
      surface.fill();
      surface.globalAlpha = 1;
    }
  });
}

export function drawBridge(surface: Surface, { bridge: { x, y, half } }: HarborDistrict, opening: number, light: Point) {
  const reach = (half + 9) * (1 - 0.88 * opening);
  const [north, south] = [y - half - 4, y + half + 4];
  surface.fillStyle = '#0f4a5540';
  surface.fillRect(x - 14, north + 8, 44, reach - 4);
  surface.fillRect(x - 14, south - reach + 4, 44, reach - 8);
  drawLeaf(surface, x, north, reach, 1, opening);
  drawLeaf(surface, x, south, reach, -1, opening);
  for (const side of [-29, 29]) {
    towerStamp(surface, x + side, north, 0);
    towerStamp(surface, x + side, south + 8, 0);
  }
  drawLights(surface, light.x + 10, light.y, opening > 0.7);
}

/** It asks for the bridge without a word. */
export function drawWaitingGlow(surface: Surface, { x, y }: Point, time: number) {
  const pulse = 0.5 + 0.5 * Math.sin(4.4 * time);
  surface.strokeStyle = `rgba(255, 226, 120, ${0.35 + 0.5 * pulse})`;
  surface.lineWidth = 4;
  surface.beginPath();
  surface.ellipse(x, y, 31 + 7 * pulse, 22 + 5 * pulse, 0, 0, 2 * Math.PI);
  surface.stroke();
}

export function drawCrossingSignal(surface: Surface, { x, y }: Point, stop: boolean, pressed: boolean) {
  drawLights(surface, x, y - 12, !stop);
  surface.fillStyle = '#39404c';
  surface.fillRect(x + 4, y - 7, 8, 10);
  surface.fillStyle = pressed ? '#ffd24a' : '#e9eef0';
  surface.beginPath();
  surface.arc(x + 8, y - 2, pressed ? 2.6 : 3.2, 0, 2 * Math.PI);
  surface.fill();
}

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
  place(surface, x, y - 27, () => draw(surface, pumpHandle), { turn: 0.75 * Math.sin(swing * 9) * swing });
  pumpStamp(surface, x, y, 0);
}

/** Three plants that every watering makes taller: marigold, sunflower, hibiscus. */
export function drawPlants(surface: Surface, { x, y }: Point, growth: number, time: number) {
  for (const [index, dx] of [-27, 0, 27].entries()) {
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
      const at = y - 3 - (high - 5) * (pair / (growth + 1));
      surface.ellipse(x + dx - 4.6, at, 4.6, 2.1, 0.5, 0, 2 * Math.PI);
      surface.closePath();
      surface.ellipse(x + dx + 4.6, at - 1.6, 4.6, 2.1, -0.5, 0, 2 * Math.PI);
      surface.closePath();
    }
    surface.fill();
    if (growth < 2) continue;
    const petals = growth === 2 ? 4 : 6;
    surface.fillStyle = [gold[1], gold[0], pink[2]][index]!;
    surface.beginPath();
    for (let petal = 0; petal < 7; petal++) {
      const angle = (petal / 7) * 2 * Math.PI;
      const [px, py] = [top + Math.cos(angle) * petals * 0.85, up + Math.sin(angle) * petals * 0.75];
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
const stallStamp = stamp<number>({ left: -42, top: -16, right: 50, bottom: 18 }, (surface) => draw(surface, stall));
export const drawStall = (surface: Surface, { x, y }: Point) => stallStamp(surface, x, y, 0);
