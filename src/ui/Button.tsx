/*
 * Draws the app's labelled button in one of four looks, with an optional icon before the title.
 * The variant picks both the box from `looks` and the one colour that title, glyph and spinner
 * share. Presses and touches go straight to the shared Pressable; the button keeps no state of its
 * own.
 */
import type { ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { AppText } from './AppText';
import { Icon, type IconName } from './Icon';
import { Pressable, type PressableProps } from './Pressable';
import { C, s } from './theme';

interface ButtonProps extends Pick<PressableProps, 'onTouch' | 'everyTap' | 'aria-selected'> {
  title: string;
  accessibilityLabel?: string;
  onPress?: () => void;
  variant?: 'primary' | 'secondary' | 'ghost' | 'danger';
  disabled?: boolean;
  loading?: boolean;
  /** A glyph, or a small picture of one's own. */
  icon?: IconName | ReactElement;
  /** Shares a row of a small phone with other buttons. */
  narrow?: boolean;
  /** How it stands among its neighbours. */
  style?: StyleProp<ViewStyle>;
}

/**
 * The styles run from general to particular: theme, variant, narrow, opacity, then the caller's
 * style, which therefore wins, even over the opacity.
 */
export function Button({
  title,
  accessibilityLabel = title,
  onPress,
  onTouch,
  everyTap,
  variant = 'primary',
  disabled = false,
  loading = false,
  icon,
  narrow = false,
  style,
  'aria-selected': selected,
}: ButtonProps) {
  // A loading button rests like a disabled one, so a second press can't start the work again.
  // Resting beats pressed: opacity is 0.5 then, 0.75 only under a press, otherwise 1.
  const resting = disabled || loading;
  // Spinner and glyph take this colour, but an icon passed as an element keeps its own. While
  // loading, the spinner stands in the icon's place and the title stays.
  const color = { primary: C.paper, secondary: C.ink, ghost: C.ink, danger: C.danger }[variant];
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-busy={loading}
      aria-disabled={resting}
      aria-selected={selected}
      disabled={resting}
      onPress={onPress}
      onTouch={onTouch}
      everyTap={everyTap}
      style={({ pressed }) => [s.button, looks[variant], narrow && looks.narrow, { opacity: resting ? 0.5 : pressed ? 0.75 : 1 }, style]}
    >
      {loading ? <ActivityIndicator color={color} /> : typeof icon === 'string' ? <Icon name={icon} size={21} color={color} /> : icon}
      <AppText style={[s.buttonText, narrow && looks.narrowText, { color }]}>{title}</AppText>
    </Pressable>
  );
}

const looks = StyleSheet.create({
  primary: { backgroundColor: C.accent, borderWidth: 1, borderColor: C.accent },
  secondary: { backgroundColor: C.paper, borderWidth: 1, borderColor: C.line },
  ghost: { backgroundColor: 'transparent' },
  danger: { backgroundColor: C.paper, borderWidth: 1, borderColor: '#EBC7CE' },
  narrow: { paddingHorizontal: 8, paddingVertical: 4, gap: 8 },
  narrowText: { fontSize: 15, lineHeight: 18 },
});
