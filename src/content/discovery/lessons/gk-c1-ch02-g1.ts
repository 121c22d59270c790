/*
 * Assembles a class 1 lesson on places that belong to everybody: the library, the park and the
 * post office. Three pictures are made once and come back in the teaching steps, the guide and the
 * first question. The steps show what people do in each place, and the questions then turn to
 * sharing: borrowing, giving back, and telling common things from private ones.
 */
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, square, taught } from '../writing';

/**
 * Besides its step, guide entry and choice, this closes the worked example. That one opens on a
 * pile of books instead, so the place where Mira can borrow appears with the answer.
 */
const library = square('library', 'Children in a library');
/**
 * Three cues point into this picture, swing at 0.25, slide at 0.6 and bench at 0.85, in the order
 * in which the text names them. Another park picture needs all three checked.
 */
const park = square('public-park', 'Children in a park');
const postOffice = square('post-office', 'A post office');

/**
 * The cue 'Swing' has a capital because the word opens its sentence in the text; keep the two
 * spelled alike. In the first question `right` is 'library', the name given to `pictured`, not the
 * caption 'Children in a library'. The question about what belongs to everybody has two answers,
 * so its `right` is a list, and the prompt says 'Two of these'. Change the number of right choices
 * and the prompt must change with it.
 */
export const lesson: WrittenLesson = {
  id: 'gk-c1-ch02-g1',
  title: 'Yours, mine and everybody’s',
  grade: 'class-1',
  subject: 'General knowledge',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'Visit places that are there for all of us.',
  away: 'Which place near your home belongs to everybody? Go there with a grown-up and see who else has come.',
  teaching: [
    taught({
      title: 'The library',
      text: 'So many books! You take one home, read it, and bring it back. Then the next child reads it.',
      cues: [points('books', { across: 0.6 })],
      participation: { en: 'Open a pretend book. What is your story about?', hi: 'हवा में किताब खोलो। तुम्हारी कहानी किसके बारे में है?' },
      visual: [library],
    }),
    taught({
      title: 'The park',
      text: 'Swing and slide are for everybody. Grandparents come, too, and sit on the bench.',
      cues: [points('Swing', { across: 0.25 }), points('slide', { across: 0.6 }), points('bench', { across: 0.85 })],
      participation: { en: 'Swing with your whole body: up, and back!', hi: 'पूरे शरीर से झूलो: आगे, और पीछे!' },
      visual: [park],
    }),
    taught({
      title: 'The post office',
      text: 'Anybody may drop a letter into the red box. From here it travels all over India.',
      cues: [points('red', { across: 0.2 })],
      participation: { en: 'Drop your letter in: plop!', hi: 'अपनी चिट्ठी डालो: टप!' },
      visual: [postOffice],
    }),
  ],
  guide: [
    { title: 'Library', text: 'Borrow books here, and bring them back.', visual: [library] },
    { title: 'Park', text: 'Play, rest and meet others here.', visual: [park] },
    { title: 'Post office', text: 'Letters and parcels start here.', visual: [postOffice] },
  ],
  worked: {
    title: 'A book for one week',
    text: 'Mira loves this book, but the library is closing now. Must she buy it to read on?',
    revealedText: 'No! She borrows it, reads it at home, and brings it back next week.',
    visual: [square('books', 'A pile of books')],
    revealedVisual: [library],
  },
  questions: [
    asks({
      prompt: 'Asha wants to borrow a story for a week. Where does she go?',
      choices: [pictured('park', park), pictured('post office', postOffice), pictured('library', library)],
      right: 'library',
      hint: 'Look for the place with the full shelves.',
      explanation: 'In the library a thousand stories wait for her.',
    }),
    asks({
      prompt: 'Asha keeps her library book for a whole year. Who is waiting for it?',
      choices: ['nobody', 'the book shop', 'the next reader'],
      right: 'the next reader',
      hint: 'Look at the shelf in the library. There is a gap! Who comes and looks for the book?',
      explanation: 'Other children want to read it, too. It is everybody’s book.',
    }),
    asks({
      prompt: 'Two of these belong to everybody. Which ones?',
      choices: ['a bus stop', 'our kitchen', 'a playground', 'Papa’s bicycle'],
      right: ['a bus stop', 'a playground'],
      hint: 'Which ones may the neighbours use without asking you?',
      explanation: 'Anybody may wait at the bus stop and play in the playground.',
    }),
    asksElsewhere({
      prompt: 'There is a bench at the station. Who may sit on it?',
      choices: ['anybody', 'only grandparents', 'only the train driver'],
      right: 'anybody',
      hint: 'Is the bench like your chair at home, or like the swing in the park?',
      explanation: 'It is there for everybody. Move a little, and two can sit!',
    }),
  ],
};
