/*
 * Closes a lesson with something to do away from the screen and, on request, a count of how the
 * tries went. The words and the things can be drawn apart, so the text may stand in one place and
 * the buttons in another. The counts come from the run on each render and are not stored here.
 */
import { useRouter, type Href } from 'expo-router';
import { useState } from 'react';
import { View } from 'react-native';
import { SpokenText } from '../companion/SpokenText';
import { useAppLanguage } from '../ui/AppLanguage';
import { AppText } from '../ui/AppText';
import { Button } from '../ui/Button';
import { Card } from '../ui/Card';
import { s } from '../ui/theme';
import { countTries } from './run';
import type { Parts } from './StepCard';
import type { LessonRun } from './useLessonRun';

interface DoneCardProps extends Parts {
  away: string;
  at: LessonRun;
}

/** What to do away from the screen, and for grown-ups how the lesson went. */
export function DoneCard({ away, at, words, things }: DoneCardProps) {
  const router = useRouter();
  const { t } = useAppLanguage();
  const [open, setOpen] = useState(false);
  // Both counts are put after a label that is already translated, which is why those lines switch
  // translation off.
  const { alone, supported } = countTries(at.run);
  // Going to Explore replaces the lesson, so the back gesture does not lead into the finished one.
  return (
    <Card>
      {words && <SpokenText size={19} strong>{away}</SpokenText>}
      {things && (
        <>
          <Button variant="secondary" icon="stats-chart-outline" title="Learning details" aria-selected={open} onPress={() => setOpen(!open)} />
          {open && (
            <View>
              <AppText translate={false} style={s.body}>{`${t('First tries without help')} · ${alone}`}</AppText>
              <AppText translate={false} style={s.body}>{`${t('Tried with support')} · ${supported}`}</AppText>
            </View>
          )}
          <Button icon="arrow-back" title="Back to Explore" onPress={() => router.replace('/(tabs)/explore' as Href)} />
        </>
      )}
    </Card>
  );
}
