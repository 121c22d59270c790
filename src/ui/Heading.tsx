/*
 * Sets a screen's title between an optional eyebrow and subtitle, and puts `right` beside them or,
 * where space is short, above them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { AppText } from './AppText';
import { s } from './theme';

interface HeadingProps {
  eyebrow?: string;
  title: string;
  subtitle?: string;
  right?: ReactNode;
}

export function Heading({ eyebrow, title, subtitle, right }: HeadingProps) {
  const { width, fontScale } = useWindowDimensions();
  // Larger system text leaves less room, so the width is divided by its scale: 360 at scale 1.5
  // gives 240 and stacks, at scale 1 it stays a row. A scale below 1 counts as 1.
  const stacked = Boolean(right) && width / Math.max(1, fontScale) < 258;
  const texts = (
    <View style={stacked ? undefined : styles.texts}>
      {eyebrow ? <AppText style={s.eyebrow}>{eyebrow}</AppText> : null}
      <AppText accessibilityRole="header" style={s.title}>
        {title}
      </AppText>
      {subtitle ? <AppText style={s.subtitle}>{subtitle}</AppText> : null}
    </View>
  );
  if (!stacked) {
    return (
      <View style={s.heading}>
        {texts}
        {right}
      </View>
    );
  }
  return (
    <View style={styles.stack}>
      <View style={styles.end}>{right}</View>
      {texts}
    </View>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1 }, stack: { gap: 6 }, end: { alignSelf: 'flex-end' } });
