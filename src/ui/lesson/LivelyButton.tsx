import type { ReactNode } from 'react';
import { Animated, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { Pressable } from '../Pressable';
import { useMoves } from './useMoves';

interface LivelyButtonProps extends Omit<PressableProps, 'style' | 'children'> {
  /** How it answers a tap. */
  answers: 'hop' | 'shake';
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A large thing to tap that gives way under the finger, and then hops for joy or shakes its head. */
export function LivelyButton({ answers, style, onPress, ...props }: LivelyButtonProps) {
  const { style: moving, press, play } = useMoves();
  return (
    <Animated.View style={moving}>
      <Pressable
        accessibilityRole="button"
        {...props}
        onPressIn={() => press(true)}
        onPressOut={() => press(false)}
        onPress={(event) => {
          play(answers);
          onPress?.(event);
        }}
        style={style}
      />
    </Animated.View>
  );
}
