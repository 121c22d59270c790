/*
 * Shows the progress of a week as a picture with one flower per activity. The picture is for the
 * eye, and the same progress goes to screen readers as a sentence with the counts.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useAppLanguage } from '../../ui/AppLanguage';
import type { JourneyWeek, WeeklyJourneyState } from '../journeyState';
import { weekCompletion } from '../weekRules';
import { garland, garlandSize } from './marigolds';

interface GarlandProps {
  state: WeeklyJourneyState;
  week: JourneyWeek;
  style?: StyleProp<ViewStyle>;
}

/** How far the child has come in a week, for whoever can't read yet: a marigold opens with each activity. */
export function Garland({ state, week, style }: GarlandProps) {
  const { t } = useAppLanguage();
  // No counts means no garland at all, rather than one with every flower closed.
  const counts = weekCompletion(state, week);
  if (!counts) return null;
  // Follows the order of the week's activities, not the order of play: with the first and third of
  // three completed it is true, false, true.
  const blooming = week.activities.map(({ id }) => state.completed.includes(id));
  return (
    <View accessible role="img" aria-label={t(`${counts.completed} of ${counts.total} completed`)} style={[styles.garland, style]}>
      <SvgXml xml={garland(blooming)} width="100%" height="100%" />
    </View>
  );
}

/**
 * The drawing fills its box in both directions, so the box needs a height of its own; the aspect
 * ratio derives it from the width.
 */
const styles = StyleSheet.create({ garland: { alignSelf: 'center', width: '100%', maxWidth: 380, aspectRatio: garlandSize.width / garlandSize.height } });
