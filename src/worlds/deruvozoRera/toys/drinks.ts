import { box, dye, oval, stage } from './pen';
import { gleam, steam } from './pieces';
import { registerToy } from './registerToy';

const bottle = 'M-13 -82V-74C-13 -64 -28 -62 -28 -46V-9Q-28 0 -19 0H19Q28 0 28 -9V-46C28 -62 13 -64 13 -74V-82Z';

registerToy('milk', (pen, pulse) => {
  const pop = stage(pulse, 0, 0.7);
  const slosh = Math.sin(pulse * Math.PI * 2) * 0.16;
  pen.solid(bottle, ['#ffffff', '#d9ebef', '#b0cbd3'], {
    depth: 3,
    print: () => {
      pen.at(0, -66, () => {
        pen.fill(box(-50, 0, 100, 90), '#fffdf6');
        pen.line('M-50 0H50', '#e2d5bd', 2);
      }, slosh);
      pen.fill('M28 -82V0H12C22 -8 22 -30 20 -48C18 -60 8 -64 8 -78Z', 'rgba(160, 140, 110, .2)');
    },
  });
  // A cow's face on the label tells what is inside.
  pen.at(0, -29, () => {
    pen.solid('M-10 -10Q-21 -16 -21 -6Q-16 -1 -11 -3ZM10 -10Q21 -16 21 -6Q16 -1 11 -3Z', dye.clay, { depth: 1, width: 2 });
    pen.solid('M0 -16C11 -16 14 -8 12 2C11 12 8 17 0 17C-8 17 -11 12 -12 2C-14 -8 -11 -16 0 -16Z', dye.paper, {
      depth: 1,
      width: 2,
      print: () => {
        pen.fill('M-15 -18H0C0 -6 -6 2 -15 0Z', dye.clay[1]);
        pen.fill(oval(0, 13, 12, 8), dye.rose[0]);
      },
    });
    pen.fill(oval(-5.5, -3, 2) + oval(5.5, -3, 2), '#423a33');
    pen.fill(oval(-3.5, 11, 1.5) + oval(3.5, 11, 1.5), dye.rose[2]);
  });
  gleam(pen, 'M-22 -48V-18', 3.4);
  pen.at(0, -pop * 7, () => {
    pen.solid('M-16 -94Q-16 -97 -12 -97H12Q16 -97 16 -94V-82Q16 -79 12 -79H-12Q-16 -79 -16 -82Z', dye.blue, { depth: 2.4 });
    pen.line('M-8 -88V-83M0 -88V-83M8 -88V-83', dye.blue[2], 2);
  }, pop * 0.16);
}, 49);

registerToy('cup', (pen, pulse, clock) => {
  const lift = stage(pulse, 0.1, 1);
  pen.solid('M-56 -9A56 11 0 0 1 56 -9C50 -1 30 1 0 1C-30 1 -50 -1 -56 -9Z', dye.paper, { depth: 2 });
  pen.solid(oval(0, -10, 56, 9), dye.paper, { depth: 2 });
  pen.line(oval(0, -10, 44, 6), dye.rose[1], 2);
  pen.fill(oval(3, -9, 24 - 1, 4), '#d6ccbb');
  pen.at(0, -lift * 15, () => {
    pen.cord('M36 -58C62 -64 62 -28 30 -28', dye.paper[1], 7.4);
    pen.solid(oval(0, -70, 40, 10), ['#e8dfcf', '#e8dfcf', '#ffffff'], { depth: 2 });
    pen.fill(oval(0, -67.5, 33, 6.4), '#b9713f');
    pen.fill(oval(-7, -67.5, 19, 3), '#cf8a54');
    pen.solid('M-40 -70C-40 -40 -32 -14 -18 -12H18C32 -14 40 -40 40 -70A40 10 0 0 1 -40 -70Z', dye.paper, {
      depth: 4,
      print: () => {
        pen.line('M-40 -62Q0 -46 40 -62', dye.rose[1], 4);
        for (const [x, y] of [[-22, -38], [0, -33], [22, -38]] as const) {
          pen.fill(oval(x - 4, y, 4) + oval(x + 4, y, 4) + oval(x, y - 4, 4) + oval(x, y + 4, 4), dye.blue[1]);
          pen.fill(oval(x, y, 2.6), dye.sun[1]);
        }
      },
    });
    steam(pen, 0, -80, clock, lift);
  }, lift * -0.07);
}, 60);
