/*
 * Draws the bascule bridge with its towers and lights, the glow for a waiting boat, and the signal
 * at a crossing. Deck, underside and towers are fixed art kept as stamps, while the leaves are
 * stretched to fit the opening, from 0 for shut to 1 for fully open. The bridge goes shadows
 * first, then leaves, towers and lights, so that later parts cover earlier ones. Both signals
 * share `drawLights`.
 */
import { box, draw, oval, place, type Piece, type Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import type { Point } from '../../../lib/page/touch';
import type { HarborDistrict } from '../land/district';
import { brick, gold, red, stone, teal, wood } from './colours';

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
/**
 * The number picks the picture: 0 is the deck from above, anything else its underside. The bounds
 * leave room for the railings and their knobs.
 */
const deckStamp = stamp<number>({ left: -28, top: -1, right: 28, bottom: 75 }, (surface, below) => draw(surface, below ? underside : deck));

/** One half of the bridge: it grows shorter as it rises, and stands up from its bank. */
function drawLeaf(surface: Surface, x: number, bank: number, reach: number, side: 1 | -1, opening: number) {
  // The southern one must not hide the boat that it lets through.
  const rise = (side > 0 ? 34 : 15) * Math.sin((Math.PI / 2) * opening);
  // The tip moves up the screen by `rise` on both sides. With a reach of 4.68 at full opening, the
  // northern tip ends at bank + 4.68 - 34, above its own bank, so the underside shows; the
  // southern one ends 19.68 above its bank and keeps its deck side.
  const tip = bank + side * reach - rise;
  const long = Math.abs(tip - bank);
  const seenFromBelow = side > 0 && tip < bank;
  surface.save();
  // The stamp is 74 long and starts at its upper end, so it is placed at whichever of tip and bank
  // is higher and then scaled to the leaf's length.
  surface.translate(x, Math.min(tip, bank));
  surface.scale(1 + 0.06 * opening, long / 74);
  deckStamp(surface, 0, 0, seenFromBelow ? 1 : 0);
  surface.restore();
  // Drawn after `restore`, as the squeezed scale would also thin this red edge.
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

/**
 * Red sits above green and exactly one is lit. The lit one gets a pale halo, after which the alpha
 * goes back to 1 for whatever is drawn next.
 */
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
  // With `half` 30, a shut leaf reaches 39 from a bank 34 off the middle, so the two overlap by 10
  // and leave no gap. Fully open, 12 % of the reach is left, 4.68.
  const reach = (half + 9) * (1 - 0.88 * opening);
  const [north, south] = [y - half - 4, y + half + 4];
  // One shape: where both shadows meet it is no darker.
  surface.fillStyle = '#0f4a5540';
  surface.beginPath();
  surface.rect(x - 14, north + 8, 44, reach - 4);
  surface.rect(x - 14, south - reach + 4, 44, reach - 8);
  surface.fill();
  drawLeaf(surface, x, north, reach, 1, opening);
  drawLeaf(surface, x, south, reach, -1, opening);
  for (const side of [-29, 29]) {
    towerStamp(surface, x + side, north, 0);
    towerStamp(surface, x + side, south + 8, 0);
  }
  // The light turns green for boats only past 0.7, when the leaves are well up.
  drawLights(surface, light.x + 10, light.y, opening > 0.7);
}

/** It asks for the bridge without a word. */
export function drawWaitingGlow(surface: Surface, { x, y }: Point, time: number) {
  // The pulse runs from 0 to 1, which takes the alpha from 0.35 to 0.85 and the ring from 31 by 22
  // to 38 by 27.
  const pulse = 0.5 + 0.5 * Math.sin(4.4 * time);
  surface.strokeStyle = `rgba(255, 226, 120, ${0.35 + 0.5 * pulse})`;
  surface.lineWidth = 4;
  surface.beginPath();
  surface.ellipse(x, y, 31 + 7 * pulse, 22 + 5 * pulse, 0, 0, 2 * Math.PI);
  surface.stroke();
}

/**
 * `stop` lights the red lamp. A pressed button turns yellow and shrinks from 3.2 to 2.6, as if
 * pushed in.
 */
export function drawCrossingSignal(surface: Surface, { x, y }: Point, stop: boolean, pressed: boolean) {
  drawLights(surface, x, y - 12, !stop);
  surface.fillStyle = '#39404c';
  surface.fillRect(x + 4, y - 7, 8, 10);
  surface.fillStyle = pressed ? '#ffd24a' : '#e9eef0';
  surface.beginPath();
  surface.arc(x + 8, y - 2, pressed ? 2.6 : 3.2, 0, 2 * Math.PI);
  surface.fill();
}
