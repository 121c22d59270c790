/** The discovery lessons as children meet them. Whoever needs only one asks `discoveryLesson`. */
import { discoveryLesson } from './discoveryLesson';
import { discoveryLessons } from './discoveryLessons';
import type { DiscoveryLesson } from './lesson';

export { DISCOVERY_HUB } from '../discoveryHub';

export const DISCOVERIES: readonly DiscoveryLesson[] = [...discoveryLessons.keys()].map((id) => discoveryLesson(id)!);
