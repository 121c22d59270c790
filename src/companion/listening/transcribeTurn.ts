import * as v from 'valibot';
import type { VoiceConsentHeaders } from '../../account/voiceConsent';
import { ApiError } from '../../api/ApiError';
import { authorizedRequest } from '../../api/client';
import { assertConversationLanguage, recordingLimit, type ConversationLanguage } from './turn';

/** A child's question or line is short; whatever else was heard is cut off. */
export const longestTranscript = 600;

const transcript = v.object({ text: v.string(), outcome: v.optional(v.unknown()) });

/** The words of one recorded turn; empty when there were none to be understood. */
export async function transcribeTurn(
  bytes: Uint8Array,
  language: ConversationLanguage,
  headers: VoiceConsentHeaders,
  signal: AbortSignal,
  contentType = 'audio/mp4',
) {
  assertConversationLanguage(language);
  if (!(bytes instanceof Uint8Array) || !bytes.length || bytes.length >= recordingLimit) {
    throw new ApiError('Please record one short voice turn.', 0, 'invalid_recording');
  }
  const reply = v.safeParse(
    transcript,
    await authorizedRequest('/api/stt', {
      method: 'POST',
      headers: { ...headers, 'Content-Type': contentType, 'X-Tavro-Language': language },
      body: bytes as BodyInit,
      timeoutMs: 30_000,
      signal,
    }),
  );
  if (!reply.success) throw new ApiError('The recording could not be heard. Please try again.', 0, 'invalid_transcript');
  const { text, outcome } = reply.output;
  return outcome === 'inconclusive' ? '' : text.trim().slice(0, longestTranscript);
}
