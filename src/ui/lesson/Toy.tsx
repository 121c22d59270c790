import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useMoves } from './useMoves';

/** Something to look at that hops when it is touched. It is no button: nothing else happens. */
export function Toy({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  const { style: moving, play } = useMoves();
  return (
    <Animated.View onTouchStart={() => play('hop')} style={moving}>
      <Animated.View style={style}>{children}</Animated.View>
    </Animated.View>
  );
}
