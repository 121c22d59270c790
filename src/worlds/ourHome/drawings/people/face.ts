/** Faces that feel something, on a head whose middle is (0, 0). */
import { ink, inks } from '../../../../pictures/palette';
import { dot, line, oval, path } from '../../../../pictures/shapes';
import type { Item } from '../../home';
import { shade } from '../shade';
import type { Looks } from './cast';

const { rose, sky } = inks;
const mouthInk = '#7E2C3E';

/**
 * 48 across at its widest, from -27 at the crown to 22.5 at the chin. Beard, shade and hair are
 * drawn to fit this outline.
 */
const skull = 'M-24 -3C-24 -21 -13 -27 0 -27C13 -27 24 -21 24 -3C24 13.5 13.5 22.5 0 22.5C-13.5 22.5 -24 13.5 -24 -3Z';
/** They blink now and then, about the line that they lie on. */
const open = `<g class="eyes">${oval(-9, 0, 3, 3.9, ink)}${oval(9, 0, 3, 3.9, ink)}${dot(-10, -1.5, 1.1, '#FFFFFF')}${dot(8, -1.5, 1.1, '#FFFFFF')}</g>`;
/**
 * Closed lids bow downwards, while the merry eyes below bow upwards. That bend is what tells sleep
 * from joy.
 */
const shut = line('M-13 -0.5q4 4.5 8 0M5 -0.5q4 4.5 8 0', ink, 2.2);
const merry = line('M-13 1.5q4 -5.5 8 0M5 1.5q4 -5.5 8 0', ink, 2.3);
const squeezed = line('M-13 -3L-6 0.5L-13 3.5M13 -3L6 0.5L13 3.5', ink, 2.2);

const smile = line('M-6 9.5q6 6.5 12 0', mouthInk, 2.3);
const beam = path('M-8 8.5q8 2.5 16 0q-1 10.5 -8 10.5t-8 -10.5Z', mouthInk) + path('M-4.5 16.5q4.5 -4 9 0q-2 2.5 -4.5 2.5t-4.5 -2.5Z', rose[1]);
const frown = line('M-7 14.5q7 -7 14 0', mouthInk, 2.3) + path('M-1 11.5h7q1 7 -3.5 7t-3.5 -7Z', rose[2]);
const round = oval(0, 12.5, 4.4, 4.8, mouthInk);
/** A full mouth, and cheeks that work. */
const chewing = `<g class="chews">${oval(-15, 9, 6, 5, rose[2], 'opacity=".45"')}${oval(15, 9, 6, 5, rose[2], 'opacity=".45"')}${line('M-4.5 11.5q4.5 3.5 9 0', mouthInk, 2.4)}</g>`;
const toothfoam = dot(-5, 13, 4, '#FFFFFF') + dot(1, 14.5, 4.8, '#FFFFFF') + dot(7, 12, 3.6, '#FFFFFF');
const bubbles = [[10, 16, 4], [17, 9, 3], [20, 18, 2.4]].map(([x, y, r]) => dot(x!, y!, r!, '#FFFFFF', `stroke="${sky[1]}" stroke-width="1.2"`)).join('');

/**
 * Picks eyes and mouth together. The order decides when several things are true: sleep hides
 * everything else, and a bad taste comes before eating, so a bite that tastes bad shows the frown
 * and not the chewing.
 */
function mood({ pose, taste, rinsing, brushed, drying, soapy }: Item, { beams }: Looks) {
  if (pose === 'sleep') return [shut, smile] as const;
  if (rinsing) return [merry, round + bubbles] as const;
  if (taste === 'bad') return [squeezed, frown] as const;
  if (pose === 'eat') return [merry, chewing] as const;
  if (brushed) return [open, smile + toothfoam] as const;
  if (drying || soapy) return [merry, smile] as const;
  // In the bath everyone beams with merry eyes. Elsewhere only those with beams open their mouths,
  // and the others smile.
  return [pose === 'bath' ? merry : open, beams || pose === 'bath' ? beam : smile] as const;
}

/**
 * Joins the layers from the skin outwards. The hair in over covers the brows and the bindi, and
 * glasses come last so that no lock hides them.
 */
export function face(item: Item, looks: Looks, over: string) {
  const { skin, hair, bindi, beard } = looks;
  // Glasses come off for sleep. The colour of the brows still asks looks.glasses, so it does not
  // change at night.
  const glasses = item.pose === 'sleep' ? undefined : looks.glasses;
  const [eyes, mouth] = mood(item, looks);
  // With a bad taste the brows rise towards the nose, from -6 to -9. Otherwise they are soft
  // arches, a little uneven.
  const brows = item.taste === 'bad' ? 'M-14 -6L-6 -9M14 -6L6 -9' : 'M-13 -7.5q4 -3.5 8 -1.5M5 -9q4 -2 8 1.5';
  // The beard leaves a patch of skin around the mouth, except while eating or tasting, when the
  // mouth lies straight on the beard.
  return (
    path('M-28.5 2a5 6 0 1 0 10 0a5 6 0 1 0 -10 0ZM18.5 2a5 6 0 1 0 10 0a5 6 0 1 0 -10 0Z', skin) +
    path(skull, skin) +
    (beard ? path('M-24 -4C-22 8 -17 9 -10 7C-6 4 6 4 10 7C17 9 22 8 24 -4C25 16 14 25 0 25C-14 25 -25 16 -24 -4Z', hair, 'opacity=".92"') + (item.pose === 'eat' || item.taste ? '' : path('M-8 9q8 -2.5 16 0q0 7 -8 7t-8 -7Z', skin)) : '') +
    shade('M12 -24C20 -20 24 -13 24 -3C24 13.5 13.5 22.5 0 22.5C14 17 21 2 12 -24Z') +
    path('M-20 8a5 3.2 0 1 0 10 0a5 3.2 0 1 0 -10 0ZM10 8a5 3.2 0 1 0 10 0a5 3.2 0 1 0 -10 0Z', '#E8647A', 'opacity=".36"') +
    eyes +
    mouth +
    line(brows, looks.glasses ? '#A9A2B2' : hair, 2) +
    (bindi ? dot(0, -10.5, 2, '#C93A52') : '') +
    over +
    (glasses ? `<path d="M-16.5 0a7.5 7.5 0 1 0 15 0a7.5 7.5 0 1 0 -15 0M1.5 0a7.5 7.5 0 1 0 15 0a7.5 7.5 0 1 0 -15 0" fill="none" stroke="${glasses}" stroke-width="1.8"/>` : '')
  );
}
