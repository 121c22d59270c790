import { writeTemporaryFile } from '../../platform/temporaryFile';

/** Gives a file to audio that is only in memory; `prefix` names who it is for. */
export const temporaryAudio = (prefix: string, data: Uint8Array | string) =>
  writeTemporaryFile(`${prefix}-${Date.now()}-${Math.random().toString(36).slice(2)}.mp3`, data);
