import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface BookRowProps {
  /** The books; empty places are left for those that are missing. */
  children: ReactNode[];
  columns: number;
}

/** Books on a ledge of their own. */
export function BookRow({ children, columns }: BookRowProps) {
  return (
    <View style={styles.row}>
      <View style={styles.books}>
        {children}
        {Array.from({ length: columns - children.length }, (_, place) => (
          <View key={place} style={styles.gap} />
        ))}
      </View>
      <View style={styles.ledge}>
        <View style={styles.edge} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingBottom: 20 },
  books: { flexDirection: 'row', alignItems: 'stretch', gap: 16, paddingHorizontal: 12 },
  gap: { flex: 1 },
  ledge: {
    height: 13,
    borderRadius: 5,
    backgroundColor: '#E2B583',
    overflow: 'hidden',
  },
  edge: { height: 5, backgroundColor: '#F3D2A8' },
});
