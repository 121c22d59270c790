/*
 * Builds one starter Hindi lesson on hearing the first sound of a word, with a page on red and
 * green in between. A small local helper turns object names into the picture list that a teaching
 * page takes, and the finished pages and questions end up in one exported object. The colour page
 * prepares the strawberry question and also supplies the word हरा, which the next page sets beside
 * हाथी.
 */
import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

/**
 * Puts the label first so that any number of object names can follow it, and returns a one-element
 * list because visual takes a list. For example, 'lotus', 'dog' becomes a single scene with two
 * objects, not two scenes.
 */
const sideBySide = (label: string, ...objects: string[]) => [illustratedScene(objects, label)];

/**
 * Objects are listed in the order of the cues: lotus before dog goes with कमल at 0.25 and कुत्ता
 * at 0.75, so reordering one means reordering the other. Answers rest on the Hindi names, not the
 * English ones: 🍌 is केला and fits क, 🪁 is पतंग and fits प, 🦚 is मोर and fits म.
 */
export const lesson: WrittenLesson = {
  id: 'lkg-hindi',
  title: 'पहली आवाज़',
  grade: 'lkg',
  subject: 'Hindi',
  language: 'hi',
  version: 1,
  kind: 'starter',
  goal: 'शब्द की पहली आवाज़ सुनेंगे।',
  away: 'घर में किसी के साथ “क” की चीज़ें ढूँढो: कप, कुर्सी, कंघी। कौन ज़्यादा ढूँढता है?',
  teaching: [
    taught({
      title: 'क से कमल',
      text: 'क, कमल! क, कुत्ता! दोनों क से शुरू हुए।',
      cues: [points('कमल', { across: 0.25 }), points('कुत्ता', { across: 0.75 })],
      participation: { en: 'Say the first sound: ka, ka!', hi: 'पहली आवाज़ बोलो: क, क!' },
      visual: sideBySide('कमल और कुत्ता', 'lotus', 'dog'),
    }),
    taught({
      title: 'लाल और हरा',
      text: 'सेब लाल है, टमाटर जैसा। पत्ता हरा है, घास जैसा।',
      cues: [points('लाल', { across: 0.25 }), points('हरा', { across: 0.75 })],
      participation: { en: 'What are you wearing? Name one colour.', hi: 'तुमने क्या पहना है? एक रंग बताओ।' },
      visual: sideBySide('लाल सेब और हरा पत्ता', 'apple', 'leaf'),
    }),
    taught({
      title: 'ह से हरा, ह से हाथी',
      text: 'हरा बोलो: ह! हाथी बोलो: ह! दोनों एक जैसे शुरू हुए।',
      cues: [points('हरा', { across: 0.25 }), points('हाथी', { across: 0.75 })],
      participation: { en: 'Blow on your hand: ha, ha!', hi: 'हथेली पर फूँको: ह, ह!' },
      visual: sideBySide('हरा पत्ता और हाथी', 'leaf', 'elephant'),
    }),
  ],
  questions: [
    asks({
      prompt: 'क से कमल! और क से क्या?',
      scene: 'कमल',
      choices: ['🍎', '🍌', '🐟'],
      right: '🍌',
      hint: 'हर नाम धीरे से बोलो। सबसे पहले क किसमें आता है?',
      explanation: 'क, केला! कमल की तरह।',
    }),
    asks({
      prompt: 'मुझे लाल चीज़ चाहिए। कौन-सी दोगे?',
      choices: ['🍓', '🍌', '🍃'],
      right: '🍓',
      hint: 'तीनों के रंग बोलो। टमाटर जैसा रंग किसका है?',
      explanation: 'स्ट्रॉबेरी लाल है! टमाटर जैसी लाल।',
    }),
    asks({
      prompt: 'पीला बोलो: प! प से और क्या शुरू होता है?',
      choices: ['🪁', '🐘', '🐟'],
      right: '🪁',
      hint: 'होंठ मिलाओ और खोलो: प! अब तीनों के नाम बोलो।',
      explanation: 'प, पीला! प, पतंग! उड़ गई।',
    }),
    asksElsewhere({
      prompt: 'मीरा का दोस्त एक पक्षी है। उसका नाम भी म से शुरू होता है। कौन है वह?',
      choices: ['🦆', '🦉', '🦚'],
      right: '🦚',
      hint: 'होंठ बंद करके गुनगुनाओ: म… अब तीनों के नाम बोलो।',
      explanation: 'म, मीरा! म, मोर! दोनों एक जैसे शुरू होते हैं।',
    }),
  ],
};
