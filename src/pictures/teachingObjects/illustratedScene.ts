import type { VisualPartOf } from '../../content/visualPart';
import { teachingObjectBody } from './teachingObjects';

const width = 360;

/** Things side by side. Where all of them have artwork, lessons show that instead, and each sounds when it is touched. */
export const illustratedScene = (objectItems: readonly string[], label = 'Look at the picture'): VisualPartOf<'svg'> => ({
  type: 'svg',
  objectItems,
  // Drawn only when it is shown.
  get xml() {
    const scale = objectItems.length > 2 ? 0.72 : 0.9;
    const things = objectItems.map((name, index) => `<g transform="translate(${(width / objectItems.length) * (index + 0.5)} 96) scale(${scale})">${teachingObjectBody(name)}</g>`);
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} 190" role="img"><rect width="${width}" height="190" rx="20" fill="#f0f6ed"/>${things.join('')}</svg>`;
  },
  width,
  height: 190,
  label,
});
