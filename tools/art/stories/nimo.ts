/** A race that the last one wins. */
import { inks } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { at, shadow } from '../shapes';
import { duck } from './duck';
import { eye, mouths, type Mood } from './face';
import { figure, type Person } from './figure';
import { around, lit, ribbon, through } from './pen';
import type { StoryArt } from './storyArt';

const { honey, rose, leaf: green, teal, cream } = inks;

/**
 * The first tone is for the near legs, the second for the far legs, the tail and the neck; the
 * head takes both.
 */
const skin = ['#E3C078', '#C79A52'] as const;
const dark = '#5A3A1E';

type Spot = readonly [x: number, y: number];

/**
 * Only head is required. All positions are in the tortoise's own units, before the caller scales
 * it, with the ground at y 0 and height counted as negative y.
 */
interface NimoPose extends Mood {
  /**
   * The neck is built to reach this point, so the head can stretch or duck without any other value
   * being changed.
   */
  head: Spot;
  /** Where the four feet stand, the far ones first. */
  feet?: readonly [Spot, Spot, Spot, Spot];
}

/**
 * Eight rays, 45 degrees apart, lie over a dark disc. For r 50 a ray is 46 long and widens from 10
 * to 17, which keeps it inside the disc. squash shrinks only the height, for a plate that should
 * look flatter.
 */
const scute = (x: number, y: number, r: number, squash = 1) =>
  at(x, y, dot(0, 0, r, '#6B4426') + [0, 45, 90, 135, 180, 225, 270, 315].map((turn) => at(0, 0, path(`M${-r * 0.1} 0L${-r * 0.17} ${-r * 0.92}H${r * 0.17}L${r * 0.1} 0Z`, '#F2C65E'), 1, turn)).join('') + dot(0, 0, r * 0.34, '#F2C65E'), [1, squash]);

/** A star tortoise, 330 across, walking to the right; its shell ends at (-165, -60). */
function nimoAt({ head: [hx, hy], feet = [[-70, 0], [96, 0], [-104, 0], [66, 0]], look = [0.4, 0], tilt = 0, eyes, brows = 'calm', mouth = 'smile' }: NimoPose) {
  const leg = ([x, y]: Spot, near: boolean) => {
    // The sign of x picks the hip: the hind one at -96 or the front one at 84. A foot at x 0 or
    // beyond hangs from the front hip, so a hind foot must keep a negative x however far it steps.
    const top = x < 0 ? -96 : 84;
    // The knee lies halfway between hip and foot sideways and takes half of the foot's lift. The
    // raised foot [136, -20] gets its knee at [110, -54], and its ribbon ends at y -36, 16 above
    // the foot's own y. The nails are moved 5 to the right, the way the tortoise walks.
    return path(ribbon([top, -66, 30], [(top + x) / 2, -44 + y / 2, 27], [x, y - 16, 22]), skin[near ? 0 : 1]) + [-13, 0, 13].map((nail) => oval(x + nail + 5, y - 3, 6, 6, near ? '#FBEFD0' : '#E3C99A')).join('');
  };
  // This outline is drawn inside a group that is moved up by 20, so its peak at y -214 ends at
  // -234. The plates and the rim share that group and move with it.
  const shell = around([-168, -52, 0.5], [-150, -118], [-96, -186], [-8, -214], [84, -184], [140, -116], [158, -52, 0.5]);
  // Legs, tail and neck come before the shell so that it hides where they join, and the head comes
  // last. The middle of the neck is pushed 14 forward and 22 down from halfway: a head at [200,
  // -150] bends it at [164, -99], so it sags instead of running straight. Calm brows are ruled out
  // before the lookup, which has no entry for them.
  return (
    leg(feet[0], false) + leg(feet[1], false) + path(ribbon([-150, -74, 16], [-186, -58, 9], [-206, -64, 4]), skin[1]) +
      path(ribbon([100, -92, 36], [(100 + hx) / 2 + 14, (-92 + hy) / 2 + 22, 31], [hx - 6, hy + 20, 30]), skin[1]) +
      leg(feet[2], true) + leg(feet[3], true) +
      at(
        0,
        -20,
        lit(shell, ['#7C5230', '#5A3A1E'], 18, 6, scute(-6, -156, 50) + scute(-92, -116, 45) + scute(82, -112, 45) + scute(-4, -62, 46, 0.8) + scute(-142, -60, 30) + scute(138, -60, 32) + scute(-66, -50, 24) + scute(60, -46, 24)) +
          path(around([-180, -56], [-150, -64], [150, -64], [172, -54], [160, -34], [0, -26], [-166, -34]), '#E0A94A') + path(around([-176, -44], [0, -37], [170, -44], [160, -32], [0, -23], [-166, -32]), '#B97D2C'),
      ) +
      at(
        hx,
        hy,
        lit(around([-56, 4], [-44, -38], [0, -56], [44, -40], [64, 0], [52, 34], [8, 48], [-40, 36]), skin, 14, 8) +
          oval(-26, 18, 11, 7, '#E8647A', 'opacity=".3"') + oval(46, 16, 9, 7, '#E8647A', 'opacity=".3"') +
          at(12 + look[0] * 8, -4 + look[1] * 8, eye(-22, eyes, look) + eye(22, eyes, look) + at(2, -2, mouths[mouth](dark), 1.1) + dot(-1, 9, 2, dark) + dot(9, 9, 2, dark) +
            (brows === 'calm' ? '' : line({ up: 'M-32 -24q8 -8 17 -4M14 -28q9 -3 17 5', worried: 'M-32 -19q10 -2 17 -10M14 -28q6 8 17 10', cross: 'M-32 -26q10 2 17 8M14 -18q8 -6 17 -8' }[brows], '#A97A3A', 5))),
        1,
        tilt,
      )
  );
}

const fur = (x: readonly [string, string], belly: string) => lit(around([-14, -4, 0.3], [14, -4, 0.3], [36, 10], [44, 60], [42, 108], [0, 124], [-42, 108], [-44, 60], [-36, 10]), x, 12, 3) + oval(-2, 70, 25, 42, belly);
/**
 * Must be added after fur, in the same units, because it lies across the belly.
 */
const sash = (colour: string) => path('M-33 12L-22 4L44 84L40 98Z', colour);

/**
 * side is -1 or 1 and sets both the offset and the outward lean of 13 degrees. The ear shape
 * itself is not mirrored, only turned.
 */
const longEar = (side: number) => at(side * 24, -46, path(around([-13, 0], [-18, -50], [-2, -96], [16, -56], [13, 0]), '#C99F73') + path(around([-5, -6], [-8, -50], [0, -76], [8, -52], [6, -6]), '#F2B9A8'), 1, side * 13);
/**
 * Skin, sleeve, trousers and the first fur tone share one colour, so the limbs look like bare fur;
 * change them together. The ears are the first part of hair, the muzzle and the head band the
 * second.
 */
const rabbit: Person = {
  animal: true, skin: '#DDB68A', hair: [longEar(-1) + longEar(1), oval(0, 24, 26, 19, cream[1]) + line('M-44 -27Q0 -46 44 -27', rose[2], 12)], own: path('M-7 8h14l-7 8Z', '#C65B6C') + line('M-40 18h-20M-40 25l-18 6M40 18h20M40 25l18 6', '#fff', 2.4),
  clothes: fur(['#DDB68A', '#C0946A'], cream[1]) + sash(rose[2]), sleeve: '#DDB68A', legs: 18, trousers: '#DDB68A', arms: 13,
};
const roundEar = (side: number) => dot(side * 52, -6, 20, '#8F6038') + dot(side * 52, -6, 12, '#F0BE95');
/**
 * One brown serves skin, sleeve, trousers and fur here too. The tail is not part of the figure:
 * both scenes with the monkey draw it as a separate ribbon in the darker fur tone, so moving the
 * monkey means moving that ribbon as well.
 */
const monkey: Person = {
  animal: true, skin: '#A8743F',
  hair: [roundEar(-1) + roundEar(1), path(around([0, -22], [20, -36], [38, -20], [36, 6], [40, 26], [0, 43], [-40, 26], [-36, 6], [-38, -20], [-20, -36]), '#F0BE95') + path('M-10 -52Q-8 -74 8 -78Q4 -66 14 -66Q8 -58 10 -52Z', '#8F6038') + line('M-43 -29Q0 -50 43 -29', honey[2], 12)],
  own: dot(-4, 10, 2.4, '#7A4A28') + dot(4, 10, 2.4, '#7A4A28'), clothes: fur(['#A8743F', '#865A30'], '#E0AE80') + sash(honey[2]), sleeve: '#A8743F', trousers: '#A8743F', arms: 12, legs: 14,
};


/** A snail 120 across that creeps to the right, with a flag to say that she is in the race. */
const pim = (x: number, y: number, scale: number, mood: Mood & { up?: number; flag?: boolean } = {}, flip = 1) => {
  // up lifts the head, the mouth and the eye stalks by that many units before scaling, while the
  // shell and the flag stay where they are. The flag is there unless it is switched off.
  const { eyes = 'open', mouth = 'smile', look = [0.3, 0], up = 0, flag = true } = mood;
  // ex counts from x 44 and ey from the ground. With up 0, the stalk for 28 and -72 leaves the
  // body at (44, -34), bends towards (52.4, -56) and carries its eye at (72, -72).
  const stalk = (ex: number, ey: number) => line(`M44 ${-34 - up}Q${44 + ex * 0.3} ${-56 - up} ${44 + ex} ${ey - up}`, '#F0B79B', 8) + at(44 + ex, ey - up, dot(0, 0, 13, '#F9CDB5') + at(0, 1, eye(0, eyes, look), 0.86));
  // The shell is painted after the body and the flagpole, so it covers the snail's back and the
  // foot of the pole. flip touches only the horizontal scale: -1 makes her creep to the left at
  // the same size.
  return at(
    x,
    y,
    path(around([-64, -2], [-30, -14], [10, -18], [26, -40 - up], [48, -52 - up], [68, -34 - up], [60, -8], [56, 0, 0.3], [-60, 2, 0.3]), '#F9CDB5') + path(around([-64, -2], [-20, -8], [40, -8], [58, -4], [56, 1, 0.3], [-60, 2, 0.3]), '#E8A88A') +
      stalk(-4, -78) + stalk(28, -72) + at(50, -32 - up, at(0, -8, mouths[mouth]('#8A4A3A'), 0.56) + oval(-12, 2, 6, 4, '#E8647A', 'opacity=".4"')) +
      (flag ? line('M-22 -76V-124', inks.earth[1], 5) + path('M-20 -124L16 -112L-20 -98Z', rose[2]) : '') +
      lit(around([-52, -34], [-40, -70], [-10, -82], [20, -64], [24, -32], [6, -8], [-32, -8]), ['#B79CE0', '#8D70CB'], 9, 4) + line('M22 -30C20 -66 -36 -76 -42 -38C-44 -14 -6 -12 -4 -34C-4 -50 -26 -48 -22 -36', '#6B4FA8', 6),
    [scale * flip, scale],
  );
};

/**
 * The wings meet at (0, 0), which is the point to set on a perch. There is no turn of its own, so
 * a caller that wants one draws it at (0, 0) and turns it from outside, as lastOneHome does with
 * 52 degrees.
 */
const sleeper = (x: number, y: number, scale: number) =>
  at(x, y, path(around([0, 0], [-34, -30], [-46, -70], [-22, -84], [2, -50]), '#E58AA6') + path(around([0, 0], [-6, -50], [14, -88], [38, -78], [30, -36]), '#F6B6C6') + dot(20, -62, 7, '#FFF1C4') + dot(-24, -58, 6, '#F6B6C6') + line('M-10 2Q4 -8 22 -4', '#5A3A4E', 9) + dot(26, -5, 9, '#5A3A4E') + line('M22 -4q4 4 8 0', '#fff', 2.4) + line('M30 -12q8 -6 14 0M26 -14q4 -10 12 -10', '#5A3A4E', 2.6), scale);
/**
 * The second Z stands 28 further right and 34 higher and is 22 wide instead of 16, so the snores
 * seem to rise and grow.
 */
const snores = (x: number, y: number) => line(`M${x} ${y}h16l-16 18h16M${x + 28} ${y - 34}h22l-22 24h22`, '#fff', 5);

/**
 * Each number shapes one blade: its bend, its height and half its value as a turn. For -46 the
 * root is at x -14, the tip is about 46 above it and the blade turns -23 degrees, so the outer
 * blades are shorter and splayed. The two tones alternate from blade to blade.
 */
const tuft = (x: number, y: number, scale: number, tones: readonly [string, string]) =>
  at(x, y, [-46, -24, -4, 18, 40].map((turn, i) => at((i - 2) * 7, 0, path(`M-7 4Q-4 -40 ${turn * 0.3} ${-64 + Math.abs(turn) * 0.4}Q8 -30 7 4Z`, tones[i % 2]!), 1, turn * 0.5)).join(''), scale);
/**
 * x and y mark the foot of the stem. scale enlarges only the flower, never the stem: a daisy at y
 * 800 with high 110 and scale 2 has a flower of double size at y 690.
 */
const daisy = (x: number, y: number, high: number, petals: string, scale = 1) =>
  line(`M${x} ${y}Q${x + 4} ${y - high / 2} ${x} ${y - high}`, green[3], 5) + at(x, y - high, [0, 60, 120, 180, 240, 300].map((turn) => at(0, 0, oval(0, -12, 7, 10, petals), 1, turn)).join('') + dot(0, 0, 7, honey[1]), scale);

const bunting = (points: readonly [number, number, number, number], count: number) => {
  const [ax, ay, bx, by] = points;
  // Depth of the string at its middle. The control point below lies twice as deep because a
  // quadratic curve passes halfway between its chord and that point.
  const sag = 34;
  // t runs from 0 to 1 along the string. The sine meets the drawn curve at both ends and in the
  // middle and stays close between them: a quarter of the way along it hangs about 24 deep where
  // the string hangs 25.5.
  const hanging = (t: number) => [ax + (bx - ax) * t, ay + (by - ay) * t + Math.sin(t * Math.PI) * sag] as const;
  // Half steps keep the flags away from the ends. With 8 flags between x 738 and 950 the first
  // hangs at a sixteenth of the way, x 751.25. The four colours repeat in order.
  return (
    line(`M${ax} ${ay}Q${(ax + bx) / 2} ${(ay + by) / 2 + sag * 2} ${bx} ${by}`, cream[0], 4) +
    Array.from({ length: count }, (_, i) => { const [x, y] = hanging((i + 0.5) / count); return path(`M${x - 12} ${y - 2}H${x + 12}L${x} ${y + 26}Z`, [rose[2], honey[1], teal[1], '#8D70CB'][i % 4]!); }).join('')
  );
};

/** The big tree that is home: a round door between its roots, a lamp and a swing. */
const home = (x: number, y: number, scale: number, leaves: readonly [string, string, string] = ['#7FB85E', '#5B9A4B', '#3F7A45']) =>
  at(
    x,
    y,
    lit(around([-120, 8, 0.3], [-74, -60], [-70, -190], [-40, -300, 0.5], [50, -300, 0.5], [74, -190], [84, -60], [140, 8, 0.3]), ['#A97C52', '#7E5836'], 26, 0, line('M-40 -200Q-52 -120 -70 -30M46 -210Q56 -140 50 -90', '#8F6640', 8)) +
      box(-44, -112, 88, 116, 44, '#6F4C30') + box(-35, -103, 70, 107, 35, '#DC7088') + path('M4 -103Q35 -100 35 -68V4H4Z', '#C65B74') + dot(20, -46, 5, honey[1]) + dot(0, -74, 13, '#FFE9B0') + line('M0 -87v26M-13 -74h26', '#A5435C', 3) +
      [[-150, -330, 96], [150, -330, 100], [0, -420, 120], [-80, -400, 96], [96, -410, 92], [0, -320, 90]].map(([cx, cy, r]) => dot(cx! + 10, cy! + 14, r!, leaves[2])).join('') +
      [[-150, -330, 94], [150, -330, 96], [0, -420, 118], [-80, -400, 94], [96, -410, 90], [0, -320, 88]].map(([cx, cy, r]) => dot(cx!, cy!, r!, leaves[1])).join('') +
      [[-170, -360, 52], [-90, -440, 60], [10, -470, 62], [110, -440, 50], [-20, -360, 56], [130, -366, 44]].map(([cx, cy, r]) => dot(cx!, cy!, r!, leaves[0])).join(''),
    scale,
  );

/**
 * Built once, when the module loads, so the const helpers it calls must stand above it. Parts are
 * painted from back to front: sky, hills, path, then the animals, with the shadow before the
 * tortoise that casts it. The monkey is scaled by -0.56 both ways, which is a half turn, so he
 * hangs head down with his head near y 400. A negative horizontal scale alone makes the duck face
 * left.
 */
const lastOneHome =
  box(0, -20, 1200, 840, 0, '#FDEBC4') + path('M0 -20H1200V200Q700 300 0 210Z', '#FBDDB0') + dot(420, 250, 150, '#FFF3D2') + dot(420, 250, 96, '#FFD98A') +
  path(around([-40, 330, 0.3], [160, 250], [380, 320], [560, 280], [800, 330], [1240, 240, 0.3], [1240, 560, 0.3], [-40, 560, 0.3]), '#D8E3A8') +
  path(around([-40, 420, 0.3], [220, 360], [520, 410], [760, 350], [980, 330], [1240, 360, 0.3], [1240, 840, 0.3], [-40, 840, 0.3]), '#B5D385') +
  path(around([-40, 560, 0.3], [300, 520], [640, 560], [1240, 470, 0.3], [1240, 840, 0.3], [-40, 840, 0.3]), '#9BC46E') +
  // The way home.
  path('M-40 760C240 700 520 800 760 730C1010 660 1010 560 860 520C760 490 800 440 900 424L946 430C860 452 850 480 930 508C1120 570 1130 700 840 800C700 850 300 860 -40 840Z', '#F3DDB0') + path('M-40 800C300 790 560 850 800 790C1000 730 1080 640 1010 560C1120 660 1030 760 840 806C700 860 300 870 -40 860Z', '#E3C68F') +
  home(1000, 440, 0.86) + line('M736 440V262', inks.earth[2], 9) + bunting([738, 268, 950, 226], 8) +
  at(800, 452, figure(rabbit, { head: [0, -250], neck: [0, -205], hip: [0, -105], look: [-0.6, 0.3], tilt: -6, brows: 'worried', mouth: 'oh', arms: [{ elbow: [64, -170], hand: [38, -222], holds: 'rest' }, { elbow: [-64, -170], hand: [-38, -222], holds: 'rest', flip: true }], legs: [{ knee: [18, -60], foot: [16, -10] }, { knee: [-18, -60], foot: [-16, -10], toes: -1 }] }), 0.72) +
  at(1128, 470, duck({ feathers: ['#FFE08A', '#EBB24A'], quack: 0.5, brows: 'worried', wings: [[50, -228], [-46, -226]], look: [0.6, 0.2] }), [-0.74, 0.74]) +
  path(ribbon([886, 196, 5], [900, 236, 6], [884, 270, 7], [898, 300, 8]), '#865A30') +
  at(898, 268, figure(monkey, { head: [0, -236], neck: [0, -192], hip: [0, -105], look: [-0.5, 0], mouth: 'wobble', brows: 'worried', arms: [{ elbow: [52, -200], hand: [64, -262], holds: 'open' }, { elbow: [-52, -200], hand: [-62, -262], holds: 'open', flip: true }], legs: [{ knee: [40, -70], foot: [16, -44] }, { knee: [-40, -70], foot: [-16, -44], toes: -1 }] }), [-0.56, -0.56]) +
  shadow(420, 778, 330, 20) +
  at(420, 776, nimoAt({ head: [200, -150], look: [0.6, 0.2], eyes: 'wide', brows: 'up', mouth: 'smile', feet: [[-76, 0], [92, 0], [-112, 0], [136, -20]] }), 1.42) +
  at(790, 580, sleeper(0, 0, 0.92), 1, 52) + snores(880, 500) +
  pim(60, 786, 0.62, { mouth: 'oh', brows: 'worried' }) +
  tuft(90, 640, 1.1, [green[2], '#7DB35A']) + tuft(250, 500, 0.7, ['#8DBB62', '#9BC46E']) + tuft(620, 470, 0.6, ['#8DBB62', '#9BC46E']) + tuft(1130, 700, 1.3, [green[2], '#7DB35A']) + tuft(1050, 780, 1.1, [green[2], '#7DB35A']) +
  daisy(1180, 760, 70, cream[0], 1.2) + daisy(1090, 740, 50, rose[1], 1) + daisy(140, 640, 46, cream[0], 0.8) + daisy(40, 650, 56, rose[1], 0.9);

/**
 * The first shape is the whole blade and the second shades its right side, sharing the tip and the
 * right edge. With x 40, foot 760, high 420, lean 30 and half 26 the base runs from 14 to 66, the
 * tip is at (70, 340) and the shade starts at 43.9.
 */
const blade = (x: number, foot: number, high: number, lean: number, half: number, tones: readonly [string, string]) =>
  path(`M${x - half} ${foot}Q${x - half * 0.6} ${foot - high * 0.6} ${x + lean} ${foot - high}Q${x + half * 0.9} ${foot - high * 0.5} ${x + half} ${foot}Z`, tones[0]) +
  path(`M${x + half * 0.15} ${foot}Q${x + half * 0.3} ${foot - high * 0.6} ${x + lean} ${foot - high}Q${x + half * 0.9} ${foot - high * 0.5} ${x + half} ${foot}Z`, tones[1]);

/**
 * It faces right, and its feet end 16 below y before scaling, so y must be set that much above
 * whatever it stands on.
 */
const ladybird = (x: number, y: number, scale: number, turn = 0) =>
  at(x, y, line('M-16 8v8M0 10v8M14 8v8', '#3B2A36', 3) + dot(22, -6, 11, '#3B2A36') + dot(25, -9, 3, '#fff') + path('M-26 8A26 24 0 0 1 24 8Z', '#E2574C') + path('M-2 -14Q4 -4 2 8', 'none', 'stroke="#3B2A36" stroke-width="3"') + dot(-12, -2, 4.5, '#3B2A36') + dot(10, -3, 4.5, '#3B2A36') + line('M28 -14q6 -8 12 -6', '#3B2A36', 2.4), scale, turn);

/**
 * foot is the ground line, and the cap rises 116 above it before scaling. At foot 690 and scale
 * 1.5 the top is at y 516, which is why the ladybirds in waitForMe are placed just above 520.
 */
const mushroom = (x: number, foot: number, scale: number) =>
  at(x, foot, lit(around([-16, 0, 0.4], [-12, -60], [12, -60], [16, 0, 0.4]), [cream[1], cream[3]], 8, 0) + lit(around([-58, -52, 0.4], [-46, -92], [0, -116], [46, -92], [58, -52, 0.4], [0, -44]), ['#E77E6B', '#C65B52'], 14, 4) + dot(-22, -82, 9, '#FFF1DC') + dot(14, -92, 7, '#FFF1DC') + dot(30, -68, 6, '#FFF1DC'), scale);

/**
 * The rows of grass are lists of x, height and lean. The two pale rows and the mushroom come
 * before the ground, which hides their feet; the dark row comes after the animals and stands in
 * front of them. The trail is painted before the snail so that her body covers its end. The
 * tortoise is mirrored and 2.5 times its size, so its head reaches back to about (625, 535),
 * towards her.
 */
const waitForMe =
  box(0, -20, 1200, 840, 0, '#FBD6B4') + dot(330, 260, 330, '#FCE3BE') + dot(330, 260, 220, '#FFEFCB') + dot(330, 260, 120, '#FFF7E2') +
  [[90, 120, 40], [560, 110, 56], [700, 260, 30], [180, 420, 34], [500, 330, 22], [1100, 90, 60]].map(([x, y, r]) => dot(x!, y!, r!, '#fff', 'opacity=".28"')).join('') +
  // Far blades, pale with light.
  [[40, 420, 30], [130, 520, -40], [230, 380, 50], [430, 470, 20], [540, 600, -30], [640, 440, 46], [760, 620, 20], [880, 520, -40], [980, 640, 30], [1100, 560, -20], [1180, 620, 40]].map(([x, high, lean]) => blade(x!, 760, high!, lean!, 26, ['#DDE0A0', '#CDD68F'])).join('') +
  [[10, 330, -40], [310, 360, 40], [480, 300, -50], [590, 380, 30], [720, 340, -30]].map(([x, high, lean]) => blade(x!, 780, high!, lean!, 24, ['#B5D07F', '#A3C46E'])).join('') +
  mushroom(116, 690, 1.5) + ladybird(92, 508, 1.1, -8) + ladybird(150, 514, 0.9, 10) +
  path('M-20 690Q300 650 620 676T1220 660V840H-20Z', '#8FBE63') + path('M-20 740Q400 700 760 730T1220 716V840H-20Z', '#7BAE55') +
  // All the way since Monday.
  line('M-20 700Q60 716 130 742T300 752', '#E9F3F5', 20, 'opacity=".75"') + line('M-20 697Q60 713 130 739T250 748', '#fff', 6, 'opacity=".8"') +
  at(1130, 800, nimoAt({ head: [202, -106], look: [0.7, 0.3], tilt: 10, mouth: 'smile', brows: 'up' }), [-2.5, 2.5]) +
  pim(262, 758, 2.2, { mouth: 'gasp', look: [0.6, -0.2] }) +
  path('M300 596q14 24 0 32t-14 -8q0 -8 14 -24Z', '#7DBFE3') + path('M444 634q12 20 0 27t-12 -7q0 -7 12 -20Z', '#7DBFE3') +
  [[-10, 300, 60], [60, 190, -30], [1060, 210, 50], [1130, 330, -40], [1190, 260, -50], [560, 110, 20], [610, 150, -20]].map(([x, high, lean]) => blade(x!, 830, high!, lean!, 30, [green[2], '#4A8441'])).join('') +
  daisy(1010, 800, 110, cream[0], 2) + daisy(150, 820, 70, rose[1], 1.7);

/**
 * One path shared by both strokes in jalebi, so the dark edge and the bright top keep the same
 * coils.
 */
const swirl = through(
  ...Array.from({ length: 26 }, (_, i): [number, number] => {
    // A step is 0.68 radians, about 39 degrees, so 26 points make roughly 2.7 turns. The reach
    // falls from 70 to about 5; dividing by 27 keeps the last point from landing on the centre.
    const [turn, reach] = [i * 0.68 + 2.8, 70 * (1 - i / 27)];
    // The height is pressed to 0.76 so that the coil seems to lie flat, and 18 lifts it off the
    // leaf. The first point comes out at about (-66, -0.2).
    return [reach * Math.cos(turn), reach * 0.76 * Math.sin(turn) - 18];
  }),
);
/**
 * The leaf lies underneath. The bright stroke is 6 narrower than the dark one and moved up and to
 * the left, so the dark one shows as a rim mostly below and to the right.
 */
const jalebi = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    path(around([-150, 20, 0.4], [-110, -16], [0, -30], [110, -16], [150, 20, 0.4], [0, 46]), '#5B9A4B') + path(around([-150, 20, 0.4], [0, 26], [150, 20, 0.4], [0, 46]), '#3F7A45') + line('M-140 18Q0 4 140 18', '#8FC56B', 5) +
      line(swirl, '#C9641A', 19) + at(-2, -4, line(swirl, '#F59A33', 13)) + at(-4, -7, line('M-62 -22Q-44 -52 -6 -58M36 -20Q28 -30 12 -34', '#FFD58A', 5)),
    scale,
  );
/**
 * A row is x, y and a turn in degrees. The box is centred on (0, 0) so that it spins about its own
 * middle. Colour goes by place in the list, so taking a row out recolours the ones after it.
 */
const confetti = (rows: readonly (readonly [number, number, number])[]) => rows.map(([x, y, turn], i) => at(x, y, box(-7, -4, 14, 8, 2, [rose[1], honey[1], teal[1], '#BFA6E8', '#fff'][i % 5]!), 1, turn)).join('');

/**
 * The night version of the tree comes from passing home its own leaf tones. The snail is drawn at
 * (0, 0) and then placed and turned by -43 degrees to fit the slope at the back of the shell; if
 * the tortoise moves or changes size, she has to be placed again. The ends of the bunting match
 * the two posts at x 800 and 1020. The sweet and the confetti come last, in front of everyone.
 */
const whoIsLast =
  box(0, -20, 1200, 840, 0, '#2F3670') + path('M0 -20H1200V250Q600 420 0 260Z', '#262B5F') +
  dot(400, 326, 340, '#3D4583') + dot(400, 326, 270, '#FFF1C4') + dot(310, 230, 34, '#F6E3A8') + dot(490, 170, 22, '#F6E3A8') + dot(560, 350, 40, '#F6E3A8') + dot(220, 350, 20, '#F6E3A8') +
  [[60, 70], [90, 180], [30, 320], [780, 60], [860, 190], [1010, 90], [1130, 200], [980, 290], [220, 40]].map(([x, y]) => dot(x!, y!, 4, '#FFF1C4')).join('') +
  path(around([-40, 590, 0.3], [240, 580], [620, 560], [980, 450], [1240, 480, 0.3], [1240, 840, 0.3], [-40, 840, 0.3]), '#3F5E78') +
  home(1120, 570, 0.94, ['#5E8F7C', '#47786E', '#35605E']) +
  path(around([-40, 650, 0.3], [420, 640], [900, 620], [1240, 570, 0.3], [1240, 840, 0.3], [-40, 840, 0.3]), '#4F7F74') + path('M-40 740Q500 690 1240 730V840H-40Z', '#5F9380') +
  // The ribbon at the finish.
  line('M800 700V400M1020 690V420', inks.earth[2], 12) + bunting([800, 408, 1020, 428], 7) +
  at(886, 716, figure(rabbit, { head: [-4, -262], neck: [0, -214], hip: [2, -114], look: [-0.8, -0.2], tilt: -8, eyes: 'happy', brows: 'up', mouth: 'laugh', arms: [{ elbow: [56, -236], hand: [70, -306], holds: 'open' }, { elbow: [-60, -240], hand: [-76, -304], holds: 'open', flip: true }], legs: [{ knee: [34, -76], foot: [22, -34], turn: 20 }, { knee: [-26, -70], foot: [-40, -30], toes: -1, turn: -20 }] }), 0.94) +
  at(1086, 734, duck({ feathers: ['#FFE08A', '#EBB24A'], eyes: 'happy', quack: 0.9, wings: [[92, -216], [-84, -212]], nod: -8 }), [-0.98, 0.98]) +
  shadow(500, 752, 330, 20) +
  at(500, 750, nimoAt({ head: [192, -164], look: [-0.8, -0.5], tilt: -10, brows: 'up', mouth: 'laugh' }), 1.36) +
  at(334, 552, pim(0, 0, 1.2, { eyes: 'happy', mouth: 'laugh', look: [0, -0.3] }), 1, -43) +
  at(112, 730, figure(monkey, { head: [8, -258], neck: [4, -212], hip: [-4, -118], look: [0.8, -0.3], tilt: 8, mouth: 'grin', brows: 'up', arms: [{ elbow: [56, -230], hand: [92, -282], holds: 'point', flip: true }, { elbow: [-62, -226], hand: [-70, -300], holds: 'open', flip: true }], legs: [{ knee: [30, -76], foot: [26, -26], turn: 16 }, { knee: [-34, -76], foot: [-34, -26], toes: -1 }] }), 0.92) +
  path(ribbon([82, 618, 7], [42, 636, 7], [18, 590, 7], [38, 560, 6]), '#865A30') +
  jalebi(508, 776, 0.84) +
  confetti([[180, 330, 20], [250, 250, 60], [410, 350, 10], [520, 300, 80], [640, 390, 40], [700, 250, 15], [760, 340, 70], [90, 400, 30], [930, 330, 50], [460, 420, 0], [1090, 440, 24], [580, 210, 35], [350, 160, 75], [40, 480, 45], [860, 270, 5]]);

/**
 * The snail rides on the tortoise's head, but nothing links the two. The head's centre falls at
 * (774, 455), from 300 + 206 * 2.3 and 800 - 150 * 2.3, so a change of one unit in head calls for
 * 2.3 in her position. She is painted after the tortoise so that her foot lies over its head.
 */
const cover =
  box(0, 0, 1200, 800, 0, '#FCE0B0') + dot(760, 340, 420, '#FDEAC4') + dot(760, 340, 300, '#FFD98A') + dot(760, 340, 196, '#FFCB66') +
  path(around([-40, 520, 0.3], [240, 440], [620, 520], [980, 450], [1240, 490, 0.3], [1240, 840, 0.3], [-40, 840, 0.3]), '#B5D385') + path('M-40 690Q500 620 1240 680V840H-40Z', '#8FBE63') +
  tuft(1120, 760, 2, [green[2], '#7DB35A']) + daisy(1010, 790, 90, cream[0], 1.8) + daisy(1160, 700, 60, rose[1], 1.4) +
  at(300, 800, nimoAt({ head: [206, -150], look: [0.4, -0.7], brows: 'up', mouth: 'laugh', tilt: -4 }), 2.3) +
  pim(716, 348, 1.9, { eyes: 'happy', mouth: 'laugh' }) +
  sleeper(1010, 330, 1.1);

/**
 * The scenes are finished strings rather than functions, and their order in the list is the order
 * they are handed over in.
 */
export const nimo: StoryArt = { scenes: [lastOneHome, waitForMe, whoIsLast], cover };
