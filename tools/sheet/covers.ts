/** The cover of every story that the app carries, then what the others can wear, and as small as the shelf shows them. */
import { COVER_KEYS } from '../../src/stories/covers/coverKey';
import { coverSvg } from '../../src/stories/covers/coverSvg';
import { picture } from '../art/shapes';
import { illustrated } from '../art/stories/artists';
import { coverHigh, wide } from '../art/stories/storyArt';
import type { SheetLayout } from './render';

export const layout: SheetLayout = { columns: 3, width: 480, height: 320, small: 96 };

export default [
  ...illustrated.map(([{ key }, { cover }]) => ({ name: key, svg: picture(wide, coverHigh, cover) })),
  ...COVER_KEYS.map((key) => ({ name: `drawn ${key}`, svg: coverSvg({ id: key, cover_key: key }) })),
];
