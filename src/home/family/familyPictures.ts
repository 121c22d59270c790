/*
 * Gives each family game its bundled picture, looked up by the game's id.
 */
import type { ImageSourcePropType } from 'react-native';
import type { FamilyGameId } from './familyPlay';

/**
 * The Record type asks for one entry per id, so a game added without a picture does not compile.
 */
export const familyGameScenes: Readonly<Record<FamilyGameId, ImageSourcePropType>> = {
  'name-rhythm': require('../../../assets/family/name-rhythm.webp'),
  'take-turns': require('../../../assets/family/take-turns.webp'),
  feelings: require('../../../assets/family/feelings.webp'),
  'our-day': require('../../../assets/family/our-day.webp'),
  helper: require('../../../assets/family/helper.webp'),
  message: require('../../../assets/family/message.webp'),
};
