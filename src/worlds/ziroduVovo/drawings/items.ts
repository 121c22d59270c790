/*
 * Draws a crate of apples, a letter and a single apple from lists of coloured pieces laid one over
 * another, the back first. One shared stamp turns a kind into its picture, and both exported
 * functions go through it. `drawItem` sets a kind down at any size and angle, while `drawFloating`
 * shows the crate cut off at the waterline and rocking with the time it is given.
 */
import { box, draw, oval, place, type Piece, type Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import { blue, cream, leaf, red, wood } from './colours';

/**
 * Works colour by colour, not apple by apple, so that where apples overlap the dark rim of one
 * never covers the light on another.
 */
const apples = (rows: readonly (readonly [x: number, y: number])[]): Piece[] => [
  [red[2], rows.map(([x, y]) => oval(x, y, 4.4)).join('')],
  [red[1], rows.map(([x, y]) => oval(x - 0.6, y - 0.5, 3.6)).join('')],
  [red[0], rows.map(([x, y]) => oval(x - 1.5, y - 1.6, 1.1)).join('')],
];
/**
 * The apples come before the boards, so the wood, which starts at -16, hides their lower part: one
 * centred at -18 reaches down to -13.6.
 */
const crate: readonly Piece[] = [
  ['#3f3a4a33', oval(4, 1, 18, 4)],
  ...apples([[-9, -18], [-3, -20], [3, -19.6], [9, -18], [0, -16]]),
  [leaf[1], 'M-3 -24q4 -3 5 0q-3 3 -5 0ZM7 -22q4 -2 4 1q-3 2 -4 -1Z'],
  [wood[3], box(-15, -16, 30, 17, 2)],
  [wood[1], `${box(-15, -16, 30, 5, 1.4)}${box(-15, -10, 30, 5, 1.4)}${box(-15, -4, 30, 5, 1.4)}`],
  [wood[0], 'M-14 -15H10M-14 -9H10M-14 -3H10', 1.3],
  [wood[2], `${box(-15, -16, 4, 17, 1)}${box(11, -16, 4, 17, 1)}`],
  [cream[0], oval(0, -7.4, 4.6)],
  [red[1], oval(0, -7, 2.6)],
  [leaf[2], 'M0 -9.5Q2 -12 3.5 -10.5Q2 -8.5 0 -9.5Z'],
];
const letter: readonly Piece[] = [
  ['#3f3a4a30', oval(3, 1, 14, 3)],
  [cream[2], box(-13, -15, 26, 17, 2)],
  [cream[0], box(-13, -16, 26, 17, 2)],
  [red[1], 'M-11 -16h4l-2 2h-4ZM-1 -16h4l-2 2h-4ZM9 -16h3l-2 2h-3ZM-12 -1h4l-2 2h-3ZM-1 -1h4l-2 2h-4ZM8 -1h4l-1 2h-5Z'],
  [blue[2], 'M-6 -16h4l-2 2h-4ZM4 -16h4l-2 2h-4ZM-6 -1h4l-2 2h-4ZM3 -1h4l-2 2h-4Z'],
  [cream[2], 'M-10 -13L0 -6L10 -13', 1.6],
  [red[1], 'M0 -3.4Q-4 -7 -2 -8.4Q-0.6 -9 0 -7.4Q0.6 -9 2 -8.4Q4 -7 0 -3.4Z'],
];
const apple: readonly Piece[] = [
  ['#3f3a4a30', oval(2, 6, 7, 2.2)],
  [red[2], 'M0 -5Q7 -8 7 0Q6 7 0 6.4Q-6 7 -7 0Q-7 -8 0 -5Z'],
  [red[1], 'M0 -5Q5 -7 5 0Q4 5.6 -1 5.6Q-6 5 -6.6 0Q-6.6 -7.6 0 -5Z'],
  [red[0], oval(-3, -2.4, 1.6, 2.2)],
  [wood[3], 'M0 -5Q0 -8 1.5 -9.5', 1.4],
  [leaf[1], 'M1 -7.5Q4 -11 7 -8.5Q4 -6 1 -7.5Z'],
];

type Still = 'box' | 'mail' | 'apple';
const drawings: Record<Still, readonly Piece[]> = { box: crate, mail: letter, apple };
const stamps = stamp<Still>({ left: -20, top: -28, right: 24, bottom: 10 }, (surface, kind) => draw(surface, drawings[kind]));

export const drawItem = (surface: Surface, x: number, y: number, kind: Still, size = 1, turn = 0) => {
  // At size 1 without a turn no transform is needed; otherwise `place` carries the position and
  // the stamp goes to 0, 0.
  if (size === 1 && !turn) stamps(surface, x, y, kind);
  else place(surface, x, y, () => stamps(surface, 0, 0, kind), { size, turn });
};

/** Half in the water, it rides the waves. */
export function drawFloating(surface: Surface, x: number, y: number, time: number) {
  // `x` shifts the phase of both sines, so crates side by side do not move in step. The height
  // strays at most 1.8 either way.
  place(surface, x, y + 1.8 * Math.sin(2 * time + x), () => {
    surface.save();
    surface.beginPath();
    // The cut lies at -4 while the crate reaches down to 1, so its lowest 5 units vanish.
    // `restore` has to lift the clip before the foam is stroked, because that line sags below the
    // cut.
    surface.rect(-22, -30, 46, 26);
    surface.clip();
    stamps(surface, 0, 0, 'box');
    surface.restore();
    surface.strokeStyle = '#effff2cc';
    surface.lineWidth = 2;
    surface.beginPath();
    surface.moveTo(-19, -3.6);
    surface.quadraticCurveTo(0, 0.4, 20, -3.6);
    surface.stroke();
  }, { turn: 0.07 * Math.sin(1.5 * time + x) });
}

