import { dye, oval, stage } from './pen';
import { gleam } from './pieces';
import { registerToy } from './registerToy';

const segments = [dye.rose[1], dye.cream[0], dye.teal[1], dye.sun[1], dye.blue[1], dye.cream[0]];

registerToy('ball', (pen, pulse) => {
  // It gives under the push before it flies.
  const squash = Math.sin(Math.PI * Math.min(1, pulse / 0.24)) * 0.14;
  const up = stage(pulse, 0.1, 1);
  pen.at(0, -up * 63, () => {
    pen.at(0, -29, () => {
      pen.solid(oval(0, 0, 29), dye.rose, {
        depth: 5,
        print: () =>
          pen.at(-5, -8, () => {
            segments.forEach((colour, index) => pen.at(0, 0, () => {
              pen.fill('M0 0Q14 -22 4 -48H54L40 18Q20 -4 0 0Z', colour);
              pen.line('M0 0Q14 -22 4 -48', '#423a33', 1.8);
            }, (index * Math.PI) / 3));
            pen.solid(oval(0, 0, 5.5), dye.cream, { depth: 1, width: 1.8 });
          }, up * 4.4),
      });
      gleam(pen, 'M-19 -10Q-16 -17 -9 -20', 4);
    });
  }, 0, 1 + squash, 1 - squash);
}, (pulse) => 38 - stage(pulse, 0.1, 1) * 10);
