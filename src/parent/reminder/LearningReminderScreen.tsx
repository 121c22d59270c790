/*
 * Decides what a parent sees at the reminder address. The checks run in order: account still
 * loading, nobody signed in, settings locked, and then the reminder form itself. A locked parent
 * is sent to the settings with `next=reminders`, which `nextAddress` turns back into this address.
 */
import { useRouter } from 'expo-router';
import { useAccount } from '../../account/AccountProvider';
import { signedInOwner } from '../../account/learningAccess';
import { Button } from '../../ui/Button';
import { Empty } from '../../ui/Empty';
import { Heading } from '../../ui/Heading';
import { IconButton } from '../../ui/IconButton';
import { Screen } from '../../ui/Screen';
import { useClose } from '../../ui/useClose';
import { ReminderSettings } from './ReminderSettings';

export function LearningReminderScreen() {
  const router = useRouter();
  const { ready, session, parentUnlocked } = useAccount();
  const owner = signedInOwner(session);
  // Built before the early returns because `useClose` is a hook and has to run on every render,
  // also on those that do not show the button.
  const close = <IconButton name="close" label="Close reminders" onPress={useClose('/parent')} />;
  if (!ready) {
    return (
      <Screen>
        <Heading title="Checking your account…" />
      </Screen>
    );
  }
  if (!owner) {
    return (
      <Screen>
        <Heading eyebrow="For parents" title="A gentle reminder." />
        <Empty
          title="Connect your parent account"
          body="Sign in to manage learning reminders for this device."
          action="Parent sign in"
          onPress={() => router.push('/auth')}
        />
      </Screen>
    );
  }
  // `replace` takes this locked screen out of the history, so going back from the settings does
  // not land on it.
  if (!parentUnlocked) {
    return (
      <Screen>
        <Heading eyebrow="For parents" title="Choose a time together." subtitle="Open parent settings before changing reminders." right={close} />
        <Button title="Open parent settings" icon="settings-outline" onPress={() => router.replace('/parent?next=reminders')} />
      </Screen>
    );
  }
  // The key remounts the form when the owner changes, so typed digits, notices and the reminder of
  // one parent do not carry over to another.
  return (
    <Screen>
      <Heading title="Daily learning reminder" right={close} />
      <ReminderSettings key={owner} owner={owner} />
      <Button title="Back to parent settings" variant="ghost" icon="arrow-back" onPress={() => router.dismissTo({ pathname: '/parent', params: { section: 'dashboard' } })} />
    </Screen>
  );
}
