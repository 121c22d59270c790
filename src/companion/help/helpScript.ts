import type { ConversationEntry, Exchange } from '../conversation/conversation';
import { isGoodbye } from '../conversation/goodbye';
import { goodbyeLine, inLanguage, type Moment } from '../conversation/moments';
import type { ConversationLanguage } from '../listening/turn';

interface HelpScript {
  language: ConversationLanguage;
  answer: (question: string, history: ConversationEntry[], signal: AbortSignal) => Promise<string>;
  /** The answer can be read while the voice is still on its way. */
  onReply: (reply: string) => void;
}

/** One question, one answer, and then the child tries again. */
export const helpScript =
  ({ language, answer, onReply }: HelpScript) =>
  async ({ signal, history, hear, think, say, remember }: Exchange): Promise<Moment | null> => {
    const question = await hear();
    if (!question) return 'noWords';
    if (isGoodbye(question)) {
      await say(inLanguage(goodbyeLine, language));
      return null;
    }
    const reply = await think(() => answer(question, history(), signal));
    onReply(reply);
    await say(reply);
    remember(question, reply);
    return 'yourTry';
  };
