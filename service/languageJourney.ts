/*
 * Serves the lessons of a language and keeps each child's way through them. A request for a child
 * first passes traveller, which signs the caller in and finds the stored journey, or an empty list
 * for an administrator. A start adds a lesson or marks a finished one for practice; a right answer
 * within reach moves its lesson on. The journey is changed in place, and the reply is worked out
 * from what it then holds.
 */
import { Hono, type Context } from 'hono';
import * as v from 'valibot';
import { languageManifest } from '../src/content/journey/journey';
import type { JourneyLanguage } from '../src/content/journey/lesson';
import { childOf, notePlay } from './families';
import { finishedLessons, journeyStatus, judge, stepsOfLesson } from './journeyProgress';
import { Refusal } from './refusal';
import type { Service } from './service';
import { signedIn } from './tokens';

const journeyLanguage = v.picklist(['en-IN', 'hi-IN']);
const lessonsIn = (language: JourneyLanguage) => languageManifest.lessons.filter((lesson) => lesson.language === language);

/** A device may name a zone that nobody here has heard of. */
function knownZone(zone: unknown) {
  const home = 'Asia/Kolkata';
  // An undefined zone would make Intl use that of the machine the service runs on, so a missing
  // one must fall back to home before it gets there.
  if (typeof zone !== 'string') return home;
  try {
    return new Intl.DateTimeFormat('en', { timeZone: zone }).resolvedOptions().timeZone;
  } catch {
    return home;
  }
}

const journeyCall = v.object({
  action: v.picklist(['start', 'answer']),
  lesson: v.picklist(languageManifest.lessons.map(({ number }) => number)),
  step: v.pipe(v.number(), v.integer(), v.minValue(0), v.maxValue(stepsOfLesson - 1)),
  answer: v.unknown(),
  timezone: v.pipe(v.unknown(), v.transform(knownZone)),
});

/** The lessons as a child may see them. */
function catalogue(language: JourneyLanguage) {
  const lessons = lessonsIn(language).map(({ steps, ...lesson }) => ({
    ...lesson,
    steps: steps.map((step) => Object.fromEntries(Object.entries(step).filter(([field]) => field !== 'answer'))),
  }));
  // The stripped lessons must come after the spread, or the manifest's own list with its answers
  // would stay.
  return { ...languageManifest, lessons };
}

/** One short lesson a day in English and in Hindi: the lessons, and how far each child has come. */
export function languageJourney({ store, now }: Service) {
  const routes = new Hono();

  routes.get('/catalog', (c) => c.json(catalogue(v.parse(journeyLanguage, c.req.query('language')))));

  const traveller = (c: Context) => {
    const { family } = signedIn(store, c.req.header('Authorization'));
    const language = v.parse(journeyLanguage, c.req.query('language'));
    const child = childOf(family, c.req.param('child'));
    // Administrators see every lesson, and leave no trace.
    const journey = family.admin ? [] : ((child.journeys ??= {})[language] ??= []);
    // The status is reckoned when this is called, so changes to the journey have to come first.
    // What a caller passes in more overrides the fields before it.
    const reply = (zone: string, more: object = {}) =>
      c.json({ language, timezone: zone, ...journeyStatus(journey, zone, now()), ...(family.admin && { admin_preview: true, saved: false }), ...more });
    return { language, child, journey, preview: family.admin, reply };
  };

  routes
    .get('/children/:child', (c) => traveller(c).reply(knownZone(c.req.query('timezone'))))
    .post(async (c) => {
      const { language, child, journey, preview, reply } = traveller(c);
      const { action, lesson: number, step: place, answer, timezone } = v.parse(journeyCall, await c.req.json());
      const lesson = journey[number - 1];

      if (action === 'start') {
        if (preview) return reply(timezone);
        if (!lesson) {
          // With two lessons finished and the day come, 3 is the one number accepted. An
          // unfinished lesson gives continue and a waiting one gives locked, and both are refused.
          const { status, next_lesson } = journeyStatus(journey, timezone, now());
          if (status !== 'ready' || number !== next_lesson) throw new Refusal(409, 'lesson_locked', 'This lesson is not open yet.');
          journey.push({ step: 0, begun: now().toISOString() });
        }
        notePlay(child, now());
        if (!lesson?.finished) return reply(timezone, { saved: true });
        lesson.again = true;
        return reply(timezone, { review: true, saved: false });
      }

      // The schema has checked both numbers. The lesson is found by position, so the manifest must
      // list a language's lessons in the order of their numbers.
      const step = lessonsIn(language)[number - 1]!.steps[place]!;
      const correct = judge(step, answer);
      if (correct === null) throw new Refusal(422, 'invalid_answer', 'This answer does not belong to the lesson.');
      const verdict = { correct, hint: correct ? null : step.hint };
      if (preview) return reply(timezone, verdict);
      // With two steps done, places 0 and 1 are repeats, 2 is the next one, and 3 is refused.
      if (!lesson || place > lesson.step) throw new Refusal(409, 'step_not_reached', 'Open this lesson from your journey first.');
      // Once a finished lesson was started again, its answers are judged but no longer kept.
      if (lesson.again) return reply(timezone, { ...verdict, review: true, saved: false });
      if (!correct) return reply(timezone, { ...verdict, saved: false });

      const before = finishedLessons(journey);
      // An answer whose reply was lost comes a second time.
      lesson.step = Math.max(lesson.step, place + 1);
      // Judge accepts these two words for a talk step alone, so no other step can set this.
      if (answer === 'together' || answer === 'myself') lesson.talked = answer;
      if (lesson.step === stepsOfLesson) {
        notePlay(child, now());
        // The first finish stays, so a repeated answer cannot push back the day when the next
        // lesson opens.
        lesson.finished ??= now().toISOString();
      }
      return reply(timezone, { ...verdict, saved: true, completed_now: finishedLessons(journey) > before });
    });

  return routes;
}
