type Json = string | number | boolean | null | undefined | readonly Json[] | object;

/** JSON whose keys stand in order, so that equal records make equal texts. */
export function sortedJson(value: Json): string {
  if (Array.isArray(value)) return `[${value.map((entry: Json) => sortedJson(entry)).join()}]`;
  if (value === null || typeof value !== 'object') return JSON.stringify(value);
  const entries = Object.entries(value).sort(([one], [other]) => (one < other ? -1 : 1));
  return `{${entries.map(([key, entry]) => `${JSON.stringify(key)}:${sortedJson(entry)}`).join()}}`;
}
