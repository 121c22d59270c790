/*
 * Draws the companion in front of a round backdrop, with a speech bubble. The chosen shape sets
 * the height and the largest sizes, and the window can only shrink the widths. Everything inside
 * is placed absolutely within that area, so the parts overlap without pushing each other.
 */
import { Image, StyleSheet, View, useWindowDimensions } from 'react-native';
import { companionById } from '../content/companionPosters';
import { AppText } from '../ui/AppText';
import { Icon } from '../ui/Icon';
import { C, F } from '../ui/theme';

/**
 * Upper limits, except for the height, which is used as it is.
 */
const sizes = {
  landscape: { width: 360, height: 160, circle: 142, friend: 200 },
  compact: { width: 540, height: 210, circle: 190, friend: 244 },
  roomy: { width: 540, height: 250, circle: 235, friend: 300 },
};

/** Varumi says hello. */
export function WelcomePicture({ shape }: { shape: keyof typeof sizes }) {
  const window = useWindowDimensions();
  const size = sizes[shape];
  // Leaves 24 on each side of a narrow window. At 320 the area is 272 wide, whatever the shape.
  const width = Math.min(window.width - 48, size.width);
  // With the roomy shape in a window of 320, the circle shrinks to 272 × 0.83, about 226, instead
  // of 235. The compact one keeps its 190 there.
  const circle = Math.min(width * 0.83, size.circle);
  // May be wider than the area itself: at 272 the roomy friend measures about 294, and its
  // negative left lets it stick out by 11 on both sides.
  const friend = Math.min(width * 1.08, size.friend);
  // Centres a circle in the area. The ring is 22 larger than the circle and shares its middle, so
  // it shows 11 further out all round.
  const disc = (diameter: number) => ({
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    left: (width - diameter) / 2,
    top: (size.height - diameter) / 2,
  });
  // The bubble begins 74 to the left of the friend but never outside the area. In a window of 390
  // the compact friend starts at 49, and 49 − 74 is raised to 0.
  return (
    <View style={[styles.area, { width, height: size.height }]}>
      <View aria-hidden style={styles.behind}>
        <View style={[styles.ring, disc(circle + 22)]} />
        <View style={[styles.circle, disc(circle)]} />
        <View style={[styles.dot, styles.peachDot]} />
        <View style={[styles.dot, styles.mintDot]} />
        <View style={styles.sparkles}>
          <Icon name="sparkles" size={20} color="#B9721F" />
        </View>
      </View>
      <Image
        accessible
        accessibilityLabel="Varumi, your friendly learning companion"
        source={companionById('pelu').image}
        resizeMode="contain"
        fadeDuration={0}
        style={[styles.friend, { width: friend, height: friend, left: (width - friend) / 2 }]}
      />
      <View style={[styles.bubble, { left: Math.max(0, (width - friend) / 2 - 74) }]}>
        <AppText style={styles.hello}>Hi, I’m Varumi!</AppText>
        <View style={styles.tail} />
      </View>
    </View>
  );
}

/**
 * The friend hangs 38 below the area, and the margin of 42 keeps what follows clear of it. The
 * tail is a square turned by 45 degrees in the bubble's own colour, so it reads as a point where
 * it sticks out below.
 */
const styles = StyleSheet.create({
  area: { alignSelf: 'center', marginBottom: 42 },
  behind: { position: 'absolute', width: '100%', height: '100%' },
  circle: { position: 'absolute', backgroundColor: C.blue },
  ring: { position: 'absolute', borderWidth: 2, borderColor: '#E9F3FB' },
  dot: { position: 'absolute', width: 16, height: 16, borderRadius: 8 },
  peachDot: { right: '9%', bottom: '12%', backgroundColor: '#FBB893' },
  mintDot: { left: '7%', bottom: '30%', width: 12, height: 12, backgroundColor: '#86CBBE' },
  sparkles: {
    position: 'absolute',
    top: '8%',
    right: '12%',
    width: 42,
    height: 42,
    borderRadius: 21,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: C.yellow,
  },
  friend: { position: 'absolute', bottom: -38 },
  bubble: {
    position: 'absolute',
    top: 2,
    paddingHorizontal: 14,
    paddingVertical: 9,
    borderRadius: 18,
    backgroundColor: C.paper,
    transform: [{ rotate: '-5deg' }],
    boxShadow: '0 4px 14px rgba(36, 35, 56, 0.12)',
  },
  tail: {
    position: 'absolute',
    right: 22,
    bottom: -5,
    width: 13,
    height: 13,
    borderRadius: 3,
    backgroundColor: C.paper,
    transform: [{ rotate: '45deg' }],
  },
  hello: { fontFamily: F.strong, fontSize: 15, lineHeight: 20 },
});
