import type { Clip } from '../sounds';

/** What is heard of the house. */
export interface Soundscape {
  /** Called in every touch and key press: a browser lets nothing sound before. */
  unlock(): void;
  play(clip: Clip, gain?: number): void;
  /** Brings everything that runs, flows or sings in line with the house and with where the child looks. */
  refresh(): void;
  silence(): void;
  suspend(): void;
  resume(): void;
}

export const createSoundscape = (): Soundscape => ({ unlock() {}, play() {}, refresh() {}, silence() {}, suspend() {}, resume() {} });
