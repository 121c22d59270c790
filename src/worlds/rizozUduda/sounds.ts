import type { Toy } from './tasks';

export type Sound = 'wood' | 'soft' | 'china' | 'bead' | 'coin' | 'couple' | 'tick' | 'no' | 'won' | 'toot' | 'chime';

/** What is heard when a piece of this toy finds its place. */
export const landings: Record<Toy, Sound> = {
  garden: 'soft', balls: 'soft', picnic: 'china', measure: 'wood', shapes: 'wood', sort: 'bead',
  train: 'couple', beads: 'bead', abacus: 'bead', tower: 'wood', shop: 'coin', clock: 'tick',
};

/** Where a finger meets the mat: the pitch, in hertz, of the knock that answers. */
export const knocks: Partial<Record<Toy, number>> = { measure: 1750, shop: 2900 };
export const woodKnock = 940;
