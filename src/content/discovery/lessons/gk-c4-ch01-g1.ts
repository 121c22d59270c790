/*
 * Holds a class 4 lesson that follows waste after it leaves the home. The teaching keeps to the
 * real order: sorting into two bins, sorting again by hand, then rotting into compost. The later
 * parts lean on that order, because the questions reuse the bin rule, the danger of broken glass
 * and the difference between things that rot and things that don't. The last question goes one
 * step back and asks how to make less waste at all.
 */
import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, gallery, points, square, taught } from '../writing';

/**
 * Both bins have to be visible and easy to tell apart. The cues sit close together, green at 0.55
 * and blue at 0.66, so even a slightly different crop could put one on the wrong bin.
 */
const bins = square('waste-collector', 'A waste collector with a green and a blue bin');
/**
 * Used once, beside the guide entry for dry waste.
 */
const truck = square('waste-collector-view-2', 'A waste collector at his truck');
/**
 * This picture of people sorting by hand appears twice: where the gloves are explained, and in the
 * question about the broken jar, whose answer depends on those hands.
 */
const sorting = square('waste-collector-view-3', 'Two people sort waste');

/**
 * One question has two right answers, so right is a list there: 'a glass bottle' and 'old
 * newspapers', the two dry things among four choices. Its prompt says "two of these", and that
 * number must agree with the list. The other questions have a single string. In the buried-things
 * puzzle, 'green-ball' stands in both scenes while 'banana' gives way to 'wet-soil'; the ball that
 * stays the same is the answer. The gallery's three captions follow the order of the pictures
 * above: at the door, at the truck, sorting by hand.
 */
export const lesson: WrittenLesson = {
  id: 'gk-c4-ch01-g1',
  title: 'Where is “away”?',
  grade: 'class-4',
  subject: 'General knowledge',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Follow what we throw away.',
  away: 'Look into your bin at home with a grown-up. What is in there most? Could some of it be used again?',
  teaching: [
    taught({
      title: 'Green for wet, blue for dry',
      text: 'At seven the waste collector rings. Peels and leftovers go into the green bin, dry things into the blue one.',
      cues: [points('green', { across: 0.55 }), points('blue', { across: 0.66 })],
      participation: { en: 'Sort with me: banana peel, newspaper!', hi: 'मेरे साथ छाँटो: केले का छिलका, अखबार!' },
      visual: [bins],
    }),
    taught({
      title: 'Hands that sort',
      text: 'Later people pick out paper, glass and metal. They wear gloves, because broken glass cuts.',
      cues: [points('people')],
      participation: { en: 'Put on your gloves, and pick out the paper.', hi: 'दस्ताने पहनो, और कागज़ अलग करो।' },
      visual: [sorting],
    }),
    taught({
      title: 'Peels turn into soil',
      text: 'Wet waste rots and becomes compost, food for plants. But wet and dry together make a smelly mess.',
      cues: [points('compost', { across: 0.75 })],
      participation: { en: 'Hold your nose. Then smell fresh soil!', hi: 'नाक पकड़ो। फिर ताज़ी मिट्टी सूँघो!' },
      visual: [illustratedScene(['banana', 'wet-soil', 'sprout'], 'A banana, dark soil and a sprout')],
    }),
  ],
  guide: [
    { title: 'Who carries it', text: 'Waste collectors start work before most of us are awake.', visual: [gallery('waste-collector', 'She rings at every door.', 'He loads the truck.', 'They sort by hand.')] },
    { title: 'Wet', text: 'What was a plant or food: the green bin.', visual: [bins] },
    { title: 'Dry', text: 'Paper, plastic, metal, glass: the blue bin.', visual: [truck] },
  ],
  worked: {
    title: 'Buried in the garden',
    text: 'Kabir buries a banana peel and an old plastic ball. After a few months he digs there. What does he find?',
    revealedText: 'The peel has become soil. But the ball is still a ball: plastic doesn’t rot.',
    visual: [illustratedScene(['banana', 'green-ball'], 'A banana and a ball')],
    revealedVisual: [illustratedScene(['wet-soil', 'green-ball'], 'Soil and a ball')],
  },
  questions: [
    asks({
      prompt: 'After lunch you clear the table. What goes into the green bin?',
      choices: ['the milk packet', 'the mango peel', 'the newspaper'],
      right: 'the mango peel',
      hint: 'Which of them was part of something that you eat?',
      explanation: 'The peel. Next summer it feeds a plant!',
      visual: [bins],
    }),
    asks({
      prompt: 'Kept clean and dry, two of these can become something new. Which ones?',
      choices: ['a glass bottle', 'wet tea leaves', 'old newspapers', 'an onion peel'],
      right: ['a glass bottle', 'old newspapers'],
      hint: 'Look for the things that go into the blue bin.',
      explanation: 'Glass becomes glass, and paper becomes paper again.',
    }),
    asks({
      prompt: 'A jar broke. How do you hand the pieces to the waste collector?',
      choices: ['loose, in the dry bin', 'wrapped in paper and marked', 'hidden under the peels'],
      right: 'wrapped in paper and marked',
      hint: 'Soon somebody will sort this by hand. What keeps that hand safe?',
      explanation: 'Wrapped and marked, it can’t cut anybody.',
      visual: [sorting],
    }),
    asksElsewhere({
      prompt: 'After every party, thirty paper plates fill the bin. What leaves less waste next time?',
      choices: ['a larger bin', 'steel plates that we wash', 'pressing them flat'],
      right: 'steel plates that we wash',
      hint: 'After each idea, count again: how many plates are thrown away?',
      explanation: 'Steel plates come to the next party, too. And the one after that!',
    }),
  ],
};
