import { box, dye, ink, oval, stage, type Pen } from './pen';
import { gleam, wheel } from './pieces';
import { registerToy } from './registerToy';

/** Vehicles face left, the way the toy leaves the stage; a heavy one gathers itself before it rolls. */
function drive(pen: Pen, pulse: number, far: number, draw: (gone: number, bob: number) => void) {
  const gone = stage(pulse, 0.08, 1) * far;
  pen.at(-gone, 0, () => draw(gone, Math.sin(pulse * Math.PI * 5) * 1.4 * pulse));
}

const glass = ['#e6f6fa', '#b5dde8', '#8fc0d0'] as const;
const inside = ['#5b5148', '#4b423b', '#4b423b'] as const;

registerToy('bus', (pen, pulse) => drive(pen, pulse, 20, (gone, bob) => {
  const open = stage(pulse, 0.45, 0.95);
  pen.at(0, bob, () => {
    pen.solid('M-80 -70Q-79 -90 -62 -90H70Q80 -90 80 -78V-20Q80 -12 72 -12H-74Q-82 -12 -82 -20Z', dye.rose, {
      depth: 3.4,
      print: () => {
        pen.fill('M-90 -100H90V-48H-90Z', dye.cream[1]);
        pen.fill('M-90 -100H90V-84H-90Z', dye.cream[0]);
        pen.fill(box(-90, -42, 180, 5), dye.sun[1]);
        pen.fill(box(-90, -18, 180, 8), dye.rose[2]);
      },
    });
    pen.solid('M-80 -52L-77 -76Q-76 -79 -73 -79H-66V-50H-78Z', glass, { depth: 2, width: 2 });
    // Two panes without glass but with bars, then the doors.
    for (const x of [-32, -7, 18]) {
      pen.solid(box(x, -78, 21, 25, 4), glass, { depth: 2, width: 2 });
      pen.line(`M${x + 2} -66H${x + 19}`, '#7d959c', 1.6);
    }
    for (const x of [-59, 46]) {
      pen.solid(box(x, -78, 21, 62, 3), inside, { depth: 0, width: 2 });
      pen.fill(box(x + 1, -26, 19, 4) + box(x + 1, -19, 19, 3), '#8d8076');
      for (const leaf of [0, 1]) {
        pen.at(x + leaf * 21, 0, () => {
          pen.solid(box(0, -78, 10.5, 62, 2), dye.sun, { depth: 1, width: 1.8 });
          pen.solid(box(2.4, -73, 5.7, 26, 2), glass, { depth: 1, width: 1.2 });
        }, 0, (leaf ? -1 : 1) * (1 - open * 0.78), 1);
      }
    }
    pen.solid(oval(-77, -30, 4.4, 5), dye.sun, { depth: 1, width: 1.8 });
    pen.fill(box(75, -36, 4, 10, 2), dye.clay[1]);
    pen.line('M-84 -15H-70M70 -15H82', ink, 4.6);
  });
  for (const x of [-30, 32]) {
    pen.fill(oval(x, -14, 17), ink);
    wheel(pen, x, -13, 13.5, -gone / 7);
  }
}), 86);

registerToy('auto', (pen, pulse) => drive(pen, pulse, 20, (gone, bob) => {
  pen.at(0, bob, () => {
    // The seats in the shade of the hood.
    pen.fill('M-42 -78H56V-18H-40Z', '#4d4540');
    pen.solid('M14 -52Q14 -57 20 -57H40V-20H6V-34H14Z', dye.plum, { depth: 2, width: 2 });
    pen.solid(box(-22, -38, 18, 9, 3), dye.plum, { depth: 1.4, width: 2 });
    pen.line('M-47 -48L-34 -54M-36 -58L-31 -51', '#b8c2c5', 3.4);
    pen.solid('M-52 -50L-42 -82H-34L-42 -46Z', glass, { depth: 1.6, width: 2 });
    pen.solid('M-52 -50Q-40 -50 -37 -40L-31 -22H12L16 -44H60Q66 -44 66 -37V-20Q66 -11 57 -11H-34Q-36 -26 -50 -26Q-60 -26 -65 -16Q-72 -18 -70 -27Q-66 -48 -52 -50Z', dye.leaf, {
      depth: 3.4,
      print: () => pen.fill(box(-31, -17, 100, 4), dye.sun[1]),
    });
    pen.solid('M-46 -76C-46 -90 -34 -97 -18 -97H30C52 -97 62 -88 63 -68L64 -42H36V-64Q36 -75 25 -75H-44Q-46 -75 -46 -76Z', dye.sun, { depth: 4 });
    pen.line('M38 -54H62', dye.sun[2], 2.4);
    pen.solid(box(43, -72, 13, 11, 3), ['#6d625a', '#6d625a', '#6d625a'], { depth: 0, width: 1.8 });
    pen.solid(oval(-64, -36, 6, 7), dye.cream, { depth: 1.4, width: 2 });
    gleam(pen, 'M-24 -90H18', 3.4);
  });
  wheel(pen, -49, -11, 12, -gone / 7);
  pen.fill('M22 -12A17 17 0 0 1 56 -12Z', ink);
  wheel(pen, 39, -12, 12.5, -gone / 7);
}), 72);
