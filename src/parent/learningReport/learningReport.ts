/** What the service has seen of a child’s learning. English and Hindi are told apart throughout. */
import * as v from 'valibot';
import { authorizedRequest } from '../../api/client';

/**
 * The one list behind both the type and the check of incoming data. A state added here also needs
 * words and a colour in the report screen, where the Record types ask for them.
 */
export const SKILL_STATES = ['getting_to_know', 'practising', 'independent', 'retained', 'not_assessed', 'observed'] as const;
export type SkillState = (typeof SKILL_STATES)[number];

const text = v.pipe(v.string(), v.maxLength(16_000));
const count = v.pipe(v.number(), v.safeInteger(), v.minValue(0));

/**
 * Successes and helped attempts are each held against the opportunities, not their sum: 5
 * opportunities with 4 alone and 3 helped passes, 5 with 6 helped fails.
 */
const skill = v.pipe(
  v.object({
    skill: text,
    label: text,
    tip: text,
    state: v.picklist(SKILL_STATES),
    level: count,
    opportunities: count,
    independent_successes: count,
    helped: count,
    inconclusive: count,
    observations: count,
  }),
  v.check(({ opportunities, independent_successes: alone, helped }) => Math.max(alone, helped) <= opportunities),
);

const readingObservation = v.object({ item_id: text, text, observation: v.picklist(['alone', 'helped', 'practice']), fresh: v.boolean() });

const languageReport = v.object({
  language: v.picklist(['en-IN', 'hi-IN']),
  skills: v.pipe(v.array(skill), v.maxLength(20)),
  recommendations: v.array(v.string()),
  foundations: v.object({ note: text, completed: v.array(text), reading: v.array(readingObservation) }),
});

/**
 * Two entries that differ, each either `en-IN` or `hi-IN`, mean exactly one of each, in either
 * order. The screen can therefore find a report for whichever language is chosen.
 */
const learningReport = v.pipe(
  v.object({
    generated_at: v.pipe(text, v.check((moment) => !Number.isNaN(Date.parse(moment)))),
    sessions: count,
    completed_sessions: count,
    detailed: v.boolean(),
    note: text,
    languages: v.pipe(v.array(languageReport), v.length(2)),
  }),
  v.check(({ sessions, completed_sessions: completed }) => completed <= sessions),
  v.check(({ languages: [one, other] }) => one!.language !== other!.language),
);

export type ChildLearningReport = v.InferOutput<typeof learningReport>;
export type LanguageReport = v.InferOutput<typeof languageReport>;
export type SkillReport = v.InferOutput<typeof skill>;
export type ReadingObservation = v.InferOutput<typeof readingObservation>;

/**
 * `v.is` only tests, so the object returned is the very one received, including any keys the
 * schema does not name. The error message is worded for parents and leaves out which field failed.
 */
export function validateLearningReport(report: unknown): ChildLearningReport {
  if (v.is(learningReport, report)) return report;
  throw new Error('The learning report could not be read. Please retry.');
}

/**
 * Encoding keeps the id within one path segment, even if it contains a slash. The signal is handed
 * on so that the caller can abort the request.
 */
export const fetchLearningReport = async (childId: string, signal: AbortSignal) =>
  validateLearningReport(await authorizedRequest(`/api/learning/children/${encodeURIComponent(childId)}/report`, { method: 'GET', signal }));
