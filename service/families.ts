import { randomBytes, randomUUID } from 'node:crypto';
import type { ClassChangeRequest } from '../src/account/classChanges';
import { isApprovedCompanionSelection, type ClassLevel } from '../src/account/profileRules';
import { ALL_CLASSES } from '../src/content/classes';
import { companions, type CompanionId } from '../src/content/companions';
import type { JourneyLanguage } from '../src/content/journey/lesson';
import type { SavedStory } from '../src/stories/studio/familyStoryDraft';
import { familyExamples, type LibraryStory } from './exampleStories';
import type { OnlinePractice } from './explorePrivate';
import type { JourneyLesson } from './journeyProgress';
import type { ObservationLogs } from './observationLog';
import { Refusal } from './refusal';
import type { ClassJourney } from './weeklyJourney';

/** What a child has done of one activity of the nursery plan. */
interface NurseryTurn {
  activity_id: string;
  started_at: string;
  completed_at: string | null;
  result: unknown[] | null;
}

export interface Child {
  id: string;
  nickname: string;
  grade: number;
  avatar: string;
  classLevel: ClassLevel;
  companion: CompanionId;
  /** The days on which an activity was begun or finished, for the first time or again. */
  playedOn?: string[];
  nurseryTurns?: NurseryTurn[];
  /** The daily lessons, by their language. */
  journeys?: Partial<Record<JourneyLanguage, JourneyLesson[]>>;
  /** The class weeks, by class. */
  weeks?: Partial<Record<ClassLevel, ClassJourney>>;
  /** How the questions of the class weeks went, by class. */
  observations?: ObservationLogs;
  practice?: OnlinePractice;
  /** What the parent asked for, in its order. */
  classChanges?: ClassChangeRequest[];
}

interface VoiceConsent {
  id: string;
  child_id: string;
  purpose: string;
  disclosure_version: string;
  granted_at: string;
  withdrawn_at: string | null;
}

/** A story or a world that a child opened. */
interface Visit {
  ticket: string;
  child: string;
  activity: string;
  /** When the child really read or played. */
  counted: string | null;
}

/** The words that a parent reviewed for all families. They stay as they are when the story itself is changed. */
export interface PublicEdition {
  /** The family's own story. */
  of: string;
  publishedAt: string;
  story: LibraryStory;
}

/** Everything that is kept of a family. Each answer is drawn from this one record, so that no two can disagree. */
export interface Family {
  id: string;
  email: string;
  admin: boolean;
  created: string;
  /** The parent's user metadata. */
  metadata: Record<string, unknown>;
  children: Child[];
  learningChild: string | null;
  consents: VoiceConsent[];
  /** What other families sign up with to count as invited by this one. */
  inviteCode: string;
  /** Told by this family and read by nobody else, the latest first. */
  stories: SavedStory[];
  editions: PublicEdition[];
  visits: Visit[];
}

/** The record of a story, also of one that is known by its words alone. */
const familyStory = (story: LibraryStory): SavedStory => ({
  source: 'typed',
  cast: [],
  theme: 'family',
  theme_prompt: '',
  age_band: '3-5',
  length: 'short',
  updated_at: '2026-12-01T08:00:00.000Z',
  ...story,
});

/** A whole record, also out of one that an older version of this service has kept. */
export const createFamily = ({ stories = [], ...known }: Partial<Omit<Family, 'stories'>> & { stories?: readonly LibraryStory[] } = {}): Family => ({
  id: randomUUID(),
  email: 'new.family@tembari.example',
  admin: false,
  created: new Date().toISOString(),
  metadata: {},
  children: [],
  learningChild: null,
  consents: [],
  inviteCode: randomBytes(6).toString('hex').toUpperCase(),
  stories: stories.map(familyStory),
  editions: [],
  visits: [],
  ...known,
});

const gradeOf = (level: ClassLevel) => ALL_CLASSES.find(({ id }) => id === level)?.grade ?? 1;

export function addChild(family: Family, nickname: string, grade: number, avatar: string, classLevel: ClassLevel, id: string = randomUUID()) {
  const child: Child = { id, nickname, grade, avatar, classLevel, companion: 'tavro' };
  family.children.push(child);
  family.learningChild ??= id;
  return child;
}

/** Finds a child of this family only: anyone else's is as unknown as one that never was. */
export function childOf(family: Family, id: unknown) {
  const child = family.children.find((one) => one.id === id);
  if (!child) throw new Refusal(404, 'child_not_found', 'This child belongs to another family.');
  return child;
}

/** A new family's first child, out of what the parent entered on the sign-up form. */
export function completeOnboarding(family: Family) {
  const { child_nickname: nickname, child_class: classLevel, tembari_learning_stage: stage } = family.metadata;
  if (!family.children.length) {
    if (typeof nickname !== 'string') throw new Refusal(409, 'setup_required', 'Complete your family profile first.');
    const level = classLevel as ClassLevel;
    const child = addChild(family, nickname, gradeOf(level), 'fox', level);
    family.metadata.child_age_child = child.id;
    if (stage) family.metadata.tembari_learning_stage_child = child.id;
  }
  family.metadata.tembari_onboarding_complete = true;
}

// What the app is told.

const approvedCompanions = companions.map(({ id }) => id).filter(isApprovedCompanionSelection);

export const userRecord = (family: Family) => ({
  id: family.id,
  aud: 'authenticated',
  role: 'authenticated',
  email: family.email,
  phone: '',
  is_anonymous: false,
  app_metadata: { provider: 'google', providers: ['google'], is_admin: family.admin },
  user_metadata: family.metadata,
  identities: [{ id: family.id, identity_id: family.id, user_id: family.id, provider: 'google', identity_data: { email: family.email } }],
  created_at: family.created,
  updated_at: family.created,
});

export const childRecord = (family: Family, { id, nickname, grade, avatar }: Child) => ({ id, parent_id: family.id, nickname, grade, avatar });

export const accountRecord = (family: Family) => ({
  entitlement: { is_admin: family.admin, available_companions: approvedCompanions },
  children: family.children.map((child) => childRecord(family, child)),
  learning_child_id: family.learningChild,
  username: null,
});

export const companionRecord = (child?: Child) => ({ buddy: child?.companion ?? 'tavro', available_companions: approvedCompanions });

export function startupSnapshot(family: Family) {
  const child = family.children.find(({ id }) => id === family.learningChild);
  return {
    version: 'mobile_startup.v1',
    owner_id: family.id,
    account: accountRecord(family),
    class_selection: { class_level: child?.classLevel ?? null },
    companion: companionRecord(child),
    profile_metadata: family.metadata,
  };
}

const dayOf = (time: string) => time.slice(0, 10);

export function notePlay(child: Child, now: Date) {
  const today = dayOf(now.toISOString());
  child.playedOn = [...new Set([...(child.playedOn ?? []), today])];
}

const dayMs = 86_400_000;
const daysToCount = 2;

/** An invited family counts after a week, once its children have played on two different days. */
function countsAsInvited({ created, children, visits }: Family, now: Date) {
  const days = new Set([...children.flatMap(({ playedOn = [] }) => playedOn), ...visits.flatMap(({ counted }) => (counted ? dayOf(counted) : []))]);
  return days.size >= daysToCount && now.getTime() - Date.parse(created) >= 7 * dayMs;
}

/** Of visits that counted an invitation needs only two days. Most others were looked at and left, and the old ones are of no use to anybody. */
export function visitsToKeep(visits: readonly Visit[]) {
  const days = new Map(visits.flatMap((visit) => (visit.counted ? [[dayOf(visit.counted), visit]] : [])));
  return [...[...days.values()].slice(0, daysToCount), ...visits.filter(({ counted }) => !counted).slice(-19)];
}

export function referrals(family: Family, families: readonly Family[], now: Date) {
  const invited = families.filter((one) => one !== family && one.metadata.tembari_invited_by === family.inviteCode);
  const qualified = invited.filter((one) => countsAsInvited(one, now)).length;
  return { owner: family.id, code: family.inviteCode, pending: invited.length - qualified, qualified, garden: qualified >= 50 };
}

/** The weekly activities that a child has finished as a learner of one class. */
export const weeklyHistory = ({ id, nurseryTurns = [], weeks = {} }: Child, classLevel: ClassLevel) => ({
  version: 'weekly_history.v1',
  child_id: id,
  class_level: classLevel,
  completed_count:
    Object.keys(weeks[classLevel]?.completed ?? {}).length + (classLevel === 'nursery' ? nurseryTurns.filter((turn) => turn.completed_at).length : 0),
});

const exampleId = (kind: 'parent' | 'child', number: number) =>
  `00000000-0000-4000-${kind === 'parent' ? '8000' : '9000'}-${String(number).padStart(12, '0')}`;

/** The parents that anyone may try the app as, by the name of their button on the sign-in page. */
export const exampleParents = {
  'Asha (3 years, Nursery)': exampleId('parent', 1),
  'Kabir (6 years, Class 1)': exampleId('parent', 2),
  Administrator: exampleId('parent', 3),
};

/** The families that were made here and can come back, the newest first. One that has saved nothing has nothing to come back to. */
export const familiesMadeHere = (families: readonly Family[]) =>
  families
    .filter(({ id, children, metadata }) => !Object.values(exampleParents).includes(id) && (children.length || metadata.parent_phone))
    .reverse();

export function exampleFamilies(): Family[] {
  const example = (number: number, nickname: string, age: number, classLevel: ClassLevel, admin = false) => {
    const made = createFamily({
      id: exampleId('parent', number),
      email: `${nickname.toLowerCase()}.family@tembari.example`,
      admin,
      inviteCode: `${number - 1}123456789AB`,
      stories: familyExamples[nickname],
    });
    const child = addChild(made, nickname, gradeOf(classLevel), 'fox', classLevel, exampleId('child', number));
    made.metadata = {
      child_age: age,
      child_age_child: child.id,
      child_nickname: nickname,
      child_class: classLevel,
      parent_phone: `+91${6000000000 + number}`,
      tembari_google_profile: true,
      tembari_cloud_notice: '2026-09-v1',
      tembari_onboarding_version: '2026-10-weekly-v1',
      tembari_onboarding_complete: true,
      tembari_parent_welcome_done: true,
      tembari_learning_stage: 'school',
      tembari_learning_stage_child: child.id,
    };
    return made;
  };
  return [example(1, 'Asha', 3, 'nursery'), example(2, 'Kabir', 6, 'class-1'), example(3, 'Mira', 4, 'nursery', true)];
}
