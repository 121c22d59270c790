/** Written by `npm run fingerprints`: the texts that the scenes were drawn for. */
export const fingerprints = {
  tara: { fingerprint: '748ab604', paragraphs: 14 },
  nimo: { fingerprint: 'cfc02315', paragraphs: 15 },
  butterfly: { fingerprint: 'ba29e3fb', paragraphs: 16 },
  bridge: { fingerprint: 'db887c90', paragraphs: 4 },
  ducks: { fingerprint: 'ab3ee590', paragraphs: 4 },
  golu: { fingerprint: '416f83cd', paragraphs: 17 },
  chukchuk: { fingerprint: '711bb9f9', paragraphs: 15 },
  moon: { fingerprint: 'ed992939', paragraphs: 14 },
  robot: { fingerprint: 'b4f42a3f', paragraphs: 4 },
} as const;
