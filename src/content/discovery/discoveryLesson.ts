import { discoveryLessons } from './discoveryLessons';
import { illustrateDiscovery } from './illustrate';
import type { DiscoveryLesson } from './lesson';
import { addMathsScenes } from './mathsScenes';
import { reviewDiscovery } from './review';

const met = new Map<string, DiscoveryLesson>();

/** A lesson as children meet it. It is put together when it is first asked for, so that a phone reads one lesson and not all. */
export function discoveryLesson(id: string): DiscoveryLesson | undefined {
  const written = discoveryLessons.get(id);
  if (written && !met.has(id)) met.set(id, addMathsScenes(reviewDiscovery(illustrateDiscovery(written()))));
  return met.get(id);
}
