/** What the app takes from the page that plays an activity: its events, in order, and the clips it may ask for. */
import * as v from 'valibot';
import type { NurseryBootData } from '../pageMessages';

const anyEvent = v.pipe(
  v.string(),
  v.maxLength(8192),
  v.parseJson(),
  v.object({
    type: v.string(),
    value: v.unknown(),
    activity: v.string(),
    sequence: v.pipe(v.number(), v.safeInteger()),
  }),
);

const pageEvent = v.variant('type', [
  v.object({ type: v.literal('nursery-ready') }),
  v.object({ type: v.literal('nursery-error') }),
  v.object({ type: v.literal('nursery-audio'), value: v.object({ id: v.string(), next: v.optional(v.string()) }) }),
  v.object({ type: v.literal('nursery-complete'), value: v.object({ result: v.pipe(v.array(v.unknown()), v.maxLength(16)) }) }),
  v.object({ type: v.literal('nursery-family') }),
]);
export type PageEvent = v.InferOutput<typeof pageEvent>;

/** Reads the messages of one load of the page. Whatever is foreign, out of turn or not for the app gives nothing. */
export function createPageEventReader(activityId: string) {
  let last = 0;
  return (text: string): PageEvent | null => {
    const { success, output } = v.safeParse(anyEvent, text);
    if (!success || output.activity !== activityId || output.sequence <= last) return null;
    last = output.sequence;
    const event = v.safeParse(pageEvent, output);
    return event.success ? event.output : null;
  };
}

export function mayPlay({ activity, language, commonAudio }: NurseryBootData, clip: string) {
  const { steps, hint } = activity.audio[language];
  if (clip === hint || steps.includes(clip) || Object.values(commonAudio).includes(clip)) return true;
  if (activity.kind === 'initial') return [activity.config.cue, ...activity.config.choices].some((word) => clip === `nursery-word-${word}`);
  if (activity.kind === 'sound') return clip === 'nursery-cue-bell' || clip === 'nursery-cue-clap';
  return activity.kind === 'ramp' && clip === `nursery-ramp-guess-${language}`;
}

/** What is said when the page is ready. Where the child has to listen, nothing else is said first. */
export function openingClips({ activity, age, language, commonAudio }: NurseryBootData) {
  const instruction = activity.kind === 'ramp' && age === 4 ? `nursery-ramp-guess-${language}` : activity.audio[language].steps[0]!;
  return activity.kind === 'sound' || activity.id === 'n3-1-pelu-listen' ? [instruction] : [commonAudio.welcome, instruction];
}
