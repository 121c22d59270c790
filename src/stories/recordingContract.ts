/** The service's word that a narration is one published recording of exactly this story. It is taken whole or not at all. */
import * as v from 'valibot';
import { isMediaAddress } from '../api/secureAddress';
import { boundedText, digest, recordingId } from '../lib/recordingIdentity';
import { sha256Utf8 } from '../lib/sha256';
import { RECORDING_MAX_BYTES } from '../storage/audioIdentity';
import { bindAlignment, type StoryAlignment } from './recordingAlignment';

export const STORY_RECORDING_VERSION = 'story_narration.v2';
/**
 * Counted in UTF-16 units, as the offsets of an alignment are.
 */
const longestText = 100_000;
const mostUnits = 10_000;

const publication = v.literal('narration-publication.v1');

/**
 * The source chooses the variant, and each variant refuses keys that it doesn't list: an
 * 'uploaded-human' recording with a voiceId fails.
 */
const provenance = v.variant('source', [
  v.strictObject({ source: v.literal('uploaded-human'), assembly: v.literal('single-mp3'), version: publication }),
  v.strictObject({
    source: v.literal('elevenlabs'),
    assembly: v.picklist(['single-mp3', 'ffmpeg-concat-copy.v1']),
    version: publication,
    voiceId: boundedText,
    modelId: boundedText,
    voiceRevision: boundedText,
    alignmentEvidence: v.literal('provider-response.v1'),
  }),
  v.strictObject({
    source: v.literal('unverified-existing-chunks'),
    assembly: v.picklist(['single-mp3', 'ffmpeg-concat-copy.v1', 'unknown']),
    version: publication,
    voiceId: v.optional(boundedText),
    modelId: v.optional(boundedText),
    voiceRevision: v.optional(boundedText),
    alignmentEvidence: v.optional(v.literal('unavailable')),
  }),
]);

/**
 * new URL throws on text that it can't parse, so it runs only once isMediaAddress has accepted the
 * address. One that ends in #t=3 is refused.
 */
const isRecordingAddress = (text: string) => text.length <= 8192 && isMediaAddress(text) && !new URL(text).hash;

/**
 * Takes UTC only. The pattern settles the shape and Date.parse the values: a month of 13 fits the
 * pattern but is no date.
 */
const expiry = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(\.\d{1,6})?(Z|\+00:00)$/;

/**
 * Strict, so a single unknown key in the recording refuses the whole contract.
 */
const recording = v.strictObject({
  id: recordingId,
  sha256: digest,
  byteLength: v.pipe(v.number(), v.integer(), v.minValue(1), v.maxValue(RECORDING_MAX_BYTES)),
  mimeType: v.literal('audio/mpeg'),
  durationSeconds: v.pipe(v.number(), v.minValue(1), v.maxValue(1200)),
  voiceVersion: boundedText,
  provenance,
  durationBasis: v.literal('mp3-container'),
  encoderDelayCorrectionSeconds: v.null(),
  url: v.pipe(v.string(), v.check(isRecordingAddress)),
  urlExpiresAt: v.pipe(v.string(), v.check((time) => expiry.test(time) && !Number.isNaN(Date.parse(time)))),
});
export type StoryRecording = v.InferOutput<typeof recording>;

// With the "u" flag, halves of a pair are found only where they stand alone.
const brokenText = /[\ud800-\udfff]/u;
const text = v.pipe(v.string(), v.nonEmpty(), v.maxLength(longestText));

/**
 * Unknown keys are dropped here, not refused. timing, words and alignment pass unchecked, so a
 * fault in them can't refuse the recording; bindAlignment judges them later.
 */
const contractAnswer = v.object({
  status: v.literal('ready'),
  storyKind: v.string(),
  storyId: boundedText,
  language: boundedText,
  revision: digest,
  text: v.pipe(text, v.check((given) => !brokenText.test(given))),
  units: v.pipe(v.array(v.string()), v.minLength(1), v.maxLength(mostUnits)),
  textSha256: digest,
  duration: v.number(),
  url: v.string(),
  narrator: v.picklist(['tavro', 'pelu', 'uploaded']),
  recording,
  timing: v.optional(v.unknown()),
  words: v.optional(v.unknown()),
  alignment: v.optional(v.unknown()),
});
type ContractAnswer = v.InferOutput<typeof contractAnswer>;

/**
 * What the answer has to name exactly; a sound recording in another language is still 'invalid'.
 */
interface ExpectedStory {
  storyKind: string;
  storyId: string;
  language: string;
}

export interface StoryRecordingContract extends ExpectedStory {
  version: typeof STORY_RECORDING_VERSION;
  textSha256: string;
  recording: StoryRecording;
  alignment: StoryAlignment | null;
  /**
   * With 'absent' and 'invalid' the alignment is null, yet the contract holds.
   */
  alignmentStatus: 'absent' | 'bound-provider' | 'invalid';
  /** A contract vouches for the recording, not for where its words are heard: nothing is marked by it. */
  fullAudioVerified: false;
  synchronizedHighlighting: false;
}

/**
 * 'legacy' has no key of a contract, 'unsupported' has one but not this version, and 'invalid' is
 * no plain object or fails a check.
 */
type ContractOutcome = { status: 'legacy' | 'invalid' | 'unsupported' } | { status: 'validated'; contract: StoryRecordingContract };

/**
 * An uploaded voice has a fixed label in both places. For other sources voiceVersion must repeat
 * voiceRevision, or say 'unknown' where none is given.
 */
function fitsItsNarrator({ narrator, recording: { provenance: origin, voiceVersion } }: ContractAnswer) {
  if (origin.source === 'uploaded-human') return narrator === 'uploaded' && voiceVersion === 'uploaded-human.v1';
  return narrator !== 'uploaded' && voiceVersion === (origin.voiceRevision ?? 'unknown');
}

/**
 * Units are joined by one space, so 'A' and 'bridge.' make 'A bridge.'. Duration is compared
 * without tolerance: 2.1 beside a recording of 2 seconds is refused.
 */
const isOfStory = (answer: ContractAnswer, { storyKind, storyId, language }: ExpectedStory) =>
  answer.storyKind === storyKind &&
  answer.storyId === storyId &&
  answer.language === language &&
  answer.units.join(' ') === answer.text &&
  answer.textSha256 === sha256Utf8(answer.text) &&
  answer.duration === answer.recording.durationSeconds &&
  answer.url === answer.recording.url;

/**
 * Any one of these claims a contract, even when its value is null or undefined.
 */
const contractKeys = ['contractVersion', 'recording', 'alignment', 'textSha256'];

/**
 * The order of the checks decides the outcome. The version is read before the content, so an
 * answer of another version is 'unsupported' however its other fields look.
 */
export function validateStoryRecording(answer: unknown, expected: ExpectedStory): ContractOutcome {
  if (typeof answer !== 'object' || !answer || Array.isArray(answer)) return { status: 'invalid' };
  if (!contractKeys.some((key) => Object.hasOwn(answer, key))) return { status: 'legacy' };
  if (!('contractVersion' in answer) || answer.contractVersion !== STORY_RECORDING_VERSION) return { status: 'unsupported' };
  const { success, output } = v.safeParse(contractAnswer, answer);
  // The parse has to succeed first, since the two checks after it read fields of the parsed
  // answer.
  if (!success || !isOfStory(output, expected) || !fitsItsNarrator(output)) return { status: 'invalid' };

  // Only null counts as absent; an alignment left out is undefined and goes on to bindAlignment.
  const absent = output.alignment === null;
  const alignment = absent ? null : bindAlignment(output);
  return {
    status: 'validated',
    contract: {
      version: STORY_RECORDING_VERSION,
      storyKind: output.storyKind,
      storyId: output.storyId,
      language: output.language,
      textSha256: output.textSha256,
      recording: output.recording,
      alignment,
      alignmentStatus: absent ? 'absent' : alignment ? 'bound-provider' : 'invalid',
      fullAudioVerified: false,
      synchronizedHighlighting: false,
    },
  };
}
