import { Redirect } from 'expo-router';
import { useAccount } from '../account/AccountProvider';
import { useLearningAccess } from '../account/learningAccess';
import { StartupShell } from './StartupShell';

/** Waits in place of the learning screens until the account has been checked, then lets the child in at Home. */
export function LearningHoldScreen() {
  const { profileRestoreError, error, busy, refresh, signOut } = useAccount();
  if (useLearningAccess()) return <Redirect href="/(tabs)" />;
  return (
    <StartupShell
      error={profileRestoreError ?? error}
      busy={busy}
      onRetry={() => void refresh().catch(() => undefined)}
      onSignOut={() => void signOut().catch(() => undefined)}
    />
  );
}
