/** Sounds, stories, first words and first numbers. */
import { inks, skins } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { cutout } from '../letters';
import { arm, head, torso } from '../people';
import { at, cloud, each, inside, leaf, picture, shadow, star } from '../shapes';

/**
 * As in the alphabet covers, the ink leaf gives way to the function of that name.
 */
const { leaf: green, sky, honey, peach, violet, teal, rose, earth, cream, night } = inks;

/**
 * The cord is drawn over the barrel and before the rim and the skin, which cover its upper ends.
 * The skin lies 4 higher than the rim and is a little smaller, so 7 units of rim show at the front
 * and none at the back.
 */
const drum = at(
  346,
  330,
  shadow(0, 70, 84, 9) +
    path('M-74 -46Q-84 14 -56 62Q0 82 56 62Q84 14 74 -46Z', rose[2]) + path('M40 -40Q60 10 34 70L56 62Q84 14 74 -46Z', rose[3], 'opacity=".5"') +
    line('M-74 -34L-52 60L-28 -26L-6 70L18 -24L40 66L72 -34', cream[0], 6) +
    oval(0, -46, 78, 25, earth[2]) + oval(0, -50, 74, 22, cream[1]) + oval(0, -50, 32, 10, night[3]),
);
/**
 * The origin is the bead, and the shaft rises from it, so a turn swings the stick about the point
 * that touches the drum.
 */
const stick = (x: number, y: number, turn: number) => at(x, y, line('M0 0V-84', earth[2], 10) + dot(0, 0, 13, honey[1]), 1, turn);
/**
 * The sound arcs grow by 36 in radius and fade from full to 0.45 as they move away from the drum.
 * The raised arm is painted last, because its hand at (66, 262) lies in front of the head; two
 * short lines add the fingers.
 */
const sounds = picture(
  480,
  480,
  box(0, 0, 480, 480, 0, teal[2]) + dot(240, 240, 212, teal[1], 'opacity=".6"') +
    line('M300 226A56 56 0 0 1 392 226', cream[0], 13) + line('M272 196A92 92 0 0 1 420 196', cream[0], 13, 'opacity=".75"') + line('M246 164A128 128 0 0 1 446 164', cream[0], 13, 'opacity=".45"') +
    torso(160, 326, 170, 170, honey[1], skins[3]) +
    head(160, 236, 1.62, { skin: skins[3], hair: 'short', look: [0.7, 0.2], tilt: -7, eyes: 'happy', mouth: 'laugh' }) +
    drum + stick(318, 268, -38) + stick(376, 264, 34) +
    arm([106, 364], [34, 376], [66, 262], 42, honey[2], skins[3], 0.55) + line('M62 250Q52 224 66 206M74 252Q70 228 82 212', skins[3], 17),
);

/**
 * Drawn straight in the cover's coordinates and mirrored about x = 240, so a point at x on the
 * left has its partner at 480 - x: 46 pairs with 434. Change both sides together. The cover shows
 * 10 units beyond the paper.
 */
const pages =
  shadow(240, 404, 190, 13) +
  path('M240 396Q150 350 36 374V294Q150 276 240 316Q330 276 444 294V374Q330 350 240 396Z', rose[3]) +
  path('M240 382Q150 336 46 360V282Q150 262 240 304Z', cream[0]) + path('M240 382Q330 336 434 360V282Q330 262 240 304Z', cream[2]) +
  line('M74 320Q130 312 186 328M74 340Q130 332 186 348', cream[3], 6) + line('M406 320Q350 312 294 328M406 340Q350 332 294 348', cream[3], 6);
/**
 * The feet are at 70, which puts them at 320 on the cover, on the green hill over the pages. The
 * cloth is painted after the ear and overlaps it.
 */
const elephant = at(
  236,
  250,
  path('M-92 70V-4Q-88 -58 -28 -60H14Q34 -84 66 -68Q100 -50 96 -4Q92 20 112 22Q126 18 122 -6L138 -6Q142 44 108 42Q76 40 74 10Q62 18 48 14V70H14V36H-52V70Z', sky[2]) +
    path('M-52 36H14V70H-2V48H-52ZM48 14V70H34Q42 40 40 14Z', sky[3], 'opacity=".45"') +
    path('M8 -56Q-22 -46 -12 -4Q4 20 28 -4Q44 -42 8 -56Z', sky[1]) + dot(66, -36, 6, night[3]) + path('M78 2Q96 12 104 0Q92 2 88 -8Z', cream[0]) +
    path('M-76 -56Q-36 -70 -2 -60L-12 8Q-46 16 -78 8Z', rose[2]) + line('M-77 2Q-46 10 -12 2', honey[1], 7) + each([[-58, -28], [-40, -30], [-22, -28]], ([x, y]) => star(x, y, 8, honey[1])) +
    line('M-92 -2Q-110 12 -104 34', sky[3], 8),
);
/**
 * The moon is two arcs with the same ends, the outer of radius 46 and the inner of 38, which
 * leaves a crescent. Pages, hill, elephant and leaves follow in that order, so the leaves stand in
 * front.
 */
const stories = picture(
  480,
  480,
  box(0, 0, 480, 480, 0, night[2]) + dot(240, 226, 206, night[1]) + path('M330 92A46 46 0 1 0 384 146A38 38 0 0 1 330 92Z', honey[1]) +
    star(108, 130, 20, honey[1], 10) + star(206, 82, 14, honey[0], -8) + star(424, 226, 13, honey[0]) + star(64, 226, 11, honey[0]) + dot(268, 120, 4, cream[0]) + dot(150, 186, 4, cream[0]) +
    pages + path('M92 316Q160 272 240 308Q320 270 392 314Q330 300 240 332Q150 300 92 316Z', green[2]) + elephant +
    leaf(112, 312, 52, green[1], green[2], -18) + leaf(112, 312, 44, green[1], green[2], 24) + leaf(372, 312, 52, green[1], green[2], 18) + leaf(372, 312, 40, green[1], green[2], -24),
);

/**
 * The small letter is set 8 units higher than the capital, as it is less tall and would otherwise
 * sit low on the face. The face ends at 52 and the block behind it at 60; those 8 units are its
 * visible edge.
 */
const tile = (x: number, letter: 'M' | 'a', face: string, side: string, turn: number) =>
  at(x, 366, box(-56, -48, 112, 112, 18, '#2E2A3B', 'opacity=".14"') + box(-58, -56, 116, 116, 18, cream[3]) + box(-58, -62, 116, 114, 18, cream[0]) + cutout(0, letter === 'M' ? 32 : 24, letter, 104, face, side), 1, turn);
/**
 * The first shape given to inside is the window, and it alone rounds the corners. The bodies run
 * on below its edge at 110 and are cut there, so they need no neat lower end. The white border is
 * 18 wide on all sides.
 */
const family = at(
  240,
  190,
  box(-128, -126, 268, 262, 22, '#2E2A3B', 'opacity=".12"') + box(-134, -134, 268, 262, 22, cream[0]) +
    inside(
      box(-116, -116, 232, 226, 12, '#fff'),
      box(-116, -116, 232, 226, 0, honey[1]) + dot(0, 0, 104, honey[0], 'opacity=".7"') +
        torso(-30, 66, 150, 80, teal[2], skins[2]) + path('M-100 120L-70 76Q-44 70 -30 92L-10 120Z', rose[2]) +
        head(-30, -4, 1.16, { skin: skins[2], hair: 'bun', accent: '#fff', look: [0.7, 0.3], tilt: 8, eyes: 'happy', bindi: true, adult: true }) +
        torso(58, 92, 96, 60, violet[2], skins[3]) + head(54, 42, 0.9, { skin: skins[3], hair: 'short', look: [-0.6, -0.3], tilt: -9, mouth: 'laugh' }),
    ),
  1,
  -2,
);
/**
 * Each part already has a place of its own, so these shifts undo it: the photo at 240 lands on 240
 * * 0.75 - 26 = 154, and the tiles come to about 306 and 397. Together they form one row across
 * the middle.
 */
const words = picture(
  480,
  480,
  box(0, 0, 480, 480, 0, rose[1]) + dot(240, 240, 212, rose[0]) +
    at(-26, 98, family, 0.75) + at(162, -42, tile(176, 'M', peach[2], peach[3], -5), 0.82) + at(146, -58, tile(306, 'a', violet[2], violet[3], 5), 0.82),
);

/**
 * The shade uses the ball's radius of 31, so its outer edge stays on the rim.
 */
const laddoo = (x: number, y: number) => at(x, y, dot(0, 0, 31, honey[2]) + path('M10 -29A31 31 0 0 1 0 31Q24 10 10 -29Z', honey[3], 'opacity=".4"') + each([[-14, -8], [0, -16], [-4, 6], [12, -2], [-16, 12], [6, 18]], ([dx, dy]) => dot(dx, dy, 4, honey[1])) + dot(-2, -6, 4, green[2]));
/**
 * The figure is both printed and counted out, so the two cannot disagree. For 3 the sweets sit at
 * 248, 192 and 136; steps of 56 are less than their width of 62, so each one overlaps the one
 * below. The lowest ends at 279, where the block's face begins at 278. The join with empty text
 * keeps commas out of the svg.
 */
const number = (x: number, figure: 1 | 2 | 3, light: string, deep: string) =>
  at(x, 340, shadow(0, 58, 62, 8) + box(-60, -56, 120, 116, 20, deep) + box(-60, -62, 120, 112, 20, light) + cutout(0, 28, figure, 104, cream[0], deep)) +
  Array.from({ length: figure }, (_, i) => laddoo(x, 248 - i * 56)).join('');
/**
 * Columns 128 apart leave 8 units between blocks of 120.
 */
const counting = picture(
  480,
  480,
  box(0, 0, 480, 480, 0, sky[1]) + dot(240, 236, 214, sky[0]) + cloud(132, 148, 0.8) +
    number(112, 1, rose[2], rose[3]) + number(240, 2, teal[2], teal[3]) + number(368, 3, violet[2], violet[3]),
);

/**
 * Drawing and file both measure 480, so nothing is scaled on the way out.
 */
const cover = (name: string, svg: string) => ({ file: `content/learning/${name}.webp`, width: 480, height: 480, svg });
/**
 * Here the names decide the files: sounds becomes content/learning/sounds.webp.
 */
export const drawings = [cover('sounds', sounds), cover('stories', stories), cover('words', words), cover('counting', counting)];
