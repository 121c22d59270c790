/** No screen shows this yet. */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { useAccount } from '../../account/AccountProvider';
import { Button } from '../../ui/Button';
import { Screen } from '../../ui/Screen';
import { C } from '../../ui/theme';
import { useShownJourney } from '../../weekly/weeks/useShownJourney';
import { WeeklyPageStatus } from '../../weekly/weeks/WeeklyPageStatus';
import { WorkbookEntry } from '../../workbook/WorkbookEntry';
import { WonderHeader } from '../WonderHeader';
import { HomeDiscoveryCards } from './HomeDiscoveryCards';
import { LittleExplorerEntry } from './LittleExplorerEntry';
import { WeeklyTrail } from './WeeklyTrail';

/** Home as a column of cards: the friends, the week and the worlds. */
export function HomeCardsPage() {
  const router = useRouter();
  const { session, child, classLevel } = useAccount();
  // Read once here and handed to both WeeklyTrail and WeeklyPageStatus, so the card and the status
  // at the foot of the page speak of the same load and the same failure.
  const journey = useShownJourney();
  // Lives in this component alone, so the extra choices are folded away again whenever the page is
  // mounted anew.
  const [more, setMore] = useState(false);
  const nursery = classLevel === 'nursery';
  // Any one of these is enough to bring up the status: no state yet, a load under way, an error,
  // or no session or child. During a reload with an older state still there, it therefore appears
  // below the trail’s own loading line.
  const { state, loading, error } = journey;
  return (
    <Screen surface={nursery ? C.paper : C.cream} style={{ maxWidth: 520, gap: 12 }}>
      <WonderHeader />
      <HomeDiscoveryCards white={nursery} />
      <WeeklyTrail journey={journey} white={nursery} />
      <LittleExplorerEntry white={nursery} />
      <Button variant="ghost" title={more ? 'Fewer choices' : 'More ways to play'} onPress={() => setMore(!more)} />
      {more && (
        <>
          <WorkbookEntry />
          <Button variant="ghost" title="Fun games" onPress={() => router.push('/fun-games')} />
        </>
      )}
      {(!state || loading || error || !session || !child) && <WeeklyPageStatus journey={journey} />}
    </Screen>
  );
}
