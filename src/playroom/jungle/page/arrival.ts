/** Where a child begins who is new, or would find nothing to play with: at the river, among friends. */
import type { Point } from '../../../lib/page/touch';
import type { Kind } from '../rules/species';
import { engine } from './engine';
import { animals, camera, placeOf, props, sites } from './jungle';
import { state } from './keeping';
import { showPlace } from './travel';

export const riverView = () => ({ x: 1250, y: engine.nRiver(1250) - 105, zoom: 1.45 * engine.nClosestZoom(camera), bearing: 0, pitch: 0.72 });

const oldStart = { x: 900, y: 1180 };
/** They are there to greet whoever comes for the first time. */
const hosts = new Set<Kind>(['dolphin', 'turtle', 'elephant', 'capybara']);

/** Two things in sight are enough to begin with. */
function hasPlay() {
  const inSight = ({ x, y }: Point) => x > 20 && x < camera.width - 20 && y > 70 && y < camera.height - 70;
  const places = [...animals.filter(engine.nFound).map(placeOf), ...props.map(({ x, y }) => engine.nMapPoint(camera, x, y))];
  return places.filter(inSight).length >= 2;
}

export function arrive() {
  engine.nEnsure();
  if (state.riverArrivalVersion !== 1) {
    const atOldStart = Math.hypot(state.x - oldStart.x, state.y - oldStart.y) < 110;
    if (!state.zoom || atOldStart || (!state.discoveries.length && !hasPlay())) {
      const { bearing, pitch, ...place } = riverView();
      Object.assign(camera, { bearing, pitch });
      state.mode = 'detail';
      showPlace(place);
    }
  }
  if (state.discoveries.length) return;
  const greeting = sites.filter(({ key, primary }) => key.startsWith('0,0:') && hosts.has(primary.kind));
  greeting.forEach((site, index) => {
    engine.nReveal(site, false);
    // One after another shows what it can do, before the first touch.
    site.primary.next = 1 + 2.5 * index;
  });
}
