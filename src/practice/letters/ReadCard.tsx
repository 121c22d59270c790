/*
 * Shows one letter with its word, sentence and picture as a single large button. The room that it
 * is given picks one of two layouts: a painted scene with the letter in a badge, or two halves
 * side by side. A tap makes letter and picture hop and calls `onPress`; the card plays no voice
 * itself. The owner answers through `speaking`, which sets the companion in the caption bobbing.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import type { AlphabetItem } from '../../content/alphabet/letters';
import type { CompanionRecord } from '../../content/companionPosters';
import { AppText } from '../../ui/AppText';
import { LargeText } from '../../ui/lesson/LargeText';
import { useMoves } from '../../ui/lesson/useMoves';
import { Pressable } from '../../ui/Pressable';
import { C, F } from '../../ui/theme';
import { useReduceMotion } from '../../ui/useReduceMotion';
import type { letterRoom } from './letterPractice';
import { hasWordPicture, WordPicture } from './WordPicture';

/** The letters of a group wear these in turn. */
const themes = [
  { sky: '#DCEEE8', floor: '#B9D4BF', ink: '#335F57' },
  { sky: '#F6E3CE', floor: '#E9C9AA', ink: '#82533B' },
  { sky: '#E4E5F5', floor: '#CBCBE3', ink: '#605780' },
] as const;

interface ReadCardProps {
  item: AlphabetItem;
  /**
   * Only chooses the colours here.
   */
  place: number;
  /**
   * Tied to what `letterRoom` returns, so a change there shows up here as a type error.
   */
  room: ReturnType<typeof letterRoom>;
  buddy: CompanionRecord;
  speaking: boolean;
  onPress: () => void;
}

/** A letter with the picture of its word. Whoever touches it hears it. */
export function ReadCard({ item, place, room: { wide, painted, pictureSize }, buddy, speaking, onPress }: ReadCardProps) {
  const { symbol, other, word, sentence } = item;
  // Place 4 wears theme 4 % 3 = 1, the second one. The remainder stays within the list for places
  // from 0 up.
  const theme = themes[place % themes.length]!;
  // Picture and letter stand in different parts of the card, so each has its own animated style.
  // `touch` and `tap` drive the two together.
  const picture = useMoves();
  const letter = useMoves();
  const touch = (down: boolean) => {
    picture.press(down);
    letter.press(down);
  };
  // The hop starts before the owner is told, so the touch is answered even if the voice comes
  // later.
  const tap = () => {
    picture.play('hop');
    letter.play('hop');
    onPress();
  };
  // A function, because the layouts need different sizes. Both forms share one line height, so
  // their boxes are equally high: at size 58 the second form is about 36 large, and both lines are
  // about 90 high. Font scaling is held at 1, since the size already follows from the layout.
  const letters = (size: number) => (
    <Animated.View style={[styles.letters, letter.style]}>
      <AppText translate={false} maxFontSizeMultiplier={1} style={[styles.letter, { color: theme.ink, fontSize: size, lineHeight: size * 1.55 }]}>
        {symbol}
      </AppText>
      {other && (
        <AppText translate={false} maxFontSizeMultiplier={1} style={[styles.letter, { color: theme.ink, fontSize: size * 0.62, lineHeight: size * 1.55 }]}>
          {other}
        </AppText>
      )}
    </Animated.View>
  );
  // Used by whichever layout is drawn. In the halves it is left out when the item has no picture,
  // and the letter then takes the full width.
  const wordPicture = (
    <Animated.View style={picture.style}>
      <WordPicture item={item} size={pictureSize} />
    </Animated.View>
  );
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={`Listen to ${word}`} onPress={tap} onTouch={touch} style={styles.card}>
      {painted ? (
        <View style={[styles.scene, { backgroundColor: theme.sky }]}>
          <Backdrop floor={theme.floor} />
          <View>
            <View style={[styles.shadow, { backgroundColor: theme.ink }]} />
            {wordPicture}
          </View>
          <View style={styles.badge}>{letters(58)}</View>
        </View>
      ) : (
        <View style={styles.halves}>
          <View style={[styles.half, { backgroundColor: theme.sky }]}>{letters(wide ? 68 : 62)}</View>
          {hasWordPicture(item) && <View style={styles.half}>{wordPicture}</View>}
        </View>
      )}
      <View style={styles.caption}>
        <Narrator image={buddy.image} speaking={speaking} />
        <View style={styles.words}>
          <LargeText size={22} translate={false} style={styles.word}>
            {word}
          </LargeText>
          {sentence !== word && (
            <LargeText size={16} font="body" translate={false} maxFontSizeMultiplier={1.6} style={styles.sentence}>
              {sentence}
            </LargeText>
          )}
        </View>
      </View>
    </Pressable>
  );
}

/** The companion bobs while its voice is heard. */
function Narrator({ image, speaking }: { image: ImageSourcePropType; speaking: boolean }) {
  const calm = useReduceMotion();
  // Created once and kept through all renders; a new value each time would cut the running loop
  // off from the image.
  const [beat] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Without a voice, or with reduced motion, no loop starts and the companion stays at rest.
    if (!speaking || calm) return;
    const bob = Animated.loop(Animated.timing(beat, { toValue: 1, duration: 520, useNativeDriver: Platform.OS !== 'web' }));
    bob.start();
    // Runs when the voice ends, when reduced motion is turned on and when the card goes. Stopping
    // alone would leave the companion tilted in mid-bob, so the beat is set back to 0.
    return () => {
      bob.stop();
      beat.setValue(0);
    };
  }, [beat, calm, speaking]);
  // Both curves end where they begin, so the loop has no visible seam. At a quarter of the beat
  // the companion is 2 up and tilted by -5 degrees; at half it is 4 up and straight.
  const transform = [
    { translateY: beat.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, -4, 0] }) },
    { rotate: beat.interpolate({ inputRange: [0, 0.25, 0.75, 1], outputRange: ['0deg', '-5deg', '5deg', '0deg'] }) },
  ];
  return <Animated.Image source={image} resizeMode="contain" accessible={false} aria-hidden style={[styles.narrator, { transform }]} />;
}

/**
 * The floor is stretched to whatever shape the scene has. The sun has a square drawing of its own,
 * because that stretching would make it an oval.
 */
const Backdrop = ({ floor }: { floor: string }) => (
  <View aria-hidden pointerEvents="none" style={StyleSheet.absoluteFill}>
    <View style={styles.sun}>
      <Svg width="100%" height="100%" viewBox="0 0 100 100">
        <Circle cx={50} cy={50} r={50} fill="#FFFFFF" opacity={0.45} />
      </Svg>
    </View>
    <Svg width="100%" height="100%" viewBox="0 0 300 300" preserveAspectRatio="none">
      <Path d="M0 214C60 192 118 196 170 214S262 232 300 210V300H0Z" fill={floor} />
    </Svg>
  </View>
);

/**
 * The inner radius of 27 is the card's 32 less its border of 5, so the corners run parallel. The
 * shadow is centred by its numbers: 22.5% on the left and 55% wide leave 22.5% on the right.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    borderRadius: 32,
    borderWidth: 5,
    borderColor: C.paper,
    backgroundColor: C.paper,
    overflow: 'hidden',
    boxShadow: '0 6px 0 rgba(46, 42, 59, 0.09)',
  },
  scene: { flex: 1, borderRadius: 27, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  sun: { position: 'absolute', top: -34, right: -30, width: 150, height: 150 },
  shadow: { position: 'absolute', left: '22.5%', bottom: '9%', width: '55%', height: '5.5%', borderRadius: '50%', opacity: 0.13 },
  badge: { position: 'absolute', left: 12, top: 10, borderRadius: 24, paddingHorizontal: 16, backgroundColor: 'rgba(255, 255, 255, 0.82)' },
  halves: { flex: 1, flexDirection: 'row' },
  half: { flex: 1, borderRadius: 27, alignItems: 'center', justifyContent: 'center' },
  letters: { flexDirection: 'row', alignItems: 'flex-end', gap: 6 },
  letter: { fontFamily: F.display, fontWeight: '800' },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 14, paddingVertical: 10 },
  narrator: { width: 35, height: 44 },
  words: { flex: 1 },
  word: { textAlign: 'left' },
  sentence: { textAlign: 'left' },
});
