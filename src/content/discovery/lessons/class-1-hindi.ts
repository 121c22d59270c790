/*
 * Teaches the long आ sound by setting words with and without its sign side by side. Each teaching
 * step shows its words as a written card, and illustrateDiscovery puts a scene in front of the
 * first two; its list for the third step is empty, so there the sentence stands alone. The
 * questions go from last letters to whole words, then to a sentence and a sign at a station. Two
 * small helpers make the word cards, one for teaching and one for asking.
 */
import { askedPicture, conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

/**
 * The words on the card are also its label, joined by commas: `written('कम', 'काम')` is labelled
 * “कम, काम”. That suits teaching, where nothing has to be kept back.
 */
const written = (...lines: string[]) => [conceptPicture(lines.join(', '), { kind: 'word', lines })];
/**
 * The same kind of card for a question, but made by askedPicture and without handing over a label.
 * The words are what the child has to read, so do not swap this for `written`, whose label spells
 * them out.
 */
const read = (...lines: string[]) => [askedPicture({ kind: 'word', lines })];

/**
 * The wrong choices turn on the sign being taught: जाल without it is जल, and कमल and नल end in ल
 * where माला ends in ला. In the third question the three choices differ only in the first word, so
 * the card must begin with नाना का for the answer to hold. The last question has emoji as choices,
 * so reading चाय is the only way to ☕; a written choice could be matched by its shape alone.
 */
export const lesson: WrittenLesson = {
  id: 'class-1-hindi',
  title: 'डंडे का कमाल',
  grade: 'class-1',
  subject: 'Hindi',
  language: 'hi',
  version: 1,
  kind: 'starter',
  goal: 'आ की मात्रा से आवाज़ लंबी करेंगे।',
  away: 'किसी डिब्बे या अखबार पर आ की मात्रा ढूँढो। हर मात्रा पर आवाज़ लंबी करके बोलो!',
  teaching: [
    taught({
      title: 'ल से ला',
      text: 'ल के पास एक डंडा आया, तो ला बना। सुनो: केला!',
      cues: [points('केला')],
      participation: { en: 'Stretch it: kelaaa!', hi: 'खींचकर बोलो: केलाऽऽ!' },
      visual: written('केला'),
    }),
    taught({
      title: 'छोटी और लंबी',
      text: 'कम बोलो: आवाज़ छोटी है। काम बोलो: अब लंबी हो गई!',
      cues: [points('कम'), points('काम')],
      participation: { en: 'Open your arms for the long one: kaam!', hi: 'लंबी आवाज़ पर हाथ फैलाओ: काम!' },
      visual: written('कम', 'काम'),
    }),
    taught({
      title: 'पूरा वाक्य',
      text: 'अब साथ पढ़ो: काका का बाजा बजा। हर डंडे पर आवाज़ लंबी!',
      cues: [points('काका')],
      participation: { en: 'Play your baaja: pom, pom!', hi: 'अपना बाजा बजाओ: पों, पों!' },
      visual: written('काका का बाजा बजा।'),
    }),
  ],
  questions: [
    asks({
      prompt: 'केला बोलो: आखिर में ला आता है। ला और किसमें है?',
      scene: 'केला',
      choices: ['कमल', 'माला', 'नल'],
      right: 'माला',
      hint: 'हर शब्द का आखिरी अक्षर देखो। डंडा किसके पास है?',
      explanation: 'माला! ल के साथ डंडा, तो ला।',
    }),
    asks({
      prompt: 'मछुआरा पानी में क्या फेंकता है?',
      scene: 'मछली',
      choices: ['जाल', 'जल', 'नल'],
      right: 'जाल',
      hint: 'तीनों को बोलकर पढ़ो। डंडा देखो, तो आवाज़ लंबी करो।',
      explanation: 'जाल! डंडा हटाओ, तो सिर्फ जल बचेगा।',
    }),
    asks({
      prompt: 'इसे पढ़ो। किसका बाजा बजा?',
      choices: ['दादा का', 'काका का', 'नाना का'],
      right: 'नाना का',
      hint: 'सबसे पहला शब्द पढ़ो। हर डंडे पर आवाज़ लंबी करो।',
      explanation: 'नाना का! सब नाचने लगे।',
      visual: read('नाना का बाजा बजा।'),
    }),
    asksElsewhere({
      prompt: 'स्टेशन पर यह बोर्ड लगा है। यहाँ क्या मिलेगा?',
      choices: ['🍚', '☕', '🥭'],
      right: '☕',
      hint: 'पहले चा पढ़ो। अब अगला अक्षर उसके साथ बोलो।',
      explanation: 'चाय! गरम चाय, गरम चाय!',
      visual: read('चाय'),
    }),
  ],
};
