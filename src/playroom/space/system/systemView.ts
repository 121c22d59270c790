import type { App, SystemView } from '../app';
import { drawSpaceBg } from '../drawings/spaceSky';
import { drawGlobe } from '../globe/globe';
import { PLANETS } from '../land/planets';
import { TAU } from '../rules/numbers';

export function createSystemView(app: App): SystemView {
  let [x, y, zoom, t] = [0, 0, 1, 0];
  const scale = () => (Math.min(app.vw, app.vh) / 1400) * zoom;
  const places = () =>
    PLANETS.map((planet, index) => {
      const angle = index * 2.4 + t * 0.1;
      return {
        planet,
        x: app.vw / 2 + (Math.cos(angle) * planet.a - x) * scale(),
        y: app.vh / 2 + (Math.sin(angle) * planet.a * 0.6 - y) * scale(),
        r: Math.max(9, planet.r * scale()),
      };
    });

  return {
    paused: false,
    enter: () => app.sound.ambient('space'),
    endOpening() {},
    flyTo(planet) {
      app.sound.whoosh(true);
      app.openPlanet(planet);
    },
    update(seconds) {
      if (!this.paused) t += seconds;
    },
    draw(surface) {
      drawSpaceBg(surface, app, x, y);
      surface.fillStyle = '#ffcd52';
      surface.beginPath();
      surface.arc(app.vw / 2 - x * scale(), app.vh / 2 - y * scale(), 56 * scale(), 0, TAU);
      surface.fill();
      for (const { planet, ...at } of places()) drawGlobe(surface, { body: planet.id, rotation: t, tilt: 0.2 }, at.x, at.y, at.r);
    },
    tap(tx, ty) {
      const hit = places().find((place) => Math.hypot(place.x - tx, place.y - ty) < Math.max(22, place.r * 1.35));
      if (hit) this.flyTo(hit.planet);
      else app.sound.soft();
    },
    drag(dx, dy) {
      x -= dx / scale();
      y -= dy / scale();
    },
    zoomBy: (factor) => void (zoom = Math.min(9, Math.max(0.7, zoom * factor))),
    fit: () => void ([x, y, zoom] = [0, 0, 1]),
  };
}
