/** Written by `npm run fingerprints`: which questions and which spoken texts the workbook holds. */
export const editions = {
  workbook: '6b2fa79795579d2a3acd0d68165861d8e7b4b406413fece689637c25b919b67b',
  narration: '076f7a91862ec4409482f3515a4c6c57373729abfcf8009d0e2298aabaaab88b',
} as const;
