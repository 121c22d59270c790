/*
 * Teaches in Hindi that the verb tells when something happens, starting from कल, which can mean
 * the day before or the day after today. The cards go from past against future, to past against
 * present, to finished against still going on. Each shows its two verb forms as written lines. The
 * questions give a spoken sentence and ask what follows from its verb, and the last needs two
 * different कल in one sentence.
 */
import { conceptPicture } from '../../../pictures/concepts/conceptPicture';
import { illustratedScene } from '../../../pictures/teachingObjects/illustratedScene';
import type { WrittenLesson } from '../lesson';
import { asks, asksElsewhere, points, taught } from '../writing';

/**
 * Gives back a list with a single word picture, the form visual takes here. With two arguments the
 * forms stand on separate lines, and the description joins them with a comma, as in "पढ़ रही थी,
 * पढ़ रहे हैं".
 */
const written = (...lines: string[]) => [conceptPicture(lines.join(', '), { kind: 'word', lines })];

/**
 * The answers hang on verb endings, so a small change in a quoted sentence can change which choice
 * is right. देखेंगे is future and makes कल the coming day; देखा था would make it the past one. था
 * in the sentence about the tree says that it stood there once, and खा चुकी that the bowl is
 * empty. For मामा both verbs count: पहुँचा is done and लौटूँगा is still to come, so he is in the
 * village now. As elsewhere, right must be the exact text of one choice.
 */
export const lesson: WrittenLesson = {
  id: 'class-4-hindi',
  title: 'कौन-सा कल?',
  grade: 'class-4',
  subject: 'Hindi',
  language: 'hi',
  version: 1,
  kind: 'starter',
  goal: 'क्रिया सुनकर पहचानेंगे कि बात कब की है।',
  away: 'घर में किसी से पूछो: कल क्या खाया, और कल क्या खाएँगे? सुनो, क्रिया कैसे बदली।',
  teaching: [
    taught({
      title: 'दो कल',
      text: 'कल कबीर दौड़ा था। कल कबीर दौड़ेगा। “कल” वही है, पर क्रिया बताती है कि कौन-सा कल।',
      cues: [points('दौड़ा')],
      participation: { en: 'Point behind you for the first kal, ahead for the second.', hi: 'बीते कल के लिए पीछे इशारा करो, आने वाले के लिए आगे।' },
      visual: written('कल दौड़ा था।', 'कल दौड़ेगा।'),
    }),
    taught({
      title: 'तब और अब',
      text: 'पहले एक बच्ची पढ़ रही थी। अब दो बच्चे पढ़ रहे हैं। “थी” यानी तब, “हैं” यानी अब।',
      cues: [points('बच्ची', { across: 0.25 }), points('बच्चे', { across: 0.75 })],
      participation: { en: 'Say what you did this morning, and what you are doing now.', hi: 'बताओ: सुबह क्या कर रहे थे, और अब क्या कर रहे हो?' },
      visual: written('पढ़ रही थी', 'पढ़ रहे हैं'),
    }),
    taught({
      title: 'हो चुका, हो रहा',
      text: 'बारिश हो चुकी है। अंकुर बढ़ रहा है। “चुकी” यानी काम पूरा, “रहा” यानी अभी चल रहा है।',
      cues: [points('बारिश', { across: 0.25 }), points('अंकुर', { across: 0.75 })],
      participation: { en: 'Name one thing that you have already finished today.', hi: 'एक काम बताओ जो आज पूरा कर चुके हो।' },
      visual: written('हो चुकी है', 'बढ़ रहा है'),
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
      prompt: 'नानी आँगन दिखाकर कहती हैं: “यहाँ आम का पेड़ था।” इससे क्या पता चला?',
      choices: ['पेड़ आज भी है', 'पेड़ कल लगेगा', 'पेड़ अब नहीं है'],
      right: 'पेड़ अब नहीं है',
      hint: 'पेड़ होता, तो नानी कहतीं: “यहाँ पेड़ है।” उन्होंने क्या कहा?',
      explanation: '“था” यानी पहले था, अब नहीं। पर नानी को उसके आम आज भी याद हैं!',
      visual: [illustratedScene(['mango'], 'आम')],
    }),
    asks({
      prompt: 'आशा कहती है: “मैं खीर खा चुकी हूँ।” उसकी कटोरी कैसी है?',
      choices: ['खाली', 'आधी भरी', 'पूरी भरी'],
      right: 'खाली',
      hint: '“खा रही हूँ” और “खा चुकी हूँ”: किसमें काम पूरा हो गया?',
      explanation: 'खा चुकी, यानी सब खत्म। अब कटोरी धो लो, आशा!',
    }),
    asksElsewhere({
      prompt: 'मामा फ़ोन पर बोले: “मैं कल गाँव पहुँचा, और कल लौटूँगा।” मामा अभी कहाँ हैं?',
      choices: ['रास्ते में', 'शहर में', 'गाँव में'],
      right: 'गाँव में',
      hint: 'दोनों “कल” अलग हैं। कौन-सी बात हो चुकी है?',
      explanation: 'पहुँच चुके हैं, और लौटना बाकी है। मामा गाँव में आम खा रहे हैं!',
    }),
  ],
};
