/*
 * Builds one class 3 lesson on telling leaves apart by the run of their lines and by smell.
 * Everything is put together once, when the module loads, and leaves it as the exported `lesson`
 * object. Two small helpers above that object make the vein pictures. The teaching steps, the
 * guide and the worked example draw on them, while the questions get their pictures from
 * `askedPicture`. The last question carries the idea of pipes over from leaves to the blood in a
 * hand.
 */
import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught, wide } from '../writing';

/**
 * Draws one leaf of a given pattern under a caption that the caller picks. The caption matters:
 * the guide may say 'Lines that branch', but the goat puzzle passes the neutral 'A leaf', because
 * there the kind of leaf is the answer.
 */
const lines = (pattern: 'branching' | 'parallel', label: string) => conceptPicture(label, { kind: 'veins', pattern });

/**
 * The order of the labels carries meaning. Peepal comes first and grass second, which fits the
 * cues of the second teaching step: 'net' at 0.25 and 'side' at 0.75. Swap the labels and those
 * cues have to swap, too.
 */
const both = conceptPicture('A peepal leaf and a blade of grass', { kind: 'veins', labels: ['Peepal', 'Grass'] });

/**
 * Each `right` repeats one of its choices word for word, so edit both together. The bamboo
 * question names its leaves just 'Leaf A' and 'Leaf B'. Its answer, Leaf B, holds as long as the
 * second leaf is the one with parallel lines, the same order as Peepal and Grass above. Questions
 * about a picture call `askedPicture` without a caption, since words like 'Lines side by side'
 * would give the answer away. Cue words such as 'lines', 'net' and 'leaf' occur in the text of
 * their own step, so rewording a text means checking its cues.
 */
export const lesson: WrittenLesson = {
  id: 'evs-la-c3-ch02-g06',
  title: 'Leaf detectives',
  grade: 'class-3',
  subject: 'EVS',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Recognise a leaf by its lines and its smell.',
  away: 'Collect three fallen leaves with a grown-up. Lay paper on them and rub with a pencil: their lines appear!',
  teaching: [
    taught({
      title: 'Pipes in the leaf',
      text: 'Hold a leaf against the light. Its lines are tiny pipes. They bring water in, and carry food away.',
      cues: [points('lines', { across: 0.65 })],
      participation: { en: 'Follow the thick line in the middle with your finger.', hi: 'बीच की मोटी रेखा पर उँगली चलाओ।' },
      visual: [wide('leaf', 'A leaf against the light')],
    }),
    taught({
      title: 'Like a net, or side by side',
      text: 'In a peepal leaf the lines branch like a net. In grass they run side by side.',
      cues: [points('net', { across: 0.25 }), points('side', { across: 0.75 })],
      participation: { en: 'Show it with your fingers: spread them, then close them.', hi: 'उँगलियों से दिखाओ: पहले फैलाओ, फिर मिलाओ।' },
      visual: [both],
    }),
    taught({
      title: 'The nose knows',
      text: 'Rub a marigold leaf, and smell your fingers. What a strong smell! Tulsi and mint smell quite different.',
      participation: { en: 'Smell your fingers: aah!', hi: 'उँगलियाँ सूँघो: आह!' },
      visual: [wide('plant', 'A marigold plant')],
      cues: [points('leaf', { across: 0.5 })],
      notice: 'Ask a grown-up which leaves you may rub. Some plants make the skin itch.',
    }),
  ],
  guide: [
    { title: 'Branching lines', text: 'Peepal, mango, rose and many more.', visual: [lines('branching', 'Lines that branch')] },
    { title: 'Lines side by side', text: 'Grass, rice, bamboo and banana.', visual: [lines('parallel', 'Lines side by side')] },
    { title: 'Smell', text: 'Marigold, tulsi, mint and curry leaf: each has its own.', visual: [wide('plant', 'A marigold plant')] },
  ],
  worked: {
    title: 'What did the goat eat?',
    text: 'This leaf fell from a goat’s mouth. Was it a mango leaf, or a blade of grass?',
    revealedText: 'Put them side by side. Its lines branch like a net, so it was a mango leaf!',
    visual: [lines('branching', 'A leaf')],
    revealedVisual: [conceptPicture('A mango leaf and a blade of grass', { kind: 'veins', labels: ['Mango', 'Grass'] })],
  },
  questions: [
    asks({
      prompt: 'Look at the lines of this leaf. How do they run?',
      choices: ['side by side', 'like a net', 'in circles'],
      right: 'side by side',
      hint: 'Follow one line with your finger. Does it meet another one on its way?',
      explanation: 'Side by side, like the lanes of a race.',
      visual: [askedPicture({ kind: 'veins', pattern: 'parallel' })],
    }),
    asks({
      prompt: 'Bamboo is a grass, taller than a house! Which leaf is from bamboo?',
      choices: ['Leaf A', 'Leaf B'],
      right: 'Leaf B',
      hint: 'How do the lines run in a blade of grass?',
      explanation: 'Side by side, as in all grasses. Bamboo is a giant one!',
      visual: [askedPicture({ kind: 'veins' })],
    }),
    asks({
      prompt: 'Power cut! Amma needs mint, not tulsi. How do you find it in the dark?',
      choices: ['Follow the lines', 'Hold up the leaves', 'Rub and smell them'],
      right: 'Rub and smell them',
      scene: '🌿 🌿',
      hint: 'Your eyes can’t help now. What else do you have?',
      explanation: 'Mint smells like green chutney. Found it!',
    }),
    asksElsewhere({
      prompt: 'Look at the bluish lines on the back of Nani’s hand. What runs through them?',
      choices: ['air', 'water from the soil', 'blood'],
      right: 'blood',
      hint: 'They are pipes, like the lines in a leaf. What comes out when you scrape your knee?',
      explanation: 'Blood! It carries food through her body, like the pipes in a leaf.',
    }),
  ],
};
