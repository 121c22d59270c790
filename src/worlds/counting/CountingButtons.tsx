/*
 * Draws the controls under a counting scene and keeps no state of its own. Notices about an
 * unsaved round or a failed voice come first and can appear together with the rest. Below them, a
 * null result gives the hear and help buttons, and a text gives that result with a replay button.
 * Presses go straight to the callbacks, so what is shown changes only when the parent passes new
 * props.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../ui/Button';
import { FingerTaps } from '../../ui/FingerTaps';
import type { IconName } from '../../ui/Icon';
import { Arrives } from '../../ui/lesson/Arrives';
import { LargeText } from '../../ui/lesson/LargeText';
import { Notice } from '../../ui/Notice';
import { C, s } from '../../ui/theme';
import type { practiceWords } from './practiceWords';

interface CountingButtonsProps {
  /**
   * The words of one language, already chosen by the parent.
   */
  words: (typeof practiceWords)[keyof typeof practiceWords];
  /** What became of the round; null while it is played. */
  result: string | null;
  /**
   * Turns the help button into its opposite: while a hint shows, the same onHelp press takes it
   * away.
   */
  hinting: boolean;
  voiceFailed: boolean;
  unsaved: boolean;
  onSave: () => void;
  onHear: () => void;
  onHelp: () => void;
  onReplay: () => void;
}

/**
 * FingerTaps hands its child the press handler that belongs on the button, so onPress is not
 * passed to Button directly. The flex style lets two of these share a row evenly and a single one
 * fill it.
 */
const WideButton = ({ title, icon, variant, onPress }: { title: string; icon: IconName; variant?: 'secondary'; onPress: () => void }) => (
  <FingerTaps onTap={onPress} style={styles.share}>
    {(press) => <Button title={title} icon={icon} variant={variant} onPress={press} />}
  </FingerTaps>
);

/**
 * The result is recognised by comparing its text with words.three: a match is set at size 34,
 * anything else, such as a longer sentence, at 18. The parent must therefore take the result from
 * the same words object that it passes here.
 */
export function CountingButtons({ words, result, hinting, voiceFailed, unsaved, onSave, onHear, onHelp, onReplay }: CountingButtonsProps) {
  return (
    <View style={styles.all}>
      {unsaved && (
        <Notice tone="error">
          <LargeText size={14} font="body">
            {words.unsaved}
          </LargeText>
          <Button title={words.saveAgain} variant="secondary" onPress={onSave} />
        </Notice>
      )}
      {voiceFailed && (
        <LargeText size={13} font="body" translate={false} style={styles.voice}>
          {words.voiceFailed}
        </LargeText>
      )}
      {result === null ? (
        <View style={styles.row}>
          <WideButton title={words.hear} icon="volume-high" variant="secondary" onPress={onHear} />
          <WideButton title={hinting ? words.alone : words.help} icon={hinting ? 'happy-outline' : 'hand-left-outline'} variant="secondary" onPress={onHelp} />
        </View>
      ) : (
        <>
          <Arrives>
            <LargeText size={result === words.three ? 34 : 18} translate={false} aria-live="polite" style={styles.result}>
              {result}
            </LargeText>
          </Arrives>
          <View style={styles.row}>
            <WideButton title={words.replay} icon="refresh" onPress={onReplay} />
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  all: { gap: 8 },
  row: { ...s.row, gap: 10 },
  share: { flex: 1 },
  voice: { backgroundColor: C.paper, borderRadius: 14, paddingVertical: 4, paddingHorizontal: 12 },
  result: { color: C.ink },
});
