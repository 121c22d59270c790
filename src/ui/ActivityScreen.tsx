import { useEffect, useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, useWindowDimensions } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { markStartupStage } from '../lib/startupStages';
import { ActivityFooter } from './ActivityFooter';
import { OrientationHint } from './OrientationHint';
import { sidePadding } from './screenPadding';
import { s } from './theme';

interface ActivityScreenProps {
  /** What stays in place above the activity. */
  top: ReactNode;
  /** The buttons below it. */
  footer: ReactNode;
  /** A new key opens the activity at its top. */
  contentKey: string | number;
  children?: ReactNode;
}

/** An activity that scrolls between its top bar and its buttons. */
export function ActivityScreen({ top, footer, contentKey, children }: ActivityScreenProps) {
  const paddingHorizontal = sidePadding(useWindowDimensions().width);
  const scroller = useRef<ScrollView>(null);
  useEffect(() => scroller.current?.scrollTo({ y: 0, animated: false }), [contentKey]);
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={s.safe} onLayout={() => markStartupStage('first_screen_layout')}>
      <View style={[styles.column, styles.top, { paddingHorizontal }]}>{top}</View>
      <ScrollView ref={scroller} contentContainerStyle={[styles.column, styles.content, { paddingHorizontal }]}>
        <OrientationHint />
        {children}
      </ScrollView>
      <ActivityFooter>{footer}</ActivityFooter>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 700, alignSelf: 'center' },
  top: { paddingVertical: 8 },
  content: { flexGrow: 1, gap: 16, paddingTop: 6, paddingBottom: 20 },
});
