/** How loud the microphone is at one moment of a recording. */
import * as v from 'valibot';
import { isLevel, SPEECH_TURN_LIMIT_MS } from './speechTurnGate';

const moment = {
  /** One name for each recording. */
  captureId: v.pipe(v.string(), v.regex(/^[\w-]{1,120}$/)),
  sequence: v.pipe(v.number(), v.safeInteger(), v.minValue(0)),
  elapsedMs: v.pipe(v.number(), v.minValue(0), v.maxValue(SPEECH_TURN_LIMIT_MS)),
  measurement: v.picklist(['peak', 'rms']),
};
const meter = v.variant('available', [
  v.object({ ...moment, available: v.literal(true), dbfs: v.custom<number>(isLevel) }),
  v.object({ ...moment, available: v.literal(false), dbfs: v.null() }),
]);
export type CaptureMeter = v.InferOutput<typeof meter>;

export const captureMeter = (
  captureId: string,
  sequence: number,
  elapsedMs: number,
  level: unknown,
  measurement: CaptureMeter['measurement'] = 'peak',
): CaptureMeter => {
  const at = { captureId, sequence, elapsedMs };
  return isLevel(level) ? { ...at, dbfs: level, available: true, measurement } : { ...at, dbfs: null, available: false, measurement };
};

export const validCaptureMeter = (value: unknown): value is CaptureMeter => v.is(meter, value);

/** From 0 for a silent room to 1; null for a moment that tells no level. */
export const captureVolume = (value: unknown) =>
  validCaptureMeter(value) && value.available ? Math.min(1, Math.max(0, (value.dbfs + 60) / 60)) : null;
