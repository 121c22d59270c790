/*
 * Loads a picture, covers it with a spinner until it is there, and puts a message in its place
 * when it fails. The outer component only counts attempts and makes the count part of the key, so
 * a retry or another imageKey mounts a fresh Attempt that starts at 'loading'. Attempt holds the
 * state of that one load and reports it upwards after the first render and after each change.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import type { ImageState } from '../content/visualPart';
import { AppText } from '../ui/AppText';
import { Pressable } from '../ui/Pressable';
import { C, s } from '../ui/theme';

interface LearningImageProps {
  source?: ImageSourcePropType;
  /** A new one is a new picture. */
  imageKey: string;
  label: string;
  aspectRatio?: number;
  language?: 'en' | 'hi';
  maxHeight?: number;
  onStateChange?: (state: ImageState) => void;
}

const words = {
  en: { failed: 'This picture could not load.', retry: 'Try picture again', retryLabel: 'Try loading the picture again' },
  hi: { failed: 'यह तस्वीर खुल नहीं सकी।', retry: 'तस्वीर फिर खोलें', retryLabel: 'तस्वीर फिर खोलें' },
};

/** A packaged picture that tells when it is there, and that a child can ask for again. */
export function LearningImage({ imageKey, ...image }: LearningImageProps) {
  // Never set back: another imageKey makes a new key by itself, and a retry turns "a/0" into
  // "a/1".
  const [attempt, setAttempt] = useState(0);
  const key = `${imageKey}/${attempt}`;
  return <Attempt key={key} {...image} onRetry={() => setAttempt(attempt + 1)} />;
}

/** Once an attempt has failed, only a new one can succeed. */
function Attempt({ source, label, aspectRatio = 1.5, language = 'en', maxHeight, onStateChange, onRetry }: Omit<LearningImageProps, 'imageKey'> & { onRetry: () => void }) {
  const [heard, setHeard] = useState<ImageState>('loading');
  // Without a source it is an error from the first render. No Image is rendered then, so no event
  // could ever end the loading.
  const state = source === undefined ? 'error' : heard;
  // Calls the newest onStateChange without being a dependency of the effect. Callers pass a new
  // function at each render, and as a dependency it would report the same state over and over.
  const tell = useEffectEvent((now: ImageState) => onStateChange?.(now));
  useEffect(() => tell(state), [state]);

  const { failed, retry, retryLabel } = words[language];
  // Without a source another attempt would fail the same way, so no button is offered. It also
  // stands beside the spinner, for a load that takes too long.
  const again = source !== undefined && (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={retryLabel}
      onPress={onRetry}
      style={styles.retry}
    >
      <AppText translate={false} style={s.label}>{retry}</AppText>
    </Pressable>
  );
  if (state === 'error') {
    return (
      <View testID="learning-image-error" accessibilityLiveRegion="polite" style={styles.failed}>
        <AppText translate={false} style={s.body}>{failed}</AppText>
        {again}
      </View>
    );
  }
  // The Image has to be mounted under the cover from the start: held back until 'loaded', it would
  // never begin to load.
  return (
    <View testID="learning-image" style={[styles.frame, { aspectRatio, maxHeight }]}>
      <Image
        source={source}
        accessible
        role="img"
        aria-label={label}
        resizeMode="contain"
        resizeMethod="resize"
        fadeDuration={0}
        onLoad={() => setHeard((now) => (now === 'error' ? now : 'loaded'))}
        onError={() => setHeard('error')}
        style={styles.picture}
      />
      {state === 'loading' && (
        <View style={styles.cover}>
          <ActivityIndicator color={C.accent} aria-hidden />
          {again}
        </View>
      )}
    </View>
  );
}

/**
 * The const assertion keeps the literal types; as plain strings these values would no longer fit
 * the style types once spread.
 */
const centred = { alignItems: 'center', justifyContent: 'center', gap: 10 } as const;

const styles = StyleSheet.create({
  frame: { width: '100%', backgroundColor: C.paper },
  picture: { width: '100%', height: '100%' },
  cover: { ...StyleSheet.absoluteFill, ...centred, backgroundColor: C.paper },
  failed: { ...centred, width: '100%', minHeight: 144, padding: 12, backgroundColor: C.paper },
  retry: { minWidth: 44, minHeight: 44, paddingHorizontal: 14, borderRadius: 22, borderWidth: 1, borderColor: C.line, alignItems: 'center', justifyContent: 'center' },
});
