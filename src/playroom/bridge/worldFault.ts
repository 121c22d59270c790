const names = ['Error', 'TypeError', 'ReferenceError', 'SyntaxError', 'RangeError', 'URIError', 'EvalError'];
const place = (value: unknown) => (Number.isSafeInteger(value) && (value as number) > 0 ? (value as number) : 0);

/** Where a page broke, and never what it was about: that could tell of a child. */
export function faultOf(value: unknown) {
  const { name, line, column } = Object(value) as Record<string, unknown>;
  return { name: names.includes(name as string) ? (name as string) : 'Error', line: place(line), column: place(column) };
}
