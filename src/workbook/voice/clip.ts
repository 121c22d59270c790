/** Recordings whose text, voice and bytes are proven before anything sounds. */
import type { CompanionId } from '../../content/companions';
import type { WorkbookLanguage } from '../../content/workbook/narration';
import { WORKBOOK_EDITION, WORKBOOK_PHRASE_REVISION, WORKBOOK_RECORDING_EDITION } from '../../content/workbook/steps';
import { isMp3Header } from '../../lib/mediaHeaders';
import { sha256Bytes, sha256Utf8 } from '../../lib/sha256';

export interface WorkbookClip {
  /** The MP3. */
  bytes: Uint8Array;
  text: string;
  language: WorkbookLanguage;
  companion: CompanionId;
  workbookEdition: string;
  recordingEdition: string;
  /** The voice and its settings. */
  voiceRevision: string;
  provider: 'elevenlabs';
  audioSha256: string;
  textSha256: string;
  source: 'saved';
  /** Made for this very request. */
  generationPerformed: boolean;
}

/** One or two clips that are heard as one thing said. */
export interface WorkbookSequence {
  revision: string;
  text: string;
  textSha256: string;
  language: WorkbookLanguage;
  companion: CompanionId;
  voiceRevision: string;
  workbookEdition: string;
  recordingEdition: string;
  segments: readonly WorkbookClip[];
  /** The seal over all of the above. */
  sequenceSha256: string;
}

export const longestClip = 2_000_000;

const known = new WeakMap<Uint8Array, { sum: number; digest: string }>();

function checksum(bytes: Uint8Array) {
  const { buffer, byteOffset, length } = bytes.byteOffset % 4 ? bytes.slice() : bytes;
  let sum = length;
  for (const part of [new Int32Array(buffer, byteOffset, length >> 2), bytes.subarray(length & ~3)]) {
    for (let at = 0; at < part.length; at += 1) sum = (Math.imul(sum, 31) + part[at]!) | 0;
  }
  return sum;
}

/**
 * A clip is proven several times on its way to the speaker, and a small phone stands still for each digest. A sum tells as
 * well whether a byte has changed since, in a twentieth of the time.
 */
export function digestOf(bytes: Uint8Array) {
  const sum = checksum(bytes);
  const before = known.get(bytes);
  if (before?.sum === sum) return before.digest;
  const digest = sha256Bytes(bytes);
  known.set(bytes, { sum, digest });
  return digest;
}

function copyOf(clip: WorkbookClip): WorkbookClip {
  const bytes = clip.bytes.slice();
  known.set(bytes, { sum: checksum(bytes), digest: clip.audioSha256 });
  return Object.freeze({ ...clip, bytes });
}

export function validateWorkbookClip(clip: WorkbookClip, expected: Pick<WorkbookClip, 'text' | 'language' | 'companion'>) {
  const proven =
    clip?.source === 'saved' &&
    typeof clip.generationPerformed === 'boolean' &&
    clip.provider === 'elevenlabs' &&
    clip.text === expected.text &&
    clip.language === expected.language &&
    clip.companion === expected.companion &&
    clip.workbookEdition === WORKBOOK_EDITION &&
    clip.recordingEdition === WORKBOOK_RECORDING_EDITION &&
    typeof clip.voiceRevision === 'string' &&
    clip.voiceRevision.trim() !== '' &&
    clip.voiceRevision.length <= 180 &&
    clip.bytes instanceof Uint8Array &&
    clip.bytes.length >= 4 &&
    clip.bytes.length <= longestClip &&
    isMp3Header(clip.bytes) &&
    clip.textSha256 === sha256Utf8(clip.text) &&
    clip.audioSha256 === digestOf(clip.bytes);
  if (!proven) throw new Error('workbook_audio_identity_mismatch');
}

const sealOf = ({ revision, workbookEdition, recordingEdition, language, companion, voiceRevision, textSha256, segments }: Omit<WorkbookSequence, 'sequenceSha256'>) =>
  sha256Utf8(
    JSON.stringify([
      revision,
      workbookEdition,
      recordingEdition,
      language,
      companion,
      voiceRevision,
      textSha256,
      segments.map(({ textSha256: text, audioSha256: audio, bytes }, index) => [index, text, audio, bytes.length]),
    ]),
  );

function prove(text: string, segments: readonly WorkbookClip[]): WorkbookSequence {
  const [first] = segments;
  if (!first || segments.length > 2 || segments.map((clip) => clip.text).join(' ') !== text) throw new Error('workbook_sequence_text_mismatch');
  const { language, companion, voiceRevision } = first;
  for (const clip of segments) {
    validateWorkbookClip(clip, { text: clip.text, language, companion });
    if (clip.voiceRevision !== voiceRevision) throw new Error('workbook_sequence_voice_mismatch');
  }
  const sequence = {
    revision: WORKBOOK_PHRASE_REVISION,
    text,
    textSha256: sha256Utf8(text),
    language,
    companion,
    voiceRevision,
    workbookEdition: WORKBOOK_EDITION,
    recordingEdition: WORKBOOK_RECORDING_EDITION,
    segments,
  };
  return { ...sequence, sequenceSha256: sealOf(sequence) };
}

/** The sequence has bytes of its own: whatever becomes of the clips, it stays as it was proven. */
export const bindWorkbookSequence = (text: string, clips: readonly WorkbookClip[]): WorkbookSequence => ({
  ...prove(text, clips),
  segments: clips.map(copyOf),
});

const sealed = [
  'revision',
  'workbookEdition',
  'recordingEdition',
  'language',
  'companion',
  'voiceRevision',
  'textSha256',
  'sequenceSha256',
] as const;

export function validateWorkbookSequence(sequence: WorkbookSequence) {
  const again = prove(sequence.text, sequence.segments);
  if (sealed.some((field) => sequence[field] !== again[field])) throw new Error('workbook_sequence_identity_mismatch');
}
