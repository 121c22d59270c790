/** A child's class, companion and companion language. What could not be read or understood is undefined. */
import * as v from 'valibot';
import { authorizedRequest } from '../api/client';
import { SELECTABLE_COMPANIONS } from '../lib/companionIds';
import { loadProfileLanguage, type ProfileLanguage } from '../storage/profileLanguage';
import type { ChildProfile } from './family';
import { CLASS_LEVELS, isClassLevel, type ClassLevel, type SelectableCompanion } from './profileRules';
import type { StartupSnapshot } from './startupSnapshot';

export interface ChildChoices {
  /** Null when the child has no class of its own yet. */
  classLevel?: ClassLevel | null;
  companion?: SelectableCompanion;
  available?: readonly string[];
  language?: ProfileLanguage;
}

const selectionReply = v.object({ class_level: v.nullable(v.picklist(CLASS_LEVELS)) });
/**
 * A companion outside the list fails the whole reply, whereas a malformed `available_companions`
 * merely becomes undefined and leaves the companion usable.
 */
const preferenceReply = v.object({
  buddy: v.picklist(SELECTABLE_COMPANIONS),
  available_companions: v.fallback(v.optional(v.array(v.string())), undefined),
});

/**
 * Keeps `Promise.all` below from rejecting, so one failed read doesn't cost the other two. An
 * aborted request ends as undefined too, so a caller that aborts can't expect an exception.
 */
const orUndefined = <T>(work: Promise<T>) => work.catch(() => undefined);

/**
 * The two requests and the device read run side by side. Each reply is parsed inside its own
 * chain, so a malformed one counts just like a failed request.
 */
export async function loadChildChoices(owner: string, child: string, signal?: AbortSignal): Promise<ChildChoices> {
  const [selection, preference, language] = await Promise.all([
    orUndefined(authorizedRequest(`/api/learning/children/${child}/class-selection`, { signal }).then((reply) => v.parse(selectionReply, reply))),
    orUndefined(authorizedRequest(`/api/companions/children/${child}/preference`, { signal }).then((reply) => v.parse(preferenceReply, reply))),
    orUndefined(loadProfileLanguage(owner, child)),
  ]);
  // The optional chaining keeps two cases apart: a reply with a null class stays null, a failed
  // request gives undefined.
  return { classLevel: selection?.class_level, companion: preference?.buddy, available: preference?.available_companions, language };
}

/**
 * The snapshot brings no language, so that is still read from the device and may be undefined.
 */
export const snapshotChoices = async (owner: string, child: string, { classSelection, companion }: StartupSnapshot): Promise<ChildChoices> => ({
  classLevel: classSelection.class_level,
  companion: companion.buddy,
  available: companion.available_companions,
  language: await orUndefined(loadProfileLanguage(owner, child)),
});

/**
 * Grade 3 makes `class-3`; a result that `isClassLevel` refuses falls back to `class-1`.
 */
export function classOfGrade({ grade }: ChildProfile): ClassLevel {
  const level = `class-${grade}`;
  return isClassLevel(level) ? level : 'class-1';
}

/** The two sentences for choices that are missing: one in place of the screens, one beside them. */
export function missingChoices({ classLevel, companion, language }: ChildChoices) {
  // A null class passes, since it is a known answer; an undefined one doesn't. A missing
  // `available` list isn't counted as a gap.
  if (classLevel !== undefined && companion && language) return null;
  // The language alone picks the second sentence: if class and language are both missing, the one
  // about language is shown.
  return {
    choicesError: 'Your saved learning choices could not be verified. Retry to load your class, guide and companion language.',
    error: language
      ? 'Your account is connected. Some profile choices could not be restored; reconnect before changing them.'
      : 'Your profile language could not be restored on this device. Reconnect or choose a language in Menu → Profile before using companion voice.',
  };
}
