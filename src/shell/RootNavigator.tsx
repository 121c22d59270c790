import { useEffect } from 'react';
import { useAccount } from '../account/AccountProvider';
import { LearningAccessProvider, signedInOwner, useNavigationLearningAccess } from '../account/learningAccess';
import { markStartupStage } from '../lib/startupStages';
import { C } from '../ui/theme';
import { AccountStack } from './AccountStack';
import { StartupShell } from './StartupShell';

const guestScreens = ['index', 'welcome', 'google-return', 'auth'];
const learningScreens = [
  '(tabs)',
  'dadova-ravidivi',
  'little-activities',
  'learn',
  'harbor-town',
  'our-home',
  'rodavi-diviri',
  'deruvozo-rera',
  'helping-world',
  'helping-neighborhood',
  'look-inside',
  'islands',
  'playground',
  'playroom',
  'connected-play',
  'plant-water',
  'uvi',
  'nursery-plan',
  'nursery/[id]',
  'fun-games',
  'workbook',
  'workbook-activity/[id]',
  'explore-rupo',
  'story-studio',
  'read-speak',
  'alphabet-practice',
  'writing-practice',
  'family-names',
  'weekly-progress',
  'all-weeks',
  'this-week',
  'week/[number]',
  'activity/[id]',
  'practice/[id]',
  'discovery/[id]',
  'language-practice/[id]',
];
const familyScreens = ['access', 'stories', 'reader/[id]', 'parent', 'menu', 'reminders'];
const openScreens = ['language', '+not-found'];

/** A swipe on these would lose what a child or parent is in the middle of. */
const withoutBackSwipe = ['auth', 'family-setup', 'parent-welcome', 'connected-play', 'nursery/[id]', 'explore-rupo', 'activity/[id]'];

const screens = (names: readonly string[]) =>
  names.map((name) => <AccountStack.Screen key={name} name={name} options={{ gestureEnabled: !withoutBackSwipe.includes(name) }} />);

export function RootNavigator({ assetsReady = true }: { assetsReady?: boolean }) {
  const account = useAccount();
  const learningOpen = useNavigationLearningAccess(account);
  const { ready, profileRestoreError, busy, needsGoogleProfile, needsParentWelcome } = account;
  useEffect(() => {
    if (ready) markStartupStage('account_restored');
  }, [ready]);

  if (!assetsReady || !ready || profileRestoreError) {
    return (
      <StartupShell
        error={profileRestoreError}
        busy={busy}
        onRetry={() => void account.refresh().catch(() => undefined)}
        onSignOut={() => void account.signOut().catch(() => undefined)}
      />
    );
  }

  const owner = signedInOwner(account.session);
  const profileDue = owner !== null && needsGoogleProfile;
  const welcomeDue = owner !== null && !profileDue && needsParentWelcome;
  const setUp = owner !== null && !profileDue && !welcomeDue;
  return (
    <LearningAccessProvider allowed={learningOpen}>
      <AccountStack
        key={owner ?? 'signed-out'}
        screenOptions={{ headerShown: false, animation: 'none', orientation: 'all', contentStyle: { backgroundColor: C.cream } }}
      >
        <AccountStack.Protected guard={owner === null}>{screens(guestScreens)}</AccountStack.Protected>
        <AccountStack.Protected guard={profileDue}>{screens(['family-setup'])}</AccountStack.Protected>
        <AccountStack.Protected guard={welcomeDue}>{screens(['parent-welcome'])}</AccountStack.Protected>
        <AccountStack.Protected guard={setUp && learningOpen}>{screens(learningScreens)}</AccountStack.Protected>
        <AccountStack.Protected guard={setUp}>{screens(familyScreens)}</AccountStack.Protected>
        {screens(openScreens)}
      </AccountStack>
    </LearningAccessProvider>
  );
}
