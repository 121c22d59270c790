/*
 * Describes four pictures for a story of four paragraphs, one to a page. The story closes with the
 * shared English line from `lookAgain`, so a change there reaches the other plans that use it too.
 */
import { fingerprints } from './fingerprints';
import { lookAgain, pictureScenes } from './pictureBook';
import type { AuthoredScenePlan } from './scenePlan';

/**
 * `key` is written twice, here and in the call of `pictureScenes`, and the second one forms the
 * drawing paths, such as `robot-2.svg` for the third scene. Nothing compares the two.
 */
export const robot: AuthoredScenePlan = {
  key: 'robot',
  ...fingerprints.robot,
  finish: lookAgain.english,
  atlas: 'robot-scenes-v2.jpg',
  scenes: pictureScenes('robot', [
    {
      range: [0, 1],
      title: 'Give me a hand',
      alt: 'Lumi holds up a falling shelf. Dabba the robot, made from a pressure cooker and two torches, proudly gives her a drawing of a hand with six fingers.',
    },
    {
      range: [1, 2],
      title: 'Keep an eye on the milk',
      alt: 'Dabba shakes dust over the books while the milk boils over. A paper eye on the pan watches it go, and Lumi holds her head.',
    },
    {
      range: [2, 3],
      title: 'As high as my chin',
      alt: 'Lumi and Dabba lift the shelf together, one at each end, as straight as a ruler.',
    },
    {
      range: [3, 4],
      title: 'Stop, and sorry, and thank you',
      alt: 'At night Dabba still holds up the shelf in the dark kitchen. By the light of his torch eyes Lumi draws her own hand next to his, holding it.',
    },
  ]),
  atlasGrid: { columns: 2, rows: 2, cellAspectRatio: 2 },
};
