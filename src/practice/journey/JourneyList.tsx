/*
 * Shows the overview of a journey: a header with the count, the map, the status line and a grid of
 * lesson cards. Each part appears on its own condition, so an error can stand above a list that is
 * already loaded, and the list stays in view while a request runs. Opening a lesson and trying
 * again go to the journey hook; the only state kept here is whether the explanations are shown.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import type { JourneyLanguage } from '../../content/journey/lesson';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Empty } from '../../ui/Empty';
import { IconButton } from '../../ui/IconButton';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { Notice } from '../../ui/Notice';
import { Screen } from '../../ui/Screen';
import { F, s } from '../../ui/theme';
import { JourneyCard } from './JourneyCard';
import { JourneyMap } from './JourneyMap';
import type { LanguageJourneyState } from './journeyRecords';
import { journeyWords } from './journeyWords';
import type { useLanguageJourney } from './useLanguageJourney';

interface JourneyListProps {
  language: JourneyLanguage;
  journey: ReturnType<typeof useLanguageJourney>;
  onClose: () => void;
  /** Given while the family has no child yet. */
  onSetUp?: () => void;
}

/** The ten lessons of a journey, and what comes next. */
export function JourneyList({ language, journey: { busy, error, lessons, state, reload, open }, onClose, onSetUp }: JourneyListProps) {
  const { width, fontScale } = useWindowDimensions();
  // One switch for two things: the notice about daily lessons and the goal on every card.
  const [about, setAbout] = useState(false);
  // Points at the card whose number is `next_lesson`, and `Screen` receives it as its target. It
  // stays null until the cards are drawn, and also when no lesson has that number.
  const next = useRef<View>(null);
  // A flat room leaves out the map, so that the cards start higher up.
  const { flat } = useLessonRoom();
  const words = journeyWords[language];
  // Two cards share a row from a width of 350 on, unless the text is enlarged beyond 1.3. A width
  // of 349 or a font scale of 1.31 gives each card the full row, as the titles would be squeezed
  // otherwise.
  const oneByOne = width < 350 || fontScale > 1.3;
  // Before the state has come, the count reads 0 / 10: the length of an empty list is 0, so `||`
  // puts the ten in its place. The loading notice needs `busy` without a state, and so does not
  // return when a loaded list is refreshed.
  return (
    <Screen surface="#FFFAF2" style={styles.page} contentKey={state?.completed} target={next}>
      <View style={styles.header}>
        <IconButton name="close-outline" label="Close language journey" onPress={onClose} />
        <View style={styles.heading}>
          <AppText accessibilityRole="header" style={styles.title}>
            {words.title}
          </AppText>
          <AppText style={s.small}>{`${state?.completed ?? 0} / ${lessons.length || 10} ${words.complete}`}</AppText>
        </View>
      </View>
      {!flat && <JourneyMap language={language} completed={state?.completed} />}
      {onSetUp && (
        <Empty title="Choose your child’s profile" body="A grown-up can set up the learning journey." action="Parent space" onPress={onSetUp} />
      )}
      {busy && !state && <Notice>{words.loading}</Notice>}
      {error && (
        <Notice tone="error">
          <AppText style={s.body}>{error}</AppText>
          <Button variant="secondary" icon="refresh" title="Try again" onPress={() => void reload()} />
        </Notice>
      )}
      {state && (
        <>
          <View style={styles.status}>
            <AppText aria-live="polite" style={styles.statusText}>
              {statusLine(state, language)}
            </AppText>
            <IconButton name="information-circle-outline" label="About daily lessons" onPress={() => setAbout(!about)} />
          </View>
          {about && <Notice>{words.daily}</Notice>}
          {state.admin_preview && <Notice>Admin preview · Your child’s progress stays unchanged.</Notice>}
          <View style={styles.cards}>
            {lessons.map((lesson) => (
              <View key={lesson.id} ref={lesson.number === state.next_lesson ? next : undefined} style={oneByOne ? styles.whole : styles.half}>
                <JourneyCard lesson={lesson} state={state} about={about} busy={busy} onOpen={() => void open(lesson)} />
              </View>
            ))}
          </View>
          <Notice>{words.weeks}</Notice>
        </>
      )}
    </Screen>
  );
}

/**
 * A locked journey has to name its day, so its text is a function of `unlock_on`; the other
 * statuses are looked up by their own name. A new status therefore needs an entry in
 * `journeyWords` for every language.
 */
function statusLine({ status, unlock_on }: LanguageJourneyState, language: JourneyLanguage) {
  const words = journeyWords[language];
  // The `!` rests on a rule the types do not express: a locked state comes with its `unlock_on`.
  return status === 'locked' ? words.opens(unlock_on!) : words[status];
}

/**
 * Two halves take 97% of a row, and `space-between` leaves the other 3% as the gap between them.
 * The space between rows comes from `rowGap`, so single cards keep it too.
 */
const styles = StyleSheet.create({
  page: { gap: 14, paddingTop: 8 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  heading: { flex: 1 },
  title: { fontFamily: F.display, fontSize: 24, lineHeight: 32 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  statusText: { flex: 1, fontFamily: F.strong, fontSize: 17, lineHeight: 24 },
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  half: { width: '48.5%' },
  whole: { width: '100%' },
});
