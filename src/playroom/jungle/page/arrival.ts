/** Where a child begins who is new, or would find nothing to play with: at the river, among friends. */
import { nRiver } from '../rules/land';
import type { Kind } from '../rules/species';
import type { Finding } from './finding';
import { animals, camera, nEnsure, placeOf, props, sites } from './jungle';
import { page, state } from './keeping';
import { showPlace } from './travel';
import { nClosestZoom } from './view';

export const riverView = () => ({ x: 1250, y: nRiver(1250) - 105, zoom: 1.45 * nClosestZoom(camera), bearing: 0, pitch: 0.72 });

const oldStart = { x: 900, y: 1180 };
/** They are there to greet whoever comes for the first time. */
const hosts = new Set<Kind>(['dolphin', 'turtle', 'elephant', 'capybara']);

function hasPlay(finding: Finding) {
  const inSight = ({ x, y }: { x: number; y: number }) => x > 20 && x < camera.width - 20 && y > 70 && y < camera.height - 70;
  return [...animals.filter((animal) => finding.nFound(animal)).map(placeOf), ...props.map(() => ({ x: -1, y: -1 }))].filter(inSight).length >= 2;
}

export function arrive(finding: Finding) {
  const saved = page.PLAYROOM_CONFIG?.scene?.wonder.jungle;
  const isNew = !saved?.zoom;
  if (saved?.riverArrivalVersion !== 1) {
    nEnsure();
    const atOldStart = !!saved && Math.hypot(saved.x - oldStart.x, saved.y - oldStart.y) < 110;
    if (isNew || atOldStart || (!saved.discoveries.length && !hasPlay(finding))) {
      const { bearing, pitch, ...place } = riverView();
      Object.assign(camera, { bearing, pitch });
      state.mode = 'detail';
      showPlace(place);
    }
  }
  nEnsure();
  if (!isNew) return;
  const greeting = sites.filter(({ key, primary }) => key.startsWith('0,0:') && hosts.has(primary.kind));
  greeting.forEach((site, index) => {
    finding.nReveal(site, false);
    // One after another shows what it can do, before the first touch.
    site.primary.next = 1 + 2.5 * index;
  });
}
