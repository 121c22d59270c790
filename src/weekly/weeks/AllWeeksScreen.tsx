/*
 * Lists the weeks on a shelf and opens the page of the one that is pressed, locked ones included.
 * A state without weeks gives a note with a refresh button instead. Without a state, the page
 * frame tells what is wrong or still loading, and only the progress button stands below it.
 */
import { useRouter } from 'expo-router';
import { Button } from '../../ui/Button';
import { Empty } from '../../ui/Empty';
import { ClassWeekShelf } from './ClassWeekShelf';
import { JourneyPage } from './JourneyPage';
import { useShownJourney } from './useShownJourney';

/** Every week of the child's class, the one to play now in front. */
export function AllWeeksScreen() {
  const router = useRouter();
  // Read once and handed to the frame too, so status and shelf speak of the same journey.
  const journey = useShownJourney();
  const { state, busy, refresh } = journey;
  return (
    <JourneyPage title="All weeks" journey={journey}>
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
      <Button variant="ghost" title="My progress" onPress={() => router.push('/weekly-progress')} />
    </JourneyPage>
  );
}
