import { randomUUID } from 'node:crypto';
import { Hono, type Context } from 'hono';
import * as v from 'valibot';
import { CLASS_LEVELS, type ClassLevel } from '../src/account/profileRules';
import { PRAYER, PRAYER_EXPLANATION, weeklyActivities, weeklyActivity, weeklyManifest } from '../src/content/weekly/lookups';
import { lastWeek } from '../src/content/weekly/place';
import type { JourneyWeek, WeeklyJourneyState } from '../src/weekly/journeyState';
import { childOf, notePlay, type Family } from './families';
import { dayIn, daysAfter } from './journeyProgress';
import { Refusal } from './refusal';
import type { Service } from './service';
import { signedIn } from './tokens';

/** What a child has done of one class's weeks. */
export interface ClassJourney {
  /** The day on which the first week opened. */
  anchor: string;
  /** The sessions of begun activities. */
  sessions: Record<string, string>;
  /** When each finished activity was saved first. */
  completed: Record<string, string>;
  /** The day of the last thank-you moment, and whether it was heard to its end. */
  prayer?: { on: string; done: boolean };
}

const timezone = 'Asia/Kolkata';
const newJourney = (today: string): ClassJourney => ({ anchor: today, sessions: {}, completed: {} });

/** A week opens seven days after the one before it; those without activities are still being made. */
function weeksOf(classLevel: ClassLevel, { anchor, completed }: ClassJourney, today: string, preview: boolean): JourneyWeek[] {
  return Array.from({ length: lastWeek }, (_, index) => {
    const number = index + 1;
    const activities = weeklyActivities(classLevel, number);
    const opens = daysAfter(anchor, 7 * index);
    const published = activities.length > 0;
    const locked = !published || (!preview && opens > today);
    const earlier = weeklyManifest.weeks.filter((week) => week.number < number).flatMap(({ classes }) => classes[classLevel] ?? []);
    return {
      number,
      unlock_on: opens,
      published,
      locked,
      reason: locked ? (published ? 'date' : 'unpublished') : null,
      previous_complete: earlier.every(({ id }) => id in completed),
      activities: activities.map(({ id, title }) => ({ id, title, completed: id in completed })),
      completed: activities.map(({ id }) => id).filter((id) => id in completed),
    };
  });
}

const anyClass = v.picklist(CLASS_LEVELS);
const classCall = v.object({ class_level: anyClass });
const prayerEnd = v.object({ ...classCall.entries, acknowledged: v.literal(true) });
const activityEnd = v.object({
  ...classCall.entries,
  session_id: v.nullable(v.pipe(v.string(), v.uuid())),
  answers: v.array(v.pipe(v.number(), v.integer(), v.minValue(0))),
  manner_acknowledged: v.literal(true),
  away_acknowledged: v.literal(true),
});

const attemptsCall = v.object({ p_child: v.string(), p_class: anyClass });

/** What a child has begun in the weeks of one class, finished or not. */
export function weeklyAttempts(family: Family, body: unknown) {
  const { p_child: id, p_class: level } = v.parse(attemptsCall, body);
  const child = childOf(family, id);
  return {
    version: 'weekly_attempts.v1',
    owner_id: family.id,
    child_id: child.id,
    class_level: level,
    course_version: null,
    attempted_activity_ids: Object.keys(child.weeks?.[level]?.sessions ?? {}),
  };
}

/** The class weeks: which are open, today's thank-you moment, and what the child has finished. */
export function weeklyJourney({ store, settings, now }: Service) {
  const routes = new Hono();

  const traveller = (c: Context, classLevel: ClassLevel) => {
    const { family } = signedIn(store, c.req.header('Authorization'));
    const child = childOf(family, c.req.param('child'));
    const today = dayIn(timezone, now());
    // Administrators see every week of every class, and leave no trace.
    const preview = family.admin;
    if (!preview && child.classLevel !== classLevel) throw new Refusal(409, 'class_changed', 'The learning class changed. Open your week again.');
    const journey = preview ? newJourney(today) : ((child.weeks ??= {})[classLevel] ??= newJourney(today));
    const { prayer } = journey;
    const heard = prayer?.on === today;

    const reply = (more: Partial<WeeklyJourneyState> = {}) => {
      const completed = Object.keys(journey.completed);
      const { on, done } = journey.prayer ?? {};
      return c.json<WeeklyJourneyState>({
        child_id: child.id,
        class_level: classLevel,
        admin_preview: preview,
        saved: false,
        session_id: null,
        server_now: now().toISOString(),
        today,
        timezone,
        anchor_on: journey.anchor,
        completed,
        completed_count: completed.length,
        prayer: {
          today,
          required: !preview && !(on === today && done),
          started: on === today,
          completed: on === today && done === true,
          first_time: !prayer,
          text: PRAYER,
          explanation: PRAYER_EXPLANATION,
        },
        weeks: weeksOf(classLevel, journey, today, preview),
        ...more,
      });
    };
    return { child, journey, preview, today, heard, reply };
  };

  /** The activity that a call names, when its week is open for this child. */
  const openActivity = (c: Context, classLevel: ClassLevel, { journey, preview, today }: ReturnType<typeof traveller>) => {
    const id = c.req.param('activity')!;
    const found = weeklyActivity(id);
    if (found?.classId !== classLevel) throw new Refusal(404, 'activity_not_found', 'This activity is being prepared.');
    const week = weeksOf(classLevel, journey, today, preview).find(({ number }) => number === found.week)!;
    if (week.locked) throw new Refusal(409, 'week_locked', 'This week is not open yet.');
    return found.activity;
  };

  routes.get('/:child', (c) => traveller(c, v.parse(anyClass, c.req.query('class_level'))).reply());

  routes.post('/:child/prayer/start', async (c) => {
    const { class_level: level } = v.parse(classCall, await c.req.json());
    const { journey, preview, today, heard, reply } = traveller(c, level);
    if (!preview && !heard) journey.prayer = { on: today, done: false };
    return reply();
  });

  routes.post('/:child/prayer/finish', async (c) => {
    const { class_level: level } = v.parse(prayerEnd, await c.req.json());
    const { journey, preview, today, heard, reply } = traveller(c, level);
    if (preview) return reply();
    // One that began before midnight ends today.
    if (!heard && journey.prayer?.done !== false) throw new Refusal(409, 'prayer_not_started', 'Start today’s thank-you moment first.');
    journey.prayer = { on: today, done: true };
    return reply({ saved: true });
  });

  routes.post('/:child/activities/:activity/start', async (c) => {
    const { class_level: level } = v.parse(classCall, await c.req.json());
    const learner = traveller(c, level);
    const { child, journey, preview, heard, reply } = learner;
    const { id } = openActivity(c, level, learner);
    if (preview) return reply();
    if (!heard || !journey.prayer?.done) throw new Refusal(409, 'prayer_required', 'Begin with today’s thank-you moment.');
    notePlay(child, now());
    // Whoever starts again, since the reply was lost or the phone was closed, goes on in the same session.
    return reply({ session_id: (journey.sessions[id] ??= randomUUID()) });
  });

  routes.post('/:child/activities/:activity/finish', async (c) => {
    const { class_level: level, session_id: session, answers } = v.parse(activityEnd, await c.req.json());
    const learner = traveller(c, level);
    const { child, journey, preview, reply } = learner;
    const { id, questions } = openActivity(c, level, learner);
    // The app judged them by the questions that it carries, which may be older than these.
    if (answers.length !== questions.length) {
      throw new Refusal(422, 'answers_incomplete', 'Finish every question before you save this activity.');
    }
    if (preview) return reply();
    if (!session || journey.sessions[id] !== session) throw new Refusal(409, 'session_changed', 'Open this activity again to save it.');
    if (!settings.confirmCompletions) return reply({ session_id: session });
    notePlay(child, now());
    journey.completed[id] ??= now().toISOString();
    return reply({ session_id: session, saved: true });
  });

  return routes;
}
