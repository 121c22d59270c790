/** Hinglish lines of week 5 in Devanagari, word for word. */
export const week5: Readonly<Record<string, string>> = {};
