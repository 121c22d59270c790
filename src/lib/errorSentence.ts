/** What a failure says to a parent, or the given sentence when it has no words of its own. */
export const errorSentence = (error: unknown, otherwise: string) => (error instanceof Error && error.message ? error.message : otherwise);
