/*
 * Shows the row at the foot of a lesson: a help button and one large button for the action that
 * `controls.main` names. A table gives each action its icon and the session method it asks for. A
 * press hands that method to `act`, which the lesson supplies along with the session and epoch.
 * Once `over` is set, a single button for leaving takes the place of both.
 */
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import type { WorkbookLanguage } from '../content/workbook/narration';
import { Button } from '../ui/Button';
import type { IconName } from '../ui/Icon';
import { IconButton } from '../ui/IconButton';
import type { Controls, MainAction } from './session/controls';
import type { WorkbookSessionController } from './session/workbookSession';
import { activityWords as words } from './workbookWords';

/** Asks something of the session as the child sees it. */
export type Act = (ask: (session: WorkbookSessionController, epoch: number) => unknown) => void;

interface MainButton {
  icon: IconName;
  ask: (session: WorkbookSessionController, epoch: number) => unknown;
}

/**
 * `Record` makes the compiler demand an entry for each `MainAction`. `hearStep` and `tryVoice`
 * both start the step and differ in their words alone, which are looked up under the same key.
 */
const mainButtons: Record<MainAction, MainButton> = {
  hearStep: { icon: 'volume-high-outline', ask: (session, epoch) => session.start(epoch) },
  tryVoice: { icon: 'volume-high-outline', ask: (session, epoch) => session.start(epoch) },
  pause: { icon: 'pause', ask: (session, epoch) => session.pause(epoch) },
  resume: { icon: 'arrow-forward', ask: (session, epoch) => session.resume(epoch) },
  seeHow: { icon: 'eye-outline', ask: (session, epoch) => session.feedback(epoch) },
  tryAgain: { icon: 'refresh', ask: (session, epoch) => session.retry(epoch) },
  next: { icon: 'arrow-forward', ask: (session, epoch) => session.next(epoch) },
};

interface WorkbookButtonsProps {
  language: WorkbookLanguage;
  controls: Controls;
  act: Act;
  onHelp: () => void;
  onLeave: () => void;
}

/** Help, and the one thing to do now. */
export function WorkbookButtons({ language, controls: { over, main, loading, canGoOn }, act, onHelp, onLeave }: WorkbookButtonsProps) {
  const { width, fontScale } = useWindowDimensions();
  // Large type narrows the row as much as a small screen does: 390 wide at a font scale of 1.5
  // leaves 260, below 300, so help shrinks to its icon. At 1.2 it is 325 and the words stay.
  const narrow = width < 360 || width / fontScale < 300;
  const { icon, ask } = mainButtons[main];
  // Just `next` can be barred by `canGoOn`; the other actions stay open to a press.
  return (
    <View style={styles.buttons}>
      {over ? (
        <Button style={styles.main} title={words.backToJourneys[language]} icon="arrow-back" onPress={onLeave} />
      ) : (
        <>
          {narrow ? (
            <IconButton name="help-circle-outline" label={words.moreHelp[language]} onPress={onHelp} />
          ) : (
            <Button variant="secondary" title={words.moreHelp[language]} icon="help-circle-outline" style={styles.help} onPress={onHelp} />
          )}
          <Button
            style={styles.main}
            title={words[main][language]}
            icon={icon}
            loading={loading}
            disabled={main === 'next' && !canGoOn}
            onPress={() => act(ask)}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 10, width: '100%', maxWidth: 668, alignSelf: 'center' },
  help: { minWidth: 110 },
  main: { flex: 1 },
});
