import { updateCrane } from './crane';
import { updateDiscoveries } from './discoveries';
import { ageEffects } from './effects';
import { forgetUnseen, type Harbor } from './harbor';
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
  ageEffects(harbor, seconds);
  forgetUnseen(harbor);
}
