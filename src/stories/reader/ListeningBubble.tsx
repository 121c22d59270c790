/*
 * Shows the open microphone as a bubble with a title, a caterpillar driven by the input volume
 * and, unless compact, a line about the level. The volume is read from the listener's store, while
 * the bubble's slide into place runs on an Animated value of its own. Reduced motion puts it in
 * place at once.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { captureVolume } from '../../companion/listening/captureMeter';
import type { createListener } from '../../companion/listening/listener';
import { inks } from '../../pictures/palette';
import { AppText } from '../../ui/AppText';
import { Icon } from '../../ui/Icon';
import { glide } from '../../ui/motion';
import { C, F, s } from '../../ui/theme';
import { useReduceMotion } from '../../ui/useReduceMotion';
import type { StoryTongue } from '../reading/practiceWords';
import { Caterpillar } from './Caterpillar';

interface ListeningBubbleProps {
  /**
   * Reading and subscribing are all the bubble can do; it has no means to start or stop the
   * listening.
   */
  listener: Pick<ReturnType<typeof createListener>, 'current' | 'subscribe'>;
  language: StoryTongue;
  /** Without the line that explains the level. */
  compact: boolean;
}

/**
 * Indexed by the story's tongue, so each StoryTongue needs an entry. The texts are final, hence
 * translate is off wherever they are shown.
 */
const says = {
  en: {
    title: 'Microphone on · Listening',
    level: 'The green level shows input volume only.',
    noLevel: 'Volume level unavailable. You can speak or keep tapping.',
  },
  hi: {
    title: 'माइक चालू · सुन रहे हैं',
    level: 'हरा स्तर केवल आवाज़ की ऊँचाई दिखाता है।',
    noLevel: 'आवाज़ का स्तर उपलब्ध नहीं है। बोलकर या टैप करके जारी रखें।',
  },
} as const;

/** Shows a child who reads that the microphone is open and hears something. */
export function ListeningBubble({ listener, language, compact }: ListeningBubbleProps) {
  // Picks the volume out of the listener's state. Results are compared by Object.is, so a change
  // that leaves the volume equal causes no new render. Null means that there is no level, and the
  // caption then says so.
  const heard = () => captureVolume(listener.current().level);
  const volume = useSyncExternalStore(listener.subscribe, heard, heard);
  const calm = useReduceMotion();
  // The initialiser runs once, so later renders keep the same value. It starts 24 below the final
  // place, or at 0 with reduced motion.
  const [below] = useState(() => new Animated.Value(calm ? 0 : 24));
  useEffect(() => {
    const slide = glide(below, 0, calm ? 0 : 180, Easing.out(Easing.quad));
    slide.start();
    // Stops the slide on unmount, and before a new one starts because calm changed.
    return () => slide.stop();
  }, [below, calm]);
  const { title, level, noLevel } = says[language];
  return (
    <Animated.View accessibilityLabel={title} style={[styles.bubble, { transform: [{ translateY: below }] }]}>
      <View style={styles.head}>
        <View style={styles.light}>
          <Icon name="mic" size={18} color={C.paper} />
        </View>
        <AppText translate={false} accessibilityLiveRegion="polite" style={styles.title}>
          {title}
        </AppText>
      </View>
      <Caterpillar volume={volume} />
      {!compact && (
        <AppText translate={false} style={styles.caption}>
          {volume === null ? noLevel : level}
        </AppText>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bubble: { width: '100%', gap: 8, paddingHorizontal: 14, paddingVertical: 12, borderRadius: 24, backgroundColor: C.mint },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  light: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center', backgroundColor: inks.leaf[2] },
  title: { flexShrink: 1, fontFamily: F.strong, fontSize: 15, lineHeight: 22 },
  caption: { ...s.small, fontSize: 12, lineHeight: 18 },
});
