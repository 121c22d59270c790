/*
 * Lists the journeys of the child's class, or of all classes while the parent's space is open, and
 * opens the one that is pressed. The practice records on this device are loaded under a key made
 * of owner, child and parent lock. They serve twice: a pending one turns a press into a revisit,
 * and together they fill the parent's history. Both views of the parent are derived from the lock
 * on each render, so they vanish as soon as it closes.
 */
import { useIsFocused, useRouter } from 'expo-router';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useAccount } from '../account/AccountProvider';
import { useLearningAccess } from '../account/learningAccess';
import { LEARNING_NARRATOR } from '../account/profileRules';
import { useLoad } from '../api/useLoad';
import { companionById } from '../content/companionPosters';
import { workbookActivities, workbookClassActivities, type WorkbookActivity } from '../content/workbook/steps';
import { AppText } from '../ui/AppText';
import { Button } from '../ui/Button';
import { Notice } from '../ui/Notice';
import { Screen } from '../ui/Screen';
import { s } from '../ui/theme';
import { JourneyRow } from './JourneyRow';
import { PracticeHistory } from './PracticeHistory';
import { isOf, isPending } from './records/workbookRecord';
import { readWorkbookRecords } from './records/workbookRecords';
import { listWords as words } from './workbookWords';

/** The child's journeys, and for its parent what was practised on this device. */
export function WorkbookListScreen() {
  const { session, child, classLevel, profileLanguage: language, parentUnlocked } = useAccount();
  const open = useLearningAccess();
  const focused = useIsFocused();
  const router = useRouter();
  // A wish, which counts only together with `parentUnlocked`.
  const [allClasses, setAllClasses] = useState(false);
  /** Whom the history was opened for. */
  const [historyFor, setHistoryFor] = useState<string | null>(null);

  const owner = session?.user.id;
  // Key of the load and mark of the history in one, such as `u1/c1/true`. Another child or a
  // change of the lock makes it a different key, so records are read anew and a history opened
  // under the old one no longer matches. Null without access, owner or child.
  const family = open && owner && child ? [owner, child.id, parentUnlocked].join('/') : null;
  // Read anew whenever the child comes back: a step may have been left for later.
  const { value: records, failure } = useLoad(focused ? family : null, ({ aborted }) => readWorkbookRecords(owner!, child!.id, () => !aborted));

  // Stands below all hooks, whose order must not depend on access.
  if (!open) {
    return (
      <Screen>
        <Notice>{words.learningClosed[language]}</Notice>
      </Screen>
    );
  }

  // Unlike the history, the wish survives the lock: when the parent's space opens again, all
  // classes are shown again.
  const everyClass = allClasses && parentUnlocked;
  // Needs both the open space and the same family, so the history of one child can't stay open
  // over another's records.
  const historyOpen = parentUnlocked && historyFor === family;
  // It closes with the parent's space, and doesn't open again by itself.
  if (historyFor !== null && !historyOpen) setHistoryFor(null);

  const openJourney = ({ id }: WorkbookActivity) => {
    // The first pending record that fits journey, class and language wins. While records are still
    // missing there is none, and the journey opens as a new one.
    const waiting = records?.find((record) => isPending(record) && isOf(record, { activityId: id, classLevel, language }));
    // With a waiting session `s7` the params are `id` and `resume: 's7'`; without one the spread
    // adds nothing, so `resume` is absent, not undefined.
    router.push({ pathname: '/workbook-activity/[id]', params: { id, ...(waiting && { resume: waiting.sessionId }) } });
  };

  // With the parent's space closed, the history button leads to the parent's screen instead of
  // opening anything. A failed read still shows the history, with no records and `failed` set.
  return (
    <Screen style={styles.page}>
      <View style={styles.start}>
        <Button variant="ghost" title={words.home[language]} icon="arrow-back" onPress={() => router.dismissTo('/(tabs)')} />
      </View>
      <View style={s.row}>
        <Image aria-hidden source={companionById(LEARNING_NARRATOR).image} style={styles.narrator} resizeMode="contain" />
        <AppText accessibilityRole="header" style={[s.title, styles.title]}>
          {words.title[language]}
        </AppText>
      </View>
      {parentUnlocked && (
        <Button variant="secondary" title={(everyClass ? words.myClass : words.allClasses)[language]} icon="school-outline" onPress={() => setAllClasses(!everyClass)} />
      )}
      <View style={styles.rows}>
        {(everyClass ? workbookActivities : workbookClassActivities(classLevel)).map((activity, place) => (
          <JourneyRow key={activity.id} place={place} activity={activity} language={language} withClass={everyClass} onPress={() => openJourney(activity)} />
        ))}
      </View>
      <Button
        variant="ghost"
        title={words.history[language]}
        icon="time-outline"
        onPress={() => (parentUnlocked ? setHistoryFor(historyOpen ? null : family) : router.push('/parent'))}
      />
      {historyOpen && <PracticeHistory records={records ?? []} failed={failure !== null} language={language} />}
    </Screen>
  );
}

/**
 * The title takes the width that the narrator leaves, so a long one wraps beside the picture.
 */
const styles = StyleSheet.create({
  page: { gap: 14, paddingTop: 8 },
  start: { alignItems: 'flex-start' },
  narrator: { width: 64, height: 76 },
  title: { flex: 1 },
  rows: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
});
