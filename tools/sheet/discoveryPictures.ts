/*
 * Shows the drawings made for discovery lessons, six to a row, each named by its file without the
 * folders.
 */
import { drawings } from '../art/discovery';
import type { SheetLayout, SheetPicture } from './render';

export const layout: SheetLayout = { columns: 6, width: 320, height: 320, small: 0 };
export default drawings.map(({ file, svg }): SheetPicture => ({ name: file.replace(/.*\//, ''), svg }));
