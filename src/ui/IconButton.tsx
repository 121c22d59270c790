/*
 * A button that shows only a glyph. Since the glyph is hidden from screen readers, `label` is the
 * one name they get, and `hitSlop` lets touches slightly outside the button count as well.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Icon, type IconName } from './Icon';
import { Pressable } from './Pressable';
import { s } from './theme';

interface IconButtonProps {
  name: IconName;
  label: string;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function IconButton({ name, label, onPress, disabled = false, style }: IconButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={5}
      onPress={onPress}
      style={[s.iconButton, disabled && { opacity: 0.35 }, style]}
    >
      <Icon name={name} />
    </Pressable>
  );
}
