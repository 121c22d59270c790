import { dye, oval, stage } from './pen';
import { gleam } from './pieces';
import { registerToy } from './registerToy';

registerToy('peas', (pen, pulse) => pen.at(0, -30, () => {
  // Far half of the pod, peas, near half.
  pen.solid('M-60 4C-44 -30 38 -34 62 -6C44 -2 -40 8 -60 4Z', ['#5d8f38', '#4f8032', '#6ba042'], { depth: 2 });
  [-36, -19, 0, 19, 36].forEach((x, index) => {
    const jump = stage(pulse, index * 0.1, 0.6 + index * 0.1);
    pen.at(x, -8 + Math.abs(x) * 0.06 - jump * (30 - Math.abs(x) * 0.3), () => {
      pen.solid(oval(0, 0, 12.5 - Math.abs(x) * 0.06), ['#d3ee8e', '#9ccd50', '#6d9f38'], { depth: 2.6 });
      gleam(pen, 'M-5 -4Q-4 -7 -1 -8', 2.6);
    }, jump * 0.5);
  });
  pen.solid('M-62 4C-34 10 34 4 64 -7C50 24 -36 40 -62 4Z', dye.leaf, { depth: 4 });
  gleam(pen, 'M-40 14Q-10 22 18 16', 3);
  pen.line('M-61 4Q-70 2 -74 -6', '#423a33', 7.4);
  pen.line('M-61 4Q-70 2 -74 -6', dye.leaf[1], 3);
  pen.solid('M-70 -6Q-62 -10 -56 -4Q-50 0 -46 -3Q-46 6 -56 10Q-68 8 -70 -6Z', dye.grass, { depth: 1.4, width: 2 });
}, -0.16), 60);
