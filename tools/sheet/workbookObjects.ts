/** Every thing that the workbook's steps show. */
import { SHAPE_GROUP_COLOR } from '../../src/content/workbook/interaction';
import { workbookObjectSvg } from '../../src/workbook/pictures/objects/workbookObjectSvg';

/**
 * Split at the spaces, so each name is one unbroken word that serves as caption and as drawing
 * key.
 */
const kinds =
  'blue-star-cup yellow-star-cup yellow-plain-cup red-striped-bag red-plain-bag blue-striped-bag striped-bag plain-bag large-dotted-ball large-plain-ball small-dotted-ball cushion dot-in-circle colour-triangle dot-in-triangle star-above-square star-below-square doll child-wave child-sleep teddy-wave teddy-sleep pick-book open-book place-paper draw-paper toy-in-box close-box plant-root plant-stem ball book cup spoon hat shoe bear seat mat soil circle square';

/**
 * Circle and square appear twice: plain, from the list above, and again at the end in the colour
 * used for shape groups, with a caption that tells them apart.
 */
export default [
  ...kinds.split(' ').map((name) => ({ name, svg: workbookObjectSvg(name) })),
  ...(['circle', 'square'] as const).map((name) => ({ name: `${name}, coloured`, svg: workbookObjectSvg(name, SHAPE_GROUP_COLOR) })),
];
