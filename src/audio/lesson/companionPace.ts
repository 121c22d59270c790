/*
 * Picks a pace from the first source that applies: an override from 0.75 to 1.15, the class, the
 * age, or else 0.9.
 */
import type { ClassLevel } from '../../account/profileRules';

/**
 * A Map has no inherited keys, so an unknown class such as "constructor" finds nothing.
 */
const paces = new Map<string, number>(
  Object.entries({
    nursery: 0.8,
    lkg: 0.85,
    ukg: 0.9,
    'class-1': 0.92,
    'class-2': 0.92,
    'class-3': 0.96,
    'class-4': 0.96,
    'class-5': 1,
  } satisfies Record<ClassLevel, number>),
);

/** How fast companions speak to a child: the younger, the slower. */
export function companionPace(classLevel?: string | null, age?: number | null, override?: number | null) {
  if (override != null && override >= 0.75 && override <= 1.15) return override;
  const pace = paces.get(classLevel ?? '');
  if (pace) return pace;
  if (age == null || !(age >= 2 && age <= 12)) return 0.9;
  if (age < 4) return 0.8;
  if (age < 5) return 0.85;
  if (age < 6) return 0.9;
  return age < 9 ? 0.92 : 0.96;
}
