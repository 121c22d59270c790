/*
 * Holds a class 3 lesson on what old buildings tell us about the people who built them. Two
 * pictures, the fort and the monument, carry nearly everything: they are made at load time and
 * reused in the teaching, the guide and the questions. The first two steps give the two reasons
 * for building, safety and memory, and the third adds a listening game that checks whether the
 * child can tell them apart. Later parts move on to traces of daily life, such as worn steps and
 * an old lamp.
 */
import { conceptPicture } from '../../../pictures/concepts/conceptPicture';
import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught, wide } from '../writing';

/**
 * Seven places use this value, from the first step to the question about the well. Three cues
 * depend on where things stand in it: walls at 0.15, gate at 0.5 and towers at 0.12. Another fort
 * picture would mean checking those numbers again, and also the texts that speak of one gate and
 * narrow windows.
 */
const fort = wide('fort', 'A fort with thick walls');
/**
 * The long pool in front must be visible, although the description doesn't mention it. A clue in
 * the listening game names it, and a question asks what it does.
 */
const monument = wide('monument', 'The Taj Mahal in Agra');

/**
 * The observation in the third step links by id: a target's object must equal the id of an entry
 * in objects. 'fort' and 'monument' have targets, while 'bus' has none and is there as a wrong
 * pick, so a child who taps at random can miss. Renaming an id means changing its target as well.
 * In the questions, right repeats one choice word for word. The lamp question gives an emoji scene
 * in place of a visual. Apostrophes in the texts are the curly kind; a straight one would end the
 * single-quoted string.
 */
export const lesson: WrittenLesson = {
  id: 'gk-c3-ch01-g1',
  title: 'Old walls can talk',
  grade: 'class-3',
  subject: 'General knowledge',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Find out what old buildings tell us about people.',
  away: 'Ask the oldest person you know: “Which building here is older than you?” Go and look at it together.',
  teaching: [
    taught({
      title: 'Stay out!',
      text: 'This fort has thick walls and one strong gate. What did its people want? To be safe!',
      cues: [points('walls', { across: 0.15 }), points('gate', { across: 0.5 })],
      participation: { en: 'Push the heavy gate shut with your whole body!', hi: 'पूरा ज़ोर लगाकर भारी फाटक बंद करो!' },
      visual: [fort],
    }),
    taught({
      title: 'Don’t forget her!',
      text: 'Shah Jahan built the Taj Mahal in memory of his wife, Mumtaz. The work took about twenty years.',
      cues: [points('Taj')],
      participation: { en: 'How old will you be in twenty years?', hi: 'बीस साल बाद तुम कितने साल के होगे?' },
      visual: [monument],
    }),
    taught({
      title: 'Look for small things',
      text: 'The windows in the fort’s towers are narrow. Guards could look out, but arrows could hardly get in.',
      cues: [points('towers', { across: 0.12 })],
      participation: { en: 'Make a narrow window with your hands, and peep out.', hi: 'हाथों से पतली खिड़की बनाओ, और बाहर झाँको।' },
      visual: [fort],
      observation: {
        model: 'Two old buildings and a new bus. Listen well!',
        targets: [
          { object: 'fort', prompt: 'My walls had to stop enemies.', clue: 'Look for the strong gate.', feedback: 'The fort! Nobody got in there easily.' },
          { object: 'monument', prompt: 'I was built so that nobody forgets Mumtaz.', clue: 'Look for white walls, and a long pool in front.', feedback: 'The Taj Mahal. And we still say her name!' },
        ],
        objects: [
          { id: 'fort', label: 'fort', visual: [fort] },
          { id: 'bus', label: 'bus', visual: [wide('bus', 'A bus')] },
          { id: 'monument', label: 'monument', visual: [monument] },
        ],
        recap: 'Each building can tell us why people built it.',
      },
    }),
  ],
  guide: [
    { title: 'Fort', text: 'Built to keep people safe.', visual: [fort] },
    { title: 'Monument', text: 'Built to remember somebody or something.', visual: [monument] },
    { title: 'Not only walls', text: 'Old songs tell us about people, too.', visual: [conceptPicture('A building and a song', { kind: 'heritage', labels: ['Building', 'Song'] })] },
  ],
  worked: {
    title: 'The worn steps',
    text: 'The stone steps of an old fort are hollow in the middle. Who did that?',
    revealedText: 'All the people who climbed them! Thousands of feet rubbed the stone away, bit by bit.',
    visual: [fort],
    revealedVisual: [illustratedScene(['run', 'child', 'children'], 'People who climb the steps')],
  },
  questions: [
    asks({
      prompt: 'Why does this fort have just one large gate?',
      choices: ['It looks nicer', 'It is easier to guard', 'It lets in more light'],
      right: 'It is easier to guard',
      hint: 'You have two guards. Would you like one gate, or ten?',
      explanation: 'One gate, a few guards, and everybody inside sleeps well.',
      visual: [fort],
    }),
    asks({
      prompt: 'The builders loved beautiful things. What does this long pool do?',
      choices: ['It keeps enemies out', 'It shows the Taj twice', 'It washes the walls'],
      right: 'It shows the Taj twice',
      hint: 'Look down into the water. What do you see there?',
      explanation: 'The pool is a mirror: one Taj Mahal above, and one below!',
      visual: [monument],
    }),
    asks({
      prompt: 'A river was near, but people still dug a deep well inside their fort. Why?',
      choices: ['They wanted to keep fish', 'The river was too salty', 'The gate could stay shut'],
      right: 'The gate could stay shut',
      hint: 'Enemies wait outside for weeks. How do you get to the river?',
      explanation: 'With a well inside, nobody had to go out for water.',
      visual: [fort],
    }),
    asksElsewhere({
      prompt: 'Meher digs up a very old clay lamp. What does it tell her about people?',
      choices: ['How they made light', 'How they travelled', 'How tall they were'],
      right: 'How they made light',
      scene: '🪔',
      hint: 'Hold the lamp in your hand. What would you do with it?',
      explanation: 'Oil, a wick and a flame: that was an evening here long ago.',
    }),
  ],
};
