import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { Animated } from 'react-native';
import { useMoves } from '../ui/lesson/useMoves';

/** Hops now and then while it is `on`: a child who can't read the line above sees what can be touched. */
export function Beckons({ on, children }: { on: boolean; children: ReactNode }) {
  const { style, play } = useMoves();
  const hop = useEffectEvent(() => play('hop'));
  useEffect(() => {
    if (!on) return;
    const hops = setInterval(hop, 5000);
    return () => clearInterval(hops);
  }, [on]);
  return <Animated.View style={style}>{children}</Animated.View>;
}
