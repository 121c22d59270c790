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

export const drawings: Drawing[] = Object.entries(worlds).map(([id, svg]) => ({
  file: `worlds/${id}.webp`,
  width: 720,
  height: 720,
  svg,
}));
