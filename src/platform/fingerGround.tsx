import { createContext, use, useEffect, useState, type RefObject } from 'react';
import { View, type ViewProps } from 'react-native';
import { createFingerAreas, type FingerEvents } from '../lib/fingerAreas';

const Ground = createContext<ReturnType<typeof createFingerAreas> | null>(null);

/** Below a whole screen, so that it hears every finger on it. */
export function FingerGround(props: ViewProps) {
  const [areas] = useState(createFingerAreas);
  return (
    <Ground value={areas}>
      <View
        {...props}
        onTouchStart={({ nativeEvent }) => areas.begin(nativeEvent.changedTouches)}
        onTouchMove={({ nativeEvent }) => areas.move(nativeEvent.changedTouches)}
        onTouchEnd={({ nativeEvent }) => areas.end(nativeEvent.changedTouches)}
        onTouchCancel={areas.cancel}
      />
    </Ground>
  );
}

/** Holds its touches against everything that scrolls or wants to take them over. */
const keepsTouches: ViewProps = {
  onStartShouldSetResponder: () => true,
  onMoveShouldSetResponder: () => true,
  onResponderTerminationRequest: () => false,
};

/** What a view needs to follow each finger that lands on it. `events` stays the same. */
export function useFingers(view: RefObject<View | null>, events: FingerEvents): ViewProps {
  const ground = use(Ground);
  useEffect(
    () =>
      ground?.add({
        events,
        box() {
          let found = null;
          // Answers at once.
          view.current?.measure((_x, _y, width, height, left, top) => (found = { left, top, width, height }));
          return found;
        },
      }),
    [ground, view, events],
  );
  return keepsTouches;
}
