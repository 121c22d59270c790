import { ScrollView, StyleSheet } from 'react-native';
import type { KidsChoice } from './KidsArtCard';
import { KidsArtGrid } from './KidsArtGrid';

/** The grid in a scrolling area of its own, for a screen whose header stays in place. */
export function KidsChoiceGrid({ choices, columns = 2 }: { choices: readonly KidsChoice[]; columns?: number }) {
  return (
    <ScrollView nestedScrollEnabled style={styles.area} contentContainerStyle={styles.content}>
      <KidsArtGrid choices={choices} columns={columns} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, minHeight: 60 }, content: { paddingVertical: 2 } });
