/** How the companion on the stage acts while a story is read. */
import type { WordTiming } from '../../audio/lesson/wordTiming';
import type { CompanionPresentation, CompanionState, StoryCue } from '../../companion/channel';
import { isAttempt, type ReadingPracticeState } from '../reading/readingPractice';

interface StoryPage {
  buddyId: string;
  text: string;
  /** Its words have their times in the recording. */
  aligned: boolean;
  timing: readonly WordTiming[];
  position: number;
  duration: number;
  playing: boolean;
  cues: readonly StoryCue[];
  /** The child is reading aloud. */
  readingPractice: boolean;
}

/** A page without word times gives the companion nothing to say or to act. */
export function storyCompanionPresentation(page: StoryPage) {
  const { buddyId, text, aligned, timing, position, duration, playing, cues, readingPractice } = page;
  const alwaysSpeaks = buddyId === 'space-fox';
  return {
    text: aligned || alwaysSpeaks ? text : '',
    timing: aligned ? timing : [],
    position,
    duration,
    playing: playing && (aligned || alwaysSpeaks),
    storyMode: aligned,
    storyCues: aligned ? cues : [],
    gazeTarget: alwaysSpeaks ? { x: 0.5, y: readingPractice ? 0.5 : 0.85 } : undefined,
  } satisfies Partial<CompanionPresentation>;
}

interface StoryMoment {
  completed: boolean;
  status: string;
  /** The child's own reading. */
  practice: ReadingPracticeState;
}

export function storyCompanionState({ completed, status, practice }: StoryMoment): CompanionState {
  if (practice.phase === 'listening') return 'listening';
  if (isAttempt(practice)) return 'waiting';
  if (practice.result) return practice.result.correct ? 'proud' : 'reassuring';
  if (completed) return 'celebrating';
  if (status === 'playing') return 'storytelling';
  return status === 'loading' ? 'waiting' : 'inviting';
}
