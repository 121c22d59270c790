import { dye, oval, stage, type Tones } from './pen';
import { registerToy } from './registerToy';

const dough: Tones = ['#fbe6bf', '#f1d09a', '#cf9f63'];
const roasted = oval(-20, -4, 6, 3) + oval(2, -11, 7, 3.2) + oval(20, -3, 6, 3.4) + oval(-2, 5, 7, 3) + oval(-26, 5, 3, 2) + oval(13, 9, 4, 2);

registerToy('roti', (pen, pulse) => {
  const puff = stage(pulse, 0.25, 1);
  const press = stage(pulse, 0, 0.6);
  // A round board on three feet.
  pen.solid('M-44 -14H-30L-32 0H-40ZM30 -14H44L40 0H32ZM-7 -8H7L5 3H-5Z', dye.wood, { depth: 2 });
  pen.solid('M-56 -36V-27A56 25 0 0 0 56 -27V-36Z', [dye.wood[1], dye.wood[2], dye.wood[2]], { depth: 2 });
  pen.solid(oval(0, -36, 56, 25), dye.wood, { depth: 2.4 });
  pen.at(2, -36, () => pen.solid(oval(0, 0, 44, 18), dough, { depth: 2.4 }));
  // Air lifts the top roti while its near edge stays on the board.
  pen.at(-2, -22, () => pen.solid(oval(0, -18, 43, 18), dough, {
    depth: 3.6,
    print: () => pen.at(0, -18, () => {
      pen.fill(roasted, '#c98a4a');
      pen.fill(oval(2, -11, 3.4, 1.4) + oval(20, -3, 2.8, 1.5) + oval(-20, -4, 2.6, 1.3), '#8f5a2c');
    }),
  }), 0, 1 - puff * 0.05, 1 + puff * 0.75);
  pen.at(0, -70 + press * 7, () => {
    pen.solid('M-62 -4H-44V4H-62Q-66 0 -62 -4ZM44 -4H62Q66 0 62 4H44Z', [dye.clay[0], dye.clay[1], dye.clay[2]], { depth: 2 });
    pen.solid('M-44 -7Q0 -13 44 -7Q48 0 44 7Q0 13 -44 7Q-48 0 -44 -7Z', dye.wood, { depth: 3.6 });
    pen.line('M-30 -4Q0 -8 22 -5', '#f7dcb4', 2.6);
  }, -0.13 + press * 0.13);
}, 60);
