import { StyleSheet, View } from 'react-native';
import type { StepOf } from '../../content/foundation/lesson';
import { AppText } from '../../ui/AppText';
import { Icon } from '../../ui/Icon';
import { Notice } from '../../ui/Notice';
import { Pressable } from '../../ui/Pressable';
import { C, F, s } from '../../ui/theme';
import { useFlatWindow } from '../../ui/useFlatWindow';

interface ChoiceStepProps {
  step: StepOf<'choice'>;
  selected: number | null;
  hint: boolean;
  onPick: (choice: number) => void;
}

const looks = {
  open: { color: C.paper, edge: C.line, icon: 'ellipse-outline', ink: C.muted },
  right: { color: C.mint, edge: '#2F7D5B', icon: 'checkmark-circle', ink: '#2F7D5B' },
  wrong: { color: C.peach, edge: C.coral, icon: 'radio-button-on-outline', ink: C.coral },
} as const;

export function ChoiceStep({ step: { choices, answer, hint: hintText }, selected, hint, onPick }: ChoiceStepProps) {
  const found = selected === answer;
  // All three are to be seen at once, on a phone on its side too.
  const flat = useFlatWindow();
  return (
    <View style={[styles.choices, flat && styles.close]}>
      {choices.map((choice, index) => {
        const look = looks[index !== selected ? 'open' : found ? 'right' : 'wrong'];
        return (
          <Pressable
            key={choice}
            accessibilityRole="button"
            aria-selected={index === selected}
            onPress={() => onPick(index)}
            style={({ pressed }) => [
              styles.choice,
              flat && styles.low,
              { backgroundColor: look.color, borderColor: look.edge },
              pressed && styles.pressed,
            ]}
          >
            <View aria-hidden style={styles.badge}>
              <AppText translate={false} style={styles.letter}>
                {'ABC'[index]}
              </AppText>
            </View>
            <AppText translate={false} style={styles.text}>
              {choice}
            </AppText>
            <Icon name={look.icon} size={28} color={look.ink} />
          </Pressable>
        );
      })}
      {(selected !== null || hint) && (
        <View aria-live="polite">
          <Notice>
            <AppText translate={found} style={s.body}>
              {found ? 'You found it. Let’s keep exploring.' : hintText}
            </AppText>
          </Notice>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  choices: { gap: 12 },
  choice: { minHeight: 84, flexDirection: 'row', alignItems: 'center', gap: 14, borderRadius: 24, borderWidth: 2, paddingVertical: 10, paddingHorizontal: 14 },
  close: { gap: 8 },
  low: { minHeight: 58, paddingVertical: 6 },
  pressed: { opacity: 0.85, transform: [{ scale: 0.985 }] },
  badge: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center', backgroundColor: C.lilac },
  letter: { fontFamily: F.strong, fontSize: 16, lineHeight: 22, color: C.purple },
  text: { flex: 1, fontFamily: F.display, fontSize: 28, lineHeight: 38 },
});
