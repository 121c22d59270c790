/*
 * Builds the help panel of a step as a list of buttons. The controls, the lock and the parent's
 * access decide which ways are listed and which are disabled. A press passes the chosen way to
 * act, which supplies the session and epoch for the call; starting anew and closing go directly to
 * the caller's handlers. The panel itself holds no state.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccount } from '../account/AccountProvider';
import type { WorkbookLanguage } from '../content/workbook/narration';
import { AppText } from '../ui/AppText';
import { Button } from '../ui/Button';
import { s } from '../ui/theme';
import type { Controls } from './session/controls';
import type { Act } from './WorkbookButtons';
import { activityWords as words } from './workbookWords';

interface StepHelpProps {
  language: WorkbookLanguage;
  controls: Controls;
  unscored: boolean;
  responseLocked: boolean;
  act: Act;
  onStartAnew: () => void;
  onClose: () => void;
}

interface Way extends Pick<ComponentProps<typeof Button>, 'icon' | 'variant' | 'disabled'> {
  /**
   * Serves both as React key and as key into the words, so a name may appear once in the list and
   * needs a text in each language.
   */
  name: 'hearAgain' | 'hint' | 'showMe' | 'seeHow' | 'hearFeedback' | 'tryAgain' | 'next' | 'skip' | 'adultHelp';
  /**
   * Describes the call without making it; it runs with the session and epoch that act passes in.
   */
  ask: Parameters<Act>[0];
}

/** Every way to go on with a step. */
export function StepHelp({ language, controls, unscored, responseLocked, act, onStartAnew, onClose }: StepHelpProps) {
  const { parentUnlocked } = useAccount();
  const { busy, canReplay, mayRetry, canGoOn } = controls;
  // Conditional ways become false and are skipped when drawing, and the order here is the order on
  // screen. With a locked, scored response 'hearFeedback' is added, and 'tryAgain' too if a retry
  // is allowed. Skipping has no disabled condition, so a child can leave the step even while the
  // session is busy.
  const ways: (Way | false)[] = [
    { name: 'hearAgain', icon: 'refresh', disabled: !canReplay, ask: (session, epoch) => session.replay(epoch) },
    { name: 'hint', icon: 'help-circle-outline', disabled: busy, ask: (session, epoch) => session.hint(epoch) },
    { name: 'showMe', icon: 'hand-left-outline', disabled: busy, ask: (session, epoch) => session.showModel(epoch) },
    responseLocked && {
      name: unscored ? 'seeHow' : 'hearFeedback',
      icon: 'eye-outline',
      variant: 'primary',
      disabled: busy,
      // Both names lead to this same call; an unscored step only words it as seeing how, since
      // there is no verdict to hear.
      ask: (session, epoch) => session.feedback(epoch),
    },
    mayRetry && { name: 'tryAgain', icon: 'refresh', variant: 'primary', disabled: busy, ask: (session, epoch) => session.retry(epoch) },
    { name: 'next', icon: 'arrow-forward', variant: 'primary', disabled: !canGoOn, ask: (session, epoch) => session.next(epoch) },
    { name: 'skip', icon: 'play-skip-forward-outline', variant: 'ghost', ask: (session, epoch) => session.skip(epoch) },
    parentUnlocked && { name: 'adultHelp', icon: 'people-outline', variant: 'ghost', disabled: busy, ask: (session, epoch) => session.adultHelp(epoch) },
  ];
  // A way without a variant is drawn as secondary, which leaves primary to the ones that carry the
  // step forward.
  return (
    <View style={[s.card, styles.panel]}>
      <AppText accessibilityRole="header" style={s.h2}>
        {words.help[language]}
      </AppText>
      <View style={styles.ways}>
        {ways.map(
          (way) =>
            way && (
              <Button
                key={way.name}
                narrow
                title={words[way.name][language]}
                icon={way.icon}
                variant={way.variant ?? 'secondary'}
                disabled={way.disabled}
                onPress={() => act(way.ask)}
                style={styles.way}
              />
            ),
        )}
        <Button narrow variant="ghost" title={words.newSession[language]} icon="refresh" onPress={onStartAnew} style={styles.way} />
      </View>
      <AppText style={s.small}>{words.aboutHelp[language]}</AppText>
      <Button variant="secondary" title={words.backToActivity[language]} icon="arrow-back" onPress={onClose} />
    </View>
  );
}

/**
 * Two buttons of 45% and the gap of 10 fit on one line while a third wraps; growing then fills the
 * rest, so a lone last button spans the full width.
 */
const styles = StyleSheet.create({
  panel: { marginTop: 14 },
  ways: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  way: { flexGrow: 1, flexBasis: '45%' },
});
