/*
 * Remounts its children under a new key whenever the page number changes, and lets the new leaf
 * fade and slide into place. Anything the children keep in their own state starts afresh with each
 * page.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing } from 'react-native';
import { glide } from '../../ui/motion';
import { useReduceMotion } from '../../ui/useReduceMotion';

interface PageTurnProps {
  page: number;
  children: ReactNode;
}

/** A new page slides in from the side that it was turned from. */
export function PageTurn({ page, children }: PageTurnProps) {
  const calm = useReduceMotion();
  const [{ shown, from }, setTurn] = useState({ shown: page, from: 0 });
  // Set during render, so React renders again at once with the new turn; the condition ends the
  // loop. From page 2 to 3 gives 1, from 3 to 2 gives -1.
  if (shown !== page) setTurn({ shown: page, from: Math.sign(page - shown) });
  return (
    <Leaf key={shown} from={calm ? 0 : from}>
      {children}
    </Leaf>
  );
}

function Leaf({ from, children }: { from: number; children: ReactNode }) {
  // Without a direction, as on the first page or with reduced motion, the leaf starts at rest.
  const [settled] = useState(() => new Animated.Value(from ? 0 : 1));
  useEffect(() => {
    const slide = glide(settled, 1, 280, Easing.out(Easing.cubic));
    slide.start();
    return () => slide.stop();
  }, [settled]);
  // With from at 1, the leaf starts 28 to the right at opacity 0.3.
  const along = (start: number, end: number) => settled.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
  return <Animated.View style={{ opacity: along(0.3, 1), transform: [{ translateX: along(from * 28, 0) }] }}>{children}</Animated.View>;
}
