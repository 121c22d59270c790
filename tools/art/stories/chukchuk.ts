/** A train with a first and a last, until a cow turns it around. */
import { skins } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { darkHair, greyHair } from '../people';
import { at, cloud, each, inside, leaf, shadow } from '../shapes';
import { eye, face, mouths, type Mood } from './face';
import { figure, type Person } from './figure';
import { around, lit, ribbon, through } from './pen';
import type { StoryArt } from './storyArt';

/**
 * The order carries the meaning, since all three are plain strings and a swap would still compile.
 * A coach takes light for its roof, stripe and window frames, middle for its walls and for the
 * roof's second tone, and deep for the shade on the walls.
 */
type Tones = readonly [light: string, middle: string, deep: string];
/**
 * Munnu's roof pairs the light tone with a hex of its own instead of the middle one, so a new blue
 * has to be changed there as well.
 */
const blue: Tones = ['#8CCBF7', '#4B9FE3', '#2F7BC2'];
/**
 * Also used for the engine seen from the front in the second scene, so both views stay the same
 * red. The darker half of that round front has its own hex.
 */
const red: Tones = ['#F58D79', '#E2564B', '#B83C40'];
const plumTones: Tones = ['#C9A9E4', '#9C72C4', '#7A52A3'];
/**
 * In the second scene this coach is drawn by hand as a plain block behind the engine's front,
 * because coach() draws a side view.
 */
const orange: Tones = ['#FFD08A', '#F5A545', '#D9822B'];
const mint: Tones = ['#A6E0C8', '#5FBF9D', '#3D9A7B'];

/**
 * The centre sits at -r, so a wheel of whatever radius touches y 0, and the engine's 46 and 38
 * share one rail. The discs go from large to small: with r 50 they are 50, 36 and 26, which leaves
 * a gold rim 10 wide. The crossed spokes reach 0.5r, just inside the inner dark disc.
 */
const wheel = (x: number, r: number) => dot(x, -r, r, '#4A4560') + dot(x, -r, r * 0.72, '#F2C65E') + dot(x, -r, r * 0.52, '#4A4560') + line(`M${x - r * 0.5} ${-r}h${r}M${x} ${-r * 1.5}v${r}`, '#F2C65E', r * 0.14) + dot(x, -r, r * 0.2, '#F2C65E');

/** Two round windows to look out of, and a mouth below. */
const features = (x: number, y: number, scale: number, { look = [0, 0], eyes = 'open', brows = 'calm', mouth = 'smile' }: Mood, frame: string) => {
  // The side is -1 or 1 and sets the centre at -38 or 38. Happy and shut are single curves; every
  // other value gets a pupil, so 'wide' looks the same as 'open'. A look of 1 along one axis moves
  // the pupil 12, and its edge then reaches 24 sideways, still within the white of 28. A half-shut
  // eye is first drawn open, then covered down to y -4 by a lid in the frame colour, cut to radius
  // 29 so that no white shows around it.
  const window = (side: number) =>
    dot(side * 38, 0, 34, frame) + dot(side * 38, 0, 28, '#fff') +
    (eyes === 'happy' ? line(`M${side * 38 - 13} 6q13 -20 26 0`, '#2E2A3B', 7) : eyes === 'shut' ? line(`M${side * 38 - 13} -2q13 14 26 0`, '#2E2A3B', 7) : oval(side * 38 + look[0] * 12, look[1] * 12, 12, 14.5, '#2E2A3B') + dot(side * 38 + look[0] * 12 - 4, look[1] * 12 - 6, 4.4, '#fff')) +
    (eyes === 'half' ? inside(`<circle cx="${side * 38}" cy="0" r="29"/>`, box(side * 38 - 32, -34, 64, 30, 0, frame)) : '');
  // Each entry holds both brows in one path, left then right. Worried lifts the inner ends (the
  // left brow climbs from -38 to -54) and cross lowers them (-52 to -38). Calm is an empty string,
  // which is falsy, so the return below draws no line for it.
  const raised = { calm: '', up: 'M-58 -46q16 -14 34 -6M24 -52q18 -8 34 6', worried: 'M-62 -38q18 -2 32 -16M30 -54q14 14 32 16', cross: 'M-62 -52q18 2 34 14M28 -38q16 -12 34 -14' }[brows];
  return at(x, y, window(-1) + window(1) + (raised ? line(raised, frame, 8) : '') + oval(-66, 38, 15, 10, '#F08A9A', 'opacity=".7"') + oval(66, 38, 15, 10, '#F08A9A', 'opacity=".7"') + at(0, 24, mouths[mouth](frame), 1.7), scale);
};

/** The last and smallest of all: 320 long, his wheels on y 0. */
const munnu = (mood: Mood, flag = '') =>
  line('M-178 -52H-150M150 -52H178', '#4A4560', 13) + flag +
  lit(around([-156, -40, 0.3], [-160, -130], [-150, -206, 0.6], [0, -216], [150, -206, 0.6], [160, -130], [156, -40, 0.3]), [blue[1], blue[2]], 16, 6, box(-170, -76, 340, 15, 0, '#FFE08A')) +
  lit(around([-172, -200, 0.4], [-150, -238], [0, -250], [150, -238], [172, -200, 0.4]), [blue[0], '#6BB3EC'], 20, 4) + box(-160, -46, 320, 18, 8, '#4A4560') +
  wheel(-92, 34) + wheel(92, 34) + features(0, -142, 0.98, mood, '#24609C');

/** Any other coach, 384 long with its couplings. Behind the engine come orange, mint and plum, then Munnu; who sits in the windows is up to the scene. */
const coach = (tones: Tones, inWindows: (index: number) => string = () => '') => {
  // The height is that of the walls; the roof rises another 36, to -316. The count also decides
  // how often inWindows is called, here with 0, 1 and 2.
  const [long, high, count] = [340, 280, 3];
  // The origin is the middle of the coach at rail height, so both ends can be written as plus and
  // minus 170. The coupling bar adds 22 at each end, which makes the 384. The wheels land on -114,
  // -50, 50 and 114; each pair is 64 apart with a radius of 31, so the two rims clear each other
  // by 2.
  const half = long / 2;
  // A margin of 25 stays free at each end, and the remaining 290 is shared out at about 96.7 per
  // window.
  const step = (long - 50) / count;
  return (
    line(`M${-half - 22} -54H${half + 22}`, '#4A4560', 13) +
    lit(around([-half, -40, 0.2], [-half - 2, -high / 2], [-half, -high, 0.2], [half, -high, 0.2], [half + 2, -high / 2], [half, -40, 0.2]), [tones[1], tones[2]], 18, 0, box(-half - 10, -96, long + 20, 14, 0, tones[0])) +
    lit(around([-half - 16, -high + 8, 0.3], [-half + 10, -high - 26], [0, -high - 36], [half - 10, -high - 26], [half + 16, -high + 8, 0.3]), [tones[0], tones[1]], 20, 3) + box(-half - 6, -48, long + 12, 18, 8, '#4A4560') +
    Array.from({ length: count }, (_, i) => {
      // The added half puts each window in the middle of its share: about -96.7, 0 and 96.7.
      const x = -half + 25 + step * (i + 0.5);
      // About 72.7. The frame adds 7 on each side, so 10 of wall remains between neighbouring
      // frames.
      const wide = step - 24;
      // This gives 120, from -243 to -123, with the frame ending at -116, clear of the stripe that
      // starts at -96. What inWindows returns is drawn with (0, 0) at the middle of the sill and
      // upwards as negative y, and it is cut to the pane, so shoulders may run over the edges.
      const tall = high - 160;
      return box(x - wide / 2 - 7, -high + 30, wide + 14, tall + 14, 14, tones[0]) + at(x, -high + 37 + tall, inside(`<rect x="${-wide / 2}" y="${-tall}" width="${wide}" height="${tall}" rx="9"/>`, box(-wide / 2, -tall, wide, tall, 0, '#FFF0CC') + inWindows(i)));
    }).join('') +
    [-half + 56, -half + 120, half - 120, half - 56].map((x) => wheel(x, 31)).join('')
  );
};

/** Looks to the right; 430 long. */
const engine = (mood: Mood) =>
  line('M-230 -54H-200', '#4A4560', 13) +
  lit(around([90, -214, 0.2], [84, -300, 0.2], [150, -300, 0.2], [144, -214, 0.2]), ['#5E5878', '#4A4560'], 10, 0) + box(76, -316, 82, 24, 8, '#F2C65E') + dot(10, -226, 30, '#F2C65E') +
  lit(around([-60, -60, 0.2], [-60, -222, 0.3], [150, -222, 0.6], [196, -180], [196, -100], [160, -60, 0.4]), [red[1], red[2]], 12, 10, line('M-20 -240V-40M180 -240V-40', '#F2C65E', 9)) +
  lit(around([-206, -50, 0.2], [-206, -300, 0.2], [-56, -300, 0.2], [-56, -50, 0.2]), [red[1], red[2]], 14, 0) + lit(around([-226, -292, 0.3], [-200, -326], [-60, -326], [-36, -292, 0.3]), [red[0], red[1]], 14, 3) + box(-178, -270, 92, 84, 12, '#F2C65E') + box(-170, -262, 76, 68, 8, '#FFF0CC') +
  path('M160 -56L246 0H130Z', '#F2C65E') + path('M190 -38L246 0H180Z', '#D9A23C') + box(-214, -62, 400, 22, 8, '#4A4560') + wheel(-140, 46) + wheel(-20, 46) + wheel(92, 38) + line('M-140 -46H92', '#D4DAE8', 11) + features(70, -158, 0.82, mood, '#8E2F38');

/** Steam, puff by puff. */
const puffs = (rows: readonly (readonly [number, number, number])[], fill = '#FFFFFF') => each(rows, ([x, y, r]) => dot(x + r * 0.12, y + r * 0.16, r, '#D9E6EE') + dot(x, y, r * 0.96, fill));

/**
 * The same path is stroked twice, dashed and wide for the sleepers, then thin for the rail on top,
 * so a track can follow any curve. The butt caps keep the gaps open: round ones would add 1.1
 * gauges to each end of a dash and close the gap of 0.8. The path runs through the middle of the
 * metal, so it lies a little below the wheels, as with 759 under coaches at 752.
 */
const rails = (way: string, gauge: number) => path(way, 'none', `stroke="#B98A5E" stroke-linecap="butt" stroke-width="${gauge * 2.2}" stroke-dasharray="${gauge * 0.5} ${gauge * 0.8}"`) + path(way, 'none', `stroke="#7B7F96" stroke-width="${gauge * 0.36}"`);

/**
 * The points are the ridge from left to right. The two corners added here lie below and beside the
 * 1200 by 800 picture, so the fill reaches its edges. A ridge should itself start at -60 and end
 * at 1260, or a side of the hill comes into view.
 */
const hills = (points: readonly (readonly [number, number])[], fill: string) => path(around([-60, 860, 0.3], ...points, [1260, 860, 0.3]), fill);
/**
 * Half is half the width at the foot. With 230, 330, 250 and 190 the tip is at (230, 80) and the
 * foot runs from 40 to 420. The light triangle comes first, then the shaded right side, then the
 * snow, which starts 6 above the tip to cover the rounded stroke there.
 */
const peak = (x: number, foot: number, high: number, half: number, tones: readonly [string, string]) =>
  path(`M${x - half} ${foot}L${x} ${foot - high}L${x + half} ${foot}Z`, tones[0], `stroke="${tones[0]}" stroke-width="16" stroke-linejoin="round"`) + path(`M${x} ${foot - high}L${x + half} ${foot}H${x + half * 0.1}L${x - half * 0.08} ${foot - high * 0.5}Z`, tones[1]) +
  path(`M${x} ${foot - high - 6}L${x - half * 0.3} ${foot - high * 0.7}L${x - half * 0.1} ${foot - high * 0.76}L${x + half * 0.06} ${foot - high * 0.66}L${x + half * 0.3} ${foot - high * 0.72}Z`, '#FFFFFF');

/**
 * The dark crown lies 6 to the right and 6 lower than the light one, so it shows as a shaded rim.
 * The crown hangs down to -42 and hides the top of the trunk, while the trunk goes 2 below the
 * foot so that no gap opens on a slope.
 */
const tree = (x: number, foot: number, scale: number, tones: readonly [string, string] = ['#8CC56E', '#63A355']) => at(x, foot, box(-7, -50, 14, 52, 5, '#A97C52') + oval(6, -92, 46, 58, tones[1]) + oval(0, -98, 44, 56, tones[0]), scale);

/**
 * Three blades in one outline. Their base is at y 4, a little under the given point, so the tuft
 * sits in the grass.
 */
const tuft = (x: number, y: number, scale: number, fill = '#6FAE52') => at(x, y, path('M-34 4Q-36 -24 -48 -40Q-20 -30 -16 0Q-16 -40 -8 -62Q6 -34 4 0Q10 -30 30 -46Q24 -20 28 4Z', fill), scale);

/** Heads that look out at the other side: all he ever sees of them. */
const backs = (index: number) =>
  at(0, 0, [
    at(-18, 0, path('M-34 4Q-34 -34 0 -36Q34 -34 34 4Z', '#E2564B') + dot(0, -58, 31, '#3A2A32') + dot(0, -94, 15, '#3A2A32') + oval(0, -82, 13, 5, '#FBC95A')) + at(44, 0, path('M-24 4Q-24 -24 0 -26Q24 -24 24 4Z', '#5FBF9D') + dot(0, -42, 22, darkHair)),
    path('M-40 4Q-40 -36 0 -38Q40 -36 40 4Z', '#FFFDF6') + dot(0, -62, 33, skins[2]) + path('M-34 -60Q-34 -34 -22 -34H22Q34 -34 34 -60L28 -46H-28Z', greyHair),
    at(-20, 0, path('M-30 4Q-30 -30 0 -32Q30 -30 30 4Z', '#F5A545') + dot(0, -54, 28, '#3F77B5') + oval(0, -84, 11, 9, '#3F77B5')) + at(42, 0, path('M-24 4Q-24 -26 0 -28Q24 -26 24 4Z', '#F79AB5') + dot(0, -46, 24, darkHair) + line('M-16 -40Q-26 -20 -18 -6M16 -40Q26 -20 18 -6', darkHair, 10)),
  ][index % 3]!, 0.68);

/**
 * Painted from back to front, each piece covering those before it. The string is built while the
 * module loads, so the helpers it calls must be defined above it; const functions cannot be used
 * earlier. The engine has a negative x scale, which turns it to the left. In front, two coaches at
 * 1.16 need about 445 between their centres for the couplings to meet, hence 686 and 1130. The
 * mint coach shifts the window index by one, so it does not repeat its neighbour's passengers in
 * the same order.
 */
const alwaysLast =
  box(0, -20, 1200, 840, 0, '#CDEBF5') + dot(610, 130, 170, '#E4F4F6') + dot(610, 130, 110, '#FFF3CF') + dot(610, 130, 66, '#FFE08F') + cloud(1090, 70, 1.1) + cloud(500, 210, 0.7) +
  peak(230, 330, 250, 190, ['#A9B7DD', '#8D9CCB']) + peak(70, 340, 190, 160, ['#BCC8E6', '#A3B1D8']) + peak(420, 340, 150, 140, ['#BCC8E6', '#A3B1D8']) +
  hills([[-60, 350], [200, 310], [520, 350], [800, 300], [1260, 330]], '#C4E3A5') +
  // The river under the bridge.
  path(around([200, 360, 0.4], [330, 352, 0.4], [330, 460], [230, 560], [60, 620], [-60, 640, 0.3], [-60, 500, 0.3], [60, 480], [180, 430]), '#7CC8E3') + line('M250 420q16 8 32 0M150 510q18 8 36 0M40 560q20 8 40 0', '#BFE7F2', 6) +
  path('M110 344H480V372H110Z', '#C98D5E') + [150, 265, 380].map((x) => path(`M${x - 50} 420V392Q${x} 340 ${x + 50} 392V420H${x + 62}V370H${x - 62}V420Z`, '#B3744A')).join('') +
  // One train, around a bend that the picture has no room for.
  rails('M60 342H1260', 12) +
  at(870, 340, engine({ eyes: 'open', look: [0.6, -0.6], brows: 'up', mouth: 'laugh' }), [-0.5, 0.5]) + puffs([[816, 152, 20], [856, 120, 29], [922, 104, 36], [1000, 100, 28]]) +
  at(1084, 340, coach(orange, backs), 0.5) +
  hills([[-60, 640], [160, 600], [520, 560], [900, 480], [1260, 450]], '#A9D57F') + tree(560, 520, 0.8) + tree(480, 540, 0.6) +
  hills([[-60, 700], [500, 680], [1260, 700]], '#94C769') +
  rails('M-60 759H1260', 26) + at(686, 752, coach(plumTones, backs), 1.16) + at(1130, 752, coach(mint, (i) => backs(i + 1)), 1.16) +
  at(262, 752, munnu({ look: [1, -0.5], eyes: 'half', brows: 'worried', mouth: 'sad' }), 1.12) +
  tuft(40, 812, 1.3) + tuft(508, 816, 1.2) + tuft(1160, 812, 1.4);

/**
 * The const assertion keeps this a pair for lit, where a plain array would lose its length. The
 * darker tone also colours the tail.
 */
const coat = ['#FFF8EC', '#E6D6C8'] as const;
/**
 * Shared by the ears, the brow and the body. Some patches are drawn past the outline they are
 * handed over with, such as y -270 on a back that peaks near -250, so they rely on being cut at
 * its edge.
 */
const patch = '#C08254';

/**
 * The type is taken from the fourth parameter of face, so it follows that signature. The two
 * window helpers below wrap around with a fixed 4 and assert that the entry exists: a fifth person
 * would never appear, and with three the lookup would give undefined without a compile error.
 */
const onlookers: readonly Parameters<typeof face>[3][] = [
  { skin: skins[1], hair: 'plaits' },
  { skin: skins[4], hair: 'turban', colour: '#4A7FC0', adult: true, beard: '#3A2A32' },
  { skin: skins[2], hair: 'bun', colour: greyHair, adult: true, bindi: true },
  { skin: skins[3], hair: 'curls' },
];

/** She lies where she likes, 700 long, her head to the right; the ground is y 0. */
const cow = () => {
  // The body goes over the root of the tail and under the folded legs, the garland and the bell.
  // The head comes last, because it hangs in front of the chest.
  const body = around([-330, -30, 0.5], [-340, -140], [-250, -232], [-60, -250], [110, -226], [190, -130], [180, -20, 0.4], [0, -4]);
  // An open line that is stroked twice with the same dashes. A dash of 1 with round caps becomes a
  // bead, one every 26: at width 34 the orange ones overlap into a chain, at 20 the yellow ones
  // stay apart as flower centres. Both strokes need the same path and dashes, or the centres slip
  // off the flowers.
  const garland = through([30, -214], [60, -90], [150, -40], [238, -92]);
  // Drawn around its own origin, then placed, enlarged and tilted as one piece. Ears and horns
  // come before the skull, which covers their roots. The lower jaw is shifted 10 to the right and
  // partly hidden by the muzzle, and that sideways slip is what makes her chew.
  const head =
    // Ears, horns.
    lit(around([-70, -50], [-130, -76], [-178, -44], [-150, -8], [-90, -14]), [patch, '#9C6540'], 6, 6) + lit(around([70, -50], [130, -76], [178, -44], [150, -8], [90, -14]), [patch, '#9C6540'], 6, 6) + oval(-136, -38, 26, 12, '#F3B9A8') + oval(136, -38, 26, 12, '#F3B9A8') +
    path(ribbon([-40, -92, 16], [-72, -128, 13], [-62, -172, 6]), '#D9C2A4') + path(ribbon([40, -92, 16], [72, -128, 13], [62, -172, 6]), '#C4AA88') +
    lit(around([0, -112], [64, -100], [88, -40], [74, 30], [60, 90], [0, 112], [-60, 90], [-74, 30], [-88, -40], [-64, -100]), coat, 12, 8, path(around([20, -130], [110, -110], [110, -10], [60, -4], [30, -50]), patch)) +
    path(around([-30, -98], [0, -116], [30, -98], [14, -76], [-14, -76]), patch) +
    // She thinks about it, chewing.
    at(10, 0, lit(around([-66, 74], [0, 66], [66, 74], [60, 118], [0, 134], [-60, 118]), ['#EFAE9C', '#DB917F'], 8, 6)) +
    lit(around([-74, 60], [-40, 28], [40, 28], [74, 60], [60, 96], [0, 106], [-60, 96]), ['#F9CBBB', '#EFAE9C'], 8, 6) + oval(-28, 58, 9, 12, '#B9705F') + oval(28, 58, 9, 12, '#B9705F') + line('M-44 92Q0 110 52 90', '#A65F50', 6) +
    line('M50 96Q96 100 126 74M50 98Q90 120 132 112', '#7DB95C', 7) + leaf(124, 76, 30, '#8FC56B', '#5B9A4B', 50) +
    at(-40, -26, eye(0, 'half', [0, 0]), 2.2) + at(40, -26, eye(0, 'half', [0, 0]), 2.2) + line('M-62 -48q18 -10 36 -2M26 -50q18 -8 36 2', '#9C7A5C', 6) + dot(0, -54, 11, '#E2564B');
  return (
    path(ribbon([-320, -160, 12], [-400, -120, 9], [-390, -40, 7]), coat[1]) + path(around([-404, -50], [-376, -50], [-372, 0], [-392, 12], [-412, 0]), '#7A4E34') +
    lit(body, coat, 24, 16, path(around([-300, -260], [-180, -270], [-130, -190], [-190, -130], [-290, -150]), patch) + path(around([-60, -140], [20, -150], [60, -90], [10, -40], [-60, -60]), patch) + path(around([60, -260], [150, -250], [160, -190], [100, -180]), patch)) +
    lit(around([-300, -20], [-280, -76], [-190, -86], [-110, -50], [-90, -6, 0.4], [-290, 0, 0.4]), coat, 10, 8) + path('M-112 -40L-70 -30L-74 2H-120Z', '#6B4A3C') +
    lit(around([20, -50], [90, -70], [180, -44], [196, -2, 0.4], [40, 0, 0.4]), coat, 10, 8) + path('M176 -40L222 -28L218 2H172Z', '#6B4A3C') +
    path(garland, 'none', 'stroke="#E58A2B" stroke-width="34" stroke-linecap="round" stroke-dasharray="1 25"') + path(garland, 'none', 'stroke="#FFC44D" stroke-width="20" stroke-linecap="round" stroke-dasharray="1 25"') +
    at(146, -22, path('M-26 6Q-24 -34 0 -36T26 6Z', '#F2C65E') + path('M4 -36Q26 -30 26 6H8Z', '#D9A23C') + dot(0, 10, 8, '#8A5B35')) +
    at(140, -230, head, 1.06, 4)
  );
};

const egret = (x: number, y: number, scale: number) =>
  at(x, y, line('M-6 0V-30M8 0V-30', '#4A4560', 4) + path(around([-46, -44], [-20, -66], [18, -62], [26, -40], [4, -26], [-30, -28]), '#FFFFFF') + path(around([-46, -44], [-30, -28], [4, -26], [-10, -42]), '#DFE6EE') + path(ribbon([14, -52, 12], [34, -84, 8], [22, -110, 8], [30, -126, 9]), '#FFFFFF') + dot(32, -130, 13, '#FFFFFF') + path('M42 -136L74 -128L42 -124Z', '#F5A545') + dot(36, -133, 2.6, '#2E2A3B'), scale);

/**
 * The first call picks where a coach starts in the list; the function it returns is what coach()
 * calls for each window. Offset 0 shows people 0, 1 and 2, offset 1 shows 1, 2 and 3. They look
 * left and down, towards the front of the train.
 */
const wondering = (offset: number) => (i: number) => at(0, -50, face(0, 0, 0.8, onlookers[(i + offset) % 4]!, { look: [-0.8, 0.6], eyes: 'wide', brows: 'up', mouth: 'oh' }));

/**
 * The engine faces us here, so it is built from loose shapes and just borrows features() for its
 * face, with the look turned down to the cow. Depth comes from the sleepers, which grow from 320
 * to 660 wide and from 16 to 30 thick, each centred on x 600. The coaches on the bend are turned
 * -5, -4 and -3 degrees as the track flattens out. The cow is added after the engine, so she lies
 * in front of it.
 */
const standstill =
  box(0, -20, 1200, 840, 0, '#FBE3BE') + dot(600, 260, 460, '#FDEFD6') + dot(600, 260, 300, '#FFF8E8') + cloud(130, 120, 1, '#FFF8E8') + cloud(1090, 90, 1.2, '#FFF8E8') +
  hills([[-60, 380], [250, 330], [600, 380], [950, 320], [1260, 370]], '#D6E3A0') + tree(90, 360, 0.8, ['#B5CF82', '#98BB68']) + tree(1110, 346, 0.9, ['#B5CF82', '#98BB68']) +
  hills([[-60, 470], [400, 440], [800, 440], [1260, 470]], '#BBD582') +
  path('M520 420L130 860H1070L680 420Z', '#E8CFA4') + each([[160, 530, 16], [230, 610, 22], [330, 724, 30]], ([half, y, thick]) => box(600 - half, y, half * 2, thick, 6, '#B98A5E')) + line('M548 420L250 860M652 420L950 860', '#7B7F96', 15) +
  // Everybody wants to know why. The last one most of all.
  rails('M780 352Q1000 322 1260 316', 11) +
  at(852, 342, coach(mint, wondering(0)), 0.36, -5) + at(986, 331, coach(plumTones, wondering(1)), 0.36, -4) + at(1118, 322, munnu({ look: [-1, 0.6], eyes: 'open', brows: 'up', mouth: 'oh' }), 0.4, -3) +
  // Red means stop. She knows.
  box(152, 150, 14, 300, 6, '#7B7F96') + box(136, 130, 46, 100, 16, '#4A4560') + dot(159, 158, 15, '#F0604F') + dot(159, 202, 15, '#6B6680') + dot(154, 153, 5, '#FFC0B4') +
  lit(around([376, 440, 0.2], [370, 160, 0.3], [430, 104], [600, 88], [770, 104], [830, 160, 0.3], [824, 440, 0.2]), [orange[1], orange[2]], 20, 0) +
  lit(around([420, 470, 0.2], [420, 170, 0.3], [470, 122], [600, 108], [730, 122], [780, 170, 0.3], [780, 470, 0.2]), [red[1], red[2]], 24, 0) + box(450, 170, 90, 76, 12, '#FFF0CC') + box(660, 170, 90, 76, 12, '#FFF0CC') +
  lit(around([556, 180, 0.2], [548, 50, 0.2], [652, 50, 0.2], [644, 180, 0.2]), ['#5E5878', '#4A4560'], 16, 0) + box(534, 34, 132, 30, 10, '#F2C65E') + puffs([[600, -4, 44], [680, -20, 56], [520, -24, 40]]) +
  dot(600, 310, 170, red[2]) + dot(596, 306, 162, '#F2C65E') + dot(600, 310, 146, red[1]) + path('M600 164A146 146 0 0 1 600 456Q690 310 600 164Z', '#CC4740') + features(600, 284, 1.35, { look: [0.1, 1], eyes: 'open', brows: 'worried', mouth: 'wobble' }, '#8E2F38') +
  box(410, 470, 380, 40, 10, '#4A4560') + dot(450, 488, 30, '#D4DAE8') + dot(750, 488, 30, '#D4DAE8') + dot(450, 488, 17, '#9AA2B6') + dot(750, 488, 17, '#9AA2B6') +
  puffs([[250, 560, 40], [190, 580, 30], [310, 580, 30], [960, 560, 42], [1030, 580, 30], [900, 584, 28]]) +
  shadow(590, 770, 420, 26) + at(590, 768, cow(), 1.16) + egret(400, 500, 0.9) + tuft(70, 800, 1.6, '#8DB95E') + tuft(1130, 790, 1.8, '#8DB95E') + tuft(1040, 700, 1, '#A0C56D');

/** His tail open, 380 across; he stands on (0, 0) and looks to the left. */
const peacock = (x: number, y: number, scale: number) => {
  // Drawn pointing straight up from its root, then turned about that root, so all the feathers
  // spread from one point at (0, -70). A long of 178 puts the tip 214 away. The seven long ones go
  // first, about 29 degrees apart; the six short ones are painted over them at the angles in
  // between.
  const plume = (turn: number, long: number) =>
    at(0, -70, line(`M0 0V${-long + 20}`, '#5FA55A', 7) + path(`M0 ${-long - 36}C34 ${-long - 30} 32 ${-long + 26} 0 ${-long + 44}C-32 ${-long + 26} -34 ${-long - 30} 0 ${-long - 36}Z`, '#6FBF6B') + oval(0, -long - 2, 18, 25, '#F2C65E') + oval(0, -long, 12, 17, '#3FB4B0') + oval(0, -long + 4, 7, 9, '#2B5FA8'), 1, turn);
  return at(
    x,
    y,
    path('M0 -70L-196 -120A210 210 0 0 1 196 -120Z', '#3F9A72') + [-86, -57, -29, 0, 29, 57, 86].map((turn) => plume(turn, 178)).join('') + [-72, -43, -14, 14, 43, 72].map((turn) => plume(turn, 120)).join('') +
      line('M-10 -20V0M14 -20V0M-10 0h-14M14 0h-14', '#C98D5E', 6) + lit(around([-34, -60], [-24, -108], [6, -112], [40, -74], [34, -26], [-4, -14], [-30, -30]), ['#3F8FD0', '#2B6CB0'], 8, 6) + path(ribbon([-6, -90, 24], [-24, -140, 15], [-22, -176, 14]), '#3F8FD0') +
      dot(-26, -186, 23, '#3F8FD0') + path('M-46 -190L-74 -180L-45 -176Z', '#F2C65E') + at(-32, -190, eye(0, 'wide', [-0.6, -0.5]), 0.95) + line('M-20 -208L-26 -236M-14 -208L-8 -238M-8 -204L10 -230', '#2B6CB0', 4) + dot(-26, -238, 6, '#3FB4B0') + dot(-8, -240, 6, '#3FB4B0') + dot(11, -232, 6, '#3FB4B0'),
    scale,
  );
};

/**
 * The two rings are written as raw circles because they need a stroke without a fill, so the sky
 * shows through. The cabins are moved to the rim but not turned, so they hang upright all the way
 * round.
 */
const bigWheel = (x: number, y: number, r: number) => {
  // Eight points on the rim, 45 degrees apart; the extra 0.2 radians keeps the spokes off the
  // exact vertical and horizontal. Spokes and cabins both read this list, so they stay joined.
  // With a repeat of four colours, cabins opposite each other match.
  const spokes = Array.from({ length: 8 }, (_, i) => [x + r * Math.cos((i / 8) * 6.283 + 0.2), y + r * Math.sin((i / 8) * 6.283 + 0.2)] as const);
  return (
    line(`M${x} ${y}L${x - r * 0.6} ${y + r * 1.6}M${x} ${y}L${x + r * 0.6} ${y + r * 1.6}`, '#C98D5E', 14) + `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="#E2564B" stroke-width="10"/><circle cx="${x}" cy="${y}" r="${r * 0.62}" fill="none" stroke="#F2C65E" stroke-width="6"/>` +
    spokes.map(([sx, sy]) => line(`M${x} ${y}L${sx.toFixed(0)} ${sy.toFixed(0)}`, '#E2564B', 5)).join('') + dot(x, y, 20, '#F2C65E') +
    spokes.map(([sx, sy], i) => at(sx, sy, path('M-24 6H24L18 34H-18Z', [blue[1], orange[1], mint[1], plumTones[1]][i % 4]!) + path('M-28 -18Q0 -44 28 -18Z', '#FFF6E6') + line('M-20 -16V8M20 -16V8', '#C98D5E', 4))).join('')
  );
};
/**
 * The wall is 160 wide in five stripes of 32, three coloured over a white ground. The roof juts
 * out 14 on both sides, and the flagpole makes it 190 high before scaling.
 */
const tent = (x: number, foot: number, scale: number, colour: string) =>
  at(x, foot, path('M-80 0V-70H80V0Z', '#FFF6E6') + path('M-80 0V-70H-48V0ZM-16 0V-70H16V0ZM48 0V-70H80V0Z', colour) + path('M-94 -66Q-30 -96 0 -160Q30 -96 94 -66Z', colour) + path('M-30 -68Q-12 -100 0 -160Q12 -100 30 -68Z', '#FFF6E6') + line('M0 -160V-190', '#C98D5E', 5) + path('M2 -190L34 -180L2 -168Z', '#F2C65E'), scale);
/**
 * The point given is the knot, not the middle: the balloon sits above it and the string starts
 * there. The way is appended straight after the move, so it should use relative commands; 'q-10 40
 * 6 70' ends 6 to the right and 70 down.
 */
const balloon = (x: number, y: number, colour: string, way: string) => line(`M${x} ${y}${way}`, '#A98C74', 3) + oval(x, y - 30, 24, 30, colour) + oval(x - 8, y - 40, 6, 9, '#fff', 'opacity=".5"') + path(`M${x - 6} ${y + 4}L${x} ${y - 4}L${x + 6} ${y + 4}Z`, colour);

/**
 * Drawn from the neck at y 0 to the hem at 112, widening from 28 to 80. It takes a pair, so the
 * three-part Tones do not fit here.
 */
const shirtOf = (tones: readonly [string, string]) => lit(around([-14, -4, 0.3], [14, -4, 0.3], [35, 7], [38, 52], [40, 112, 0.2], [-40, 112, 0.2], [-38, 52], [-35, 7]), tones, 12, 0) + line('M-13 0Q0 12 13 0', '#FFF6E6', 6);
/**
 * The sleeve repeats the light tone of the shirt, so the two have to change together. The pose is
 * not part of this; it is given where the figure is drawn.
 */
const runner: Person = { skin: skins[3], hair: 'curls', clothes: shirtOf(['#F79AB5', '#DE7698']), sleeve: '#F79AB5', sleeveLength: 0.4, trousers: '#4B7FC0', trouserLength: 0.6, shoes: 'sneakers', shoeColour: '#FFC44D' };

/** Faces at last: every window looks where Munnu looks. */
const waving = (offset: number) => (i: number) => at(0, -54, face(0, 0, 0.98, onlookers[(i + offset) % 4]!, { look: [0.8, 0], eyes: 'happy', mouth: 'laugh' }));

/**
 * The order is turned around: the engine, mirrored, is far off on the left, and scales grow from
 * 0.37 to 1.16 towards Munnu, with turns from -13 to 9 that follow the track over the hill. His
 * flagpole starts at -230, behind a roof that reaches -250, so its foot is hidden. The pinwheel is
 * placed in scene coordinates: its stick ends at (252, 570), near the runner's raised hand at
 * about (251, 563), so moving the runner means moving it too.
 */
const firstAtLast =
  box(0, -20, 1200, 840, 0, '#FFD9B5') + dot(980, 300, 560, '#FFE4C6') + dot(980, 300, 400, '#FFF0D8') + cloud(150, 110, 1.1, '#FFF3E2') + cloud(450, 180, 0.8, '#FFF3E2') +
  bigWheel(1030, 236, 168) + hills([[-60, 540], [200, 470], [560, 420], [900, 450], [1260, 560]], '#D9E39A') + tent(1150, 560, 0.9, '#E2564B') +
  balloon(730, 120, '#F79AB5', 'q-10 40 6 70') + balloon(800, 70, '#4B9FE3', 'q10 40 -4 74') + balloon(600, 70, '#F2C65E', 'q-12 40 4 70') +
  // Over the hill, the wrong way round.
  hills([[-60, 590], [75, 546], [235, 510], [400, 488], [560, 480], [820, 500], [1000, 540], [1260, 630]], '#A9D069') + rails('M-40 566Q560 366 1240 606', 13) +
  at(26, 544, cow(), 0.12, -14) +
  at(148, 518, engine({ look: [1, -0.2], eyes: 'open', brows: 'up', mouth: 'laugh' }), [-0.37, 0.37], -13) + puffs([[104, 362, 18], [74, 328, 25], [32, 300, 32]]) +
  at(282, 488, coach(orange, waving(0)), 0.44, -8) + at(448, 472, coach(mint, waving(1)), 0.5, -3) + at(610, 470, coach(plumTones, waving(2)), 0.54, 1) +
  at(858, 500, munnu({ look: [0.9, 0.6], eyes: 'open', brows: 'up', mouth: 'laugh' }, line('M-150 -230V-330', '#C98D5E', 8) + path('M-154 -330Q-210 -350 -260 -322Q-220 -304 -262 -276Q-200 -292 -154 -270Z', '#F2C65E')), 1.16, 9) +
  hills([[-60, 700], [300, 680], [760, 700], [1260, 690]], '#93C25A') +
  peacock(1040, 778, 1.02) +
  shadow(330, 782, 90, 11) +
  at(330, 776, figure(runner, { head: [34, -266], neck: [20, -214], hip: [-12, -118], look: [0.8, -0.6], tilt: 6, mouth: 'laugh', brows: 'up', arms: [{ elbow: [84, -196], hand: [118, -262], holds: 'open' }, { elbow: [-62, -170], hand: [-86, -232], holds: 'grip' }], legs: [{ knee: [58, -80], foot: [40, -14], turn: 16 }, { knee: [-60, -66], foot: [-118, -58], turn: 70 }] }), 0.92) + at(236, 518, line('M0 0L16 52', '#C98D5E', 6) + [0, 90, 180, 270].map((turn, i) => at(0, 0, path('M0 0L0 -40L30 -28Z', [red[1], '#F2C65E', blue[1], mint[1]][i]!), 1, turn)).join('') + dot(0, 0, 6, '#FFF6E6')) +
  tuft(70, 800, 1.4) + tuft(600, 790, 1.2) + tuft(760, 800, 0.9);

/**
 * The background fills exactly 1200 by 800, while the scenes run 20 over at top and bottom. The
 * orange coach gets no window function, so its panes stay empty. The egret's feet are placed to
 * match Munnu's roof: at scale 2, (880, 236) is (120, -240) in his own measures, right on its
 * slope, so the bird must follow if he moves or grows.
 */
const cover =
  box(0, 0, 1200, 800, 0, '#FFD27A') + dot(600, 380, 560, '#FFDC94') + dot(600, 380, 400, '#FFE8B6') + cloud(170, 170, 1.3, '#FFF6E2') + cloud(1060, 130, 1.1, '#FFF6E2') +
  hills([[-60, 560], [300, 470], [800, 480], [1260, 580]], '#B9D77A') + rails('M-40 470Q200 420 420 450', 9) +
  at(120, 440, engine({ look: [1, 0], eyes: 'open', mouth: 'smile' }), [-0.42, 0.42], -5) + puffs([[74, 290, 18], [40, 262, 26]]) + at(262, 428, coach(orange), 0.42, -2) +
  hills([[-60, 690], [600, 660], [1260, 690]], '#94C45C') + rails('M-60 728H1260', 34) +
  at(640, 716, munnu({ look: [0.7, -0.3], eyes: 'open', brows: 'up', mouth: 'laugh' }, line('M-140 -230V-300', '#C98D5E', 7) + path('M-144 -300Q-190 -316 -232 -294Q-200 -278 -234 -254Q-184 -268 -144 -250Z', '#E2564B')), 2) + egret(880, 236, 0.95);

/**
 * Scenes and cover are finished strings by the time this is exported, so reading them draws
 * nothing anew. The array runs from Munnu at the back, through the stop, to Munnu in front.
 */
export const chukchuk: StoryArt = { scenes: [alwaysLast, standstill, firstAtLast], cover };
