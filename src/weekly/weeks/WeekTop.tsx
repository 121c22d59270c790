import { Image, StyleSheet, View } from 'react-native';
import { useLearningGuide } from '../../companion/LearningGuide';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { F, s } from '../../ui/theme';
import type { JourneyWeek, WeeklyJourneyState } from '../journeyState';
import { weekReleaseLabel } from '../weekRules';
import { Garland } from './Garland';
import { Moons } from './Moons';
import { nightsUntil } from './nights';

const sleeps = {
  en: (nights: number) => (nights === 1 ? 'One more sleep!' : `${nights} more sleeps!`),
  hi: (nights: number) => (nights === 1 ? 'Bas ek raat aur!' : `Bas ${nights} raatein aur!`),
};

interface WeekTopProps {
  state: WeeklyJourneyState;
  week: JourneyWeek;
  complete: boolean;
}

/** The companion stands on the card below, beside how far the child has come or how long to wait. */
export function WeekTop({ state, week, complete }: WeekTopProps) {
  const { language } = useAppLanguage();
  const { buddy } = useLearningGuide();
  const nights = nightsUntil(state.today, week.unlock_on);
  return (
    <View style={styles.top}>
      <Image aria-hidden source={buddy.image} resizeMode="contain" fadeDuration={0} style={styles.companion} />
      <View style={styles.news}>
        {week.locked ? (
          <>
            {nights > 0 && (
              <AppText translate={false} style={styles.line}>
                {sleeps[language](nights)}
              </AppText>
            )}
            <Moons nights={nights} size={18} />
            <AppText style={styles.release}>{weekReleaseLabel(week)}</AppText>
          </>
        ) : (
          <Garland state={state} week={week} />
        )}
        {complete && (
          <AppText accessibilityRole="header" style={styles.line}>
            Week complete!
          </AppText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The feet touch the card.
  top: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: -18 },
  companion: { width: 96, height: 116 },
  news: { flex: 1, gap: 8, paddingBottom: 18 },
  line: { fontFamily: F.display, fontSize: 21, lineHeight: 28, letterSpacing: -0.4, textAlign: 'center' },
  release: { ...s.body, textAlign: 'center' },
});
