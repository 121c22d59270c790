/*
 * Lays one shelf row: the books it is given come first, then a picture for each place up to the
 * number of columns, then the ledge below them. The caller decides how many books go in, and the
 * row only counts them. StoriesScreen uses it for real books and WaitingBooks for blank ones, so
 * both keep the same spacing.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScenePicture } from '../../ui/ScenePicture';
import { ornaments } from './shelfPictures';

interface BookRowProps {
  /** Which thing stands in the first empty place. */
  ornament: number;
  columns: number;
  /** The books. */
  children: ReactNode;
}

/** Books on a ledge of their own. Where one is missing, something else stands. */
export function BookRow({ ornament, columns, children }: BookRowProps) {
  // With 3 columns and 1 book, two gaps follow, showing the pictures at ornament and ornament + 1,
  // wrapped round the list's length. A full row gives length 0 and no gaps.
  const books = Children.count(children);
  return (
    <View style={styles.row}>
      <View style={styles.books}>
        {children}
        {Array.from({ length: columns - books }, (_, place) => (
          <View key={place} style={styles.gap}>
            <ScenePicture source={ornaments[(ornament + place) % ornaments.length]!} style={styles.ornament} />
          </View>
        ))}
      </View>
      <View style={styles.ledge}>
        <View style={styles.edge} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 4, paddingBottom: 18 },
  books: { flexDirection: 'row', alignItems: 'stretch', gap: 16, paddingLeft: 9, paddingRight: 12, zIndex: 1 },
  gap: { flex: 1, justifyContent: 'flex-end', alignItems: 'center' },
  ornament: { width: '88%', maxWidth: 170, aspectRatio: 10 / 7, marginBottom: -4 },
  ledge: { height: 15, marginTop: -3, borderRadius: 6, backgroundColor: '#E2B583', overflow: 'hidden', boxShadow: '0 5px 6px rgba(94, 63, 32, 0.1)' },
  edge: { height: 6, backgroundColor: '#F3D2A8' },
});
