import { conceptPicture } from '../../../pictures/concepts/conceptPicture';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

const written = (...lines: string[]) => [conceptPicture(lines.join(', '), { kind: 'word', lines })];

const lesson: WrittenLesson = {
  id: 'class-4-hindi',
  title: 'कौन-सा कल?',
  grade: 'class-4',
  subject: 'Hindi',
  language: 'hi',
  version: 1,
  kind: 'starter',
  goal: 'क्रिया से पता करेंगे कि बात कब की है और किसकी।',
  away: 'घर में किसी से पूछो: कल क्या खाया, और कल क्या खाएँगे? सुनो, क्रिया कैसे बदली।',
  teaching: [
    taught({
      title: 'दो कल',
      text: 'कल मीरा दौड़ी थी। कल मीरा दौड़ेगी। “कल” वही है, पर क्रिया बताती है कि कौन-सा कल।',
      cues: [points('दौड़ी', { phrase: 'दौड़ी थी' })],
      participation: { en: 'Point behind you for the first kal, ahead for the second.', hi: 'बीते कल के लिए पीछे इशारा करो, आने वाले के लिए आगे।' },
      visual: written('कल दौड़ी थी।', 'कल दौड़ेगी।'),
    }),
    taught({
      title: 'एक पढ़े, दो पढ़ें',
      text: 'एक बच्ची पढ़ रही है। दो बच्चे पढ़ रहे हैं। क्रिया बताती है कि एक है या ज़्यादा।',
      cues: [points('बच्ची', { across: 0.25 }), points('बच्चे', { across: 0.75 })],
      participation: { en: 'Say it for yourself, then for your whole class.', hi: 'पहले अपने लिए बोलो, फिर पूरी कक्षा के लिए।' },
      visual: [],
    }),
    taught({
      title: 'पहले क्या हुआ?',
      text: 'अंकुर निकलने से पहले बारिश हुई थी। वाक्य में अंकुर पहले आया, पर असल में बारिश!',
      cues: [points('अंकुर', { across: 0.75 }), points('बारिश', { across: 0.25 })],
      participation: { en: 'Play it in the true order: rain, then sprout!', hi: 'सही क्रम में करके दिखाओ: पहले बारिश, फिर अंकुर!' },
      visual: [],
    }),
  ],
  questions: [
    asks({
      prompt: '“कल हम मेला देखेंगे।” यह कौन-सा कल है?',
      choices: ['बीता हुआ कल', 'आने वाला कल', 'दोनों हो सकते हैं'],
      right: 'आने वाला कल',
      hint: 'आखिरी शब्द पढ़ो। मेला देख लिया, या अभी देखना है?',
      explanation: '“देखेंगे” यानी अभी बाकी है। आज जल्दी सो जाओ!',
    }),
    asks({
      prompt: 'दादा और दादी बरामदे में बैठे हैं। वे चाय …',
      choices: ['पी रहा है', 'पी रही है', 'पी रहे हैं'],
      right: 'पी रहे हैं',
      hint: 'कप गिनो। एक जन पी रहा है, या दो?',
      explanation: 'दो जन हैं, इसलिए “पी रहे हैं”।',
    }),
    asks({
      prompt: '“सोने से पहले आशा ने कहानी पढ़ी।” पहले क्या हुआ?',
      choices: ['आशा सो गई', 'आशा ने कहानी पढ़ी', 'दोनों एक साथ'],
      right: 'आशा ने कहानी पढ़ी',
      hint: 'आँखें बंद करके वाक्य करके देखो। क्या तुम सोते हुए पढ़ सकते हो?',
      explanation: 'पहले कहानी, फिर नींद। शुभ रात्रि, आशा!',
    }),
    asksElsewhere({
      prompt: 'मामा फ़ोन पर बोले: “मैं कल गाँव पहुँचा, और कल लौटूँगा।” मामा अभी कहाँ हैं?',
      choices: ['रास्ते में', 'अपने घर', 'गाँव में'],
      right: 'गाँव में',
      hint: 'दोनों “कल” अलग हैं। कौन-सी बात हो चुकी है?',
      explanation: 'पहुँच चुके हैं, और लौटना बाकी है। मामा गाँव में आम खा रहे हैं!',
    }),
  ],
};

export default lesson;
