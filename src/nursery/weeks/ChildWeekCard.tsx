/*
 * Shows one week of the plan with a single activity to play, and a picker to look at the others.
 * The week comes from the child's pick or else from the progress record, and the activity from
 * what that week still requires. The rules in weekRules decide whether the card offers a play
 * button or tells why the week is locked. Playing and browsing are handed to the parent through
 * callbacks; the only state kept here is the picked week.
 */
import { useState } from 'react';
import { Image, StyleSheet, View, useWindowDimensions } from 'react-native';
import { companionById } from '../../content/companionPosters';
import type { NurseryLanguage, NurseryWeek } from '../../content/nursery/activity';
import { nurseryTheme } from '../../content/nursery/plan';
import { AppText } from '../../ui/AppText';
import { Icon } from '../../ui/Icon';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { Pressable } from '../../ui/Pressable';
import { C, F } from '../../ui/theme';
import { nurseryWeeksForAge, requiredNurseryActivities } from '../ages';
import type { NurseryProgress } from '../progressRecord';
import { currentNurseryWeek, nurseryWeekOpen, unfinishedActivities } from '../weekRules';
import { NoWeeks } from './NoWeeks';
import { WeekPicker } from './WeekPicker';
import { WeekScene } from './WeekScene';
import { weekColors } from './weekScenes';
import { lockedWeek } from './weekWords';

/**
 * onPlay receives the id of an activity, onOpen the number of the week shown.
 */
interface WeekCardProps {
  progress: NurseryProgress;
  language: NurseryLanguage;
  onOpen: (week: NurseryWeek) => void;
  onPlay: (activity: string) => void;
}

const words = {
  en: {
    play: 'Play',
    again: 'Play again',
    all: 'All activities',
  },
  hinglish: {
    play: 'Khelo',
    again: 'Phir khelo',
    all: 'Saari activities',
  },
} as const;

/** One week at a time, with one thing to press: the activity whose turn it is. */
export function ChildWeekCard({ progress, language, onOpen, onPlay }: WeekCardProps) {
  const { height, fontScale } = useWindowDimensions();
  const { flat } = useLessonRoom();
  // Null until the child picks. Until then the card follows the record, and moves on by itself
  // when a finished week opens the next.
  const [picked, setPicked] = useState<NurseryWeek | null>(null);
  const say = words[language];
  const weeks = nurseryWeeksForAge(progress.activity_age);
  // The pick is looked up in the plan on each render, so a week that is not in the plan of the
  // record's age gives way to the current one.
  const week = weeks.find((one) => one === picked) ?? currentNurseryWeek(progress);
  const unfinished = unfinishedActivities(progress, week)[0];
  // A finished week offers its first required activity again, under the words for playing again.
  // Nothing is offered only when the week requires nothing, as for an age without a plan, and then
  // the note takes the card's place.
  const offered = unfinished ?? requiredNurseryActivities(progress.activity_age, week)[0];
  if (!offered) return <NoWeeks language={language} />;

  // This must come after the return above, since the companion is taken from the offered activity.
  const { paper, accent, edge } = weekColors[week];
  const companion = companionById(offered.companion);
  // The picker lets a locked week be chosen, so the shown week has to be tested here as well.
  const open = nurseryWeekOpen(progress, week);
  const action = unfinished ? say.play : say.again;
  // About a third of the window, between 140 and 245: a height of 600 gives 204, while 800 gives
  // 272 and is held at 245. Large text gets a smaller share, so 800 then gives 224 and leaves the
  // words more room.
  const pictureHeight = Math.min(245, Math.max(140, height * (fontScale > 1.35 ? 0.28 : 0.34)));

  // Heading, picture and way are built once and placed below in two arrangements, so a change to
  // one of them shows in both.
  const heading = (
    <View>
      <AppText translate={false} style={[styles.eyebrow, { color: accent }]}>{`Week ${week}`}</AppText>
      <AppText translate={false} accessibilityRole="header" style={styles.theme}>
        {nurseryTheme[week][language]}
      </AppText>
    </View>
  );
  // Hidden from screen readers, which get the theme from the heading and the companion's name from
  // the play button.
  const picture = (
    <View aria-hidden style={[{ height: pictureHeight }, flat && styles.half]}>
      <View style={styles.scene}>
        <WeekScene week={week} />
      </View>
      <Image source={companion.image} resizeMode="contain" fadeDuration={0} style={styles.companion} />
    </View>
  );
  // An open week gives a button and a locked one gives plain text in the same minimum height, so
  // there is nothing to press that would not work.
  const way = open ? (
    <Pressable
      testID="nursery-child-play"
      accessibilityRole="button"
      accessibilityLabel={`${action}, ${offered.title[language]} · ${companion.name}`}
      onPress={() => onPlay(offered.id)}
      style={({ pressed }) => [styles.play, { backgroundColor: accent, opacity: pressed ? 0.8 : 1 }]}
    >
      <Icon name="play" size={26} color={C.paper} />
      <AppText translate={false} style={styles.playText}>
        {action}
      </AppText>
    </Pressable>
  ) : (
    <View style={styles.locked}>
      <Icon name="lock-closed" size={20} color={accent} />
      <AppText translate={false} style={[styles.lockedText, { color: accent }]}>
        {lockedWeek(progress, week, language)}
      </AppText>
    </View>
  );
  // The link to all activities appears only for an open week. The picker stays in either case, so
  // a child on a locked week can go back.
  return (
    <View style={styles.column}>
      <WeekPicker weeks={weeks} week={week} onPick={setPicked} language={language} isLocked={(one) => !nurseryWeekOpen(progress, one)} />
      <View testID={`nursery-child-week-${week}`} style={[styles.card, flat && styles.beside, { backgroundColor: paper, borderColor: edge }]}>
        {/* On a phone that lies on its side the button would be out of sight below the picture. */}
        {flat ? (
          <>
            {picture}
            <View style={[styles.half, styles.words]}>
              {heading}
              {way}
            </View>
          </>
        ) : (
          <>
            {heading}
            {picture}
            {way}
          </>
        )}
      </View>
      {open && (
        <Pressable testID="nursery-child-browse" accessibilityRole="link" accessibilityLabel={say.all} onPress={() => onOpen(week)} style={styles.browse}>
          <Icon name="grid" size={20} color={accent} />
          <AppText translate={false} style={[styles.lockedText, { color: accent }]}>
            {say.all}
          </AppText>
          <Icon name="chevron-forward" size={20} color={accent} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * The scene starts at 17% from the left and the companion covers the first 31%, so the two overlap
 * and the companion, drawn later, stands in front. Both are positioned absolutely and take their
 * size from the picture's own height.
 */
const styles = StyleSheet.create({
  column: { gap: 16 },
  card: { borderRadius: 30, borderWidth: 1, padding: 20, gap: 14 },
  beside: { flexDirection: 'row', alignItems: 'center', paddingVertical: 14 },
  half: { flex: 1 },
  words: { gap: 10 },
  eyebrow: { fontFamily: F.strong, fontSize: 14, lineHeight: 20 },
  theme: { fontFamily: F.display, fontSize: 28, lineHeight: 36, letterSpacing: -0.6, color: C.ink },
  scene: { position: 'absolute', left: '17%', right: 0, top: 0, bottom: 0 },
  companion: { position: 'absolute', left: 0, top: '17%', width: '31%', height: '78%' },
  play: { minHeight: 64, marginTop: 4, borderRadius: 22, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  playText: { fontFamily: F.display, fontSize: 22, lineHeight: 30, color: C.paper },
  locked: { minHeight: 64, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  lockedText: { fontFamily: F.strong, fontSize: 16, lineHeight: 24 },
  browse: { minHeight: 52, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
});
