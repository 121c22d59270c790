/*
 * Describes four pictures for a story of 14 paragraphs, without gestures or actions. The ranges
 * give pages 0–4, 5–8, 9–10 and 11–13 to one picture each, and their last end equals the paragraph
 * count from `fingerprints`.
 */
import { fingerprints } from './fingerprints';
import { lookAgain, pictureScenes } from './pictureBook';
import type { AuthoredScenePlan } from './scenePlan';

/**
 * A paragraph added to the story shifts the borders behind it, so the ranges need a new look along
 * with the fingerprint; a fresh fingerprint alone would let the plan through with pictures on the
 * wrong pages.
 */
export const tara: AuthoredScenePlan = {
  key: 'tara',
  ...fingerprints.tara,
  finish: lookAgain.english,
  atlas: 'tara-scenes-v2.jpg',
  scenes: pictureScenes('tara', [
    {
      range: [0, 5],
      title: 'No room for a garden',
      alt: 'On a balcony full of pickle jars and stripy socks, Tara stretches up on her toes and tucks a seed into the hole of a red bucket.',
    },
    {
      range: [5, 9],
      title: 'Down and down it grows',
      alt: 'A long green plant grows down the tall house, from Tara and Papa at the top, past a sparrow’s nest, to a window where a leaf tickles Mr Pinto’s nose.',
    },
    {
      range: [9, 11],
      title: 'Whoosh goes the wind',
      alt: 'In the windy night Mr Pinto holds the swinging plant with both arms while Tara ties it to his window with a stripy sock.',
    },
    {
      range: [11, 14],
      title: 'Good morning in the middle',
      alt: 'In the morning sun Tara’s tomatoes hang down to Mr Pinto’s marigolds. They share a tomato, and Papa looks for his other sock.',
    },
  ]),
  atlasGrid: { columns: 2, rows: 2, cellAspectRatio: 1.5 },
};
