/*
 * Lays out the bar over a lesson: the way out, the title with its progress, a round voice button
 * and any further buttons. The bar holds no state; the caller says whether the voice is busy, and
 * that one flag switches both the icon and the spoken label. Progress and voice vanish when they
 * are left out, and the title's column takes up the freed width.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAppLanguage } from '../AppLanguage';
import { Icon, type IconName } from '../Icon';
import { IconButton } from '../IconButton';
import { Pressable } from '../Pressable';
import { Progress } from '../Progress';
import { C, s } from '../theme';
import { LargeText } from './LargeText';

interface LessonTopBarProps {
  /**
   * Shown as it comes, so it must already be in the reader's language. The exit and voice labels
   * are different: they pass through t here.
   */
  title: string;
  /** Left out before there is any. */
  progress?: number;
  /** Left out when there is nothing to hear. */
  voice?: { busy: boolean; pause: string; listen?: string; onPress: () => void };
  /** The way out of the lesson. */
  exit: { icon: IconName; label: string; onPress: () => void };
  /** Further buttons. */
  children?: ReactNode;
}

/**
 * Progress is compared with undefined, so a lesson at 0 still shows its empty bar. A voice without
 * a listen label is announced as "Read again" while it is idle.
 */
export function LessonTopBar({ title, progress, voice, exit, children }: LessonTopBarProps) {
  const { t } = useAppLanguage();
  // Under 360 points the gaps shrink from 12 to 8 and the title from 16 to 14, which leaves more
  // of the row to the words.
  const narrow = useWindowDimensions().width < 360;
  return (
    <View style={[styles.bar, narrow && styles.close]}>
      <IconButton name={exit.icon} label={t(exit.label)} onPress={exit.onPress} />
      <View style={styles.middle}>
        <LargeText size={narrow ? 14 : 16} font="strong" translate={false} numberOfLines={2} accessibilityRole="header" style={styles.title}>
          {title}
        </LargeText>
        {progress !== undefined && <Progress value={progress} />}
      </View>
      {voice && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t(voice.busy ? voice.pause : (voice.listen ?? 'Read again'))}
          hitSlop={5}
          onPress={voice.onPress}
          style={({ pressed }) => [s.iconButton, styles.voice, pressed && styles.pressed]}
        >
          <Icon name={voice.busy ? 'pause' : 'volume-high-outline'} size={26} color={C.paper} />
        </Pressable>
      )}
      {children}
    </View>
  );
}

/**
 * The title's left alignment wins over the centring in LargeText because a passed style is applied
 * last. The voice style likewise follows the shared icon button style, and its radius of 27 is
 * half of 54, which makes a circle.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  close: { gap: 8 },
  middle: { flex: 1, gap: 6 },
  title: { textAlign: 'left' },
  // The one button that a child who cannot read needs most.
  voice: { width: 54, height: 54, borderRadius: 27, borderColor: C.accent, backgroundColor: C.accent },
  pressed: { opacity: 0.8 },
});
