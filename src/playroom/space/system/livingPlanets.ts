import { blankImage } from '../../../lib/page/images';
import type { Surface } from '../../../lib/page/pathArt';
import { drawGlobe } from '../globe/globe';
import { D2R } from '../globe/sphere';
import { TexGen } from '../globe/textures';
import { PLANETS, type Planet } from '../land/planets';
import { clamp } from '../rules/numbers';

interface Portrait {
  image: HTMLCanvasElement;
  surface: Surface;
  moment: number;
}

const portraits = new Map<string, Portrait>();

/** A planet of the map. It turns in small steps, and never all planets in the same frame: painting a globe costs more than placing it. */
export function drawLivingPlanet(surface: Surface, planet: Planet, x: number, y: number, radius: number, t: number) {
  const { id: body, tilt, roll, spin = 0.05, type } = planet;
  const gas = type === 'gas';
  if (!TexGen.get(body)) return drawGlobe(surface, { body, rotation: 0, tilt: 0 }, x, y, radius);
  const size = clamp(16 * Math.ceil((2 * radius) / 16), 48, 224);
  const moment = Math.floor(18 * t + PLANETS.indexOf(planet) / PLANETS.length);
  let portrait = portraits.get(body);
  if (portrait?.image.width !== size) portraits.set(body, (portrait = { ...blankImage(size, size), moment: -1 }));
  if (portrait.moment !== moment) {
    portrait.moment = moment;
    portrait.surface.clearRect(0, 0, size, size);
    // A planet that stands on its head looks like any other from afar.
    const leans = body === 'venus' ? 0 : roll * D2R;
    drawGlobe(portrait.surface, { body, rotation: 0.6 + 2 * t * spin, tilt: (tilt || 12) * D2R, roll: leans, gas }, size / 2, size / 2, size / 2, size);
  }
  surface.drawImage(portrait.image, x - radius, y - radius, 2 * radius, 2 * radius);
}
