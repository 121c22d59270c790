/*
 * Merges the eight tables of looks into one, so that a drawing can be found from an item's kind
 * alone.
 */
import type { Kind } from '../kinds';
import { clothesLooks } from './items/clothes';
import { dishesLooks } from './items/dishes';
import { foodLooks } from './items/food';
import { gardenLooks } from './items/garden';
import { peopleLooks } from './items/people';
import { petsLooks } from './items/pets';
import { toolsLooks } from './items/tools';
import { toysLooks } from './items/toys';
import type { ItemLook } from './look';

/**
 * A kind without a look fails to compile, but a key found in two tables silently takes the later
 * one.
 */
export const itemLooks: Readonly<Record<Kind, ItemLook>> = {
  ...peopleLooks,
  ...petsLooks,
  ...foodLooks,
  ...clothesLooks,
  ...dishesLooks,
  ...toysLooks,
  ...toolsLooks,
  ...gardenLooks,
};
