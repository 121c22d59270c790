import type { LearningScene } from './learningScene';
import type { MediaPath } from './mediaPath';

interface Labelled {
  /** Read aloud in place of the picture. */
  label: string;
}

/** One look at the subject of a gallery. */
export interface PictureView {
  src: MediaPath;
  /** Stands under the picture, and is read aloud in its place. */
  label: string;
}

/** One thing that a lesson shows, as its data describes it. */
export type VisualPart =
  | { type: 'text'; text: string }
  /** Several views of one subject, one at a time. */
  | { type: 'gallery'; key: string; views: readonly [PictureView, ...PictureView[]] }
  | (Labelled & { type: 'svg'; xml: string; width: number; height: number; /** Shown in its place where all of them have artwork: things that sound when touched. */ objectItems?: readonly string[] })
  | (Labelled & { type: 'learning-scene'; scene: LearningScene })
  /** The digits of a number, each with the name of its place. */
  | (Labelled & { type: 'place-value'; digits: readonly number[]; places: readonly string[] })
  /** Things to count, in their groups; with a container each group has its name and number. */
  | (Labelled & { type: 'object-groups'; object: string; groups: readonly number[]; container?: 'basket' | 'group' })
  /** So many equal pieces, the first few of them coloured. */
  | (Labelled & { type: 'fraction-strip'; num: number; den: number })
  /** A packaged picture or a built-in scene. */
  | (Labelled & { type: 'image'; src: MediaPath });

export type VisualPartOf<Type extends VisualPart['type']> = Extract<VisualPart, { type: Type }>;

/** How far a packaged picture is. */
export type ImageState = 'loading' | 'loaded' | 'error';
