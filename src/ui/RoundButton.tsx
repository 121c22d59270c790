import { StyleSheet } from 'react-native';
import { useAppLanguage } from './AppLanguage';
import { Icon, type IconName } from './Icon';
import { Pressable } from './Pressable';
import { C, s } from './theme';

interface RoundButtonProps {
  name: IconName;
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

/** A picture button for fingers that still miss smaller ones, also while a hand rests on the paper beside it. */
export function RoundButton({ name, label, disabled = false, onPress }: RoundButtonProps) {
  const { t } = useAppLanguage();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t(label)}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [s.iconButton, styles.round, pressed && styles.pressed]}
    >
      {/* Only the sign fades: what grows behind the button would shine through. */}
      <Icon name={name} size={26} color={disabled ? C.line : C.ink} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  round: { width: 56, height: 56, borderRadius: 28 },
  pressed: { transform: [{ scale: 0.92 }] },
});
