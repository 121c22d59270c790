import type { WeeklyActivity } from '../../content/weekly/activity';
import { isFirstSounds, isPlantObservation, isShadowInvestigation, isWeeklyPattern, type ClassTwoModel, type NumberIdea } from '../../content/weekly/learnIdeas';
import { classTwoModels, earlyNumberKinds, isEarlyNumberActivity } from '../learnModels';

export interface LittleIdea {
  model?: ClassTwoModel;
  numberKind?: NumberIdea;
}

/** The ideas that a numbers activity shows one after another before its questions. */
export function littleIdeas(activity: WeeklyActivity, classId: string): readonly LittleIdea[] {
  if (classId === 'class-2' && /^w[123]-class-2-numbers$/.test(activity.id)) return classTwoModels(activity).map((model) => ({ model }));
  return isEarlyNumberActivity(activity.id, classId) ? earlyNumberKinds(activity).map((numberKind) => ({ numberKind })) : [];
}

/** Activities without little ideas whose one idea is drawn, too. */
export const hasTeachingModel = (id: string) => isWeeklyPattern(id) || isPlantObservation(id) || isShadowInvestigation(id) || isFirstSounds(id);
