/*
 * Holds the shapes and colours of the birds, which `drawBird` puts together and moves. Small
 * helpers make the beaks and wings that several birds share, and the others are written out in
 * their entries. The order of the pieces in a list matters, since later ones cover earlier ones.
 */
import type { Piece } from '../../../../lib/page/pathArt';
import type { Kind } from '../../rules/species';
import type { BirdBuild } from './bird';

/**
 * The upper half is measured from the middle of the head, the lower one from its hinge, which
 * `drawBird` puts at 10, 2. The lower tip at 14, 1 thus lies at 24, 3 when shut, just behind the
 * upper tip at 27, 2.
 */
const short = (colour: string, dark: string): BirdBuild['beak'] => [[colour, 'M10-6Q24-5 27 2Q18 5 10 4Z'], [dark, 'M0-1Q10-1 14 1Q8 5 0 4Z']];
const flat = (colour: string, dark: string): BirdBuild['beak'] => [[colour, 'M9-5Q20-4 31-2Q33 3 27 4L9 4Z'], [dark, 'M0-1L17 0Q18 4 12 4L0 4Z']];
/**
 * Three outlines from large to small, so a rim of each darker one stays visible. They start near
 * the root, around which the wing beats. A larger outline also needs larger bounds in the
 * `openWing` stamp.
 */
const wingOf = (light: string, middle: string, dark: string): readonly Piece[] => [
  [dark, 'M16 0Q20-50-6-98Q-16-108-22-96Q-34-100-36-84Q-50-84-46-68Q-58-62-48-50Q-40-18-18 4Z'],
  [middle, 'M16 0Q16-40-4-74Q-14-80-18-72Q-30-74-30-60Q-42-54-34-42Q-28-14-12 4Z'],
  [light, 'M16 0Q12-26-4-46Q-20-44-22-28Q-18-8-8 4Z'],
];

/**
 * An entry here is what makes a kind a bird: `drawRig` takes the four-legged way for a kind
 * without one. `wing` decides whether it can open its wings, so the hen, the duck and the goose
 * keep theirs folded and their legs down. Leaving out `neck` makes `drawBird` skip the neck, as
 * for the toucan.
 */
export const BIRD_BUILDS: Readonly<Partial<Record<Kind, BirdBuild>>> = {
  hen: {
    coat: '#d5a278', shade: '#ae7253', accent: '#d99d50', head: [24, -62], beak: short('#d99d50', '#b97f3b'), toes: true,
    tail: [['#ae7253', 'M-34-40Q-66-50-62-78Q-54-84-46-76Q-40-84-32-74Q-22-66-18-52Z']], neck: 18,
    behind: [['#bf5546', 'M-10-12a6 6 0 0 1 5-11a6 6 0 0 1 10-2a6 6 0 0 1 6 10Z']], before: [['#bf5546', 'M12 5q8 2 5 11q-7 3-8-8Z']],
  },
  duck: {
    coat: '#e4d8b7', shade: '#b3936e', accent: '#e1aa59', face: '#678b68', head: [26, -61], beak: flat('#e1aa59', '#c48d42'), neck: 17, neckMark: '#8a7458',
    tail: [['#b3936e', 'M-34-32Q-56-36-64-54Q-46-60-26-52Z'], ['#678b68', 'M-50-52q-4-12 8-12', 4]],
  },
  goose: {
    coat: '#f1e8cf', shade: '#d9c6a6', accent: '#ce884f', head: [21, -84], skull: 14, beak: flat('#ce884f', '#b06f3b'), neck: 20,
    tail: [['#d9c6a6', 'M-34-32Q-58-34-64-52Q-44-60-26-52Z']],
  },
  pigeon: {
    coat: '#a5a8ac', shade: '#7d8894', accent: '#a77e70', head: [23, -62], beak: short('#a77e70', '#86625a'), toes: true, neck: 20, neckMark: '#57846f',
    tail: [['#7d8894', 'M-30-30L-76-26Q-82-38-72-42L-28-52Z']], body: [],
    wing: wingOf('#a5a8ac', '#8d96a0', '#6b7683'),
  },
  toucan: {
    coat: '#3a3b46', shade: '#2b2c36', accent: '#6c8cab', face: '#3a3b46', head: [23, -60], toes: true,
    beak: [['#f0a23a', 'M8-12Q38-22 54-4Q60 8 52 12Q46 0 8 4Z'], ['#d9762c', 'M0-1Q24-2 40 4Q42 8 34 9Q14 8 0 5Z']],
    behind: [], before: [['#fbf3dc', 'M-11 4Q-2-8 12 0Q16 10 4 16Q-10 16-11 4Z'], ['#5fb0b5', 'M-3-3a8 7 0 1 0 16 0a8 7 0 1 0-16 0Z'], ['#35303a', 'M47-8Q58-2 56 9Q53 13 51 10Q50 0 43-5Z']],
    tail: [['#2b2c36', 'M-30-34L-90-12Q-96-24-84-30L-30-56Z'], ['#d4574a', 'M-34-26L-52-17L-44-30Z']], body: [['#fbf3dc', 'M8-58Q30-56 30-38Q22-26 6-32Z']],
    wing: wingOf('#4d4f5e', '#3a3b46', '#2b2c36'),
  },
  macaw: {
    coat: '#d8453f', shade: '#e9b23e', accent: '#6f6259', head: [20, -64], neck: 22, toes: true,
    beak: [['#f3e7d0', 'M6-12Q28-14 28 4Q27 15 21 14Q20 4 8 5Z'], ['#453d3d', 'M-2 0Q8 0 9 5Q6 10-2 8Z']],
    before: [['#fbf1e4', 'M-4-8Q10-13 13-2Q12 8 1 7Q-6 2-4-8Z']],
    tail: [['#3f77b5', 'M-28-34L-122 22Q-130 14-122 6L-34-54Z'], ['#d8453f', 'M-28-40L-108 2Q-114-6-106-12L-32-56Z'], ['#e9b23e', 'M-30-44L-72-24Q-78-32-70-38L-30-56Z']],
    wing: wingOf('#d8453f', '#e9b23e', '#3f77b5'),
  },
  eagle: {
    coat: '#f0ebe1', shade: '#59606c', accent: '#e2b04d', face: '#b9bcc2', head: [18, -68], neck: 26, legs: 8, toes: true,
    beak: [['#4a4a52', 'M8-6Q26-8 26 8Q24 13 21 8Q18 3 8 5Z'], ['#35353c', 'M-2 0Q6 0 8 3Q4 7-2 6Z']],
    behind: [['#59606c', 'M-6-10L-20-34L-6-24L-2-40L6-24L15-32L10-8Z']], before: [['#6b717c', 'M-2-10L15-6L14-3L-2-6Z']],
    tail: [['#59606c', 'M-28-30L-86-8Q-94-22-82-30L-28-56Z'], ['#9ca1aa', 'M-60-32L-68-14M-76-26L-84-10', 5]], body: [['#59606c', 'M4-60Q22-62 26-48Q14-42 2-46Z']],
    wing: wingOf('#868d98', '#6b717c', '#4c525d'),
  },
};
