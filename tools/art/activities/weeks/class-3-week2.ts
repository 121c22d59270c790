/** Two detectives on a balcony, their pots, and all who come to eat from them. */
import { inks, skins } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, each, leaf, star } from '../../shapes';
import { arm, child, hanging, kabir, squatting, tara } from '../cast';
import { moment, plantPot } from '../places';
import { papa, written } from '../street';
import { thing } from '../thing';

/**
 * Builds seven SVG scenes as strings and exports them by key. Small helpers return markup drawn
 * around a given point, and a scene adds their results together before passing the sum to moment.
 * Whatever comes later in a sum is painted over what came before, so the order of the terms is the
 * depth of the picture. The day balcony is built once at load and shared by four scenes. The
 * parrot is recoloured by swapping exact hex codes in finished markup, so a code that no longer
 * occurs there is skipped without an error.
 */
const { leaf: green, honey, rose, cream, earth, sky, night, violet } = inks;

/**
 * Thirteen bars stand 29 apart, from x 8 to x 356, so the last one runs 2 past the 360 edge. They
 * end at y 160 and the floor, painted afterwards from y 156, hides their feet. The floor is part
 * of the railing and keeps its earth colours whatever is passed in.
 */
const railing = (colour: string, shade: string) => box(0, 92, 360, 8, 3, colour) + Array.from({ length: 13 }, (_, i) => box(8 + i * 29, 98, 6, 62, 2, shade)).join('') + box(0, 156, 360, 40, 0, earth[1]) + box(0, 156, 360, 6, 0, earth[0]);
const balcony = box(0, 0, 360, 190, 0, sky[0]) + path('M0 100V52H40V100M56 100V30H106V100M250 100V44H300V100M318 100V64H360V100Z', sky[1]) + railing('#F4D3B0', '#E8B98E');
/**
 * The last box repaints the floor in a night tone, because railing has just laid its daytime floor
 * there. It has to stay after the railing call.
 */
const nightBalcony = box(0, 0, 360, 190, 0, night[2]) + dot(312, 34, 17, honey[0]) + star(60, 30, 5, honey[0]) + star(140, 50, 4, honey[0]) + star(230, 22, 4, honey[0]) + railing(night[1], night[1]) + box(0, 156, 360, 40, 0, night[3]);

/**
 * Each pair is a twig end, with the stem drawn to 24 above it and the foliage centred 26 above it:
 * [0, -76] gives a stem up to -100 and a tuft at -102. A chewed bush keeps the same twigs and only
 * shrinks the tufts, from radius 12 to 8 and from 9 to 5.
 */
const bush = (chewed: boolean) => each([[-24, -34], [24, -32], [-12, -58], [14, -60], [0, -42], [0, -76]], ([x, y]) => line(`M0 -36L${x} ${Number(y) - 24}`, green[3], 3) + dot(Number(x), Number(y) - 26, chewed ? 8 : 12, green[2]) + dot(Number(x) - 2, Number(y) - 29, chewed ? 5 : 9, green[1]));

const snail = (x: number, y: number, size = 1) =>
  at(x, y, path('M-40 0Q-30 -13 -6 -12H24L34 -34Q44 -40 48 -28Q50 -8 36 0Z', '#E8C79E') + line('M37 -36L34 -50M45 -34L50 -47', '#E8C79E', 4) + dot(34, -51, 4, '#2E2A3B') + dot(50, -48, 4, '#2E2A3B') + line('M38 -22q5 5 9 0', '#8A5A36', 2.4) + dot(0, -27, 25, rose[3]) + dot(-2, -29, 22, rose[2]) + line('M-2 -29q6 -6 11 1q2 12 -10 12q-14 -1 -13 -15q3 -16 19 -14', rose[0], 4), size);

/**
 * The head is at +6, so an ant with turn 0 faces right and one near 180 faces left. Scenes use
 * this to show which heap the ants are walking to.
 */
const ant = (x: number, y: number, turn = 0) => at(x, y, line('M-3 0l-4 6M-3 0l-4 -6M0 0v7M0 0v-7M3 0l4 6M3 0l4 -6', '#3A2A2A', 1.3) + oval(-6, 0, 4.6, 3.4, '#3A2A2A') + oval(0, 0, 2.8, 2.2, '#3A2A2A') + dot(6, 0, 3, '#3A2A2A'), 1, turn);
/**
 * The y given is close to the middle of the plate; the name goes 40 below it, so a heap needs that
 * much room underneath.
 */
const heap = (x: number, y: number, name: string) => oval(x, y + 6, 36, 12, '#8FC56B') + oval(x - 2, y + 4, 33, 10, '#CDE7B0') + path(`M${x - 22} ${y + 5}Q${x} ${y - 26} ${x + 22} ${y + 5}Z`, '#FFFFFF') + path(`M${x + 4} ${y - 10}Q${x + 12} ${y - 5} ${x + 22} ${y + 5}H${x + 6}Z`, '#DDE4EC') + written(x, y + 40, name, 20);
const hole = (x: number, y: number) => oval(x, y, 20, 11, earth[2]) + oval(x, y + 1, 13, 6.500, '#2E2A3B');

/** Bird in the colours of a parakeet. */
const parrot = (x: number, y: number, size: number, flip = false) => thing('🐦', x, y, size, 0, flip).replace(/#3A7CAA/g, green[3]).replace(/#6BAFD8/g, '#6CB84F').replace(/#DDF0FA/g, '#CDE7B0').replace(/#FBC95A|#F4B92F|#EBA234/g, '#E2574C');
const chilli = (x: number, y: number, turn = 0) => at(x, y, line('M0 -12q0 -7 4 -9', green[3], 3) + path('M-5 -11H6Q9 6 -4 20Q-6 4 -5 -11Z', '#D9382F') + path('M-5 -11H-1Q1 4 -4 20Q-6 4 -5 -11Z', '#F0665A'), 1, turn);
/**
 * The rows are x, y and turn, and the turn tips a leaf away from the middle stem. The marks x! and
 * y! only quiet the type check: a row that is too short would still compile and put undefined into
 * the drawing.
 */
const chilliBush = line('M0 -36V-104M0 -60L-30 -86M0 -70L30 -92', green[3], 4) + [[-30, -86, -60], [30, -92, 60], [0, -104, 0], [-12, -66, -40], [14, -78, 44], [-20, -98, -20], [18, -106, 20]].map(([x, y, turn]) => leaf(x!, y!, 26, green[1], green[2], turn)).join('');

/**
 * Hand-held props are placed by sums, not attached to the hand. An arm point is in the child's own
 * unscaled space: in 'at-night' the hand [98, -168] at size 0.48 lands on 66 + 47 = 113 and 188 -
 * 81 = 107, and the torch sits at 112, 107. Move or resize a child and its prop must move too. The
 * two ant scenes differ in distance: with the hole at 66, sugar is 76 away and salt 240, while
 * 'ants-fair' puts the hole at 180 with both heaps 120 away.
 */
export default {
  detectives: moment(
    balcony + plantPot(300, 176, bush(true)) + plantPot(240, 176, leaf(0, -38, 52, green[1], green[2], -24) + leaf(0, -38, 56, green[1], green[2], 8) + leaf(0, -38, 44, green[1], green[2], 38)) +
      child(tara, 150, 188, 1, { ...squatting, mouth: 'oh', brows: 'up', arms: [arm([74, -100], [112, -120], 'grip'), arm([30, -70], [60, -44])] }, 0.62) + thing('🔎', 232, 104, 46, 0, true) + child({ ...kabir, skin: skins[3] }, 60, 188, 1, { look: [0.8, 0.3], arms: [arm([46, -158], [70, -176], 'grip'), arm([20, -150], [60, -150], 'grip')] }, 0.46) + at(96, 108, box(-13, -17, 28, 36, 3, violet[2]) + box(-10, -14, 22, 30, 2, cream[0]) + line('M-6 -6H8M-6 1H8M-6 8H3', '#8D94A8', 2.4)),
  ),
  ants: moment(box(0, 0, 360, 190, 0, '#F0DCC4') + path('M0 30Q180 14 360 30V0H0Z', '#E4CFAE') + hole(66, 92) + heap(142, 90, 'sugar') + heap(306, 90, 'salt') + each([[92, 84, 6], [104, 96, -8], [116, 82, 0], [132, 70, 30], [148, 74, -20], [158, 92, 160], [78, 104, 20]], ([x, y, turn]) => ant(Number(x), Number(y), Number(turn)))),
  'ants-fair': moment(box(0, 0, 360, 190, 0, '#F0DCC4') + path('M0 30Q180 14 360 30V0H0Z', '#E4CFAE') + hole(180, 92) + heap(60, 90, 'sugar') + heap(300, 90, 'salt') + each([[152, 86, 184], [138, 98, 172], [124, 84, 180], [110, 94, 176], [96, 82, 190], [74, 74, 140], [58, 70, 60], [44, 80, 20], [50, 92, 0], [78, 92, 200], [210, 92, 10]], ([x, y, turn]) => ant(Number(x), Number(y), Number(turn)))),
  'secret-door': moment(balcony + path('M150 40H330V176H150Z', earth[2]) + path('M150 40H306V176H150Z', '#D9A670') + box(196, 88, 66, 88, 4, earth[3]) + dot(250, 134, 4, honey[1]) + box(166, 50, 126, 28, 4, cream[0]) + written(229, 70, 'DETECTIVES', 17) + child({ ...kabir, skin: skins[3] }, 120, 188, 1, { eyes: 'shut', mouth: 'smile', arms: [arm([60, -176], [104, -186], 'grip'), hanging] }, 0.5) + line('M184 84l-6 -9M190 96l-11 -3M188 108l-10 4', '#FFFFFF', 4)),
  'at-night': moment(nightBalcony + line('M0 170Q90 158 150 172T214 168', '#CFE0F2', 5, 'opacity=".85"') + plantPot(310, 176, bush(true)) + snail(244, 172, 0.86) + child(tara, 66, 188, 1, { mouth: 'gasp', brows: 'up', look: [0.9, 0.3], arms: [arm([62, -168], [98, -168], 'grip'), hanging] }, 0.48) + path('M120 102L262 100V182L120 114Z', '#FFE9A6', 'opacity=".32"') + thing('🔦', 112, 107, 34, 135)),
  'curry-plant': moment(balcony + plantPot(190, 176, line('M0 -36V-116M0 -50L-34 -88M0 -60L36 -96', earth[3], 4) + [[0, -116, 0], [-34, -88, -50], [36, -96, 50], [-2, -96, -40], [2, -84, 44]].map(([x, y, turn]) => leaf(x!, y!, 24, green[1], green[2], turn)).join('')) + child(papa, 300, 196, -1, { eyes: 'happy', look: [-0.6, -0.4], arms: [arm([50, -150], [58, -110]), hanging] }, 0.52) + thing('🔎', 74, 120, 70)),
  parrot: moment(balcony + plantPot(232, 178, chilliBush + chilli(-26, -62) + chilli(24, -70) + chilli(4, -52, 8)) + parrot(116, 66, 76) + chilli(158, 70, -70) + at(178, 170, leaf(0, 0, 30, '#8FC56B', green[3], 74, 0.22))),
};
