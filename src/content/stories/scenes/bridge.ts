/*
 * Describes the four pictures of the bridge story as plain data. `storyScenePlan` hands the plan
 * out only while the pages still match the fingerprint and paragraph count spread in here; after
 * any other edit of the story's text it returns null.
 */
import { fingerprints } from './fingerprints';
import { lookAgain, pictureScenes } from './pictureBook';
import type { AuthoredScenePlan } from './scenePlan';

/**
 * Each scene covers one page, as `[0, 1]` holds page 0 and stops before page 1. `pictureScenes`
 * numbers the drawings by position, from `bridge-0.svg` to `bridge-3.svg`, so a scene that moves
 * in the list also takes another drawing.
 */
export const bridge: AuthoredScenePlan = {
  key: 'bridge',
  ...fingerprints.bridge,
  finish: lookAgain.english,
  atlas: 'bridge-scenes-v2.jpg',
  scenes: pictureScenes('bridge', [
    {
      range: [0, 1],
      title: 'The rain took the bridge',
      alt: 'Only two broken ends of the bridge are left. Meher stands sadly on one side of the river, her best friend waves from the other, and a frog sails past on a plank.',
    },
    {
      range: [1, 2],
      title: 'Little things',
      alt: 'Joseph brings half a ladder, Zoya a short rope, and Grandfather looks out from behind a green door. Meher points to the river: put it here!',
    },
    {
      range: [2, 3],
      title: 'One flat pebble',
      alt: 'The ladder and the door, tied with the rope, wobble over the water. Everybody holds their breath while the smallest boy pushes one flat pebble under the corner.',
    },
    {
      range: [3, 4],
      title: 'Who is there?',
      alt: 'As a bird sees it: in the middle of the bridge Meher kneels on the door and knocks. Everybody is behind her, and on the other side her friend laughs.',
    },
  ]),
  atlasGrid: { columns: 2, rows: 2, cellAspectRatio: 2 },
};
