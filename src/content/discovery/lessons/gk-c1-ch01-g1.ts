/*
 * Builds a class 1 lesson about the people whose work stands behind everyday things: teachers,
 * farmers and waste collectors. There are no shared picture constants; each picture is made where
 * it is used, so the same image can carry a different caption, as the collector with the truck
 * does in the guide and in the worked example. Each teaching step shows a small gallery of one job
 * with three captions. The guide boils each job down to one line, and the questions ask whose work
 * lies behind a thing or what would make it easier. The last one brings in a new job, the tailor.
 */
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, gallery, pictured, square, taught } from '../writing';

/**
 * The captions in a gallery follow an order that other places rely on. The farmer's third caption
 * is about carrying vegetables, and 'farmer-view-3' is captioned with vegetables, too; the
 * collector's second is about the truck, as is 'waste-collector-view-2'. Plain 'waste-collector'
 * goes with the first caption, the woman with two bins, which is why that question says 'her work'
 * and its hint speaks of two bins. Note the two spellings: the picture is 'waste-collector', the
 * choice 'waste collector', and `right` has to follow the choice.
 */
export const lesson: WrittenLesson = {
  id: 'gk-c1-ch01-g1',
  title: 'Many hands help us',
  grade: 'class-1',
  subject: 'General knowledge',
  language: 'en',
  version: 1,
  kind: 'chapter',
  goal: 'See whose work is behind the things around us.',
  away: 'With a grown-up, ask somebody who works near your home what they do first in the morning.',
  teaching: [
    taught({
      title: 'Teachers',
      text: 'A teacher writes on the board, reads aloud, and sits down beside you when it is hard.',
      participation: { en: 'What did your teacher show you today?', hi: 'आज तुम्हारी टीचर ने क्या दिखाया?' },
      visual: [gallery('teacher', 'She writes so that all can see.', 'He reads, and everybody listens.', 'She helps with a plant picture.')],
    }),
    taught({
      title: 'Farmers',
      text: 'Farmers plant rice in wet fields, turn the soil, and bring in the harvest.',
      participation: { en: 'Plant some rice: bend down, and up again!', hi: 'धान रोपो: झुको, और फिर खड़े हो जाओ!' },
      visual: [gallery('farmer', 'She plants young rice, one by one.', 'He turns the soil with a tractor.', 'Together they carry the vegetables.')],
    }),
    taught({
      title: 'Waste collectors',
      text: 'Waste collectors come early. They carry our waste away and sort what can be used again.',
      participation: { en: 'Call out to them in the morning: thank you!', hi: 'सुबह उनसे कहो: धन्यवाद!' },
      visual: [gallery('waste-collector', 'She brings two bins: a green and a blue one.', 'He loads the waste onto the truck.', 'They sort what can be used again.')],
    }),
  ],
  guide: [
    { title: 'A teacher', text: 'Helps people learn.', visual: [square('teacher', 'A teacher at the board')] },
    { title: 'A farmer', text: 'Grows what we eat.', visual: [square('farmer-view-3', 'Two farmers with their vegetables')] },
    { title: 'A waste collector', text: 'Takes our waste away.', visual: [square('waste-collector-view-2', 'A waste collector at his truck')] },
  ],
  worked: {
    title: 'The clean park',
    text: 'Yesterday there was a fair in the park, and paper lay everywhere. Today all is clean! Whose work was that?',
    revealedText: 'While we slept, waste collectors swept and carried it all away.',
    visual: [square('public-park', 'A clean park in the morning')],
    revealedVisual: [square('waste-collector-view-2', 'A waste collector at work')],
  },
  questions: [
    asks({
      prompt: 'Warm rice for lunch! Whose work came first?',
      choices: [pictured('farmer', square('farmer', 'A farmer')), pictured('teacher', square('teacher', 'A teacher')), pictured('waste collector', square('waste-collector', 'A waste collector'))],
      right: 'farmer',
      hint: 'Go back from the plate to the field. Who stood there in the water?',
      explanation: 'The farmer planted it in the wet field.',
      visual: [square('rice', 'A plate of rice')],
    }),
    asks({
      prompt: 'How can we make her work easier?',
      choices: ['Everything in one big bag', 'Peels here, paper there', 'Bags tied with many knots'],
      right: 'Peels here, paper there',
      hint: 'She brings two bins. What could each of them be for?',
      explanation: 'Two bins, two heaps. Then nobody has to sort out wet paper.',
      visual: [square('waste-collector', 'A waste collector')],
    }),
    asks({
      prompt: 'It hasn’t rained for many weeks. Whose work gets hard first?',
      choices: ['the teacher’s', 'the bus driver’s', 'the farmer’s'],
      right: 'the farmer’s',
      hint: 'Who works with plants? They are all thirsty now.',
      explanation: 'Without rain the farmer has to bring water to the field.',
    }),
    asksElsewhere({
      prompt: 'Here is your new school shirt! Whose work is behind it?',
      choices: ['a tailor’s', 'a baker’s', 'a plumber’s'],
      right: 'a tailor’s',
      hint: 'Find the stitches in your own sleeve. Who works with needle and thread?',
      explanation: 'A tailor cut the cloth and stitched it. One more pair of helping hands!',
      visual: [{ type: 'object-groups', object: 'shirt', groups: [1], label: 'A shirt' }],
    }),
  ],
};
