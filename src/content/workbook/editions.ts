/** Written by `npm run fingerprints`: which texts and questions the workbook holds. */
export const editions = {
  workbook: '0000000000000000000000000000000000000000000000000000000000000000',
  narration: '0000000000000000000000000000000000000000000000000000000000000000',
} as const;
