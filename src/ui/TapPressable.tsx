import type { ComponentProps } from 'react';
import { FingerTaps } from './FingerTaps';
import { Pressable } from './Pressable';

type FingerTapsProps = ComponentProps<typeof FingerTaps>;

interface TapPressableProps extends ComponentProps<typeof Pressable>, Pick<FingerTapsProps, 'onTouch'> {
  onPress: () => void;
  /** How the whole stands among its neighbours; `style` is its look. */
  place?: FingerTapsProps['style'];
}

/** What a child presses: it hears a finger while another one rests on the screen. */
export const TapPressable = ({ onPress, onTouch, place, ...props }: TapPressableProps) => (
  <FingerTaps onTap={onPress} onTouch={onTouch} disabled={props.disabled ?? false} style={place}>
    {(press) => <Pressable {...props} onPress={press} />}
  </FingerTaps>
);
