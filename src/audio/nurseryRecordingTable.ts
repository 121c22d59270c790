/** Written by `npm run voices`. */
import type { NurseryRecording } from './nurseryRecordings';

export const NURSERY_RECORDINGS: Readonly<Record<string, NurseryRecording>> = {};
