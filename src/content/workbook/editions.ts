/** Written by `npm run fingerprints`: which questions and which spoken texts the workbook holds. */
export const editions = {
  workbook: '2413a7933b508d1ee547020f9495f82b67ceee80902c998315af198e2b80a4e3',
  narration: 'a76628edb5c094752b129dfd4a84052d794e8e993fdde3e18c1d6a4485292c94',
} as const;
