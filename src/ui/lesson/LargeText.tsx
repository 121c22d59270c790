import type { ComponentProps } from 'react';
import { AppText } from '../AppText';
import { F } from '../theme';

interface LargeTextProps extends ComponentProps<typeof AppText> {
  size: number;
  font?: keyof typeof F;
}

/** What a child reads or is read to: clear, and in the middle. */
export const LargeText = ({ size, font = 'display', style, ...props }: LargeTextProps) => (
  <AppText {...props} style={[{ fontFamily: F[font], fontSize: size, lineHeight: size * (size > 30 ? 1.25 : 1.45), textAlign: 'center' }, style]} />
);
