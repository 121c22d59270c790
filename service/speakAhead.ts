/** While a child hears the question of a workbook step, the service prepares what may be said after it. */
import { setTimeout as wait } from 'node:timers/promises';
import { lessonSpeechSegments } from '../src/audio/lesson/lessonSpeech';
import { stepsForActivity, workbookActivities, workbookRecordingTexts, workbookSteps, type WorkbookStep } from '../src/content/workbook/steps';
import type { Recordings } from './recordings';

type Language = 'en' | 'hi';

/** Begins once the question itself has been fetched, and lets every other request go first. */
const restMs = { first: 1500, next: 60 };

const questionOf = ({ speech }: WorkbookStep, language: Language) => lessonSpeechSegments(speech.prompt[language]);

/** Speaks what nobody has spoken yet, as long as it is wanted. */
async function prepareLines(recordings: Recordings, texts: readonly string[], language: Language, wanted = () => true) {
  for (const text of texts) {
    if (!wanted()) return;
    const line = { text, language, speaker: 'pelu' } as const;
    if (recordings.saved(line)) continue;
    await recordings.speak(line);
    await wait(restMs.next);
  }
}

/** The first question of every journey: nothing is heard before it in which it could be prepared. */
export async function prepareJourneys(recordings: Recordings) {
  for (const { id } of workbookActivities) {
    const [first] = stepsForActivity(id);
    for (const language of ['en', 'hi'] as const) await prepareLines(recordings, questionOf(first!, language), language);
  }
}

export function createSpeakingAhead(recordings: Recordings) {
  let latest: WorkbookStep | undefined;

  async function prepare(step: WorkbookStep, language: Language) {
    const steps = stepsForActivity(step.activityId);
    const next = steps[steps.indexOf(step) + 1];
    const texts = workbookRecordingTexts(step, language).flatMap(lessonSpeechSegments);
    await wait(restMs.first);
    await prepareLines(recordings, next ? [...texts, ...questionOf(next, language)] : texts, language, () => latest === step);
  }

  return (text: string, language: Language) => {
    const step = workbookSteps.find((one) => questionOf(one, language)[0] === text);
    if (!step || step === latest) return;
    latest = step;
    // Whatever fails here is spoken when it is asked for.
    prepare(step, language).catch(() => undefined);
  };
}
