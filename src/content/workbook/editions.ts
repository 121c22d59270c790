/** Written by `npm run fingerprints`: which questions and which spoken texts the workbook holds. */
export const editions = {
  workbook: '6b2fa79795579d2a3acd0d68165861d8e7b4b406413fece689637c25b919b67b',
  narration: '73eee9ca1371d226096a6b2686abef75234f721294f2609d45f0d3ae54045415',
} as const;
