/** How the films keep time, and which activities tell theirs as a story. */
import { TEACHING_ANIMATION_KINDS } from './kinds';

/** A whole film in milliseconds. */
export const teachingMotionDuration = 15_000;

/** The beat at a fraction of the whole film. */
export const teachingMotionStep = (progress: number) => Math.min(2, Math.floor(Math.min(1, Math.max(0, progress)) * 3));

export const teachingMotionCopy = Object.fromEntries(Object.entries(TEACHING_ANIMATION_KINDS).map(([kind, { copy }]) => [kind, copy]));

export function storyMotionForActivity(activityId: string) {
  if (/^w3-(?:nursery|lkg|ukg|class-1|class-2)-create$/.test(activityId)) return 'picnic';
  return /^w3-(?:ukg|class-1)-notice$/.test(activityId) ? 'roll' : null;
}
