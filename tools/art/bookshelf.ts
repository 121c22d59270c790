/** The child's library: the pictures on its buttons, what stands where a book is missing, and what an empty shelf shows. */
import { pelu } from '../../src/companion/rigs/pelu';
import { drawFigure } from '../../src/companion/rigs/rig';
import { rupo } from '../../src/companion/rigs/rupo';
import { tavro } from '../../src/companion/rigs/tavro';
import { uvi } from '../../src/companion/rigs/uvi';
import { nurseryArtAt } from '../../src/pictures/nurseryArt';
import { inks } from '../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../src/pictures/shapes';
import { letterA, letterAa, letterBlock, openBook, ornaments, spine } from './bookshelf/things';
import type { Drawing } from './drawing';
import { heart } from './family/rooms';
import { at, cloud, each, picture, shadow, star } from './shapes';

/**
 * Each ink is a row of shades read by index, and the helpers agree on what an index means: spine,
 * crayon and letterBlock take 2 for the body and 3 for the darker parts. That is why whole inks
 * such as rose are handed to them, while single shapes pick one shade.
 */
const { leaf: green, sky, honey, peach, violet, teal, rose, earth, cream, night } = inks;

/**
 * The row stands on y = 82 of a picture 120 by 96. Each upright book starts two units after the
 * one before: -46 plus 18 gives -28, and the next begins at -26. The last is turned 12 degrees
 * clockwise about its foot, so its top moves right by about 13 and needs the free space there.
 */
const allBooks = at(60, 82, spine(-46, 18, 62, rose) + spine(-26, 15, 70, teal) + spine(-9, 20, 56, honey) + spine(18, 16, 64, violet, 12));
/**
 * The roof's outline has the roof's own colour, so its round joins soften the corners and add 5
 * units all round. The wall comes after it and starts at 42, above the roof's lower edge at 46, so
 * no gap can show between them.
 */
const home =
  path('M22 46L60 16L98 46Z', peach[2], `stroke="${peach[2]}" stroke-width="10" stroke-linejoin="round"`) + box(28, 42, 64, 42, 6, honey[0]) +
  path('M74 42H92V78Q92 84 86 84H74Z', honey[1], 'opacity=".6"') + heart(60, 62, 0.62, rose[2]);
/**
 * Painted from back to front: back cover, paper, front cover, the darker strip along the fold,
 * then the ribbon with its notch. The paper sticks out past the front cover on the right and
 * below, which gives the book its thickness, so this order has to stay.
 */
const keptBook =
  at(60, 46, box(-30, -36, 62, 74, 8, sky[3]) + box(-26, -32, 58, 64, 5, cream[0]) + box(-30, -38, 56, 70, 7, sky[2]) + box(-30, -38, 10, 70, 5, sky[3], 'opacity=".6"') + path('M0 -38H18V6L9 -3L0 6Z', honey[1]), 1, -6);

/**
 * The keys end up in the file names: all becomes stories/button-all.webp. Renaming a key therefore
 * renames the picture that is written.
 */
const buttons = { all: allBooks, family: home, saved: keptBook };

/**
 * The drawing units shared by all wide scenes. They are written out at 1080 by 450, one and a half
 * times as large, so a stroke of 2 units becomes 3 pixels.
 */
const size = { width: 720, height: 300 } as const;
/**
 * Figures are placed from this height by figure below; the books, blocks and plants in the scenes
 * carry their own heights and do not follow it.
 */
const ground = 262;
/**
 * The floor begins at 236 and is 80 high, so it runs to 316, past the lower edge at 300. The pale
 * strip from 230 to 238 lies over the seam between wall and floor and must be painted last.
 */
const room = (wall: string, floor: string) => box(0, 0, size.width, size.height, 0, wall) + box(0, 236, size.width, 80, 0, floor) + box(0, 230, size.width, 8, 0, cream[0], 'opacity=".8"');
/**
 * Puts the rig's own point (200, 408) on (x, ground + 14), whatever the scale, so a figure can be
 * made larger without leaving the floor. For x = 360 and scale 0.56 the corner goes to 248 and
 * 47.52; adding 200 and 408 times 0.56 leads back to 360 and 276.
 */
const figure = (rig: Parameters<typeof drawFigure>[0], x: number, scale: number, pose: Parameters<typeof drawFigure>[1]) =>
  at(x - 200 * scale, ground + 14 - 408 * scale, drawFigure(rig, pose), scale);
/**
 * Here y is the upper face of the board, so books placed at the same y stand right on it:
 * ledge(56, 126, 190) carries the row at (70, 126). The faint shadow sits below the board, 92 per
 * cent as wide.
 */
const ledge = (x: number, y: number, width: number) => oval(x + width / 2, y + 17, width * 0.46, 5, '#2E2A3B', 'opacity=".08"') + box(x, y, width, 13, 5, '#E2B583') + box(x, y, width, 5, 2.5, '#F3D2A8');

/** Varumi has looked behind every book. */
const notFound =
  room('#E6F0F8', '#C9DCEA') + ledge(56, 126, 190) + at(70, 126, spine(0, 20, 64, rose) + spine(23, 17, 76, honey) + spine(112, 22, 70, teal) + spine(138, 18, 60, violet)) +
  ledge(482, 126, 180) + at(496, 126, spine(0, 22, 70, peach) + spine(26, 18, 58, green)) + at(616, 126, ornaments.plant, 0.62) +
  figure(pelu, 360, 0.56, { tilt: -7, lookX: -0.2, mouthOpen: 0.15, rightOut: 96, rightHigh: 214, leftOut: 70, leftHigh: 320, browRaise: 0.6, ears: 0.5 }) +
  at(403, 137, line('M10 12L34 52', earth[2], 12) + dot(0, 0, 35, '#F4FAFF') + dot(-3, 4, 24, '#3D7FB5') + dot(-3, 4, 16, '#22304A') + dot(-11, -5, 7, '#fff') + dot(6, 12, 3.5, '#fff') +
    dot(0, 0, 35, 'none', `stroke="${honey[2]}" stroke-width="8"`), 1, -16);

/**
 * Before the turn the tip points right, at 30. The cone starts at 16 while the body ends at 18, so
 * the two overlap and no gap opens. A negative turn lifts the tip: -18 for the violet one, while
 * 24 lowers that of the honey one.
 */
const crayon = (x: number, y: number, [, , wax, deep]: readonly [string, string, string, string], turn: number) =>
  at(x, y, box(-24, -6, 42, 12, 4, wax) + path('M16 -6L30 0L16 6Z', deep) + box(-14, -6, 5, 12, 0, '#fff', 'opacity=".5"'), 1, turn);

/** The book that a family has still to write. */
const ownStory =
  room('#FBE7E0', '#EFC9B6') + oval(360, 270, 300, 24, rose[0]) + oval(360, 268, 270, 19, '#F7CBD3') +
  figure(uvi, 196, 0.54, { tail: 1, tilt: 5, lookX: 0.7, lookY: 0.4, mouthOpen: 0.4, rightOut: 128, rightHigh: 262, rightOpen: 1 }) +
  at(420, 178, openBook(104, teal, heart(-54, 32, 1, rose[2]) + line('M-84 62H-26', cream[3], 5), line('M22 18H82M22 36H82M22 54H60', cream[3], 5))) +
  crayon(560, 262, violet, -18) + crayon(606, 250, honey, 24) + crayon(282, 274, peach, 8) +
  each([[596, 96, 15], [636, 138, 9], [556, 62, 9]], ([x, y, r]) => star(x, y, r, honey[1]));

/** Books that travel along. */
const forTheRoad =
  box(0, 0, size.width, size.height, 0, '#DDF0F4') + dot(598, 66, 34, honey[0]) + cloud(120, 66, 0.8) + cloud(456, 48, 0.55) +
  path('M0 214Q160 128 330 204T720 176V300H0Z', '#BFE0C2') + path('M0 246Q240 196 460 236T720 226V300H0Z', '#9CCB9B') +
  path('M470 300Q500 246 596 214Q640 198 640 190Q664 204 622 226Q548 254 566 300Z', '#F4E2BF') +
  figure(tavro, 236, 0.55, { lookX: 0.8, mouthOpen: 0.35, rightOut: 120, rightHigh: 250, rightOpen: 1, tilt: 4 }) +
  at(
    408,
    266,
    shadow(0, 2, 82, 8) + at(-44, -74, spine(0, 20, 40, rose) + spine(23, 17, 50, violet) + spine(43, 22, 36, teal) + spine(68, 17, 46, honey, 6)) +
      box(-74, -80, 148, 80, 14, peach[2]) + path('M44 -80H60Q74 -80 74 -66V-14Q74 0 60 0H44Z', peach[3], 'opacity=".45"') +
      box(-74, -52, 148, 9, 0, earth[1]) + box(-12, -60, 24, 24, 6, honey[1]) + box(-50, -80, 13, 80, 0, peach[3], 'opacity=".4"'),
  );

/** The other language is only a touch away. */
const otherLanguage =
  room('#F0EBFB', '#D6CBEF') + ledge(398, 222, 270) +
  letterBlock(470, 222, 92, teal, letterA(92), 0) + letterBlock(588, 222, 92, peach, letterAa(92), 0) + at(529, 130, nurseryArtAt('bird', -38, -76, 76)) +
  figure(rupo, 216, 0.56, { lookX: 0.8, rightOut: 150, rightHigh: 232, rightPoint: 1, mouthOpen: 0.3 });

/** However it rains outside, the books at home are dry. */
const indoors =
  box(0, 0, 240, 200, 0, '#D3E3F0') + cloud(62, 40, 0.6, '#F4F8FB') + cloud(186, 30, 0.5, '#F4F8FB') +
  line('M30 74l-6 14M70 84l-6 14M206 70l-6 14M226 104l-6 14M22 122l-6 14', sky[2], 5) +
  at(120, 108, path('M-82 0Q-76 -70 0 -74Q76 -70 82 0Q68 -12 55 0Q41 -12 27 0Q14 -12 0 0Q-14 -12 -27 0Q-41 -12 -55 0Q-68 -12 -82 0Z', rose[2]) + path('M0 -74Q76 -70 82 0Q68 -12 55 0Q52 -50 0 -74ZM0 -74Q-24 -50 -27 0Q-14 -12 0 0Q14 -12 27 0Q24 -50 0 -74Z', rose[1], 'opacity=".6"') + line('M0 -2V56', earth[2], 7)) +
  box(0, 178, 240, 30, 0, '#A9C6B4') + shadow(120, 180, 62, 6) + at(120, 180, spine(-46, 20, 56, teal) + spine(-24, 17, 66, honey) + spine(-4, 22, 52, violet) + spine(24, 18, 60, peach, 7));

/**
 * The origin lies in the blossom and not at the foot, since the stem runs down from there for 56
 * units. To plant one, take 56 times the scale off the height of the ground: at y = 176 and scale
 * 0.95 the stem ends near 229, well inside the moon's surface. The petals cover the upper end of
 * the stem.
 */
const bloom = (x: number, y: number, scale: number, petals: string) =>
  at(x, y, line('M0 0Q4 26 0 56', green[2], 6) + path('M0 40Q-26 36 -28 18Q-6 18 0 40Z', green[1]) + star(0, -6, 24, petals) + dot(0, -5, 7, cream[0]), scale);

/** The hare on the moon waters the stars, which are still flowers there. */
const moonGarden =
  box(0, 0, size.width, size.height, 0, night[2]) +
  each([[60, 40, 4], [150, 92, 3], [232, 34, 5], [340, 70, 3], [420, 28, 4], [506, 84, 3], [676, 120, 4], [28, 132, 3], [284, 118, 3]], ([x, y, r]) => dot(x, y, r, honey[0])) +
  at(604, 74, dot(0, 0, 38, sky[2]) + path('M-26 -26Q-6 -30 -6 -12Q-14 0 -28 -4Q-38 2 -37 8Q-42 -14 -26 -26ZM4 -8Q24 -16 34 -2Q36 14 22 26Q8 18 10 8Q0 4 4 -8Z', green[1]) + path('M16 -34.5A38 38 0 0 1 6 37.5Q36 14 16 -34.5Z', sky[3], 'opacity=".4"')) +
  path('M-20 320C40 170 220 150 372 152C540 154 690 190 750 320Z', '#F6E7B8') + path('M372 152C540 154 690 190 750 320H560C600 240 520 172 372 152Z', '#E7D08F', 'opacity=".6"') +
  each([[120, 252, 30, 9], [300, 280, 38, 10], [640, 266, 24, 7]], ([x, y, rx, ry]) => oval(x, y, rx, ry, '#DCC27E', 'opacity=".6"')) +
  bloom(372, 176, 0.95, honey[1]) + bloom(438, 192, 0.8, rose[1]) + bloom(496, 186, 1.05, violet[1]) + bloom(560, 214, 0.8, teal[1]) +
  at(
    214,
    236,
    shadow(4, 2, 60, 8) + path('M-34 0C-46 -50 -26 -74 2 -74C32 -74 46 -46 36 0Z', '#F4EFF8') + path('M12 -73C34 -70 46 -44 36 0H12Q30 -36 12 -73Z', '#D9D0E6') + dot(-38, -14, 12, '#fff') +
      at(2, -98, path('M-20 -16C-38 -58 -34 -92 -22 -92C-8 -92 -6 -54 -6 -18ZM8 -18C8 -56 18 -88 30 -84C42 -80 32 -44 20 -12Z', '#F4EFF8') + path('M-19 -24C-28 -52 -26 -78 -21 -78C-14 -78 -13 -50 -13 -24ZM14 -22C16 -50 22 -74 28 -72C32 -70 26 -42 20 -20Z', rose[1]) + oval(0, 0, 36, 31, '#F4EFF8') + path('M10 -30Q38 -24 36 2Q32 26 6 31Q30 4 10 -30Z', '#D9D0E6', 'opacity=".7"') + dot(-4, -4, 4.6, '#3B3450') + dot(20, -4, 4.6, '#3B3450') + path('M5 5h9l-4.5 5.5Z', rose[2]) + line('M9.5 11q-5 6 -10 3M9.5 11q5 6 10 3', '#3B3450', 2.6) + oval(-13, 8, 7, 4.5, rose[1], 'opacity=".7"') + oval(28, 8, 6, 4.5, rose[1], 'opacity=".7"')) +
      line('M22 -58Q44 -52 58 -62', '#F4EFF8', 17) + at(56, -104, `<g transform="scale(-1 1)">${nurseryArtAt('can', -78, 0, 78)}</g>`),
  ) +
  each([[344, 146], [356, 160], [338, 166], [362, 138]], ([x, y]) => path(`M${x} ${y}q6 9 0 13q-6 -4 0 -13Z`, sky[1]));

/**
 * As with the buttons, the keys are file names, and they differ from the constants: ownStory is
 * written as family and forTheRoad as saved.
 */
const scenes = { 'not-found': notFound, family: ownStory, saved: forTheRoad, language: otherLanguage, 'moon-garden': moonGarden };

/**
 * All groups share the folder stories, so names must not meet. The scenes and the buttons both
 * have family and saved, and the prefix button- is what keeps them apart. Each output keeps the
 * shape of its drawing: 120 by 96 times 1.2 gives 144 by 115.2, cut to 115, and 200 by 140 is
 * doubled. Ornaments are drawn around their foot, so they are moved to (100, 134), which leaves 6
 * units below the line they stand on for the shadow.
 */
export const drawings: Drawing[] = [
  ...Object.entries(buttons).map(([name, body]) => ({ file: `stories/button-${name}.webp`, width: 144, height: 115, svg: picture(120, 96, body) })),
  ...Object.entries(ornaments).map(([name, body]) => ({ file: `stories/${name}.webp`, width: 400, height: 280, svg: picture(200, 140, at(100, 134, body)) })),
  ...Object.entries(scenes).map(([name, body]) => ({ file: `stories/${name}.webp`, width: 1080, height: 450, svg: picture(size.width, size.height, body) })),
  { file: 'stories/indoors.webp', width: 240, height: 200, svg: picture(240, 200, indoors) },
];
