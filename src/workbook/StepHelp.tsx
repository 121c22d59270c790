import { StyleSheet, View } from 'react-native';
import { useAccount } from '../account/AccountProvider';
import type { WorkbookLanguage } from '../content/workbook/narration';
import { AppText } from '../ui/AppText';
import { Button } from '../ui/Button';
import { Card } from '../ui/Card';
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

/** Every way to go on with a step. */
export function StepHelp({ language, controls, unscored, responseLocked, act, onStartAnew, onClose }: StepHelpProps) {
  const account = useAccount();
  const { busy, canReplay, mayRetry, canGoOn } = controls;
  return (
    <Card>
      <AppText accessibilityRole="header" style={s.h2}>
        {words.help[language]}
      </AppText>
      <View style={styles.ways}>
        <Button variant="secondary" title={words.hearAgain[language]} icon="refresh" disabled={!canReplay} onPress={() => act((session, epoch) => session.replay(epoch))} />
        <Button variant="secondary" title={words.hint[language]} icon="help-circle-outline" disabled={busy} onPress={() => act((session, epoch) => session.hint(epoch))} />
        <Button variant="secondary" title={words.showMe[language]} icon="hand-left-outline" disabled={busy} onPress={() => act((session, epoch) => session.showModel(epoch))} />
        {responseLocked && (
          <Button title={(unscored ? words.seeHow : words.hearFeedback)[language]} icon="eye-outline" disabled={busy} onPress={() => act((session, epoch) => session.feedback(epoch))} />
        )}
        {mayRetry && <Button title={words.tryAgain[language]} icon="refresh" disabled={busy} onPress={() => act((session, epoch) => session.retry(epoch))} />}
        <Button title={words.next[language]} icon="arrow-forward" disabled={!canGoOn} onPress={() => act((session, epoch) => session.next(epoch))} />
        <Button variant="ghost" title={words.skip[language]} icon="play-skip-forward-outline" onPress={() => act((session, epoch) => session.skip(epoch))} />
        {account.parentUnlocked && (
          <Button variant="ghost" title={words.adultHelp[language]} icon="people-outline" disabled={busy} onPress={() => act((session, epoch) => session.adultHelp(epoch))} />
        )}
        <Button variant="ghost" title={words.newSession[language]} icon="refresh" onPress={onStartAnew} />
      </View>
      <AppText style={s.small}>{words.aboutHelp[language]}</AppText>
      <Button variant="secondary" title={words.backToActivity[language]} icon="arrow-back" onPress={onClose} />
    </Card>
  );
}

const styles = StyleSheet.create({ ways: { gap: 10 } });
