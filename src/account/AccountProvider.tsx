import { createContext, use, useSyncExternalStore, type ReactNode } from 'react';
import type { AccountContext } from './accountContext';
import { createAccount } from './createAccount';

export type { AccountContext } from './accountContext';

const Context = createContext<AccountContext | null>(null);

const account = createAccount();

/** Begins to restore the family that is signed in here, and follows it for the life of the process. */
export const startAccount = () => void account.start();

export function AccountProvider({ children }: { children: ReactNode }) {
  const value = useSyncExternalStore(account.subscribe, account.current, account.current);
  return <Context value={value}>{children}</Context>;
}

export function useAccount() {
  const value = use(Context);
  if (!value) throw new Error('useAccount must be used inside AccountProvider.');
  return value;
}
