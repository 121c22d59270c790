import { useState, type ReactNode } from 'react';
import { Platform, View, type GestureResponderEvent, type StyleProp, type ViewStyle } from 'react-native';
import { createFingers } from '../lib/fingers';
import { secondTaps } from './Pressable';

interface FingerTapsProps {
  onTap: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The button, which is pressed by whoever has no fingers on the screen. */
  children: ReactNode;
}

/** How far a finger may slide while it taps. */
const slide = 32;

/** For what small hands press most. A phone tells fingers apart; a browser clicks for one that is alone and still. */
export function FingerTaps({ onTap, disabled = false, style, children }: FingerTapsProps) {
  const [fingers] = useState(createFingers);
  const lift = (event: GestureResponderEvent) => {
    for (const { x, y, across, down, ms } of fingers.lift(Array.from(event.nativeEvent.changedTouches))) {
      // Or the browser would click as well.
      event.preventDefault();
      const time = event.timeStamp;
      const second = secondTaps.isSecond({ x: x - across, y: y - down, time: time - ms });
      secondTaps.note({ x, y, time });
      if (!second && !disabled && Math.hypot(across, down) <= slide) onTap();
    }
  };
  const touches = Platform.OS === 'web' && {
    onTouchStart: ({ nativeEvent }: GestureResponderEvent) => fingers.begin(Array.from(nativeEvent.changedTouches)),
    onTouchEnd: lift,
    onTouchCancel: fingers.forget,
  };
  return (
    <View {...touches} style={style}>
      {children}
    </View>
  );
}
