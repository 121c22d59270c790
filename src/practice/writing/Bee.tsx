/*
 * Flies a bee along a finished ride and lets it end proud or dizzy. An effect starts for each
 * ride, asks whether motion should be reduced, and then steps through the flight frame by frame.
 * Positions go into animated values, so React renders again only when the face or the props
 * change. The face also picks the sound and the closing movement. The values are in the paper's
 * units and are scaled only while rendering.
 */
import type { AudioSource } from 'expo-audio';
import { useEffect, useEffectEvent, useState } from 'react';
import { AccessibilityInfo, Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useShortSounds } from '../../audio/shortSounds/useShortSounds';
import { beeBox, beeFigure, beeStars, beeWings, type BeeFace } from './beeArt';
import { beeAt, makesDizzy } from './beeFlight';
import { flightTime, type InkRide } from './inkRide';

/**
 * The web has no native animation driver.
 */
const useNativeDriver = Platform.OS !== 'web';
/** On the paper. */
const size = { width: 42, height: (42 / beeBox.width) * beeBox.height };
/**
 * Both the least time between two steps and the length of a glide, so one glide ends about when
 * the next begins.
 */
const stepMs = 32;

const sounds: Record<BeeFace, AudioSource> = {
  flying: require('../../../assets/sounds/beeOff.wav'),
  proud: require('../../../assets/sounds/beeProud.wav'),
  dizzy: require('../../../assets/sounds/beeDizzy.wav'),
};

const createMotion = () => ({
  /** On the paper's own box. */
  place: new Animated.ValueXY(),
  /** 1 to the right, -1 to the left. */
  side: new Animated.Value(1),
  lean: new Animated.Value(0),
  wings: new Animated.Value(0),
  joy: new Animated.Value(0),
});

/**
 * A rotation needs a string with its unit: 45 becomes 45deg.
 */
const asDegrees = (value: Animated.Value) => value.interpolate({ inputRange: [-90, 90], outputRange: ['-90deg', '90deg'] });

/** Flies once along the ride and stays where it ends, also when the paper changes its size. `scale` is how large the paper's unit is. */
export function Bee({ ride, scale }: { ride: InkRide; scale: number }) {
  const [motion] = useState(createMotion);
  // Null until the first flight starts, and nothing is drawn before that.
  const [face, setFace] = useState<BeeFace | null>(null);
  const { play } = useShortSounds(sounds);
  // An effect event, so that a new `play` does not start the flight again.
  const feel = useEffectEvent((next: BeeFace) => {
    setFace(next);
    play(next);
  });

  // `scale` is no dependency: a paper that changes its size only changes the rendered product, and
  // the flight goes on.
  useEffect(() => {
    const { place, side, lean, wings, joy } = motion;
    const beat = Animated.loop(Animated.timing(wings, { toValue: 1, duration: 110, easing: Easing.linear, useNativeDriver }));
    let frame = 0;
    // The answer about reduced motion comes later and cannot be cancelled; this keeps `fly` from
    // starting after the cleanup.
    let left = false;

    // The last step can come late: 1010 ms into a flight of 1000 gives 1.01, so `beeAt` may be
    // handed slightly more than 1. Without a point the bee stays where it was.
    const show = (fraction: number, glide: boolean) => {
      const at = beeAt(ride, fraction);
      if (!at) return;
      const toValue = { x: at.x, y: at.y };
      // Between two steps it glides, so that it never jerks.
      if (glide) Animated.timing(place, { toValue, duration: stepMs, easing: Easing.linear, useNativeDriver }).start();
      else place.setValue(toValue);
      side.setValue(at.side);
      lean.setValue(at.lean);
    };
    const end = (calm: boolean) => {
      const dizzy = makesDizzy(ride);
      beat.stop();
      lean.setValue(0);
      // With reduced motion the bee sits proud at the end, without sound or hop, even after a
      // dizzying ride.
      if (calm) {
        setFace('proud');
        return;
      }
      feel(dizzy ? 'dizzy' : 'proud');
      // The value is kept from ride to ride, so it has to go back to 0 before it runs again.
      joy.setValue(0);
      Animated.timing(joy, { toValue: 1, duration: dizzy ? 2600 : 700, easing: Easing.linear, useNativeDriver }).start();
    };
    const fly = (calm: boolean) => {
      if (left || ride.distance === 0) return;
      if (calm) {
        show(1, false);
        end(true);
        return;
      }
      const duration = flightTime(ride);
      // Taken from the first frame's own time, so waiting for that frame costs nothing of the
      // flight.
      let start: number | null = null;
      let last = 0;
      const step = (now: number) => {
        const first = start === null;
        start ??= now;
        const elapsed = now - start;
        const done = elapsed >= duration;
        // On a 60 Hz screen the frames come about 16.7 ms apart, so roughly every second one moves
        // the bee. The first and the last always do, which puts it exactly at the start and the
        // end.
        if (first || done || now - last >= stepMs) {
          last = now;
          show(elapsed / duration, !first);
          if (first) feel('flying');
        }
        if (done) end(false);
        else frame = requestAnimationFrame(step);
      };
      beat.start();
      frame = requestAnimationFrame(step);
    };
    // If the question fails, the bee flies as usual.
    AccessibilityInfo.isReduceMotionEnabled().then(fly, () => fly(false));
    return () => {
      left = true;
      cancelAnimationFrame(frame);
      beat.stop();
    };
  }, [motion, ride]);

  if (!face) return null;
  // In the transforms below, `lean` stands after the mirroring by `side`, so a bee that looks left
  // leans mirrored too.
  const { place, side, lean, wings, joy } = motion;
  const dizzy = face === 'dizzy';
  const box = { width: size.width * scale, height: size.height * scale };
  // Two hops within 700 ms: the high one peaks at 210 ms and lands at 420, the low one peaks at
  // 560.
  const hop = joy.interpolate({ inputRange: [0, 0.3, 0.6, 0.8, 1], outputRange: [0, -14 * scale, 0, -5 * scale, 0] });
  // Swings that die away over 2600 ms, the widest at 390 ms. Meanwhile the stars turn twice, shown
  // by squeezing their width from 1 to -1 and back.
  const sway = joy.interpolate({ inputRange: [0, 0.15, 0.3, 0.45, 0.6, 0.8, 1], outputRange: ['0deg', '24deg', '-22deg', '18deg', '-14deg', '8deg', '0deg'] });
  return (
    <Animated.View aria-hidden testID="bee" pointerEvents="none" style={[styles.bee, box, { marginLeft: -box.width / 2, marginTop: -box.height / 2, transform: [{ translateX: Animated.multiply(place.x, scale) }, { translateY: Animated.multiply(place.y, scale) }] }]}>
      <Animated.View style={[styles.whole, { transform: [{ translateY: dizzy ? 0 : hop }, { rotate: dizzy ? sway : '0deg' }, { scaleX: side }, { rotate: asDegrees(lean) }] }]}>
        <Animated.View style={[styles.layer, styles.wings, { transform: [{ scaleY: wings.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 0.35, 1] }) }] }]}>
          <SvgXml xml={beeWings} width="100%" height="100%" />
        </Animated.View>
        <View style={styles.layer}>
          <SvgXml xml={beeFigure(face)} width="100%" height="100%" />
        </View>
      </Animated.View>
      {dizzy && (
        <View style={[styles.stars, { height: 12 * scale, top: -4 * scale }]}>
          <Animated.View style={[styles.whole, { transform: [{ scaleX: joy.interpolate({ inputRange: [0, 0.125, 0.25, 0.375, 0.5, 0.625, 0.75, 0.875, 1], outputRange: [1, 0, -1, 0, 1, 0, -1, 0, 1] }) }] }]}>
            <SvgXml xml={beeStars} width="100%" height="100%" />
          </Animated.View>
        </View>
      )}
    </Animated.View>
  );
}

/**
 * The wings shrink towards a point of their own instead of their middle, which is set by
 * `transformOrigin`.
 */
const styles = StyleSheet.create({
  bee: { position: 'absolute', left: 0, top: 0 },
  whole: { width: '100%', height: '100%' },
  layer: { ...StyleSheet.absoluteFill },
  wings: { transformOrigin: '42% 40%' },
  stars: { position: 'absolute', left: '30%', width: '80%' },
});
