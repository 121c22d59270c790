/** The people a child learns to name. */
import * as v from 'valibot';
import { createOwnedStore } from './ownedStore';
import { assertFamily } from './scope';

export const FAMILY_ROLES = [
  { id: 'mum', en: 'Mum', hi: 'माँ', color: '#F3D9C9' },
  { id: 'dad', en: 'Dad', hi: 'पापा', color: '#D8E8DB' },
  { id: 'grandma', en: 'Grandma', hi: 'दादी / नानी', color: '#E9DFF3' },
  { id: 'grandpa', en: 'Grandpa', hi: 'दादा / नाना', color: '#F4E6BB' },
  { id: 'sister', en: 'Sister', hi: 'बहन', color: '#F4DBDE' },
  { id: 'brother', en: 'Brother', hi: 'भाई', color: '#D6E8ED' },
  { id: 'aunt', en: 'Aunt', hi: 'बुआ / मौसी / चाची', color: '#E2EACC' },
  { id: 'uncle', en: 'Uncle', hi: 'चाचा / मामा', color: '#E4E2F1' },
  { id: 'grown-up', en: 'My grown-up', hi: 'मेरे अपने', color: '#E8E4D9' },
] as const;

/**
 * The order of the steps matters. Length is counted before trimming, so 40 letters and a space
 * make 41 and fail; emptiness is tested after it, so three spaces fail too.
 */
const shortText = v.pipe(v.string(), v.maxLength(40), v.trim(), v.nonEmpty());

const familyMember = v.object({
  id: v.pipe(v.string(), v.nonEmpty()),
  role: shortText,
  name: shortText,
  color: v.pipe(v.string(), v.regex(/^#[0-9a-f]{6}$/i)),
});
export type FamilyMember = v.InferOutput<typeof familyMember>;

/**
 * A set drops repeated ids, so its size falls below the length of the list as soon as two people
 * share one.
 */
const members = v.pipe(
  v.array(familyMember),
  v.check((list) => new Set(list.map(({ id }) => id)).size === list.length),
);

/**
 * The count is tested first to give it a message of its own; every other fault, a repeated id
 * included, gets the second message. The returned list holds the trimmed texts, not the ones
 * passed in.
 */
export function parseFamilyMembers(list: unknown): FamilyMember[] {
  if (!Array.isArray(list) || list.length > 12) throw new Error('Choose up to 12 people for this activity.');
  const parsed = v.safeParse(members, list);
  if (!parsed.success) throw new Error('Add a name and family word, up to 40 characters each.');
  return parsed.output;
}

const store = createOwnedStore({
  databaseFile: 'tembari-family-names.db',
  prefix: 'tembari.family-names.v1:',
  ownerChanged: 'Your parent account changed. Reopen Profile to open family names.',
});

export async function loadFamilyNames(owner: string, child: string) {
  assertFamily(owner, child);
  const text = await store.load([owner, child]);
  // No record means an empty list. Stored text goes through the same rules as new input, so a
  // damaged record throws instead of reaching the caller.
  return text === null ? [] : parseFamilyMembers(JSON.parse(text));
}

export async function saveFamilyNames(owner: string, child: string, list: readonly FamilyMember[]) {
  assertFamily(owner, child);
  // Parsing comes before the store is asked, so a refused list leaves the saved one untouched.
  await store.save([owner, child], JSON.stringify(parseFamilyMembers(list)));
}

export const clearFamilyNames = store.clear;
