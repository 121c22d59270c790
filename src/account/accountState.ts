/** What the account holds, and what screens see of it. */
import type { Session } from '@supabase/supabase-js';
import type { ProfileLanguage } from '../storage/profileLanguage';
import type { AccountView } from './accountContext';
import type { ChildProfile, LearningAccount } from './family';
import {
  isParentPhone,
  learningStage,
  needsParentWelcome,
  parentPhone,
  previewClass,
  profileAge,
  visibleFamily,
  type ClassLevel,
  type ClassPreview,
  type SelectableCompanion,
} from './profileRules';
import type { WebConfig } from './webConfig';

export interface AccountState {
  /** True once the start has ended, however it went. */
  settled: boolean;
  busy: boolean;
  error: string | null;
  /** The family is known, but not the child's class, companion and language. */
  choicesError: string | null;
  /**
   * The core's `set` works this out anew on every change and overrides whatever a caller passes as
   * the final value; the old value still counts as an input to `isReconnecting`.
   */
  reconnecting: boolean;
  deviceCleanupPending: boolean;
  session: Session | null;
  /** The parent whose session waits on the device, until it has been opened or is gone. */
  waitingOwner: string | null;
  /** The parent for whom `account` and `child` were verified. */
  accountOwner: string | null;
  account: LearningAccount | null;
  child: ChildProfile | null;
  savedClassLevel: ClassLevel;
  companion: SelectableCompanion;
  profileLanguage: ProfileLanguage;
  profileLanguageReady: boolean;
  config: WebConfig | null;
  unlockedParent: string | null;
  /**
   * The core drops it as soon as `ownerKey` or `unlockedParent` changes, unless that same change
   * brings a new preview.
   */
  preview: ClassPreview | null;
}

/**
 * Spread over the state on a reset, so fields left out here, such as `config`, `busy` and `error`,
 * survive it. The lock is taken away separately by `lockParent`.
 */
export const noFamily = {
  session: null,
  waitingOwner: null,
  accountOwner: null,
  account: null,
  child: null,
  choicesError: null,
  savedClassLevel: 'class-1',
  companion: 'tavro',
  profileLanguage: 'en',
  profileLanguageReady: false,
} as const;

export const initialState: AccountState = {
  ...noFamily,
  settled: false,
  busy: false,
  error: null,
  reconnecting: false,
  deviceCleanupPending: false,
  config: null,
  unlockedParent: null,
  preview: null,
};

/**
 * Parent `p1` with child `c1` gives `p1/c1`; with either one absent the key is empty, so two
 * states without a family count as the same place.
 */
export const ownerKey = ({ session, child }: AccountState) => (session && child ? `${session.user.id}/${child.id}` : '');

const isVisible = ({ session, accountOwner, child }: AccountState) => visibleFamily(session?.user.id, accountOwner, child?.parent_id);

/** There is a parent, but the family is not open yet. */
const isRestoring = (state: AccountState) =>
  state.session ? !state.session.user.is_anonymous && !isVisible(state) : state.waitingOwner !== null;

/**
 * A first failure turns this on: settled, not busy, `error` set. A retry then sets `busy` and
 * clears `error`, which would turn it off again, so the former `reconnecting` holds it while the
 * family is still being restored. Missing choices are enough by themselves, even with the family
 * visible.
 */
export const isReconnecting = (state: AccountState) =>
  state.choicesError !== null || (isRestoring(state) && (state.reconnecting || (state.settled && !state.busy && state.error !== null)));

export function accountView(state: AccountState): AccountView {
  const { settled, busy, error, choicesError, reconnecting, session, config, unlockedParent } = state;
  const user = session?.user;
  const metadata = user?.user_metadata ?? {};
  const visible = isVisible(state);
  const account = visible ? state.account : null;
  const child = visible ? state.child : null;
  const restoring = isRestoring(state);
  // Without the fallback to an empty string, an absent number would reach the check as the word
  // "undefined".
  const hasPhone = isParentPhone(parentPhone(String(metadata.parent_phone ?? '')));
  const previewClassLevel = previewClass(state.preview, ownerKey(state), unlockedParent !== null);

  // While a family is being restored, `ready` needs an error to show: settled with no error gives
  // false, settled with one gives true. A retry clears that error, so `ready` and a restore error
  // drop until it ends, though `choicesError` stays. A preview of `class-3` over a saved `class-1`
  // changes `classLevel` and makes the stage `school`, but leaves `savedClassLevel` alone.
  return {
    needsGoogleProfile: visible && Boolean(user?.identities?.some(({ provider }) => provider === 'google')) && !(child && hasPhone),
    childAge: profileAge(metadata, child?.id),
    needsParentWelcome: needsParentWelcome(metadata, child?.id),
    ready: settled && (!restoring || error !== null),
    profileRestoreError: choicesError ?? (restoring && settled && !busy ? error : null),
    reconnecting,
    busy,
    error,
    deviceCleanupPending: state.deviceCleanupPending,
    session,
    deviceOwner: user?.id ?? state.waitingOwner,
    account,
    child,
    classLevel: previewClassLevel ?? state.savedClassLevel,
    savedClassLevel: state.savedClassLevel,
    learningStage: previewClassLevel ? 'school' : learningStage(metadata, child?.id),
    previewClassLevel,
    companion: state.companion,
    profileLanguage: state.profileLanguage,
    profileLanguageReady: state.profileLanguageReady,
    config,
    captchaRequired: Boolean(config?.turnstileSiteKey),
    parentUnlocked: visible && unlockedParent === user?.id,
  };
}
