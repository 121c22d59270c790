import type { ClassLevel } from '../account/profileRules';

interface Learner {
  previewClassLevel: ClassLevel | null;
  classLevel: ClassLevel;
  childAge: number | null;
}

const nurseryAge = (age: number | null | undefined) => age === 2 || age === 3 || age === 4;

/** Whether the child follows the nursery plan; a parent's look at another class counts before the age. */
export const nurseryLearner = ({ previewClassLevel, classLevel, childAge }: Learner) =>
  previewClassLevel ? previewClassLevel === 'nursery' : classLevel === 'nursery' || nurseryAge(childAge);

/** Where "Nursery" leads: the week's activities, or the profile that another class would be chosen in. */
export const nurseryEntryRoute = (classLevel: ClassLevel, childAge: number | null | undefined) =>
  classLevel === 'nursery' || nurseryAge(childAge) ? '/this-week' : '/parent?section=profile';
