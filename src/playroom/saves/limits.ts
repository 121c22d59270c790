/** How much the worlds keep. Their pages must keep to the same limits, so they stand alone. */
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

/** The longest text of each thing that Duradovu remembers. */
export const GLOW_LIMITS = {
  camera: 240,
  carry: 32,
  mute: 8,
  keepsake: 1024,
  deliveries: 32_768,
  flowers: 32_768,
  threads: 786_432,
  toys: 786_432,
} as const;

export type GlowKey = keyof typeof GLOW_LIMITS;

export const isGlowKey = (key: unknown): key is GlowKey => typeof key === 'string' && Object.hasOwn(GLOW_LIMITS, key);
