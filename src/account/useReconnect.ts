import { useAccount } from './AccountProvider';

/**
 * For whoever asks the service once more: a family that could not be opened has to be opened first. What its screens
 * show loads again by itself then.
 */
export function useReconnect() {
  const { reconnecting, refresh } = useAccount();
  return (ask: () => void) => () => {
    if (reconnecting) refresh().catch(() => undefined);
    else ask();
  };
}
