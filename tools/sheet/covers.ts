/** The cover of every story, and as small as the shelf shows it. */
import { picture } from '../art/shapes';
import { illustrated } from '../art/stories/artists';
import { coverHigh, wide } from '../art/stories/storyArt';
import type { SheetLayout } from './render';

export const layout: SheetLayout = { columns: 3, width: 480, height: 320, small: 96 };

export default illustrated.map(([{ key }, { cover }]) => ({ name: key, svg: picture(wide, coverHigh, cover) }));
