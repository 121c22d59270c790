import type { ReactNode } from 'react';
import type { PressableProps, StyleProp, ViewStyle } from 'react-native';
import { FingerTaps } from '../FingerTaps';
import { Pressable } from '../Pressable';
import { useMoves } from './useMoves';

interface LivelyButtonProps extends Omit<PressableProps, 'style' | 'children' | 'onPress'> {
  /** How it answers a tap. */
  answers: 'hop' | 'shake';
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A large thing to tap that gives way under the finger, and then hops for joy or shakes its head. */
export function LivelyButton({ answers, style, onPress, disabled, ...props }: LivelyButtonProps) {
  const { style: moving, press: give, play } = useMoves();
  const answer = () => {
    play(answers);
    onPress();
  };
  return (
    <FingerTaps onTap={answer} onTouch={give} disabled={disabled ?? false} style={moving}>
      {(press) => <Pressable accessibilityRole="button" disabled={disabled} {...props} onPress={press} style={style} />}
    </FingerTaps>
  );
}
