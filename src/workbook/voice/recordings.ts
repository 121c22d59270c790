/** The reviewed recordings that people have listened to: what they say, in whose voice, where they lie, and how to tell that they are whole. */
import { initializeAuth } from '../../account/authClient';
import type { CompanionId } from '../../content/companions';
import type { WorkbookLanguage } from '../../content/workbook/narration';
import { stepsForActivity, WORKBOOK_EDITION, WORKBOOK_RECORDING_EDITION, workbookRecordingTexts } from '../../content/workbook/steps';
import { startDeadline } from '../../lib/deadline';
import { sha256Bytes, sha256Utf8 } from '../../lib/sha256';
import { readPackagedFile } from '../../platform/packagedFile';
import { uncached } from '../../platform/uncached';
import { longestClip, type WorkbookClip } from './clip';

/**
 * What the app knows of a recording before it has the bytes. The digests and the length are what
 * the loaded bytes are later held against.
 */
export interface WorkbookRecordingRow {
  /** In the service's storage. */
  storagePath?: string;
  /** Or packaged with the app. */
  asset?: number;
  companion: CompanionId;
  language: WorkbookLanguage;
  textSha256: string;
  audioSha256: string;
  byteLength: number;
  edition: string;
  recordingEdition: string;
  voiceRevision: string;
  provider: 'elevenlabs';
  storageStatus?: 'uploaded';
  listeningReview?: 'approved' | 'pending';
}

/**
 * With both lists empty, each text is reported as `workbook_recording_missing`.
 */
export const bundledWorkbookRecordings: readonly WorkbookRecordingRow[] = [];
/** In the order of their paths. */
export const supabaseWorkbookRecordings: readonly WorkbookRecordingRow[] = [];

/**
 * Either a language and 64 hex digits, or one of two fixed names. The anchors at both ends keep
 * out other folders and anything added to the name.
 */
const storedName = /^workbook-rupo\/([a-z]{2}-[0-9a-f]{64}|Tembari-PL01-S01-Rupo-(en|hi))\.mp3$/;
const digest = /^[0-9a-f]{64}$/;

/**
 * A row must lie in exactly one place: an asset number above zero without a path, or a well-formed
 * path without an asset. It must also belong to the current editions, name a voice that isn't
 * blank and have a length from 4 bytes up to and including `longestClip`.
 */
export function validWorkbookRecording(row: WorkbookRecordingRow) {
  const { asset, storagePath, byteLength } = row;
  const packaged = Number.isInteger(asset) && asset! > 0 && storagePath === undefined;
  const stored = asset === undefined && storedName.test(storagePath ?? '');
  return (
    (packaged || stored) &&
    row.provider === 'elevenlabs' &&
    !!row.voiceRevision?.trim() &&
    row.edition === WORKBOOK_EDITION &&
    row.recordingEdition === WORKBOOK_RECORDING_EDITION &&
    Number.isInteger(byteLength) &&
    byteLength >= 4 &&
    byteLength <= longestClip &&
    digest.test(row.audioSha256) &&
    digest.test(row.textSha256)
  );
}

/** Names one recording: another text, voice or edition has another name. */
export const recordingKey = (text: string, language: WorkbookLanguage, companion: CompanionId) =>
  JSON.stringify([WORKBOOK_RECORDING_EDITION, language, companion, sha256Utf8(text)]);

/**
 * The loader compares the whole message `workbook_recording_missing` to decide whether to ask the
 * service, so a change of this prefix or of that code must be made there too.
 */
const fail = (code: string) => new Error(`workbook_recording_${code}`);

/**
 * One limit for the link, the request and the body together, not for each.
 */
const downloadLimitMs = 30_000;

async function readStoredRecording(path: string, signal: AbortSignal) {
  const { client } = await initializeAuth();
  // Signing in doesn't take the signal, so an abort during it is noticed only here.
  if (signal.aborted) throw new Error('cancelled');
  const deadline = startDeadline(downloadLimitMs, signal);
  try {
    // The link is valid for 60 seconds, twice the limit of the download, so it doesn't run out
    // under way.
    const { data } = await deadline.within(client.storage.from('story-narrations').createSignedUrl(path, 60));
    const reply = await fetch(data!.signedUrl, { headers: uncached, signal: deadline.signal });
    const bytes = new Uint8Array(await deadline.within(reply.arrayBuffer()));
    // Thrown into the catch below, which gives it the same code again. An empty body counts as a
    // failure even when the reply is fine.
    if (!reply.ok || !bytes.length) throw fail('download_failed');
    return bytes;
  } catch {
    // Asks the caller's signal, not the deadline's: leaving is `cancelled`, while running out of
    // time is `download_failed`.
    throw signal.aborted ? new Error('cancelled') : fail('download_failed');
  } finally {
    deadline.end();
  }
}

export async function readRecordingBytes({ asset, storagePath, byteLength }: WorkbookRecordingRow, signal: AbortSignal) {
  if (signal.aborted) throw new Error('cancelled');
  if (asset === undefined) {
    if (!storagePath) throw fail('missing');
    return readStoredRecording(storagePath, signal);
  }
  // Reading can't be interrupted here, so the signal is asked again afterwards.
  const file = await readPackagedFile(asset);
  if (signal.aborted) throw new Error('cancelled');
  if (!file) throw fail('not_local');
  if (file.length !== byteLength) throw fail('size_mismatch');
  return file;
}

/**
 * Works on the rows it is given and reads bytes through `readBytes`, so that tests can hand in
 * both.
 */
export function createRecordingCatalogue(
  packaged: readonly WorkbookRecordingRow[],
  stored: readonly WorkbookRecordingRow[],
  readBytes: (row: WorkbookRecordingRow, signal: AbortSignal) => Promise<Uint8Array> = readRecordingBytes,
) {
  // Only stored rows need upload and approval; packaged ones skip that, and both kinds must be
  // valid. A row that fails is dropped without an error, so its text later appears as missing.
  const rows = [...packaged, ...stored.filter((row) => row.storageStatus === 'uploaded' && row.listeningReview === 'approved')].filter(validWorkbookRecording);

  const recordingCandidates = (text: string, language: WorkbookLanguage, companion: CompanionId) => {
    // Without rows there is nothing to compare, so the digest is spared.
    const textSha256 = rows.length ? sha256Utf8(text) : '';
    return rows.filter((row) => row.companion === companion && row.language === language && row.textSha256 === textSha256);
  };

  return {
    recordingCandidates,
    // Two candidates aren't ready either, because loading refuses them as ambiguous.
    workbookRecordingReady: (text: string, language: WorkbookLanguage, companion: CompanionId) =>
      recordingCandidates(text, language, companion).length === 1,
    /** Whether all that an activity says is there, in one voice. */
    workbookActivityRecordingReady(activityId: string, language: WorkbookLanguage, companion: CompanionId) {
      try {
        const texts = new Set(stepsForActivity(activityId).flatMap((step) => workbookRecordingTexts(step, language)));
        const found = [...texts].map((text) => recordingCandidates(text, language, companion));
        // Three texts in `voice 1`, `voice 1` and `voice 2` make a set of two, so the activity
        // isn't ready. One without texts isn't either: `every` passes on an empty list, but the
        // set has size 0.
        return found.every(({ length }) => length === 1) && new Set(found.flat().map(({ voiceRevision }) => voiceRevision)).size === 1;
      } catch {
        // An activity whose steps can't be worked out is simply not ready; callers get no error.
        return false;
      }
    },
    async loadBundledWorkbookRecording(text: string, language: WorkbookLanguage, companion: CompanionId, signal: AbortSignal): Promise<WorkbookClip> {
      // A second candidate is enough to know that the choice is ambiguous, and no bytes are read
      // then.
      const [row, another] = recordingCandidates(text, language, companion);
      if (another) throw fail('ambiguous');
      if (!row) throw fail('missing');
      const bytes = await readBytes(row, signal);
      const { byteLength, audioSha256, textSha256, recordingEdition, voiceRevision, provider } = row;
      // The text needs no check here, as the row was found by its digest. The bytes do: they must
      // have the stated length and digest, wherever they came from.
      if (bytes.length !== byteLength || sha256Bytes(bytes) !== audioSha256) throw fail('identity_mismatch');
      return {
        bytes,
        text,
        language,
        companion,
        workbookEdition: WORKBOOK_EDITION,
        recordingEdition,
        voiceRevision,
        provider,
        audioSha256,
        textSha256,
        source: 'saved',
        generationPerformed: false,
      };
    },
  };
}

/**
 * The functions use no `this`, so they can be taken out of the catalogue and called on their own.
 */
export const { workbookRecordingReady, workbookActivityRecordingReady, loadBundledWorkbookRecording } = createRecordingCatalogue(
  bundledWorkbookRecordings,
  supabaseWorkbookRecordings,
);
