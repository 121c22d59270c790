import type { ReactNode } from 'react';
import { Animated, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { Pressable } from '../Pressable';
import { useMoves } from './useMoves';
import { useTaps } from './useTaps';

interface LivelyButtonProps extends Omit<PressableProps, 'style' | 'children' | 'onPress'> {
  /** How it answers a tap. */
  answers: 'hop' | 'shake';
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A large thing to tap that gives way under the finger, and then hops for joy or shakes its head. */
export function LivelyButton({ answers, style, onPress, disabled, ...props }: LivelyButtonProps) {
  const { style: moving, press, play } = useMoves();
  const { thing, fingers, tap } = useTaps(() => {
    play(answers);
    onPress();
  }, press);
  return (
    <Animated.View ref={thing} style={moving} {...(!disabled && fingers)}>
      <Pressable
        accessibilityRole="button"
        disabled={disabled}
        {...props}
        onPress={tap}
        style={style}
      />
    </Animated.View>
  );
}
