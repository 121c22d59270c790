/** What a tap on a toy does, and what is heard of it. */
import { controlOf, JHEIGHT, markExchanged, markTouched, mostBodies, type JourneyBody, type JourneyChunk, type JourneyControl } from '../rules/chunk';
import { cellAt, type OpenChunks } from '../rules/neighbours';
import { explorerSound } from '../things/catalogue';
import { activateExplorer } from '../things/explorer';
import { isBlower } from '../things/families/air';
import { DRIVE, LEVEL, SWITCH } from '../things/family';
import { washTub } from '../things/named';
import { calmWeather, tapControl, type Cue } from './controls';
import { engine } from './engine';
import { chunks, toGarden, view } from './journey';

/**
 * In hear and hum, x counts from the room's left edge and chunk.x is added there; the place kept
 * in a Hum is already garden wide. The y is garden wide in both.
 */
interface Spot {
  x: number;
  y: number;
}

/** Plain toys hop, and each says something. */
function tapToy(chunk: JourneyChunk, body: JourneyBody): Cue {
  const { kind, balloon } = body;
  // A bubble is gone after the tap, so it returns before any push is given.
  if (kind === 'bubble' && !balloon) {
    chunk.bodies = chunk.bodies.filter((other) => other !== body);
    engine.jBurst(chunk, body, 5, 'pop');
    return { sound: 'pop' };
  }
  body.anchored = false;
  body.vx += 90 * (Math.random() - 0.5);
  // Negative is upwards. This speed is set, not added, so quick taps do not build up a higher hop,
  // while the sideways push of up to 45 and the spin do add up.
  body.vy = balloon ? -900 : kind === 'leaf' ? -240 : kind === 'stone' ? -150 : -280;
  body.spin += 3 * (Math.random() - 0.5);
  markTouched(chunk);
  return { sound: kind === 'apple' ? 'rustle' : balloon ? 'rubber' : kind };
}

/**
 * Expects a body with a known catalogue id; touchBody sends bodies here when they have a
 * catalogState. activateExplorer changes the thing itself and may answer with a wish for a new
 * body, which is added here.
 */
function tapThing(chunk: JourneyChunk, body: JourneyBody): Cue | undefined {
  const entry = engine.explorerSpec(body.catalogId)!;
  const wish = activateExplorer(chunk, body);
  if (wish) {
    const { spawn, x, y, vx = 0, vy = 0 } = wish;
    const added = engine.addJourneyBody(chunk, spawn, x, y, chunk.seq % 6);
    // Adding can come back with nothing, and then there is no body to give a speed to; the tap is
    // still heard.
    if (added) Object.assign(added, { vx, vy });
  }
  markTouched(chunk);
  const top = { x: body.x, y: body.y - body.r };
  if (entry.family === 'animal') {
    engine.jBurst(chunk, top, 2, '❤️');
    // The number picks the note, so the same kind of animal keeps its voice: number 12 gives 12 %
    // 5 = 2.
    return { sound: 'greet', note: entry.number % 5 };
  }
  if (entry.family === 'music') {
    engine.jBurst(chunk, top, 3, '🎵');
    return { sound: explorerSound(entry)!, note: entry.number % 8 };
  }
  if (entry.family === 'light' || entry.family === 'space') engine.jBurst(chunk, body, 8);
  const sound = explorerSound(entry);
  return sound ? { sound } : { sound: 'shine' };
}

const hear = (chunk: JourneyChunk, { x, y }: Spot, cue: Cue | undefined) => {
  if (cue) engine.jSound(cue.sound, { note: cue.note, from: { x: chunk.x + x, y } });
};

export const touchBody = (chunk: JourneyChunk, body: JourneyBody) => hear(chunk, body, body.catalogState ? tapThing(chunk, body) : tapToy(chunk, body));
export const touchControl = (chunk: JourneyChunk, control: JourneyControl) => hear(chunk, control, tapControl(chunk, control));

/** Even where there is nothing, something answers: the higher up, the higher its note. */
export function touchAir(x: number, y: number) {
  const chunk = chunks.get(cellAt(x, y));
  if (!chunk) return;
  engine.jBurst(chunk, { x: x - chunk.x, y }, 4);
  // The top of the room gives floor(7.99) = 7, the middle 3, the bottom 0. A factor of 8 would
  // give 8 at the very top, which jSound wraps round to the lowest note.
  engine.jSound('pluck', { volume: 0.3, note: Math.floor((1 - (y - chunk.y) / JHEIGHT) * 7.99), from: { x, y } });
}

/** What fell, rolled and rang since the last step. */
export function hearChunk({ x, audioEvents }: JourneyChunk) {
  // Louder the harder it struck: speed 90 gives 0.22, and from 522 on it stays at 0.7. The events
  // are read here but not removed.
  for (const event of audioEvents) engine.jSound(event.kind, { volume: Math.min(0.7, 0.12 + event.speed / 900), from: { x: x + event.x, y: event.y } });
}

/**
 * The order matches the parameters of jAmbient, into which a Hum is spread. The id must stay the
 * same from call to call, or a running sound would be taken for a new one.
 */
type Hum = readonly [id: string, sound: 'wind' | 'rain' | 'stream', volume: number, from: Spot];

/** What sounds in a room as long as it goes on, each from its own place. */
function humsOf(chunk: JourneyChunk) {
  const hums: Hum[] = [];
  const hum = (id: string, sound: Hum[1], volume: number, { x, y }: Spot) => hums.push([id, sound, volume, { x: chunk.x + x, y }]);
  const { key, cloudX } = chunk;
  const cloud = { x: cloudX, y: chunk.y + 300 };
  // The wind comes from the fan if the room has one, else from door1, else from the cloud.
  // Strength 90 gives volume 0.1; the cap is reached at 225.
  if (chunk.wind > 9) hum(`${key}:wind`, 'wind', Math.min(0.25, chunk.wind / 900), controlOf(chunk, 'fan') ?? controlOf(chunk, 'door1') ?? cloud);
  if (chunk.rain) hum(`${key}:rain`, 'rain', 0.22, cloud);
  const tap = chunk.flow && controlOf(chunk, 'tap');
  if (tap) hum(tap.id, 'stream', 0.2, tap);
  for (const body of chunk.bodies) {
    const { id, catalogId, catalogState: state } = body;
    if (!state) continue;
    const { family, sun } = engine.explorerSpec(catalogId)!;
    // A drive of 3 gives 0.06 + 0.09 = 0.15.
    if (isBlower(catalogId) && state[DRIVE] > 0.05) hum(id, 'wind', Math.min(0.25, 0.06 + 0.03 * state[DRIVE]), body);
    if (family === 'weather' && !sun && state[SWITCH]) hum(id, 'rain', 0.22, body);
    if (family === 'vessel' && catalogId !== washTub && state[SWITCH] && state[LEVEL] > 0.01) hum(id, 'stream', 0.2, body);
  }
  return hums;
}

/**
 * What hummed at the last call, kept so that the next one can tell what has ended.
 */
let humming = new Map<string, Hum>();

/** Fans, rain and running water, louder when one comes near. What has ended ebbs away. */
export function hearAmbience(near: readonly JourneyChunk[]) {
  const now = new Map(near.flatMap(humsOf).map((hum) => [hum[0], hum]));
  // What hummed before but not now, also because its room is no longer near, is sent once more at
  // volume 0. That makes jAmbient fade the loop and drop it; without this it would go on sounding.
  for (const [id, sound, , from] of humming.values()) if (!now.has(id)) engine.jAmbient(id, sound, 0, from);
  for (const hum of now.values()) engine.jAmbient(...hum);
  humming = now;
}

/** The world calms down while nobody looks. */
export function calmAll() {
  for (const chunk of chunks.values()) {
    for (const body of chunk.bodies) {
      body.held = false;
      const state = body.catalogState;
      const family = state && engine.explorerSpec(body.catalogId)?.family;
      // Blowers, weather and vessels are switched off; things of other families keep their state.
      if (!state || !(isBlower(body.catalogId) || family === 'weather' || family === 'vessel')) continue;
      // Asked before the switch is cleared, so a room is marked for saving on this account just
      // when something was really on.
      if (state[SWITCH]) chunk.unsaved = true;
      state[SWITCH] = 0;
      if (isBlower(body.catalogId)) state[DRIVE] = 0;
    }
    calmWeather(chunk);
    Object.assign(chunk, { flow: false, wheelVelocity: 0 });
    for (const pendulum of chunk.pendulums) pendulum.velocity = 0;
  }
}

const useful = new Set(['vessel', 'tool', 'basket']);

/** Brings what helps to play to where the child is. Answers how many came. */
export function jRecoverNearbyTools(isAwake: (chunk: JourneyChunk) => boolean, roomsAround: (chunk: JourneyChunk) => OpenChunks) {
  const { x, y } = toGarden(view.width / 2, view.height / 2);
  const here = chunks.get(cellAt(x, y));
  if (!here || !isAwake(here)) return 0;
  let count = 0;
  // The child's own room comes first, so its things use up the ten places before those of rooms
  // with an open way to it.
  for (const chunk of [here, ...[...chunks.values()].filter((other) => other !== here && roomsAround(other).get(here.key!))]) {
    // Walks a copy, because bodies leave the room's list on the way.
    for (const body of [...chunk.bodies]) {
      if (count >= 10 || body.held || !(body.role || useful.has(engine.explorerSpec(body.catalogId)?.family ?? ''))) continue;
      if (chunk !== here) {
        // A full room takes nothing more from its neighbours, but its own things are still
        // gathered.
        if (here.bodies.length >= mostBodies) continue;
        chunk.bodies = chunk.bodies.filter((other) => other !== body);
        here.bodies.push(body);
        markExchanged(chunk, here);
      }
      // Five to a row: the eighth, with count 7, lands at x 320 and 510 below the room's top. The
      // place is set anew because the old x belonged to another room's edge, and the speeds are
      // cleared so that nothing flies off.
      Object.assign(body, { x: 100 + (count % 5) * 110, y: here.y + 420 + Math.floor(count / 5) * 90, vx: 0, vy: 0, spin: 0 });
      engine.jBurst(here, body, 3);
      markTouched(here);
      count += 1;
    }
  }
  return count;
}

