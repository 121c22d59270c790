/*
 * Registers fruit, most of it drawn standing on y 0 so that it can tip and squash against the
 * ground. Several share `hop`, which computes one jump from `pulse` and calls back to draw the
 * fruit inside the moved group; the others slide apart, peel open or pour by their own rules.
 * Stalks and leaves that grow from behind a fruit are painted before it, and marks on the skin
 * after it. Nothing is remembered between calls.
 */
import { dye, ink, oval, stage, type Pen, type Tones } from './pen';
import { basket, fruitLeaf, gleam, pouredStream } from './pieces';
import { registerToy } from './registerToy';

const mango = 'M6 -88C30 -88 44 -66 41 -42C38 -16 18 -1 -6 -1C-26 -1 -44 -10 -43 -24C-42 -33 -33 -34 -29 -44C-23 -62 -18 -88 6 -88Z';

registerToy('mango', (pen, pulse) => {
  const arc = stage(pulse, 0.06, 1);
  const stored = stage(pulse, 0, 0.5);
  // Grows from nothing and has its full size by pulse 0.5, while the mango is still moving. The
  // callback draws nothing, so the basket stays empty, and the mango painted next stands in front.
  pen.at({ x: 52, across: 0.86 * stored }, () => basket(pen, () => undefined));
  pen.at({ x: arc * 9, y: -arc * 22, turn: arc * 0.3 }, () => {
    pen.solid(mango, dye.sun, {
      depth: 5,
      print: () => {
        pen.fill('M8 -92C50 -92 50 -50 38 -30C42 -60 28 -72 2 -84Z', 'rgba(229, 97, 74, .55)');
        pen.fill('M46 -44C42 -10 14 6 -14 2C14 -6 32 -20 46 -44Z', 'rgba(213, 110, 40, .35)');
      },
    });
    gleam(pen, 'M-14 -60Q-9 -74 0 -78', 4.4);
    // An ink stroke 7 wide under a brown one 3 wide leaves an outline of 2 on both sides of the
    // stem.
    pen.line('M6 -87Q5 -94 10 -99', ink, 7);
    pen.line('M6 -87Q5 -94 10 -99', dye.wood[2], 3);
    fruitLeaf(pen, 8, -95, 0.25, 1.1);
  });
}, 50);

const lime: Tones = ['#c9e57c', '#8fc043', '#64952f'];

registerToy('lime', (pen, pulse) => {
  // A distance, not a share: it grows to 17 and moves both pieces outwards. Their turns derive
  // from it, up to -0.51 for the whole lime, close to what a ball of radius 34 turns when it rolls
  // 17 units.
  const apart = stage(pulse, 0, 0.9) * 17;
  pen.at({ x: -18 - apart, y: -31, turn: -apart * 0.03 }, () => {
    pen.solid('M0 -31C20 -31 33 -17 34 -2C34 17 19 31 0 31C-19 31 -34 17 -34 -2C-33 -17 -20 -31 0 -31Z', lime, { depth: 5 });
    pen.fill(oval(-4, -24, 4, 2), '#5d8a2c');
    gleam(pen, 'M-23 -8Q-20 -18 -11 -21', 4);
  });
  pen.at({ x: 26 + apart, y: -25, turn: apart * 0.04 }, () => {
    pen.solid(oval(0, 0, 27, 25), lime, { depth: 3 });
    pen.fill(oval(-1, -1, 22.5, 20.5), '#f4f8d4');
    // Eight slices at steps of a quarter pi close the circle; changing the count means changing
    // the divisor.
    for (let slice = 0; slice < 8; slice++) pen.at({ x: -1, y: -1, turn: (slice * Math.PI) / 4, across: 1.05, down: 0.98 }, () => pen.fill('M0 -3L5.8 -16Q0 -20.5 -5.8 -16Z', '#bfdf6b'));
  });
}, 66);

/** A fruit that hops up and tips over to the side of its leaf. */
function hop(pen: Pen, pulse: number, draw: () => void, turn = 0.26) {
  // Swells and returns within the first 0.3 of the pulse, with its peak of 0.07 at 0.15. Capping
  // the ratio at 1 keeps the sine at zero from then on, so the fruit does not squash again.
  const squash = Math.sin(Math.PI * Math.min(1, pulse / 0.3)) * 0.07;
  // Begins at 0.12, shortly before the squash peaks, so crouch and leap run into each other.
  const up = stage(pulse, 0.12, 1);
  // Widening by the amount it flattens keeps the bulk roughly even: 1.07 by 0.93 at the peak. The
  // scaling is about y 0, so the base stays on the ground.
  pen.at({ y: -up * 9, turn: up * turn, across: 1 + squash, down: 1 - squash }, draw);
}

function stalk(pen: Pen, text: string) {
  pen.cord(text, dye.wood[2], 3.4, 2);
}

registerToy('apple', (pen, pulse) => hop(pen, pulse, () => {
  stalk(pen, 'M0 -70Q0 -84 8 -92');
  // Read straight from `pulse`, not from `hop`, so the leaf also turns on its own stalk, from -0.1
  // to 0.2.
  fruitLeaf(pen, 4, -80, -0.1 + pulse * 0.3, 1.05);
  pen.solid('M0 -70C14 -84 46 -80 46 -46C46 -18 26 2 12 0Q0 -4 -12 0C-26 2 -46 -18 -46 -46C-46 -80 -14 -84 0 -70Z', ['#f98a7d', '#e04848', '#b42f3d'], {
    depth: 6,
    print: () => pen.fill('M-12 -76Q0 -62 12 -76Q0 -67 -12 -76Z', 'rgba(90, 20, 30, .5)'),
  });
  gleam(pen, 'M-34 -46Q-34 -62 -22 -67', 5);
}), 48);

const guavaSkin: Tones = ['#e6f0a0', '#bfd765', '#8fab3f'];

registerToy('guava', (pen, pulse) => {
  // The negative turn given at the end of this call tips the fruit left, away from the cut half on
  // its right.
  hop(pen, pulse, () => pen.at({ x: -16 }, () => {
    pen.solid('M-8 -74L-5 -86L1 -79L7 -87L9 -74Z', dye.leaf, { depth: 1.4, width: 2 });
    pen.solid('M0 -76C20 -78 40 -60 40 -36C40 -12 22 0 0 0C-22 0 -40 -12 -40 -36C-40 -60 -20 -78 0 -76Z', guavaSkin, { depth: 6 });
    gleam(pen, 'M-28 -40Q-27 -54 -17 -60', 4.6);
    pen.fill(oval(-4, -24, 1.8) + oval(12, -58, 1.8) + oval(6, -42, 1.5) + oval(-18, -30, 1.5), '#8fab3f');
  }), -0.2);
  // Its other half shows the pink that a child knows it by.
  pen.at({ x: 28 + pulse * 5, y: -26, turn: pulse * 0.35 }, () => {
    pen.solid(oval(0, 0, 28, 26), guavaSkin, { depth: 2.4 });
    pen.fill(oval(0, 0, 23, 21), '#fbe3cf');
    pen.fill(oval(0, 0, 19, 17), '#f58a8c');
    pen.fill(oval(0, 0, 10, 9), '#fbb3a8');
    // Nine seeds, and nine steps of pi / 4.5 make one full turn.
    for (let seed = 0; seed < 9; seed++) pen.at({ turn: (seed * Math.PI) / 4.5 }, () => pen.fill(oval(0, -12, 1.7, 2.4), '#fff0d0'));
  });
}, 60);

registerToy('pear', (pen, pulse) => hop(pen, pulse, () => {
  stalk(pen, 'M0 -88Q-1 -98 6 -105');
  fruitLeaf(pen, 2, -94, 0.1 + pulse * 0.3, 0.95);
  pen.solid('M0 -91C14 -91 19 -78 21 -64C24 -48 42 -44 42 -24C42 -6 24 0 0 0C-24 0 -42 -6 -42 -24C-42 -44 -24 -48 -21 -64C-19 -78 -14 -91 0 -91Z', ['#f0f3a0', '#cfd856', '#9dab35'], {
    depth: 6,
    // The oval is centred at x 48, outside the pear, whose side reaches 42. Its left part, from 22
    // inwards to the edge, gives the blush on one side.
    print: () => pen.fill(oval(48, -22, 26, 30), 'rgba(240, 130, 70, .2)'),
  });
  gleam(pen, 'M-12 -72Q-14 -56 -26 -42', 4.6);
  pen.fill(oval(-6, -20, 1.6) + oval(6, -36, 1.6) + oval(-14, -30, 1.4) + oval(10, -14, 1.4), '#9dab35');
}), 46);

registerToy('tomato', (pen, pulse) => hop(pen, pulse, () => {
  pen.solid('M0 -64C16 -74 50 -66 50 -34C50 -8 28 0 0 0C-28 0 -50 -8 -50 -34C-50 -66 -16 -74 0 -64Z', ['#ff9a78', '#ee5138', '#be3429'], {
    depth: 6,
    print: () => pen.line('M-15 -66Q-32 -40 -22 -14M15 -66Q32 -40 22 -14', 'rgba(150, 30, 30, .22)', 4),
  });
  gleam(pen, 'M-38 -34Q-38 -48 -28 -54', 5);
  pen.at({ y: -62 }, () => {
    pen.solid('M0 -4Q10 -12 26 -6Q17 0 10 1Q18 8 17 17Q7 13 1 6Q-5 14 -16 16Q-15 7 -9 1Q-18 0 -27 -6Q-11 -12 0 -4Z', dye.leaf, { depth: 1.6, width: 2.2 });
    pen.cord('M0 -1Q0 -10 6 -15', dye.leaf[2], 3.4, 2);
  });
}), 50);

// The lemon is drawn around its own centre, so the inner group raises it by 33 to rest on the
// ground. Its tilt of -0.16 adds to the hop's 0.26 and ends at about 0.1.
registerToy('lemon', (pen, pulse) => hop(pen, pulse, () => pen.at({ y: -33, turn: -0.16 }, () => {
  fruitLeaf(pen, 44, -10, -0.7 + pulse * 0.3, 0.9);
  pen.solid('M-56 3Q-52 -6 -42 -10C-32 -34 30 -36 42 -9Q54 -7 54 1Q54 9 43 10C30 34 -30 36 -42 12Q-54 12 -56 3Z', ['#fff7a0', '#fbe045', '#d9ae22'], { depth: 6 });
  gleam(pen, 'M-30 -9Q-22 -22 -6 -24', 4.8);
  pen.fill(oval(-8, 4, 1.6) + oval(8, -10, 1.6) + oval(20, 6, 1.6) + oval(2, 17, 1.6) + oval(-22, 8, 1.5) + oval(28, -7, 1.5), '#d9ae22');
})), 52);

const peel: Tones = ['#fff09a', '#fbd53e', '#d9a21f'];

registerToy('banana', (pen, pulse) => {
  const open = stage(pulse, 0.05, 0.95);
  pen.at({ x: 4, turn: 0.1 }, () => {
    // The fruit itself, then the strips of peel that cover it until they fall.
    pen.solid('M-2 -96C14 -84 24 -60 18 -34L-12 -28C-8 -50 -8 -74 -10 -92Q-8 -98 -2 -96Z', ['#fffdf0', '#fff3cf', '#e8d29b'], { depth: 3.4 });
    // The strips turn about their lower ends and fall to opposite sides, each by roughly a right
    // angle.
    pen.at({ x: -8, y: -40, turn: -open * 1.6 }, () => pen.solid('M-4 8C-8 -14 -8 -36 -4 -56L6 -58C12 -38 14 -14 12 6Z', peel, { depth: 2.6 }));
    pen.at({ x: 14, y: -40, turn: open * 1.5 }, () => pen.solid('M6 8C14 -16 4 -42 -14 -60L-22 -58C-12 -40 -10 -14 -10 6Z', peel, { depth: 2.6 }));
    // After the strips, so the lower peel hides the points they hinge on.
    pen.solid('M-12 -44Q2 -34 23 -46C23 -24 6 -4 -22 0Q-30 0 -30 -5Q-30 -9 -24 -12C-16 -18 -12 -30 -12 -44Z', peel, { depth: 3.4 });
    pen.solid('M-30 -5Q-30 -9 -25 -11L-20 -1Q-30 1 -30 -5Z', dye.ink, { depth: 0, width: 2 });
    // The tip fades three times as fast as the peel opens. It reaches 0 when `open` is one third
    // and the strips have turned about half a radian, so it does not hang in the air above them.
    pen.faded(1 - open * 3, () => pen.solid('M-12 -94L-14 -108H-4L0 -96Q-6 -92 -12 -94Z', ['#dbe27a', '#b8c24a', '#8d9a30'], { depth: 1.6 }));
  });
}, 46);

registerToy('coconut', (pen, pulse) => {
  const tip = stage(pulse, 0, 0.8);
  const hairs = 'M-2 -34L-7 -45M5 -35L6 -47M11 -34L18 -43';
  pen.at({ x: 26, y: -38 }, () => {
    // Before the shell, which covers the roots of the hairs.
    pen.line(hairs, '#7a5232', 3);
    pen.solid(oval(0, 0, 37), ['#b98655', '#8f6239', '#694425'], {
      depth: 6,
      print: () => pen.line('M-28 -10Q-20 -26 -6 -31M-30 8Q-24 -8 -14 -16M8 30Q22 24 29 8M-10 32Q8 28 16 20M14 -6Q20 -16 16 -26', '#694425', 2.4),
    });
    pen.fill(oval(-2, -8, 4, 5) + oval(12, -8, 4, 5) + oval(5, 4, 4, 5), '#4c2f18');
  });
  // No water before 0.35, then a visible trickle at once: 0.14 at the start, about 0.99 at pulse
  // 1. The half shell follows and hides where the stream begins.
  if (pulse >= 0.35) pen.at({ x: -58, y: -36, across: 0.8, down: 0.55 }, () => pouredStream(pen, 0, 0, 0.14 + (pulse - 0.35) * 1.3, '#dff1f6'));
  pen.at({ x: -26, y: -28 - tip * 14, turn: tip * -0.5 }, () => {
    pen.solid(oval(0, 0, 34, 31), ['#b98655', '#8f6239', '#694425'], { depth: 3 });
    pen.solid(oval(-1, -1, 28, 25), dye.paper, { depth: 2, width: 1.8 });
    pen.fill(oval(-1, 0, 18, 15), '#d5dfdd');
    pen.fill(oval(1, 4, 16, 11), '#eef6f6');
  });
}, 66);
