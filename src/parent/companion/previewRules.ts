/*
 * Holds the preview's choices and two pure conversions, from an angle to a stage point and from a
 * playback position to a loudness.
 */
import type { CompanionState, StagePoint } from '../../companion/channel';
import { PREVIEW_SPEECH_ENVELOPE } from './previewSpeech';

export const previewPoses: readonly { label: string; state: CompanionState }[] = [
  { label: 'Rest', state: 'idle' },
  { label: 'Wave', state: 'waving' },
  { label: 'Listen', state: 'listening' },
  { label: 'Think', state: 'thinking' },
  { label: 'Encourage', state: 'reassuring' },
  { label: 'Celebrate', state: 'celebrating' },
  { label: 'Wonder', state: 'curious' },
];

/** Clockwise, from straight up. */
export const previewAngles = Array.from({ length: 16 }, (_, direction) => direction * 22.5);

export function pointAt(angle: number): StagePoint {
  const radians = (angle * Math.PI) / 180;
  // Y grows downward, hence the minus before the cosine: 0° gives (0.5, 0.05) and 90° gives (0.95,
  // 0.5). The radius of 0.45 keeps both coordinates between 0.05 and 0.95.
  return { x: 0.5 + 0.45 * Math.sin(radians), y: 0.5 - 0.45 * Math.cos(radians) };
}

/** How loud the recording is at a moment of it, however slowly it plays. */
export const speechEnergyAt = (position: number): number =>
  PREVIEW_SPEECH_ENVELOPE.energy[Math.floor(position / PREVIEW_SPEECH_ENVELOPE.step)] ?? 0;
