/*
 * Paints the crane in two steps around one foot point. drawCrane lays down the unchanging body
 * from a stamp and adds the lamp and trolley; drawHook then hangs ropes and hook from the same
 * arm. Both need the same point and hookX, or the ropes part from the trolley.
 */
import { box, draw, oval, place, type Piece, type Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import type { Point } from '../../../lib/page/touch';
import { cream, gold, hair, ink, red, skins, stone, teal } from './colours';

/**
 * Height of the trolley and rope tops relative to the foot; y grows downward. It lies inside the
 * arm's beam, which spans -84 to -78.
 */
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
/**
 * The bounds enclose all pieces: the beam ends at 124 and the flagpole at -112. Widen them when a
 * piece grows.
 */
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
    // Bright for 0.3 of each 0.5, then dim: time 1.4 leaves 0.4, so dim.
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
  // An angle of 0.1 shifts the hook by 5.2. drawItems moves a hanging crate with the same 52, so
  // change both together.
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
