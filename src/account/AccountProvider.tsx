import { createContext, use, useEffect, useState, useSyncExternalStore, type ReactNode } from 'react';
import type { AccountContext } from './accountContext';
import { createAccount } from './createAccount';

export type { AccountContext } from './accountContext';

const Context = createContext<AccountContext | null>(null);

export function AccountProvider({ children }: { children: ReactNode }) {
  const [account] = useState(createAccount);
  useEffect(() => account.start(), [account]);
  const value = useSyncExternalStore(account.subscribe, account.current, account.current);
  return <Context value={value}>{children}</Context>;
}

export function useAccount() {
  const account = use(Context);
  if (!account) throw new Error('useAccount must be used inside AccountProvider.');
  return account;
}
