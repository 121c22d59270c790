import { createGenerations } from './generations';

/** Runs operations one after another, in the order they were asked for; a failure stops none of the later ones. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <T>(operation: () => Promise<T>): Promise<T> => {
    const result = last.then(operation);
    last = result.catch(() => undefined);
    return result;
  };
}

/**
 * A queue whose operations belong to owners. Clearing an owner counts at once, before its turn comes:
 * whatever that owner still had waiting or running fails with the given sentence.
 */
export function createOwnedQueue(ownerChanged: string) {
  const enqueue = createQueue();
  const owners = createGenerations();

  return {
    /** The operation gets a check to make before each of its own writes. */
    run<T>(owner: string, operation: (check: () => void) => Promise<T>): Promise<T> {
      const same = owners.hold(owner);
      const check = () => {
        if (!same()) throw new Error(ownerChanged);
      };
      return enqueue(async () => {
        check();
        const result = await operation(check);
        check();
        return result;
      });
    },
    clear(owner: string, operation: () => Promise<void>): Promise<void> {
      owners.end(owner);
      return enqueue(operation);
    },
  };
}
