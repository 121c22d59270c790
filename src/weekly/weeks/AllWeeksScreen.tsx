import { useRouter } from 'expo-router';
import { StyleSheet } from 'react-native';
import { Empty } from '../../ui/Empty';
import { Screen } from '../../ui/Screen';
import { ClassWeekShelf } from './ClassWeekShelf';
import { JourneyHeader } from './JourneyHeader';
import { useShownJourney } from './useShownJourney';
import { WeeklyPageStatus } from './WeeklyPageStatus';

/** Every week of the child's class, the one to play now in front. */
export function AllWeeksScreen() {
  const router = useRouter();
  const journey = useShownJourney();
  const { state, busy, refresh } = journey;
  return (
    <Screen style={styles.page}>
      <JourneyHeader title="All weeks" />
      <WeeklyPageStatus journey={journey} />
      {state &&
        (state.weeks.length > 0 ? (
          <ClassWeekShelf
            state={state}
            busy={busy}
            allowLockedDetails
            onWeek={(number) => router.push({ pathname: '/week/[number]', params: { number: String(number) } })}
          />
        ) : (
          <Empty title="Your weeks are being prepared" body="Check again soon." action="Refresh" onPress={() => void refresh()} />
        ))}
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { maxWidth: 560, gap: 14 } });
