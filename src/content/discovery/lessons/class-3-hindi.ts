import { askedPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

const read = (...lines: string[]) => [askedPicture({ kind: 'word', lines })];

const lesson: WrittenLesson = {
  id: 'class-3-hindi',
  title: 'हर शब्द का एक काम',
  grade: 'class-3',
  subject: 'Hindi',
  language: 'hi',
  version: 1,
  kind: 'starter',
  goal: 'देखेंगे कि वाक्य में कौन-सा शब्द क्या काम करता है।',
  away: 'रसोई में किसी चीज़ को बिना नाम लिए बताओ: वह कैसी है, उससे क्या करते हैं। घर वाले पहचान पाए?',
  teaching: [
    taught({
      title: 'क्या कर रही है?',
      text: 'मेहर दौड़ती है। “दौड़ती है” बताता है कि मेहर क्या कर रही है।',
      cues: [points('मेहर')],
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
      text: 'बारिश हुई, इसलिए मिट्टी गीली है। “इसलिए” बताता है कि आगे क्या हुआ।',
      cues: [points('बारिश', { across: 0.25 }), points('गीली', { across: 0.75 })],
      participation: { en: 'Finish it: I am hungry, so…', hi: 'पूरा करो: मुझे भूख लगी है, इसलिए…' },
      visual: [],
    }),
  ],
  questions: [
    asks({
      prompt: 'इस वाक्य में कौन-सा शब्द बताता है कि नाना क्या कर रहे हैं?',
      choices: ['अख़बार', 'पढ़ते हैं', 'नाना'],
      right: 'पढ़ते हैं',
      hint: 'वह शब्द ढूँढो जिसे तुम भी करके दिखा सकते हो।',
      explanation: '“पढ़ते हैं”! यही नाना का काम है।',
      visual: read('नाना अख़बार पढ़ते हैं।'),
    }),
    asks({
      prompt: 'हवा कैसी थी? वाक्य में से वह शब्द चुनो।',
      choices: ['ठंडी', 'हवा', 'चली'],
      right: 'ठंडी',
      hint: 'हवा से पहले देखो। वहाँ कौन-सा शब्द खड़ा है?',
      explanation: 'ठंडी हवा! ऊपर से कंबल ओढ़ लो।',
      visual: read('रात को ठंडी हवा चली।'),
    }),
    asks({
      prompt: '“आशा ने छाता खोला, … वह नहीं भीगी।” बीच में क्या आएगा?',
      choices: ['या', 'लेकिन', 'इसलिए'],
      right: 'इसलिए',
      hint: 'तीनों के साथ पूरा वाक्य बोलो। छाते ने क्या किया?',
      explanation: 'छाता खोला, इसलिए नहीं भीगी।',
    }),
    asksElsewhere({
      prompt: 'कबीर का पिल्ला खो गया। पर्चे पर क्या लिखें, कि लोग उसे पहचान लें?',
      choices: ['एक प्यारा पिल्ला खो गया है।', 'भूरा पिल्ला, एक कान सफ़ेद।', 'पिल्ला घर से भाग गया।'],
      right: 'भूरा पिल्ला, एक कान सफ़ेद।',
      hint: 'गली में दो पिल्ले मिले। किस लाइन से पता चलेगा कि कबीर का कौन-सा है?',
      explanation: 'भूरा, और एक कान सफ़ेद। देखो, वह रहा!',
    }),
  ],
};

export default lesson;
