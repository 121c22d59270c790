/** The lessons that each child has finished. They are the only copy, so they outlive a sign-out. */
import type { FamilyScope } from '../../account/family';
import { readCounting } from '../../nursery/counting/records';
import { openKeyValueStore } from '../../platform/keyValueStore';

const store = openKeyValueStore('tembari-maths.db');

export const childPrefix = ({ owner, child }: FamilyScope) => `${JSON.stringify([owner, child])}:`;

/** The game that is counted on a boat, and keeps its own record. */
const countToThree = 7;

export async function readCompletions(family: FamilyScope) {
  const prefix = childPrefix(family);
  // A boat that can't be read costs one tick, not all fifty games.
  const boat = readCounting(family.owner, family.child, 'parcels').catch(() => null);
  const [keys, parcels] = await Promise.all([store.keys(), boat]);
  const lessons = keys.filter((key) => key.startsWith(prefix)).map((key) => Number(key.slice(prefix.length)));
  return parcels?.credited ? [...lessons, countToThree] : lessons;
}

export const keepCompletion = (family: FamilyScope, lesson: number) => store.set(childPrefix(family) + lesson, '1');
