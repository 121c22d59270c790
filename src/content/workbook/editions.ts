/** Written by `npm run fingerprints`: which questions and which spoken texts the workbook holds. */
export const editions = {
  workbook: '2413a7933b508d1ee547020f9495f82b67ceee80902c998315af198e2b80a4e3',
  narration: '8527162d2d96996536cf463b2b84c88c3953dc4caea7cd11640a8752343a48ca',
} as const;
