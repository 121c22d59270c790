/*
 * Draws the top row of a settings section: an optional emoji tile, the title and a cross that
 * calls onClose.
 */
import { StyleSheet, View } from 'react-native';
import { EmojiPicture } from '../pictures/EmojiPicture';
import { AppText } from '../ui/AppText';
import { IconButton } from '../ui/IconButton';
import { C, F } from '../ui/theme';

interface ParentHeadingProps {
  title: string;
  /**
   * Without an emoji the tile is left out and the title starts at the left edge. The tile is
   * hidden from screen readers, since the title says enough.
   */
  emoji?: string;
  /** Off for a title in the companion’s language. */
  translate?: boolean;
  onClose: () => void;
}

export const ParentHeading = ({ title, emoji, translate, onClose }: ParentHeadingProps) => (
  <View style={styles.row}>
    {emoji && (
      <View aria-hidden style={styles.tile}>
        <EmojiPicture emoji={emoji} size={28} />
      </View>
    )}
    <AppText translate={translate} accessibilityRole="header" style={styles.title}>
      {title}
    </AppText>
    <IconButton name="close" label="Close settings" onPress={onClose} />
  </View>
);

/**
 * The title takes the width that is left, which keeps the cross at the end, and the row may grow
 * beyond 52 when a title wraps.
 */
const styles = StyleSheet.create({
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12 },
  tile: { width: 48, height: 48, borderRadius: 16, alignItems: 'center', justifyContent: 'center', backgroundColor: C.learning },
  title: { flex: 1, fontFamily: F.display, fontSize: 26, lineHeight: 33, letterSpacing: -0.8, color: C.ink },
});
