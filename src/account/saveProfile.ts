/** Saves a child's profile. Each write stands by itself, so every failure says what was saved before it. */
import * as v from 'valibot';
import { ApiError } from '../api/ApiError';
import { authorizedRequest } from '../api/client';
import { isApprovedCompanionSelection } from '../lib/companionIds';
import type { ProfileInput } from './accountContext';
import type { AccountCore } from './accountCore';
import { readSession, scopedDatabaseClient, updateParent } from './authClient';
import type { ChildProfile } from './family';
import { databaseFailure, privateCompanion } from './profileActions';
import { CLOUD_NOTICE_VERSION, isChildNickname, isClassLevel, isExplorerAge, type ClassLevel } from './profileRules';
import type { RestoreAccount } from './restoreAccount';

/**
 * Only these two fields are checked, and further columns in the row are allowed.
 */
const savedRow = v.looseObject({ id: v.string(), parent_id: v.string() });

/**
 * "class-3" gives 3. The levels before class 1 carry no number, so the child keeps its grade, and
 * with no child yet the grade is 1.
 */
const gradeOf = (classLevel: ClassLevel, child: ChildProfile | null) =>
  classLevel.startsWith('class-') ? Number(classLevel.at(-1)) : child?.grade || 1;

export const createSaveProfile = (core: AccountCore, restoreAccount: RestoreAccount) => {
  // Runs before anything is written, so a refusal here leaves the service unchanged.
  function checkInput({ nickname, classLevel, childAge, companion }: ProfileInput, child: ChildProfile | null) {
    const { account, savedClassLevel } = core.state;
    if (companion === 'space-fox') throw privateCompanion();
    if (companion && !isApprovedCompanionSelection(companion)) throw new ApiError('Choose an available companion.', 422);
    if (childAge !== undefined && !isExplorerAge(childAge)) throw new ApiError('Choose an age from 2 to 6 years.', 422);
    // The class of an existing child must equal the one restoreAccount put into the state; this
    // form can set a class only for a new child.
    if (child && classLevel !== savedClassLevel) {
      throw new ApiError('Request a class change from Parent Settings. An admin will review it within 12 hours.', 409, 'class_locked');
    }
    if (!isChildNickname(nickname) || !isClassLevel(classLevel)) throw new ApiError('Choose a short child nickname and a valid class.', 422);
    // The account lists children but none is loaded. Going on would send a null id and ask for
    // another child instead of editing the one there is.
    if (!child && account?.children.length) throw new ApiError('Reconnect the account’s existing child before editing.', 409);
  }

  async function saveProfile(input: ProfileInput) {
    const { session, child, held } = core.requireUnlockedParent();
    const owner = session.user.id;
    const { classLevel, childAge, companion } = input;
    // Trimmed before the check, because isChildNickname wants a letter in first place and would
    // count a trailing space as the start of another word.
    const nickname = input.nickname.trim();
    checkInput({ ...input, nickname }, child);
    const { client } = await held.keep(core.connect());
    const database = await held.keep(scopedDatabaseClient(session, held.epoch));

    if (!child) {
      if (session.user.user_metadata.tembari_cloud_notice !== CLOUD_NOTICE_VERSION) {
        throw new ApiError('Complete your parent account setup and saving choice before adding a child.', 409, 'setup_required');
      }
      // Must come before the child is saved: if the notice cannot be accepted, no child has been
      // created.
      const { error } = await held.keep(database.rpc('tembari_accept_notice', { p_version: CLOUD_NOTICE_VERSION }));
      if (error) throw new ApiError('Your saving choice could not be confirmed. Please retry.', 503);
    }

    const { data, error } = await held.keep(
      database.rpc('tembari_save_child', {
        p_id: child?.id ?? null,
        p_nickname: nickname,
        p_grade: gradeOf(classLevel, child),
        p_avatar: child?.avatar || 'fox',
      }),
    );
    if (error) throw databaseFailure(error, 'Your profile could not be saved. Please retry.');
    // The call may answer with a row or a list of rows. An empty list gives undefined, which fails
    // the schema and ends in the error below.
    const saved = v.safeParse(savedRow, Array.isArray(data) ? data[0] : data);
    // The row must name this parent, since its id is used for every write that follows.
    if (!saved.success || saved.output.parent_id !== owner) {
      throw new ApiError('Your saved profile could not be confirmed. Reconnect before trying again.', 503);
    }
    const { id } = saved.output;

    // The nickname is stored from here on. The steps run one after another, so a failed class
    // leaves companion and age unsaved, and a failed companion leaves the age unsaved.
    try {
      const selection = await held.keep(
        database
          .from('tembari_class_selections')
          // The class of a child who has one is decided elsewhere, perhaps since this form was opened.
          .upsert({ child_id: id, parent_id: owner, class_level: classLevel }, { onConflict: 'child_id', ignoreDuplicates: child !== null }),
      );
      if (selection.error) throw new ApiError('Your nickname was saved, but your class was not. Reconnect and retry the class choice.', 503);

      if (companion) {
        await held.keep(authorizedRequest(`/api/companions/children/${id}/preference`, { method: 'PUT', json: { buddy: companion } }));
      }

      if (childAge !== undefined) {
        // The age is kept with the parent, not in the child's row, so the child's id goes with it;
        // profileAge ignores an age that names another child.
        const update = await held.keep(updateParent(client, session, held.epoch, { child_age: childAge, child_age_child: id }));
        if (update.error) throw new ApiError('Your nickname was saved, but your age could not be saved. Please retry.', 503);
      }
    } finally {
      // The service has it, whatever became of the rest: a form that is filled again from here must not undo it.
      const { child: shown } = core.state;
      // The state is read again after the awaits, and only the same child is changed. A child made
      // just now is not in it yet and arrives through restoreAccount.
      if (shown?.id === id) core.set({ child: { ...shown, nickname } });
    }

    // A session that cannot be read counts as none. The message then says that the changes were
    // saved, because every write has succeeded by this point.
    const stored = await readSession(client).catch(() => null);
    if (!stored) throw new ApiError('Your changes were saved. Sign in again to reload them.', 401);
    // Loads the whole family again, which brings the new class, companion and age into the state.
    await restoreAccount(stored, client);
  }

  // The whole sequence, including the restore at its end, runs as one account action.
  return (input: ProfileInput) => core.runAccountAction(() => saveProfile(input));
};
