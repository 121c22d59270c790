/*
 * Teaches in Hindi that each word in a sentence has a job: one tells the action, one describes a
 * thing, and one joins cause and result. Three cards introduce these jobs in that order, and the
 * first three questions test them in the same order. Two of those questions show a sentence to
 * search, built by the small local helper; the other two use an emoji scene. The last question
 * asks for describing words in a notice about a lost puppy, where they have a practical use.
 */
import { askedPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

/**
 * Returns an array with one picture, so the result can be given to visual as it is. Each argument
 * becomes one line: the call for नाना passes one, the call for हवा passes two and so breaks the
 * sentence after रात को.
 */
const read = (...lines: string[]) => [askedPicture({ kind: 'word', lines })];

/**
 * For the first two questions all the choices are taken from the sentence in the picture, so a new
 * sentence needs new choices, and right must still equal one of them exactly. In the third, छाता
 * खोला is the cause and नहीं भीगी the result, which is why इसलिए fits and या or लेकिन does not. In
 * the last, "प्यारा" could describe many puppies, but the brown coat with one white ear picks out
 * one.
 */
export const lesson: WrittenLesson = {
  id: 'class-3-hindi',
  title: 'हर शब्द का एक काम',
  grade: 'class-3',
  subject: 'Hindi',
  language: 'hi',
  version: 1,
  kind: 'starter',
  goal: 'देखेंगे कि कौन-सा शब्द हमें क्या बताता है।',
  away: 'रसोई में किसी चीज़ को बिना नाम लिए बताओ: वह कैसी है, उससे क्या करते हैं। घर वाले पहचान पाए?',
  teaching: [
    taught({
      title: 'क्या कर रहा है?',
      text: 'रोहन क्या कर रहा है? दौड़ रहा है! “दौड़” से पता चला कि वह क्या कर रहा है।',
      cues: [points('दौड़')],
      participation: { en: 'Do something, and say its word!', hi: 'कुछ करो, और उसका शब्द बोलो!' },
      visual: [],
    }),
    taught({
      title: 'कैसी गेंद?',
      text: 'गेंद लाओ! कैसी गेंद? लाल गेंद। “लाल” बताता है कि गेंद कैसी है।',
      cues: [points('लाल')],
      participation: { en: 'Describe your shirt with two words.', hi: 'अपनी कमीज़ के लिए दो शब्द बोलो: कैसी है?' },
      visual: [],
    }),
    taught({
      title: 'इसलिए जोड़ता है',
      text: 'बारिश हुई, इसलिए मिट्टी गीली है। “इसलिए” ने दोनों बातें जोड़ दीं।',
      cues: [points('बारिश', { across: 0.25 }), points('गीली', { across: 0.75 })],
      participation: { en: 'Finish it: I am hungry, so…', hi: 'पूरा करो: मुझे भूख लगी है, इसलिए…' },
      visual: [],
    }),
  ],
  questions: [
    asks({
      prompt: 'नाना क्या कर रहे हैं? वाक्य में ढूँढो।',
      choices: ['अखबार', 'पढ़ रहे हैं', 'नाना'],
      right: 'पढ़ रहे हैं',
      hint: 'नाना बनकर बैठो। क्या करके दिखाओगे?',
      explanation: 'पढ़ रहे हैं! चलो, उन्हें आराम से पढ़ने दो।',
      visual: read('नाना अखबार पढ़ रहे हैं।'),
    }),
    asks({
      prompt: 'हवा कैसी थी? वाक्य में ढूँढो।',
      choices: ['ठंडी', 'हवा', 'चली'],
      right: 'ठंडी',
      hint: 'वाक्य फिर पढ़ो, और पूछो: कैसी हवा?',
      explanation: 'ठंडी हवा! चलो, कंबल ओढ़ लो।',
      visual: read('रात को', 'ठंडी हवा चली।'),
    }),
    asks({
      prompt: 'आशा ने छाता खोला। वह नहीं भीगी। दोनों बातें कौन-सा शब्द जोड़ेगा?',
      choices: ['या', 'इसलिए', 'लेकिन'],
      right: 'इसलिए',
      scene: '☔',
      hint: 'तीनों शब्द बारी-बारी से बीच में बोलो। बात कब बनी?',
      explanation: 'छाता खोला, इसलिए नहीं भीगी।',
    }),
    asksElsewhere({
      prompt: 'कबीर का पिल्ला खो गया। पर्चे पर क्या लिखें, ताकि लोग उसे पहचान लें?',
      choices: ['एक प्यारा पिल्ला खो गया है।', 'भूरा पिल्ला, एक कान सफ़ेद।', 'पिल्ला घर से भाग गया।'],
      right: 'भूरा पिल्ला, एक कान सफ़ेद।',
      scene: '🐾 🐾 🐾',
      hint: 'गली में दो पिल्ले मिले। किस लाइन से पता चलेगा कि कबीर का कौन-सा है?',
      explanation: 'भूरा, और एक कान सफ़ेद। देखो, वह रहा!',
    }),
  ],
};
