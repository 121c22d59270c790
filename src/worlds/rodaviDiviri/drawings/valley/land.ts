/*
 * Draws the valley's scenery, its flying pteranodon and its nest, and defines how their parts
 * move. A drawing wraps a part in moving with a motion name and a list of numbers, and the entry
 * of that name in landMotions unpacks them in the same order, so both must change together. Lava
 * and flight run out and back within one pass of u, the sand follows level, and the nest compares
 * from with to, because opening and closing have different timings.
 */
import { between, round } from '../../rig/curves';
import { move, scaleAt, turn, type Motions } from '../../rig/motions';
import { contour, flap, glide, moving, plume, swing } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, group, line, ovalOutline, path, sheet } from '../../rig/paper';
import { eye, groundShadow, hatch, seeds } from '../../rig/pieces';

/**
 * The smoke comes first and rises from behind the mountain; the crater ovals come last and hide
 * the upper edge of the lava. The lava's anchor, [58, 38], lies at the crater, so it grows
 * downwards from there.
 */
export const volcano = () =>
  groundShadow(60, 107, 52) +
  [0, 1, 2].map((index) => plume(-5 + 5 * index, -27, round(0.23 * index), path(ovalOutline(54 + index * 5, 30, 8 - index, 7 - index), P.metal))).join('') +
  sheet('M8 107Q30 84 42 40Q58 34 76 40Q88 82 112 107Z', P.earth) +
  path('M42 40Q58 36 62 38Q58 74 44 106L8 107Q30 84 42 40Z', P.tan) +
  line('M86 72L92 86M78 60L80 68M34 78L28 90', P.brown, 2.4) +
  moving('lava-flow', [58, 38], path('M48 40Q58 36 70 40Q70 52 66 58Q72 70 66 82Q60 88 58 76Q56 66 52 74Q47 78 48 66Q50 54 48 40Z', P.coral) + path('M55 41Q60 39 65 41Q62 54 62 62Q58 56 55 41Z', P.mango)) +
  path(ovalOutline(59, 39.6, 18, 4.6), P.coral) + path(ovalOutline(59, 40, 13, 2.8), P.red);

/**
 * Drawn as a wing to the right and mirrored by its users. The matrix with 118 maps x to 118 - x,
 * so the tip at (118, 26) goes to (0, 26). The one with -.72 also flips and flattens it, which
 * puts the tip near (4, 88).
 */
const membrane = (colour: string) => sheet('M58 62Q70 40 98 26Q110 22 118 26Q108 34 106 46Q96 46 92 56Q80 56 74 68Q64 72 58 62Z', colour, 0.8);

/**
 * The far wing is painted first and the near wing last, over body and head. Both flap about the
 * point that the outer motion also turns around, so the shoulders stay joined while the animal
 * banks.
 */
export const pteranodon = () =>
  moving(
    'pterosaur-bank',
    [59, 64],
    flap([59, 64], 0.49, 2, group(membrane('#5c4462'), 'matrix(-1 0 0 1 118 0)')) +
      line('M54 74L39 80M60 77L46 86', '#c9583c', 3.2) + sheet('M42 66Q48 54 62 53Q74 54 77 62Q75 76 62 79Q50 79 42 66Z', P.coral) + path('M50 72Q62 76 75 66Q73 76 62 78Q55 78 50 72Z', P.cream) +
      sheet('M72 53Q59 43 49 29Q47 25 51 25.4Q68 30 86 42Z', P.mango, 0.6) +
      sheet('M70 58Q68 44 82 40Q92 42 104 52L118 58Q112 61 98 58Q88 62 80 62Q72 64 70 58Z', P.coral, 0.8) + line('M92 55Q104 58 114 58', P.red, 1.2) + eye(84, 48.6, 2.4) +
      flap([59, 64], 0.57, 2, group(membrane(P.plum) + line('M62 61Q78 44 112 27', P.coral, 3), 'matrix(-1 0 0 -.72 122 107)')),
  );

/** A frond with five pairs of leaflets, growing upwards from (63, 99). */
const frond = (length: number, colour: string) =>
  line(`M60 99Q61 ${99 - length / 2} 60 ${99 - length}`, colour, 2.2) +
  [0, 1, 2, 3, 4]
    .map((pair) => {
      // The pairs sit between 0.3 and 0.92 of the length: on a frond of 70 the lowest is at y 78
      // and the highest at 34.6.
      const y = 99 - length * (0.3 + pair * 0.155);
      const reach = 12 - pair * 1.7;
      // Two mirrored leaflets in one path, their tips 7 units above the joint; the lowest pair
      // reaches from x 47 to 73.
      return path(`M60 ${round(y)}Q${round(60 - reach)} ${round(y - 1)} ${round(60 - reach - 1)} ${round(y - 7)}Q${round(60 - reach / 3)} ${round(y - 7)} 60 ${round(y)}ZM60 ${round(y)}Q${round(60 + reach)} ${round(y - 1)} ${round(60 + reach + 1)} ${round(y - 7)}Q${round(60 + reach / 3)} ${round(y - 7)} 60 ${round(y)}Z`, colour);
    })
    .join('');

/**
 * Has the same commands as the unrolled outline in fern, one M and three C from the same starting
 * point. Path interpolation needs that match, so edit the two together.
 */
const curled = 'M63 99C76 88 80 74 78 62C76 48 92 44 95 55C96 64 85 66 86 57';

/**
 * The order runs from the outer fronds to the middle one, which ends up in front. Index 0 is 52
 * long and leans -39 degrees; index 3 is 70 long and upright. The earth comes last and covers
 * their feet.
 */
export const fern = () =>
  groundShadow(60, 107, 30) +
  [0, 6, 1, 5, 2, 4, 3].map((index) => swing([57, 99], index % 2 ? -10 : 12, 1.55, group(frond(70 - Math.abs(index - 3) * 6, index % 2 ? P.leaf : index === 3 ? P.mint : P.teal), `rotate(${(index - 3) * 13} 60 99)`), round(0.025 * index))).join('') +
  swing([63, 94], 21, 1.5, contour(curled, 'M63 99C76 88 82 74 85 60C87 48 92 38 99 31C103 27 107 24 111 22', 'none', `stroke="${P.mint}" stroke-width="4.4" stroke-linecap="round"`)) +
  path('M44 107Q50 97 60 98Q72 97 78 107Z', P.earth);

/**
 * The sand patch is painted over the shell, so the shell shows as brush moves the patch aside and
 * fades it.
 */
export const fossil = () =>
  groundShadow(60, 107, 48) +
  sheet('M10 106Q16 78 40 70Q72 62 96 80Q108 92 111 106Z', P.tan) + hatch(24, 98, 4, P.earth) + hatch(88, 96, 4, P.earth) +
  sheet(ovalOutline(59, 86, 19, 17), P.cream, 0.6) + line('M59 87Q55 84 57 80Q63 76 68 82Q72 90 64 96Q52 100 46 90Q42 78 54 72Q68 67 75 80', P.earth, 2.8) + line('M44 80L49 83M46 72L51 77M58 68L58 73M71 72L67 77M78 84L72 85M75 95L69 92M62 103L61 97M48 99L52 95', P.earth, 1.6) +
  moving('brush', [17, -5], sheet('M32 88Q32 70 52 66Q74 62 84 78Q90 94 74 103Q54 109 40 102Q32 97 32 88Z', '#e3b585', 0.6) + seeds([[46, 82], [54, 76], [64, 82], [72, 90], [50, 94], [60, 92], [66, 74]], P.tan, 1.5)) +
  glide(9, -3, line('M98 40L82 64', P.brown, 5.4) + path('M76 60L87 67L80 80Q70 78 68 72Z', P.mango) + line('M73 73L77 66M77 77L82 69', P.gold, 1.4));

const egg = (x: number, y: number) => path(`M${x - 9} ${y + 4}Q${x - 8} ${y - 13} ${x} ${y - 14}Q${x + 8} ${y - 13} ${x + 9} ${y + 4}Q${x} ${y + 13} ${x - 9} ${y + 4}Z`, P.cream) + seeds([[x - 3, y - 4], [x + 3, y + 1], [x - 2, y + 5]], P.mint, 1.8);

/** First the egg shakes, then its cap flies off, and somebody looks out. */
export const nest = () =>
  groundShadow(60, 107, 44) +
  egg(34, 82) + egg(87, 84) +
  moving(
    'hatchling',
    [],
    swing([59, 79], -26, 2, path('M48 78Q38 74 36 82Q42 88 50 84Z', P.leaf)) +
      sheet('M46 92Q44 76 50 70Q48 54 62 53Q76 54 77 64Q82 68 78 71Q72 74 69 73Q74 82 72 94Z', P.mint) + path('M52 90Q52 78 60 76Q68 78 67 92Z', P.pale) + path('M54 55Q56 49 60 53Q64 48 67 54Z', P.leaf) + line('M68 68.6Q74 70 78 67', P.teal, 1.3) + eye(67, 61.4, 2.7) + dot(62, 67, 2, P.rose),
  ) +
  sheet('M45 80L50 75L55 80L60 75L65 80L70 75L76 80Q78 96 60 99Q43 96 45 80Z', P.cream, 0.6) + seeds([[52, 88], [60, 92], [68, 87]], P.mint, 2) +
  moving('shell-cap', [48, 69], path('M45 80L50 75L55 80L60 75L65 80L70 75L76 80Q76 58 60 56Q45 58 45 80Z', P.cream) + seeds([[55, 67], [64, 65], [60, 71]], P.mint, 1.9)) +
  sheet('M14 92Q36 100 60 99Q86 100 106 91Q108 104 96 107L24 107.4Q12 104 14 92Z', P.earth) + line('M18 98L46 103M28 95L60 106M50 101L84 104M70 100L102 97M84 106L104 101M20 104L40 106', P.tan, 2.2);

export const landMotions: Motions = {
  'lava-flow': ({ u }, [x = 0, y = 0]) => {
    // Zero at both ends of the pass, so the lava starts and finishes flat and transparent.
    const flows = between(u, 0.12, 0.47) * (1 - between(u, 0.69, 0.94));
    return { transform: scaleAt(x, y, 1, flows), opacity: flows };
  },
  'pterosaur-bank': ({ u }, [x = 0, y = 0]) => {
    // Rises from 0 to 1 at half time and returns. The tilt's sine is not back at 0 when u = 1, but
    // the factor out ** 0.8 levels it there. Keep u within 0 to 1: a negative out would make that
    // power NaN.
    const out = Math.sin(Math.PI * u);
    return { transform: `${move(27 * out, -16 * out)} ${turn(-15 * Math.sin(2 * Math.PI * 0.8 * u) * out ** 0.8, x, y)}` };
  },
  // At level 1 the patch has moved by the full (17, -5) and keeps an opacity of 0.03.
  brush: ({ level }, [dx = 0, dy = 0]) => ({ transform: move(level * dx, level * dy), opacity: 1 - 0.97 * level }),
  hatchling: ({ u, from, to }) => {
    // At rest from is the pose itself. Opening waits until 0.34, after the cap has begun to lift
    // at 0.22; closing starts at 0.07, before the cap returns from 0.43.
    const out = from === to ? from : to > from ? between(u, 0.34, 0.69) : 1 - between(u, 0.07, 0.49);
    // The offset runs from 29 below the drawn place to 8 above it, and is 10.5 below at half way.
    // Nothing is visible until out passes 0.4.
    return { transform: move(0, 29 * (1 - out) - 8 * out), opacity: between(out, 0.4, 0.8) };
  },
  'shell-cap': ({ u, from, to }, [x = 0, y = 0]) => {
    const off = from === to ? from : to > from ? between(u, 0.22, 0.53) : 1 - between(u, 0.43, 0.79);
    // Shaking belongs to opening alone. It fades in until u is about 0.056 and is gone by 0.28,
    // soon after the cap starts to leave.
    const shake = to > from ? 7 * Math.sin(65 * u) * (1 - between(u, 0.15, 0.28)) * Math.min(1, 18 * u) : 0;
    // The sine lifts the cap and the square brings it down: at off = 0.5 it is 2.25 above its
    // place, at off = 1 it is 35 below and 20 to the left.
    return { transform: `${move(-20 * off, -11 * Math.sin(Math.PI * off) + 35 * off * off)} ${turn(shake - 74 * off, x, y)}` };
  },
};

