/** Three animals to choose from. */
import { learningObjectSvg } from '../../src/pictures/learningObjects';
import { inks } from '../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../src/pictures/shapes';
import { dogBody, rabbitBody } from './discovery/animals';
import type { Drawing } from './drawing';
import { at, cloud, each, picture, shadow } from './shapes';

/**
 * Composes three square pictures, a cat, a dog and a rabbit, and exports them as records that pair
 * an SVG string with a path and a size. The cat is a ready-made picture resized by animal, while
 * imported functions draw the other two bodies. Scenery is joined first, because later pieces
 * paint over earlier ones.
 */
const { leaf: green, honey, rose, cream, sky } = inks;
/**
 * The scenes also write 768 straight into their paths, so changing this alone would leave the
 * scenery behind.
 */
const size = 768;

/**
 * Gives the outer svg tag a place and size with its bottom centre at the origin, so the
 * surrounding at says where the animal stands: 370, 676 with side 560 covers y 116 to 676. The
 * name must have a picture, or replace throws while the module loads.
 */
const animal = (emoji: string, side: number, flip = false) =>
  at(0, 0, learningObjectSvg(emoji)!.replace('<svg ', `<svg x="${-side / 2}" y="${-side}" width="${side}" height="${side}" `), [flip ? -1 : 1, 1]);
const tuft = (x: number, y: number) => at(x, y, path('M-30 0Q-28 -30 -44 -44Q-14 -34 -10 0ZM-14 0Q-6 -44 4 -64Q14 -36 10 0ZM6 0Q16 -32 42 -44Q28 -26 28 0Z', green[2]));

/** On the veranda, beside a bowl of milk. */
const cat =
  box(0, 0, size, size, 0, '#FFE9B0') + each([[110], [658]], ([x]) => box(x - 40, 0, 80, 560, 10, cream[0]) + box(x + 8, 0, 32, 560, 10, cream[2])) + box(0, 540, size, 240, 0, '#E4B68A') + line('M0 600H768M0 680H768M190 540L150 768M400 540V768M600 540L640 768', '#D2A073', 5) +
  oval(384, 670, 290, 56, rose[2]) + oval(384, 662, 290, 55, rose[1]) + shadow(370, 664, 170, 22) + at(370, 676, animal('cat', 560)) +
  at(616, 690, path('M-62 -30H62Q56 18 30 20H-30Q-56 18 -62 -30Z', sky[2]) + oval(0, -30, 62, 17, sky[3]) + oval(0, -28, 52, 12, '#FFFFFF'));

/** In the yard, with its ball. */
const dog =
  box(0, 0, size, size, 0, '#CDEBF5') + cloud(140, 120, 1.3) + cloud(610, 90, 1) + path('M0 430Q200 350 420 410T768 390V768H0Z', '#B9DB9A') + path('M0 560Q300 500 768 550V768H0Z', '#9CCB78') +
  dogBody(344, 690, 2.02, '#DDA566', '#B97F42') + at(668, 690, dot(0, 0, 46, '#C3473D') + dot(-4, -4, 41, '#EF6A58') + line('M-42 -8Q0 20 42 -10', '#FFF3E0', 10)) + tuft(80, 690) + tuft(706, 590);

/** In the grass, with something to nibble. */
const rabbit =
  box(0, 0, size, size, 0, '#DDF0FA') + dot(620, 130, 58, honey[1]) + path('M0 400Q240 320 460 390T768 370V768H0Z', '#CDE7B0') + path('M0 540Q300 480 768 530V768H0Z', '#8FC56B') +
  rabbitBody(290, 690, 2.05, '#C9BFC9', '#A79CAB', '#FFFFFF') + at(590, 706, path('M-66 10Q-20 -26 60 -22Q66 0 56 18Q-24 26 -66 10Z', honey[2]) + path('M56 -14Q92 -44 112 -34Q96 -16 118 -6Q96 8 108 26Q84 28 58 12Z', green[2]) + line('M-10 -12v14M18 -10v12', '#B9721F', 5)) + tuft(700, 700) + tuft(80, 736);

/**
 * The keys become file names, cat giving scene-cat-v1.webp, so renaming a constant changes its
 * path.
 */
export const drawings: Drawing[] = Object.entries({ cat, dog, rabbit }).map(([name, body]) => ({ file: `discovery/pictures/scene-${name}-v1.webp`, width: size, height: size, svg: picture(size, size, body) }));
