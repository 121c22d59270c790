/*
 * Checks which class the profile form starts with, for a child already saved and for one not yet
 * saved.
 */
import { expect, test } from 'vitest';
import { savedProfile } from './profileDraft';

const asha = { id: 'a', parent_id: 'p', nickname: 'Asha', avatar: 'fox', grade: 1 };

test('a new child starts in the only class that is open, a saved one stays in its own', () => {
  // The saved level differs from the open class on purpose: one open class overrides it, two leave
  // it standing.
  const unsaved = { child: null, childAge: null, savedClassLevel: 'class-1', companion: 'tavro' } as const;
  expect(savedProfile(unsaved, ['nursery'])).toEqual({ nickname: '', age: null, classLevel: 'nursery', companion: 'tavro' });
  expect(savedProfile(unsaved, ['nursery', 'lkg']).classLevel).toBe('class-1');
  expect(savedProfile({ child: asha, childAge: 6, savedClassLevel: 'class-1', companion: 'tavro' }, ['nursery'])).toMatchObject({ nickname: 'Asha', age: 6, classLevel: 'class-1' });
});
