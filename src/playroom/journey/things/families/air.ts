/*
 * Moves things by air. Taps raise a blower's DRIVE, stepExplorer lets it fade, and step hands what
 * is left to applyFanAirflow, which also serves a room's windmill. Other air things answer a tap
 * with a puff.
 */
import { isLoose, markTouched, type JourneyBody, type JourneyChunk } from '../../rules/chunk';
import { explorerSpec } from '../catalogue';
import { apart, DRIVE, SWITCH, TURN, WET, type Family } from '../family';
import { bellows, deskFan, pinwheel } from '../named';

/** A tap always leaves them running. */
export const isBlower = (id: number | undefined) => id === deskFan || id === bellows;

/** Air that streams to the right, weaker with the way. */
export function applyFanAirflow(chunk: JourneyChunk, source: { x: number; y: number }, speed: number, dt: number) {
  if (speed < 0.02) return;
  for (const body of chunk.bodies) {
    const [across, down] = [body.x - source.x, Math.abs(body.y - source.y)];
    if (body === source || body.held || across <= 0 || across > 320 || down > 125) continue;
    // Fades to 0 at 320 across and 125 up or down: speed 3 at 160 across on the same height gives
    // 1.5.
    const force = Math.min(6, speed) * (1 - across / 320) * (1 - down / 125);
    const state = body.catalogState;
    if (state && body.catalogId === pinwheel) state[TURN] += force * dt * 7;
    if (state && explorerSpec(body.catalogId)?.family === 'cloth') state[WET] = Math.max(0, state[WET] - force * dt * 0.08);
    if (!body.anchored) {
      // The lower limit on mass keeps a leaf of 0.12 from being flung away.
      body.vx += (180 * force * dt) / Math.max(0.25, body.mass);
      if (body.kind === 'leaf') body.vy -= 160 * force * dt;
    }
    if (force > 0.01) markTouched(chunk);
  }
}

function puff(chunk: JourneyChunk, body: JourneyBody) {
  body.vx += 100;
  body.vy -= 160;
  for (const other of chunk.bodies) {
    if (other !== body && isLoose(other) && apart(other, body) < 220) other.vx += 100 / Math.max(0.3, other.mass);
  }
}

export const air: Family = {
  tap({ chunk, body, state }) {
    if (!isBlower(body.catalogId)) return puff(chunk, body);
    // Four quick taps reach the limit of 6.
    state[DRIVE] = Math.min(6, state[DRIVE] + 1.5);
    // activateExplorer has just flipped SWITCH, so it is put back to 1.
    state[SWITCH] = 1;
  },
  step({ chunk, body, entry, state }, dt) {
    if (body.catalogId === pinwheel) state[TURN] += chunk.wind * dt * 0.025;
    if (isBlower(body.catalogId)) {
      state[TURN] += state[DRIVE] * dt * 5;
      applyFanAirflow(chunk, body, state[DRIVE], dt);
    }
    // Up is negative, and rising faster than 60 is cut back to 60.
    if (entry.helium) body.vy = Math.max(-60, body.vy - 900 * dt);
  },
};
