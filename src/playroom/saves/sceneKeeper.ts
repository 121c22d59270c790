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

type SceneWorld = 'journey' | 'jungle' | 'mechanical';

/** A page changes its own world alone, so the others stay as they were kept. The workshop keeps nothing there but its silence, which all share. */
function withWorld(before: PlayroomSnapshot | null, scene: PlayroomSnapshot, world: SceneWorld): PlayroomSnapshot {
  if (!before) return scene;
  return world === 'mechanical' ? { ...before, muted: scene.muted } : { ...scene, wonder: { ...before.wonder, [world]: scene.wonder[world] } };
}

/** Writes nothing while what was kept before can't be read. */
export const savePlayroom = (owner: string, child: string, scene: PlayroomSnapshot, world: SceneWorld) =>
  savePlay(owner, child, undefined, (text) => JSON.stringify(withWorld(parseSnapshot(parsed(text)), scene, world)));

/** One visit. */
export async function openSceneKeeper(owner: string, child: string, world: SceneWorld, played: PlayroomSnapshot | null = null) {
  const [kept] = await Promise.allSettled([loadPlayroom(owner, child)]);
  let latest = kept.status === 'fulfilled' ? kept.value : played;
  return {
    readFailed: kept.status === 'rejected',
    /** What a page of this visit begins with. */
    latest: () => latest,
    save(scene: PlayroomSnapshot) {
      latest = withWorld(latest, scene, world);
      return savePlayroom(owner, child, scene, world);
    },
  };
}
