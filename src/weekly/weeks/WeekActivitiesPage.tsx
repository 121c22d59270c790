/*
 * Shows the week named in the address. The number is read from the route and looked up in the
 * journey, and then either a note explains why there is nothing to play or WeekActivities takes
 * over. That part asks `weekChoices` which cards to show and `activityAccess` whether each may be
 * opened, and a press leads to the activity's own page. Whether the other activities are unfolded
 * is the only state kept here.
 */
import { useLocalSearchParams, useRouter } from 'expo-router';
import { useState } from 'react';
import { useAccount } from '../../account/AccountProvider';
import { weeklyActivity } from '../../content/weekly/lookups';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Card } from '../../ui/Card';
import { Empty } from '../../ui/Empty';
import { Petals } from '../../ui/lesson/Petals';
import { s } from '../../ui/theme';
import type { JourneyActivity, JourneyWeek, WeeklyJourneyState } from '../journeyState';
import { activityAccess } from '../weekRules';
import { ActivityCard } from './ActivityCard';
import { JourneyPage } from './JourneyPage';
import { useShownJourney } from './useShownJourney';
import { weekChoices } from './weekChoices';
import { WeekTop } from './WeekTop';

/** One week of the child's class: the activity whose turn it is and, when asked for, all the others. */
export function WeekActivitiesPage() {
  const router = useRouter();
  const { number: asked } = useLocalSearchParams();
  // Only a single string of digits counts: “3” and “03” give 3, while “abc”, “-1”, an empty value
  // or a repeated parameter give 0. With 0 the page is titled “My week”.
  const number = typeof asked === 'string' && /^[0-9]+$/.test(asked) ? Number(asked) : 0;
  const journey = useShownJourney();
  const { state, busy } = journey;
  // Undefined both while there is no state and when the state lacks this week. The note about an
  // unavailable week therefore asks for a state first, or it would show during loading.
  const week = state?.weeks.find((one) => one.number === number);
  // Pushed, so Back returns to this week. The note for an unavailable week uses `replace` instead,
  // so Back doesn't lead to it again.
  const allWeeks = () => router.push('/all-weeks');
  return (
    <JourneyPage title={number > 0 ? `Week ${number}` : 'My week'} journey={journey}>
      {state && !week && (
        <Empty title="This week is unavailable" body="Choose one of your weeks." action="All weeks" onPress={() => router.replace('/all-weeks')} />
      )}
      {state &&
        week &&
        (week.published && week.activities.length > 0 ? (
          <WeekActivities state={state} week={week} busy={busy} />
        ) : (
          <Empty title="Coming soon" body="Your published activities are in All weeks." action="All weeks" onPress={allWeeks} />
        ))}
      <Button variant="ghost" title="All weeks" onPress={allWeeks} />
    </JourneyPage>
  );
}

interface WeekActivitiesProps {
  state: WeeklyJourneyState;
  week: JourneyWeek;
  busy: boolean;
}

/**
 * Expects a published week with at least one activity; the page above checks both.
 */
function WeekActivities({ state, week, busy }: WeekActivitiesProps) {
  const router = useRouter();
  const { child, classLevel } = useAccount();
  // Another child, class or week begins with one card again.
  const scope = `${child?.id}/${classLevel}/${week.number}`;
  // Holds the scope that was unfolded, not a yes or no. After unfolding “7/class-3/2”, a move to
  // week 3 makes the scope “7/class-3/3”; the two differ, so the page is folded again without an
  // effect to reset it.
  const [expanded, setExpanded] = useState('');
  const all = expanded === scope;
  const { complete, upNext, shown, following } = weekChoices(state, week, all);

  // The journey may name an activity that the app's own content doesn't have. It then gets a plain
  // card that can't be pressed, with the title from the journey.
  const card = ({ id, title }: JourneyActivity) => {
    const activity = weeklyActivity(id)?.activity;
    if (!activity) {
      return (
        <Card key={id}>
          <AppText translate={false} style={s.h2}>
            {title || 'Activity'}
          </AppText>
          <AppText style={s.small}>A newer content update is needed.</AppText>
        </Card>
      );
    }
    // Asked for each activity, since one can be closed in an open week. In a locked week the
    // reason is left blank, because WeekTop already says when the week opens.
    const { allowed, reason } = activityAccess(state, id);
    return (
      <ActivityCard
        key={id}
        activity={activity}
        done={state.completed.includes(id)}
        locked={!allowed}
        lockReason={week.locked ? '' : reason}
        busy={busy}
        preview={state.admin_preview}
        upNext={id === upNext}
        onPress={() => router.push({ pathname: '/activity/[id]', params: { id } })}
      />
    );
  };

  // The last button stays while everything is unfolded, even if no card is hidden, because it is
  // also the way to fold the list again. The button for the following week needs a completed week
  // and a week to follow.
  return (
    <>
      {complete && <Petals />}
      <WeekTop week={week} complete={complete} />
      {complete && following !== undefined && (
        <Button
          icon="play"
          title={`Play Week ${following}`}
          disabled={busy}
          onPress={() => router.push({ pathname: '/week/[number]', params: { number: String(following) } })}
        />
      )}
      {shown.map(card)}
      {(all || week.activities.length > shown.length) && (
        <Button variant="secondary" title={all ? 'Show one activity' : 'Choose another activity'} onPress={() => setExpanded(all ? '' : scope)} />
      )}
    </>
  );
}
