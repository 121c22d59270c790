/** Stories kept on the device, with their pictures and voices. A published recording is proven anew whenever its copy is read. */
import * as v from 'valibot';
import { createGenerations } from '../lib/generations';
import { sha256Utf8 } from '../lib/sha256';
import { deleteKeptFolder, keptFileAddress, openKeptFile, type KeptPath } from '../platform/keptFiles';
import type { DownloadRow } from '../platform/storyDatabase';
import { downloadAudioIdentity, verifyDownloadedAudio, type AudioIdentity } from './audioIdentity';
import { assertDownloadUrl, downloadMediaFile } from './mediaDownload';
import { assertScope } from './scope';
import { normalizeStory, storedDownload, type DownloadedStory, type StoredDownload, type StoryToKeep } from './storyCopy';
import { holdOwner, ownerFolder, storyDatabase, writeStories } from './storyStore';

/**
 * One space between paragraphs, unlike the blank line in the copy's `text`: `['One.', 'Two.']` is
 * hashed as `One. Two.`.
 */
const textDigest = (paragraphs: readonly string[]) => sha256Utf8(paragraphs.join(' '));

/**
 * Only the path counts, so `/a.M4A?b` gives `.m4a` and `/a?b=.ogg` falls back to `.mp3`. Throws
 * for an address that can't be parsed.
 */
export function audioExtension(address: string) {
  return /\.(mp3|m4a|aac|wav|ogg|mp4)$/.exec(new URL(address).pathname.toLowerCase())?.[0] ?? '.mp3';
}

/** All files of a story lie together: whatever a save left behind that was broken off goes with the others. */
const storyFolder = (storyId: string) => sha256Utf8(storyId).slice(0, 32);

/** The folder of a row, whose name may hold another's. */
const folderPath = (owner: string, folder: string) => [ownerFolder(owner), ...folder.split('/')];

/**
 * Callers use no result: a recording that fails its proof must end in an error. A file that can't
 * be opened is put forward as 0 bytes long.
 */
async function verifyFile(path: KeptPath, identity: AudioIdentity, check: () => void) {
  const file = await openKeptFile(path);
  try {
    return await verifyDownloadedAudio(file?.size ?? 0, (length) => file!.read(length), identity, check);
  } finally {
    // Also reached when `check` breaks off the proof, so the handle doesn't stay open.
    file?.close();
  }
}

/** Null for a copy that is no longer whole, and for whoever has given up waiting. */
async function readDownloadRow(owner: string, { payload, folder }: DownloadRow, signal?: AbortSignal): Promise<DownloadedStory | null> {
  // Held before the first wait, so that clearing the owner at any later moment of the read is
  // noticed.
  const same = holdOwner(owner);
  try {
    const { audioFile, coverFile, ...story } = v.parse(storedDownload, JSON.parse(payload));
    // The row keeps bare file names; their addresses are worked out at each read.
    const pathOf = (name: string) => [...folderPath(owner, folder), name];
    const audioUri = audioFile && (await keptFileAddress(pathOf(audioFile)));
    const coverUri = coverFile && (await keptFileAddress(pathOf(coverFile)));
    if ((audioFile && !audioUri) || (coverFile && !coverUri)) return null;
    if (story.audioIdentity) {
      // Comparing the text is cheap and comes before the whole recording is read.
      if (!audioFile || textDigest(story.paragraphs) !== story.audioIdentity.textSha256) return null;
      await verifyFile(pathOf(audioFile), story.audioIdentity, () => {
        if (signal?.aborted || !same()) throw new Error('Nobody waits for this copy any more.');
      });
    }
    return { ...story, ...(audioUri && { audioUri }), ...(coverUri && { coverUri }) };
  } catch {
    // Damaged JSON, a failed proof and a reader who left all end here alike, and the row stays as
    // it was. Whoever needs to tell them apart must look at the signal or the owner again.
    return null;
  }
}

/** Proving many recordings takes long: the signal ends it, and a list that is not whole is never handed out. */
export async function listDownloads(owner: string, signal?: AbortSignal) {
  assertScope(owner, 'account');
  const stories: DownloadedStory[] = [];
  for (const row of await (await storyDatabase()).downloads(owner)) {
    const story = await readDownloadRow(owner, row, signal);
    // After an abort the null above may stand for a copy that is whole. Without this throw it
    // would just be missing from the list.
    if (signal?.aborted) throw new Error('This listing was ended.');
    if (story) stories.push(story);
  }
  return stories;
}

export async function getDownloadedStory(owner: string, storyId: string) {
  assertScope(owner, 'account');
  assertScope(storyId, 'story identifier');
  const row = await (await storyDatabase()).download(owner, storyId);
  // Null both when no row exists and when its copy can't be proven.
  return row && readDownloadRow(owner, row);
}

/** Each download and each removal of a story ends the downloads of it that began before. */
const turns = createGenerations();
/**
 * JSON keeps the two names apart: joined by a slash, `a/b` with `c` and `a` with `b/c` would share
 * one turn.
 */
const turnOf = (owner: string, storyId: string) => JSON.stringify([owner, storyId]);

interface Download {
  owner: string;
  folder: string;
  signal?: AbortSignal;
  /** Throws once the copy is no longer wanted. */
  check: () => void;
  onProgress: (part: number) => void;
}

/**
 * Fills in `copy` as the files arrive, so its row may be written only after this returns. On an
 * error the caller removes the folder.
 */
async function fetchMedia(story: StoryToKeep, copy: StoredDownload, { owner, folder, signal, check, onProgress }: Download) {
  const pathOf = (name: string) => [...folderPath(owner, folder), name];
  // `onProgress` is the caller's code and may itself cancel, hence a check on both sides.
  const report = (part: number) => {
    check();
    onProgress(part);
    check();
  };
  report(0);
  if (story.cover) {
    await downloadMediaFile(story.cover, pathOf('cover'), 'picture', { signal, check });
    copy.coverFile = 'cover';
  }
  report(0.3);
  if (story.audioUrl) {
    // Comes before `audioExtension`, which would fail on `voice.mp3` with the URL parser's own
    // error.
    assertDownloadUrl(story.audioUrl);
    copy.audioFile = `narration${audioExtension(story.audioUrl)}`;
    const { audioIdentity } = copy;
    await downloadMediaFile(story.audioUrl, pathOf(copy.audioFile), 'audio', { signal, check, requiredLength: audioIdentity?.byteLength });
    // Proves the bytes as they were written to the device, before any row names them.
    if (audioIdentity) await verifyFile(pathOf(copy.audioFile), audioIdentity, check);
    copy.mediaAvailable = true;
  }
  report(0.9);
  copy.downloadKind = 'complete';
}

/** An earlier copy stays until the new one is whole. */
export async function downloadStory(
  owner: string,
  story: StoryToKeep,
  onProgress: (part: number) => void = () => {},
  { signal }: { signal?: AbortSignal } = {},
): Promise<DownloadedStory> {
  assertScope(owner, 'account');
  const cancelled = () => new Error('This download was cancelled.');
  if (signal?.aborted) throw cancelled();
  // The refusals from here to the text comparison come before `turns.end`, so a request that can't
  // succeed doesn't stop a running download of the same story.
  const audioIdentity = story.audioIdentity && downloadAudioIdentity(story.audioIdentity);
  if (audioIdentity && !story.audioUrl) throw new Error('This recording has no media address.');
  const { narration, ...text } = normalizeStory(story);
  if (audioIdentity && textDigest(text.paragraphs) !== audioIdentity.textSha256) throw new Error('The recording text does not match this story.');
  // A narration is kept only without an identity.
  const copy: StoredDownload = { ...text, ...(audioIdentity ? { audioIdentity } : narration && { narration }) };

  const turn = turnOf(owner, copy.id);
  // Ending comes before holding; the other way round this download would cancel itself.
  turns.end(turn);
  const wanted = [holdOwner(owner), turns.hold(turn)];
  const check = () => {
    if (signal?.aborted || !wanted.every((same) => same())) throw cancelled();
  };

  // A new name for each save, inside the story's own folder: the files lie beside those of the
  // earlier copy.
  const folder = `${storyFolder(copy.id)}/${Date.now().toString(36)}-${Math.random().toString(36).slice(2, 12)}`;
  // A function, because `copy` gains its file names only during the fetch.
  const row = () => ({ payload: JSON.stringify(copy), folder });
  let earlier: DownloadRow | null = null;
  try {
    await fetchMedia(story, copy, { owner, folder, signal, check, onProgress });
    // Files first, then the row. Reading the earlier row and replacing it share one turn in the
    // queue, so no other queued write comes between.
    await writeStories(owner, async (database) => {
      check();
      earlier = await database.download(owner, copy.id);
      check();
      await database.saveDownload(owner, copy.id, row());
    });
  } catch (error) {
    // Removes only this save's folder. A failed deletion is swallowed so that the first error
    // reaches the caller.
    await deleteKeptFolder(folderPath(owner, folder)).catch(() => undefined);
    throw error;
  }
  // `writeStories` skips its work silently when the owner was cleared before its turn; here that
  // becomes a cancellation.
  check();
  // The cast is needed because TypeScript doesn't see the assignment inside the callback and takes
  // `earlier` for null.
  const left = (earlier as DownloadRow | null)?.folder;
  if (left && left !== folder) await deleteKeptFolder(folderPath(owner, left)).catch(() => undefined);
  onProgress(1);
  const kept = await readDownloadRow(owner, row());
  // Before the null test: an owner cleared during the read also gives null, and that is a
  // cancellation, not a failed proof.
  check();
  if (!kept) throw new Error('The saved recording could not be verified.');
  return kept;
}

export async function removeDownload(owner: string, storyId: string) {
  assertScope(owner, 'account');
  assertScope(storyId, 'story identifier');
  // Outside the queue, so a running download fails its next check at once and can't save the story
  // again after its removal.
  turns.end(turnOf(owner, storyId));
  await writeStories(owner, async (database) => {
    const row = await database.download(owner, storyId);
    // The row goes before the files: a break between the two leaves files without a row, which a
    // later removal still finds through the story's folder.
    await database.removeDownload(owner, storyId);
    if (row) await deleteKeptFolder(folderPath(owner, row.folder));
    await deleteKeptFolder([ownerFolder(owner), storyFolder(storyId)]);
  });
}
