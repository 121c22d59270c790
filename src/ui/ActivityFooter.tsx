/*
 * Keeps an activity's buttons in a full-width bar that doesn't shrink when the content above it
 * needs room.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { C } from './theme';

/** The bar below an activity that holds its buttons. */
export function ActivityFooter({ children }: { children?: ReactNode }) {
  // The larger of 12 and the inset wins, not their sum: an inset of 34 pads by 34, one of 0 by 12.
  const { bottom } = useSafeAreaInsets();
  return (
    <View testID="activity-footer" style={[styles.bar, { paddingBottom: Math.max(12, bottom) }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    width: '100%',
    flexShrink: 0,
    gap: 8,
    paddingHorizontal: 16,
    paddingTop: 10,
    borderTopWidth: 1,
    borderTopColor: C.line,
    backgroundColor: C.cream,
  },
});
