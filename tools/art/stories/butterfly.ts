/** A butterfly who paints the flowers, and a kitchen that lends her its colours. */
import { skins } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { greyHair } from '../people';
import { at, each, inside, leaf } from '../shapes';
import { eye, mouths, type Mood } from './face';
import { figure, type Person, type Pose } from './figure';
import { around, lit, ribbon, through } from './pen';
import type { StoryArt } from './storyArt';

/**
 * Feelers, hair, sleeves and trousers all take this one value, and it is the darker tone of the
 * striped body, so the painter's parts join without a visible seam. Change it here and they all
 * follow.
 */
const plum = '#5B3A63';

/**
 * Both feelers start at y -56, inside the hair of crop, whose top edge is at -66. Roots placed
 * higher than that would leave them floating above her head.
 */
const feelers = line('M-12 -56Q-20 -96 -48 -104M12 -56Q20 -96 48 -104', plum, 5) + dot(-49, -104, 8, '#FBC95A') + dot(49, -104, 8, '#FBC95A');
/**
 * The lower edge climbs from y -20 at both sides to -28 at x 6, which gives a fringe parted a
 * little off centre. The paler stroke stays on the left half, the same side that gets the lighter
 * wing.
 */
const crop =
  path('M-49 4C-60 -40 -36 -66 0 -66C36 -66 60 -40 49 4C46 -8 44 -14 39 -20C28 -14 16 -16 6 -28C-6 -16 -24 -14 -39 -20C-44 -14 -46 -8 -49 4Z', plum) + line('M-30 -46C-22 -54 -12 -57 0 -57', '#8A6394', 4);
/**
 * The outline runs clockwise from the neck, is 44 wide at its broadest and closes in a tip at y
 * 108. The first two stripes reach x 26 on both sides although the body ends at 22, so they never
 * stop short of its edge.
 */
const stripes = lit(around([-12, -4], [12, -4], [22, 16], [22, 54], [14, 92], [0, 108, 0.6], [-14, 92], [-22, 54], [-22, 16]), ['#8A5F97', plum], 7, 2, line('M-26 26Q0 34 26 26M-26 50Q0 58 26 50M-24 74Q0 82 24 74', '#FBC95A', 9));
/**
 * The boots repeat the yellow of the stripes and the feeler tips. That colour is written out in
 * each of these places, so a new one has to be changed in all of them.
 */
const painter: Person = { skin: '#FBD5B5', animal: true, hair: [feelers, crop], clothes: stripes, sleeve: plum, sleeveLength: 0.94, trousers: plum, trouserLength: 0.94, arms: 7, legs: 7.5, shoulders: 17, shoes: 'boots', shoeColour: '#FBC95A' };

/**
 * One wing is drawn for the right, and side, 1 or -1, mirrors it through the scale pair [side, 1].
 * Offset and angle take the same sign: with lift 6 the right wing sits at x 8 turned by 6, the
 * left at x -8 turned by -6. Colours depend on side as well, the left being paler. The lower wing
 * comes second in the string, so it overlaps the root of the upper one.
 */
const wing = (side: number, lift: number) =>
  at(
    side * 8,
    14,
    lit(around([0, -4], [28, -92], [110, -150], [186, -128], [192, -52], [120, 8], [40, 16]), side < 0 ? ['#FF9FB2', '#F27C97'] : ['#F27C97', '#D9617F'], 10, 8, path(around([34, -26], [70, -98], [136, -122], [164, -92], [150, -44], [92, -12]), side < 0 ? '#FFC46B' : '#F5AE4C') + dot(128, -84, 19, side < 0 ? '#7FD0C7' : '#5BB8AE') + dot(86, -46, 10, '#FFF6E6')) +
      lit(around([4, 14], [70, 18], [122, 46], [124, 104], [74, 122], [28, 84]), side < 0 ? ['#FFC46B', '#F5AE4C'] : ['#F5AE4C', '#E39535'], 8, 6, dot(84, 72, 18, side < 0 ? '#FF9FB2' : '#F27C97') + dot(50, 46, 7, '#FFF6E6')),
    [side, 1],
    side * lift,
  );
/** Jhilmil, from the tips of her feelers to her toes 290 high. */
const jhilmil = (pose: Pose, lift = 0) => at(pose.neck[0], pose.neck[1], wing(1, lift) + wing(-1, lift), 1, 0) + figure(painter, pose);

/**
 * The origin is a point on the handle, 30 below its upper end, and the brush turns about it; the
 * bristles end 88 above, or about 63 at scale 0.72. Nothing ties the brush to a hand. Each pose
 * places it about 20 units from the gripping hand towards the bristles: on the cover the hand is
 * at [-72, -130] and the brush at (-92, -122). Move or turn one and the other must be worked out
 * again.
 */
const brush = (x: number, y: number, turn: number, paint: string, scale = 1) =>
  at(x, y, line('M0 70V-30', '#B9824F', 8) + box(-7, -48, 14, 22, 3, '#C3CBDD') + path('M-8 -47Q-12 -70 2 -88Q12 -70 8 -47Z', paint), scale, turn);

/**
 * The order matters, because both flower heads pick their tones by index: 0 is the lightest and 2
 * the deepest.
 */
type Tones = readonly [light: string, middle: string, deep: string];
/**
 * Both flower heads treat white specially to choose a cream face, but they test it differently:
 * marigold compares the array itself, roseHead only its first colour. A copy of this triple would
 * still give a rose the cream face, but not a marigold.
 */
const white: Tones = ['#FFFFFF', '#EFEDF5', '#D8D5E6'];
/**
 * Serves as a flower's own colour and also as the painted half of a white marigold. Its middle
 * tone is the same yellow that the brush carries in the first scene and on the cover.
 */
const yellow: Tones = ['#FFE07A', '#FBC23E', '#EE9F2A'];
/**
 * Only the first rose wears this. The burning one in the kitchen garden scene brings its own,
 * fiercer reds.
 */
const crimson: Tones = ['#F47C74', '#E2504F', '#BE3543'];

/**
 * A glance works twice: the whole face slides 5 units for each unit of look, and the same look
 * goes on to the eyes. So [0.7, -0.7] moves the face by 3.5 to the right and 3.5 up before the
 * eyes add their part. Calm brows are not drawn at all, which is why the table of brow strokes has
 * no entry for them. Only eyes has no default and must be given.
 */
const features = ({ look = [0, 0], eyes, brows = 'calm', mouth = 'smile' }: Mood) =>
  at(look[0] * 5, look[1] * 5, at(0, -4, eye(-14, eyes, look) + eye(14, eyes, look)) + at(0, -4, mouths[mouth]('#8A4A2E'), 0.86) + oval(-26, 10, 7, 5, '#E8647A', 'opacity=".45"') + oval(26, 10, 7, 5, '#E8647A', 'opacity=".45"') + (brows === 'calm' ? '' : line({ up: 'M-24 -22q7 -7 14 -3M10 -25q7 -4 14 3', worried: 'M-25 -17q9 -2 14 -9M11 -26q5 7 14 9', cross: 'M-25 -24q8 1 14 7M11 -17q6 -6 14 -7' }[brows], '#8A4A2E', 3.6)));

/** Ruffles all around, 160 across. */
const marigold = (tones: Tones, mood: Mood, half?: Tones) => {
  // Spreads the dots evenly over a full turn, 6.283 being two pi in radians. With half given, dots
  // whose cosine is below 0.1 take its tones, which is the left side. In the ring of 13 a step is
  // about 27.7 degrees: dot 3 has cosine 0.12 and keeps its own colour, dots 4 to 9 change, and
  // dot 10 is back at 0.12. Thus six are painted and seven are not.
  const ring = (count: number, reach: number, size: number, index: 0 | 1 | 2) =>
    Array.from({ length: count }, (_, i) => { const turn = (i / count) * 6.283; return dot(reach * Math.cos(turn), reach * Math.sin(turn), size, (half && Math.cos(turn) < 0.1 ? half : tones)[index]); }).join('');
  // The rings go from the outside in and from deep to light, so each lies over the inner edge of
  // the one before. The innermost ring leaves a hole of radius 21, which the face disc of radius
  // 41 covers. The features come last, or the disc would hide them.
  return ring(13, 62, 20, 2) + ring(11, 50, 19, 1) + ring(9, 38, 17, 0) + dot(0, 0, 41, tones === white ? '#FFFDF6' : '#FFF0B5') + features(mood);
};

/** A rose: broad petals, one wrapped around the next, with a face among them. */
const roseHead = (tones: Tones, mood: Mood) => {
  // The oval is first moved up by reach and only then turned about the flower's centre, so an
  // angle of 0 gives the top petal and 180 the bottom one.
  const petal = (turn: number, reach: number, wide: number, high: number, fill: string) => at(0, 0, oval(0, -reach, wide, high, fill), 1, turn);
  // The order of the angles decides which petal wraps over which: the outer five start at the
  // bottom and finish with the top one, then the nearer five cover their inner ends. Where the
  // petals form left and right pairs, the right one gets the deeper tone. Behind the face lies a
  // disc of radius 43, and the face itself, radius 41, sits 2 lower, so a dark rim about 4 wide
  // shows at the top and fades out at the bottom.
  return (
    [-150, 150, -80, 80, 0].map((turn, i) => petal(turn, 44, 44, 36, tones[i % 2 ? 2 : 1])).join('') +
    [-115, 115, 180].map((turn, i) => petal(turn, 34, 40, 30, tones[i === 1 ? 1 : 0])).join('') + [-38, 38].map((turn, i) => petal(turn, 34, 38, 30, tones[i ? 1 : 0])).join('') +
    dot(0, 0, 43, tones[2]) + dot(-1, 2, 41, tones[0] === '#FFFFFF' ? '#FFFDF6' : '#FFC9BE') + features(mood)
  );
};

/**
 * Callers draw the stalk before the flower head, and set the head on or near (headX, headY), so
 * that the bloom hides the end of the stem. The second tone colours the stem and also goes to the
 * leaves.
 */
const stalk = (x: number, foot: number, headX: number, headY: number, tones: readonly [string, string] = ['#7DB95C', '#54934A']) => {
  // The middle point is pushed 10 to the right of the halfway mark, which gives the stem its bend.
  // For stalk(170, 800, 186, 560) it falls on (188, 680).
  const way = through([x, foot], [(x + headX) / 2 + 10, (foot + headY) / 2], [headX, headY]);
  // The leaves hang at fixed distances, 30 and 56 below the middle, whatever the height. A stalk
  // less than 112 tall would put the lower leaf beneath its own foot; the shortest one drawn with
  // this helper is 150.
  return path(way, 'none', `stroke="${tones[1]}" stroke-width="14" stroke-linecap="round"`) + leaf((x + headX) / 2 + 8, (foot + headY) / 2 + 30, 92, tones[0], tones[1], -62, 0.34) + leaf((x + headX) / 2 + 8, (foot + headY) / 2 + 56, 86, tones[0], tones[1], 60, 0.34);
};

/** A round tin with seven little bowls, seen from above its rim; 240 across. */
const tin = (colours: readonly string[]) =>
  path('M-120 0V54A120 46 0 0 0 120 54V0Z', '#AEB7CC') + path('M-120 0V54A120 46 0 0 0 -20 99V40Z', '#D4DAE8') + oval(0, 0, 120, 46, '#E9EDF6') + oval(0, 3, 108, 38, '#9AA4BC') +
  each([[0, 4], [-66, 2], [66, 2], [-34, -19], [34, -19], [-36, 25], [36, 25]], ([x, y], i) => oval(x, y, 31, 15, '#E9EDF6') + oval(x, y + 1, 25, 11, colours[i]!));
/**
 * The order follows the bowls in tin: middle, left, right, upper left, upper right, lower left,
 * lower right. Yellow therefore lies in the middle. A list needs seven entries, since the
 * exclamation mark in tin only quiets the type check and a missing one would end up as an
 * undefined fill.
 */
const paints = ['#FBC23E', '#E2504F', '#7DB95C', '#5CB0DC', '#F27C97', '#8D70CB', '#F5944C'];
/**
 * Same bowl order as paints. Turmeric has to stay first, because the last scene swaps exactly that
 * entry for white, and the brush in the garden by the kitchen carries the same colour.
 */
const spices = ['#F5B52E', '#D8432F', '#7E9E4A', '#8A5B35', '#E9C58A', '#5B3A2C', '#C96B3A'];

/**
 * The blades stand on y 0 and the tallest reaches 62 above it, so y is the ground line at any
 * scale: at 1.3 the tuft is about 81 high.
 */
const tuft = (x: number, y: number, scale: number, fill = '#7DB95C') => at(x, y, path('M-34 4Q-36 -24 -48 -40Q-20 -30 -16 0Q-16 -40 -8 -62Q6 -34 4 0Q10 -30 30 -46Q24 -20 28 4Z', fill), scale);

/** All cheeks: he looks to the right, and blows. */
const wind = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    lit(around([-190, 40], [-210, -50], [-140, -110], [-60, -100], [0, -150], [90, -120], [150, -50], [166, 40], [110, 110], [0, 120], [-100, 124]), ['#FFFFFF', '#C4DDF0'], 16, 18) +
      line('M-150 -40C-190 -110 -90 -150 -80 -90S-140 -60 -126 -96M-20 -120C-30 -190 70 -200 60 -146S6 -130 22 -160', '#A9C9E6', 8) +
      oval(112, 30, 62, 56, '#E6F1FA') + oval(-30, 46, 56, 52, '#E6F1FA') + oval(118, 34, 30, 24, '#F5A9B6', 'opacity=".7"') + oval(-34, 50, 30, 24, '#F5A9B6', 'opacity=".7"') +
      at(0, -24, eye(-24, 'open', [1, 0.4]), 1.5) + at(94, -30, eye(0, 'open', [1, 0.4]), 1.5) + line('M-62 -64q22 2 38 16M78 -56q18 -16 38 -18', '#6F8FB5', 8) + oval(56, 50, 17, 20, '#8C5A78') + oval(58, 54, 10, 12, '#5E3556'),
    scale,
  );

/**
 * Painted from back to front: sky, hills, pond, wind, flowers, butterfly, stone and tin. The
 * string is built as soon as the module loads, so every helper and colour it uses must be declared
 * above it. The brush tip comes out near (575, 444), on the still white right side of the marigold
 * centred at (538, 522); moving either means moving the other. Rows mixing numbers with colours
 * lose their exact types, hence the + and String() around their values.
 */
const dabba =
  box(0, -20, 1200, 840, 0, '#D3EEF0') + path('M0 300Q420 200 1200 330V840H0Z', '#E4F3E4') + path(around([-40, 440, 0.3], [260, 380], [620, 440], [960, 390], [1240, 440, 0.3], [1240, 840, 0.3], [-40, 840, 0.3]), '#C2E2A9') +
  path(around([-40, 600, 0.3], [300, 560], [820, 590], [1240, 540, 0.3], [1240, 840, 0.3], [-40, 840, 0.3]), '#A5D184') +
  path(around([760, 800], [850, 716], [1010, 680], [1240, 670, 0.3], [1240, 840, 0.3], [740, 840, 0.3]), '#7CC6DC') + path(around([830, 820], [920, 752], [1060, 722], [1240, 716, 0.3], [1240, 840, 0.3]), '#93D3E4') +
  line('M330 214C480 220 540 130 680 150S900 300 1010 330M340 262C520 300 640 230 760 290S940 420 1000 440M320 300C420 380 500 360 560 330', '#fff', 10, 'opacity=".9"') + line('M1010 330q50 14 40 -26t-44 -6', '#fff', 8, 'opacity=".9"') +
  wind(150, 210, 1.05) +
  stalk(170, 800, 186, 560) + at(186, 548, marigold(yellow, { eyes: 'happy', mouth: 'grin', look: [0.3, -0.2] }), 1.25, -8) +
  stalk(352, 820, 340, 640) + at(338, 646, roseHead(crimson, { eyes: 'open', look: [0.7, -0.7] }), 1.1, 6) +
  stalk(520, 820, 536, 530) + at(538, 522, marigold(white, { eyes: 'wide', look: [0.5, -1], brows: 'up', mouth: 'oh' }, yellow), 1.35, 4) +
  stalk(716, 830, 706, 680) + at(704, 682, roseHead(white, { eyes: 'half', brows: 'worried', mouth: 'oh' }), 1.05, -10) + path(ribbon([650, 760, 9], [640, 720, 13], [672, 684, 11]), '#7DB95C') +
  at(700, 478, jhilmil({ head: [-8, -250], neck: [0, -204], hip: [22, -116], look: [-0.6, 0.8], tilt: -12, mouth: 'bite', arms: [{ elbow: [44, -150], hand: [70, -190], holds: 'open' }, { elbow: [-50, -150], hand: [-66, -104], holds: 'grip' }], held: brush(-76, -85, -152, '#FBC23E', 0.72), legs: [{ knee: [66, -96], foot: [86, -52], turn: 30 }, { knee: [46, -70], foot: [74, -26], turn: 30 }] }, 6), 1.18) +
  // One more breath, and it is gone.
  path(around([880, 690, 0.3], [900, 622], [990, 590], [1090, 606], [1130, 660], [1140, 700, 0.3], [1000, 716]), '#B7AEBF') + path(around([880, 690, 0.3], [900, 622], [990, 590], [1040, 598], [980, 640], [960, 706, 0.3]), '#CFC7D6') +
  at(1040, 548, tin(paints), 0.86, 17) + each([[1160, 590, '#F27C97', 12], [1176, 640, '#5CB0DC', 9], [1130, 628, '#FBC23E', 8]], ([x, y, fill, size]) => at(+x, +y, path('M0 -16C6 -6 11 -2 11 6A11 11 0 0 1 -11 6C-11 -2 -6 -6 0 -16Z', String(fill)), +size / 9)) +
  tuft(60, 800, 1.3) + tuft(820, 700, 0.9, '#8CC06C') + tuft(440, 800, 1);

/**
 * The trim colours tail and fins. The pattern is finished markup rather than a colour name, laid
 * over the body, and an empty string leaves the fish plain. In fish, a mood without a mouth
 * laughs, brows are ignored, and a scale pair with a negative first number makes it swim to the
 * left.
 */
interface FishLook { tones: readonly [string, string]; trim: string; pattern: string }
/** 230 long, swimming to the right. */
const fish = (x: number, y: number, scale: number | readonly [number, number], turn: number, { tones, trim, pattern }: FishLook, mood: Mood = { eyes: 'happy' }) =>
  at(
    x,
    y,
    path(around([-76, 0], [-130, -54], [-142, -40, 0.6], [-122, 0], [-142, 42, 0.6], [-130, 56]), trim) + path(around([-40, -48], [-10, -94], [50, -70, 0.6], [40, -44]), trim) +
      lit(around([-92, 0], [-40, -56], [30, -62], [92, -26], [104, 6], [80, 42], [20, 60], [-46, 50]), tones, 6, 10, pattern) + path(around([-10, 18], [-48, 62], [-20, 74], [16, 34]), trim) +
      at(66, -12, eye(-12, mood.eyes, mood.look ?? [0, 0]) + eye(16, mood.eyes, mood.look ?? [0, 0]), 1.2) + at(74, -4, mouths[mood.mouth ?? 'laugh']('#6B3348'), 0.86) + oval(34, 14, 10, 7, '#E8647A', 'opacity=".45"'),
    scale,
    turn,
  );
/**
 * The bars run from -70 to 70, past the back at about -62 and the belly at about 60, so they leave
 * no gap at the edge. Both stay behind the face, which sits around x 66.
 */
const bars = (colour: string) => line('M-56 -70V70M-14 -70V70', colour, 18);
/**
 * Each row is x, y and radius. All five spots keep to the rear and middle of the body, clear of
 * the eyes.
 */
const rounds = (colour: string) => each([[-50, -14, 11], [-20, 20, 13], [-4, -26, 10], [-60, 22, 8], [20, 36, 9]], ([x, y, r]) => dot(x, y, r, colour));
/**
 * Each t repeats the previous curve bent the other way, so one q and two t make a wave 120 long,
 * from x -90 to 30, ending before the face.
 */
const waves = (colour: string) => line('M-90 -20q20 -16 40 0t40 0t40 0M-90 16q20 -16 40 0t40 0t40 0', colour, 9);

/**
 * The water is painted after the butterfly and the splash, and that is what sinks them: her hip
 * lands at 350 - 110 = 240, just below the surface at about 232, and the splash has its base at
 * 270. Pad and frog follow the water because they sit on top of it. The streaks of colour start
 * behind the tin, which is drawn over them turned by 160, nearly upside down, so they seem to pour
 * out of it.
 */
const splash =
  box(0, -20, 1200, 840, 0, '#FCE7CF') + dot(980, 60, 130, '#FFF3DF') +
  path(around([-40, 120, 0.3], [160, 96], [330, 150], [420, 230], [440, 300, 0.3], [-40, 300, 0.3]), '#A5D184') + stalk(60, 220, 52, 60) + at(52, 44, marigold(white, { eyes: 'wide', brows: 'worried', mouth: 'oh', look: [1, 0.6] }), 0.8) +
  at(250, 350, jhilmil({ head: [26, -236], neck: [10, -192], hip: [-30, -110], look: [0.8, 0.8], tilt: 10, eyes: 'wide', brows: 'worried', mouth: 'gasp', arms: [{ elbow: [70, -150], hand: [66, -212] }, { elbow: [-34, -150], hand: [-20, -208], flip: true }] }, -4), 1) +
  lit(around([548, 270, 0.3], [536, 180], [486, 126, 0.4], [566, 146], [612, 196, 0.6], [622, 120], [652, 52, 0.4], [682, 122], [688, 196, 0.6], [730, 150], [812, 122, 0.4], [764, 176], [748, 270, 0.3]), ['#A9E0EA', '#6FC4D6'], 12, 4) + each([[500, 90, '#FBC23E'], [640, 30, '#F27C97'], [800, 96, '#8D70CB'], [720, 40, '#7DB95C']], ([x, y, fill]) => dot(+x, +y, 11, String(fill))) +
  // Under the water.
  path('M0 232Q100 212 200 232T400 232T600 232T800 232T1000 232T1200 232V840H0Z', '#5CBFD2') + path('M0 380Q300 330 620 372T1200 350V840H0Z', '#4AAEC6') + path('M0 560Q400 500 800 552T1200 530V840H0Z', '#3C9BB8') +
  path(around([-40, 250, 0.3], [300, 250], [410, 300], [330, 400], [180, 520], [90, 700], [100, 840, 0.3], [-40, 840, 0.3]), '#8A7A5C') + path(around([-40, 250, 0.3], [250, 250], [340, 296], [250, 390], [110, 510], [30, 700], [30, 840, 0.3], [-40, 840, 0.3]), '#A08E6C') +
  each([[120, 330, 26], [220, 300, 16], [90, 440, 18], [40, 560, 24], [170, 400, 12]], ([x, y, r]) => oval(x, y, r, r * 0.7, '#B6A582')) +
  path(around([60, 840, 0.3], [300, 752], [700, 740], [1240, 700, 0.3], [1240, 840, 0.3]), '#E5CF9A') +
  // Colours in the water.
  [['#FFDD7A', 'M640 440C560 520 690 550 640 630'], ['#FFB0C6', 'M700 440C800 450 780 540 870 520'], ['#C5ACF5', 'M600 420C500 400 470 520 372 500'], ['#A9E59B', 'M690 400C790 350 880 400 1000 340'], ['#FFBB8C', 'M620 450C520 500 560 560 520 600']].map(([colour, way]) => path(way!, 'none', `stroke="${colour}" stroke-width="24" stroke-linecap="round"`)).join('') +
  at(650, 420, tin(paints), 0.9, 160) +
  fish(450, 610, 1.05, -24, { tones: ['#FFD25E', '#F2AE36'], trim: '#F27C97', pattern: bars('#F5944C') }) + fish(900, 470, [-1, 1], 22, { tones: ['#F79AB5', '#E27498'], trim: '#8D70CB', pattern: rounds('#FFF6E6') }) +
  fish(700, 680, 0.92, 12, { tones: ['#A78BDD', '#7F61BE'], trim: '#FBC23E', pattern: waves('#7FE0D0') }, { eyes: 'happy', mouth: 'laugh' }) + fish(1030, 690, [-0.84, 0.84], -28, { tones: ['#93DB86', '#62B35E'], trim: '#F5944C', pattern: bars('#FFF0A8') }) +
  fish(1060, 330, [-0.62, 0.62], -10, { tones: ['#FF9E6E', '#E87B4C'], trim: '#5CD0C4', pattern: rounds('#FFE07A') }) + fish(300, 480, 0.5, 20, { tones: ['#F4F7FC', '#C3D5E6'], trim: '#C3D5E6', pattern: '' }, { eyes: 'wide', mouth: 'oh', look: [1, 0] }) +
  each([[560, 560, 12], [590, 520, 8], [820, 620, 14], [850, 580, 9], [980, 600, 8], [360, 700, 12], [380, 660, 7], [1140, 440, 12], [1150, 400, 7]], ([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="#C9F0F2" stroke-width="4"/>`) +
  // Somebody’s nose was too close.
  oval(930, 236, 96, 15, '#6BAF62') + oval(926, 232, 90, 12, '#86C578') + at(930, 228, path(around([-48, 0, 0.4], [-44, -44], [-30, -66], [30, -66], [44, -44], [48, 0, 0.4]), '#7DB95C') + oval(0, -16, 28, 17, '#CDE7B0') + dot(-24, -70, 17, '#7DB95C') + dot(24, -70, 17, '#7DB95C') + at(-24, -70, eye(0, 'wide', [-1, 0.4]), 1.1) + at(24, -70, eye(0, 'wide', [-1, 0.4]), 1.1) + line('M-24 -40Q0 -26 24 -40', '#3B6E3C', 4) + dot(-4, -50, 8, '#F27C97') + dot(30, -30, 7, '#5CB0DC') + dot(-36, -22, 6, '#FBC23E')) +
  line('M1130 760q-20 -40 0 -70t0 -70M1170 770q18 -40 0 -80t6 -60M250 790q-20 -40 0 -70t-4 -60', '#2F8F7C', 14);

/**
 * Drawn from the neck down, with the hem at y 120. Each of the six places gets four small ovals a
 * quarter turn apart, each shifted 4 from the centre so that they meet there as a flower. The
 * angles are wrapped in rows of one because the callback takes a row apart.
 */
const kurta = lit(around([-13, -4, 0.3], [13, -4, 0.3], [34, 8], [38, 56], [52, 120, 0.2], [-52, 120, 0.2], [-38, 56], [-34, 8]), ['#5CC2B4', '#3C9E92'], 12, 0, each([[-20, 30], [16, 40], [-6, 62], [-34, 84], [22, 84], [0, 104]], ([x, y]) => each([[0], [90], [180], [270]], ([turn]) => at(x, y, oval(0, -4, 2.6, 4.4, '#FFE9B0'), 1, turn)))) + line('M-13 0Q0 14 13 0', '#FBC95A', 6);
/**
 * The sleeve repeats the lighter tone of the kurta, so the two must change together. Her skin is
 * also used by itself in the window scene, for a short ribbon laid over the tin after it is drawn;
 * a new skin tone here needs the same change there.
 */
const gudiya: Person = { skin: skins[1], hair: 'plaits', accent: '#E2504F', clothes: kurta, sleeve: '#5CC2B4', sleeveLength: 0.4, arms: 14 };

/**
 * The house comes first, then the girl, then the sill and the tin, so the tin stands in front of
 * her. The flames go in before the rose, whose petals hide their lower ends. Their colour comes
 * from turn % 60: it is 0 for -60, 0 and 60, giving orange, and not 0 for -30 and 30, giving
 * yellow. The tongue is joined to the rose's own markup, so it grows and tilts with the head.
 */
const spicy =
  box(0, -20, 1200, 840, 0, '#FBE3B4') + dot(900, 190, 330, '#FDEDCB') + dot(900, 190, 200, '#FFF7E2') + path(around([560, 560, 0.3], [820, 470], [1040, 500], [1240, 450, 0.3], [1240, 840, 0.3], [560, 840, 0.3]), '#C9DF9A') +
  // The house.
  box(-20, -20, 640, 860, 0, '#F3A77C') + box(596, -20, 26, 860, 0, '#DC8A60') + box(-20, 640, 640, 200, 0, '#E58F66') + each([[40, 70], [96, 70], [68, 96], [480, 560], [536, 560], [508, 586], [40, 690], [96, 690], [540, 720]], ([x, y]) => box(x, y, 48, 18, 5, '#E9946A')) +
  box(76, 70, 420, 480, 12, '#2F7F8E') + box(100, 94, 372, 456, 4, '#6B4A66') + path('M100 94H472V230Q300 300 100 210Z', '#7C5876') +
  box(-46, 70, 120, 480, 8, '#4FA9B5') + line(Array.from({ length: 17 }, (_, i) => `M-30 ${i * 27 + 96}h88`).join(''), '#2F7F8E', 7) + box(498, 70, 84, 480, 8, '#4FA9B5') + line(Array.from({ length: 17 }, (_, i) => `M512 ${i * 27 + 96}h56`).join(''), '#2F7F8E', 7) +
  at(280, 680, figure(gudiya, { head: [10, -282], neck: [4, -230], hip: [-6, -110], look: [0.8, 0.3], tilt: 8, mouth: 'laugh', brows: 'up', arms: [{ elbow: [92, -130], hand: [120, -92] }, { elbow: [-58, -140], hand: [0, -98] }] }), 1.5) +
  box(56, 546, 540, 30, 8, '#FFF3DF') + box(56, 566, 540, 12, 5, '#D9B896') +
  at(420, 486, tin(spices), 1.02) + path(ribbon([326, 512, 15], [346, 530, 14]), skins[1]) +
  // Turmeric for one, chilli for the other.
  stalk(742, 840, 730, 520) + at(726, 506, marigold(white, { eyes: 'happy', mouth: 'grin', look: [0.2, -0.5] }, yellow), 1.3, -6) +
  at(842, 428, jhilmil({ head: [-14, -246], neck: [-4, -200], hip: [26, -116], look: [-0.7, 0.9], tilt: -14, mouth: 'smile', held: brush(-62, -96, -150, '#F5B52E', 0.72), arms: [{ elbow: [44, -176], hand: [84, -206], holds: 'open' }, { elbow: [-44, -150], hand: [-52, -112], holds: 'grip' }], legs: [{ knee: [70, -100], foot: [94, -60], turn: 30 }, { knee: [50, -74], foot: [82, -34], turn: 30 }] }, 2), 1) +
  line('M1000 800Q1050 740 1040 640', '#54934A', 15) + path(ribbon([1036, 700, 10], [1096, 650, 17], [1140, 570, 12]), '#7DB95C') + path(ribbon([1038, 710, 10], [960, 670, 17], [922, 596, 12]), '#7DB95C') +
  each([[-60], [-30], [0], [30], [60]], ([turn]) => at(1040, 556, path('M0 -104C14 -126 -12 -136 6 -162C22 -146 30 -122 14 -104Z', turn % 60 ? '#FBC23E' : '#F5803E'), 1, turn)) +
  at(1040, 556, roseHead(['#FF6A52', '#E8402F', '#BE2A2A'], { eyes: 'tight', brows: 'worried', mouth: 'gasp' }) + path('M-9 24Q0 20 9 24L10 46Q0 56 -10 46Z', '#F78FA4') + line('M0 28V42', '#D9617F', 2.6), 1.4, 8) + path('M926 486q10 16 0 22t-12 -6q0 -7 12 -16ZM1160 470q10 16 0 22t-12 -6q0 -7 12 -16Z', '#7CC6DC') +
  // Help is near.
  at(1150, 790, lit(around([-56, 0, 0.3], [-60, -76, 0.3], [34, -76, 0.3], [40, 0, 0.3]), ['#7FA8DC', '#5C83BC'], 12, 0) + line('M-58 -40L-104 -84', '#5C83BC', 14) + path('M-118 -78L-96 -104L-86 -92L-108 -68Z', '#7FA8DC') + line('M-30 -76Q-10 -124 30 -70', '#5C83BC', 9), 1) + tuft(650, 810, 1.2) + tuft(880, 800, 1);

/**
 * With as const this is a fixed pair rather than a list of any length, so it can be handed whole
 * to lit, while its first colour also serves alone for rims and jar lids.
 */
const steel = ['#E9ECF3', '#B3BACB'] as const;
/**
 * The origin is the middle of the plate, and the parts are stacked from there: plate, rice, bowl,
 * then what is in it. The bowl's side runs from x -34 to 86 at y -48, and the rim oval, 60 to each
 * side of 26, has to match that width. The filling is 8 narrower on each side, which leaves the
 * rim showing. Steam is white and needs a darker wall behind it.
 */
const meal = (x: number, y: number, scale: number) =>
  at(x, y, oval(0, 8, 150, 30, '#9AA2B6') + oval(0, 0, 150, 30, steel[0]) + oval(0, 3, 130, 23, '#C9CFDD') + path('M-122 2Q-110 -34 -78 -32T-30 4Z', '#FFFDF6') + lit('M-34 -48H86L70 4Q26 18 -18 4Z', steel, 16, 0) + oval(26, -48, 60, 15, steel[0]) + oval(26, -47, 52, 11, '#FFFFFF') + oval(10, -49, 16, 4, '#ECEAF2') + dot(46, -46, 4, '#E3E0EC') + line('M6 -74q-12 -16 0 -32t0 -30M44 -74q-12 -16 0 -32t0 -30', '#fff', 7, 'opacity=".75"'), scale);

/**
 * The drape crosses from the left shoulder to the right of the hem, with the gold border laid over
 * it. The small triangle at the neck is bare skin, so its colour must be the same as the skin
 * given in dadi.
 */
const saree =
  lit(around([-14, -4, 0.3], [14, -4, 0.3], [42, 8], [48, 60], [52, 118, 0.2], [-52, 118, 0.2], [-48, 60], [-42, 8]), ['#F7C9D3', '#E29DB0'], 12, 0) + path('M-40 6L-10 -2L50 96L50 118H6Z', '#A5435C') + path('M-30 3L-16 -1L50 108V118H34Z', '#F3B73F') + path('M-13 -4L0 12L13 -4Z', skins[2]);
/**
 * The sleeve has the colour of the drape, not the pink of the cloth beneath, and it must be
 * changed along with the drape in saree.
 */
const dadi: Person = { skin: skins[2], hair: 'bun', colour: greyHair, accent: '#FFFFFF', adult: true, bindi: true, clothes: saree, sleeve: '#A5435C', sleeveLength: 0.36, shoulders: 40, arms: 15, headSize: 1.04 };
/**
 * The front seam and its two buttons are passed to lit as the detail on the cloth, in the same
 * neck-based coordinates as the outline.
 */
const whiteKurta = lit(around([-14, -4, 0.3], [14, -4, 0.3], [42, 6], [46, 56], [46, 118, 0.2], [-46, 118, 0.2], [-46, 56], [-42, 6]), ['#FFFDF6', '#DCD8E6'], 12, 0, line('M0 0V70', '#E4CFAE', 4) + dot(0, 26, 3, '#C9A56E') + dot(0, 50, 3, '#C9A56E'));
/**
 * Moustache and brows share a near white that is set apart from the hair colour. His spectacles
 * are not part of him here: the last scene puts them in his hands through the pose.
 */
const dadaji: Person = { skin: skins[2], hair: 'thin', colour: greyHair, adult: true, moustache: '#F4F2F7', brow: '#F4F2F7', clothes: whiteKurta, sleeve: '#F0EBF5', sleeveLength: 0.9, shoulders: 42, arms: 15, headSize: 1.04 };

/**
 * The glow behind the window has a radius of 310, far wider than the pane, so it needs inside to
 * keep it within the frame; the window bars come after and cross over everything outdoors. The
 * table is painted after the three people and hides whatever of them lies below it, and the plates
 * and tin follow. The tin's list is white plus spices from the second entry on: still seven
 * colours, with only the middle bowl changed.
 */
const whiteDal =
  box(0, -20, 1200, 840, 0, '#F6C9A0') + box(0, -20, 1200, 70, 0, '#E9B184') + box(0, 470, 1200, 200, 0, '#EDB88C') + line('M0 470H1200', '#DDA276', 6) +
  // The window, and what glows in it.
  box(440, 40, 520, 450, 14, '#2F7F8E') +
  inside(
    box(464, 64, 472, 402, 4, '#fff'),
    box(464, 64, 472, 402, 0, '#2E3777') + dot(700, 450, 310, '#474C96') + dot(700, 460, 230, '#7C639D') + dot(700, 470, 160, '#C98A8C') + each([[500, 100], [600, 84], [880, 110], [820, 160], [520, 190]], ([x, y]) => dot(x, y, 4, '#FFF1C4')) +
      path('M464 400Q700 340 936 390V480H464Z', '#5E8B4C') +
      each([[500, 410, 0.5], [560, 372, 0.56], [624, 400, 0.62], [700, 360, 0.62], [772, 396, 0.66], [846, 366, 0.56], [908, 404, 0.54]], ([x, y, s]) => line(`M${x} ${y}V480`, '#54934A', 7) + at(x, y, marigold(yellow, { eyes: 'happy' }), s)) +
      at(560, 268, jhilmil({ head: [0, -236], neck: [0, -192], hip: [0, -110], look: [0.6, 0.2], eyes: 'happy', mouth: 'laugh', arms: [{ elbow: [44, -170], hand: [64, -214], holds: 'open' }, { elbow: [-40, -140], hand: [-30, -100] }], legs: [{ knee: [10, -76], foot: [4, -40] }, { knee: [-10, -76], foot: [-14, -40] }] }, 4), 0.62),
  ) +
  line('M700 64V466M464 210H936', '#2F7F8E', 12) + box(410, 482, 580, 24, 8, '#FFF3DF') + box(410, 498, 580, 10, 4, '#D9B896') +
  // Ladles, and the shelf.
  box(30, 150, 330, 16, 5, '#A86C42') + each([[70, '#E2504F'], [140, '#7DB95C'], [210, '#5CB0DC'], [280, '#F5944C']], ([x, fill]) => box(+x, 92, 50, 58, 8, String(fill)) + box(+x - 3, 84, 56, 14, 5, steel[0])) +
  line('M1020 90H1180M1050 90v90M1100 90v104M1150 90v84', '#8A93AB', 8) + dot(1050, 196, 22, '#AEB7CC') + oval(1100, 212, 18, 26, '#D4DAE8') + dot(1150, 190, 20, '#AEB7CC') +
  at(900, 812, figure(dadi, { head: [-16, -306], neck: [-6, -252], hip: [10, -110], look: [-0.8, -0.3], tilt: -9, eyes: 'happy', brows: 'up', mouth: 'laugh', arms: [{ elbow: [74, -160], hand: [30, -120] }, { elbow: [-86, -196], hand: [-114, -276], holds: 'point' }] }), 1.34) +
  at(240, 800, figure(dadaji, { head: [10, -300], neck: [4, -246], hip: [0, -100], look: [0.5, 0.8], tilt: 7, eyes: 'wide', brows: 'up', mouth: 'oh', held: at(18, -172, path('M-30 -8L10 -16L34 20L6 44L-34 30Z', '#7CC6DC') + '<g fill="#fff" fill-opacity=".6" stroke="#6B4A66" stroke-width="5"><circle cx="-20" cy="-6" r="17"/><circle cx="24" cy="-12" r="17"/><path d="M-3 -10q5 -5 10 -1M41 -16l16 -14" fill="none"/></g>'), arms: [{ elbow: [86, -120], hand: [64, -160], holds: 'pinch' }, { elbow: [-70, -120], hand: [-18, -152], holds: 'grip' }] }), 1.38) +
  // Somebody knows where the turmeric went.
  at(640, 836, figure(gudiya, { head: [0, -258], neck: [0, -206], hip: [0, -100], look: [0.5, -0.5], eyes: 'open', brows: 'worried', mouth: 'bite', arms: [{ elbow: [62, -130], hand: [30, -160] }, { elbow: [-62, -130], hand: [-30, -160], flip: true }] }), 1.05) +
  box(-20, 690, 1240, 160, 0, '#B9733F') + box(-20, 682, 1240, 20, 8, '#CF8C55') + meal(290, 706, 1.1) + meal(930, 710, 0.94) + at(600, 664, tin(['#FFFDF6', ...spices.slice(1)]), 0.74);

/**
 * The marigold is at scale 3, and the brush tip comes to about (603, 443), among the unpainted
 * petals on its right. The meadow is laid over stalk and flower, hiding the foot of the stem at y
 * 900, and the tin and tufts then stand on the meadow.
 */
const cover =
  box(0, 0, 1200, 800, 0, '#BFE6E0') + dot(560, 420, 520, '#D2EFEA') + dot(560, 420, 370, '#E8F7F0') +
  stalk(430, 900, 420, 640) + at(410, 480, marigold(white, { eyes: 'happy', mouth: 'laugh', look: [0.4, -0.4] }, yellow), 3, -4) +
  at(884, 600, jhilmil({ head: [-22, -242], neck: [-8, -196], hip: [30, -110], look: [-0.8, 0.5], tilt: -12, mouth: 'bite', brows: 'up', held: brush(-92, -122, -112, '#FBC23E', 0.9), arms: [{ elbow: [46, -170], hand: [84, -206], holds: 'open' }, { elbow: [-46, -136], hand: [-72, -130], holds: 'grip' }], legs: [{ knee: [70, -90], foot: [92, -46], turn: 30 }, { knee: [52, -64], foot: [82, -20], turn: 30 }] }, 4), 1.7) +
  path('M-20 740Q500 690 1220 730V820H-20Z', '#A5D184') + at(930, 690, tin(paints), 1.25) + tuft(120, 780, 1.8) + tuft(660, 790, 1.4);

/**
 * The scenes are in story order: painting in the wind, the tin in the pond, spices instead of
 * paints, and the white meal that follows from it. Each is a finished string by now, so nothing is
 * drawn anew when the story is read.
 */
export const butterfly: StoryArt = { scenes: [dabba, splash, spicy, whiteDal], cover };
