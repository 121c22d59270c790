/** No screen shows this yet. */
import type { ConversationEntry, Exchange } from '../conversation/conversation';
import { goodbyeLine, inLanguage, type Moment } from '../conversation/moments';
import type { ConversationLanguage } from '../listening/turn';
import type { CompanionAnswer } from './answerTurn';
import { returnPrompt } from './greetingTexts';
import { classifyUtterance, type ConversationActivity } from './utterance';

/** What leads over to an activity. */
const activityLines: Readonly<Record<ConversationActivity, readonly [english: string, hindi: string, hinglish: string]>> = {
  counting: [
    'Let’s choose a number activity for your child’s class.',
    'चलिए, आपके बच्चे की कक्षा के लिए संख्याओं की गतिविधि चुनते हैं।',
    'Chaliye, aapke bachche ki class ke liye numbers ki activity chunte hain.',
  ],
  addition: [
    'Let’s look at the maths activities for your child’s class.',
    'चलिए, आपके बच्चे की कक्षा की गणित गतिविधियाँ देखते हैं।',
    'Chaliye, aapke bachche ki class ki maths activities dekhte hain.',
  ],
  groups: [
    'Let’s choose a maths activity for your child’s class.',
    'चलिए, आपके बच्चे की कक्षा के लिए गणित की गतिविधि चुनते हैं।',
    'Chaliye, aapke bachche ki class ke liye maths ki activity chunte hain.',
  ],
  compare: [
    'Let’s explore the maths activities for your child’s class.',
    'चलिए, आपके बच्चे की कक्षा की गणित गतिविधियाँ खोजते हैं।',
    'Chaliye, aapke bachche ki class ki maths activities khojte hain.',
  ],
  story: [
    'A story sounds lovely! Let’s choose one to read together.',
    'कहानी सुनना अच्छा रहेगा! चलिए, साथ पढ़ने के लिए एक कहानी चुनते हैं।',
    'Story sunna achchha rahega! Chaliye, saath padhne ke liye ek story chunte hain.',
  ],
  letters: [
    'Let’s choose a language activity to explore together.',
    'चलिए, साथ सीखने के लिए भाषा की एक गतिविधि चुनते हैं।',
    'Chaliye, saath seekhne ke liye language ki ek activity chunte hain.',
  ],
  nature: [
    'Let’s choose a discovery activity for your child’s class.',
    'चलिए, आपके बच्चे की कक्षा के लिए खोज की एक गतिविधि चुनते हैं।',
    'Chaliye, aapke bachche ki class ke liye discovery ki ek activity chunte hain.',
  ],
};

interface HomeScript {
  language: ConversationLanguage;
  /** The companion's own greeting, if the child has not heard it today. */
  greeting: (signal: AbortSignal) => Promise<string | null>;
  /**
   * Called once the companion's own greeting has been said to its end, and not after the short
   * prompt.
   */
  didGreet: (signal: AbortSignal) => Promise<void>;
  /** Hands over each sentence as soon as it can be said. */
  answer: (question: string, history: ConversationEntry[], signal: AbortSignal, onSentence: Exchange['say']) => Promise<CompanionAnswer>;
  /** Learns of the activity that ends the conversation. */
  handOver: (activity: ConversationActivity) => void;
}

/** A talk that goes from question to question, until the child is silent, says goodbye or wants to do something. */
export const homeScript =
  ({ language, greeting, didGreet, answer, handOver }: HomeScript) =>
  async ({ signal, history, hear, think, say, remember }: Exchange): Promise<Moment | null> => {
    const welcome = await greeting(signal);
    // inLanguage takes its lines in the order English, Hindi, Hinglish, so the prompt's record is
    // laid out that way.
    await say(welcome ?? inLanguage([returnPrompt.en, returnPrompt.hi, returnPrompt.hinglish], language));
    // Stands after the say: a greeting that is broken off by an error leaves the day unmarked, and
    // the child hears it next time.
    if (welcome) await didGreet(signal);
    for (;;) {
      const question = await hear();
      if (!question) return 'noWords';
      // Gives 'goodbye', 'answer' for a question or a refusal, an activity for a plain wish, or
      // undefined where the words decide nothing.
      const meant = classifyUtterance(question);
      if (meant === 'goodbye') {
        await say(inLanguage(goodbyeLine, language));
        return null;
      }
      // A plain wish skips the service, and its empty answer is never remembered because the
      // activity returns first. Otherwise say goes along, so the sentences are spoken while the
      // answer is still being fetched, and the reply needs no saying here.
      const reply = meant && meant !== 'answer' ? { answer: '', activity: meant } : await think(() => answer(question, history(), signal, say));
      // “What is counting?” means 'answer', so a suggested activity is ignored and the talk goes
      // on. With “Tigers can swim” the meaning is undefined, and a suggestion of 'nature' ends the
      // talk after the answer was heard.
      const activity = meant === 'answer' ? undefined : reply.activity;
      if (activity) {
        await say(inLanguage(activityLines[activity], language));
        // Comes after the line was said, so a talk broken off during it opens no activity. The
        // null that follows is what lets homeConversation.ts pass the choice on.
        handOver(activity);
        return null;
      }
      // Only answered turns enter the history for the next question; goodbyes and activities have
      // returned before this.
      remember(question, reply.answer);
    }
  };
