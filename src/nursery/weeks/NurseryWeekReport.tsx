/*
 * Shows how far a child has come through the nursery weeks, as a report for a parent or a card for
 * the child, chosen by one flag. The outer component settles the language and adds the counting
 * cards for a parent; the inner one waits for the progress, offers a retry on an error, and passes
 * down callbacks that do the navigating.
 */
import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import type { NurseryLanguage, NurseryWeek } from '../../content/nursery/activity';
import { nurseryLanguage } from '../../content/nursery/plan';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Notice } from '../../ui/Notice';
import { s } from '../../ui/theme';
import { showsCountingThree } from '../ages';
import { useShownNurseryProgress } from '../useNurseryProgress';
import { ChildWeekCard } from './ChildWeekCard';
import { CountingWeekCards } from './CountingWeekCards';
import { ParentWeekReport } from './ParentWeekReport';

const words = {
  en: { failed: 'Your saved progress could not be loaded.', again: 'Try again', opening: 'Opening…' },
  hinglish: { failed: 'Saved progress abhi nahi khul paayi.', again: 'Phir dekho', opening: 'Khul raha hai…' },
} as const;

/** The child's progress through the plan, told to the child or, with `parent`, to the parent. */
export function NurseryWeekReport({ parent = false }: { parent?: boolean }) {
  // The age decides only about the counting cards. They stand outside ShownWeeks, so a parent sees
  // them even while the progress is loading or has failed.
  const { profileLanguage, childAge } = useAccount();
  const language = nurseryLanguage(profileLanguage);
  return (
    <View style={styles.report}>
      {parent && showsCountingThree(childAge) && <CountingWeekCards />}
      <ShownWeeks parent={parent} language={language} />
    </View>
  );
}

function ShownWeeks({ parent, language }: { parent: boolean; language: NurseryLanguage }) {
  const router = useRouter();
  const { progress, error, refresh } = useShownNurseryProgress();
  const say = words[language];
  // Tested before the progress, so an error shows the retry even if some progress is also at hand.
  if (error) {
    return (
      <>
        <Notice tone="error">{say.failed}</Notice>
        <Button title={say.again} icon="refresh" onPress={() => void refresh()} />
      </>
    );
  }
  // Past this return the progress is known to exist, which ParentWeekReport requires.
  if (!progress) {
    return (
      <AppText translate={false} style={s.body}>
        {say.opening}
      </AppText>
    );
  }
  // Route parameters are text, so week 3 travels as '3'.
  const onOpen = (week: NurseryWeek) => router.push({ pathname: '/week/[number]', params: { number: String(week) } });
  if (parent) return <ParentWeekReport progress={progress} language={language} onOpen={onOpen} />;
  return (
    <ChildWeekCard
      progress={progress}
      language={language}
      onOpen={onOpen}
      onPlay={(id) => router.push({ pathname: '/nursery/[id]', params: { id } })}
    />
  );
}

const styles = StyleSheet.create({ report: { gap: 12 } });
