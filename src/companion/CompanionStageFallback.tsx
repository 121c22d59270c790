/*
 * Draws a companion's still picture, which can be pressed to talk, with either a waiting sign or a
 * reload button on top. The measured layout decides the form: a low stage gets an enlarged picture
 * and a small corner sign or button, a higher one the whole picture and a labelled pill. Reloading
 * is left to the caller through `onRetry`.
 */
import { useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { companionById } from '../content/companionPosters';
import { AppText } from '../ui/AppText';
import { Pressable } from '../ui/Pressable';
import { C, s } from '../ui/theme';
import { useLate } from '../ui/useLate';

interface CompanionStageFallbackProps {
  buddyId: string;
  failed: boolean;
  onRetry: () => void;
  /**
   * Without it the picture can't be pressed, but the reload button still works.
   */
  onPress?: () => void;
}

/** At this height and below, the face fills the picture. */
const smallStage = 144;
const patienceMs = 400;

/** A stage mostly opens at once, and a sign that only flashes is worse than none. */
function Waiting({ small }: { small: boolean }) {
  // The hook stands first in the condition so that it runs on every render; until it turns true
  // nothing is drawn.
  return (
    useLate(patienceMs) && (
      <View style={small ? styles.corner : styles.waiting} pointerEvents="none">
        <ActivityIndicator size="small" color={C.accent} />
        {!small && (
          <AppText style={s.small} accessibilityLiveRegion="polite">
            Getting ready…
          </AppText>
        )}
      </View>
    )
  );
}

/** The companion as a still picture, while its stage opens or after it failed. */
export function CompanionStageFallback({ buddyId, failed, onRetry, onPress }: CompanionStageFallbackProps) {
  const { name, image } = companionById(buddyId);
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  // Before the first layout the height is 0, which counts as not measured rather than small. A
  // height of 144 is still small, 145 is not.
  const small = height > 0 && height <= smallStage;
  const side = Math.min(width, height);
  // A square twice the shorter side, centred across and moved up by a fifth of the height; the
  // cover cuts off the rest. At 200 by 120 the side is 120, so left is -20, top -24 and the square
  // 240 wide.
  const closeUp = { left: width / 2 - side, top: -height / 5, width: side * 2, height: side * 2 };
  return (
    <View style={styles.cover} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      <Pressable
        style={styles.cover}
        accessibilityRole="button"
        accessibilityLabel={`Talk with ${name}`}
        disabled={!onPress}
        onPress={onPress}
      >
        <Image source={image} resizeMode="contain" accessible={false} aria-hidden style={small ? [styles.closeUp, closeUp] : styles.picture} />
      </Pressable>
      {failed ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`Reload ${name}'s animation`}
          onPress={onRetry}
          style={({ pressed }) => [small ? styles.smallReload : styles.reload, pressed && styles.pressed]}
        >
          <AppText numberOfLines={1} style={small ? styles.arrow : s.label}>{small ? '↻' : 'Reload companion'}</AppText>
        </Pressable>
      ) : (
        <Waiting small={small} />
      )}
    </View>
  );
}

/**
 * Shared by both reload buttons and the waiting pill. `as const` keeps values such as 'absolute'
 * as literal types, which the style types ask for.
 */
const plate = {
  position: 'absolute',
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: C.paper,
  borderWidth: 1,
  borderColor: C.line,
  borderRadius: 24,
} as const;
const pill = { ...plate, bottom: 6, alignSelf: 'center' } as const;

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  // As large as the living companion that takes its place.
  picture: { position: 'absolute', bottom: '2%', alignSelf: 'center', width: '93%', height: '93%' },
  closeUp: { position: 'absolute' },
  waiting: { ...pill, flexDirection: 'row', gap: 8, minHeight: 36, paddingHorizontal: 14 },
  corner: { position: 'absolute', right: 6, bottom: 6 },
  reload: { ...pill, minHeight: 48, paddingHorizontal: 14 },
  smallReload: { ...plate, right: 0, bottom: 0, width: 48, height: 48 },
  arrow: { fontSize: 24, lineHeight: 30 },
  pressed: { opacity: 0.75 },
});
