/*
 * Builds both walls once as fixed paths, from a jagged inner edge shared by the body and the face.
 * Painting fills the body, lays stripes within it and then tints the face.
 */
import { rgba, shade } from '../../rules/colours';
import { W } from '../surroundings';
import type { Build } from './layer';

const width = 1160;

/** The canyon's near walls, at both ends of the place. */
export const cliffsides: Build<'cliffsides'> = ({ p, stripes, color }) => {
  // The walls mirror each other: the left one spans -900 to 260, and the right one begins 260
  // before W * p.
  const cliffs = ([[-900, 1], [W * p - 260, -1]] as const).map(([x, side]) => {
    const outer = side > 0 ? x : x + width;
    // One step of i is 18 down, from 60 to 600. The 6 * i brings the wall farther into the canyon
    // towards its foot.
    const jag = (i: number) => (side > 0 ? x + width - 200 + 30 * Math.sin(0.9 * i) + 6 * i : x + 200 - 30 * Math.sin(0.8 * i) - 6 * i);
    const inner = Array.from({ length: 31 }, (_, i) => `L${jag(i)} ${60 + 18 * i}`).join('');
    /** The face that turns to the canyon lies in shadow on the left and in the light on the right. */
    const face = new Path2D(`M${jag(0)} 60${inner}${Array.from({ length: 31 }, (_, i) => `L${jag(30 - i) - side * (44 + 22 * Math.sin(1.9 * i) + 1.6 * (30 - i))} ${600 - 18 * i}`).join('')}Z`);
    const bands = stripes.map((_, tone) => {
      const path = new Path2D();
      // Shares 24 stripes out among the tones: with three tones, the first gets 0, 3, 6 and so on.
      for (let k = tone; k < 24; k += stripes.length) path.rect(x, 40 + 24 * k + 6 * Math.sin(k), width, 12);
      return path;
    });
    return { x, side, body: new Path2D(`M${outer} 60${inner}V1000H${outer}Z`), face, bands };
  });
  return {
    paint(surface, _, from, to) {
      for (const { x, side, body, face, bands } of cliffs) {
        if (x + width < from || x > to) continue;
        surface.save();
        surface.fillStyle = color;
        surface.fill(body);
        // Stripes are plain boxes as wide as the wall; the clip cuts them to its jagged edge, and
        // restore lifts it again.
        surface.clip(body);
        bands.forEach((band, tone) => {
          surface.fillStyle = stripes[tone]!;
          surface.fill(band);
        });
        surface.fillStyle = rgba(shade(color, side > 0 ? -0.4 : 0.3), side > 0 ? 0.45 : 0.3);
        surface.fill(face);
        surface.restore();
      }
    },
  };
};
