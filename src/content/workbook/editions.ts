/** Written by `npm run fingerprints`: which questions and which spoken texts the workbook holds. */
export const editions = {
  workbook: 'e7ca6288104920c07989dbe23a272a4711e9087911a8d767c7ba55b36763d73d',
  narration: '5449c5cefa9ee57d9ec0e253c9af352499c1b81e0fec51c131c4315e1a54ce4a',
} as const;
