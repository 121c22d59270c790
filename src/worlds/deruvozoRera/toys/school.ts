import { box, dye, stage, type Pen, type Tones } from './pen';
import { registerToy } from './registerToy';

/** A pencil that stands on its blunt end. */
function uprightPencil(pen: Pen, tones: Tones) {
  pen.solid(box(-5.5, -52, 11, 52, 1), tones, { depth: 2 });
  pen.solid('M-5.5 -52L0 -66L5.5 -52Z', dye.cream, { depth: 1.6, print: () => pen.fill('M-4 -60H4V-70H-4Z', '#423a33') });
}

registerToy('bag', (pen, pulse) => {
  ([dye.sun, dye.rose, dye.leaf] as const).forEach((tones, index) => {
    const up = stage(pulse, 0.1 + index * 0.12, 0.7 + index * 0.12);
    const side = index - 1;
    pen.at(side * 12, -20 - up * 44, () => uprightPencil(pen, tones), side * 0.3 * up);
  });
  const give = Math.sin(pulse * Math.PI) * 0.05;
  pen.at(0, 0, () => {
    pen.cord('M-12 -86C-12 -102 12 -102 12 -86', dye.deep[1], 5);
    pen.solid('M-34 -60Q-50 -54 -48 -22Q-48 -10 -38 -10ZM34 -60Q50 -54 48 -22Q48 -10 38 -10Z', dye.deep, { depth: 2 });
    pen.solid('M-38 -14V-54C-38 -78 -26 -89 0 -89C26 -89 38 -78 38 -54V-14Q38 0 26 0H-26Q-38 0 -38 -14Z', dye.blue, { depth: 4.4 });
    pen.line('M-30 -56C-30 -74 -20 -81 0 -81C20 -81 30 -74 30 -56', dye.sun[1], 3);
    pen.solid('M-28 -38H28V-14Q28 -6 20 -6H-20Q-28 -6 -28 -14Z', dye.blue, { depth: 2.4 });
    pen.solid('M-31 -46H31V-34Q31 -24 20 -24H-20Q-31 -24 -31 -34Z', dye.rose, { depth: 2.6 });
    pen.solid(box(-5, -30, 10, 13, 3), dye.sun, { depth: 1.6, width: 2 });
    pen.solid('M0 -74L3 -67L10 -66L5 -61L6 -54L0 -57L-6 -54L-5 -61L-10 -66L-3 -67Z', dye.sun, { depth: 1, width: 1.8 });
  }, 0, 1 + give, 1 - give);
}, 52);
