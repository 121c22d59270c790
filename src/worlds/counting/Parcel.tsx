/*
 * Shows one parcel on the quay that can be dragged, tapped or pressed. Finger movements go through
 * carry, which reports them to the handlers here, while presses by other means, such as a screen
 * reader, arrive at the Pressable. Since one touch may reach both, the time of the last finger
 * gesture is kept and a press soon after it is ignored. The parcel itself decides nothing about
 * its place: onDrop answers whether it may stay where it was let go.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { Spot } from '../../lib/fingerAreas';
import { useFingers } from '../../platform/fingerGround';
import { Pressable } from '../../ui/Pressable';
import { useReduceMotion } from '../../ui/useReduceMotion';
import { createCarry } from './carry';
import { CountingArt } from './CountingArt';
import { glide, sway, swing } from './motion';

interface ParcelProps {
  index: number;
  label: string;
  place: { x: number; y: number; size: number };
  selected: boolean;
  suggested: boolean;
  enabled: boolean;
  onSelect: () => void;
  /** While a finger carries it. */
  onLift: (lifted: boolean) => void;
  /** Let go, at a spot of the window. Tells whether it stays there. */
  onDrop: (at: Spot) => boolean;
}

/** A phone also takes a finger for a press. */
const alsoPressedMs = 350;

/** A parcel on the quay, to be touched or carried. */
export function Parcel({ index, label, place, selected, suggested, enabled, onSelect, onLift, onDrop }: ParcelProps) {
  const { x, y, size } = place;
  const calm = useReduceMotion();
  const view = useRef<View>(null);
  const [carry] = useState(createCarry);
  const [{ way, lift, beckon }] = useState(() => ({ way: new Animated.ValueXY(), lift: new Animated.Value(0), beckon: new Animated.Value(0) }));
  // Starts far enough in the past that a press right after mounting is not mistaken for the echo
  // of a finger.
  const lifted = useRef(-alsoPressedMs);
  const [carried, setCarried] = useState(false);

  // Ends a carry but leaves the parcel where the finger left it. That is enough for an accepted
  // drop, after which the scene stops rendering it on the quay.
  const settle = () => {
    lifted.current = performance.now();
    setCarried(false);
    onLift(false);
  };
  // Also springs back to the quay, for a tap, a cancelled gesture or a refused drop.
  const goHome = () => {
    settle();
    swing(way, { x: 0, y: 0 }, 70, 7).start();
  };
  const follow = useEffectEvent((to: Spot) => {
    if (!enabled) return;
    way.setValue(to);
    // Only the first movement gets past this, so onLift(true) is called once for each carry and
    // not at every step.
    if (carried) return;
    setCarried(true);
    onLift(true);
  });
  const tap = useEffectEvent(() => {
    // Besides undoing a slight shift, this stamps the time, so the press that may follow does not
    // select a second time.
    goHome();
    if (enabled) onSelect();
  });
  const drop = useEffectEvent((at: Spot) => {
    // The spot is relative to the parcel's place, so x and y are added before the scene judges it.
    // While disabled the scene is not asked and the parcel goes home.
    if (enabled && onDrop({ x: x + at.x, y: y + at.y })) settle();
    else goHome();
  });
  const cancel = useEffectEvent(goHome);
  // The handlers call effect events, so they see current props and state although the subscription
  // is renewed only when size changes.
  useEffect(
    () => carry.listen({ onCarry: (to) => follow(to), onTap: () => tap(), onDrop: (at) => drop(at), onCancel: () => cancel() }, size),
    [carry, size],
  );

  const up = selected || carried;
  useEffect(() => swing(lift, up ? 1 : 0, 120, 7).start(), [lift, up]);
  // Under reduced motion the parcel does not hop, but the light behind it still marks the
  // suggestion.
  const beckons = suggested && !up && enabled && !calm;
  useEffect(() => {
    if (!beckons) return;
    const hops = sway(beckon, 420);
    hops.start();
    // Stopping alone would leave the parcel hanging in mid-hop, so it also glides back down.
    return () => {
      hops.stop();
      glide(beckon, 0, 120).start();
    };
  }, [beckon, beckons]);

  const fingers = useFingers(view, carry.fingers);
  // collapsable={false} keeps a real native view behind the ref on Android. The higher zIndex
  // lifts a carried parcel above its neighbours.
  return (
    <View ref={view} collapsable={false} {...fingers} style={[fingers.style, styles.place, { left: x, top: y, width: size, height: size, zIndex: carried ? 2 : 1 }]}>
      {(suggested || selected) && <View style={[styles.light, { borderRadius: size }]} />}
      <Animated.View style={[styles.shadow, { bottom: size * -0.03, borderRadius: size, height: size * 0.2, opacity: lift.interpolate({ inputRange: [0, 1], outputRange: [0.2, 0.1] }) }]} />
      <Animated.View
        style={{
          transform: [
            ...way.getTranslateTransform(),
            { translateY: Animated.add(Animated.multiply(lift, size * -0.13), Animated.multiply(beckon, size * -0.16)) },
            { scale: lift.interpolate({ inputRange: [0, 1], outputRange: [1, 1.07] }) },
          ],
        }}
      >
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={label}
          aria-selected={selected}
          onPress={() => {
            // After a finger tap at 1000 ms, a press at 1200 is dropped, since 200 is not above
            // 350; one at 1400 selects.
            if (enabled && performance.now() - lifted.current > alsoPressedMs) onSelect();
          }}
        >
          <CountingArt kind="box" index={index} width={size} height={size} />
        </Pressable>
      </Animated.View>
    </View>
  );
}

/**
 * The negative margin lets the light reach 7 beyond the parcel on each side, where it shows as a
 * rim.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute' },
  light: { ...StyleSheet.absoluteFill, margin: -7, backgroundColor: '#FFE9A8', opacity: 0.75 },
  shadow: { position: 'absolute', left: '6%', right: '0%', backgroundColor: '#4A2F1D' },
});
