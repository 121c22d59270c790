/*
 * Ties the loudness table to the packaged recording by its hash, and checks the gaze geometry at a
 * few angles.
 */
import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { pointAt, speechEnergyAt } from './previewRules';
import { PREVIEW_SPEECH_ENVELOPE } from './previewSpeech';

test('the mouth follows the recording that is packaged now', () => {
  const recording = readFileSync('assets/content/greetings/tavro-en.mp3');
  expect(createHash('sha256').update(recording).digest('hex')).toBe(PREVIEW_SPEECH_ENVELOPE.sourceSha256);
  // With a step of 0.08, 0.25 / 0.08 = 3.125 falls to index 3; 600 lies past the table and gives
  // 0.
  expect([0, 0.25, 600].map(speechEnergyAt)).toEqual([0, PREVIEW_SPEECH_ENVELOPE.energy[3], 0]);
});

test.each([
  [0, 0.5, 0.05],
  [45, 0.818, 0.182],
  [90, 0.95, 0.5],
  [180, 0.5, 0.95],
  [270, 0.05, 0.5],
])('at %i° it looks toward %f, %f', (angle, x, y) => {
  expect(pointAt(angle).x).toBeCloseTo(x, 3);
  expect(pointAt(angle).y).toBeCloseTo(y, 3);
});
