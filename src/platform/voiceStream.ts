/** No screen shows this yet. */
import { requireOptionalNativeModule } from 'expo';

export type VoiceStreamEvent = { tag: string } & (
  | { kind: 'progress'; playing: boolean; position: number; duration: number }
  | { kind: 'answer'; data: unknown }
);

/** Speaks while the rest of a line or of an answer is still being made. It sends its own requests. */
export interface VoiceStream {
  /** Settles when the line was heard to its end. */
  play(tag: string, request: string, token: string, child: string, consent: string): Promise<void>;
  /** Settles when the last message of the answer was reported. */
  answer(tag: string, request: string, token: string, child: string, consent: string): Promise<void>;
  cancel(tag: string): void;
  addListener(event: 'TembariVoiceStream', listen: (event: VoiceStreamEvent) => void): { remove: () => void };
}

/** Null on devices without it. */
export const findVoiceStream = () => requireOptionalNativeModule<VoiceStream>('TembariVoiceStream');
