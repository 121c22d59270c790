/*
 * Checks who narrates an activity and which recordings count as the narrator's own. Each recording
 * is tried three ways: alone, as narration beside an audio address, and without that address,
 * where even a good recording must not count.
 */
import { expect, test } from 'vitest';
import { activityNarrator, hasSavedVarumiAudio, isVarumiStoryRecording, VARUMI_VOICE_ID as voiceId, type StoryRecording } from './narratorRules';

test.each([
  ['rupo', 'weekly', 'pelu'],
  ['rupo', 'world', 'rupo'],
  ['tavro', 'world', 'pelu'],
])('%s in a %s activity is narrated by %s', (companion, scope, narrator) => {
  expect(activityNarrator(companion, scope)).toBe(narrator);
});

/**
 * Provenance that sits only in the contract, to show that it can stand in for a missing voice id.
 */
const made = { recording: { provenance: { source: 'elevenlabs', voiceId } } };

// A wrong voice id on the record loses even when the contract names the right voice.
test.each<[string, StoryRecording, boolean]>([
  ['in the narrator’s voice', { narrator: 'pelu', voiceId }, true],
  ['made for the story’s contract', { narrator: 'pelu', recordingContract: made }, true],
  ['of somebody else', { narrator: 'tavro', voiceId }, false],
  ['in another voice', { narrator: 'pelu', voiceId: 'other', recordingContract: made }, false],
  ['that a person uploaded', { narrator: 'pelu', voiceId, recording: { provenance: { source: 'uploaded-human' } } }, false],
  ['of unknown origin', { narrator: 'pelu' }, false],
])('a recording %s', (_, record, counts) => {
  expect(isVarumiStoryRecording(record)).toBe(counts);
  expect(hasSavedVarumiAudio({ audioUri: 'story.mp3', narration: record })).toBe(counts);
  expect(hasSavedVarumiAudio({ narration: record })).toBe(false);
});
