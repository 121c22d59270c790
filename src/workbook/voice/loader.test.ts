/*
 * Loads spoken lines through the real loader while a pretended transport answers in place of the
 * service. The answers echo the identity asked for, and the log of requests shows what was sent
 * and what was never asked. The last test needs no service: it checks that the workbook's own
 * texts can be cut into sentences of a permitted length.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { describeMp3, encodeMp3 } from '../../../tools/mp3';
import { lessonSpeechSegments, longestSentence } from '../../audio/lesson/lessonSpeech';
import { bindAuthoredAudioTransport, type AuthoredRecordingRequest } from '../../audio/served/authoredAudio';
import { workbookRecordingTexts, workbookSteps } from '../../content/workbook/steps';
import { sha256Bytes } from '../../lib/sha256';
import { validateWorkbookClip } from './clip';
import { createSharedWorkbookLoader } from './loader';

vi.mock('../../platform/packagedFile', () => ({}));
vi.spyOn(console, 'info').mockReturnValue();

/**
 * 44,100 samples at 44,100 a second make one second of sound.
 */
const second = encodeMp3(new Float32Array(44_100).fill(0.1), 44_100, 128);
const voices = ['voice 1', 'voice 2'];
let asked: string[];

/** A service that says each sentence in a second, with the voice that `voiceOf` names. */
function serve({ voiceOf = (_text: string) => voices[0]!, meanwhile = () => {} } = {}) {
  // Only sentences beginning with "Look" are reported as newly made, which lets a test mix saved
  // and new ones in a single line.
  const record = ({ text, text_sha256, locale, companion, profile, performance, content_scope, content_edition, policy_revision }: AuthoredRecordingRequest) => ({
    policy_applied: 'saved_first_dynamic',
    policy_revision,
    generation_performed: text.startsWith('Look'),
    status: 'ready',
    text,
    provider: 'elevenlabs',
    audio_base64: second.toString('base64'),
    timing_status: 'unavailable',
    words: [],
    identity: {
      clip_key: text,
      text_sha256,
      locale,
      companion,
      voice: 'voice',
      model: 'model',
      profile,
      performance,
      format: 'mp3',
      voice_revision: voiceOf(text),
      content_scope,
      content_edition,
      audio_sha256: sha256Bytes(second),
      bytes: second.length,
    },
  });
  bindAuthoredAudioTransport({
    // Both voices are on offer, so a line that mixes them is refused for the mixture.
    negotiate: async () => ({
      capability: 'authored_audio_policy.v2',
      policyRevision: 'policy',
      supportedPolicies: ['saved_first_dynamic'],
      contentEditions: ['edition'],
      resolvedContentEdition: 'edition',
      voiceRevisions: voices,
    }),
    async request(recording, headers) {
      asked.push(`${headers['X-Tembari-Child']} ${recording.content_scope} ${recording.text}`);
      // Runs after the request is logged and before its answer is returned, so a test can end the
      // session while an answer is on its way.
      meanwhile();
      return record(recording);
    },
  });
}

beforeEach(() => void (asked = []));

/**
 * The signal is never aborted, so any cancelling in these tests comes from the authorization
 * alone.
 */
const load = (text: string, authorized = () => true) => createSharedWorkbookLoader('parent', 'child', authorized)(text, 'en', 'pelu', new AbortController().signal);

test('a line of several sentences becomes one recording of one voice', async () => {
  serve();
  const text = 'That is your idea. Look here!';
  const clip = await load(text);
  expect(asked).toEqual(['child workbook That is your idea.', 'child workbook Look here!']);
  validateWorkbookClip(clip, { text, language: 'en', companion: 'pelu' });
  // One new sentence is enough: the first was saved and the second made just now, and the whole
  // clip counts as made for this request.
  expect(clip.generationPerformed).toBe(true);
  expect(describeMp3(clip.bytes).seconds).toBeCloseTo(2 * describeMp3(second).seconds);

  serve({ voiceOf: (sentence) => voices[sentence.startsWith('Look') ? 1 : 0]! });
  await expect(load(text)).rejects.toThrow('workbook_sequence_voice_mismatch');
});

test('what arrives after the session has ended is dropped', async () => {
  let open = true;
  serve({ meanwhile: () => (open = false) });
  await expect(load('Yes.', () => open)).rejects.toThrow('workbook_cancelled');
  // The first load was dropped after asking. This one starts with the session already over and
  // must not ask at all, so the log stays at one entry.
  await expect(load('Yes.', () => open)).rejects.toThrow('workbook_cancelled');
  expect(asked).toHaveLength(1);
});

test('every line of the workbook can be said, sentence by sentence', () => {
  for (const step of workbookSteps) {
    for (const text of (['en', 'hi'] as const).flatMap((language) => workbookRecordingTexts(step, language))) {
      const sentences = lessonSpeechSegments(text);
      // Joining with single spaces must give back the exact line, so cutting may neither lose a
      // character nor hide a doubled space. The second argument names the step if it fails.
      expect(sentences.join(' '), step.id).toBe(text);
      expect(Math.max(...sentences.map(({ length }) => length)), text).toBeLessThanOrEqual(longestSentence);
    }
  }
});
