/*
 * Draws the controls for a counting round and the notices about trouble. The row has two states,
 * decided by result alone: while it is null the child can hear the prompt or ask for help, and
 * once it holds text, that text stands beside a replay button. Nothing is kept here, so every
 * press goes back to the caller through a callback.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Arrives } from '../../ui/lesson/Arrives';
import { LargeText } from '../../ui/lesson/LargeText';
import { Notice } from '../../ui/Notice';
import { C, s } from '../../ui/theme';
import type { practiceWords } from './practiceWords';

type Words = (typeof practiceWords)[keyof typeof practiceWords];

interface CountingButtonsProps {
  words: Words;
  /** What became of the round; null while it is played. */
  result: string | null;
  hinting: boolean;
  /** One below the other. */
  stacked: boolean;
  onHear: () => void;
  onHelp: () => void;
  onReplay: () => void;
}

/** One row of the same height, whatever it says: the scene above must not move. */
export function CountingButtons({ words, result, hinting, stacked, onHear, onHelp, onReplay }: CountingButtonsProps) {
  // When stacked, the list has a single entry and share is undefined, so nothing stretches; in a
  // row both halves get flex 1 and the same width.
  const [place, share] = stacked ? [styles.column] : [styles.row, styles.share];
  if (result === null) {
    return (
      <View style={place}>
        <Button style={share} title={words.hear} icon="volume-high" variant="secondary" onPress={onHear} />
        <Button style={share} title={hinting ? words.alone : words.help} icon={hinting ? 'happy-outline' : 'hand-left-outline'} variant="secondary" onPress={onHelp} />
      </View>
    );
  }
  // Success is known by comparing text, so the caller must pass words.three itself to get the
  // large display type. Any other result, such as a count of taps, is set at 14.
  const short = result === words.three;
  return (
    <View style={place}>
      <Arrives style={[styles.result, share]}>
        <LargeText size={short ? 28 : 14} font={short ? 'display' : 'strong'} translate={false} aria-live="polite">
          {result}
        </LargeText>
      </Arrives>
      <Button style={share} title={words.replay} icon="refresh" onPress={onReplay} />
    </View>
  );
}

interface CountingTroublesProps {
  words: Words;
  voiceFailed: boolean;
  unsaved: boolean;
  onSave: () => void;
}

/**
 * Both notices can stand at once. The wrapper lets touches through and the voice line takes none,
 * so neither of these two keeps a finger from the scene behind.
 */
export const CountingTroubles = ({ words, voiceFailed, unsaved, onSave }: CountingTroublesProps) => (
  <View style={styles.troubles}>
    {unsaved && (
      <Notice tone="error">
        <AppText style={s.body}>{words.unsaved}</AppText>
        <Button title={words.saveAgain} variant="secondary" onPress={onSave} />
      </Notice>
    )}
    {voiceFailed && (
      <AppText translate={false} style={styles.voice}>
        {words.voiceFailed}
      </AppText>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { ...s.row, gap: 10, minHeight: 74 },
  column: { gap: 8 },
  share: { flex: 1 },
  result: { minHeight: 56, justifyContent: 'center', borderRadius: 18, paddingHorizontal: 10, backgroundColor: C.yellow },
  troubles: { gap: 8, pointerEvents: 'box-none' },
  voice: { ...s.small, borderRadius: 14, paddingVertical: 6, paddingHorizontal: 12, color: C.ink, backgroundColor: C.blue, pointerEvents: 'none' },
});
