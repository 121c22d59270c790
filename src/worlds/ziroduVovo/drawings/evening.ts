/** Where a lighthouse shines, evening falls: the town turns blue, and lamps and windows glow. */
import type { MapView } from '../../../lib/page/mapView';
import type { Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import type { HarborDistrict } from '../land/district';
import { rand } from '../land/hash';
import { ferryAt, tramAt } from '../rules/ferry';
import type { Harbor } from '../rules/harbor';
import { lampSpots } from './trees';

/**
 * The colour must be a six-digit hex, because two alpha digits are appended: '#ffb84d' becomes
 * '#ffb84d66'. The light reaches zero at radius 34, the edge of the stamp, so no square outline
 * shows.
 */
const glow = stamp<string>({ left: -34, top: -34, right: 34, bottom: 34 }, (surface, colour) => {
  const light = surface.createRadialGradient(0, 0, 2, 0, 0, 34);
  light.addColorStop(0, colour);
  light.addColorStop(0.35, `${colour}66`);
  light.addColorStop(1, `${colour}00`);
  surface.fillStyle = light;
  surface.fillRect(-34, -34, 68, 68);
});

/** Over the whole picture, before anything shines. */
export function darken(surface: Surface, { left, top, right, bottom }: ReturnType<MapView['bounds']>, evening: number) {
  surface.save();
  // Multiplying tints without hiding: at evening 1 white turns into the fill colour and black
  // stays black, while at 0 nothing changes.
  surface.globalCompositeOperation = 'multiply';
  surface.globalAlpha = evening;
  surface.fillStyle = '#8a9fee';
  surface.fillRect(left, top, right - left, bottom - top);
  surface.restore();
}

export function drawLights(surface: Surface, harbor: Harbor, evening: number) {
  surface.save();
  // Adds light to what is below, so overlapping glows grow brighter.
  surface.globalCompositeOperation = 'lighter';
  surface.globalAlpha = 0.75 * evening;
  for (const district of harbor.near) {
    for (const [x, y] of lampSpots) glow(surface, district.x + x, district.y + y - 44, '#ffb84d');
    for (const house of district.houses) if (house.kind !== 'light' && house.kind !== 'mill') glow(surface, house.x, house.y + 2, '#b8702e');
    drawCabin(surface, harbor, district);
  }
  surface.restore();
  // Comes after restore because the fireflies carry their own alpha and are painted in the mode
  // the surface had before.
  drawFireflies(surface, harbor, evening);
}

function drawFireflies(surface: Surface, { near, clock: time }: Harbor, evening: number) {
  surface.fillStyle = `rgba(246, 255, 150, ${0.9 * evening})`;
  surface.beginPath();
  for (const { x, y, column, row } of near) {
    for (let fly = 0; fly < 22; fly++) {
      // Each fly pulses out of step with the others and is left out below 0.2, so its radius runs
      // from 0.38 to 1.9.
      const shines = Math.sin(1.3 * time + fly * 2.1);
      if (shines < 0.2) continue;
      // The random numbers depend on district and fly but not on time, so a fly keeps its home and
      // only sways around it. Odd flies live in the lower band, even ones in the upper.
      const lawn = fly % 2 ? 455 + 250 * rand(column, row, 800 + fly) : 70 + 90 * rand(column, row, 800 + fly);
      const at = { x: x + 840 * rand(column, row, 830 + fly) + 16 * Math.sin(0.5 * time + fly), y: y + lawn + 9 * Math.sin(0.8 * time + 2 * fly) };
      // Starts at the arc's first point; otherwise a line would join this fly to the one before,
      // and the single fill would cover the gap.
      surface.moveTo(at.x + 2, at.y);
      surface.arc(at.x, at.y, 1.9 * shines, 0, 2 * Math.PI);
    }
  }
  surface.fill();
}

/**
 * Relies on drawLights having set the adding mode and alpha.
 */
function drawCabin(surface: Surface, harbor: Harbor, district: HarborDistrict) {
  const [ferry, tram] = [ferryAt(harbor, district), tramAt(harbor, district)];
  glow(surface, ferry.x, ferry.y - 22, '#ffb84d');
  for (const side of [-18, 14]) glow(surface, tram.x + side, tram.y - 24, '#ffb84d');
}
