/** Every toy of Deruvozo Rera as the picker shows it. */
import { paintedToys } from '../art/toys';
import type { SheetLayout } from './render';

export const layout: SheetLayout = { columns: 4, width: 190, height: 190, small: 90 };

export default await paintedToys(190, 0);
