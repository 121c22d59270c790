/*
 * Draws toys and games as layered SVG strings and computes the poses of those with motions of
 * their own. A drawing passes its pivots, offsets and indexes through moving(), and the entry of
 * the same name in the table at the end reads them by position, so the order of those numbers is a
 * contract between the two. Tables of moments, such as the drum strikes, the marble's route and
 * the ball's hops, hold the timing, and several motions read the same one so that a hand and its
 * drum, for example, act together.
 */
import { beats, between, cap, round, smooth, wave } from '../../rig/curves';
import { move, scaleAt, turn, type Motions } from '../../rig/motions';
import { glide, moving, plume, roadTrip, swing, wob } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, line, oval, ovalOutline, path, rect, rectOutline, sheet } from '../../rig/paper';
import { flower, groundShadow, seeds, steam, wheel } from '../../rig/pieces';
import { fall } from '../tree';

export const spinningTop = () =>
  groundShadow(59, 107, 18) +
  moving(
    'top',
    [59, 96],
    sheet(rectOutline(56, 22, 7, 22, 3), P.brown, 0.6) + dot(59.4, 21, 5, P.earth) +
      sheet('M28 58Q30 42 59 41Q90 42 91 58Q88 78 64 96L55 96Q32 78 28 58Z', P.coral) + path('M28.6 60Q59 70 90.6 60Q88 70 82 78Q59 84 37 78Q30 70 28.6 60Z', P.mango) + line('M40 50Q50 46 62 46', P.rose, 3) + path('M54 94L65 94L59.6 107Z', P.teal),
  );

/**
 * Index 0 is the left hand and 1 the right. Strikes are moments on u and alternate between the
 * hands: 0.085, 0.292, 0.57 and 0.737. The drop is how far the hand must fall for fingertips at
 * about y = 48 to reach the head of its drum, near 67 on the left.
 */
const hands = [
  { x: 42, strikes: [0.085, 0.57], drop: 19 },
  { x: 82, strikes: [0.292, 0.737], drop: 18 },
] as const;

/**
 * Makes five V shapes, each ending where the next begins. From 16 to 68 a step is 10.4, so the
 * first is M16 72L21.2 98L26.4 72.
 */
const lacing = (left: number, right: number, top: number, bottom: number) =>
  line(Array.from({ length: 5 }, (_, index) => { const step = (right - left) / 5; const x = left + index * step; return `M${round(x)} ${top}L${round(x + step / 2)} ${bottom}L${round(x + step)} ${top}`; }).join(''), P.cream, 1.5);

const skin = '#b9774f';

/** A flat hand that comes down from its sleeve, fingertips first. */
const drumHand = (index: 0 | 1) => {
  const { x } = hands[index];
  // Mirrors the hand: an across of 20 lands at 22 for the left hand and 102 for the right, so both
  // arms come in from the outside. The down value is a plain y and not an offset.
  const side = index ? 1 : -1;
  const at = (across: number, down: number) => `${x + side * across} ${down}`;
  return moving(
    'drum-hand',
    [index],
    line(`M${at(20, 19)}L${at(8, 32)}`, skin, 7.4) +
      line(`M${at(5, 35)}L${at(-7, 43)}M${at(5, 37)}L${at(-3.4, 46)}M${at(7, 38)}L${at(1.4, 48)}M${at(9, 37)}L${at(7, 47)}M${at(10, 33)}L${at(14, 42)}`, skin, 4.4) +
      path(ovalOutline(x + side * 6.6, 35.6, 6.4, 5.6), skin) +
      sheet(`M${at(15.6, 17)}L${at(25, 25.6)}L${at(35, 14)}L${at(23, 3)}Z`, P.coral, 0.5) + path(`M${at(15.6, 17)}L${at(25, 25.6)}L${at(27.4, 22.8)}L${at(17.8, 14)}Z`, P.mango),
  );
};

/**
 * The numbers for a drum are its hand's index and the point it squashes about. That point lies at
 * y = 94, low on the drum, so the head gives way and the foot barely stirs. The hands are drawn
 * last to pass in front.
 */
export const tabla = () =>
  groundShadow(60, 107, 46) +
  moving(
    'drum-skin',
    [0, 42, 94],
    sheet('M14 70Q14 64 42 63Q70 64 70 70Q72 98 56 104L28 104Q12 98 14 70Z', P.teal) + lacing(16, 68, 72, 98) + path(ovalOutline(42, 69, 27, 7.4), P.cream) + line('M16 70.6Q42 80 68 70.6', P.tan, 1.4) + oval(40, 68.6, 10, 3, P.ink),
  ) +
  moving(
    'drum-skin',
    [1, 82, 94],
    sheet('M64 68Q64 62 83 61Q102 62 102 68L107 104Q84 110 60 104Z', P.earth) + lacing(65, 101, 70, 100) + path(ovalOutline(83, 67, 18.6, 5.8), P.cream) + line('M65 68.4Q83 75.4 101 68.4', P.tan, 1.4) + oval(83, 66.8, 7, 2.4, P.ink),
  ) +
  drumHand(0) + drumHand(1);

/**
 * The fixed tilt of -12 degrees sits in a group of its own inside the swing, so it holds whatever
 * the swing does around it.
 */
export const dhol = () =>
  groundShadow(58, 107, 34) +
  swing(
    [57, 78],
    4,
    3,
    `<g transform="rotate(-12 57 76)">${sheet('M24 56L92 56Q98 76 92 98L24 98Q18 76 24 56Z', P.earth)}${line('M28 57L36 97L44 57L52 97L60 57L68 97L76 57L84 97L90 57', P.cream, 1.7)}${path('M54 56L62 56Q65 76 62 98L54 98Q57 76 54 56Z', P.coral)}${path(ovalOutline(23, 77, 7, 21.6), P.cream)}${path(ovalOutline(93, 77, 7, 21.6), P.cream)}${line('M22 58Q28 77 22 96', P.tan, 1.4)}${oval(93, 77, 3, 9, P.tan)}</g>`,
  ) +
  swing([15, 51], 38, 3, line('M13 34L24 66', P.brown, 4) + dot(24.6, 68, 4, P.brown)) + swing([96, 43], 25, 3, line('M106 26L99 58', P.brown, 4) + dot(98.6, 60, 4, P.brown), 0.09);

export const toyTrain = () =>
  roadTrip(
    -30,
    groundShadow(58, 107, 44) +
      steam(30, 38) +
      sheet('M22 44L38 44L35 62L25 62Z', P.teal, 0.7) + rect(20.6, 40, 19, 5.4, P.mango, 2) +
      sheet('M14 64Q14 58 22 58L70 58L70 92L14 92Z', P.coral) + line('M15 72L69 72', P.red, 2) + path('M14 80L4 94L14 94Z', P.mango) + dot(18, 66, 4, P.milk) +
      sheet(rectOutline(66, 42, 42, 50, 3), P.leaf) + sheet(rectOutline(62, 35, 50, 8, 3), P.mango, 0.6) + [71, 83, 95].map((x) => rect(x, 50, 8.6, 14, P.paleBlue, 2)).join('') + line('M70 76L104 76', P.mint, 2) +
      rect(12, 90, 97, 5, P.teal, 1.6) +
      [26, 48, 76, 98].map((x) => wheel(x, 99.6, 6.7, P.ink, -30)).join('') +
      wob(1.7, 1.5, 3, line('M26 99.6L76 99.6', P.metal, 3)),
  );

/**
 * The four strips slope by turns to the right and to the left, and the marble's route has to be
 * adjusted if one is moved.
 */
const ramps = ['M20 46L82 57L82 61L20 50Z', 'M34 68L90 59L90 63L34 72Z', 'M22 72L84 81L84 85L22 76Z', 'M36 96L88 86L88 90L36 100Z'];

/**
 * Both moving marbles are drawn at 26, 42, and their motions shift them from there. They look
 * alike so that the one lying at the end can fade while its twin starts again at the top.
 */
export const marbles = () =>
  groundShadow(58, 108, 44) +
  rect(15, 28, 82, 74, P.milk, 1) + seeds([[30, 84], [82, 74], [30, 62], [70, 42], [86, 50], [26, 96]], P.cream, 2.4) +
  sheet(rectOutline(12, 26, 6, 80, 1.6), P.teal, 0.7) + sheet(rectOutline(94, 26, 6, 80, 1.6), P.teal, 0.7) + rect(12, 26, 88, 5.4, P.teal, 1.6) +
  ramps.map((ramp) => sheet(ramp, P.earth, 0.6)).join('') +
  sheet(rectOutline(8, 100, 98, 6.6, 2), P.mango) +
  dot(66, 96.4, 4, P.blue) + dot(65, 95.2, 1.2, P.sky) +
  moving('last-marble', [], dot(26, 42, 4.2, P.coral) + dot(25, 40.8, 1.2, P.cream)) +
  moving('marble', [], dot(26, 42, 4.2, P.coral) + dot(25, 40.8, 1.2, P.cream));

export const rings = () =>
  groundShadow(60, 107, 34) +
  sheet(rectOutline(30, 98, 60, 8.4, 3), P.earth) + rect(56.6, 26, 7, 74, P.tan, 3) +
  [P.coral, P.mango, P.leaf, P.blue]
    .map((colour, index) => {
      // Going up the stack, the middles are 91, 77.4, 63.8 and 50.2. The spacing of 13.6 exceeds
      // the ring's height of 13.2, which leaves a gap of 0.4. Half widths shrink from 29 to 15.8.
      const [y, half] = [91 - index * 13.6, 29 - index * 4.4];
      return glide(index % 2 ? 3 : -2, -5 - 5 * index, sheet(rectOutline(60 - half, y - 6.6, half * 2, 13.2, 6.4), colour, 0.8) + line(`M${round(60 - half + 6)} ${round(y - 2.4)}L${round(60 - half * 0.3)} ${round(y - 2.4)}`, P.milk, 2), round(0.07 * index));
    })
    .join('') +
  glide(2, -11, sheet(ovalOutline(60, 32, 9.4), P.mango, 0.8) + dot(57, 29, 2.6, P.milk));

const block = (x: number, y: number, colour: string, mark: string) => sheet(rectOutline(x - 11, y - 11, 22, 22, 2.6), colour, 0.7) + rect(x - 7.4, y - 7.4, 14.8, 14.8, P.cream, 1.6) + mark;
/**
 * After the top point all steps are relative, so the star keeps its shape wherever it is placed.
 */
const star = (x: number, y: number) => path(`M${x} ${y - 5.4}l1.7 3.6l3.9 0.4l-2.9 2.7l0.8 3.9l-3.5 -2l-3.5 2l0.8 -3.9l-2.9 -2.7l3.9 -0.4Z`, P.mango);

/**
 * The numbers are the sideways shift, the fall, the turn in degrees, the pivot and the lag, in the
 * order in which the motion unpacks them. The bottom row has no motion and stays put. The top
 * block has the smallest lag, 0.06, so it goes first.
 */
export const blocks = () =>
  groundShadow(60, 107, 44) +
  block(30, 95, P.teal, dot(30, 95, 4.4, P.coral)) + block(90, 95, P.mango, path('M90 89.6L95.4 99.4L84.6 99.4Z', P.leaf)) + block(60, 95, P.coral, star(60, 95)) +
  moving('block-drop', [-26, 21, -80, 49, 66, 0.11], block(49, 72, P.mango, rect(45, 68, 8, 8, P.blue, 1))) +
  moving('block-drop', [29, 21, 85, 72, 66, 0.19], block(72, 72, P.blue, dot(72, 72, 4.4, P.mango))) +
  moving('block-drop', [-4, 28, -83, 60, 44, 0.06], block(60, 49, P.coral, path('M60 43.6L65.4 49L60 54.4L54.6 49Z', P.teal)));

/**
 * The four bubbles begin close to the ring and are drawn before it, so they come out from behind
 * the wand. Radii repeat every three: 6, 7.8, 9.6 and 6 again.
 */
export const bubbleWand = () =>
  groundShadow(56, 107, 34) +
  [0, 1, 2, 3].map((index) => plume(16 + 4 * index, -19 - 4 * index, round(0.18 * index), `<circle cx="74" cy="${44 - index * 2}" r="${6 + (index % 3) * 1.8}" fill="rgba(216,237,240,.6)" stroke="${index % 2 ? P.mint : P.sky}" stroke-width="2"/>` + line(`M${70} ${41 - index * 2}q1 -2.6 3.4 -3`, P.white, 1.4))).join('') +
  swing([47, 90], 13, 1.4, line('M48 92L64 52', P.coral, 4) + `<circle cx="67" cy="43" r="10" fill="rgba(148,206,222,.35)" stroke="${P.coral}" stroke-width="4"/>`) +
  sheet('M28 74Q28 66 36 66L58 66Q66 66 66 74L66 100Q66 106.6 58 106.6L36 106.6Q28 106.6 28 100Z', P.teal) + sheet(rectOutline(34, 58, 26, 9, 2.4), P.mango, 0.6) + line('M33 74L33 98', P.mint, 2.4) + flower(48, 87, 10, P.cream, P.coral);

export const ball = () =>
  groundShadow(60, 98, 22) +
  moving(
    'bounce',
    [60, 97],
    sheet(ovalOutline(60, 69, 27.6), P.coral) + path('M42 48Q34 69 42 90Q47 94 51 95.4Q41 69 51 43Q46 44.6 42 48Z', P.cream) + path('M69 43Q79 69 69 95.4Q74 94 78 90Q86 69 78 48Q74 44.6 69 43Z', P.mango) + line('M52 50Q57 46 63 46', P.rose, 3),
  );

/** How far a hand has come down on its drum. */
const stroke = (u: number, index: number) => Math.max(...hands[index ? 1 : 0].strikes.map((strike) => between(u - strike, -0.085, 0) * (1 - between(u - strike, 0, 0.17))));

/**
 * Triples of moment, x and y, with positions measured from where the marble is drawn: 55, 9 puts
 * it at 81, 51, near the low end of the first ramp. Moments must rise strictly, because marbleAt
 * divides by the difference between neighbours. The first two points are equal, so the marble
 * waits until 0.07.
 */
const run = [0, 0, 0, 0.07, 0, 0, 0.23, 55, 9, 0.29, 57, 12, 0.49, 6, 18, 0.55, 4, 22, 0.71, 50, 30, 0.78, 50, 33, 0.91, 13, 42, 1, 23, 51] as const;

/** Down the ramps, straight from point to point. */
function marbleAt(u: number) {
  let at = 0;
  // Steps to the pair of points around u. The length check stops at the last pair, so the slice
  // below always has six numbers. For u = 0.15 the pair is 0.07 and 0.23, the part is 0.5 and the
  // marble is at 27.5, 4.5.
  while (at + 6 < run.length && u > run[at + 3]!) at += 3;
  const [start, x, y, end, nextX, nextY] = run.slice(at, at + 6) as [number, number, number, number, number, number];
  const part = cap((u - start) / (end - start));
  return { x: x + (nextX - x) * part, y: y + (nextY - y) * part };
}

/**
 * Start, end and height of each hop. The spans do not overlap, so adding them up lets one hop
 * count at a time.
 */
const hops = [
  [0.09, 0.49, 49],
  [0.53, 0.76, 19],
  [0.79, 0.93, 6],
] as const;

export const gameMotions: Motions = {
  // Leans on the tip while the width narrows eleven times over u, which reads as spinning. The q
  // factor sets how deep this goes: 1 narrows it to 0.68 and 0 leaves the width alone.
  top: ({ u, q }, [x = 0, y = 0]) => ({ transform: `${turn(7 * wave(u, 2.5), x, y)} ${scaleAt(x, y, 1 - 0.32 * Math.abs(Math.sin(11 * Math.PI * u)) * q, 1)}` }),
  'drum-hand': ({ u }, [index = 0]) => {
    const { x, drop } = hands[index ? 1 : 0];
    // The same stroke value drives the hand and its drum. A strike takes 0.085 to come down and
    // 0.17 to go back, so the first one, at 0.085, begins exactly at u = 0 with the hand at rest.
    const down = stroke(u, index);
    return { transform: `${move(0, drop * down)} ${turn(-6 * down, x, 43)}` };
  },
  'drum-skin': ({ u }, [index = 0, x = 0, y = 0]) => {
    // The skin responds only to the last part of the stroke, when the hand is nearly down. A
    // stroke of 0.7 gives 0, and 0.85 gives 0.5, which widens the drum by 2.5% and lowers it by
    // 5%.
    const hit = cap((stroke(u, index) - 0.7) / 0.3);
    return { transform: scaleAt(x, y, 1 + 0.05 * hit, 1 - 0.1 * hit) };
  },
  marble: ({ u, from, to }) => {
    // At rest the marble lies at the end of the route for any state but 0, and at the top for 0.
    // During a change it rolls down from the top, whichever way the state is going.
    const { x, y } = marbleAt(from === to ? (from ? 1 : 0) : u);
    return { transform: move(x, y) };
  },
  'last-marble': ({ u, from, to }) => {
    // Shows only when a change starts from a state of at least 1, that is, when a marble is
    // already lying at the bottom. It starts at 23, 51, the last point of the route, so it takes
    // over without a jump, then rolls 14 further and fades by 0.35.
    if (from === to || from < 1) return { opacity: 0 };
    const gone = between(u, 0, 0.35);
    return { transform: move(23 + 14 * gone, 51), opacity: 1 - gone };
  },
  /** The tower tumbles with bounces, and is built up again smoothly. */
  'block-drop': ({ u, from, to }, [dx = 0, dy = 0, degrees = 0, x = 0, y = 0, lag = 0]) => {
    const tumbles = to > from;
    // Falling starts at the block's lag and ends at 0.84 for all of them: with a lag of 0.11, u =
    // 0.475 is halfway. Rebuilding runs from 0.19 to 0.864 for the same block. With no change
    // under way the state is used as it is.
    const fallen = from === to ? from : tumbles ? cap((u - lag) / (0.84 - lag)) : 1 - between(u, 0.08 + lag, 0.82 + 0.4 * lag);
    // The bounce applies to the height alone, while the sideways shift and the turn stay smooth.
    // fall() is entered at 0.18, past its beginning. At rest the height skips it, so its value at
    // 1 must be 1 or the block would jump when the tumble ends.
    const height = tumbles ? fall(0.18 + 0.82 * fallen) : fallen;
    return { transform: `${move(dx * smooth(fallen), dy * height)} ${turn(degrees * smooth(fallen), x, y)}` };
  },
  bounce: ({ u }, [x = 0, y = 0]) => {
    // Each hop is a parabola that is 0 at both ends and reaches its height halfway, so the first
    // peaks at 49 when u is 0.29. Capping the part makes a hop add nothing before it starts and
    // after it ends.
    const lift = hops.reduce((sum, [start, end, height]) => {
      const part = cap((u - start) / (end - start));
      return sum + 4 * height * part * (1 - part);
    }, 0);
    // The peaks fall in the pauses around the hops, at 0.045, 0.51, 0.77 and 0.945, and weaken as
    // the hops get lower. A full squash is 1.23 wide and 0.77 high about 60, 97, at the ball's
    // underside, so it flattens against the ground. Moving a hop means moving its peak too.
    const squash = beats(u, [0, 0, 0.045, 1, 0.09, 0, 0.47, 0, 0.51, 0.85, 0.54, 0, 0.74, 0, 0.77, 0.45, 0.8, 0, 0.92, 0, 0.945, 0.2, 1, 0]);
    return { transform: `${move(0, -lift)} ${scaleAt(x, y, 1 + 0.23 * squash, 1 - 0.23 * squash)}` };
  },
};
