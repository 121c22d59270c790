import { STORY_RECORDS } from './storyRecords';

/** The stories that also stand on the shelf of all families, by the names that they have there. */
const slugs: Partial<Record<string, string>> = {
  'e57f28f7-79d6-4870-bd3b-161d14c36147': 'taras-upside-down-garden',
  'ed79fe39-644e-4307-a743-bcda2bebaba3': 'nimos-slow-race',
  '5f9c7c4f-3457-4e3f-ac2d-9e10677eac49': 'butterfly-colour-box',
  'e3ad35a6-cdb2-498e-9d38-a22414ebea0e': 'golu-quiet-sneeze',
  'd0efd25c-2ab3-421e-939c-c2441c375eba': 'chukchuk-last-carriage',
  'cbd5cbf7-05b8-4ed3-a87c-26acf1401813': 'moons-missing-button',
};

export const STORY_NARRATION_KINDS = {
  version: 1,
  stories: STORY_RECORDS.map(({ id, title, image }) => {
    const slug = slugs[id];
    return slug
      ? ({ id, slug, kind: 'community', title, cover_image: image } as const)
      : ({ id, kind: 'builtin', title, cover_image: image } as const);
  }),
} as const;
