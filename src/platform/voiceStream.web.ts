/** No screen shows this yet. */
export type { VoiceStream, VoiceStreamEvent } from './voiceStream';

export const findVoiceStream = () => null;
