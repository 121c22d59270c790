import { useRef, useState, type KeyboardEvent } from 'react';
import { Pressable as PlatformPressable, type PressableProps as PlatformProps, type View } from 'react-native';
import { showsState } from '../lib/secondTap';
import { useOwnTouches } from '../platform/fingerGround';
import { createFingerTaps, isFingerClick } from './fingerTaps';
import { useSpokenTexts } from './useSpokenTexts';

export interface PressableProps extends PlatformProps {
  /** The first finger lands, or the last one leaves. */
  onTouch?: (down: boolean) => void;
  /** On for what builds up tap by tap. */
  everyTap?: boolean;
}

const describe = (props: PlatformProps, thing: View | null) => ({
  name: props.accessibilityLabel ?? props['aria-label'] ?? thing?.textContent ?? '',
  hasState: showsState((state) => Reflect.get(props, state) !== undefined),
});

const ticked = new Set(['checkbox', 'radio', 'switch', 'tab']);

/** A browser's space bar presses buttons alone; on what is ticked or chosen it would scroll the page away. */
function pressBySpace(event: KeyboardEvent<HTMLElement>) {
  if (event.key !== ' ' || event.target !== event.currentTarget) return;
  event.preventDefault();
  if (!event.repeat) event.currentTarget.click();
}

/**
 * What anybody presses, without the system's click: the app has sounds of its own. It hears each finger for itself, since the
 * platform's presses know only one at a time: a thumb that rests on one thing would keep a child from tapping another. They
 * speak for a mouse, a key and a screen reader. Brisk taps on one spot press what the first one meant, and nothing else.
 */
export function Pressable({ onPress, onTouch, everyTap = false, ...props }: PressableProps) {
  const thing = useRef<View>(null);
  const [taps] = useState(createFingerTaps);
  const follow = (fingersChange: () => void) => {
    const before = taps.isTouched();
    fingersChange();
    if (taps.isTouched() !== before) onTouch?.(!before);
  };
  const touches = useOwnTouches(thing, {
    onTouchStart: (event) => follow(() => onPress && !props.disabled && taps.land(event, thing.current, describe(props, thing.current))),
    onTouchEnd(event) {
      let tapped = false;
      follow(() => (tapped = taps.lift(event, everyTap)));
      if (tapped && !props.disabled) onPress?.(event);
    },
    onTouchCancel: () => follow(taps.forget),
  });
  return (
    <PlatformPressable
      android_disableSound
      {...props}
      {...useSpokenTexts(props)}
      {...touches}
      {...(ticked.has(props.role ?? props.accessibilityRole ?? '') && { onKeyDown: pressBySpace })}
      ref={thing}
      onPress={
        onPress &&
        ((event) => {
          if (!isFingerClick(event) && !taps.isTouched() && !taps.isJustLifted()) onPress(event);
        })
      }
    />
  );
}
