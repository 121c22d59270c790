/*
 * Stands in for the settings when someone is signed in but the parent area is not unlocked. Its
 * main button refreshes the account, and the way back to learning stays open.
 */
import { useAccount } from '../account/AccountProvider';
import { Button } from '../ui/Button';
import { Heading } from '../ui/Heading';
import { IconButton } from '../ui/IconButton';
import { Notice } from '../ui/Notice';
import { Screen } from '../ui/Screen';
import { useClose } from '../ui/useClose';

/** The settings open by themselves once the family has been restored and checked. */
export function LockedSettings() {
  // A refresh that fails is caught at the button, so the account's own error is what the notice
  // shows.
  const { error, busy, refresh } = useAccount();
  const close = useClose();
  return (
    <Screen>
      <Heading title="Let’s reconnect your settings." right={<IconButton name="close" label="Close settings" onPress={close} />} />
      {error && <Notice tone="error">{error}</Notice>}
      <Button title="Reconnect settings" icon="refresh" loading={busy} onPress={() => void refresh().catch(() => undefined)} />
      <Button title="Back to learning" variant="ghost" icon="arrow-back" onPress={close} />
    </Screen>
  );
}
