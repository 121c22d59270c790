/*
 * Shows the chosen companion at the top of a week, with news beside it only when the week is
 * locked or complete. Both can hold at once, and then the release label stands above the praise.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useLearningGuide } from '../../companion/LearningGuide';
import { AppText } from '../../ui/AppText';
import { F, s } from '../../ui/theme';
import type { JourneyWeek } from '../journeyState';
import { weekReleaseLabel } from '../weekRules';

/** The companion stands on the card below, beside what there is to say about the week. */
export function WeekTop({ week, complete }: { week: JourneyWeek; complete: boolean }) {
  // Without news the companion is the only child of the row and stands in the middle; the news,
  // once there, takes all the remaining width.
  const { buddy } = useLearningGuide();
  return (
    <View style={styles.top}>
      <Image aria-hidden source={buddy.image} resizeMode="contain" fadeDuration={0} style={styles.companion} />
      {(week.locked || complete) && (
        <View style={styles.news}>
          {week.locked && <AppText style={styles.release}>{weekReleaseLabel(week)}</AppText>}
          {complete && (
            <AppText accessibilityRole="header" style={styles.complete}>
              Week complete!
            </AppText>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The margin of -18 pulls up whatever follows: less the page's gap of 14, it overlaps by 4. The
 * news has 18 of padding below so that its words stay clear of the card.
 */
const styles = StyleSheet.create({
  // The feet touch the card.
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, marginBottom: -18 },
  companion: { width: 96, height: 116 },
  news: { flex: 1, gap: 8, paddingBottom: 18 },
  complete: { fontFamily: F.display, fontSize: 21, lineHeight: 28, letterSpacing: -0.4, textAlign: 'center' },
  release: { ...s.body, textAlign: 'center' },
});
