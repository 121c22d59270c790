/*
 * Takes the common scene props and renders nothing for cups.
 */
import type { CountingSceneProps } from './CountingPlay';

export function CupScene(_: CountingSceneProps) {
  return null;
}
