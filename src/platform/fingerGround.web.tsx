import { useEffect, useState, type RefObject } from 'react';
import { View, type GestureResponderEvent, type ViewProps, type ViewStyle } from 'react-native';
import type { FingerEvents } from '../lib/fingerAreas';

/** A browser tells every element of its own fingers. */
export const FingerGround = ({ apart: _, ...props }: ViewProps & { apart?: boolean }) => <View {...props} />;
export const FingerWindow = ({ scroller: _, ...props }: ViewProps & { scroller?: unknown }) => <View {...props} />;

type BrowserEvent = { nativeEvent: unknown; currentTarget: unknown };

function follow({ begin, move, end, cancel }: FingerEvents): ViewProps {
  const spotIn = (element: Element) => {
    const { left, top } = element.getBoundingClientRect();
    return ({ clientX, clientY }: PointerEvent) => ({ x: clientX - left, y: clientY - top });
  };
  const read = ({ nativeEvent, currentTarget }: BrowserEvent) => ({ event: nativeEvent as PointerEvent, element: currentTarget as Element });
  return {
    onPointerDown(browserEvent) {
      const { event, element } = read(browserEvent);
      if (event.button !== 0) return;
      // A mouse that leaves the element goes on drawing, too.
      element.setPointerCapture(event.pointerId);
      begin(event.pointerId, spotIn(element)(event));
    },
    onPointerMove(browserEvent) {
      const { event, element } = read(browserEvent);
      // A mouse that comes back without its button has let go elsewhere.
      if (!event.buttons && element.hasPointerCapture(event.pointerId)) {
        element.releasePointerCapture(event.pointerId);
        return end(event.pointerId);
      }
      // The browser gathers what a fast screen reports between two frames.
      const way = event.getCoalescedEvents?.() ?? [];
      move(event.pointerId, (way.length > 0 ? way : [event]).map(spotIn(element)));
    },
    onPointerUp: (browserEvent) => end(read(browserEvent).event.pointerId),
    onPointerCancel: (browserEvent) => cancel(read(browserEvent).event.pointerId),
    // The page neither scrolls nor grows under a finger, and a long touch selects nothing.
    style: { touchAction: 'none', userSelect: 'none' } as ViewStyle,
  };
}

const keep = (event: Event) => event.preventDefault();

export function useFingers(view: RefObject<View | null>, events: FingerEvents): ViewProps {
  const [props] = useState(() => follow(events));
  // Or the browser would take a quick line for a fling, and the next tap for the one that stops it.
  useEffect(() => {
    const element = view.current as unknown as Element | null;
    element?.addEventListener('touchstart', keep, { passive: false });
    return () => element?.removeEventListener('touchstart', keep);
  }, [view]);
  return props;
}

export type TouchHandlers = Record<'onTouchStart' | 'onTouchEnd' | 'onTouchCancel', (event: GestureResponderEvent) => void>;

export const useOwnTouches = (_view: RefObject<View | null>, handlers: TouchHandlers): Partial<TouchHandlers> => handlers;
