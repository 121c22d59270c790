/** What all kinds of answering are made of: texts and buttons in the child's language that rest while nothing may be answered. */
import { createContext, use, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BothLanguages } from '../../content/workbook/bothLanguages';
import type { WorkbookInteractionSpec } from '../../content/workbook/interaction';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { InSight } from '../../ui/InSight';
import { F, s } from '../../ui/theme';
import { useFlat } from '../../ui/useFlat';
import type { WorkbookAnswer } from './answer';

export interface AnsweringProps {
  spec: WorkbookInteractionSpec;
  onSubmit: (answer: WorkbookAnswer) => void;
  parentUnlocked: boolean;
}

export const Answering = createContext({ language: 'en', disabled: true });

export function useAnswering() {
  const { language, disabled } = use(Answering);
  const hi = language === 'hi';
  return { language, hi, disabled, say: (text: BothLanguages) => text[hi ? 'hi' : 'en'] };
}

interface AnswerTextProps {
  text: BothLanguages;
  /** What follows it and is the same in both languages. */
  then?: string;
  look?: 'small' | 'body' | 'heading';
}

export function AnswerText({ text, then = '', look = 'body' }: AnswerTextProps) {
  const { say } = useAnswering();
  return (
    <AppText translate={false} accessibilityRole={look === 'heading' ? 'header' : undefined} style={styles[look]}>
      {say(text) + then}
    </AppText>
  );
}

interface AnswerButtonProps extends Pick<ComponentProps<typeof Button>, 'icon' | 'variant' | 'disabled' | 'everyTap' | 'onPress' | 'style'> {
  text: BothLanguages;
  /** For one answer among several. */
  chosen?: boolean;
}

export function AnswerButton({ text, chosen, variant, disabled = false, ...props }: AnswerButtonProps) {
  const answering = useAnswering();
  const flat = useFlat();
  return (
    <Button
      {...props}
      narrow={flat}
      title={answering.say(text)}
      variant={variant ?? (chosen === false ? 'secondary' : 'primary')}
      disabled={disabled || answering.disabled}
      aria-selected={chosen}
    />
  );
}

/** Ends an answer, and comes into sight once there is one. */
export const CheckButton = ({ disabled = false, icon = 'checkmark-circle-outline', ...props }: AnswerButtonProps) => (
  <InSight when={!disabled}>
    <AnswerButton {...props} icon={icon} disabled={disabled} />
  </InSight>
);

interface BesidePictureProps {
  picture: ReactNode;
  /** How wide the picture is there, compared with what stands beside it. */
  share?: number;
  /** Both begin at the same height, so that nothing moves when one of them grows. */
  level?: boolean;
  children: ReactNode;
}

/** A picture and what is done with it; next to each other on a phone held sideways. */
export function BesidePicture({ picture, share = 1, level = false, children }: BesidePictureProps) {
  const flat = useFlat();
  return (
    <View style={flat ? [styles.beside, level && styles.level] : styles.column}>
      <View style={[styles.column, flat && { flex: share }]}>{picture}</View>
      <View style={[styles.column, flat && styles.rest]}>{children}</View>
    </View>
  );
}

export const styles = StyleSheet.create({
  column: { gap: 12 },
  beside: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  level: { alignItems: 'flex-start' },
  rest: { flex: 1 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  /** Fills a row together with its neighbours. */
  share: { flexGrow: 1 },
  /** Two of them fill a row. */
  pair: { flexGrow: 1, flexBasis: 120 },
  small: { ...s.small, textAlign: 'center' },
  body: { ...s.body, fontFamily: F.body, textAlign: 'center' },
  heading: { ...s.h2, fontFamily: F.strong, textAlign: 'center' },
});
