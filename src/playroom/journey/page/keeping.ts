/** Rooms as the child left them: asked for when they open, kept when they change. */
import { post } from '../../../lib/page/bridge';
import { isInApp } from '../../../lib/page/host';
import { parseJourneyChunk, type JourneyChunkRecord } from '../../saves/journeyState';
import { readScene } from '../../saves/pageScene';
import type { JourneyBody, JourneyChunk } from '../rules/chunk';
import type { OpenChunks } from '../rules/neighbours';
import { createAsking } from './asking';
import { engine } from './engine';
import { chunks, view } from './journey';

interface PlayroomPage {
  PLAYROOM_CONFIG?: { startPlace?: string; language?: string };
  /** The app's answer to a room that was asked for. */
  playroomChunkReceived?: (key: string, value: unknown) => void;
}

export const page = window as unknown as PlayroomPage;

const storageKey = 'tembari-journey';
const remembered = 8;
/** Slower toys lie still, or only bob. */
const restSpeed = 12;
const longestRound = 8;

const isMoving = ({ held, anchored, vx, vy }: JourneyBody) => held || (!anchored && Math.hypot(vx, vy) > restSpeed);

export function createKeeping(failed: () => void) {
  const scene = readScene(storageKey);
  const journey = engine.restoreJourney(scene.wonder.journey);
  const memory = new Map(journey.memory.map((record) => [record.key, record]));
  /** What was kept of these is known: only they may be written. */
  const answered = new Set<string>();
  const asking = createAsking((key) => post({ type: 'loadChunk', key }));
  /** How many rounds each restless room waits, and how many are left. */
  const rounds = new Map<string, { round: number; left: number }>();
  let told = false;
  let place = { offset: journey.offset, x: journey.x };

  function writeHere(key: string, value: object) {
    try {
      localStorage.setItem(key, JSON.stringify(value));
      return true;
    } catch {
      if (!told) failed();
      told = true;
      return false;
    }
  }

  function readHere(key: string) {
    try {
      return JSON.parse(localStorage.getItem(`${storageKey}:chunk:${key}`) ?? 'null') as unknown;
    } catch {
      return null;
    }
  }

  /** A room that the child has already changed stays as it is, and what was kept of it, too, unless the room began with just that. */
  function receive(key: string, value: unknown) {
    asking.end(key);
    const chunk = chunks.get(key);
    const kept = parseJourneyChunk(key, value);
    const began = parseJourneyChunk(key, memory.get(key));
    if (kept && (!chunk || (chunk.touched && JSON.stringify(kept) !== JSON.stringify(began)))) return;
    answered.add(key);
    const record = kept ?? memory.get(key);
    if (!record || !chunk || chunk.touched) return;
    const fresh = engine.createJourneyCell(...(key.split(',').map(Number) as [number, number]));
    engine.jApplyChunk(fresh, record);
    chunks.set(key, fresh);
  }
  page.playroomChunkReceived = receive;

  function open(column: number, row: number) {
    const key = `${column},${row}`;
    const chunk = engine.createJourneyCell(column, row);
    chunks.set(key, chunk);
    engine.jApplyChunk(chunk, memory.get(key));
    // What an older edition lacked is no change by the child: the answer may still take this room's place.
    Object.assign(chunk, { touched: false, unsaved: false });
    if (!isInApp()) return receive(key, readHere(key));
    answered.delete(key);
    asking.add(key);
  }

  /** Together with the rooms that it exchanged toys with. */
  function jWriteChunk(chunk: JourneyChunk) {
    for (const one of chunk.together ?? [chunk]) {
      one.together = undefined;
      write(one);
    }
  }

  function write(chunk: JourneyChunk) {
    const key = chunk.key!;
    if (!chunk.touched || !chunk.unsaved || !answered.has(key)) return;
    const record = engine.jCapture(chunk);
    remember(record);
    if (isInApp()) post({ type: 'saveChunk', key, value: record });
    else if (!writeHere(`${storageKey}:chunk:${key}`, record)) return;
    // A toy on its way is kept once more where it comes to rest.
    chunk.unsaved = chunk.bodies.some(isMoving);
  }

  function remember(record: JourneyChunkRecord) {
    memory.delete(record.key);
    memory.set(record.key, record);
    const [oldest] = memory.keys();
    if (memory.size > remembered) memory.delete(oldest!);
  }

  return {
    journey,
    scene,
    open,
    jWriteChunk,
    /** Where the child stood, and the rooms that came with the scene. */
    forget() {
      Object.assign(journey, { offset: 0, x: 0 });
      memory.clear();
      chunks.clear();
    },
    /** Nothing moves in a room, and nothing can be touched, before it is known how it was left. */
    isAwake: ({ key }: JourneyChunk) => !asking.isWaiting(key!),
    /** Where a toy of this room may go: only rooms that may be written can be kept together. */
    roomsAround: ({ key: from }: JourneyChunk): OpenChunks => ({ get: (key) => (answered.has(from!) && answered.has(key) ? chunks.get(key) : undefined) }),
    /** A finger has played there: what it did is kept in the next round, however long the room had been restless. */
    played: ({ key }: JourneyChunk) => void rounds.delete(key!),
    /** Before the page rests: all of them, whatever still moves. */
    writeAll() {
      for (const chunk of chunks.values()) engine.jWriteChunk(chunk);
    },
    /** Every few seconds. Where something never comes to rest, ever more rounds go by. */
    writeRound() {
      for (const [key, chunk] of chunks) {
        const { round, left } = rounds.get(key) ?? { round: 1, left: 1 };
        if (!chunk.unsaved) rounds.delete(key);
        else if (left > 1) rounds.set(key, { round, left: left - 1 });
        else {
          engine.jWriteChunk(chunk);
          rounds.set(key, { round: Math.min(longestRound, 2 * round), left: round });
        }
      }
    },
    hasMovedOn: () => place.offset !== view.offset || place.x !== view.cameraX,
    /** Where the child stands now. */
    jRemember() {
      place = { offset: view.offset, x: view.cameraX };
      scene.wonder.journey = { ...place, memory: [...memory.values()] };
      if (isInApp()) post({ type: 'save', scene });
      else writeHere(storageKey, scene);
    },
  };
}

export type Keeping = ReturnType<typeof createKeeping>;
