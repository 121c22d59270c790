/** Devices speak to developers: "Failed to fetch", "denied", or a stack of causes. What the app says itself is a whole sentence. */
const isSentence = (text: string) => /^[^\p{Ll}\s][^\n]*[.!?…।]$/u.test(text);

/** What a failure says to a parent, or the given sentence when it has no words of its own. */
export const errorSentence = (error: unknown, otherwise: string) =>
  error instanceof Error && isSentence(error.message) ? error.message : otherwise;
