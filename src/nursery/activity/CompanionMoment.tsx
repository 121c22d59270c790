import type { ReactNode } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { CompanionStage } from '../../companion/CompanionStage';
import type { NurseryCompanion } from '../../content/nursery/activity';
import { AppText } from '../../ui/AppText';
import { Screen } from '../../ui/Screen';
import { C, F } from '../../ui/theme';
import { useFlatWindow } from '../../ui/useFlatWindow';
import { activityPaper } from './NurseryActivityWebView';

interface CompanionMomentProps {
  companion: NurseryCompanion;
  state: 'inviting' | 'celebrating';
  title: string;
  children?: ReactNode;
}

/** Between the child's turns: the companion, one sentence and what to press next. */
export function CompanionMoment({ companion, state, title, children }: CompanionMomentProps) {
  const { height } = useWindowDimensions();
  const flat = useFlatWindow();
  return (
    <Screen surface={activityPaper} showOrientationHint={false} style={[styles.page, flat && styles.flat]}>
      <CompanionStage buddyId={companion} state={state} style={flat ? styles.side : { height: Math.min(320, height * 0.42) }} />
      <View style={[styles.words, flat && styles.fill]}>
        <AppText translate={false} accessibilityRole="header" style={styles.title}>
          {title}
        </AppText>
        {children}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', maxWidth: 480, gap: 18 },
  flat: { flexDirection: 'row', alignItems: 'center', maxWidth: 760, gap: 28 },
  side: { width: 260, height: 260 },
  words: { gap: 14 },
  fill: { flex: 1 },
  title: { fontFamily: F.display, fontSize: 30, lineHeight: 38, letterSpacing: -0.8, textAlign: 'center', color: C.ink },
});
