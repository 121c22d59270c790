/** Parts that several toys share. */
import { dye, ink, oval, stage, type Pen, type Tones } from './pen';

const wisp = 'M0 0C-7 -6 7 -12 0 -18';

/** Three wisps, each a third of a cycle after the last. */
export function steam(pen: Pen, x: number, y: number, clock: number, strength = 1) {
  for (const index of [0, 1, 2]) {
    const risen = (clock * 0.42 + index / 3) % 1;
    pen.faded(Math.sin(Math.PI * risen) * 0.75 * strength, () =>
      pen.at(x + (index - 1) * 13, y - risen * 28, () => {
        pen.line(wisp, '#9fb0b3', 5);
        pen.line(wisp, '#ffffff', 2.8);
      }),
    );
  }
}

/** Strokes beside a toy that was struck or rung. */
export function indicate(pen: Pen, x: number, y: number, pulse: number, turn = 0) {
  if (pulse < 0.08) return;
  for (const fan of [-0.55, 0, 0.55]) pen.at(x, y, () => pen.line('M0 -7V-17', '#e0893a', 1.6 + pulse * 2.4), turn + fan);
}

const star = 'M0 -10Q1.5 -1.5 10 0Q1.5 1.5 0 10Q-1.5 1.5 -10 0Q-1.5 -1.5 0 -10Z';

/** Light that flashes on something polished, one point after the other. */
export function sparkle(pen: Pen, places: readonly (readonly [x: number, y: number, size: number])[], pulse: number) {
  places.forEach(([x, y, size], index) => {
    const shine = stage(pulse, index * 0.2, 0.5 + index * 0.2) * size;
    pen.at(x, y, () => {
      pen.fill(star, '#ffffff');
      pen.line(star, '#e0a23a', 1.8);
    }, pulse, shine);
  });
}

const tyre = oval(0, 0, 14);
const rim = oval(0, 0, 8.4);

/** Its spokes show how it rolls. */
export function wheel(pen: Pen, x: number, y: number, size: number, turn: number) {
  pen.at(x, y, () => {
    pen.solid(tyre, dye.ink, { depth: 1.6 });
    pen.solid(rim, dye.steel, { depth: 1.4, width: 1.6 });
    pen.at(0, 0, () => pen.line('M0 -2V-6M1.7 1L5.2 3M-1.7 1L-5.2 3', ink, 2), turn);
    pen.fill(oval(0, 0, 2.4), ink);
  }, 0, size / 14);
}

const mouth = 'M-40 0A40 12 0 0 1 40 0A40 12 0 0 1 -40 0Z';

/** An open bowl; its filling is drawn between the far rim and the near wall. */
export function bowl(pen: Pen, tones: Tones, fill: () => void, print?: () => void) {
  pen.at(0, -44, () => {
    pen.solid(mouth, [tones[2], tones[2], tones[1]], { depth: 2 });
    fill();
  });
  pen.solid('M-40 -44C-39 -20 -26 -4 -15 -3V0H15V-3C26 -4 39 -20 40 -44A40 12 0 0 1 -40 -44Z', tones, { depth: 4, print });
}

const fruitLeafShape = 'M0 0C4 -13 17 -17 29 -12C25 0 12 6 0 0Z';

export function fruitLeaf(pen: Pen, x: number, y: number, turn = 0, size = 1) {
  pen.at(x, y, () => {
    pen.solid(fruitLeafShape, dye.leaf, { depth: 2 });
    pen.line('M3 -1.5Q13 -5 23 -9.5', '#3c6e2e', 1.5);
  }, turn, size);
}

/** Woven cane, as fruit sellers carry it on the head. */
export function basket(pen: Pen, fill: () => void) {
  pen.solid(oval(0, -30, 36, 9), [dye.wood[2], dye.wood[2], '#7c5130'], { depth: 2 });
  fill();
  pen.solid('M-36 -30A36 9 0 0 0 36 -30C35 -14 30 -2 25 0Q0 6 -25 0C-30 -2 -35 -14 -36 -30Z', dye.wood, {
    depth: 3,
    print: () => {
      pen.line('M-34 -16Q0 -5 34 -16M-30 -6Q0 4 30 -6', dye.wood[2], 2.2);
      pen.line('M-22 -22L-18 4M-8 -20L-6 6M8 -20L6 6M22 -22L18 4', dye.wood[2], 2.2);
    },
  });
  pen.line('M-36 -30A36 9 0 0 0 36 -30', dye.wood[0], 2);
}

export const gleam = (pen: Pen, text: string, width = 3) => pen.line(text, 'rgba(255, 255, 255, .75)', width);
