import { dye, ink, oval, stage, type Tones } from './pen';
import { basket, fruitLeaf, gleam } from './pieces';
import { registerToy } from './registerToy';

const mango = 'M6 -88C30 -88 44 -66 41 -42C38 -16 18 -1 -6 -1C-26 -1 -44 -10 -43 -24C-42 -33 -33 -34 -29 -44C-23 -62 -18 -88 6 -88Z';

registerToy('mango', (pen, pulse) => {
  const arc = stage(pulse, 0.06, 1);
  const stored = stage(pulse, 0, 0.5);
  pen.at(52, 0, () => basket(pen, () => undefined), 0, 0.86 * stored);
  pen.at(arc * 9, -arc * 22, () => {
    pen.solid(mango, dye.sun, {
      depth: 5,
      print: () => {
        pen.fill('M8 -92C50 -92 50 -50 38 -30C42 -60 28 -72 2 -84Z', 'rgba(229, 97, 74, .55)');
        pen.fill('M46 -44C42 -10 14 6 -14 2C14 -6 32 -20 46 -44Z', 'rgba(213, 110, 40, .35)');
      },
    });
    gleam(pen, 'M-14 -60Q-9 -74 0 -78', 4.4);
    pen.line('M6 -87Q5 -94 10 -99', ink, 7);
    pen.line('M6 -87Q5 -94 10 -99', dye.wood[2], 3);
    fruitLeaf(pen, 8, -95, 0.25, 1.1);
  }, arc * 0.3);
}, 50);

const lime: Tones = ['#c9e57c', '#8fc043', '#64952f'];

registerToy('lime', (pen, pulse) => {
  const apart = stage(pulse, 0, 0.9) * 17;
  pen.at(-18 - apart, -31, () => {
    pen.solid('M0 -31C20 -31 33 -17 34 -2C34 17 19 31 0 31C-19 31 -34 17 -34 -2C-33 -17 -20 -31 0 -31Z', lime, { depth: 5 });
    pen.fill(oval(-4, -24, 4, 2), '#5d8a2c');
    gleam(pen, 'M-23 -8Q-20 -18 -11 -21', 4);
  }, -apart * 0.03);
  pen.at(26 + apart, -25, () => {
    pen.solid(oval(0, 0, 27, 25), lime, { depth: 3 });
    pen.fill(oval(-1, -1, 22.5, 20.5), '#f4f8d4');
    for (let slice = 0; slice < 8; slice++) pen.at(-1, -1, () => pen.fill('M0 -3L5.8 -16Q0 -20.5 -5.8 -16Z', '#bfdf6b'), (slice * Math.PI) / 4, 1.05, 0.98);
  }, apart * 0.04);
}, 66);
