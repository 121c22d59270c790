/*
 * Makes clips for tests whose digests are computed from their own text and bytes.
 */
import { WORKBOOK_EDITION, WORKBOOK_RECORDING_EDITION } from '../../content/workbook/steps';
import { sha256Bytes, sha256Utf8 } from '../../lib/sha256';
import type { WorkbookClip } from './clip';

/** For tests: a recording that proves what it says. */
export function pretendClip(text: string, change: Partial<WorkbookClip> = {}): WorkbookClip {
  // Bytes given in `change` are taken before the digest, so `audioSha256` fits them. A `text`
  // given there leaves `textSha256` as it was, which makes a clip that contradicts itself.
  const bytes = change.bytes ?? Uint8Array.from([0xff, 0xfb, ...new TextEncoder().encode(text)]);
  return {
    bytes,
    text,
    language: 'en',
    companion: 'pelu',
    workbookEdition: WORKBOOK_EDITION,
    recordingEdition: WORKBOOK_RECORDING_EDITION,
    voiceRevision: 'voice 1',
    provider: 'elevenlabs',
    audioSha256: sha256Bytes(bytes),
    textSha256: sha256Utf8(text),
    source: 'saved',
    generationPerformed: false,
    ...change,
  };
}
