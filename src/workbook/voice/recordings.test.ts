/*
 * Checks which rows of the catalogue count, what loading a recording yields and when a whole
 * activity is ready. `rowFor` describes the same pretend clip whose bytes the reader returns, so a
 * row is valid and approved until a test changes a field. The reader is handed in, so nothing is
 * downloaded or read from the app.
 */
import { expect, test, vi } from 'vitest';
import { stepsForActivity, workbookRecordingTexts } from '../../content/workbook/steps';
import { validateWorkbookClip } from './clip';
import { pretendClip } from './pretendClip';
import { createRecordingCatalogue, validWorkbookRecording, type WorkbookRecordingRow } from './recordings';

vi.mock('../../platform/packagedFile', () => ({}));

const never = new AbortController().signal;

function rowFor(text: string, change: Partial<WorkbookRecordingRow> = {}): WorkbookRecordingRow {
  const { bytes, textSha256, audioSha256, workbookEdition: edition, recordingEdition, voiceRevision, provider } = pretendClip(text);
  return {
    storagePath: `workbook-rupo/en-${textSha256}.mp3`,
    companion: 'pelu',
    language: 'en',
    textSha256,
    audioSha256,
    byteLength: bytes.length,
    edition,
    recordingEdition,
    voiceRevision,
    provider,
    storageStatus: 'uploaded',
    listeningReview: 'approved',
    ...change,
  };
}

/**
 * The rows go in as stored ones, so they need upload and approval to count. The reader returns the
 * same bytes for whichever row asks.
 */
const catalogue = (rows: readonly WorkbookRecordingRow[], bytes = pretendClip('Yes.').bytes) => createRecordingCatalogue([], rows, async () => bytes);

// A row needs exactly one place. `asset: 7` alone is added to the storage path and gives two, so
// the packaged case has to take the path away.
test.each<[boolean, string, Partial<WorkbookRecordingRow>]>([
  [true, 'in storage', {}],
  [true, 'in the app', { storagePath: undefined, asset: 7 }],
  [false, 'in both places', { asset: 7 }],
  [false, 'nowhere', { storagePath: undefined }],
  [false, 'in another folder', { storagePath: `workbook/en-${'0'.repeat(64)}.mp3` }],
  [false, 'of earlier content', { edition: '0'.repeat(64) }],
  [false, 'of no voice', { voiceRevision: ' ' }],
  [false, 'too large', { byteLength: 2_000_001 }],
])('%s: a recording counts that lies %s', (valid, _where, change) => {
  expect(validWorkbookRecording(rowFor('Yes.', change))).toBe(valid);
});

// The last column is the expected error; undefined means that the clip loads and proves itself.
// `Yes.` makes 4 bytes after 2 leading ones, 6 in all, so a row that says 5 is well formed but
// doesn't match.
test.each<[string, readonly WorkbookRecordingRow[], string | undefined]>([
  ['one that people approved', [rowFor('Yes.')], undefined],
  ['one that nobody has listened to', [rowFor('Yes.', { listeningReview: 'pending' })], 'workbook_recording_missing'],
  ['one of another text', [rowFor('No.')], 'workbook_recording_missing'],
  ['two', [rowFor('Yes.'), rowFor('Yes.')], 'workbook_recording_ambiguous'],
  ['one of other bytes', [rowFor('Yes.', { audioSha256: '0'.repeat(64) })], 'workbook_recording_identity_mismatch'],
  ['one of another length', [rowFor('Yes.', { byteLength: 5 })], 'workbook_recording_identity_mismatch'],
])('of %s the app plays what is proven', async (_which, rows, error) => {
  const clip = catalogue(rows).loadBundledWorkbookRecording('Yes.', 'en', 'pelu', never);
  if (error) await expect(clip).rejects.toThrow(error);
  else validateWorkbookClip(await clip, { text: 'Yes.', language: 'en', companion: 'pelu' });
});

test('an activity is ready when one voice says all of it', () => {
  // Steps may share a text, and a second row for it would make that text ambiguous.
  const texts = [...new Set(stepsForActivity('NUR01').flatMap((step) => workbookRecordingTexts(step, 'en')))];
  const rows = texts.map((text) => rowFor(text));
  const ready = (of: typeof rows, id = 'NUR01') => catalogue(of).workbookActivityRecordingReady(id, 'en', 'pelu');
  expect(ready(rows)).toBe(true);
  // First one text lacks its recording; then each text has one, but the first in a second voice.
  expect(ready(rows.slice(1))).toBe(false);
  expect(ready([...rows.slice(1), rowFor(texts[0]!, { voiceRevision: 'voice 2' })])).toBe(false);
  expect(ready(rows, 'NUR99')).toBe(false);
});
