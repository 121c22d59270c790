import type { LearningScene } from './learningScene';

interface Labelled {
  /** Read aloud in place of the picture. */
  label: string;
}

/** One thing that a lesson shows, as its data describes it. */
export type VisualPart =
  | { type: 'text'; text: string }
  | (Labelled & { type: 'svg'; xml: string; width: number; height: number })
  | (Labelled & { type: 'learning-scene'; scene: LearningScene })
  /** Things to count, in their groups. */
  | (Labelled & { type: 'object-groups'; object: string; groups: readonly number[] })
  /** A packaged picture, by its media path. */
  | (Labelled & { type: 'image'; src: string });

/** How far a packaged picture is. */
export type ImageState = 'loading' | 'loaded' | 'error';
