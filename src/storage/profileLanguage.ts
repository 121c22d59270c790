/** The language in which the companion talks to each child. */
import { createOwnedStore } from './ownedStore';
import { assertFamily } from './scope';

export type ProfileLanguage = 'en' | 'hi';

const store = createOwnedStore({
  databaseFile: 'tembari-profile-language.db',
  prefix: 'tembari.profile-language.v1:',
  ownerChanged: 'Your parent account changed. Reopen Profile to choose a language.',
});

export async function loadProfileLanguage(owner: string, child: string): Promise<ProfileLanguage> {
  assertFamily(owner, child);
  // Whatever is not exactly hi, a missing record included, reads as English, so a child without a
  // choice needs no special case.
  return (await store.load([owner, child])) === 'hi' ? 'hi' : 'en';
}

export async function saveProfileLanguage(owner: string, child: string, language: ProfileLanguage) {
  assertFamily(owner, child);
  // The type binds only checked callers, so the value is tested again at run time, before the
  // store is touched.
  if (language !== 'en' && language !== 'hi') throw new Error('Choose English or Hinglish for this profile.');
  await store.save([owner, child], language);
}

export const clearProfileLanguages = store.clear;
