/*
 * Builds street vehicles as strings of SVG shapes and sets out how their named parts move. Shapes
 * are concatenated, so a later piece paints over an earlier one. A part wrapped in moving()
 * carries a motion name and a list of numbers, and the entry of that name in the table at the end
 * receives the same numbers in the same order, along with u, from and to, and returns a transform
 * or an opacity. The door, the boarding figure and the passenger are separate motions that agree
 * only through their moments on u, so retiming one means retiming the others.
 */
import { beats, between, round } from '../../rig/curves';
import { busProgress, move, scaleAt, turn, type Motions } from '../../rig/motions';
import { moving, roadTrip, spin, swing, wob } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, line, ovalOutline, path, rect, rectOutline, sheet } from '../../rig/paper';
import { echo, eye, groundShadow, steam, visitor, wheel } from '../../rig/pieces';

/** Somebody who looks out of a window. */
const rider = (x: number, y: number, shirt: string) => path(`M${x - 5.4} ${y + 10}Q${x} ${y + 4} ${x + 5.4} ${y + 10}Z`, shirt) + dot(x, y + 1, 5, '#c58a5e') + path(`M${x - 5.4} ${y + 1}Q${x - 5} ${y - 6} ${x} ${y - 5.8}Q${x + 5.4} ${y - 5.6} ${x + 5.2} ${y}Q${x} ${y - 3} ${x - 5.4} ${y + 1}Z`, P.dark) + eye(x + 1.8, y + 1.2, 0.9);

/**
 * The chassis rocks about 32, 97, which is also the centre of the rear wheel. Both wheels stay
 * outside the chassis group, so they keep level while the body tilts. The 35 is given to the trip
 * and to both wheels and has to change in all three places.
 */
export const auto = () =>
  roadTrip(
    35,
    groundShadow(58, 107, 40) +
      moving(
        'tractor-chassis',
        [32, 97],
        sheet('M18 42Q20 30 36 30L76 30Q88 32 92 48L97 66Q108 70 109 84L108 96L14 96Q12 70 18 42Z', P.mango) +
          sheet('M16 42Q20 26 38 26L76 26Q88 27 92 42Q54 36 16 42Z', P.ink, 0.7) +
          path('M24 46L44 45L44 72L22 72Z', P.metal) + path('M49 45L74 45L78 70L49 71Z', P.shade) + path('M52 62Q62 58 72 62L73 71L52 71Z', P.cream) + path('M79 45L86 46L92 66L83 68Z', P.paleBlue) +
          path('M13 76L108 76Q110 84 108 96L14 96Q12.6 86 13 76Z', P.teal) + line('M14 77L108 77', P.cream, 2) + dot(104, 83, 3.6, P.milk) + line('M82 68L78 60', P.ink, 2.4),
      ) +
      wheel(32, 97, 10, P.ink, 35) + wheel(92, 97, 10, P.ink, 35),
  );

const busBody = () =>
  sheet('M8 48Q8 38 18 38L94 38Q106 40 108 54L111 76L111 97L8 97Z', P.blue) + rect(8, 74, 103, 7, P.cream, 1) + line('M14 42L92 42', P.sky, 2) +
  rect(15, 48, 17, 19, P.paleBlue, 2.4) + rect(36, 48, 17, 19, P.paleBlue, 2.4) + rect(78, 48, 14, 19, P.paleBlue, 2.4) + path('M96 48L101 48Q105 56 106 67L96 67Z', P.paleBlue) + path('M106 84L111.4 84L111.4 91L106 91Z', P.mango);

/**
 * The dark opening lies behind the leaf and is slightly larger on the left, so it shows when the
 * leaf narrows. It is a plain string built once and shared by the bus and the van.
 */
const doorway = rect(58.6, 49, 15, 46, P.dark, 1.4);
/**
 * The hinge argument is the name of the motion, so the bus and the van can open their doors
 * differently. The numbers passed in, 59 and 49, are the leaf's top left corner, which makes it
 * fold towards its left edge.
 */
const doorLeaf = (hinge: string, colour: string, numbers: readonly number[]) => moving(hinge, numbers, sheet(rectOutline(59, 49, 14.4, 45, 1.4), colour, 0.4) + rect(61.4, 52, 9.6, 20, P.paleBlue, 1.4) + dot(70.6, 77, 1.2, P.cream));

/**
 * The passenger and the door sit inside the trip group and travel with the bus, while the boarding
 * figure stands outside it and keeps its own place at the stop. The rider is drawn after the body
 * so that it shows in front of the second window, whose middle is at 44.5. The 37 of the trip is
 * repeated for the wheels.
 */
export const bus = () =>
  sheet(rectOutline(2, 44, 3.4, 62, 1), P.shade, 0.6) + sheet(ovalOutline(4, 40, 8, 8), P.teal, 0.6) + path('M0 37L8 37L8 43L0 43Z', P.cream) +
  moving('bus-trip', [37], groundShadow(60, 107, 50) + busBody() + moving('passenger', [], rider(44.6, 55, P.coral)) + doorway + doorLeaf('bus-door', P.sky, [59, 49]) + wheel(27, 98, 9, P.ink, 37, true) + wheel(91, 98, 9, P.ink, 37, true)) +
  moving('boarding', [], `<g transform="translate(8 20) scale(.82)">${visitor(P.coral)}</g>`);

/**
 * No trip surrounds the van, so its wheels are given a distance of 0. The bench at the end covers
 * the lower body and hides nothing of the windows, which stop at y = 64.
 */
export const schoolVan = () =>
  groundShadow(58, 107, 46) +
  sheet('M8 50Q8 38 20 38L84 38Q94 40 98 58L109 68Q112 74 112 84L112 97L8 97Z', P.mango) + rect(8, 76, 104, 6, P.gold, 1) +
  rect(15, 47, 17, 17, P.paleBlue, 2.4) + rect(36, 47, 18, 17, P.paleBlue, 2.4) + path('M78 47L86 47Q91 54 93 64L78 64Z', P.paleBlue) + path('M106 74L112 76L112 83L106 82Z', P.milk) +
  moving('passenger', [], rider(45, 53, P.teal)) + doorway + doorLeaf('door', P.mango, [59, 49]) + rect(18, 68, 34, 6, P.cream, 1.4) + line('M22 71L48 71', P.gold, 1.6) +
  wheel(28, 98, 9, P.ink, 0) + wheel(92, 98, 9, P.ink, 0);

export const car = () =>
  roadTrip(
    35,
    groundShadow(60, 107, 46) +
      moving(
        'tractor-chassis',
        [32, 97],
        sheet('M6 84Q6 72 18 70L32 52Q36 48 44 48L72 48Q80 48 86 56L95 69Q112 70 114 84L114 96L8 96Z', P.coral) +
          path('M28 69L38 55L54 54L54 69ZM59 54L72 54Q77 55 81 60L88 69L59 69Z', P.paleBlue) + rect(8, 80, 105, 4.4, P.red, 1) + line('M58 72L65 72', P.cream, 2.2) + dot(109, 77, 3.4, P.mango) + path('M6 78L10 78L10 84L6 84Z', P.red),
      ) +
      wheel(30, 97, 10, P.ink, 35) + wheel(90, 97, 10, P.ink, 35),
  );

const bicycleWheel = (x: number) => {
  // Eight spokes stand 45 degrees apart: for x = 27, index 0 gives M27 87L44 87 and index 2 points
  // straight down to 104. Their length of 17 ends inside the rim's stroke, which spans 16.2 to
  // 19.8. Rounding keeps floating-point tails, such as the cosine of 90 degrees, out of the path.
  const spokes = Array.from({ length: 8 }, (_, index) => `M${x} 87L${round(x + Math.cos((index * Math.PI) / 4) * 17)} ${round(87 + Math.sin((index * Math.PI) / 4) * 17)}`).join('');
  // Only the spokes are in the moving group, since turning a plain rim or hub would not show. The
  // 31 repeats the bicycle's trip distance.
  return `<circle cx="${x}" cy="87" r="18" fill="none" stroke="${P.ink}" stroke-width="3.6"/>` + moving('rolling-wheel', [x, 0, 18, 31, 87], line(spokes, P.metal, 1.2)) + dot(x, 87, 3, P.mango);
};

/**
 * The crank line runs from y = 72 to 90, so its midpoint is the spin centre at 58, 81. The frame
 * is drawn later and passes in front of the pedals.
 */
export const bicycle = () =>
  roadTrip(
    31,
    groundShadow(60, 107, 44) +
      bicycleWheel(27) + bicycleWheel(93) +
      spin([58, 81], 2, line('M58 72L58 90', P.shade, 2.6) + rect(53, 69, 10, 3.4, P.ink, 1) + rect(53, 89, 10, 3.4, P.ink, 1)) +
      line('M27 87L58 81L82 54L46 54L27 87M46 54L58 81M82 54L93 87', P.teal, 4.4) + dot(58, 81, 4.2, P.mango) +
      line('M46 54L43 46', P.shade, 3) + path('M33 43Q44 38 53 43Q53 47 45 47Q36 48 33 43Z', P.earth) + line('M82 54L79 42Q84 38 92 41', P.brown, 4) + dot(80, 38.6, 4.4, P.mango) + echo(91, 32),
  );

export const scooter = () =>
  roadTrip(
    31,
    groundShadow(58, 107, 42) +
      swing([48, 82], 28, 1.3, line('M50 84L42 105', P.shade, 3)) +
      wheel(27, 96, 11, P.ink, 31) + wheel(93, 96, 11, P.ink, 31) +
      sheet('M12 84Q12 64 32 62L54 62Q60 64 61 76L62 86L78 86L76 50L84 46Q90 62 92 78Q104 78 106 90L88 92Q82 96 62 95L42 94Q38 82 27 82Q18 83 12 90Z', P.coral) +
      path('M22 70Q34 66 48 70Q50 80 44 84Q36 76 24 78Z', P.rose) + sheet('M20 60Q22 54 34 55L56 54Q62 57 58 62Q38 65 20 60Z', P.brown, 0.6) +
      line('M80 48L76 34M68 33L84 31', P.shade, 4) + dot(85, 40, 5, P.cream) + dot(86, 40, 2.6, P.mango) + dot(14, 80, 2.6, P.red),
  );

/**
 * The engine faces left, hence the negative distance for both the trip and the wheels. The rod
 * comes last so that it lies over the first three wheels, whose centres at 18 and 58 are its ends.
 */
export const passengerTrain = () =>
  roadTrip(
    -36,
    groundShadow(60, 107, 52) +
      steam(22, 34) +
      sheet('M14 42L30 42L27 60L17 60Z', P.ink, 0.7) + rect(12, 38, 20, 5, P.shade, 2) +
      sheet('M6 66Q6 57 16 57L66 57L66 92L6 92Z', P.blue) + line('M7 74L65 74', P.cream, 3) + line('M24 58L24 91M44 58L44 91', '#356089', 1.6) + path('M6 82L0 95L10 95Z', P.mango) + dot(10, 65, 3.8, P.mango) +
      sheet(rectOutline(62, 38, 52, 54, 3), P.teal) + sheet(rectOutline(58, 32, 59, 8, 3.6), P.ink, 0.6) + [67, 82, 97].map((x) => rect(x, 46, 11, 15, P.paleBlue, 2)).join('') + line('M63 74L113 74', P.cream, 3) +
      rect(4, 90, 111, 5, P.shade, 1.6) +
      [18, 38, 58, 82, 104].map((x) => wheel(x, 99, 7.7, P.ink, -36)).join('') +
      wob(1.7, 1.5, 3, line('M18 99L58 99', P.metal, 3.4)),
  );

/**
 * The chassis rocks about 37, 80, a little above the centre of the big rear wheel, and not about
 * the wheel itself.
 */
export const tractor = () =>
  roadTrip(
    30,
    groundShadow(58, 107, 44) +
      moving(
        'tractor-chassis',
        [37, 80],
        line('M88 56L88 36', P.metal, 4.6) + line('M85 34L91 34', P.shade, 3) +
          line('M26 66L28 32M62 62L60 32', P.shade, 3) + sheet('M18 32Q42 24 70 30L70 35Q42 31 18 37Z', P.mango, 0.8) +
          sheet('M22 66L56 64L62 56L98 58Q107 60 107 72L107 90L44 92L22 88Z', P.leaf) + sheet('M60 56L98 58Q107 60 107 70L62 70Z', P.teal, 0.5) + line('M94 74L94 86M99 74L99 86M104 74L104 86', P.mint, 1.7) +
          path('M30 54L44 52L46 66L32 67Z', P.brown) + line('M54 62L58 50', P.ink, 3) + dot(107, 66, 3, P.milk),
      ) +
      wheel(36, 88, 17, P.ink, 30) + wheel(95, 95, 11, P.ink, 30),
  );

/**
 * Gives how far inside the figure is, from 0 to 1. When from equals to nothing is changing and the
 * state itself is the answer, whatever u says. Getting in uses 0.22 to 0.46, and getting out runs
 * backwards from 0.7 to 0.9.
 */
const walk = (u: number, from: number, to: number) => (from === to ? from : to > from ? between(u, 0.22, 0.46) : 1 - between(u, 0.7, 0.9));

export const vehicleMotions: Motions = {
  'bus-trip': (now, [distance = 0]) => ({ transform: move(distance * (now.from + (now.to - now.from) * busProgress(now)), 0) }),
  'bus-door': ({ u, from, to }, [x = 0, y = 0]) => {
    // The list alternates moment and openness. For boarding the door is open from 0.18 to 0.42,
    // around most of the walk; for getting out it is open from 0.7 to 0.86. The leaf then scales
    // to 1 - 0.9, a tenth of its width, so a sliver stays visible at the hinge.
    const open = from === to ? 0 : to > from ? beats(u, [0, 0, 0.18, 1, 0.42, 1, 0.53, 0, 1, 0]) : beats(u, [0, 0, 0.57, 0, 0.7, 1, 0.86, 1, 1, 0]);
    return { transform: scaleAt(x, y, 1 - 0.9 * open, 1) };
  },
  /** She steps in, and is gone once she is inside. */
  boarding: ({ u, from, to }) => {
    const inside = walk(u, from, to);
    // The absolute sine makes three small steps that touch down at 0, 1/3, 2/3 and 1. Halfway in,
    // the shift is 9 across and -3.5 - 1.8 = -5.3 up. Fading waits until 0.77 of the walk, so she
    // vanishes at the doorway and not on the pavement.
    return { transform: move(18 * inside, -7 * inside - 1.8 * Math.abs(Math.sin(3 * Math.PI * inside))), opacity: 1 - between(inside, 0.77, 1) };
  },
  // The rider fades in from 0.39 to 0.48, as the boarding figure fades out, and leaves from 0.64
  // to 0.77, as that figure returns, so one seems to become the other.
  passenger: ({ u, from, to }) => ({ opacity: from === to ? from : to > from ? between(u, 0.39, 0.48) : 1 - between(u, 0.64, 0.77) }),
  'tractor-chassis': ({ u }, [x = 0, y = 0]) => {
    // The product rises at the start and falls again before the end, which leaves the engine's
    // shaking at zero while the vehicle stands. In between it makes twelve shakes over the whole
    // of u, up to 0.52 each way.
    const running = between(u, 0, 0.09) * (1 - between(u, 0.77, 0.98));
    // The load peaks early and then overshoots, as a body does when it pulls away: 1 at 0.04 tilts
    // it -2.6 degrees, and -0.32 at 0.1 tips it back by about 0.8. It starts and ends at 0 so that
    // the resting pose does not jump.
    const load = beats(u, [0, 0, 0.04, 1, 0.1, -0.32, 0.17, 0.42, 0.29, 0.1, 0.8, 0, 1, 0]);
    return { transform: `${move(0, 0.52 * Math.sin(24 * Math.PI * u) * running)} ${turn(-2.6 * load, x, y)}` };
  },
};

