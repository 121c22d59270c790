/** Hinglish lines of week 3 in Devanagari, word for word. */
export const week3: Readonly<Record<string, string>> = {};
