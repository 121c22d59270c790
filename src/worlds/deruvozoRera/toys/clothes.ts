/*
 * Registers four pieces of clothing, drawn from back to front, that react to `pulse` alone and
 * have no idle motion from `clock`. In each one a few numbers derived from `pulse` tilt or lift a
 * group, and the shapes nested in it follow. Parts that must stay still, such as the towel rail,
 * are drawn outside the moving group. Nothing is kept from one call to the next.
 */
import { box, dye, ink, oval, stage } from './pen';
import { badge, gleam } from './pieces';
import { registerToy } from './registerToy';

registerToy('shoe', (pen, pulse) => {
  // A step: the heel leaves the ground, then the whole shoe comes down on its toe.
  const heel = stage(pulse, 0, 0.8);
  // The pivot is on the ground near the toe, so the negative turn raises the heel. The sole's back
  // corner at x 58 is 100 units from it: at full turn it rises about 33, plus the 3 by which the
  // whole shoe lifts.
  pen.at({ y: -heel * 3, turn: -heel * 0.34, pivot: [-42, 0] }, () => {
    pen.solid('M-4 -62Q-8 -78 6 -80L22 -76L26 -58Z', dye.cream, { depth: 2 });
    pen.solid('M-62 -16C-66 -34 -46 -40 -32 -43C-16 -48 -12 -58 -6 -68Q0 -72 6 -66Q18 -56 38 -66Q48 -72 54 -66C58 -50 60 -32 60 -16Z', dye.rose, {
      depth: 4.4,
      print: () => {
        pen.fill('M-70 -10V-34Q-42 -40 -38 -10Z', dye.cream[1]);
        pen.fill('M40 -80H70V-46Q50 -46 40 -58Z', dye.deep[1]);
        pen.line('M4 -18Q14 -44 44 -40', dye.cream[0], 6);
      },
    });
    // The same path is stroked twice, 6.4 wide in ink and then 3 wide in white, which leaves an
    // ink edge of 1.7 on both sides. Keep the two paths identical and in this order.
    pen.line('M-30 -44L-18 -34M-21 -50L-9 -40M-13 -58L-1 -48', ink, 6.4);
    pen.line('M-30 -44L-18 -34M-21 -50L-9 -40M-13 -58L-1 -48', '#ffffff', 3);
    pen.solid('M-66 -18Q0 -12 62 -18Q66 -18 66 -10Q66 0 58 0H-54Q-68 0 -68 -10Q-68 -18 -66 -18Z', dye.paper, { depth: 2.4, print: () => pen.line('M-70 -6H70', dye.rose[1], 2.4) });
  });
}, 64);

registerToy('sock', (pen, pulse) => {
  const tap = stage(pulse, 0, 0.85);
  // Half a sine wave: 0 at the start, 0.1 at pulse 0.5 and 0 again at 1, so the cuff bends and
  // returns while the foot stays tipped.
  const knee = Math.sin(pulse * Math.PI) * 0.1;
  pen.at({ x: 8, turn: tap * 0.26, pivot: [8, 0] }, () => {
    pen.solid('M-6 -92H34V-36C34 -8 20 0 -8 0H-32C-52 0 -54 -26 -34 -31C-16 -36 -6 -40 -6 -54Z', dye.teal, {
      depth: 5,
      print: () => {
        for (const y of [-76, -58]) pen.fill(box(-20, y, 70, 8), dye.cream[0]);
        pen.fill('M-60 -40H-32Q-20 -16 -30 6H-60Z', dye.sun[1]);
        pen.fill('M40 -38Q10 -30 12 6H44Z', dye.sun[1]);
        pen.line('M-32 -34Q-20 -16 -30 2M38 -37Q10 -30 13 2', dye.sun[2], 2);
      },
    });
    // Nested in the foot's group, so the cuff's bend adds to the tilt of the sock. It reaches from
    // 12 above the sock's top edge to 5 below it and must come after the sock to cover that edge.
    pen.at({ x: 14, y: -92, turn: knee }, () => {
      pen.solid(box(-24, -12, 48, 17, 5), dye.cream, { depth: 2.8 });
      pen.line('M-14 -7V0M-5 -7V0M5 -7V0M14 -7V0', dye.cream[2], 2.4);
    });
  });
}, 46);

registerToy('cap', (pen, pulse) => {
  // At rest the cap sits at y -6; a full lift takes it to -13 with a turn of 0.2.
  const lift = stage(pulse, 0.05, 0.9);
  // Tipped by its peak, as one greets.
  pen.at({ x: 6, y: -lift * 7 - 6, turn: lift * 0.2, pivot: [28, 0] }, () => {
    pen.solid('M-36 -10C-42 -58 -14 -76 12 -76C44 -76 60 -48 56 -8Q10 4 -36 -10Z', dye.blue, {
      depth: 5.5,
      print: () => {
        pen.fill('M-50 -80H-4C-22 -60 -22 -26 -16 4H-60Z', dye.cream[1]);
        pen.line('M-2 -78C-22 -58 -22 -26 -16 2M22 -78C40 -58 42 -26 38 2', dye.blue[2], 2);
      },
    });
    pen.solid(oval(12, -77, 7, 4.6), dye.rose, { depth: 1.4, width: 2 });
    pen.at({ x: 12, y: -40 }, () => pen.solid(badge, dye.sun, { depth: 1.4, width: 2 }));
    // Follows the crown, so the peak overlaps its lower edge instead of vanishing behind it.
    pen.solid('M-34 -20C-60 -20 -80 -8 -80 2Q-78 8 -70 6C-46 0 -16 0 10 0Q18 -2 14 -7Q-10 -18 -34 -20Z', dye.rose, { depth: 3.4 });
    gleam(pen, 'M-60 -6Q-46 -13 -32 -13', 3);
  });
}, 60);

registerToy('towel', (pen, pulse) => {
  // One and a half half-waves: 1 at pulse 1/3, 0 at 2/3 and -1 at 1, so the towel swings one way
  // and finishes at the far end of the other.
  const swing = Math.sin(pulse * Math.PI * 1.5);
  pen.cord('M-50 0V-94M50 0V-94M-60 0H-40M40 0H60', dye.wood[1], 6);
  // The back half hangs lower and swings later.
  pen.at({ x: 4, y: -92, turn: swing * 0.05 }, () => pen.solid('M-36 0H36V78Q18 82 0 78Q-18 82 -36 78Z', ['#d95b57', '#c24a4c', '#a23a42'], { depth: 2 }));
  // Turns against the back half, and about twice as far. `down` shortens it to 0.93 at either
  // extreme, as if it swung towards or away from the viewer.
  pen.at({ x: -2, y: -92, turn: swing * -0.11, down: 1 - Math.abs(swing) * 0.07 }, () => {
    // The fringe comes before the cloth so that the hem hides its upper ends, with an ink pass
    // under the cream one for an outline.
    pen.line('M-32 66V74M-24 67V75M-16 68V76M-8 67V75M0 66V74M8 67V75M16 68V76M24 67V75M32 66V74', ink, 5);
    pen.line('M-32 66V74M-24 67V75M-16 68V76M-8 67V75M0 66V74M8 67V75M16 68V76M24 67V75M32 66V74', dye.cream[0], 2.4);
    pen.solid('M-36 -5H36V66Q18 71 0 66Q-18 71 -36 66Z', ['#ffffff', '#fdf3e6', '#e6d0b8'], {
      depth: 4,
      print: () => {
        // The stripes are see-through and stroked in two calls, so crossings build up to an
        // opacity of about 0.8 and give a woven check. Joined into one path they would stay at
        // 0.55.
        pen.line('M-26 -8V72M-13 -8V72M0 -8V72M13 -8V72M26 -8V72', 'rgba(222, 72, 76, .55)', 5);
        pen.line('M-40 8H40M-40 21H40M-40 34H40M-40 47H40', 'rgba(222, 72, 76, .55)', 5);
        pen.fill('M-40 54H40V61H-40Z', dye.rose[1]);
      },
    });
  });
  // Two stubs that stop at x -38 and 38, because the towel hangs across the gap between them.
  pen.cord('M-60 -96H-38M38 -96H60', dye.wood[1], 6);
}, 64);
