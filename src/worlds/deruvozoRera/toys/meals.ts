/*
 * Draws food and registers the painters as the module loads. The pulse drives the movement; only
 * the idli also takes the clock, for steam that goes on rising while the pulse stands still.
 * Shapes and tones that recur are constants, so the pen finds the same path text in its cache
 * again, and small functions take a position for parts drawn several times. Rice and dal leave the
 * drawing to bowlOfGrains and differ in what they pass to it.
 */
import { dye, oval, stage, type Pen, type Tones } from './pen';
import { bowlOfGrains, gleam, steam } from './pieces';
import { registerToy } from './registerToy';

const dough: Tones = ['#fbe6bf', '#f1d09a', '#cf9f63'];
/**
 * Six ovals joined into one path text, so that a single fill draws them all.
 */
const roasted = oval(-20, -4, 6, 3) + oval(2, -11, 7, 3.2) + oval(20, -3, 6, 3.4) + oval(-2, 5, 7, 3) + oval(-26, 5, 3, 2) + oval(13, 9, 4, 2);

registerToy('roti', (pen, pulse) => {
  const puff = stage(pulse, 0.25, 1);
  // Overlaps the puff, which begins at 0.25: the roti is already swelling while the pin finishes
  // its way down at 0.6.
  const press = stage(pulse, 0, 0.6);
  // A round board on three feet.
  pen.solid('M-44 -14H-30L-32 0H-40ZM30 -14H44L40 0H32ZM-7 -8H7L5 3H-5Z', dye.wood, { depth: 2 });
  pen.solid('M-56 -36V-27A56 25 0 0 0 56 -27V-36Z', [dye.wood[1], dye.wood[2], dye.wood[2]], { depth: 2 });
  pen.solid(oval(0, -36, 56, 25), dye.wood, { depth: 2.4 });
  pen.at({ x: 2, y: -36 }, () => pen.solid(oval(0, 0, 44, 18), dough, { depth: 2.4 }));
  // Air lifts the top roti while its near edge stays on the board.
  pen.at({ x: -2, y: -22, across: 1 - puff * 0.05, down: 1 + puff * 0.75 }, () => pen.solid(oval(0, -18, 43, 18), dough, {
    depth: 3.6,
    // The spots are laid out around 0, 0, so they need the same -18 as the oval. Being in the
    // print, they stretch with the roti as it puffs.
    print: () => pen.at({ y: -18 }, () => {
      pen.fill(roasted, '#c98a4a');
      pen.fill(oval(2, -11, 3.4, 1.4) + oval(20, -3, 2.8, 1.5) + oval(-20, -4, 2.6, 1.3), '#8f5a2c');
    }),
  }));
  // The pin comes down 7 units and levels out from a slant of -0.13 to 0.
  pen.at({ y: -70 + press * 7, turn: -0.13 + press * 0.13 }, () => {
    pen.solid('M-62 -4H-44V4H-62Q-66 0 -62 -4ZM44 -4H62Q66 0 62 4H44Z', [dye.clay[0], dye.clay[1], dye.clay[2]], { depth: 2 });
    pen.solid('M-44 -7Q0 -13 44 -7Q48 0 44 7Q0 13 -44 7Q-48 0 -44 -7Z', dye.wood, { depth: 3.6 });
    pen.line('M-30 -4Q0 -8 22 -5', '#f7dcb4', 2.6);
  });
}, 60);

const shell: Tones = ['#fff4e2', '#f6dcbc', '#d8b088'];
const shellBack: Tones = ['#e7cdb0', '#fffaf0', '#fffaf0'];

registerToy('egg', (pen, pulse) => {
  const apart = stage(pulse, 0.15, 0.95);
  // The whole egg shakes until it breaks. The sine starts at 0 and 0.15 * 42 is about one full
  // wave, so the egg is upright again when the halves take over; change one number and the other
  // must follow.
  if (pulse < 0.15) {
    pen.at({ turn: Math.sin(pulse * 42) * 0.07 }, () => {
      pen.solid('M0 -88C20 -88 37 -56 37 -36C37 -14 21 0 0 0C-21 0 -37 -14 -37 -36C-37 -56 -20 -88 0 -88Z', shell, { depth: 6 });
      gleam(pen, 'M-22 -44Q-19 -60 -10 -70', 5);
    });
    return;
  }
  // Starts at a quarter of its size, not at 0. No height is given, so it grows evenly both ways.
  const white = 0.25 + apart * 0.75;
  pen.at({ y: -2, across: white }, () => {
    pen.solid('M-46 -6C-46 -16 -20 -14 0 -15C22 -16 48 -14 46 -5C44 4 18 5 -2 5C-24 5 -46 4 -46 -6Z', dye.paper, { depth: 1.6 });
    pen.solid('M-18 -9Q-16 -28 1 -28Q18 -28 20 -9Q0 -2 -18 -9Z', ['#ffe08a', '#fbb02f', '#de8a1d'], { depth: 3 });
    gleam(pen, 'M-9 -16Q-7 -21 -1 -22', 3);
  });
  for (const side of [-1, 1]) {
    // The right half is the left one mirrored by a negative width; the turn is applied outside the
    // mirroring, so both lean outwards. At the start each reaches 3 + 37 * 0.92, about 37, the
    // half width of the whole egg, so the change does not jump sideways.
    pen.at({ x: side * (3 + apart * 32), y: -38 - apart * 16, turn: side * apart * 0.7, across: side === 1 ? -0.92 : 0.92, down: 0.92 }, () => {
      // The back of the shell goes first, and the front then leaves only its jagged edge in sight.
      pen.solid('M0 -30L9 -22L-1 -12L10 -2L-1 8L9 18L0 30C8 24 12 -20 0 -30Z', shellBack, { depth: 1 });
      pen.solid('M0 -49C-20 -49 -37 -18 -37 2C-37 24 -21 38 0 38L8 26L-3 14L9 2L-3 -11L8 -24L-2 -36Z', shell, { depth: 5 });
    });
  }
}, 46);

const crumb: Tones = ['#fff6df', '#fbe5b8', '#e6c285'];
const crust: Tones = ['#e2a462', '#c57c3c', '#9a5a28'];
const sliceShape = 'M-26 0Q-32 0 -32 -6V-38C-42 -42 -42 -68 -20 -70H20C42 -68 42 -42 32 -38V-6Q32 0 26 0Z';

registerToy('bread', (pen, pulse) => {
  // The front slices come up first, the end crust stays.
  [4, 3, 2, 1, 0].forEach((slice) => {
    // Slice 0 rises from pulse 0 to 0.5 and slice 3 from 0.48 to 0.98. Slice 4 is the end crust
    // and gets 0.
    const up = slice < 4 ? stage(pulse, slice * 0.16, 0.5 + slice * 0.16) * 6 : 0;
    // Drawing runs from slice 4 to 0, so each nearer slice covers part of the one behind it. The
    // lean fades with the distance from the front: -0.144 for slice 0, none for slice 3.
    pen.at({ x: -20 + slice * 10, y: -slice * 1.6 - up, turn: (slice - 3) * up * 0.008 }, () => {
      pen.solid(sliceShape, crust, { depth: 2 });
      if (slice === 4) return;
      // The same outline, made smaller, leaves a border of crust. The front slice gets the lighter
      // crumb, those behind it the shaded one.
      pen.at({ y: -3.4, across: 0.86, down: 0.9 }, () => pen.fill(sliceShape, slice ? crumb[2] : crumb[1]));
      if (slice) return;
      pen.fill(oval(-14, -46, 2.4, 1.6) + oval(6, -54, 2, 1.4) + oval(15, -30, 2.4, 1.6) + oval(-8, -22, 2, 1.4) + oval(-2, -38, 1.6), crumb[2]);
      gleam(pen, 'M-27 -50Q-28 -60 -18 -62', 3);
    });
  });
}, 58);

registerToy('butter', (pen, pulse) => {
  const melt = stage(pulse, 0.1, 0.9);
  const sag = Math.sin(pulse * Math.PI * 2) * 0.05;
  pen.solid('M-64 -10Q0 -2 64 -10Q62 -1 46 0H-46Q-62 -1 -64 -10Z', dye.blue, { depth: 2 });
  pen.solid(oval(0, -11, 64, 11), dye.paper, { depth: 2, print: () => pen.line(oval(0, -11, 57, 8), dye.blue[0], 2) });
  // Melt is also the width, so at 0 the pen skips the puddle and none shows at rest.
  pen.at({ x: -14, y: -9, across: melt }, () => pen.solid('M-40 0C-42 -7 -20 -9 0 -8C24 -9 44 -6 40 1C36 7 14 6 0 6C-18 6 -38 6 -40 0Z', dye.sun, { depth: 1.4, width: 2 }));
  // Spreads as it sinks, to 1.06 wide and 0.86 high. The base is at y 0 of this pose, so it stays
  // on the plate while the top comes down.
  pen.at({ x: 4, y: -12, turn: sag, across: 1 + melt * 0.06, down: 1 - melt * 0.14 }, () => {
    pen.solid('M-40 -34L-24 -50H42L28 -34Z', ['#fff6c4', '#ffea9b', '#ffea9b'], { depth: 1.4 });
    pen.solid('M28 -34L42 -50V-16L28 0Z', ['#eeb53c', '#eeb53c', '#d99a2a'], { depth: 1.4 });
    pen.solid('M-40 -34H28V0H-40Z', ['#fff0b0', '#ffd966', '#ecb640'], { depth: 3 });
    pen.line('M-18 -33V-1M5 -33V-1', '#ecb640', 2);
  });
  // The pat on top slips down first.
  pen.at({ x: -2 - melt * 14, y: -62 + melt * 6, turn: -melt * 0.3 }, () => {
    pen.solid('M-17 0L-9 -8H18L10 0Z', ['#fff6c4', '#ffea9b', '#ffea9b'], { depth: 1, width: 2 });
    // Front and side share one path, unlike those of the block, which need tones of their own.
    pen.solid('M-17 0H10V8H-17ZM10 0L18 -8V0L10 8Z', ['#fff0b0', '#ffd966', '#ecb640'], { depth: 1.4, width: 2 });
  });
}, 62);

// Long, thin grains in a full heap; the dal below passes almost round ones and a heap flattened to
// 0.62.
registerToy('rice', (pen, pulse) => bowlOfGrains(pen, dye.rose, dye.paper, pulse, [3.6, 1.9]), 46);

registerToy('dal', (pen, pulse) => bowlOfGrains(pen, dye.steel, ['#ffe27a', '#f8c137', '#d6921f'], pulse, [2.8, 2.6], 0.62, () => {
  // Its tempering: a red chilli and coriander.
  pen.at({ x: 8, y: -16 - stage(pulse, 0.2, 1) * 8, turn: -0.2 + pulse * 0.3 }, () => {
    // The garnish is drawn after the heap's pose has closed, so it is not flattened with it. The
    // near wall of the bowl still comes later and covers whatever hangs below the rim.
    pen.solid('M-14 4C-6 -4 6 -6 16 -2C8 4 -4 8 -14 4Z', ['#ff8a72', '#d93a34', '#a32530'], { depth: 1.4, width: 1.8 });
    pen.cord('M16 -2L21 -5', dye.leaf[2], 1.6, 1.4);
  });
  pen.at({ x: -16, y: -13 - stage(pulse, 0.3, 1) * 11, turn: pulse * -0.5 }, () => pen.solid('M0 8Q-2 2 -9 2Q-12 -4 -5 -5Q-4 -12 2 -9Q9 -12 9 -5Q13 0 7 3Q3 3 0 8Z', dye.leaf, { depth: 1.4, width: 1.8 }));
}), 46);

const cake: Tones = ['#ffffff', '#fbf7ee', '#d9d0c0'];

function idli(pen: Pen, x: number, y: number, turn = 0) {
  pen.at({ x, y, turn }, () => {
    pen.solid('M-27 -2C-26 -16 -14 -20 0 -20C14 -20 26 -16 27 -2C24 8 12 10 0 10C-12 10 -24 8 -27 -2Z', cake, { depth: 4 });
    pen.line('M-24 -1Q0 7 24 -1', '#d9d0c0', 2);
    pen.fill(oval(-8, -12, 1.6, 1) + oval(5, -14, 1.6, 1) + oval(13, -8, 1.6, 1) + oval(-15, -7, 1.6, 1), '#cfc5b3');
  });
}

registerToy('idli', (pen, pulse, clock) => {
  const lift = stage(pulse, 0.05, 0.9);
  pen.solid('M-34 -14H34L28 0H-28Z', dye.steel, { depth: 3 });
  pen.solid('M-56 -26Q0 -8 56 -26Q52 -12 34 -9H-34Q-52 -12 -56 -26Z', dye.steel, { depth: 3 });
  pen.solid(oval(0, -27, 56, 15), dye.steel, { depth: 2 });
  pen.fill(oval(0, -26, 49, 11), '#9fafb6');
  idli(pen, 0, -42);
  idli(pen, -26, -30);
  idli(pen, 26, -30);
  // Last of the four, so it rests on the others, and the only one that lifts.
  idli(pen, 0, -60 - lift * 15, lift * -0.14);
  // Lift is the strength of the steam: at 0 the wisps are not drawn, so they do not count when the
  // toy is measured at rest.
  steam(pen, 0, -80, clock, lift);
}, 56);

const crisp: Tones = ['#fff0c0', '#f9ca70', '#d9943a'];
const bananaLeaf = 'M-72 -16C-50 -34 44 -36 72 -18C54 2 -46 6 -72 -16Z';

/**
 * The point given is the centre of the rim; the cup hangs 16 units below it.
 */
function katori(pen: Pen, x: number, y: number, chutney: Tones) {
  pen.at({ x, y }, () => {
    pen.solid('M-17 0A17 5 0 0 0 17 0L13 13Q11 16 7 16H-7Q-11 16 -13 13Z', dye.steel, { depth: 2.4 });
    pen.solid(oval(0, 0, 17, 5.5), chutney, { depth: 1.6 });
  });
}

registerToy('dosa', (pen, pulse) => pen.at({ across: 0.86, down: 0.98 }, () => {
  const tip = stage(pulse, 0, 0.9);
  pen.solid(bananaLeaf, dye.leaf, { depth: 2.4, print: () => pen.line('M-72 -16Q0 -20 72 -18M-40 -17L-50 -30M-10 -18L-18 -34M20 -18L14 -34M48 -18L44 -32', dye.leaf[2], 2) });
  // The roll rears up at its open end, where the potato filling shows.
  pen.at({ x: 58, y: -22, turn: tip * 0.24 }, () => {
    // The pose has its origin at the right end of the roll, so a turn of 0.24 raises the left end
    // by about 28. Back layer, filling and outer sheet follow in that order, which leaves the
    // filling showing at the opening.
    pen.solid('M-112 -34Q-122 -30 -122 -16Q-122 -2 -112 0L8 2Q18 0 18 -12Q18 -26 8 -30Z', ['#a8641f', '#a8641f', '#7f4816'], { depth: 1 });
    pen.solid('M-108 -26Q-120 -28 -119 -18Q-124 -10 -114 -6Q-104 -4 -100 -14Z', dye.sun, { depth: 1.6, width: 1.8 });
    pen.solid('M-108 -37L8 -31Q20 -28 20 -13Q20 2 8 4L-100 5Q-112 4 -117 0Q-104 -4 -104 -18Q-104 -32 -108 -37Z', crisp, {
      depth: 5,
      print: () => {
        pen.fill(oval(-52, -20, 40, 9) + oval(2, -12, 14, 10), 'rgba(222, 138, 48, .5)');
        pen.fill('M-112 -40H-92Q-88 -16 -94 8H-120ZM8 -34H24V8H8Q14 -12 8 -34Z', 'rgba(190, 104, 32, .45)');
        pen.fill(oval(-70, -22, 2) + oval(-58, -17, 2) + oval(-46, -24, 2) + oval(-34, -18, 2) + oval(-24, -23, 1.6) + oval(-76, -15, 1.6), 'rgba(170, 90, 26, .6)');
      },
    });
    // The loose corner of the sheet.
    pen.solid('M-58 6L-22 -14Q4 -8 16 2Q12 5 8 5Z', crisp, { depth: 2, width: 2 });
  });
  // Outside the roll's pose and after it, so the cups stand still in front while it rears up.
  katori(pen, -16, -18, dye.paper);
  katori(pen, 22, -18, dye.clay);
}), 64);
