/*
 * Chooses the text of the speech bubble from the state of the lesson. A question comes first
 * unless the guide is open over it, then the title of a teaching entry, then the goal on the
 * intro, and last a fixed sentence.
 */
import { SpokenText } from '../companion/SpokenText';
import type { DiscoveryLesson } from '../content/discovery/lesson';
import { LargeText } from '../ui/lesson/LargeText';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';
import type { LessonRun } from './useLessonRun';

/** What stands in the companion’s speech bubble. */
export function SpeechText({ lesson, at: { run, step, question, entry, baskets, complete } }: { lesson: DiscoveryLesson; at: LessonRun }) {
  const { low, roomy } = useLessonRoom();
  const size = roomy ? 26 : low ? 17 : 20;
  // A long question is still seen whole, with its answers below it.
  const sizeOf = ({ length }: string) => (roomy || length <= 50 ? size : low && length > 80 ? 15 : 17);
  // At 60 characters a text gets 17 unless the room is roomy; at 90 a low screen goes down to 15.
  // A roomy one keeps 26 at any length.
  const own = (text: string) => <SpokenText size={sizeOf(text)} strong>{text}</SpokenText>;
  if (question && !run.guideOpen) {
    const right = run.outcome === 'correct';
    if (run.outcome && baskets) return <LargeText size={size} font="strong">{right ? 'Everyone has a fair share!' : 'Can you make the shares fair?'}</LargeText>;
    // A low screen swaps the prompt for the explanation or hint here, because QuestionCard leaves
    // out its own answer box there.
    return own(run.outcome && low ? question[right ? 'explanation' : 'hint'] : question.prompt);
  }
  if (entry) return own(entry.title);
  if (step.kind === 'intro') return own(lesson.goal);
  const text = step.kind !== 'done' ? 'Let’s look together.' : complete ? 'Discovery complete!' : 'Keep exploring';
  return <LargeText size={size} accessibilityRole={step.kind === 'done' ? 'header' : undefined}>{text}</LargeText>;
}
