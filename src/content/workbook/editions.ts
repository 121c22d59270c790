/** Written by `npm run fingerprints`: which questions and which spoken texts the workbook holds. */
export const editions = {
  workbook: '6b2fa79795579d2a3acd0d68165861d8e7b4b406413fece689637c25b919b67b',
  narration: 'fe1c058286ee71a513aa2264e3f653c8e80f6181367b358806a2850c245c8599',
} as const;
