/** One still picture for each beat of each film. */
import type { ImageSourcePropType } from 'react-native';
import type { TeachingKind } from './kinds';

/**
 * A short name for whatever a React Native Image accepts as its source, which is what require
 * gives for a picture.
 */
type Poster = ImageSourcePropType;

/**
 * The place in each row is the beat, matching the number at the end of the file name: 'take-away'
 * at beat 1 is take-away-1.png. The paths are written out in full because the React Native bundler
 * finds pictures by reading literal require calls; a path put together from the kind and the beat
 * would not be bundled. The type asks for a row for each kind and exactly three pictures in it, so
 * a new film doesn't compile without them. It can't see a swapped or misspelt path, so check those
 * by eye.
 */
export const teachingPosters: Readonly<Record<TeachingKind, readonly [Poster, Poster, Poster]>> = {
  picnic: [require('../../../assets/teaching/picnic-0.png'), require('../../../assets/teaching/picnic-1.png'), require('../../../assets/teaching/picnic-2.png')],
  roll: [require('../../../assets/teaching/roll-0.png'), require('../../../assets/teaching/roll-1.png'), require('../../../assets/teaching/roll-2.png')],
  shadow: [require('../../../assets/teaching/shadow-0.png'), require('../../../assets/teaching/shadow-1.png'), require('../../../assets/teaching/shadow-2.png')],
  count: [require('../../../assets/teaching/count-0.png'), require('../../../assets/teaching/count-1.png'), require('../../../assets/teaching/count-2.png')],
  join: [require('../../../assets/teaching/join-0.png'), require('../../../assets/teaching/join-1.png'), require('../../../assets/teaching/join-2.png')],
  'take-away': [require('../../../assets/teaching/take-away-0.png'), require('../../../assets/teaching/take-away-1.png'), require('../../../assets/teaching/take-away-2.png')],
  compare: [require('../../../assets/teaching/compare-0.png'), require('../../../assets/teaching/compare-1.png'), require('../../../assets/teaching/compare-2.png')],
  sharing: [require('../../../assets/teaching/sharing-0.png'), require('../../../assets/teaching/sharing-1.png'), require('../../../assets/teaching/sharing-2.png')],
  'plant-water': [require('../../../assets/teaching/plant-water-0.png'), require('../../../assets/teaching/plant-water-1.png'), require('../../../assets/teaching/plant-water-2.png')],
  'pattern-ab': [require('../../../assets/teaching/pattern-ab-0.png'), require('../../../assets/teaching/pattern-ab-1.png'), require('../../../assets/teaching/pattern-ab-2.png')],
  'pattern-abb': [require('../../../assets/teaching/pattern-abb-0.png'), require('../../../assets/teaching/pattern-abb-1.png'), require('../../../assets/teaching/pattern-abb-2.png')],
  'pattern-abc': [require('../../../assets/teaching/pattern-abc-0.png'), require('../../../assets/teaching/pattern-abc-1.png'), require('../../../assets/teaching/pattern-abc-2.png')],
  'pattern-objects': [require('../../../assets/teaching/pattern-objects-0.png'), require('../../../assets/teaching/pattern-objects-1.png'), require('../../../assets/teaching/pattern-objects-2.png')],
  shape: [require('../../../assets/teaching/shape-0.png'), require('../../../assets/teaching/shape-1.png'), require('../../../assets/teaching/shape-2.png')],
  triangle: [require('../../../assets/teaching/triangle-0.png'), require('../../../assets/teaching/triangle-1.png'), require('../../../assets/teaching/triangle-2.png')],
};
