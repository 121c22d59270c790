/** Short ways to write the drawings of the first two weeks, for an activity’s row. */
import { activityScenes } from '../../../generated/media/activityScenes';
import type { LearningScene } from '../learningScene';
import type { VisualPart } from '../visualPart';

/** A question's pictures have no names that could give its answer away. */
export const toExplore = 'Picture to explore';

/** A moment of a story, by the name of its drawing. It is read only when it is shown. */
export const story = (name: string, label: string): VisualPart => ({
  type: 'svg',
  get xml() {
    return activityScenes[name]!;
  },
  width: 360,
  height: 190,
  label,
});

/** A picture made of small things that can be touched and counted. */
export const scene = (shown: LearningScene, label = toExplore): VisualPart => ({ type: 'learning-scene', scene: shown, label });

/** Things to count, group by group. */
export const objects = (object: string, ...groups: readonly number[]): VisualPart => ({ type: 'object-groups', object, groups, label: 'Picture for this question' });

/** One of the three packaged animals: cat, dog or rabbit. */
export const animal = (name: string): VisualPart => ({ type: 'image', src: `/assets/lesson-options/scene-${name}-v1.webp`, label: toExplore });
