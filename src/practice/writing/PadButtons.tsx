import { StyleSheet, View } from 'react-native';
import { Button } from '../../ui/Button';
import { RoundButton } from '../../ui/RoundButton';
import { C } from '../../ui/theme';

interface PadButtonsProps {
  /** Beside the paper instead of below it. */
  narrow: boolean;
  framed: boolean;
  hasInk: boolean;
  onUndo: () => void;
  onFly: () => void;
  onClear: () => void;
}

/** Take a line back, let the bee fly, begin again. */
export function PadButtons({ narrow, framed, hasInk, onUndo, onFly, onClear }: PadButtonsProps) {
  return (
    <View style={narrow ? styles.column : styles.row}>
      {!framed && <RoundButton name="arrow-undo-outline" label="Undo last stroke" disabled={!hasInk} onPress={onUndo} />}
      {narrow ? (
        <RoundButton name="play" label="Fly my bee" disabled={!hasInk} onPress={onFly} />
      ) : (
        <View style={styles.fly}>
          <Button variant="secondary" icon="play" title="Fly my bee" disabled={!hasInk} onPress={onFly} />
        </View>
      )}
      {!framed && <RoundButton name="trash-outline" label="Clear drawing" disabled={!hasInk} onPress={onClear} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  column: { gap: 10 },
  // A resting button is half transparent, and flowers grow behind it.
  fly: { flexShrink: 1, minWidth: 170, borderRadius: 16, backgroundColor: C.paper },
});
