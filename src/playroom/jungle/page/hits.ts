/** Everybody in sight, for those who play without fingers. */
import type { Touch } from '../../../lib/page/touch';
import { createUnseenButtons } from '../../../lib/page/unseenButtons';
import { N_SPECIES } from '../rules/species';
import { engine } from './engine';
import type { Finding } from './finding';
import { animals, camera, placeOf, sites } from './jungle';
import type { Met, Touching } from './touching';

type Found = Extract<Met, { animal: unknown } | { site: unknown }>;

const size = 56;
/** Animals stand on their place, and are touched above it. */
const above = 20;

export function createHits(layer: HTMLElement, touch: Touch, finding: Finding, touching: Touching) {
  // A site has no place of its own here, so its primary animal stands in for it, and placeOf
  // serves both kinds.
  const whoIs = (met: Found) => ('site' in met ? met.site.primary : met.animal);
  const buttons = createUnseenButtons<Found>(layer, touch, (met) => touching.tap(met, placeOf(whoIs(met)), false));

  function show(id: string, name: string, met: Found) {
    const { x, y } = placeOf(whoIs(met));
    // A place exactly on the edge still counts as in sight. The button lies 20 pixels higher than
    // the place.
    if (x >= 0 && x <= camera.width && y >= 0 && y <= camera.height) buttons.show(id, name, met, { x, y: y - above, size });
  }

  // An animal gets a button under its own name once it is found, and a site only until it is
  // found. The sweep comes last, after everybody in sight has been shown in this round.
  return () => {
    for (const animal of animals) if (engine.nFound(animal)) show(animal.id, N_SPECIES[animal.kind].name, { animal });
    for (const site of sites) if (!finding.isFound(site.key)) show(site.key, engine.nSiteLabel(site), { site });
    buttons.sweep();
  };
}
