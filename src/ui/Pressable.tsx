import { Pressable as PlatformPressable, type PressableProps } from 'react-native';
import { useSpokenTexts } from './useSpokenTexts';

/** A pressable area without the system's click: the app has sounds of its own. */
export function Pressable(props: PressableProps) {
  return <PlatformPressable android_disableSound {...props} {...useSpokenTexts(props)} />;
}
