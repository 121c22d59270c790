/*
 * Plays the weekly service in memory for a child and a class. A call first gathers the class's
 * weeks, then applies the action to the progress kept under child and class, and last builds the
 * whole record anew from that progress. An activity has to be started before it can be finished,
 * and a refused call throws before it changes any progress. No week is locked, and no prayer is
 * required.
 */
import type { ClassLevel } from '../account/profileRules';
import type { WeeklyActivity } from '../content/weekly/activity';
import { weeklyManifest } from '../content/weekly/lookups';
import type { WeeklyJourneyState } from './journeyState';

interface Progress {
  started: Set<string>;
  completed: Set<string>;
}

interface WeeklyAnswers {
  answers?: readonly number[];
}

const actionPath = /^\/activities\/([^/]+)\/(start|finish)$/;
const nothing = { en: '', hi: '' };

function finish({ questions, id }: WeeklyActivity, { started, completed }: Progress, answers: WeeklyAnswers['answers']) {
  // The lengths are compared first because `every` walks only the questions: with three questions,
  // a list of four answers could pass otherwise. Without answers the length is undefined and the
  // result is false.
  const right = answers?.length === questions.length && questions.every(({ answer }, index) => answers[index] === answer);
  if (!started.has(id) || !right) throw new Error('Start the test activity and finish every question.');
  completed.add(id);
}

/** Lets a grown-up try any class's activities. It answers as the service would, and forgets everything with the app. */
export function createClassTestJourney() {
  const records = new Map<string, Progress>();

  return (childId: string, classLevel: ClassLevel, action: string, body?: WeeklyAnswers): WeeklyJourneyState => {
    const weeks = weeklyManifest.weeks.flatMap(({ number, classes }) => {
      const activities = classes[classLevel] ?? [];
      return activities.length ? [{ number, activities }] : [];
    });
    if (!childId || !weeks.length) throw new Error('Choose a supported class and child profile.');

    const key = `${childId}/${classLevel}`;
    const progress = records.get(key) ?? { started: new Set(), completed: new Set() };
    // Without a match `exec` gives null, and the empty list leaves `encoded` undefined, so the
    // action goes on to the fixed names below.
    const [, encoded, step] = actionPath.exec(action) ?? [];
    if (encoded) {
      // The id arrives encoded, so `w1%2Fa` has to become `w1/a` before it is compared.
      const activity = weeks.flatMap(({ activities }) => activities).find(({ id }) => id === decodeURIComponent(encoded));
      if (!activity) throw new Error('Choose an activity in this test class.');
      if (step === 'start') progress.started.add(activity.id);
      else finish(activity, progress, body?.answers);
    } else if (!['', '/prayer/start', '/prayer/finish'].includes(action)) {
      throw new Error('Unknown test action.');
    }
    records.set(key, progress);

    const now = new Date().toISOString();
    const today = now.slice(0, 10);
    const completed = [...progress.completed];
    return {
      child_id: childId,
      class_level: classLevel,
      admin_preview: true,
      test_preview: true,
      saved: false,
      session_id: null,
      server_now: now,
      today,
      timezone: 'UTC',
      anchor_on: today,
      preview_started: [...progress.started],
      completed,
      completed_count: completed.length,
      prayer: { today, required: false, started: false, completed: false, first_time: false, text: nothing, explanation: nothing },
      weeks: weeks.map(({ number, activities }) => ({
        number,
        unlock_on: today,
        published: true,
        locked: false,
        reason: null,
        previous_complete: true,
        activities: activities.map(({ id, title }) => ({ id, title, completed: progress.completed.has(id) })),
        completed: activities.map(({ id }) => id).filter((id) => progress.completed.has(id)),
      })),
    };
  };
}
