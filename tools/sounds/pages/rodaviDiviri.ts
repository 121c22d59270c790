/** The sounds of the paper world's things. */
import { feet, voices } from '../rodaviDiviri/creatures';
import type { Clips } from '../rodaviDiviri/families';
import { house, playthings } from '../rodaviDiviri/house';
import { machines } from '../rodaviDiviri/machines';
import { waters } from '../rodaviDiviri/waters';

/** What goes on for long is felt to be louder than a knock: these would drown the voice of whoever plays along. */
const softer: Readonly<Record<string, number>> = {
  rovk_06: 0.54, 'steam-jet': 0.63, watercan: 0.64, 'sand-pour': 0.72, 'field-car-pass-2': 0.56, rovk_27: 0.52, CarPassing: 0.62,
  sink: 0.77, elephant: 0.77, 'sub-motor': 0.53, Plunge: 0.8, pour: 0.82, cattle_01: 0.82, cattle_03: 0.82,
};

const recipes: Clips = { ...voices, ...feet, ...waters, ...house, ...playthings, ...machines };
const sounds: Clips = Object.fromEntries(
  Object.entries(recipes).map(([name, recipe]) => [name, { ...recipe, loudness: (recipe.loudness ?? 1) * (softer[name] ?? 1) }]),
);

export default sounds;
