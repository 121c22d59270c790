import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { Animated, StyleSheet, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { Pressable } from '../Pressable';
import { useMoves } from './useMoves';

interface LivelyButtonProps extends Omit<PressableProps, 'style' | 'children' | 'onPress'> {
  /** How it answers a tap at once. */
  answers?: 'hop' | 'shake';
  /** Where that is found out elsewhere: a new record for every tap that was judged. */
  verdict?: { correct: boolean } | null;
  onPress: () => void;
  /** As high as its neighbours in the row. */
  fills?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A large thing to tap that gives way under the finger, and then hops for joy or shakes its head. */
export function LivelyButton({ answers, verdict, fills = false, style, onPress, ...props }: LivelyButtonProps) {
  const { style: moving, press: give, play } = useMoves();
  const hear = useEffectEvent(({ correct }: { correct: boolean }) => play(correct ? 'hop' : 'shake'));
  useEffect(() => {
    if (verdict) hear(verdict);
  }, [verdict]);
  const answer = () => {
    if (answers) play(answers);
    onPress();
  };
  return (
    <Animated.View style={[fills && styles.full, moving]}>
      <Pressable accessibilityRole="button" {...props} onPress={answer} onTouch={give} style={[fills && styles.full, style]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ full: { flexGrow: 1 } });
