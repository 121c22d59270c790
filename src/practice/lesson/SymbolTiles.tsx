import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { AppText } from '../../ui/AppText';
import { C, F } from '../../ui/theme';

const inks = [C.accent, C.coral, '#2F7D5B', '#B3710F'];

/** Letters as large, slightly tumbled tiles. */
export function SymbolTiles({ symbols }: { symbols: readonly string[] }) {
  const { fontScale } = useWindowDimensions();
  const oneRow = symbols.length <= 4 && fontScale <= 1.3;
  const fontSize = symbols.length > 3 ? 47 : 61;
  return (
    <View style={[styles.tiles, !oneRow && styles.wrapped]}>
      {symbols.map((symbol, index) => (
        <View key={symbol} style={[styles.tile, oneRow && styles.share, { transform: [{ rotate: index % 2 ? '4deg' : '-4deg' }] }]}>
          <AppText translate={false} style={[styles.symbol, { fontSize, lineHeight: fontSize * 1.3, color: inks[index % inks.length] }]}>
            {symbol}
          </AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', justifyContent: 'center', gap: 10, paddingVertical: 4 },
  wrapped: { flexWrap: 'wrap' },
  tile: { minWidth: 72, minHeight: 116, alignItems: 'center', justifyContent: 'center', borderRadius: 22, paddingVertical: 12, paddingHorizontal: 4, backgroundColor: C.paper },
  share: { flex: 1, minWidth: 0, maxWidth: 150 },
  symbol: { fontFamily: F.display, textAlign: 'center' },
});
