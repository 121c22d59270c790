/*
 * Draws the choices of a question and, separately, the reply to the child's pick. Both parts work
 * from the same step and the same selected place, which the caller holds, and both compare that
 * place with the answer by themselves.
 */
import { StyleSheet, View } from 'react-native';
import type { StepOf } from '../../content/foundation/lesson';
import { Arrives } from '../../ui/lesson/Arrives';
import { ChoiceButton } from '../../ui/lesson/ChoiceButton';
import { LargeText } from '../../ui/lesson/LargeText';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { Notice } from '../../ui/Notice';

interface ChoiceStepProps {
  step: StepOf<'choice'>;
  selected: number | null;
  onPick: (choice: number) => void;
}

export function ChoiceStep({ step: { choices, answer }, selected, onPick }: ChoiceStepProps) {
  const { flat, low } = useLessonRoom();
  const found = selected === answer;
  // Only the picked choice changes its look. With answer 1 and pick 0, the first shows “wrong” and
  // the others stay “open”, so the right one is not given away. Choices serve as keys and must
  // differ within a step.
  return (
    <View style={{ gap: flat ? 8 : 12 }}>
      {choices.map((choice, index) => (
        <ChoiceButton
          key={choice}
          lettered
          place={index}
          look={index !== selected ? 'open' : found ? 'right' : 'wrong'}
          answers={index === answer ? 'hop' : 'shake'}
          onPress={() => onPick(index)}
        >
          <LargeText size={low ? 26 : 30} translate={false} style={styles.text}>
            {choice}
          </LargeText>
        </ChoiceButton>
      ))}
    </View>
  );
}

/** What there is to say about the child's pick, or the hint that was asked for. */
export function ChoiceAnswer({ step: { answer, hint: hintText }, selected, hint }: Pick<ChoiceStepProps, 'step' | 'selected'> & { hint: boolean }) {
  // A hint can be shown before any pick; found is then false, which selects the hint text. After a
  // right pick the praise wins, even if a hint was asked for.
  if (selected === null && !hint) return null;
  const found = selected === answer;
  return (
    <View aria-live="polite" style={styles.answer}>
      <Arrives key={String(found)}>
        <Notice>
          <LargeText size={17} font="strong" translate={found}>
            {found ? 'You found it. Let’s keep exploring.' : hintText}
          </LargeText>
        </Notice>
      </Arrives>
    </View>
  );
}

const styles = StyleSheet.create({ answer: { marginTop: 12 }, text: { textAlign: 'left' } });
