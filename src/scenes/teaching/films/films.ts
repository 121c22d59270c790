/** Every film by its kind. */
import type { TeachingKind } from '../kinds';
import type { Film } from './film';
import { compare, count, join, takeAway } from './numbers';
import { patterns } from './patterns';
import { picnic } from './picnic';
import { plantWater } from './plantWater';
import { roll } from './roll';
import { shadow } from './shadow';
import { shape, triangle } from './shapes';
import { sharing } from './sharing';

/**
 * The record type demands a film for every kind, so a new kind won't compile without one. The
 * order matters around the spread: a pattern would replace a film of the same name above it.
 */
export const films: Readonly<Record<TeachingKind, Film>> = {
  picnic,
  roll,
  shadow,
  count,
  join,
  'take-away': takeAway,
  compare,
  sharing,
  'plant-water': plantWater,
  ...patterns,
  shape,
  triangle,
};
