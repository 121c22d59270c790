/*
 * Collects the finished covers of the worlds into the list of drawings to be written as images.
 * Each cover arrives as a complete square SVG string, so nothing is drawn here. The wide Home card
 * reuses one of them by swapping the size and viewBox in its text, which must match exactly.
 */
import type { Drawing } from './drawing';
import { deruvozoRera } from './worlds/deruvozoRera';
import { dinosaurWorld } from './worlds/dinosaurWorld';
import { duradovu } from './worlds/duradovu';
import { harborTown } from './worlds/harborTown';
import { journey } from './worlds/journey';
import { jungle } from './worlds/jungle';
import { mechanical } from './worlds/mechanical';
import { ourHome } from './worlds/ourHome';
import { rodaviDiviri } from './worlds/rodaviDiviri';
import { space } from './worlds/space';

/**
 * The keys become file names: 'harbor-town' is written to worlds/harbor-town.webp.
 */
const worlds = {
  'deruvozo-rera': deruvozoRera,
  'rodavi-diviri': rodaviDiviri,
  'dinosaur-world': dinosaurWorld,
  jungle,
  'harbor-town': harborTown,
  journey,
  duradovu,
  space,
  mechanical,
  'our-home': ourHome,
};

/** Its middle, for a card of Home. */
const duradovuHome: Drawing = { file: 'worlds/duradovu-home.png', width: 540, height: 380, svg: duradovu.replace('width="720" height="720" viewBox="0 0 720 720"', 'width="720" height="507" viewBox="0 150 720 507"') };

const covers = Object.entries(worlds).map(([id, svg]): Drawing => ({
  file: `worlds/${id}.webp`,
  width: 720,
  height: 720,
  svg,
}));

export const drawings: Drawing[] = [...covers, duradovuHome];
