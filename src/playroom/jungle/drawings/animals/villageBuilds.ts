/*
 * Describes how the village animals look, as a table from a kind to its colours, measures and path
 * shapes. Still shapes are path strings built once when the module loads, while tails, extras and
 * neck marks are functions that paint around the points handed to them. Those functions keep no
 * state: time and the animal's seed decide the sway, so equal input gives an equal picture. Small
 * makers before the table supply shapes that several animals share in different colours.
 */
import type { Piece } from '../../../../lib/page/pathArt';
import type { VillageKind } from '../../rules/village';
import { wagging, type Build } from './fourLegged';
import { limb } from './parts';

const horns: readonly Piece[] = [['#e7d1aa', 'M-6-15Q-12-28 0-33M4-17Q6-28 16-30', 5]];
/**
 * The ear points left, away from the face. The sheep passes its face colour here, the other users
 * their coat colour.
 */
const sideEar = (colour: string): Piece => [colour, 'M-9-10Q-26-16-27-6Q-22 2-9-3Z'];
/**
 * Only the tips move with high; the base stays put. For 23 the outer tip lies at y -38, for 12 at
 * -27. The numbers have no separator but their minus sign, so high must stay above -8 or two of
 * them would run together.
 */
const upright = (colour: string, high: number): readonly Piece[] => [
  [colour, `M-14-8Q-18${-14 - high}-7${-15 - high}Q1${-12 - high}-2-10Z`],
  ['#bc927d', `M-11-12Q-13${-9 - high}-7${-10 - high}Q-3${-8 - high}-5-12Z`],
];
/**
 * Motion carries the tail backwards but not upwards: at rest its end hangs around x - 14, at
 * motion 1 around x - 30. The middle place is a control point for limb, so the hair bends towards
 * it without touching it.
 */
const flowing = (colour: string): NonNullable<Build['tail']> => (surface, { seed, motion }, t, [x, y]) => {
  const swing = 6 * Math.sin(2.6 * t + 4 * seed);
  limb(surface, colour, 15, [x + 3, y], [x - 17 - 12 * motion, y + 6], [x - 14 - 16 * motion + swing, y + 46]);
};
/**
 * Nine tufts stand in a ring around -10, -41; the first lands at 27, -41. The oval that follows
 * them in the sheep's back has the same centre and closes the hollow in the middle. Nine is odd,
 * so the last and first tufts are neighbours of the same colour.
 */
const fleece: readonly Piece[] = Array.from({ length: 9 }, (_, index): Piece => {
  const turn = (index / 9) * 2 * Math.PI;
  const [x, y] = [Math.round(-10 + 37 * Math.cos(turn)), Math.round(-41 + 21 * Math.sin(turn))];
  return [index % 2 ? '#f2e6c7' : '#f8efd9', `M${x - 14} ${y}a14 13 0 1 0 28 0a14 13 0 1 0-28 0Z`];
});

export const VILLAGE_BUILDS: Readonly<Partial<Record<VillageKind, Build>>> = {
  cow: {
    coat: '#f3e2c8', shade: '#d6c5ae', leg: '#63534b', snout: '#ce9990', feet: 'hoof', body: [-12, -49, 54, 30], head: [47, -65, 24, 19],
    markings: [['#57443e', 'M-70-60Q-60-92-38-78Q-20-70-32-54Q-44-36-70-44Z'], ['#594644', 'M4-66Q16-80 26-66Q34-48 18-46Q2-50 4-66Z']],
    behind: [...horns, sideEar('#f3e2c8')], tail: wagging('#d6c5ae', { tuft: '#63534b' }), bounce: 2,
  },
  dog: {
    coat: '#ce995d', shade: '#a06a47', snout: '#eed4aa', body: [-10, -35, 38, 23], head: [33, -56, 21, 18],
    before: [['#a06a47', 'M-12-14Q-26-12-24 6Q-18 16-10 8Q-6-4-12-14Z'], ['#4a3d38', 'M24 3a5 4 0 1 0 10 0a5 4 0 1 0-10 0Z']],
    // The end sweeps 16 to either side of x - 18, much faster than the cat's tail.
    tail: (surface, { seed }, t, [x, y]) => limb(surface, '#a06a47', 8, [x + 4, y], [x - 14, y - 4], [x - 18 + 16 * Math.sin(13 * t + 4 * seed), y - 24]),
    extra(surface, _animal, _t, [x, y]) {
      limb(surface, '#4f8d7e', 6, [x - 19, y + 10], [x - 13, y + 19], [x - 3, y + 21]);
      surface.fillStyle = '#edc46e';
      surface.beginPath();
      // An end angle of 7 is more than a full turn, which the canvas draws as one whole circle.
      surface.arc(x - 8, y + 25, 4.5, 0, 7);
      surface.fill();
    },
    bounce: 6, grazes: 30, neck: 20,
  },
  cat: {
    coat: '#d99458', shade: '#ad7248', snout: '#f0bf95', body: [-11, -27, 35, 17], head: [27, -42, 19, 17], muzzle: [11, 6, 8, 6],
    markings: [['#ad7248', 'M-30-46Q-27-36-30-30M-18-47Q-15-36-18-29M-6-47Q-3-36-6-29M5-45Q8-36 5-30', 4]],
    behind: [['#d99458', 'M-16-6L-15-27L-1-15ZM4-16L16-26L17-5Z'], ['#e8ab89', 'M-13-10L-12-21L-4-14ZM8-15L14-21L14-9Z']],
    before: [['#70554a', 'M12 7L30 3M12 9L30 10', 1.4]],
    tail: (surface, { seed }, t, [x, y]) => limb(surface, '#ad7248', 8, [x + 5, y + 3], [x - 24, y + 2], [x - 20 + 7 * Math.sin(3 * t + 4 * seed), y - 34]),
    legs: 9, bounce: 2, neck: 16, grazes: 18, eye: [5, -3, 3.8],
  },
  goat: {
    coat: '#dab78b', shade: '#b5906c', leg: '#735646', feet: 'hoof', body: [-13, -43, 38, 22], head: [35, -60, 19, 18],
    behind: [...horns, sideEar('#dab78b')], before: [['#b5906c', 'M8 14Q10 30 15 31Q20 24 20 14Z']],
    tail: (surface, { seed }, t, [x, y]) => limb(surface, '#b5906c', 8, [x + 4, y], [x - 6, y - 8], [x - 11 + 3 * Math.sin(9 * t + 4 * seed), y - 14]),
    legs: 10, bounce: 5, neck: 20,
  },
  sheep: {
    coat: '#e8dec5', shade: '#c6ad8a', leg: '#766756', face: '#927b64', snout: '#a8917a', feet: 'hoof', body: [-10, -39, 44, 28], head: [38, -54, 18, 16], muzzle: [11, 6, 9, 7],
    back: [...fleece, ['#eee1c1', 'M-44-41a34 21 0 1 0 68 0a34 21 0 1 0-68 0Z']], torso: 'M-44-41a34 21 0 1 0 68 0a34 21 0 1 0-68 0Z', markings: [['#eee1c1', 'M-44-41a34 21 0 1 0 68 0a34 21 0 1 0-68 0Z'], ['#f8efd9', 'M-34-46q7-9 14 0q7-9 14 0q7-9 14 0', 4]],
    behind: [sideEar('#927b64')], before: [['#f8efd9', 'M-18-6a8 8 0 0 1 6-13a10 9 0 0 1 17-1a8 8 0 0 1 4 12q-12-6-27 2Z']],
    legs: 9, neck: 0, bounce: 4,
  },
  waterbuffalo: {
    coat: '#7d756c', shade: '#645d55', leg: '#554e48', snout: '#998a7b', feet: 'hoof', body: [-17, -50, 57, 36], head: [49, -61, 25, 22],
    behind: [['#d8c7aa', 'M-4-16Q-40-20-44-44M4-18Q-18-32-16-52', 7], sideEar('#7d756c')], tail: wagging('#645d55', { tuft: '#554e48' }), bounce: 1.5,
  },
  donkey: {
    coat: '#b6aca2', shade: '#89786d', leg: '#796f65', snout: '#e5dacb', feet: 'hoof', body: [-15, -50, 45, 24], head: [41, -66, 20, 18],
    behind: upright('#89786d', 23), before: [['#6b5b52', 'M-14-12Q-20-4-18 8', 6]], tail: flowing('#89786d'), bounce: 4, neck: 24,
  },
  horse: {
    coat: '#bb8261', shade: '#87573e', leg: '#684637', feet: 'hoof', body: [-13, -53, 51, 26], head: [45, -86, 20, 19], muzzle: [14, 9, 13, 10],
    behind: upright('#87573e', 12), before: [['#87573e', 'M-2-20Q12-16 8-4Q-2-6-2-20Z'], ['#f1e3cf', 'M9-13Q14-4 15 5', 4]],
    neck: 30, tail: flowing('#87573e'), bounce: 6, stride: 16, grazes: 44,
    // The mane keeps to the left of the line between both points and bulges by 17 at its middle,
    // so it follows the neck wherever the head goes.
    neckMarks: (surface, [x, y], [toX, toY]) => limb(surface, '#87573e', 11, [x - 14, y - 12], [(x + toX) / 2 - 17, (y + toY) / 2], [toX - 12, toY - 16]),
  },
};
