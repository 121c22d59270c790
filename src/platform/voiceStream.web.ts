export type { VoiceStream, VoiceStreamEvent } from './voiceStream';

export const findVoiceStream = () => null;
