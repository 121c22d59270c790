/** How the films keep time, and which activities tell theirs as a story. */
import { isSupportedClass } from '../../content/classes';
import { activityPlace } from '../../content/weekly/place';
import { TEACHING_ANIMATION_KINDS } from './kinds';

/** A whole film in milliseconds. */
export const teachingMotionDuration = 15_000;

/** The beat at a fraction of the whole film. */
export const teachingMotionStep = (progress: number) => Math.min(2, Math.floor(Math.min(1, Math.max(0, progress)) * 3));

export const teachingMotionCopy = Object.fromEntries(Object.entries(TEACHING_ANIMATION_KINDS).map(([kind, { copy }]) => [kind, copy]));

export function storyMotionForActivity(activityId: string) {
  const place = activityPlace(activityId);
  if (place?.week !== 3 || !isSupportedClass(place.classId)) return null;
  if (place.slot === 'create') return 'picnic';
  return place.slot === 'notice' && ['ukg', 'class-1'].includes(place.classId) ? 'roll' : null;
}
