/** Moving day in the garden: a mirror on the grass, houses with numbers, and boxes that make faces. */
import { inks } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, cloud, each, inside, shadow } from '../../shapes';
import { arm, child, hanging, tara } from '../cast';
import { glad, moment, outdoors, table, tile } from '../places';
import { thing } from '../thing';

const { leaf: green, honey, rose, sky, violet, earth, cream, teal } = inks;

/**
 * Lists pass 'start' as the anchor so their lines share a left edge; otherwise x is the middle of
 * the text.
 */
const word = (text: string, x: number, y: number, size: number, colour: string, anchor = 'middle') => `<text x="${x}" y="${y}" text-anchor="${anchor}" font-family="sans-serif" font-weight="700" font-size="${size}" fill="${colour}">${text}</text>`;
/**
 * Covers the whole 360 by 190 picture, so it has to come first. The skirting is drawn last and
 * hides the seam between wall and floor at y 150.
 */
const room = box(0, 0, 360, 190, 0, '#E7DCF8') + box(0, 150, 360, 40, 0, '#D9A670') + box(0, 146, 360, 6, 0, '#C48F5B');

/**
 * Shared by the pots and the hedges, which pick by i % 4. Honey must stay at index 1: pot tests
 * for that index to give those flowers a brown centre instead of a honey one.
 */
const blossoms = [rose, honey, violet, sky].map((tones) => tones[2]!);
/** A pot on a shelf; every third one only has leaves. */
const pot = (x: number, foot: number, i: number) =>
  at(x + 12, foot, line('M0 -24V-44', green[2], 3) + oval(-6, -34, 6, 3.4, green[2]) + oval(6, -38, 6, 3.4, green[1]) + (i % 3 === 2 ? oval(0, -48, 5, 8, green[1]) : each([[0, -7], [6.6, -2], [4, 6], [-4, 6], [-6.6, -2]], ([dx, dy]) => dot(dx, dy - 50, 4.8, blossoms[i % 4]!)) + dot(0, -50, 3.8, i % 4 === 1 ? earth[2] : honey[1])) + path('M-11 -24H11L8 0H-8Z', '#D9825B') + path('M4 -24H11L8 0H3Z', '#B9603F') + box(-12, -28, 24, 7, 2, '#E0916B'));
/**
 * The feet at 86 and 166 are the lower edges of the two openings. Below, the first four places
 * hold pots and the other six are dashed outlines on the same step of 27.2. Adding 3 to the index
 * shifts the pattern, so a lower pot differs from the one above it.
 */
const shelf = moment(
  outdoors() + box(34, 8, 292, 166, 6, earth[3]) + box(42, 16, 276, 70, 2, '#F3DFC2') + box(42, 94, 276, 72, 2, '#F3DFC2') +
    Array.from({ length: 10 }, (_, i) => pot(45 + i * 27.2, 86, i)).join('') + Array.from({ length: 10 }, (_, i) => (i < 4 ? pot(45 + i * 27.2, 166, i + 3) : `<rect x="${46 + i * 27.2}" y="108" width="22" height="56" rx="3" fill="none" stroke="#C08F5C" stroke-width="2.4" stroke-dasharray="5 6"/>`)).join(''),
);

/** It stands on the grass; whoever is before it is seen in it. */
const mirror = (x: number, foot: number, seen: string) =>
  at(x, foot, shadow(0, 0, 62, 7) + line('M-44 -4L-30 -40M44 -4L30 -40', earth[3], 8) + box(-56, -160, 112, 148, 20, earth[2]) + box(-56, -160, 106, 142, 20, honey[2]) + box(-45, -149, 88, 124, 12, '#CFE9F5') + inside(box(-45, -149, 88, 124, 12, '#000'), seen) + path('M-36 -96L2 -146H16L-36 -76Z', '#FFFFFF', 'opacity=".5"'));
/**
 * Drawn around the same foot point as the mirror, and a little larger: it spans 72 to either side
 * where the frame spans 56. The covered picture draws just the legs and this cloth, so the hem has
 * to stay above the feet of the legs and below their upper ends.
 */
const cloth = path('M-64 -164Q0 -180 64 -164L72 -30Q50 -18 36 -32Q16 -14 -2 -30Q-22 -14 -38 -30Q-56 -18 -72 -32Z', violet[2]) + path('M-64 -164Q-20 -176 20 -170Q-6 -110 -2 -30Q-22 -14 -38 -30Q-56 -18 -72 -32Z', violet[1]) + line('M-30 -150Q-42 -90 -38 -44M36 -150Q44 -90 38 -46', violet[3], 3, 'opacity=".4"');
/**
 * The hand is a point in the picture, not an offset from the balloon. Three balloons share 122,
 * 92, so moving the child means moving that point too. The string comes first, and the knot covers
 * its upper end.
 */
const balloon = (x: number, y: number, colour: string, hand: readonly [number, number]) => line(`M${x} ${y + 22}Q${x} ${y + 50} ${hand[0]} ${hand[1]}`, '#8A7F99', 2) + oval(x, y, 17, 21, colour) + path(`M${x - 4} ${y + 26}L${x} ${y + 19}L${x + 4} ${y + 26}Z`, colour) + oval(x - 6, y - 8, 4, 6, '#FFFFFF', 'opacity=".6"');

/**
 * x is the middle of the house. An empty number is a choice, not an error: it puts a rose question
 * mark on the plate.
 */
const door = (x: number, number: string, i: number) => {
  // The slice takes the tones at index 2 and 3, so house 1 gets rose[2] for the door and rose[3]
  // for the roof. The cast is needed because slice gives a plain array, not a pair.
  const [light, deep] = [teal, rose, sky, honey][i % 4]!.slice(2, 4) as [string, string];
  // Uses the same i % 4 as the tones above, so a wall keeps its matching door if both lists stay
  // in the same order.
  const wall = ['#F4E3CB', '#FBDCE2', '#E7DCF8', '#DDF0FA'][i % 4]!;
  return (
    box(x - 42, 44, 84, 132, 0, wall) + path(`M${x - 48} 46L${x} 10L${x + 48} 46Z`, deep) + box(x - 22, 92, 44, 84, 5, deep) + box(x - 22, 92, 38, 84, 5, light) + dot(x + 10, 138, 3.4, cream[0]) +
    box(x - 21, 56, 42, 28, 7, '#FFFFFF') + (number ? word(number, x, 78, 23, violet[3]) : word('?', x, 79, 24, rose[2]))
  );
};
/** What grows between two houses. */
const hedge = (x: number, i: number) => at(x, 176, each([[-12, -6, 11], [0, -14, 13], [12, -6, 11]], ([dx, dy, r]) => dot(dx, dy, r, green[2]) + dot(dx - 2, dy - 2, r * 0.72, green[1])) + each([[-11, -8], [2, -18], [11, -4]], ([dx, dy]) => dot(dx, dy, 3.4, blossoms[i % 4]!)));
/**
 * Made for four houses, centred on 45, 135, 225 and 315; a fifth would start beyond the 360 width.
 * The grass covers the feet of the walls, and the hedges go on last, over the joints at 90, 180
 * and 270 and at both outer edges.
 */
const doors = (...numbers: readonly string[]) => moment(box(0, 0, 360, 190, 0, sky[0]) + cloud(180, 14, 0.3) + numbers.map((number, i) => door(45 + i * 90, number, i)).join('') + box(0, 172, 360, 18, 0, '#9CCB78') + [0, 90, 180, 270, 360].map((x, i) => hedge(x, i)).join(''));

/**
 * x and y are the top left corner. The face is 4 smaller than the wood behind it, which leaves a
 * shaded edge on the right and below.
 */
const drawer = (x: number, y: number, number: string) => box(x, y, 92, 42, 6, '#C08F5C') + box(x, y, 88, 38, 6, '#E2B581') + box(x + 26, y + 5, 38, 27, 6, '#FFFFFF') + word(number, x + 45, y + 27, 24, number === '?' ? rose[2] : violet[3]) + dot(x + 12, y + 19, 4, earth[3]) + dot(x + 78, y + 19, 4, earth[3]);
/**
 * The full rows each add up to ten, 3 with 7 and 6 with 4, and the last shows 8 beside the
 * question mark. New numbers have to keep such a rule or the puzzle has no answer. Rows on a step
 * of 48 end at 156, inside the cabinet that ends at 168.
 */
const drawers = moment(room + shadow(180, 178, 112, 8) + box(74, 8, 212, 160, 10, earth[3]) + box(84, 164, 14, 14, 3, earth[3]) + box(262, 164, 14, 14, 3, earth[3]) + each([['3', '7'], ['6', '4'], ['8', '?']], ([left, right], i) => drawer(84, 18 + i * 48, left) + drawer(184, 18 + i * 48, right)));

/**
 * The record below is keyed by this type, so a new mood does not compile until it has a face.
 */
type Mood = 'afraid' | 'happy' | 'asleep';
/**
 * Drawn in the space of the carton, with 0, 0 at the bottom middle of its front and the top edge
 * at -78, so a face grows with its box. The eyes tell happy from asleep: the same strokes arch up
 * in one and sag in the other.
 */
const faces: Readonly<Record<Mood, string>> = {
  afraid: dot(-15, -44, 8, '#FFFFFF') + dot(15, -44, 8, '#FFFFFF') + dot(-13, -42, 4, '#2E2A3B') + dot(17, -42, 4, '#2E2A3B') + line('M-26 -56L-12 -62M26 -56L12 -62', '#6F4C30', 4) + line('M-11 -21q5 -7 11 0t11 0', '#6F4C30', 4),
  happy: line('M-22 -42q7 -9 14 0M8 -42q7 -9 14 0', '#2E2A3B', 4) + path('M-13 -30H13Q10 -14 0 -14T-13 -30Z', '#8C3345') + dot(-28, -30, 5, rose[1]) + dot(28, -30, 5, rose[1]),
  asleep: line('M-22 -42q7 6 14 0M8 -42q7 6 14 0', '#2E2A3B', 4) + line('M-6 -24q6 5 12 0', '#6F4C30', 4),
};
/** A cardboard box; its face is what is in it. */
const carton = (x: number, foot: number, size: number, face = '', behind = '') =>
  at(x, foot, shadow(4, 0, 56, 6) + behind + path('M-50 -78L-34 -94H62L50 -78Z', '#F0CDA0') + path('M50 -78L62 -94V-14L50 0Z', '#B98553') + box(-50, -78, 100, 78, 3, '#DDAE77') + box(-8, -78, 16, 14, 0, '#F4E3CB') + path('M-8 -78L6 -94H22L8 -78Z', '#FFF3D2') + face, size);

/**
 * Goes into the carton as the part behind, drawn before the cardboard. Its root at about -84 is
 * hidden by the flap, which reaches up to -94, so the tail seems to come out of the box.
 */
const tail = path('M30 -84Q42 -124 66 -120Q82 -114 72 -100Q68 -112 58 -108Q46 -102 46 -82Z', '#F4963A') + path('M66 -120Q82 -114 72 -100Q70 -108 62 -109Z', '#FFF3E0');

/**
 * In the mirror picture the reflection is placed in the mirror's own space and left unflipped,
 * while the dog on the grass is flipped, so the two face each other. The half letter meets its
 * glass at x 180, and the honey strip is drawn last to cover that seam. Where the mirror is gone,
 * the pale patch and the nail share the centre 271.
 */
export default {
  shelf,
  'golu-and-mirror': moment(outdoors() + cloud(50, 30, 0.44) + mirror(234, 182, thing('🐕', -12, -72, 92)) + thing('🐕', 106, 130, 96, 0, true)),
  'covered-mirror': moment(outdoors() + cloud(322, 26, 0.34) + at(244, 186, shadow(0, 0, 66, 7) + line('M-44 -4L-34 -36M44 -4L34 -36', earth[3], 8) + cloth) + balloon(60, 36, rose[2], [122, 92]) + balloon(100, 26, honey[1], [122, 92]) + balloon(140, 36, sky[2], [122, 92]) + child(tara, 88, 186, 1, { ...glad, look: [0.7, 0], arms: [arm([62, -160], [80, -214], 'grip'), hanging] }, 0.44)),
  'no-mirror': moment(room + box(228, 14, 86, 112, 14, '#F3ECFC') + dot(271, 26, 4, earth[3]) + child(tara, 136, 188, 1, { brows: 'worried', mouth: 'oh', look: [0.8, -0.2], arms: [arm([92, -196], [66, -258], 'open', { turn: -120 }), hanging] }, 0.52)),
  'half-letter': moment(table('#FFE9B0') + box(62, 16, 118, 158, 8, '#FFFFFF') + line('M94 148V44L176 122', violet[3], 17) + box(180, 16, 118, 158, 8, '#BFDDEC') + box(184, 20, 110, 150, 6, '#DDF0FA') + path('M196 96L254 26H276L196 124Z', '#FFFFFF', 'opacity=".7"') + word('?', 240, 118, 62, rose[2]) + box(176, 8, 9, 174, 4, honey[2])),
  'our-street': doors('1', '3', '5', '7'),
  'no-number': doors('9', '11', '', '15'),
  drawers,
  'boxes-talk': moment(outdoors() + cloud(150, 30, 0.5) + carton(70, 174, 0.94, faces.afraid) + carton(182, 180, 1.1, faces.happy) + carton(296, 172, 0.86, faces.asleep) + word('z', 318, 78, 22, violet[3]) + word('z', 334, 58, 28, violet[3])),
  afraid: moment(outdoors() + carton(176, 176, 1.6, faces.afraid) + line('M70 84q-8 8 0 16t0 16M54 88q-8 8 0 16M292 78q8 8 0 16t0 16M308 82q8 8 0 16', rose[2], 4)),
  'soft-help': moment(outdoors() + carton(112, 178, 1.36, faces.happy) + carton(264, 178, 1.08, faces.afraid)),
  purrs: moment(outdoors() + carton(176, 178, 1.4, '', tail) + line('M64 96q8 -8 16 0t16 0M56 118q8 -8 16 0t16 0M276 104q8 -8 16 0t16 0M280 126q8 -8 16 0t16 0', violet[2], 4)),
  'kit-kite': moment(outdoors() + tile('k', 50, 128, violet[3], 62) + tile('i', 118, 128, violet[3], 62) + tile('t', 186, 128, violet[3], 62) + tile('e', 272, 124, rose[2], 62) + line('M262 158v12h-8M284 158v12h8', earth[3], 5) + line('M316 118h14M316 132h20', '#FFFFFF', 4) + thing('kite', 118, 48, 76)),
  cub: moment(outdoors() + cloud(60, 32, 0.5) + thing('🐻', 180, 92, 104) + each([[60, 172], [104, 180], [148, 172], [196, 180], [242, 172], [290, 180]], ([x, y]) => thing('🌼', Number(x), Number(y) - 28, 50))),
  note: moment(table('#FBDCE2') + at(186, 96, box(-126, -82, 256, 168, 8, '#2E2A3B', 'opacity=".12"') + box(-130, -86, 256, 168, 8, cream[0]) + each([['Take a cake.', -44], ['Use a plate.', 0], ['Do not wake Golu!', 44]], ([text, y]) => word(String(text), -112, Number(y) + 6, 24, violet[3], 'start')) + thing('🍽', 88, -44, 48), 1, -2)),
  wags: moment(outdoors() + thing('house', 300, 96, 110) + thing('🐕', 140, 116, 136, 0, true) + line('M66 62q-12 8 -8 22M50 56q-16 12 -12 32M92 48q10 -6 20 0', rose[2], 4)),
  door: moment(box(0, 0, 360, 190, 0, '#F4E3CB') + box(96, 6, 168, 184, 8, teal[3]) + box(96, 6, 160, 184, 8, teal[2]) + dot(242, 128, 7, honey[1]) + box(101, 26, 150, 78, 8, cream[0]) + word('घंटी बंद है।', 176, 58, 19, violet[3]) + word('दो बार ताली बजाओ!', 176, 88, 17, rose[3]) + thing('🔔', 310, 70, 46) + line('M288 92L332 48', rose[3], 6) + thing('🪴', 44, 150, 66) + box(0, 182, 96, 8, 0, green[1]) + box(264, 182, 96, 8, 0, green[1])),
};
