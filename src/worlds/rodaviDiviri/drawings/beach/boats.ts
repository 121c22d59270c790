/*
 * Builds the craft on the water as SVG text by joining pieces in painting order, so whatever comes
 * later covers what came before. Hulls therefore follow masts and cabins, and the water line
 * follows the hull. Movement is only asked for here: the wrappers around a piece carry pivots and
 * amounts, and a name such as 'wake' is looked up in the motions when a pose is worked out.
 */
import { flap, lean, moving, seaTrip, spin, swing } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, line, oval, path, rect, rectOutline, sheet } from '../../rig/paper';
import { droplets, ripple, seeds, steam } from '../../rig/pieces';
import { arm, standingLegs, upperBody } from '../people';
import { waterLine } from '../water';

const wake = (x: number, y: number) => moving('wake', [x, y], path(`M${x + 6} ${y}Q${x - 8} ${y - 5} ${x - 20} ${y - 1}Q${x - 10} ${y + 5} ${x + 6} ${y + 3}Z`, P.paleBlue));

/**
 * Boxes are 15 wide and 10 high. In the lower row they stand 16 apart, which leaves a gap of 1;
 * the upper row is shifted by 8, half a step, and its bottom at 48 + 10 = 58 rests on the lower
 * row's top.
 */
const boxes = [[48, 58, P.mango], [64, 58, P.teal], [80, 58, P.coral], [56, 48, P.earth], [72, 48, P.mango]] as const;

/**
 * The 36 for the trip is repeated in waterLine, just as sailboat gives 28 to both, so change the
 * two together. Wake, water line and ripple are added outside seaTrip and are not part of what it
 * carries.
 */
export const cargoShip = () =>
  seaTrip(
    36,
    steam(28, 26) + spin([10, 81], 3, oval(10, 76, 2.6, 6, P.metal) + oval(10, 86, 2.6, 6, P.metal)) + dot(10, 81, 2.4, P.shade) +
      boxes.map(([x, y, colour]) => sheet(rectOutline(x, y, 15, 10, 1), colour, 0.4) + line(`M${x + 5} ${y + 2}L${x + 5} ${y + 8}M${x + 10} ${y + 2}L${x + 10} ${y + 8}`, P.cream, 0.9)).join('') +
      sheet(rectOutline(24, 29, 11, 15, 1.4), P.coral, 0.6) + rect(24, 32, 11, 3.4, P.cream, 0.6) + sheet(rectOutline(16, 42, 28, 28, 2), P.cream) + [20, 28, 36].map((x) => dot(x + 2, 51, 2.8, P.blue)).join('') + rect(19, 59, 21, 4, P.metal, 1) +
      sheet('M8 68L112 66Q110 84 100 96L18 96Q9 84 8 68Z', P.blue) + path('M10 79L108.6 78L106 85L11.6 86Z', P.coral) + seeds([[20, 73], [34, 73], [48, 72.6], [62, 72.4], [76, 72.2], [90, 72]], P.cream, 1.4),
  ) +
  wake(19, 90) + waterLine(92, 36) + ripple(18, 89);

/**
 * Each sail flaps about a point close to its own side of the mast, 61 for the right one and 56 for
 * the left, so the cloth stays by the mast while it moves. The hull comes last and hides the
 * mast's foot.
 */
export const sailboat = () =>
  seaTrip(
    28,
    sheet(rectOutline(57, 12, 3.6, 70, 1.2), P.earth, 0.6) +
      flap([61, 44], 0.18, 1.5, sheet('M62 16Q90 40 98 74L62 75Z', P.coral, 0.7) + path('M62 52Q80 52 92 60L98 74L62 75Z', P.rose)) +
      flap([56, 46], 0.2, 1.5, sheet('M55 22Q36 44 26 74L55 75Z', P.cream, 0.7) + path('M55 58Q42 60 31 64L26 74L55 75Z', P.mango)) +
      path('M58 12L72 8L58 4Z', P.teal) +
      sheet('M14 80L108 79Q102 96 88 99L34 99Q20 96 14 80Z', P.teal) + path('M17 85L105.6 84L103 89L19.6 90Z', P.mint),
  ) +
  wake(22, 93) + waterLine(95, 28);

/**
 * The net hangs in a lean of its own inside the swing of the whole boat, so both movements add up,
 * and the fish are drawn inside that lean to stay in the net.
 */
export const fishingBoat = () =>
  swing(
    [62, 82],
    8,
    1.2,
    line('M62 76L62 20', P.brown, 3.6) + line('M62 26L92 44', P.brown, 3) + line('M62 24L22 70', P.metal, 1.1) +
      sheet(rectOutline(26, 50, 28, 27, 2), P.teal, 0.8) + sheet(rectOutline(22, 45, 36, 7, 2), P.leaf, 0.6) + rect(33, 56, 13, 11, P.paleBlue, 2) +
      lean([71, 50], -45, sheet('M74 46L100 48Q110 68 96 84Q82 88 74 78Q68 62 74 46Z', P.paleBlue, 0.5) + line('M76 52L104 56M74 62L104 66M75 72L101 76M80 47L78 82M88 47L88 85M96 48L97 82', P.teal, 1.3) + path('M82 70q5 -4 9 0l4 -2l-1 6l-3 -2q-5 3 -9 -2Z', P.coral) + path('M80 60q4 -3 7 0l3 -2l-1 5l-2 -1q-4 2 -7 -2Z', P.mango)) +
      sheet('M10 76L114 70Q110 90 94 98L32 98Q16 94 10 76Z', P.coral) + line('M13 81L112 76', P.mango, 3.4) + path('M92 84L100 82L98 88L92 90Z', P.milk),
  ) +
  droplets(94, 78) + waterLine(95);

/**
 * The upper body gets no arms because they belong to the swing with the paddle: all three turn
 * together about the shoulder at 54, 62. The paddle is painted between the two arms, so one hand
 * lies behind it and the other in front. Everything inside the group is raised by 10, which is why
 * the blade's lowest point, about 119, ends near 109.
 */
export const paddleboarder = () =>
  sheet('M8 98Q12 92 60 92Q104 92 113 96.6Q106 104 60 104Q14 104 8 98Z', P.mango) + line('M22 98L101 97.6', P.coral, 2) + droplets(65, 95, P.sky, 'up') +
  `<g transform="translate(2 -10)">${standingLegs('paddler')}${upperBody({
    person: 'paddler',
    arms: '',
    over: line('M50 62L68 62M50 68L68 68', P.rose, 2),
  })}${swing([54, 62], 18, 1.5, arm('paddler', P.coral, [[68, 60], [82, 61], [87, 48]]) + line('M90 34L75 98', P.brown, 3) + sheet('M78 93L70.6 91Q65 106 67 118Q76 119 80 107Z', P.teal, 0.5) + line('M86 32.6L94 35', P.brown, 3.4) + arm('paddler', P.coral, [[48, 60], [62, 74], [81, 71]]))}</g>` +
  waterLine(102) + ripple(66, 104);

