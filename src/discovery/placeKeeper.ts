/** Keeps a child’s place in one lesson. A place that could not be read is never written over unseen. */
import type { DiscoveryDraft } from './savedPlace';

interface PlaceKeeperOptions {
  read: () => Promise<unknown>;
  /** With an updater, what it makes of the stored record is saved in place of the value. */
  write: (place: DiscoveryDraft, updater?: (stored: unknown) => DiscoveryDraft) => Promise<void>;
  /** Null for a record that is no place in this lesson. */
  valid: (stored: unknown) => DiscoveryDraft | null;
}

export function createPlaceKeeper({ read, write, valid }: PlaceKeeperOptions) {
  let unread = false;
  let untouched: string | null = null;
  return {
    async open() {
      try {
        return valid(await read());
      } catch (failure) {
        unread = true;
        throw failure;
      }
    },
    /** Gives the place to go on from instead, where an earlier one has turned up after all. */
    async keep(place: DiscoveryDraft): Promise<DiscoveryDraft | null> {
      if (!unread) {
        await write(place);
        return null;
      }
      // Nothing has been done yet that would be worth a record.
      const text = JSON.stringify(place);
      untouched ??= text;
      if (text === untouched) return null;
      let earlier: DiscoveryDraft | null = null;
      await write(place, (stored) => {
        const found = valid(stored);
        earlier = found && found.index >= place.index ? found : null;
        return earlier ?? place;
      });
      unread = false;
      return earlier;
    },
  };
}
