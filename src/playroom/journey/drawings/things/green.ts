/** Woodland floor, garden and vegetables. */
import { b, ball, c, e, eyes, heap, l, leaf, o, p, type Part } from '../art';

/**
 * Gives five parts in a fixed order, three in `colour` and then two in `light`: crown(c.green,
 * c.lime) yields green, green, green, lime, lime. The lists below are flat, so a caller has to
 * spread the result with `...`, as 'Apple tree' does between its trunk and its four apples;
 * without that, one nested array would stand where five entries belong. The positions are fixed
 * here and take nothing from the arguments, so a second tree made with it would have the same
 * outline in other colours, and moving a number here means looking again at where the apples hang.
 */
const crown = (colour: string, light: string): Part[] => [o(colour, -15, -8, 17), o(colour, 15, -6, 18), o(colour, 0, -20, 19), o(light, -9, -20, 12, 10), o(light, -20, -8, 7, 6)];
/**
 * Soil shared by 'Seed bed', 'Sprouting bulb', 'Carrot bed' and 'Potato mound'. It is a constant
 * and not a function like crown, because nothing in it varies: heap runs once, when the module
 * loads, and the four lists spread the same Part values into themselves. A change here therefore
 * shows in all four, and plants placed by hand on top of it, such as the stems of 'Seed bed' that
 * start at y 16 and 13, may have to move with it. It must stay above `green`, which reads it while
 * it is being built.
 */
const bed: Part[] = [...heap(c.soil, c.clay, 36, 14), b(c.earth, -36, 29, 72, 7, 3)];

/**
 * Finds a thing's parts by its name, spelled with spaces and capitals just as here. The key type
 * is plain string, so the compiler notices neither a missing thing nor a misspelled one. The lists
 * are made once, when the module loads; Readonly holds for the compiler alone, nothing freezes
 * them at run time. The strings beginning with M are SVG path data written tight: a minus sign
 * also starts the next number. 'M-7 35Q-3 10-6-4H6' goes to (-7, 35), curves by way of (-3, 10) to
 * (-6, -4), then runs level to x = 6.
 */
export const green: Readonly<Record<string, readonly Part[]>> = {
  'Apple tree': [p(c.bark, 'M-7 35Q-3 10-6-4H6Q3 12 8 35Z'), ...crown(c.green, c.lime), ...ball(-15, -2, 5, c.red), ...ball(12, -17, 5, c.red), ...ball(18, 2, 5, c.red), ...ball(-3, -25, 5, c.red)],
  'Pine cone': [p(c.bark, 'M0-34Q26-12 20 14Q14 34 0 34T-20 14Q-26-12 0-34Z'), l(c.plank, 4, 'M-8-16Q0-10 8-16M-15-3Q-7 4 0-3Q7 4 15-3M-17 11Q-8 18 0 11Q8 18 17 11M-9 25Q0 31 9 25')],
  'Tree hollow': [p(c.bark, 'M-26 36Q-20 0-24-34H24Q20 0 26 36Z'), p(c.wood, 'M-20 34Q-15 0-18-34H-8Q-12 0-12 34Z'), o(c.earth, 4, 2, 14, 18), ...eyes(4, -1, 5), o(c.white, 4, 5, 2)],
  'Vine swing': [l(c.moss, 4, 'M-20-34Q-14-4-18 18M20-34Q14-4 18 18'), b(c.wood, -26, 16, 52, 9, 4), leaf(c.green, -17, -14, -32, -20), leaf(c.lime, 17, -6, 32, -12), leaf(c.green, 18, -26, 6, -32)],
  'Rustling bush': [o(c.moss, -17, 14, 18, 20), o(c.moss, 17, 13, 19, 21), o(c.green, 0, 4, 24, 26), o(c.lime, -8, -6, 11, 9), ...eyes(2, 6), o(c.pink, -14, 18, 4), o(c.pink, 20, 4, 4)],
  'Maple seed': [leaf(c.amber, -2, 14, -34, -22, 0.28), leaf(c.clay, 2, 14, 34, -20, 0.28), l(c.bark, 2, 'M-4 12Q-20-6-30-18M4 12Q20-4 30-17'), o(c.bark, 0, 15, 9, 8)],
  'Sycamore branch': [l(c.bark, 8, 'M-34 20Q0 10 34-16'), l(c.bark, 5, 'M4 8Q8-12-2-24'), leaf(c.green, -2, -24, -26, -34, 0.5), leaf(c.lime, 30, -14, 18, -36, 0.5), leaf(c.green, -16, 14, -28, -10, 0.5)],
  'Bark tile': [b(c.bark, -32, -20, 64, 44, 9), l(c.wood, 5, 'M-20-12Q-14 4-20 17M-5-13Q2 2-5 17M11-12Q17 4 11 17M25-9V12')],
  'Root arch': [l(c.bark, 15, 'M-27 32Q-30-22 0-22T27 32'), l(c.wood, 5, 'M-30 24Q-30-25-2-27'), l(c.bark, 5, 'M-26 8L-36 0M27 10L36 4'), leaf(c.green, 4, -28, 20, -36)],
  'Moss cushion': [p(c.moss, 'M-36 32Q-36-6 0-8T36 32Z'), p(c.green, 'M-30 28Q-28 0-2-3Q22 0 14 14Q-10 8-30 28Z'), o(c.lime, -12, 6, 6, 4), o(c.lime, 12, 12, 5, 3), l(c.sun, 2, 'M20 0V-14M-4-6V-20'), o(c.sun, 20, -16, 3), o(c.sun, -4, -22, 3)],
  'Twig bundle': [l(c.bark, 5, 'M-32 18L30-18M-30 4L32 6M-28-12L28 20M-22 24L24-26'), l(c.plank, 3, 'M-26 14L24-14'), b(c.red, -6, -15, 12, 32, 5)],
  'Bird feather cache': [o(c.bark, 0, 20, 34, 14), leaf(c.blue, -8, 18, -24, -28, 0.25), leaf(c.sun, 0, 16, 2, -34, 0.25), leaf(c.red, 9, 18, 26, -22, 0.25), p(c.wood, 'M-34 19Q0 34 34 19Q32 35 0 35T-34 19Z')],
  'Tree stump': [p(c.bark, 'M-28-6H28Q28 20 35 34H-35Q-28 20-28-6Z'), o(c.plank, 0, -7, 28, 13), l(c.wood, 2.5, 'M-18-7A18 8 0 1 0 18-7A18 8 0 1 0-18-7M-9-7A9 4 0 1 0 9-7A9 4 0 1 0-9-7'), leaf(c.green, 24, 0, 36, -16)],
  'Fallen branch': [l(c.bark, 11, 'M-32 14Q-4 2 32 8'), l(c.bark, 6, 'M-8 6L-20-16M10 5L22-14'), l(c.wood, 4, 'M-28 10Q-4 0 24 4'), leaf(c.green, -20, -16, -30, -32), leaf(c.lime, 22, -14, 34, -26)],
  'Seed bed': [...bed, l(c.green, 3, 'M-20 16V4M0 13V-2M20 16V6'), leaf(c.lime, -20, 6, -30, -4), leaf(c.green, -20, 6, -11, -4), leaf(c.lime, 0, 0, -11, -11), leaf(c.green, 0, 0, 11, -12), leaf(c.lime, 20, 7, 29, -2), leaf(c.green, 20, 7, 12, -2)],
  'Watering can': [l(c.sea, 5, 'M-10-10Q-34-24-28 8'), p(c.sea, 'M16 14L32-10L36-6L20 26Z'), p(c.teal, 'M-20-8H16L20 32H-24Z'), p('#ffffff45', 'M-15-3H-5L-8 27H-19Z'), p(c.teal, 'M26-16L38-4L34 0L24-11Z'), l(c.sea, 5, 'M-14-8Q-2-28 12-8')],
  'Root window': [b(c.wood, -34, -12, 68, 47, 6), b(c.soil, -28, -5, 56, 34, 3), l(c.plank, 3, 'M0-6V22M0 4L-16 18M0 8L16 20M0 14L-8 26'), l(c.green, 4, 'M0-10V-24'), leaf(c.lime, 0, -20, -17, -34), leaf(c.green, 0, -20, 17, -34)],
  'Bean trellis': [l(c.wood, 4, 'M-22 35L-6-34M22 35L6-34M-18 14H18M-13-6H13'), l(c.green, 4, 'M-16 34Q20 20-2 6T6-24'), leaf(c.lime, 6, 18, 26, 12), leaf(c.lime, -4, 4, -24, -4), leaf(c.green, 6, -16, 22, -26), l(c.moss, 5, 'M14 0Q20 8 16 16')],
  'Compost tub': [p(c.moss, 'M-28-2H28L23 35H-23Z'), l(c.green, 3, 'M-22 8H22M-21 20H21'), p(c.soil, 'M-28-2Q-18-22 0-18T28-2Z'), e('🍌', -10, -16, 0.3), leaf(c.lime, 8, -14, 24, -26), o(c.red, 10, -10, 5)],
  'Sprouting bulb': [...bed, p(c.plank, 'M0-10Q22 6 16 20Q0 28-16 20Q-22 6 0-10Z'), l(c.wood, 2.5, 'M0-6Q-10 8-7 20M0-6Q10 8 7 20'), leaf(c.green, 0, -8, -9, -34), leaf(c.lime, 0, -8, 11, -30)],
  'Fruit basket': [l(c.bark, 5, 'M-27 0Q0-44 27 0'), p(c.bark, 'M-33-2H33L26 34H-26Z'), p(c.wood, 'M-31 2H31L29 12H-29Z'), p(c.wood, 'M-28 17H28L26 26H-26Z'), b(c.plank, -35, -6, 70, 9, 4)],
  'Garden rake': [l(c.wood, 6, 'M16-34L-6 14'), l(c.red, 6, 'M-26 10L16 26'), l(c.brick, 4, 'M-26 10L-31 24M-16 14L-21 28M-6 18L-11 32M5 22L0 35M16 26L11 36')],
  'Garden hose': [l(c.moss, 9, 'M-18 14A17 17 0 1 0 14 14A17 17 0 1 0-18 14'), l(c.green, 6, 'M-10 14A9 9 0 1 0 6 14M14 12Q28 0 22-16'), b(c.sun, 14, -32, 15, 17, 4)],
  Sprinkler: [l(c.foam, 3, 'M0-14Q-18-34-32-14M0-14Q18-34 32-14M0-14Q-8-34-16-26M0-14Q8-34 16-26'), l(c.steel, 6, 'M0 30V-12'), b(c.red, -9, -16, 18, 9, 4), b(c.metal, -20, 27, 40, 8, 4)],
  'Seed shaker': [b(c.clay, -18, -14, 36, 48, 8), b(c.white, -14, 0, 28, 22, 4), e('🌻', 0, 11, 0.26), p(c.amber, 'M-18-10Q-18-32 0-32T18-10Z'), o(c.bark, -7, -18, 2.4), o(c.bark, 0, -24, 2.4), o(c.bark, 7, -18, 2.4)],
  'Potting scoop': [l(c.wood, 9, 'M16-16L32-32'), p(c.metal, 'M20-18Q6 26-18 30Q-34 28-30 12Q-20-12 8-28Z'), p(c.shine, 'M8-18Q-16 0-22 16Q-16 22-10 18Q8 4 14-14Z')],
  'Plant support clip': [l(c.green, 6, 'M-10 35V-34'), leaf(c.lime, -10, -14, -32, -28), l(c.wood, 6, 'M14 35V-30'), l(c.red, 6, 'M-18 4Q-18-8-6-8H16Q24 2 16 12H-6Q-18 12-18 2')],
  'Carrot bed': [...bed, e('🥕', -16, 10, 0.42), e('🥕', 5, 8, 0.46), e('🥕', 23, 12, 0.38), p(c.soil, 'M-34 26Q-20 17 0 19T34 26V32H-34Z')],
  'Potato mound': [...bed, o(c.plank, -16, 18, 11, 8), o(c.dune, 4, 13, 12, 9), o(c.plank, 21, 21, 9, 7), l(c.green, 4, 'M0 8V-14'), leaf(c.green, 0, -6, -20, -20), leaf(c.lime, 0, -6, 20, -20), leaf(c.green, 0, -10, 0, -32, 0.5)],
  'Dandelion head': [l(c.green, 4, 'M0-8Q4 14-2 36'), o('#ffffffb0', 0, -12, 23), l('#ffffff', 2, 'M0-12L0-34M0-12L16-28M0-12L22-12M0-12L16 4M0-12L-16-28M0-12L-22-12M0-12L-16 4M0-12V10'), o(c.plank, 0, -12, 5), leaf(c.lime, -1, 26, 22, 14)],
  'Garden stepping tile': [o(c.rock, 0, 8, 35, 20), o(c.stone, 0, 3, 35, 20), e('🌼', 0, 2, 0.36), leaf(c.green, 28, 16, 36, 2), leaf(c.green, -30, 14, -36, 2)],
  'Rain collector': [p(c.navy, 'M-24-10H24L21 35H-21Z'), p(c.blue, 'M-24-10H-6L-8 35H-21Z'), o(c.deep, 0, -10, 24, 8), o(c.water, 0, -9, 19, 5), l(c.steel, 5, 'M26-34V-20L12-14'), o(c.foam, -6, -22, 3, 5)],
  'Bird feeder': [l(c.bark, 4, 'M0-36V-26'), p(c.red, 'M0-32L30-10H-30Z'), b(c.glass, -17, -10, 34, 26), b(c.sun, -17, 0, 34, 16), b(c.wood, -30, 16, 60, 8, 4), l(c.amber, 3, 'M-12 6H-8M-2 9H2M8 5H12')],
  'Bird house': [l(c.bark, 6, 'M0 36V20'), p(c.teal, 'M-22-12L0-28L22-12V26H-22Z'), l(c.red, 8, 'M-27-8L0-29L27-8'), o(c.ink, 0, -2, 8), l(c.wood, 4, 'M0 12H0'), o(c.wood, 0, 14, 3)],
  'Bird bath': [p(c.stone, 'M-7 4H7Q5 22 15 35H-15Q-5 22-7 4Z'), p(c.stone, 'M-34-10H34Q28 10 0 10T-34-10Z'), o(c.rock, 0, -10, 34, 8), o(c.water, 0, -9, 28, 5), e('🐦', 14, -20, 0.36)],
};
