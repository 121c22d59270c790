/*
 * Lays out the bar over the story: the way out, the page number, the companion, the story options
 * and the text size. Its state belongs to the parent, which passes the current values and gets
 * each press through a callback. The companion comes in as children, so the bar only gives it a
 * place and, where there is room, a name.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Icon } from '../../ui/Icon';
import { IconButton } from '../../ui/IconButton';
import { Pressable } from '../../ui/Pressable';
import { C, F, s } from '../../ui/theme';

interface ReaderTopBarProps {
  /**
   * Counted from 0; both the label and the visible text add 1, so page 0 of 12 reads "PAGE 1 /
   * 12".
   */
  page: number;
  pageCount: number;
  /**
   * Left out when space is short; the companion itself stays.
   */
  companionName: string;
  /** The companion itself. */
  children: ReactNode;
  /**
   * Colours the options button and tells assistive technology that its panel is open.
   */
  optionsOpen: boolean;
  /** Missing while the child reads aloud. */
  onOptions?: () => void;
  /**
   * The state now in force. The button's label names the opposite one, since that is what a press
   * leads to.
   */
  largeText: boolean;
  onTextSize: () => void;
  onClose: () => void;
}

export function ReaderTopBar({ page, pageCount, companionName, children, optionsOpen, onOptions, largeText, onTextSize, onClose }: ReaderTopBarProps) {
  const { t } = useAppLanguage();
  // The name needs a width of at least 380 and text enlarged by less than 1.3: it goes on a 375
  // wide window, or on a 400 wide one at scale 1.5.
  const { width, fontScale } = useWindowDimensions();
  // The page number is grouped as one accessible element, so its label is read in place of the
  // shorter visible text.
  return (
    <View style={styles.bar}>
      <IconButton name="arrow-back" label={t('Close story and return to library')} onPress={onClose} />
      <View accessible accessibilityLabel={t(`Page ${page + 1} of ${pageCount}`)} style={styles.place}>
        <Icon name="book-outline" size={18} color={C.accent} />
        <AppText translate={false} maxFontSizeMultiplier={1.3} style={styles.page}>
          {`PAGE ${page + 1} / ${pageCount}`}
        </AppText>
      </View>
      <View style={styles.companion}>
        {children}
        {width >= 380 && fontScale < 1.3 && (
          <AppText translate={false} numberOfLines={1} style={styles.name}>
            {companionName}
          </AppText>
        )}
      </View>
      {onOptions && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('Story options')}
          aria-expanded={optionsOpen}
          hitSlop={5}
          onPress={onOptions}
          style={[s.iconButton, optionsOpen && styles.chosen]}
        >
          <Icon name="options-outline" color={optionsOpen ? C.paper : C.ink} />
        </Pressable>
      )}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t(largeText ? 'Use standard text size' : 'Use larger text size')}
        aria-selected={largeText}
        hitSlop={5}
        onPress={onTextSize}
        style={[s.iconButton, largeText && styles.chosen]}
      >
        <AppText translate={false} maxFontSizeMultiplier={1.3} style={[styles.size, largeText && { color: C.paper }]}>
          Aa
        </AppText>
      </Pressable>
    </View>
  );
}

/**
 * The page number takes the spare width and pushes the rest to the far end. The chosen style
 * follows the button's own in the array and so replaces its background and border.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingVertical: 6 },
  place: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  page: { fontFamily: F.strong, fontSize: 12, lineHeight: 18, letterSpacing: 0.6, color: C.muted, flexShrink: 1 },
  companion: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { fontFamily: F.strong, fontSize: 14 },
  chosen: { backgroundColor: C.accent, borderColor: C.accent },
  size: { fontFamily: F.strong, fontSize: 17, lineHeight: 22 },
});
