/*
 * Lays numbers out from left to right as equal tiles. Each number is its tile's key, so a row must
 * not hold the same number twice.
 */
import { StyleSheet, View } from 'react-native';
import { C } from '../../ui/theme';
import { ModelText } from './ModelCard';

export const NumberTiles = ({ numbers }: { numbers: readonly number[] }) => (
  <View style={styles.row}>
    {numbers.map((number) => (
      <View key={number} style={styles.tile}>
        <ModelText style={styles.number}>{number}</ModelText>
      </View>
    ))}
  </View>
);

/**
 * Tiles share the width up to 66 each; four of them with their gaps fill at most 282.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  tile: { flex: 1, maxWidth: 66, minHeight: 54, alignItems: 'center', justifyContent: 'center', borderRadius: 13, borderWidth: 1, borderColor: C.line, backgroundColor: C.paper },
  number: { fontSize: 19, fontWeight: '700' },
});
