import type { ImageSourcePropType } from 'react-native';

export const moments = {
  /** The phone sleeps, and a child goes to play. */
  putAway: require('../../../assets/moments/put-away.webp'),
  /** A star for what was done. */
  kept: require('../../../assets/moments/kept.webp'),
} satisfies Record<string, ImageSourcePropType>;
