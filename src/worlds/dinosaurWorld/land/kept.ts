/** What is made on demand and made again when it is needed after a long while: the least recently used goes first. */
export function kept<Value>(limit: number, make: (col: number, row: number) => Value) {
  const values = new Map<string, Value>();
  return {
    at(col: number, row: number): Value {
      const key = `${col},${row}`;
      const known = values.has(key);
      const value = known ? values.get(key)! : make(col, row);
      if (known) values.delete(key);
      values.set(key, value);
      if (values.size > limit) values.delete(values.keys().next().value!);
      return value;
    },
  };
}
