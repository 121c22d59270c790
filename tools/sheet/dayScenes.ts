/*
 * Shows every day scene, four to a row, under its file name: the greedy pattern cuts all up to the
 * last slash, so `a/b/c.svg` is named `c.svg`.
 */
import { myDaySceneSvgs } from '../../src/pictures/dayScenes/myDaySceneSvgs';
import type { SheetLayout, SheetPicture } from './render';

export const layout: SheetLayout = { columns: 4, width: 320, height: 190, small: 0 };
export default [...myDaySceneSvgs].map(([path, svg]): SheetPicture => ({ name: path.replace(/.*\//, ''), svg }));
