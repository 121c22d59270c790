import type { Surface } from '../../../lib/page/pathArt';
import type { Planet } from '../land/planets';
import { rgba } from '../rules/colours';
import { TAU, lerp } from '../rules/numbers';

/** From the inner edge, each up to the next one. */
const bands = [
  [0, '#cdb88f', 0.55],
  [0.18, '#e9d9b4', 0.85],
  [0.45, '#d8c49c', 0.8],
  [0.62, '#2a2a2a', 0],
  [0.66, '#efe2c2', 0.8],
  [0.9, '#cdb990', 0.6],
] as const;

export const FAR_HALF = [Math.PI, TAU] as const;
export const NEAR_HALF = [0, Math.PI] as const;

/** Half of a planet's rings, seen from above: whoever draws them turns and squashes the surface. The far half comes before the planet. */
export function ringDraw(surface: Surface, radius: number, { rings, thinRings }: Pick<Planet, 'rings' | 'thinRings'>, [from, to]: readonly [number, number]) {
  if (!rings) return;
  const [inner, outer] = rings;
  const stroke = (share: number, width: number, colour: string) => {
    surface.strokeStyle = colour;
    surface.lineWidth = width;
    surface.beginPath();
    surface.arc(0, 0, radius * lerp(inner, outer, share), from, to);
    surface.stroke();
  };
  surface.lineCap = 'butt';
  if (thinRings) {
    for (let line = 0; line < 4; line += 1) stroke(line / 3, 0.012 * radius, rgba('#5d6470', 0.8));
    return;
  }
  bands.forEach(([start, colour, opacity], index) => {
    const end = bands[index + 1]?.[0] ?? 1;
    if (opacity) stroke((start + end) / 2, radius * (outer - inner) * (end - start), rgba(colour, opacity));
  });
}
