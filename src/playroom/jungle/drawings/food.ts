/*
 * Keeps the art of each food, and of a stone, as lists of coloured path pieces in one shared
 * table. A caller names a kind, drawFood looks up its pieces and passes them to draw by way of
 * stamp, which is given the bounds that the art has to fit in. foodPieces hands out the same lists
 * undrawn, so a change to an entry shows in both.
 */
import { draw, oval as round, type Piece, type Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import type { Food } from '../rules/species';

/**
 * Negative y is up, and the foot of each thing lies near y 0. The five petals of nectar are 1.257
 * apart, a fifth of a full turn: petal 0 has its middle at (0, -33), straight above the heart at
 * (0, -20).
 */
const art: Readonly<Record<Food | 'stone', readonly Piece[]>> = {
  fruit: [['#e9973f', 'M-20-16Q-20-36 0-34Q20-36 20-16Q18 2 0 2Q-18 2-20-16Z'], ['#f7c77a', round(-8, -22, 6, 8)], ['#6f9d4c', 'M0-32Q4-48 20-44Q16-32 0-32Z'], ['#8a6241', 'M0-32Q-2-40-5-43', 3]],
  leaf: [['#6fa558', 'M-24 0Q-24-38 16-42Q26-10-4 0Q-14 3-24 0Z'], ['#d4e8ae', 'M-22 0Q-6-16 10-34M-8-14L-10-26M-2-20L12-18', 2.6]],
  grass: [['#8fb35c', 'M-14 0Q-22-24-24-36M-6 0Q-8-28-8-44M4 0Q4-26 10-42M12 0Q16-20 24-32', 7], ['#d9b566', 'M-18-8L18-8', 7]],
  seed: [['#c99a52', `${round(-12, -6, 10, 7)}${round(10, -6, 10, 7)}${round(0, -18, 10, 7)}`], ['#f0d39a', `${round(-15, -8, 3, 2)}${round(7, -8, 3, 2)}${round(-3, -20, 3, 2)}`]],
  fishfood: [['#7fb2bd', 'M-14-14Q4-34 26-14Q4 4-14-14ZM-10-14L-28-26Q-24-14-28-2Z'], ['#d9eef0', 'M-8-10Q8 0 24-13Q8-8-8-10Z'], ['#2f3438', round(16, -17, 2.4)]],
  insects: [['#b07a4a', `${round(-10, -8, 11, 7)}${round(10, -16, 10, 7)}`], ['#5a4234', `${round(-20, -8, 4)}${round(19, -17, 4)}`], ['#e9d3ae', 'M-12-14V-2M-6-13V-3M8-22V-10M13-21V-11', 2]],
  nectar: [['#ef9a8b', [0, 1, 2, 3, 4].map((leaf) => round(13 * Math.sin(1.257 * leaf), -20 - 13 * Math.cos(1.257 * leaf), 10)).join('')], ['#f9d66c', round(0, -20, 8)]],
  meat: [['#f4ead8', 'M8-14L26-30M22-36q8-2 9 5q5 4 0 8', 8], ['#c8695a', 'M-24-10Q-22-32 0-30Q18-26 14-8Q6 4-10 2Q-24 0-24-10Z'], ['#e8a091', round(-8, -18, 8, 5)]],
  stone: [['#8f8d86', 'M-20 0Q-22-20-2-24Q20-20 20-4Q14 4-20 0Z'], ['#bbb7ab', 'M-15-8Q-8-20 6-18Q2-8-15-8Z']],
};

/** About 50 wide. */
export const drawFood = stamp<string>({ left: -32, right: 36, top: -50, bottom: 8 }, (surface: Surface, kind) => draw(surface, art[kind as Food] ?? art.seed));
/**
 * Unlike drawFood this has no fallback to seed, and its type does not let 'stone' through.
 */
export const foodPieces = (kind: Food) => art[kind];
