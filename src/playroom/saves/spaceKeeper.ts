import { loadPlay, savePlay } from '../../storage/playroom';
import { joinWorldMemories, parseWorldMemory, type SpaceWorldMemory } from './spaceMemory';

const record = 'world:space';

/** Nothing that can be used counts as nothing kept. */
export async function loadExplorerMemory(owner: string, child: string): Promise<SpaceWorldMemory> {
  const text = await loadPlay(owner, child, record);
  try {
    return parseWorldMemory(JSON.parse(text ?? '{}')) ?? {};
  } catch {
    return {};
  }
}

export async function saveExplorerMemory(owner: string, child: string, memory: unknown) {
  const clean = parseWorldMemory(memory);
  if (clean) await savePlay(owner, child, record, JSON.stringify(clean));
}

/**
 * Keeps one visit. When what the child had found before could not be read, the page began without it: it is read once more
 * before anything is written, and stays part of every save. If it still can't be read, this visit is not written at all.
 */
export async function openSpaceKeeper(owner: string, child: string) {
  let latest: SpaceWorldMemory = {};
  let readFailed = false;
  try {
    latest = await loadExplorerMemory(owner, child);
  } catch {
    readFailed = true;
  }
  let before = readFailed ? undefined : Promise.resolve<SpaceWorldMemory>({});

  return {
    readFailed,
    /** What a page of this visit begins with. */
    latest: () => latest,
    async save(memory: SpaceWorldMemory) {
      latest = memory;
      before ??= loadExplorerMemory(owner, child);
      const joined = joinWorldMemories(await before, memory);
      // A later one has been saved meanwhile, or will be.
      if (latest !== memory) return;
      latest = joined;
      await saveExplorerMemory(owner, child, joined);
    },
  };
}

export type SpaceKeeper = Awaited<ReturnType<typeof openSpaceKeeper>>;
