/*
 * Takes the common scene props and renders nothing for drums.
 */
import type { CountingSceneProps } from './CountingPlay';

export function DrumScene(_: CountingSceneProps) {
  return null;
}
