import { weeklyActivity } from '../content/weekly/lookups';
import { nounPictureKind } from '../pictures/pictureKinds';
import type { ActivityScenes, QuestionScenes } from './learningScene';
import { numberScenes, oneOf, singleScenes, spokenObjects } from './questionScenes';

/** Activities that bring pictures for every step. */
const wholeActivities: ReadonlyMap<string, ActivityScenes> = new Map();

export const learningScenes = (activityId: string) => wholeActivities.get(activityId);

/** When every answer names a thing, the answers are pictures of these things. */
function answerPictures(activityId: string, question: number): QuestionScenes | undefined {
  const kinds = weeklyActivity(activityId)?.activity.questions[question]?.choices.map(nounPictureKind) ?? [];
  return kinds.length > 0 && kinds.every((kind) => kind !== undefined) ? { choices: kinds.map(oneOf) } : undefined;
}

function languageScenes(activityId: string, question: number): QuestionScenes | undefined {
  const object = spokenObjects.get(`${activityId}/${question}`);
  return answerPictures(activityId, question) ?? (object ? { scene: oneOf(object) } : undefined);
}

/** The pictures of a question, counted from 0; undefined leaves it to the question's own picture line. */
export function assessmentScene(activityId: string, question: number): QuestionScenes | undefined {
  const own = numberScenes.get(activityId)?.[question] ?? singleScenes.get(`${activityId}/${question}`);
  return own ?? (/-(english|hindi)$/.test(activityId) ? languageScenes(activityId, question) : undefined) ?? learningScenes(activityId)?.questions[question];
}
