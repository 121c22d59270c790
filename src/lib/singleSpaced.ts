/** A text whose words stand one space apart, so that two editions of it can be compared. */
export const singleSpaced = (text: string) => text.replace(/\s+/g, ' ').trim();
