/*
 * Builds a class 2 lesson on counting equal groups by jumping in twos, fives and tens. Three local
 * helpers make the recurring pictures: groups of objects, a line of multiples and a grid of rows.
 * Pages, guide and worked example show the jumps, and the questions then ask for a total or, with
 * the barfi boxes, for the number of groups.
 */
import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { VisualPart } from '../../visualPart';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

/**
 * Each entry of groups is the size of one group: [2, 2, 2, 2] is four pairs, eight shoes, while
 * [3] is one group of three hands. The object may be a name or an emoji. In the questions the
 * label leaves out the amount, as in "Shoes at the door".
 */
const things = (object: string, groups: readonly number[], label: string): VisualPart => ({ type: 'object-groups', object, groups, label });
/**
 * Shows the first five multiples of size, starting at one jump and not at zero.
 */
const jumps = (size: number) => {
  // For size 5 this gives 5, 10, 15, 20, 25, joined by two spaces so that the numbers stay apart
  // as one string.
  const line = [1, 2, 3, 4, 5].map((jump) => jump * size).join('  ');
  // The same string serves as label and as the only line of the picture, so the two can't drift
  // apart.
  return conceptPicture(line, { kind: 'word', lines: [line] });
};
/**
 * Takes the number of rows first and the pieces per row second: rows(3, 4) is labelled "3 rows of
 * 4". Swapping them keeps the total but changes the size of the jump.
 */
const rows = (down: number, across: number) => conceptPicture(`${down} rows of ${across}`, { kind: 'area', rows: down, cols: across });

/**
 * All four explorer trays hold twelve pieces, 6 × 2, 2 × 6, 3 × 4 and 4 × 3, which answers the
 * question in that page's text; a new tray has to keep that product. In the worked reveal, labels
 * runs parallel to groups: five groups of 2 carry the running totals 2 to 10. Wrong choices come
 * from adding instead of jumping, or from stopping early: for six coins of five rupees, ₹11 is 6 +
 * 5 and ₹25 is one coin short of ₹30.
 */
export const lesson: WrittenLesson = {
  id: 'maths-c2-ch01-g1',
  title: 'Counting in jumps',
  grade: 'class-2',
  subject: 'Maths',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Count faster when all groups are equal.',
  away: 'With a grown-up, put some large blocks into equal groups. Then tell how you counted them.',
  teaching: [
    taught({
      title: 'Shoes come in pairs',
      text: 'Four pairs of shoes! Don’t count each shoe. Jump from pair to pair: two, four, six, eight!',
      cues: [points('two', { across: 0.27 }), points('four', { across: 0.73 }), points('six', { across: 0.27 }), points('eight', { across: 0.73 })],
      participation: { en: 'Stamp with both feet for each pair: two, four…', hi: 'हर जोड़ी पर दोनों पैर पटको: दो, चार…' },
      visual: [things('shoe', [2, 2, 2, 2], 'Four pairs of shoes')],
    }),
    taught({
      title: 'Hands come in fives',
      text: 'Three children hold up one hand each. Five, ten, fifteen fingers!',
      cues: [points('Five', { across: 0.4 }), points('ten', { across: 0.5 }), points('fifteen', { across: 0.6 })],
      participation: { en: 'Wave a hand for every five.', hi: 'हर पाँच पर एक हाथ हिलाओ।' },
      visual: [things('✋', [3], 'Three hands')],
    }),
    taught({
      title: 'Jump along the rows',
      text: 'Three rows of pista barfi: four, eight, twelve! Do the other trays hold twelve pieces, too?',
      participation: { en: 'Jump along the rows with your finger.', hi: 'उँगली से एक-एक पंक्ति पर कूदो।' },
      visual: [],
      explorer: [[rows(6, 2)], [rows(2, 6)], [rows(3, 4)], [rows(4, 3)]],
    }),
  ],
  guide: [
    { title: 'Jumps of two', text: 'For shoes, eyes and bicycle wheels.', visual: [jumps(2)] },
    { title: 'Jumps of five', text: 'For fingers and toes.', visual: [jumps(5)] },
    { title: 'Jumps of ten', text: 'For full boxes and bundles.', visual: [jumps(10)] },
  ],
  worked: {
    title: 'Bicycles at school',
    text: 'Five bicycles stand at the school gate. How many wheels do they have?',
    revealedText: 'Each bicycle has two: two, four, six, eight, ten. Ten wheels!',
    visual: [things('🚲', [5], 'Five bicycles')],
    revealedVisual: [conceptPicture('Two wheels for each bicycle', { kind: 'count', object: 'blue-counter', groups: [2, 2, 2, 2, 2], labels: ['2', '4', '6', '8', '10'] })],
  },
  questions: [
    asks({
      prompt: 'Guests are here! How many shoes are at our door?',
      choices: ['6', '12', '10'],
      right: '12',
      hint: 'Put a finger on each pair, and jump: two, four, six…',
      explanation: 'Six pairs are twelve shoes. That will be a loud evening!',
      visual: [things('shoe', [2, 2, 2, 2, 2, 2], 'Shoes at the door')],
    }),
    asks({
      prompt: 'Four friends hold up one hand each. How many fingers do you see?',
      choices: ['20', '9', '15'],
      right: '20',
      hint: 'How many fingers are on the first hand? Jump on by that many for each hand.',
      explanation: 'Five, ten, fifteen, twenty!',
      visual: [things('✋', [4], 'Hands')],
    }),
    asks({
      prompt: 'Nani packs this barfi in boxes of five pieces. How many boxes does she need?',
      choices: ['15', '5', '3'],
      right: '3',
      hint: 'Cover five pieces with your hand: one box is full. Go on!',
      explanation: 'Three boxes of five. Nothing is left over, what a pity!',
      visual: [askedPicture({ kind: 'area', rows: 3, cols: 5 })],
    }),
    asksElsewhere({
      prompt: 'You pay for a ball with six coins of five rupees each. How much does it cost?',
      choices: ['₹30', '₹11', '₹25'],
      right: '₹30',
      scene: '🪙 🪙 🪙 🪙 🪙 🪙',
      hint: 'Put down one coin after the other. Say how much is there each time.',
      explanation: 'Five, ten, fifteen, twenty, twenty-five, thirty rupees!',
    }),
  ],
};
