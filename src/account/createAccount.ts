import type { AccountContext } from './accountContext';

/** Stands in until the account machine is in place. */
export function createAccount(): { start(): () => void; subscribe(listen: () => void): () => void; current(): AccountContext } {
  throw new Error('The account is not built yet.');
}
