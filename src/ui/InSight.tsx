import { createContext, use, useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { View } from 'react-native';

/**
 * Scrolls a screen so far that the whole thing shows, or all but its lowest points; with `above` also back up, so that as much
 * as possible of what stands above it shows, too.
 */
export const Sight = createContext<(thing: View | null, allBut?: number, above?: boolean) => void>(() => undefined);

interface InSightProps {
  /** Its turn has come; another number, and it comes again. */
  when?: boolean | number;
  /** How much below it belongs to it. */
  below?: number;
  /** It belongs to what stands above it. */
  above?: boolean;
  children: ReactNode;
}

/** What a child needs next comes into sight by itself: who can't read doesn't search below the screen's edge. */
export function InSight({ when = true, below = 0, above = false, children }: InSightProps) {
  const thing = useRef<View>(null);
  const show = use(Sight);
  const come = useEffectEvent(() => show(thing.current, -below, above));
  useEffect(() => {
    if (when) come();
  }, [when]);
  return (
    <View ref={thing} collapsable={false}>
      {children}
    </View>
  );
}
