/*
 * Draws a round icon button whose label is heard but not seen, translated into the app's language.
 */
import { StyleSheet } from 'react-native';
import { useAppLanguage } from '../ui/AppLanguage';
import { Icon, type IconName } from '../ui/Icon';
import { Pressable } from '../ui/Pressable';
import { s } from '../ui/theme';

interface RoundButtonProps {
  name: IconName;
  /**
   * The only words a screen reader gets for the button, as the icon shows none.
   */
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

/** A picture button for fingers that still miss smaller ones. */
export function RoundButton({ name, label, disabled = false, onPress }: RoundButtonProps) {
  const { t } = useAppLanguage();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t(label)}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={5}
      onPress={onPress}
      style={({ pressed }) => [s.iconButton, styles.round, disabled && styles.resting, pressed && styles.pressed]}
    >
      <Icon name={name} size={26} />
    </Pressable>
  );
}

/**
 * The radius is half of 56, which makes the circle; with 5 more on each side a touch counts across
 * 66.
 */
const styles = StyleSheet.create({
  round: { width: 56, height: 56, borderRadius: 28 },
  resting: { opacity: 0.35 },
  pressed: { transform: [{ scale: 0.92 }] },
});
