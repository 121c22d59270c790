/*
 * Draws a bordered row of equal buttons and fills those that lie left of `coloured`. It keeps no
 * state: a press goes out through onPress with a zero-based index, and the new count has to come
 * back as a prop. The caller also supplies the spoken names, so it decides how pieces are numbered
 * across several wholes.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '../ui/AppText';
import { Pressable } from '../ui/Pressable';
import { C, F } from '../ui/theme';

interface FractionWholeProps {
  pieces: number;
  /** How many pieces from the left are coloured; may lie outside of this whole. */
  coloured: number;
  disabled: boolean;
  /**
   * Gets the index within this whole, which is one less than the number printed on the piece.
   */
  nameOf: (piece: number) => string;
  onPress: (piece: number) => void;
}

/** One whole, cut into equal pieces that can be touched. */
export const FractionWhole = ({ pieces, coloured, disabled, nameOf, onPress }: FractionWholeProps) => (
  <View style={styles.whole}>
    {Array.from({ length: pieces }, (_, piece) => {
      // A count outside of the row needs no clamping: with 4 pieces, 6 fills indexes 0 to 3 and -2
      // fills none.
      const full = piece < coloured;
      return (
        <Pressable
          key={piece}
          accessibilityRole="button"
          accessibilityLabel={nameOf(piece)}
          aria-pressed={full}
          disabled={disabled}
          onPress={() => onPress(piece)}
          style={[styles.piece, full && styles.full]}
        >
          <AppText translate={false} style={[styles.number, full && styles.fullNumber]}>{piece + 1}</AppText>
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  whole: { flexDirection: 'row', borderRadius: 12, borderWidth: 3, borderColor: '#315B55', overflow: 'hidden', backgroundColor: C.paper },
  piece: { flex: 1, minHeight: 60, alignItems: 'center', justifyContent: 'center', borderRightWidth: 1, borderLeftWidth: 1, borderColor: '#9FBDB5' },
  full: { backgroundColor: '#6FAE91' },
  number: { fontFamily: F.strong, fontSize: 17, color: C.muted },
  fullNumber: { color: '#12382C' },
});
