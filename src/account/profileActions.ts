/** What a parent decides about the child: play stage, class, companion and language. */
import * as v from 'valibot';
import { accountChanged, ApiError } from '../api/ApiError';
import { authorizedRequest } from '../api/client';
import { isApprovedCompanionSelection, SELECTABLE_COMPANIONS } from '../lib/companionIds';
import { saveProfileLanguage, type ProfileLanguage } from '../storage/profileLanguage';
import type { ClassChangeOptions } from './accountContext';
import { signInFirst, type AccountCore } from './accountCore';
import { holdAccount } from './accountEpoch';
import { ownerKey } from './accountState';
import { scopedDatabaseClient, updateParent } from './authClient';
import { parseClassChanges, type ClassChange } from './classChanges';
import { COMPANION_SWITCHING_ENABLED, isClassLevel, isUuid, stageMetadata, type ClassLevel, type LearningStage } from './profileRules';

/** Failures with this code carry the database's own sentence for parents. */
const worded = 'P0001';

/**
 * Both cases carry status 409. Only the wording differs: other codes show the caller's sentence,
 * so raw database messages stay out of sight.
 */
export const databaseFailure = (error: { code: string; message: string }, otherwise: string) =>
  new ApiError(error.code === worded ? error.message : otherwise, 409);

export const privateCompanion = () => new ApiError('Zirav Azu selection awaits an approved access policy.', 403);

/**
 * The literal true matters: a reply with saved set to false fails to parse, and the choice is then
 * reported as unconfirmed.
 */
const savedCompanion = v.object({ saved: v.literal(true), buddy: v.picklist(SELECTABLE_COMPANIONS) });

export function createProfileActions(core: AccountCore) {
  async function setLearningStage(stage: LearningStage) {
    const { session, child, held } = core.requireUnlockedParent();
    // This also catches a missing child, whose parent_id reads as undefined and never equals the
    // session's id.
    if (child?.parent_id !== session.user.id) throw new ApiError('Reconnect your child’s profile first.', 409);
    const metadata = stageMetadata(stage, child.id);
    const { client } = await held.keep(core.connect());
    // Settings may have been locked while the client connected, so the lock is looked at again
    // right before the write.
    if (core.state.unlockedParent !== session.user.id) throw new ApiError('Unlock Parent Settings again.', 403);
    const { data, error } = await held.keep(updateParent(client, session, held.epoch, metadata));
    if (error) throw new ApiError('The play experience could not be saved. Please retry.', 503);
    // The stage was saved for the child held at the start. If another child is current by now, the
    // result is not taken into the state.
    if (core.state.child?.id !== child.id) throw new ApiError('Your child profile changed. Reopen settings.', 409);
    // The session may have been renewed during the wait, so the newest one is kept and only its
    // user is replaced.
    core.adopt({ ...(core.state.session ?? session), user: data.user });
  }

  /** Shows another class to the parent without changing the child's own. */
  function setPreviewClass(classLevel: ClassLevel | null) {
    const owner = ownerKey(core.state);
    if (!owner || !core.state.unlockedParent) throw new Error('Unlock Parent Settings to switch class.');
    if (classLevel !== null && !isClassLevel(classLevel)) throw new Error('Choose a supported class.');
    // Null passes straight through and ends the preview. Otherwise the class is stored with its
    // owner, which ties it to the family that chose it.
    core.set({ preview: classLevel && { owner, classLevel } });
  }

  async function setCompanion(companion: string) {
    if (!COMPANION_SWITCHING_ENABLED) {
      throw new ApiError('Varumi leads activities and stories. Rupo and Uvi have their own spaces.', 409, 'companion_fixed');
    }
    const { child, held } = core.requireUnlockedParent();
    // Asked before the general check, so this companion gets its own 403 instead of the 422 for an
    // unknown one.
    if (companion === 'space-fox') throw privateCompanion();
    if (!child || !isApprovedCompanionSelection(companion)) throw new ApiError('Choose your child and an available companion.', 422);
    const address = `/api/companions/children/${child.id}/preference`;
    const reply = v.safeParse(savedCompanion, await held.keep(authorizedRequest(address, { method: 'PUT', json: { buddy: companion } })));
    if (!reply.success) throw new ApiError('Your companion choice could not be confirmed.', 503);
    // The state takes the companion from the confirmed reply, not from the argument.
    core.set({ companion: reply.output.buddy });
  }

  async function classChange(action: ClassChange, { admin, requestId, classLevel, confirmed }: ClassChangeOptions = {}) {
    const { session, child, held } = core.requireUnlockedParent();
    // The admin flag comes from the caller, so it is held against the entitlement in the loaded
    // account before anything is sent.
    if (admin && !core.state.account?.entitlement.is_admin) throw new ApiError('An administrator needs to review this request.', 403);
    const database = await held.keep(scopedDatabaseClient(session, held.epoch));
    // An admin request names no child, whichever one is loaded. Options left out go as null, and
    // p_confirm is true only for exactly true, so leaving it out never confirms.
    const { data, error } = await held.keep(
      database.rpc('tembari_class_change', {
        p_action: action,
        p_child_id: admin ? null : (child?.id ?? null),
        p_request_id: requestId ?? null,
        p_class_level: classLevel ?? null,
        p_confirm: confirmed === true,
      }),
    );
    if (error) throw databaseFailure(error, 'Your request could not be checked. Please retry in a moment.');
    return parseClassChanges(data);
  }

  // Unlike the stage and the companion, the language needs a signed-in parent but no unlocked
  // settings.
  async function setProfileLanguage(language: ProfileLanguage) {
    const { session, child, account } = core.state;
    if (!session) throw signInFirst();
    const owner = session.user.id;
    holdAccount(owner);
    if (language !== 'en' && language !== 'hi') {
      throw new ApiError('Choose English or Hindi for this profile.', 422, 'invalid_profile_language');
    }
    // The child must have a proper id, belong to this parent and be the account's chosen learning
    // child, because the language is stored under owner and child together.
    if (!child || !isUuid(child.id) || child.parent_id !== owner || account?.learning_child_id !== child.id) {
      throw new ApiError('Reconnect your child’s profile before choosing a language.', 409, 'invalid_profile');
    }
    // Numbers this choice so that a later one can overtake it. If the counter goes from 1 to 2
    // while the first is still saving, the first one's check finds 2 instead of 1 and throws, as
    // it does when the child has changed.
    const turn = ++core.turns.language;
    const { keep } = holdAccount(owner, () => {
      if (core.state.child?.id === child.id && core.turns.language === turn) return;
      throw accountChanged('Your family profile changed. Reopen Profile to choose a language.');
    });
    await keep(saveProfileLanguage(owner, child.id, language));
    // Set only after the save has gone through, so a failed or overtaken choice leaves the shown
    // language alone.
    core.set({ profileLanguage: language, profileLanguageReady: true });
  }

  return {
    setPreviewClass,
    classChange,
    // These last three run through runAccountAction, while the preview and class requests are
    // handed out as they are.
    setLearningStage: (stage: LearningStage) => core.runAccountAction(() => setLearningStage(stage)),
    setCompanion: (companion: string) => core.runAccountAction(() => setCompanion(companion)),
    setProfileLanguage: (language: ProfileLanguage) => core.runAccountAction(() => setProfileLanguage(language)),
  };
}
