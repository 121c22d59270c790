/** What a family's profile may hold, and what follows from it. */
import { isApprovedCompanionSelection, type SelectableCompanion } from '../lib/companionIds';

export { isApprovedCompanionSelection, type SelectableCompanion };

/**
 * ClassLevel and isClassLevel both come from this list, so a new entry widens both at once.
 * gradeOf in saveProfile.ts takes the grade from the last character of a "class-" name, which
 * holds only while those numbers have one digit.
 */
export const CLASS_LEVELS = ['nursery', 'lkg', 'ukg', 'class-1', 'class-2', 'class-3', 'class-4', 'class-5'] as const;
export type ClassLevel = (typeof CLASS_LEVELS)[number];
export type LearningStage = 'dadova-ravidivi' | 'school';

export const EXPLORER_AGES = [2, 3, 4, 5, 6] as const;
export type ExplorerAge = (typeof EXPLORER_AGES)[number];
export const LAUNCH_CLASSES = ['Dadova Ravidivi', 'Nursery'] as const;
export type LaunchClass = (typeof LAUNCH_CLASSES)[number];

/** Varumi leads every lesson and story, whichever companion a child likes best. */
export const LEARNING_NARRATOR = 'pelu';
/**
 * The written type widens the constant to boolean; without it the type would be the literal false,
 * and code behind the switch would be checked as if it could never run.
 */
export const COMPANION_SWITCHING_ENABLED: boolean = false;

/**
 * Stored metadata is compared with these versions by exact equality. A new text here therefore
 * stops matching the parents who carry the old one, both in needsParentWelcome and in
 * onboardingDue.
 */
export const PARENT_ONBOARDING_VERSION = '2026-11-parent-v2';
export const FAMILY_ONBOARDING_VERSION = '2026-10-weekly-v1';
/**
 * A first child can be saved only while the parent's metadata holds exactly this version, so
 * changing it sends parents with the older one back to setup.
 */
export const CLOUD_NOTICE_VERSION = '2026-09-v1';
export const INVALID_PARENT_PHONE = 'Enter a valid 10-digit mobile number.';
export const DUPLICATE_PARENT_PHONE = 'This mobile number is already linked to another account. Enter a different number.';

/** What the sign-in service keeps about a parent; nothing in it is certain. */
export type ProfileMetadata = Readonly<Record<string, unknown>>;

export interface GoogleProfileForm {
  nickname: string;
  selectedClass: LaunchClass | null;
  age: number | null;
  phone: string;
  consent: boolean;
}

const uuid = /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/i;
export const isUuid = (value: unknown): value is string => typeof value === 'string' && uuid.test(value);

export const isClassLevel = (value: unknown): value is ClassLevel => CLASS_LEVELS.some((level) => level === value);
/**
 * Strict equality does no conversion: the number 3 passes, but the text "3" from a form or from
 * metadata does not.
 */
export const isExplorerAge = (value: unknown): value is ExplorerAge => EXPLORER_AGES.some((age) => age === value);

/**
 * Ten digits starting with 6 to 9, after an optional 0 or 91. A ten-digit number that itself
 * begins with 91 still matches whole, because the prefix is given up when too few digits would
 * follow it.
 */
const indianMobile = /^(?:0|91)?([6-9]\d{9})$/;
/**
 * A plus sign, then 7 to 15 digits of which the first is not zero.
 */
const internationalPhone = /^\+[1-9]\d{6,14}$/;

/** Indian mobile numbers get their country code; any other text only loses its punctuation. */
export function parentPhone(text: string) {
  // The plus sign is kept. "+91 90000-00000" becomes "+919000000000", which indianMobile does not
  // match, so it is returned as it is and not given a second country code.
  const digits = text.replace(/[\s().-]/g, '');
  const mobile = indianMobile.exec(digits)?.[1];
  return mobile ? `+91${mobile}` : digits;
}

export const isParentPhone = (phone: string) => internationalPhone.test(phone);

/**
 * The value goes through parentPhone first, so "919000000000" and "+91 90000 00000" both show as
 * "9000000000". Text that is no Indian mobile number comes back exactly as it was stored, and
 * anything but a string shows as empty.
 */
export function displayParentPhone(value: unknown) {
  if (typeof value !== 'string') return '';
  return /^\+91([6-9]\d{9})$/.exec(parentPhone(value))?.[1] ?? value;
}

interface DatabaseError {
  code?: string;
  message?: string;
}

/**
 * The first code is enough by itself. PT409 counts only together with its message, so another
 * conflict with that code is not reported as a phone number in use.
 */
export const isDuplicateParentPhone = ({ code, message }: DatabaseError) =>
  code === 'phone_exists' || (code === 'PT409' && message === 'parent_phone_in_use');

export function parentPhoneSaveError(error: DatabaseError) {
  if (isDuplicateParentPhone(error)) return DUPLICATE_PARENT_PHONE;
  if (error.code === 'PT422' && error.message === 'invalid_parent_phone') return INVALID_PARENT_PHONE;
  return 'Your profile details could not be saved. Please retry.';
}

/** One or two words in any script, 24 characters at most. */
export const isChildNickname = (nickname: string) =>
  /^[\p{L}\p{M}][\p{L}\p{M} -]{0,23}$/u.test(nickname) && nickname.split(/\s+/).length <= 2;

/**
 * Nickname and phone are normalised before they are checked, and the normalised values are what is
 * returned. The first rule that fails throws, so a form with several mistakes reports one at a
 * time.
 */
export function googleProfileDetails({ age, nickname, phone, selectedClass, consent }: GoogleProfileForm) {
  const name = nickname.trim();
  const contact = parentPhone(phone);
  if (!isExplorerAge(age)) throw new Error('Choose an age from 2 to 6 years.');
  if (!isChildNickname(name)) throw new Error('Enter a nickname of one or two words, up to 24 letters.');
  if (!selectedClass || !LAUNCH_CLASSES.includes(selectedClass)) throw new Error('Choose Dadova Ravidivi or Nursery.');
  if (!isParentPhone(contact)) throw new Error(INVALID_PARENT_PHONE);
  if (consent !== true) throw new Error('Confirm that you are the parent or guardian and agree to save these details.');
  // Both launch classes are stored as child_class "nursery"; only the learning stage tells them
  // apart. "Nursery" gives "school" and "Dadova Ravidivi" gives "dadova-ravidivi".
  return {
    child_age: age,
    child_nickname: name,
    parent_phone: contact,
    child_class: 'nursery',
    tembari_learning_stage: selectedClass === 'Nursery' ? 'school' : 'dadova-ravidivi',
    tembari_google_profile: true,
    tembari_cloud_notice: CLOUD_NOTICE_VERSION,
    tembari_onboarding_version: FAMILY_ONBOARDING_VERSION,
  } as const;
}

/**
 * An age that names no child counts for whichever child is asked about; one that names another
 * child gives null. saveProfile writes the age and its child together for this check.
 */
export function profileAge(metadata: ProfileMetadata, child: string | null | undefined): ExplorerAge | null {
  const owner = metadata.child_age_child;
  if (!child || (owner && owner !== child)) return null;
  return isExplorerAge(metadata.child_age) ? metadata.child_age : null;
}

/**
 * The metadata is untyped, so only a literal true counts as done, and a missing flag still asks
 * for the welcome. googleProfileDetails writes the family version, so its parents qualify through
 * tembari_google_profile instead.
 */
export const needsParentWelcome = (metadata: ProfileMetadata, child: string | null | undefined) =>
  Boolean(child) &&
  (metadata.tembari_onboarding_version === PARENT_ONBOARDING_VERSION || metadata.tembari_google_profile === true) &&
  metadata.tembari_parent_welcome_done !== true;

/**
 * Every doubt ends in "school": no child, a stage that belongs to another child, or an unknown
 * value. Unlike in profileAge, only an undefined owner counts as unowned; null or an empty text
 * does not.
 */
export function learningStage(metadata: ProfileMetadata, child: string | null | undefined): LearningStage {
  const owner = metadata.tembari_learning_stage_child;
  const belongs = Boolean(child) && (owner === undefined || owner === child);
  return belongs && metadata.tembari_learning_stage === 'dadova-ravidivi' ? 'dadova-ravidivi' : 'school';
}

/**
 * Both keys must be stored together, since learningStage uses the second to tell whose stage it
 * is.
 */
export function stageMetadata(stage: LearningStage, child: string | null | undefined) {
  if ((stage !== 'school' && stage !== 'dadova-ravidivi') || !child) throw new Error('Choose a learning stage for your child.');
  return { tembari_learning_stage: stage, tembari_learning_stage_child: child };
}

export interface ClassPreview {
  owner: string;
  classLevel: ClassLevel;
}

/** Any parent who unlocked the settings may look at another class, administrator or not. */
export function previewClass(preview: ClassPreview | null, ownerKey: string, unlocked: boolean): ClassLevel | null {
  // An empty ownerKey is refused before the comparison, so a preview with an empty owner cannot
  // match it.
  if (!preview || !unlocked || !ownerKey || preview.owner !== ownerKey) return null;
  return isClassLevel(preview.classLevel) ? preview.classLevel : null;
}

/** A loaded family is shown only to the parent it was loaded for. */
export const visibleFamily = (user: string | null | undefined, loadedFor: string | null, childParent: string | null | undefined) =>
  Boolean(user) && loadedFor === user && (childParent == null || childParent === user);

interface LoginRecord {
  user_id?: string;
  identifier?: string;
}

interface LoginUser {
  id?: string;
  email?: string;
  is_anonymous?: boolean;
}

/** Whether what a parent typed, an e-mail address or a user name, belongs to the user who came in with it. */
export function matchesLoginIdentity(typed: string, record: LoginRecord, user: LoginUser) {
  if (!user.id || user.is_anonymous) return false;
  const identifier = typed.trim().toLowerCase();
  const known = record.user_id || record.identifier;
  // A record with either field filled must match in both, so a half-filled one fails. Only the
  // typed text is lowercased and trimmed, so record.identifier has to be in that form already.
  if (known && (record.user_id !== user.id || record.identifier !== identifier)) return false;
  // An e-mail address must equal the user's own, even with an empty record. A user name has
  // nothing to compare with in the user, so it needs a record, which the line above has already
  // matched.
  return identifier.includes('@') ? user.email?.toLowerCase() === identifier : Boolean(record.user_id && identifier);
}
