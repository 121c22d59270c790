/*
 * Lays out a quiet page around the companion, with a title below it and whatever the caller passes
 * as children at the end.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { CompanionStage } from '../../companion/CompanionStage';
import type { NurseryCompanion } from '../../content/nursery/activity';
import { AppText } from '../../ui/AppText';
import { Screen } from '../../ui/Screen';
import { C, F } from '../../ui/theme';
import { activityPaper } from './NurseryActivityWebView';

interface CompanionMomentProps {
  companion: NurseryCompanion;
  state: 'inviting' | 'celebrating';
  title: string;
  children?: ReactNode;
}

/** Between the child's turns: the companion, one sentence and what to press next. */
export function CompanionMoment({ companion, state, title, children }: CompanionMomentProps) {
  // The companion takes 42 % of the window's height but never more than 320: a window 600 high
  // gives it 252, and from about 762 on it stops growing. The hook renders again when the window
  // changes, so turning the device fits it anew.
  const { height } = useWindowDimensions();
  return (
    <Screen surface={activityPaper} showOrientationHint={false} style={styles.page}>
      <CompanionStage buddyId={companion} state={state} style={{ height: Math.min(320, height * 0.42) }} />
      <AppText translate={false} accessibilityRole="header" style={styles.title}>
        {title}
      </AppText>
      {children}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', maxWidth: 480, gap: 16 },
  title: { fontFamily: F.display, fontSize: 30, lineHeight: 38, letterSpacing: -0.8, textAlign: 'center', color: C.ink },
});
