/** What a screen shows of a conversation. */
import type { WordTiming } from '../../audio/lesson/wordTiming';
import type { ConversationLanguage } from '../listening/turn';
import { momentOf, type ConversationPhase, type Moment } from './moments';

/** The line that is being said. */
export interface SpokenLine {
  text: string;
  words: readonly WordTiming[];
  /** Seconds. */
  position: number;
  duration: number;
  playing: boolean;
}

export interface Talk {
  phase: ConversationPhase;
  message: string;
  speech?: SpokenLine;
  /** How loud the child is, from 0 to 1; null while nobody can tell. */
  volume: number | null;
  /** Whom a grown-up has to ask for what is missing: the parent's consent, or the device's microphone. */
  issue?: 'consent' | 'microphone';
  /** The last answer, for those who read it. */
  reply: string;
}

export const silence: Talk = { phase: 'idle', message: '', volume: null, reply: '' };

export type TalkEvent =
  | { type: 'asked' }
  /** Null once there is nothing more to say. */
  | { type: 'moment'; moment: Moment | null }
  | { type: 'volume'; volume: number | null }
  | { type: 'blocked'; issue: 'consent' | 'microphone' }
  | { type: 'answered'; reply: string }
  | { type: 'speech'; speech: SpokenLine | undefined };

export const isTalking = ({ phase }: Pick<Talk, 'phase'>) => !['idle', 'waiting', 'error'].includes(phase);

/** A talk with one companion in one language. */
export const talkIn = (language: ConversationLanguage, name: string) =>
  function follow(talk: Talk, event: TalkEvent): Talk {
    switch (event.type) {
      case 'asked':
        return silence;
      case 'moment': {
        const next = event.moment ? momentOf(event.moment, language, name) : { phase: 'idle', message: '' } as const;
        const speech = next.phase === 'loading' || next.phase === 'speaking' ? talk.speech : undefined;
        return { ...talk, ...next, speech, volume: next.phase === 'listening' ? talk.volume : null };
      }
      case 'volume':
        return talk.phase === 'listening' ? { ...talk, volume: event.volume } : talk;
      case 'blocked':
        return { ...talk, issue: event.issue };
      case 'answered':
        return { ...talk, reply: event.reply };
      case 'speech':
        return { ...talk, speech: event.speech };
    }
  };
