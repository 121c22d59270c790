import type { FoleyName } from './foley';
import type { Gesture } from './gestures';

/** `ambience` only opens the sound. */
export type SoundKind = Gesture | `fx/${FoleyName}` | 'call' | 'hatchling' | 'ambience';
