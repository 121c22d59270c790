/** The words of the English alphabet, and the Hindi words that have pictures of their own. */
import { alphabetData } from '../../src/content/alphabet/letters';
import { hindiWordDrawings } from '../../src/pictures/alphabet/hindiWords';
import { alphabetWordPictures } from '../../src/pictures/alphabet/wordPictures';
import { round } from '../../src/pictures/svgText';

export default [
  ...alphabetWordPictures.map((svg, index) => ({ name: alphabetData.groups[0]!.items[index]!.word, svg })),
  ...Object.entries(hindiWordDrawings).map(([name, drawing]) => ({
    name,
    svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 160 160"><g ${round}>${drawing}</g></svg>`,
  })),
];
