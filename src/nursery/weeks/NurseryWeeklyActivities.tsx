import { useLocalSearchParams, useRouter } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import type { NurseryActivity, NurseryCompanion, NurseryWeek } from '../../content/nursery/activity';
import { nurseryLanguage, nurseryTheme } from '../../content/nursery/plan';
import { ProfileMenuButton } from '../../home/ProfileMenuButton';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Chip } from '../../ui/Chip';
import { Icon, type IconName } from '../../ui/Icon';
import { Screen } from '../../ui/Screen';
import { KidsArtGrid } from '../../ui/kids/KidsArtGrid';
import { KidsHeader } from '../../ui/kids/KidsHeader';
import { KidsHelp } from '../../ui/kids/KidsHelp';
import { C, F, s } from '../../ui/theme';
import { useFlatWindow } from '../../ui/useFlatWindow';
import { nurseryActivitiesForAge, nurseryWeeksForAge } from '../ages';
import { isCompleted, type NurseryProgress } from '../progressRecord';
import { useShownNurseryProgress } from '../useNurseryProgress';
import { currentNurseryWeek, nurseryActivityOpen, nurseryWeekOpen, nurseryWeekPublished, unfinishedActivities } from '../weekRules';
import { AgeChildIcon } from './AgeChildIcon';
import { NurseryCardArt } from './NurseryCardArt';
import { WeekPicker } from './WeekPicker';
import { WeekScene } from './WeekScene';
import { weekColors } from './weekScenes';

const words = {
  en: {
    title: 'Weekly Activities',
    completed: 'Completed',
    remaining: 'Remaining',
    none: 'No weekly activities are available for this age yet.',
    opening: 'Opening…',
    soon: 'Coming soon',
    first: (week: number) => `Finish Week ${week} first`,
    again: 'Try again',
    help: 'Choose a week, then touch a picture to play.',
    locked: ', locked',
    finished: ', finished',
  },
  hinglish: {
    title: 'Hafte ki gatividhiyaan',
    completed: 'Poore',
    remaining: 'Baaki',
    none: 'Is umar ke liye abhi weekly activities nahin hain.',
    opening: 'Khul raha hai…',
    soon: 'Jald aayega',
    first: (week: number) => `Pehle Week ${week} poora karo`,
    again: 'Phir try karo',
    help: 'Week chuno, phir ek picture dabao.',
    locked: ', band',
    finished: ', poora',
  },
} as const;

const tints: Record<NurseryCompanion, string> = { pelu: '#FAECDE', rupo: '#E4F0DF', uvi: '#EFE8FA' };

function shownWeek(weeks: readonly NurseryWeek[], asked: unknown, progress: NurseryProgress | null): NurseryWeek {
  const current = currentNurseryWeek(progress);
  return weeks.find((week) => String(week) === asked) ?? (weeks.includes(current) ? current : (weeks[0] ?? 1));
}

export function NurseryWeeklyActivities() {
  const { week: asked, number } = useLocalSearchParams();
  const router = useRouter();
  const { childAge, profileLanguage, setProfileLanguage } = useAccount();
  const { progress, error, refresh } = useShownNurseryProgress();
  const flat = useFlatWindow();
  const [helping, setHelping] = useState(false);
  const language = nurseryLanguage(profileLanguage);
  const say = words[language];

  const weeks = nurseryWeeksForAge(childAge);
  const week = shownWeek(weeks, asked ?? number, progress);
  const weekOpen = nurseryWeekOpen(progress, week);
  const activities = nurseryActivitiesForAge(childAge, week);
  const isDone = (activity: NurseryActivity) => progress !== null && Boolean(isCompleted(progress, activity.id));
  const done = activities.filter(isDone).length;
  const next = weekOpen && progress ? (unfinishedActivities(progress, week)[0] ?? activities.find((activity) => !isDone(activity))) : undefined;

  const choices = activities.map((activity) => {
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
      tint: tints[activity.companion],
      art: <NurseryCardArt activity={activity} locked={!open} next={activity === next} />,
      onPress: () => router.push({ pathname: '/nursery/[id]', params: { id: activity.id } }),
    };
  });

  return (
    <Screen style={[styles.page, flat && styles.flatPage]}>
      <KidsHeader titleBelow title={say.title} onHelp={() => setHelping(true)}>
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
        <View style={[styles.theme, flat && styles.flatTheme, { backgroundColor: weekColors[week].paper }]}>
          <AppText translate={false} accessibilityRole="header" style={[styles.themeName, flat && styles.flatName]}>
            {nurseryTheme[week][language]}
          </AppText>
          {progress && !error && (
            <View aria-live="polite" style={styles.counts}>
              <Mark icon="checkmark-circle" text={`${say.completed} ${done}`} colour="#176644" ground="#D5EFDA" />
              <Mark icon="ellipse-outline" text={`${say.remaining} ${activities.length - done}`} colour="#55525F" ground="#FFFFFFB0" />
            </View>
          )}
          {!weekOpen && (
            <View style={styles.counts}>
              <Mark
                icon={progress ? 'lock-closed' : 'hourglass-outline'}
                text={!progress ? say.opening : nurseryWeekPublished(progress, week) ? say.first(week - 1) : say.soon}
                colour={weekColors[week].accent}
                ground="#FFFFFFB0"
              />
            </View>
          )}
          <View aria-hidden style={[styles.scene, flat && styles.flatScene]}>
            <WeekScene week={week} />
          </View>
        </View>
      ) : (
        <AppText translate={false} style={s.small}>
          {say.none}
        </AppText>
      )}
      {error ? (
        <>
          <AppText style={s.body}>{error}</AppText>
          <Button title={say.again} icon="refresh" onPress={() => void refresh()} />
        </>
      ) : (
        <KidsArtGrid choices={choices} columns={flat ? 4 : 3} />
      )}
      <KidsHelp visible={helping} onClose={() => setHelping(false)}>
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

function Mark({ icon, text, colour, ground }: { icon: IconName; text: string; colour: string; ground: string }) {
  return (
    <View style={[styles.mark, { backgroundColor: ground }]}>
      <Icon name={icon} size={16} color={colour} />
      <AppText translate={false} style={[styles.markText, { color: colour }]}>
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { maxWidth: 760, gap: 14, paddingTop: 6 },
  flatPage: { gap: 8 },
  theme: { gap: 8, borderRadius: 22, paddingVertical: 12, paddingHorizontal: 14 },
  flatTheme: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 6 },
  themeName: { marginRight: 84, fontFamily: F.display, fontSize: 24, lineHeight: 32, letterSpacing: -0.5, color: C.ink },
  flatName: { marginRight: 0 },
  counts: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 5, borderRadius: 14, paddingVertical: 4, paddingLeft: 8, paddingRight: 12 },
  markText: { fontFamily: F.strong, fontSize: 13, lineHeight: 20 },
  scene: { position: 'absolute', right: 10, top: 5, width: 88, height: 48 },
  flatScene: { top: 2, width: 76, height: 41 },
});
