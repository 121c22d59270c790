/*
 * Draws a back and an on button around an optional counter. It holds no place of its own: a press
 * reports -1 or 1, and the caller has to pass the new place back in.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '../ui/AppText';
import { Button } from '../ui/Button';
import { s } from '../ui/theme';

interface TurningProps {
  back: string;
  on: string;
  /**
   * Zero-based, while the counter adds one: place 0 of 3 reads 1/3. With a length of 0 or 1 and
   * place 0, both buttons are disabled.
   */
  place: number;
  length: number;
  /** Shows where one is. */
  counted?: boolean;
  onTurn: (by: number) => void;
}

/** Pages through pictures. */
export const Turning = ({ back, on, place, length, counted = false, onTurn }: TurningProps) => (
  <View style={styles.row}>
    <Button narrow variant="secondary" icon="arrow-back" title={back} disabled={place === 0} onPress={() => onTurn(-1)} style={styles.button} />
    {counted && <AppText translate={false} style={s.label}>{`${place + 1}/${length}`}</AppText>}
    <Button narrow variant="secondary" icon="arrow-forward" title={on} disabled={place >= length - 1} onPress={() => onTurn(1)} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 }, button: { flex: 1 } });
