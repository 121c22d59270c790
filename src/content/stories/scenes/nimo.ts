/*
 * Describes three pictures for a story of 15 paragraphs, shown without gestures or actions. The
 * ranges put pages 0–5, 6–9 and 10–14 under one picture each.
 */
import { fingerprints } from './fingerprints';
import { lookAgain, pictureScenes } from './pictureBook';
import type { AuthoredScenePlan } from './scenePlan';

/**
 * Page 6 already belongs to the second scene, because an `end` is the first page that a scene no
 * longer shows. Three scenes lie in a grid of four cells, so one cell has no scene.
 */
export const nimo: AuthoredScenePlan = {
  key: 'nimo',
  ...fingerprints.nimo,
  finish: lookAgain.english,
  atlas: 'nimo-scenes-v2.jpg',
  scenes: pictureScenes('nimo', [
    {
      range: [0, 6],
      title: 'The last one home wins',
      alt: 'Rabbit, Duck and Monkey are home already and look sorry. Far behind them Nimo the tortoise lifts one foot, with a butterfly asleep on his nose.',
    },
    {
      range: [6, 10],
      title: 'Wait for me!',
      alt: 'Down in the grass Nimo bends his long neck to Pim, a tired little snail, and offers her his back.',
    },
    {
      range: [10, 15],
      title: 'Who is last?',
      alt: 'The big moon shines on the finish. Nimo looks behind him, the friends cheer, and on the very end of his shell sits Pim, the winner.',
    },
  ]),
  atlasGrid: { columns: 2, rows: 2, cellAspectRatio: 1.5 },
};
