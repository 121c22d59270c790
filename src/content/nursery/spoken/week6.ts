/** Hinglish lines of week 6 in Devanagari, word for word. */
export const week6: Readonly<Record<string, string>> = {};
