/*
 * Draws a fraction as a filled track and tells screen readers the same share as a whole
 * percentage.
 */
import { View } from 'react-native';
import { s } from './theme';

export function Progress({ value }: { value: number }) {
  // Clamped before scaling, so 1.3 fills 100% and -0.2 fills nothing.
  const percent = 100 * Math.min(1, Math.max(0, value));
  return (
    <View accessibilityRole="progressbar" aria-valuemin={0} aria-valuemax={100} aria-valuenow={Math.round(percent)} style={s.track}>
      <View style={[s.fill, { width: `${percent}%` }]} />
    </View>
  );
}
