/*
 * Describes four pictures for a story of four long paragraphs, one picture to a page. The key also
 * names the drawings: `pictureScenes('ducks', …)` makes `ducks-0.svg` to `ducks-3.svg` in list
 * order.
 */
import { fingerprints } from './fingerprints';
import { lookAgain, pictureScenes } from './pictureBook';
import type { AuthoredScenePlan } from './scenePlan';

/**
 * Cells are twice as wide as they are high, so the two by two grid as a whole is 2:1 as well. The
 * grid must be given here, because without it `atlasGridOf` would assume three columns of 4:3
 * cells.
 */
export const ducks: AuthoredScenePlan = {
  key: 'ducks',
  ...fingerprints.ducks,
  finish: lookAgain.english,
  atlas: 'ducks-scenes-v2.jpg',
  scenes: pictureScenes('ducks', [
    {
      range: [0, 1],
      title: 'One umbrella, please',
      alt: 'On a rainy morning a wet duck with a samosa stands at the counter of Lumi’s pretend shop. Lumi stares at her.',
    },
    {
      range: [1, 2],
      title: 'Too big!',
      alt: 'The wind carries the duck over the pond under a huge umbrella, and the washing flies with her. Lumi holds her head.',
    },
    {
      range: [2, 3],
      title: 'A better question',
      alt: 'Very close: Lumi plants a tiny umbrella, made from a leaf and a straw, in the duck’s samosa.',
    },
    {
      range: [3, 4],
      title: 'The next customers',
      alt: 'Nine ducks with nine samosas stand in a neat line at Lumi’s shop. Behind them a frog looks at the sun and at his melting ice cream.',
    },
  ]),
  atlasGrid: { columns: 2, rows: 2, cellAspectRatio: 2 },
};
