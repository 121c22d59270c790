/** What a child keeps of the garden of rooms and the jungle: one scene with both, and each room that was changed. */
import { loadPlay, savePlay } from '../../storage/playroom';
import { parseJourneyChunk, validChunkKey } from './journeyState';
import { parseSnapshot, type PlayroomSnapshot } from './snapshot';

const parsed = (text: string | null): unknown => {
  try {
    return JSON.parse(text ?? 'null');
  } catch {
    return null;
  }
};

export const loadPlayroom = async (owner: string, child: string) => parseSnapshot(parsed(await loadPlay(owner, child)));

const roomOf = (key: string) => `chunk:${key}`;

export const loadPlayroomChunk = async (owner: string, child: string, key: unknown) =>
  validChunkKey(key) ? parseJourneyChunk(key, parsed(await loadPlay(owner, child, roomOf(key)))) : null;

export async function savePlayroomChunk(owner: string, child: string, key: unknown, record: unknown) {
  const clean = parseJourneyChunk(key, record);
  if (clean) await savePlay(owner, child, roomOf(clean.key), JSON.stringify(clean));
}

/** Keeps one visit. A page changes its own world alone, so the other stays as it was kept. */
export async function openSceneKeeper(owner: string, child: string, world: 'journey' | 'jungle', played: PlayroomSnapshot | null = null) {
  const [kept] = await Promise.allSettled([loadPlayroom(owner, child)]);
  let latest = kept.status === 'fulfilled' ? kept.value : played;
  return {
    readFailed: kept.status === 'rejected',
    /** What a page of this visit begins with. */
    latest: () => latest,
    /** Writes nothing while what was kept before can't be read. */
    save(scene: PlayroomSnapshot) {
      const over = (before: PlayroomSnapshot | null) => (before ? { ...scene, wonder: { ...before.wonder, [world]: scene.wonder[world] } } : scene);
      latest = over(latest);
      return savePlay(owner, child, undefined, (text) => JSON.stringify(over(parseSnapshot(parsed(text)))));
    },
  };
}
