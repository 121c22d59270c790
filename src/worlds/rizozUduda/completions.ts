/** The lessons that each child has finished. They are the only copy, so they outlive a sign-out. */
import type { FamilyScope } from '../../account/family';
import { openKeyValueStore } from '../../platform/keyValueStore';

const store = openKeyValueStore('tembari-maths.db');

export const childPrefix = ({ owner, child }: FamilyScope) => `${JSON.stringify([owner, child])}:`;

export async function readCompletions(family: FamilyScope) {
  const prefix = childPrefix(family);
  const keys = await store.keys();
  return keys.filter((key) => key.startsWith(prefix)).map((key) => Number(key.slice(prefix.length)));
}

export const keepCompletion = (family: FamilyScope, lesson: number) => store.set(childPrefix(family) + lesson, '1');
