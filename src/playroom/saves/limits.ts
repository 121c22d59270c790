/** How much of Space World is kept. Its page must keep to the same limits, so they stand alone. */
export const SPACE_WORLD_KEY = 'tembari-space-world-v1';
export const SPACE_JOURNAL_KEY = 'tembari-space-journey-v2';
export const SPACE_WORLD_MAX_CHARS = 65_536;
export const SPACE_JOURNAL_MAX_CHARS = 262_144;
export const SPACE_JOURNAL_MAX_ENTRIES = 6000;

/** The longest text of each record. */
export const SPACE_LIMITS: Readonly<Record<string, number>> = {
  [SPACE_WORLD_KEY]: SPACE_WORLD_MAX_CHARS,
  [SPACE_JOURNAL_KEY]: SPACE_JOURNAL_MAX_CHARS,
};
