import type { App, PlanetView } from '../app';
import { drawSpaceBg } from '../drawings/spaceSky';
import { drawGlobe, projectLL } from '../globe/globe';
import { TexGen } from '../globe/textures';
import { PLANETS } from '../land/planets';
import { TAU, easeOut } from '../rules/numbers';
import { enterPicked } from './landing';

export function createPlanetView(app: App): PlanetView {
  let planet = PLANETS[0]!;
  let [rotation, tilt, zoom, grow] = [0, 0, 1, 0];
  const radius = () => Math.min(0.37 * app.vw, 0.43 * (app.vh - 145)) * zoom * easeOut(grow);
  const markers = () =>
    planet.envs.map((place) => {
      const { x, y, z } = place.ring ? { x: 0.5, y: 0.9, z: 1 } : projectLL(place.lat!, place.lon!, rotation, tilt);
      return { place, x: app.vw / 2 + x * radius(), y: app.vh / 2 + y * radius(), z };
    });

  return {
    enter(next, grown = 0) {
      planet = next;
      [rotation, tilt, zoom, grow] = [((next.envs[0]!.lon ?? 0) * Math.PI) / 180 - 0.9, (next.tilt * Math.PI) / 180, 1, grown];
      TexGen.ensure(next.id);
      app.sound.ambient(next.id);
      app.store.visit(next.id);
    },
    land: (place) => enterPicked(app, { place, lat: place.lat ?? 0, lon: place.lon ?? 0 }),
    update(seconds) {
      grow = Math.min(1, grow + 2.2 * seconds);
      rotation += 0.03 * seconds;
    },
    draw(surface) {
      drawSpaceBg(surface, app, 200 * rotation, 200 * tilt);
      drawGlobe(surface, { body: planet.id, rotation, tilt, gas: planet.type === 'gas' }, app.vw / 2, app.vh / 2, radius());
      surface.fillStyle = '#fff9e9';
      for (const { x, y, z } of markers()) {
        if (z < 0.1) continue;
        surface.beginPath();
        surface.arc(x, y, 21, 0, TAU);
        surface.fill();
      }
    },
    tap(x, y) {
      const hit = markers().find((marker) => marker.z > 0.1 && Math.hypot(marker.x - x, marker.y - y) < 34);
      if (hit) enterPicked(app, { place: hit.place, lat: hit.place.lat ?? 0, lon: hit.place.lon ?? 0 }, { x, y });
      else app.sound.soft();
    },
    drag: (dx) => void (rotation -= dx / Math.max(60, radius())),
    zoomBy(factor) {
      zoom = Math.min(3.4, Math.max(0.55, zoom * factor));
      if (factor >= 1 || zoom >= 0.65) return;
      app.back();
      app.zoomBlock = performance.now() + 700;
    },
    fit: () => void (zoom = 1),
  };
}
