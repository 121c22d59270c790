/*
 * Builds the dinosaurs that walk on four pillar legs. Each one fills in a Dinosaur record, partly
 * through the shared legs helper, and dinosaur stacks the parts: behind, tail, far legs, body,
 * near legs, head. Parts are therefore drawn in one common coordinate space, and whatever sits in
 * the tail or head string moves with it. The nods are flat pairs of time and degrees; they begin
 * and end at 0, so the head starts and finishes as drawn.
 */
import { round } from '../../rig/curves';
import { reveal } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, line, ovalOutline, path, sheet } from '../../rig/paper';
import { eye, hatch, leaf, seeds } from '../../rig/pieces';
import { dinosaur, pillar, walkingLeg } from './dinosaur';

/**
 * Taken from the first parameter of walkingLeg, so a new entry in its table of gaits is accepted
 * here without a second list to maintain.
 */
type Walker = Parameters<typeof walkingLeg>[0];

interface Legs {
  kind: Walker;
  /**
   * Width of a near leg; the far legs are drawn one unit narrower, so 11 becomes 10.
   */
  width: number;
  near: string;
  far: string;
  toes?: string;
}

/**
 * The hips at 31 and 39 are the back pair, those at 64 and 73 the front pair. The booleans set the
 * diagonal gait: 39 and 73 start together, 31 and 64 half a step later. The pivot lies 2 units
 * below the top of the pillar, so a swinging leg keeps a little of itself above the hip.
 */
const legs = ({ kind, width, near, far, toes = P.cream }: Legs) => ({
  farLegs: walkingLeg(kind, [39, 78], true, pillar(39, 76, width - 1, far, toes)) + walkingLeg(kind, [64, 78], false, pillar(64, 76, width - 1, far, toes)),
  nearLegs: walkingLeg(kind, [31, 78], false, pillar(31, 76, width, near, toes)) + walkingLeg(kind, [73, 78], true, pillar(73, 76, width, near, toes)),
});

/**
 * There is no tailMoves here, so the tail answers the head with -0.48 times each nod: 20 degrees
 * at 0.56 become -9.6 for the tail. The brow horns come before the face, which covers their roots,
 * while the nose horn comes after it.
 */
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

/** Where each plate stands on the back, how large it is and how far it leans, in degrees. */
const plates = [
  [27, 58, 0.6, -52],
  [32, 49, 0.85, -32],
  [41, 43, 1.1, -14],
  [52, 40.6, 1.25, 2],
  [63, 44, 1.1, 18],
  [72, 51, 0.85, 34],
  [79, 60, 0.6, 50],
] as const;

/** A plate like a leaf of paper: narrow at its foot, pointed at its tip. */
function plate([x, y, size, leans]: (typeof plates)[number]) {
  // The table holds degrees, but Math.cos and Math.sin take radians.
  const angle = (leans * Math.PI) / 180;
  // Turns a plate's own measures, across and up from its standing point, into drawing coordinates.
  // SVG's y grows downwards, hence the minus before the cosine. For [52, 40.6, 1.25, 2] the tip at
  // (0, 18) lands near (52.8, 18.1).
  const at = (across: number, up: number) =>
    `${round(x + size * (across * Math.cos(angle) + up * Math.sin(angle)))} ${round(y + size * (across * Math.sin(angle) - up * Math.cos(angle)))}`;
  // The foot starts at up = -3, below the standing point, so that it is tucked behind the body,
  // which is painted later.
  return sheet(`M${at(-3.4, -3)}Q${at(-9, 7)} ${at(0, 18)}Q${at(9, 7)} ${at(3.4, -3)}Z`, P.coral, 0.5) + line(`M${at(0, 1)}L${at(0, 11)}`, P.red, 1.4);
}

/**
 * The plates go into behind, which has no motion of its own, so they keep still while head and
 * tail swing. The spikes belong to the tail string and swing with it; they come first so that the
 * tail covers their roots.
 */
export const stegosaurus = () =>
  dinosaur({
    ...legs({ kind: 'stego', width: 11, near: P.mint, far: '#62a384' }),
    behind: plates.map(plate).join(''),
    tail: sheet('M9 70L5 55L17 67ZM19 67L18 52L28 65Z', P.cream, 0.5) + sheet('M44 56Q28 60 16 66Q8 69 4 77Q10 80 18 77Q30 75 44 82Z', P.mint),
    tailMoves: { degrees: 22, swings: 1.1 },
    body: sheet('M23 72Q24 53 40 46Q56 39 72 51Q84 61 84 73Q83 82 74 85Q52 90 34 85Q23 81 23 72Z', P.mint) + seeds([[35, 64], [44, 57], [54, 54], [64, 59], [40, 73], [51, 66], [61, 70]], P.leaf, 2) + path('M36 85Q54 78 74 83Q56 89 36 85Z', P.pale),
    head: sheet('M69 66Q76 56 85 64Q91 69 98 70Q108 72 109 79Q108 85 101 86Q88 88 78 84Q68 79 69 66Z', P.mint) + path('M101 71Q108 73 109 79Q108 85 101 86Q98 78 101 71Z', P.cream) + line('M96 82Q102 83 106.6 80.6', P.teal, 1.5) + dot(91, 81, 2, P.rose) + eye(92, 75, 2.5),
    nods: [0, 0, 0.25, 8, 0.5, 6, 0.74, -3, 1, 0],
  });

/**
 * The leaf is part of the head string and so follows the nods. The long neck magnifies them: the
 * eye is about 54 units from the head pivot, and 16 degrees carry it some 15 units.
 */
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

/**
 * Points near the middle of each stud: [32, 62] gives one from x 28 to 36.4, with its base at y 65
 * and its top at y 56.
 */
const studs = [[32, 62], [40, 56], [49, 53], [58, 54], [67, 58], [36, 70], [45, 65], [54, 63], [63, 66], [71, 68]] as const;

/**
 * This tailMoves is a list of time and degrees pairs and is used as it stands, not derived from
 * the nods. The blow falls between 0.4 and 0.55, where the tail goes from 22 to -32 degrees; the
 * club is in the same string and goes with it.
 */
export const ankylosaurus = () =>
  dinosaur({
    ...legs({ kind: 'ankylo', width: 11, near: P.earth, far: '#8e5236' }),
    tail: sheet('M40 66Q24 66 14 68L14 75Q26 78 42 80Z', P.earth) + sheet(ovalOutline(9, 70, 8.4, 8), P.brown, 0.7) + seeds([[6, 67], [11, 73]], P.tan, 1.8),
    tailMoves: [0, 0, 0.24, 17, 0.4, 22, 0.55, -32, 0.65, -21, 0.82, 4, 1, 0],
    body: sheet('M20 76Q22 52 50 48Q76 50 82 72Q82 82 74 85Q52 90 32 86Q21 84 20 76Z', P.earth) + studs.map(([x, y]) => path(`M${x - 4} ${y + 3}Q${x - 1} ${y - 6} ${x + 1} ${y - 6}Q${x + 4} ${y - 2} ${x + 4.4} ${y + 3}Z`, P.mango)).join('') + line('M22 78Q50 72 81 76', P.brown, 2),
    head: sheet('M70 70Q70 58 84 56Q98 56 106 66Q110 74 103 80Q90 86 78 82Q70 79 70 70Z', P.earth) + path('M76 60Q72 52 76 50Q82 54 83 59ZM88 57Q88 50 92 49Q96 53 95 59Z', P.mango) + line('M90 79Q98 80 104 74', P.dark, 1.5) + dot(103, 69, 1, P.dark) + eye(90, 67, 2.4),
    nods: [0, 0, 0.28, 5, 0.49, -7, 0.57, 3, 0.72, 1, 1, 0],
  });

/**
 * The nods stay small because the head is some 55 units from its pivot: 7 degrees already move it
 * by nearly 7 units.
 */
export const diplodocus = () =>
  dinosaur({
    ...legs({ kind: 'diplo', width: 9.6, near: P.leaf, far: '#2b7660' }),
    tail: sheet('M46 57Q26 58 14 44Q5 32 4 14Q2.6 11 1.6 14Q0 36 11 52Q24 70 46 80Z', P.leaf) + line('M7 38L11 35M14 49L19 45M23 58L28 53M32 64L36 58', P.cream, 2),
    tailMoves: { degrees: -29, swings: 1.28 },
    body: sheet('M26 70Q27 56 46 55Q64 54 76 57Q84 66 78 78Q72 86 52 86Q34 87 29 82Q25 77 26 70Z', P.leaf) + hatch(38, 66, 5, P.cream) + path('M36 85Q54 79 74 81Q58 88 36 85Z', P.pale),
    head:
      sheet('M65 70Q69 57 80 47Q91 37 95 22L103 24Q101 42 91 54Q83 64 80 76Q71 81 65 70Z', P.leaf) + line('M92 35L99 38M87 43L94 48M80 50L87 56M74 57L81 63', P.cream, 2) +
      sheet('M92 22Q92 12 102 12Q110 14 115 19Q117 25 111 26.4Q103 28 97 27.6Q92 27 92 22Z', P.leaf, 0.8) + line('M105 24Q110 24 113 21.6', P.dark, 1.3) + dot(98, 22.6, 1.7, P.rose) + eye(102, 18, 2.3),
    nods: [0, 0, 0.21, 7, 0.44, -6, 0.71, -3, 1, 0],
  });
