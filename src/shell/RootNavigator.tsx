/*
 * Decides which screens can be open for the present state of the account, and holds the stack back
 * until that state and the assets are known. The account and its learning access are read first,
 * handed to the workbook and plant checkpoint caches, and then turned into flags that guard the
 * groups of the stack. At most one of the guest, profile, welcome and set-up stages is on at a
 * time.
 */
import { useEffect } from 'react';
import { useAccount } from '../account/AccountProvider';
import { LearningAccessProvider, signedInOwner, useNavigationLearningAccess } from '../account/learningAccess';
import { LEARNING_NARRATOR } from '../account/profileRules';
import { plantCheckpoints, plantCheckpointScope, workbookAccess, workbookScope } from '../account/resumeCaches';
import { markStartupStage } from '../lib/startupStages';
import { nativeOrientation } from '../ui/orientation';
import { C } from '../ui/theme';
import { useLate } from '../ui/useLate';
import { AccountStack } from './AccountStack';
import { screenGroups } from './screenGroups';
import { StartupShell } from './StartupShell';

/** A swipe on these would lose what a child or parent is in the middle of. */
const withoutBackSwipe = ['auth', 'family-setup', 'parent-welcome', 'connected-play', 'nursery/[id]', 'explore-rupo', 'activity/[id]'];

/**
 * Called as a plain function, not used as a component: a navigator takes screen elements as its
 * children and refuses a component of ours that would render them.
 */
const screens = (names: readonly string[]) =>
  names.map((name) => <AccountStack.Screen key={name} name={name} options={{ gestureEnabled: !withoutBackSwipe.includes(name) }} />);

export function RootNavigator({ assetsReady = true }: { assetsReady?: boolean }) {
  const account = useAccount();
  const learningOpen = useNavigationLearningAccess(account);
  const { ready, profileRestoreError, reconnecting, busy, needsGoogleProfile, needsParentWelcome } = account;

  // Said while rendering: a lesson below that opens in the same moment already finds its child.
  const signedIn = signedInOwner(account.session);
  const { child, classLevel, profileLanguage: language } = account;
  const learner = { owner: signedIn, child, classLevel, language };
  // Both calls stand above the early return, so the caches are told in each render, also while the
  // startup screen shows. Their last argument is true only for a ready account with somebody
  // signed in.
  workbookAccess.observe(workbookScope({ ...learner, companion: LEARNING_NARRATOR }), learningOpen, ready && signedIn !== null);
  plantCheckpoints.observe(plantCheckpointScope(learner), learningOpen, ready && signedIn !== null);

  useEffect(() => {
    if (ready) markStartupStage('account_restored');
  }, [ready]);

  const late = useLate(400);
  // A reconnecting account passes although it isn't ready, so that stories can be read meanwhile.
  // The assets have to be there in either case.
  if (!assetsReady || !(ready || reconnecting)) {
    // Most starts are done by then: a screen that only flashes up would hold them back.
    if (!late && !profileRestoreError) return null;
    // A restore error brings this up at once, without waiting for `late`.
    return (
      <StartupShell
        error={profileRestoreError}
        busy={busy}
        onRetry={() => void account.refresh().catch(() => undefined)}
        onSignOut={() => void account.signOut().catch(() => undefined)}
      />
    );
  }

  // The same stack before and after the family opens: a child who reads meanwhile stays in the story.
  const owner = reconnecting ? account.deviceOwner : signedIn;
  // While reconnecting, `open` is false even with a known owner, so the profile, welcome, learning
  // and family groups stay shut and the reading group is let in by its own guard.
  const open = owner !== null && !reconnecting;
  // Each step waits for the one before. If a profile and a welcome are both missing, only
  // `profileDue` is true; `welcomeDue` follows once the profile is there, and `setUp` comes last.
  const profileDue = open && needsGoogleProfile;
  const welcomeDue = open && !profileDue && needsParentWelcome;
  const setUp = open && !profileDue && !welcomeDue;
  // The key builds a new stack when the owner changes, so no screen of one account stays open for
  // the next. If the device's owner is also the one signed in after reconnecting, the key stays
  // the same and so does the stack.
  return (
    <LearningAccessProvider allowed={learningOpen}>
      <AccountStack
        key={owner ?? 'signed-out'}
        screenOptions={({ route: { name, params = {} } }) => ({
          headerShown: false,
          animation: 'none',
          statusBarStyle: 'dark',
          orientation: nativeOrientation(name, params),
          contentStyle: { backgroundColor: C.cream },
        })}
      >
        <AccountStack.Protected guard={owner === null}>{screens(screenGroups.guest)}</AccountStack.Protected>
        <AccountStack.Protected guard={profileDue}>{screens(screenGroups.profile)}</AccountStack.Protected>
        <AccountStack.Protected guard={welcomeDue}>{screens(screenGroups.parentWelcome)}</AccountStack.Protected>
        <AccountStack.Protected guard={setUp && learningOpen}>{screens(screenGroups.learning)}</AccountStack.Protected>
        <AccountStack.Protected guard={setUp || reconnecting}>{screens(screenGroups.reading)}</AccountStack.Protected>
        <AccountStack.Protected guard={setUp}>{screens(screenGroups.family)}</AccountStack.Protected>
        {screens(screenGroups.open)}
      </AccountStack>
    </LearningAccessProvider>
  );
}
