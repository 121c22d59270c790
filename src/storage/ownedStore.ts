/** A device store of texts, each kept for one parent and named by its scope. */
import { createOwnedQueue } from '../lib/ownedQueue';
import { openKeyValueStore } from '../platform/keyValueStore';
import { assertScope, type StoreScope } from './scope';

interface OwnedStoreOptions {
  databaseFile: string;
  prefix: string;
  /** What a load or save says when its parent was cleared meanwhile. */
  ownerChanged: string;
}

export function createOwnedStore({ databaseFile, prefix, ownerChanged }: OwnedStoreOptions) {
  const store = openKeyValueStore(databaseFile);
  const queue = createOwnedQueue(ownerChanged);
  const keyOf = (scope: StoreScope) => prefix + JSON.stringify(scope);

  function ownerOf(key: string): unknown {
    try {
      const scope: unknown = JSON.parse(key.slice(prefix.length));
      return Array.isArray(scope) ? scope[0] : undefined;
    } catch {
      return undefined;
    }
  }

  return {
    load: (scope: StoreScope) => queue.run(scope[0], () => store.get(keyOf(scope))),
    save: (scope: StoreScope, text: string) => queue.run(scope[0], () => store.set(keyOf(scope), text)),
    /** Reads and writes in one turn, so that no other save can come between. */
    update: (scope: StoreScope, next: (stored: string | null) => string) =>
      queue.run(scope[0], async (check) => {
        const text = next(await store.get(keyOf(scope)));
        check();
        await store.set(keyOf(scope), text);
      }),
    async clear(owner: string) {
      assertScope(owner, 'parent account');
      await queue.clear(owner, async () => {
        for (const key of await store.keys()) {
          if (key.startsWith(prefix) && ownerOf(key) === owner) await store.remove(key);
        }
      });
    },
  };
}
