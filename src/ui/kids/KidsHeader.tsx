/*
 * Draws the top of a screen from three pieces: a back button, the title, and an end group of
 * children and help button. Each piece is built once as an element and then placed in one of two
 * layouts, which window width and text size decide. In the usual row the title takes the room
 * between the buttons; when stacked it gets a line of its own below them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { useAppLanguage } from '../AppLanguage';
import { AppText } from '../AppText';
import { IconButton } from '../IconButton';
import { C, F } from '../theme';
import { useClose } from '../useClose';

interface KidsHeaderProps {
  title: string;
  onBack?: () => void;
  onHelp?: () => void;
  /** Below the buttons, on a phone whose width they take up. */
  titleBelow?: boolean;
  /** Shown at the header's end: a companion picture, a profile button. */
  children?: ReactNode;
}

export function KidsHeader({ title, onBack, onHelp, titleBelow = false, children }: KidsHeaderProps) {
  const { t } = useAppLanguage();
  const close = useClose();
  const { width, fontScale } = useWindowDimensions();
  // From 420 points up nothing stacks, not even with titleBelow. At 400 points and text ×1.3 a
  // help button or a child brings the title down, while a header without either keeps one row.
  const stacked = width < 420 && (titleBelow || (fontScale > 1.25 && Boolean(children || onHelp)));

  // A screen that gives no onBack gets the shared close action.
  const back = <IconButton name="arrow-back" label={t('Back')} onPress={onBack ?? close} />;
  const end = (
    <>
      {children}
      {onHelp && <IconButton name="help-circle-outline" label={t('Help')} onPress={onHelp} />}
    </>
  );
  // The fill belongs to the row, where flex: 1 shares out width; in the stack's column it would
  // act on height instead.
  const name = (
    <AppText translate={false} accessibilityRole="header" style={[styles.title, !stacked && styles.fill]}>
      {title}
    </AppText>
  );
  if (!stacked) {
    return (
      <View style={styles.row}>
        {back}
        {name}
        {end}
      </View>
    );
  }
  return (
    <View style={styles.stack}>
      <View style={styles.row}>
        {back}
        <View style={styles.fill} />
        {end}
      </View>
      {name}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48 },
  stack: { gap: 7 },
  fill: { flex: 1 },
  title: { fontFamily: F.display, fontSize: 24, lineHeight: 32, letterSpacing: -0.65, color: C.ink },
});
