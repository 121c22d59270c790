/** Who has written what: each class’s weeks, one after another. A week is read only when somebody opens it. */
import type { ClassLevel } from '../../account/profileRules';
import type { ClassWeek } from './activity';
import { class1Week1 } from './class-1/week1';
import { class1Week2 } from './class-1/week2';
import { class1Week3 } from './class-1/week3';
import { class1Week4 } from './class-1/week4';
import { class1Week5 } from './class-1/week5';
import { class1Week6 } from './class-1/week6';
import { class2Week1 } from './class-2/week1';
import { class2Week2 } from './class-2/week2';
import { class2Week3 } from './class-2/week3';
import { class2Week4 } from './class-2/week4';
import { class2Week5 } from './class-2/week5';
import { class2Week6 } from './class-2/week6';
import { class3Week1 } from './class-3/week1';
import { class3Week2 } from './class-3/week2';
import { class4Week1 } from './class-4/week1';
import { class4Week2 } from './class-4/week2';
import { class5Week1 } from './class-5/week1';
import { class5Week2 } from './class-5/week2';
import { lkgWeek1 } from './lkg/week1';
import { lkgWeek2 } from './lkg/week2';
import { lkgWeek3 } from './lkg/week3';
import { lkgWeek4 } from './lkg/week4';
import { lkgWeek5 } from './lkg/week5';
import { lkgWeek6 } from './lkg/week6';
import { nurseryWeek1 } from './nursery/week1';
import { nurseryWeek2 } from './nursery/week2';
import { nurseryWeek3 } from './nursery/week3';
import { nurseryWeek4 } from './nursery/week4';
import { nurseryWeek5 } from './nursery/week5';
import { nurseryWeek6 } from './nursery/week6';
import { ukgWeek1 } from './ukg/week1';
import { ukgWeek2 } from './ukg/week2';
import { ukgWeek3 } from './ukg/week3';
import { ukgWeek4 } from './ukg/week4';
import { ukgWeek5 } from './ukg/week5';
import { ukgWeek6 } from './ukg/week6';

/**
 * A function and not the week itself, so that building the table reads none of the imported
 * constants; the value is looked up at the call. The imports are static all the same, so the week
 * modules load together with this one. A call may give undefined, as `nurseryWeek3` does.
 */
type Written = () => ClassWeek | undefined;

/**
 * The place in a list is the week number less one: week 2 of class-3 is
 * `writtenWeeks['class-3'][1]`. So a week that is still to be written keeps its entry, or the
 * weeks after it would move up by one. A week can be missing in two ways: `nursery[2]` is a
 * function that returns undefined, while `'class-3'[2]` is no function at all. A caller has to
 * check for both. The Record type asks for a list for each class level.
 */
export const writtenWeeks: Readonly<Record<ClassLevel, readonly Written[]>> = {
  nursery: [() => nurseryWeek1, () => nurseryWeek2, () => nurseryWeek3, () => nurseryWeek4, () => nurseryWeek5, () => nurseryWeek6],
  lkg: [() => lkgWeek1, () => lkgWeek2, () => lkgWeek3, () => lkgWeek4, () => lkgWeek5, () => lkgWeek6],
  ukg: [() => ukgWeek1, () => ukgWeek2, () => ukgWeek3, () => ukgWeek4, () => ukgWeek5, () => ukgWeek6],
  'class-1': [() => class1Week1, () => class1Week2, () => class1Week3, () => class1Week4, () => class1Week5, () => class1Week6],
  'class-2': [() => class2Week1, () => class2Week2, () => class2Week3, () => class2Week4, () => class2Week5, () => class2Week6],
  'class-3': [() => class3Week1, () => class3Week2],
  'class-4': [() => class4Week1, () => class4Week2],
  'class-5': [() => class5Week1, () => class5Week2],
};
