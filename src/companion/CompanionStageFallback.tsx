import { useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { companionById } from '../content/companionPosters';
import { AppText } from '../ui/AppText';
import { Pressable } from '../ui/Pressable';
import { C, s } from '../ui/theme';

interface CompanionStageFallbackProps {
  buddyId: string;
  failed: boolean;
  onRetry: () => void;
  onPress?: () => void;
}

/** At this height and below, the face fills the picture. */
const smallStage = 144;

/** The companion as a still picture, while its stage opens or after it failed. */
export function CompanionStageFallback({ buddyId, failed, onRetry, onPress }: CompanionStageFallbackProps) {
  const { name, image } = companionById(buddyId);
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const small = height > 0 && height <= smallStage;
  const closeUp = { left: -width / 2, top: -height / 5, width: width * 2, height: width * 2 };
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
          <AppText style={small ? styles.arrow : s.label}>{small ? '↻' : 'Reload companion'}</AppText>
        </Pressable>
      ) : (
        <View style={small ? styles.corner : styles.foot} pointerEvents="none">
          <ActivityIndicator size="small" color={C.accent} />
          {!small && (
            <AppText style={s.small} accessibilityLiveRegion="polite">
              Getting ready…
            </AppText>
          )}
        </View>
      )}
    </View>
  );
}

const reload = { alignItems: 'center', justifyContent: 'center', backgroundColor: C.paper, borderWidth: 1, borderColor: C.line } as const;

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  closeUp: { position: 'absolute' },
  foot: { position: 'absolute', bottom: 6, alignSelf: 'center', flexDirection: 'row', alignItems: 'center', gap: 8 },
  corner: { position: 'absolute', right: 6, bottom: 6 },
  reload: { ...reload, position: 'absolute', bottom: 6, alignSelf: 'center', minHeight: 48, borderRadius: 24, paddingHorizontal: 18 },
  smallReload: { ...reload, position: 'absolute', right: 0, bottom: 0, width: 48, height: 48, borderRadius: 24 },
  arrow: { fontSize: 24, lineHeight: 30 },
  pressed: { opacity: 0.75 },
});
