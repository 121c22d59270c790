/** What happens in the little stories of the class weeks, each 360 units wide and 190 high. */
import { inks, skins } from '../../../src/pictures/palette';
import { box, dot, line, path } from '../../../src/pictures/shapes';
import { at, cloud, each } from '../shapes';
import type { Person } from '../stories/figure';
import { aarav, arm, child, hanging, kabir, kite, meera, mother, squatting, stepping, tara, zoya } from './cast';
import { bowl, classroom, glad, gust, holdsUp, leafy, nani, outdoors, plantPot, sad, standing, string, table, tile, tree, wall } from './places';
import { silhouette, thing } from './thing';

const { leaf: green, honey, sky, rose, cream, night, violet } = inks;

/** On its hind legs, with both ears up: its shadow is a mouse, too. */
export const mouse =
  line('M-20 -6Q-52 0 -56 -22T-76 -34', '#A9A2B8', 5) + dot(-8, -78, 15, '#A9A2B8') + dot(-8, -78, 9, '#F2B3B8') + dot(24, -80, 15, '#A9A2B8') + dot(24, -80, 9, '#F2B3B8') +
  path('M-26 0C-38 -34 -20 -54 4 -54C26 -54 32 -24 26 0Z', '#A9A2B8') + path('M-18 -56C-18 -78 22 -82 32 -62L48 -50Q50 -44 42 -42C16 -32 -18 -36 -18 -56Z', '#A9A2B8') +
  line('M14 -30L38 -36M8 -22L34 -22', '#A9A2B8', 7) + line('M40 -44L62 -54M41 -42H66M40 -40L60 -30', '#A9A2B8', 2.4) + dot(18, -58, 3.4, '#2E2A3B') + dot(48, -47, 4, '#E2737F');

/**
 * The kite comes after the tree, so it lies over it. Aarav's raised hand, (74, -252) at scale 0.44
 * from his feet at (168, 184), ends near (201, 73), about 80 short of the kite: he can't reach it.
 */
const inTheTree = outdoors() + cloud(60, 30, 0.5) + tree(286, 168, 1.05) + kite(280, 62, 0.42) + child(aarav, 168, 184, 1, { ...sad, look: [0.8, -0.9], tilt: -6, arms: [arm([56, -196], [74, -252], 'open'), hanging] }, 0.44) + child(meera, 66, 184, 1, { brows: 'up', mouth: 'oh', arms: [arm([66, -160], [104, -176], 'open'), hanging] }, 0.44);

/**
 * Both children have the same arms, and the -1 mirrors Zoya. The upper hand, (112, -196) at scale
 * 0.46, lands near (157, 94) for Kabir and (203, 94) for her, on either side of the kite at (180,
 * 94). A new scale or place for one of them needs new arm points.
 */
const bothWant = outdoors() + cloud(300, 30, 0.5) + cloud(70, 40, 0.4) + child(kabir, 106, 184, 1, { brows: 'worried', mouth: 'flat', arms: [arm([70, -170], [112, -196], 'grip'), arm([30, -150], [92, -170], 'grip')] }, 0.46) + child(zoya, 254, 184, -1, { brows: 'worried', mouth: 'flat', arms: [arm([70, -170], [112, -196], 'grip'), arm([30, -150], [92, -170], 'grip')] }, 0.46) + kite(180, 94, 0.56);

/**
 * The bowl is put at y 112, the same number as the wall, so the two move together. Tara's hand
 * ends near (168, 111), just at the bowl, which is drawn after her.
 */
const thirstyBird = outdoors('#FFE9B0') + dot(50, 38, 22, honey[1]) + dot(50, 38, 32, honey[1], 'opacity=".3"') + wall(112) + thing('🐦', 262, 82, 58, 0, true) + line('M232 52l-8 -8M240 44v-10M224 62h-10', rose[2], 3) + child(tara, 118, 188, 1, { ...glad, legs: stepping, arms: [arm([70, -160], [108, -168], 'open'), arm([40, -140], [100, -152], 'open')] }, 0.46) + bowl(172, 112);

const waits = outdoors() + wall(104) + cloud(60, 30, 0.4) + string(212, 62, 300, 38) + kite(314, 34, 0.34) + child(kabir, 176, 186, 1, { ...glad, look: [0.8, -0.9], tilt: -8, arms: holdsUp }, 0.44) + child({ ...meera, skin: skins[1] }, 56, 178, 1, { ...sad, look: [0.5, 0.8], tilt: 8 }, 0.4);

/**
 * The string starts 40 to the right of Tara's x, at 146 for 106, and `atThePond` keeps the same
 * distance with 124 for 84. Its far end lies under the kite, which is drawn later. Whoever moves
 * her has to move the string as well.
 */
const upItGoes = outdoors() + gust(20, 44, 90) + gust(120, 74, 70) + gust(30, 104, 60) + string(146, 84, 268, 48) + kite(284, 42, 0.5) + child(tara, 106, 186, 1, { ...glad, look: [0.8, -0.8], tilt: -7, arms: holdsUp }, 0.44) + thing('🍃', 210, 112, 24, 30);

const atThePond = outdoors() + path('M190 150Q230 134 300 138T374 156V194H196Q170 168 190 150Z', '#7CC0E3') + line('M226 156h34M280 168h40M236 176h24', '#DDF0FA', 3.4) + thing('lotus', 316, 152, 30) + thing('🐸', 206, 146, 24) + string(124, 78, 240, 38) + kite(256, 34, 0.44) + child(tara, 84, 184, 1, { ...glad, look: [0.8, -0.7], arms: holdsUp }, 0.44);

const afterTheKite = outdoors() + gust(150, 34, 60) + kite(262, 40, 0.42) + child(aarav, 98, 184, 1, { mouth: 'gasp', brows: 'up', look: [0.9, -0.5], legs: stepping, arms: [arm([70, -190], [112, -224], 'open'), arm([-60, -160], [-78, -110])] }, 0.46) + thing('🐕', 262, 148, 66) + dot(232, 148, 4, '#E2657A');

/**
 * Drawn around (0, 0), so that `at` can place and scale it anew: here for the dog and its shadow,
 * and again in `golu`.
 */
const dog = thing('🐕', 0, 0, 92, 0, true);
/**
 * The shadow is the silhouette of the same drawing at 1.46 times its size, so the outlines agree.
 * The slanted shape on the floor joins the dog's feet, at about y 165, to the foot of the wall at
 * 148, where the upright shadow begins. It's drawn before the dog, which covers its near end.
 */
const darkDog = box(0, 0, 360, 190, 0, '#FFE3B8') + box(0, 148, 360, 50, 0, '#E4B68A') + dot(30, 28, 22, honey[1]) + dot(30, 28, 32, honey[1], 'opacity=".3"') + path('M100 165L168 165L280 148L186 148Z', '#8A6A74') + at(232, 86, silhouette(dog, '#8A6A74'), 1.46) + at(132, 124, dog) + line('M190 84l12 -8M194 98h14M190 112l12 7', rose[2], 4);

/**
 * The mouse has its feet at y 0, so the small one and its shadow both stand at 160 whatever their
 * scale. About 95 units high, it becomes 47 at scale 0.5, and its shadow 148 at 1.56, which still
 * fits under the upper edge.
 */
const giant = box(0, 0, 360, 190, 0, night[2]) + path('M64 138L360 -30V200H64Z', '#FFE9A6', 'opacity=".3"') + box(0, 158, 360, 40, 0, night[3]) + at(200, 160, silhouette(mouse, night[3]), 1.56) + at(118, 160, mouse, 0.5) + at(44, 158, path('M-14 0H14L8 -10H-8ZM-3 -10H3V-22H-3Z', honey[3]) + path('M-20 -22H20L12 -48H-12Z', honey[1]) + dot(0, -34, 34, '#FFF1CF', 'opacity=".3"')) + thing('cat', 332, 136, 56) + line('M296 108l-8 -8M304 100l-4 -11', '#FFFFFF', 3.4);

/** Bird in the brown of a sparrow. */
const sparrow = (x: number, y: number, size: number, flip = false) =>
  thing('🐦', x, y, size, 0, flip).replace(/#3A7CAA/g, '#7F5335').replace(/#6BAFD8/g, '#B98553').replace(/#DDF0FA/g, '#F4E3CB');
/**
 * The brown line is a branch for the nest: it passes x 267 at about y 67, and the nest, 40 high
 * around y 48, ends at 68. Nest and branch have to be moved together.
 */
const neem = outdoors('#FFF1DC') + wall(112) + tree(230, 166, 1.34) + line('M236 76Q262 70 286 60', '#A6764C', 6) + thing('nest', 268, 48, 40) + sparrow(204, 34, 30) + thing('cot', 118, 152, 70) + child(nani, 48, 188, 1, { eyes: 'happy', look: [0.7, -0.4] }, 0.4) + child(kabir, 322, 188, -1, { look: [0.4, -0.9], tilt: -8, mouth: 'oh', arms: holdsUp }, 0.36);

/**
 * Sheet, shadow and lines share one `at`, so the tilt of -4 turns them together around (180, 92).
 * The lines only stand for writing; there are no words to read.
 */
const note = box(0, 0, 360, 190, 0, '#CFEBE4') + box(0, 96, 360, 100, 0, '#D9A670') + box(0, 92, 360, 8, 0, '#E8C08E') + at(180, 92, box(-76, -70, 156, 158, 6, '#2E2A3B', 'opacity=".12"') + box(-80, -74, 156, 158, 6, cream[0]) + line('M-62 -50H-18', rose[2], 9) + line('M-62 -22H54M-62 -2H46M-62 18H54M-62 38H20', '#B9C3D6', 6) + line('M14 64H56', '#46A093', 9) + dot(-6, 64, 0, rose[2]), 1, -4) + thing('pen', 300, 132, 60, 20) + thing('cup', 54, 118, 62);

/**
 * The matrix lays the figure down on the ground: a point 100 above the feet goes to 90 right and
 * 40 below them, while the feet at (0, 0) stay where they are. So the shadow falls away from the
 * sun at the upper left and still touches Meera. The opacity is on the group, because `silhouette`
 * strips it from the parts, and overlapping limbs don't darken each other.
 */
const copiesMe = box(0, 0, 360, 190, 0, '#FFE3B8') + dot(36, 32, 24, honey[1]) + dot(36, 32, 34, honey[1], 'opacity=".3"') + path('M0 96H360V190H0Z', '#F0C793') + at(150, 136, `<g transform="matrix(1 0 -.9 -.4 0 0)" opacity=".36">${silhouette(child(meera, 0, 0, 1, { arms: holdsUp }, 0.4), '#5A3B52')}</g>`) + child(meera, 150, 136, 1, { ...glad, look: [0.7, 0.8], arms: holdsUp }, 0.4);

/**
 * The can is drawn after Meera, with its handle over her hand near (154, 101). Turned by 14, its
 * spout ends near (210, 87), and the first drops fall from there. Another turn or place for the
 * can needs other drops.
 */
const waters = classroom + plantPot(212, 172, thing('🌿', 0, -64, 58)) + child(meera, 104, 188, 1, { look: [0.8, 0.6], mouth: 'smile', arms: [arm([66, -170], [108, -190], 'grip'), hanging] }, 0.46) + at(168, 92, line('M-14 -12Q-32 -10 -26 8T-14 12', honey[3], 5) + path('M-16 -18H16L14 18H-14Z', honey[2]) + path('M10 12L40 -12L34 -18L10 -2Z', honey[2]) + path('M30 -22L44 -6L48 -12L36 -26Z', honey[3]), 1, 14) + each([[214, 92], [221, 100], [212, 106], [219, 114]], ([x, y]) => dot(x, y, 2.8, sky[2]));

/**
 * The finger, (124, -84) at scale 0.62 from (140, 186), ends near (217, 134). The stem leaves the
 * pot at 176 - 40 = 136, so the finger is at the height of the soil.
 */
const feelsTheSoil = outdoors('#FFF1DC') + wall(108) + plantPot(228, 176, line('M0 -40V-78M0 -52Q-16 -58 -18 -70M0 -50Q16 -56 18 -66', green[2], 4) + each([[0, -84, 13], [-20, -74, 9], [20, -70, 9]], ([x, y, r]) => dot(x, y, r, honey[2]) + dot(x, y, r * 0.66, honey[1]))) + child(tara, 140, 186, 1, { ...squatting, mouth: 'smile', arms: [arm([78, -84], [124, -84], 'point'), arm([30, -70], [60, -44])] }, 0.62);

const upWithTheFinger = outdoors() + cloud(60, 34, 0.5) + thing('🐦', 236, 42, 62) + line('M194 36l-12 -6M194 50h-14', '#FFFFFF', 4) + child(kabir, 74, 186, 1, { ...glad, look: [0.7, -0.7], arms: [arm([62, -200], [76, -272], 'point'), hanging] }, 0.44) + child(zoya, 172, 190, 1, { ...glad, look: [0.6, -0.8], arms: [arm([66, -200], [82, -268], 'point'), hanging] }, 0.36) + child(meera, 290, 186, -1, { ...glad, look: [0.7, -0.7], arms: [arm([62, -200], [76, -272], 'point'), hanging] }, 0.44);

/**
 * Drawn from the bottom up: the cat covers part of the mat, and the hat, which reaches down to
 * about y 67, covers the top of the cat's square, which begins at 52.
 */
const catHatMat = box(0, 0, 360, 190, 0, '#FFE9B0') + box(0, 132, 360, 60, 0, '#E8C79E') + thing('mat', 180, 142, 150) + thing('cat', 180, 104, 104) + thing('hat', 178, 40, 54, -6);

/**
 * The shaft is 24 long with its middle at x, and the tip of the head meets its right end at x +
 * 12.
 */
const arrow = (x: number, y: number) => line(`M${x - 12} ${y}h24M${x + 3} ${y - 9}l9 9l-9 9`, '#6551C9', 6);

/**
 * Recoloured like `sparrow`, by replacing three exact colours of the library's bird. If the
 * library changes one of them, nothing fails: that part simply keeps the library's colour.
 */
const pigeon = thing('🐦', 300, 112, 88).replace(/#3A7CAA/g, '#6E7891').replace(/#6BAFD8/g, '#A5ADBF').replace(/#DDF0FA/g, '#DCE1EA');
/**
 * The three tiles repeat the x of the pictures, 62, 180 and 300, so each letter stands above its
 * own picture.
 */
const sameStart = table('#E7DCF8') + standing(thing('lotus', 62, 112, 88), 62, 156, 38) + standing(thing('pen', 180, 112, 84), 180, 156, 34) + standing(pigeon, 300, 156, 32) + [62, 180, 300].map((x) => tile('क', x, 38, violet[2], 44)).join('');
const threeSounds = table('#FFE9B0') + tile('c', 50, 94, rose[2]) + tile('a', 120, 94, green[2]) + tile('t', 190, 94, sky[3]) + arrow(246, 94) + standing(thing('cat', 310, 90, 96), 310, 138, 34);
const twoLetters = table('#CFEBE4') + tile('घ', 60, 94, rose[2], 74) + tile('र', 146, 94, sky[3], 74) + arrow(210, 94) + standing(thing('house', 292, 88, 110), 292, 142, 50);
/**
 * Built upright around (0, 0) and only then turned by 24, so the grip, its bands and the darker
 * right side of the blade stay in line.
 */
const bat = at(262, 92, box(-8, -72, 16, 54, 7, '#5B4494') + line('M-8 -58H8M-8 -46H8M-8 -34H8', '#8D70CB', 4) + path('M-18 -16Q0 -30 18 -16V62Q18 72 0 72T-18 62Z', '#E2B581') + path('M6 -22Q14 -20 18 -16V62Q18 70 6 72Z', '#C08F5C'), 0.92, 24);
const matAndBat = table('#FFE0CC') + thing('mat', 104, 96, 124) + standing(bat, 262, 166, 34);
/**
 * The colours are replaced in the finished drawing and not in `clothes`, so these three reds
 * change wherever they occur in the figure.
 */
const queen = child(mother, 294, 186, -1, { mouth: 'smile', look: [0.4, 0] }, 0.48).replace(/#C95F77/g, '#8D70CB').replace(/#A5435C/g, '#5B4494').replace(/#B9506B/g, '#7A5CB8');
/**
 * The crown is placed by hand: its middle is at x 292, for a queen who stands at 294. It comes
 * after her, so that it lies on her hair, and doesn't follow if she is moved.
 */
const rhymes =
  table('#FBDCE2') + child(nani, 66, 186, 1, { eyes: 'happy', mouth: 'smile', look: [0.4, 0] }, 0.48) + standing(thing('glass', 182, 102, 92), 182, 144, 30) +
  queen + path('M272 34L266 8L280 20L292 2L304 20L318 8L312 34Z', honey[1]) + path('M272 28H312V35H272Z', honey[2]) + dot(292, 22, 3.4, rose[2]);
const golu = outdoors() + cloud(280, 36, 0.5) + at(150, 126, dog, 1.1) + at(262, 158, dot(0, 0, 15, '#C3473D') + dot(-1.4, -1.4, 13, '#EF6A58') + line('M-13 -2Q0 6 13 -3', '#FFF3E0', 3.6)) + line('M72 112H48M78 130H44M74 148H52', '#FFFFFF', 4);

/**
 * What follows the spread replaces the same fields of `squatting`. `as const` keeps words such as
 * 'shut' as exact values instead of plain strings.
 */
const smelling = { ...squatting, eyes: 'shut', mouth: 'smile', arms: [arm([74, -96], [112, -112], 'pinch'), arm([30, -70], [60, -44])] } as const;
/**
 * `more` is spread last and wins over `smelling`: `{ eyes: 'open' }` opens the eyes and leaves the
 * pose alone. The reaching hand ends near (204, 110), so the plant has to stay about 100 to the
 * right of the child.
 */
const besidePlant = (who: Person, more = {}) => outdoors() + dot(320, 34, 18, honey[1]) + child(who, 130, 184, 1, { ...smelling, ...more }, 0.66) + leafy(232, 172);
/**
 * Child and plant are 102 apart, as in `besidePlant`, so the same pose still reaches the leaves;
 * both stand 30 further left to make room for the pond.
 */
const plantAtThePond = outdoors() + path('M250 148Q290 136 374 144V194H262Q236 166 250 148Z', '#7CC0E3') + line('M286 162h30M312 176h34', '#DDF0FA', 3.4) + thing('🐸', 276, 142, 24) + child(aarav, 100, 184, 1, smelling, 0.66) + leafy(202, 172);

/**
 * The keys are the names under which the scenes are published, with no folder in front. The values
 * are bodies without a frame, since `activityScenes` adds one; framing them here would do it
 * twice.
 */
export const storyScenes = {
  'in-the-tree': inTheTree,
  'both-want': bothWant,
  'thirsty-bird': thirstyBird,
  waits,
  'up-it-goes': upItGoes,
  'at-the-pond': atThePond,
  'after-the-kite': afterTheKite,
  'dark-dog': darkDog,
  giant,
  neem,
  note,
  'copies-me': copiesMe,
  waters,
  'feels-the-soil': feelsTheSoil,
  'up-with-the-finger': upWithTheFinger,
  'cat-hat-mat': catHatMat,
  'same-start': sameStart,
  'three-sounds': threeSounds,
  'two-letters': twoLetters,
  'mat-and-bat': matAndBat,
  rhymes,
  golu,
  'with-the-plant': besidePlant(meera, { eyes: 'open' }),
  'eyes-shut': besidePlant(zoya),
  'plant-at-the-pond': plantAtThePond,
};
