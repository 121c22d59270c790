/*
 * Paints the bus, the tram, the ferry and a boat's reflection. The vehicles are drawn facing east
 * in their own coordinates and turned by a heading. Their fixed artwork is built from the livery
 * that the style picks and goes through a stamp keyed by that style. Doors, tail lights, the
 * tram's pole and the ferry's load can change from call to call, so they are painted separately
 * around it. Position, lean and time come from the caller.
 */
import { box, draw, oval, place, type Piece, type Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import { blue, cream, gold, hair, ink, leaf, red, skins, stone, teal, violet, wood } from './colours';

/** A face at a window: whoever travels looks out. */
const traveller = (x: number, y: number, skin: number, dress: string): Piece[] => [
  [dress, `M${x - 4.4} ${y + 7.4}Q${x - 4} ${y + 3} ${x} ${y + 3}T${x + 4.4} ${y + 7.4}Z`],
  [hair, oval(x, y - 1, 3.9)],
  [skins[skin]!, oval(x, y + 0.2, 3.2)],
  [ink, `${oval(x - 0.2, y, 0.5)}${oval(x + 1.8, y, 0.5)}`],
];

/** The colours of a part of the town, from light to dark. */
interface Livery {
  hull: readonly string[];
  roof: readonly string[];
  /**
   * The tram leaves out the lightest shade and reads the next three, so it needs four entries.
   */
  tram: readonly string[];
  /**
   * The bus reads just the second and third shades.
   */
  bus: readonly string[];
}
/**
 * Indexed by style without a check, so a style must be 0 to 4, the range that makeDistrict gives.
 */
const liveries: readonly Livery[] = [
  { hull: red, roof: blue, tram: teal, bus: red },
  { hull: teal, roof: gold, tram: red, bus: leaf },
  { hull: blue, roof: red, tram: violet, bus: gold },
  { hull: gold, roof: teal, tram: blue, bus: teal },
  { hull: leaf, roof: violet, tram: gold, bus: blue },
];

/** It looks east; the deck is free fore and aft. */
const ferry = ({ hull, roof }: Livery): readonly Piece[] => [
  [wood[2], 'M-14 -8V-31M13 -8V-31M-0.5 -8V-31', 1.8],
  [cream[2], box(-15, -15, 29, 9, 1)],
  [blue[0], box(-14, -29, 27, 14, 1)],
  ...traveller(-7, -21, 3, gold[1]),
  ...traveller(5.5, -21, 1, red[1]),
  [cream[0], box(-16, -16, 31, 9, 2)],
  [hull[1]!, 'M-16 -11.5H15', 2],
  // The roof, with its funnel.
  [blue[3], box(-11, -44, 8, 12, 1.6)],
  [red[1], box(-11, -41, 8, 3.4)],
  [cream[0], 'M-11 -44H-3', 2],
  [roof[2]!, 'M-20 -28L-17 -34H15L20 -28Z'],
  [roof[1]!, 'M-20 -30L-17 -35H15L20 -30Z'],
  [roof[0]!, 'M-16 -34H12', 1.8],
  // The hull of a backwater boat: sewn planks, a bow that rises, an eye that finds the way.
  [wood[3], 'M-44 -10Q-43 10 -30 15H20Q36 10 44 -19Q35 -8 22 -6H-33Q-41 -6 -44 -10Z'],
  [hull[1]!, 'M-44 -10Q-44 -3 -42 2H32Q40 -6 44 -19Q35 -8 22 -6H-33Q-41 -6 -44 -10Z'],
  [hull[0]!, 'M-44 -10Q-44 -6.5 -43.2 -4H27Q38 -9 44 -19Q35 -8 22 -6H-33Q-41 -6 -44 -10Z'],
  [cream[0], 'M-41.8 3H31.6', 2.6],
  [wood[2], 'M-38 9H27', 1.2],
  [cream[0], 'M26 -2Q30 -6.5 36 -5.5Q32 0 26 -2Z'],
  [ink, oval(31.4, -3.4, 1.5)],
  [gold[1], [35, 37.3, 39.4, 41.2, 42.8].map((x, index) => oval(x, [-7, -8.6, -10.8, -13.6, -16.8][index]!, 1.8)).join('')],
  ['#39404c', `${oval(-28, 1.6, 3.6)}${oval(-9, 1.6, 3.6)}${oval(10, 1.6, 3.6)}`],
  [hull[2]!, `${oval(-28, 1.6, 1.5)}${oval(-9, 1.6, 1.5)}${oval(10, 1.6, 1.5)}`],
  ['#f5fff866', 'M-36 14H24', 2],
];

const ferryStamp = stamp<number>({ left: -48, top: -50, right: 48, bottom: 18 }, (surface, style) => draw(surface, ferry(liveries[style]!)));

/**
 * The passengers come after the panes and before the white glints, so they seem to sit behind the
 * glass.
 */
const tram = ({ tram: [, light, middle, dark] }: Livery): readonly Piece[] => [
  ['#3f3a4a38', 'M-34 1H38L44 5H-26Z'],
  [stone[3], `${oval(-21, -1.4, 4.4)}${oval(-10, -1.4, 4.4)}${oval(12, -1.4, 4.4)}${oval(23, -1.4, 4.4)}`],
  [stone[1], `${oval(-21, -1.4, 1.6)}${oval(-10, -1.4, 1.6)}${oval(12, -1.4, 1.6)}${oval(23, -1.4, 1.6)}`],
  [dark!, 'M-36 -3H37V-6H-36Z'],
  [middle!, 'M-36 -4V-31Q-36 -36 -31 -36H31Q37 -36 37 -31V-4Z'],
  [cream[0], 'M-36 -17V-31Q-36 -36 -31 -36H31Q37 -36 37 -31V-17Z'],
  [cream[2], 'M31 -36Q37 -36 37 -31V-17H33V-33Z'],
  [light!, 'M-36 -16H33V-12H-36Z'],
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
  [dark!, 'M-34 -36H34', 2.6],
];
const tramStamp = stamp<number>({ left: -40, top: -44, right: 48, bottom: 8 }, (surface, style) => draw(surface, tram(liveries[style]!)));

/**
 * The side between the last window and the windscreen, from 3.4 to 18, stays bare, as drawBus adds
 * the doorway and its panes there.
 */
const bus = ({ bus: [, light, dark] }: Livery): readonly Piece[] => [
  ['#3f3a4a38', 'M-28 4H31L37 8H-20Z'],
  [dark!, 'M-29 3V-19Q-29 -25 -23 -25H23Q30 -25 30 -17V3Z'],
  [light!, 'M-29 0V-19Q-29 -25 -23 -25H23Q30 -25 30 -17V0Z'],
  [cream[1], 'M-29 -7H30V-3.4H-29Z'],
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
const busStamp = stamp<number>({ left: -32, top: -30, right: 40, bottom: 11 }, (surface, style) => draw(surface, bus(liveries[style]!)));

const doorway: readonly Piece[] = [
  ['#5a3b45', box(5.6, -20.5, 10.8, 21, 1.4)],
  [gold[0], 'M6.6 -18H15.4V-12H6.6Z'],
];
const step: readonly Piece[] = [[stone[0], box(4.6, 1, 12.8, 2.6, 1)]];
/**
 * Centred on 0 so that scaling narrows it towards its own middle.
 */
const pane: readonly Piece[] = [
  [red[2], box(-2.7, -20.5, 5.4, 21, 1)],
  [blue[0], box(-1.7, -19, 3.4, 10, 0.8)],
];
const tail: readonly Piece[] = [['#ff5a47', oval(-28.4, -2, 2.2)], ['#ff5a4755', oval(-29, -2, 5)]];

export function drawBus(surface: Surface, x: number, y: number, heading: number, stands: boolean, style: number) {
  const open = stands ? 1 : 0;
  place(
    surface,
    x,
    y,
    () => {
      busStamp(surface, 0, 0, style);
      draw(surface, doorway);
      // Closed panes are centred 2.7 either side of 11 and are 5.4 wide, so together they cover
      // 5.6 to 16.4, the width of the doorway. Open ones move to 7.1 from the middle and shrink to
      // 0.55 of their width, which puts their inner edges at about 5.4 and 16.6, just clear of it.
      for (const side of [-1, 1]) {
        // Without the restore the second pane would start from the first one's shift and scale.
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

export function drawTram(surface: Surface, x: number, y: number, heading: number, running: boolean, time: number, style: number) {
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
      // The whole tram is already shifted by rattle, so adding it again makes the pole's tip shake
      // twice as far as its foot.
      surface.lineTo(-16, -46 + rattle);
      surface.stroke();
      tramStamp(surface, 0, 0, style);
    },
    { flip: heading },
  );
}

export function drawFerry(surface: Surface, x: number, y: number, heading: number, lean: number, load: () => void, style: number) {
  place(surface, x, y, () => {
    // Leaning comes before mirroring, so the same lean tips the boat the same way on the page
    // whichever way it heads.
    surface.rotate(lean);
    surface.scale(heading, 1);
    ferryStamp(surface, 0, 0, style);
    // Mirroring twice undoes itself, as -1 times -1 is 1. The load thus leans with the boat but is
    // not flipped, so writing or faces on it stay the right way round. This holds only for
    // headings of 1 and -1.
    surface.scale(heading, 1);
    load();
  });
}

const seating: readonly Piece[] = [['#0f4a5544', oval(2, 14, 45, 6)]];
/** What the water shows of a boat. */
export const drawReflection = (surface: Surface, x: number, y: number, size: number) => place(surface, x, y, () => draw(surface, seating), { size });
