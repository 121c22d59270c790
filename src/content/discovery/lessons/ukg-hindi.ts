/*
 * Takes a child from one letter to words of two letters. The steps show न, join it with ल to make
 * नल, and then change the first letter to get चल. The questions repeat that path with new words:
 * hear the first sound, join two letters, exchange one, and read a sign in the street.
 */
import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, pictured, points, taught } from '../writing';

/**
 * Puts its words into one picture and labels it with the same words. For the third step that gives
 * two lines and the label "नल, चल", so the child can compare the old word with the new one.
 */
const written = (...lines: string[]) => [conceptPicture(lines.join(', '), { kind: 'word', lines })];
/**
 * Needs two names, because the choice is named in Hindi and the picture object in English. `right`
 * must repeat the Hindi one.
 */
const one = (label: string, object: string) => pictured(label, { type: 'object-groups', object, groups: [1], label: 'Picture choice' });
/**
 * Passes no label, unlike written, because here the word itself is what the child has to find out.
 */
const read = (word: string) => [askedPicture({ kind: 'word', lines: [word] })];

/**
 * Two cues carry a phrase with an exclamation mark: नल stands twice in its text, and चलो also
 * begins with चल, so the word alone would be ambiguous. घड़ी starts with घ just like घर, so the
 * first letter isn't enough to answer. The fruit answer is one choice made of two emojis, and
 * `right` has to contain both.
 */
export const lesson: WrittenLesson = {
  id: 'ukg-hindi',
  title: 'दो अक्षर, एक शब्द',
  grade: 'ukg',
  subject: 'Hindi',
  language: 'hi',
  version: 1,
  kind: 'starter',
  goal: 'दो अक्षर जोड़कर शब्द पढ़ेंगे।',
  away: 'मम्मी या पापा के साथ बाहर लगे बोर्ड देखो। एक छोटा शब्द पढ़कर सुनाओ!',
  teaching: [
    taught({
      title: 'अक्षर बोलता है',
      text: 'नाक की पहली आवाज़ बोलो: न! इसे ऐसे लिखते हैं।',
      cues: [points('इसे')],
      participation: { en: 'Touch your nose and say: naak!', hi: 'नाक छूकर बोलो: नाक!' },
      visual: written('न'),
    }),
    taught({
      title: 'न और ल मिले',
      text: 'न और ल को साथ बोलो: नल! नल से पानी आया।',
      cues: [points('नल', { phrase: 'नल!' })],
      participation: { en: 'Say it slowly, then fast: na, la, nal!', hi: 'पहले धीरे, फिर जल्दी बोलो: न, ल, नल!' },
      visual: written('नल'),
    }),
    taught({
      title: 'नल से चल',
      text: 'नल का पहला अक्षर गया, और च आया। अब बना चल! चलो घर।',
      cues: [points('चल', { phrase: 'चल!' })],
      participation: { en: 'Walk on the spot: chal, chal!', hi: 'अपनी जगह पर चलो: चल, चल!' },
      visual: written('नल', 'चल'),
    }),
  ],
  questions: [
    asks({
      prompt: 'यह मछली है। मछली किस अक्षर से शुरू होती है?',
      scene: 'मछली',
      choices: ['न', 'म', 'ल'],
      right: 'म',
      hint: 'मछली बोलना शुरू करो, और पहली आवाज़ पर रुक जाओ।',
      explanation: 'म! मछली का म, मम्मी का म।',
    }),
    asks({
      prompt: 'घ और र मिल गए! पढ़ो, क्या बना?',
      choices: [one('घर', 'house'), one('घड़ी', 'clock'), one('पेड़', 'tree')],
      right: 'घर',
      hint: 'दोनों अक्षर बोलो, और फिर जल्दी से साथ बोलो।',
      explanation: 'घ, र: घर! अंदर आ जाओ।',
      visual: read('घर'),
    }),
    asks({
      prompt: 'नल का पहला अक्षर गया, और फ आया। अब थाली में क्या है?',
      choices: ['🌸', '🍚', '🍎🍌'],
      right: '🍎🍌',
      hint: 'पहले फ बोलो, और फिर उसके पीछे ल।',
      explanation: 'फ, ल: फल! सेब भी, केला भी।',
      visual: read('फल'),
    }),
    asksElsewhere({
      prompt: 'सड़क के किनारे यह बोर्ड लगा है। इसे पढ़ो! यहाँ क्या रुकेगा?',
      choices: ['🚲', '🚌', '🚗'],
      right: '🚌',
      hint: 'पहला अक्षर ब है। अब दूसरा अक्षर उसके साथ बोलो।',
      explanation: 'ब, स: बस! देखो, वह आ भी गई।',
      visual: read('बस'),
    }),
  ],
};
