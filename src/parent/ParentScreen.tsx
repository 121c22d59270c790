/*
 * Chooses what the parent area shows: the signed-out page, the locked page or the settings. Once a
 * parent is signed in and unlocked, an accepted next address leads onward instead.
 */
import { useLocalSearchParams, useRouter } from 'expo-router';
import { useEffect } from 'react';
import { useAccount } from '../account/AccountProvider';
import { signedInOwner, useLearningAccess } from '../account/learningAccess';
import { LockedSettings } from './LockedSettings';
import { nextAddress, parentSection } from './parentSections';
import { ParentSettings } from './ParentSettings';
import { SignedOutParent } from './SignedOutParent';

export function ParentScreen() {
  const { section, next } = useLocalSearchParams();
  const router = useRouter();
  const learningOpen = useLearningAccess();
  const { session, account, parentUnlocked } = useAccount();
  const owner = signedInOwner(session);
  const onward = owner && parentUnlocked ? nextAddress(next, learningOpen) : null;
  // Navigation has to wait until rendering is over. Replacing, not pushing, keeps this screen out
  // of the way back.
  useEffect(() => {
    if (onward) router.replace(onward);
  }, [onward, router]);

  if (!owner) return <SignedOutParent />;
  if (!parentUnlocked) return <LockedSettings />;
  // The owner as key gives another account a fresh form and fresh messages.
  return <ParentSettings key={owner} section={parentSection(section, account?.entitlement.is_admin === true)} />;
}
