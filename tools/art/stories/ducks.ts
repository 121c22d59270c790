/** A pretend shop on a rainy veranda, and a customer with a samosa to keep dry. */
import { inks } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { at, cloud, each, leaf, shadow } from '../shapes';
import { duck } from './duck';
import { arm, figure } from './figure';
import { lumi } from './lumi';
import { around, lit } from './pen';
import type { StoryArt } from './storyArt';

/**
 * Builds each picture as one long string of SVG pieces joined with plus signs, so the order of the
 * pieces is the order of painting and a later piece covers an earlier one. Small props such as the
 * samosa are drawn around their own (0, 0) and placed by at, which lets a scene or a duck's held
 * slot take them at any size. Scenes then stack sky, ground, characters and foreground from back
 * to front. The palette's leaf is renamed green because the leaf drawing function is imported
 * under that name.
 */
const { honey, rose, leaf: green, teal, earth, cream, violet } = inks;

/**
 * At scale 1 it is 96 wide, with its peak at y -50 and its base at y 26. Scenes that stand
 * something on it or set it on a plate count with these numbers.
 */
const samosa = (x: number, y: number, scale: number, turn = 0) => {
  const shape = around([0, -50, 0.5], [24, -14], [48, 18, 0.5], [0, 26], [-48, 18, 0.5], [-24, -14]);
  // The five ticks start at 18 - |dx| * 0.04, so the middle one starts at 18 and the outer ones at
  // 16.64. Each is 6 long and crosses the crease, which sags from 18 at its ends to 23 in the
  // middle.
  return at(x, y, lit(shape, ['#EDB157', '#D08B34'], 12, 3, path('M0 -50Q10 -10 4 30L60 30Z', '#D9973F', 'opacity=".5"')) + line('M-44 18Q0 28 44 18', '#C07C2A', 5) + [-34, -17, 0, 17, 34].map((dx) => line(`M${dx} ${18 - Math.abs(dx) * 0.04}v6`, '#F6CC85', 4)).join('') + dot(-12, -8, 3, '#C07C2A') + dot(8, 2, 3, '#C07C2A') + dot(-18, 8, 2.5, '#C07C2A') + line('M-6 -34Q-16 -16 -24 -6', '#F9DCA4', 5), scale, turn);
};

/**
 * Its (0, 0) lies in the middle of the rim: the canopy rises to -132 and the handle hangs down to
 * 226. The list of colours needs five entries, one for each panel, because the exclamation mark on
 * open[i] hides a missing one from the type checker.
 */
const umbrella = (x: number, y: number, scale: number, turn = 0, open: readonly string[] = ['#E2574C', '#F7C95C', '#E2574C', '#F7C95C', '#E2574C']) => {
  // Six rib ends bound five panels; panel i lies between edges i and i + 1.
  const edges = [-200, -120, -42, 42, 120, 200];
  const panel = (i: number) => {
    const [a, b] = [edges[i]!, edges[i + 1]!];
    // The rim rises towards the sides: 4 in the middle, 1.48 at 42 and -8 at 200, where the
    // shading drawn later also ends.
    const foot = (e: number) => 4 - Math.abs(e) * 0.06;
    // Neighbours run along the same rib curve, one down and the other up, so they meet without a
    // gap. The hem's control point lies 28 above the rim, and a quadratic curve goes half way to
    // it: the middle panel's hem runs from 1.48 up to about -11 and back.
    return path(`M0 -132Q${a * 0.9} -128 ${a} ${foot(a)}Q${(a + b) / 2} ${foot((a + b) / 2) - 28} ${b} ${foot(b)}Q${b * 0.9} -128 0 -132Z`, open[i]!);
  };
  // The pole comes first so that the panels hide its upper end. The shade and the shine come after
  // the panels, or they would be covered.
  return at(x, y, line('M0 -120V196Q0 226 -24 226T-48 204', '#8F6640', 11) + [0, 4, 1, 3, 2].map(panel).join('') + path('M0 -132Q180 -128 200 -8Q178 -30 150 -22Q120 -108 0 -132Z', '#2E2A3B', 'opacity=".1"') + line('M0 -132V-152', '#8F6640', 9) + line('M-120 -70Q-90 -104 -50 -116', '#fff', 7, 'opacity=".45"'), scale, turn);
};

/**
 * Each pair is the upper end of a drop, which falls 26 and drifts 7 to the left.
 */
const rain = (rows: readonly (readonly [number, number])[], colour = '#fff') => each(rows, ([x, y]) => line(`M${x} ${y}l-7 26`, colour, 5, 'opacity=".7"'));
/**
 * Here y is the level of the water: the three jets start at or just above it, and the pale ring
 * lies 2 below.
 */
const splash = (x: number, y: number) => line(`M${x - 14} ${y}q-2 -12 -10 -14M${x + 14} ${y}q2 -12 10 -14M${x} ${y - 2}v-14`, '#fff', 4) + oval(x, y + 2, 26, 5, '#fff', 'opacity=".5"');

/**
 * Strand ends and thickness are all parts of r, so a ball keeps its look at any size; r = 30 gives
 * a thread of 4.2. The ends lie at most about 0.9 r from the middle, which leaves room for half
 * the thread inside the edge.
 */
const ball = (x: number, y: number, r: number, colour: string, thread: string) => dot(x, y, r, colour) + line(`M${x - r * 0.8} ${y - r * 0.3}Q${x} ${y - r * 0.9} ${x + r * 0.8} ${y - r * 0.1}M${x - r * 0.8} ${y + r * 0.3}Q${x} ${y - r * 0.4} ${x + r * 0.7} ${y + r * 0.5}M${x - r * 0.4} ${y + r * 0.7}Q${x} ${y} ${x + r * 0.4} ${y + r * 0.8}`, thread, r * 0.14);
/**
 * (0, 0) is the neck, with the bowl above and the handle 58 down. The turn comes before the scale
 * here, the other way round from samosa and umbrella.
 */
const spoon = (x: number, y: number, turn: number, scale = 1) => at(x, y, line('M0 0V58', '#AEB4C6', 7) + oval(0, -14, 14, 19, '#C9CEDB') + oval(-2, -16, 9, 13, '#E9EBF1'), scale, turn);

/** A veranda with a counter out of boxes, and everything that is for sale. */
const awning = (x: number, y: number, across: number, drop: number) => {
  // Whole stripes of 62 decide the real width, not across: 700 gives 11 stripes and 682, while 300
  // gives 5 stripes and 310. The rail is measured from the stripes for the same reason.
  const stripes = Math.round(across / 62);
  // Each stripe falls straight for drop and ends in half an ellipse 26 deep, so a drop of 46 hangs
  // 72 down. The rail comes last and covers the upper edges.
  return Array.from({ length: stripes }, (_, i) => path(`M${x + i * 62} ${y}h62v${drop}a31 26 0 0 1 -62 0Z`, i % 2 ? cream[0] : '#E2574C')).join('') + box(x - 8, y - 10, stripes * 62 + 16, 20, 6, '#B93A3B');
};

/**
 * y is the top of the boxes; the board above reaches from y - 22 to y + 8. The pennants start at y
 * + 6, inside the board, so no gap shows. Rounding their number down keeps them from running past
 * the end: 480 gives 10, ending at x + 430.
 */
const counter = (x: number, y: number, across: number) =>
  box(x, y, across, 250, 6, '#D7A66C') + box(x + across * 0.46, y, 8, 250, 0, '#B9844B') + box(x + across * 0.46 + 8, y, across * 0.54 - 8, 250, 6, '#CB9859') + path(`M${x + 40} ${y + 96}h80v16h-80ZM${x + across - 130} ${y + 150}h70v14h-70Z`, '#B9844B', 'opacity=".7"') +
  box(x - 24, y - 22, across + 48, 30, 8, teal[2]) + box(x - 24, y - 22, across + 48, 13, 6, teal[1]) + Array.from({ length: Math.floor(across / 44) }, (_, i) => path(`M${x - 10 + i * 44} ${y + 6}h44l-22 26Z`, i % 2 ? honey[1] : rose[1])).join('');

/**
 * The wall's colour is the parameter; the places are fixed for a shop that starts at x 500. The
 * shelf's top is y 176, and the wares are placed by it: the jar ends at 116 + 60 = 176, and the
 * two lower balls reach 178 and 177. The spoons are drawn before the jar so that it hides their
 * handles, and one shared shift moves them all 176 to the right.
 */
const shop = (mood: string) =>
  box(500, -90, 720, 780, 0, mood) + each([[560], [680], [800], [920], [1040], [1160]], ([x]) => box(x, -90, 6, 780, 0, '#2E2A3B', 'opacity=".05"')) +
  box(640, 176, 500, 16, 5, earth[2]) + box(640, 188, 500, 7, 3, earth[3]) +
  ball(690, 148, 30, '#E58AA6', '#C65B74') + ball(752, 152, 25, '#7DB9DC', '#4A8FC2') + ball(716, 112, 23, '#8FC56B', '#5B9A4B') +
  at(176, 0, spoon(822, 92, -14) + spoon(836, 86, 4) + spoon(850, 94, 20) + box(806, 116, 56, 60, 8, '#B9D7DC') + box(806, 134, 56, 10, 0, '#fff', 'opacity=".5"')) +
  at(1086, 116, path('M0 -64L52 -4L0 58Z', violet[1]) + path('M0 -64L14 -48L6 -30L16 -12L4 6L14 24L0 58Z', violet[2]) + line('M0 -2H50', cream[0], 4) + line('M2 58Q-16 84 6 104T-4 140', violet[2], 4));

/**
 * Sky, hills and grass stretch with across, but clouds, bushes and puddle have fixed places and
 * stay there at another width. The hills run past both edges so that their rounded corners stay
 * out of sight.
 */
const rainy = (across: number) =>
  box(0, -90, across, 780, 0, '#A9C7D6') + path(`M0 -90H${across}V150Q300 200 0 130Z`, '#93B4C7') + cloud(90, 40, 1.9, '#C4D7E1') + cloud(390, 20, 1.7, '#C4D7E1') +
  path(around([-40, 330, 0.3], [120, 290], [330, 320], [across + 20, 300, 0.3], [across + 20, 700, 0.3], [-40, 700, 0.3]), '#86AF8C') + each([[60, 300, 44], [120, 284, 54], [190, 304, 40]], ([x, y, r]) => dot(x, y, r, '#6F9C7B')) +
  path(`M-40 400Q200 372 ${across} 396V700H-40Z`, '#9CC07E') + oval(170, 452, 150, 26, '#8DB9CC') + oval(150, 448, 90, 12, '#B4D3DF');

/**
 * The yard is 520 wide and the shop starts at 500, so the shop has to come second to cover the
 * overlap. The counter is drawn after the shopkeeper and hides her below the hip, which is why her
 * pose has no legs. The things for sale follow it: the ball's lower edge is 360 + 26 = 386,
 * exactly the board's top at 408 - 22.
 */
const oneUmbrella =
  rainy(520) + rain([[40, 20], [110, 90], [190, 10], [250, 130], [330, 60], [410, 20], [470, 120], [60, 190], [150, 230], [380, 200], [300, 260], [30, 330], [220, 350], [440, 300], [90, 420], [350, 390]]) + splash(90, 452) + splash(230, 446) +
  shop('#F3D3B4') + box(-20, 500, 1240, 200, 0, '#D9A98A') + box(-20, 500, 1240, 14, 0, '#C48F70') + each([[60], [260], [460], [660], [860], [1060]], ([x]) => path(`M${x} 514L${x - 40} 700h8L${x + 8} 514Z`, '#C99A7A')) +
  box(486, -90, 26, 600, 4, '#B9714F') + box(486, -90, 10, 600, 4, '#D08B66') + awning(506, -6, 700, 46) +
  at(880, 560, figure(lumi, { head: [-20, -296], neck: [-8, -240], hip: [10, -140], look: [-0.9, 0.3], tilt: -8, eyes: 'wide', brows: 'up', mouth: 'oh', arms: [{ elbow: [78, -190], hand: [60, -136] }, { elbow: [-84, -190], hand: [-70, -134], holds: 'open', turn: 160 }] }), 1.26) +
  counter(660, 408, 480) + ball(1080, 360, 26, '#F7C95C', '#D9973F') + spoon(1010, 376, 84) +
  // The customer drips.
  oval(430, 566, 130, 20, '#B5D3DF', 'opacity=".9"') +
  at(420, 566, duck({ quack: 0.35, nod: -4, look: [0.8, -0.2], wings: [[96, -130], [86, -112]], held: samosa(84, -148, 0.92, 6) }), 1.34) +
  each([[330, 420], [346, 510], [486, 520], [392, 250], [470, 240], [352, 330]], ([x, y]) => path(`M${x} ${y}q8 14 0 19t-8 -5q0 -5 8 -14Z`, '#7DB9DC'));

/**
 * The second tone also draws the collar, so the pair has to run from light to dark for the collar
 * to show.
 */
const shirtInWind = (x: number, y: number, scale: number, turn: number, tones: readonly [string, string]) =>
  at(x, y, lit(around([-30, -44], [-12, -36], [10, -44], [34, -50], [78, -34, 0.4], [70, -10, 0.4], [42, -18], [50, 20], [40, 54, 0.4], [-4, 44], [-44, 56, 0.4], [-36, 14], [-44, -12], [-70, 4, 0.4], [-82, -20, 0.4]), tones, 10, 6) + line('M-12 -36Q0 -26 10 -42', tones[1], 5), scale, turn);
const trousersInWind = (x: number, y: number, scale: number, turn: number, tones: readonly [string, string]) =>
  at(x, y, lit(around([-30, -52, 0.3], [30, -56, 0.3], [38, -10], [62, 40], [54, 66, 0.4], [24, 60, 0.4], [4, -6, 0.5], [-16, 30], [-44, 58, 0.4], [-66, 40, 0.4], [-40, -4]), tones, 9, 5) + line('M-28 -46Q0 -42 30 -50', tones[1], 6), scale, turn);
/**
 * The line waves along for length, then curls up by curl and back to 0.42 of it: 170 and 40 end at
 * (180, -16.8). Each S mirrors the control point before it, which keeps the joins smooth.
 */
const gust = (x: number, y: number, length: number, curl: number) =>
  at(x, y, line(`M0 0C${length * 0.3} -20 ${length * 0.6} 20 ${length} 0S${length + 40} ${-curl} ${length + 6} ${-curl}S${length - 16} ${-curl * 0.4} ${length + 10} ${-curl * 0.42}`, '#fff', 7, 'opacity=".85"'));

/**
 * Umbrella, cords and duck share one group that is moved and shrunk to 0.86 as a whole. The cords
 * are placed by hand to run from the handle to the samosa, so moving one of the three means moving
 * the others. The duck's shadow stays outside: the group puts the duck's base near y 421 while the
 * shadow lies at 566, and that distance is what makes it fly.
 */
const tooBig =
  box(0, -90, 1200, 780, 0, '#9CC3D8') + path('M0 -90H1200V70Q800 170 420 90T0 130Z', '#86B2CA') + cloud(160, 60, 2, '#BDD6E3') + cloud(640, 10, 1.6, '#BDD6E3') + cloud(1060, 300, 1.5, '#BDD6E3') + cloud(420, 250, 0.9, '#CBE0EA') +
  path(around([-40, 430, 0.3], [200, 380], [560, 430], [900, 400], [1240, 440, 0.3], [1240, 700, 0.3], [-40, 700, 0.3]), '#8FB98C') + path('M-40 500Q400 440 1240 500V700H-40Z', '#9CC07E') +
  oval(420, 560, 280, 62, '#7BAA66') + oval(420, 554, 270, 56, '#7FB6CE') + oval(390, 544, 170, 26, '#A5CFDF') + each([[330, 560], [500, 566], [420, 536]], ([x, y]) => oval(x, y, 26, 8, '#6FA864')) +
  // Once around, twice around, and through the washing.
  line('M250 470C20 560 180 690 480 650C800 610 760 470 540 440C330 420 180 490 320 560C480 630 760 520 850 380', '#fff', 6, 'stroke-dasharray="3 20" opacity=".95"') +
  line('M1010 470V330M1170 490V340', earth[2], 10) + line('M1010 340Q1060 400 1110 330M1170 350Q1150 380 1140 420', cream[0], 5) +
  rain([[60, 180], [210, 150], [330, 30], [520, 160], [560, 330], [100, 330], [1120, 150], [980, 190], [1160, 30], [250, 290], [480, 380]]) +
  at(150, 600, shadow(0, 0, 50) + figure(lumi, { head: [14, -258], neck: [4, -206], hip: [-12, -110], look: [0.8, -0.9], tilt: 6, brows: 'worried', mouth: 'gasp', arms: [{ elbow: [64, -240], hand: [92, -300], holds: 'open' }, { elbow: [-58, -220], hand: [-40, -292], holds: 'open' }], legs: [{ knee: [34, -72], foot: [56, -18], turn: -14 }, { knee: [-30, -60], foot: [-74, -34], turn: 44 }] }), 0.9) +
  // Backwards, and not sorry at all.
  shirtInWind(486, 150, 0.9, -24, [rose[1], rose[2]]) + trousersInWind(372, 226, 0.78, 26, [violet[1], violet[2]]) + shirtInWind(610, 292, 0.66, 20, ['#fff', '#D9E1EC']) +
  shadow(800, 566, 84, 13) +
  at(
    130,
    -26,
  umbrella(860, 150, 1.34, 16) +
  line('M812 318Q780 350 770 400M826 322Q850 350 836 396', '#E9D3A8', 6) +
  at(800, 520, duck({ eyes: 'wide', brows: 'up', quack: 0.8, look: [0.2, 0.3], nod: -10, wings: [[100, -176], [-106, -190]], feet: [[44, -18], [8, -6]], held: samosa(30, -92, 0.72, 16) + line('M-48 -120Q-6 -100 44 -118', '#E9D3A8', 8) }), 1.02, -14),
    0.86,
  ) +
  gust(30, 240, 170, 40) + gust(560, 380, 90, 30) + gust(990, 250, 110, 36) + leaf(620, 450, 30, green[1], green[2], 60) + leaf(300, 130, 26, green[1], green[2], 110) + leaf(1120, 400, 28, green[1], green[2], 30);

/** A round leaf on a straw. */
const leafUmbrella = (x: number, y: number, scale: number, turn = 0) =>
  at(
    x,
    y,
    line('M0 0V-120', '#F6F0E2', 9) + line('M-3 -14l6 -8M-3 -38l6 -8M-3 -62l6 -8M-3 -86l6 -8', '#E58AA6', 5) +
      lit(around([-100, -96, 0.4], [-70, -146], [0, -170], [70, -146], [100, -96, 0.4], [66, -108], [34, -96], [0, -108], [-34, -96], [-66, -108]), ['#7DBB58', green[2]], 16, 3) +
      line('M0 -168V-112M0 -166Q-40 -150 -64 -112M0 -166Q40 -150 64 -112M0 -166Q-70 -156 -92 -104M0 -166Q70 -156 92 -104', '#B5DA92', 4) + line('M0 -168q2 -12 12 -16', green[3], 6),
    scale,
    turn,
  );

/**
 * Both characters are so large that their bases, at 872 and 940, lie far below the tabletop at
 * 470, which therefore has to be painted after them. The samosa's base comes to 424 + 26 * 2.9 =
 * 499, on the plate, and its peak to 279; the straw starts at 296, a little below the peak, so it
 * looks stuck in. The second arm is drawn alone at the very end, because it reaches over table and
 * leaf. Its scale has to stay the figure's 2.5, or the two arms would differ in thickness.
 */
const betterQuestion =
  box(0, -90, 1200, 780, 0, '#A9C7D6') + dot(600, 220, 420, '#B9D3DF') + dot(600, 220, 280, '#CBE0E8') + [[90, 60, 46], [300, 40, 30], [830, 70, 40], [1120, 110, 54], [470, 90, 24]].map(([x, y, r]) => dot(x!, y!, r!, '#fff', 'opacity=".25"')).join('') +
  rain([[40, 200], [140, 20], [330, 130], [420, 30], [520, 70], [760, 40], [860, 150], [1160, 240], [700, 150], [1060, 20]]) +
  at(1010, 872, figure(lumi, { head: [-18, -244], neck: [-4, -190], hip: [10, -90], look: [-0.9, 0.5], tilt: -7, brows: 'up', mouth: 'bite', arms: [{ elbow: [56, -110], hand: [20, -70] }] }), 2.5) +
  at(196, 940, duck({ quack: 0, brows: 'up', look: [0.9, 0.1], wings: [[60, -90], [-20, -80]] }), 2.7) +
  box(-20, 470, 1240, 230, 0, '#F7E6CF') + box(-20, 470, 1240, 16, 0, '#fff') + [0, 1, 2, 3].flatMap((row) => Array.from({ length: 11 }, (_, i) => dot(50 + i * 114 + (row % 2) * 57, 520 + row * 46, 13, row % 2 ? '#F2A7B5' : '#86CBBE', 'opacity=".75"'))).join('') +
  oval(600, 516, 236, 40, '#2E2A3B', 'opacity=".14"') + oval(600, 500, 226, 40, '#AEB4C6') + oval(600, 492, 226, 38, '#EDEFF4') + oval(600, 494, 176, 26, '#D6D9E3') +
  samosa(600, 424, 2.9) + leafUmbrella(604, 296, 1.12, 3) +
  // Not one drop gets through.
  each([[520, 96, -40], [604, 78, 0], [690, 100, 40]], ([x, y, turn]) => at(x, y, line('M-16 0q-6 -12 -16 -12M16 0q6 -12 16 -12M0 -4v-18', '#fff', 6), 1, turn)) +
  at(0, 0, arm(lumi, [880, 430], { elbow: [800, 420], hand: [676, 262], holds: 'pinch', turn: 176 }, 2.5));

/**
 * (0, 0) is the middle of the cone's rim. The scoop and its drips are painted over the cone, and
 * the loose drop starts 6 below the tip.
 */
const iceCream = (x: number, y: number, scale: number) =>
  at(x, y, path('M-18 0L0 56L18 0Z', '#D9973F') + line('M-12 8L8 34M12 8L-8 34M0 2L14 14M0 2L-14 14', '#B97D2C', 3) + dot(0, -12, 23, '#F6B6C6') + path(around([-24, -8], [-18, 12], [-10, 2], [-4, 26], [4, 4], [12, 14], [24, -8]), '#F6B6C6') + dot(-8, -18, 5, '#fff', 'opacity=".7"') + path('M-4 62q8 14 0 18t-8 -5q0 -5 8 -13Z', '#F6B6C6'), scale);

/**
 * The frog stands on y 0. The cone goes between the arm and the round hand, so the hand closes
 * over it. Both pupils are shifted by the same 5 and -6, so the eyes look one way.
 */
const hotFrog = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    path('M-34 0q-22 -4 -18 -40q4 -18 22 -20l20 40ZM34 0q22 -4 18 -40q-4 -18 -22 -20l-20 40Z', '#5B9A4B') + path(around([-34, -6], [-36, -60], [-22, -96], [22, -96], [36, -60], [34, -6], [0, 2]), '#7DBB58') + oval(0, -38, 24, 36, '#CDE7B0') +
      path(around([-52, -116], [-40, -146], [0, -152], [40, -146], [52, -116], [30, -92], [-30, -92]), '#8CC964') + dot(-30, -152, 20, '#8CC964') + dot(30, -152, 20, '#8CC964') + dot(-30, -153, 13, '#fff') + dot(30, -153, 13, '#fff') + dot(-25, -159, 7, '#2E2A3B') + dot(35, -159, 7, '#2E2A3B') + dot(-27, -162, 2.4, '#fff') + dot(33, -162, 2.4, '#fff') +
      line('M-26 -112q9 -8 17 0t17 0t17 0', '#3B6E3C', 4.5) + line('M-42 -176q10 -8 20 -4M24 -180q12 -2 18 8', '#3B6E3C', 4.5) + line('M-30 -76Q-62 -70 -58 -98', '#7DBB58', 15) + iceCream(-60, -124, 0.9) + dot(-58, -92, 9, '#8CC964') + line('M28 -70Q52 -50 30 -30', '#6AA84C', 14) +
      path('M52 -128q8 14 0 19t-8 -5q0 -5 8 -14Z', '#A5D8EA') + path('M66 -100q7 12 0 17t-7 -5q0 -4 7 -12Z', '#A5D8EA'),
    scale,
  );

/** Nine customers, each with a way of waiting. */
const queue = [
  { x: 300, size: 0.9, quack: 0.5, look: [0.4, 0] },
  { x: 390, size: 0.84, look: [0.6, 0.6], brows: 'up' },
  { x: 480, size: 0.94, eyes: 'shut' },
  { x: 568, size: 0.8, quack: 0.6, eyes: 'happy' },
  { x: 652, size: 0.9, look: [-0.9, 0], brows: 'up' },
  { x: 738, size: 0.5, quack: 0.3, eyes: 'wide', look: [0, -0.6] },
  { x: 800, size: 0.88, look: [0.5, 0.9], brows: 'worried' },
  { x: 888, size: 0.84, eyes: 'happy' },
  { x: 974, size: 0.92, nod: 8, look: [0.4, 0.3] },
] as const;

/**
 * Each duck is mirrored by a negative width, so its samosa, drawn at x 58, ends up on the side of
 * the stall; its look is mirrored with it. The pose is spread last, so an entry in the queue could
 * replace the shared wings or samosa. Size also shifts the ground line: 0.9 stands at 556, 0.5 at
 * 548, a little further back. The stall's counter again covers a figure without legs.
 */
const nextCustomers =
  box(0, -90, 1200, 780, 0, '#BFE3F2') + dot(1080, 70, 170, '#E6EFD9') + dot(1080, 70, 118, '#FFEDB5') + dot(1080, 70, 76, '#FFCB52') + each([[0], [36], [72], [108], [144], [180], [216], [252], [288], [324]], ([turn]) => at(1080, 70, line('M0 -94V-116', '#FFCB52', 10), 1, turn)) + cloud(420, 80, 1.1) + cloud(760, 50, 0.8, '#fff', 'opacity=".85"') +
  path(around([-40, 330, 0.3], [260, 290], [600, 330], [900, 300], [1240, 340, 0.3], [1240, 700, 0.3], [-40, 700, 0.3]), '#B9D98B') + path('M-40 420Q500 380 1240 420V700H-40Z', '#9CCB6E') + oval(760, 430, 230, 26, '#8CC3D8') + oval(740, 426, 150, 13, '#BFE0EA') + path('M-40 500Q500 480 1240 500V700H-40Z', '#EBD3A4') + path('M-40 590Q500 576 1240 590V700H-40Z', '#DDBF8A') +
  box(-20, -90, 250, 640, 0, '#F3D3B4') + box(222, -90, 22, 640, 4, '#B9714F') + box(222, -90, 8, 640, 4, '#D08B66') + awning(-64, -6, 300, 46) +
  at(112, 560, figure(lumi, { head: [6, -262], neck: [2, -210], hip: [0, -110], look: [0.9, -0.1], tilt: 5, brows: 'up', mouth: 'laugh', eyes: 'wide', arms: [{ elbow: [62, -170], hand: [50, -216], holds: 'rest', flip: true }, { elbow: [-62, -170], hand: [-46, -216], holds: 'rest' }] }), 1.12) +
  box(-30, 424, 250, 280, 6, '#D7A66C') + box(-30, 404, 274, 30, 8, teal[2]) + box(-30, 404, 274, 13, 6, teal[1]) + Array.from({ length: 6 }, (_, i) => path(`M${-26 + i * 44} 432h44l-22 26Z`, i % 2 ? honey[1] : rose[1])).join('') + at(40, 404, leafUmbrella(0, 0, 0.34, -6)) + at(178, 404, leafUmbrella(0, 0, 0.34, 8)) +
  queue.map(({ x, size, ...pose }) => at(x, 556 + (size - 0.9) * 20, shadow(4, 2, 54, 10) + duck({ wings: [[70, -118], [58, -104]], held: samosa(58, -132, 0.62, 4), ...pose }), [-size, size])).join('') +
  hotFrog(1108, 566, 1);

/**
 * The cover runs from y 0 to 800, whereas the scenes' backgrounds run from -90 to 690, so places
 * can't be copied between them unchanged. Samosa and leaf are both given in the duck's units and
 * grow with it; the straw starts 9 below the samosa's peak. Two big drops come last, in front of
 * everything.
 */
const cover =
  box(0, 0, 1200, 800, 0, '#8FBFD6') + dot(600, 400, 480, '#A3CCDF') + dot(600, 400, 350, '#B9DAE8') + cloud(190, 90, 2.1, '#D5E7F0') + cloud(1010, 70, 2, '#D5E7F0') + cloud(600, 20, 1.8, '#D5E7F0') +
  rain([[60, 230], [150, 380], [240, 220], [330, 330], [90, 540], [220, 600], [400, 200], [560, 150], [700, 190], [1130, 260], [1050, 400], [1150, 520], [960, 180], [1090, 640], [320, 500]], '#fff') +
  path('M0 690Q600 640 1200 690V800H0Z', '#7FB36A') + oval(760, 742, 330, 36, '#9CCBDD') + oval(780, 736, 210, 18, '#C4E2EC') + splash(700, 736) + splash(960, 744) +
  at(400, 872, duck({ eyes: 'happy', quack: 0.7, nod: -6, wings: [[140, -132], [130, -112]], held: samosa(142, -146, 0.98, 4) + leafUmbrella(144, -186, 0.62, 6) }), 2.8) +
  each([[250, 340], [300, 160]], ([x, y]) => path(`M${x} ${y}q14 24 0 32t-14 -8q0 -8 14 -24Z`, '#fff', 'opacity=".8"'));

/**
 * The scenes are finished strings, built once when the module loads. A helper or list therefore
 * has to stand above the first scene that uses it: moving queue below nextCustomers would throw on
 * import.
 */
export const ducks: StoryArt = { scenes: [oneUmbrella, tooBig, betterQuestion, nextCustomers], cover };
