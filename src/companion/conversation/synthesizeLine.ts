/*
 * Turns one line of text into checked audio with the places of its words. Language, companion and
 * text are tested before any request goes out, and the reply must then pass its shape, provider,
 * timing and audio checks in turn. The first failure throws, so a caller gets a complete line or
 * an error, never a part.
 */
import * as v from 'valibot';
import type { VoiceConsentHeaders } from '../../account/voiceConsent';
import { ApiError } from '../../api/ApiError';
import { authorizedJsonResponse } from '../../api/client';
import { lessonWordTiming, type WordTiming } from '../../audio/lesson/wordTiming';
import { decodeSpeechAudio } from '../../audio/served/speechAudio';
import { isApprovedCompanionSelection } from '../../lib/companionIds';
import { assertConversationLanguage, type ConversationLanguage } from '../listening/turn';
import { validateCompanionPlayback, type VerifiedPlayback } from './companionPlayback';

interface SynthesizedLine {
  /** As the voice reads it; the words' places belong to it. */
  text: string;
  bytes: Uint8Array;
  words: readonly WordTiming[];
  aligned: boolean;
  playback?: VerifiedPlayback;
}

const longestLine = 3000;
const line = v.pipe(v.string(), v.maxLength(longestLine), v.check((text) => text.trim() !== ''));
/**
 * Loose, because a strict object would drop the unlisted playback key that is looked up at the
 * end. Words and audio stay unknown here; lessonWordTiming and decodeSpeechAudio take them on.
 */
const reply = v.looseObject({ text: line, timing_status: v.picklist(['aligned', 'unavailable']), words: v.unknown(), audio_base64: v.unknown() });

export function assertCompanion(companion: string) {
  if (!isApprovedCompanionSelection(companion)) throw new ApiError('Choose an available companion.', 0, 'invalid_companion');
}

/** A line in the voice of a companion. */
export async function synthesizeLine(
  text: string,
  companion: string,
  language: ConversationLanguage,
  headers: VoiceConsentHeaders,
  signal: AbortSignal,
): Promise<SynthesizedLine> {
  assertConversationLanguage(language);
  assertCompanion(companion);
  // The limit of 3000 counts surrounding spaces too, since trimming happens only when the request
  // is built.
  if (!v.is(line, text)) throw new ApiError('Choose a short reply to hear.', 0, 'invalid_speech');
  const { data, headers: from } = await authorizedJsonResponse('/api/tts', {
    method: 'POST',
    headers,
    json: {
      text: text.trim(),
      companion,
      language,
      profile: 'warm',
      performance: 'plain',
      purpose: 'home_conversation',
      alignment: true,
      require_elevenlabs: true,
    },
    timeoutMs: 32_000,
    signal,
  });
  const spoken = v.safeParse(reply, data);
  if (from.get('X-Tavro-Provider') !== 'elevenlabs' || !spoken.success) {
    throw new ApiError('Your companion’s voice is unavailable. Please try again.', 0, 'invalid_audio');
  }
  const { text: said, timing_status: status, words: times, audio_base64: audio } = spoken.output;
  const words = lessonWordTiming(said, times);
  // Status and words must agree: aligned without a usable word fails, and so does unavailable with
  // words. No words and unavailable is a valid line.
  if (words.length > 0 !== (status === 'aligned')) {
    throw new ApiError('Your companion’s voice timing is unavailable. Please try again.', 0, 'invalid_timing');
  }
  const bytes = decodeSpeechAudio(audio);
  // The key alone decides: a playback of null still goes to validation instead of passing as a
  // reply without one.
  if (!Object.hasOwn(spoken.output, 'playback')) return { text: said, bytes, words, aligned: words.length > 0 };
  // Times that nobody compared with the sound mark no words.
  return { text: said, bytes, words: [], aligned: false, playback: validateCompanionPlayback(spoken.output.playback, said, bytes) };
}
