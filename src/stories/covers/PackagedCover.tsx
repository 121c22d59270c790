/*
 * Shows a cover and, when it fails or is slow, lays a retry button over its place. `phase` starts
 * at loading and moves to loaded or error from the image's own events; nothing here moves it back.
 * A retry therefore goes to the parent, which mounts the component anew under another key.
 */
import { useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Pressable } from '../../ui/Pressable';
import { C, F } from '../../ui/theme';
import { useLate } from '../../ui/useLate';

interface PackagedCoverProps {
  image: ImageSourcePropType;
  label: string;
  /** Leaves no room for words. */
  small: boolean;
  /**
   * Has to change the key; calling it alone leaves the failed picture as it is.
   */
  onRetry: () => void;
}

/** One attempt to show a packaged cover. Its key changes with the picture and with each retry, so late news of an old one is never heard. */
export function PackagedCover({ image, label, small, onRetry }: PackagedCoverProps) {
  const { t } = useAppLanguage();
  // An error is final for this attempt: `onLoad` keeps it even if a load is reported afterwards.
  const [phase, setPhase] = useState<'loading' | 'loaded' | 'error'>('loading');
  // Most pictures are there at once: a button that flashes up would only catch the tap that opens the book.
  const slow = useLate(500);
  // A failed image is taken out altogether, and its button appears without waiting for `slow`.
  const failed = phase === 'error';
  // Read out in front of the button's name, hence the space at the end: "Picture is loading. Retry
  // story picture". It also tells a listener what the small button shows only as a sign.
  const state = failed ? t('Picture failed to load. ', 'तस्वीर खुल नहीं सकी। ') : t('Picture is loading. ', 'तस्वीर खुल रही है। ');
  return (
    <>
      {!failed && (
        <Image
          source={image}
          resizeMode="contain"
          resizeMethod="resize"
          fadeDuration={0}
          accessibilityIgnoresInvertColors
          accessible
          accessibilityRole="image"
          accessibilityLabel={label}
          onLoad={() => setPhase((now) => (now === 'error' ? now : 'loaded'))}
          onError={() => setPhase('error')}
          style={styles.whole}
        />
      )}
      {(failed || (slow && phase === 'loading')) && (
        <View style={styles.layer}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={state + t('Retry story picture', 'फिर कोशिश करें')}
            accessibilityHint={t('Reloads this picture without opening the story.', 'कहानी खोले बिना तस्वीर फिर खोलता है।')}
            onPress={onRetry}
            style={styles.retry}
          >
            {!failed && !small && <ActivityIndicator size="small" color={C.accent} />}
            {small ? (
              <AppText translate={false} allowFontScaling={false} style={styles.text}>
                ↻
              </AppText>
            ) : (
              <AppText style={styles.text}>{failed ? t('Retry picture', 'तस्वीर फिर खोलें') : t('Loading · Retry', 'खुल रही है · फिर खोलें')}</AppText>
            )}
          </Pressable>
        </View>
      )}
    </>
  );
}

/**
 * 44 in both directions keeps the lone sign of a small cover easy to tap, and a radius of 22, half
 * of that, makes it round.
 */
const styles = StyleSheet.create({
  whole: { width: '100%', height: '100%' },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  retry: {
    minWidth: 44,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: 22,
    backgroundColor: C.learning,
  },
  text: { fontFamily: F.strong, fontSize: 13, color: C.accent, textAlign: 'center' },
});
