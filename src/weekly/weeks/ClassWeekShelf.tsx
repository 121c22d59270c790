/*
 * Lays out the weeks of a journey: one large card in front, the others as tiles, and the upcoming
 * ones as lines of text behind a button. `shelfWeeks` sorts the weeks into these three groups, and
 * the shelf only draws them. A press on the card or a tile ends in the same `onWeek` with the
 * week's number, so the caller decides where it leads.
 */
import { useState } from 'react';
import { Image, StyleSheet, View, useWindowDimensions } from 'react-native';
import { useLearningGuide } from '../../companion/LearningGuide';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { C, F, s } from '../../ui/theme';
import type { JourneyWeek, WeeklyJourneyState } from '../journeyState';
import { weekCompletion } from '../weekRules';
import { ClassWeekArt } from './ClassWeekArt';
import { shelfWeeks } from './weekChoices';
import { weekTheme, weekTitle } from './weekThemes';
import { WeekTile } from './WeekTile';

interface ClassWeekShelfProps {
  state: WeeklyJourneyState;
  /**
   * Gets the number of the week, not its position on the shelf.
   */
  onWeek: (number: number) => void;
  /**
   * While true, neither the large card nor any tile can be pressed.
   */
  busy?: boolean;
  /** A locked week may be looked into. */
  allowLockedDetails?: boolean;
}

/** The week to play now, and all the others behind it. */
export function ClassWeekShelf({ state, onWeek, busy = false, allowLockedDetails = false }: ClassWeekShelfProps) {
  const { width, fontScale } = useWindowDimensions();
  // Upcoming weeks start folded away, and do so again whenever the shelf is mounted anew. They are
  // plain text and can't be pressed.
  const [ahead, setAhead] = useState(false);
  // There may be no hero, and then the shelf starts with the tiles. A tile can be pressed when the
  // shelf isn't busy and its week is open, or when `allowLockedDetails` lets locked ones through.
  const { hero, others, upcoming } = shelfWeeks(state);
  // Tiles stand two in a row, 48% wide each with the remaining 4% between them, unless the window
  // is narrow or the text enlarged. A window of 360 with a font scale of 1 gets pairs; one of 320,
  // or a font scale of 1.5, gets one tile per row.
  const alone = width < 345 || fontScale > 1.35;
  return (
    <View style={styles.shelf}>
      {hero && <HeroWeek state={state} week={hero} busy={busy} onPlay={() => onWeek(hero.number)} />}
      <View style={styles.tiles}>
        {others.map((week) => (
          <View key={week.number} style={{ width: alone ? '100%' : '48%' }}>
            <WeekTile state={state} week={week} active={!busy && (!week.locked || allowLockedDetails)} onPress={() => onWeek(week.number)} />
          </View>
        ))}
      </View>
      {upcoming.length > 0 && (
        <Button variant="ghost" title={ahead ? 'Hide upcoming weeks' : 'Upcoming weeks'} onPress={() => setAhead(!ahead)} />
      )}
      {ahead &&
        upcoming.map(({ number }) => (
          <AppText key={number} style={styles.soon}>
            Week {number} · Coming soon
          </AppText>
        ))}
    </View>
  );
}

interface HeroWeekProps {
  state: WeeklyJourneyState;
  week: JourneyWeek;
  busy: boolean;
  onPlay: () => void;
}

/**
 * The large card: companion and week picture, then title and play button. Both halves share the
 * width when `flat` is true and stand one below the other otherwise.
 */
function HeroWeek({ state, week, busy, onPlay }: HeroWeekProps) {
  const { t } = useAppLanguage();
  const { buddy } = useLearningGuide();
  // Both measures count for `flat`: a window of 800 by 360 gets the halves side by side, while one
  // of 1000 by 700 is wide but high enough to stack them.
  const { width, height } = useWindowDimensions();
  // A phone held sideways has no height for one below the other.
  const flat = width > height && height < 480;
  const { number, activities } = week;
  // May be empty, and then the heading is just “Week 3” without the dot. Only the title goes
  // through `t` here, and the finished line is printed untranslated.
  const title = weekTitle(number);
  return (
    <View style={[styles.hero, { backgroundColor: weekTheme(number).color }]}>
      <View style={flat && styles.flat}>
        <View style={[styles.pictures, flat && styles.half]}>
          <Image aria-hidden source={buddy.image} resizeMode="contain" fadeDuration={0} style={styles.companion} />
          <View style={styles.art}>
            <ClassWeekArt number={number} activityId={activities[0]?.id} />
          </View>
        </View>
        <View style={[styles.words, flat && styles.half]}>
          <AppText translate={false} accessibilityRole="header" style={styles.title}>
            {`Week ${number}${title ? ` · ${t(title)}` : ''}`}
          </AppText>
          <Button icon="play" title={weekCompletion(state, week)?.complete ? 'Play again' : 'Let’s play'} disabled={busy} onPress={onPlay} />
        </View>
      </View>
    </View>
  );
}

/**
 * `half` is used only together with `flat`: `flex: 1` shares out the width of a row there, but
 * would act on the height in a column.
 */
const styles = StyleSheet.create({
  shelf: { gap: 16 },
  hero: { borderRadius: 28, padding: 16 },
  flat: { flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1 },
  pictures: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  companion: { width: '42%', height: 130 },
  art: { width: '50%' },
  words: { gap: 10 },
  title: { fontFamily: F.display, fontSize: 26, lineHeight: 34, letterSpacing: -0.6, textAlign: 'center', color: C.ink },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 14 },
  soon: { ...s.small, textAlign: 'center' },
});
