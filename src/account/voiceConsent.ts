/** A parent's consent to a child's voice. It is read from the service every time and never decided here. */
import * as v from 'valibot';
import { accountChanged, ApiError } from '../api/ApiError';
import type { AccountCore } from './accountCore';
import { holdAccount } from './accountEpoch';
import { initializeAuth, readSession, scopedDatabaseClient } from './authClient';
import { isUuid } from './profileRules';

export type VoicePurpose = 'tavro_conversation' | 'reading_practice';
export type VoiceConsent = { active: false } | { active: true; grantId: string; disclosureVersion: string };

/** What every request with a child's voice carries. */
export interface VoiceConsentHeaders extends Record<string, string> {
  'X-Tembari-Child': string;
  'X-Tembari-Purpose': VoicePurpose;
  'X-Tembari-Consent-Id': string;
  'X-Tembari-Consent-Version': string;
}

/**
 * Also serves as the list of purposes that assertPurpose accepts. The Record type makes the
 * compiler ask for a sentence whenever a purpose is added.
 */
const askParent: Readonly<Record<VoicePurpose, string>> = {
  tavro_conversation: 'Ask a parent to enable companion voice and chat in Menu → Profile.',
  reading_practice: 'Ask a parent to enable reading practice voice in Menu → Profile.',
};

/**
 * The query asks for up to two rows and this takes at most one, so two live grants for the same
 * choice count as an error and neither is picked.
 */
const grants = v.pipe(v.array(v.object({ id: v.pipe(v.string(), v.uuid(), v.toLowerCase()) })), v.maxLength(1));
/**
 * A disclosure version that is missing or of the wrong type becomes null and doesn't spoil the
 * reply; saveChoice compares it only when consent is given.
 */
const savedChoice = v.object({
  child_id: v.string(),
  purpose: v.string(),
  effective: v.boolean(),
  disclosure_version: v.fallback(v.nullable(v.string()), null),
});

const unavailable = (message: string) => new ApiError(message, 503, 'voice_consent_unavailable');

export function createVoiceConsent(core: AccountCore) {
  // True while a choice is being saved. Contexts opened for anything else are refused during that
  // time, so no voice request relies on a consent that may be about to change.
  let choosing = false;

  // Gives a version only if the service requires consent and the text isn't blank. Anything else
  // is falsy, which openContext turns into the unavailable error: without a disclosure to agree
  // to, voice stays off.
  function disclosureVersion(purpose: VoicePurpose) {
    const { config } = core.state;
    const version = purpose === 'reading_practice' ? config?.readingVoiceDisclosureVersion : config?.voiceDisclosureVersion;
    return config?.voiceConsentRequired ? version?.trim() && version : undefined;
  }

  // The type is gone at run time, so the value is checked as well. Object.keys sees own keys only,
  // so a name such as toString doesn't pass.
  function assertPurpose(purpose: VoicePurpose) {
    if (!Object.keys(askParent).includes(purpose)) throw new ApiError('Choose an available voice setting.', 422, 'invalid_voice_purpose');
  }

  /** Binds what follows to this parent, child, disclosure and choice; each step ends if one of them moves. */
  async function openContext(purpose: VoicePurpose, settingChoice = false) {
    const { session, child } = core.state;
    // Both turns are noted before the first await. A later difference means that a choice or the
    // lock has moved since this call began.
    const turn = core.turns.voice;
    const unlockTurn = core.turns.unlock;
    const version = disclosureVersion(purpose);
    const owner = session?.user.id;
    if (!owner || !child || !isUuid(child.id) || child.parent_id !== owner) {
      throw new ApiError('Sign in and choose your child before using companion voice.', 401, 'voice_consent_required');
    }

    // Compares the live state with what was noted above. If the voice turn was 4 and a parent
    // starts a new choice, it becomes 5 and work begun under 4 ends here.
    const { epoch, keep } = holdAccount(owner, () => {
      const { state, turns } = core;
      if (state.child?.id !== child.id || state.account?.learning_child_id !== child.id || turns.voice !== turn) {
        throw accountChanged('Your family profile or voice choice changed. Please try again.');
      }
      // Also refuses a version that was missing from the start, which the non-null version in the
      // returned context relies on.
      if (!version || disclosureVersion(purpose) !== version) {
        throw unavailable('Companion voice settings are temporarily unavailable. Please retry later.');
      }
      // The choice being saved has set the flag itself, so it alone is let through.
      if (choosing && !settingChoice) throw new ApiError('Your voice choice is updating. Please try again.', 409, 'voice_choice_pending');
      // Saving needs the same unlocking all the way: locking and unlocking again in between raises
      // no claim to go on, and the settings are locked before the error goes out.
      if (settingChoice && (state.unlockedParent !== owner || turns.unlock !== unlockTurn)) {
        core.lockParent();
        throw new ApiError('A parent needs to unlock these settings again.', 403, 'parent_locked');
      }
    });

    const { client } = await keep(initializeAuth());
    const current = async (sentence: string) => {
      // The catch sits inside keep, so a failed read counts as no session, while an account change
      // still ends the call with its own error.
      const now = await keep(readSession(client).catch(() => null));
      if (now && now.user.id === owner && !now.user.is_anonymous) return now;
      throw new ApiError(sentence, 401, 'parent_auth_required');
    };
    const signedIn = await current('Please reconnect your parent account before using companion voice.');
    const database = await keep(scopedDatabaseClient(signedIn, epoch));
    return { owner, child: child.id, version: version!, database, keep, current };
  }
  type Context = Awaited<ReturnType<typeof openContext>>;

  // Tells "no consent" from "could not be checked". An empty list means inactive and one row means
  // active, but a database error is turned into null, fails the parse and throws.
  async function lookUp({ owner, child, version, database, keep }: Context, purpose: VoicePurpose): Promise<VoiceConsent> {
    const { data, error } = await keep(
      database
        .from('tembari_child_voice_consents')
        .select('id')
        .eq('parent_id', owner)
        .eq('child_id', child)
        .eq('purpose', purpose)
        .eq('disclosure_version', version)
        .is('withdrawn_at', null)
        .limit(2)
        .retry(false),
    );
    const parsed = v.safeParse(grants, error ? null : data);
    if (!parsed.success) throw unavailable('Your saved voice choice could not be checked. Please retry.');
    const [grant] = parsed.output;
    return grant ? { active: true, grantId: grant.id, disclosureVersion: version } : { active: false };
  }

  async function saveChoice(grant: boolean, purpose: VoicePurpose) {
    const context = await openContext(purpose, true);
    const { child, version, database, keep } = context;
    // A withdrawal sends no version, because nothing is being acknowledged.
    const { data, error } = await keep(
      database.rpc('tembari_set_voice_consent', { p_child: child, p_grant: grant, p_purpose: purpose, p_ack_version: grant ? version : null }),
    );
    const reply = v.safeParse(savedChoice, error ? null : data);
    // The reply has to repeat the child, the purpose and the choice that were sent; the version
    // has to match only for a grant.
    const saved =
      reply.success &&
      reply.output.child_id === child &&
      reply.output.purpose === purpose &&
      reply.output.effective === grant &&
      (!grant || reply.output.disclosure_version === version);
    // The answer alone doesn't count: consent is what the table says.
    if (!saved || (await lookUp(context, purpose)).active !== grant) {
      throw unavailable('Your voice choice could not be confirmed. Please retry.');
    }
  }

  return {
    async voiceConsentState(purpose: VoicePurpose = 'tavro_conversation') {
      assertPurpose(purpose);
      return lookUp(await openContext(purpose), purpose);
    },

    async voiceAuthHeaders(purpose: VoicePurpose = 'tavro_conversation'): Promise<VoiceConsentHeaders> {
      assertPurpose(purpose);
      const context = await openContext(purpose);
      const consent = await lookUp(context, purpose);
      if (!consent.active) throw new ApiError(askParent[purpose], 403, 'voice_consent_required');
      // The lookup took time, so the session is read once more before the headers are handed out.
      // The result isn't used; what matters is that it throws when the parent is no longer signed
      // in.
      await context.current('Please sign in again before using companion voice.');
      return {
        'X-Tembari-Child': context.child,
        'X-Tembari-Purpose': purpose,
        'X-Tembari-Consent-Id': consent.grantId,
        'X-Tembari-Consent-Version': consent.disclosureVersion,
      };
    },

    setVoiceConsent: (grant: boolean, purpose: VoicePurpose = 'tavro_conversation') =>
      core.runAccountAction(async () => {
        assertPurpose(purpose);
        // This and the other checks come before the flag and the turn are touched, so a refused
        // call doesn't disturb voice work under way.
        core.requireUnlockedParent();
        if (typeof grant !== 'boolean') throw new ApiError('Choose whether to enable companion voice.', 422, 'invalid_voice_choice');
        choosing = true;
        // Raised before saveChoice opens its context, which therefore notes the new turn and stays
        // valid, while contexts opened earlier become stale.
        core.turns.voice += 1;
        try {
          await saveChoice(grant, purpose);
        } finally {
          choosing = false;
          // Raised again even after a failure, since the service may have taken the choice all the
          // same. From turn 4 a save goes to 5 and ends at 6, so nothing noted before or during it
          // carries on.
          core.turns.voice += 1;
        }
      }),
  };
}
