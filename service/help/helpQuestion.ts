/** What the app tells of a child that asks. */
import * as v from 'valibot';

const text = v.pipe(v.string(), v.maxLength(600));
/**
 * Further keys, such as `classId`, may come along as long as their values are text within the same
 * limit.
 */
export const helpScope = v.objectWithRest(
  { experience: text, activityId: text, language: v.picklist(['en', 'hi']), stepId: text, contentVersion: text, revision: text },
  text,
);
/**
 * Trimming comes before the check for emptiness, so a question of blanks is refused, as are more
 * than eight turns of history.
 */
export const helpQuestion = v.object({
  scope: helpScope,
  attempt: v.record(v.string(), v.unknown()),
  support: v.array(text),
  question: v.pipe(text, v.trim(), v.nonEmpty()),
  history: v.pipe(v.array(v.object({ role: v.picklist(['user', 'assistant']), content: v.string() })), v.maxLength(8)),
});
export type HelpScope = v.InferOutput<typeof helpScope>;
export type HelpQuestion = v.InferOutput<typeof helpQuestion>;
export type HelpLanguage = HelpScope['language'];
