/*
 * Answers for the story tables from one map, whose keys join owner, table and, except for drafts,
 * the story with slashes. The returned methods only choose the key parts and leave the work to
 * shared helpers. The map belongs to the module, so rows stay when the database is opened again.
 */
import type { DownloadRow, StoryDatabase } from '../storyDatabase';

/** The rows of a device in memory, by owner, table and story. */
export const storyRows = new Map<string, unknown>();

export async function openStoryDatabase(): Promise<StoryDatabase> {
  const nameOf = (...key: string[]) => key.join('/');
  const get = async <Row>(...key: string[]) => (storyRows.get(nameOf(...key)) as Row | undefined) ?? null;
  const put = async (row: unknown, ...key: string[]) => void storyRows.set(nameOf(...key), row);
  const remove = async (...key: string[]) => void storyRows.delete(nameOf(...key));
  // The empty last part ends the prefix in a slash: 'a/downloads/' leaves out owner 'ab'. Sorting
  // makes the order independent of when rows were saved.
  const below = (...key: string[]) => [...storyRows.keys()].filter((name) => name.startsWith(nameOf(...key, ''))).sort();
  return {
    checkpoint: (owner, content) => get<string>(owner, 'checkpoints', content),
    saveCheckpoint: (owner, content, payload) => put(payload, owner, 'checkpoints', content),
    draft: (owner) => get<string>(owner, 'story_drafts'),
    saveDraft: (owner, payload) => (payload === null ? remove(owner, 'story_drafts') : put(payload, owner, 'story_drafts')),
    downloads: async (owner) => below(owner, 'downloads').map((name) => storyRows.get(name) as DownloadRow),
    download: (owner, content) => get<DownloadRow>(owner, 'downloads', content),
    saveDownload: (owner, content, row) => put(row, owner, 'downloads', content),
    removeDownload: (owner, content) => remove(owner, 'downloads', content),
    clear: async (owner) => below(owner).forEach((name) => storyRows.delete(name)),
  };
}
