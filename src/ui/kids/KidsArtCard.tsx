/*
 * Draws one choice as a card to press, with its art on a tinted ground and its label below. The
 * choice carries both the content and the state: being done changes the border, the caption and
 * the badge, while being disabled stops presses and shows a lock if nothing else claims that
 * corner. The card keeps no state of its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppLanguage } from '../AppLanguage';
import { AppText } from '../AppText';
import { Icon } from '../Icon';
import { Pressable } from '../Pressable';
import { C, F } from '../theme';

export interface KidsChoice {
  /**
   * Serves as the React key in the grid, so it must be unique within one list of choices.
   */
  id: string;
  label: string;
  accessibilityLabel?: string;
  /** Locked: shows a lock and does not respond. */
  disabled?: boolean;
  /**
   * Wins over the lock: a choice that is both done and disabled shows the check mark, but still
   * does not respond.
   */
  done?: boolean;
  testID?: string;
  tint?: string;
  /**
   * Centred in the art area and clipped at its edges.
   */
  art: ReactNode;
  onPress: () => void;
}

export function KidsArtCard({ choice, artHeight = 108 }: { choice: KidsChoice; artHeight?: number }) {
  // `label` has to come before `accessibilityLabel`, whose default reads it.
  const { label, accessibilityLabel = label, disabled = false, done = false, testID, tint = C.learning, art, onPress } = choice;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-disabled={disabled}
      disabled={disabled}
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [styles.card, done && styles.doneCard, pressed && styles.pressed]}
    >
      <View style={[styles.art, { height: artHeight, backgroundColor: tint }]}>
        {art}
        {done ? <DoneBadge /> : disabled && <LockBadge />}
      </View>
      <View style={[styles.caption, done && styles.doneCaption]}>
        <AppText translate={false} style={styles.label}>
          {label}
        </AppText>
      </View>
    </Pressable>
  );
}

/**
 * Translates its word itself, and therefore turns off translation in AppText, which would
 * otherwise get a text that is translated already.
 */
function DoneBadge() {
  const { t } = useAppLanguage();
  return (
    <View style={[styles.badge, styles.doneBadge]}>
      <Icon name="checkmark" size={16} color="#FFFFFF" />
      <AppText translate={false} style={styles.doneText}>
        {t('Completed')}
      </AppText>
    </View>
  );
}

/**
 * The plain badge is a circle, 26 wide and high with a radius of 13. The one for done choices adds
 * side padding and grows with its word into a pill.
 */
const LockBadge = () => (
  <View style={styles.badge}>
    <Icon name="lock-closed" size={16} />
  </View>
);

/**
 * Cards in a row stretch to the tallest one. The caption grows to take up the spare height, so a
 * short label beside a long one leaves no gap under its card.
 */
const styles = StyleSheet.create({
  card: { flex: 1, minWidth: 0, overflow: 'hidden', backgroundColor: C.paper, borderRadius: 20, borderWidth: 1, borderColor: C.line },
  doneCard: { borderWidth: 2, borderColor: '#258254' },
  pressed: { opacity: 0.82, transform: [{ scale: 0.985 }] },
  art: { width: '100%', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  badge: {
    position: 'absolute',
    top: 7,
    right: 7,
    height: 26,
    minWidth: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: C.paper,
  },
  doneBadge: { flexDirection: 'row', gap: 3, paddingHorizontal: 9, backgroundColor: '#176644' },
  doneText: { fontFamily: F.strong, fontSize: 11, color: '#FFFFFF' },
  caption: { minHeight: 48, flexGrow: 1, justifyContent: 'center', paddingVertical: 10, paddingHorizontal: 12 },
  doneCaption: { backgroundColor: '#E7F6E8' },
  label: { fontFamily: F.strong, fontSize: 16, lineHeight: 23, color: C.ink },
});
