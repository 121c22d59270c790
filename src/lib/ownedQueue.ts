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
  const generations = new Map<string, number>();
  const generationOf = (owner: string) => generations.get(owner) ?? 0;

  return {
    /** The operation gets a check to make before each of its own writes. */
    run<T>(owner: string, operation: (check: () => void) => Promise<T>): Promise<T> {
      const generation = generationOf(owner);
      const check = () => {
        if (generationOf(owner) !== generation) throw new Error(ownerChanged);
      };
      return enqueue(async () => {
        check();
        const result = await operation(check);
        check();
        return result;
      });
    },
    clear(owner: string, operation: () => Promise<void>): Promise<void> {
      generations.set(owner, generationOf(owner) + 1);
      return enqueue(operation);
    },
  };
}
