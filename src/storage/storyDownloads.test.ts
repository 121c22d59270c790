/*
 * Saves, lists and removes stories through the real storage functions, while `keptFiles` and
 * `storyRows` stand for the device's files and rows and a stubbed `fetch` answers for the media
 * service. Both maps and the stub are reset before each test, so a test counts only what it kept
 * itself. Refused and cancelled downloads are judged by what is left in the maps as well as by
 * their error. The bounds of a body and the choice of a file ending are tested directly, without a
 * story around them.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { sha256Bytes, sha256Utf8 } from '../lib/sha256';
import { keptFiles } from '../platform/__mocks__/keptFiles';
import { storyRows } from '../platform/__mocks__/storyDatabase';
import { copyBoundedBody } from './mediaDownload';
import { audioExtension, downloadStory, getDownloadedStory, listDownloads, removeDownload } from './storyDownloads';
import { clearOwnerData } from './storyStore';

/**
 * 2 + 90,000 = 90,002 bytes, the keys wrapping at 256. Later cases lean on this length: a required
 * 90,000 is too few for it and a declared 90,003 too many.
 */
const mp3 = Uint8Array.from([0xff, 0xfb, ...Array(90_000).keys()]);
const png = Uint8Array.from([0x89, 0x50, 0x4e, 0x47, ...Array(20).keys()]);
const address = 'https://media.tembari.example/voice.mp3';
/**
 * The text digest is taken over the paragraphs with one space between them, as the download
 * computes it; another separator would make `proven` fail.
 */
const recording = {
  recordingId: '0123abcd-0000-0000-0000-00000000000a',
  sha256: sha256Bytes(mp3),
  byteLength: mp3.length,
  textSha256: sha256Utf8('One. Two.'),
};
const story = { id: 'bridge', title: 'The bridge', language: 'en-IN', paragraphs: ['One.', 'Two.'], audioUrl: address };
const proven = { ...story, audioIdentity: recording };

/**
 * The headers of a case come last, so they can replace the true length with a false one.
 */
const reply = (bytes: Uint8Array, headers: object = {}, status = 200) =>
  new Response(bytes as BodyInit, { status, headers: { 'Content-Length': `${bytes.length}`, ...headers } });
const send = vi.fn<typeof fetch>();

beforeEach(() => {
  keptFiles.clear();
  storyRows.clear();
  // A new response for each call, since a body can be read only once.
  send.mockReset().mockImplementation(async () => reply(mp3));
  vi.stubGlobal('fetch', send);
});

test('a copy opens with its voice and picture, and a new one takes its place', async () => {
  send.mockImplementation(async (asked) => reply(String(asked).endsWith('.png') ? png : mp3));
  const parts: number[] = [];
  const first = await downloadStory('asha', { ...story, cover: 'https://media.tembari.example/cover.png' }, (part) => parts.push(part));
  expect(first).toMatchObject({ paragraphs: story.paragraphs, mediaAvailable: true, downloadKind: 'complete', audioUri: expect.stringMatching(/narration\.mp3$/) });
  // 0 comes before the picture, 0.3 before the voice, 0.9 after it, and 1 once the row is saved
  // and the earlier folder is gone.
  expect(parts).toEqual([0, 0.3, 0.9, 1]);
  expect([...keptFiles.values()].map(sha256Bytes)).toEqual([png, mp3].map(sha256Bytes));

  // This save has neither picture nor voice, so an empty map shows that the first copy's two files
  // were deleted.
  await downloadStory('asha', { ...story, audioUrl: undefined });
  expect(keptFiles.size).toBe(0);
  expect(await getDownloadedStory('asha', 'bridge')).toMatchObject({ mediaAvailable: false });
  expect(await getDownloadedStory('kabir', 'bridge')).toBeNull();
});

test('a published recording is proven whenever its copy is read; what cannot be read hides nothing else', async () => {
  await downloadStory('asha', { ...story, id: 'another' });
  await downloadStory('asha', proven);
  // Cut-off JSON: reading it fails inside its own row and becomes null, which the listing leaves
  // out.
  storyRows.set('asha/downloads/damaged', { payload: '{', folder: 'x' });
  expect((await listDownloads('asha')).map(({ id }) => id)).toEqual(['another', 'bridge']);

  // One flipped bit keeps the length, so only the digest can tell. `another` has no identity to be
  // held against and stays listed.
  for (const bytes of keptFiles.values()) bytes[80_000]! ^= 1;
  expect((await listDownloads('asha')).map(({ id }) => id)).toEqual(['another']);
  // Reading deletes nothing: the damaged row and the one that no longer matches are still there.
  expect(storyRows.size).toBe(3);
});

test('a listing that nobody waits for looks at no further recording, and the next one finds them all', async () => {
  for (const id of ['another', 'bridge']) await downloadStory('asha', { ...proven, id });
  const shelf = new AbortController();
  // Bound before the spy takes its place, so that the first look can still return the real file.
  const look = keptFiles.get.bind(keptFiles);
  const looks = vi.spyOn(keptFiles, 'get').mockImplementationOnce((file) => {
    shelf.abort();
    return look(file);
  });
  await expect(listDownloads('asha', shelf.signal)).rejects.toThrow('This listing was ended.');
  // The calls name one file only: the second recording was not touched after the abort.
  expect(new Set(looks.mock.calls.flat()).size).toBe(1);
  expect(await listDownloads('asha')).toHaveLength(2);
});

test.each<[string, object, string]>([
  ['for other words', { audioIdentity: { ...recording, textSha256: sha256Utf8('One.') } }, 'The recording text does not match this story.'],
  ['without an address', { audioUrl: undefined }, 'This recording has no media address.'],
  ['of another length', { audioIdentity: { ...recording, byteLength: 90_000 } }, 'The media exceeds its download limit.'],
  ['with other bytes', { audioIdentity: { ...recording, sha256: sha256Utf8('') } }, 'The recording digest does not match. Please try again.'],
  ['at an open address', { audioUrl: 'http://media.tembari.example/a.mp3' }, 'Downloads require a secure media address.'],
  ['at no address', { audioUrl: 'voice.mp3' }, 'This media address is invalid.'],
])('a recording %s is not kept, and the earlier copy stays', async (_name, change, message) => {
  // The earlier copy that each refused one must leave alone.
  await downloadStory('asha', proven);
  const kept = [...keptFiles.keys()];
  await expect(downloadStory('asha', { ...proven, ...change })).rejects.toThrow(message);
  // The same names in the same order: no new file was left behind and no old one removed.
  expect([...keptFiles.keys()]).toEqual(kept);
  expect(await getDownloadedStory('asha', 'bridge')).toMatchObject({ audioIdentity: recording });
});

test.each<[string, () => Response, string]>([
  ['a part', () => reply(mp3, {}, 206), 'The media download failed.'],
  ['a compressed body', () => reply(mp3, { 'Content-Encoding': 'gzip' }), 'Compressed media transport is unsupported.'],
  ['a body of unknown length', () => new Response(mp3), 'This server does not support bounded downloads yet.'],
  ['too large a body', () => reply(mp3, { 'Content-Length': '20000001' }), 'The media exceeds its download limit.'],
  ['a body that breaks off', () => reply(mp3, { 'Content-Length': '90003' }), 'The media download was incomplete.'],
  ['a page', () => reply(new TextEncoder().encode('<html>Sign in</html>')), 'The downloaded media could not be verified.'],
])('a service that sends %s leaves nothing behind', async (_name, answer, message) => {
  // `story` has no identity here, so these answers are refused without a digest to compare.
  send.mockImplementation(async () => answer());
  await expect(downloadStory('asha', story)).rejects.toThrow(message);
  expect([keptFiles.size, storyRows.size]).toEqual([0, 0]);
});

test.each<[string, (abort: AbortController) => unknown]>([
  ['the reader leaves', (abort) => abort.abort()],
  ['the parent signs out', () => clearOwnerData('asha')],
  ['the copy is removed', () => removeDownload('asha', 'bridge')],
  ['it is saved once more', () => downloadStory('asha', { ...story, audioUrl: undefined })],
])('a download ends when %s', async (_name, leave) => {
  const abort = new AbortController();
  // Leaving happens while the request is open. Waiting for it here doesn't block, because media is
  // fetched outside the write queue that clearing and removing need. The second save has no
  // address and so doesn't call this stub again.
  send.mockImplementation(async () => {
    await leave(abort);
    return reply(mp3);
  });
  await expect(downloadStory('asha', story, undefined, { signal: abort.signal })).rejects.toThrow('This download was cancelled');
  // In the last case the newer copy does have a row, but it is text alone, so no file may remain.
  expect(keptFiles.size).toBe(0);
});

test('what a save left behind when the app was ended goes with the copy', async () => {
  await downloadStory('asha', { ...story, id: 'another' });
  await downloadStory('asha', story);
  // A row lost while its files stay. The next save finds no earlier row and can't know the old
  // folder, hence three files: one of `another` and two of `bridge`.
  storyRows.delete('asha/downloads/bridge');
  await downloadStory('asha', story);
  expect(keptFiles.size).toBe(3);
  await removeDownload('asha', 'bridge');
  // Removal takes the whole folder of the story, including the file that no row names; `another`
  // keeps its file and row.
  expect([keptFiles.size, storyRows.size]).toEqual([1, 1]);
});

test('a body is never written past its bounds', async () => {
  // Runs the copy over given pieces with a limit of 30. A failure comes back as its message and
  // the number of bytes written by then.
  const copy = (chunks: (Uint8Array | string)[], requiredLength?: number, declaredLength: string | null = null) => {
    const left = [...chunks];
    let written = 0;
    // `done` is worked out before the piece is taken, so the last piece still arrives with false
    // and the end follows in a read of its own.
    const body = { read: async () => ({ done: !left.length, value: left.shift() }) };
    return copyBoundedBody(body, (bytes) => (written += bytes.length), { limit: 30, requiredLength, declaredLength }, () => {}).catch(
      (error: Error) => `${error.message} ${written}`,
    );
  };
  const bytes = new Uint8Array(20);
  expect(await copy([bytes], 20, '0020')).toBe(20);
  // 20 + 20 = 40 is over 30, and the second piece is refused before it is written: 20 remains.
  expect(await copy([bytes, bytes])).toBe('The media exceeds its download limit. 20');
  expect(await copy([bytes, bytes], 20)).toBe('The media exceeds its download limit. 20');
  // A declared length that contradicts the required one ends the copy before its first byte.
  expect(await copy([bytes], 20, '21')).toBe('The media exceeds its download limit. 0');
  expect(await copy([bytes], 20, '12345678901')).toBe('Invalid media length. 0');
  // Phones may begin a body with an empty piece.
  expect(await copy([new Uint8Array(), bytes], 20)).toBe(20);
  expect(await copy([bytes, 'text'])).toBe('Invalid media chunk. 20');
  // 11 bytes are too few even when no length was required or declared.
  expect(await copy([new Uint8Array(11)])).toBe('The media download was incomplete. 11');
});

test('a recording keeps the ending that players know it by', () => {
  // Capitals are lowered, a query is not looked at, and an unlisted ending becomes `.mp3`.
  const endings = ['/a.M4A?b', '/a?b=.ogg', '/a.exe'].map((path) => audioExtension(`https://media.tembari.example${path}`));
  expect(endings).toEqual(['.m4a', '.mp3', '.mp3']);
});
