/*
 * Draws the things on the shore and holds the motions that belong to them. A drawing joins pieces
 * from back to front and wraps the movable ones in moving with a motion name and a list of
 * numbers. The entry of that name in shoreMotions later receives the same list, so the order of
 * the numbers is a contract between the two. Pivots are given in the drawing's own coordinates and
 * must be changed along with the outline they belong to.
 */
import { beats, between, round, wave } from '../../rig/curves';
import { move, scaleAt, turn, type Motions } from '../../rig/motions';
import { flap, glide, lean, moving, reveal, swing } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, group, line, ovalOutline, path, rect, rectOutline, sheet } from '../../rig/paper';
import { droplets, echo, eye, flower, groundShadow, hatch, ripple, seeds } from '../../rig/pieces';
import { fallingFruit } from '../tree';

/**
 * Each frond is the same leaf, pointing right from its root at 62, 41 and rotated about that root.
 * The palm's swing uses the same point as pivot, so the crown sways without coming off the trunk.
 */
const frond = (angle: number, colour: string, vein: string) =>
  group(sheet('M62 41Q80 24 104 34Q112 40 114 52Q108 48 104 52Q100 45 95 49Q92 42 86 46Q82 40 76 45Q70 42 62 41Z', colour, 0.7) + line('M66 40Q86 30 108 44', vein, 1.6), `rotate(${angle} 62 41)`);
const coconut = (x: number, y: number) => sheet(ovalOutline(x, y, 5.6, 6), P.brown, 0.5) + dot(x - 1.4, y - 1.6, 0.9, P.tan) + dot(x + 1.4, y - 1.6, 0.9, P.tan) + dot(x, y + 1.4, 0.9, P.tan);

/**
 * The fronds go from the lowest pair to the steepest, so the upright ones lie on top. The fruit
 * that falls is a third coconut, drawn last to pass in front of the trunk.
 */
export const palm = () =>
  groundShadow(58, 107, 34) +
  sheet('M50 106Q56 74 58 42L66 42Q66 76 68 106Z', P.earth) + line('M54 96L68 95M55 86L68 85M56.4 76L67.4 75M57 66L67 65M58 56L66.4 55', P.tan, 2) +
  swing([62, 41], 7, 1.3, frond(-172, P.teal, P.mint) + frond(22, P.teal, P.mint) + frond(-140, P.leaf, P.pale) + frond(-6, P.leaf, P.pale) + frond(-100, P.mint, P.leaf) + frond(-42, P.mint, P.leaf)) +
  coconut(56, 46) + coconut(67, 47) + fallingFruit(64, 48, 22, 51, coconut(64, 48));

/**
 * One wing serves both sides through the matrices in gull. The near one is mirrored by x to 122 -
 * x and y to 1.1y - 2: its root at 58, 62 lands at 64, 66.2, close to the flap's pivot, and its
 * tip at 118, 38 lands at 4, 39.8, swept back over the tail.
 */
const gullWing = (colour: string) => sheet('M58 62Q72 42 98 34Q112 32 118 38Q104 42 98 50Q88 52 82 60Q70 70 58 62Z', colour, 0.8) + path('M98 34Q112 32 118 38Q108 40 102 45Q100 38 98 34Z', P.shade);

/**
 * Far wing, tail, body and near wing are painted in this order. Both flaps sit inside the glide,
 * so the wings beat about a shoulder that travels with the bird.
 */
export const gull = () =>
  moving(
    'gull-glide',
    [57, 62],
    flap([59, 63], 0.49, 2, group(gullWing('#8fb0b4'), 'matrix(.72 -.2 .1 .9 12 8)')) +
      path('M40 68Q26 70 20 78Q30 82 44 76Z', P.metal) +
      sheet('M38 70Q42 58 58 58Q72 54 80 50Q92 48 94 57Q94 64 86 67Q74 80 56 79Q42 78 38 70Z', P.white) + path('M93 55L104 58L93 61Z', P.mango) + eye(86.4, 55.6, 2.1) +
      flap([59, 63], 0.57, 2, group(gullWing(P.metal), 'matrix(-1 0 0 1.1 122 -2)')),
  );

/**
 * The beam comes before the tower, so the lamp room covers its narrow end. That end is also the
 * pivot, 56, 31, which keeps the light fixed at the lamp while its length changes.
 */
export const lighthouse = () =>
  groundShadow(58, 107, 38) +
  moving('beam', [56, 31], path('M56 31L118 14L118 50Z', '#fbe7a2')) +
  sheet('M42 46L71 46L78 104L35 104Z', P.cream) + path('M40.4 58L72.6 58L74 70L39 70ZM37.4 82L75.4 82L76.8 94L36 94Z', P.red) + path('M42 46L50 46L46 104L35 104Z', P.milk) + path('M40.4 58L48.8 58L47.9 70L39 70ZM37.4 82L47.2 82L46.6 94L36 94Z', '#d9645a') +
  rect(53, 74, 8, 10, P.ink, 3) + path('M52 104L52 96Q57 90 62 96L62 104Z', P.earth) +
  sheet(rectOutline(35, 41, 43, 6, 2), P.teal, 0.7) + rect(45, 22, 23, 19, P.blue, 1.4) + dot(56, 31.6, 6.4, P.mango) + dot(54.6, 30, 2, P.milk) + line('M50 22L50 41M62.6 22L62.6 41', P.sky, 1.5) +
  sheet('M41 23Q46 11 56.4 9Q67 11 72 23Z', P.red, 0.7) + line('M56.4 9L56.4 3', P.shade, 2) +
  sheet('M20 107Q24 98 38 101Q52 97 66 101Q84 96 96 107Z', P.metal, 0.6) + hatch(32, 105, 3, P.shade);

/**
 * Only the cloth is inside the canopy motion; pole, knob and the heap of sand stand still around
 * it.
 */
export const umbrella = () =>
  groundShadow(62, 107, 34) +
  sheet(rectOutline(58.4, 40, 4, 66, 1.4), P.earth, 0.7) +
  moving(
    'canopy',
    [60, 43],
    sheet('M14 60Q18 24 60 20Q102 24 106 60Q98 54 90.6 60Q83 54 75 60Q67 54 60 60Q53 54 45 60Q37 54 29.4 60Q22 54 14 60Z', P.coral) +
      path('M29.4 60Q32 34 60 20Q46 38 45 60Q37 54 29.4 60ZM60 20Q74 38 75 60Q83 54 90.6 60Q88 34 60 20Z', P.mango) +
      line('M14 60Q22 54 29.4 60Q37 54 45 60Q53 54 60 60Q67 54 75 60Q83 54 90.6 60Q98 54 106 60', P.rose, 2.4),
  ) +
  dot(60, 18, 3, P.earth) + path('M40 107Q48 99 60 100Q74 99 82 107Z', '#ecd09a');

/**
 * The dip carries the whole bird about 53, 88, while tail, legs, wing and pouch move on their own
 * inside it. The upper bill is painted after the pouch to cover the edge where the pouch hangs.
 */
export const pelican = () =>
  groundShadow(54, 107, 24) +
  moving(
    'pelican-dip',
    [53, 88],
    swing([41, 71], -11, 2, sheet('M42 70Q26 74 16 84Q24 90 46 82Z', P.metal, 0.6)) +
      swing([51, 85], 16, 2, line('M50 86L49 103M61 86L61 103', P.gold, 3) + path('M44 102L55 102L56 106L43 106ZM56 102L67 102L68 106L55 106Z', P.gold)) +
      sheet('M32 72Q36 56 56 56Q64 54 66 44Q66 30 78 28Q90 30 90 41Q90 48 84 54Q84 74 70 84Q52 92 38 84Q31 80 32 72Z', P.cream) + path('M72 29Q66 22 70 19Q76 22 79 28Z', P.milk) +
      lean([81, 58], 20, sheet('M84 46Q98 48 117 58Q112 74 96 74Q84 72 82 56Z', P.mango, 0.7) + line('M88 58Q98 64 110 62M88 65Q96 70 104 68', P.gold, 1.5)) +
      path('M86 39Q102 44 118 57Q102 56 86 47Z', P.gold) + eye(80, 39, 2.3) +
      swing([56, 66], -28, 2, sheet('M60 64Q44 60 30 70Q30 84 46 86Q62 82 60 64Z', P.metal, 0.7) + line('M52 71Q42 71 36 76M55 76Q46 79 40 81', P.shade, 1.7)),
  );

/**
 * The ring is one path with two circles about 60, 71, of radius 27 and 13. They run in opposite
 * directions, which leaves the middle open under SVG's default fill rule. Each arc ends 0.1 beside
 * its start, since an arc between identical points would not be drawn at all. The four bands turn
 * about the same centre, and the water painted last covers the ring's lower edge.
 */
export const lifebuoy = () =>
  glide(
    0,
    9,
    sheet('M60 44a27 27 0 1 0 0.1 0ZM60 58a13 13 0 1 1 -0.1 0Z', P.cream) +
      [45, 135, 225, 315].map((angle) => group(path('M50.4 45.8Q60 42.2 69.6 45.8L64.6 58.8Q60 57.2 55.4 58.8Z', P.coral), `rotate(${angle} 60 71)`)).join('') +
      line('M42 51Q60 36 78 51M42 91Q60 106 78 91', P.metal, 1.8),
  ) +
  sheet('M8 94Q22 89 36 94T62 94T88 94T112 94L109 108Q60 114 11 108Z', P.sky, 0.3) + line('M24 100q6 -2.6 12 0M76 101q6 -2.6 12 0M50 106q6 -2.6 12 0', P.paleBlue, 1.8) + ripple(58, 96);

/**
 * Merlons are 6 wide and set 9 apart, which leaves gaps of 3. They reach 1 unit into the wall: a
 * row at 33 ends at 39, below the keep's top at 38, so no seam shows.
 */
const battlement = (x: number, y: number) => rect(x, y, 6, 6, P.mango, 0.8);
const sand = '#e8c48a';

/**
 * The right tower's third merlon, at 94, is left out of its row because it alone glides, as if
 * crumbling off the corner.
 */
export const sandcastle = () =>
  groundShadow(60, 107, 50) +
  glide(0, -8, line('M60 38L60 14', P.earth, 2.4) + sheet('M61 14L78 19L61 26Z', P.coral, 0.4)) +
  sheet(rectOutline(46, 38, 28, 68, 1.6), '#ecd09a') + sheet(rectOutline(20, 58, 27, 48, 1.6), sand) + sheet(rectOutline(73, 58, 27, 48, 1.6), sand) + rect(40, 76, 42, 30, sand, 1) +
  [46, 57, 68].map((x) => battlement(x, 33)).join('') + [20, 29, 38].map((x) => battlement(x, 53)).join('') + [76, 85].map((x) => battlement(x, 53)).join('') + glide(3, 4, battlement(94, 53)) +
  path('M51 106L51 92Q60 82 69 92L69 106Z', P.earth) + line('M60 88L60 106', P.brown, 1.5) + path('M57 50Q60 46 63 50L63 58L57 58ZM29 70Q32 66 35 70L35 77L29 77ZM85 70Q88 66 91 70L91 77L85 77Z', P.earth) +
  seeds([[26, 92], [34, 98], [82, 96], [92, 90], [50, 72], [68, 68]], P.tan, 1.3) + path(ovalOutline(42, 99, 3.6, 3), P.rose) + droplets(89, 87, P.tan);

/** Held to the ear it sounds like the sea. */
export const conch = () =>
  groundShadow(64, 107, 36) +
  swing(
    [58, 87],
    -8,
    1.3,
    sheet(ovalOutline(17, 41, 6), P.rose, 0.5) + sheet(ovalOutline(25, 47, 10.4), P.rose, 0.6) + sheet(ovalOutline(37, 56, 16), P.rose, 0.7) + line('M15 46Q20 48 23 38M21 56Q32 57 35 42M32 71Q48 70 51 47', P.coral, 2.2) +
      sheet('M38 72Q34 50 52 42Q54 34 60 40Q66 31 71 38Q80 32 82 41Q100 46 103 64Q104 82 112 103Q113 107 108 106.6Q84 107 66 101Q42 94 38 72Z', P.rose) +
      path('M46 56Q50 46 62 44Q54 52 51 63Z', P.milk) + line('M50 84Q54 92 64 96M44 72Q45 77 47 80', P.coral, 2.2) +
      sheet('M62 62Q72 50 88 56Q98 64 99 78Q102 92 110 104Q92 103 78 94Q60 82 62 62Z', P.cream, 0.4) + path('M69 66Q76 57 87 62Q93 70 93 80Q95 90 101 98Q88 96 79 88Q67 78 69 66Z', '#eba893') + path('M76 70Q81 64 87 69Q90 76 90 82Q84 84 80 80Q75 76 76 70Z', '#d98873'),
  ) +
  echo(108, 44, P.sky);

const pail = '#3f74a0';

/**
 * The lid motion takes its five numbers as pivot x and y, degrees, and shift in x and y. It tips
 * the whole pail with its handle, and the sand pile is painted earlier so that it lies behind the
 * pail.
 */
export const bucket = () =>
  groundShadow(60, 107, 44) +
  droplets(82, 77, P.tan) +
  moving('sand-pile', [89, 98], path('M66 106Q74 90 89 88Q106 92 114 106Z', sand) + seeds([[80, 101], [90, 96], [100, 102]], P.tan, 1.3)) +
  moving(
    'lid',
    [54, 85, 52, 4, -5],
    line('M27 58Q28 36 52 35Q78 36 80 58', P.metal, 3.6) + sheet('M26 56L82 56L75 104Q54 109 33 104Z', P.blue) + path('M30 60L37 60L41 103L34 102.6Z', '#5b8cb6') + path(ovalOutline(54, 57, 29, 6.4), P.sky) + path(ovalOutline(54, 57.6, 23, 4), pail) + flower(56, 82, 11, P.cream),
  );

const stone = (outline: string, shine: string, colour: string, light: string) => sheet(outline, colour, 1.2) + path(shine, light);
/**
 * The stones lie between the pool and the incoming wave in tide. The wave's blue is slightly
 * transparent, so they still show through while they are under water.
 */
const stones =
  stone('M24 86Q23 64 40 62Q57 65 55 87Q40 95 24 86Z', 'M30 78Q32 67 42 67Q36 71 35 81Z', '#93a09f', '#bfc9c6') +
  stone('M70 80Q72 60 88 61Q102 66 100 82Q86 91 70 80Z', 'M76 74Q79 65 87 66Q82 70 81 77Z', '#a9a79b', '#cdcbbd') +
  stone('M50 98Q51 82 64 82Q77 85 75 98Q62 106 50 98Z', 'M55 93Q57 86 64 86.4Q60 89 59.4 95Z', '#6d7f84', '#94a5a8');

/** The wave comes in, washes over the stones and runs off them. */
export const tide = () =>
  groundShadow(61, 111, 52) +
  sheet('M4 88Q3 70 20 65Q26 56 42 58Q60 51 78 57Q98 55 105 67Q119 74 116 91Q112 108 92 107Q62 114 34 109Q8 109 4 88Z', '#ecd09a') + seeds([[11, 82], [110, 84], [103, 99], [18, 100], [58, 57.4], [97, 63]], P.tan, 1.4) +
  path('M13 89Q13 73 34 69Q60 60 90 67Q109 73 107 90Q100 103 60 103Q20 104 13 89Z', '#b9e0e8') + line('M60 72q5 -2.4 10 0M22 94q5 -2.4 10 0', P.white, 1.8) + stones +
  path('M88 93l3.4 -7l3.4 7l7 1l-4.8 4.6l1.4 5.6l-7 -3l-6 3l1.4 -5.6l-4.8 -4.6Z', P.coral) + dot(91.6, 97.4, 1.2, P.mango) +
  reveal(0.16, 0.66, path('M14 84Q28 68 46 73T78 69T107 82Q108 93 98 98Q60 107 24 99Q14 95 14 84Z', 'rgba(125,193,213,.86)') + line('M24 82q8 -5 15 0M52 77q8 -5 15 0M80 82q8 -5 15 0M38 93q8 -4 15 0M68 95q8 -4 15 0', P.white, 2.2)) +
  glide(6, -3, path('M12 92Q9 76 19 73Q30 71 34 80Q38 90 48 91Q42 101 28 101Q15 100 12 92Z', P.sky) + line('M14 79Q22 70 30 77Q35 86 45 89', P.white, 3)) +
  ripple(61, 79);

const claw = (mirrored: boolean) => {
  // Drawn for the right side, with the movable pincer painted over the fixed one.
  const drawn =
    line('M76 78Q88 74 88 62', P.coral, 5) + sheet('M80 60Q78 46 90 42Q92 50 90 55Q96 58 92 64Q84 66 80 60Z', P.coral, 0.6) + path('M82 50Q84 43 90 42Q92 47 91 51Z', P.red) + lean([85, 58], -19, sheet('M88 60Q96 58 100 48Q106 56 100 63Q94 68 88 64Z', P.coral, 0.5) + path('M98 52L100 48Q104 53 103 57Z', P.red));
  // Mirroring sends x to 120 - x, so the arm's start at 76 lands at 44. The lean is inside the
  // mirrored group, so the left pincer turns the opposite way without numbers of its own.
  return mirrored ? group(drawn, 'matrix(-1 0 0 1 120 0)') : drawn;
};

/** Six legs that run, each a little after its neighbour. */
export const crabLegs = (colour: string) =>
  [0, 1, 2, 3, 4, 5]
    .map((index) => {
      const side = index < 3 ? -1 : 1;
      // Indexes 0 to 2 give the left hips at 44, 40 and 36, and 3 to 5 the right hips at 76, 80
      // and 84, mirrored about 60.
      const x = side < 0 ? 44 - index * 4 : 76 + (index - 3) * 4;
      const y = 90 - (index % 3) * 4;
      // Even and odd legs swing in opposite directions, so three go one way while three go the
      // other. For index 4 the hip is at 80, 86, the knee at 93, 85 and the foot at 97, 99.
      return swing([x, y], index % 2 ? -18 : 18, 2.4, line(`M${x} ${y}L${x + side * 13} ${y - 1}L${x + side * 17} ${y + 13}`, colour, 4), round(0.04 * index));
    })
    .join('');

/**
 * Legs and claws are painted before the shell, which hides where they join it; eyes and mouth
 * follow on top.
 */
export const shoreCrab = () =>
  moving(
    'road-trip',
    [27],
    groundShadow(60, 107, 36) + crabLegs('#c9583c') + claw(false) + claw(true) +
      line('M52 70L50 60M68 70L70 60', P.coral, 3) + sheet('M32 84Q32 68 60 67Q88 68 88 84Q84 100 60 100Q36 100 32 84Z', P.coral) + path('M40 76Q50 70 62 71Q50 75 42 82Z', P.rose) +
      dot(50, 58, 4.6, P.white) + dot(70, 58, 4.6, P.white) + eye(50.6, 58.4, 2.6) + eye(69.4, 58.4, 2.6) + line('M52 86Q60 92 68 86', P.brown, 2) + seeds([[44, 90], [76, 90]], P.rose, 2.4),
  );

/**
 * SVG applies a transform list from right to left, so where move stands before turn the piece is
 * first turned about its pivot as drawn and then shifted. The gull's climb follows half a sine:
 * nothing at the start, 12 units up at u = 0.5, and back at the end, negative because y grows
 * downwards.
 */
export const shoreMotions: Motions = {
  'gull-glide': ({ u }, [x = 0, y = 0]) => ({ transform: `${move(18 * wave(u, 0.5), -12 * Math.sin(Math.PI * u))} ${turn(-10 * wave(u, 1), x, y)}` }),
  // The absolute value keeps the beam from flipping over to the other side of the tower, and 0.35
  // keeps it from vanishing. Its length factor is 1.6 at u = 0, 0.35 at u = 0.3125, 1.6 again at
  // 0.625 and about 0.74 at the end. Opacity follows q, so at q = 0 there is no light.
  beam: ({ u, q }, [x = 0, y = 0]) => ({ transform: scaleAt(x, y, 0.35 + 1.25 * Math.abs(Math.cos(1.6 * Math.PI * u)), 0.72), opacity: 0.86 * q }),
  // Level 0 leaves the canopy as drawn, open. At level 1 it is 0.17 as wide and 1.36 as tall: the
  // rim from 14 to 106 shrinks to about 52 to 68, and its hem drops from 60 to about 66.
  canopy: ({ level }, [x = 0, y = 0]) => ({ transform: scaleAt(x, y, 1 - 0.83 * level, 1 + 0.36 * level) }),
  'pelican-dip': ({ u }, [x = 0, y = 0]) => ({ transform: turn(23 * beats(u, [0, 0, 0.15, -0.14, 0.37, 1, 0.57, 0.72, 0.79, -0.21, 1, 0]), x, y) }),
  // At q = 0 the pail stands as drawn; at q = 1 the bucket's numbers give a turn of 52 degrees and
  // a shift of 4, -5.
  lid: ({ q }, [x = 0, y = 0, degrees = 0, dx = 0, dy = 0]) => ({ transform: `${move(dx * q, dy * q)} ${turn(degrees * q, x, y)}` }),
  'sand-pile': ({ u, from, to }, [x = 0, y = 0]) => {
    // The heap changes only between u = 0.25 and 0.64, so sand does not appear the moment the pail
    // starts to tip. Going from 1 to 0, the same formula takes it away again.
    const heap = from === to ? from : from + (to - from) * between(u, 0.25, 0.64);
    // The width starts at 0.55 while the height starts at nothing, so the pile rises from an
    // already broad base: a heap of 0.5 is 0.775 wide and 0.5 high. Opacity hides the flat
    // remainder at 0.
    return { transform: scaleAt(x, y, 0.55 + 0.45 * heap, heap), opacity: heap };
  },
};

