/*
 * Shows one parcel and turns a finger's moves into calls to the scene: onSelect for a tap, onLift
 * when carrying begins or ends, onDrop when it is let go. The carry's listener writes each move
 * straight into an animated value, so a render is needed only when carrying starts or stops. A
 * refused drop swings the parcel back to its slot; an accepted one leaves it where the finger did,
 * for the scene to take away.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { createCarry } from '../../../lib/carry';
import type { Spot } from '../../../lib/fingerAreas';
import { FingerButton } from '../../../ui/FingerButton';
import { glide, sway, swing } from '../../../ui/motion';
import { useReduceMotion } from '../../../ui/useReduceMotion';
import { CountingArt } from '../CountingArt';

interface ParcelProps {
  index: number;
  label: string;
  place: { x: number; y: number; size: number };
  selected: boolean;
  suggested: boolean;
  enabled: boolean;
  onSelect: () => void;
  /** A finger begins or ends to carry it. */
  onLift: (lifted: boolean) => void;
  /** Let go, at a spot of the window. Tells whether it stays there. */
  onDrop: (at: Spot) => boolean;
}

/** A parcel on the quay, to be touched or carried. */
export function Parcel({ index, label, place, selected, suggested, enabled, onSelect, onLift, onDrop }: ParcelProps) {
  const { x, y, size } = place;
  const calm = useReduceMotion();
  const [carry] = useState(createCarry);
  // Kept in state so that the same three values last through all renders; new ones would break off
  // running animations.
  const [{ way, lift, beckon }] = useState(() => ({ way: new Animated.ValueXY(), lift: new Animated.Value(0), beckon: new Animated.Value(0) }));
  const [carried, setCarried] = useState(false);

  const hold = (held: boolean) => {
    // Moves come in a stream, but the scene should hear of a lift just once.
    if (held === carried) return;
    setCarried(held);
    onLift(held);
  };
  const goHome = () => {
    hold(false);
    swing(way, { x: 0, y: 0 }, 70, 7).start();
  };
  // An effect event, so the listener can stay attached while enabled and the callbacks change and
  // still use the latest ones.
  const follow = useEffectEvent((to: Spot) => {
    if (!enabled) return;
    way.setValue(to);
    hold(true);
  });
  const tap = useEffectEvent(() => {
    // Going home does not ask for enabled: a parcel already moved must not be left astray.
    goHome();
    if (enabled) onSelect();
  });
  const drop = useEffectEvent((at: Spot) => {
    // The spot is relative to the parcel's slot, and the scene wants it in the window: 46, -60
    // from a slot at 108, 148 becomes 154, 88.
    if (enabled && onDrop({ x: x + at.x, y: y + at.y })) hold(false);
    else goHome();
  });
  const cancel = useEffectEvent(goHome);
  useEffect(
    () => carry.listen({ onCarry: (to) => follow(to), onTap: () => tap(), onDrop: (at) => drop(at), onCancel: () => cancel() }, size),
    [carry, size],
  );

  const up = selected || carried;
  useEffect(() => swing(lift, up ? 1 : 0, 120, 7).start(), [lift, up]);
  // A parcel that is chosen or in the hand has no need to beckon, and reduced motion keeps it
  // still.
  const beckons = suggested && !up && enabled && !calm;
  useEffect(() => {
    if (!beckons) return;
    const hops = sway(beckon, 420);
    hops.start();
    return () => {
      // Stopping alone would leave the parcel hanging in mid-hop, so it glides down as well.
      hops.stop();
      glide(beckon, 0, 120).start();
    };
  }, [beckon, beckons]);

  // The higher the parcel, the fainter its shadow.
  const shadow = lift.interpolate({ inputRange: [0, 1], outputRange: [0.22, 0.1] });
  // The finger's way comes before the scale, so that it is not stretched by 1.07 and the parcel
  // keeps up with the finger. Lift and hop add up: at a size of 92 a full lift is about 13 points.
  const transform = [
    ...way.getTranslateTransform(),
    { translateY: Animated.multiply(Animated.add(lift, beckon), size * -0.14) },
    { scale: lift.interpolate({ inputRange: [0, 1], outputRange: [1, 1.07] }) },
  ];
  return (
    <FingerButton
      fingers={carry.fingers}
      label={label}
      selected={selected}
      onPress={() => {
        if (enabled) onSelect();
      }}
      style={[styles.place, { left: x, top: y, width: size, height: size, zIndex: carried ? 2 : 1 }]}
      ground={
        <>
          {(suggested || selected) && <View style={[styles.light, { borderRadius: size }]} />}
          <Animated.View style={[styles.shadow, { height: size * 0.2, borderRadius: size, opacity: shadow }]} />
        </>
      }
    >
      <Animated.View style={{ transform }}>
        <CountingArt kind="box" index={index} width={size} height={size} />
      </Animated.View>
    </FingerButton>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute' },
  light: { ...StyleSheet.absoluteFill, margin: -7, backgroundColor: '#FFE9A8', opacity: 0.75, pointerEvents: 'none' },
  shadow: { position: 'absolute', left: '10%', right: '-4%', bottom: '-3%', backgroundColor: '#4A2F1D', pointerEvents: 'none' },
});
