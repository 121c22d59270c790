/** What a tap on a toy does, and what is heard of it. */
import { addJourneyBody, jBurst, JHEIGHT, JWIDTH, markTouched, type JourneyBody, type JourneyChunk, type JourneyControl } from '../rules/chunk';
import { calmWeather, tapControl, type Cue } from '../rules/controls';
import { explorerSound, explorerSpec } from '../things/catalogue';
import { activateExplorer } from '../things/explorer';
import { isBlower } from '../things/families/air';
import { DRIVE, SWITCH } from '../things/family';
import { chunks, toGarden, view } from './journey';
import type { Sounds } from './sounds';

/** Plain toys hop, and each says something. */
function tapToy(chunk: JourneyChunk, body: JourneyBody): Cue {
  const { kind, balloon } = body;
  if (kind === 'bubble' && !balloon) {
    chunk.bodies = chunk.bodies.filter((other) => other !== body);
    jBurst(chunk, body, 5, 'pop');
    return { sound: 'pop' };
  }
  body.anchored = false;
  body.vx += 90 * (Math.random() - 0.5);
  body.vy = balloon ? -900 : kind === 'leaf' ? -240 : kind === 'stone' ? -150 : -280;
  body.spin += 3 * (Math.random() - 0.5);
  markTouched(chunk);
  return { sound: kind === 'apple' ? 'rustle' : balloon ? 'rubber' : kind };
}

function tapThing(chunk: JourneyChunk, body: JourneyBody): Cue | undefined {
  const entry = explorerSpec(body.catalogId)!;
  const wish = activateExplorer(chunk, body);
  if (wish) {
    const { spawn, x, y, vx = 0, vy = 0 } = wish;
    const added = addJourneyBody(chunk, spawn, x, y, chunk.seq % 6);
    if (added) Object.assign(added, { vx, vy });
  }
  markTouched(chunk);
  const top = { x: body.x, y: body.y - body.r };
  if (entry.family === 'animal') {
    jBurst(chunk, top, 2, '❤️');
    return { sound: 'greet', note: entry.number % 5 };
  }
  if (entry.family === 'music') {
    jBurst(chunk, top, 3, '🎵');
    return { sound: explorerSound(entry)!, note: entry.number % 8 };
  }
  if (entry.family === 'light' || entry.family === 'space') jBurst(chunk, body, 8);
  const sound = explorerSound(entry);
  return sound ? { sound } : { sound: 'shine' };
}

export function createPlaying(sounds: Sounds) {
  const hear = (chunk: JourneyChunk, { x, y }: { x: number; y: number }, cue: Cue | undefined) => {
    if (cue) sounds.jSound(cue.sound, { note: cue.note, from: { x: chunk.x + x, y } });
  };
  return {
    tapBody: (chunk: JourneyChunk, body: JourneyBody) => hear(chunk, body, body.catalogState ? tapThing(chunk, body) : tapToy(chunk, body)),
    tapControl: (chunk: JourneyChunk, control: JourneyControl) => hear(chunk, control, tapControl(chunk, control)),
    /** What fell, rolled and rang since the last step. */
    hearChunk({ x, audioEvents }: JourneyChunk) {
      for (const event of audioEvents) sounds.jSound(event.kind, { volume: Math.min(0.7, 0.12 + event.speed / 900), from: { x: x + event.x, y: event.y } });
    },
    /** Fans, rain and running water sound as long as they go on. */
    hearAmbience(near: readonly JourneyChunk[]) {
      let [wind, rain, stream] = [0, 0, 0];
      for (const chunk of near) {
        wind = Math.max(wind, Math.min(0.25, Math.abs(chunk.wind) / 900));
        if (chunk.rain) rain = 0.22;
        if (chunk.flow && chunk.type === 3) stream = 0.2;
        for (const { catalogId, catalogState: state } of chunk.bodies) {
          if (!state) continue;
          const { family, sun } = explorerSpec(catalogId)!;
          if (isBlower(catalogId) && state[DRIVE] > 0.05) wind = Math.max(wind, Math.min(0.25, 0.06 + 0.03 * state[DRIVE]));
          if (family === 'weather' && !sun && state[SWITCH]) rain = 0.22;
          if (family === 'vessel' && catalogId !== 510 && state[SWITCH] && state[1] > 0.01) stream = 0.2;
        }
      }
      sounds.jAmbient('wind', wind);
      sounds.jAmbient('rain', rain);
      sounds.jAmbient('stream', stream);
    },
  };
}

/** The world calms down while nobody looks. */
export function calmAll() {
  for (const chunk of chunks.values()) {
    for (const body of chunk.bodies) {
      body.held = false;
      const state = body.catalogState;
      const family = state && explorerSpec(body.catalogId)?.family;
      if (!state || !(isBlower(body.catalogId) || family === 'weather' || family === 'vessel')) continue;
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
export function jRecoverNearbyTools(isAwake: (chunk: JourneyChunk) => boolean) {
  const { x, y } = toGarden(view.width / 2, view.height / 2);
  const here = chunks.get(`${Math.floor(x / JWIDTH)},${Math.floor(y / JHEIGHT)}`);
  if (!here || !isAwake(here)) return 0;
  let count = 0;
  for (const chunk of [here, ...[...chunks.values()].filter((other) => other !== here && isAwake(other))]) {
    for (const body of [...chunk.bodies]) {
      if (count >= 10 || body.held || !(body.role || useful.has(explorerSpec(body.catalogId)?.family ?? ''))) continue;
      if (chunk !== here) {
        if (here.bodies.length >= 26) continue;
        chunk.bodies = chunk.bodies.filter((other) => other !== body);
        here.bodies.push(body);
        markTouched(chunk);
      }
      Object.assign(body, { x: 100 + (count % 5) * 110, y: here.y + 420 + Math.floor(count / 5) * 90, vx: 0, vy: 0, spin: 0 });
      jBurst(here, body, 3);
      markTouched(here);
      count += 1;
    }
  }
  return count;
}

