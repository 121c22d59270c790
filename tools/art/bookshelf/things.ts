/** What belongs to books: they themselves, open and closed, and what stands beside them on a shelf. */
import { nurseryArtAt } from '../../../src/pictures/nurseryArt';
import { inks } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { at, each, leaf, shadow } from '../shapes';

/**
 * The ink leaf has to take another name here, because leaf is already the imported function that
 * draws one; two bindings of the same name in a module would not compile.
 */
const { leaf: green, sky, honey, peach, violet, teal, rose, earth, cream } = inks;

/**
 * Four shades in a fixed order. The functions below pick them by position: 1 is the light panel of
 * a block, 2 the cloth, 3 the shade laid over its right side. A row in another order would still
 * satisfy the type, but would paint the light and dark parts the wrong way round.
 */
export type Hue = readonly [string, string, string, string];

/** The back of a book that stands on (x, 0). */
export const spine = (x: number, width: number, height: number, [, , cloth, deep]: Hue, turn = 0) =>
  at(
    x,
    0,
    box(0, -height, width, height, width * 0.22, cloth) +
      path(`M${width * 0.66} ${-height}H${width * 0.8}Q${width} ${-height} ${width} ${-height + width * 0.22}V${-width * 0.22}Q${width} 0 ${width * 0.8} 0H${width * 0.66}Z`, deep, 'opacity=".45"') +
      box(0, -height * 0.82, width, height * 0.07, 0, '#fff', 'opacity=".55"') + box(0, -height * 0.26, width, height * 0.07, 0, '#fff', 'opacity=".55"'),
    1,
    turn,
  );

/** A book that lies open, its fold at (0, 0). */
export const openBook = (half: number, [, , cloth]: Hue, left = '', right = '') =>
  path(`M${-half - 9} ${-half * 0.08}Q${-half * 0.5} ${-half * 0.22} 0 2Q${half * 0.5} ${-half * 0.22} ${half + 9} ${-half * 0.08}V${half * 0.86}Q${half * 0.5} ${half * 0.72} 0 ${half * 0.96}Q${-half * 0.5} ${half * 0.72} ${-half - 9} ${half * 0.86}Z`, cloth) +
  path(`M0 0Q${-half * 0.5} ${-half * 0.26} ${-half} ${-half * 0.12}V${half * 0.74}Q${-half * 0.5} ${half * 0.6} 0 ${half * 0.84}Z`, cream[0]) +
  path(`M0 0Q${half * 0.5} ${-half * 0.26} ${half} ${-half * 0.12}V${half * 0.74}Q${half * 0.5} ${half * 0.6} 0 ${half * 0.84}Z`, cream[1]) +
  path(`M0 0Q${half * 0.14} ${-half * 0.1} ${half * 0.2} ${-half * 0.12}V${half * 0.66}Q${half * 0.1} ${half * 0.72} 0 ${half * 0.84}Z`, cream[3], 'opacity=".7"') +
  left + right;

/** A toy block with a letter. */
export const letterBlock = (x: number, y: number, size: number, [, light, cloth, deep]: Hue, letter: string, turn = 0) =>
  at(
    x,
    y,
    box(-size / 2, -size, size, size, size * 0.14, cloth) + path(`M${size * 0.36} ${-size}H${size * 0.38}Q${size / 2} ${-size} ${size / 2} ${-size * 0.86}V${-size * 0.14}Q${size / 2} 0 ${size * 0.36} 0Z`, deep, 'opacity=".4"') +
      box(-size * 0.38, -size * 0.88, size * 0.72, size * 0.76, size * 0.1, light, 'opacity=".5"') + letter,
    1,
    turn,
  );

/**
 * Drawn in the block's own space, where (0, 0) is the middle of the lower edge and up is negative.
 * With size 92 the feet stand at 22 to either side, 22 above the edge, and the top reaches 72. The
 * bar ends at 0.15 of the size, where the legs are at 0.16, so its ends vanish in their strokes.
 */
export const letterA = (size: number) => line(`M${-size * 0.24} ${-size * 0.24}L0 ${-size * 0.78}L${size * 0.24} ${-size * 0.24}M${-size * 0.15} ${-size * 0.42}H${size * 0.15}`, '#fff', size * 0.12);

/** The first letter of the Hindi alphabet, by hand: fonts differ from machine to machine. */
export const letterAa = (size: number) =>
  at(
    -size * 0.32,
    -size * 0.76,
    line('M2 0H58M44 0V48M8 12Q20 4 22 14Q23 22 12 23Q26 24 24 37Q20 48 6 42M22 24H44', '#fff', 8),
    size / 92,
  );

const sleepingCat =
  shadow(4, 0, 84, 7) +
  path('M-70 0C-84 -48 -34 -74 10 -70C58 -66 88 -36 80 0Z', honey[2]) + path('M30 -67C64 -58 86 -32 80 0H52C66 -26 54 -50 30 -67Z', honey[3], 'opacity=".35"') +
  line('M-8 -68Q-3 -56 -9 -46M16 -69Q22 -57 16 -46M39 -62Q47 -52 41 -42', honey[3], 6) +
  path('M-84 -60L-80 -36L-64 -48ZM-36 -62L-40 -36L-56 -48Z', honey[2], `stroke="${honey[2]}" stroke-width="8" stroke-linejoin="round"`) +
  oval(-60, -29, 35, 28, honey[2]) + oval(-60, -17, 19, 13, cream[1]) +
  line('M-79 -31q6 5 12 0M-53 -31q6 5 12 0', '#5B3A14', 3.5) + path('M-64 -24h8l-4 4Z', rose[2]) + line('M-60 -19q-4 5 -8 2M-60 -19q4 5 8 2', '#5B3A14', 2.5) +
  line('M72 -12Q44 -2 6 -9', honey[3], 15) + line('M18 -8Q10 -8 4 -9', cream[1], 14);

/**
 * The centre is 12 above the ground and the radius 13, so the rim dips one unit below the line and
 * into the shadow. Only the place along the board varies.
 */
const wheel = (x: number) => dot(x, -12, 13, rose[2]) + dot(x, -12, 5, cream[0]);
/**
 * The body is one outline with a notch between 36 and -16, which leaves two legs standing on the
 * board's upper face at -30. The trunk reaches out to -102 on the left, while the tail ends in the
 * seventies on the right; ornaments therefore moves the whole toy 12 to the right to bring it near
 * the middle.
 */
const woodenElephant =
  shadow(2, 0, 74, 7) + box(-66, -30, 134, 13, 6, honey[2]) + wheel(-42) + wheel(44) +
  path('M-50 -30V-78C-50 -112 -22 -122 8 -120C50 -118 62 -96 62 -70V-30H36V-52H-16V-30Z', earth[1]) + path('M30 -117C54 -110 62 -94 62 -70V-30H48V-74Q48 -102 30 -117Z', earth[2], 'opacity=".45"') +
  path('M-14 -116C-50 -128 -78 -104 -74 -72Q-74 -48 -84 -44Q-92 -42 -92 -52L-102 -50Q-100 -30 -82 -32Q-58 -36 -56 -64H-20Z', earth[1]) +
  path('M-40 -100C-22 -116 6 -104 4 -76C2 -56 -22 -52 -34 -66Q-42 -80 -40 -100Z', earth[2]) + dot(-56, -86, 4.5, '#4A3520') +
  path('M10 -120Q34 -120 50 -104V-74H10Z', teal[2]) + line('M12 -82H48', honey[1], 5) + line('M14 -72V-66M30 -72V-66M46 -72V-66', honey[1], 4) + line('M62 -78Q74 -70 70 -54', earth[2], 5);

/**
 * The leaves are painted first and all spring from (0, -54), behind the rim, which covers -66 to
 * -51 and hides where they meet. Their lengths alternate by index: 82, 62, 82 and so on. Each turn
 * is wrapped in its own array because each hands over a row to be unpacked.
 */
const pottedPlant =
  shadow(2, 0, 46, 6) + each([[-66], [-38], [-12], [14], [40], [66]], ([turn], i) => leaf(0, -54, 82 - (i % 2) * 20, green[1], green[2], turn)) +
  path('M-36 -58H36L27 0H-27Z', teal[1]) + path('M12 -58H36L27 0H6Z', teal[2], 'opacity=".45"') + box(-41, -66, 82, 15, 7, teal[1]) + line('M-27 -30l9 9l9 -9l9 9l9 -9l9 9l9 -9', cream[0], 4);

/**
 * The stand is painted before the ball, which is why the ball seems to rest in it. The shade on
 * the right has an arc of radius 45, the same as the ball's, so its outer edge follows the ball's
 * edge; a new size for one needs the same for the other.
 */
const globe =
  shadow(0, 0, 44, 6) + path('M-32 0Q0 -22 32 0Z', earth[2]) + line('M0 -12V-24', earth[2], 9) + line('M34 -112A58 58 0 0 1 0 -20A58 58 0 0 1 -22 -26', earth[2], 7) +
  dot(-4, -76, 45, sky[2]) + path('M-30 -108Q-8 -104 -12 -88Q-20 -76 -32 -82Q-46 -78 -47 -66Q-48 -92 -30 -108ZM4 -92Q24 -98 38 -86Q42 -70 30 -58Q18 -62 16 -72Q2 -78 4 -92ZM-26 -54Q-10 -62 -2 -48Q0 -36 -10 -32Q-24 -40 -26 -54Z', green[1]) +
  path('M16 -116A45 45 0 0 1 6 -32Q40 -62 16 -116Z', sky[3], 'opacity=".3"') + oval(-22, -98, 9, 6, '#fff', 'opacity=".6"');

/**
 * The book follows the bear and so lies in front of it. Its pages stay blank, since left and right
 * fall back to empty text.
 */
const teddyWithBook = shadow(0, 0, 60, 7) + nurseryArtAt('teddy', -56, -110, 112) + at(0, -40, openBook(38, peach), 0.9);

/**
 * The glow lies behind everything but the shadow, and with radius 56 around -58 it ends 2 units
 * above the ground. The bars come after the glass and the flame, so the light appears to burn
 * behind them.
 */
const lantern =
  shadow(0, 0, 40, 6) + dot(0, -58, 56, honey[0], 'opacity=".55"') + line('M-22 -96Q0 -128 22 -96', violet[3], 5) + path('M-26 -84L-14 -98H14L26 -84Z', violet[2]) +
  box(-28, -84, 56, 66, 10, honey[0]) + path('M0 -72Q18 -48 8 -34Q0 -26 -8 -34Q-18 -48 0 -72Z', honey[2]) + path('M0 -54Q8 -44 4 -36Q0 -32 -4 -36Q-8 -44 0 -54Z', cream[0]) +
  line('M-28 -76V-24M28 -76V-24M0 -84V-76M0 -26V-18', violet[2], 6) + box(-34, -20, 68, 19, 7, violet[2]);

/** They stand on (0, 0) and are up to 180 wide and 125 high. */
export const ornaments = { cat: sleepingCat, elephant: at(12, 0, woodenElephant), plant: pottedPlant, globe, teddy: teddyWithBook, lantern };
