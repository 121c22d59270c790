/*
 * Draws one week as a card: its picture, its number, and either a progress bar with the counts or
 * a preview line. The figures come from weekActivityStatus, and a null from it is what selects the
 * preview line.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../ui/AppText';
import { Card } from '../../ui/Card';
import { Progress } from '../../ui/Progress';
import { s } from '../../ui/theme';
import type { JourneyWeek, WeeklyJourneyState } from '../journeyState';
import { weekActivityStatus } from '../weekRules';
import { ClassWeekArt } from '../weeks/ClassWeekArt';

interface WeekProgressCardProps {
  state: WeeklyJourneyState;
  week: JourneyWeek;
  /** Null while nobody knows which activities were started. */
  attempted: readonly string[] | null;
}

/** How far the child is in one week. */
export function WeekProgressCard({ state, week, attempted }: WeekProgressCardProps) {
  // Week must be the very object held in state.weeks: a copy with equal fields gets null here and
  // the card falls back to the preview line.
  const counts = weekActivityStatus(state, week, attempted);
  // Only a missing count becomes a dash, so a real 0 still shows as 0. While attempted is null,
  // Started and Not started are both dashes, but Remaining is still a number.
  const known = (count: number | null) => count ?? '—';
  return (
    <Card style={styles.card}>
      <View style={styles.art}>
        <ClassWeekArt small number={week.number} activityId={week.activities[0]?.id} />
      </View>
      <View style={styles.words}>
        <AppText accessibilityRole="header" style={s.h2}>{`Week ${week.number}`}</AppText>
        {counts ? (
          <>
            <AppText style={s.label}>{`${counts.completed} of ${counts.total} completed`}</AppText>
            <Progress value={counts.completed / Math.max(1, counts.total)} />
            <AppText style={s.small}>{`Started: ${known(counts.attempted)} · Not started: ${known(counts.notStarted)} · Remaining: ${counts.remaining}`}</AppText>
          </>
        ) : (
          <AppText style={s.small}>Preview · No saved records</AppText>
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', padding: 14 },
  art: { width: 84 },
  words: { flex: 1, gap: 6 },
});
