/** Coming in and leaving. */
import { ApiError } from '../api/ApiError';
import type { AccountCore } from './accountCore';
import { allowExplicitSignIn, beginAccountTransition, forgetParentOnDevice, getAccountEpoch, observeSession } from './accountEpoch';
import { initializeAuth, scopedDatabaseClient, updateParent } from './authClient';
import { clearGoogleAttempt, exchangeGoogleCode, openGoogle } from './googleSignIn';
import {
  googleProfileDetails,
  INVALID_PARENT_PHONE,
  isParentPhone,
  parentPhone,
  parentPhoneSaveError,
  type GoogleProfileForm,
} from './profileRules';
import type { RestoreAccount } from './restoreAccount';
import { secureSessionStorage } from './sessionStorage';

/**
 * The key holds the user's id, so an invite that came with one parent is not read for another.
 * finishGoogle writes it, checkForm reads it, and a saved profile or a sign-out removes it.
 */
const inviteName = (owner: string) => `google.invite.${owner}`;

export function createSignInActions(core: AccountCore, restoreAccount: RestoreAccount) {
  function refuseSignedIn() {
    if (core.state.session) throw new Error('Sign out before choosing a Google account.');
  }

  async function startGoogle(inviteCode?: string) {
    refuseSignedIn();
    const { client } = await core.connect();
    await openGoogle(client, inviteCode);
  }

  async function finishGoogle(code: string) {
    refuseSignedIn();
    const { client, config } = await core.connect();
    // Taken before the first request of the exchange, so that a sign-in or sign-out begun while
    // this one waits shows up as a different epoch further down.
    const epoch = beginAccountTransition();
    const { access_token, refresh_token, inviteCode } = await exchangeGoogleCode(config, code);

    // Asks the auth service who the new token belongs to before the client takes it as its
    // session, so an unsuitable account is turned away without ever being signed in here.
    const { data: found, error: unknownUser } = await client.auth.getUser(access_token);
    // One Google identity among several is enough; an anonymous user or one with no identities is
    // refused.
    const isGoogleParent = !unknownUser && !found.user.is_anonymous && found.user.identities?.some(({ provider }) => provider === 'google');
    if (!isGoogleParent) throw new Error('Google could not verify this parent account.');
    // The two requests above leave time for another account change, so both the epoch and the
    // session are looked at again just before anything is stored.
    if (getAccountEpoch() !== epoch || core.state.session) throw new Error('Your account changed. Please sign in again.');

    // Comes after all the checks, so a refused token gets neither this far nor to setSession.
    await allowExplicitSignIn();
    const { data, error } = await client.auth.setSession({ access_token, refresh_token });
    const { session } = data;
    // A missing session gives undefined here, which differs from the verified id and so fails in
    // the same way as a session of somebody else.
    if (error || session?.user.id !== found.user.id) {
      throw new Error('Your Google session could not be restored. Please try again.');
    }
    // The invite can be stored only now, because its name needs the user's id. It waits there
    // until the parent fills in the profile.
    if (inviteCode) await secureSessionStorage.setItem(inviteName(session.user.id), inviteCode);
    await clearGoogleAttempt();
    observeSession(session);
    await restoreAccount(session, client);
  }

  /** A new family gives everything; one whose child is known only adds the parent's phone. */
  async function checkForm(form: GoogleProfileForm, owner: string, hasChild: boolean) {
    if (hasChild) {
      const phone = parentPhone(form.phone);
      if (!isParentPhone(phone)) throw new Error(INVALID_PARENT_PHONE);
      // Consent has to be exactly true; a missing or merely truthy value is refused.
      if (form.consent !== true) throw new Error('Confirm your choice to save the parent phone number.');
      return { phone, details: {} };
    }
    // The phone travels as an argument of its own in the database call, so it is taken out of the
    // details.
    const { parent_phone: phone, ...details } = googleProfileDetails(form);
    const invitedBy = await secureSessionStorage.getItem(inviteName(owner));
    // Without a stored invite the tembari_invited_by key is left out altogether instead of being
    // sent as null.
    return { phone, details: invitedBy ? { ...details, tembari_invited_by: invitedBy } : details };
  }

  async function saveGoogleProfile(form: GoogleProfileForm) {
    const { session, child, held } = core.requireUnlockedParent();
    const owner = session.user.id;
    const { client } = await core.connect();
    // The form is checked before the first database request, so a bad phone or missing consent
    // changes nothing on the service.
    const { phone, details } = await checkForm(form, owner, child !== null);
    const database = await held.keep(scopedDatabaseClient(session, held.epoch));
    const { error } = await held.keep(database.rpc('tembari_set_parent_phone', { p_phone: phone, p_profile: details }));
    if (error) throw new Error(parentPhoneSaveError(error));
    await held.keep(restoreAccount(session, client));
    // Runs only after both the save and the restore have succeeded. If either fails, the invite
    // stays stored and goes along with the next try.
    await secureSessionStorage.removeItem(inviteName(owner));
  }

  async function completeParentWelcome() {
    const { session, held } = core.requireUnlockedParent();
    const { client } = await held.keep(core.connect());
    const { data, error } = await held.keep(updateParent(client, session, held.epoch, { tembari_parent_welcome_done: true }));
    if (error || data.user.id !== session.user.id) {
      throw new ApiError('Your welcome could not finish saving. Please try Continue again.', 503);
    }
    // The session is read again after the request, so tokens renewed in the meantime are kept and
    // only the user is replaced.
    core.adopt({ ...(core.state.session ?? session), user: data.user });
  }

  /**
   * The device forgets the parent first: whatever fails later, nobody is signed in here any more. If it can't, the
   * settings stay open for another try.
   */
  async function signOut() {
    // Owner and token are copied before anything is forgotten, because the steps after
    // core.reset() still need them.
    const former = core.formerOwner();
    const token = core.state.session?.access_token;
    beginAccountTransition();
    await forgetParentOnDevice();
    observeSession(null);
    core.reset();
    await clearGoogleAttempt();
    if (former) await secureSessionStorage.removeItem(inviteName(former));
    // A start that still tries to renew the old session would keep the client, and the parent, waiting.
    const auth = core.state.settled && core.state.config && (await initializeAuth());
    if (auth) {
      await auth.client.auth.signOut({ scope: 'local' });
      // Uses the token copied at the start, since the session has already been dropped. It isn't
      // awaited and its failure is ignored, so a slow or lost connection can't hold up the
      // sign-out.
      if (token) void auth.client.auth.admin.signOut(token, 'local').catch(() => undefined);
    }
    if (former) await core.clearDevice(former);
  }

  // Each action enters through core.runAccountAction here, while the inner functions don't call it
  // themselves. A new action should be wrapped in the same way.
  return {
    startGoogle: (inviteCode?: string) => core.runAccountAction(() => startGoogle(inviteCode)),
    finishGoogle: (code: string) => core.runAccountAction(() => finishGoogle(code)),
    saveGoogleProfile: (form: GoogleProfileForm) => core.runAccountAction(() => saveGoogleProfile(form)),
    completeParentWelcome: () => core.runAccountAction(completeParentWelcome),
    signOut: () => core.runAccountAction(signOut),
  };
}
