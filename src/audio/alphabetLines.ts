/** Alphabet sentences that can be heard without the service and without a voice on the device. */
export const alphabetLines = [
  { file: 'en-bird', language: 'en', text: 'A bird builds a nest.' },
  { file: 'en-fish', language: 'en', text: 'A fish swims in water.' },
  { file: 'hi-bird', language: 'hi', text: 'चिड़िया घोंसला बनाती है।' },
  { file: 'hi-fish', language: 'hi', text: 'मछली पानी में तैरती है।' },
] as const;
