import { SvgXml } from 'react-native-svg';
import type { NurseryWeek } from '../../content/nursery/activity';
import { weekSceneSvg } from './weekScenes';

export const WeekScene = ({ week }: { week: NurseryWeek }) => (
  <SvgXml xml={weekSceneSvg(week)} width="100%" height="100%" preserveAspectRatio="xMidYMid meet" />
);
