/*
 * Registers plants that open, sprout or sway. Petals and leaves are shared paths whose origin is
 * the point of attachment, so turning one swings it about its base and a negative `across` mirrors
 * it to the other side. Groups are nested along the stem, so a movement low down carries what
 * grows above it. Pots, soil and flower centres are painted late to hide the ends of stems and
 * petals.
 */
import { dye, oval, stage, type Tones } from './pen';
import { registerToy } from './registerToy';

const petal = 'M0 0C-12 -6 -14 -20 -4 -24Q0 -21 4 -24C14 -20 12 -6 0 0Z';
/**
 * Points up and to the right from its base; the left-hand leaves are the same path with a negative
 * `across`.
 */
const potLeaf = 'M0 0C4 -14 18 -20 32 -15C27 -3 14 5 0 0Z';

registerToy('pot', (pen, pulse) => {
  const open = stage(pulse, 0.15, 0.95);
  pen.cord('M0 -40Q-2 -62 0 -80', dye.leaf[2], 3.4, 2);
  // Leaves on the right, their mirror images on the left.
  for (const side of [1, -1]) {
    // `side` multiplies the turn as well as the width. Without it in the turn, one leaf would rise
    // while its mirror image sank.
    pen.at({ y: -44, turn: -0.05 * side * open, across: side * 1.25, down: 1.2 }, () => pen.solid(potLeaf, dye.leaf, { depth: 2 }));
    pen.at({ y: -60, turn: -0.35 * side - 0.08 * side * open, across: side * 0.95 }, () => pen.solid(potLeaf, dye.grass, { depth: 2 }));
  }
  pen.at({ y: -82 }, () => {
    // The turn is index - 2 times a spread. Closed, the outer petals lean 0.24; open, the spread
    // is 1.26, almost exactly a fifth of a full circle, so the five petals stand evenly around the
    // centre.
    for (let index = 0; index < 5; index++) {
      // A bud keeps its petals together; the outer ones lead when it opens.
      const turn = (index - 2) * (0.12 + open * 1.14);
      pen.at({ turn, across: 0.55 + open * 0.35, down: 0.75 + open * 0.2 }, () => pen.solid(petal, dye.rose, { depth: 2, width: 2 }));
    }
    // The centre grows by `open` while the green cup below shrinks by 1 - `open`, so one takes the
    // place of the other.
    pen.at({ across: open }, () => pen.solid(oval(0, 0, 6), dye.sun, { depth: 1.4, width: 1.8 }));
    pen.at({ across: 1 - open }, () => pen.solid('M-7 -5Q0 -2 7 -5Q6 6 0 6Q-6 6 -7 -5Z', dye.leaf, { depth: 1, width: 1.8 }));
  });
  pen.solid('M-32 -36L-24 -4Q-23 0 -18 0H18Q23 0 24 -4L32 -36Z', dye.clay, {
    depth: 4,
    print: () => {
      pen.line('M-32 -16L-24 -22L-16 -16L-8 -22L0 -16L8 -22L16 -16L24 -22L32 -16', dye.cream[0], 2.4);
      pen.fill('M-40 -36H40V-30H-40Z', 'rgba(110, 50, 30, .3)');
    },
  });
  // The rim goes last: it spans y -48 to -34 and hides both the foot of the stem at -40 and the
  // pot's upper edge at -36.
  pen.solid('M-36 -48H36Q39 -48 39 -45V-38Q39 -34 36 -34H-36Q-39 -34 -39 -38V-45Q-39 -48 -36 -48Z', dye.clay, { depth: 2.8 });
}, 46);

const kernel: Tones = ['#f1c68c', '#b97c42', '#83522a'];

registerToy('seed', (pen, pulse) => {
  const grow = stage(pulse, 0.12, 0.75);
  // Starts while the shoot is still growing, so the leaves spread before it has its full height.
  const unfold = stage(pulse, 0.4, 1);
  // The leaves inherit this scale on top of their own: with `grow` at 0.5 and their own width at
  // 0.6, the right leaf is 0.3 wide. Soil and seed follow and cover the base.
  pen.at({ x: 2, y: -20, across: grow }, () => {
    pen.cord('M0 2C-4 -12 6 -22 0 -40', dye.leaf[1], 4, 2);
    pen.at({ y: -38 }, () => {
      pen.at({ turn: 0.2 - unfold * 0.3, across: 0.3 + unfold * 0.6 }, () => pen.solid(potLeaf, dye.leaf, { depth: 2 }));
      // The sign of `across` mirrors the leaf. Its width goes from 0.2 to 0.75 and stays below
      // that of the right leaf, which reaches 0.9, so the pair is not quite even.
      pen.at({ turn: unfold * 0.3 - 0.5, across: -(0.2 + unfold * 0.55) }, () => pen.solid(potLeaf, dye.grass, { depth: 2 }));
    });
  });
  pen.solid('M-40 -2C-34 -14 -20 -18 0 -18C20 -18 34 -14 40 -2Q0 6 -40 -2Z', ['#a77a52', '#7d5537', '#593a25'], { depth: 3, print: () => pen.fill(oval(-20, -6, 2.4, 1.6) + oval(16, -4, 2.4, 1.6) + oval(26, -8, 1.8, 1.2) + oval(-8, -3, 1.8, 1.2), '#a77a52') });
  // It sinks a little into the soil as its root takes hold.
  pen.at({ y: -12 + grow * 3, turn: -0.2 - grow * 0.12 }, () => {
    pen.solid('M-20 -4C-20 -18 -4 -24 10 -22C20 -20 25 -14 24 -9C22 4 10 8 -4 8C-14 8 -20 4 -20 -4Z', kernel, { depth: 3.4 });
    pen.line('M-10 -8Q2 -16 14 -14', '#fbe3bd', 3);
  });
}, 40);

const longPetal = 'M0 0C-13 -10 -13 -32 0 -38C13 -32 13 -10 0 0Z';

registerToy('flower', (pen, pulse, clock) => {
  const spread = stage(pulse, 0.1, 1);
  // A gentle sway from `clock` plus one full wave over the pulse, which is zero at both ends and
  // so joins the idle motion without a jump.
  const sway = Math.sin(clock * 1.4) * 0.05 + Math.sin(pulse * Math.PI * 2) * 0.06;
  pen.at({ turn: sway }, () => {
    pen.cord('M0 0Q-5 -26 0 -62', dye.leaf[1], 5, 2.2);
    pen.at({ x: -2, y: -10, turn: -0.3 - spread * 0.2, across: 1.15 }, () => pen.solid(potLeaf, dye.leaf, { depth: 2.4 }));
    pen.at({ x: -2, y: -18, turn: 0.3 + spread * 0.2, across: -1.05 }, () => pen.solid(potLeaf, dye.leaf, { depth: 2.4 }));
    // Adds 1.6 times the sway to the stem's own, so the head leans 2.6 times as far as the stalk.
    pen.at({ y: -66, turn: sway * 1.6 }, () => {
      // The back ring opens after the front one.
      for (const [ring, tones] of [[0, ['#f08a2c', '#f08a2c', '#cc6a1c']], [1, dye.sun]] as const) {
        // The back ring grows from 0.95 to 1.15 and the front one from 0.84 to 1.04, so the back
        // petals still show beyond the front ones once both are open.
        const reach = (ring ? 0.84 : 0.95) + (ring ? spread : stage(pulse, 0.35, 1)) * 0.2;
        // The loop's `petal` is a number that hides the path of the same name; the shape drawn is
        // `longPetal`. Adding ring / 2 turns the front ring by half a step, which sets its petals
        // over the gaps of the back ring. The back ring gets a depth of 0.
        for (let petal = 0; petal < 8; petal++) pen.at({ turn: ((petal + ring / 2) * Math.PI) / 4, across: reach * 0.95, down: reach }, () => pen.solid(longPetal, tones, { depth: ring * 2.4, width: 2.2 }));
      }
      pen.solid(oval(0, 0, 13), ['#b5713c', '#8a4f28', '#633619'], { depth: 3 });
      pen.fill(oval(-4, -3, 1.6) + oval(3, -5, 1.6) + oval(5, 3, 1.6) + oval(-3, 5, 1.6) + oval(0, 0, 1.6), '#f1c68c');
    });
  });
}, 42);

registerToy('leaf', (pen, pulse, clock) => {
  const lift = stage(pulse, 0.05, 1);
  // Turns about a point in the middle of the blade, not the stalk, so the leaf tilts nearly in
  // place. The angle goes from about 0.16 to 0.91, with 0.06 of idle sway either way.
  pen.at({ y: -lift * 9, turn: 0.16 + Math.sin(clock * 1.5) * 0.06 + lift * 0.75, pivot: [0, -52] }, () => {
    pen.cord('M0 0Q-3 -10 0 -24', dye.leaf[2], 4, 2);
    // A peepal leaf, with the long tip that rain runs off.
    pen.solid('M0 -22C-12 -12 -40 -16 -44 -40C-46 -62 -20 -72 -8 -88C-3 -95 -2 -104 0 -112C2 -104 3 -95 8 -88C20 -72 46 -62 44 -40C40 -16 12 -12 0 -22Z', dye.leaf, {
      depth: 5,
      print: () => {
        // The midrib is 3 wide and the side veins 2, so they need separate strokes.
        pen.line('M0 -20V-104', '#d5ec9c', 3);
        pen.line('M0 -30Q-18 -32 -36 -46M0 -30Q18 -32 36 -46M0 -46Q-16 -50 -28 -64M0 -46Q16 -50 28 -64M0 -62Q-8 -68 -15 -78M0 -62Q8 -68 15 -78', '#d5ec9c', 2);
      },
    });
  });
}, 42);
