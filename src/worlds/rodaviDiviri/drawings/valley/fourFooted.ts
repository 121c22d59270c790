import { reveal } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, line, ovalOutline, path, sheet } from '../../rig/paper';
import { eye, hatch, leaf, seeds } from '../../rig/pieces';
import { dinosaur, pillar, walkingLeg } from './dinosaur';

type Walker = Parameters<typeof walkingLeg>[0];

interface Legs {
  kind: Walker;
  width: number;
  near: string;
  far: string;
  toes?: string;
}

const legs = ({ kind, width, near, far, toes = P.cream }: Legs) => ({
  farLegs: walkingLeg(kind, [39, 78], true, pillar(39, 76, width - 1, far, toes)) + walkingLeg(kind, [64, 78], false, pillar(64, 76, width - 1, far, toes)),
  nearLegs: walkingLeg(kind, [31, 78], false, pillar(31, 76, width, near, toes)) + walkingLeg(kind, [73, 78], true, pillar(73, 76, width, near, toes)),
});

export const triceratops = () =>
  dinosaur({
    ...legs({ kind: 'triceratops', width: 11, near: P.teal, far: '#1f5f5b' }),
    tail: sheet('M40 58Q20 60 5 80Q4 86 10 84Q24 76 42 80Z', P.teal),
    body: sheet('M24 70Q24 50 46 48Q66 48 78 56Q84 72 74 84Q52 90 34 85Q24 80 24 70Z', P.teal) + hatch(36, 62, 4, P.mint) + hatch(42, 55, 4, P.mint) + path('M36 85Q54 78 74 83Q56 89 36 85Z', P.mint),
    head:
      sheet('M72 72Q58 62 60 44Q64 28 80 27Q86 32 88 40Q92 56 84 70Q78 76 72 72Z', P.mango) + seeds([[64, 52], [64, 44], [67, 37], [72, 32], [79, 30]], P.coral, 2.4) + line('M70 62Q66 50 72 40M78 64Q74 50 80 38', P.gold, 2) +
      sheet('M92 44Q98 30 110 24Q109 36 100 48Z', P.cream, 0.6) + sheet('M86 42Q88 28 97 19Q99 32 94 45Z', P.cream, 0.6) +
      sheet('M74 56Q74 42 88 41Q100 44 108 55L113 66Q113 72 107 71Q94 76 82 72Q74 67 74 56Z', P.teal) +
      sheet('M104 53Q108 47 112 43Q114 51 110 58Z', P.cream, 0.5) + path('M107 58L113 66Q113 72 107 71L103 69Q108 64 107 58Z', P.mango) + line('M92 70Q100 70 105 66', P.dark, 1.5) + eye(90, 52, 2.6),
    nods: [0, 0, 0.15, -7, 0.4, 19, 0.56, 20, 0.78, -4, 1, 0],
  });

const plates = [
  [28, 52, 0.75],
  [35, 46, 0.95],
  [43, 41, 1.15],
  [52, 39, 1.25],
  [61, 41, 1.1],
  [69, 46, 0.9],
  [76, 52, 0.7],
] as const;

export const stegosaurus = () =>
  dinosaur({
    ...legs({ kind: 'stego', width: 11, near: P.mint, far: '#62a384' }),
    behind: plates.map(([x, y, size]) => sheet(`M${x - 7 * size} ${y + 6}Q${x - 8 * size} ${y - 6 * size} ${x} ${y - 17 * size}Q${x + 8 * size} ${y - 6 * size} ${x + 7 * size} ${y + 6}Z`, P.coral, 0.5) + line(`M${x} ${y + 2}L${x} ${y - 10 * size}`, P.red, 1.4)).join(''),
    tail: path('M10 66L2 56L14 62ZM16 64L13 51L21 61Z', P.cream) + sheet('M40 60Q24 58 10 64Q4 68 9 72Q24 74 42 82Z', P.mint),
    tailMoves: { degrees: 22, swings: 1.1 },
    body: sheet('M24 70Q26 46 52 44Q76 46 82 66Q84 78 74 84Q52 90 34 85Q24 80 24 70Z', P.mint) + seeds([[36, 64], [44, 60], [53, 58], [62, 60], [40, 72], [50, 69], [60, 70]], P.leaf, 2) + path('M36 85Q54 78 74 83Q56 89 36 85Z', P.pale),
    head: sheet('M68 68Q72 56 84 58L96 64Q109 66 110 73Q110 79 102 79Q88 82 78 80Q66 78 68 68Z', P.mint) + line('M94 76.6Q102 77 107 74', P.teal, 1.5) + dot(106, 69.6, 1, P.teal) + eye(92, 68, 2.4),
    nods: [0, 0, 0.25, 8, 0.5, 6, 0.74, -3, 1, 0],
  });

export const brachiosaurus = () =>
  dinosaur({
    ...legs({ kind: 'brachio', width: 11, near: P.blue, far: '#356089' }),
    tail: sheet('M40 58Q20 62 3 84Q2 89 8 87Q22 78 42 78Z', P.blue),
    body: sheet('M22 70Q24 52 44 50Q62 50 74 46L84 60Q84 78 74 84Q52 90 34 85Q22 81 22 70Z', P.blue) + seeds([[34, 62], [42, 58], [50, 57], [38, 70], [47, 67], [56, 65]], P.sky, 2.2) + path('M34 85Q54 77 74 83Q56 89 34 85Z', P.sky),
    head:
      sheet('M62 66Q64 40 76 16Q80 9 87 12L92 20Q84 42 84 64Q74 74 62 66Z', P.blue) + line('M72 34L79 36M69 44L78 46M67 54L77 56', P.sky, 2.2) +
      sheet('M76 16Q78 5 90 6Q100 8 107 14Q110 19 105 22Q94 25 84 23Q76 22 76 16Z', P.blue, 0.8) + path('M86 7Q92 1 96 7Z', P.sky) + line('M94 20.6Q101 20.6 105 18', P.dark, 1.4) + dot(103, 13.6, 0.9, P.dark) +
      reveal(0.18, 0.82, leaf(106, 21, 0.9, P.leaf, 84)) + eye(90, 13, 2.3),
    nods: [0, 0, 0.15, 4, 0.45, -16, 0.61, -12, 0.68, -16, 0.85, -5, 1, 0],
  });

const studs = [[32, 62], [40, 56], [49, 53], [58, 54], [67, 58], [36, 70], [45, 65], [54, 63], [63, 66], [71, 68]] as const;

export const ankylosaurus = () =>
  dinosaur({
    ...legs({ kind: 'ankylo', width: 11, near: P.earth, far: '#8e5236' }),
    tail: sheet('M40 66Q24 66 14 68L14 75Q26 78 42 80Z', P.earth) + sheet(ovalOutline(9, 70, 8.4, 8), P.brown, 0.7) + seeds([[6, 67], [11, 73]], P.tan, 1.8),
    tailMoves: [0, 0, 0.24, 17, 0.4, 22, 0.55, -32, 0.65, -21, 0.82, 4, 1, 0],
    body: sheet('M20 76Q22 52 50 48Q76 50 82 72Q82 82 74 85Q52 90 32 86Q21 84 20 76Z', P.earth) + studs.map(([x, y]) => path(`M${x - 4} ${y + 3}Q${x - 1} ${y - 6} ${x + 1} ${y - 6}Q${x + 4} ${y - 2} ${x + 4.4} ${y + 3}Z`, P.mango)).join('') + line('M22 78Q50 72 81 76', P.brown, 2),
    head: sheet('M70 70Q70 58 84 56Q98 56 106 66Q110 74 103 80Q90 86 78 82Q70 79 70 70Z', P.earth) + path('M76 60Q72 52 76 50Q82 54 83 59ZM88 57Q88 50 92 49Q96 53 95 59Z', P.mango) + line('M90 79Q98 80 104 74', P.dark, 1.5) + dot(103, 69, 1, P.dark) + eye(90, 67, 2.4),
    nods: [0, 0, 0.28, 5, 0.49, -7, 0.57, 3, 0.72, 1, 1, 0],
  });

export const diplodocus = () =>
  dinosaur({
    ...legs({ kind: 'diplo', width: 9.6, near: P.leaf, far: '#2b7660' }),
    tail: sheet('M42 60Q26 58 16 48Q6 38 2 24Q0 22 0 26Q2 48 16 64Q28 76 44 78Z', P.leaf) + line('M8 46L12 43M16 56L20 52M26 63L30 59', P.cream, 2),
    tailMoves: { degrees: -29, swings: 1.28 },
    body: sheet('M26 70Q27 54 46 53Q64 54 76 54Q84 64 78 78Q72 86 52 86Q34 87 29 82Q25 77 26 70Z', P.leaf) + hatch(38, 64, 5, P.cream) + path('M36 85Q54 79 74 81Q58 88 36 85Z', P.pale),
    head:
      sheet('M66 68Q70 52 84 42L98 34L104 40Q92 50 86 62Q80 74 70 74Z', P.leaf) + line('M78 52L84 57M86 45L91 50', P.cream, 2) +
      sheet('M94 36Q96 27 105 28Q114 31 117 37Q118 42 112 43Q102 45 97 43Q93 41 94 36Z', P.leaf, 0.8) + line('M107 41Q112 41 115 38.6', P.dark, 1.3) + eye(105, 34, 2.1),
    nods: [0, 0, 0.21, 7, 0.44, -6, 0.71, -3, 1, 0],
  });
