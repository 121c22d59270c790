/** What a turn at the microphone needs from whoever wants to hear a child. */
import type { VoiceConsentHeaders } from '../../account/voiceConsent';
import { ApiError } from '../../api/ApiError';
import type { VoiceLatency } from './voiceLatency';

const languages = ['en', 'hi', 'hinglish'] as const;
export type ConversationLanguage = (typeof languages)[number];

/** The service would guess at a language that it doesn't know. */
export function assertConversationLanguage(language: ConversationLanguage) {
  if (!languages.includes(language)) throw new ApiError('Choose a supported conversation language.', 0, 'invalid_language');
}

/** In bytes; what is recorded must be smaller. */
export const recordingLimit = 1_900_000;

/** Where a turn is: the microphone is being readied, open, closing; the recording is being readied, and understood. */
export type TurnStage = 'checking' | 'listening' | 'closing' | 'preparing' | 'recognising';

/** What each failure says. */
export interface TurnSentences {
  cancelled: string;
  slow: string;
  /** The device doesn't allow the microphone. */
  refused: string;
  /** The microphone doesn't start, can't be read, was taken away, or stopped by itself. */
  silent: string;
  unavailable: string;
  interrupted: string;
  stopped: string;
  /** Nothing usable was recorded. */
  unreadable: string;
}

export interface ListeningTurn {
  signal: AbortSignal;
  /** Names this kind of recording in its levels. */
  name: string;
  language: ConversationLanguage;
  says: TurnSentences;
  latency: VoiceLatency;
  /** Throws when the turn may not go on: its family or its screen is another one now. */
  check: () => void;
  /** Reads the parent's consent anew. */
  authorize: () => Promise<VoiceConsentHeaders>;
  onStage: (stage: TurnStage) => void;
}

export const turnCancelled = (message: string) => new ApiError(message, 0, 'cancelled');

interface Wait {
  signal: AbortSignal;
  limitMs?: number;
  says: Pick<TurnSentences, 'cancelled' | 'slow'>;
}

/** Waits for something that may never answer: until it does, its time is up, or the child has left. */
export async function within<Result>({ signal, limitMs = 12_000, says }: Wait, work: () => Promise<Result>): Promise<Result> {
  if (signal.aborted) throw turnCancelled(says.cancelled);
  let leave = () => {};
  let timer: ReturnType<typeof setTimeout> | undefined;
  const over = new Promise<never>((_, reject) => {
    leave = () => reject(turnCancelled(says.cancelled));
    timer = setTimeout(() => reject(new ApiError(says.slow, 0, 'timeout')), limitMs);
  });
  signal.addEventListener('abort', leave);
  try {
    return await Promise.race([work(), over]);
  } finally {
    clearTimeout(timer);
    signal.removeEventListener('abort', leave);
  }
}
