import { useRef, useState, type ReactNode } from 'react';
import { View, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import type { FingerEvents } from '../lib/fingerAreas';
import { useFingers } from '../platform/fingerGround';
import { Pressable } from './Pressable';

interface FingerButtonProps extends Pick<PressableProps, 'accessibilityHint' | 'accessibilityActions' | 'onAccessibilityAction'> {
  /** What each finger does; stays the same. */
  fingers: FingerEvents;
  label: string;
  selected?: boolean;
  disabled?: boolean;
  /** Pressed without a finger: by a key or a screen reader. */
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** Lies below the button and takes no touches. */
  ground?: ReactNode;
  children: ReactNode;
}

/** A phone also takes a finger for a press. */
const alsoPressedMs = 350;

function heardFingers(fingers: FingerEvents) {
  let lifted = -alsoPressedMs;
  return {
    isJustLifted: () => performance.now() - lifted < alsoPressedMs,
    events: {
      ...fingers,
      end(finger) {
        lifted = performance.now();
        fingers.end(finger);
      },
    } satisfies FingerEvents,
  };
}

/** A thing that follows the fingers on it, and is a button for everybody else. */
export function FingerButton({ fingers, label, selected, disabled = false, onPress, style, ground, children, ...props }: FingerButtonProps) {
  const view = useRef<View>(null);
  const [{ events, isJustLifted }] = useState(() => heardFingers(fingers));
  const touches = useFingers(view, events);
  return (
    <View ref={view} collapsable={false} {...touches} style={[touches.style, style]}>
      {ground}
      <Pressable
        {...props}
        accessibilityRole="button"
        accessibilityLabel={label}
        aria-selected={selected}
        aria-disabled={disabled}
        disabled={disabled}
        onPress={() => {
          if (!isJustLifted()) onPress();
        }}
      >
        {children}
      </Pressable>
    </View>
  );
}
