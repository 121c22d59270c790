/** Written by `npm run fingerprints`: which questions and which spoken texts the workbook holds. */
export const editions = {
  workbook: '6b2fa79795579d2a3acd0d68165861d8e7b4b406413fece689637c25b919b67b',
  narration: 'c90943a462d228a5601d11cbe2eae49132aea3e40c8f48b4dd9d39f0dace4976',
} as const;
