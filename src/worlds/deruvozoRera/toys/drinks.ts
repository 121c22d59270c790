/*
 * Registers drinks and the vessels that hold them, all posed afresh from `pulse`, with `clock`
 * passed on for steam. Open vessels are built in depth order: handle, inside, liquid, then the
 * front wall over them. Vessels that pour or tip turn about a pivot near the foot, and what leaves
 * them is either turned back upright or placed outside the tilted group. No drawing state outlives
 * a call.
 */
import { box, dye, ink, oval, stage } from './pen';
import { drop, gleam, polish, pouredStream, steam, tumbler } from './pieces';
import { registerToy } from './registerToy';

const bottle = 'M-13 -82V-74C-13 -64 -28 -62 -28 -46V-9Q-28 0 -19 0H19Q28 0 28 -9V-46C28 -62 13 -64 13 -74V-82Z';

registerToy('milk', (pen, pulse) => {
  const pop = stage(pulse, 0, 0.7);
  // A full sine wave: the milk tilts to one side, then the other, and is level at pulse 0, 0.5 and
  // 1.
  const slosh = Math.sin(pulse * Math.PI * 2) * 0.16;
  pen.solid(bottle, ['#ffffff', '#d9ebef', '#b0cbd3'], {
    depth: 3,
    print: () => {
      pen.at({ y: -58, turn: slosh }, () => {
        // The box is 100 wide in a bottle 56 wide, so the tilted surface still spans the glass and
        // no empty corner shows.
        pen.fill(box(-50, 0, 100, 90), '#fffdf6');
        pen.line('M-50 0H50', '#d8c9ae', 2.4);
      });
      pen.fill('M28 -82V0H12C22 -8 22 -30 20 -48C18 -60 8 -64 8 -78Z', 'rgba(160, 140, 110, .2)');
    },
  });
  // A cow's face on the label tells what is inside.
  pen.at({ y: -29 }, () => {
    pen.solid('M-10 -10Q-21 -16 -21 -6Q-16 -1 -11 -3ZM10 -10Q21 -16 21 -6Q16 -1 11 -3Z', dye.clay, { depth: 1, width: 2 });
    pen.solid('M0 -16C11 -16 14 -8 12 2C11 12 8 17 0 17C-8 17 -11 12 -12 2C-14 -8 -11 -16 0 -16Z', dye.paper, {
      depth: 1,
      width: 2,
      print: () => {
        pen.fill('M-15 -18H0C0 -6 -6 2 -15 0Z', dye.clay[1]);
        pen.fill(oval(0, 13, 12, 8), dye.rose[0]);
      },
    });
    // `oval` gives path text, so adding two makes a single path and one fill draws both eyes.
    pen.fill(oval(-5.5, -3, 2) + oval(5.5, -3, 2), ink);
    pen.fill(oval(-3.5, 11, 1.5) + oval(3.5, 11, 1.5), dye.rose[2]);
  });
  gleam(pen, 'M-22 -48V-18', 3.4);
  for (const [x, high, size] of [[-26, 16, 0.9], [28, 22, 1], [20, 8, 0.6]] as const) {
    // Size is multiplied by `out`, so the drops start from nothing. Their height peaks near 0.71
    // and has begun to fall at 1: the drop with `high` 22 climbs from -80 to -102 and ends near
    // -98.
    const out = stage(pulse, 0.3, 1);
    pen.at({ x: x * out, y: -80 - Math.sin(out * 2.2) * high, turn: x * 0.02, across: size * out }, () => pen.solid(drop, dye.paper, { depth: 1.6, width: 1.8 }));
  }
  // Comes after the drops, so they appear from behind the cap.
  pen.at({ y: -pop * 7, turn: pop * 0.16 }, () => {
    pen.solid('M-16 -94Q-16 -97 -12 -97H12Q16 -97 16 -94V-82Q16 -79 12 -79H-12Q-16 -79 -16 -82Z', dye.blue, { depth: 2.4 });
    pen.line('M-8 -88V-83M0 -88V-83M8 -88V-83', dye.blue[2], 2);
  });
}, 49);

registerToy('cup', (pen, pulse, clock) => {
  const lift = stage(pulse, 0.1, 1);
  // The saucer and the shadow on it stay outside the lifted group, so the cup rises away from
  // them.
  pen.solid('M-56 -9A56 11 0 0 1 56 -9C50 -1 30 1 0 1C-30 1 -50 -1 -56 -9Z', dye.paper, { depth: 2 });
  pen.solid(oval(0, -10, 56, 9), dye.paper, { depth: 2 });
  pen.line(oval(0, -10, 44, 6), dye.rose[1], 2);
  pen.fill(oval(3, -9, 23, 4), '#d6ccbb');
  pen.at({ y: -lift * 15, turn: lift * -0.07 }, () => {
    pen.cord('M36 -58C62 -64 62 -28 30 -28', dye.paper[1], 7.4);
    pen.solid(oval(0, -70, 40, 10), ['#e8dfcf', '#e8dfcf', '#ffffff'], { depth: 2 });
    pen.fill(oval(0, -67.5, 33, 6.4), '#b9713f');
    pen.fill(oval(-7, -67.5, 19, 3), '#cf8a54');
    // The closing arc bends down along the front rim of the ellipse drawn at y -70. That leaves
    // the inside and the tea visible above it while the wall covers the rest.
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
    // Inside the cup's group, so the steam rises with the cup.
    steam(pen, 0, -74, clock, lift);
  });
}, 60);

registerToy('tea', (pen, pulse, clock) => {
  // Starts at 0.45, before the rise on the next line ends at 0.6, so the two movements overlap.
  // The biscuit climbs from y -24 to -54 and tips from 0.2 to -0.35.
  const dunk = stage(pulse, 0.45, 1);
  pen.at({ x: 34, y: -24 - stage(pulse, 0, 0.6) * 30, turn: 0.2 - dunk * 0.55 }, () => {
    pen.solid(box(-15, -22, 30, 44, 5), ['#f8d79a', '#e3ae62', '#b9803d'], {
      depth: 2.6,
      print: () => {
        pen.line(box(-10, -17, 20, 34, 3), '#b9803d', 1.8);
        pen.fill(oval(-4, -9, 1.7) + oval(4, -9, 1.7) + oval(-4, 0, 1.7) + oval(4, 0, 1.7) + oval(-4, 9, 1.7) + oval(4, 9, 1.7), '#b9803d');
      },
    });
  });
  // The glass follows the biscuit and so stands in front of it.
  pen.at({ x: -12, across: 0.92 }, () => {
    tumbler(pen, 0.84, ['#d99a63', '#b8713d', '#8f5228'], () => pen.line('M-18 -70L-14 0M-6 -70L-5 0M6 -70L5 0M18 -70L14 0', 'rgba(255, 255, 255, .3)', 2.6));
    steam(pen, 0, -84, clock, 0.65 + pulse * 0.6);
  });
}, 54);

registerToy('kettle', (pen, pulse, clock) => {
  const pour = stage(pulse, 0.1, 1);
  const rattle = stage(pulse, 0.4, 1);
  // It leans over its foot on the spout's side.
  pen.at({ turn: pour * -0.2, pivot: [-24, 0] }, () => {
    // Handle and spout come before the body, which hides where they join it.
    pen.cord('M-27 -60C-44 -112 44 -112 27 -60', dye.ink[1], 5.5);
    pen.solid('M-34 -20C-54 -22 -50 -50 -68 -58L-58 -66C-42 -58 -42 -44 -30 -42Z', dye.steel, { depth: 2.6 });
    pen.solid('M-24 -64H24C42 -56 46 -34 42 -12Q40 0 28 0H-28Q-40 0 -42 -12C-46 -34 -42 -56 -24 -64Z', dye.steel, {
      depth: 5,
      print: () => {
        polish(pen, -30, -70, 80);
        pen.line('M-50 -16Q0 -6 50 -16', '#9caab0', 2.4);
        pen.fill('M-60 -9Q0 2 60 -9V10H-60Z', 'rgba(70, 60, 55, .45)');
      },
    });
    // The dark opening lies under the lid and comes into view as the lid tilts.
    pen.solid(oval(0, -64, 24, 4), dye.ink, { depth: 0, width: 2 });
    // Hinged near its right edge: the left end is 47 units from the pivot and rises about 14 at
    // full turn. The tilt adds to the lean of the kettle.
    pen.at({ y: -64, turn: rattle * 0.3, pivot: [22, 0] }, () => {
      pen.solid('M-25 0Q-22 -14 0 -14Q22 -14 25 0Q0 5 -25 0Z', dye.steel, { depth: 2.6 });
      pen.solid(oval(0, -18, 6, 5), dye.ink, { depth: 1.4, width: 2 });
    });
  });
  // Drawn outside the leaning group so that the steam keeps its own angle. Its position follows
  // the spout by hand, from (-64, -72) to (-78, -60); adjust it if the lean or the pivot changes.
  pen.at({ x: -64 - pour * 14, y: -72 + pour * 12, turn: -0.3, across: 0.8 }, () => steam(pen, 0, 0, clock, 0.6 + pulse * 0.7));
}, 60);

// The level handed to `tumbler` goes from 0.25 to 0.67, so the glass is neither empty at the start
// nor full at the end.
registerToy('glass', (pen, pulse) => pen.at({ across: 1.06 }, () => tumbler(pen, 0.25 + stage(pulse, 0, 0.95) * 0.42, ['#bfe4f6', '#7fc3e8', dye.blue[1]])), 46);

registerToy('straw', (pen, pulse) => {
  const stir = Math.sin(pulse * Math.PI * 1.5) * 0.22;
  // A function because the straw is drawn twice, once behind the glass and once faintly through
  // the drink. Both copies read the same `stir`, so they tilt together.
  const straw = () => pen.at({ x: 2, y: -6, turn: 0.1 + stir }, () => {
    pen.solid('M-8 0V-78L24 -106L34 -94L8 -71V0Z', dye.paper, {
      depth: 2.4,
      print: () => {
        for (let band = 0; band < 5; band++) pen.at({ y: -band * 16 }, () => pen.fill('M-9 -4L9 -12V-4L-9 4Z', dye.rose[1]));
        pen.fill('M-9 -80L2 -90L12 -72L8 -66ZM10 -96L17 -102L28 -88L21 -82Z', dye.rose[1]);
      },
    });
  });
  // The glass is stretched by these factors, and the straw inside it is scaled by their inverses.
  // The two cancel, which keeps the inner copy exactly over the outer one.
  const [wide, low] = [1.1, 0.62];
  straw();
  pen.at({ across: wide, down: low }, () => {
    // The drink lets the straw shine through.
    tumbler(pen, 0.74, ['#ffd58a', '#f9a83c', '#dd8522'], () => pen.faded(0.4, () => pen.at({ across: 1 / wide, down: 1 / low }, straw)));
    [-12, 2, 13, -3].forEach((x, index) => {
      // Bubbles start 0.12 apart and take 0.5 each; the last runs from 0.36 to 0.86. `risen` also
      // sets their opacity, so they fade in while climbing.
      const risen = stage(pulse, index * 0.12, 0.5 + index * 0.12);
      pen.faded(risen, () => pen.at({ x, y: -14 - risen * (28 + index * 4) }, () => pen.line(oval(0, 0, 4), '#fff6de', 2.2)));
    });
  });
}, 46);

registerToy('jug', (pen, pulse) => {
  const tip = stage(pulse, 0, 0.9);
  pen.at({ turn: tip * -0.34, pivot: [-24, 0] }, () => {
    // The turn of 0.34 undoes the jug's lean, so the stream falls straight down while its start
    // moves with the lip. Change both numbers together. Drawn first, it leaves the lip in front.
    pen.at({ x: -37, y: -88, turn: tip * 0.34 }, () => pouredStream(pen, 0, 0, tip));
    pen.cord('M24 -74C62 -78 58 -26 28 -24', dye.teal[1], 8);
    // The tones run dark to set the inside of the jug back behind the lighter front wall that
    // follows.
    pen.solid('M-40 -90Q-10 -98 26 -90Q24 -82 0 -80Q-24 -80 -40 -90Z', [dye.teal[2], dye.teal[2], dye.deep[1]], { depth: 1 });
    pen.solid('M-40 -90Q-20 -82 0 -81Q22 -82 26 -90C24 -66 38 -52 36 -26Q34 0 18 0H-18Q-34 0 -36 -26C-38 -52 -24 -62 -27 -76Q-30 -84 -40 -90Z', dye.teal, {
      depth: 5,
      print: () => {
        pen.fill('M-50 -48Q0 -36 50 -48V-20Q0 -8 -50 -20Z', dye.cream[1]);
        pen.line('M-34 -30Q-25 -44 -17 -29Q-8 -42 0 -27Q8 -42 17 -29Q25 -44 34 -30', dye.blue[1], 3.4);
      },
    });
    gleam(pen, 'M-20 -74Q-20 -62 -26 -52', 4);
  });
}, 50);

registerToy('mug', (pen, pulse) => {
  const tip = stage(pulse, 0, 0.9);
  // Begins at 0.4, when the mug is already tipping.
  const splash = stage(pulse, 0.4, 1);
  pen.at({ turn: tip * -0.2, pivot: [-30, 0] }, () => {
    pen.cord('M32 -64H52Q60 -64 58 -54L54 -26Q52 -18 44 -18H30', dye.rose[1], 9);
    pen.solid('M-46 -74Q-38 -84 0 -84Q36 -84 38 -74Q36 -66 0 -66Q-34 -66 -46 -74Z', [dye.rose[2], dye.rose[2], dye.rose[1]], { depth: 2 });
    pen.fill('M-34 -72Q-28 -77 0 -77Q28 -77 31 -72Q26 -68 0 -68Q-26 -68 -34 -72Z', dye.blue[0]);
    pen.solid('M-46 -74Q-34 -66 0 -66Q36 -66 38 -74L31 -6Q30 0 24 0H-24Q-30 0 -31 -6L-36 -62Q-40 -70 -46 -74Z', dye.rose, {
      depth: 5,
      print: () => pen.line('M-50 -50Q0 -42 50 -50M-50 -14Q0 -6 50 -14', dye.rose[2], 2.4),
    });
    gleam(pen, 'M-27 -42L-24 -18', 4.4);
  });
  for (const [x, y, size] of [[-58, -84, 1], [-70, -70, 0.75], [-48, -98, 0.7]] as const) {
    // The drops start 14 right and 16 below their listed places, close to the lip, and grow from
    // zero as they fly out. The first goes from (-44, -68) to (-58, -84).
    pen.at({ x: x + 14 - splash * 14, y: y + 16 - splash * 16, turn: -0.5, across: size * splash }, () => pen.solid(drop, ['#e3f4fc', '#9dd2ef', dye.blue[1]], { depth: 1.6, width: 1.8 }));
  }
}, 50);

registerToy('bottle', (pen, pulse) => {
  const lift = stage(pulse, 0, 0.7);
  // The strap goes under the body, so its ends look fastened behind the bottle.
  pen.cord('M-18 -74C-58 -64 -48 -12 -24 -10', dye.sun[1], 4.4);
  pen.solid('M-17 -80H17Q18 -72 24 -66Q28 -62 28 -55V-9Q28 0 19 0H-19Q-28 0 -28 -9V-55Q-28 -62 -24 -66Q-18 -72 -17 -80Z', dye.blue, {
    depth: 4.4,
    print: () => {
      pen.fill('M-40 -52H40V-16H-40Z', dye.cream[0]);
      pen.line('M-40 -10H40', dye.blue[0], 2.4);
    },
  });
  // A rocket, as children's bottles have them.
  pen.at({ y: -34, turn: 0.35 }, () => {
    pen.solid('M-8 4L-14 12L-6 11ZM8 4L14 12L6 11Z', dye.sun, { depth: 1, width: 1.6 });
    pen.solid('M0 -16Q10 -6 7 11H-7Q-10 -6 0 -16Z', dye.rose, { depth: 1.6, width: 1.8 });
    pen.fill(oval(0, -3, 3), '#ffffff');
  });
  gleam(pen, 'M-20 -59Q-18 -64 -13 -67', 3.4);
  // The closed cap overlaps the bottle's top by 2, which hides the joint until it lifts.
  pen.at({ y: -lift * 8, turn: lift * 0.1 }, () => {
    pen.solid('M-21 -78H21V-90Q21 -95 14 -95H-14Q-21 -95 -21 -90Z', dye.sun, { depth: 2.8 });
    pen.solid('M-8 -95V-104Q-8 -107 -4 -107H8Q12 -107 11 -103L8 -95Z', dye.rose, { depth: 1.6, width: 2 });
  });
}, 46);
