/** One lesson of the journey being played: where the child is, and what it has done on the step at hand. */
import type { CompanionState } from '../../companion/channel';
import type { ActivityHelpRequest } from '../../companion/help/activityHelpClient';
import type { LanguageLesson } from './journeyRecords';
import type { JourneyAnswer } from './journeyService';

export interface JourneyPlay {
  lesson: LanguageLesson;
  /** The place of the step; behind the last one, the lesson is finished. */
  place: number;
  /** The tiles of a word, in the order they were tapped. */
  placed: readonly number[];
  /** What the child answered last. */
  given: JourneyAnswer | null;
  /** What the service makes of it: a new record for every answer. */
  verdict: { correct: boolean } | null;
  /** The service's own hint for a wrong answer. */
  hint: string;
  /** The child asked for a hint. */
  help: boolean;
  /** The companion speaks by itself. */
  narrating: boolean;
  /** Counts the times a line was asked for again. */
  replays: number;
}

export type JourneyMove =
  | { type: 'open'; lesson: LanguageLesson; place: number }
  | { type: 'close' | 'listen' | 'hush' | 'help' | 'clear' | 'next' }
  | { type: 'place' | 'remove'; tile: number }
  | { type: 'give'; answer: JourneyAnswer }
  | { type: 'judged'; correct: boolean; hint: string }
  /** No verdict could be had. */
  | { type: 'unjudged' };

const freshStep = { placed: [], given: null, verdict: null, hint: '', help: false };

export function playJourney(play: JourneyPlay | null, move: JourneyMove): JourneyPlay | null {
  if (move.type === 'close') return null;
  if (move.type === 'open') {
    const { lesson, place } = move;
    return { lesson, place, ...freshStep, narrating: true, replays: 0 };
  }
  if (!play) return null;
  const listening = { ...play, narrating: true, replays: play.replays + 1 };
  switch (move.type) {
    case 'listen':
      return listening;
    case 'hush':
      return { ...play, narrating: false };
    case 'help':
      return { ...listening, help: true };
    case 'place':
      return play.placed.includes(move.tile) ? play : { ...play, placed: [...play.placed, move.tile], verdict: null };
    case 'remove':
      return { ...play, placed: play.placed.filter((tile) => tile !== move.tile), verdict: null };
    case 'clear':
      return { ...play, placed: [], verdict: null };
    case 'give':
      return { ...play, given: move.answer };
    case 'judged':
      return { ...play, verdict: { correct: move.correct }, hint: move.hint, help: false };
    case 'unjudged':
      return { ...play, given: null };
    case 'next': {
      const place = play.place + 1;
      return { ...play, ...freshStep, place, narrating: place < play.lesson.steps.length };
    }
  }
}

interface Voice {
  phase: string;
  error?: string | null;
}

export function journeyMood(play: JourneyPlay, busy: boolean, { phase, error }: Voice): CompanionState {
  if (play.place === play.lesson.steps.length) return 'reaction-celebrate';
  if (busy || phase === 'loading') return 'reaction-think';
  if (play.verdict?.correct) return 'reaction-approve';
  if (play.verdict || error) return 'reaction-encourage';
  return phase === 'speaking' ? 'speaking' : 'reaction-listen';
}

/** What a child who asks the companion has in front of it. */
export function helpRequest({ lesson, place, placed, verdict, help }: JourneyPlay, child: { classId: string; companion: string }): ActivityHelpRequest {
  return {
    scope: {
      experience: 'journey',
      activityId: lesson.id,
      classId: child.classId,
      language: lesson.language === 'hi-IN' ? 'hi' : 'en',
      companion: child.companion,
      stepId: lesson.steps[place]?.id ?? String(place),
      contentVersion: 'language-journey-v1',
      revision: [place, String(verdict?.correct ?? null), placed.join()].join('/'),
    },
    visible: {},
    attempt: {},
    support: help ? ['authored-hint'] : [],
  };
}
