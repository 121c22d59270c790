/** A forest that sleeps, and an elephant with a tickle in his trunk. */
import { inks } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { at, each, leaf, shadow } from '../shapes';
import { cloth, elephant, elephantHead, hide, kerchief, rolled, sittingElephant, spots } from './elephant';
import { eye } from './face';
import { around, lit, ribbon } from './pen';
import { songbird, type SongbirdPose } from './songbird';
import type { StoryArt } from './storyArt';

/**
 * These inks are read by index further down, so the order of the shades inside each one matters:
 * honey[1] colours the ant's hat and the flower centres, cream[0] the petals and the snores above
 * the nest, earth[2] the branch that carries the pod.
 */
const { honey, cream, earth } = inks;

/**
 * Used once, in tinySneeze, for the strip of ear lining that shows beside the fold.
 */
const pinkish = '#F3B9C2';
/**
 * The pose is spread after the colours, so a scene can override any default, and mother() with no
 * pose gives the plain bird. A key passed as undefined would wipe out its default too, so leave a
 * key out rather than set it to undefined.
 */
const mother = (pose: Partial<SongbirdPose> = {}) => songbird({ feathers: ['#F58E6C', '#D96A4C'], belly: '#FFE7C9', ...pose });
/**
 * The same order of defaults and pose as in mother, with chick set as well. Place, size and
 * mirroring are left to the at() around each call, which is why the bird can be 1.12 in the nest
 * and [-1.6, 1.6], turned to face the other way, in the last scene.
 */
const chunnu = (pose: Partial<SongbirdPose> = {}) => songbird({ feathers: ['#FFD766', '#EBAF3B'], belly: '#FFF1C4', chick: true, ...pose });

/** A leaf as long as an arm, with its rib. */
const blade = (x: number, y: number, long: number, turn: number, [light, deep, rib]: readonly [string, string, string], width = 0.3) =>
  leaf(x, y, long, light, deep, turn, width) + at(x, y, line(`M0 0V${-long * 0.9}`, rib, long * 0.016 + 2) + [0.25, 0.42, 0.58, 0.73].map((t) => `M0 ${-long * t}L${-long * width * 0.62 * (1 - t * 0.5)} ${-long * (t + 0.1)}M0 ${-long * t}L${long * width * 0.62 * (1 - t * 0.5)} ${-long * (t + 0.1)}`).map((way) => line(way, rib, long * 0.008 + 1, 'opacity=".6"')).join(''), 1, turn);
/**
 * The order is light, deep, rib, as blade unpacks it. The "as const" is needed: without it this
 * would be a plain string[], which does not fit blade's parameter of exactly three strings.
 */
const fresh = ['#8FC56B', '#6BAA55', '#B9DD92'] as const;
/**
 * Same order as fresh. Scenes with many leaves pick between the two by the parity of the index, so
 * inserting a row in the middle of such a list swaps the tone of the leaves after it.
 */
const shady = ['#5E9F5C', '#43834F', '#86BF78'] as const;
/**
 * Washed-out tones for leaves that should look far away; only the hill in tickled uses them.
 */
const pale = ['#CFE3A0', '#BFD88E', '#DDEDB8'] as const;

/**
 * The trunk of a tree, not the elephant's, whose trunk is a list of points given to elephantHead.
 * The outline runs up the left side and down the right, from y 960 to y -40, so both ends lie
 * outside a 900-high scene. The foot stays put while lean shifts the upper points, by its full
 * value at y 200 and by 1.3 times at the top. With x 1010, half 46 and lean -30, the foot spans
 * about 932 to 1093 and the top 925 to 1017.
 */
const trunk = (x: number, half: number, [light, deep]: readonly [string, string], lean = 0) =>
  lit(around([x - half * 1.7, 960, 0.3], [x - half, 640], [x - half * 0.9 + lean, 200], [x - half + lean * 1.3, -40, 0.3], [x + half + lean * 1.3, -40, 0.3], [x + half * 0.9 + lean, 200], [x + half, 640], [x + half * 1.8, 960, 0.3]), [light, deep], half * 0.5, 0);

/** Silk cotton on its way. */
const fluff = (x: number, y: number, r: number, turn = 0) =>
  at(x, y, Array.from({ length: 9 }, (_, i) => at(0, 0, line(`M0 ${-r * 0.16}V${-r}`, '#fff', r * 0.11) + dot(0, -r, r * 0.15, '#fff'), 1, i * 40)).join('') + dot(0, 0, r * 0.24, '#8A5B45'), 1, turn);

/** The smallest neighbour, in her only hat. */
const ant = (x: number, y: number, scale: number, { eyes = 'open', look = [0.6, -0.5], hat = true, flip = 1 }: { eyes?: 'open' | 'wide' | 'happy' | 'tight'; look?: readonly [number, number]; hat?: boolean; flip?: number } = {}) =>
  at(
    x,
    y,
    line('M-34 -14L-52 6L-60 6M-14 -14L-20 8M4 -14L12 8M-40 -18L-66 -6M12 -16L30 6L38 6', '#5A2E2A', 5) + oval(-42, -28, 31, 21, '#8C463C') + oval(-47, -33, 18, 10, '#A85C4E') + oval(-2, -26, 18, 14, '#8C463C') +
      dot(36, -46, 27, '#8C463C') + oval(28, -54, 13, 9, '#A85C4E') + at(38, -46, eye(-9, eyes, look) + eye(10, eyes, look), 0.92) + (eyes === 'wide' ? oval(42, -28, 5, 6, '#5A1F24') : line('M32 -31q7 6 14 0', '#5A1F24', 3)) +
      line('M26 -70Q20 -94 6 -96M44 -71Q52 -94 66 -94', '#5A2E2A', 4) + dot(5, -96, 5, '#5A2E2A') + dot(67, -94, 5, '#5A2E2A') +
      (hat ? at(35, -68, path('M-27 3Q0 -9 27 3L24 -7Q17 -11 16 -18Q14 -30 0 -30T-16 -18Q-17 -11 -24 -7Z', honey[1]) + line('M-17 -12Q0 -18 17 -12', '#E2574C', 5)) : ''),
    [scale * flip, scale],
  );

/**
 * A scene is one string of SVG markup joined with +, and later pieces paint over earlier ones: sky
 * and pale trunks come first, near leaves and the ant last. The kerchief repeats the head's place,
 * scale and turn (500, 500, 2.1, -8) and must move with it. Trunk points count from the head:
 * before the tilt, the last one, (212, -158), lands near (945, 168), just under the fluff at (942,
 * 92). The ant's flip of -1 mirrors its gaze too, so a positive look still points forwards.
 */
const tickled =
  box(0, 0, 1200, 900, 0, '#CFE6C0') + dot(250, 210, 420, '#DDEDC6') + dot(250, 210, 270, '#EDF4D2') +
  trunk(80, 40, ['#BEDDB0', '#ABCF9E']) + trunk(330, 28, ['#C6E1B7', '#B4D5A6'], 20) + trunk(1010, 46, ['#BEDDB0', '#ABCF9E'], -30) + trunk(760, 24, ['#C6E1B7', '#B4D5A6'], -10) +
  path(around([-40, 720, 0.3], [130, 640], [340, 690], [900, 660], [1240, 620, 0.3], [1240, 940, 0.3], [-40, 940, 0.3]), '#C6DB93') +
  each([[-20, 700, 300, 24], [60, 720, 330, -12], [1180, 690, 320, -26], [1090, 720, 260, 14]], ([x, y, long, turn]) => blade(x, y, long, turn, pale)) +
  // A pod on its branch, and what flew out of it.
  line('M1220 60Q1100 92 1000 44', earth[2], 16) + line('M1086 78Q1078 104 1066 118', earth[2], 8) +
  at(1060, 150, lit(around([0, -44], [30, -16], [24, 30], [0, 58, 0.4], [-24, 30], [-30, -16]), ['#A97C52', '#7E5836'], 8, 3) + path(around([-2, -30], [12, 0], [2, 44, 0.4], [-14, 10]), '#FFFDF8'), 1, 14) + blade(1130, 76, 110, 150, fresh) + blade(1010, 46, 96, -110, fresh) +
  lit(around([90, 960, 0.3], [130, 760], [300, 640], [560, 620], [780, 660], [930, 790], [960, 960, 0.3]), [hide[0], hide[1]], 30, 18) +
  at(500, 500, kerchief, 2.1, -8) +
  elephantHead(500, 500, 2.1, { tilt: -8, eyes: 'tight', brows: 'worried', mouth: 'gasp', ears: [16, 10], trunk: [[4, 4, 33], [62, 40, 31], [126, 18, 27], [168, -48, 22], [178, -116, 17], [212, -158, 14]] }) +
  fluff(942, 92, 34, 12) + fluff(830, 60, 24, 30) + fluff(1010, 250, 28) + fluff(700, 110, 20, 8) + fluff(1110, 350, 20, 20) + fluff(150, 130, 22, 14) +
  line('M880 60l-22 -18M968 150l30 12M890 30l-6 -24', '#E8647A', 7) +
  blade(1260, 960, 420, -62, fresh, 0.34) + blade(1210, 960, 300, -24, shady) + blade(-20, 940, 330, 36, shady, 0.34) + blade(40, 960, 230, 66, fresh, 0.34) + ant(990, 806, 1.15, { flip: -1, look: [0.5, -1], eyes: 'wide' });

/** A nest woven of straw, 300 wide; `inside` sits in it. */
const nest = (x: number, y: number, scale: number, sleeper: string) =>
  at(
    x,
    y,
    oval(0, -62, 132, 30, '#7E5836') + sleeper +
      lit(around([-150, -66], [-120, 6], [-60, 44], [60, 44], [120, 6], [150, -66], [80, -44], [0, -36], [-80, -44]), ['#C99F62', '#A67C42'], 22, 8,
        line('M-150 -40Q-60 10 90 -20M-130 -10Q0 40 130 -16M-90 20Q0 56 96 14M-60 -30Q60 10 150 -50M-40 44Q20 10 70 -40M-120 -50Q-90 0 -40 30', '#E0BE86', 6)) +
      line('M-140 -58L-176 -74M132 -56L172 -82M-112 -2L-150 12M96 26L134 40M-40 40L-58 62', '#C99F62', 7),
    scale,
  );

/**
 * One pad with three toes in the same colour, so their overlap does not show. The toes point
 * straight up the picture, as there is no turn to pass. At scale 1.1 the pad is 44 wide, from a
 * radius of 20. The toe rows are arrays of one number because the callback unpacks a row.
 */
const footprint = (x: number, y: number, scale: number) => at(x, y, oval(0, 0, 20, 15, '#DDBE86') + each([[-12], [0], [12]], ([toe]) => oval(toe, -15, 5, 4, '#DDBE86')), scale);
/**
 * Three Zs that climb to the right and grow, 20, 28 and 36 wide, with thicker strokes to match.
 * The point x, y is the top left corner of the lowest one, so the rest needs room above and to the
 * right: from (400, 330) at scale 0.9 they reach up to about y 236 and across to about x 506.
 */
const zz = (x: number, y: number, scale: number, colour: string) => at(x, y, line('M0 0h20l-20 22h20', colour, 6) + line('M36 -44h28l-28 30h28', colour, 7) + line('M82 -104h36l-36 38h36', colour, 8), scale);

/**
 * Painted from the ground up, as the view is from a height: meadow, path, round treetops,
 * elephant, then the branch and what sits on it. Each treetop gets its dark, middle and light dot
 * before the next begins, so neighbours overlap as whole trees. A flower is five petals 72 degrees
 * apart, with the centre painted last over their inner ends. In the elephant's pose, tail comes
 * after ...rolled and therefore wins over any tail in it. The chick is handed to nest rather than
 * painted after it, because nest lays its woven front over the sleeper.
 */
const hush =
  // Far below: the ground, the path and whoever walks there.
  box(0, 0, 1200, 900, 0, '#BFDB8C') + each([[180, 840, 210], [1080, 160, 260], [640, 60, 200], [900, 900, 160]], ([x, y, r]) => dot(x, y, r, '#CBE29B')) +
  path(around([-40, 760, 0.3], [300, 742], [700, 650], [1000, 600], [1240, 470, 0.3], [1240, 700, 0.3], [1000, 760], [640, 850], [300, 900], [-40, 930, 0.3]), '#F2DDB0') +
  each([[300, 826, 1.1], [396, 800, 1.1], [484, 812, 1.1], [574, 764, 1.1], [652, 780, 1.1]], ([x, y, s]) => footprint(x, y, s)) +
  each([[880, 70, 70], [960, 110, 52], [1130, 330, 90], [1050, 372, 60], [1180, 390, 60], [1120, 840, 80], [1040, 876, 56]], ([x, y, r]) => dot(x + 6, y + 10, r, '#6FA855') + dot(x, y, r, '#8FC56B') + dot(x - r * 0.2, y - r * 0.25, r * 0.55, '#A5D37E')) +
  each([[430, 60], [830, 250], [780, 860], [1080, 200]], ([x, y]) => each([[0], [72], [144], [216], [288]], ([turn]) => at(x, y, oval(0, -11, 7, 9, cream[0]), 1, turn)) + dot(x, y, 6, honey[1])) +
  shadow(880, 716, 180, 22) +
  at(866, 714, elephant({ head: [134, -262], tilt: 10, look: [-0.5, -0.7], eyes: 'wide', brows: 'worried', mouth: 'wobble', ears: [-6, -10], feet: [[-90, -6], [58, -4], [-126, 0], [124, -46, -14]], ...rolled, tail: [[-226, -240], [-222, -286]] }), 0.92) +
  // Near: the branch with the nest.
  path(ribbon([200, 590, 26], [150, 450, 18], [60, 350, 10]), '#7F5644') + path(ribbon([560, 400, 18], [620, 420, 12], [690, 396, 7]), '#7F5644') +
  lit(ribbon([-80, 690, 62], [120, 610, 52], [360, 560, 44], [520, 450, 34], [640, 300, 24], [700, 160, 12]), ['#96694F', '#734C3C'], 8, 18, line('M-40 650Q140 590 330 540M60 660Q200 600 360 574M500 440Q590 340 620 270', '#AD8064', 7)) +
  each([[60, 350, 130, -20], [90, 380, 120, -74], [110, 410, 110, 40], [690, 396, 120, 70], [680, 400, 100, 130], [700, 170, 130, 16], [690, 190, 120, -50], [660, 260, 120, 66], [630, 320, 100, -66]], ([x, y, long, turn], i) => blade(x, y, long, turn, i % 2 ? fresh : shady, 0.32)) +
  nest(330, 520, 1.16, at(-24, -18, chunnu({ eyes: 'shut', nod: 14, feet: false }), 1.12) + leaf(-112, -30, 126, '#A9D480', '#8FC56B', 74, 0.42)) + zz(400, 330, 0.9, cream[0]) +
  at(560, 452, mother({ eyes: 'wide', look: [0.9, 0.6], worried: true, hush: true, wings: [[62, -116], [-36, -30]] }), 1.75) +
  blade(-30, 900, 360, 30, shady, 0.34) + blade(60, 960, 300, 62, fresh, 0.34) + blade(-40, 40, 260, 120, shady, 0.36) + blade(30, -60, 260, 160, fresh, 0.36);

/** Curled up in the grass, 250 long, its head to the left. */
const rabbit = (x: number, y: number, scale: number, eyes: 'shut' | 'wide' = 'shut') =>
  at(
    x,
    y,
    dot(120, -44, 26, '#FFFDF8') + lit(around([-96, -6, 0.4], [-60, -76], [20, -116], [100, -90], [132, -30], [108, 0, 0.4]), ['#D9A877', '#BA8658'], 14, 8) + oval(84, -22, 52, 26, '#C9966A') + oval(74, -7, 44, 12, '#E9C39A') +
      path(around([-70, -84], [-20, -108], [56, -104], [80, -92, 0.6], [50, -76], [-20, -72]), '#BA8658') + path(around([-40, -86], [0, -97], [50, -95], [64, -90, 0.6], [40, -83], [-10, -80]), '#F2B9A8') +
      lit(around([-140, -34], [-128, -76], [-88, -92], [-48, -74], [-40, -32], [-70, -4], [-116, -4]), ['#E3B587', '#C9966A'], 8, 6) +
      path(around([-66, -86], [-40, -132], [10, -158], [36, -152, 0.6], [22, -126], [-20, -90], [-50, -70]), '#D9A877') + path(around([-44, -94], [-18, -124], [16, -142], [0, -118], [-30, -88]), '#F2B9A8') +
      oval(-104, -22, 26, 17, '#FFF1DC') + path('M-122 -36h14l-7 8Z', '#C65B6C') + line('M-115 -28q-4 8 -11 6M-115 -28q4 8 11 6', '#7A4A33', 3) + at(-122, -50, eye(0, eyes, [0, 0])) + at(-78, -50, eye(0, eyes, [0, 0]), 1.1) + oval(-70, -32, 10, 6.5, '#E8647A', 'opacity=".35"') +
      oval(-70, -5, 30, 11, '#E9C39A'),
    scale,
  );

/**
 * Three passes over the same rows, first the deep circles, then the light ones, then the glow, so
 * that the circles melt into one crown; finishing each circle in turn would leave dark edges
 * inside the bush. For the row [1120, 640, 120] the deep circle sits at about (1132, 657), the
 * light one at (1120, 640) with radius 117.6, and the glow at about (1094, 609) with radius 60.
 */
const bush = (rows: readonly (readonly [number, number, number])[], [light, deep, glow]: readonly [string, string, string]) =>
  each(rows, ([x, y, r]) => dot(x + r * 0.1, y + r * 0.14, r, deep)) + each(rows, ([x, y, r]) => dot(x, y, r * 0.98, light)) + each(rows, ([x, y, r]) => dot(x - r * 0.22, y - r * 0.26, r * 0.5, glow));

/**
 * The tuft stands on y, with its foot at most 4 units below and its tallest blade 62 above, so y
 * is the ground line. At scale 1.7 that blade is about 105 high.
 */
const grass = (x: number, y: number, scale: number, colour: string) => at(x, y, path('M-34 4Q-36 -24 -48 -40Q-20 -30 -16 0Q-16 -40 -8 -62Q6 -34 4 0Q10 -30 30 -46Q24 -20 28 4Z', colour), scale);

/**
 * Back to front: pale trunks and a pale bush, two bands of grass, the elephant, the berry bush,
 * the rabbit, then tufts and the ant. Foot positions count from the point where the elephant
 * stands, with y 0 as the ground. The fourth foot, (158, -84), is the lifted one: at scale 2.05 it
 * hangs about 172 above the ground at x 674. The rabbit at scale 1.2 begins at about x 692, so the
 * foot is just short of it; shift or resize either one and the near miss has to be worked out
 * again.
 */
const stepOver =
  box(0, 0, 1200, 900, 0, '#FBE7AC') + dot(980, 150, 380, '#FDEFC4') + dot(980, 150, 230, '#FFF8DF') +
  trunk(1110, 30, ['#F2DA98', '#E6CA84']) + trunk(930, 20, ['#F5DFA2', '#EBD18C'], 14) +
  bush([[1120, 640, 120], [980, 690, 90], [1220, 600, 110]], ['#D9DC8E', '#C6CC78', '#E4E5A4']) +
  path(around([-40, 740, 0.3], [300, 700], [760, 720], [1240, 690, 0.3], [1240, 940, 0.3], [-40, 940, 0.3]), '#B9D27A') + path(around([-40, 800, 0.3], [500, 770], [1240, 790, 0.3], [1240, 940, 0.3], [-40, 940, 0.3]), '#A5C567') +
  at(350, 826, elephant({ head: [150, -268], tilt: 12, look: [0.6, 1], eyes: 'wide', brows: 'worried', mouth: 'wobble', ears: [-4, 6], feet: [[-80, -12], [40, -10], [-128, 0], [158, -84, -14]], ...rolled }), 2.05) +
  bush([[1150, 700, 110], [1050, 660, 80], [1210, 560, 120]], ['#7FB25C', '#5E9448', '#9AC773']) + each([[1030, 640], [1080, 680], [1130, 600], [1180, 670], [1150, 740], [1040, 710]], ([x, y]) => dot(x, y, 11, '#E2574C') + dot(x - 3, y - 4, 3.5, '#FBB8A6')) +
  shadow(860, 838, 190, 18) + rabbit(860, 836, 1.2) + zz(900, 620, 0.9, '#C9A45A') +
  grass(650, 850, 1.3, '#7FB25C') + grass(1130, 860, 1.7, '#7FB25C') + grass(40, 880, 1.8, '#7FB25C') + ant(250, 880, 0.9);

/**
 * The first ear is given as null and drawn by hand in `over`, since it has to fold across the
 * trunk. There the pinkish lining goes down first and the ear second, covering the lining's outer
 * part. The trunk's last point, (-76, 118), lies inside the ear's outline, so trunk and ear must
 * be changed together. The kerchief shares the head's 750, 430 and 2.4. The puff at the end is
 * small on purpose of its numbers: its largest dot has radius 15 at scale 1.3, about 20, against a
 * burst of 186 in hugeSneeze.
 */
const tinySneeze =
  box(0, 0, 1200, 900, 0, '#FFDCC6') + dot(760, 420, 520, '#FFE6D3') +
  each([[1230, 330, 360, -58], [1240, 120, 330, -100], [-30, 260, 280, 74], [-20, 70, 300, 110]], ([x, y, long, turn]) => blade(x, y, long, turn, ['#F9C7AC', '#F3B797', '#FCD8C3'])) +
  lit(around([330, 960, 0.3], [420, 760], [620, 660], [900, 660], [1080, 760], [1160, 960, 0.3]), [hide[0], hide[1]], 30, 18) +
  at(750, 430, kerchief, 2.4) +
  elephantHead(750, 430, 2.4, {
    look: [-0.7, 0.8], eyes: 'wide', brows: 'up', mouth: 'smile', ears: [null, 8], trunk: [[2, 6, 33], [4, 62, 31], [-22, 106, 27], [-76, 118, 22]],
    // Its back is deeper than the trunk that it hides, its lining shows where it folds.
    over:
      path(around([-92, -66, 0.5], [-74, -20], [-66, 30], [-48, 66], [-22, 96], [-14, 130, 0.6], [-60, 120], [-110, 60]), pinkish) +
      lit(around([-80, -68, 0.6], [-128, -62], [-166, -14], [-174, 58], [-148, 122], [-90, 156], [-34, 150], [-20, 128, 0.6], [-44, 108], [-74, 74], [-90, 28], [-94, -24]), [hide[1], hide[2]], 8, 8, line('M-122 -34Q-142 20 -122 74M-104 96Q-84 118 -62 124', hide[2], 5)),
  }) +
  blade(-60, 930, 560, 74, fresh, 0.26) + blade(40, 980, 400, 52, shady, 0.3) + ant(270, 760, 2, { eyes: 'wide', look: [0.9, -0.4] }) +
  // All that came of it.
  at(560, 822, dot(0, 0, 15, '#fff') + dot(-18, 5, 10, '#fff') + dot(16, 7, 9, '#fff') + line('M-44 -6l-20 -6M-44 14l-18 6', '#fff', 7), 1.3) +
  blade(1230, 960, 360, -40, shady, 0.34) + blade(1100, 980, 280, -70, fresh, 0.34);

/** A flame tree in flower. */
const gulmohar = (x: number, foot: number, scale: number) =>
  at(
    x,
    foot,
    path(ribbon([2, -90, 14], [44, -220, 17], [120, -300, 8]), '#8A5C4A') + path(ribbon([0, -130, 10], [4, -260, 12], [10, -330, 6]), '#8A5C4A') + path(ribbon([0, 0, 34], [-4, -130, 25], [-70, -240, 16], [-150, -300, 8]), '#A0705A') +
      bush([[-190, -300, 76], [-90, -360, 92], [40, -390, 100], [160, -340, 90], [230, -280, 60], [-20, -300, 70]], ['#F0745A', '#D9533F', '#F99A78']) + each([[-230, -262], [-130, -280], [60, -300], [200, -252], [100, -420], [-60, -420], [-160, -350], [180, -400]], ([cx, cy]) => dot(cx, cy, 11, '#FFD37A')),
    scale,
  );

/**
 * The flame tree is painted between the far hills and the nearer meadow, whose edge lies near y
 * 575 there, so the meadow covers the foot of the tree at y 610. The ant has its hat off because a
 * seed rides in that place: its head is centred at (1036, 804) with radius 27, so it ends at y
 * 777, and the seed spans 747 to 781. Ant and seed are separate pieces with their own coordinates
 * and have to be moved together. The rabbit keeps its default shut eyes, and zz goes with it.
 */
const swinging =
  box(0, 0, 1200, 900, 0, '#C9EAE4') + dot(190, 170, 190, '#DDF2E8') + dot(190, 170, 120, '#FFF3CF') + dot(190, 170, 74, '#FFE08F') +
  path(around([-40, 470, 0.3], [240, 400], [560, 470], [900, 420], [1240, 470, 0.3], [1240, 940, 0.3], [-40, 940, 0.3]), '#A9D9B4') +
  gulmohar(1010, 610, 1.1) +
  path(around([-40, 620, 0.3], [320, 570], [800, 590], [1240, 560, 0.3], [1240, 940, 0.3], [-40, 940, 0.3]), '#B3D981') + path(around([-40, 760, 0.3], [500, 720], [1240, 770, 0.3], [1240, 940, 0.3], [-40, 940, 0.3]), '#9DCB6B') +
  shadow(500, 816, 300, 26) +
  at(490, 806, sittingElephant({ eyes: 'happy', mouth: 'laugh', tilt: 5, ears: [14, 20], trunk: [[2, 6, 33], [34, 62, 30], [104, 116, 25], [186, 112, 20], [226, 50, 16], [214, 12, 14]] }), 1.5) +
  at(500, 226, mother({ eyes: 'happy', sings: 0.9, wings: [[78, -96], [-76, -104]], nod: -8 }), 1.25) +
  at(712, 534, chunnu({ eyes: 'happy', sings: 1, wings: [[70, -92], [-66, -96]], nod: -10, feet: false }), 1.15) +
  line('M846 640Q900 560 890 470M900 670Q962 570 946 450', '#fff', 8, 'opacity=".85"') + shadow(1050, 612, 60, 7) + rabbit(1050, 612, 0.42) + zz(1100, 540, 0.4, '#fff') +
  // What is left of the seeds, on its way home.
  at(820, 826, leaf(-90, 14, 190, '#7FB25C', '#5E9448', 84, 0.26)) + each([[780, 816], [806, 806], [832, 820], [860, 812], [890, 822], [818, 826]], ([x, y]) => oval(x, y, 10, 7, '#F2C65E')) + ant(1000, 850, 1, { eyes: 'happy', hat: false }) + at(1036, 764, oval(0, 0, 24, 17, '#F2C65E') + oval(-6, -5, 10, 5, '#FFE3A0')) +
  grass(60, 840, 1.5, '#7FB25C') + grass(1170, 870, 1.7, '#7FB25C') + grass(930, 730, 1, '#7FB25C');

/** Light from one place to all sides. */
const rays = (x: number, y: number, colour: string, count: number) =>
  Array.from({ length: count }, (_, i) => {
    // The start and end angle of one ray, in radians, with 6.283 standing for a full turn. A ray
    // takes half of its step and leaves the other half to the background: with a count of 18 the
    // step is 20 degrees and the ray 10, so the first runs from 0 to about 0.175.
    const [one, other] = [(i / count) * 6.283, ((i + 0.5) / count) * 6.283];
    // A triangle from the centre to two points 1500 away, far enough to pass the corners of the
    // scene: from (900, 620) the farthest one is about 1093 off. The first of 18 rays becomes M900
    // 620L2400 620L2377 880Z. Rounding to whole units keeps the markup short and cannot be seen at
    // that distance.
    return path(`M${x} ${y}L${(x + 1500 * Math.cos(one)).toFixed(0)} ${(y + 1500 * Math.sin(one)).toFixed(0)}L${(x + 1500 * Math.cos(other)).toFixed(0)} ${(y + 1500 * Math.sin(other)).toFixed(0)}Z`, colour);
  }).join('');

/** Where something bursts. */
const bang = (x: number, y: number, r: number, spikes: number, colour: string) =>
  path(`M${Array.from({ length: spikes * 2 }, (_, i) => { const [turn, reach] = [(i / spikes) * 3.1416, r * (i % 2 ? 0.62 : 0.86 + 0.14 * Math.cos(i * 2.1))]; return `${(x + reach * Math.cos(turn)).toFixed(0)} ${(y + reach * Math.sin(turn)).toFixed(0)}`; }).join('L')}Z`, colour, `stroke="${colour}" stroke-width="10" stroke-linejoin="round"`);

/** Leaves on the wind, each with its size and turn. */
const blown = (rows: readonly (readonly [number, number, number, number])[]) => each(rows, ([x, y, long, turn], i) => blade(x, y, long, turn, [fresh, shady, ['#F0B44C', '#DC9434', '#F9D48A'] as const][i % 3]!, 0.34));

/**
 * The rays lie behind everything but the background colour, and the burst behind the elephant.
 * bang makes 13 spikes from 26 corners: odd ones at 0.62 of the radius, about 115 of 186, even
 * ones between 0.72 and the full radius, so the spikes are uneven but the same each time. ant and
 * rabbit take no angle or mirrored scale, so they are drawn at 0, 0 and wrapped in at(). The
 * flying hat repeats the path inside ant; change both or they stop matching. The elephant is bare
 * because its cloth is a piece of its own here.
 */
const hugeSneeze =
  box(0, 0, 1200, 900, 0, '#FFE08F') + rays(900, 620, '#FFD06E', 18) + dot(900, 620, 250, '#FFEDBE') +
  // Trees that bow.
  path(ribbon([1150, 900, 40], [1140, 560, 32], [1060, 260, 24], [900, 60, 14]), '#C98F5A') + path(ribbon([60, 900, 36], [50, 600, 28], [-40, 340, 20]), '#C98F5A') +
  each([[900, 60, 230, -80], [920, 70, 220, -110], [910, 50, 210, -50], [970, 130, 190, -96], [1030, 220, 170, -86], [950, 90, 170, -30]], ([x, y, long, turn], i) => blade(x, y, long, turn, i % 2 ? shady : fresh, 0.24)) +
  path(around([-40, 790, 0.3], [300, 770], [820, 780], [1240, 750, 0.3], [1240, 940, 0.3], [-40, 940, 0.3]), '#A5CD66') +
  bang(730, 640, 186, 13, '#FFF6DC') + bang(736, 640, 128, 13, '#fff') + line('M560 560L500 530M540 640H470M560 716L506 744M610 500L576 452', '#fff', 9) +
  blown([[150, 300, 70, -70], [60, 440, 60, -110], [330, 130, 70, -60], [600, 130, 64, -100], [770, 300, 60, -50], [840, 420, 54, -20], [1080, 430, 60, 40], [1130, 640, 56, 100], [640, 420, 50, -80], [290, 30, 50, -120]]) +
  shadow(370, 842, 300, 22) +
  at(420, 832, elephant({ bare: true, head: [104, -262], tilt: -9, eyes: 'happy', mouth: 'laugh', ears: [34, 4], feet: [[-84, -6], [92, -6], [-124, 0], [50, 0]], trunk: [[4, 6, 33], [66, 34, 31], [130, 0, 27], [156, -80, 22], [140, -160, 17]], tail: [[-230, -200], [-262, -196]] }), 1.22) +
  at(694, 308, lit(around([10, -8], [-70, -50], [-190, -20], [-300, -90], [-420, -70, 0.3], [-396, 6], [-440, 92, 0.3], [-320, 80], [-200, 130], [-90, 70], [0, 18]), cloth, 0, 20, spots([[-50, -6], [-110, 14], [-170, -2], [-230, 24], [-290, -26], [-350, 0], [-130, 70], [-190, 76], [-260, 72], [-330, 46], [-390, -40], [-400, 60]], 11))) +
  at(186, 236, mother({ eyes: 'happy', sings: 1, wings: [[80, -110], [-76, -110]], feet: false }), 1.3, -34) +
  at(560, 150, ant(0, 0, 1, { eyes: 'wide', hat: false }), 1, -24) + at(470, 70, path('M-27 3Q0 -9 27 3L24 -7Q17 -11 16 -18Q14 -30 0 -30T-16 -18Q-17 -11 -24 -7Z', honey[1]) + line('M-17 -12Q0 -18 17 -12', '#E2574C', 5), 1.5, -40) +
  at(720, 866, rabbit(0, 0, 1, 'wide'), [-0.8, 0.8]) +
  at(960, 820, path('M-90 0Q-100 -40 -60 -50Q0 -62 60 -50Q100 -40 90 0Z', '#B9A9A0') + path('M-90 0Q-100 -40 -60 -50Q-10 -58 10 -56Q-50 -30 -40 0Z', '#CFC2B8')) +
  at(960, 772, chunnu({ eyes: 'tight', sings: 1.5, wings: [[70, -100], [-72, -96]], nod: -4 }), [-1.6, 1.6]);

/**
 * A cover is 800 high where a scene is 900, so shapes that leave at the bottom end around y 860
 * here. The trunk is the chick's perch: its last point, (208, -40), lands at about (998, 340) at
 * scale 2.25, and the chick is placed at (1010, 322). Moving the head, its scale or that point
 * means moving the chick and the snores too. The chick comes after the head so that it sits in
 * front of the trunk.
 */
const cover =
  box(0, 0, 1200, 800, 0, '#FFC3A1') + dot(600, 430, 520, '#FFD2B5') + dot(600, 430, 380, '#FFE1C9') +
  lit(around([130, 860, 0.3], [230, 700], [420, 610], [640, 610], [830, 700], [930, 860, 0.3]), [hide[0], hide[1]], 30, 18) +
  at(530, 430, kerchief, 2.25) +
  elephantHead(530, 430, 2.25, { look: [0.9, -0.9], eyes: 'wide', brows: 'worried', mouth: 'wobble', ears: [6, -14], trunk: [[2, 6, 34], [54, 60, 32], [134, 62, 28], [196, 14, 23], [208, -40, 20]] }) +
  at(1010, 322, chunnu({ eyes: 'shut', nod: 16, feet: false }), 1.9) + zz(840, 176, 0.72, '#fff') +
  blade(-30, 840, 330, 34, shady, 0.34) + blade(60, 860, 240, 66, fresh, 0.34) + blade(1240, 840, 320, -30, shady, 0.34) + blade(1170, 860, 230, -66, fresh, 0.34);

/**
 * The array holds bare strings without names, so its order alone tells one scene from another. The
 * strings are built once, when the module loads, and the scenes must stay declared above this line
 * because a const cannot be read earlier.
 */
export const golu: StoryArt = { scenes: [tickled, hush, stepOver, tinySneeze, swinging, hugeSneeze], cover };
