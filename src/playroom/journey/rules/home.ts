/** The room with doors, a lawn and a toy cupboard. */
import { addJourneyBody, isLoose, markTouched, mostBodies, type JourneyBody, type JourneyChunk } from './chunk';

/**
 * x counts within the cell and y from the top of the garden, as for bodies, so the two can be
 * compared directly.
 */
const cupboard = (chunk: JourneyChunk) => ({ x: 540, y: chunk.y + 330 });

/** A ball that would go back into the cupboard. */
export function ballToPutAway(chunk: JourneyChunk) {
  const { x, y } = cupboard(chunk);
  // Takes the first match in the list, not the nearest. Held balls and things of the catalogue
  // stay out.
  return chunk.bodies.find((body) => body.kind === 'rubber' && !body.catalogId && isLoose(body) && Math.hypot(body.x - x, body.y - y) < 150);
}

export function toggleHomeDoor(chunk: JourneyChunk, door: 0 | 1 | 2) {
  chunk.open[door] = !chunk.open[door];
  if (door !== 2) return;
  if (chunk.open[2]) {
    // Room is checked before the stock goes down; otherwise a full cell would swallow the ball.
    // The stock also serves as its colour: 3, then 2, then 1.
    if (chunk.homeStock > 0 && chunk.bodies.length < mostBodies) {
      const { x, y } = cupboard(chunk);
      const ball = addJourneyBody(chunk, 'rubber', x, y, chunk.homeStock);
      if (ball) ball.vx = -65;
      chunk.homeStock -= 1;
    }
  } else if (chunk.homeStock < 3) {
    // Closing takes in one ball at most, and none once three are inside.
    const ball = ballToPutAway(chunk);
    if (ball) {
      chunk.bodies = chunk.bodies.filter((body) => body !== ball);
      chunk.homeStock += 1;
    }
  }
  markTouched(chunk);
}

/** The mower, pushed along the lawn. */
export function cutJourneyGrass(chunk: JourneyChunk, body: JourneyBody) {
  if (chunk.type !== 2 || chunk.catalogZone || body.role !== 'mower') return;
  const height = body.y - chunk.y;
  if (height < 735 || height > 885 || (!body.held && Math.abs(body.vx) < 4)) return;
  chunk.grass.forEach((cut, i) => {
    // Tufts stand 55 apart and the mower reaches 42 to each side, so at x = 120 it cuts those at
    // 90 and 145 together.
    const x = 90 + 55 * i;
    if (cut || Math.abs(x - body.x) > 42) return;
    chunk.grass[i] = 1;
    // In a full cell the tuft is still cut, just without a leaf. Asking first keeps addJourneyBody
    // from setting fullPulse.
    const leaf = chunk.bodies.length < mostBodies && addJourneyBody(chunk, 'leaf', x, chunk.y + 780, i % 6);
    if (leaf) leaf.vx = -35;
    markTouched(chunk);
    chunk.audioEvents.push({ kind: 'rustle', x: body.x, y: body.y, speed: 90 });
  });
}

export function rebuildJourneyToys(chunk: JourneyChunk) {
  // The tornado must stop first, or it would scatter the new row at once. Up to four loose blocks
  // then stand at 320, 380, 440 and 500.
  chunk.swirl.power = 0;
  chunk.bodies
    .filter((body) => body.kind === 'wood' && !body.catalogId && !body.held)
    .slice(0, 4)
    .forEach((body, i) => Object.assign(body, { x: 320 + 60 * i, y: chunk.y + 640, vx: 0, vy: 0, spin: 0, angle: 0 }));
  markTouched(chunk);
}
