/*
 * What the parent area shows when nobody is signed in: a way to sign in, the privacy notice and a
 * cross to leave. The notice can be read without an account.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { useAccount } from '../account/AccountProvider';
import { openPrivacyNotice } from '../account/privacyNotice';
import { Button } from '../ui/Button';
import { Heading } from '../ui/Heading';
import { IconButton } from '../ui/IconButton';
import { Notice } from '../ui/Notice';
import { Screen } from '../ui/Screen';
import { useClose } from '../ui/useClose';

export function SignedOutParent() {
  // Sign-in is pushed on top of this screen, so going back returns here.
  const router = useRouter();
  const { error } = useAccount();
  // Holds only a failure to open the privacy notice. Account errors come from the provider and
  // have their own notice above.
  const [message, setMessage] = useState<string | null>(null);
  return (
    <Screen>
      <Heading title="Your family’s space." right={<IconButton name="close" label="Close parent area" onPress={useClose()} />} />
      {error && <Notice tone="error">{error}</Notice>}
      {message && <Notice>{message}</Notice>}
      <Button title="Parent sign in" onPress={() => router.push('/auth')} />
      <Button
        title="Privacy notice"
        variant="ghost"
        icon="shield-outline"
        onPress={() => void openPrivacyNotice().catch(() => setMessage('The privacy notice could not open. Please retry.'))}
      />
    </Screen>
  );
}
