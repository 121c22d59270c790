/*
 * Draws a week's picture from SVG markup or, for small places, from a ready image in a generated
 * table. Both fill their parent and keep their proportions, so the parent must set the size.
 */
import { Image } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { weekPictures } from '../../../generated/media/weekPictures';
import type { NurseryWeek } from '../../content/nursery/activity';
import { weekSceneSvg } from './weekScenes';

export const WeekScene = ({ week }: { week: NurseryWeek }) => (
  <SvgXml xml={weekSceneSvg(week)} width="100%" height="100%" preserveAspectRatio="xMidYMid meet" />
);

/** The same where it is small. */
export const SmallWeekScene = ({ week }: { week: NurseryWeek }) => (
  <Image source={{ uri: weekPictures[week] }} resizeMode="contain" fadeDuration={0} style={{ width: '100%', height: '100%' }} />
);
