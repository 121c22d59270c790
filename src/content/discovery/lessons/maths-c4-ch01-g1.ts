/*
 * Builds one class-4 maths lesson about area as a single constant, put together once when the
 * module loads. The teaching goes from counting tiles, to multiplying one row by the number of
 * rows, to a walk around the edge, so the last step can set area against perimeter. The guide
 * repeats those ideas in short form, the worked example measures a floor that is no longer a
 * rectangle, and the questions ask for both measures. Tile grids are drawn through floor, while
 * shapes with sides in centimetres use the measure picture.
 */
import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

/**
 * Rows come first and tiles per row second. Both numbers feed the label as well as the drawing, so
 * the words and the picture can't drift apart: floor(3, 4) is labelled "3 rows of 4 tiles" and
 * covers twelve.
 */
const floor = (down: number, across: number) => conceptPicture(`${down} rows of ${across} tiles`, { kind: 'area', rows: down, cols: across });

/**
 * Each right repeats the wording of one of its choices, so the two have to be changed together.
 * Wrong choices follow from slips: the veranda has 3 × 6 = 18 tiles and lacks 18 − 15 = 3, while
 * 33 is 15 + 18. The ribbon is 5 + 3 + 5 + 3 = 16, while 15 is the card's area. The well leaves 20
 * − 4 = 16 tiles, and the two revealed floors must add up to the same, 6 + 10. Question pictures
 * go through askedPicture without a label, where floor would spell out the counts.
 */
export const lesson: WrittenLesson = {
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
      text: 'How big is this courtyard? Cover it with equal tiles, and leave no gaps. Its area is twelve tiles!',
      cues: [points('tiles')],
      participation: { en: 'Lay a few tiles with flat hands: pat, pat!', hi: 'हथेलियों से टाइलें लगाओ: थप, थप!' },
      visual: [floor(3, 4)],
    }),
    taught({
      title: 'Rows save time',
      text: 'Here is a short cut. One row has seven tiles, and there are three rows: three times seven is twenty-one.',
      cues: [points('row', { phrase: 'One row' })],
      participation: { en: 'Run along one row, then say how often it comes.', hi: 'एक पंक्ति पर दौड़ो, फिर बताओ वह कितनी बार आती है।' },
      visual: [floor(3, 7)],
    }),
    taught({
      title: 'Once around',
      text: 'An ant walks once around this card: six and four and six and four. It has walked twenty centimetres!',
      cues: [points('around')],
      participation: { en: 'Run a finger around the table. Then cover it with your arms.', hi: 'मेज़ के किनारे-किनारे उँगली चलाओ। फिर बाँहों से मेज़ ढको।' },
      visual: [conceptPicture('A card of six by four centimetres', { kind: 'measure', length: 6, width: 4 })],
      notice: 'Area is what a shape covers. The way around is its edge.',
    }),
  ],
  guide: [
    { title: 'One square', text: 'Each side is one centimetre long: it covers one square centimetre.', visual: [conceptPicture('One by one centimetre', { kind: 'measure', length: 1, width: 1 })] },
    { title: 'Covering', text: 'Tiles in a row, times the number of rows.', visual: [floor(2, 5)] },
    { title: 'Going round', text: 'Add up all four sides.', visual: [conceptPicture('Five by two', { kind: 'measure', length: 5, width: 2 })] },
  ],
  worked: {
    title: 'A well in the corner',
    text: 'This courtyard has four rows of five. A well in the corner takes up two rows of two. How many tiles are left?',
    revealedText: 'Cut what is left into two rectangles. Two rows of three, and two rows of five: sixteen tiles.',
    visual: [floor(4, 5)],
    revealedVisual: [floor(2, 3), floor(2, 5)],
  },
  questions: [
    asks({
      prompt: 'Nana wants to tile this veranda. He has 15 tiles. How many more does he need?',
      choices: ['3', '18', '33'],
      right: '3',
      hint: 'First find out how many tiles cover the whole veranda.',
      explanation: 'Three rows of six are eighteen. Nana has fifteen, so he needs three more.',
      visual: [askedPicture({ kind: 'area', rows: 3, cols: 6 })],
    }),
    asks({
      prompt: 'A carpet is 3 metres long and 2 metres wide. How much floor does it cover?',
      choices: ['5 square metres', '10 square metres', '6 square metres'],
      right: '6 square metres',
      hint: 'Draw it, and cut it into squares of one metre.',
      explanation: 'Two rows of three squares: six square metres to roll about on.',
    }),
    asks({
      prompt: 'One stage has 2 rows of 8 tiles, the other 4 rows of 4. Which one is bigger?',
      choices: ['The long one', 'The square one', 'Both the same'],
      right: 'Both the same',
      hint: 'Don’t trust your eyes. How many tiles does each one have?',
      explanation: 'Sixteen tiles each. There is just as much room to dance!',
    }),
    asksElsewhere({
      prompt: 'Asha glues a ribbon all around this card. How much ribbon does she need?',
      choices: ['15 cm', '8 cm', '16 cm'],
      right: '16 cm',
      hint: 'Does the ribbon cover the card, or does it run along its edge?',
      explanation: 'Five and three and five and three: sixteen centimetres.',
      visual: [askedPicture({ kind: 'measure', length: 5, width: 3 })],
    }),
  ],
};
