import type { StoryRecord } from '../../content/stories/story';

/** The drawn cover of a story that has no packaged picture. */
export const coverSvg = (_story: StoryRecord) =>
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 432 324" role="img"><path d="M0 0h432v324H0z" fill="#ccecf1"/><circle cx="346" cy="68" r="32" fill="#fff4d4"/>' +
  '<path d="M0 267Q110 199 216 266T432 247v77H0Z" fill="#6f9d8c" opacity=".55"/><path d="M0 295q118-39 231 0t201-9v38H0Z" fill="#6f9d8c"/></svg>';
