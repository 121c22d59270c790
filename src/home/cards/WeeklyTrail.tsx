/** No screen shows this yet. */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { useLearningGuide } from '../../companion/LearningGuide';
import type { WeeklyActivity } from '../../content/weekly/activity';
import { activityCoverKey } from '../../scenes/artwork/activityCover';
import { ActivityCover } from '../../scenes/artwork/ActivityCover';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { IconButton } from '../../ui/IconButton';
import { C, F, s } from '../../ui/theme';
import type { JourneyWeek, WeeklyJourneyState } from '../../weekly/journeyState';
import { activityAccess, weekCompletion } from '../../weekly/weekRules';
import { ClassWeekArt } from '../../weekly/weeks/ClassWeekArt';
import type { ShownJourney } from '../../weekly/weeks/useShownJourney';
import { CompanionWelcome } from './CompanionWelcome';
import { weekTrail } from './trail';

/** The child’s class week, one activity at a time. */
export function WeeklyTrail({ journey, white = false }: { journey: ShownJourney; white?: boolean }) {
  const router = useRouter();
  const { t } = useAppLanguage();
  const { child, classLevel, profileLanguage } = useAccount();
  // Loading is asked about before error, so a retry shows the finding line instead of the old
  // failure. The button for all activities depends on the week alone and stays within reach during
  // a reload or after an error, if an earlier state is still there.
  const { state, loading, error, refresh } = journey;
  // Stands for nothing stepped to yet. Real scopes contain slashes, so the empty one matches none
  // of them and weekTrail makes its own choice.
  const [pick, setPick] = useState({ scope: '', id: '' });
  // A scope looks like 'c7/class-1/en/3'. When child, class, language or week changes, the pick is
  // not cleared; its scope just stops matching and weekTrail passes over it.
  const trail = state && weekTrail(state, pick, (number) => [child?.id, classLevel, profileLanguage, number].join('/'));
  // Can be missing even when there is a state, if no week carries the number that
  // learningJourneyWeek gives. The heading then falls back to 'My week' and the card offers to try
  // again.
  const week = trail?.week;
  return (
    <View style={[styles.card, white ? styles.white : styles.mint]}>
      <View style={styles.heading}>
        <AppText translate={false} accessibilityRole="header" style={s.h2}>
          {week ? `Week ${week.number}` : t('My week')}
        </AppText>
        {state?.admin_preview && <AppText style={s.small}>Preview · not saved</AppText>}
      </View>
      {state && week && !error && !loading && <TrailProgress state={state} week={week} shown={trail.shown?.id} />}
      {loading ? (
        <AppText style={s.body}>Finding your activities…</AppText>
      ) : error || !state || !week ? (
        <>
          <AppText style={s.body}>Let’s check your week again.</AppText>
          <Button title="Try again" icon="refresh" onPress={() => void refresh()} />
        </>
      ) : trail.shown ? (
        <>
          <TrailActivity state={state} week={week} activity={trail.shown} place={trail.place} count={trail.activities.length} />
          <View style={s.row}>
            <Step name="chevron-back" label="Previous activity" onPress={trail.previous && (() => setPick(trail.previous!))} />
            <PlayButton state={state} id={trail.shown.id} />
            <Step name="chevron-forward" label="Next activity" onPress={trail.next && (() => setPick(trail.next!))} />
          </View>
        </>
      ) : (
        <AppText style={s.body}>New activities are on their way</AppText>
      )}
      {week && <Button variant="ghost" title="All activities" onPress={() => router.push({ pathname: '/week/[number]', params: { number: String(week.number) } })} />}
    </View>
  );
}

/**
 * In a preview nothing counts as done, whatever the completed list holds, so the bars stay
 * unfilled and an open activity reads 'Continue →', not 'Play again'.
 */
const isDone = (state: WeeklyJourneyState, id: string) => !state.admin_preview && state.completed.includes(id);

/**
 * The bars follow the week’s own record, including ids for which this app has no activity, while
 * the trail leaves those out. Six recorded ids with one unknown give six bars but five steps. To a
 * screen reader the row is a single element with one label, as the bars have no words.
 */
function TrailProgress({ state, week, shown }: { state: WeeklyJourneyState; week: JourneyWeek; shown?: string }) {
  const { activities } = week;
  // Counts as zero when weekCompletion has no answer for the week.
  const label = state.admin_preview ? 'Preview: progress is not saved' : `${weekCompletion(state, week)?.completed ?? 0} of ${activities.length} activities complete`;
  return (
    <View accessible accessibilityLabel={label} style={styles.progress}>
      {activities.map(({ id }) => (
        <View key={id} style={[styles.bar, isDone(state, id) && styles.filled, id === shown && styles.current]} />
      ))}
    </View>
  );
}

interface TrailActivityProps {
  state: WeeklyJourneyState;
  week: JourneyWeek;
  activity: WeeklyActivity;
  /**
   * Counted from zero; the text adds one, so place 0 with a count of 5 reads '1 of 5'.
   */
  place: number;
  /**
   * The length of the trail’s activities, not of week.activities.
   */
  count: number;
}

/**
 * A finished week adds its heading above the activity and does not replace it, so a child can
 * still step through the week and play again.
 */
function TrailActivity({ state, week, activity, place, count }: TrailActivityProps) {
  const { buddy } = useLearningGuide();
  // A window lower than 740 gets the narrower cover, 124 instead of 174, which leaves more height
  // for the title and buttons. The cover style also holds it to 80% of the card.
  const { height } = useWindowDimensions();
  // A null from activityCoverKey means that ActivityCover has no key to draw from, so ClassWeekArt
  // takes over with the week number and the activity id.
  return (
    <>
      {weekCompletion(state, week)?.complete && (
        <AppText accessibilityRole="header" style={s.h2}>
          Week complete!
        </AppText>
      )}
      <View style={s.row}>
        <CompanionWelcome id={buddy.id} size={48} />
        <AppText style={styles.with}>With {buddy.name}</AppText>
        <AppText translate={false} style={s.small}>
          {isDone(state, activity.id) ? 'Done ✓' : `${place + 1} of ${count}`}
        </AppText>
      </View>
      <View aria-hidden style={[styles.cover, { width: height < 740 ? 124 : 174 }]}>
        {activityCoverKey(activity) === null ? <ClassWeekArt number={week.number} activityId={activity.id} /> : <ActivityCover activity={activity} />}
      </View>
      <AppText translate={false} accessibilityRole="header" style={styles.title}>
        {activity.title}
      </AppText>
    </>
  );
}

/**
 * The trail prefers an open activity but falls back to a locked one, and the child can step to
 * locked ones too, so this button has to cope with both. Access is asked first: an activity that
 * is done but closed reads 'Not open yet'.
 */
function PlayButton({ state, id }: { state: WeeklyJourneyState; id: string }) {
  const router = useRouter();
  const { allowed } = activityAccess(state, id);
  const title = !allowed ? 'Not open yet' : isDone(state, id) ? 'Play again' : 'Continue →';
  return <Button style={styles.play} title={title} disabled={!allowed} onPress={() => router.push({ pathname: '/activity/[id]', params: { id, entered: '1' } })} />;
}

/**
 * No onPress means the end of the trail. At place 0 the trail looks up index -1, finds nothing and
 * gives no previous pick. The button is then dimmed and disabled but keeps its room, so the play
 * button between the two does not shift.
 */
const Step = ({ name, label, onPress }: { name: 'chevron-back' | 'chevron-forward'; label: string; onPress?: () => void }) => (
  <IconButton name={name} label={label} disabled={!onPress} onPress={onPress} style={!onPress && styles.dimmed} />
);

/**
 * The current bar is marked by an outline, which takes no space in the layout, so stepping along
 * never resizes the bars. A bar can be filled and current at once.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 18, borderRadius: 28 },
  mint: { backgroundColor: C.mint },
  white: { backgroundColor: C.paper, borderWidth: 1, borderColor: '#D9E2E8' },
  heading: { ...s.row, justifyContent: 'space-between' },
  progress: { flexDirection: 'row', gap: 5 },
  bar: { flex: 1, height: 6, borderRadius: 3, borderWidth: 1, borderColor: C.line, backgroundColor: C.paper },
  filled: { backgroundColor: C.accent },
  current: { outlineWidth: 2, outlineStyle: 'solid', outlineColor: C.accent },
  with: { flex: 1, fontFamily: F.strong, fontSize: 16, color: C.ink },
  cover: { alignSelf: 'center', maxWidth: '80%' },
  title: { fontFamily: F.display, fontSize: 23, lineHeight: 31, letterSpacing: -0.5, textAlign: 'center', color: C.ink },
  play: { flex: 1 },
  dimmed: { opacity: 0.3 },
});
