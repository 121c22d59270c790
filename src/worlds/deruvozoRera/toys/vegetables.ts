/*
 * Draws the vegetables and registers them when the module is loaded. Each drawing depends on the
 * pulse alone and moves parts by nesting pen.at frames. What lies behind is painted first: the far
 * half of the pod, the outer leaves, the bases of the greens. The carrot and the beet share one
 * helper for their leaves, and the whole and the cut onion share one set of skin colours.
 */
import { dye, ink, oval, stage, type Pen, type Tones } from './pen';
import { gleam } from './pieces';
import { registerToy } from './registerToy';

registerToy('peas', (pen, pulse) => pen.at({ y: -40, turn: -0.42 }, () => {
  // Far half of the pod, peas, near half.
  pen.solid('M-60 4C-44 -30 38 -34 62 -6C44 -2 -40 8 -60 4Z', ['#5d8f38', '#4f8032', '#6ba042'], { depth: 2 });
  [-36, -19, 0, 19, 36].forEach((x, index) => {
    // Each pea starts 0.1 after its left neighbour, and the last one runs from 0.4 to 1.
    const jump = stage(pulse, index * 0.1, 0.6 + index * 0.1);
    // Distance from the middle shapes the row: the middle pea jumps 30 and has radius 12.5, the
    // outer ones jump 19.2 and have radius 10.34, to fit the pod's narrow ends.
    pen.at({ x, y: -8 + Math.abs(x) * 0.06 - jump * (30 - Math.abs(x) * 0.3), turn: jump * 0.5 }, () => {
      pen.solid(oval(0, 0, 12.5 - Math.abs(x) * 0.06), ['#d3ee8e', '#9ccd50', '#6d9f38'], { depth: 2.6 });
      gleam(pen, 'M-5 -4Q-4 -7 -1 -8', 2.6);
    });
  });
  pen.solid('M-62 4C-34 10 34 4 64 -7C50 24 -36 40 -62 4Z', dye.leaf, { depth: 4 });
  gleam(pen, 'M-40 14Q-10 22 18 16', 3);
  // The same curve is drawn twice, wide in ink and then narrow in green, which leaves an outline
  // of 2.2 on either side of the stalk.
  pen.line('M-61 4Q-70 2 -74 -6', ink, 7.4);
  pen.line('M-61 4Q-70 2 -74 -6', dye.leaf[1], 3);
  pen.solid('M-70 -6Q-62 -10 -56 -4Q-50 0 -46 -3Q-46 6 -56 10Q-68 8 -70 -6Z', dye.grass, { depth: 1.4, width: 2 });
}), 54);

const kernel = 'M-4.5 -3Q0 -6 4.5 -3V3Q0 6 -4.5 3Z';

registerToy('corn', (pen, pulse) => {
  const open = stage(pulse, 0, 0.95);
  pen.at({ y: -4 }, () => {
    // Mirroring with across flips the leaf but not its turn, so the turn needs its own sign to
    // open outwards on both sides. These back leaves lean out by 0.1 even at rest.
    for (const side of [-1, 1]) pen.at({ x: -side * 4, y: -8, turn: -side * (0.1 + open * 0.75), across: side }, () => pen.solid('M0 8C-24 0 -32 -36 -20 -70C-8 -54 6 -26 8 4Z', dye.leaf, { depth: 3 }));
    pen.solid('M0 -104C16 -100 24 -70 23 -40C22 -14 12 -2 0 -2C-12 -2 -22 -14 -23 -40C-24 -70 -16 -100 0 -104Z', dye.sun, {
      depth: 4.4,
      print: () => {
        for (let row = 0; row < 11; row++) {
          // Rows are shifted by turns 2.4 to the right and to the left, half of the 9.6 between
          // kernels, so that each row sits in the gaps of the next.
          for (let column = -2; column <= 2; column++) pen.at({ x: column * 9.6 + (row % 2 ? 0 : 4.8) - 2.4, y: -12 - row * 8.4 }, () => pen.fill(kernel, '#ffe283'));
        }
      },
    });
    // The front leaves come after the cob and close over it at rest, as their turn starts from 0.
    for (const side of [-1, 1]) {
      pen.at({ x: -side * 6, y: -4, turn: -side * open * 0.62, across: side }, () => {
        pen.solid('M-8 6C-30 -4 -34 -32 -22 -58C-16 -40 2 -24 8 4Q2 8 -8 6Z', dye.grass, { depth: 3 });
        pen.line('M-4 0Q-20 -12 -21 -40', dye.grass[2], 2);
      });
    }
    pen.solid('M-9 -2H9L6 6H-6Z', dye.grass, { depth: 1.4 });
  });
}, 46);

/** Leaves of a root, each a little behind the one before it. */
function greens(pen: Pen, pulse: number, leaf: string, tones: Tones, vein: string) {
  // The order is from the outside in, so the upright middle leaf is painted last and lies on top.
  [-0.75, 0.75, -0.32, 0.32, 0].forEach((fan, index) => {
    // The first wave is multiplied by the pulse, so the leaves rest exactly at their fan angle at
    // pulse 0. The index delays each leaf by half a radian, which keeps them from moving as one
    // piece.
    pen.at({ turn: fan + Math.sin(pulse * Math.PI * 2 - index * 0.5) * pulse * 0.3 + Math.sin(pulse * Math.PI) * 0.12 }, () => {
      pen.solid(leaf, tones, { depth: 2 });
      pen.line('M0 0V-24', vein, 2.4);
    });
  });
}

registerToy('carrot', (pen, pulse) => {
  const sway = Math.sin(pulse * Math.PI * 1.5) * 0.08;
  pen.at({ y: -2, turn: 0.14 + sway }, () => {
    // The greens grow from the dip in the root's top and are painted first, so the root hides
    // where they join. They sit inside the swaying frame and add their own movement to it.
    pen.at({ y: -66 }, () => greens(pen, pulse, 'M-3 0Q-4 -8 -10 -14Q-5 -17 -11 -25Q-3 -27 0 -38Q3 -27 11 -25Q5 -17 10 -14Q4 -8 3 0Z', dye.leaf, dye.leaf[2]));
    pen.solid('M-24 -58C-22 -72 -8 -70 0 -67C8 -70 22 -72 24 -58C26 -40 10 -8 3 0Q0 3 -3 0C-10 -8 -26 -40 -24 -58Z', ['#ffb26b', '#f5822f', '#cb5c1c'], { depth: 4.4 });
    pen.line('M-23 -50Q-16 -46 -8 -48M22 -40Q14 -36 8 -38M-16 -28Q-10 -25 -4 -27M11 -19Q7 -16 3 -17', '#c4571b', 2.4);
    gleam(pen, 'M-15 -56Q-14 -44 -9 -34', 3.6);
  });
}, 38);

registerToy('beet', (pen, pulse) => {
  const roll = Math.sin(pulse * Math.PI * 1.5) * 0.1;
  pen.at({ y: -6, turn: roll }, () => {
    // Same order as for the carrot: leaves first, then the root over their feet, since its dip at
    // -54 is above their base at -50.
    pen.at({ y: -50 }, () => greens(pen, pulse, 'M-3 0V-12C-18 -18 -16 -46 0 -52C16 -46 18 -18 3 -12V0Z', dye.leaf, '#c23a6b'));
    pen.solid('M0 -54C24 -62 42 -48 40 -28C38 -8 18 -4 8 0Q3 2 0 7Q-3 2 -8 0C-18 -4 -38 -8 -40 -28C-42 -48 -24 -62 0 -54Z', ['#d8648c', '#a52c5e', '#76204a'], { depth: 5.5 });
    pen.line('M-20 -12Q-8 -7 2 -10M24 -20Q16 -14 10 -15', '#76204a', 2.4);
    gleam(pen, 'M-28 -28Q-28 -40 -18 -45', 4.6);
  });
}, 46);

const onionSkin: Tones = ['#e79ab8', '#bf5584', '#8d3864'];

registerToy('onion', (pen, pulse) => {
  const open = stage(pulse, 0, 0.9);
  // The whole onion moves 10 to the left while the cut half moves 18 to the right and turns the
  // other way, so they part.
  pen.at({ x: -12 - open * 10, turn: open * -0.12 }, () => {
    pen.solid('M-4 -96Q-2 -82 -5 -74C-34 -68 -44 -48 -42 -30C-40 -8 -18 0 0 0C18 0 40 -8 42 -30C44 -48 34 -68 5 -74Q4 -84 10 -93Q4 -90 3 -98Q0 -90 -4 -96Z', onionSkin, {
      depth: 6,
      print: () => pen.line('M-3 -76C-26 -56 -28 -22 -10 2M3 -76C26 -56 28 -22 10 2M0 -76V2', '#8d3864', 2),
    });
    gleam(pen, 'M-33 -32Q-33 -48 -22 -57', 4.4);
    pen.line('M-8 0L-11 5M0 1V6M8 0L11 5', '#8a6a4c', 2);
  });
  pen.at({ x: 24 + open * 18, y: -27, turn: open * 0.5 }, () => {
    pen.solid(oval(0, 0, 29, 27), onionSkin, { depth: 2.4 });
    pen.fill(oval(0, 0, 25, 23), '#fdf0f4');
    // The factor 0.92 is the cut face's own 23 to 25, so the rings keep its shape.
    for (const ring of [19, 13, 7]) pen.line(oval(0, 0, ring, ring * 0.92), '#cf7ba0', 2.4);
    pen.fill(oval(0, 0, 2.6), '#cf7ba0');
  });
}, 56);

registerToy('chilli', (pen, pulse) => {
  const flick = Math.sin(pulse * Math.PI * 1.5) * 0.22;
  // One drawing serves both chillies; the colours come from the caller and so do place, tilt and
  // mirroring.
  const chilli = (tones: Tones) => {
    pen.solid('M-16 -2C-20 -30 -10 -56 26 -78C30 -80 32 -76 29 -73C14 -52 22 -24 16 -2Q0 8 -16 -2Z', tones, { depth: 4.4 });
    gleam(pen, 'M-8 -12Q-9 -34 4 -50', 3.8);
    pen.cord('M0 4Q-2 16 -12 22', dye.leaf[2], 4.6);
    pen.solid('M-18 -4Q-16 8 0 9Q16 8 18 -4Q10 -1 6 -6Q0 0 -7 -6Q-11 -1 -18 -4Z', dye.leaf, { depth: 1.6, width: 2.2 });
  };
  // They lie crossed; the red one flicks up its tip, the green one follows.
  pen.at({ x: 46, y: -20, turn: -1.5 + flick * 0.3, across: 1.1, down: 0.92 }, () => chilli(dye.leaf));
  // The negative across mirrors this one, and it takes the full flick where the green one takes
  // 0.3 of it with the opposite sign. Painted last, it lies on top.
  pen.at({ x: -30, y: -76, turn: 2.35 - flick, across: -1.2, down: 1.1 }, () => chilli(['#ff8a72', '#e23a34', '#ad2530']));
}, 58);
