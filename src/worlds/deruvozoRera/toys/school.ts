/*
 * Draws the things of a school day and registers them when the module is loaded. A drawing turns
 * the pulse into a few amounts, some through stage and some through sine waves, and uses them to
 * place nested pen.at frames; none of them reads the clock. Parts that should move together share
 * a frame, and parts that must stay still are painted outside it. The pencil and the chalk share
 * one written line, and their tips are led along it by the same amount that reveals it.
 */
import { box, dye, ink, oval, stage, type Pen, type Tones } from './pen';
import { badge, gleam, indicate, sparkle } from './pieces';
import { registerToy } from './registerToy';

/** A pencil that stands on its blunt end. */
function uprightPencil(pen: Pen, tones: Tones) {
  // The blunt end is at y 0 and the tip at -66, so a caller places the pencil by its foot.
  pen.solid(box(-5.5, -52, 11, 52, 1), tones, { depth: 2 });
  pen.solid('M-5.5 -52L0 -66L5.5 -52Z', dye.cream, { depth: 1.6, print: () => pen.fill('M-4 -60H4V-70H-4Z', ink) });
}

registerToy('bag', (pen, pulse) => {
  // The pencils are painted before the bag, which hides all but what rises above its top.
  ([dye.sun, dye.rose, dye.leaf] as const).forEach((tones, index) => {
    // Each pencil starts 0.12 after the one before it; the last runs from 0.34 to 0.94 and so
    // still ends within the pulse.
    const up = stage(pulse, 0.1 + index * 0.12, 0.7 + index * 0.12);
    const side = index - 1;
    // At rest the tips reach -20 - 66 = -86, just below the bag's top at -89. Fully up they reach
    // -122. The outer two also lean outwards as they rise.
    pen.at({ x: side * 12, y: -20 - up * 36, turn: side * 0.3 * up }, () => uprightPencil(pen, tones));
  });
  // Half a wave: the bag is widest and lowest at pulse 0.5, 1.05 by 0.95, and has its own shape
  // again at both ends.
  const give = Math.sin(pulse * Math.PI) * 0.05;
  pen.at({ across: 1 + give, down: 1 - give }, () => {
    pen.cord('M-12 -86C-12 -102 12 -102 12 -86', dye.deep[1], 5);
    pen.solid('M-34 -60Q-50 -54 -48 -22Q-48 -10 -38 -10ZM34 -60Q50 -54 48 -22Q48 -10 38 -10Z', dye.deep, { depth: 2 });
    pen.solid('M-38 -14V-54C-38 -78 -26 -89 0 -89C26 -89 38 -78 38 -54V-14Q38 0 26 0H-26Q-38 0 -38 -14Z', dye.blue, { depth: 4.4 });
    pen.line('M-30 -56C-30 -74 -20 -81 0 -81C20 -81 30 -74 30 -56', dye.sun[1], 3);
    pen.solid('M-28 -38H28V-14Q28 -6 20 -6H-20Q-28 -6 -28 -14Z', dye.blue, { depth: 2.4 });
    pen.solid('M-31 -46H31V-34Q31 -24 20 -24H-20Q-31 -24 -31 -34Z', dye.rose, { depth: 2.6 });
    pen.solid(box(-5, -30, 10, 13, 3), dye.sun, { depth: 1.6, width: 2 });
    pen.at({ y: -63, across: 0.72 }, () => pen.solid(badge, dye.sun, { depth: 1.4 }));
  });
}, 52);

registerToy('book', (pen, pulse) => {
  pen.solid('M-64 -6V-66Q-64 -70 -60 -70H60Q64 -70 64 -66V-6Q64 0 58 0H-58Q-64 0 -64 -6Z', dye.rose, { depth: 3 });
  // This is the left page, with the spine at x 0. The right page and the turning one are the same
  // path scaled about the spine.
  const page = 'M0 -64C-16 -80 -42 -80 -58 -74V-10C-42 -16 -16 -16 0 -4Z';
  const mango = 'M4 -12C14 -12 19 -3 17 6C15 15 4 18 -6 15C-14 12 -11 7 -7 3C-4 -2 -5 -12 4 -12Z';
  const lines = 'M-48 -30Q-28 -33 -12 -26M-48 -21Q-28 -24 -12 -17';
  pen.solid(page, dye.paper, { depth: 2 });
  pen.at({ x: -30, y: -54 }, () => {
    pen.solid(mango, dye.sun, { depth: 2, width: 2 });
    pen.solid('M4 -12Q8 -21 17 -19Q14 -12 4 -12Z', dye.leaf, { depth: 1, width: 1.8 });
  });
  pen.line(lines, '#b5ab9c', 3);
  // A scale of -1 mirrors the left page to the right. The picture for that side is painted after
  // this frame, in plain coordinates, so that it is not mirrored.
  pen.at({ across: -1 }, () => {
    pen.solid(page, dye.paper, { depth: 2 });
    pen.line(lines, '#b5ab9c', 3);
  });
  pen.at({ x: 31, y: -54 }, () => pen.solid(oval(0, 0, 14), dye.blue, { depth: 2.4, width: 2, print: () => pen.fill('M-20 -4Q0 4 20 -4V4Q0 12 -20 4Z', dye.sun[1]) }));
  pen.line('M0 -64V-4', ink, 2.4);
  // The page stands up at the spine and leans over to the other side.
  const turned = Math.cos(stage(pulse, 0.04, 0.85) * Math.PI * 0.82);
  // The scale starts at -1, flat on the right page, passes 0 when the page stands on edge, and
  // ends near 0.84 on the left. The page is lifted most, by 7 more, on edge. Without the check on
  // the pulse it would lie over the picture on the right page at rest.
  if (pulse > 0.04) pen.at({ y: -2 - (1 - Math.abs(turned)) * 7, across: -turned, down: 1 }, () => {
    pen.solid(page, dye.paper, { depth: 2 });
    pen.line(lines, '#b5ab9c', 3);
    pen.at({ x: -31, y: -52 }, () => pen.solid(badge, dye.sun, { depth: 1.4, width: 2 }));
  });
}, 66);

/**
 * The line runs from x 0 to 58, and the tools that write it travel by that width. A change to this
 * path also needs a look at scribbleLength and at both travels.
 */
const scribble = 'M0 0C6 -12 14 -10 12 0C10 10 20 8 24 -2C28 -12 36 -8 34 0C32 8 42 8 46 -2C50 -10 58 -6 58 0';
const scribbleLength = 112;

registerToy('pencil', (pen, pulse) => {
  const write = stage(pulse, 0.1, 1);
  pen.at({ x: -46, down: 0.6 }, () => pen.written(scribble, scribbleLength, write, dye.blue[1], 4));
  // The pencil's point is its origin, so it tilts about the tip. The tip goes the line's full 58
  // units from the same -46 where the line begins, while the sine gives it the small up and down
  // of writing.
  pen.at({ x: -46 + write * 58, y: -2 + Math.sin(write * 15) * 2.4, turn: 0.72 - write * 0.34 + Math.sin(write * 15) * 0.05 }, () => {
    pen.solid('M0 0L-9 -22H9Z', dye.cream, { depth: 2 });
    pen.solid('M0 0L-3.6 -9H3.6Z', dye.ink, { depth: 0, width: 2 });
    // The body comes after the sharpened cone so that its zigzag lower edge lies over the wood.
    pen.solid('M-9 -20L-4.5 -24L0 -20L4.5 -24L9 -20V-84H-9Z', dye.sun, { depth: 3, print: () => pen.fill('M-3.5 -90H4V-18H-3.5Z', '#ffe083') });
    pen.solid(box(-9.5, -95, 19, 12, 1), dye.steel, { depth: 2, print: () => pen.line('M-10 -89H10', '#8fa1a9', 1.8) });
    pen.solid('M-9 -95V-103Q-9 -109 0 -109Q9 -109 9 -103V-95Z', dye.rose, { depth: 2.4 });
  });
}, 52);

registerToy('eraser', (pen, pulse) => {
  // The eraser is furthest right at pulse 0.2, furthest left at 0.6 and right again at 1.
  const rub = Math.sin(pulse * Math.PI * 2.5) * 13;
  const swept = stage(pulse, 0.15, 1);
  // A faint 0.15 of the pencil line remains when the sweep is complete.
  pen.faded(1 - swept * 0.85, () => pen.line('M-56 -3Q-48 -10 -42 -3T-28 -3T-14 -3', '#8c8279', 3.4));
  for (const [x, y, size] of [[-52, -3, 1], [-40, -14, 0.8], [44, -4, 1], [54, -12, 0.7], [-60, -16, 0.7], [36, 3, 0.8]] as const) {
    // Each crumb has no width at rest and grows with the sweep. It also moves outwards, from 0.5
    // to 1.1 times its listed x, in a low arc. The x serves as an angle too, only to make the
    // crumbs lie differently.
    pen.at({ x: x * (0.5 + swept * 0.6), y: y - Math.sin(swept * 3) * 8, turn: x + swept * 3, across: size * swept }, () => pen.solid('M-6 0Q0 -5 6 -1Q2 4 -6 0Z', dye.rose, { depth: 0.8, width: 1.6 }));
  }
  pen.at({ x: rub, y: -4, turn: -0.13 + rub * 0.007 }, () => {
    pen.solid('M-40 -4Q-42 -34 -34 -38L-20 -50H52Q60 -50 58 -42L54 -14L40 0H-36Q-40 0 -40 -4Z', dye.rose, { depth: 4 });
    // The sleeve repeats the right part of the eraser's outline exactly, so a change to one shape
    // has to be made in the other.
    pen.solid('M-8 -38L6 -50H52Q60 -50 58 -42L54 -14L40 0H-8Z', dye.blue, {
      depth: 3.4,
      print: () => {
        pen.fill('M-20 -52H70L40 -38H-20Z', dye.blue[0]);
        pen.fill('M-20 -24H41L62 -40V-30L41 -14H-20Z', dye.cream[0]);
      },
    });
    pen.line('M-34 -38H40L55 -49M40 -38V0', ink, 2.2);
  });
}, 56);

registerToy('chalk', (pen, pulse) => {
  const write = stage(pulse, 0.1, 1);
  pen.solid('M-58 0L-50 -84Q-50 -88 -46 -88H46Q50 -88 50 -84L58 0Z', dye.wood, { depth: 3.4 });
  pen.solid('M-48 -9L-42 -79H42L48 -9Z', ['#59726c', '#3d5650', '#2d423d'], { depth: 2.4, width: 2 });
  // The line is 58 wide and stretched by 1.05 here, which makes 60.9; the chalk below therefore
  // travels 61 from the same start.
  pen.at({ x: -32, y: -38, across: 1.05, down: 1.5 }, () => pen.written(scribble, scribbleLength, write, '#fdfbf2', 4.4));
  pen.solid('M-10 -15H40V1H-10Q-14 -7 -10 -15Z', dye.rose, { depth: 2.6 });
  pen.solid(oval(40, -7, 4, 8), dye.rose, { depth: 0.8, width: 2 });
  pen.at({ x: -32 + write * 61, y: -38 + Math.sin(write * 15) * 3.6, turn: 0.6 - write * 0.25 }, () => {
    pen.solid('M-10 -2Q0 5 10 -2V-64H-10Z', dye.paper, { depth: 3.4 });
    pen.solid(oval(0, -64, 10, 3.6), dye.paper, { depth: 0.8, width: 2 });
  });
}, 60);

registerToy('bell', (pen, pulse) => {
  // One and a half half-waves: the bell is at 0.34 at a third of the pulse, upright at two thirds
  // and at -0.34 at the end.
  const swing = Math.sin(pulse * Math.PI * 1.5) * 0.34;
  pen.at({ y: -98, turn: swing }, () => {
    // The clapper hangs back, then strikes the far side.
    pen.at({ y: 30, turn: -swing * 1.1 }, () => {
      // The clapper turns back 1.1 times the swing inside the swinging frame, so it keeps only
      // -0.1 of it and hangs nearly straight. It is painted before the bell, which covers all but
      // the part of the ball below the rim.
      pen.cord('M0 0V48', dye.wood[2], 4);
      pen.solid(oval(0, 54, 9), dye.clay, { depth: 2.4 });
    });
    pen.cord('M-8 12C-14 -8 14 -8 8 12', dye.sun[2], 5);
    pen.solid('M0 8C24 8 30 28 31 48C32 62 40 68 46 76Q46 84 38 84H-38Q-46 84 -46 76C-40 68 -32 62 -31 48C-30 28 -24 8 0 8Z', dye.sun, {
      depth: 6,
      print: () => pen.line('M-50 68Q0 76 50 68M-40 40Q0 46 40 40', '#c27e1e', 3),
    });
    gleam(pen, 'M-20 46Q-20 28 -11 20', 5);
  });
  // These marks are outside the swinging frame, so they stay beside the bell while it moves.
  indicate(pen, -46, -46, pulse, -1.57);
  indicate(pen, 46, -46, pulse, 1.57);
  sparkle(pen, [[-40, -96, 0.8], [42, -92, 0.9]], pulse);
}, 46);

registerToy('ticket', (pen, pulse) => {
  const tip = Math.sin(pulse * Math.PI * 0.75) * 0.22;
  pen.at({ y: -43, turn: -0.2 + tip }, () => {
    // The two arcs of radius 10 curve inwards and cut a half-round notch into each short side.
    pen.solid('M-58 -32H58V-10A10 10 0 0 0 58 10V32H-58V10A10 10 0 0 0 -58 -10Z', dye.sun, {
      depth: 3,
      print: () => {
        for (let y = -27; y < 30; y += 9) pen.fill(oval(28, y, 1.9), '#b56f18');
        pen.line('M-46 -24H20V24H-46Z', '#d98f24', 2.2);
      },
    });
    // A small bus, seen from its front.
    pen.at({ x: -13 }, () => {
      pen.solid('M-17 14V-10Q-17 -17 -10 -17H10Q17 -17 17 -10V14Z', dye.rose, { depth: 2, width: 2 });
      pen.solid(box(-12, -12, 24, 12, 3), dye.glass, { depth: 1.4, width: 1.8 });
      pen.fill(oval(-10, 7, 2.6) + oval(10, 7, 2.6), dye.cream[0]);
      pen.line('M-11 17V15M11 17V15', ink, 5);
    });
    // The hole opens across its width within a tenth of the pulse, starting at 0.4, the moment the
    // disc begins to fall.
    pen.at({ x: 43, across: stage(pulse, 0.4, 0.5) }, () => {
      pen.fill(oval(0, 0, 7), '#5d4936');
      pen.line(oval(0, 0, 7), ink, 2);
    });
  });
  // The punched disc drops out of the hole.
  const drop = stage(pulse, 0.4, 1);
  // A drop of 0 counts as false, so no disc shows before the punch. At pulse 0.4 the ticket is
  // almost level, -0.2 + 0.178, which puts the hole near (43, -44), where the disc starts. It is
  // painted outside the ticket's frame so that it falls straight whatever the ticket's tilt.
  if (drop) pen.at({ x: 44 + drop * 6, y: -44 + drop * 40, down: 1 - drop * 0.5 }, () => pen.solid(oval(0, 0, 6), dye.sun, { depth: 1, width: 1.8 }));
}, 54);

registerToy('clock', (pen, pulse) => {
  const turn = stage(pulse, 0, 1);
  const ring = Math.sin(pulse * Math.PI * 6) * 0.03;
  pen.at({ turn: ring }, () => {
    pen.cord('M-24 -10L-32 -1M24 -10L32 -1', dye.steel[1], 6);
    pen.cord('M-14 -92Q0 -106 14 -92', dye.steel[1], 4.4);
    // The side mirrors both the place and the tilt. The bells come before the body, which covers
    // their lower edge.
    for (const side of [-1, 1]) pen.at({ x: side * 25, y: -84, turn: side * 0.6 }, () => pen.solid('M-17 4C-17 -16 17 -16 17 4Z', dye.sun, { depth: 2.6 }));
    pen.solid(oval(0, -44, 43), dye.rose, { depth: 5 });
    pen.solid(oval(0, -44, 33), dye.paper, { depth: 2.4, width: 2 });
    // A remainder of 0 marks every third hour, which gets the thicker stroke.
    for (let hour = 0; hour < 12; hour++) pen.at({ y: -44, turn: (hour * Math.PI) / 6 }, () => pen.line('M0 -28V-25', ink, hour % 3 ? 2 : 4));
    // At rest the hands stand about 60 degrees either side of the top, ten past ten. The pulse
    // turns the long one 5 radians and this one 2, a faster ratio than on a real clock so that
    // both are seen to move.
    pen.at({ y: -44, turn: -1.05 + turn * 2 }, () => pen.line('M0 3V-15', ink, 5));
    pen.at({ y: -44, turn: 1.05 + turn * 5 }, () => pen.line('M0 4V-22', ink, 3.4));
    pen.solid(oval(0, -44, 4), dye.rose, { depth: 0, width: 2 });
  });
}, 46);
