/*
 * Shows a drum that a child taps to count, and that can also play a demonstration by itself. Both
 * ways end in `strike`, which moves the sticks and makes the sound, but only `tap` reports to
 * `onAct`, so demonstrated beats are not counted. `createDrum` keeps the animated values and the
 * stroke count outside React's rendering, one set for as long as the scene is mounted. A finger
 * reaches the current `tap` through `drum.listen`, while a change of `beat` sets off the
 * demonstrated strokes.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, View, useWindowDimensions, type LayoutRectangle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useObjectSound } from '../../../audio/shortSounds/useObjectSound';
import type { FingerEvents } from '../../../lib/fingerAreas';
import { Button } from '../../../ui/Button';
import { FingerButton } from '../../../ui/FingerButton';
import { glide, swing } from '../../../ui/motion';
import { drumBody, drumstick } from '../countingPictures';
import type { CountingSceneProps } from '../CountingPlay';
import { Picture } from '../Picture';
import { practiceWords } from '../practiceWords';
import { garden, gardenSight, lamp, mat } from './gardenScenery';

/** For the buttons below the drum. */
const below = 84;
/** After the voice gave the speaker back. */
const quietMs = 60;

function drumPlan(room: LayoutRectangle) {
  // `below` is in points, not units: the buttons keep their height however small the drum gets,
  // and the drawing shares what is left.
  const unit = Math.min(room.width / 300, (room.height - below) / 218);
  const spare = room.height - below - 218 * unit;
  const middle = room.x + room.width / 2;
  // Built upwards from the foot of the drum. In a room of 300 by 402, `unit` is 1 and `spare` 100,
  // so `foot` is 244, `top` 60 and the garland hangs at 26. With less than about 63 units to spare
  // the garland would leave the room and becomes null.
  const foot = room.y + room.height - below - 44 * unit - spare * 0.3;
  const size = 168 * unit;
  const top = foot - 16 * unit - size;
  const garland = top - 34 * unit;
  return {
    unit,
    garland: garland > room.y ? garland / unit : null,
    far: foot - 98 * unit,
    near: foot,
    drum: { left: middle - size / 2, top, width: size, height: size },
    lamps: [0, 1, 2].map((place) => ({ left: middle + (place * 64 - 90) * unit, top: foot - 12 * unit })),
  };
}

/** Both sticks, each at 0 in the air and at 1 on the skin. */
function createDrum() {
  const sticks = [new Animated.Value(0), new Animated.Value(0)] as const;
  const skin = new Animated.Value(0);
  // Rests at 1, where the ring is fully faded; starting at 0 would show it before the first
  // stroke.
  const ring = new Animated.Value(1);
  let strokes = 0;
  // `fingers` stays one and the same object and looks up `hear` at each touch, so `listen` can
  // swap the listener without handing new events to the button.
  let hear = () => {};
  const fingers: FingerEvents = { begin: () => hear(), move: () => undefined, end: () => undefined, cancel: () => undefined };
  return {
    sticks,
    skin,
    ring,
    fingers,
    listen(listener: () => void) {
      hear = listener;
    },
    /** Right, left, right. */
    strike() {
      // The remainder alternates the sticks: strokes 0, 1, 2 use sticks 0, 1, 0. Demonstrated
      // strokes count too, so a tap carries on from whichever stick came last.
      const stick = sticks[strokes % 2]!;
      strokes += 1;
      // The values jump to the moment of impact and only then ease back, so the hit is seen at
      // once. Setting a value also ends an animation still running on it, which lets quick taps
      // restart cleanly.
      stick.setValue(1);
      skin.setValue(1);
      ring.setValue(0);
      swing(stick, 0, 60, 6).start();
      swing(skin, 0, 140, 5).start();
      glide(ring, 1, 620, Easing.out(Easing.quad)).start();
    },
  };
}

export function DrumScene({ attempt, language, room, enabled, speaking, beats, onAct, onHush, onDemonstrate }: CountingSceneProps) {
  const { width, height } = useWindowDimensions();
  const { taps, checked } = attempt;
  const { playing, beat } = beats;
  const words = practiceWords[language];
  const sounds = useObjectSound();
  const [drum] = useState(createDrum);
  const open = enabled && !playing && !checked;

  const strike = () => {
    drum.strike();
    // With the voice silent the sound plays at once. Otherwise the voice is hushed first and the
    // sound waits `quietMs`, while the stick has already moved.
    if (!speaking) return void sounds.play('wood');
    onHush();
    setTimeout(() => sounds.play('wood'), quietMs);
  };
  const tap = () => {
    // `open` is tested first, so during a demonstration or after the check `onAct` is not even
    // asked. The drum moves only for a tap that was accepted.
    if (open && onAct({ type: 'tap' })) strike();
  };
  // An effect event sees the latest props, so the listener is set once per drum and still never
  // works with an old `attempt`.
  const tapped = useEffectEvent(tap);
  useEffect(() => drum.listen(() => tapped()), [drum]);
  const demonstrated = useEffectEvent(strike);
  useEffect(() => {
    // `beat` returns to 0 when the demonstration stops, and that change must not strike. Steps to
    // 1, 2 and 3 do.
    if (beat > 0) demonstrated();
  }, [beat]);

  const plan = drumPlan(room);
  const { unit } = plan;
  const sight = gardenSight({ width, height }, room, plan);
  const size = plan.drum.width;
  // Transforms work from the last entry to the first: the stick is mirrored, then turned, then
  // moved. With `size` 168, stick 1 in the air is 16.8 to the right, 33.6 up and turned by 16
  // degrees; at 1 all three are zero and it lies on the skin.
  const stick = (side: 0 | 1) => {
    const turn = side ? 1 : -1;
    const place = { left: size * (side ? 0.54 : 0.46) - size / 2, top: size * 0.3 - size / 2 };
    const transform = [
      { translateX: drum.sticks[side].interpolate({ inputRange: [0, 1], outputRange: [turn * size * 0.1, 0] }) },
      { translateY: drum.sticks[side].interpolate({ inputRange: [0, 1], outputRange: [size * -0.2, 0] }) },
      { rotate: drum.sticks[side].interpolate({ inputRange: [0, 1], outputRange: [`${turn * 16}deg`, '0deg'] }) },
      { scaleX: turn },
    ];
    return (
      <Animated.View style={[styles.thing, place, { transform }]}>
        <SvgXml xml={`<svg xmlns="http://www.w3.org/2000/svg" viewBox="-50 -50 100 100">${drumstick}</svg>`} width={size} height={size} />
      </Animated.View>
    );
  };
  // The lamps have two readings. During a demonstration just the lamp of the current beat is lit;
  // otherwise as many are lit as there are taps, and taps past the third change nothing.
  return (
    <View style={styles.scene}>
      <Picture width={sight.width} height={sight.height} unit={unit}>
        {garden(sight, plan.garland) + mat(sight)}
      </Picture>
      <FingerButton fingers={drum.fingers} label={words.drum} disabled={!open} onPress={tap} style={[styles.thing, plan.drum]}>
        <Animated.View
          style={[
            styles.ring,
            {
              opacity: drum.ring.interpolate({ inputRange: [0, 1], outputRange: [0.9, 0] }),
              transform: [{ scale: drum.ring.interpolate({ inputRange: [0, 1], outputRange: [0.8, 1.5] }) }],
            },
          ]}
        />
        <Animated.View
          style={{
            transformOrigin: 'bottom',
            transform: [
              { scaleX: drum.skin.interpolate({ inputRange: [0, 1], outputRange: [1, 1.05] }) },
              { scaleY: drum.skin.interpolate({ inputRange: [0, 1], outputRange: [1, 0.93] }) },
            ],
          }}
        >
          <SvgXml xml={`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">${drumBody}</svg>`} width={size} height={size} />
        </Animated.View>
        {stick(0)}
        {stick(1)}
      </FingerButton>
      {plan.lamps.map((place, index) => (
        <Picture key={index} width={60} height={62} unit={unit * 0.86} {...place}>
          {lamp(playing ? beat === index + 1 : taps > index)}
        </Picture>
      ))}
      {!checked && (
        <View style={[styles.buttons, { left: room.x, width: room.width, top: room.y + room.height - below, height: below }]}>
          <Button title={words.demonstration} icon="musical-notes" disabled={playing} onPress={onDemonstrate} style={styles.share} />
          <Button title={words.done} icon="checkmark" disabled={taps === 0 || playing} onPress={() => onAct({ type: 'check' })} style={styles.share} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  scene: { flex: 1, overflow: 'hidden' },
  thing: { position: 'absolute' },
  ring: { position: 'absolute', left: '8%', right: '8%', top: '18%', height: '40%', borderRadius: 999, borderWidth: 4, borderColor: '#FFF3C4' },
  buttons: { position: 'absolute', flexDirection: 'row', alignItems: 'flex-end', gap: 10 },
  share: { flex: 1 },
});
