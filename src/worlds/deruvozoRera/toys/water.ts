/*
 * Draws three water toys, a tap, a bucket and a bar of soap, and registers each under its name
 * with a painter. A painter turns pulse into movement, through stage for a one-way motion and
 * through a sine for a sway, so this code keeps no state of its own between frames. Paint order
 * stands in for distance: what lies behind must be drawn first. The bucket even moves its handle
 * from behind the pail to the front halfway through.
 */
import { box, dye, ink, oval, stage, type Pen } from './pen';
import { gleam } from './pieces';
import { registerToy } from './registerToy';

const brass = ['#ffe79a', '#e8b845', '#b5822a'] as const;

registerToy('tap', (pen, pulse, clock) => {
  const turn = stage(pulse, 0, 0.6);
  const run = stage(pulse, 0.15, 0.75);
  pen.solid(oval(-26, -2, 30, 7), ['#cfeaf5', '#a9d5ea', '#7fb9d8'], { depth: 2 });
  if (run > 0) {
    for (const index of [0, 1]) {
      // Two rings run half a cycle apart, so one is always under way while the other begins anew.
      // At clock 1 they stand at 0.3 and 0.8, with strengths of 0.7 and 0.2 before run weakens
      // them.
      const spread = (clock * 1.3 + index / 2) % 1;
      pen.faded((1 - spread) * run, () => pen.at({ x: -26, y: -3, across: 0.3 + spread }, () => pen.line(oval(0, 0, 20, 4.4), '#ffffff', 3)));
    }
    // The path starts at its own y of 0, so scaling it keeps the stream's top at the spout while
    // its end grows down towards the puddle. At run 0.5 it has 0.7 of its width and half its
    // length.
    pen.at({ x: -26, y: -50, across: 0.4 + run * 0.6, down: run }, () => {
      pen.solid('M-7 0H7C6 20 5 34 8 46Q0 50 -8 46C-5 34 -6 20 -7 0Z', ['#e3f4fc', '#9dd2ef', '#5fa6d6'], { depth: 2, width: 2 });
      pen.line('M-1 6V38', '#ffffff', 2.4);
    });
  }
  pen.solid('M28 -78H44V0H28Z', dye.steel, { depth: 3 });
  pen.solid(box(24, -84, 24, 11, 3), dye.steel, { depth: 2 });
  pen.solid(box(22, -8, 28, 8, 2), dye.steel, { depth: 2 });
  pen.solid('M28 -72H-8C-28 -72 -37 -62 -37 -48H-15C-15 -54 -12 -56 -6 -56H28Z', brass, { depth: 3.4 });
  pen.solid(box(-40, -51, 28, 8, 3), brass, { depth: 1.8 });
  pen.solid('M-6 -72L-2 -88H12L16 -72Z', brass, { depth: 2.4 });
  pen.cord('M5 -88V-97', brass[1], 5);
  // A cross handle, seen from the side while it turns.
  pen.at({ x: 5, y: -100, across: Math.max(0.3, Math.abs(Math.cos(turn * 2.5))) }, () => pen.solid('M-27 -6Q-27 -9 -22 -9H22Q27 -9 27 -6V2Q27 5 22 5H-22Q-27 5 -27 2Z', dye.rose, { depth: 2.4 }));
  gleam(pen, 'M-28 -56Q-25 -66 -10 -67', 3);
}, 56);

function bucketHandle({ context }: Pen, fallen: number) {
  // The height goes from 40 through zero, at about 0.63, to roughly -32 when fallen is 1. Its sign
  // picks the upper or the lower half of the ellipse, and the radius needs the absolute value
  // because canvas rejects a negative one.
  const height = Math.cos(fallen * 2.5) * 40;
  // The wide ink stroke comes first, and the narrower steel one leaves 2.2 of it showing on either
  // side as an outline.
  for (const [colour, width] of [[ink, 8], [dye.steel[1], 3.6]] as const) {
    context.beginPath();
    context.ellipse(0, -70, 43, Math.abs(height), 0, 0, Math.PI, height > 0);
    context.lineWidth = width;
    context.strokeStyle = colour;
    context.stroke();
  }
}

registerToy('bucket', (pen, pulse) => {
  const fall = stage(pulse, 0, 0.8);
  // One and a half waves, so the water lies level at pulse 0 and again at 1.
  const ripple = Math.sin(pulse * Math.PI * 3) * 0.05;
  pen.solid(oval(0, -70, 44, 11), [dye.blue[2], dye.blue[2], dye.blue[1]], { depth: 2 });
  pen.at({ y: -67, turn: ripple }, () => {
    pen.fill(oval(0, 0, 36, 7), '#a9dcf2');
    pen.fill(oval(-8, -1, 18, 2.6), '#e6f7fd');
  });
  // The handle passes behind the pail's body until 0.6 and in front of it afterwards. At that
  // moment its height is only about 2.8, nearly a flat line, which hides the change of order.
  if (fall < 0.6) bucketHandle(pen, fall);
  pen.solid('M-44 -70A44 11 0 0 0 44 -70L34 -6Q33 0 26 0H-26Q-33 0 -34 -6Z', dye.blue, {
    depth: 5.5,
    print: () => pen.line('M-50 -48Q0 -32 50 -48M-44 -14Q0 -4 44 -14', dye.blue[2], 2.6),
  });
  gleam(pen, 'M-32 -50L-27 -18', 4.6);
  if (fall >= 0.6) bucketHandle(pen, fall);
  for (const x of [-43, 43]) pen.solid(oval(x, -69, 6), dye.steel, { depth: 1.4, width: 2 });
}, 48);

const film = ['#ffffff', '#dff1fa', '#a8d2ea'] as const;

function bubble(pen: Pen, x: number, y: number, size: number) {
  pen.at({ x, y, across: size }, () => {
    pen.solid(oval(0, 0, 10), film, { depth: 2, width: 1.8 });
    pen.line('M-5 -2Q-4 -5 -1 -6', '#ffffff', 2.6);
  });
}

registerToy('soap', (pen, pulse) => {
  const slide = Math.sin(pulse * Math.PI * 2) * 0.06;
  pen.solid('M-62 -14H62L50 0H-50Z', dye.blue, { depth: 3 });
  pen.at({ y: -14, turn: slide }, () => {
    pen.solid('M-50 -18Q-50 -38 -30 -38H30Q50 -38 50 -18V-12Q50 2 30 2H-30Q-50 2 -50 -12Z', ['#ffc9cf', '#f58f9e', '#d0647a'], { depth: 5 });
    pen.solid('M-48 -24Q-48 -38 -30 -38H30Q48 -38 48 -24Q48 -12 30 -12H-30Q-48 -12 -48 -24Z', ['#ffdfe2', '#fbaab5', '#f58f9e'], { depth: 2, width: 1.4 });
    pen.at({ y: -25 }, () => pen.line('M0 7C-8 3 -8 -7 0 -9C8 -7 8 3 0 7M0 7C-14 8 -19 1 -18 -4C-11 -5 -4 0 0 7C4 0 11 -5 18 -4C19 1 14 8 0 7', '#d0647a', 2.2));
  });
  for (const [x, y, size] of [[-50, -18, 1], [-36, -12, 0.75], [46, -14, 0.9], [56, -24, 0.7]] as const) bubble(pen, x, y, size);
  // At rest only the four bubbles above are seen; the rising ones wait for the pulse.
  if (pulse < 0.05) return;
  for (const [x, high, size, late] of [[-30, 58, 1.25, 0], [6, 76, 0.95, 0.15], [34, 54, 1.1, 0.08], [-10, 44, 0.7, 0.25], [52, 72, 0.65, 0.2]] as const) {
    const risen = stage(pulse, late, 0.75 + late);
    // Here x also shifts the phase of the sway, so the bubbles don't swing together. Each reaches
    // full size at risen 0.4.
    bubble(pen, x + Math.sin(risen * 5 + x) * 5, -34 - risen * high, size * Math.min(1, risen * 2.5));
  }
}, 60);
