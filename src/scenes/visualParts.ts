/** What a lesson shows, as its data describes it. */
interface Labelled {
  /** Read aloud in place of the picture. */
  label: string;
}

export type VisualPart =
  | { type: 'text'; text: string }
  | (Labelled & { type: 'svg'; xml: string; width: number; height: number })
  /** Things to count, in their groups. */
  | (Labelled & { type: 'object-groups'; object: string; groups: readonly number[] })
  /** A packaged picture, by its media path. */
  | (Labelled & { type: 'image'; src: string });

export type ImageState = 'loading' | 'loaded' | 'error';
