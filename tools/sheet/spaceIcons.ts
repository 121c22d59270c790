/** The signs of Space World's places and buttons. */
import { ICON_PATHS, icon } from '../../src/playroom/space/drawings/icons';
import type { SheetLayout } from './render';

export const layout: SheetLayout = { columns: 9, width: 120, height: 120, small: 26 };
export default Object.keys(ICON_PATHS).map((name) => ({ name, svg: icon(name, 'color="#2f5546"') }));
