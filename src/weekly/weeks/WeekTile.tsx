/*
 * Draws one week as a small button with its picture, its number and a mark. Everything that varies
 * with progress hangs on a single stage, worked out from the lock and the completion: the mark,
 * the colours and the words for screen readers. Whether it can be pressed is a separate matter,
 * left to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Icon } from '../../ui/Icon';
import { Pressable } from '../../ui/Pressable';
import { C, F, s } from '../../ui/theme';
import type { JourneyWeek, WeeklyJourneyState } from '../journeyState';
import { weekCompletion, weekReleaseLabel } from '../weekRules';
import { ClassWeekArt } from './ClassWeekArt';

/**
 * The keys are the stages worked out in WeekTile, and each entry is spread onto the Icon as its
 * props.
 */
const marks = {
  locked: { name: 'lock-closed-outline', color: C.muted },
  played: { name: 'checkmark-circle', color: '#258254' },
  ready: { name: 'chevron-forward', color: C.ink },
} as const;

interface WeekTileProps {
  state: WeeklyJourneyState;
  week: JourneyWeek;
  /**
   * Not the opposite of locked: a caller may let a locked week be pressed, or hold back an open
   * one while busy.
   */
  active: boolean;
  onPress: () => void;
}

export function WeekTile({ state, week, active, onPress }: WeekTileProps) {
  const { t } = useAppLanguage();
  const { number, locked, activities } = week;
  // The lock is asked first, so a completed week that is locked shows as locked. A week without
  // completion counts is taken as ready.
  const stage = locked ? 'locked' : weekCompletion(state, week)?.complete ? 'played' : 'ready';
  // The whole object is built before one entry is picked, so `weekReleaseLabel` runs for open
  // weeks as well and must cope with them. “Played” and “Ready” are only read out; the eye has the
  // mark for them, and just the locked status is printed.
  const status = t({ locked: weekReleaseLabel(week), played: 'Played', ready: 'Ready' }[stage]);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Week ${number}, ${status}`}
      aria-disabled={!active}
      disabled={!active}
      onPress={onPress}
      style={({ pressed }) => [styles.tile, stage === 'played' && styles.played, pressed && styles.pressed]}
    >
      <View style={locked && styles.asleep}>
        <ClassWeekArt small number={number} activityId={activities[0]?.id} />
      </View>
      <View style={styles.label}>
        <AppText style={styles.name}>Week {number}</AppText>
        <Icon size={22} {...marks[stage]} />
      </View>
      {locked && (
        <AppText translate={false} style={s.small}>
          {status}
        </AppText>
      )}
    </Pressable>
  );
}

/**
 * `asleep` dims the picture alone, so the number and the release label of a locked week stay easy
 * to read.
 */
const styles = StyleSheet.create({
  tile: { padding: 10, gap: 10, borderRadius: 22, borderWidth: 1, borderColor: C.line, backgroundColor: C.paper },
  played: { borderColor: '#258254', backgroundColor: '#E7F6E8' },
  pressed: { opacity: 0.82, transform: [{ scale: 0.985 }] },
  asleep: { opacity: 0.7 },
  label: { minHeight: 28, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 4 },
  name: { fontFamily: F.strong, fontSize: 16, lineHeight: 23 },
});
