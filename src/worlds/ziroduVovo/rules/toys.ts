/*
 * Lists the toys to be found in the harbour as plain data: place, number of settings, direction of
 * a slide and sound. The id also forms the name of a state field, which tapThing reads as toy_ and
 * the id, so the two have to agree.
 */
import type { Point } from '../../../lib/page/touch';
import type { SoundName } from '../sounds';

export type ToyId = 'reel' | 'rescue' | 'lock' | 'prism' | 'lookout' | 'feeder' | 'stamp' | 'chute' | 'loom' | 'organ';

export interface HarborToy extends Point {
  id: ToyId;
  /**
   * meansEveryTap reads this too: raising a toy from 2 to 3 makes its quick repeated taps count.
   */
  settings: number;
  /** Where a slide has to go for the next setting. */
  axis: 'right' | 'down' | 'up';
  sound: SoundName;
}

/** What waits to be found in the first district. */
export const harborDiscoveries: readonly HarborToy[] = [
  { id: 'reel', x: 268, y: 404, settings: 2, axis: 'down', sound: 'water' },
  { id: 'rescue', x: 503, y: 346, settings: 2, axis: 'right', sound: 'boat' },
  { id: 'lock', x: 77, y: 362, settings: 3, axis: 'up', sound: 'bridge' },
  { id: 'prism', x: 195, y: 63, settings: 3, axis: 'right', sound: 'bell' },
  { id: 'lookout', x: 531, y: 417, settings: 4, axis: 'right', sound: 'tap' },
  { id: 'feeder', x: 307, y: 471, settings: 3, axis: 'down', sound: 'wind' },
  { id: 'stamp', x: 207, y: 451, settings: 4, axis: 'down', sound: 'crane' },
  { id: 'chute', x: 680, y: 478, settings: 2, axis: 'down', sound: 'post' },
  { id: 'loom', x: 529, y: 69, settings: 4, axis: 'right', sound: 'market' },
  { id: 'organ', x: 473, y: 606, settings: 4, axis: 'down', sound: 'water' },
];
