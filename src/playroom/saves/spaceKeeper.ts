import { loadPlay, savePlay } from '../../storage/playroom';
import { joinWorldMemories, parseWorldMemory, type SpaceWorldMemory } from './spaceMemory';

const record = 'world:space';

/** Nothing that can be used counts as nothing kept. */
function readMemory(text: string | null): SpaceWorldMemory {
  try {
    return parseWorldMemory(JSON.parse(text ?? '{}')) ?? {};
  } catch {
    return {};
  }
}

export const loadExplorerMemory = async (owner: string, child: string) => readMemory(await loadPlay(owner, child, record));

/**
 * Adds what a visit has found to what was found before: a page that began without the past, because it could not be read, takes
 * nothing of it away. While it still can't be read, nothing is written. Answers what is known now.
 */
export async function saveExplorerMemory(owner: string, child: string, memory: unknown) {
  const clean = parseWorldMemory(memory);
  let known = clean ?? {};
  if (clean) await savePlay(owner, child, record, (before) => JSON.stringify((known = joinWorldMemories(readMemory(before), clean))));
  return known;
}

/** One visit: what its page begins with, also when it begins anew. `found` is what a page before it could perhaps not keep. */
export async function openSpaceKeeper(owner: string, child: string, found: SpaceWorldMemory = {}) {
  let latest = found;
  let readFailed = false;
  try {
    latest = joinWorldMemories(await loadExplorerMemory(owner, child), found);
  } catch {
    readFailed = true;
  }
  return {
    readFailed,
    latest: () => latest,
    async save(memory: SpaceWorldMemory) {
      latest = memory;
      const known = await saveExplorerMemory(owner, child, memory);
      if (latest === memory) latest = known;
    },
  };
}
