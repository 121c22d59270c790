/** The discovery lessons as children meet them. */
import { discoveryLessons } from './discoveryLessons';
import { illustrateDiscovery } from './illustrate';
import type { DiscoveryLesson } from './lesson';
import { addMathsScenes } from './mathsScenes';
import { reviewDiscovery } from './review';

export { DISCOVERY_HUB } from '../discoveryHub';

export const DISCOVERIES: readonly DiscoveryLesson[] = [...discoveryLessons.values()].flatMap((lesson) => (lesson ? addMathsScenes(reviewDiscovery(illustrateDiscovery(lesson))) : []));

export const discoveryLesson = (id: string) => DISCOVERIES.find((lesson) => lesson.id === id);
