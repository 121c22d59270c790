import { dye, oval, stage } from './pen';
import { registerToy } from './registerToy';

const petal = 'M0 0C-12 -6 -14 -20 -4 -24Q0 -21 4 -24C14 -20 12 -6 0 0Z';
const potLeaf = 'M0 0C4 -14 18 -20 32 -15C27 -3 14 5 0 0Z';

registerToy('pot', (pen, pulse) => {
  const open = stage(pulse, 0.15, 0.95);
  pen.cord('M0 -40Q-2 -62 0 -80', dye.leaf[2], 3.4, 2);
  // Leaves on the right, their mirror images on the left.
  for (const side of [1, -1]) {
    pen.at(0, -44, () => pen.solid(potLeaf, dye.leaf, { depth: 2 }), -0.05 * side * open, side * 1.25, 1.2);
    pen.at(0, -60, () => pen.solid(potLeaf, dye.grass, { depth: 2 }), -0.35 * side - 0.08 * side * open, side * 0.95);
  }
  pen.at(0, -82, () => {
    for (let index = 0; index < 5; index++) {
      // A bud keeps its petals together; the outer ones lead when it opens.
      const turn = (index - 2) * (0.12 + open * 1.14);
      pen.at(0, 0, () => pen.solid(petal, dye.rose, { depth: 2, width: 2 }), turn, 0.55 + open * 0.35, 0.75 + open * 0.2);
    }
    pen.at(0, 0, () => {
      pen.solid(oval(0, 0, 6), dye.sun, { depth: 1.4, width: 1.8 });
    }, 0, open);
    pen.at(0, 0, () => pen.solid('M-7 -5Q0 -2 7 -5Q6 6 0 6Q-6 6 -7 -5Z', dye.leaf, { depth: 1, width: 1.8 }), 0, 1 - open);
  });
  pen.solid('M-32 -36L-24 -4Q-23 0 -18 0H18Q23 0 24 -4L32 -36Z', dye.clay, {
    depth: 4,
    print: () => {
      pen.line('M-32 -16L-24 -22L-16 -16L-8 -22L0 -16L8 -22L16 -16L24 -22L32 -16', dye.cream[0], 2.4);
      pen.fill('M-40 -36H40V-30H-40Z', 'rgba(110, 50, 30, .3)');
    },
  });
  pen.solid('M-36 -48H36Q39 -48 39 -45V-38Q39 -34 36 -34H-36Q-39 -34 -39 -38V-45Q-39 -48 -36 -48Z', dye.clay, { depth: 2.8 });
}, 46);
