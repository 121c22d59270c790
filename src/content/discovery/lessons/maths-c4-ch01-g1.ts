import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

const floor = (down: number, across: number) => conceptPicture(`${down} rows of ${across} tiles`, { kind: 'area', rows: down, cols: across });

const lesson: WrittenLesson = {
  id: 'maths-c4-ch01-g1',
  title: 'Tiles for the courtyard',
  grade: 'class-4',
  subject: 'Maths',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Measure how much a surface covers.',
  away: 'Cover a table with newspaper pages. How many fit? Then try it with a bigger table.',
  teaching: [
    taught({
      title: 'Cover it all',
      text: 'How big is this yard? Lay equal tiles without gaps, and count them. It covers twelve tiles.',
      cues: [points('tiles')],
      participation: { en: 'Lay a few tiles with flat hands: pat, pat!', hi: 'हथेलियों से टाइलें लगाओ: थप, थप!' },
      visual: [floor(3, 4)],
    }),
    taught({
      title: 'Rows save time',
      text: 'Don’t count every tile. One row has six, and there are four rows: four times six is twenty-four.',
      cues: [points('row', { phrase: 'One row' })],
      participation: { en: 'Run along one row, then say how often it comes.', hi: 'एक पंक्ति पर दौड़ो, फिर बताओ वह कितनी बार आती है।' },
      visual: [floor(4, 6)],
    }),
    taught({
      title: 'Around is another question',
      text: 'A wall runs around the yard: 6 and 4 and 6 and 4 make 20 metres. Tiles cover it, walls go round it.',
      cues: [points('around')],
      participation: { en: 'Walk around a table. Then lay your arms on it.', hi: 'मेज़ के चारों ओर चलो। फिर उस पर हाथ फैलाओ।' },
      visual: [conceptPicture('A yard of six by four', { kind: 'measure', length: 6, width: 4 })],
    }),
  ],
  guide: [
    { title: 'One tile', text: 'If each side is one metre long, it covers one square metre.', visual: [floor(1, 1)] },
    { title: 'Covering', text: 'Tiles in a row, times the number of rows.', visual: [floor(2, 5)] },
    { title: 'Going round', text: 'Add up all four sides.', visual: [conceptPicture('Five by two', { kind: 'measure', length: 5, width: 2 })] },
  ],
  worked: {
    title: 'A yard with a corner missing',
    text: 'The well takes up one corner of this yard. How many tiles are needed for the rest?',
    revealedText: 'Cut the rest into two rectangles: two rows of three, and two rows of five. Six and ten are sixteen.',
    visual: [floor(2, 3), floor(2, 5)],
    revealedVisual: [floor(2, 3), floor(2, 5)],
  },
  questions: [
    asks({
      prompt: 'How many tiles cover Nana’s veranda?',
      choices: ['20', '9', '18'],
      right: '20',
      hint: 'Count one row, and then the rows.',
      explanation: 'Four rows of five: twenty tiles.',
      visual: [askedPicture({ kind: 'area', rows: 4, cols: 5 })],
    }),
    asks({
      prompt: 'A carpet is 3 m long and 2 m wide. How much floor does it cover?',
      choices: ['5 square metres', '10 square metres', '6 square metres'],
      right: '6 square metres',
      hint: 'Draw it, and cut it into squares of one metre.',
      explanation: 'Two rows of three squares: six square metres to roll about on.',
    }),
    asks({
      prompt: 'One playground has 2 rows of 8 squares, the other 4 rows of 4. Which gives more room?',
      choices: ['The long one', 'Both the same', 'The square one'],
      right: 'Both the same',
      hint: 'Don’t trust your eyes. Count the squares of both.',
      explanation: 'Sixteen squares each. Only the running feels different!',
    }),
    asksElsewhere({
      prompt: 'Asha glues a ribbon along the edge of her picture. It is 5 cm by 3 cm. How much ribbon?',
      choices: ['15 cm', '8 cm', '16 cm'],
      right: '16 cm',
      hint: 'Does the ribbon cover the picture, or does it run around it?',
      explanation: '5 and 3 and 5 and 3: sixteen centimetres around.',
    }),
  ],
};

export default lesson;
