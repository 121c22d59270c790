/*
 * Draws the reader's controls in two forms, one for an upright device and one for a device on its
 * side, from the same props. Both offer the way back, the voice, the way on and, where onTurn is
 * given, the child's own turn. They hold no state: presses go to the callbacks, and the voice
 * button's title, icon and waiting come ready-made in voice. BackArrow is shared by both, while
 * Pill belongs to the landscape bar.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View, useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActivityFooter } from '../../ui/ActivityFooter';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Icon, type IconName } from '../../ui/Icon';
import { Pressable } from '../../ui/Pressable';
import { C, F, s } from '../../ui/theme';
import type { VoiceButton } from './voiceControls';

interface ReaderFooterProps {
  /**
   * Disables and fades the back arrow, which keeps its place so that the row doesn't shift.
   */
  first: boolean;
  /**
   * Changes only the wording of the button that leads on. It calls onNext on the last page too, so
   * the caller has to finish the story there.
   */
  last: boolean;
  /**
   * Takes the button that leads on out of the portrait footer; the landscape bar doesn't read it.
   */
  completed: boolean;
  voice: VoiceButton;
  /** There is a recording. */
  audible: boolean;
  onVoice: () => void;
  onBack: () => void;
  onNext: () => void;
  /** Lets the child read this page aloud; missing where it can't. */
  onTurn?: () => void;
  /**
   * Chooses the wording of the child's turn, and nothing else in the footer.
   */
  hindi: boolean;
}

const myTurn = (hindi: boolean) => (hindi ? 'मेरी पढ़ने की बारी' : 'My turn to read');

export function PortraitFooter({ first, last, completed, voice, onVoice, onBack, onNext, onTurn, hindi }: ReaderFooterProps) {
  // Text enlarged beyond 1.3 lets the row wrap, so long titles can move to a second line of
  // buttons.
  const { fontScale } = useWindowDimensions();
  const waiting = voice.act === 'wait';
  return (
    <ActivityFooter>
      {onTurn && (
        <Button variant="secondary" title={myTurn(hindi)} icon="mic-outline" onPress={onTurn} style={styles.turn} />
      )}
      <View style={[styles.row, fontScale > 1.3 && styles.wrap]}>
        <BackArrow first={first} onBack={onBack} icon="chevron-back" />
        <Button narrow variant="secondary" title={voice.title} icon={voice.icon} loading={waiting} onPress={onVoice} style={styles.voice} />
        {!completed && <Button title={last ? 'Finish story ✓' : 'Next →'} onPress={onNext} />}
      </View>
    </ActivityFooter>
  );
}

export function LandscapeFooter({ first, last, voice, audible, onVoice, onBack, onNext, onTurn, hindi }: ReaderFooterProps) {
  const { t } = useAppLanguage();
  // Keeps at least 12 below the bar: an inset of 0 gives 12, an inset of 21 gives 21.
  const { bottom } = useSafeAreaInsets();
  // While the voice is waiting, its pill shows a spinner in place of the icon and takes no
  // presses.
  const waiting = voice.act === 'wait';
  // The child's turn and the remark compete for the same stretch of the bar, and the turn wins.
  // The remark goes by the voice's icon first: a pause icon means that the story is playing.
  // Otherwise audible decides between reading at one's own pace and a missing voice.
  return (
    <View style={[styles.bar, { marginBottom: Math.max(12, bottom) }]}>
      <BackArrow first={first} onBack={onBack} icon="arrow-back" />
      {onTurn ? (
        <Button variant="secondary" title={myTurn(hindi)} icon="mic-outline" onPress={onTurn} style={styles.fill} />
      ) : (
        <AppText accessibilityLiveRegion="polite" numberOfLines={2} style={styles.remark}>
          {voice.icon === 'pause' ? 'Listening to the story' : audible ? 'Read at your pace' : 'Story voice unavailable · keep reading'}
        </AppText>
      )}
      <Pill label={voice.title} busy={waiting} onPress={onVoice} color={C.ink} style={styles.voiceShare}>
        {waiting ? <ActivityIndicator color={C.paper} /> : <Icon name={voice.icon} size={21} color={C.paper} />}
        <AppText numberOfLines={2} style={styles.pillText}>
          {voice.title}
        </AppText>
      </Pill>
      <Pill label={t(last ? 'Finish story' : 'Next story page')} onPress={onNext} color={C.accent}>
        <AppText style={styles.pillText}>{last ? 'Finish' : 'Next'}</AppText>
        <Icon name="arrow-forward" size={21} color={C.paper} />
      </Pill>
    </View>
  );
}

/**
 * The two footers differ only in the icon they pass. The spoken label is the same for both.
 */
function BackArrow({ first, onBack, icon }: Pick<ReaderFooterProps, 'first' | 'onBack'> & { icon: IconName }) {
  const { t } = useAppLanguage();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('Previous story page')}
      aria-disabled={first}
      disabled={first}
      onPress={onBack}
      style={({ pressed }) => [s.iconButton, styles.arrow, pressed && styles.pressed, first && styles.faded]}
    >
      <Icon name={icon} size={26} />
    </Pressable>
  );
}

interface PillProps {
  /**
   * What a screen reader says; it can be fuller than the visible text, as with "Next story page"
   * over "Next".
   */
  label: string;
  /**
   * Blocks presses as well as announcing the state. Left out, it counts as false, as for the pill
   * that leads on.
   */
  busy?: boolean;
  color: string;
  onPress: () => void;
  /**
   * Applied after the base style and the colour, so it can override either; the pressed look comes
   * last.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const Pill = ({ label, busy = false, color, onPress, style, children }: PillProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    aria-busy={busy}
    aria-disabled={busy}
    disabled={busy}
    onPress={onPress}
    style={({ pressed }) => [styles.pill, { backgroundColor: color }, style, pressed && styles.pressed]}
  >
    {children}
  </Pressable>
);

/**
 * Both fill and remark stretch over the free width, so the pills stay at the end of the bar
 * whichever of the two is shown.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, width: '100%', maxWidth: 640, alignSelf: 'center' },
  turn: { width: '100%', maxWidth: 640, alignSelf: 'center' },
  fill: { flex: 1 },
  wrap: { flexWrap: 'wrap' },
  voice: { flexGrow: 1, flexShrink: 1, flexBasis: 120 },
  arrow: { width: 56, height: 56, borderRadius: 28 },
  faded: { opacity: 0.35 },
  pressed: { opacity: 0.75 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60, paddingHorizontal: 16 },
  remark: { ...s.small, flex: 1 },
  voiceShare: { minWidth: 112, maxWidth: '42%' },
  pill: { minHeight: 56, borderRadius: 28, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 18 },
  pillText: { fontFamily: F.strong, fontSize: 15, lineHeight: 20, color: C.paper, flexShrink: 1, textAlign: 'center' },
});
