/*
 * Draws the banyan and the creatures in and around it, together with the three motions that belong
 * to them alone: the peacock's feathers, the butterfly's flight and the crocodile's jaws.
 * Everything else that moves uses ready-made helpers such as swing, flap and contour. Nested
 * groups add up their movements, and later shapes cover earlier ones. The snake's hood is given as
 * pairs of outlines with the same sequence of curves, and an edit to one should keep that match.
 */
import { beats, between, wave } from '../../rig/curves';
import { move, turn, type Motions } from '../../rig/motions';
import { contour, flap, lean, moving, reveal, swing } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, group, line, oval, ovalOutline, path, sheet } from '../../rig/paper';
import { echo, eye, flower, groundShadow, leaf, ripple, seeds } from '../../rig/pieces';
import { tree } from '../tree';

/**
 * Five hanging roots swing from y 56, with none between x 42 and 82. Odd ones reach down to 96,
 * even ones to 88, and the line starts 2 above the pivot.
 */
export const banyan = () =>
  tree({ sways: 9, hanging: [18, 30, 42, 82, 96].map((x, index) => swing([x, 56], 6, 1.2, line(`M${x} 54Q${x + 2} 72 ${x - 1} ${index % 2 ? 96 : 88}`, index % 2 ? P.earth : P.brown, 2.6))).join('') });

/** Only the head turns, and the eyes with it. */
export const owl = () =>
  sheet('M8 92Q40 86 66 90Q92 90 112 84L112 91Q90 98 64 97Q36 96 8 100Z', P.brown, 0.8) +
  leaf(100, 88, 0.8, P.leaf, 130) +
  sheet('M32 62Q34 44 60 43Q86 44 88 62Q90 84 76 91Q60 95 44 91Q30 84 32 62Z', P.earth) +
  path('M44 66Q60 60 76 66Q80 82 70 89Q60 92 50 89Q40 82 44 66Z', P.tan) +
  line('M50 71l3 3l3 -3M60 71l3 3l3 -3M54 78l3 3l3 -3M64 78l3 3l3 -3M58 85l3 3l3 -3', P.earth, 1.5) +
  sheet('M33 60Q28 76 38 89Q46 82 43 62Z', P.brown, 0.6) + sheet('M87 60Q92 76 82 89Q74 82 77 62Z', P.brown, 0.6) +
  line('M48 90L48 95M53 91L53 96M67 91L67 96M72 90L72 95', P.gold, 3) +
  swing(
    [60, 53],
    24,
    1.1,
    sheet('M33 40Q32 24 35 13Q45 17 50 20Q60 17 70 20Q75 17 85 13Q88 24 87 40Q86 57 60 58Q34 57 33 40Z', P.earth) +
      path(ovalOutline(47, 37, 12.4), P.cream) + path(ovalOutline(73, 37, 12.4), P.cream) +
      dot(48, 37, 7.4, P.mango) + dot(72, 37, 7.4, P.mango) + eye(48.6, 37, 4.4) + eye(71.4, 37, 4.4) +
      path('M56 42L64 42L60 50Z', P.gold) + line('M42 20L50 24M78 20L70 24', P.brown, 2.4),
  ) +
  echo(98, 44);

const fur = '#6b4a3c';

/**
 * The branch and its leaves stay put while the whole monkey swings below them about [50, 39]. The
 * tail has a swing of its own inside that group, so it trails the body at a slightly different
 * tempo.
 */
export const monkey = () =>
  sheet('M4 26Q40 20 72 25Q96 27 116 20L116 27Q94 34 70 32Q40 28 4 34Z', P.earth, 0.8) +
  leaf(104, 24, 0.9, P.leaf, 150) + leaf(16, 30, 0.8, P.mint, 190) +
  swing(
    [50, 39],
    46,
    1.25,
    swing([52, 74], 24, 1.4, line('M50 82Q34 92 30 80Q28 68 38 68Q44 70 41 76', fur, 4.6)) +
      line('M52 30Q44 44 52 56M58 62Q74 58 76 44', fur, 6) + dot(52, 29, 4, P.tan) + dot(76, 43, 3.8, P.tan) +
      line('M52 84Q46 94 54 100M62 84Q70 90 68 100', fur, 6) + oval(55, 101, 4.6, 2.8, P.tan) + oval(69, 101, 4.6, 2.8, P.tan) +
      sheet('M46 62Q46 52 58 51Q70 52 70 64Q72 84 60 88Q46 88 46 62Z', fur) + path('M51 68Q56 62 63 66Q66 78 59 84Q50 82 51 68Z', P.tan) +
      sheet('M56 52Q54 36 70 34Q86 35 87 50Q86 65 72 66Q58 65 56 52Z', fur) +
      path(ovalOutline(56.4, 48, 4.6), P.tan) + path('M63 46Q66 39 73 43Q80 39 83 46Q84 52 80 55Q82 62 73 63Q64 62 66 55Q62 52 63 46Z', P.tan) +
      eye(69.4, 47.6, 2.2) + eye(78, 47.6, 2.2) + line('M73 51.6L74.6 51.6', P.brown, 1.6) +
      lean([74, 59], 19, path('M67.6 57Q74 55.6 79.6 57Q79 62 74 62.4Q68.6 62 67.6 57Z', P.dark) + path('M69.6 60Q74 58.6 78 60Q76.6 62 74 62Q71 62 69.6 60Z', P.red)),
  );

/**
 * Each feather is drawn upright and turned twice about its root at 55, 87: by a fixed 4 degrees
 * per index, which leaves a narrow fan when folded, and by the motion. The index runs from -4 to
 * 4; an odd negative one gives -1 for the remainder, which still counts as true, so the colours
 * match on both sides. The peacock lists the outermost first, so the middle feather lies on top.
 */
const plume = (index: number) =>
  moving(
    'train-feather',
    [55, 87, index],
    group(
      sheet('M53 86Q49 50 50 26Q55 14 60 26Q61 50 57 86Z', index % 2 ? P.leaf : P.teal, 0.5) + line('M55 84L55 32', P.mint, 1) + path(ovalOutline(55, 27, 5.4, 6.6), P.mango) + dot(55, 27.6, 3.4, P.blue) + dot(55, 28.4, 1.7, P.dark),
      `rotate(${4 * index} 55 87)`,
    ),
  );

/** Nine feathers fan out one after another, and shiver when they stand. */
export const peacock = () =>
  groundShadow(60, 107, 34) +
  [-4, 4, -3, 3, -2, 2, -1, 1, 0].map(plume).join('') +
  line('M54 92L53 104M64 92L64 104M48 105L58 105M60 105L69 105', P.gold, 2.6) +
  line('M81 32L73 21M82.6 31L79.6 18M85 31L86.6 18.4M87 32L92.6 21', P.teal, 1.5) + dot(73, 20.4, 2, P.mango) + dot(79.4, 17.4, 2, P.mango) + dot(86.8, 17.6, 2, P.mango) + dot(93, 20.6, 2, P.mango) +
  sheet('M36 85Q40 72 54 71Q69 69 74 55Q77 47 74.6 41Q75 31 84.6 30.6Q93.6 32 92.6 41Q91 47 86.6 50Q89 62 86 74Q82 89 68 94Q50 98 41 93Q35 90 36 85Z', P.blue) +
  path('M82 52Q85 64 80 76Q76 86 66 92Q80 90 85 76Q88 62 86 51Z', '#5b8cb6') +
  sheet('M40 84Q46 73 60 75Q70 77 68 84Q60 92 48 91Q40 90 40 84Z', P.teal, 0.6) + line('M46 83Q52 79 60 80.4M49 87.4Q55 84 62 85', P.mint, 1.6) +
  path('M91.6 39L102 43.4L91 45Z', P.gold) + line('M80.6 36.6Q84.6 34.6 88.6 36.8M81 45.4Q85 47 88.6 45', P.white, 1.7) + eye(84.8, 41, 2.3);

/**
 * Only the right wing is drawn. The butterfly mirrors it with a matrix that turns x into 118 - x,
 * so its axis is x 59 and the tip at 98 lands at 20.
 */
const wing = () =>
  sheet('M59 68Q64 44 84 38Q100 36 98 52Q96 64 80 69Q92 72 90 84Q84 94 72 88Q62 82 59 70Z', P.coral, 0.8) + dot(86, 50, 5, P.mango) + dot(78, 80, 4, P.mango) + dot(75, 58, 2.4, P.cream) + dot(91, 44, 1.8, P.cream) + dot(84, 86, 1.6, P.cream);

/**
 * Both wings get the same hinge and the same figures, so they beat together. The mirroring sits
 * inside the flap, and the flowers stay outside the loop.
 */
export const butterfly = () =>
  line('M60 108Q58 100 61 94M92 108Q90 104 91 99M30 108Q33 103 31 98', P.leaf, 2.4) + flower(61, 92, 9, P.rose) + flower(91, 97, 6.6, P.mango, P.coral) + flower(31, 96, 6, P.lilac) +
  moving(
    'butterfly-loop',
    [58, 65],
    flap([59, 69], 0.7, 3, group(wing(), 'matrix(-1 0 0 1 118 0)')) +
      flap([59, 69], 0.7, 3, wing()) +
      line('M58 54Q54 44 47 42M60 54Q64 44 71 42', P.ink, 1.4) + sheet('M56 56Q59 52 62 56L62 82Q59 88 56 82Z', P.ink, 0.5) + dot(59, 54, 3.2, P.ink),
  );

const lizard = '#4f8f63';

/**
 * Only the start of each tooth is absolute; the rest is relative, so y shifts the whole row.
 */
const upperTeeth = (y: number) => path(`M87 ${y}l2 4l2 -4M95 ${y}l2 4l2 -4M103 ${y}l2 4l2 -4`, P.cream);

/** He lies like a log until the jaws open: the lower one falls, the long snout rises a little. */
export const croc = () =>
  groundShadow(60, 106, 50) + ripple(95, 100) +
  sheet('M42 76Q20 74 4 88Q6 94 16 93Q32 94 46 94Z', lizard, 0.8) +
  path('M10 86l4 -6l4 4l4 -7l5 4l4 -7l5 4l4 -6l5 4L40 84Z', P.teal) +
  swing([59, 80], 12, 1.5, path('M40 88L37 103Q42 106 48 103L49 88Z', '#3d7350') + path('M66 88L64 103Q69 106 75 103L75 88Z', '#3d7350')) +
  moving('jaw', [82, 74, 0.5], path('M74 72Q94 70 104 84Q96 92 74 92Z', P.red)) +
  moving('jaw', [82, 74, 1], path('M76 74Q92 72 107 86L76 92Z', P.red) + path('M80 80Q94 76 104 85L82 89Z', P.rose) + path('M76 84Q96 88 114 86Q117 89 113 91Q94 96 76 92Z', lizard) + path('M88 87l2 -3.6l2 3.6M97 87.4l2 -3.6l2 3.4M106 87l2 -3.4l2 3', P.cream)) +
  sheet('M30 82Q34 68 52 68Q68 65 80 70L85 86Q78 95 60 96Q36 96 30 82Z', lizard) +
  path('M34 74l4 -7l5 4l4 -7l6 4l5 -6l5 4l4 -4L62 70L42 74Z', P.teal) +
  path('M36 90Q50 86 72 90Q64 96 52 96Q40 95 36 90Z', P.pale) +
  moving(
    'jaw',
    [82, 74, -0.4],
    upperTeeth(84.6) + path('M68 74Q70 66 76 62Q81 56 87 62Q98 73 112 77Q117 81 112 85Q96 86 80 87Q68 86 68 74Z', lizard) + line('M88 81Q100 83 111 81.6', '#3d7350', 1.3) + dot(110, 78.6, 1, P.dark) + dot(86, 76, 2.2, '#7bb08a') + eye(80.6, 64, 3.2),
  ) +
  swing([48, 84], -10, 1.5, sheet('M44 84L42 103Q48 107 56 103L56 86Z', lizard, 0.5)) + swing([74, 84], 10, 1.5, sheet('M66 86L65 103Q71 107 78 103L77 87Z', lizard, 0.5));

/** Out of her coils she rises, and the narrow neck spreads into a hood. */
export const snake = () =>
  groundShadow(60, 107, 34) +
  sheet('M32 90Q32 78 54 76Q78 75 86 84Q90 93 74 96Q54 99 40 96Q32 94 32 90Z', P.leaf) + line('M42 83Q58 78 76 82', P.mint, 1.8) +
  swing(
    [68, 82],
    12,
    1.7,
    contour('M57 92C56 76 57 66 56 56C54 44 55 28 64 20C73 28 74 44 72 56C71 66 73 76 76 92C70 95 62 95 57 92Z', 'M57 92C56 76 58 68 53 60C38 50 38 24 64 14C90 24 90 50 75 60C70 68 73 76 76 92C70 95 62 95 57 92Z', P.teal) +
      contour('M60 52C57.6 46 58 36 61 30C61 36 61.4 44 62 52Z', 'M55 52C44 45 45 31 54 25C55 34 56 43 59 53Z', P.mango) +
      contour('M68 52C70.4 46 70 36 67 30C67 36 66.6 44 66 52Z', 'M73 52C84 45 83 31 74 25C73 34 72 43 69 53Z', P.mango) +
      path('M60 92Q58.6 70 60.4 52Q64 49.6 68 52Q68 70 72 92Z', P.pale) + line('M60.6 60L68 60M60.4 68L68.6 68M60.6 76L69.6 76M61 84L70.6 84', P.mint, 1.6) +
      reveal(0.19, 0.75, line('M64 37L64 46M64 46L61 50M64 46L67 50', P.red, 1.8)) +
      sheet('M52.4 26Q52 13 64 12Q76 13 75.6 26Q74 37 64 40Q54 37 52.4 26Z', P.leaf, 0.6) + path('M57 17Q60 14.4 64 14.4Q61 18 58.4 21Z', P.mint) + eye(58.8, 26.4, 2.9) + eye(69.2, 26.4, 2.9) + line('M59.6 33.4Q64 36.6 68.4 33.4', P.dark, 1.5),
  ) +
  path('M86 97Q98 100 105 90Q109 97 102 102Q94 106 84 104Z', P.teal) +
  sheet('M23 98Q22 88 36 88Q58 94 88 89Q99 95 88 103Q60 110 34 105Q24 103 23 98Z', P.teal) + line('M32 95Q58 101 86 95', P.mint, 2) + seeds([[40, 101.6], [54, 103.4], [68, 103], [81, 100.6]], P.mint, 1.4);

/**
 * The butterfly rises once to 19 while it goes 14 to the right and then 14 to the left, and it is
 * back where it began at u 1. Its turn stands after the move in the transform, so the pivot is
 * still in the drawing's own coordinates. For the crocodile, three parts share one hinge: with
 * shares of 1, 0.5 and -0.4 the lower jaw falls by 38, the red filling by 19, and the snout rises
 * by 15.2.
 */
export const canopyMotions: Motions = {
  'train-feather': ({ u, from, to }, [x = 0, y = 0, index = 0]) => {
    // Grows with the distance from the middle, alike on both sides: 0 for the centre and 0.056 for
    // the outermost pair, which therefore finishes at u 0.836, well before the end.
    const delay = 0.014 * Math.abs(index);
    // Blends the old state into the new one, so the same line opens the fan, folds it, and holds
    // it still when from equals to.
    const spread = from + (to - from) * between(u, delay, 0.78 + delay);
    // The factor to - from silences the shiver at rest. The ramps let it in between u 0.22 and
    // 0.52 and have it gone by 0.93, so the feathers stop exactly on their final angle.
    const flutter = (to - from) * Math.sin(34 * (u - delay)) * between(u, 0.22, 0.52) * (1 - between(u, 0.66, 0.93));
    // Fully spread, feather 4 turns by 46 on top of its fixed 16 and stands at 62 degrees; the
    // shiver moves it by 2 at most. Feather 0 stays upright throughout.
    return { transform: turn(index * (11.5 * spread + 0.5 * flutter), x, y) };
  },
  'butterfly-loop': ({ u }, [x = 0, y = 0]) => ({
    transform: `${move(14 * Math.sin(2 * Math.PI * u), -19 * Math.sin(Math.PI * u) ** 2)} ${turn(15 * wave(u, 1.5), x, y)}`,
  }),
  /** What lies between the jaws opens half as far, and fills the mouth. */
  jaw: ({ u }, [x = 0, y = 0, share = 1]) => ({ transform: turn(38 * share * beats(u, [0, 0, 0.12, -0.06, 0.32, 1, 0.62, 1, 0.82, 0.2, 0.94, 0, 1, 0]), x, y) }),
};
