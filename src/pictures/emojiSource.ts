/** Two drawings of the set keep the variation selector in their names, though no emoji here is looked up with one. */
const keptSelector = new Set(['1f9d1-200d-2695', '1f43b-200d-2744']);

/** Key of an emoji's drawing in the picture library. */
export const emojiSource = (codePoints: string) => `icon-${codePoints}${keptSelector.has(codePoints) ? '-fe0f' : ''}`;
