/*
 * Lays out the symbols of a step as blocks, in one row where they fit and wrapped where they do
 * not. Size, slant and colour are worked out from the number of symbols and their order.
 */
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { AppText } from '../../ui/AppText';
import { Toy } from '../../ui/lesson/Toy';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { C, F } from '../../ui/theme';
import { letterPaint } from '../letterPaints';

/** Letters as large, slightly tumbled blocks that hop when they are touched. */
export function SymbolTiles({ symbols }: { symbols: readonly string[] }) {
  const { fontScale } = useWindowDimensions();
  const { low } = useLessonRoom();
  // Five symbols, or text enlarged beyond 1.3, would be squeezed in a single row and so may wrap.
  const oneRow = symbols.length <= 4 && fontScale <= 1.3;
  const fontSize = symbols.length > 3 ? 47 : 61;
  // A capital and its small letter are one letter.
  const letters = [...new Set(symbols.map((symbol) => symbol.toLowerCase()))];
  return (
    <View style={[styles.tiles, !oneRow && styles.wrapped]}>
      {symbols.map((symbol, index) => {
        // Colours follow the letter and not the block: A, a, B gives the letters a and b, hence
        // the places 0, 0 and 1, and both forms of A share one paint.
        const { ink, edge } = letterPaint(letters.indexOf(symbol.toLowerCase()));
        // Blocks lean left and right by turns. The symbol is the key, so it may appear only once;
        // a capital and its small letter count as two.
        return (
          <View key={symbol} style={[{ transform: [{ rotate: index % 2 ? '4deg' : '-4deg' }] }, oneRow && { ...styles.share, maxWidth: 130 }]}>
            <Toy style={[styles.tile, { paddingVertical: low ? 8 : 16, minWidth: oneRow ? 0 : 72, borderBottomColor: edge }]}>
              <AppText translate={false} style={[styles.symbol, { fontSize, lineHeight: fontSize * 1.3, color: ink }]}>
                {symbol}
              </AppText>
            </Toy>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', justifyContent: 'center', gap: 10, paddingVertical: 6 },
  wrapped: { flexWrap: 'wrap' },
  share: { flex: 1 },
  tile: { alignItems: 'center', justifyContent: 'center', borderRadius: 22, borderBottomWidth: 7, paddingHorizontal: 4, backgroundColor: C.paper },
  symbol: { fontFamily: F.display, textAlign: 'center' },
});
