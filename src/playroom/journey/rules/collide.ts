/*
 * Settles contacts and wind for the bodies of a cell. The two collision functions push the shapes
 * apart first, change velocity where they are still approaching, and return the approach speed,
 * with 0 for no contact or no approach. The tornado function adds speed and leaves moving the body
 * to its caller. None of the three moves a held body.
 */
import { clamp } from '../../../lib/clamp';
import { explorerSpec } from '../things/catalogue';
import { markTouched, type JourneyBody, type JourneyChunk, type JourneyRail, type Wind } from './chunk';

/** Separates two that overlap, and answers how hard they met. */
export function collideJourneyBodies(a: JourneyBody, b: JourneyBody) {
  if (a.anchored || b.anchored) return 0;
  const [across, down, reach] = [b.x - a.x, b.y - a.y, a.r + b.r];
  const squared = across * across + down * down;
  if (squared >= reach * reach) return 0;
  const distance = Math.sqrt(squared);
  // Two centres on the same spot have no direction between them, so they part sideways instead of
  // dividing by zero.
  const [nx, ny] = distance ? [across / distance, down / distance] : [1, 0];
  // A held body counts as endlessly heavy: its share is 0 and the other one gives way for the
  // whole overlap. Two held bodies leave nothing to divide by, hence the early return.
  const [lightA, lightB] = [a.held ? 0 : 1 / a.mass, b.held ? 0 : 1 / b.mass];
  const light = lightA + lightB;
  if (!light) return 0;
  const overlap = (reach - distance) / light;
  a.x -= nx * overlap * lightA;
  a.y -= ny * overlap * lightA;
  b.x += nx * overlap * lightB;
  b.y += ny * overlap * lightB;
  const closing = (b.vx - a.vx) * nx + (b.vy - a.vy) * ny;
  if (closing >= 0) return 0;
  // Negative here, since closing is. A rubber ball at 100 and a duck at -100 close at -200; with
  // the lower bounce 0.2 and light 2 that gives -120, so they leave at -20 and 20.
  const push = ((1 + Math.min(a.bounce, b.bounce)) * closing) / light;
  a.vx += push * lightA * nx;
  a.vy += push * lightA * ny;
  b.vx -= push * lightB * nx;
  b.vy -= push * lightB * ny;
  return -closing;
}

/** Keeps a body off a plank or the ground, and answers how hard it landed. */
export function collideJourneyRail(body: JourneyBody, { x1, y1, x2, y2, material }: JourneyRail) {
  if (body.held || body.anchored || (body.kind === 'bubble' && !body.balloon)) return 0;
  const [along, rise] = [x2 - x1, y2 - y1];
  // The nearest point on the rail, held between its ends. A rail without length would divide by
  // zero, so 1 stands in and its first end is used.
  const part = clamp(((body.x - x1) * along + (body.y - y1) * rise) / (along * along + rise * rise || 1), 0, 1);
  const [nearX, nearY] = [x1 + part * along, y1 + part * rise];
  const [across, down] = [body.x - nearX, body.y - nearY];
  const distance = Math.hypot(across, down);
  const contact = body.r + (material === 'wood' ? 7 : 0);
  if (distance >= contact) return 0;
  const [nx, ny] = distance ? [across / distance, down / distance] : [0, -1];
  body.x = nearX + nx * contact;
  body.y = nearY + ny * contact;
  const into = body.vx * nx + body.vy * ny;
  if (into >= 0) return 0;
  // Speed along the surface, less a little friction for each contact, not for each second. On
  // level ground the normal is (0, -1), so this is simply vx.
  const slide = (body.vy * nx - body.vx * ny) * (1 - (material === 'ground' ? 0.035 : 0.008));
  const back = -into * body.bounce;
  body.vx = back * nx - slide * ny;
  body.vy = back * ny + slide * nx;
  // A ball that rolls to the right turns to the right.
  body.spin = slide / body.r;
  return -into;
}

const tornadoReach = 180;

/** The tornado takes along whatever is loose, and tears clothes off their line. */
export function applyJourneyTornado(chunk: JourneyChunk, body: JourneyBody, dt: number, fields?: readonly Wind[]) {
  if (body.held) return;
  const sources = fields ?? [{ ...chunk.swirl, x: chunk.x + chunk.swirl.x }];
  for (const { x, y, power } of sources) {
    if (power < 0.05) continue;
    // body.x counts from the left edge of the cell, while body.y already counts from the top of
    // the garden, so only x needs the offset.
    const [across, down] = [chunk.x + body.x - x, body.y - y];
    const distance = Math.hypot(across, down);
    if (distance >= tornadoReach) continue;
    if (body.anchored) {
      if (explorerSpec(body.catalogId)?.family !== 'cloth') continue;
      body.anchored = false;
    }
    // Falls off with the square: at 90 of 180 a quarter of the force is left. The floor of 0.25
    // keeps a leaf of mass 0.08 from being flung off.
    const force = ((1 - distance / tornadoReach) ** 2 * Math.min(1, power) * dt) / Math.max(0.25, body.mass);
    const [nx, ny] = distance < 1 ? [1, 0] : [across / distance, down / distance];
    // A turn around the centre, a pull inward and a lift. The vertical part stays between -2250
    // and -850, so it points up on every side.
    body.vx += (-1450 * ny - 420 * nx) * force;
    body.vy += (700 * nx - 1550) * force;
    body.spin = clamp(body.spin + 8 * force, -8, 8);
    markTouched(chunk);
  }
}
