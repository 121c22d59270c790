/** Parts that several toys share. */
import { box, dye, ink, oval, stage, type Pen, type Tones } from './pen';

const wisp = 'M0 0C-7 -6 7 -12 0 -18';

/** Three wisps, each a third of a cycle after the last. */
export function steam(pen: Pen, x: number, y: number, clock: number, strength = 1) {
  for (const index of [0, 1, 2]) {
    const risen = (clock * 0.42 + index / 3) % 1;
    pen.faded(Math.sin(Math.PI * risen) * 0.85 * strength, () =>
      pen.at({ x: x + (index - 1) * 13, y: y - risen * 28 }, () => pen.line(wisp, '#a9b8ba', 4.4)),
    );
  }
}

/** Strokes beside a toy that was struck or rung. */
export function indicate(pen: Pen, x: number, y: number, pulse: number, turn = 0) {
  if (pulse < 0.08) return;
  for (const fan of [-0.55, 0, 0.55]) pen.at({ x, y, turn: turn + fan }, () => pen.line('M0 -7V-17', '#e0893a', 1.6 + pulse * 2.4));
}

const star = 'M0 -13Q1 -1 13 0Q1 1 0 13Q-1 1 -13 0Q-1 -1 0 -13Z';

/** Light that flashes on something polished, one point after the other. */
export function sparkle(pen: Pen, places: readonly (readonly [x: number, y: number, size: number])[], pulse: number) {
  places.forEach(([x, y, size], index) => {
    const shine = stage(pulse, index * 0.2, 0.5 + index * 0.2) * size;
    pen.at({ x, y, turn: pulse, across: shine }, () => {
      pen.line(star, '#d98b2b', 3.6);
      pen.fill(star, '#ffe89a');
    });
  });
}

const tyre = oval(0, 0, 14);
const rim = oval(0, 0, 8.4);

/** Its spokes show how it rolls. */
export function wheel(pen: Pen, x: number, y: number, size: number, turn: number) {
  pen.at({ x, y, across: size / 14 }, () => {
    pen.solid(tyre, dye.ink, { depth: 1.6 });
    pen.solid(rim, dye.steel, { depth: 1.4, width: 1.6 });
    pen.at({ turn }, () => pen.line('M0 -2V-6M1.7 1L5.2 3M-1.7 1L-5.2 3', ink, 2));
    pen.fill(oval(0, 0, 2.4), ink);
  });
}

const mouth = 'M-40 0A40 12 0 0 1 40 0A40 12 0 0 1 -40 0Z';

/** An open bowl; its filling is drawn between the far rim and the near wall. */
export function bowl(pen: Pen, tones: Tones, fill: () => void, print?: () => void) {
  pen.at({ y: -44 }, () => {
    pen.solid(mouth, [tones[2], tones[2], tones[1]], { depth: 2 });
    pen.fill('M18 -10A40 12 0 0 1 18 10Q34 2 18 -10Z', tones[1]);
    fill();
  });
  pen.solid('M-40 -44C-39 -20 -26 -4 -15 -3V0H15V-3C26 -4 39 -20 40 -44A40 12 0 0 1 -40 -44Z', tones, { depth: 4, print });
}

/** Rows of five that grow shorter: a heap. */
const grainPlaces = Array.from({ length: 22 }, (_, index) => {
  const row = Math.floor(index / 5);
  const column = row === 4 ? (index % 5) * 2 - 1 : (index % 5) - 2 + (row % 2 ? 0.3 : -0.3);
  return { x: column * (13.6 - row * 2.1), y: 4 - row * 7.4, late: ((index * 7) % 11) / 11 };
});

/** Grains that jump with the pulse, no two at once. */
function grains(pen: Pen, [, body, shade]: Tones, pulse: number, length: number, thickness: number) {
  const grain = oval(0, 0, length, thickness);
  grainPlaces.forEach(({ x, y, late }, index) => {
    const jump = stage(pulse, late * 0.4, 0.6 + late * 0.4) * (12 + late * 22);
    pen.at({ x: x * (1 + jump * 0.012), y: y - jump, turn: Math.sin(index * 2.4) * 0.8 + jump * 0.1 }, () => {
      pen.line(grain, shade, 3);
      pen.fill(grain, body);
    });
  });
}

/** A bowl heaped with grains; a lower heap is flatter. */
export function bowlOfGrains(pen: Pen, tones: Tones, grainTones: Tones, pulse: number, [length, thickness]: readonly [number, number], heap = 1, garnish?: () => void) {
  pen.at({ across: 1.15 }, () => bowl(pen, tones, () => {
    pen.at({ y: 2, down: heap }, () => {
      pen.solid('M-38 0C-30 -26 -14 -32 0 -32C14 -32 30 -26 38 0Q0 14 -38 0Z', grainTones, { depth: 4 });
      pen.at({ y: -6 }, () => grains(pen, grainTones, pulse, length, thickness));
    });
    garnish?.();
  }, () => pen.line('M-44 -33Q0 -17 44 -33', tones[0], 3.4)));
}

const tumblerShape = 'M-30 -80L-23 -5Q-22 0 -17 0H17Q22 0 23 -5L30 -80A30 6 0 0 1 -30 -80Z';

/** A glass with a drink in it; the level goes from 0 to 1. */
export function tumbler(pen: Pen, level: number, [surface, drink]: Tones, print?: () => void) {
  pen.solid(oval(0, -80, 30, 6), ['#ffffff', '#e3f0f2', '#c3d7dc'], { depth: 1.6, width: 2 });
  pen.solid(tumblerShape, ['#ffffff', '#e3f0f2', '#b4ccd4'], {
    depth: 3,
    print: () => {
      pen.at({ y: -9 - level * 62 }, () => {
        pen.fill('M-40 0H40V90H-40Z', drink);
        pen.fill(oval(0, 0, 30, 4.6), surface);
      });
      pen.fill('M-40 -7Q0 -2 40 -7V10H-40Z', '#d5e6ea');
      print?.();
    },
  });
  gleam(pen, 'M-21 -66L-16 -18', 3.6);
  gleam(pen, 'M20 -66L18 -44', 2.4);
}

const streamShape = 'M2 -3C-12 -5 -19 10 -19 34L-21 70Q-17 80 -13 72Q-10 78 -9 68L-9 36C-9 18 -4 10 5 8Z';

/** Water on its way down from a spout, thicker and longer the more the vessel tips. */
export function pouredStream(pen: Pen, x: number, y: number, pulse: number, colour: string = dye.blue[0]) {
  if (pulse < 0.14) return;
  pen.at({ x, y, across: 0.5 + pulse * 0.6, down: 0.3 + pulse * 0.8 }, () => {
    pen.fill(streamShape, colour);
    pen.line('M-6 4C-14 12 -14 26 -15 58', 'rgba(255, 255, 255, .8)', 2);
    pen.line(streamShape, ink, 1.8);
  });
}

const fruitLeafShape = 'M0 0C4 -13 17 -17 29 -12C25 0 12 6 0 0Z';

export function fruitLeaf(pen: Pen, x: number, y: number, turn = 0, size = 1) {
  pen.at({ x, y, turn, across: size }, () => {
    pen.solid(fruitLeafShape, dye.leaf, { depth: 2 });
    pen.line('M3 -1.5Q13 -5 23 -9.5', '#3c6e2e', 1.5);
  });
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

/** A band of light and one of shade, as round steel mirrors a room. */
export function polish(pen: Pen, x: number, top: number, height: number) {
  pen.fill(box(x, top, 12, height), 'rgba(255, 255, 255, .6)');
  pen.fill(box(x + 15, top, 4, height), 'rgba(255, 255, 255, .45)');
  pen.fill(box(x + 46, top, 9, height), 'rgba(96, 116, 128, .22)');
}

export const badge = 'M0 -14L4 -4L15 -4L6 3L9 13L0 7L-9 13L-6 3L-15 -4L-4 -4Z';

/** A drop of water or milk, its point up. */
export const drop = 'M0 -9Q8 2 4 7Q0 10 -4 7Q-8 2 0 -9Z';

export const gleam = (pen: Pen, text: string, width = 3) => pen.line(text, 'rgba(255, 255, 255, .75)', width);
