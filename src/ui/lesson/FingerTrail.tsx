/*
 * Leaves a fading trail of dots where a finger moves over the children. A touch start measures
 * where the area lies in the window, and the moves that follow place dots relative to that. The
 * dots are made once and reused in turn, and their animated values change without a new render.
 * The layer of dots ignores touches, so the children still get theirs.
 */
import { useRef, useState, type ReactNode } from 'react';
import { Animated, Platform, StyleSheet, View, type GestureResponderEvent } from 'react-native';

/**
 * Least distance in points between two dots. A move of 4 across and 5 down is about 6.4 and is
 * skipped; the pen stays put, so slow moves add up until they reach 7.
 */
const apart = 7;
const size = 16;
const tones = ['#F6BE4A', '#FFD978'];
const useNativeDriver = Platform.OS !== 'web';

/**
 * An even count keeps the two tones alternating when the row of dots starts over.
 */
const createDots = () => Array.from({ length: 40 }, () => ({ place: new Animated.ValueXY(), light: new Animated.Value(0) }));

/** What lies in it can be drawn over with a finger, whose way shines for a moment. */
export function FingerTrail({ children }: { children?: ReactNode }) {
  const paper = useRef<View>(null);
  // Left and top are the area's corner in the window, x and y the last dot's spot on the page, and
  // dots the number drawn so far. A ref holds them, since no render depends on them.
  const pen = useRef({ left: 0, top: 0, x: 0, y: 0, dots: 0 });
  const [dots] = useState(createDots);

  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const finger = nativeEvent.changedTouches[0];
    const { x, y, left, top } = pen.current;
    if (!finger || Math.hypot(finger.pageX - x, finger.pageY - y) < apart) return;
    // The 41st dot is number 40, and 40 % 40 takes the first one again, even if it still shines.
    const { place, light } = dots[pen.current.dots % dots.length]!;
    pen.current = { left, top, x: finger.pageX, y: finger.pageY, dots: pen.current.dots + 1 };
    // Half the size is taken off so that the dot's middle lies under the finger: page x 120 in an
    // area that begins at 20 gives 92.
    place.setValue({ x: finger.pageX - left - size / 2, y: finger.pageY - top - size / 2 });
    light.setValue(1);
    Animated.timing(light, { toValue: 0, duration: 1800, useNativeDriver }).start();
  };
  return (
    <View
      ref={paper}
      onTouchStart={() => paper.current?.measureInWindow((left, top) => Object.assign(pen.current, { left, top }))}
      onTouchMove={follow}
    >
      {children}
      <View aria-hidden pointerEvents="none" style={StyleSheet.absoluteFill}>
        {dots.map(({ place, light }, index) => (
          <Animated.View
            key={index}
            style={[
              styles.dot,
              { backgroundColor: tones[index % tones.length], opacity: light, transform: [...place.getTranslateTransform(), { scale: light }] },
            ]}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ dot: { position: 'absolute', left: 0, top: 0, width: size, height: size, borderRadius: size / 2 } });
