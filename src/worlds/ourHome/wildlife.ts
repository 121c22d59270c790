import type { Point } from '../../lib/page/touch';

/** Animals that live on and below the house. They stay where they are, and stir when a child touches them. */
export const wildlife = [
  { kind: 'pigeon', x: 760, y: -612 },
  { kind: 'pigeon', x: 1330, y: -612 },
  { kind: 'pigeon', x: 1400, y: -612, white: true },
  { kind: 'pigeon', x: 2890, y: -612 },
  { kind: 'rabbit', x: 1500, y: 578 },
  { kind: 'rabbit', x: 440, y: 576 },
  { kind: 'rabbit', x: 3060, y: 580 },
] as const;

export type WildAnimal = (typeof wildlife)[number];

/** Whom a finger means: they are small, and it may miss them a little. */
export const wildAnimalAt = ({ x, y }: Point) =>
  wildlife.find((animal) => Math.abs(animal.x - x) < 48 && Math.abs(animal.y - (animal.kind === 'pigeon' ? 20 : 0) - y) < 46);
