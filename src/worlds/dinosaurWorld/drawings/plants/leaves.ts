/*
 * Draws the two leaf forms that other plants are built from. A frond first walks along its rib and
 * notes place and direction at each step, then hangs leaflets on those points and strokes the rib
 * over them. A blade is a single filled curve.
 */
import { bend, type Surface } from '../shapes';

/**
 * A long leaf with leaflets on both sides, hanging under its own weight. The angle counts from upright, to the right.
 * Leaflets on the lit side are lighter.
 */
export function frond(surface: Surface, x: number, y: number, angle: number, length: number, [dark, light, rib]: readonly [string, string, string], droop = 0.9) {
  // An upright leaf has sign 0 and would not droop at all, so it counts as leaning right.
  const side = Math.sign(angle) || 1;
  const places: [number, number, number][] = [];
  let [atX, atY, turn] = [x, y, angle];
  const steps = 11;
  for (let step = 0; step <= steps; step++) {
    places.push([atX, atY, turn]);
    atX += (Math.sin(turn) * length) / steps;
    atY -= (Math.cos(turn) * length) / steps;
    // The bend grows towards the tip. With a droop of 0.9 the direction has changed by about 0.77
    // radians at the last point.
    turn += (side * droop * (0.4 + step / steps)) / steps;
  }
  for (const edge of [1, -1]) {
    // The side that faces the ground is dark, whichever way the leaf leans.
    surface.fillStyle = edge * side > 0 ? dark : light;
    surface.beginPath();
    places.forEach(([leafX, leafY, along], step) => {
      if (!step) return;
      const part = step / steps;
      // Longest near the middle and short at the tip. The 0.6 keeps the last leaflet from
      // vanishing: at length 30 it still reaches about 1.2.
      const reach = length * 0.31 * Math.sin(Math.PI * Math.min(1, 0.16 + part * 0.82)) + 0.6;
      const out = along + edge * 1.02;
      const half = 0.085 * length;
      // A leaflet's base runs along the rib, from a little before its point to a little after.
      surface.moveTo(leafX - Math.sin(along) * half, leafY + Math.cos(along) * half);
      surface.quadraticCurveTo(leafX + Math.sin(out - 0.4 * edge) * reach * 0.6, leafY - Math.cos(out - 0.4 * edge) * reach * 0.6, leafX + Math.sin(out) * reach, leafY - Math.cos(out) * reach);
      surface.quadraticCurveTo(leafX + Math.sin(out + 0.3 * edge) * reach * 0.5, leafY - Math.cos(out + 0.3 * edge) * reach * 0.5, leafX + Math.sin(along) * half, leafY - Math.cos(along) * half);
    });
    surface.fill();
  }
  surface.strokeStyle = rib;
  surface.lineWidth = Math.max(0.8, length / 34);
  surface.lineCap = 'round';
  surface.beginPath();
  bend(surface, places.map(([leafX, leafY]) => [leafX, leafY] as const));
  surface.stroke();
}

/** One blade that bends to its tip. */
export function blade(surface: Surface, x: number, y: number, lean: number, height: number, width: number, colour: string) {
  surface.fillStyle = colour;
  surface.beginPath();
  // Only the tip moves with the lean; both corners of the foot stay put.
  surface.moveTo(x - width / 2, y);
  surface.quadraticCurveTo(x - width / 2 + lean * 0.2, y - height * 0.6, x + lean, y - height);
  surface.quadraticCurveTo(x + width / 2 + lean * 0.35, y - height * 0.5, x + width / 2, y);
  surface.fill();
}
