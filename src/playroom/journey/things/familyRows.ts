/** What the things of a family have in common: whether they stay put, what they are mostly made of, and the gestures for them. */
import type { Material } from '../rules/chunk';

/**
 * The tuple fixes the number at three, so a row with two or four gestures does not compile.
 */
export type Gestures = readonly [string, string, string];
/**
 * Both lists of gestures have the same type, so the compiler won't notice if they are swapped.
 * Only their place in the row tells them apart.
 */
type Row = readonly [fixed: boolean, material: Material, planned: Gestures, actions: Gestures];

/**
 * Shared as the last column by rows whose planned gestures differ: `earth` plans to scoop, pile
 * and smooth, but its actions are these three.
 */
const changes: Gestures = ['tap to change', 'move', 'tilt'];
/**
 * Fills both columns of `float`, so an edit here changes the planned gestures and the actions
 * together.
 */
const drifts: Gestures = ['carry', 'float', 'push'];
const folds: Gestures = ['lift', 'fold', 'unfold'];

/**
 * `satisfies` checks each row but keeps the exact keys. Declared as a `Record<string, Row>`
 * instead, the table would have `string` for its keys, and `FamilyName` would accept any word.
 */
export const familyRows = {
  plant: [true, 'wood', ['water', 'brush', 'harvest'], ['water nearby', 'brush', 'harvest when grown']],
  solid: [false, 'wood', ['lift', 'drop', 'roll'], ['lift', 'drop', 'nudge']],
  air: [false, 'leaf', ['lift', 'blow', 'float'], ['lift', 'release', 'nudge']],
  spring: [true, 'wood', ['compress', 'release', 'launch'], ['launch nearby toy', 'move', 'tilt']],
  hinge: [true, 'wood', ['open', 'close', 'move'], ['open', 'close', 'move']],
  vessel: [true, 'wood', ['fill', 'tilt', 'pour'], ['fill in water', 'move', 'toggle pouring']],
  earth: [true, 'wood', ['scoop', 'pile', 'smooth'], changes],
  basket: [false, 'wood', ['collect', 'carry', 'tip'], ['collect falling fruit', 'move', 'empty']],
  tool: [true, 'wood', ['press', 'turn', 'move'], changes],
  weather: [true, 'wood', ['move', 'start', 'calm'], ['move', 'start', 'calm']],
  track: [true, 'wood', ['tilt', 'place', 'roll'], changes],
  machine: [true, 'wood', ['turn', 'reverse', 'coast'], changes],
  float: [false, 'boat', drifts, drifts],
  animal: [true, 'wood', ['greet', 'guide', 'settle'], ['greet', 'guide', 'move']],
  cloth: [false, 'leaf', folds, folds],
  paint: [true, 'wood', ['draw', 'stamp', 'erase'], changes],
  block: [false, 'wood', ['carry', 'stack', 'drop'], changes],
  magnet: [true, 'wood', ['move', 'attract', 'reverse'], changes],
  vehicle: [false, 'rubber', ['push', 'roll', 'brake'], ['push', 'move', 'drop']],
  music: [true, 'wood', ['strike', 'swing', 'damp'], ['strike', 'drag to play', 'move']],
  zip: [true, 'wood', ['pull', 'open', 'close'], ['open', 'close', 'move']],
  light: [true, 'wood', ['switch', 'aim', 'dim'], changes],
  space: [true, 'wood', ['spin', 'orbit', 'rest'], changes],
  kitchen: [true, 'wood', ['stir', 'serve', 'share'], changes],
  ice: [true, 'stone', ['melt', 'slide', 'freeze'], changes],
} satisfies Record<string, Row>;

/**
 * Follows the keys of the table, so a new row widens it by itself.
 */
export type FamilyName = keyof typeof familyRows;
