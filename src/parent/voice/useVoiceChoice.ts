import { useEffect, useEffectEvent, useState } from 'react';
import { useAccount } from '../../account/AccountProvider';
import type { VoicePurpose } from '../../account/voiceConsent';
import { errorSentence } from '../../lib/errorSentence';

interface VoiceChoice {
  /** Null until the service has said it, and after every failure: it is never guessed. */
  active: boolean | null;
  step: 'checking' | 'saving' | 'settled';
  /** The parent’s tick. Every grant needs a new one. */
  attested: boolean;
  error: string | null;
  /** Set once a change has been read back. */
  changed: boolean;
}

const settled = { step: 'settled', attested: false, error: null, changed: false } as const;

/** One purpose’s consent for one child. A card for another child is another card, so late answers reach nobody. */
export function useVoiceChoice(purpose: VoicePurpose, available: boolean) {
  const { reloadConfig, voiceConsentState, setVoiceConsent, clearError } = useAccount();
  const [choice, setChoice] = useState<VoiceChoice>({ ...settled, active: null, step: available ? 'checking' : 'settled' });
  const fail = (error: unknown, otherwise: string) => setChoice({ ...settled, active: null, error: errorSentence(error, otherwise) });

  // Under new terms another card takes this one's place.
  const read = () =>
    reloadConfig()
      .then(() => (available ? voiceConsentState(purpose) : null))
      .then(
        (consent) => consent && setChoice({ ...settled, active: consent.active }),
        (error: unknown) => fail(error, 'Your saved voice choice could not load. Please retry.'),
      );
  const readFirst = useEffectEvent(read);
  useEffect(() => void readFirst(), []);

  async function choose(grant: boolean) {
    if (choice.step !== 'settled' || choice.active === null || (grant && !choice.attested)) return;
    setChoice({ ...choice, step: 'saving', error: null, changed: false });
    try {
      await setVoiceConsent(grant, purpose);
      const { active } = await voiceConsentState(purpose);
      setChoice({ ...settled, active, changed: true });
    } catch (error) {
      fail(error, 'Your voice choice could not be confirmed. Please retry.');
    }
  }

  return {
    ...choice,
    choose,
    attest: (attested: boolean) => setChoice({ ...choice, attested }),
    retry() {
      clearError();
      setChoice({ ...settled, active: null, step: 'checking' });
      void read();
    },
  };
}
