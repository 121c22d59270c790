/*
 * Draws kitchen things and registers their painters under a word as the module loads; it exports
 * nothing, so painters.ts imports it for that effect alone. A painter turns the pulse into a few
 * angles and shares, then draws from back to front, since later parts cover earlier ones. The
 * ground is at y 0 and heights are negative. Pulse 0 has to give the toy at rest, because
 * measurePickerToy paints it that way to find its bounds.
 */
import { box, dye, ink, oval, stage } from './pen';
import { bowl, gleam, indicate, polish, sparkle } from './pieces';
import { registerToy } from './registerToy';

registerToy('spoon', (pen, pulse) => {
  // The sine peaks when the pulse is 2/3, then falls back a little: the spoon turns from 0.72 to
  // 0.42 and ends near 0.51.
  const tip = Math.sin(pulse * Math.PI * 0.75) * 0.3;
  pen.at({ x: -40, y: -7, turn: 0.72 - tip }, () => {
    pen.solid('M-7 -2Q-8 7 0 7Q8 7 7 -2L3.6 -72H-3.6Z', dye.steel, { depth: 2 });
    pen.solid('M0 -122C13 -122 20 -110 19 -95C18 -80 9 -70 0 -70C-9 -70 -18 -80 -19 -95C-20 -110 -13 -122 0 -122Z', dye.steel, { depth: 2.4 });
    pen.fill('M0 -116C9 -116 14 -106 13 -95C12 -84 6 -77 0 -77C-6 -77 -12 -84 -13 -95C-14 -106 -9 -116 0 -116Z', '#9fafb6');
    pen.fill('M4 -112C11 -108 12 -100 11 -93C9 -83 5 -79 -1 -79C-7 -81 -9 -86 -10 -92C0 -90 5 -98 4 -112Z', '#dde5e7');
    pen.line('M0 0V-14', '#8b9aa1', 2);
  });
  sparkle(pen, [[8, -92, 1.1], [60, -70, 0.8], [-24, -58, 0.7]], pulse);
}, 52);

registerToy('bowl', (pen, pulse) => {
  const rock = Math.sin(pulse * Math.PI * 2) * 0.22;
  indicate(pen, -48, -58, pulse, -0.9);
  indicate(pen, 48, -58, pulse, 0.9);
  // It shifts 40 units per radian of turn, 8.8 at the full 0.22, so that it seems to roll. The
  // first callback draws from the centre of the rim, the second in the bowl's own coordinates,
  // clipped to its wall.
  pen.at({ x: rock * 40, turn: rock, across: 1.2 }, () => bowl(pen, dye.blue, () => pen.fill('M-36 2Q0 14 36 2Q20 9 0 9Q-20 9 -36 2Z', dye.blue[0]), () => {
    pen.line('M-44 -33Q0 -17 44 -33', dye.cream[0], 5);
    for (const x of [-24, -12, 0, 12, 24]) pen.fill(oval(x, -14 + Math.abs(x) * -0.14, 2.8), dye.cream[0]);
  }));
}, 46);

registerToy('plate', (pen, pulse) => {
  // It spins up on its edge like a coin and settles again.
  const turn = Math.sin(pulse * Math.PI * 2) * 0.13;
  // The centre lies one radius above the ground. Height needs its own 1, as it would otherwise
  // follow the width down to 0.82 and the plate would shrink instead of turning away.
  pen.at({ y: -47, turn, across: 1 - stage(pulse, 0.3, 1) * 0.18, down: 1 }, () => {
    pen.solid(oval(0, 0, 47), dye.paper, {
      depth: 4,
      print: () => {
        pen.line(oval(0, 0, 43.5), dye.blue[1], 2);
        for (let index = 0; index < 12; index++) pen.at({ turn: (index * Math.PI) / 6 }, () => pen.fill(oval(0, -37, 4, 2.4) + oval(8, -36, 1.6), index % 2 ? dye.blue[1] : dye.rose[1]));
      },
    });
    pen.fill(oval(0, 0, 31), '#cfc8ba');
    // Shifted to the lower right, so the darker oval shows 3.2 wide at the left and not at all at
    // the right: the middle looks sunk.
    pen.fill(oval(1.6, 1.8, 29.4), '#fffefa');
    pen.line(oval(0, 0, 31), ink, 1.4);
    gleam(pen, 'M-39 -16Q-33 -32 -19 -39', 3.4);
  });
  sparkle(pen, [[-30, -84, 1], [44, -70, 0.9], [34, -18, 0.7]], pulse);
}, 44);

registerToy('pan', (pen, pulse) => {
  const swing = stage(pulse, 0, 0.9) * 0.2;
  // A tawa tips over its far edge as a cook turns a roti.
  pen.at({ turn: -swing, pivot: [-40, -10] }, () => {
    pen.cord('M28 -44L74 -82', dye.ink[2], 6.4);
    pen.cord('M50 -62L75 -83', dye.wood[1], 9);
    pen.solid('M-64 -34C-62 -10 -38 0 -14 0C12 0 34 -10 36 -34Z', [dye.ink[1], dye.ink[2], '#2c2622'], { depth: 2.4 });
    pen.solid(oval(-14, -36, 50, 29), [dye.ink[0], dye.ink[1], dye.ink[2]], { depth: 2.6 });
    // The dark tone comes first and the pale one last, the reverse of the rim, so the face reads
    // as a hollow.
    pen.solid(oval(-14, -35, 41, 22.5), ['#2c2622', dye.ink[2], dye.ink[0]], { depth: 2.4, width: 1.4 });
    pen.line('M-46 -38Q-40 -51 -22 -54', '#a59a90', 3.4);
    pen.solid(oval(28, -45, 2.6), dye.steel, { depth: 0, width: 1.6 });
  });
}, 56);

const laddoo = ['#ffd37a', '#f3a93a', '#cf7d22'] as const;

registerToy('jar', (pen, pulse) => {
  const lift = stage(pulse, 0, 0.75);
  pen.solid('M-24 -74V-70C-34 -66 -36 -60 -36 -52V-10Q-36 0 -26 0H26Q36 0 36 -10V-52C36 -60 34 -66 24 -70V-74Z', ['#ffffff', '#e0eef0', '#b4ccd4'], {
    depth: 3.4,
    print: () => {
      for (const [x, y, late] of [[-1, -53, 0], [-22, -36, 0.2], [2, -35, 0.1], [24, -38, 0.25], [-24, -14, 0.4], [0, -13, 0.4], [24, -14, 0.4]] as const) {
        // With late at 0.4 a sweet moves from pulse 0.7 to 1, with 0 from 0.3 to 0.9. Only a
        // quarter of the delay is added to the end, so that none is unfinished at 1.
        pen.at({ x, y: y - stage(pulse, 0.3 + late, 0.9 + late / 4) * 5 }, () => pen.solid(oval(0, 0, 12.5), laddoo, { depth: 2.4, width: 1.8, print: () => pen.fill(oval(-5, -4, 2.2) + oval(3, 1, 2.2) + oval(2, -7, 2) + oval(-4, 5, 2) + oval(7, -4, 1.8), '#ffc861') }));
      }
    },
  });
  gleam(pen, 'M-28 -52V-16', 4);
  pen.at({ y: -lift * 14, turn: lift * -0.14 }, () => {
    pen.solid(box(-29, -92, 58, 20, 5), dye.rose, { depth: 3 });
    pen.line('M-18 -86V-78M-6 -86V-78M6 -86V-78M18 -86V-78', dye.rose[2], 2.2);
  });
}, 46);

registerToy('lid', (pen, pulse) => {
  const hop = stage(pulse, 0.08, 0.9);
  pen.at({ y: -hop * 12, turn: hop * 0.42 }, () => {
    pen.solid('M-9 -56L-6 -46H6L9 -56Z', dye.steel, { depth: 1.4 });
    pen.solid('M-14 -62Q-14 -72 0 -72Q14 -72 14 -62Q14 -55 0 -55Q-14 -55 -14 -62Z', dye.ink, { depth: 2.6 });
    pen.solid('M-52 -12C-48 -36 -28 -48 0 -48C28 -48 48 -36 52 -12Z', dye.steel, { depth: 5, print: () => {
      pen.fill('M-38 -8Q-32 -36 -12 -50H2Q-18 -34 -22 -8Z', 'rgba(255, 255, 255, .6)');
      pen.fill('M24 -8Q24 -36 10 -50H18Q36 -36 36 -8Z', 'rgba(96, 116, 128, .22)');
      pen.line('M-60 -22Q0 -36 60 -22', '#a9b7bd', 2);
    } });
    pen.solid('M-60 -14Q-60 -18 -56 -18Q0 -10 56 -18Q60 -18 60 -14Q58 -2 0 0Q-58 -2 -60 -14Z', dye.steel, { depth: 2.6 });
  });
}, 58);

registerToy('tiffin', (pen, pulse) => {
  // The clasps give way before the lid can rise.
  const unclasped = stage(pulse, 0, 0.4);
  // Starts while the clasps are still opening, so the two movements overlap from 0.25 to 0.4.
  const lift = stage(pulse, 0.25, 1);
  pen.solid('M-36 -60Q-30 -76 -14 -72Q2 -80 16 -72Q32 -74 36 -60Z', dye.sun, { depth: 2, width: 2 });
  // From the bottom up, 21 apart and 22 tall, so neighbours overlap by 1 without a gap. The path
  // texts may use these heights because they are fixed; a moving number would add new entries to
  // the pen's cache.
  for (const y of [-22, -43, -64]) {
    pen.solid(`M-36 ${y}H36V${y + 17}Q36 ${y + 22} 31 ${y + 22}H-31Q-36 ${y + 22} -36 ${y + 17}Z`, dye.steel, { depth: 4, print: () => polish(pen, -27, y, 24) });
    pen.solid(box(-39, y - 3, 78, 6, 3), dye.steel, { depth: 1.4, width: 2 });
  }
  pen.at({ y: -lift * 20 }, () => {
    pen.cord('M-34 -74V-88Q-34 -100 -22 -100H22Q34 -100 34 -88V-74', '#c3ced2', 4.4);
    pen.solid('M-36 -66Q-34 -82 0 -82Q34 -82 36 -66Z', dye.steel, { depth: 3 });
    pen.solid(box(-38, -70, 76, 7, 3), dye.steel, { depth: 1.6 });
  });
  for (const side of [-1, 1]) {
    // The pose sits near the foot of the strap, so a turn of 0.4 swings its top about 24 units
    // outwards on either side.
    pen.at({ x: side * 39, y: -8, turn: side * unclasped * 0.4 }, () => {
      pen.solid(box(-4.5, -62, 9, 64, 4), dye.steel, { depth: 1.8, width: 2 });
      pen.solid(box(-6.5, -64, 13, 12, 3), dye.rose, { depth: 1.6, width: 2 });
    });
  }
}, 50);
