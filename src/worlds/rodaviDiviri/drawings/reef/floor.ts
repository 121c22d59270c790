/*
 * Draws the reef's drifting and bottom-dwelling animals, its plants and a submarine. Repeated
 * parts such as arms, branches and blades come from an index, which sets position, size, colour
 * and a small offset in the swing so that they don't move in step. Parts are listed from back to
 * front, and a body or mound painted late hides the joints beneath it. Movement comes mostly from
 * the shared helpers; `swim`, used by the submarine, is the one motion defined here.
 */
import { round, routeProgress } from '../../rig/curves';
import { move, turn, type Motions } from '../../rig/motions';
import { flap, glide, lean, moving, press, roadTrip, spin, swing, turnsRound } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, group, line, oval, path, rectOutline, sheet } from '../../rig/paper';
import { bubbles, eye, groundShadow, hatch, seeds } from '../../rig/pieces';
import { crabLegs } from '../beach/shore';

/**
 * Six tentacles hang 8 apart from x 40 and end at y 104, 98 or 92 in turn. They start at y 62, and
 * the bell is painted after them to cover their tops.
 */
export const jellyfish = () =>
  bubbles(100, 60) +
  glide(
    0,
    -12,
    [0, 1, 2, 3, 4, 5].map((index) => { const x = 40 + index * 8; return swing([x, 64], index % 2 ? 13 : -12, 2, line(`M${x} 62Q${x - 6} 76 ${x + 2} 86T${x} ${104 - (index % 3) * 6}`, index % 2 ? P.rose : P.coral, 3.4), round(0.05 * index)); }).join('') +
      press([60, 63], 1.12, 0.8, sheet('M28 62Q28 26 60 24Q92 26 92 62Q86 70 80 63Q74 70 67 64Q60 70 53 64Q46 70 40 63Q34 70 28 62Z', P.rose) + path('M38 54Q38 34 56 30Q46 42 46 56Z', P.milk) + seeds([[58, 42], [68, 38], [76, 46], [66, 52], [82, 56]], P.coral, 2.6) + eye(56, 57, 2.4) + eye(69, 57, 2.4) + line('M60 60.6Q62.6 62.6 65 60.6', P.brown, 1.3)),
  );

/**
 * The right wing. The left one is the same string mirrored by a matrix that sends x to 118 - x, so
 * 118 becomes 0. The mirror axis is x 59, which is why both wings can flap about (59, 67).
 */
const rayWing = sheet('M58 48Q80 40 102 52Q116 62 118 76Q98 72 84 82Q70 90 58 88Z', P.teal, 0.8) + path('M72 50Q88 48 102 58Q88 58 76 64Z', P.mint);

export const manta = () =>
  glide(
    8,
    -7,
    swing([55, 74], 12, 1.6, line('M59 84Q56 98 64 106Q70 112 68 118', P.blue, 3)) +
      flap([59, 67], 0.46, 2, group(rayWing, 'matrix(-1 0 0 1 118 0)')) + flap([59, 67], 0.46, 2, rayWing) +
      sheet('M47 60Q44 42 50 36Q54 42 56 44L62 44Q64 42 68 36Q74 42 71 60Q70 84 59 90Q48 84 47 60Z', P.blue) + seeds([[55, 66], [63, 70], [57, 76]], P.sky, 2.2) + eye(53, 50, 2.2) + eye(65, 50, 2.2) + line('M56 56Q59 58 62 56', P.dark, 1.3),
  );

/**
 * The propeller's blades lie 7 above and 7 below (18, 76), the centre of its spin, and it travels
 * with the hull inside `swim`. The bubbles are outside and stay behind.
 */
export const submarine = () =>
  moving(
    'swim',
    [64, 71],
    spin([18, 76], 2, oval(18, 69, 3, 7, P.teal) + oval(18, 83, 3, 7, P.teal)) + dot(18, 76, 3, P.shade) +
      sheet(rectOutline(50, 38, 24, 20, 4), P.teal, 0.8) + line('M66 38L66 24L76 24', P.teal, 4.4) + dot(77, 24, 3.4, P.sky) +
      sheet('M20 76Q24 54 54 53L84 53Q110 56 112 76Q108 96 82 98L52 98Q26 96 20 76Z', P.mango) + path('M24 84Q60 92 110 84Q104 97 82 98L52 98Q30 96 24 84Z', P.gold) + line('M32 62Q42 57 56 57', P.milk, 2.6) +
      [52, 82].map((x) => dot(x, 73, 10, P.teal) + dot(x, 73, 7, P.paleBlue) + line(`M${x - 4} 70Q${x - 2} 67.4 ${x + 1} 67.4`, P.white, 1.8)).join('') + seeds([[67, 62], [67, 84], [36, 74], [98, 74]], P.gold, 1.6),
  ) +
  bubbles(14, 66);

/**
 * Back fin and tail come before the body, which covers the tail's joint at (59, 81).
 */
export const seahorse = () =>
  bubbles(104, 34) +
  glide(
    2,
    -7,
    swing([52, 54], -22, 2.4, sheet('M58 50Q42 45 35 57Q39 70 57 66Z', P.gold, 0.5) + line('M54 54L41 54M54 58L39 60M54 62L42 65.6', P.mango, 1.4)) +
      swing([59, 81], -24, 1.55, line('M60 78Q58 97 68 102Q82 104 82 93Q80 85 73 88Q70 92 74 95', P.mango, 7.4) + line('M58 88L64.6 87M61 97L66.6 93M70 105L71 99', P.gold, 1.8)) +
      path('M60 20Q56 12 60 8L64 14L68 6L71 14L77 9L77 19Z', P.gold) +
      sheet('M57 29Q57 16 70 15.4Q82 16 85 28L100 33Q104 34 103 38Q102 41.6 98 41L83 38.4Q80 43 74 45Q83 54 80 68Q77 82 66 87Q56 88 54 81Q59 73 57 62Q55 52 59 44Q55 37 57 29Z', P.mango) +
      path('M74 46Q83 55 80 68Q77 82 66 87Q71 76 71 64Q71 53 68 46Z', P.milk) + line('M58 54Q64 53 70 55M58 62Q65 61 71 63M58 70Q65 69 70.6 71M57 78Q63 77 68 79', P.gold, 2.2) +
      dot(77, 38, 2.2, P.rose) + eye(74.6, 28, 3.2) + line('M94 40Q97 39 99.4 37.6', P.gold, 1.3),
  );

export const octopus = () =>
  bubbles(26, 62) +
  glide(
    -23,
    -10,
    [0, 7, 1, 6, 2, 5, 3, 4]
      .map((index) => {
        const x = 47 + 3.5 * index;
        // The sign of the curl sends an arm to its side and its size sets the reach. Index 7
        // starts at x 71.5 with curl 17.5 and ends near (115, 87); index 3 has -2.5 and ends near
        // (51, 91). The order 0, 7, 1, 6 and so on paints the outer arms first, so the inner ones
        // lie over them.
        const curl = (index - 3.5) * 5;
        return swing([x, 73], 0.85 * curl, 2, line(`M${x} 70Q${round(x + curl * 0.6)} 88 ${round(x + curl * 1.6)} 94Q${round(x + curl * 2.3)} 100 ${round(x + curl * 2.5)} ${round(92 - Math.abs(curl) * 0.3)}`, index % 2 ? P.rose : P.coral, 6.4), round(0.04 * index));
      })
      .join('') +
      sheet('M32 48Q32 20 60 19Q88 20 88 48Q88 64 78 72Q72 82 60 82Q48 82 42 72Q32 64 32 48Z', P.coral) + path('M40 42Q42 28 54 25Q46 34 47 46Z', P.rose) + seeds([[72, 30], [79, 38], [66, 27], [80, 48]], P.rose, 2.8) +
      dot(51, 56, 6.4, P.white) + dot(69, 56, 6.4, P.white) + eye(52, 57, 3.8) + eye(68, 57, 3.8) + line('M54 68Q60 73 66 68', P.brown, 2),
  );

/**
 * One upright arm is drawn and then placed five times, 72 degrees apart. The swing is inside the
 * rotation, so an arm sways about its own root, and the disc of radius 12 covers the place where
 * they meet.
 */
export const seaStar = () =>
  groundShadow(60, 108, 46) +
  sheet('M10 106Q14 86 36 84Q60 74 88 84Q108 90 112 106Z', P.metal) + hatch(24, 102, 3, P.shade) + hatch(92, 100, 3, P.shade) +
  [0, 1, 2, 3, 4].map((index) => group(swing([60, 72], 9, 1.5, sheet('M50 74Q52 52 60 36Q68 52 70 74Q60 82 50 74Z', P.coral, 0.6) + seeds([[60, 44], [60, 52], [59, 60]], P.mango, 2), round(0.045 * index)), `rotate(${index * 72} 60 74)`)).join('') +
  dot(60, 74, 12, P.coral) + eye(56, 72, 2.2) + eye(65, 72, 2.2) + line('M57 77Q60.6 80 64 77', P.brown, 1.5);

/**
 * Pairs of angle from the vertical and length. The two flattest branches come last and are painted
 * over the others.
 */
const branches = [[-32, 38], [6, 49], [38, 41], [-55, 30], [57, 30]] as const;

/** A branch with two twigs, from the foot at (60, 98) up to its polyp. */
const branch = (tip: number, index: number) => {
  // Measured up to the polyp, so it is 14 more than the length in `branches`: 49 there gives tip
  // 33 and 63 here.
  const length = 96 - tip;
  const side = index % 2 ? 1 : -1;
  // `from` and `up` are shares of the length. With length 63, a twig from 0.38 to 0.66 leaves the
  // stem at about y 72 and ends at about y 54, 9 to the side.
  const twig = (way: number, from: number, up: number) => `M60 ${round(96 - length * from)}Q${60 + way * 8} ${round(93 - length * from)} ${60 + way * 9} ${round(96 - length * up)}`;
  return (
    line(`M60 98L60 ${tip + 4}`, P.coral, 8.4) + line(twig(side, 0.38, 0.66) + twig(-side, 0.58, 0.82), P.coral, 5.6) + line(`M58.4 ${round(94 - length * 0.2)}L58.4 ${tip + 10}`, '#f6957b', 1.8)
  );
};

export const reefCoral = () =>
  bubbles(100, 60) +
  branches
    .map(([angle, length], index) => {
      const tip = 96 - length - 14;
      // Five steps of 1.257 radians make very nearly a full circle, which spreads the petals
      // evenly around the tip.
      const petals = [0, 1, 2, 3, 4].map((petal) => oval(round(60 + Math.cos(petal * 1.257) * 4), round(tip + Math.sin(petal * 1.257) * 4), 3.4, 3.4, P.rose)).join('');
      // The branch is built upright and rotated last, so the polyp opens along the branch.
      // Dividing the angle by 12 makes flat branches lean further, about -4.6 for -55 against 0.5
      // for 6.
      return lean([60, 96], angle / 12, group(branch(tip, index) + press([60, tip], 1.6, 1.6, petals + dot(60, tip, 2.4, P.mango)), `rotate(${angle} 60 96)`));
    })
    .join('') +
  sheet('M26 107Q32 92 60 91Q90 92 96 107Z', P.rose) + seeds([[46, 101], [60, 98], [74, 102]], P.milk, 2);

const blade = (index: number) => {
  // The middle blade, index 3, is 74 high and the outermost are 47. Both bends are fractions of
  // this height, so short blades keep the same shape.
  const height = 74 - Math.abs(index - 3) * 9;
  const top = 100 - height;
  return line(`M60 100Q${index % 2 ? 48 : 72} ${round(100 - height * 0.35)} 60 ${round(100 - height * 0.6)}T60 ${top}`, index % 2 ? P.leaf : P.teal, 7) + line(`M60 ${round(100 - height * 0.62)}L60 ${top + 2}`, P.mint, 1.3);
};

/**
 * Blades fan out by 11 degrees per step, from -33 to 33. The order runs from the outside in, which
 * leaves the tallest one in front.
 */
export const kelp = () =>
  groundShadow(60, 108, 34) +
  [0, 6, 1, 5, 2, 4, 3].map((index) => swing([57, 99], index % 2 ? -10 : 12, 1.55, group(blade(index), `rotate(${(index - 3) * 11} 60 99)`), round(0.025 * index))).join('') +
  sheet('M34 107Q42 97 60 97Q80 97 87 107Z', P.sky) + bubbles(92, 78);

/** A claw, open to the right, that begins at (x, y). */
const pincer = (x: number, y: number, size: number) => {
  // Turns the claw's own coordinates into drawing coordinates: scaled first, then shifted, so the
  // claw grows from (x, y). With (92, 76) and size 0.86, the point (10, -14) lands near (100.6,
  // 64).
  const at = (across: number, down: number) => `${round(x + across * size)} ${round(y + down * size)}`;
  return sheet(`M${at(0, 0)}Q${at(-2, -12)} ${at(10, -14)}Q${at(18, -13)} ${at(19, -6)}Q${at(13, -7)} ${at(11, -3)}Q${at(17, -3)} ${at(17, 3)}Q${at(8, 9)} ${at(0, 0)}Z`, '#c98058', 0.6) + dot(x + 7 * size, y - 7 * size, 1.5 * size, P.tan);
};

/**
 * One claw is painted before the body and the other after it, which gives a far and a near side;
 * the shell comes last and hides the rear. Both claws get the same glide as their arms, so the
 * joints hold.
 */
export const hermitCrab = () =>
  roadTrip(
    27,
    turnsRound(
      groundShadow(62, 107, 36) +
        crabLegs(P.earth) +
        glide(11, 0, line('M80 82Q90 82 95 76', P.earth, 5) + pincer(92, 76, 0.86)) +
        sheet('M58 92Q60 76 78 74Q93 76 93 88Q88 100 72 100Q60 100 58 92Z', P.earth) + line('M80 76L82 65M87 78L91 68', P.earth, 2.6) + dot(82, 63, 3.8, P.white) + dot(91.6, 66, 3.8, P.white) + eye(82.8, 63.4, 2.3) + eye(92.2, 66.4, 2.3) + line('M80 86Q84 89 88 85.6', P.brown, 1.6) + dot(77, 84, 2, P.rose) +
        glide(11, 0, line('M76 96Q86 100 93 97', P.earth, 5) + pincer(91, 98, 1)) +
        sheet('M14 88Q8 58 34 44Q60 34 76 54Q84 72 74 88Q60 102 36 100Q18 100 14 88Z', P.mango) + line('M70 86Q50 96 34 86Q22 74 34 62Q48 52 60 62Q66 74 54 79Q44 80 44 72', P.gold, 4.4) + path('M22 62Q30 48 46 46Q34 54 30 68Z', P.cream),
    ),
  );

export const floorMotions: Motions = {
  swim: ({ u, from, to }, [x = 0, y = 0]) => {
    const gone = routeProgress(u);
    // One full sine over the route: a quarter of the way along, the submarine is 6 higher with a
    // tilt of -7, at three quarters 6 lower with 7, and level at both ends.
    const rise = Math.sin(2 * Math.PI * gone);
    return { transform: `${move(35 * (from + (to - from) * gone), -6 * rise)} ${turn(-7 * rise, x, y)}` };
  },
};

