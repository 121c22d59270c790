/*
 * Replays made-up sounds to the gate in steps of 100 ms, without real time, and compares when the
 * turn ends, when speech is first noticed and whether there is anything to transcribe. A second
 * table takes levels through captureMeter to captureVolume.
 */
import { expect, test } from 'vitest';
import { captureMeter, captureVolume } from './captureMeter';
import { SpeechTurnGate } from './speechTurnGate';

type Sound = readonly [from: number, to: number, level: number | undefined];

/** Listens every 100 ms until the turn ends; where sounds overlap, the later one is heard. */
function turn(sounds: readonly Sound[], pauseMs?: number) {
  const gate = new SpeechTurnGate({ pauseMs });
  let elapsed = 0;
  let heardAt: number | undefined;
  // A moment that no sound covers has the level undefined, like a microphone that reports none.
  while (!gate.update(sounds.findLast(([from, to]) => from <= elapsed && elapsed <= to)?.[2], elapsed)) {
    if (gate.heard) heardAt ??= elapsed;
    elapsed += 100;
  }
  return { ends: elapsed, heardAt, words: gate.shouldTranscribe, silence: gate.silenceFor(elapsed) };
}

const quiet = [0, 90_000, -70] as const;
const hum = [0, 90_000, -40] as const;

// Loud samples at 1000, 1100 and 1200 ms count as speech, the two of the knock do not. The last
// one at 3000 plus the pause of 1500 gives 4500; a missing level at 4000 restarts the pause,
// giving 5500.
test.each<[string, Sound[], number | undefined, object]>([
  ['silence', [quiet], 1500, { ends: 30_000, heardAt: undefined, words: false, silence: 0 }],
  ['a microphone without levels', [], 1500, { ends: 30_000, heardAt: undefined, words: true }],
  ['a question', [quiet, [1000, 3000, -20]], 1500, { heardAt: 1200, ends: 4500, words: true, silence: 1500 }],
  ['a question, listened to with patience', [quiet, [1000, 3000, -20]], undefined, { ends: 5000 }],
  ['a wish for no patience at all', [quiet, [1000, 3000, -20]], 1000, { ends: 5000 }],
  ['a question, and a moment without a level', [quiet, [1000, 3000, -20], [4000, 4000, undefined]], 1500, { ends: 5500 }],
  ['a question, and no level from then on', [quiet, [1000, 3000, -20], [3100, 90_000, undefined]], 1500, { ends: 60_000 }],
  ['a knock', [quiet, [1000, 1100, -20]], 1500, { heardAt: undefined, ends: 30_000 }],
  ['a hum', [hum], 1500, { heardAt: 200, ends: 60_000 }],
  ['a question over a hum', [hum, [2000, 4000, -20]], 1500, { ends: 5500 }],
])('%s', (_, sounds, pauseMs, outcome) => {
  expect(turn(sounds, pauseMs)).toMatchObject(outcome);
});

// The volume is (level + 60) / 60 held between 0 and 1, so -30 gives 0.5 and -75 gives 0.
test.each([
  [-75, 100, 0],
  [-30, 100, 0.5],
  [0, 60_000, 1],
  [3, 100, null],
  [undefined, 100, null],
  [-30, 60_001, null],
])('a level of %s dBFS after %i ms has the volume %s', (level, elapsed, volume) => {
  expect(captureVolume(captureMeter('home-1', 0, elapsed, level))).toBe(volume);
});
