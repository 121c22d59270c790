import { StyleSheet, View } from 'react-native';
import type { StepOf } from '../../content/foundation/lesson';
import { Icon } from '../../ui/Icon';
import { Arrives } from '../../ui/lesson/Arrives';
import { LargeText } from '../../ui/lesson/LargeText';
import { LivelyButton } from '../../ui/lesson/LivelyButton';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { Notice } from '../../ui/Notice';
import { C } from '../../ui/theme';

interface ChoiceStepProps {
  step: StepOf<'choice'>;
  selected: number | null;
  onPick: (choice: number) => void;
}

const looks = {
  open: { color: C.paper, edge: '#DCE6E4', icon: 'ellipse-outline', ink: C.muted },
  right: { color: C.mint, edge: '#62B97C', icon: 'checkmark-circle', ink: '#2F7D5B' },
  wrong: { color: C.peach, edge: '#EFB49B', icon: 'radio-button-on-outline', ink: C.coral },
} as const;

export function ChoiceStep({ step: { choices, answer }, selected, onPick }: ChoiceStepProps) {
  const { flat, low, grow } = useLessonRoom();
  const found = selected === answer;
  return (
    <View style={{ gap: flat ? 8 : 12 }}>
      {choices.map((choice, index) => {
        const look = looks[index !== selected ? 'open' : found ? 'right' : 'wrong'];
        return (
          <Arrives key={choice} after={index * 70}>
            <LivelyButton
              answers={index === answer ? 'hop' : 'shake'}
              aria-selected={index === selected}
              onPress={() => onPick(index)}
              style={[styles.choice, { minHeight: (low ? 58 : 80) * grow, backgroundColor: look.color, borderColor: look.edge }]}
            >
              <View aria-hidden style={styles.badge}>
                <LargeText size={16} font="strong" translate={false} style={styles.letter}>
                  {'ABC'[index]}
                </LargeText>
              </View>
              <LargeText size={low ? 26 : 30} translate={false} style={styles.text}>
                {choice}
              </LargeText>
              <Sign key={look.icon} look={look} />
            </LivelyButton>
          </Arrives>
        );
      })}
    </View>
  );
}

/** Shows which choice was picked, and whether it is right. */
function Sign({ look: { icon, ink } }: { look: (typeof looks)[keyof typeof looks] }) {
  const { grow } = useLessonRoom();
  const drawing = <Icon name={icon} size={30 * grow} color={ink} />;
  return icon === looks.open.icon ? drawing : <Arrives sign>{drawing}</Arrives>;
}

/** What there is to say about the child's pick, or the hint that was asked for. */
export function ChoiceAnswer({ step: { answer, hint: hintText }, selected, hint }: Pick<ChoiceStepProps, 'step' | 'selected'> & { hint: boolean }) {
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

const styles = StyleSheet.create({
  answer: { marginTop: 12 },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    borderRadius: 28,
    borderWidth: 2,
    borderBottomWidth: 7,
    paddingVertical: 6,
    paddingHorizontal: 16,
  },
  badge: { minWidth: 40, minHeight: 40, borderRadius: 30, alignItems: 'center', justifyContent: 'center', backgroundColor: C.lilac },
  letter: { color: C.purple },
  text: { flex: 1, textAlign: 'left' },
});
