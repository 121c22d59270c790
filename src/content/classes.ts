/*
 * Keeps the school classes in one table, from which the id checks, the supported classes and the
 * labels are read.
 */
import type { ClassLevel } from '../account/profileRules';

export interface ClassRecord {
  id: ClassLevel;
  label: string;
  /** The school grade; the three years before school have none. */
  grade: number | null;
}

/**
 * Order counts: CLASSES takes the first five rows, nursery to class-2.
 */
export const ALL_CLASSES: readonly ClassRecord[] = [
  { id: 'nursery', label: 'Nursery', grade: null },
  { id: 'lkg', label: 'LKG', grade: null },
  { id: 'ukg', label: 'UKG', grade: null },
  { id: 'class-1', label: 'Class 1', grade: 1 },
  { id: 'class-2', label: 'Class 2', grade: 2 },
  { id: 'class-3', label: 'Class 3', grade: 3 },
  { id: 'class-4', label: 'Class 4', grade: 4 },
  { id: 'class-5', label: 'Class 5', grade: 5 },
];

/** The classes with content from the first week on. */
export const CLASSES = ALL_CLASSES.slice(0, 5);

/**
 * Accepts any row of the table, so class-4 passes here but not in isSupportedClass.
 */
export const isClassId = (id: unknown): id is ClassLevel => ALL_CLASSES.some((row) => row.id === id);

export const isSupportedClass = (id: string) => CLASSES.some((row) => row.id === id);

export const classLabel = (id?: string | null) => ALL_CLASSES.find((row) => row.id === id)?.label ?? 'Choose class';
