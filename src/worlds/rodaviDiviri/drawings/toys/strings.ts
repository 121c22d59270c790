/*
 * Draws toys that hang, turn, rock or are pulled along, with the movement supplied by wrappers
 * around groups of shapes. Wrappers nest, and an inner part inherits the movement of what holds
 * it: the kite's tail swings on the kite, which swings on the string from the reel. The kite's
 * string ends at 61, 40, behind the middle of the sail, so its loose end stays hidden. Order in
 * the strings is order of painting, and many joints are concealed by drawing the covering piece
 * later.
 */
import { moving, roadTrip, spin, swing } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, group, line, ovalOutline, path, rect, rectOutline, sheet } from '../../rig/paper';
import { eye, flower, groundShadow } from '../../rig/pieces';

/** The string comes off its reel, and the wind does the rest. */
export const kite = () =>
  groundShadow(28, 111, 18) +
  line('M12 105L44 105', P.earth, 3) + sheet(rectOutline(20, 98, 16, 13, 3), P.coral, 0.6) + line('M24 99L24 110M28 99L28 110M32 99L32 110', P.milk, 1.5) +
  swing(
    [52, 101],
    7,
    1.35,
    line('M30 104Q52 102 52 86Q52 60 61 40', P.shade, 1.1) +
      swing(
        [61, 69],
        14,
        1.6,
        swing([60, 75], 24, 2, line('M60 72Q72 82 66 92Q60 100 70 108', P.coral, 2) + path('M62 84L70 80L70 90ZM78 83L70 87L69 80Z', P.coral) + path('M56 96L64 93L64 102ZM72 95L64 99L64 92Z', P.teal)) +
          sheet('M61 6L96 40L61 74L26 40Z', P.mango) + path('M61 6L96 40L61 40ZM61 74L26 40L61 40Z', P.coral) +
          line('M61 8L61 72M28 40Q61 26 94 40', P.cream, 1.8) + path('M52 66L61 84L70 66L61 74Z', P.teal) + dot(61, 40, 5.6, P.milk) + dot(61, 40, 2.6, P.red),
      ),
  );

/**
 * The arm starts at the shoulder, x and 59, and the puppet swings it about that same point, 51, 59
 * or 68, 59, so it stays attached. The two swings have opposite signs, 26 and -22, which keeps the
 * arms from moving as one. Moving a shoulder means changing the pivot as well.
 */
const puppetArm = (x: number, hand: number) => line(`M${x} 59L${hand} 72`, P.teal, 4.6) + dot(hand, 73.4, 2.6, P.tan);

/** A wooden dancer from Rajasthan: skirt, turban and arms each swing on their own strings. */
export const puppet = () =>
  swing(
    [60, 22],
    6,
    1.5,
    sheet(rectOutline(30, 6, 60, 6, 2), P.earth, 0.7) + rect(57, 2, 6, 15, P.brown, 1.4) +
      line('M60 14L59 36M36 12L44 71M84 12L76 71', P.metal, 1) +
      swing(
        [58, 45],
        12,
        2,
        swing([51, 59], 26, 2, puppetArm(51, 43)) + swing([68, 59], -22, 2, puppetArm(68, 77), 0.13) +
          sheet('M50 72L69 72Q80 92 87 104Q60 111 32 104Q40 92 50 72Z', P.coral) + line('M33 101Q60 107.6 86 101', P.mango, 4) + line('M54 76L46 100M60 76L60 103M65 76L74 100', P.red, 1.6) +
          sheet('M48 56Q59 51 71 56L69.6 74Q60 77 49.6 74Z', P.teal, 0.7) + line('M53 60Q59.6 68 66.6 60', P.mango, 2) +
          path(ovalOutline(59.6, 43, 9.8, 10.4), P.tan) + eye(56, 43, 1.7) + eye(64, 43, 1.7) + line('M54 48.4Q60 45.8 66 48.4', P.ink, 1.8) + line('M57.4 50.6Q60 52.4 62.6 50.6', P.red, 1.2) +
          sheet('M48.6 39Q46 27 60 26Q74 27 71 39Q60 33 48.6 39Z', P.red, 0.6) + line('M49.4 37Q60 30 70.6 37', P.mango, 2.6) + path('M66 28Q76 22 76 30Q72 34 67 32Z', P.red),
      ),
  );

/**
 * A single sail is drawn pointing up and turned about 60, 54. At 90 degrees its tip goes from 60,
 * 20 to 94, 54.
 */
const sail = (angle: number, colour: string) => group(sheet('M60 54L60 20Q80 18 88 36Q76 38 60 54Z', colour, 0.7) + path('M60 54L60 20L72 42Z', P.cream), `rotate(${angle} 60 54)`);

/**
 * The spin centre equals the point that the sails are turned about, so the four quarter turns stay
 * joined while they rotate. The stick goes behind them, and the hub is drawn last to cover the
 * place where they meet.
 */
export const pinwheel = () =>
  sheet(rectOutline(57.4, 54, 5, 52, 2), P.earth, 0.6) +
  spin([60, 54], 2.4, sail(0, P.coral) + sail(90, P.mango) + sail(180, P.teal) + sail(270, P.blue)) +
  dot(60, 54, 4.4, P.mango) + dot(59.4, 53.2, 1.5, P.milk);

/**
 * The wind-up key and the legs come before the body, which reaches down to y = 86 and so hides the
 * hips at 83. The arms come after it and swing in front. On each side the arm and the leg have
 * opposite signs, -27 with 19 and 27 with -17, as in walking.
 */
export const robot = () =>
  roadTrip(
    26,
    groundShadow(60, 107, 24) +
      spin([84, 64], 2, sheet('M80 62L90 62L90 58Q100 54 100 64Q100 74 90 70L90 66L80 66Z', P.mango, 0.6)) +
      swing([53, 83], 19, 2, rect(48.6, 82, 8.4, 18, P.metal, 1.4) + sheet('M44 99L60 99Q61 106 59 106.6L44 106.6Q42 102 44 99Z', P.teal, 0.5)) +
      swing([69, 83], -17, 2, rect(64.6, 82, 8.4, 18, P.metal, 1.4) + sheet('M61 99L77 99Q78 106 76 106.6L61 106.6Q59 102 61 99Z', P.teal, 0.5)) +
      sheet(rectOutline(40, 50, 42, 36, 5), P.coral) + rect(47, 57, 28, 12, P.cream, 2.4) + dot(53, 63, 2.6, P.red) + dot(61, 63, 2.6, P.mango) + dot(69, 63, 2.6, P.leaf) + line('M49 76L73 76M49 80L73 80', P.red, 1.6) +
      swing([45, 64], -27, 2, sheet('M44 57L35 60Q30 70 33 79L39 79Q39 70 46 66Z', P.metal, 0.6) + dot(36, 81, 4.2, P.teal)) +
      swing([76, 64], 27, 2, sheet('M78 57L87 60Q92 70 89 79L83 79Q83 70 76 66Z', P.metal, 0.6) + dot(86, 81, 4.2, P.teal)) +
      line('M61 22L61 13', P.shade, 2.2) + dot(61, 11, 4, P.mango) + dot(60, 10, 1.3, P.milk) +
      sheet(rectOutline(42, 21, 38, 27, 6), P.teal, 0.8) + rect(47, 27, 28, 13, P.cream, 5) + eye(54.6, 33.4, 3) + eye(67.6, 33.4, 3) + line('M55 44Q61 46.4 67 44', P.mint, 2),
  );

/**
 * Horse and runners share a single swing and rock as one stiff piece about 60, 101, a point just
 * above the curved runner. The shadow is left out and stays on the floor.
 */
export const rocker = () =>
  groundShadow(60, 108, 40) +
  swing(
    [60, 101],
    12,
    1.75,
    sheet('M14 90Q20 106 60 107Q100 106 107 89L111 92Q106 111 60 112Q14 111 10 93Z', P.teal, 0.6) +
      line('M40 74L32 102M78 74L88 102', '#8e5236', 7) + line('M46 76L42 104M72 76L79 104', P.earth, 7.6) +
      sheet('M30 66Q18 66 17 84Q22 84 25 78Q29 84 33 82Z', P.mango, 0.6) +
      sheet('M30 66Q32 56 46 58Q62 60 68 48L72 32Q76 20 88 22L103 38Q105 45 99 47Q92 48 88 42Q86 60 80 72Q74 82 58 80L38 80Q29 76 30 66Z', P.earth) +
      sheet('M74 24Q66 24 66 36Q60 44 60 56Q65 54 66 50Q70 48 70 42Q75 38 75 33Q80 30 80 23Z', P.mango, 0.5) + path('M78 23Q76 14 80 11Q85 16 85 22Z', P.earth) +
      sheet('M44 57Q56 62 66 55L69 72Q56 78 43 72Z', P.teal, 0.6) + line('M43.6 71Q56 76.6 68.6 71', P.mango, 2.4) + flower(56, 65, 6, P.coral) +
      line('M88 42L97 32M82 36L98 35', P.teal, 2) + line('M92 44.4Q97 45 100 42.6', P.brown, 1.3) + eye(86.6, 31, 2.3),
  );

/**
 * The duck rocks by itself while the board, drawn over its underside, stays level. The 29 is given
 * to the trip and to the wheels and must match. rollingWheel is a const declared further down,
 * which works because this body runs when it is called; calling it while the module is still
 * loading would throw.
 */
export const pullDuck = () =>
  roadTrip(
    29,
    groundShadow(56, 107, 32) +
      line('M82 92Q98 96 106 84', P.coral, 2) + dot(107, 82, 3.6, P.red) +
      swing(
        [54, 78],
        9,
        2,
        sheet('M20 62Q30 66 42 62Q52 60 53 48Q52 34 66 33Q80 34 80 47Q80 54 74 59Q80 74 68 82Q50 88 32 82Q20 76 20 62Z', P.mango) + path('M78 43Q90 42 92 48Q90 53 78 52Z', P.coral) + line('M79 47.6L89.6 48', P.red, 1) +
          sheet('M34 66Q48 60 58 66Q58 78 44 78Q34 76 34 66Z', P.gold, 0.6) + line('M42 69Q49 67 54 70M44 74Q49 73 53 74', P.mango, 1.5) + eye(70.6, 43, 2.6),
      ) +
      sheet(rectOutline(24, 86, 62, 8, 2.6), P.teal) + line('M30 90L80 90', P.mint, 1.8) +
      [35, 75].map((x) => rollingWheel(x, 99, 6, 29)).join(''),
  );

/**
 * A plain disc shows no turning, so only the cross is in the moving group. Its numbers follow the
 * order used for the bicycle: x, 0, radius, distance, y. With x = 35 and a radius of 6 the arms
 * reach 3.6 each way, from 31.4 to 38.6, and stay inside the disc.
 */
const rollingWheel = (x: number, y: number, r: number, distance: number) =>
  dot(x, y, r, P.coral) + moving('rolling-wheel', [x, 0, r, distance, y], line(`M${x - r * 0.6} ${y}L${x + r * 0.6} ${y}M${x} ${y - r * 0.6}L${x} ${y + r * 0.6}`, P.cream, 1.4)) + dot(x, y, 1.6, P.mango);

