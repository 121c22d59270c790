/*
 * Draws the vehicles and some of their parts, and registers them when the module is loaded. The
 * bus, auto, car and train go through drive, which shifts the whole drawing to the left and hands
 * back the distance gone and a bobbing offset. The drawings apply the bob to the body only and
 * turn the wheels by the distance, so the wheels stay on the ground. The cycle, the wheel and the
 * pump stand still and move only their parts. What is further from the viewer is painted first.
 */
import { box, dye, ink, oval, stage, type Pen } from './pen';
import { gleam, wheel } from './pieces';
import { registerToy } from './registerToy';

/** Vehicles face left, the way the toy leaves the stage; a heavy one gathers itself before it rolls. */
function drive(pen: Pen, pulse: number, far: number, draw: (gone: number, bob: number) => void) {
  // The distance is passed on to the drawing because the wheels have to turn by the same movement
  // that shifts the frame.
  const gone = stage(pulse, 0.08, 1) * far;
  // The bob is zero at pulse 0 and at pulse 1, and it grows with the pulse in between, so the
  // shaking sets in gradually.
  pen.at({ x: -gone }, () => draw(gone, Math.sin(pulse * Math.PI * 5) * 1.4 * pulse));
}

const puff = 'M-9 4Q-16 2 -14 -5Q-12 -11 -6 -9Q-3 -16 5 -13Q14 -12 13 -4Q15 4 8 5Z';
const inside = ['#5b5148', '#4b423b', '#4b423b'] as const;

registerToy('bus', (pen, pulse) => drive(pen, pulse, 20, (gone, bob) => {
  // The doors begin to open at 0.45, while the bus is still rolling.
  const open = stage(pulse, 0.45, 0.95);
  // The body is stretched upwards from the ground by 1.16. The wheels are painted outside this
  // frame, as they would turn oval in it.
  pen.at({ y: bob, down: 1.16 }, () => {
    pen.line('M-60 -94H40M-50 -90V-94M-10 -90V-94M30 -90V-94', ink, 3);
    pen.solid('M-80 -70Q-79 -90 -62 -90H70Q80 -90 80 -78V-20Q80 -12 72 -12H-74Q-82 -12 -82 -20Z', dye.rose, {
      depth: 3.4,
      print: () => {
        // The cream covers everything down to -48 first, then the paler strip goes over its top;
        // the other way round the strip would vanish.
        pen.fill('M-90 -100H90V-48H-90Z', dye.cream[1]);
        pen.fill('M-90 -100H90V-84H-90Z', dye.cream[0]);
        pen.fill(box(-90, -42, 180, 5), dye.sun[1]);
        pen.fill(box(-90, -18, 180, 8), dye.rose[2]);
      },
    });
    pen.solid('M-80 -52L-77 -76Q-76 -79 -73 -79H-66V-50H-78Z', dye.glass, { depth: 2, width: 2 });
    // Windows with a bar to hold on to, then the doors.
    for (const x of [-32, -7, 18]) {
      pen.solid(box(x, -78, 21, 25, 4), dye.glass, { depth: 2, width: 2 });
      pen.line(`M${x + 2} -66H${x + 19}`, '#7d959c', 1.6);
    }
    for (const x of [-59, 46]) {
      // The dark inside and the steps are painted before the door leaves, so they come into view
      // as the leaves narrow.
      pen.solid(box(x, -78, 21, 62, 3), inside, { depth: 0, width: 2 });
      pen.fill(box(x + 1, -26, 19, 4) + box(x + 1, -19, 19, 3), '#8d8076');
      for (const leaf of [0, 1]) {
        // Leaf 0 is fixed at the door's left edge and leaf 1, mirrored, at the right edge 21
        // further on. Each is 10.5 wide, so closed they meet in the middle. Open, each shrinks to
        // 0.22 of its width towards its own edge.
        pen.at({ x: x + leaf * 21, across: (leaf ? -1 : 1) * (1 - open * 0.78), down: 1 }, () => {
          pen.solid(box(0, -78, 10.5, 62, 2), dye.sun, { depth: 1, width: 1.8 });
          pen.solid(box(2.4, -73, 5.7, 26, 2), dye.glass, { depth: 1, width: 1.2 });
        });
      }
    }
    pen.solid(oval(-77, -30, 4.4, 5), dye.sun, { depth: 1, width: 1.8 });
    pen.fill(box(75, -36, 4, 10, 2), dye.clay[1]);
    pen.line('M-84 -15H-70M70 -15H82', ink, 4.6);
  });
  for (const x of [-30, 32]) {
    // The dark oval is the wheel arch; it is larger than the wheel and painted first, so a rim of
    // it stays visible.
    pen.fill(oval(x, -14, 17), ink);
    // The minus sign turns the wheel anticlockwise, as rolling to the left requires. The full 20
    // units give 2.86 radians.
    wheel(pen, x, -13, 13.5, -gone / 7);
  }
}), 86);

registerToy('auto', (pen, pulse) => drive(pen, pulse, 20, (gone, bob) => {
  for (const index of [0, 1]) {
    // The first puff runs from 0 to 0.65 and the second from 0.25 to 0.9, so they leave one after
    // the other.
    const out = stage(pulse, index * 0.25, 0.65 + index * 0.25);
    // The puffs go to the right, behind an auto that moves left. The second is further out, higher
    // and smaller, 0.55 against 0.8.
    pen.faded(out, () => pen.at({ x: 66 + out * 14 + index * 8, y: -14 - index * 9, across: out * (0.8 - index * 0.25) }, () => pen.solid(puff, dye.paper, { depth: 2, width: 2 })));
  }
  pen.at({ y: bob }, () => {
    // The seats in the shade of the hood.
    pen.fill('M-42 -78H56V-18H-40Z', '#4d4540');
    pen.solid('M14 -66Q14 -70 19 -70H42V-34H-8Q-12 -34 -12 -38Q-12 -43 -8 -43H14Z', dye.clay, { depth: 2.6, width: 2 });
    pen.line('M-47 -48L-34 -54M-36 -58L-31 -51', '#b8c2c5', 3.4);
    pen.solid('M-52 -50L-42 -82H-34L-42 -46Z', dye.glass, { depth: 1.6, width: 2 });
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
  // A half circle of radius 17 round x 39, the centre of the rear wheel, makes the dark arch. It
  // has to come after the body and before the wheel.
  pen.fill('M22 -12A17 17 0 0 1 56 -12Z', ink);
  wheel(pen, 39, -12, 12.5, -gone / 7);
}), 72);

registerToy('car', (pen, pulse) => drive(pen, pulse, 20, (gone, bob) => {
  pen.at({ y: bob }, () => {
    // Luggage on the roof: the family is off to its village.
    pen.at({ y: -stage(pulse, 0.35, 1) * 4, turn: pulse * 0.06 }, () => pen.solid(box(-12, -104, 30, 16, 4), dye.clay, { depth: 2.4, print: () => pen.fill('M-4 -110H0V-80H-4ZM8 -110H12V-80H8Z', dye.clay[2]) }));
    // This box lifts by up to 8 and starts at 0.5, later and higher than the trunk, so the luggage
    // does not hop as one. Both also carry the body's bob.
    pen.at({ y: -stage(pulse, 0.5, 1) * 8 }, () => pen.solid(box(20, -100, 17, 12, 3), dye.teal, { depth: 2 }));
    // The rack is painted after the luggage, so its rail lies in front of it.
    pen.line('M-20 -87H44M-12 -87V-83M36 -87V-83', ink, 3);
    pen.solid('M-36 -50C-30 -76 -24 -84 -8 -84H20C38 -84 46 -74 52 -50Z', dye.blue, { depth: 3.4 });
    pen.solid('M-27 -50C-23 -68 -19 -75 -9 -75H3V-50Z', dye.glass, { depth: 2, width: 2 });
    pen.solid('M11 -75H20C32 -75 37 -68 42 -50H11Z', dye.glass, { depth: 2, width: 2 });
    pen.line('M-17 -55L-9 -69M20 -55L28 -69', '#ffffff', 3);
    pen.solid('M-60 -42Q-57 -52 -36 -54H50Q64 -52 65 -38V-21Q65 -12 57 -12H-58Q-67 -12 -67 -22Q-66 -36 -60 -42Z', dye.blue, {
      depth: 4,
      print: () => pen.fill(box(-90, -29, 180, 5), dye.cream[0]),
    });
    pen.line('M7 -52V-14M15 -41H23', ink, 2);
    pen.solid(oval(-59, -36, 5.6, 6.4), dye.sun, { depth: 1.4, width: 2 });
    pen.solid(box(59, -42, 7, 11, 2), dye.rose, { depth: 1, width: 2 });
    pen.cord('M-69 -16H-56M56 -16H68', dye.steel[1], 4.4);
  });
  for (const x of [-36, 37]) {
    pen.fill(oval(x, -15, 18), ink);
    wheel(pen, x, -15, 15, -gone / 7);
  }
}), 70);

// The train goes only 8 units where the others go 20, so its wheels use a smaller divisor to turn
// visibly.
registerToy('train', (pen, pulse) => drive(pen, pulse, 8, (gone, bob) => {
  [0, 1, 2].forEach((index) => {
    const out = stage(pulse, index * 0.2, 0.55 + index * 0.2);
    // Each later puff ends further right, higher and larger: the sizes are 0.7, 0.98 and 1.26. At
    // an out of 0 they all start over the chimney with no width.
    pen.faded(out * 1.4, () => pen.at({ x: -38 + index * 15 * out, y: -96 - index * 3, across: out * (0.7 + index * 0.28) }, () => pen.solid(puff, dye.paper, { depth: 2.4, width: 2 })));
  });
  pen.at({ y: bob * 0.6 }, () => {
    pen.solid('M-44 -62L-48 -88H-28L-32 -62Z', dye.ink, { depth: 2 });
    pen.solid(box(-51, -93, 26, 8, 3), dye.rose, { depth: 1.6 });
    pen.solid('M-10 -64Q-10 -78 0 -78Q10 -78 10 -64Z', dye.sun, { depth: 2.4 });
    pen.solid('M-54 -62H30V-26H-54Q-60 -44 -54 -62Z', dye.blue, { depth: 4, print: () => pen.fill('M-36 -70H-30V-20H-36ZM0 -70H6V-20H0Z', dye.sun[1]) });
    pen.solid(box(22, -84, 42, 62, 3), dye.rose, { depth: 4 });
    pen.solid(box(31, -75, 24, 23, 4), dye.glass, { depth: 2, width: 2 });
    pen.solid('M15 -90Q43 -100 71 -90V-83H15Z', dye.deep, { depth: 2 });
    pen.solid(oval(-56, -50, 6.5, 7.5), dye.sun, { depth: 1.4, width: 2 });
    pen.solid(box(-58, -28, 126, 11, 3), dye.rose, { depth: 2 });
    pen.solid('M-58 -18L-74 -3H-50V-18Z', dye.steel, { depth: 2, print: () => pen.line('M-62 -16L-66 0M-55 -16V0', '#8fa1a9', 2) });
  });
  // One angle serves the wheels and the rod. The rod's centre, halfway between the two small
  // wheels at x -23, circles with radius 4 by this angle, and the rod itself is not turned, so it
  // stays level as it goes round.
  const turn = -gone / 3;
  for (const x of [-36, -10]) wheel(pen, x, -11, 11, turn);
  wheel(pen, 43, -16, 16, turn);
  // The rod goes round with the wheels that it joins.
  pen.at({ x: -23 + Math.cos(turn) * 4, y: -11 + Math.sin(turn) * 4 }, () => pen.cord('M-14 0H14', dye.steel[1], 3.4, 1.8));
}), 74);

/**
 * Built once at load as a single path of six lines through the centre, 30 degrees apart, which
 * makes twelve spokes.
 */
const spokes = Array.from({ length: 6 }, (_, index) => {
  const [x, y] = [Math.cos((index * Math.PI) / 6) * 25, Math.sin((index * Math.PI) / 6) * 25].map((reach) => reach.toFixed(1));
  // The rounded values are text, so Number turns them back before the sign is changed; a minus put
  // in front of a negative one would read as two. Step 1 gives M21.7 12.5L-21.7 -12.5.
  return `M${x} ${y}L${-Number(x)} ${-Number(y)}`;
}).join('');

registerToy('cycle', (pen, pulse) => {
  const turn = -stage(pulse, 0, 1) * 3;
  for (const x of [-44, 44]) {
    pen.at({ x, y: -29 }, () => {
      pen.line(oval(0, 0, 26), ink, 6.4);
      pen.line(oval(0, 0, 22.5), '#c9d2d5', 2.4);
      // Only the spokes are turned, as tyre and rim look the same at any angle.
      pen.at({ turn }, () => pen.line(spokes, '#8b9aa1', 1.5));
      pen.solid(oval(0, 0, 4), dye.steel, { depth: 1, width: 2 });
    });
  }
  // The side is the crank's own angle, added to the shared turn. The pedal at its end is turned
  // back by the same sum, so it stays level all the way round.
  const pedal = (side: number) => pen.at({ x: 4, y: -28, turn: turn + side }, () => {
    pen.cord('M0 0V14', dye.steel[1], 3, 1.6);
    pen.at({ y: 15, turn: -turn - side }, () => pen.solid(box(-7, -2.5, 14, 5, 2), dye.ink, { depth: 0.8, width: 1.6 }));
  });
  // The far pedal is painted before the frame and the near one after it, half a turn apart, so the
  // frame passes between them.
  pedal(Math.PI + 0.9);
  pen.cord('M44 -29L4 -28L22 -66L44 -29M22 -66H-28L4 -28M-44 -29L-25 -82', dye.rose[1], 5, 2);
  pen.cord('M22 -66L26 -77', dye.steel[1], 3.4, 1.8);
  pen.solid('M8 -80Q10 -85 18 -84L40 -86Q47 -85 46 -79Q42 -74 30 -76Q14 -74 8 -80Z', dye.wood, { depth: 2 });
  pen.cord('M-25 -82L-28 -90Q-32 -95 -40 -91M-28 -90Q-20 -94 -12 -88', dye.steel[1], 3.4, 2);
  pen.cord('M-12 -88L-5 -86', dye.ink[1], 5, 1.6);
  // A wicker basket for the way back from the market.
  pen.solid('M-64 -78H-33L-37 -56H-58Z', dye.wood, { depth: 2.4, print: () => pen.line('M-70 -70H-30M-70 -63H-30M-56 -80L-53 -54M-48 -80V-54M-41 -80L-43 -54', dye.wood[2], 1.8) });
  pen.solid(oval(4, -28, 8), dye.steel, { depth: 1.6, width: 2 });
  pedal(0.9);
}, 74);

registerToy('wheel', (pen, pulse) => {
  const turn = stage(pulse, 0, 1) * 3;
  pen.at({ y: -47 }, () => {
    pen.solid(oval(0, 0, 47), dye.ink, {
      depth: 4,
      print: () => {
        // Eighteen marks at 20 degrees each close the circle. They lie in the print, so they turn
        // while the tyre's shine below stays still.
        for (let tread = 0; tread < 18; tread++) pen.at({ turn: turn + (tread * Math.PI) / 9 }, () => pen.line('M-3 -47L1 -41', '#2c2622', 4));
      },
    });
    pen.line('M-34 -14A37 37 0 0 1 -12 -35', '#a2968c', 3.4);
    pen.solid(oval(0, 0, 31), dye.steel, { depth: 3 });
    pen.solid(oval(0, 0, 24.5), dye.ink, { depth: 0, width: 1.8 });
    for (let spoke = 0; spoke < 5; spoke++) {
      // Five spokes share a full turn, as pi / 2.5 is 72 degrees. Spoke 0 counts as false and gets
      // rose, which makes the turning easy to follow.
      pen.at({ turn: turn + (spoke * Math.PI) / 2.5 }, () => pen.solid('M-5 -4L-7.5 -25H7.5L5 -4Z', spoke ? dye.steel : dye.rose, { depth: 1.6, width: 2 }));
    }
    pen.solid(oval(0, 0, 9), dye.sun, { depth: 2, width: 2 });
  });
}, 46);

registerToy('pump', (pen, pulse) => {
  const press = stage(pulse, 0, 0.85);
  // The air starts at 0.45, when the handle is already on its way down, and drives both the hose
  // and the lines at the nozzle.
  const air = stage(pulse, 0.45, 1);
  // The hose stiffens as air comes through to its nozzle.
  pen.at({ x: 6, y: -14, down: 1 - air * 0.16 }, () => pen.cord('M0 0C26 10 22 -30 40 -26C58 -22 44 2 56 4', dye.ink[1], 4.4));
  pen.solid(box(54, -16, 15, 9, 3), dye.sun, { depth: 1.6, width: 2 });
  pen.faded(air, () => pen.line('M74 -16L82 -20M75 -11H85M74 -6L82 -2', '#8fb6c4', 3));
  // Handle and rod sink by up to 19 and are painted before the barrel, which hides the rod's lower
  // end. The handle's lower edge goes from -93 to -74 and so stops just above the cap at -72; a
  // longer stroke would run into it.
  pen.at({ y: press * 19 }, () => {
    pen.cord('M-8 -58V-96', dye.steel[1], 5);
    pen.cord('M-32 -98H16', dye.ink[1], 10);
    pen.line('M-30 -100H-20', '#a2968c', 2.6);
  });
  pen.solid('M-19 -66H3V-8H-19Z', dye.rose, { depth: 3.4, print: () => pen.fill('M-30 -46H10V-40H-30ZM-30 -20H10V-14H-30Z', dye.cream[0]) });
  pen.solid(box(-22, -72, 28, 9, 3), dye.steel, { depth: 2 });
  pen.solid('M-40 -2Q-40 -12 -26 -13H10Q24 -12 24 -2Q24 0 20 0H-36Q-40 0 -40 -2Z', dye.steel, { depth: 2.4 });
}, 62);
