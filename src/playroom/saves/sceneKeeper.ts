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

export async function savePlayroom(owner: string, child: string, scene: unknown) {
  const clean = parseSnapshot(scene);
  if (clean) await savePlay(owner, child, undefined, JSON.stringify(clean));
}

const roomOf = (key: string) => `chunk:${key}`;

export const loadPlayroomChunk = async (owner: string, child: string, key: unknown) =>
  validChunkKey(key) ? parseJourneyChunk(key, parsed(await loadPlay(owner, child, roomOf(key)))) : null;

export async function savePlayroomChunk(owner: string, child: string, key: unknown, record: unknown) {
  const clean = parseJourneyChunk(key, record);
  if (clean) await savePlay(owner, child, roomOf(clean.key), JSON.stringify(clean));
}

/**
 * Keeps one visit. A page changes its own world alone, so the other stays as it was kept. When that could not be read, it is read
 * once more before anything is written; if it still can't be read, this visit is not written at all.
 */
export async function openSceneKeeper(owner: string, child: string, world: 'journey' | 'jungle') {
  const before = await loadPlayroom(owner, child).then(
    (scene) => ({ scene }),
    () => undefined,
  );
  let latest = before?.scene ?? null;
  let isKnown = !!before;

  return {
    readFailed: !before,
    /** What a page of this visit begins with. */
    latest: () => latest,
    async save(scene: PlayroomSnapshot) {
      const kept = isKnown ? latest : await loadPlayroom(owner, child);
      isKnown = true;
      latest = kept ? { ...scene, wonder: { ...kept.wonder, [world]: scene.wonder[world] } } : scene;
      await savePlayroom(owner, child, latest);
    },
  };
}
