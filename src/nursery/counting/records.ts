/** The counting of each child, kept on this device only. */
import { loadDiscoveryDraft, saveDiscoveryDraft } from '../../storage/discoveryDrafts';
import { mergeSavedAttempt, parseAttempt, type CountingAttempt } from './attempt';
import type { CountingScene } from './scenes';

type CountingWeek = Readonly<Record<CountingScene, CountingAttempt>>;

/**
 * The scene is part of the key, so a child's three activities are stored apart. Another prefix
 * would no longer find what is already saved.
 */
const activityOf = (scene: CountingScene) => `nursery-counting-three-v1-${scene}`;

/**
 * What storage returns goes through parseAttempt before anyone uses it as an attempt.
 */
export const readCounting = async (owner: string, child: string, scene: CountingScene) =>
  parseAttempt(await loadDiscoveryDraft(owner, child, activityOf(scene)));

/** Fails rather than writing over a record that it can't read. */
export const saveCounting = (owner: string, child: string, scene: CountingScene, attempt: CountingAttempt) =>
  saveDiscoveryDraft(owner, child, activityOf(scene), attempt, (stored) => mergeSavedAttempt(stored, attempt));

export async function readCountingWeek(owner: string, child: string): Promise<CountingWeek> {
  const read = (scene: CountingScene) => readCounting(owner, child, scene);
  // The three reads run side by side, and if one fails the whole week fails: no partial week is
  // returned.
  const [parcels, cups, drums] = await Promise.all([read('parcels'), read('cups'), read('drums')]);
  return { parcels, cups, drums };
}
