import { StyleSheet, View } from 'react-native';
import { Button } from '../../ui/Button';
import { Icon, type IconName } from '../../ui/Icon';
import { Pressable } from '../../ui/Pressable';
import { s } from '../../ui/theme';

interface PadButtonsProps {
  /** Beside the paper instead of below it. */
  narrow: boolean;
  framed: boolean;
  hasInk: boolean;
  onUndo: () => void;
  onFly: () => void;
  onClear: () => void;
}

/** Take a line back, let the bee fly, begin again. */
export function PadButtons({ narrow, framed, hasInk, onUndo, onFly, onClear }: PadButtonsProps) {
  const round = (name: IconName, label: string, onPress: () => void) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-disabled={!hasInk}
      disabled={!hasInk}
      hitSlop={5}
      onPress={onPress}
      style={({ pressed }) => [s.iconButton, styles.round, !hasInk && styles.resting, pressed && styles.pressed]}
    >
      <Icon name={name} size={26} />
    </Pressable>
  );
  return (
    <View style={narrow ? styles.column : styles.row}>
      {!framed && round('arrow-undo-outline', 'Undo last stroke', onUndo)}
      {narrow ? (
        round('play', 'Fly my bee', onFly)
      ) : (
        <View style={styles.fly}>
          <Button variant="secondary" icon="play" title="Fly my bee" disabled={!hasInk} onPress={onFly} />
        </View>
      )}
      {!framed && round('trash-outline', 'Clear drawing', onClear)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  column: { gap: 10 },
  round: { width: 56, height: 56, borderRadius: 28 },
  resting: { opacity: 0.35 },
  pressed: { transform: [{ scale: 0.92 }] },
  fly: { flexShrink: 1, minWidth: 170 },
});
