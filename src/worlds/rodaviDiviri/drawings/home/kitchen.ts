/*
 * Draws the tiffin, kettle, cooker and glass, and pours the tea from the kettle into a cup and out
 * again. The motions all belong to the kettle scene; the other three drawings move by shift, wob,
 * swing and echo. A rise from from to to is a pouring and a fall is a drinking, and every motion
 * checks that direction so kettle and cup never act at once. Their timings are separate numbers
 * that have to agree: the stream starts as the kettle reaches its height, and the cup fills while
 * it flows.
 */
import { beats, between } from '../../rig/curves';
import { move, scaleAt, turn, type Moment, type Motions } from '../../rig/motions';
import { moving, shift, swing, wob } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, line, oval, ovalOutline, path, rect, rectOutline, sheet } from '../../rig/paper';
import { echo, groundShadow, seeds, steam } from '../../rig/pieces';

/**
 * All heights are counted from y, so one shape serves each storey. With tops at 51, 69 and 87 and
 * a height of 17, the curved bottom of one just reaches the rim below when stacked.
 */
const tier = (y: number, height: number, colour: string) =>
  sheet(`M34 ${y}L86 ${y}L84.6 ${y + height}Q60 ${y + height + 3} 35.4 ${y + height}Z`, colour, 0.7) + path(`M38 ${y + 2}L43 ${y + 2}L43.6 ${y + height - 0.6}L39 ${y + height - 1}Z`, P.white) + line(`M34.4 ${y + 1.2}L85.6 ${y + 1.2}`, P.shade, 1.3);

/** Lunch in three storeys: they lift off one another and show what is inside. */
export const tiffin = () =>
  groundShadow(60, 107, 32) +
  oval(60, 87, 21, 3.4, P.shade) +
  sheet(ovalOutline(60, 85, 18, 4), P.tan, 0.4) +
  seeds([[52, 84], [60, 86], [68, 84.4]], P.brown, 1.2) +
  tier(87, 17, P.metal) +
  shift(6, -13, oval(60, 69, 20, 3, P.leaf) + dot(52, 67, 4, P.coral) + dot(66, 67, 4.6, P.mango) + tier(69, 17, P.sky)) +
  shift(-4, -23, tier(51, 17, P.metal)) +
  shift(
    -7,
    -34,
    sheet('M33 51Q34 42 60 41Q86 42 87 51Q60 54 33 51Z', P.teal, 0.8) + line('M48 41Q50 31 60 31Q70 31 72 41', P.shade, 3.4) + line('M42 46.4Q54 43.6 66 44', P.mint, 1.6),
  );

/**
 * The tea lies inside the tipping cup and tilts with it, while the spilt drop is outside and keeps
 * upright. The stream is painted before the kettle, so the spout covers its upper end.
 */
export const kettle = () =>
  groundShadow(60, 107, 42) +
  sheet(ovalOutline(95, 104, 18, 3.4), P.metal, 0.5) +
  moving(
    'tip-cup',
    [95, 93],
    line('M106 90Q114 88 112 95Q110 99 104 98', P.coral, 3) +
      sheet('M82 86L108 86Q108 101 101 102.6L89 102.6Q82 101 82 86Z', P.coral, 0.7) +
      path('M84.6 88L105.4 88Q105 98 100 99.6L90 99.6Q85 98 84.6 88Z', P.cream) +
      moving('cup-level', [95, 99.6], path('M85.4 89.6L104.6 89.6Q104.4 98 100 99.6L90 99.6Q85.6 98 85.4 89.6Z', '#c98a55')),
  ) +
  moving('cup-spill', [], path('M113 92q4.4 6 0 8q-4.4 -2 0 -8Z', '#c98a55')) +
  moving('tea-stream', [88, 63], path('M86 63L90.6 63L95.6 96L92.4 96Z', '#c98a55')) +
  moving(
    'kettle-lift',
    [48, 71],
    line('M28 60Q30 36 48 36Q66 36 68 60', P.shade, 4.6) +
      sheet('M66 76Q74 74 76 66L80 58L88 60Q86 80 70 92Z', P.teal, 0.7) +
      sheet('M22 98Q14 78 26 64Q36 56 48 56Q62 56 70 64Q82 78 74 98Q48 106 22 98Z', P.teal) +
      path('M28 66Q37 58.4 48 58.6Q42 66 34 70Q26 78 27 90Q20 76 28 66Z', P.mint) +
      sheet('M30 61Q48 66 66 61Q64 53 48 52.6Q32 53 30 61Z', P.leaf, 0.6) +
      dot(48, 50, 3.8, P.mango),
  );

/**
 * The steam is painted before the rocking weight, which hides where it begins.
 */
export const cooker = () =>
  groundShadow(56, 107, 32) +
  steam(48, 40) +
  wob(1.4, -2, 5, sheet(rectOutline(43, 40, 10, 11, 2), P.ink, 0.6) + rect(40.6, 49, 15, 4, P.shade, 1.6)) +
  sheet('M22 64Q26 54 48 53.6Q70 54 76 64Z', P.shade, 0.8) +
  line('M33 60Q47 55 61 58', P.metal, 2) +
  sheet('M72 60L112 56Q116 59 112 64L74 67Z', P.brown, 0.8) +
  sheet('M21 64L77 64L75 103Q48 108 23 103Z', P.metal) +
  path('M27 68L33.4 68L34.4 101L28.4 100Z', P.white) +
  line('M21.6 68.4L76.6 68.4', P.shade, 1.6) +
  sheet('M22 76L10 76Q8 80 10 84L22 85Z', P.ink, 0.6) +
  dot(60, 88, 5, P.coral) +
  dot(60, 88, 2, P.milk);

/**
 * The pivot is near the foot, so the rim sways furthest. The echo stands outside the swing and
 * does not tilt.
 */
export const glass = () =>
  groundShadow(60, 106, 22) +
  swing(
    [60, 99],
    7,
    3,
    sheet('M38 44L82 44L76 104Q60 107 44 104Z', P.metal) +
      path('M42 48L50 48L54 103L46.6 102.4Z', P.white) +
      path('M39.6 60L80.4 60L79.6 68L40.4 68Z', P.teal) +
      oval(60, 44, 22, 4.6, P.shade) +
      oval(60, 45, 18.6, 3.2, P.sky),
  ) +
  echo(86, 61, P.teal);

/** The first touch pours the cup full; with the next it is drunk. */
const pours = ({ from, to }: Moment) => to > from;
/**
 * Full height lasts from 0.29 to 0.63, which spans most of the stream's flow.
 */
const lifted = (u: number) => beats(u, [0, 0, 0.1, 0.15, 0.29, 1, 0.63, 1, 0.84, 0, 1, 0]);
const tipped = (u: number) => beats(u, [0, 0, 0.15, 0.28, 0.32, 1, 0.55, 1, 0.83, 0, 1, 0]);

export const kitchenMotions: Motions = {
  'kettle-lift': (now, [x = 0, y = 0]) => {
    const high = pours(now) ? lifted(now.u) : 0;
    // The turn is about (48, 71), followed by the lift. At full height the spout, drawn near (84,
    // 59), comes to about (84, 63), level with the top of the stream; change these numbers and the
    // stream must move too.
    return { transform: `${move(1.5 * high, -23 * high)} ${turn(42 * high, x, y)}` };
  },
  'tea-stream': (now, [x = 0, y = 0]) => {
    const { u } = now;
    // The product is 1 only between the two ramps: it grows from 0.29 to 0.35, holds, and fades
    // from 0.62 to 0.69 as the kettle starts down.
    const flows = pours(now) ? between(u, 0.29, 0.35) * (1 - between(u, 0.62, 0.69)) : 0;
    return { transform: scaleAt(x, y, 1, flows), opacity: flows };
  },
  'cup-level': (now, [x = 0, y = 0]) => {
    const { u, from, to } = now;
    // When nothing changes the level stays at from. Otherwise filling begins at 0 and drinking at
    // 1, whatever from holds, so the states are expected to be 0 and 1.
    const full = from === to ? from : pours(now) ? between(u, 0.29, 0.66) : 1 - between(u, 0.22, 0.57);
    // The anchor is the bottom of the tea, so a level of 0.5 puts the surface at 94.6, halfway up
    // from 99.6 to 89.6.
    return { transform: scaleAt(x, y, 1, full), opacity: full ? 1 : 0 };
  },
  'tip-cup': (now, [x = 0, y = 0]) => {
    // The cup tips only when the level falls, and stays still during a pouring.
    const high = now.to < now.from ? tipped(now.u) : 0;
    return { transform: `${move(0, -6 * high)} ${turn(62 * high, x, y)}` };
  },
  'cup-spill': ({ u, from, to }) => ({ opacity: to < from ? between(u, 0.3, 0.36) * (1 - between(u, 0.59, 0.65)) : 0 }),
};
