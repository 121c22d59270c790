import { shade } from '../../rules/colours';
import { W } from '../surroundings';
import type { Build } from './layer';

const width = 1160;

/** The canyon's near walls, at both ends of the place. */
export const cliffsides: Build<'cliffsides'> = ({ p, stripes, color }) => {
  const cliffs = ([[-900, 1], [W * p - 260, -1]] as const).map(([x, side]) => {
    const outer = side > 0 ? x : x + width;
    const jag = (i: number) => (side > 0 ? x + width - 200 + 30 * Math.sin(0.9 * i) + 6 * i : x + 200 - 30 * Math.sin(0.8 * i) - 6 * i);
    const inner = Array.from({ length: 31 }, (_, i) => `L${jag(i)} ${60 + 18 * i}`).join('');
    const edge = Array.from({ length: 31 }, (_, i) => `${i ? 'L' : 'M'}${jag(i)} ${60 + 18 * i}`).join('');
    const bands = stripes.map((_, tone) => {
      const path = new Path2D();
      for (let k = tone; k < 24; k += stripes.length) path.rect(x, 40 + 24 * k + 6 * Math.sin(k), width, 12);
      return path;
    });
    return { x, side, body: new Path2D(`M${outer} 60${inner}V1000H${outer}Z`), edge: new Path2D(edge), bands };
  });
  return {
    paint(surface, _, from, to) {
      for (const { x, side, body, edge, bands } of cliffs) {
        if (x + width < from || x > to) continue;
        surface.save();
        surface.fillStyle = color;
        surface.fill(body);
        surface.clip(body);
        bands.forEach((band, tone) => {
          surface.fillStyle = stripes[tone]!;
          surface.fill(band);
        });
        surface.strokeStyle = shade(color, side > 0 ? -0.16 : 0.2);
        surface.lineWidth = side > 0 ? 34 : 14;
        surface.lineJoin = 'round';
        surface.stroke(edge);
        surface.restore();
      }
    },
  };
};
