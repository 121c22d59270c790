/*
 * Decides which lessons may be opened, at which step a lesson begins, and what the companion says
 * there. The functions keep nothing and work only from the records handed to them.
 */
import { ApiError } from '../../api/ApiError';
import type { JourneyLanguage } from '../../content/journey/lesson';
import type { LanguageJourneyState, LanguageLesson, LanguageStep } from './journeyRecords';

/** The next lesson when its day has come, and every finished one for practice. */
export function journeyCanStart(state: LanguageJourneyState | null, number: number) {
  if (!state || !Number.isInteger(number) || number < 1 || number > 10) return false;
  if (number <= state.completed) return true;
  const open = state.status === 'ready' || state.status === 'continue';
  // A preview opens all ten lessons, but only while the status is “ready” or “continue”.
  return open && (state.admin_preview === true || number === state.next_lesson);
}

export function journeyResumeStep({ review, admin_preview, lessons }: LanguageJourneyState, { number, steps }: LanguageLesson) {
  // Practice and preview begin at the first step, whatever is recorded.
  if (review || admin_preview) return 0;
  // The record counts finished steps, so 2 leads to the third step and 4 to the place behind the
  // last.
  const step = lessons[number]?.step ?? 0;
  if (!Number.isInteger(step) || step < 0 || step > steps.length) {
    throw new ApiError('Your lesson progress could not be read. Reload the journey.');
  }
  return step;
}

interface Feedback {
  help?: boolean;
  correct?: boolean | null;
  hint?: string;
}

/** What the companion says on a step, and what is written below it. */
export function languageJourneyLine(step: LanguageStep | undefined, language: JourneyLanguage, { help = false, correct = null, hint = '' }: Feedback = {}) {
  if (!step) return '';
  if (correct) return language === 'hi-IN' ? 'अच्छी कोशिश! अब अगला छोटा कदम लें।' : 'Lovely effort! Let’s take the next little step.';
  // An empty hint from the service falls back to the step's own.
  return correct === false || help ? hint || step.hint : step.teaching;
}
