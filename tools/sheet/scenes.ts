/** Every scene of every story, and as small as a phone held upright shows it. */
import { atlasGridOf } from '../../src/content/stories/scenes/scenePlans';
import { picture } from '../art/shapes';
import { illustrated } from '../art/stories/artists';
import { wide } from '../art/stories/storyArt';
import type { SheetLayout } from './render';

export const layout: SheetLayout = { columns: 4, width: 480, height: 360, small: 120 };

export default illustrated.flatMap(([plan, { scenes }]) =>
  plan.scenes.map(({ title }, index) => ({ name: `${plan.key} ${index} ${title}`, svg: picture(wide, wide / atlasGridOf(plan).cellAspectRatio, scenes[index]!) })),
);
