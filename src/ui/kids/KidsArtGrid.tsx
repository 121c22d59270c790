/*
 * Arranges choices in rows of equally wide cards. The number of choices, the window size and the
 * caller's wishes go into kidsGrid, and the columns and art height that come back shape each row.
 */
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { gridGap, kidsGrid } from './gridRule';
import { KidsArtCard, type KidsChoice } from './KidsArtCard';

interface KidsArtGridProps {
  choices: readonly KidsChoice[];
  /**
   * Only a wish: the rows are cut by the number that kidsGrid returns.
   */
  columns?: number;
  maxArtHeight?: number;
}

export function KidsArtGrid({ choices, columns: wantedColumns = 2, maxArtHeight = 140 }: KidsArtGridProps) {
  const { columns, artHeight } = kidsGrid(choices.length, useWindowDimensions(), wantedColumns, maxArtHeight);
  // Seven choices in 3 columns make three rows, with indexes 0 to 2, 3 to 5 and 6 alone. The last
  // row then gets 3 - 1 = 2 empty cells, without which its card would stretch across the whole
  // width.
  const rows = Array.from({ length: Math.ceil(choices.length / columns) }, (_, row) => choices.slice(row * columns, (row + 1) * columns));
  return (
    <View style={styles.grid}>
      {rows.map((row) => (
        <View key={row[0]?.id} style={styles.row}>
          {row.map((choice) => (
            <KidsArtCard key={choice.id} choice={choice} artHeight={artHeight} />
          ))}
          {Array.from({ length: columns - row.length }, (_, gap) => (
            <View key={gap} style={styles.emptyCell} />
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * An empty cell has the flex and border width of a plain card, so it takes up the same share of
 * the row.
 */
const styles = StyleSheet.create({
  grid: { gap: gridGap },
  row: { flexDirection: 'row', alignItems: 'stretch', gap: gridGap },
  emptyCell: { flex: 1, borderWidth: 1, borderColor: 'transparent' },
});
