/*
 * Lays out a page as a column: the content takes the height that is left, and the destination bar
 * stands below it with the current place marked.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FingerGround, FingerWindow } from '../platform/fingerGround';
import { C } from '../ui/theme';
import { ChildDestinationBar, type ChildDestination } from './ChildDestinationBar';

/** A child's page with the way to the other places below it. */
export function ChildPage({ current, children }: { current: ChildDestination; children?: ReactNode }) {
  return (
    <FingerGround style={styles.page}>
      <FingerWindow style={styles.content}>{children}</FingerWindow>
      <ChildDestinationBar current={current} />
    </FingerGround>
  );
}

/**
 * `minHeight: 0` lets the content shrink below its natural height in a browser, so a tall page
 * doesn't push the bar out.
 */
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: C.cream }, content: { flex: 1, minHeight: 0 } });
