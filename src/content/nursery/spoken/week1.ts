/** Hinglish lines of week 1 in Devanagari, word for word. */
export const week1: Readonly<Record<string, string>> = {};
