/*
 * Describes the six scenes of an English story with gestures, sounds and things to tap. Each scene
 * joins a range of pages to its picture text and mood, and its `acting` phrases tie gestures to
 * places in those pages. `authoredStoryCues` searches one page at a time, so a phrase must stand
 * whole within a single page. As no `atlasGrid` is given, `atlasGridOf` supplies three by two
 * cells, one for each scene.
 */
import { fingerprints } from './fingerprints';
import type { AuthoredScenePlan } from './scenePlan';

/**
 * The ranges cover pages 0–2, 3, 4–5, 6–8, 9–10 and 11–13, 14 paragraphs in all. The search minds
 * capitals and punctuation: `‘Hush,’` needs both curly quotes and the comma, and a straight quote
 * would silently lose the gesture. The order within `acting` is free, since cues are sorted by
 * their place in the text. Within a scene no gesture is used twice, which lets the test that
 * compares sets of gestures notice any single phrase that has gone missing. A phrase that comes
 * twice on one page is acted only at its first place.
 */
export const moon: AuthoredScenePlan = {
  key: 'moon',
  ...fingerprints.moon,
  finish: 'Draw a new coat for the Moon. How many buttons does it have?',
  atlas: 'moon-scenes-v1.webp',
  scenes: [
    {
      range: [0, 3],
      title: 'Ting!',
      alt: 'On the roof at night Neel sits up in bed and looks at a big silver button that glows on his pillow. Nani sleeps beside him.',
      mood: 'curious',
      cue: 'chime',
      action: { kind: 'sparkle', label: 'Tap the button', response: 'Ting! It shines like a little moon.' },
      acting: [
        { phrase: 'Something fell', gesture: 'notice' },
        { phrase: 'Whose could it be?', gesture: 'wonder' },
        { phrase: '‘Hush,’', gesture: 'shush' },
      ],
    },
    {
      range: [3, 4],
      title: 'Under the pillow',
      alt: 'Neel lies with his eyes shut. A little silver light peeps out from under his pillow.',
      mood: 'gentle',
      acting: [{ phrase: 'tucked it under', gesture: 'tuck' }],
    },
    {
      range: [4, 6],
      title: 'Knock, knock',
      alt: 'The Moon stands on the roof and holds his coat shut with both hands. Light drips out, and Neel catches a drop of it.',
      mood: 'surprised',
      cue: 'knock',
      question: 'The Moon is cold. What would you give him?',
      acting: [
        { phrase: 'Knock, knock.', gesture: 'knock' },
        { phrase: 'It was the Moon!', gesture: 'wonder' },
        { phrase: 'caught a drop', gesture: 'catch' },
      ],
    },
    {
      range: [6, 9],
      title: 'A cap for the Moon',
      alt: 'The Moon wears Nani’s woolly monkey cap. The button flies through the air, and Neel stretches out his slipper to catch it.',
      mood: 'playful',
      acting: [
        { phrase: '‘Here’s your button!’', gesture: 'offer' },
        { phrase: 'woolly monkey cap', gesture: 'hat' },
        { phrase: 'caught it in his slipper', gesture: 'catch' },
      ],
    },
    {
      range: [9, 11],
      title: 'The long red ribbon',
      alt: 'Neel ties the Moon’s coat with the red ribbon of his kite. The Moon bends low, and the stars shake with laughter.',
      mood: 'relieved',
      action: { kind: 'ribbon', label: 'Tie the ribbon', response: 'Over, under, pull! What a fine bow.' },
      acting: [
        { phrase: 'The Moon laughed', gesture: 'laugh' },
        { phrase: 'tied the coat', gesture: 'tie' },
        { phrase: 'bent low', gesture: 'bow' },
      ],
    },
    {
      range: [11, 14],
      title: 'Open or shut?',
      alt: 'The Moon is back in the sky, in his coat with the red bow. Neel waves from the roof with the silver button in his hand, and Nani wonders where her cap is.',
      mood: 'gentle',
      acting: [
        { phrase: '‘Keep the button,’', gesture: 'offer' },
        { phrase: 'Look up tonight.', gesture: 'wonder' },
      ],
    },
  ],
};
