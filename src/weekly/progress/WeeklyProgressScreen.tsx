/*
 * Shows the shelf of weeks and, on request, a card of counts for each published week. The journey
 * brings the weeks and the completed activities, while WeekCounts loads the started ones
 * separately. WeekCounts is mounted only while the panel is open, so opening it again starts with
 * fresh state. When the history fails, the cards stay and a notice with a retry stands above them.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { useLoad } from '../../api/useLoad';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Notice } from '../../ui/Notice';
import { s } from '../../ui/theme';
import type { WeeklyJourneyState } from '../journeyState';
import { ClassWeekShelf } from '../weeks/ClassWeekShelf';
import { JourneyPage } from '../weeks/JourneyPage';
import { useShownJourney } from '../weeks/useShownJourney';
import { loadWeeklyAttempts } from './weeklyAttempts';
import { WeekProgressCard } from './WeekProgressCard';

/** The child's weeks and, for whoever asks, what is done, started and left in each. */
export function WeeklyProgressScreen() {
  const router = useRouter();
  const journey = useShownJourney();
  const { state, busy } = journey;
  const [open, setOpen] = useState(false);
  return (
    <JourneyPage title="My week" journey={journey}>
      {state && (
        <>
          <ClassWeekShelf state={state} busy={busy} onWeek={(number) => router.push({ pathname: '/week/[number]', params: { number: String(number) } })} />
          <Button variant="secondary" title={open ? 'Hide progress' : 'See progress'} onPress={() => setOpen(!open)} />
          {open && <WeekCounts state={state} />}
        </>
      )}
    </JourneyPage>
  );
}

/** Each look at the counts asks for the history anew, and shows none of an earlier one meanwhile. */
function WeekCounts({ state }: { state: WeeklyJourneyState }) {
  const { session, child, classLevel } = useAccount();
  // The load key is null unless a session and a child are both present, and the loader's non-null
  // assertions on them rest on that.
  const asks = !state.admin_preview && session && child;
  // A newer record of the weeks may count activities that this history doesn't have yet.
  const history = useLoad(asks ? [session.user.id, child.id, classLevel, state.server_now].join('/') : null, (signal) => loadWeeklyAttempts(session!, child!.id, classLevel, signal));
  // A test preview carries its own started list, so the loaded history is ignored there. Null
  // means unknown and an empty list means nothing was started: the first shows dashes on the
  // cards, the second zeros.
  const attempted = state.test_preview ? (state.preview_started ?? null) : history.value;
  return (
    <View style={styles.weeks}>
      {history.failure !== null && (
        <Notice>
          <AppText style={s.body}>Attempt history is temporarily unavailable.</AppText>
          <Button variant="ghost" title="Try again" icon="refresh" onPress={history.reload} />
        </Notice>
      )}
      {state.weeks
        .filter(({ published }) => published)
        .map((week) => (
          <WeekProgressCard key={week.number} state={state} week={week} attempted={attempted} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ weeks: { gap: 12 } });
