import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useMoves } from './useMoves';

/** Something to look at that feels a finger, and hops when it is let go. It is no button: nothing else happens. */
export function Toy({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  const { style: moving, press, play } = useMoves();
  return (
    <Animated.View
      onTouchStart={() => press(true)}
      onTouchCancel={() => press(false)}
      onTouchEnd={() => {
        press(false);
        play('hop');
      }}
      style={[style, moving]}
    >
      {children}
    </Animated.View>
  );
}
