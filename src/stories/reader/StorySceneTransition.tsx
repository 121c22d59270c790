import { useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { Animated } from 'react-native';
import { useDiscoveryMediaActivity } from '../../scenes/useDiscoveryMediaActivity';
import { glide } from '../../ui/motion';

interface StorySceneTransitionProps {
  /** Names what is on show: a new name lets the content rise into its place. */
  identity: string;
  children: ReactNode;
}

export function StorySceneTransition({ identity, children }: StorySceneTransitionProps) {
  const { active, reducedMotion } = useDiscoveryMediaActivity();
  const [progress] = useState(() => new Animated.Value(1));
  const shown = useRef(identity);
  // Before the new picture is painted, or it would flash at full strength first.
  useLayoutEffect(() => {
    const changed = shown.current !== identity;
    shown.current = identity;
    if (!changed || !active || reducedMotion) return;
    progress.setValue(0);
    const rise = glide(progress, 1, 240);
    rise.start();
    return () => {
      rise.stop();
      progress.setValue(1);
    };
  }, [identity, active, reducedMotion, progress]);
  const along = (start: number, end: number) => progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
  return <Animated.View style={{ flex: 1, opacity: along(0.35, 1), transform: [{ translateY: along(6, 0) }] }}>{children}</Animated.View>;
}
