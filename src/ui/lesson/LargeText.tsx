import type { ComponentProps } from 'react';
import { AppText } from '../AppText';
import { F } from '../theme';
import { useLessonRoom } from './useLessonRoom';

interface LargeTextProps extends ComponentProps<typeof AppText> {
  /** Its size on a phone. */
  size: number;
  font?: keyof typeof F;
}

/** What a child reads or is read to: clear, in the middle, and larger where there is room. */
export function LargeText({ size, font = 'display', style, ...props }: LargeTextProps) {
  const fontSize = size * useLessonRoom().grow;
  return <AppText {...props} style={[{ fontFamily: F[font], fontSize, lineHeight: fontSize * (size > 30 ? 1.25 : 1.45), textAlign: 'center' }, style]} />;
}
