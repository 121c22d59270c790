/*
 * Frames a step of the studio as a rounded, coloured box, with an emoji and a heading above
 * whatever children it is given.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmojiPicture } from '../../pictures/EmojiPicture';
import { AppText } from '../../ui/AppText';
import { F } from '../../ui/theme';

interface StudioPanelProps {
  emoji: string;
  title: string;
  color: string;
  children: ReactNode;
}

/** One step of making a story, on paper of its own colour. */
export const StudioPanel = ({ emoji, title, color, children }: StudioPanelProps) => (
  <View style={[styles.panel, { backgroundColor: color }]}>
    <View style={styles.heading}>
      <EmojiPicture emoji={emoji} size={28} />
      <AppText accessibilityRole="header" style={styles.title}>
        {title}
      </AppText>
    </View>
    {children}
  </View>
);

/**
 * `flex: 1` gives the title the width left beside the emoji, so a long translation wraps instead
 * of pushing out of the panel.
 */
const styles = StyleSheet.create({
  panel: { gap: 14, padding: 16, borderRadius: 24 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1, fontFamily: F.display, fontSize: 19, lineHeight: 25, letterSpacing: -0.3 },
});
