/** No screen shows this yet. */
import type { CoverStory } from './coverKey';
import { coverSvg } from './coverSvg';

/** A cover for a web page: the story's own picture, else the drawn one. */
export function coverImage(story: CoverStory & { image?: string }) {
  const image = new Image();
  image.alt = story.title ?? '';
  image.src = story.image || `data:image/svg+xml,${encodeURIComponent(coverSvg(story))}`;
  return image;
}
