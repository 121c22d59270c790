/** Written by `npm run fingerprints`: which questions and which spoken texts the workbook holds. */
export const editions = {
  workbook: '6b2fa79795579d2a3acd0d68165861d8e7b4b406413fece689637c25b919b67b',
  narration: '5d30cdbd17b3406dc4bf4b7d20d41737475f76b0cab8bc973778674c60558e29',
} as const;
