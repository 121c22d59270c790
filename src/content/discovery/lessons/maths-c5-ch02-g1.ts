/*
 * Teaches equivalent fractions in a class-5 lesson by laying bars of equal length one below the
 * other. One half stays on top while the bar beneath is cut into more pieces, so the learner can
 * see that the colour ends at the same place. The later parts carry this over to thirds and
 * sixths, to a bar of ten pieces, and to fractions without a picture. Rows are made by bar and
 * gathered into one picture by bars, so a comparison is simply several rows in one call.
 */
import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

/**
 * Parts come before shaded, the reverse of how a fraction is read: two quarters are bar(4, 2,
 * '2/4'). The label is typed by hand and not worked out from the numbers, so change all three
 * together.
 */
const bar = (parts: number, shaded: number, label: string) => ({ parts, shaded, label });
/**
 * The reference row that other bars are compared with. Several pictures hold this same object, so
 * altering it in place would alter every one of them.
 */
const half = bar(2, 1, '1/2');
/**
 * Stacks the rows in the order given, one fraction picture for all. The row type is taken from
 * bar, so a change to what bar returns is checked here too.
 */
const bars = (label: string, ...rows: ReturnType<typeof bar>[]) => conceptPicture(label, { kind: 'fraction', rows });

/**
 * The explorer pages keep half as the first row and change only the second, through 2/4, 3/6 and
 * 4/8. Its step has an empty visual, as the pictures sit in the pages. In the workshop the target
 * is 1/2 of ten pieces, so five must be coloured; pieces × target_num ÷ target_den has to stay a
 * whole number, or no exact colouring exists. Cutting the four pieces in two doubles both numbers,
 * 3/4 to 6/8, while the wrong 3/8 doubles only the lower one. Where two choices are correct, right
 * is an array.
 */
export const lesson: WrittenLesson = {
  id: 'maths-c5-ch02-g1',
  title: 'Same amount, new name',
  grade: 'class-5',
  subject: 'Maths',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'See how one amount can have many names.',
  away: 'Fold a sheet of paper in the middle, and colour one half. Fold it again, and once more. Open it: what else can you call the coloured part?',
  teaching: [
    taught({
      title: 'Half a bar of chikki',
      text: 'Two friends break a bar of chikki in the middle. Each gets one of two equal pieces: one half.',
      cues: [points('one half', { across: 0.3 })],
      participation: { en: 'Show with your hands where you would break it.', hi: 'हाथों से दिखाओ, तुम इसे कहाँ से तोड़ोगे।' },
      visual: [bars('A bar in two equal pieces, one of them coloured', half)],
    }),
    taught({
      title: 'Cut it again',
      text: 'Now cut every piece in two. There are more pieces, and each is smaller. But is there more chikki? Not a crumb!',
      cues: [points('every piece', { across: 0.3 }), points('more chikki', { across: 0.3 })],
      participation: { en: 'Follow both bars with a finger. Where does the colour end?', hi: 'दोनों पट्टियों पर उँगली फेरो। रंग कहाँ खत्म होता है?' },
      visual: [bars('One half, and two quarters below it', half, bar(4, 2, '2/4'))],
    }),
    taught({
      title: 'The end tells it',
      text: 'Don’t count the pieces alone. Look where the colour ends. Two bars that end at the same place hold the same amount.',
      cues: [points('where the colour ends', { across: 0.5 })],
      participation: { en: 'Turn the pages. Does the colour ever move?', hi: 'पन्ने पलटो। क्या रंग कभी आगे-पीछे होता है?' },
      visual: [],
      explorer: [
        [bars('One half', half)],
        [bars('One half and two quarters', half, bar(4, 2, '2/4'))],
        [bars('One half and three sixths', half, bar(6, 3, '3/6'))],
        [bars('One half and four eighths', half, bar(8, 4, '4/8'))],
      ],
    }),
  ],
  guide: [
    { title: 'One half', text: 'This is how far one half goes.', visual: [{ type: 'fraction-strip', num: 1, den: 2, label: 'Match this distance' }] },
    { title: 'Smaller pieces', text: 'Cut each piece in two, and you need twice as many of them.', visual: [bars('One third and two sixths', bar(3, 1, '1/3'), bar(6, 2, '2/6'))] },
    { title: 'Equal wholes', text: 'Compare bars that are equally long. Half a small roti is less than half a big one.', visual: [bars('Two bars of the same length', half, bar(6, 3, '3/6'))] },
  ],
  worked: {
    title: 'A third in sixths',
    text: 'One third of this bar is coloured. How many sixths would be just as much?',
    revealedText: 'Cut every third in two: that makes six pieces. Two of them are coloured now. One third is two sixths.',
    visual: [bars('One third', bar(3, 1, '1/3'))],
    revealedVisual: [bars('One third, and two sixths below it', bar(3, 1, '1/3'), bar(6, 2, '2/6'))],
  },
  workshop: {
    kind: 'equivalent',
    prompt: 'This bar has ten pieces. Colour as much as one half.',
    hint: 'Open the picture guide, and see how far one half goes. Colour up to the same place.',
    pieces: 10,
    max_wholes: 1,
    target_num: 1,
    target_den: 2,
  },
  questions: [
    asks({
      prompt: 'We cut each of these four pieces in two. What is the coloured part called then?',
      choices: ['3/8', '7/8', '6/8'],
      right: '6/8',
      hint: 'Cut each coloured piece in two with your finger. How many coloured pieces are there now?',
      explanation: 'Three coloured pieces became six, and four pieces became eight. It is still as much.',
      visual: [askedPicture({ kind: 'fraction', parts: 4, shaded: 3 })],
    }),
    asks({
      prompt: 'Ravi and Meena have equal parathas. He eats two thirds, she eats four sixths. Who eats more?',
      choices: ['Ravi', 'Meena', 'Both the same'],
      right: 'Both the same',
      hint: 'Cut every third of Ravi’s paratha in two. How many sixths does he eat?',
      explanation: 'Two thirds are four sixths. Meena only had smaller pieces!',
    }),
    asks({
      prompt: 'Which of these are as much as one half?',
      choices: ['3/6', '2/6', '5/8', '4/8'],
      right: ['3/6', '4/8'],
      hint: 'Look at the lower number first. What is half of it?',
      explanation: 'Three is half of six, and four is half of eight.',
    }),
    asksElsewhere({
      prompt: 'Papa’s phone shows its battery in eight bars. How full is the battery?',
      choices: ['3/4', '2/3', '1/4'],
      right: '3/4',
      hint: 'Take the bars in pairs. How many pairs are there, and how many are green?',
      explanation: 'Four pairs, and three are green: three quarters. Enough to call Nani!',
      visual: [askedPicture({ kind: 'fraction', parts: 8, shaded: 6 })],
    }),
  ],
};
