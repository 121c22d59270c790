/*
 * Wraps the activity screen for the web edition. An activity of a later week gives way to a
 * redirect, and completing the last web week adds a link below the screen.
 */
import { useLocalSearchParams } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { weeklyActivity } from '../../content/weekly/lookups';
import { LAST_WEB_WEEK, laterWeek } from '../../shell/web/appWeeks';
import { WeekAppLink, WeekAppRedirect } from '../../shell/web/WeekAppLink';
import { WeeklyActivityScreen } from '../activity/WeeklyActivityScreen';
import { useWeekly } from '../WeeklyProvider';
import { weekCompletion } from '../weekRules';

/** An activity of the class weeks. Whoever finishes the last week of the web edition learns where the next one is. */
export function WebActivityRoute() {
  const { id } = useLocalSearchParams<{ id?: string }>();
  const { state } = useWeekly();
  const week = id === undefined ? undefined : weeklyActivity(id)?.week;
  if (laterWeek(week)) return <WeekAppRedirect />;

  // Previews are left out, so the link appears only for a real record; weekCompletion answers null
  // when saved is null.
  const saved = state && !state.admin_preview && !state.test_preview ? state : null;
  // Taken from saved.weeks itself, because weekCompletion recognises a week by object identity.
  const lastWeek = saved?.weeks.find(({ number }) => number === LAST_WEB_WEEK);
  return (
    <View style={styles.page}>
      <View style={styles.activity}>
        <WeeklyActivityScreen />
      </View>
      {week === LAST_WEB_WEEK && weekCompletion(saved, lastWeek)?.complete && <WeekAppLink completed />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, activity: { flex: 1, minHeight: 0 } });
