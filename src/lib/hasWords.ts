/** Pictures and punctuation alone say nothing that could be read or spoken. */
export const hasWords = (text: string) => /[\p{L}\p{N}]/u.test(text);
