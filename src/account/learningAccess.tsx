import type { Session } from '@supabase/supabase-js';
import { createContext, use, useEffect, useState, useSyncExternalStore, type ReactNode } from 'react';
import { cancelOwnerRequests } from '../api/client';
import type { AccountContext } from './accountContext';
import { createLearningGate } from './learningGate';

const LearningAccess = createContext(false);

export const LearningAccessProvider = ({ allowed, children }: { allowed: boolean; children: ReactNode }) => (
  <LearningAccess value={allowed}>{children}</LearningAccess>
);

/** Whether the child may use the learning screens now. */
export const useLearningAccess = () => use(LearningAccess);

/** The signed-in parent's id, or null for visitors. */
export function signedInOwner(session: Session | null) {
  const user = session?.user;
  if (!user || user.is_anonymous || !/^[^\s\u0000-\u001f\u007f]{1,128}$/.test(user.id)) return null;
  return user.id;
}

/** Opens learning for a restored family, and closes it after an absence until the account has been checked again. */
export function useNavigationLearningAccess(account: AccountContext) {
  const [gate] = useState(createLearningGate);
  const stale = useSyncExternalStore(gate.subscribe, gate.staleAccount, gate.staleAccount);
  const owner = signedInOwner(account.session);

  useEffect(() => gate.start(), [gate]);
  useEffect(() => gate.follow(account, owner));
  useEffect(() => () => { if (owner) cancelOwnerRequests(owner); }, [owner]);

  return account.ready && account.profileRestoreError === null && owner !== null && account.account !== null && account.account !== stale;
}
