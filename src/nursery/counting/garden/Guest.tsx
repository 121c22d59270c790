/*
 * Draws one guest as a button and lets it hop when its tea arrives. `served` and `drinks` come at
 * different times: the first closes the button as soon as the cup is promised, the second changes
 * the picture and starts the hop. Touch and hop both drive the one value `joy`, which stretches
 * the figure.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { glide, swing } from '../../../ui/motion';
import { Pressable } from '../../../ui/Pressable';
import { useReduceMotion } from '../../../ui/useReduceMotion';
import { CountingArt } from '../CountingArt';

interface GuestProps {
  index: number;
  label: string;
  place: { x: number; y: number; size: number };
  /** A cup is on its way, or there. */
  served: boolean;
  drinks: boolean;
  suggested: boolean;
  enabled: boolean;
  onServe: () => void;
}

/** Somebody at the table who would like some tea. */
export function Guest({ index, label, place: { x, y, size }, served, drinks, suggested, enabled, onServe }: GuestProps) {
  const calm = useReduceMotion();
  const [joy] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // With reduced motion the hop is left out, but the picture still changes, since it depends on
    // `drinks` alone.
    if (!drinks || calm) return;
    Animated.sequence([glide(joy, 1, 130), swing(joy, 0, 90, 4)]).start();
  }, [joy, drinks, calm]);

  // At rest `joy` is 0, midway, and both scales are 1. A finger takes it to -0.7: about 1.03 wide
  // and 0.94 high. The hop's peak at 1 gives 0.96 and 1.09. The origin at the bottom keeps the
  // guest on the seat meanwhile.
  const stretch = [
    { scaleX: joy.interpolate({ inputRange: [-1, 1], outputRange: [1.04, 0.96] }) },
    { scaleY: joy.interpolate({ inputRange: [-1, 1], outputRange: [0.91, 1.09] }) },
  ];
  return (
    <View style={[styles.place, { left: x, top: y, width: size, height: size }]}>
      {suggested && <View style={[styles.light, { borderRadius: size }]} />}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        aria-disabled={served}
        disabled={served || !enabled}
        onPress={onServe}
        onTouch={(down) => !served && swing(joy, down ? -0.7 : 0, 160, 7).start()}
      >
        <Animated.View style={[styles.seated, { transform: stretch }]}>
          <CountingArt kind="guest" index={index} served={drinks} width={size} height={size} />
        </Animated.View>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute' },
  seated: { transformOrigin: 'bottom' },
  light: { ...StyleSheet.absoluteFill, margin: -4, marginBottom: 10, backgroundColor: '#FFE08A', opacity: 0.85 },
});
