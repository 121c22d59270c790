/** The garden of the start-up screen: it stands on the page's own colour, without a frame. */
import { drawFigure } from '../../src/companion/rigs/rig';
import { rupo } from '../../src/companion/rigs/rupo';
import { inks, skins } from '../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../src/pictures/shapes';
import { arm, head } from './people';
import { at, cloud, each, inside, leaf, picture, shadow } from './shapes';

const { leaf: green, sky, honey, peach, violet, teal, rose, earth, cream } = inks;
/**
 * Painted over the whole picture first, since a JPEG has no transparency: without it render.ts
 * would leave white around the arch. It has to equal the colour of the screen, or the picture's
 * edges show.
 */
const page = '#F7EDFD';

/**
 * Used twice, as the pale sky and as the shape that clips everything in the air. Its flat lower
 * edge at y 806 disappears under the ground, which is painted later.
 */
const arch = path('M96 470C90 220 270 84 500 96C740 100 900 260 886 500C880 640 890 700 872 806H98C80 690 98 600 96 470Z', '#E4F3FA');
/**
 * The arch comes first on its own because a clip shape paints nothing itself. The hills run past
 * it, down to y 850, and are cut to its outline.
 */
const air =
  arch +
  inside(
    arch,
    dot(238, 250, 84, honey[0], 'opacity=".45"') + dot(238, 250, 58, honey[1]) +
  cloud(372, 206, 0.95) + cloud(168, 420, 0.75, '#fff', 'opacity=".9"') +
  path('M84 720C150 610 260 600 340 660C440 570 600 580 690 660C760 620 850 640 892 720V830H84Z', teal[0]) +
  path('M70 790C160 690 330 690 440 742C560 690 800 680 900 790V850H70Z', green[0]),
  );

/**
 * The third shape returns along the same lower curve as the second, from (926, 850) to (34, 838),
 * which makes it the dark front edge. Change both together.
 */
const ground =
  oval(480, 936, 420, 30, violet[1], 'opacity=".28"') +
  path('M34 838C40 770 190 764 330 770C520 752 700 756 800 770C890 776 930 800 926 850C920 920 780 944 500 948C220 950 40 930 34 838Z', green[1]) +
  path('M34 838C38 860 120 884 300 888C560 894 830 890 926 850C920 920 780 944 500 948C220 950 40 930 34 838Z', green[2]) +
  path('M430 806C520 790 640 800 740 806C800 814 780 840 640 846C520 850 400 830 430 806Z', green[0], 'opacity=".6"');

const mango = (x: number, y: number, turn: number) =>
  at(x, y, line('M4 -24V-46', green[3], 4) + path('M-18 4C-22 -18 -4 -28 9 -21C26 -12 22 18 4 23C-9 24 -16 17 -18 4Z', honey[1]) + path('M9 -21C26 -12 22 18 4 23C14 8 16 -8 9 -21Z', peach[2]), 1.1, turn);

/**
 * Rows of x, y and radius. The order counts: only the first five get a highlight in leaves.
 */
const crown = [[560, 196, 92], [660, 140, 104], [778, 150, 100], [856, 238, 84], [742, 262, 108], [626, 262, 84], [820, 310, 62]] as const;
const trunk =
  path('M742 812C764 700 758 560 742 430C738 360 700 330 610 316L612 290C670 298 730 300 762 348C776 310 800 290 830 270L846 288C812 330 806 380 808 450C812 600 816 710 852 812C820 828 770 828 742 812Z', earth[2]) +
  path('M790 826C800 700 790 560 784 440C782 380 800 330 838 278L846 288C812 330 806 380 808 450C812 600 816 710 852 812C836 822 812 826 790 826Z', earth[3], 'opacity=".55"');
/**
 * The dark discs all go down before the green ones. Drawn pair by pair, a later disc's shade would
 * cut across an earlier green disc. For [560, 196, 92] the shade sits at (570, 210) and the
 * highlight at about (542, 174) with radius 57.
 */
const leaves =
  each(crown, ([x, y, r]) => dot(x + 10, y + 14, r, green[3])) +
  each(crown, ([x, y, r]) => dot(x, y, r * 0.97, green[2])) +
  each(crown.slice(0, 5), ([x, y, r]) => dot(x - r * 0.2, y - r * 0.24, r * 0.62, '#73B159')) +
  each([[590, 130, 50], [690, 90, 40], [700, 210, 60], [790, 120, 30], [612, 232, 80], [830, 220, 50], [756, 270, 40]], ([x, y, turn]) => leaf(x, y, 34, green[0], green[1], turn)) +
  mango(560, 262, 8) + mango(676, 330, -6) + mango(720, 196, 6) + mango(840, 320, -10) + mango(630, 176, -8) + mango(806, 214, 10);

/**
 * Drawn around its pivot at (0, 0), so the 6° turn carries ropes, seat and child together and
 * moves the seat about 37 to the left. The arms come last to close over the ropes: at y 218 a rope
 * is at x 74 − 8 × 218 / 352 ≈ 69, and the arms end at x ±70.
 */
const swing = at(
  600,
  300,
  line('M-74 0L-66 352M74 0L66 352', earth[1], 8) +
    box(-92, 346, 184, 20, 10, rose[3]) +
    line('M-22 344Q-36 392 -30 448M22 344Q38 388 44 440', skins[4], 30) +
    line('M-24 338Q-34 364 -34 392M24 338Q38 364 42 388', teal[3], 44) +
    at(-36, 462, path('M-20 -14H14Q20 12 -2 14H-34Q-38 0 -20 -14Z', cream[0]) + line('M-34 13H0', peach[2], 7)) + at(50, 454, path('M-14 -14H20Q38 0 34 14H2Q-20 12 -14 -14Z', cream[0]) + line('M0 13H34', peach[2], 7)) +
    box(-14, 200, 28, 34, 10, '#6B3F25') +
    path('M-58 352C-62 290 -58 236 -22 226Q0 244 22 226C58 236 62 290 58 352Z', honey[1]) + path('M22 226C58 236 62 290 58 352H34C42 300 38 256 22 226Z', honey[2]) +
    line('M0 242V290', honey[3], 5) + dot(0, 256, 4, cream[0]) + dot(0, 276, 4, cream[0]) +
    head(0, 154, 1.24, { skin: skins[4], hair: 'curls', look: [-0.6, 0.2], tilt: -4, mouth: 'laugh', eyes: 'happy' }) +
    arm([-46, 258], [-96, 292], [-70, 218], 32, honey[1], skins[4], 0.5) +
    arm([46, 258], [96, 292], [70, 218], 32, honey[2], skins[4], 0.5),
  1,
  6,
);

/**
 * The turn of −14° dips the spout: its corner (−104, −24) lands near (129, 642), beside the first
 * drop. The drops are placed separately and do not follow when the can moves.
 */
const can = at(
  236,
  640,
  line('M30 -30Q78 -44 70 14', violet[3], 11) +
    path('M-36 20L-92 -30L-84 -40L-30 -8Z', violet[2]) + path('M-104 -24L-80 -50L-72 -40L-94 -16Z', violet[3]) +
    path('M-38 -32H36L44 40Q42 48 32 48H-36Q-46 48 -46 40Z', violet[2]) + path('M18 -32H36L44 40Q42 48 32 48H14Q26 8 18 -32Z', violet[3], 'opacity=".5"') +
    oval(-1, -32, 37, 9, violet[3]) + dot(-8, 10, 13, honey[1]) + dot(-8, 10, 5, peach[2]),
  1,
  -14,
);
const drops = each([[122, 640, 0], [104, 672, 0], [136, 684, 0], [114, 704, 0], [146, 722, 0]], ([x, y]) => path(`M${x} ${y - 13}Q${x + 13} ${y + 9} ${x} ${y + 10}Q${x - 13} ${y + 9} ${x} ${y - 13}Z`, sky[2]));

/**
 * Shifted sideways only, so the y values stay those of the garden. The arms belong to watering,
 * because they have to lie over the can.
 */
const gardener = at(
  372,
  0,
  shadow(4, 846, 92) +
    line('M-24 720V816M26 720V816', skins[2], 28) + line('M-24 792V816M26 792V816', cream[0], 30) +
    path('M-66 842Q-66 814 -38 814H-10V842ZM-10 842', teal[3]) + path('M-16 842Q-16 814 12 814H40V842Z', teal[3]) +
    box(-14, 548, 28, 34, 10, '#A97248') +
    path('M-30 572Q0 594 30 572C54 584 54 620 56 650L92 738Q0 772 -92 738L-56 650C-54 620 -54 584 -30 572Z', rose[2]) +
    path('M30 572C54 584 54 620 56 650L92 738Q70 748 44 752Q50 640 30 572Z', rose[3], 'opacity=".4"') +
    line('M-82 720Q0 748 82 720', rose[0], 9) + line('M-50 652Q0 668 50 652', honey[1], 10) +
    each([[-50, 694], [-16, 704], [18, 704], [52, 692], [-30, 680], [4, 684], [36, 680]], ([x, y]) => dot(x, y, 4.5, rose[0])) +
    head(0, 500, 1.28, { skin: skins[2], hair: 'plaits', accent: honey[1], look: [-0.9, 0.6], tilt: -6 }),
);
/**
 * These arm points are garden coordinates, not relative to the gardener at x 372, so they need
 * moving by hand whenever the gardener or the can moves.
 */
const watering = can + arm([420, 610], [424, 700], [284, 668], 32, '#C85E77', skins[2], 0.5) + arm([332, 606], [304, 672], [270, 604], 32, rose[2], skins[2], 0.45);

/**
 * (x, y) is the foot of the stem, and height reaches the middle of the flower: with y 836 and
 * height 62 it blooms at y 774. The size scales the flower head alone, not the stem or leaves.
 */
function marigold(x: number, y: number, height: number, petals: string, heart: string, size = 1) {
  const ring = (count: number, reach: number, r: number, fill: string) =>
    Array.from({ length: count }, (_, i) => dot(reach * Math.cos((i / count) * 6.283), reach * Math.sin((i / count) * 6.283), r, fill)).join('');
  return (
    line(`M${x} ${y}Q${x - 5} ${y - height / 2} ${x} ${y - height}`, green[3], 7) + leaf(x, y - height * 0.3, 38, green[2], green[3], -58) + leaf(x, y - height * 0.42, 36, green[2], green[3], 56) +
    at(x, y - height, ring(9, 21, 12, petals) + ring(7, 11, 10, heart) + dot(0, 0, 8, petals), size)
  );
}
const bed =
  shadow(150, 846, 110, 12) +
  path('M46 850Q50 806 150 806T256 850Q150 870 46 850Z', earth[3]) + path('M62 832Q90 808 150 808T236 832Q150 842 62 832Z', earth[2]) +
  marigold(92, 830, 84, honey[2], honey[1]) + marigold(154, 836, 62, peach[2], honey[2], 0.85) + marigold(206, 832, 46, honey[1], honey[2], 0.7) +
  leaf(120, 838, 30, green[1], green[2], -36) + leaf(120, 838, 30, green[1], green[2], 36);

const butterfly = (x: number, y: number, light: string, deep: string, turn: number, size = 1) =>
  at(x, y, path('M0 0C-44 -50 -62 -10 -34 6C-52 20 -28 44 0 8Z', light) + path('M0 0C34 -54 56 -20 32 0C50 14 28 40 0 8Z', deep) + line('M0 -10V16', '#4B2461', 7) + line('M0 -12q-8 -12 -14 -12M0 -12q6 -14 12 -13', '#4B2461', 3), size, turn);

const front =
  each([[470, 900], [508, 846], [912, 836], [340, 912]], ([x, y]) => [-34, -8, 20].map((turn, i) => leaf(x, y, 34 - i * 3, green[2], green[3], turn)).join('')) +
  each([[460, 868, rose[1]], [604, 908, cream[0]], [664, 884, rose[1]], [420, 890, cream[0]]], ([x, y, fill]) => [0, 72, 144, 216, 288].map((turn) => at(x, y, oval(0, -8, 5.5, 8, fill), 1, turn)).join('') + dot(x, y, 5, honey[2]));

const ball = at(566, 862, shadow(4, 30, 40) + dot(0, 0, 33, sky[2]) + path('M-31 -11Q0 8 31 -11A33 33 0 0 1 31 11Q0 30 -31 11A33 33 0 0 1 -31 -11Z', cream[0]) + dot(-12, -17, 6, '#fff', 'opacity=".7"'));

const friend = at(660, 682, drawFigure(rupo, { turn: 0.5, nod: 0.2 }), 0.54);

/**
 * Everything but the page colour moves down by 20, so a y in the parts above is 20 less than in
 * the picture. The order is the depth: the swing comes after the trunk and before the leaves, so
 * the foliage hangs over both.
 */
const garden = picture(
  960,
  1009,
  box(0, 0, 960, 1009, 0, page) +
    at(0, 20, air + ground + shadow(800, 822, 90, 12) + shadow(590, 826, 90, 11) + trunk + swing + leaves + bed + drops + gardener + watering + front + ball + friend + butterfly(392, 330, violet[1], violet[2], 14) + butterfly(66, 600, peach[1], peach[2], -18, 0.8)),
);

/**
 * The size repeats the garden's own, as render.ts stretches a drawing to fit and would distort it
 * at any other proportion.
 */
export const drawings = [{ file: 'branding/startup-garden.jpg', width: 960, height: 1009, svg: garden }];
