/** Written by `npm run fingerprints`: which questions and which spoken texts the workbook holds. */
export const editions = {
  workbook: '6b2fa79795579d2a3acd0d68165861d8e7b4b406413fece689637c25b919b67b',
  narration: 'efa37d654e458d775df8490a29df06870bc32f2590c196538b376d5d9ef23890',
} as const;
