import type { ComponentProps } from 'react';
import { Button } from './Button';
import { FingerTaps } from './FingerTaps';

type FingerTapsProps = ComponentProps<typeof FingerTaps>;

interface TapButtonProps extends ComponentProps<typeof Button>, Pick<FingerTapsProps, 'onTouch' | 'style'> {
  onPress: () => void;
}

/** A child's button: it hears a finger while another one rests on the screen. */
export const TapButton = ({ onPress, onTouch, style, ...button }: TapButtonProps) => (
  <FingerTaps onTap={onPress} onTouch={onTouch} disabled={button.disabled || button.loading} style={style}>
    {(press) => <Button {...button} onPress={press} />}
  </FingerTaps>
);
