/*
 * Draws the playthings and registers them as a side effect of being imported. A registerToy call
 * takes a word, a drawing and the half-width of the ground shadow. The drawings keep no state
 * between frames: they rebuild the whole picture from the pulse, and a few also from the clock.
 * Stretches of the pulse go through stage, and the results move, turn or scale nested pen.at
 * frames. The origin is the ground point and up is negative y. Later paint covers earlier paint,
 * so the order of calls is the order of depth.
 */
import { dye, ink, oval, stage, type Pen } from './pen';
import { gleam, indicate, sparkle } from './pieces';
import { registerToy } from './registerToy';

/**
 * One colour for each sixth of the ball, in order round it. Cream stands at places 1 and 5, so the
 * list has to stay six long to close the circle at 60 degrees a step.
 */
const segments = [dye.rose[1], dye.cream[0], dye.teal[1], dye.sun[1], dye.blue[1], dye.cream[0]];

// The reach is a function here because the shadow has to follow the flight: it narrows from 38 to
// 28 as the ball rises.
registerToy('ball', (pen, pulse) => {
  // It gives under the push before it flies.
  const squash = Math.sin(Math.PI * Math.min(1, pulse / 0.24)) * 0.14;
  // The rise starts at 0.1 while the squash is still near its peak of 0.14 at pulse 0.12. The
  // squash is over at 0.24, where the Math.min holds the sine at half a wave so that it does not
  // swing on.
  const up = stage(pulse, 0.1, 1);
  // The ball has radius 29 and its centre 29 above this frame, so its lowest point is the frame's
  // origin. Squashing here flattens it against the ground instead of about its middle; at the peak
  // it is 1.14 wide and 0.86 high.
  pen.at({ y: -up * 63, across: 1 + squash, down: 1 - squash }, () => {
    pen.at({ y: -29 }, () => {
      pen.solid(oval(0, 0, 29), dye.rose, {
        depth: 5,
        // Only the print rolls, by up to 4.4 radians. The gleam is painted outside this frame, so
        // the light stays in place while the pattern turns under it.
        print: () =>
          pen.at({ x: -5, y: -8, turn: up * 4.4 }, () => {
            segments.forEach((colour, index) => pen.at({ turn: (index * Math.PI) / 3 }, () => {
              pen.fill('M0 0Q14 -22 4 -48H54L40 18Q20 -4 0 0Z', colour);
              pen.line('M0 0Q14 -22 4 -48', ink, 1.8);
            }));
            pen.solid(oval(0, 0, 5.5), dye.cream, { depth: 1, width: 1.8 });
          }),
      });
      gleam(pen, 'M-19 -10Q-16 -17 -9 -20', 4);
    });
  });
}, (pulse) => 38 - stage(pulse, 0.1, 1) * 10);

/** The string hangs from the kite to the hand that stands on the ground point. */
function kiteString({ context }: Pen, x: number, y: number) {
  // A fresh path is needed, or the stroke would also repaint whatever path the context still
  // holds.
  context.beginPath();
  context.moveTo(x, y);
  // The end at (34, -2) is fixed while the start follows the kite. For a kite at (-6, -62) the
  // control point comes to (20, -24.8).
  context.quadraticCurveTo(x + 26, y * 0.4, 34, -2);
  context.strokeStyle = ink;
  context.lineWidth = 1.8;
  context.stroke();
}

registerToy('kite', (pen, pulse, clock) => {
  const climb = stage(pulse, 0.1, 1);
  // The clock gives a small sway of 0.06 that goes on without a touch. The pulse adds one full
  // wave of 0.2, which is zero at pulse 0 and 1, so it joins the idle sway without a jump.
  const swing = Math.sin(clock * 1.7) * 0.06 + Math.sin(pulse * Math.PI * 2) * 0.2;
  // The swing also carries the kite sideways, 3 units for a swing of 0.1. String and kite share
  // this one point, so they cannot come apart.
  const [x, y] = [-6 + swing * 30, -62 - climb * 13];
  // The string is painted before the kite's frame is entered: its lower end must not turn with the
  // kite, and the kite then covers its upper end.
  kiteString(pen, x, y);
  pen.at({ x, y, turn: 0.16 + swing }, () => {
    // The tail trails behind every turn.
    pen.at({ y: 40, turn: -swing * 1.6 }, () => pen.solid('M0 -6L-15 17Q-7 13 0 18Q7 13 15 17Z', dye.teal, { depth: 2 }));
    pen.solid('M0 -48L46 -4L0 42L-46 -4Z', dye.rose, {
      depth: 4,
      print: () => {
        // The order of these fills makes the four quarters. This one covers the whole right half,
        // the next the lower left, and the third puts rose back over the lower right; the upper
        // left keeps the kite's own rose.
        pen.fill('M0 -60V50H60V-60Z', dye.sun[1]);
        pen.fill('M-60 -4H0V60H-60Z', dye.sun[1]);
        pen.fill('M0 -4H60V60H0Z', dye.rose[1]);
        pen.fill(oval(0, -4, 13), dye.cream[0]);
        pen.fill(oval(0, -4, 6), dye.blue[1]);
      },
    });
    pen.line('M0 -46V40', dye.wood[2], 3);
    pen.line('M-44 -4Q0 -44 44 -4', dye.wood[2], 3);
  });
}, 46);

registerToy('spool', (pen, pulse) => {
  const turn = stage(pulse, 0, 1) * 5;
  // The rim is painted first and the oval top over it. For the lower flange the rim's lowest point
  // is -18 + 9 + 9 = 0, which sets the spool on the ground.
  const flange = (y: number, down: number) => {
    pen.solid(`M-38 ${y}V${y + 9}A38 ${down} 0 0 0 38 ${y + 9}V${y}Z`, dye.wood, { depth: 3 });
    pen.solid(oval(0, y, 38, down), dye.wood, { depth: 2 });
  };
  // The lower flange comes before the thread and the upper one after it, so the thread stands on
  // the one and goes under the other.
  flange(-18, 9);
  pen.solid('M-27 -78Q-31 -48 -27 -18A27 7 0 0 0 27 -18Q31 -48 27 -78Z', dye.plum, {
    depth: 5,
    print: () => {
      // Thirteen strands lie 6.5 apart, starting one above the thread's top so that no bare strip
      // is left. Each ends 4 units lower than it starts, like a winding. In JavaScript -1 % 2 is
      // -1, which counts as true, so the strand at -1 gets the odd colour.
      for (let strand = -1; strand < 12; strand++) pen.line(`M-34 ${-84 + strand * 6.5}Q0 ${-70 + strand * 6.5} 34 ${-80 + strand * 6.5}`, strand % 2 ? dye.plum[0] : dye.plum[2], 1.8);
      // A mark on the thread comes by with every turn.
      const across = Math.sin(turn + 0.6) * 26;
      // The sine places the mark across the round thread and the cosine tells front from back. At
      // rest the angle is 0.6, so it shows at about x 14.7; between a quarter and three quarters
      // of a turn it is behind and left out.
      if (Math.cos(turn + 0.6) > 0) pen.at({ x: across, y: -48 }, () => pen.fill('M-2 -30Q3 0 -2 36H3Q8 0 3 -30Z', dye.plum[0]));
    },
  });
  flange(-84, 10);
  pen.at({ y: -84 }, () => {
    // Two frames are needed: the inner one turns the spoke in a round plane, the outer one
    // flattens that plane to the flange's 10 to 38 tilt. Three lines through the centre give six
    // arms.
    for (let spoke = 0; spoke < 3; spoke++) pen.at({ down: 0.26 }, () => pen.at({ turn: turn + (spoke * Math.PI) / 3 }, () => pen.line('M-30 0H30', dye.wood[2], 3)));
    pen.solid(oval(0, 0, 9, 3.4), dye.ink, { depth: 0, width: 2 });
  });
  // The loose end is thrown out and pays out more thread.
  pen.at({ x: 27, y: -40, turn: -pulse * 0.5, across: 0.8 + pulse * 0.4 }, () => pen.cord('M0 0C22 -4 14 30 34 28C44 27 46 36 40 38', dye.plum[1], 2.4, 1.8));
}, 50);

registerToy('windmill', (pen, pulse, clock) => {
  pen.solid('M-18 -78H18L32 0H-32Z', dye.cream, { depth: 4.4, print: () => pen.fill('M-40 -14H40V4H-40Z', dye.clay[1]) });
  pen.solid('M-10 0V-20Q-10 -30 0 -30Q10 -30 10 -20V0Z', dye.wood, { depth: 2, width: 2 });
  pen.solid(oval(0, -46, 6), dye.glass, { depth: 1.4, width: 2 });
  pen.solid('M-24 -76C-20 -98 20 -98 24 -76Q0 -70 -24 -76Z', dye.clay, { depth: 3 });
  // The sails drift with the clock and get up to 3.2 radians more from a touch. With the clock at
  // 10 and no pulse the angle is 0.42 + 3 = 3.42.
  const turn = 0.42 + clock * 0.3 + stage(pulse, 0, 1) * 3.2;
  pen.at({ y: -72, turn }, () => {
    [dye.rose, dye.sun, dye.teal, dye.blue].forEach((tones, sail) => pen.at({ turn: (sail * Math.PI) / 2 }, () => {
      pen.cord('M0 0V-40', dye.wood[1], 3, 1.8);
      pen.solid('M2 -11H17V-42H2Z', tones, { depth: 2, width: 2.2, print: () => pen.line('M2 -21H17M2 -31H17', tones[0], 2) });
    }));
    // The hub goes on last to cover the point where the four arms meet.
    pen.solid(oval(0, 0, 6), dye.sun, { depth: 1.4 });
  });
}, 46);

registerToy('drum', (pen, pulse) => {
  const hit = stage(pulse, 0, 0.7);
  // Three half waves bring the drum back to its resting tilt at pulse 1.
  const bounce = Math.sin(pulse * Math.PI * 3) * 0.03;
  // A dholak on its side; the near skin gives under the hand.
  pen.at({ y: -40, turn: -0.06 + bounce }, () => {
    pen.solid('M-40 -35C-16 -46 18 -44 46 -29C58 -22 58 22 46 29C18 44 -16 46 -40 35Z', dye.clay, {
      depth: 6,
      print: () => {
        pen.line('M-36 -36L-18 -22L-2 -42L16 -22L32 -38L50 -14M-30 -12L-14 8L2 -10L18 8L34 -10L52 6M-34 12L-18 36L0 14L18 38L34 14L50 24', dye.cream[0], 3.4);
        pen.fill('M44 -40H62V40H44Q52 0 44 -40Z', dye.sun[1]);
      },
    });
    pen.solid(oval(-40, 0, 21, 36), dye.sun, { depth: 2.6 });
    pen.solid(oval(-41, 0, 16, 30), dye.cream, { depth: 2.4, width: 2 });
    // The skin is on the left end, so moving it right by up to 3.5 while it shrinks to 0.8 by 0.9
    // reads as being pressed into the drum.
    pen.at({ x: -41 + hit * 3.5, across: 1 - hit * 0.2, down: 1 - hit * 0.1 }, () => {
      pen.fill(oval(-2, 0, 13, 25), `rgba(160, 120, 70, ${(hit * 0.35).toFixed(2)})`);
      pen.solid(oval(0, 0, 8, 15), dye.ink, { depth: 1.6, width: 1.6 });
    });
    pen.cord('M-24 -34C-10 -66 34 -62 46 -30', dye.rose[1], 4, 2);
  });
  indicate(pen, -62, -42, pulse, -1.57);
  sparkle(pen, [[-52, -88, 0.9], [-76, -74, 0.6]], pulse);
}, 60);

registerToy('stick', (pen, pulse) => {
  // Gilli-danda: the stick is raised, comes down on the tip of the gilli, and that flies up.
  const raised = stage(pulse, 0, 0.4);
  // The blow begins at 0.45, after the lift has ended at 0.4, and the flight begins at 0.72, just
  // before the blow ends at 0.78. Moving one of these limits means moving its neighbours.
  const struck = stage(pulse, 0.45, 0.78);
  const flight = stage(pulse, 0.72, 1);
  pen.at({ x: -34, y: -8 - flight * 44, turn: flight * 3.4 }, () => {
    pen.solid('M-25 0Q-12 -8 0 -8Q12 -8 25 0Q12 8 0 8Q-12 8 -25 0Z', dye.wood, { depth: 2.6, print: () => pen.fill('M-5 -10H5V10H-5Z', dye.rose[1]) });
  });
  indicate(pen, -54, -12, flight, -0.9);
  // The frame's origin is the held end, so the far tip makes the big arc. The angle goes from 0.72
  // up to 1.07, then down by 1.08 to -0.01, which lays the stick almost level at the gilli's outer
  // tip.
  pen.at({ x: 48, y: -24, turn: 0.72 + raised * 0.35 - struck * 1.08 }, () => {
    pen.solid('M-4 -8Q8 -9 8 0Q8 9 -4 8L-96 6.5Q-103 6 -103 0Q-103 -6 -96 -6.5Z', dye.wood, {
      depth: 3,
      print: () => {
        pen.fill('M-26 -12H-20V12H-26ZM-14 -12H-8V12H-14Z', dye.rose[1]);
        pen.line('M-90 -1Q-70 -3 -52 0M-60 3Q-46 1 -34 3', dye.wood[2], 1.8);
      },
    });
  });
}, 60);

registerToy('top', (pen, pulse) => {
  const spin = stage(pulse, 0.05, 0.7);
  // Multiplying by spin keeps a top that is not yet turning from wobbling.
  const wobble = Math.sin(pulse * Math.PI * 5) * 0.1 * spin;
  const whirl = stage(pulse, 0.18, 0.6);
  pen.faded(whirl, () => {
    pen.line('M-52 -30C-50 -14 -26 -8 -8 -7M52 -34C52 -18 30 -9 14 -7', '#b98f5c', 3);
    pen.line('M-56 -62Q-60 -50 -52 -42M56 -66Q60 -54 53 -46', '#b98f5c', 3);
  });
  // It leans on its side until it spins.
  pen.at({ turn: 0.5 * (1 - spin) + wobble }, () => {
    // The point lies on the frame's origin, so lean and wobble pivot where the top touches the
    // ground.
    pen.solid('M-4 -14L0 0L4 -14Z', dye.steel, { depth: 1.2 });
    pen.solid('M-8 -88Q-8 -94 0 -94Q8 -94 8 -88L9 -72H-9Z', dye.wood, { depth: 2 });
    pen.solid('M0 -76C26 -76 42 -64 41 -52C39 -34 16 -22 6 -12H-6C-16 -22 -39 -34 -41 -52C-42 -64 -26 -76 0 -76Z', dye.rose, {
      depth: 5,
      print: () => {
        pen.fill('M-50 -62Q0 -50 50 -62V-50Q0 -38 -50 -50Z', dye.sun[1]);
        pen.fill('M-50 -46Q0 -32 50 -46V-36Q0 -22 -50 -36Z', dye.teal[1]);
        // A light stripe sliding across stands for the spin, since the painted bands look the same
        // from every side.
        pen.at({ x: Math.sin(spin * 14 + 0.7) * 30 }, () => pen.fill('M-4 -80Q4 -50 -2 -10H4Q10 -50 4 -80Z', 'rgba(255, 255, 255, .4)'));
      },
    });
    gleam(pen, 'M-30 -58Q-27 -67 -14 -70', 3.6);
  });
}, 42);

registerToy('marble', (pen, pulse) => {
  const hop = stage(pulse, 0.1, 1);
  pen.at({ y: -18 - hop * 13 }, () => {
    pen.solid(oval(0, 0, 17), ['#d9f5f2', '#8fd3d6', '#4d9fae'], {
      depth: 3.4,
      // The swirls turn with the hop; the gleam outside this frame does not.
      print: () => pen.at({ turn: hop * 3.6 }, () => {
        pen.fill('M-16 4C-8 -14 4 12 16 -6C10 14 -6 -2 -16 4Z', dye.rose[1]);
        pen.fill('M-13 11C-4 -2 4 18 15 4C8 20 -4 8 -13 11Z', dye.sun[1]);
        pen.fill('M-14 -8C-6 -18 4 2 14 -12C8 6 -6 -8 -14 -8Z', dye.blue[1]);
      }),
    });
    gleam(pen, 'M-10 -5Q-8 -10 -3 -11', 3.4);
  });
}, 27);

const bands = ['#f58a2e', '#ffffff', '#2f8f4e'] as const;

registerToy('flag', (pen, pulse, clock) => {
  const { context } = pen;
  // The wind sets the height of the wave, 3.4 at rest and up to 9.4, and the phase sets where the
  // wave is. As the phase grows the crests move away from the pole.
  const wind = 3.4 + stage(pulse, 0, 1) * 6;
  const phase = clock * 3 + stage(pulse, 0, 1) * 4;
  // Cloth is still at the pole and free at its end.
  const lift = (x: number) => Math.sin(x * 0.062 - phase) * wind * (x / 84);
  // Leaves a closed outline as the context's current path and paints nothing itself. The top runs
  // out and the bottom runs back, so the outline does not cross itself. Both use the same lift,
  // which keeps the cloth equally high all along.
  const edge = (top: number, bottom: number) => {
    context.beginPath();
    for (let x = 0; x <= 84; x += 6) context.lineTo(x, top + lift(x));
    for (let x = 84; x >= 0; x -= 6) context.lineTo(x, bottom + lift(x));
    context.closePath();
  };
  pen.at({ x: -40, y: -100 }, () => {
    bands.forEach((colour, band) => {
      // Neighbouring bands share an edge, for example 18.5, so they meet along the same wave.
      edge(band * 18.5, (band + 1) * 18.5);
      context.fillStyle = colour;
      context.fill();
    });
    // The wheel rides at the middle of the cloth, 27.75 being half of 55.5. Its turn follows the
    // slope of the wave there: 0.062 times the half weight at x 42 is about 0.03.
    pen.at({ x: 42, y: 27.75 + lift(42), turn: Math.cos(42 * 0.062 - phase) * wind * 0.03 }, () => {
      pen.line(oval(0, 0, 7.6), '#27408b', 1.6);
      for (let spoke = 0; spoke < 12; spoke++) pen.at({ turn: (spoke * Math.PI) / 12 }, () => pen.line('M0 -7V7', '#27408b', 0.6));
      pen.fill(oval(0, 0, 1.6), '#27408b');
    });
    // Folds catch the light where the cloth turns towards it.
    const folds = context.createLinearGradient(0, 0, 84, 0);
    for (let x = 0; x <= 84; x += 12) {
      const slope = Math.cos(x * 0.062 - phase) * (x / 84);
      // A gradient stop carries the slope at its x. A slope of 0.5 gives a shade of 0.120, and
      // -0.5 gives a light of 0.170; the minus sign keeps that opacity from going below zero.
      folds.addColorStop(x / 84, slope > 0 ? `rgba(70, 40, 40, ${(slope * 0.24).toFixed(3)})` : `rgba(255, 255, 255, ${(-slope * 0.34).toFixed(3)})`);
    }
    // The outline of the whole cloth is built again because the path still held is not this one.
    // The fill and the stroke below both use it, so nothing may start another path between them.
    edge(0, 55.5);
    context.fillStyle = folds;
    context.fill();
    context.lineJoin = 'round';
    context.lineWidth = 2.4;
    context.strokeStyle = ink;
    context.stroke();
  });
  pen.cord('M-42 -8V-104', dye.wood[1], 4.4);
  pen.solid(oval(-42, -108, 5), dye.sun, { depth: 1.4, width: 2 });
  pen.solid('M-60 0Q-58 -10 -42 -10Q-26 -10 -24 0Z', dye.clay, { depth: 2.4 });
}, 50);
