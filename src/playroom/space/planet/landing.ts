import type { Point } from '../../../lib/page/touch';
import type { App } from '../app';
import { angDist, sph } from '../globe/sphere';
import type { Place, Planet } from '../land/planets';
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

/** The place of a planet that is nearest to a point of its ground. Its rings are reached only by touching them. */
export function resolvePlace({ envs }: Planet, lat: number, lon: number): Place {
  const point = sph(lat, lon);
  let nearest = envs[0]!;
  let least = Infinity;
  for (const place of envs) {
    const away = place.ring ? Infinity : angDist(point, sph(place.lat ?? 0, place.lon ?? 0));
    if (away < least) [nearest, least] = [place, away];
  }
  return nearest;
}
