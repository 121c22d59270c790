import { createContext, use, useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { View } from 'react-native';

/** Scrolls a screen so far that the whole thing shows, or all but its lowest points. */
export const Sight = createContext<(thing: View | null, allBut?: number) => void>(() => undefined);

interface InSightProps {
  /** Its turn has come. */
  when?: boolean;
  /** How much below it belongs to it. */
  below?: number;
  children: ReactNode;
}

/** What a child needs next comes into sight by itself: who can't read doesn't search below the screen's edge. */
export function InSight({ when = true, below = 0, children }: InSightProps) {
  const thing = useRef<View>(null);
  const show = use(Sight);
  const come = useEffectEvent(() => show(thing.current, -below));
  useEffect(() => {
    if (when) come();
  }, [when]);
  return (
    <View ref={thing} collapsable={false}>
      {children}
    </View>
  );
}
