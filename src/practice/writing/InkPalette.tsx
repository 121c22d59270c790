/*
 * Shows a round pot for each entry of INKS and reports the colour of the one pressed. It keeps no
 * choice itself: the caller hands the current ink back in, and the pot that matches gets the tick.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../ui/AppText';
import { Pressable } from '../../ui/Pressable';
import { C } from '../../ui/theme';
import { INKS } from './drawing';

interface InkPaletteProps {
  /**
   * Compared as an exact string with the colours in INKS, so the same colour in lower case would
   * leave no pot ticked.
   */
  ink: string;
  /** Beside the paper instead of above it. */
  narrow: boolean;
  onChoose: (color: string) => void;
}

export const InkPalette = ({ ink, narrow, onChoose }: InkPaletteProps) => (
  <View role="toolbar" style={[styles.row, narrow && styles.narrow]}>
    {INKS.map(({ color, label }) => (
      <Pressable
        key={color}
        accessibilityRole="button"
        accessibilityLabel={label}
        aria-selected={color === ink}
        onPress={() => onChoose(color)}
        style={({ pressed }) => [styles.pot, { backgroundColor: color }, color === ink && styles.chosen, pressed && styles.pressed]}
      >
        {color === ink && <AppText style={styles.tick}>✓</AppText>}
      </Pressable>
    ))}
  </View>
);

/**
 * When narrow, 56 + 8 + 56 makes exactly 120, so the pots wrap two to a row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  narrow: { width: 120, flexWrap: 'wrap' },
  pot: { width: 56, height: 56, borderRadius: 28, borderWidth: 5, borderColor: C.paper, alignItems: 'center', justifyContent: 'center' },
  chosen: { transform: [{ translateY: -4 }], boxShadow: '0 6px 0 rgba(46, 42, 59, 0.12)' },
  pressed: { transform: [{ scale: 0.92 }] },
  tick: { fontSize: 22, lineHeight: 28, fontWeight: '800', color: C.paper },
});
