/** One lesson being played: what the child did on the step at hand, and what the companion makes of it. */
import type { CompanionState } from '../../companion/channel';
import type { ActivityHelpRequest } from '../../companion/help/activityHelpClient';
import { foundationManifest } from '../../content/foundation/foundations';
import type { FoundationLesson, FoundationStep, FoundationWord } from '../../content/foundation/lesson';

export interface LessonPlay {
  /** The place of the step; behind the last one, the lesson is finished. */
  place: number;
  selected: number | null;
  /** The tiles of a word, in the order they were tapped. */
  built: readonly number[];
  hint: boolean;
  /** On once the child asked to hear the companion, and from then on for every step. */
  narrating: boolean;
  /** Counts the times a line was asked for again. */
  replays: number;
}

export type LessonMove =
  | { type: 'listen' | 'hush' | 'hint' | 'clear' | 'next' }
  | { type: 'pick'; choice: number }
  | { type: 'add'; tile: number };

const freshStep = { selected: null, built: [], hint: false };
export const lessonStart: LessonPlay = { place: 0, ...freshStep, narrating: false, replays: 0 };

export function playLesson(play: LessonPlay, move: LessonMove): LessonPlay {
  const listening = { ...play, narrating: true, replays: play.replays + 1 };
  switch (move.type) {
    case 'listen':
      return listening;
    case 'hint':
      return { ...listening, hint: true };
    case 'hush':
      return { ...play, narrating: false };
    case 'pick':
      return { ...play, selected: move.choice };
    case 'add':
      return play.built.includes(move.tile) ? play : { ...play, built: [...play.built, move.tile] };
    case 'clear':
      return { ...play, built: [] };
    case 'next':
      return { ...play, ...freshStep, place: play.place + 1 };
  }
}

/** Only a question holds the child back, until the right answer is found. */
export const mayGoOn = (step: FoundationStep | undefined, selected: number | null) => step?.type !== 'choice' || selected === step.answer;

/** The child is to try alone: the companion gives nothing away. */
export const isTrial = (step: FoundationStep | undefined, hint: boolean) =>
  step?.type === 'choice' || (step?.type === 'read' && step.fresh && !hint);

interface Voice {
  phase: string;
  error?: string | null;
}

export function companionMood(step: FoundationStep | undefined, selected: number | null, { phase, error }: Voice): CompanionState {
  if (!step) return 'reaction-celebrate';
  if (phase === 'loading') return 'reaction-think';
  if (step.type === 'choice' && selected !== null) return selected === step.answer ? 'reaction-approve' : 'reaction-encourage';
  if (error) return 'reaction-encourage';
  if (phase === 'speaking') return 'speaking';
  return ['read', 'choice', 'build', 'trace'].includes(step.type) ? 'reaction-listen' : 'reaction-present';
}

/** What stands in the companion's speech bubble; null where it has only a kind word. */
export function bubbleText(step: FoundationStep, word: FoundationWord | undefined): string | null {
  if (step.type === 'model') return step.text;
  if (step.type === 'word') return word?.meaning ?? '';
  return 'prompt' in step ? step.prompt : null;
}

/** What a child who asks for help has in front of it. */
export function helpRequest(
  { id, language, steps }: FoundationLesson,
  { place, selected, built, hint }: LessonPlay,
  child: { classId: string; companion: string },
): ActivityHelpRequest {
  return {
    scope: {
      experience: 'foundation',
      activityId: id,
      classId: child.classId,
      language: language === 'hi-IN' ? 'hi' : 'en',
      companion: child.companion,
      stepId: steps[place]?.id ?? String(place),
      contentVersion: foundationManifest.version,
      revision: [place, String(selected), built.join()].join('/'),
    },
    visible: {},
    attempt: { selected },
    support: hint ? ['authored-hint'] : [],
  };
}
