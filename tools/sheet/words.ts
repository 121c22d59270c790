/** What the practice words show. */
import { foundationManifest } from '../../src/content/foundation/foundations';
import { practiceWordArt } from '../../src/pictures/practiceWordArt';

/**
 * A word without art gets an empty SVG, so its name still appears on the sheet.
 */
export default foundationManifest.words.map((word) => ({ name: `${word.id} (${word.image})`, svg: practiceWordArt(word) ?? '<svg xmlns="http://www.w3.org/2000/svg"/>' }));
