import { ScrollView, StyleSheet } from 'react-native';
import type { KidsChoice } from './KidsArtCard';
import { KidsArtGrid } from './KidsArtGrid';

interface KidsChoiceGridProps {
  choices: readonly KidsChoice[];
  columns?: number;
}

/** The grid in a scrolling area of its own, for a screen whose header stays in place. */
export function KidsChoiceGrid({ choices, columns = 2 }: KidsChoiceGridProps) {
  return (
    <ScrollView nestedScrollEnabled style={styles.area} contentContainerStyle={styles.content}>
      <KidsArtGrid choices={choices} columns={columns} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, minHeight: 60 },
  content: { flexGrow: 1, justifyContent: 'center', paddingVertical: 2 },
});
