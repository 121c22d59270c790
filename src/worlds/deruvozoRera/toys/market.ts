/*
 * Draws things from a market stall and hands their painters to registerToy as the module loads.
 * Movement comes from the pulse alone, so the same pulse gives the same picture, and staggered
 * stages let one part follow another. Poses nest: what is drawn inside one moves with it, and what
 * must stay still or fly off is drawn outside.
 */
import { box, dye, ink, oval, stage } from './pen';
import { basket, gleam } from './pieces';
import { registerToy } from './registerToy';

const marigold = 'M0 -11Q5 -13 7 -8Q12 -7 10 -2Q13 3 8 6Q7 11 2 10Q-3 13 -6 8Q-12 7 -10 2Q-13 -3 -8 -6Q-6 -12 0 -11Z';

registerToy('basket', (pen, pulse) => {
  const rock = Math.sin(pulse * Math.PI * 2) * 0.13;
  // The handle keeps swinging after the basket has turned back.
  const handle = Math.sin(pulse * Math.PI * 2 - 0.9 * pulse) * 0.1;
  pen.at({ x: rock * 46, turn: rock }, () => {
    // Inside the basket's pose, so this turn adds to the rocking. The handle is drawn first and
    // the basket then covers its ends.
    pen.at({ y: -52, turn: handle }, () => {
      pen.cord('M-48 0C-48 -66 48 -66 48 0', dye.wood[1], 7);
      pen.line('M-46 -16L-38 -22M-40 -33L-30 -36M-26 -45L-18 -44M-8 -50L0 -47M12 -49L18 -43M29 -42L33 -34M40 -29L43 -20', dye.wood[2], 2.4);
    });
    // The callback runs after the far rim and before the near wall, so the flowers can rise from
    // behind the wall. They are stretched by 1.5 and 1.6 with the basket.
    pen.at({ across: 1.5, down: 1.6 }, () => basket(pen, () => {
      pen.fill('M10 -38A36 9 0 0 1 20 -22Q34 -29 10 -38Z', dye.wood[2]);
      // Marigolds were hiding in it.
      [-18, 17, 0].forEach((x, index) => {
        const up = stage(pulse, 0.1 + index * 0.14, 0.6 + index * 0.14);
        // At rest a flower is half size and low enough for the near wall to hide it. It rises 21
        // units as it grows, and turns by its x: the left one to -0.9, the middle one not at all.
        pen.at({ x, y: -14 - up * 21, turn: up * x * 0.05, across: 0.5 + up * 0.5 }, () => {
          pen.solid(marigold, index === 1 ? dye.sun : ['#ffb765', '#f58a2e', '#cc6420'], { depth: 1.8, width: 1.6 });
          pen.line(oval(0, 0, 4.4), index === 1 ? dye.sun[2] : '#cc6420', 1.6);
        });
      });
    }));
  });
}, 58);

const jute = ['#ecc998', '#d0a269', '#a3763f'] as const;

registerToy('sack', (pen, pulse) => {
  const slump = Math.sin(pulse * Math.PI * 2) * 0.09;
  const spill = stage(pulse, 0.3, 1);
  // The absolute value makes the sack flatten whichever way it leans: at 0.09 it is 1.054 wide and
  // 0.946 high.
  pen.at({ turn: slump, across: 1 + Math.abs(slump) * 0.6, down: 1 - Math.abs(slump) * 0.6 }, () => {
    pen.solid('M-30 -74Q-24 -96 0 -97Q24 -96 30 -74Z', ['#ffe9b0', '#f0c873', '#cd9a45'], {
      depth: 3,
      print: () => {
        for (const [x, y] of [[-16, -80], [-4, -84], [8, -80], [18, -82], [-8, -92], [4, -93], [-22, -76], [14, -90]] as const) pen.fill(oval(x, y, 3.4, 2), '#cd9a45');
      },
    });
    pen.solid('M-36 -70C-52 -44 -50 -16 -44 -5Q-40 1 -30 0H30Q40 1 44 -5C50 -16 52 -44 36 -70Q0 -60 -36 -70Z', jute, {
      depth: 6,
      print: () => {
        for (let thread = -3; thread <= 3; thread++) pen.line(`M${thread * 13} -80Q${thread * 17} -34 ${thread * 13} 6`, 'rgba(150, 104, 52, .38)', 1.8);
        pen.line('M-60 -48Q0 -36 60 -48M-60 -16Q0 -6 60 -16', 'rgba(150, 104, 52, .38)', 1.8);
        pen.line('M-60 -34Q0 -22 60 -34', dye.rose[1], 5);
        pen.line('M-60 -26Q0 -14 60 -26', dye.blue[1], 3);
      },
    });
    pen.solid('M-38 -80Q0 -66 38 -80Q44 -74 38 -66Q0 -52 -38 -66Q-44 -74 -38 -80Z', jute, { depth: 3 });
    pen.line('M-24 -71L-22 -64M-8 -68L-7 -61M8 -68L7 -61M24 -71L22 -64', jute[2], 2);
  });
  for (const [x, high, late] of [[-46, 40, 0], [-38, 62, 0.1], [44, 52, 0.05], [52, 34, 0.15]] as const) {
    // A stage within a stage: no grain leaves before pulse 0.3, and the latest, with late at 0.15,
    // ends just as the spill reaches 1.
    const out = stage(spill, late, 0.85 + late);
    // At out 0 the width is 0 and the pen draws nothing, so no grain shows at rest; full size
    // comes at 0.25. The sine lifts the grain, highest near out 0.65, while a larger high pulls it
    // further down.
    pen.at({ x: x * (0.4 + out * 0.75), y: -84 - Math.sin(out * 2.4) * 24 + out * high * 0.5, turn: out * 5, across: Math.min(1, out * 4) }, () => pen.solid(oval(0, 0, 4.4, 2.8), ['#ffe9b0', '#f0c873', '#cd9a45'], { depth: 0.8, width: 1.5 }));
  }
}, 56);

registerToy('scale', (pen, pulse) => {
  const dip = stage(pulse, 0, 0.6) * 6;
  const swing = stage(pulse, 0.15, 1) * 2.3;
  // The post stays still while the pan sinks over it. At full dip the pan's underside reaches -63,
  // just behind the top of the body at -64, which is drawn later.
  pen.solid(box(-7, -72, 14, 26, 2), dye.steel, { depth: 2 });
  pen.at({ y: dip }, () => {
    for (const x of [-16, 16]) pen.at({ x, y: -96 }, () => {
      pen.solid('M0 -8C10 -13 20 -8 20 2C20 11 11 14 0 14C-11 14 -20 11 -20 2C-20 -8 -10 -13 0 -8Z', ['#ff9a78', '#ee5138', '#be3429'], { depth: 3 });
      pen.solid('M0 -7L9 -11L6 -4L11 0L0 -3L-11 0L-6 -4L-9 -11Z', dye.leaf, { depth: 0.8, width: 1.6 });
    });
    pen.solid('M-52 -90Q0 -80 52 -90Q44 -70 16 -69H-16Q-44 -70 -52 -90Z', dye.steel, { depth: 3 });
  });
  pen.solid('M-34 -60Q-33 -64 -28 -64H28Q33 -64 34 -60L44 -6Q44 0 38 0H-38Q-44 0 -44 -6Z', dye.teal, { depth: 4.4 });
  pen.solid(oval(0, -33, 25), dye.paper, { depth: 2.4 });
  for (let mark = 0; mark < 8; mark++) pen.at({ y: -33, turn: (mark * Math.PI) / 4 }, () => pen.line('M0 -20V-16', ink, 2.2));
  // Drawn around the hub, so it turns about the centre of the dial, to 2.3 radians or some 132
  // degrees. The dot that follows covers its foot.
  pen.at({ y: -33, turn: swing }, () => pen.solid('M-3 3L0 -17L3 3Z', dye.rose, { depth: 0, width: 1.8 }));
  pen.fill(oval(0, -33, 3.6), ink);
  gleam(pen, 'M-34 -22L-30 -46', 3);
}, 54);
