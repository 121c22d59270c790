/*
 * Draws one game as a pressable card with its picture, its title and a status pill. It decides
 * nothing itself: the caller says whether the game is open and, separately, whether the card can
 * be pressed. An open game can therefore rest for a moment without looking locked.
 */
import { Image, StyleSheet, View } from 'react-native';
import { AppText } from '../../ui/AppText';
import { Icon } from '../../ui/Icon';
import { Pressable } from '../../ui/Pressable';
import { C, F } from '../../ui/theme';
import type { FunGameId } from './funGameGate';

/** Each picture with the plain colour that it is painted on. */
const covers = {
  memory: { picture: require('../../../assets/branding/game-memory.png'), ground: '#D9C9F3' },
  bubbles: { picture: require('../../../assets/branding/game-bubbles.png'), ground: '#DDF0FA' },
  stars: { picture: require('../../../assets/branding/game-stars.png'), ground: '#1F2350' },
  'snake-quest': { picture: require('../../../assets/branding/game-snake.png'), ground: '#FFE9B0' },
} as const satisfies Record<FunGameId, unknown>;

interface FunGameCardProps {
  id: FunGameId;
  title: string;
  /** What can be done with it now. */
  status: string;
  /**
   * Sets the pill's colours and hides the lock; it does not affect pressing.
   */
  open: boolean;
  /**
   * Blocks the press and fades the card. An open card can be disabled too, as it is while a check
   * is running.
   */
  disabled: boolean;
  onPress: () => void;
}

export function FunGameCard({ id, title, status, open, disabled, onPress }: FunGameCardProps) {
  // The table must cover every FunGameId to compile, so this lookup finds an entry for each id.
  const { picture, ground } = covers[id];
  // The label joins title and status, so a screen reader hears both at once, and the picture is
  // hidden from it. `contain` keeps the whole picture within its height of 150, and the ground
  // colour fills the space left at its sides.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${title}. ${status}`}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.card, disabled && styles.resting, pressed && styles.pressed]}
    >
      <View aria-hidden style={{ backgroundColor: ground }}>
        <Image source={picture} resizeMode="contain" fadeDuration={0} style={styles.picture} />
      </View>
      <View style={styles.caption}>
        <AppText translate={false} style={styles.title}>
          {title}
        </AppText>
        <View style={[styles.pill, open && styles.ready]}>
          {!open && <Icon name="lock-closed" size={14} color={C.muted} />}
          <AppText style={[styles.status, open && styles.readyText]}>{status}</AppText>
        </View>
      </View>
    </Pressable>
  );
}

/**
 * The caption wraps, so a long status moves below the title where the row is too narrow for both.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, borderRadius: 22, overflow: 'hidden', borderWidth: 1, borderColor: C.line, backgroundColor: C.paper },
  resting: { opacity: 0.6 },
  pressed: { opacity: 0.85 },
  picture: { width: '100%', height: 150 },
  caption: { minHeight: 60, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8, paddingHorizontal: 12, paddingVertical: 12 },
  title: { flexShrink: 1, fontFamily: F.display, fontSize: 18, lineHeight: 25 },
  pill: { flexDirection: 'row', alignItems: 'center', gap: 6, borderRadius: 18, paddingHorizontal: 13, paddingVertical: 7, backgroundColor: C.learning },
  ready: { backgroundColor: C.accent },
  status: { fontSize: 13, lineHeight: 18, fontWeight: '700', color: C.muted },
  readyText: { color: C.paper },
});
