/*
 * A pressable label with an optional picture before it, whose look and spoken state both follow
 * `selected`.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AppText } from './AppText';
import { Pressable } from './Pressable';
import { C, s } from './theme';

interface ChipProps {
  label: string;
  accessibilityLabel?: string;
  selected?: boolean;
  /** Stands before the label. */
  picture?: ReactNode;
  onPress?: () => void;
}

/**
 * It holds no state: a press only calls `onPress`, and the chip changes once the parent passes
 * another `selected`.
 */
export function Chip({ label, accessibilityLabel = label, selected = false, picture, onPress }: ChipProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-selected={selected}
      onPress={onPress}
      style={[s.chip, styles.chip, selected && styles.selected]}
    >
      {picture}
      <AppText style={[styles.label, selected && styles.selectedLabel]}>{label}</AppText>
    </Pressable>
  );
}

/**
 * `selected` is applied after `chip`, so its accent background replaces the paper one, and the
 * label turns paper-coloured to stay readable.
 */
const styles = StyleSheet.create({
  chip: { flexDirection: 'row', gap: 7, backgroundColor: C.paper },
  selected: { backgroundColor: C.accent },
  label: { flexShrink: 1, fontSize: 13, fontWeight: '700' },
  selectedLabel: { color: C.paper },
});
