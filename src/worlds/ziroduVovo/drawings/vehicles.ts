import { box, draw, oval, place, type Piece, type Surface } from '../../../lib/page/pathArt';
import { blue, cream, gold, hair, ink, leaf, red, skins, stone, teal, violet, wood } from './colours';
import { stamp } from './stamps';

/** A face at a window: whoever travels looks out. */
const traveller = (x: number, y: number, skin: number, dress: string): Piece[] => [
  [dress, `M${x - 4.4} ${y + 7.4}Q${x - 4} ${y + 3} ${x} ${y + 3}T${x + 4.4} ${y + 7.4}Z`],
  [hair, oval(x, y - 1, 3.9)],
  [skins[skin]!, oval(x, y + 0.2, 3.2)],
  [ink, `${oval(x - 0.2, y, 0.5)}${oval(x + 1.8, y, 0.5)}`],
];

/** It looks east; the deck is free fore and aft. */
const ferry: readonly Piece[] = [
  [wood[2], 'M-14 -8V-31M15 -8V-31M0.5 -8V-31', 1.8],
  [cream[2], box(-15, -15, 31, 9, 1)],
  [blue[0], box(-14, -29, 29, 14, 1)],
  ...traveller(-7, -21, 3, gold[1]),
  ...traveller(6, -21, 1, red[1]),
  [cream[0], box(-16, -16, 33, 9, 2)],
  [gold[1], 'M-16 -11.5H17', 2],
  // The roof, with its funnel.
  [blue[3], box(-11, -44, 8, 12, 1.6)],
  [red[1], box(-11, -41, 8, 3.4)],
  [cream[0], 'M-11 -44H-3', 2],
  [blue[2], 'M-21 -28L-18 -34H17L22 -28Z'],
  [blue[1], 'M-21 -30L-18 -35H17L22 -30Z'],
  [blue[0], 'M-17 -34H14', 1.8],
  // The hull of a backwater boat: sewn planks, a bow that rises, an eye that finds the way.
  [wood[3], 'M-48 -9Q-47 10 -33 15H30Q49 10 57 -18Q44 -8 28 -6H-36Q-44 -6 -48 -9Z'],
  [red[1], 'M-48 -9Q-48 -3 -46 2H43Q53 -6 57 -18Q44 -8 28 -6H-36Q-44 -6 -48 -9Z'],
  [red[0], 'M-48 -9Q-48 -6.5 -47.2 -4H36Q50 -9 57 -18Q44 -8 28 -6H-36Q-44 -6 -48 -9Z'],
  [cream[0], 'M-45.8 3H42.6', 2.6],
  [wood[2], 'M-42 9H36', 1.2],
  [cream[0], 'M35 -2Q40 -6.5 46 -5.5Q42 0 35 -2Z'],
  [ink, oval(41, -3.4, 1.5)],
  [gold[1], [47, 49.4, 51.8, 53.8, 55.4].map((x, index) => oval(x, [-7, -8.4, -10.4, -13, -16][index]!, 1.8)).join('')],
  ['#39404c', `${oval(-30, 1.6, 3.6)}${oval(-8, 1.6, 3.6)}${oval(14, 1.6, 3.6)}`],
  [red[2], `${oval(-30, 1.6, 1.5)}${oval(-8, 1.6, 1.5)}${oval(14, 1.6, 1.5)}`],
  ['#f5fff866', 'M-40 14H34', 2],
];

const ferryStamp = stamp<number>({ left: -52, top: -50, right: 60, bottom: 18 }, (surface) => draw(surface, ferry));

const tram: readonly Piece[] = [
  ['#3f3a4a38', 'M-34 1H38L44 5H-26Z'],
  [stone[3], `${oval(-21, -1.4, 4.4)}${oval(-10, -1.4, 4.4)}${oval(12, -1.4, 4.4)}${oval(23, -1.4, 4.4)}`],
  [stone[1], `${oval(-21, -1.4, 1.6)}${oval(-10, -1.4, 1.6)}${oval(12, -1.4, 1.6)}${oval(23, -1.4, 1.6)}`],
  [teal[3], 'M-36 -3H37V-6H-36Z'],
  [teal[2], 'M-36 -4V-31Q-36 -36 -31 -36H31Q37 -36 37 -31V-4Z'],
  [cream[0], 'M-36 -17V-31Q-36 -36 -31 -36H31Q37 -36 37 -31V-17Z'],
  [cream[2], 'M31 -36Q37 -36 37 -31V-17H33V-33Z'],
  [teal[1], 'M-36 -16H33V-12H-36Z'],
  [blue[0], [-32, -21, -10, 1, 12].map((x) => box(x, -31, 9, 11, 1.6)).join('')],
  ...traveller(-27.5, -25, 2, red[1]),
  ...traveller(-5.5, -25, 4, gold[1]),
  ...traveller(5.5, -25, 0, violet[1]),
  ['#ffffff88', [-32, -21, -10, 1, 12].map((x) => `M${x + 0.6} -23L${x + 5} -30.5H${x + 2}L${x + 0.6} -28Z`).join('')],
  [blue[1], 'M24 -31H31Q34 -31 34 -27V-19H24Z'],
  ...traveller(29, -25, 3, wood[1]),
  [gold[1], 'M-33 -8H20', 1.6],
  [gold[0], oval(35, -9, 2.6)],
  [red[1], box(-6, -40, 16, 4.4, 1.4)],
  [cream[0], 'M-3.5 -37.8H7.5', 1.2],
  [teal[3], 'M-34 -36H34', 2.6],
];
const tramStamp = stamp<number>({ left: -40, top: -44, right: 48, bottom: 8 }, (surface) => draw(surface, tram));

const bus: readonly Piece[] = [
  ['#3f3a4a38', 'M-28 4H31L37 8H-20Z'],
  [red[2], 'M-29 3V-19Q-29 -25 -23 -25H23Q30 -25 30 -17V3Z'],
  [red[1], 'M-29 0V-19Q-29 -25 -23 -25H23Q30 -25 30 -17V0Z'],
  [gold[1], 'M-29 -7H30V-3.4H-29Z'],
  [cream[0], 'M-26 -25Q-24 -28 -20 -28H18Q23 -28 24 -25Z'],
  [blue[0], [-25, -15, -5].map((x) => box(x, -20.5, 8.4, 9, 1.6)).join('')],
  ...traveller(-20.8, -15.6, 1, leaf[1]),
  ...traveller(-0.8, -15.6, 3, violet[1]),
  ['#ffffff88', [-25, -15, -5].map((x) => `M${x + 0.6} -13L${x + 5} -20H${x + 2}Z`).join('')],
  [blue[0], 'M18 -20.5H24Q27.5 -20.5 27.5 -16V-10H18Z'],
  [gold[0], oval(28.6, -1, 1.8)],
  ['#39404c', `${oval(-17, 4, 5)}${oval(18, 4, 5)}`],
  [stone[0], `${oval(-17, 4, 2)}${oval(18, 4, 2)}`],
];
const busStamp = stamp<number>({ left: -32, top: -30, right: 40, bottom: 11 }, (surface) => draw(surface, bus));

const doorway: readonly Piece[] = [
  ['#5a3b45', box(5.6, -20.5, 10.8, 21, 1.4)],
  [gold[0], 'M6.6 -18H15.4V-12H6.6Z'],
];
const step: readonly Piece[] = [[stone[0], box(4.6, 1, 12.8, 2.6, 1)]];
const pane: readonly Piece[] = [
  [red[2], box(-2.7, -20.5, 5.4, 21, 1)],
  [blue[0], box(-1.7, -19, 3.4, 10, 0.8)],
];
const tail: readonly Piece[] = [['#ff5a47', oval(-28.4, -2, 2.2)], ['#ff5a4755', oval(-29, -2, 5)]];

export function drawBus(surface: Surface, x: number, y: number, heading: number, stands: boolean) {
  const open = stands ? 1 : 0;
  place(
    surface,
    x,
    y,
    () => {
      busStamp(surface, 0, 0, 0);
      draw(surface, doorway);
      for (const side of [-1, 1]) {
        surface.save();
        surface.translate(11 + side * (2.7 + 4.4 * open), 0);
        surface.scale(1 - 0.45 * open, 1);
        draw(surface, pane);
        surface.restore();
      }
      if (stands) draw(surface, [...step, ...tail]);
    },
    { flip: heading },
  );
}

export function drawTram(surface: Surface, x: number, y: number, heading: number, running: boolean, time: number) {
  const rattle = running ? 0.5 * Math.sin(21 * time) : 0;
  place(
    surface,
    x,
    y + rattle,
    () => {
      // The pole reaches for a wire that only trams can see.
      surface.strokeStyle = stone[3];
      surface.lineWidth = 1.6;
      surface.beginPath();
      surface.moveTo(-2, -36);
      surface.lineTo(-16, -46 + rattle);
      surface.stroke();
      tramStamp(surface, 0, 0, 0);
    },
    { flip: heading },
  );
}

export function drawFerry(surface: Surface, x: number, y: number, heading: number, lean: number, load: () => void) {
  place(surface, x, y, () => {
    surface.rotate(lean);
    surface.scale(heading, 1);
    ferryStamp(surface, 0, 0, 0);
    surface.scale(heading, 1);
    load();
  });
}

const seating: readonly Piece[] = [['#0f4a5544', oval(2, 14, 54, 6)]];
/** What the water shows of a boat. */
export const drawReflection = (surface: Surface, x: number, y: number, size: number) => place(surface, x, y, () => draw(surface, seating), { size });
