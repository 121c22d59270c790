/*
 * Shows one button whose words, icon and colour follow the phase of the help conversation.
 * useActivityHelp supplies the phase and the actions, faceOf turns the phase into a face, and the
 * component draws it either as a wide titled button or as a round one. Nothing is stored here, so
 * a new phase simply gives a new face.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../ui/Button';
import { Icon, type IconName } from '../../ui/Icon';
import { IconButton } from '../../ui/IconButton';
import { LivelyButton } from '../../ui/lesson/LivelyButton';
import { C } from '../../ui/theme';
import { isTalking } from '../conversation/talk';
import { useActivityHelp, type ActivityHelp } from './useActivityHelp';

interface ActivityHelpButtonProps extends ActivityHelp {
  /** Round, for a place among other such buttons. */
  compact?: boolean;
}

interface Face {
  icon: IconName;
  english: string;
  hindi: string;
  color: string;
}

/** What a touch does now. */
function faceOf(phase: ReturnType<typeof useActivityHelp>['phase'], name: string): Face {
  // Must stay ahead of the next test: listening also counts as talking, and would otherwise show
  // the stop sign instead of the arrow.
  if (phase === 'listening') return { icon: 'arrow-up', english: 'Send question', hindi: 'सवाल भेजो', color: '#3F8F5F' };
  if (isTalking({ phase })) return { icon: 'stop', english: 'Stop companion', hindi: 'साथी को रोकें', color: C.muted };
  // Left for idle, waiting and error, the phases in which isTalking is false.
  return { icon: 'chatbubble-ellipses-outline', english: `Ask ${name}`, hindi: `${name} से पूछो`, color: C.coral };
}

/** Lets a child ask the companion about the step on the screen. */
export function ActivityHelpButton({ compact = false, ...help }: ActivityHelpButtonProps) {
  const { buddy, phase, tap, stop } = useActivityHelp(help);
  const hindi = help.request.scope.language === 'hi';
  const face = faceOf(phase, buddy.name);
  const label = hindi ? face.hindi : face.english;
  // The wide form shows the title alone. Icon, colour and the separate stop button, which appears
  // while listening, belong to the compact form.
  if (!compact) return <Button variant="secondary" title={label} onPress={tap} />;
  return (
    <View style={styles.row}>
      {phase === 'listening' && <IconButton name="stop" label={hindi ? 'माइक बंद करें' : 'Stop microphone'} onPress={stop} />}
      <LivelyButton answers="hop" accessibilityLabel={label} onPress={tap} style={[styles.ask, { backgroundColor: face.color }]}>
        <Icon name={face.icon} size={28} color={C.paper} />
      </LivelyButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  ask: { width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center' },
});
