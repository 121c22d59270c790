/*
 * Lays a row of round buttons along the lower edge of its parent. It keeps no state of its own: a
 * tap only reports an index through `onTap`, and a button looks chosen once the parent passes that
 * index back in `selected`.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../ui/AppText';
import { Pressable } from '../../ui/Pressable';
import { C } from '../../ui/theme';
import { ObjectArtwork } from '../artwork/ActivityObjectArtwork';

interface ShellButtonsProps {
  count: number;
  /**
   * Indices from 0, though the child sees and hears numbers from 1: index 2 is the shell marked 3.
   */
  selected: readonly number[];
  /**
   * Changes only the spoken label; the digits stay the same.
   */
  language: 'en' | 'hi';
  disabled: boolean;
  onTap: (index: number) => void;
}

/** One button for each shell of the film, to touch while counting. */
export const ShellButtons = ({ count, selected, language, disabled, onTap }: ShellButtonsProps) => (
  <View style={styles.row}>
    {Array.from({ length: count }, (_, index) => {
      const isSelected = selected.includes(index);
      return (
        <Pressable
          key={index}
          accessibilityRole="button"
          accessibilityLabel={`${language === 'hi' ? 'सीपी' : 'Shell'} ${index + 1}`}
          aria-selected={isSelected}
          disabled={disabled}
          onPress={() => onTap(index)}
          style={({ pressed }) => [styles.button, isSelected && styles.selected, pressed && styles.pressed]}
        >
          <ObjectArtwork kind="shell" size={26} />
          <AppText translate={false} style={[styles.number, isSelected && styles.selectedNumber]}>{index + 1}</AppText>
        </Pressable>
      );
    })}
  </View>
);

/**
 * The row is lifted out of the layout, so the parent must leave room for it: 8 from the edge plus
 * a button of at least 48 makes 56.
 */
const styles = StyleSheet.create({
  row: { position: 'absolute', left: 0, right: 0, bottom: 8, flexDirection: 'row', justifyContent: 'center', gap: 8 },
  button: { minWidth: 48, minHeight: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center', backgroundColor: C.paper, borderWidth: 2, borderColor: C.line },
  selected: { backgroundColor: C.accent, borderColor: C.accent },
  pressed: { transform: [{ scale: 0.92 }] },
  number: { fontSize: 13, lineHeight: 15, fontWeight: '800' },
  selectedNumber: { color: C.paper },
});
