import { useRouter } from 'expo-router';
import { useEffect } from 'react';
import { useAccount } from '../account/AccountProvider';
import { useLearningAccess } from '../account/learningAccess';
import { StartupShell } from './StartupShell';

/** Waits in place of the learning screens until the account has been checked, then lets the child in at Home. */
export function LearningHoldScreen() {
  const router = useRouter();
  const { profileRestoreError, error, busy, refresh, signOut } = useAccount();
  const open = useLearningAccess();
  useEffect(() => {
    if (!open) return;
    // A browser notes this place in its history first, or its back button would leave the app.
    const leaving = setTimeout(() => router.replace('/(tabs)'));
    return () => clearTimeout(leaving);
  }, [open, router]);
  return (
    <StartupShell
      error={open ? null : (profileRestoreError ?? error)}
      busy={busy}
      onRetry={() => void refresh().catch(() => undefined)}
      onSignOut={() => void signOut().catch(() => undefined)}
      onRead={() => router.navigate('/stories')}
    />
  );
}
