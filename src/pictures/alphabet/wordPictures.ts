import { round } from '../svgText';
import { fish, insect, nest, penguin, queen, whale } from './creatures';
import { boy } from './drummer';
import { apple, orange } from './fruits';
import { cat, dog, goat, rabbit } from './pets';
import { readingBoy } from './reader';
import { hat, jug, kite, moon, sun, umbrella, van, xylophone } from './things';
import { elephant, lion, tiger, yak, zebra } from './wild';

/** What each English letter stands for, in its box of 200 × 180. The picture book moves the named parts. */
export const alphabetDrawings = {
  A: apple, B: boy, C: cat, D: dog, E: elephant, F: fish, G: goat, H: hat, I: insect, J: jug, K: kite, L: lion, M: moon,
  N: nest, O: orange, P: penguin, Q: queen, R: rabbit, S: sun, T: tiger, U: umbrella, V: van, W: whale, X: xylophone, Y: yak, Z: zebra,
} as const;

export const alphabetBox = '0 0 200 180';

const partNames = / data-[a-z]+="[^"]*"/g;

/**
 * The same drawings as pictures of their own, from A to Z: an item of the alphabet names its picture by its place here. Below the
 * boy stands that he is reading; in the picture book, which moves and sounds, he drums.
 */
export const alphabetWordPictures: readonly string[] = Object.values({ ...alphabetDrawings, B: readingBoy }).map(
  (drawing) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${alphabetBox}"><g ${round}>${drawing.replace(partNames, '')}</g></svg>`,
);
