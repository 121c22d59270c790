/*
 * Lays out a practice in three layers from top to bottom: header, content over the meadow, and a
 * footer if there is one. The content takes all the height that the others leave, and nothing here
 * scrolls, so children have to fit that space.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { FingerGround } from '../platform/fingerGround';
import { ActivityFooter } from '../ui/ActivityFooter';
import { Meadow, skyColor } from '../ui/lesson/Meadow';
import { bottomPadding, sidePadding } from '../ui/screenPadding';
import { s } from '../ui/theme';

interface PracticeGroundProps {
  header: ReactNode;
  /** Buttons in a bar of their own. */
  footer?: ReactNode;
  /**
   * One limit for header, content and footer, which keeps them in line on a wide window.
   */
  maxWidth: number;
  children: ReactNode;
}

/** The lessons' meadow for a practice that fits its window: nothing scrolls away under a drawing hand. */
export function PracticeGround({ header, footer, maxWidth, children }: PracticeGroundProps) {
  const { width } = useWindowDimensions();
  // The safe area leaves out the bottom edge, so without a footer the content's own padding has to
  // take in this inset.
  const { bottom } = useSafeAreaInsets();
  const column = [styles.column, { maxWidth, paddingHorizontal: sidePadding(width) }];
  return (
    <FingerGround style={styles.fill}>
      <SafeAreaView edges={['top', 'left', 'right']} style={[s.safe, styles.sky]}>
        <View style={[column, styles.header]}>{header}</View>
        <View style={styles.fill}>
          <Meadow />
          <View style={[column, styles.fill, { paddingBottom: footer ? 12 : bottomPadding(12, bottom) }]}>{children}</View>
        </View>
        {footer && (
          <ActivityFooter>
            <View style={[styles.column, { maxWidth }]}>{footer}</View>
          </ActivityFooter>
        )}
      </SafeAreaView>
    </FingerGround>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  sky: { backgroundColor: skyColor },
  column: { width: '100%', alignSelf: 'center' },
  header: { paddingVertical: 6 },
});
