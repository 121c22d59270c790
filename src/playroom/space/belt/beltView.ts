import type { App, BeltView } from '../app';
import { drawSpaceBg } from '../drawings/spaceSky';
import { drawGlobe } from '../globe/globe';
import { PLANET } from '../land/planets';

export function createBeltView(app: App): BeltView {
  const bodies = () =>
    PLANET['belt']!.envs.map((place, index) => ({ place, x: app.vw * (0.24 + 0.27 * index), y: app.vh * 0.5, r: 0.13 * Math.min(app.vw, app.vh) }));

  return {
    enter: () => app.sound.ambient('belt'),
    land: (place) => void app.openScene(place),
    update() {},
    draw(surface) {
      drawSpaceBg(surface, app, 0, 0);
      for (const { place, x, y, r } of bodies()) drawGlobe(surface, { body: place.body!.toLowerCase(), rotation: 0, tilt: 0.25 }, x, y, r);
    },
    tap(x, y) {
      const hit = bodies().find((body) => Math.hypot(body.x - x, body.y - y) < Math.max(40, body.r * 1.1));
      if (hit) this.land(hit.place);
      else app.sound.soft();
    },
    zoomBy(factor) {
      if (factor < 0.98) app.back();
    },
  };
}
