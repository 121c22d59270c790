/*
 * A card that says why there is nothing to show, with a button only where `onPress` is given;
 * `action` alone brings none.
 */
import { AppText } from './AppText';
import { Button } from './Button';
import { Card } from './Card';
import { s } from './theme';

interface EmptyProps {
  title: string;
  body: string;
  onPress?: () => void;
  action?: string;
}

export function Empty({ title, body, onPress, action = 'Try again' }: EmptyProps) {
  return (
    <Card>
      <AppText style={s.h2}>{title}</AppText>
      <AppText style={s.body}>{body}</AppText>
      {onPress && <Button title={action} onPress={onPress} />}
    </Card>
  );
}
