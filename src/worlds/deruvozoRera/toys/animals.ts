import { dye, ink, oval, stage, type Tones } from './pen';
import { registerToy } from './registerToy';

const coat: Tones = ['#f3c58c', '#dda260', '#b67a40'];
const farCoat: Tones = ['#c58a4c', '#b67a40', '#9a6432'];
const leg = 'M-8 -6Q0 -12 8 -6L6 22Q7 30 0 31H-9Q-13 31 -12 26Q-10 23 -6 22Z';

registerToy('dog', (pen, pulse, clock) => {
  const run = stage(pulse, 0.16, 0.6);
  const stride = Math.sin(clock * 15 + 1) * 0.62 * run;
  const bob = Math.abs(Math.cos(clock * 15 + 1)) * 5 * run;
  const paw = (x: number, y: number, tones: Tones, swing: number) =>
    pen.at(x, y, () => pen.solid(leg, tones, { depth: 1.6, print: () => pen.fill('M-20 20H20V40H-20Z', dye.cream[0]) }), swing);
  pen.at(0, -bob, () => {
    pen.at(37, -47, () => pen.cord('M0 0C16 -4 25 -20 15 -31C8 -38 -2 -32 3 -24', coat[1], 7), Math.sin(clock * (2 + 16 * run)) * (0.08 + 0.22 * run));
    paw(-13, -31, farCoat, -stride);
    paw(36, -31, farCoat, stride);
    paw(-24, -31, coat, stride);
    pen.solid('M-34 -58C-20 -60 -4 -55 12 -55C32 -56 47 -52 47 -36C47 -26 42 -20 33 -21C20 -23 10 -20 -4 -18C-24 -16 -38 -24 -39 -38Q-40 -50 -34 -58Z', coat, {
      depth: 4,
      print: () => pen.fill('M-46 -44C-20 -40 -24 -24 8 -25V0H-46Z', dye.cream[0]),
    });
    paw(27, -31, coat, -stride);
    pen.at(-26, -58, () => {
      pen.solid('M6 -28L0 -48Q14 -44 17 -24Z', farCoat, { depth: 1.6 });
      if (pulse > 0.3) pen.at(-25, 2, () => pen.solid('M-5 0H6Q8 13 1 14Q-6 13 -5 0Z', dye.rose, { depth: 1, width: 1.8 }), 0.2, 1, stage(pulse, 0.3, 0.7));
      pen.solid('M4 -31C18 -24 18 -2 6 4C-4 9 -24 9 -36 3C-45 -2 -44 -12 -35 -14C-28 -16 -27 -19 -24 -25C-18 -36 -6 -37 4 -31Z', coat, {
        depth: 3.6,
        print: () => pen.fill('M-50 -6C-36 -10 -22 -10 -14 0Q-10 8 -14 14H-50Z', dye.cream[0]),
      });
      pen.solid('M-7 -31Q-4 -49 4 -52Q18 -42 15 -25Q4 -22 -7 -31Z', coat, { depth: 2, print: () => pen.fill('M-1 -31Q1 -42 5 -46Q12 -38 10 -28Z', dye.rose[0]) });
      pen.fill(oval(-15, -16, 3.1, 3.9), ink);
      pen.fill(oval(-16, -17.4, 1.2), '#ffffff');
      pen.solid(oval(-40, -9, 5, 4.2), dye.ink, { depth: 1, width: 1.6 });
      pen.line('M-36 -4Q-30 3 -21 0', ink, 2);
    }, Math.sin(clock * 1.6) * 0.045 - run * 0.08);
    pen.cord('M-35 -47Q-22 -44 -10 -53', dye.rose[1], 5, 1.8);
    pen.solid(oval(-27, -41, 4.6), dye.sun, { depth: 1.2, width: 1.8 });
  });
}, 54);
