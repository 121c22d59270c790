/** The companions at what they love, in frames for cards and for wide banners. */
import type { ImageSourcePropType } from 'react-native';

/**
 * Using satisfies checks each value as an image source yet keeps the keys as they are written. An
 * annotation with Record would widen them to string, and ExplorerScene would then accept any name.
 */
export const explorerSceneImages = {
  'world-journey': require('../../assets/worlds/journey.webp'),
  'learn-activities': require('../../assets/explorer/counting.webp'),
  'home-stories': require('../../assets/explorer/stories.webp'),
  'home-rupo': require('../../assets/explorer/rupo.webp'),
  'learn-puzzles': require('../../assets/explorer/puzzles.webp'),
  'learn-reading': require('../../assets/explorer/letters.webp'),
  'learn-family': require('../../assets/family/album.webp'),
  'wide-activities': require('../../assets/home/activities.webp'),
  'wide-puzzles': require('../../assets/explorer/wide-puzzles.webp'),
  'wide-rupo': require('../../assets/explorer/wide-rupo.webp'),
  'wide-stories': require('../../assets/explorer/wide-stories.webp'),
} satisfies Record<string, ImageSourcePropType>;

/**
 * Follows the keys above by itself: a picture removed there turns its remaining uses into type
 * errors.
 */
export type ExplorerScene = keyof typeof explorerSceneImages;
