import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, taught, wide } from '../writing';

const lines = (pattern: 'branching' | 'parallel', label: string) => conceptPicture(label, { kind: 'veins', pattern });
const asked = (pattern: 'branching' | 'parallel') => askedPicture({ kind: 'veins', pattern });

const lesson: WrittenLesson = {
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
      text: 'Hold a leaf against the light. The lines are tiny pipes: they bring water and carry food away.',
      cues: [points('lines', { across: 0.65 })],
      participation: { en: 'Follow the thick line in the middle with your finger.', hi: 'बीच की मोटी रेखा पर उँगली चलाओ।' },
      visual: [wide('leaf', 'A leaf against the light')],
    }),
    taught({
      title: 'Like a net, or side by side',
      text: 'In a peepal leaf the lines branch like a net. In grass they run side by side.',
      cues: [points('net'), points('side')],
      participation: { en: 'Show it with your fingers: spread them, then close them.', hi: 'उँगलियों से दिखाओ: पहले फैलाओ, फिर मिलाओ।' },
      visual: [lines('branching', 'Lines that branch'), lines('parallel', 'Lines side by side')],
    }),
    taught({
      title: 'The nose knows',
      text: 'Rub a leaf of tulsi, mint or curry leaf between your fingers. Even in the dark you know which one it is!',
      participation: { en: 'Smell your fingers: aah!', hi: 'उँगलियाँ सूँघो: आह!' },
      visual: [wide('plant', 'A plant in the garden')],
      notice: 'Ask a grown-up which leaves you may rub. Some plants make the skin itch.',
    }),
  ],
  guide: [
    { title: 'Branching lines', text: 'Peepal, mango, rose and many more.', visual: [lines('branching', 'Lines that branch')] },
    { title: 'Lines side by side', text: 'Grass, rice, bamboo and banana.', visual: [lines('parallel', 'Lines side by side')] },
    { title: 'In the forest', text: 'High and low, each leaf reaches for its own bit of light.', visual: [wide('forest', 'A forest')] },
  ],
  worked: {
    title: 'Half a leaf',
    text: 'A goat has eaten almost all of it. Only this bit is left. Was it a mango leaf, or a blade of grass?',
    revealedText: 'The lines branch like a net. So it was a mango leaf!',
    visual: [lines('branching', 'A bit of a leaf')],
    revealedVisual: [lines('branching', 'A leaf whose lines branch')],
  },
  questions: [
    asks({
      prompt: 'Look at the lines of this leaf. How do they run?',
      choices: ['like a net', 'side by side', 'in circles'],
      right: 'side by side',
      hint: 'Follow one line with your finger. Does it meet another one on its way?',
      explanation: 'Side by side, like the lanes of a race.',
      visual: [asked('parallel')],
    }),
    asks({
      prompt: 'Bamboo is a kind of grass, even if it is taller than a house. Which leaf is from bamboo?',
      choices: [pictured('branching', asked('branching')), pictured('parallel', asked('parallel'))],
      right: 'parallel',
      hint: 'How do the lines run in a blade of grass?',
      explanation: 'Side by side, as in all grasses. Bamboo is a giant one!',
    }),
    asks({
      prompt: 'Your eyes are tied. How do you tell mint from curry leaf?',
      choices: ['I count the leaves', 'I rub and smell them', 'I feel if they are green'],
      right: 'I rub and smell them',
      hint: 'A colour can’t be felt. What comes out of the leaf when you press it?',
      explanation: 'One smells of chutney, the other one of dosa!',
    }),
    asksElsewhere({
      prompt: 'On the back of Nani’s hand you see bluish lines under the skin. What runs through them?',
      choices: ['blood', 'air', 'water from the soil'],
      right: 'blood',
      hint: 'A leaf has pipes, and so have we. What is ours filled with?',
      explanation: 'Blood brings food and air to all of her. Pipes, as in a leaf!',
    }),
  ],
};

export default lesson;
