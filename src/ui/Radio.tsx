import type { PressableProps } from 'react-native';
import { Pressable } from './Pressable';

interface RadioProps extends PressableProps {
  label: string;
  checked: boolean;
  disabled?: boolean;
}

/** One of several choices that exclude each other. It looks as its place wants it to. */
export const Radio = ({ label, checked, disabled = false, ...props }: RadioProps) => (
  <Pressable accessibilityRole="radio" accessibilityLabel={label} aria-checked={checked} aria-disabled={disabled} disabled={disabled} {...props} />
);
