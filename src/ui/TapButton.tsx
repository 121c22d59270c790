import type { ComponentProps } from 'react';
import { Button } from './Button';
import { FingerTaps } from './FingerTaps';
import { IconButton } from './IconButton';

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

interface TapIconButtonProps extends ComponentProps<typeof IconButton> {
  onPress: () => void;
}

/** The same with a picture alone. */
export const TapIconButton = ({ onPress, ...button }: TapIconButtonProps) => (
  <FingerTaps onTap={onPress} disabled={button.disabled}>
    {(press) => <IconButton {...button} onPress={press} />}
  </FingerTaps>
);
