import type { Material } from '../rules/chunk';
import type { FamilyName } from './familyRows';

/** What the thing is, how it behaves, what can be found out with it, the emoji that pictures it unless we draw it, and its matter if that is unusual. */
export type ThingRow = readonly [name: string, family: FamilyName, goal: string, picture?: string, material?: Material];
