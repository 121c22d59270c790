import { lessonSpeechSegments } from '../src/audio/lesson/lessonSpeech';
import { weeklyManifest } from '../src/content/weekly/lookups';
import { mannerLesson } from '../src/weekly/mannerLessons';
import { weeklyNarration, type WeeklyMoment } from '../src/weekly/weeklyNarration';

/** Everything that a companion can say while a kind habit is practised. */
function linesOf(activity: WeeklyMoment['activity']) {
  const { choices } = mannerLesson(activity.manner);
  const moment: WeeklyMoment = { activity, buddyName: '', phase: 'kindness', question: 0, selected: null, help: false, mannerAnswer: null, mannerTurn: 'picture', construction: false, responseOutcome: null };
  const answered = choices.en.map((_, mannerAnswer) => ({ ...moment, mannerAnswer }));
  const pictured = [moment, ...answered, { ...moment, help: true }];
  return [...pictured, ...pictured.map((now): WeeklyMoment => ({ ...now, mannerTurn: 'practice' }))].flatMap((now) => lessonSpeechSegments(weeklyNarration(now)));
}

let sentences: ReadonlySet<string> | undefined;

/** A kind moment is only ever spoken by saved recordings. This service makes them when they are first asked for, and counts them as saved. */
export const isKindnessLine = (text: string) =>
  (sentences ??= new Set(weeklyManifest.weeks.flatMap(({ classes }) => Object.values(classes).flat()).flatMap((activity) => linesOf(activity!)))).has(text);
