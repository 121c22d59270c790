import { createState } from '../../lib/state';

/**
 * Where a voice is in its sentence, in seconds. It is told ten times a second: whoever draws it listens to it, and the
 * screen around is left alone.
 */
export const createVoicePlace = () => createState({ position: 0, duration: 0 });

export type VoicePlace = Pick<ReturnType<typeof createVoicePlace>, 'current' | 'subscribe'>;
