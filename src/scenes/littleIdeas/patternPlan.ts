/** Which pattern each class looks at in each week: a film, numbers that grow, or both. */
import type { TeachingKind } from '../teaching/kinds';

/**
 * The keys are `week/grade`, spelled just as `patternPlan` joins them. Week 3 has no film for
 * class-1 and class-2, which have only numbers then.
 */
const films: Readonly<Record<string, TeachingKind>> = {
  '1/nursery': 'pattern-ab',
  '1/lkg': 'pattern-ab',
  '1/ukg': 'pattern-ab',
  '1/class-1': 'pattern-ab',
  '1/class-2': 'pattern-abc',
  '2/nursery': 'pattern-ab',
  '2/lkg': 'pattern-ab',
  '2/ukg': 'pattern-ab',
  '2/class-1': 'pattern-abc',
  '2/class-2': 'pattern-abc',
  '3/nursery': 'pattern-objects',
  '3/lkg': 'pattern-objects',
  '3/ukg': 'pattern-abb',
};

const numbers: Readonly<Record<string, readonly [number, number, number, number]>> = {
  '1/class-2': [8, 10, 12, 14],
  '2/class-1': [5, 10, 15, 20],
  '2/class-2': [5, 8, 11, 14],
  '3/class-1': [10, 13, 16, 19],
  '3/class-2': [12, 18, 24, 30],
};

/**
 * A pair that a table does not list gives undefined for that half. '1/class-2' has both
 * 'pattern-abc' and 8, 10, 12, 14; '3/ukg' has only its film; an unknown week or grade has
 * neither.
 */
export const patternPlan = (week: number, grade: string) => ({ film: films[`${week}/${grade}`], numbers: numbers[`${week}/${grade}`] });
