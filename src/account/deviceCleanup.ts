/** Clears what a former parent left on the device, and remembers who still has something there. */
import { ApiError } from '../api/ApiError';
import { clearOwnerStores } from './ownerStores';

export function createDeviceCleanup(onPending: (pending: boolean) => void) {
  // Holds the cleanup under way for each owner, so a second call joins it instead of clearing the
  // same stores twice.
  const running = new Map<string, Promise<void>>();
  const failed = new Set<string>();

  async function clearStores(owner: string) {
    // Waits for every store even if one fails, so a single failure doesn't leave the others
    // unattempted or unobserved.
    const outcomes = await Promise.allSettled(clearOwnerStores.map((clear) => clear(owner)));
    const complete = outcomes.every(({ status }) => status === 'fulfilled');
    if (complete) failed.delete(owner);
    else failed.add(owner);
    onPending(failed.size > 0);
    if (complete) return;
    throw new ApiError(
      'Some saved device data or reminders could not be cleared. Reconnect the account to retry before sharing this device.',
      0,
      'cleanup_failed',
    );
  }

  function clear(owner: string) {
    const same = running.get(owner);
    if (same) return same;
    const cleanup = clearStores(owner).finally(() => running.delete(owner));
    running.set(owner, cleanup);
    return cleanup;
  }

  // Copies the set first, because each cleanup changes it. Rejects if an owner fails again, which
  // stops `connect` in the core before it reaches the sign-in service.
  return { clear, retryFailed: async () => void (await Promise.all([...failed].map(clear))) };
}
