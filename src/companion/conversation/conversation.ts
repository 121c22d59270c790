/** Leads one exchange at a time between a child and a companion, and tells each of its moments. */
import { createQueue } from '../../lib/ownedQueue';
import { longestTranscript } from '../listening/transcribeTurn';
import { failureMoment, type Moment, type Stage } from './moments';

export interface ConversationEntry {
  role: 'user' | 'assistant';
  content: string;
}
const rememberedEntries = 8;
const rememberedLength = 1400;

/** What a companion can do. Everything ends soon once its signal is aborted. */
export interface Companion {
  /** Fails for a child who may not talk with the companion now. */
  authorize: (signal: AbortSignal) => Promise<void>;
  /** The child's words; empty when there were none. */
  listen: (signal: AbortSignal) => Promise<string>;
  /** Says one line to its end, and tells when it begins to sound. */
  speak: (text: string, signal: AbortSignal, onStarted: () => void) => Promise<void>;
  /** Null when the exchange is over and there is nothing to say about it. */
  onMoment: (moment: Moment | null) => void;
}

export interface Exchange {
  signal: AbortSignal;
  /** What was said before, oldest first. */
  history: () => ConversationEntry[];
  hear: () => Promise<string>;
  think: <Answer>(work: () => Promise<Answer>) => Promise<Answer>;
  say: (text: string, signal?: AbortSignal) => Promise<void>;
  remember: (question: string, answer: string) => void;
}

const left = () => new Error('This exchange is over.');

/** The script leads through an exchange that was authorized, and gives the moment it ends with. */
export function createConversation({ authorize, listen, speak, onMoment }: Companion, script: (exchange: Exchange) => Promise<Moment | null>) {
  const afterTheLast = createQueue();
  let current: AbortController | undefined;
  let entries: readonly ConversationEntry[] = [];

  function finish(exchange: AbortController, moment: Moment | null) {
    if (current !== exchange) return;
    current = undefined;
    exchange.abort();
    onMoment(moment);
  }

  async function run(exchange: AbortController) {
    const { signal } = exchange;
    let stage: Stage = 'checking';
    /** Only as long as nobody has ended the exchange. */
    const step = async <Result>(next: Stage, moment: Moment, work: () => Promise<Result>) => {
      if (signal.aborted) throw left();
      stage = next;
      onMoment(moment);
      const result = await work();
      if (signal.aborted) throw left();
      return result;
    };
    const say: Exchange['say'] = async (text, sentence = signal) => {
      if (sentence.aborted) return;
      await step('loading', 'gettingReady', () => speak(text, sentence, () => !signal.aborted && !sentence.aborted && onMoment('speaking')));
    };

    try {
      await step('checking', 'consent', () => authorize(signal));
      const ending = await script({
        signal,
        history: () => entries.map((entry) => ({ ...entry })),
        hear: async () => (await step('listening', 'readying', () => listen(signal))).trim().slice(0, longestTranscript),
        think: (work) => step('thinking', 'thinking', work),
        say,
        remember(question, answer) {
          const said: ConversationEntry[] = [
            { role: 'user', content: question },
            { role: 'assistant', content: answer.slice(0, rememberedLength) },
          ];
          entries = [...entries, ...said].slice(-rememberedEntries);
        },
      });
      finish(exchange, ending);
    } catch (error) {
      finish(exchange, failureMoment(error, stage));
    }
  }

  const stop = () => void (current && finish(current, null));
  return {
    /** Begins an exchange, or ends the one that runs. */
    start: async () => {
      if (current) return stop();
      const exchange = new AbortController();
      current = exchange;
      await afterTheLast(() => run(exchange));
    },
    stop,
    /** Ends the exchange with a failure that was found beside it. */
    reject: (error: unknown) => void (current && finish(current, failureMoment(error, 'checking'))),
  };
}
