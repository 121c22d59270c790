/** Turns a session into a verified family. */
import type { Session, SupabaseClient } from '@supabase/supabase-js';
import * as v from 'valibot';
import { accountChanged, ApiError } from '../api/ApiError';
import { authorizedRequest } from '../api/client';
import { isApprovedCompanionSelection } from '../lib/companionIds';
import { markStartupStage } from '../lib/startupStages';
import { syncDiscoveryClass } from '../storage/discoveryDrafts';
import type { AccountCore } from './accountCore';
import { holdAccount, type HeldAccount } from './accountEpoch';
import { requestParent } from './authClient';
import { classOfGrade, loadChildChoices, missingChoices, snapshotChoices, type ChildChoices } from './childChoices';
import { learningAccount, learningChild, type LearningAccount } from './family';
import { FAMILY_ONBOARDING_VERSION, PARENT_ONBOARDING_VERSION } from './profileRules';
import { loadStartupChildHint, saveStartupChildHint } from './startupHint';
import { loadStartupSnapshot, type StartupSnapshot } from './startupSnapshot';

/**
 * The service and the startup snapshot both deliver this shape, so restoreAccount goes on the same
 * way from either. The choices are a function because the child is known only once the account has
 * been checked.
 */
interface FoundFamily {
  account: LearningAccount;
  choicesOf: (child: string) => Promise<ChildChoices>;
}

/**
 * A profile reply that does not fit costs only the user name, which becomes null; the restore
 * itself goes on.
 */
const userReply = v.fallback(v.object({ username: v.nullable(v.string()) }), { username: null });

function parseAccount(reply: unknown, profile: unknown, owner: string) {
  const { username } = v.parse(userReply, profile);
  // The user name is spread last and so replaces one in the reply. The cast checks nothing:
  // spreading null adds no fields, and the schema then judges what is there.
  const parsed = v.safeParse(learningAccount(owner), { ...(reply as object), username });
  if (!parsed.success) {
    throw new ApiError('Your saved profile could not be verified. Please sign in again.', 401, 'invalid_profile');
  }
  return parsed.output;
}

/** Asks the service itself. The child of the last time is most likely the one again, so its choices load at once. */
async function requestFamily(owner: string, lastChild: string | undefined): Promise<FoundFamily> {
  const giveUp = new AbortController();
  // Starts at once, alongside the two requests below. The choices promise is wrapped in an object
  // because an async function would otherwise wait for it: awaiting likely waits only for the
  // child's id, never for the choices of a wrong guess.
  const likely = (async () => {
    const child = lastChild ?? (await loadStartupChildHint(owner));
    // The hint may arrive after the account request has failed; the check keeps a load from
    // starting that nobody wants any more.
    return child && !giveUp.signal.aborted ? { child, choices: loadChildChoices(owner, child, giveUp.signal) } : null;
  })();
  try {
    const [reply, profile] = await Promise.all([authorizedRequest('/api/learning/account'), authorizedRequest('/api/account/profile')]);
    return {
      account: parseAccount(reply, profile, owner),
      async choicesOf(child) {
        const early = await likely;
        if (early?.child === child) return early.choices;
        // The guess was wrong or there was none, so its load is cancelled and the right child's
        // choices are loaded without that signal.
        giveUp.abort();
        return loadChildChoices(owner, child);
      },
    };
  } catch (error) {
    giveUp.abort();
    throw error;
  }
}

const snapshotFamily = (owner: string, snapshot: StartupSnapshot): FoundFamily => ({
  account: snapshot.account,
  choicesOf: (child) => snapshotChoices(owner, child, snapshot),
});

function verifiedChild(account: LearningAccount, session: Session) {
  const child = learningChild(account);
  // An account that names a child which cannot be found must not pass as a family without one,
  // because restoreAccount would then fill in the defaults of a new family.
  if (account.learning_child_id && !child) {
    throw new ApiError('Your learning profile could not be restored. Please retry.', 503, 'invalid_profile');
  }
  markStartupStage('account_verified');
  // The administrator flag must also stand in app_metadata, which Supabase, unlike user_metadata,
  // does not let users edit themselves. The reverse, a flag only in app_metadata, passes.
  if (account.entitlement.is_admin && session.user.app_metadata.is_admin !== true) {
    throw new ApiError('Your account access could not be verified. Reconnect to try again.', 401, 'invalid_profile');
  }
  return child;
}

function onboardingDue({ user }: Session) {
  const { tembari_onboarding_version: version, tembari_onboarding_complete: complete } = user.user_metadata;
  return (version === FAMILY_ONBOARDING_VERSION || version === PARENT_ONBOARDING_VERSION) && !complete;
}

/**
 * Builds new objects and leaves the given session untouched. Keys in the added metadata win over
 * those of the user.
 */
const withMetadata = (session: Session, metadata: object = {}): Session => ({
  ...session,
  user: { ...session.user, user_metadata: { ...session.user.user_metadata, ...metadata } },
});

export type RestoreAccount = ReturnType<typeof createRestore>;

export function createRestore(core: AccountCore) {
  /** Adopts the session once the service knows its parent. A new family's child is made on the way. */
  async function verifyParent(stored: Session, client: SupabaseClient, { epoch, keep }: HeldAccount) {
    // Every start waits for both, so they are asked together; a refused user is judged first.
    const early = loadStartupSnapshot(stored, epoch);
    // If requestParent fails first, nobody awaits the snapshot, and its own failure would surface
    // as an unhandled rejection. The await further down still receives the error.
    early.catch(() => undefined);
    const { data, error } = await keep(requestParent(client, stored, epoch));
    if (error || data.user.id !== stored.user.id) throw new ApiError('Reconnect to verify your parent account.', 401, 'invalid_profile');

    const adopt = (snapshot: StartupSnapshot | null) => {
      // The client may have renewed the tokens meanwhile.
      const session = withMetadata({ ...(core.state.session ?? stored), user: data.user }, snapshot?.profileMetadata);
      core.adopt(session);
      return { session, snapshot };
    };
    const parent = adopt(await keep(early));
    if (!onboardingDue(parent.session)) return parent;
    await keep(authorizedRequest('/api/account/onboarding', { method: 'POST', json: {}, timeoutMs: 120_000 }));
    // The first snapshot was loaded before onboarding, so it is loaded and adopted again. Without
    // a snapshot nothing is stale, as restoreAccount asks the service afterwards.
    return parent.snapshot ? adopt(await keep(loadStartupSnapshot(parent.session, epoch))) : parent;
  }

  return async function restoreAccount(stored: Session, client: SupabaseClient) {
    const owner = stored.user.id;
    // Another parent's state is cleared before the first await, so it does not stay in place while
    // the new family loads.
    if (core.state.session && core.state.session.user.id !== owner) core.reset();
    // Each restore takes a new number, and the check given to holdAccount throws once a later
    // restore has taken one. An older run that is still waiting is thus kept from overwriting the
    // newer.
    const turn = ++core.turns.restore;
    const languageTurn = ++core.turns.language;
    core.set({ profileLanguageReady: false });
    const held = holdAccount(owner, () => {
      if (turn !== core.turns.restore) throw accountChanged();
    });
    // Restoring the same parent again, as saveProfile does after its writes, leaves the lock as it
    // is. For anyone else it closes here and opens only after verifiedChild has passed, and not
    // for an anonymous user.
    if (core.state.session?.user.id !== owner) core.lockParent();
    const { session, snapshot } = await verifyParent(stored, client, held);

    // Serves twice: as the likely child for requestFamily, and below to tell whether the language
    // on show belongs to the same child.
    const before = core.state.child?.parent_id === owner ? core.state.child.id : undefined;
    const family = snapshot ? snapshotFamily(owner, snapshot) : await held.keep(requestFamily(owner, before));
    const { account } = family;
    const child = verifiedChild(account, session);
    if (!session.user.is_anonymous) core.unlockParent(owner);
    if (!child) {
      core.set({ account, child, accountOwner: owner, choicesError: null, savedClassLevel: 'class-1', companion: 'tavro', profileLanguage: 'en' });
      markStartupStage('authenticated_ready');
      return;
    }

    const choices = await held.keep(family.choicesOf(child.id));
    // An undefined list leaves the account's own companions in place, while an empty one replaces
    // them with none.
    const available = choices.available?.filter(isApprovedCompanionSelection);
    const missing = missingChoices(choices);
    const savedClassLevel = choices.classLevel ?? classOfGrade(child);
    // Awaited before the state is set, so a failure here leaves the new child and class
    // unpublished.
    await held.keep(syncDiscoveryClass(owner, child.id, savedClassLevel));
    core.set({
      account: available ? { ...account, entitlement: { ...account.entitlement, available_companions: available } } : account,
      child,
      accountOwner: owner,
      savedClassLevel,
      companion: choices.companion ?? 'tavro',
      ...(child.id === before ? {} : { profileLanguage: 'en' }),
      // A language that was chosen while this loaded stands.
      ...(choices.language && languageTurn === core.turns.language ? { profileLanguage: choices.language, profileLanguageReady: true } : {}),
      ...(missing ?? { choicesError: null }),
    });
    // Missing choices do not stop the restore: the child is already in the state, and only the
    // ready mark is withheld.
    if (!missing) markStartupStage('authenticated_ready');
    // Not awaited, since it only helps requestFamily guess the child at a later start.
    void saveStartupChildHint(owner, child.id);
  };
}
