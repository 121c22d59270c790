import { useId } from 'react';
import { Pressable as PlatformPressable, type GestureResponderEvent, type PressableProps } from 'react-native';
import { useSpokenTexts } from './useSpokenTexts';

let last = { on: '', time: 0, x: 0, y: 0 };

/** Small fingers tap twice. The second tap must not press what the first one has brought under the finger. */
function isStrayTap(on: string, { nativeEvent, timeStamp }: GestureResponderEvent) {
  const { pageX: x, pageY: y, timestamp: time = timeStamp, pointerType = 'touch' } = nativeEvent as typeof nativeEvent & { pointerType?: string };
  const stray = pointerType === 'touch' && on !== last.on && time - last.time < 350 && Math.hypot(x - last.x, y - last.y) < 24;
  if (!stray) last = { on, time, x, y };
  return stray;
}

/** A pressable area without the system's click: the app has sounds of its own. */
export function Pressable({ onPress, ...props }: PressableProps) {
  const id = useId();
  return (
    <PlatformPressable
      android_disableSound
      {...props}
      {...useSpokenTexts(props)}
      onPress={onPress && ((event) => (isStrayTap(id, event) ? undefined : onPress(event)))}
    />
  );
}
