import { useRef, useState } from 'react';
import type { ClassChangeOptions } from '../../account/accountContext';
import { useAccount } from '../../account/AccountProvider';
import type { ClassChange } from '../../account/classChanges';
import { useLoad } from '../../api/useLoad';
import { errorSentence } from '../../lib/errorSentence';

/** The requests as the service knows them, and one step at a time to change them. */
export function useClassChanges(admin: boolean) {
  const { classChange } = useAccount();
  const { value, failure, loading, reload } = useLoad('list', () => classChange('list', { admin }));
  const [refused, setRefused] = useState<unknown>(null);
  const [working, setWorking] = useState(false);
  const underWay = useRef(false);
  const worded = (reason: unknown) => (reason === null ? null : errorSentence(reason, 'Please retry in a moment.'));

  return {
    /** Null until the first answer. */
    requests: value,
    // Until the list has followed, the old one would offer the same step again.
    working: working || (loading && value !== null),
    error: worded(refused ?? failure),
    /** Why the last step was not taken: a question that is still open covers the card. */
    refusal: worded(refused),
    checkAgain() {
      setRefused(null);
      reload();
    },
    /** True when the service has done it. */
    async act(action: ClassChange, options: ClassChangeOptions) {
      if (underWay.current) return false;
      underWay.current = true;
      setWorking(true);
      setRefused(null);
      let done = true;
      try {
        await classChange(action, { admin, ...options });
        reload();
      } catch (reason) {
        done = false;
        setRefused(reason);
      }
      underWay.current = false;
      setWorking(false);
      return done;
    },
  };
}

export type ClassChanges = ReturnType<typeof useClassChanges>;
