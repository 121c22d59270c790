import type { Point } from '../../../lib/page/touch';
import type { App } from '../app';
import type { Place } from '../land/planets';
import { clamp, strSeed } from '../rules/numbers';

export interface Pick {
  place: Place;
  lat: number;
  lon: number;
}

/** Lands where a finger chose: things lie there as nowhere else on the planet. */
export function enterPicked(app: App, pick: Pick | undefined, from?: Point) {
  if (!pick || app.isChanging()) return;
  const { place, lat, lon } = pick;
  app.zoomBlock = performance.now() + 850;
  const cell = (degrees: number) => Math.round(degrees / 8);
  const x = clamp(450 + ((lon + 180) / 360) * 5500, 450, 5950);
  app.openScene(place, from).settle({ lat, lon, seed: strSeed(`${place.id}:${cell(lat)}:${cell(lon)}`), x });
  app.showName(place.name);
  app.lastLanding = { planet: place.planet, place: place.id, lat, lon };
}
