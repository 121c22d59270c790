/** Hinglish lines of week 2 in Devanagari, word for word. */
export const week2: Readonly<Record<string, string>> = {};
