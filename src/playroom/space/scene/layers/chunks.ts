/*
 * Builds n lumps of random shape and place, then draws those in view, each bobbing gently. The
 * same objects that paint reads are handed out as chunks, so a change to x or rot shows in the
 * next frame. The painter itself changes none of them.
 */
import { rgba } from '../../rules/colours';
import { TAU } from '../../rules/numbers';
import type { Build } from './layer';

/** A lump of ice of the ring. */
export interface Chunk {
  x: number;
  y: number;
  size: number;
  /**
   * Paint uses this angle as it stands; spin and tapSpin are not added to it here.
   */
  rot: number;
  spin: number;
  /** A touch has set it spinning. */
  tapSpin: number;
  phase: number;
  outline: Path2D;
  lit: Path2D;
  shaded: Path2D;
}

/** The ring itself: thousands of lumps, some of them near enough to see. */
export const chunks: Build<'chunks'> = ({ y, spread, size, n, color }, { r, x0, x1 }) => {
  const made = Array.from({ length: n }, (): Chunk => {
    // Gives 5 to 7 corners, set around a middle at zero and about one unit out.
    const count = 5 + Math.floor(3 * r());
    const corners = Array.from({ length: count }, (_, index) => {
      const angle = (index / count) * TAU;
      return [(0.7 + 0.4 * r()) * Math.cos(angle), (0.6 + 0.4 * r()) * Math.sin(angle)] as const;
    });
    const text = (points: readonly (readonly [number, number])[]) => `M${points.map(([x, y]) => `${x.toFixed(3)} ${y.toFixed(3)}`).join('L')}Z`;
    // Angles past half a turn lie above the middle, as y grows downwards, so the later corners
    // take the light. With 6 corners, 3 to 5 are lit, and 0 and 1 shaded.
    const half = Math.floor(count / 2);
    const [x, dy] = [x0 + r() * (x1 - x0), spread * (r() - 0.5)];
    return {
      x,
      y: y + dy,
      size: size * (0.6 + 0.9 * r()),
      rot: 6 * r(),
      spin: 0.3 * (r() - 0.5),
      phase: 6 * r(),
      tapSpin: 0,
      outline: new Path2D(text(corners)),
      lit: new Path2D(text([...corners.slice(half), [0.12, -0.08]])),
      shaded: new Path2D(text([...corners.slice(0, half - 1), [0.1, 0.12]])),
    };
  });
  return {
    chunks: made,
    paint(surface, { t }, from, to) {
      surface.lineJoin = 'round';
      for (const { x, y: top, size: radius, rot, phase, outline, lit, shaded } of made) {
        // A corner lies at most 1.1 out and the thick edge adds 0.11, so 1.3 leaves nothing cut
        // off.
        if (x + radius * 1.3 < from || x - radius * 1.3 > to) continue;
        surface.save();
        surface.translate(x, top + 6 * Math.sin(0.5 * t + phase));
        surface.rotate(rot);
        // Scales the line width too: 0.22 is a part of the lump's size.
        surface.scale(radius, radius);
        surface.fillStyle = surface.strokeStyle = color;
        // A thick edge of the same colour rounds its corners.
        surface.lineWidth = 0.22;
        surface.stroke(outline);
        surface.fill(outline);
        surface.fillStyle = rgba('#ffffff', 0.55);
        surface.fill(lit);
        surface.fillStyle = rgba('#8ea2b4', 0.35);
        surface.fill(shaded);
        surface.restore();
      }
    },
  };
};
