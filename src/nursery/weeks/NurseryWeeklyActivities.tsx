/*
 * Draws the page where a child picks a week and then an activity from a grid of picture cards. The
 * week comes from the route, or from the progress when the route names none that fits; that week
 * and the child's age then decide the activities, and the progress decides which are locked,
 * finished or next. Picking a week only changes the route parameter, and the page works everything
 * out again from there. The first render draws a few cards, and scrolling to the next one waits
 * until the rest are in place.
 */
import { Redirect, useLocalSearchParams, useRouter } from 'expo-router';
import { useDeferredValue, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAccount } from '../../account/AccountProvider';
import type { NurseryActivity, NurseryCompanion, NurseryWeek } from '../../content/nursery/activity';
import { nurseryBuddy, nurseryLanguage } from '../../content/nursery/plan';
import { ProfileMenuButton } from '../../shell/ProfileMenuButton';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Chip } from '../../ui/Chip';
import { KidsArtGrid } from '../../ui/kids/KidsArtGrid';
import { KidsHeader } from '../../ui/kids/KidsHeader';
import { KidsHelp } from '../../ui/kids/KidsHelp';
import { Screen } from '../../ui/Screen';
import { bottomPadding } from '../../ui/screenPadding';
import { s } from '../../ui/theme';
import { nurseryActivitiesForAge, nurseryWeeksForAge } from '../ages';
import { coverTints } from '../covers';
import { nurseryLearner } from '../learner';
import { isCompleted, type NurseryProgress } from '../progressRecord';
import { useShownNurseryProgress } from '../useNurseryProgress';
import { currentNurseryWeek, nurseryActivityOpen, nurseryWeekOpen, unfinishedActivities } from '../weekRules';
import { AgeChildIcon } from './AgeChildIcon';
import { NoWeeks } from './NoWeeks';
import { NurseryCardArt, useCardPictures } from './NurseryCardArt';
import { useNextInView } from './useNextInView';
import { WeekBand } from './WeekBand';
import { WeekPicker } from './WeekPicker';
import { WeekScene } from './WeekScene';
import { lockedWeek } from './weekWords';

/**
 * The locked and finished words open with a comma because they are joined straight onto a card's
 * title for screen readers, as in 'Title, locked, finished'.
 */
const words = {
  en: {
    title: 'Weekly Activities',
    opening: 'Opening…',
    again: 'Try again',
    help: 'Choose a week, then touch a picture to play.',
    locked: ', locked',
    finished: ', finished',
  },
  hinglish: {
    title: 'Hafte ki gatividhiyaan',
    opening: 'Khul raha hai…',
    again: 'Phir try karo',
    help: 'Week chuno, phir ek picture dabao.',
    locked: ', band',
    finished: ', poora',
  },
} as const;

/**
 * How many cards the first render draws. The counts and the choice of the next card still work on
 * the full list.
 */
const firstScreenful = 6;

/**
 * Accepts the week asked for only if it is among the child's weeks, so '3' gives 3, while '9', a
 * missing value or a list of values matches nothing. Then the current week is taken if the child
 * has it, else the first one. With no weeks at all it gives 1, which keeps the result a valid week
 * while the page shows NoWeeks.
 */
function shownWeek(weeks: readonly NurseryWeek[], asked: unknown, progress: NurseryProgress | null): NurseryWeek {
  const current = currentNurseryWeek(progress);
  return weeks.find((week) => String(week) === asked) ?? (weeks.includes(current) ? current : (weeks[0] ?? 1));
}

interface WeeklyActivitiesProps {
  /** Only this companion’s activities. */
  companion?: NurseryCompanion;
  /** Only those with letters, words and lines. */
  reading?: boolean;
}

/**
 * Redirecting here, outside WeeklyActivities, means that none of the page's hooks run when only
 * the redirect is wanted.
 */
export const NurseryWeeklyActivities = ({ home = false, ...shown }: WeeklyActivitiesProps & { home?: boolean }) =>
  home ? <Redirect href="/(tabs)" /> : <WeeklyActivities {...shown} />;

function WeeklyActivities({ companion, reading = false }: WeeklyActivitiesProps) {
  // The path /week/[number] supplies number, while the picker sets week. Since week is read first,
  // a later pick wins over the number the page was opened with.
  const { week: asked, number } = useLocalSearchParams();
  const router = useRouter();
  const account = useAccount();
  const { childAge, profileLanguage, setProfileLanguage } = account;
  const { progress, error, refresh } = useShownNurseryProgress();
  const [helping, setHelping] = useState(false);
  const language = nurseryLanguage(profileLanguage);
  const say = words[language];

  // For a child outside the plan no turns are kept, so its weeks would stay closed for ever.
  const weeks = nurseryLearner(account) ? nurseryWeeksForAge(childAge) : [];
  const week = shownWeek(weeks, asked ?? number, progress);
  const weekOpen = nurseryWeekOpen(progress, week);
  // Both filters are optional and add up: with a companion and reading set, an activity must pass
  // both. The check on weeks keeps the list empty for a child without a plan, for whom the week is
  // only the fallback 1.
  const activities = (weeks.length > 0 ? nurseryActivitiesForAge(childAge, week) : []).filter(
    (activity) => (!companion || activity.companion === companion) && (!reading || activity.area !== undefined),
  );
  // Nothing counts as done until the progress has loaded.
  const isDone = (activity: NurseryActivity) => progress !== null && isCompleted(progress, activity.id);
  // Counted over the filtered list, so with 8 activities shown and 3 done the band says 3
  // completed and 5 remaining, even while only the first cards are drawn.
  const done = activities.filter(isDone).length;
  // Takes the first unfinished activity, in the order weekRules gives, that is also on this page.
  // The includes check compares objects, so both lists must hold the same activity objects. If
  // none fits, the first card not yet done is used; a closed week, unloaded progress or a finished
  // page has no next card.
  const next =
    weekOpen && progress
      ? (unfinishedActivities(progress, week).find((activity) => activities.includes(activity)) ?? activities.find((activity) => !isDone(activity)))
      : undefined;

  // The first screenful is drawn at once, the cards further down while the child looks at it.
  const allDrawn = useDeferredValue(true, false);
  // The id is held back until all cards are drawn. The effect in useNextInView runs again only
  // when the id changes, so if the ninth card were named while six are drawn, its ref would be
  // empty and the scroll would never come.
  const { scroller, content, card, onLayout } = useNextInView(allDrawn ? next?.id : undefined);

  const pictures = useCardPictures();
  const choices = activities.slice(0, allDrawn ? undefined : firstScreenful).map((activity) => {
    // A card needs both its week and its own rule to be open. The result also picks the open or
    // the locked picture, and turns off the press.
    const open = weekOpen && nurseryActivityOpen(progress, activity);
    const finished = isDone(activity);
    const label = activity.title[language];
    return {
      id: activity.id,
      label,
      testID: `nursery-card-${activity.id}`,
      disabled: !open,
      done: finished,
      accessibilityLabel: `${label}${open ? '' : say.locked}${finished ? say.finished : ''}`,
      tint: coverTints[activity.companion],
      art: <NurseryCardArt picture={pictures?.[open ? 'open' : 'locked'][activity.id]} next={activity === next ? card : undefined} />,
      onPress: () => router.push({ pathname: '/nursery/[id]', params: { id: activity.id } }),
    };
  });

  // The bar below keeps the distance to the edge that a screen otherwise keeps itself.
  const { bottom } = useSafeAreaInsets();

  return (
    <Screen scroll={false} style={styles.screen}>
      <ScrollView ref={scroller} onLayout={onLayout} style={{ marginBottom: -bottomPadding(0, bottom) }}>
        <View ref={content} style={styles.page}>
          <KidsHeader titleBelow title={companion && companion !== 'pelu' ? nurseryBuddy(companion) : say.title} onHelp={() => setHelping(true)}>
            <AgeChildIcon age={childAge} />
            <ProfileMenuButton />
          </KidsHeader>
          <WeekPicker
            weeks={weeks}
            week={week}
            language={language}
            isLocked={(one) => progress !== null && !nurseryWeekOpen(progress, one)}
            onPick={(one) => router.setParams({ week: String(one) })}
          />
          {weeks.length > 0 ? (
            <WeekBand
              week={week}
              language={language}
              counts={progress && !error && !reading ? { done, left: activities.length - done } : undefined}
            />
          ) : (
            <NoWeeks language={language} />
          )}
          {error ? (
            <>
              <AppText style={s.body}>{error}</AppText>
              <Button title={say.again} icon="refresh" onPress={() => void refresh()} />
            </>
          ) : (
            <KidsArtGrid choices={choices} />
          )}
          {weeks.length > 0 && !weekOpen && (
            <AppText translate={false} style={s.small}>
              {progress ? lockedWeek(progress, week, language) : say.opening}
            </AppText>
          )}
        </View>
      </ScrollView>
      <KidsHelp visible={helping} onClose={() => setHelping(false)}>
        <View aria-hidden style={styles.helpPicture}>
          <WeekScene week={week} />
        </View>
        <AppText translate={false} style={s.body}>
          {say.help}
        </AppText>
        <View style={s.wrap}>
          {(['en', 'hi'] as const).map((one) => (
            <Chip
              key={one}
              label={one === 'en' ? 'English' : 'Hinglish'}
              selected={profileLanguage === one}
              onPress={() => void setProfileLanguage(one).catch(() => undefined)}
            />
          ))}
        </View>
      </KidsHelp>
    </Screen>
  );
}

/**
 * The screen's own vertical padding is set to zero, and the page inside the scroller brings 6
 * above and 24 below, so that space scrolls with the content.
 */
const styles = StyleSheet.create({
  screen: { maxWidth: 760, paddingTop: 0, paddingBottom: 0 },
  page: { gap: 14, paddingTop: 6, paddingBottom: 24 },
  helpPicture: { height: 130 },
});
