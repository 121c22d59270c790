/** Hinglish lines of week 4 in Devanagari, word for word. */
export const week4: Readonly<Record<string, string>> = {};
