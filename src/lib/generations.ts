/** Things that end and begin anew under the same name. Whoever holds on to one can ask whether it is still the same. */
export function createGenerations() {
  const ended = new Map<string, number>();
  const endedOf = (name: string) => ended.get(name) ?? 0;
  return {
    hold(name: string) {
      const held = endedOf(name);
      return () => endedOf(name) === held;
    },
    end: (name: string) => void ended.set(name, endedOf(name) + 1),
  };
}
