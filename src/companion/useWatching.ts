import { useRef, useState } from 'react';
import type { GestureResponderEvent, View } from 'react-native';
import type { StagePoint } from './channel';
import { gazeAt } from './gaze';

/** A companion that watches a child at work: its eyes go to what was touched last. */
export function useWatching(atFirst: StagePoint) {
  const stage = useRef<View>(null);
  const [gazeTarget, setGazeTarget] = useState(atFirst);
  return {
    /** For the view that the companion is in. */
    stage,
    gazeTarget,
    /** For what it watches, as `onTouchStart`. */
    watch({ nativeEvent: { changedTouches } }: GestureResponderEvent) {
      const finger = changedTouches[0];
      if (!finger) return;
      const place = { x: finger.pageX, y: finger.pageY };
      stage.current?.measureInWindow((x, y, width, height) => setGazeTarget(gazeAt(place, { x, y, width, height })));
    },
  };
}
