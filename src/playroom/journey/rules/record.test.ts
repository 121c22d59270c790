/*
 * Checks that a room survives capture, JSON, parsing and a return into a newly built room, and
 * that records with a lower catalogVersion gain the bodies they lack. Each test alters a built
 * room or its record, sends it through visitAgain, and compares the outcome by the short lists
 * that things and place give.
 */
import { expect, test } from 'vitest';
import { parseJourneyChunk, type JourneyChunkRecord } from '../../saves/journeyState';
import { tapControl } from '../page/controls';
import { createJourneyCell } from './cell';
import type { JourneyChunk } from './chunk';
import { jApplyChunk, jCapture } from './record';
import { stepJourneyChunk } from './step';

/** Through the app's store and back into a room that has just been built. */
function visitAgain(chunk: JourneyChunk, change: Partial<JourneyChunkRecord> = {}) {
  const record = parseJourneyChunk(chunk.key, { ...JSON.parse(JSON.stringify(jCapture(chunk))), ...change });
  const [column, row] = chunk.key!.split(',').map(Number) as [number, number];
  const fresh = createJourneyCell(column, row);
  expect(jApplyChunk(fresh, record)).toBe(true);
  return fresh;
}

const things = (chunk: JourneyChunk) => chunk.bodies.map(({ catalogId, role, kind }) => catalogId ?? role ?? kind);
const place = ({ x, y }: { x: number; y: number }) => [Math.round(x), Math.round(y)];

test('a ball floats where it came to rest, and the ramp stays tilted', () => {
  const chunk = createJourneyCell(0, 0);
  const ball = chunk.bodies.find(({ kind }) => kind === 'rubber')!;
  Object.assign(ball, { x: 320, y: 700 });
  tapControl(chunk, chunk.controls.find(({ action }) => action === 'gate')!);
  // 900 frames of 1/60 are 15 seconds, time for the ball to come to rest before the room is
  // captured.
  for (let frame = 0; frame < 900; frame++) stepJourneyChunk(chunk, 1 / 60);
  const again = visitAgain(chunk);
  expect(place(again.bodies.find(({ kind }) => kind === 'rubber')!)).toEqual(place(ball));
  expect([again.open[2], again.rails]).toEqual([true, chunk.rails]);
  expect(again.unsaved).toBeUndefined();
  // A touched room refuses the record that an untouched one accepts inside visitAgain.
  expect(jApplyChunk(Object.assign(again, { touched: true }), jCapture(chunk))).toBe(false);
});

test('rooms that an older garden kept get what it did not have yet', () => {
  const zone = createJourneyCell(-1, -2);
  const own = things(zone);
  // Version 0 in a catalogue zone puts the built bodies in front of the kept duck.
  expect(things(visitAgain(zone, { catalogVersion: 0, bodies: [['duck', 100, 100, 0, false, null, null, 0, [], null]] }))).toEqual([...own, 'duck']);

  const volcano = createJourneyCell(-2, 1);
  volcano.bodies = volcano.bodies.slice(0, 1);
  // Version 4 gets 156 and 290 back from the built room and counts as changed; version 5 is
  // current, so the lone body stays alone.
  const cases: [version: number, found: unknown[], changed: boolean | undefined][] = [[4, [24, 156, 290], true], [5, [24], undefined]];
  for (const [catalogVersion, found, changed] of cases) {
    const again = visitAgain(volcano, { catalogVersion });
    expect([things(again), again.unsaved]).toEqual([found, changed]);
  }

  const home = createJourneyCell(-1, -1);
  home.bodies = home.bodies.filter(({ role }) => !role);
  // A missing mower returns for version 3, but version 4 already knew it, so its absence is
  // respected.
  expect([3, 4].map((catalogVersion) => things(visitAgain(home, { catalogVersion })).includes('mower'))).toEqual([true, false]);
});
