import { useRef } from 'react';
import { Pressable as PlatformPressable, type GestureResponderEvent, type PressableProps } from 'react-native';
import { createSecondTaps, type Spot } from '../lib/secondTap';
import { useSpokenTexts } from './useSpokenTexts';

/** Where the app was touched last. */
export const secondTaps = createSecondTaps();

/** When something was touched, by the clock that all touches share. */
export const timeOf = ({ nativeEvent: { timestamp }, timeStamp }: GestureResponderEvent) => timestamp ?? timeStamp;
const spotOf = (event: GestureResponderEvent): Spot => ({ x: event.nativeEvent.pageX, y: event.nativeEvent.pageY, time: timeOf(event) });
/** Only a browser tells; a mouse means each of its clicks. */
const isMouse = ({ nativeEvent }: GestureResponderEvent) => (nativeEvent as { pointerType?: string }).pointerType === 'mouse';

/** A pressable area without the system's click: the app has sounds of its own. The second of two quick taps presses nothing. */
export function Pressable({ onPress, onPressIn, ...props }: PressableProps) {
  const landing = useRef<Spot>(null);
  return (
    <PlatformPressable
      android_disableSound
      {...props}
      {...useSpokenTexts(props)}
      onPressIn={(event) => {
        landing.current = spotOf(event);
        onPressIn?.(event);
      }}
      onPress={
        onPress &&
        ((event) => {
          // Screen readers press without touching first, and so does a tap that began before this was here.
          const second = secondTaps.isSecond(landing.current ?? spotOf(event));
          landing.current = null;
          secondTaps.note(spotOf(event));
          if (!second || isMouse(event)) onPress(event);
        })
      }
    />
  );
}
