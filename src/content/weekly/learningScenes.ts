import { nounPictureKind } from '../../pictures/pictureKinds';
import type { ActivityScenes, QuestionScenes } from '../learningScene';
import { fixedScenes } from './fixedScenes';
import { weeklyActivity } from './lookups';
import { activityPlace } from './place';
import { oneOf } from './scenes';

/** The activities that bring pictures for every step, from the third week on: each row has its own. */
const LEARNING_SCENE_DATA = { get: (activityId: string): ActivityScenes | undefined => fixedScenes.get(activityId) ?? weeklyActivity(activityId)?.activity.scenes };

export const learningScenes = (activityId: string) => LEARNING_SCENE_DATA.get(activityId);

/** When every answer names a thing, the answers are pictures of these things. */
function answerPictures(choices: readonly string[]): QuestionScenes | undefined {
  const kinds = choices.map(nounPictureKind);
  return kinds.length > 0 && kinds.every((kind) => kind !== undefined) ? { choices: kinds.map(oneOf) } : undefined;
}

/** Ten apples are really shared out, in place of the picture that the record has for them. */
const shared: QuestionScenes = { scene: { kind: 'share', object: 'apple', total: 10, friends: 2 } };

/** The pictures of a question, counted from 0; undefined leaves it to the question's own picture line. */
export function assessmentScene(activityId: string, question: number): QuestionScenes | undefined {
  const place = activityPlace(activityId);
  if (!place) return undefined;
  if (activityId === 'w3-class-2-numbers' && question === 2) return shared;
  const asked = weeklyActivity(activityId)?.activity.questions[question];
  const own = learningScenes(activityId)?.questions[question] ?? asked?.pictures;
  const spoken = place.week < 4 && (place.slot === 'english' || place.slot === 'hindi');
  return (spoken && asked ? answerPictures(asked.choices) : undefined) ?? own;
}
