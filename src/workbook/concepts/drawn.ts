import type { SceneFamily, SceneOf } from '../../content/workbook/scenes';
import type { Say } from '../drawing/words';

/** What each family of pictures gets. */
export interface Drawn<Family extends SceneFamily> {
  scene: SceneOf<Family>;
  say: Say;
  /** One of the three still pictures of a lesson, for those who want no motion. */
  still?: 0 | 1 | 2;
}
