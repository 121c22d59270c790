/** What the companion does in a lesson while she speaks, listens and watches. */
import type { DiscoveryCue } from '../content/discovery/lesson';
import type { LessonRun } from './useLessonRun';

export function companionState({ narration, run, assessing, complete }: Pick<LessonRun, 'narration' | 'run' | 'assessing' | 'complete'>) {
  if (narration.phase === 'loading') return 'reaction-think';
  if (narration.phase === 'speaking') return 'speaking';
  if (run.outcome) return run.outcome === 'correct' ? 'reaction-approve' : 'reaction-encourage';
  if (assessing) return 'reaction-listen';
  return complete ? 'reaction-celebrate' : 'reaction-present';
}

/** The gestures of the sentence that is being said, by their places in it. Held sideways, the picture stands beside her. */
export function cuesIn(line: string, sentence: string, cues: readonly DiscoveryCue[], beside: boolean) {
  const from = sentence ? line.indexOf(sentence) : -1;
  if (from < 0) return [];
  return cues
    .filter(({ at, endAt }) => at >= from && endAt <= from + sentence.length)
    .map(({ targetPoint, ...cue }) => ({ ...cue, at: cue.at - from, endAt: cue.endAt - from, ...(!beside && { targetPoint }) }));
}
