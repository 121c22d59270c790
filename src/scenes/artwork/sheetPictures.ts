/** The packaged sheets themselves, apart from their tables, which tools read too. */
import type { ImageSourcePropType } from 'react-native';
import type { FriendKind, ObjectSheetName } from './sheets';

/**
 * React Native's bundler resolves each require while it builds, so the paths must stay literal
 * strings. The key type demands a picture for each sheet that has a table of cells.
 */
export const objectSheetPictures: Readonly<Record<ObjectSheetName, ImageSourcePropType>> = {
  'learning-props-v4': require('../../../assets/activities/learning-props-v4.png'),
  'learning-props-v3': require('../../../assets/activities/learning-props-v3.png'),
  'learning-props-v2': require('../../../assets/activities/learning-props-v2.png'),
  'learning-objects': require('../../../assets/activities/learning-objects.png'),
};

/**
 * The two sheets share a row height but not their column starts, so a redrawn sheet needs its
 * offsets in friendSheet checked as well.
 */
export const friendSheetPictures: Readonly<Record<FriendKind, ImageSourcePropType>> = {
  rabbit: require('../../../assets/activities/rabbit-expressions.png'),
  bird: require('../../../assets/activities/bird-expressions.png'),
};

export const picnicSheet: ImageSourcePropType = require('../../../assets/activities/picnic-props.png');
/**
 * The numbers 0 to 7 from activityCoverKey count the cells of this sheet.
 */
export const activityCovers: ImageSourcePropType = require('../../../assets/activities/activity-covers.png');
export const gardenDiscovery: ImageSourcePropType = require('../../../assets/activities/garden-discovery.png');
