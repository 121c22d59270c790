/** Fetches the companion's recording of one sentence and makes sure that it is the right one. */
import { activityNarrator } from '../../account/narratorRules';
import { ApiError } from '../../api/ApiError';
import { isApprovedCompanionSelection } from '../../lib/companionIds';
import { isMp3Header } from '../../lib/mediaHeaders';
import { sha256Bytes } from '../../lib/sha256';
import { lessonSpeechSegments, longestSentence } from '../lesson/lessonSpeech';
import { lessonWordTiming, timingMismatch, type WordTiming } from '../lesson/wordTiming';
import {
  authoredAudioRequest,
  AuthoredAudioPolicyError,
  negotiateAuthoredAudio,
  selectAuthoredAudioPolicy,
  validateAuthoredAudioResponse,
  type AuthoredAudioContext,
  type AuthoredAudioIdentity,
  type AuthoredAudioPolicy,
} from './authoredAudio';
import { createClipCache } from './clipCache';
import { decodeSpeechAudio } from './speechAudio';

export type NarrationLanguage = 'en' | 'hi' | 'en-IN' | 'hi-IN';
/**
 * Typed as plain strings so that `includes` accepts any value, while `satisfies` still checks each
 * entry against the type.
 */
const languages: readonly string[] = ['en', 'hi', 'en-IN', 'hi-IN'] satisfies NarrationLanguage[];

/** A recording that the service keeps, checked against its identity. */
export interface ServiceClip {
  provider: 'elevenlabs';
  text: string;
  bytes: Uint8Array;
  words: readonly WordTiming[];
  aligned: boolean;
  identity: AuthoredAudioIdentity;
  audioPolicy: AuthoredAudioPolicy;
  policyRevision: string;
  /** The service spoke the sentence for this very request. */
  generated: boolean;
  /**
   * Same value as `generated` in the clips made here; both are reset to false when a clip comes
   * from the cache.
   */
  generationPerformed: boolean;
  /** It did so for an earlier one. */
  priorGeneration: boolean;
}

export interface NarrationOptions {
  audioPolicy?: AuthoredAudioPolicy;
  requireSaved?: boolean;
  authoredAudio?: AuthoredAudioContext;
}

/**
 * A recording has at most 2,000,000 bytes, so six of the largest fit; shorter ones are limited by
 * the count of 16.
 */
const cache = createClipCache<ServiceClip>({ entries: 16, bytes: 12_000_000 });
export const clearLessonNarrationCache = () => cache.clear();

const invalidLesson = (message: string) => new ApiError(message, 0, 'invalid_lesson');

/**
 * Length and header are compared before the digest, which has to read all bytes. All three
 * failures give the same code.
 */
function readRecording(identity: AuthoredAudioIdentity, audio: unknown) {
  const bytes = decodeSpeechAudio(audio);
  if (bytes.length !== identity.bytes || !isMp3Header(bytes) || sha256Bytes(bytes) !== identity.audio_sha256) {
    throw new ApiError('This recording did not match its verified audio identity.', 0, 'invalid_audio');
  }
  return bytes;
}

/**
 * The status and the words have to agree: `aligned` needs at least one word, `unavailable` needs
 * none. An `aligned` reply with an empty list is refused, since the player would wait for word
 * times that don't exist.
 */
function readTiming(text: string, status: unknown, timing: unknown) {
  if (status !== 'aligned' && status !== 'unavailable') {
    throw new ApiError('The companion voice timing is unavailable.', 0, 'invalid_timing');
  }
  const words = lessonWordTiming(text, timing);
  if (words.length > 0 !== (status === 'aligned')) throw timingMismatch();
  return words;
}

export async function getLessonNarration(
  text: string,
  companion: string,
  language: NarrationLanguage,
  headers: Record<string, string>,
  signal: AbortSignal,
  { audioPolicy, requireSaved, authoredAudio }: NarrationOptions = {},
): Promise<ServiceClip> {
  if (!isApprovedCompanionSelection(companion) || !languages.includes(language)) {
    throw invalidLesson('Choose a supported companion and language.');
  }
  const segments = lessonSpeechSegments(text);
  // The text must be a single segment and come back unchanged from the splitter. Two sentences, or
  // one that the splitter would alter, are refused before any request is sent.
  if (segments.length !== 1 || segments[0] !== text || text.length > longestSentence) {
    throw invalidLesson('Choose one short teaching sentence.');
  }
  // Also part of the cache key, so children of the same family don't share entries.
  const child = headers['X-Tembari-Child'];
  if (!child) throw new ApiError('Choose your child to hear this activity.', 403, 'profile_required');

  try {
    const policy = selectAuthoredAudioPolicy(audioPolicy, requireSaved);
    const negotiation = await negotiateAuthoredAudio(authoredAudio, policy, headers, signal);
    const { context, capability, assertCurrent } = negotiation;
    // The narrator, not the chosen companion, goes into the request, the key and the log. Two
    // companions with the same narrator therefore share a clip.
    const narrator = activityNarrator(companion, context.contentScope);
    const request = authoredAudioRequest(text, language.startsWith('hi') ? 'hi' : 'en', narrator, policy, context, capability);

    // An array as JSON keeps the parts apart, which joined strings would not if a part contained
    // the separator. The policy is left out on purpose of lookup: a clip first spoken under
    // `saved_first_dynamic` also answers a later `saved_only` request. The binding's revision is
    // in, so a new transport starts with no hits.
    const key = JSON.stringify([
      context.authorizationScope,
      child,
      narrator,
      request.locale,
      text,
      request.content_scope,
      request.content_edition,
      request.policy_revision,
      capability.voiceRevisions,
      negotiation.revision,
    ]);
    const kept = capability.cacheAuthorizationScope === undefined ? undefined : cache.get(key);
    // The byte array is shared with everyone who received the clip and could have been written to,
    // so it is hashed again on each hit. If it no longer matches, the code goes on to fetch the
    // recording, and the new clip replaces it.
    if (kept && sha256Bytes(kept.bytes) === kept.identity.audio_sha256) {
      assertCurrent();
      // Reading alone doesn't count as use; storing the clip again moves it to the end of the
      // order of removal.
      cache.keep(key, kept);
      // A clip that was generated for the first request comes back with `generated` false and
      // `priorGeneration` true, because nothing was spoken for this one.
      const priorGeneration = kept.generated || kept.priorGeneration;
      return { ...kept, audioPolicy: policy, generated: false, generationPerformed: false, priorGeneration };
    }

    const response = await negotiation.request(request);
    const { value, identity, generationPerformed } = validateAuthoredAudioResponse(response, request, capability);
    // The digest is checked before timing is read and before anything is stored, so a failed check
    // leaves the cache as it was.
    const bytes = readRecording(identity, value.audio_base64);
    const words = readTiming(text, value.timing_status, value.words);
    assertCurrent();
    const clip: ServiceClip = {
      provider: 'elevenlabs',
      text,
      bytes,
      words,
      aligned: words.length > 0,
      identity,
      audioPolicy: policy,
      policyRevision: request.policy_revision,
      generated: generationPerformed,
      generationPerformed,
      priorGeneration: value.prior_generation === true,
    };
    cache.keep(key, clip);
    const source = generationPerformed ? 'generated' : 'saved';
    // Logs the length of the sentence and not its words.
    console.info('[Tembari narration]', JSON.stringify({ source, companion: narrator, characters: text.length }));
    return clip;
  } catch (error) {
    // Callers have to handle just one kind of policy failure this way; an `ApiError` from the
    // checks or the sign-in passes unchanged.
    throw error instanceof AuthoredAudioPolicyError ? new ApiError(error.message, 0, error.code) : error;
  }
}
