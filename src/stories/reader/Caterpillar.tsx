/*
 * Shows a volume as a caterpillar that slides out from behind a leaf. The body is drawn once at
 * full length for the measured width; a new volume only moves it sideways, through an animated
 * value that turns into a horizontal shift. The branch hides what lies beyond its left edge.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle, Ellipse, Path } from 'react-native-svg';
import { ink, inks } from '../../pictures/palette';
import { glide } from '../../ui/motion';

const thick = 26;
/**
 * Smaller than the 24 units that a ring is wide, so neighbours overlap by 7 and leave no gaps.
 */
const step = 17;
/**
 * Both the height of the strip and the width kept free for the head at the right end.
 */
const head = 36;

/** The louder a child reads, the longer it grows. Without a level only its head looks out. */
export function Caterpillar({ volume }: { volume: number | null }) {
  const [width, setWidth] = useState(0);
  const [grown] = useState(() => new Animated.Value(0));
  // Volume is meant as a share from 0 to 1, the range that the shift is mapped from; null counts
  // as 0.
  useEffect(() => glide(grown, volume ?? 0, 110, Easing.out(Easing.quad)).start(), [grown, volume]);
  // How far the body can slide. With a width of 236 it is 200: at volume 0 only the last 36 units,
  // the head, are in view, and at 0.5 the shift is -100, so 136 are. Until the width is known it
  // is 0 and no body is drawn.
  const length = Math.max(0, width - head);
  // One more than the steps, to cover both ends: a length of 170 gives 11 rings, from 170 down to
  // 0.
  const rings = Math.ceil(length / step) + 1;
  return (
    <View aria-hidden onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.branch}>
      <View style={styles.twig} />
      {length > 0 && (
        <Animated.View style={[styles.body, { width, transform: [{ translateX: grown.interpolate({ inputRange: [0, 1], outputRange: [-length, 0] }) }] }]}>
          <Svg width={width} height={head}>
            {Array.from({ length: rings }, (_, ring) => {
              // Rings are counted from the head backwards, then reversed, so that those nearer the
              // head are painted over those behind.
              const x = length - ring * step;
              return <Ellipse key={ring} cx={x} cy={head - thick / 2 - 3} rx={12} ry={thick / 2} fill={inks.leaf[ring % 2 ? 1 : 2]} />;
            }).reverse()}
            <Path d={`M${length + 14} 10q1-7 7-8M${length + 22} 10q4-5 9-4`} stroke={inks.leaf[3]} strokeWidth={2.4} strokeLinecap="round" fill="none" />
            <Circle cx={length + 17} cy={20} r={14} fill={inks.leaf[1]} />
            <Circle cx={length + 14} cy={18} r={2.4} fill={ink} />
            <Circle cx={length + 23} cy={18} r={2.4} fill={ink} />
            <Path d={`M${length + 14} 24q5 5 9 0`} stroke={ink} strokeWidth={2} strokeLinecap="round" fill="none" />
            <Circle cx={length + 10} cy={23} r={2.6} fill={inks.rose[1]} />
          </Svg>
        </Animated.View>
      )}
      <Svg width={20} height={head} style={styles.leaf}>
        <Path d="M0 34Q-3 12 18 5Q22 27 0 34Z" fill={inks.leaf[3]} />
        <Path d="M1 33Q6 20 14 11" stroke={inks.leaf[2]} strokeWidth={1.6} strokeLinecap="round" fill="none" />
      </Svg>
    </View>
  );
}

/**
 * The leaf is rendered after the body and shares its left edge, so it covers the place where the
 * body comes out.
 */
const styles = StyleSheet.create({
  branch: { height: head, overflow: 'hidden' },
  twig: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 5, borderRadius: 3, backgroundColor: inks.earth[1] },
  // It comes out from behind it.
  leaf: { position: 'absolute', left: 0, top: 0 },
  body: { position: 'absolute', left: 0, top: 0 },
});
