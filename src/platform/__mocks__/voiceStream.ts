import type { VoiceStream } from '../voiceStream';

/** The test's own module, where the device has one. */
export const device: { stream: VoiceStream | null } = { stream: null };

export const findVoiceStream = () => device.stream;
