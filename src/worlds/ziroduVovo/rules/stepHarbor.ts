/*
 * Advances the clock first, then the near districts, the evening light and the effects, and lastly
 * lets go of animations out of view.
 */
import { updateCrane } from './crane';
import { updateDiscoveries } from './discoveries';
import { ageEffects } from './effects';
import { forgetUnseen, state, type Harbor } from './harbor';
import { updateBlock } from './updateBlock';
import { updateStreet } from './updateStreet';

/** Time goes on around the view; far away the harbour waits as it was left. */
export function stepHarbor(harbor: Harbor, seconds: number) {
  harbor.clock += seconds;
  for (const district of harbor.near) {
    updateBlock(harbor, district, seconds);
    updateStreet(harbor, district, seconds);
    updateCrane(harbor, district, seconds);
    updateDiscoveries(harbor, district, seconds);
  }
  const shines = harbor.near.some((district) => state(harbor, district).lamp);
  // A step of 0.02 closes 2.6% of the gap; the cap at 1 keeps a long step from overshooting.
  harbor.evening += ((shines ? 1 : 0) - harbor.evening) * Math.min(1, 1.3 * seconds);
  ageEffects(harbor, seconds);
  forgetUnseen(harbor);
}
