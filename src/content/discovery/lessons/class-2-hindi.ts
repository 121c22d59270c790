/*
 * Teaches opposites in Hindi: dry and wet, up and down, alone and together. Each teaching step
 * tells a tiny story in which one state turns into or stands beside its opposite, and
 * illustrateDiscovery supplies the scene by the step's place. The first three questions take up
 * the same three pairs in the same order. The last brings a new pair, big and small, so it cannot
 * be answered by remembering a word from the lesson.
 */
import { askedPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

/**
 * Each question is built alike: the prompt names one state, one choice repeats that word, one is
 * its opposite and one belongs to neither. For the path these are सूखा, गीला and लंबा, and only
 * गीला is right, so a child who just looks for a word from the prompt goes wrong. The cues at 0.25
 * and 0.75 in the third step rely on the scene listing the single child before the children. In
 * the last question the ant and the elephant stand in the order in which they speak.
 */
export const lesson: WrittenLesson = {
  id: 'class-2-hindi',
  title: 'उलटी-पुलटी',
  grade: 'class-2',
  subject: 'Hindi',
  language: 'hi',
  version: 1,
  kind: 'starter',
  goal: 'उलटे मतलब वाले शब्द ढूँढेंगे।',
  away: 'घर में किसी के साथ उलटा खेल खेलो: वे “गरम” बोलें, तुम “ठंडा” बोलो। पहले कौन अटकता है?',
  teaching: [
    taught({
      title: 'सूखी और गीली',
      text: 'पहले मिट्टी सूखी थी। हमने पानी दिया, और अब वह गीली है।',
      cues: [points('पानी')],
      participation: { en: 'Water the plant: chhap, chhap!', hi: 'पौधे को पानी दो: छप, छप!' },
      visual: [],
    }),
    taught({
      title: 'ऊपर और नीचे',
      text: 'झूला ऊपर गया, और फिर नीचे आया। ऊपर का उलटा है नीचे।',
      cues: [points('ऊपर', { across: 0.3 }), points('नीचे', { across: 0.7 })],
      participation: { en: 'Stretch up, then touch your toes!', hi: 'हाथ ऊपर करो, फिर पैर छुओ!' },
      visual: [],
    }),
    taught({
      title: 'अकेले और साथ',
      text: 'यहाँ एक बच्ची अकेली है। वहाँ दो बच्चे साथ खेल रहे हैं। अकेले का उलटा है साथ।',
      cues: [points('अकेली', { across: 0.25 }), points('साथ', { across: 0.75 })],
      participation: { en: 'Clap alone, then clap with somebody!', hi: 'पहले अकेले ताली बजाओ, फिर किसी के साथ!' },
      visual: [],
    }),
  ],
  questions: [
    asks({
      prompt: 'सुबह रास्ता सूखा था। फिर बारिश हुई। अब रास्ता कैसा है?',
      choices: ['लंबा', 'गीला', 'सूखा'],
      right: 'गीला',
      scene: '🌧️',
      hint: 'बारिश में चप्पल पहनकर चलो। कैसी आवाज़ आई?',
      explanation: 'गीला! छप-छप, संभलकर चलो।',
    }),
    asks({
      prompt: 'पतंग ऊपर उड़ रही थी। डोर टूट गई! अब पतंग किधर आएगी?',
      choices: ['ऊपर', 'अंदर', 'नीचे'],
      right: 'नीचे',
      scene: '🪁',
      hint: 'हाथ को पतंग बनाओ, और डोर छोड़ दो।',
      explanation: 'नीचे! चलो, उसे पकड़ें।',
    }),
    asks({
      prompt: 'भारी डिब्बा पापा से अकेले नहीं उठा। दादी आईं! अब वे कैसे उठाएँगे?',
      choices: ['साथ मिलकर', 'अकेले', 'दूर से'],
      right: 'साथ मिलकर',
      scene: '📦',
      hint: 'डिब्बे का एक सिरा पापा ने पकड़ा। दूसरा कौन पकड़ेगा?',
      explanation: 'साथ मिलकर! एक, दो, तीन, और डिब्बा उठ गया।',
    }),
    asksElsewhere({
      prompt: 'चींटी बोली: यह लड्डू कितना बड़ा है! हाथी ने उलटी बात कही। क्या बोला?',
      choices: ['कितना छोटा है!', 'कितना मीठा है!', 'कितना बड़ा है!'],
      right: 'कितना छोटा है!',
      hint: 'हाथी बनकर ऊपर से लड्डू को देखो।',
      explanation: 'हाथी को वही लड्डू छोटा लगा! एक कौर, और गया।',
      visual: [askedPicture({ kind: 'animal', animals: ['ant', 'elephant'] })],
    }),
  ],
};
