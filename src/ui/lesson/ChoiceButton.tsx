/*
 * Draws one answer as a large button that springs in after its neighbours and wears one of four
 * looks. The look's name is chosen by the caller and picks colours, edge and sign together from
 * one table. Taps, verdicts and the other button props go straight through to LivelyButton, which
 * does the moving.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../Icon';
import { C } from '../theme';
import { Arrives } from './Arrives';
import { LargeText } from './LargeText';
import { LivelyButton } from './LivelyButton';
import { useLessonRoom } from './useLessonRoom';

/**
 * The icon also serves as the key of the sign, so two looks with the same icon would change over
 * without a new arrival.
 */
const looks = {
  open: { color: C.paper, edge: '#DCE6E4', icon: 'ellipse-outline', ink: C.muted },
  /** Nobody knows yet whether it is right. */
  asked: { color: C.paper, edge: '#CDBFF1', icon: 'ellipsis-horizontal-circle', ink: C.accent },
  right: { color: C.mint, edge: '#62B97C', icon: 'checkmark-circle', ink: '#2F7D5B' },
  wrong: { color: C.peach, edge: '#EFB49B', icon: 'radio-button-on-outline', ink: C.coral },
} as const;

/**
 * Leaves out style because the look sets it. With lettered, place also picks the letter from
 * "ABC", so such choices use places 0 to 2.
 */
interface ChoiceButtonProps extends Omit<ComponentProps<typeof LivelyButton>, 'style'> {
  /** Its place among the choices, from 0. */
  place: number;
  look: keyof typeof looks;
  /** Counted with letters; not where the choices are letters themselves. */
  lettered?: boolean;
  children: ReactNode;
}

/** One of the answers to a question, large enough for a small hand. */
export function ChoiceButton({ place, look: name, lettered = false, children, ...button }: ChoiceButtonProps) {
  // A low window gets choices at least 58 points high instead of 80, so that more of them fit. The
  // delay comes from place: the third choice, place 2, sets out after 140 ms.
  const { low } = useLessonRoom();
  const look = looks[name];
  return (
    <Arrives after={place * 70}>
      <LivelyButton
        aria-selected={name !== 'open'}
        {...button}
        style={[styles.choice, { minHeight: low ? 58 : 80, backgroundColor: look.color, borderColor: look.edge }]}
      >
        {lettered && (
          <View aria-hidden style={styles.badge}>
            <LargeText size={16} font="strong" translate={false} style={styles.letter}>
              {'ABC'[place]}
            </LargeText>
          </View>
        )}
        <View style={styles.label}>{children}</View>
        <Sign key={look.icon} look={look} />
      </LivelyButton>
    </Arrives>
  );
}

/** Shows which choice was picked, and whether it is right. */
function Sign({ look: { icon, ink } }: { look: (typeof looks)[keyof typeof looks] }) {
  const drawing = <Icon name={icon} size={30} color={ink} />;
  // The open circle is there from the start and needs no entrance. Arrives springs when it is
  // mounted, so the key given to Sign matters: a change from asked to right mounts a new sign,
  // which grows in again.
  return icon === looks.open.icon ? drawing : <Arrives sign>{drawing}</Arrives>;
}

const styles = StyleSheet.create({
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
  label: { flex: 1 },
});
