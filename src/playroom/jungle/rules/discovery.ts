/** What hides in the jungle, and the signs that give it away. */
import type { Posed } from './animal';
import { N_SPECIES, type Habitat, type Kind } from './species';

/**
 * Their key ends in their own id, so two fish of one cell are two sites. Two jaguars of cell 0,0
 * share "0,0:jaguar:family".
 */
const alone = new Set<Kind>(['fish', 'butterfly', 'ants']);

/** A family is one discovery; whoever lives alone is one, too. */
export const nDiscoveryKey = ({ id, kind, treeId }: Posed) => `${id.slice(0, id.indexOf(':'))}:${kind}:${treeId ?? (alone.has(kind) ? id : 'family')}`;

export type SiteKind = 'leaves' | 'ripples' | 'grass' | 'tracks';

export interface DiscoverySite {
  key: string;
  animals: Posed[];
  primary: Posed;
  habitat: Habitat;
}

export const nHabitatOf = ({ kind }: Posed) => N_SPECIES[kind].habitat;

/**
 * Gathers the animals by key in one pass. The Map keeps the order of first meeting, so the sites
 * come in the order of the animals given.
 */
export function nDiscoverySites(animals: Iterable<Posed>) {
  const sites = new Map<string, DiscoverySite>();
  for (const animal of animals) {
    const key = nDiscoveryKey(animal);
    const site = sites.get(key);
    if (!site) sites.set(key, { key, animals: [animal], primary: animal, habitat: nHabitatOf(animal) });
    else {
      site.animals.push(animal);
      // A baby met first stands in only until a grown animal of its family comes; after that the
      // primary stays.
      if (site.primary.baby && !animal.baby) site.primary = animal;
    }
  }
  return [...sites.values()];
}

/**
 * The tree is asked first, so an animal with a treeId gives leaves whatever its habitat is.
 */
export function nSiteKind({ primary, habitat }: DiscoverySite): SiteKind {
  if (primary.treeId) return 'leaves';
  if (habitat === 'river') return 'ripples';
  return habitat === 'grassland' ? 'grass' : 'tracks';
}

const labels: Readonly<Record<SiteKind, readonly [label: string, line: string]>> = {
  leaves: ['Explore the rustling leaves', 'The leaves are moving…'],
  ripples: ['Explore the river ripples', 'Something stirred the water…'],
  grass: ['Explore the moving grass', 'Listen… a rustle in the grass'],
  tracks: ['Follow the little tracks', 'Where do these tracks lead?'],
};

/**
 * Worked out from the site at each call, so it follows a change of the primary.
 */
export const nSiteLabel = (site: DiscoverySite) => labels[nSiteKind(site)][0];
export const lineOf = (site: DiscoverySite) => labels[nSiteKind(site)][1];
