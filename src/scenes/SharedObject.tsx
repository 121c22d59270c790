/*
 * Makes one object that a finger can carry, and reports what happens to the parent, which owns its
 * place. Events from carry run through follow, tap, drop and cancel; these move the inner view by
 * way and enlarge it by lift. Travels, around it, handles the trip from one place to the next.
 * Accessibility actions skip the dragging and go straight to onAction.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { createCarry } from '../lib/carry';
import { FingerButton } from '../ui/FingerButton';
import { glide, swing } from '../ui/motion';
import { LearningObject } from './LearningObject';
import { Travels, type Place } from './Travels';

interface SharedObjectProps {
  object: string;
  name: string;
  hint: string;
  actions: readonly { name: string; label: string }[];
  place: Place;
  size: number;
  room: number;
  enabled: boolean;
  onTouch: () => void;
  /** A finger begins or ends to carry it. */
  onLift: (lifted: boolean) => void;
  /** Where the finger is, on the board. */
  onMove: (at: Place) => void;
  onDrop: (at: Place) => void;
  onAction: (name: string) => void;
}

/** One of the things that are shared out: a finger carries it from place to place. */
export function SharedObject({ object, name, hint, actions, place, size, room, enabled, onTouch, onLift, onMove, onDrop, onAction }: SharedObjectProps) {
  const [carry] = useState(createCarry);
  // Both animated values are made once and kept in state, so a render in the middle of a drag does
  // not reset them.
  const [{ way, lift }] = useState(() => ({ way: new Animated.ValueXY(), lift: new Animated.Value(0) }));
  const [carried, setCarried] = useState(false);
  const [released, setReleased] = useState<Place | null>(null);

  // The carried test pairs each onLift(true) with a single onLift(false), and makes a plain tap or
  // cancel harmless here.
  const finish = () => {
    if (!carried) return;
    setCarried(false);
    onLift(false);
    glide(lift, 0, 380).start();
  };
  // The offset counts from the resting place, and the parent is told the middle of the thing. At
  // place (40, 20) with size 50, an offset of (10, 5) gives (75, 50). The first movement also
  // marks it as carried; while disabled nothing is marked, so a later drop is ignored.
  const follow = useEffectEvent((to: Place) => {
    if (!enabled) return;
    way.setValue(to);
    onMove({ x: place.x + to.x + size / 2, y: place.y + to.y + size / 2 });
    if (carried) return;
    setCarried(true);
    onLift(true);
    swing(lift, 1, 160, 8).start();
  });
  const tap = useEffectEvent(() => {
    onTouch();
    finish();
    swing(way, { x: 0, y: 0 }, 90, 9).start();
  });
  const cancel = useEffectEvent(() => {
    finish();
    glide(way, { x: 0, y: 0 }, 120).start();
  });
  // Hands the thing over from way to Travels without a jump. With place (40, 20) and a last offset
  // of (100, 60), released becomes (140, 80), just where it was seen, and way can go back to zero.
  // released has to be set along with the parent's change of place, because Travels reads it when
  // its target changes.
  const drop = useEffectEvent((at: Place, to: Place) => {
    if (!carried) return;
    setReleased({ x: place.x + to.x, y: place.y + to.y });
    way.setValue({ x: 0, y: 0 });
    finish();
    onDrop({ x: place.x + at.x, y: place.y + at.y });
  });
  // The drop event brings a point but no offset, so last remembers the latest one. The handlers
  // are effect events: they see current props although the listener is renewed just for a new
  // carry or size.
  useEffect(() => {
    let last = { x: 0, y: 0 };
    return carry.listen(
      {
        onCarry: (to) => {
          last = to;
          follow(to);
        },
        onTap: () => tap(),
        onDrop: (at) => drop(at, last),
        onCancel: () => cancel(),
      },
      size,
    );
  }, [carry, size]);

  const transform = [...way.getTranslateTransform(), { scale: lift.interpolate({ inputRange: [0, 1], outputRange: [1, 1.3] }) }];
  return (
    <Travels to={place} room={room} from={released} style={carried && styles.carried}>
      <FingerButton
        fingers={carry.fingers}
        label={name}
        accessibilityHint={hint}
        accessibilityActions={actions}
        onAccessibilityAction={({ nativeEvent }) => enabled && onAction(nativeEvent.actionName)}
        disabled={!enabled}
        onPress={onTouch}
        style={{ width: size, height: size }}
      >
        <Animated.View aria-hidden style={[styles.thing, { width: size, height: size, transform }]}>
          <LearningObject object={object} size={size * 0.88} />
        </Animated.View>
      </FingerButton>
    </Travels>
  );
}

const styles = StyleSheet.create({ carried: { zIndex: 3 }, thing: { alignItems: 'center', justifyContent: 'center' } });
