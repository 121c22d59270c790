/** Every toy of Deruvozo Rera in eight moments of one touch. */
import { paintedToys } from '../art/toys';
import type { SheetLayout } from './render';

export const layout: SheetLayout = { columns: 2, width: 1080, height: 120, small: 0 };

export default await paintedToys(120, 8);
