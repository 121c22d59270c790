/*
 * Records story and world visits, whose days help an invited family to count, and opens the garden
 * stories to a family once enough of those it invited have counted.
 */
import { randomUUID } from 'node:crypto';
import * as v from 'valibot';
import { gardenStories } from './exampleStories';
import { childOf, referrals, visitsToKeep, type Family } from './families';
import type { Service } from './service';

/**
 * An activity needs something after its prefix: story:bridge-friends passes, story: alone does
 * not.
 */
const visitCall = v.object({
  p_child: v.string(),
  p_activity: v.pipe(v.string(), v.regex(/^(story|world):./), v.maxLength(240)),
  p_ticket: v.nullable(v.string()),
});
const gardenCall = v.object({ p_language: v.picklist(['en', 'hi']) });

export const familyVisitFunctions = {
  /** Without a ticket a visit begins and its ticket is given out; with one it counts, once. */
  tembari_family_visit(family: Family, body: unknown, { now }: Service) {
    const { p_child, p_activity: activity, p_ticket: ticket } = v.parse(visitCall, body);
    const { id: child } = childOf(family, p_child);
    if (ticket === null) {
      const visit = { ticket: randomUUID(), child, activity, counted: null };
      // Trimmed before the new visit is added, so at most 2 counted, 19 open and this one remain.
      family.visits = [...visitsToKeep(family.visits), visit];
      return visit.ticket;
    }
    // A ticket is good for its own child and activity, and finds nothing a second time.
    const visit = family.visits.find((one) => one.ticket === ticket && one.child === child && one.activity === activity && !one.counted);
    if (!visit) return null;
    visit.counted = now().toISOString();
    return ticket;
  },

  tembari_moon_garden(family: Family, body: unknown, { store, settings, now }: Service) {
    const { p_language: language } = v.parse(gardenCall, body);
    return settings.moonGarden || referrals(family, store.kept.families, now()).garden ? gardenStories[language] : [];
  },
};
