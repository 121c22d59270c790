/*
 * Turns the state of an attempt and its question into a help request: where the child stands, what
 * is on show and what was answered. It only reads its arguments.
 */
import type { ActivityHelpRequest } from '../../companion/help/activityHelpClient';
import type { WeeklyActivity } from '../../content/weekly/activity';
import { WEEKLY_HELP_VERSION } from '../presentActivity';
import type { Attempt } from './attempt';
import type { Question } from './useQuestion';

/** Names the very step that a child asks about, and what it has done there. */
export function helpRequest(
  { id, language, art }: WeeklyActivity,
  { phase, question, selected: answered, mannerAnswer, help, answers }: Attempt,
  { question: asked, sharing }: Question,
  child: { classId: string; companion: string },
): ActivityHelpRequest {
  const asking = phase === 'questions';
  // The kindness step keeps its answer in `mannerAnswer`; `selected` belongs to the questions.
  const selected = phase === 'kindness' ? mannerAnswer : answered;
  // Undefined drops out of `revision`, whereas a null `selected` stays as an empty place: question
  // 1, unanswered, without help or baskets, gives `questions/1//false`.
  const placements = sharing ? sharing.placements.join() : undefined;
  return {
    scope: {
      experience: 'weekly',
      activityId: id,
      classId: child.classId,
      language,
      companion: child.companion,
      stepId: asking ? `question:${question}` : phase,
      contentVersion: WEEKLY_HELP_VERSION,
      revision: [phase, question, selected, help, placements].filter((part) => part !== undefined).join('/'),
    },
    visible: { ...(sharing && { placements: sharing.placements }), ...(asking && { prompt: asked.prompt }), scene: asking ? asked.scene : art },
    attempt: { selected, answers },
    support: help || sharing?.checked === false ? ['authored-hint'] : [],
  };
}
