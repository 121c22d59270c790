/** Written by `npm run fingerprints`: which questions and which spoken texts the workbook holds. */
export const editions = {
  workbook: 'be11270548550a5ca8ec08c5399b5f068b649d8b709562f86d5d12795c05b0fe',
  narration: '5449c5cefa9ee57d9ec0e253c9af352499c1b81e0fec51c131c4315e1a54ce4a',
} as const;
