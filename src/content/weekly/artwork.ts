/** Short ways to write the drawings of the first two weeks, for an activity’s row. */
import { activityScenes } from '../../../generated/media/activityScenes';
import { conceptSvg } from '../../pictures/concepts/conceptSvg';
import type { ConceptPictureSpec } from '../../pictures/concepts/spec';
import type { LearningScene } from '../learningScene';
import type { VisualPart } from '../visualPart';

/** A question's pictures have no names that could give its answer away. */
export const toExplore = 'Picture to explore';

/** It is read, or made, only when it is shown. */
function drawing(xml: () => string, label: string): VisualPart {
  const side = (place: 1 | 2) => Number(/viewBox="0 0 (\d+) (\d+)"/.exec(xml())![place]);
  return {
    type: 'svg',
    get xml() {
      return xml();
    },
    get width() {
      return side(1);
    },
    get height() {
      return side(2);
    },
    label,
  };
}

/** A moment of a story. */
export const story = (name: string, label: string) => drawing(() => activityScenes[name]!, label);

/** Drawn answers, in the order of the choices, each with what it shows. */
export const answers = (...shown: readonly (readonly [name: string, label: string])[]) => shown.map(([name, label]) => [story(name, label)]);

/** A picture made of small things that can be touched and counted. */
export const scene = (shown: LearningScene, label = toExplore): VisualPart => ({ type: 'learning-scene', scene: shown, label });

/** Things to count, group by group. */
export const objects = (object: string, ...groups: readonly number[]): VisualPart => ({ type: 'object-groups', object, groups, label: 'Picture for this question' });

/** One of the three packaged animals: cat, dog or rabbit. */
export const animal = (name: 'cat' | 'dog' | 'rabbit'): VisualPart => ({ type: 'image', src: `/assets/lesson-options/scene-${name}-v1.webp`, label: toExplore });

/** A chart, a bar of a fraction, a grid and the like. One with a `label` teaches; one without belongs to a question. */
export function concept(spec: ConceptPictureSpec): VisualPart {
  let drawn: string | undefined;
  return drawing(() => (drawn ??= conceptSvg(spec, { teaching: spec.label !== undefined, assessment: spec.label === undefined })), spec.label ?? toExplore);
}
