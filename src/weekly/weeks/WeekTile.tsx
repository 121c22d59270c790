import { StyleSheet, View } from 'react-native';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Icon } from '../../ui/Icon';
import { Pressable } from '../../ui/Pressable';
import { C, F, s } from '../../ui/theme';
import type { JourneyWeek, WeeklyJourneyState } from '../journeyState';
import { weekCompletion, weekReleaseLabel } from '../weekRules';
import { ClassWeekArt } from './ClassWeekArt';
import { Garland } from './Garland';
import { Moons } from './Moons';
import { nightsUntil } from './nights';

interface WeekTileProps {
  state: WeeklyJourneyState;
  week: JourneyWeek;
  active: boolean;
  onPress: () => void;
}

export function WeekTile({ state, week, active, onPress }: WeekTileProps) {
  const { t } = useAppLanguage();
  const { number, locked, activities } = week;
  const done = !locked && weekCompletion(state, week)?.complete === true;
  const release = weekReleaseLabel(week);
  const status = t(locked ? release : done ? 'Played' : 'Ready');
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Week ${number}, ${status}`}
      aria-disabled={!active}
      disabled={!active}
      onPress={onPress}
      style={({ pressed }) => [styles.tile, done && styles.done, pressed && styles.pressed]}
    >
      <View>
        <View style={locked && styles.asleep}>
          <ClassWeekArt small number={number} activityId={activities[0]?.id} />
        </View>
        {done && (
          <View aria-hidden style={styles.garland}>
            <Garland state={state} week={week} style={styles.string} />
          </View>
        )}
        {locked && (
          <View style={styles.nights}>
            <Moons nights={nightsUntil(state.today, week.unlock_on)} />
          </View>
        )}
      </View>
      <View style={styles.label}>
        <AppText style={styles.name}>Week {number}</AppText>
        {locked ? (
          <Icon name="lock-closed-outline" size={20} color={C.muted} />
        ) : done ? (
          <Icon name="checkmark-circle" size={24} color="#258254" />
        ) : (
          <Icon name="chevron-forward" size={20} />
        )}
      </View>
      {locked && <AppText style={s.small}>{release}</AppText>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { flexGrow: 1, padding: 10, gap: 12, borderRadius: 22, borderWidth: 1, borderColor: C.line, backgroundColor: C.paper },
  done: { borderColor: '#258254', backgroundColor: '#E7F6E8' },
  pressed: { opacity: 0.82, transform: [{ scale: 0.985 }] },
  asleep: { opacity: 0.7 },
  garland: { position: 'absolute', top: -6, left: 0, right: 0 },
  string: { maxWidth: 150 },
  nights: { position: 'absolute', bottom: -8, left: 0, right: 0 },
  label: { minHeight: 28, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 4 },
  name: { fontFamily: F.strong, fontSize: 16, lineHeight: 23 },
});
