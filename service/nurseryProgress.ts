/*
 * Takes a call about a child's nursery activities, notes the start or end of a turn, and answers
 * with the child's turns. The body is checked first, then the child is looked up in the family,
 * and changes go straight into that child's `nurseryTurns`. One function serves several versioned
 * names; the version only decides whether the call is answered at all.
 */
import * as v from 'valibot';
import { profileAge } from '../src/account/profileRules';
import { NURSERY_EDITION, nurseryActivity } from '../src/content/nursery/plan';
import { nurseryLearner } from '../src/nursery/learner';
import { childOf, notePlay, type Family } from './families';
import { Refusal } from './refusal';
import type { Service } from './service';

/**
 * A null activity only reads the records. A result may hold up to 16 entries of any shape, and
 * even an empty list counts as a result.
 */
const progressCall = v.object({
  p_child: v.string(),
  p_edition: v.literal(NURSERY_EDITION),
  p_activity: v.nullable(v.pipe(v.string(), v.check((id) => nurseryActivity(id) !== undefined, 'Unknown activity'))),
  p_result: v.nullable(v.pipe(v.array(v.unknown()), v.maxLength(16))),
});

function nurseryProgress(family: Family, body: unknown, { settings, now }: Service) {
  const { p_child: childId, p_activity: activity, p_result: result } = v.parse(progressCall, body);
  const child = childOf(family, childId);
  const age = profileAge(family.metadata, childId);
  // The new list is stored on the child itself, so the push below lands in the kept record.
  const turns = (child.nurseryTurns ??= []);
  // Families outside the plan may look around, and nothing of it is kept.
  const preview = !nurseryLearner({ previewClassLevel: null, classLevel: child.classLevel, childAge: age });
  // Set when a result was sent but completions are not confirmed: the result is not stored, and
  // the reply shows this activity as not completed, even if an earlier call completed it.
  const unconfirmed = result && !settings.confirmCompletions ? activity : null;

  if (activity && !preview) {
    notePlay(child, now());
    const time = now().toISOString();
    // There is one turn for an activity: a repeated call keeps the first start, and a later result
    // replaces the earlier one.
    let turn = turns.find(({ activity_id }) => activity_id === activity);
    if (!turn) turns.push((turn = { activity_id: activity, started_at: time, completed_at: null, result: null }));
    if (result && !unconfirmed) {
      // A date that tests moved back must not end a turn before it began.
      turn.completed_at = time < turn.started_at ? turn.started_at : time;
      turn.result = result;
    }
  }
  return {
    version: 'nursery_progress.v1',
    owner_id: family.id,
    child_id: child.id,
    edition: NURSERY_EDITION,
    preview,
    published_weeks: 6,
    activity_age: age,
    records: preview
      ? []
      : turns.map(({ activity_id, started_at, completed_at }) => ({
          activity_id,
          started_at,
          completed_at: activity_id === unconfirmed ? null : completed_at,
        })),
  };
}

export const nurseryProgressVersions = [2, 3, 4, 5, 6, 8];

/** The function under each of its names; a test may take versions away, as if the service were older. */
export const nurseryProgressFunctions = Object.fromEntries(
  nurseryProgressVersions.map((version) => {
    const name = `tembari_nursery_progress_v${version}`;
    // The version is checked at each call, so a changed setting works without building these
    // functions again.
    const run = (family: Family, body: unknown, service: Service) => {
      if (!service.settings.nurseryVersions.includes(version)) throw new Refusal(404, 'PGRST202', `Could not find the function ${name}`);
      return nurseryProgress(family, body, service);
    };
    return [name, run];
  }),
);
