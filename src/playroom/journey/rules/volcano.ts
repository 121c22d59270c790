/*
 * Lets the volcano erupt and cool. An eruption sets lava to 1 and lavaReady to true; stepVolcano
 * then lowers lava to 0, where a stone appears and lavaReady is cleared, and only then can the
 * next eruption start.
 */
import { apart, LEVEL, SWITCH } from '../things/family';
import { wateringCan } from '../things/named';
import { addJourneyBody, markTouched, mostBodies, type JourneyChunk } from './chunk';

export function eruptVolcano(chunk: JourneyChunk) {
  if (chunk.discovery !== 'volcano' || chunk.lava > 0.01 || chunk.lavaReady) return false;
  Object.assign(chunk, { lava: 1, lavaReady: true });
  markTouched(chunk);
  return true;
}

/** Lava cools into a rock, sooner when somebody pours water on it. */
export function stepVolcano(chunk: JourneyChunk, dt: number) {
  if (!chunk.lavaReady) return;
  let cooling = 0.055;
  for (const body of chunk.bodies) {
    const state = body.catalogState;
    if (body.catalogId !== wateringCan || !state?.[SWITCH] || state[LEVEL] <= 0 || apart(body, { x: 410, y: chunk.y + 510 }) >= 170) continue;
    const amount = Math.min(state[LEVEL], 0.13 * dt);
    state[LEVEL] -= amount;
    // Turns the water back into a rate: at full flow it adds 0.26, so 0.055 becomes 0.315 and
    // cooling takes about 3 seconds instead of 18.
    cooling += (2 * amount) / Math.max(dt, 0.001);
    chunk.steam = Math.min(1, chunk.steam + 2 * dt);
  }
  chunk.steam = Math.max(0, chunk.steam - 0.3 * dt);
  chunk.lava = Math.max(0, chunk.lava - cooling * dt);
  markTouched(chunk);
  // In a full room lavaReady stays true, and the stone is tried again later.
  if (chunk.lava || chunk.bodies.length >= mostBodies) return;
  const rock = addJourneyBody(chunk, 'stone', 425, chunk.y + 620);
  if (!rock) return;
  rock.vx = 35;
  chunk.lavaReady = false;
}
