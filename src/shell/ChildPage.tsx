import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { C } from '../ui/theme';
import { ChildDestinationBar, type ChildDestination } from './ChildDestinationBar';

/** A child's page with the way to the other places below it. */
export function ChildPage({ current, children }: { current: ChildDestination; children?: ReactNode }) {
  return (
    <View style={styles.page}>
      <View style={styles.content}>{children}</View>
      <ChildDestinationBar current={current} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: C.cream }, content: { flex: 1, minHeight: 0 } });
