/** The plants on which children show the way of the water. */
import { plantSvgs } from '../../src/workbook/pictures/plants/plantSvg';

export const layout = { columns: 3, width: 480, height: 480, small: 0 };
export default Object.entries(plantSvgs).map(([name, svg]) => ({ name, svg }));
