import { beats, between, wave } from '../../rig/curves';
import { move, turn, type Motions } from '../../rig/motions';
import { flap, lean, moving, reveal, swing } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, group, line, oval, ovalOutline, path, sheet } from '../../rig/paper';
import { echo, eye, flower, groundShadow, leaf, ripple } from '../../rig/pieces';
import { tree } from '../tree';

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
  sheet('M38 80Q42 66 56 66Q66 62 68 48Q68 36 78 35Q88 36 88 46Q87 52 84 56Q86 80 74 90Q58 98 44 92Q36 88 38 80Z', P.blue) +
  path('M44 80Q54 70 66 74Q64 88 52 90Q43 88 44 80Z', P.teal) + line('M48 81Q54 77 60 79M50 86Q55 82 61 83', P.mint, 1.5) +
  line('M78 35L74 25M80 34L80 23M82 35L86 25', P.teal, 1.6) + dot(74, 24, 2, P.mango) + dot(80, 22, 2, P.mango) + dot(86, 24, 2, P.mango) +
  path('M87 43L98 47L87 50Z', P.gold) + path('M75 41Q80 38 85 41L84 45Q80 43 76 45Z', P.white) + eye(80.6, 43.2, 2);

const wing = () =>
  sheet('M59 68Q64 44 84 38Q100 36 98 52Q96 64 80 69Q92 72 90 84Q84 94 72 88Q62 82 59 70Z', P.coral, 0.8) + dot(86, 50, 5, P.mango) + dot(78, 80, 4, P.mango) + dot(75, 58, 2.4, P.cream) + dot(91, 44, 1.8, P.cream) + dot(84, 86, 1.6, P.cream);

export const butterfly = () =>
  line('M60 108Q58 100 61 94', P.leaf, 2.4) + flower(61, 92, 9, P.rose) +
  moving(
    'butterfly-loop',
    [58, 65],
    flap([59, 69], 0.7, 3, group(wing(), 'matrix(-1 0 0 1 118 0)')) +
      flap([59, 69], 0.7, 3, wing()) +
      line('M58 54Q54 44 47 42M60 54Q64 44 71 42', P.ink, 1.4) + sheet('M56 56Q59 52 62 56L62 82Q59 88 56 82Z', P.ink, 0.5) + dot(59, 54, 3.2, P.ink),
  );

const lizard = '#4f8f63';

/** He lies like a log until the jaw opens. */
export const croc = () =>
  groundShadow(60, 106, 50) +
  sheet('M42 76Q20 74 4 88Q6 94 16 93Q32 94 46 94Z', lizard, 0.8) +
  path('M10 86l4 -6l4 4l4 -7l5 4l4 -7l5 4l4 -6l5 4L40 84Z', P.teal) +
  swing([59, 80], 12, 1.5, path('M40 88L37 103Q42 106 48 103L49 88Z', '#3d7350') + path('M66 88L64 103Q69 106 75 103L75 88Z', '#3d7350')) +
  moving('jaw', [82, 74], path('M76 84Q96 88 114 86Q117 89 113 91Q94 96 76 92Z', lizard) + path('M84 86l2 -3l2 3M92 87l2 -3l2 3M100 87l2 -3l2 3M108 87l2 -3l2 2', P.cream)) +
  sheet('M30 82Q34 68 52 68Q66 66 72 64Q78 58 84 64Q98 74 112 78Q117 82 112 85Q96 86 80 85Q78 94 60 96Q36 96 30 82Z', lizard) +
  path('M34 74l4 -7l5 4l4 -7l6 4l5 -6l5 4l4 -4L62 70L42 74Z', P.teal) +
  path('M36 90Q50 86 72 90Q64 96 52 96Q40 95 36 90Z', P.pale) +
  path('M88 85l2 4l2 -4M96 85.4l2 4l2 -4M104 85l2 4l2 -4', P.cream) + dot(110, 79.6, 1, P.dark) +
  swing([48, 84], -10, 1.5, sheet('M44 84L42 103Q48 107 56 103L56 86Z', lizard, 0.5)) + swing([74, 84], 10, 1.5, sheet('M70 84L69 103Q75 107 82 103L81 86Z', lizard, 0.5)) +
  eye(79, 64.6, 2.7) +
  ripple(95, 100);

export const snake = () =>
  groundShadow(60, 107, 34) +
  sheet('M26 98Q24 86 42 84Q70 80 88 88Q98 96 86 103Q60 110 34 105Q26 103 26 98Z', P.teal) + line('M34 100Q60 106 84 99', P.mint, 2) +
  sheet('M34 90Q34 80 52 78Q74 76 82 84Q86 92 74 95Q54 98 40 95Q34 93 34 90Z', P.leaf, 0.7) + line('M42 90Q58 93 74 89', P.pale, 1.8) +
  path('M88 96Q100 98 106 90Q108 96 102 101Q94 105 86 102Z', P.teal) +
  swing(
    [68, 82],
    12,
    1.7,
    sheet('M58 84Q54 66 56 52Q46 46 45 34Q46 18 64 15Q82 18 83 34Q82 46 73 52Q72 66 76 84Q68 90 58 84Z', P.teal) +
      path('M60 84Q58 66 60 52Q64 50 69 52Q67 68 71 84Z', P.pale) + line('M60 60L68 60M60 68L68.4 68M60.6 76L69.6 76', P.mint, 1.6) +
      path('M49 34Q51 26 56 25Q54 36 56 46Q49 42 49 34ZM79 34Q77 26 72 25Q74 36 72 46Q79 42 79 34Z', P.mango) +
      reveal(0.19, 0.75, line('M64 37L64 46M64 46L61 50M64 46L67 50', P.red, 1.6)) +
      sheet('M54 27Q54 17 64 16Q74 17 74 27Q74 37 64 39Q54 37 54 27Z', P.leaf, 0.6) + eye(59.4, 26, 2.3) + eye(68.6, 26, 2.3) + line('M60 33Q64 35.4 68 33', P.dark, 1.3),
  );

export const canopyMotions: Motions = {
  'train-feather': ({ u, from, to }, [x = 0, y = 0, index = 0]) => {
    const delay = 0.014 * Math.abs(index);
    const spread = from + (to - from) * between(u, delay, 0.78 + delay);
    const flutter = (to - from) * Math.sin(34 * (u - delay)) * between(u, 0.22, 0.52) * (1 - between(u, 0.66, 0.93));
    return { transform: turn(index * (11.5 * spread + 0.5 * flutter), x, y) };
  },
  'butterfly-loop': ({ u }, [x = 0, y = 0]) => ({
    transform: `${move(14 * Math.sin(2 * Math.PI * u), -19 * Math.sin(Math.PI * u) ** 2)} ${turn(15 * wave(u, 1.5), x, y)}`,
  }),
  jaw: ({ u }, [x = 0, y = 0]) => ({ transform: turn(38 * beats(u, [0, 0, 0.12, -0.06, 0.32, 1, 0.62, 1, 0.82, 0.2, 0.94, 0, 1, 0]), x, y) }),
};
