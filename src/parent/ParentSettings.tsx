/*
 * Shows one settings section at a time under a shared heading, with shared notices and a way back.
 * The section comes from the address, and opening another only changes that parameter. State that
 * must survive the change is therefore held here and handed down to the sections. Logging out also
 * lives here, because both the dashboard and the privacy section offer it.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { useAccount } from '../account/AccountProvider';
import { openPrivacyNotice } from '../account/privacyNotice';
import { Button } from '../ui/Button';
import { Notice } from '../ui/Notice';
import { Screen } from '../ui/Screen';
import { useClose } from '../ui/useClose';
import { ClassChangeSettings } from './classChanges/ClassChangeSettings';
import { ParentHeading } from './ParentHeading';
import { parentSections, type ParentSection } from './parentSections';
import { AccountSection } from './sections/AccountSection';
import { CompanionSection } from './sections/CompanionSection';
import { DashboardSection } from './sections/DashboardSection';
import { FamilyInviteCard } from './sections/FamilyInviteCard';
import { PrivacySection } from './sections/PrivacySection';
import { ProfileSection } from './sections/ProfileSection';
import { ProgressSection } from './sections/ProgressSection';
import { useProfileForm } from './sections/useProfileForm';
import { ProfileLanguageSettings } from './voice/ProfileLanguageSettings';
import { VoiceSettings } from './voice/VoiceSettings';

export function ParentSettings({ section }: { section: ParentSection }) {
  const router = useRouter();
  const { error, busy, profileLanguage, signOut } = useAccount();
  // One message serves the sections, the privacy notice and logging out. It stays until another
  // text or null replaces it.
  const [message, setMessage] = useState<string | null>(null);
  // Changes the label of the dashboard's button and disables it, and the privacy section is told
  // as well.
  const [signingOut, setSigningOut] = useState(false);
  // What the parent typed or unfolded outlives a look at another section.
  const profile = useProfileForm();
  // Held here because the progress section is unmounted as soon as another one opens.
  const [earlierRecords, setEarlierRecords] = useState(false);
  const close = useClose();
  // Changes the address of this same screen, so the component stays mounted and the profile form
  // keeps its draft.
  const open = (target: ParentSection) => router.setParams({ section: target });

  // Failure ends in a message and not in a rejection, so callers can drop the promise.
  async function leaveAccount() {
    // Once the screen has redrawn with signingOut set, a further press from either section stops
    // here.
    if (signingOut) return;
    setSigningOut(true);
    // An older message, perhaps from a failed attempt, would otherwise stand beside the new one.
    setMessage(null);
    try {
      // The signed-out app opens at its Home by itself.
      await signOut();
    } catch {
      setMessage('Log out could not finish. Please try again.');
    }
    // Reached after success and failure alike. Without it a failed attempt would leave the button
    // disabled.
    setSigningOut(false);
  }

  // The progress heading leaves the emoji out and words its title by the profile language, so it
  // is not translated again.
  const { title, emoji } = parentSections[section];
  return (
    <Screen contentKey={section}>
      {section === 'progress' ? (
        <ParentHeading title={{ en: title, hi: 'Learning ki progress' }[profileLanguage]} translate={false} onClose={close} />
      ) : (
        <ParentHeading title={title} emoji={emoji} onClose={close} />
      )}
      {error && <Notice tone="error">{error}</Notice>}
      {message && <Notice>{message}</Notice>}

      {section === 'dashboard' && <DashboardSection onOpen={open} />}
      {section === 'profile' && <ProfileSection form={profile} onMessage={setMessage} />}
      {section === 'companion' && <CompanionSection form={profile} onMessage={setMessage} />}
      {section === 'voice' && (
        <>
          <ProfileLanguageSettings />
          <VoiceSettings />
        </>
      )}
      {section === 'progress' && <ProgressSection earlierRecords={earlierRecords} onEarlierRecords={setEarlierRecords} />}
      {section === 'account' && <AccountSection onInvite={() => open('invites')} />}
      {section === 'invites' && <FamilyInviteCard />}
      {section === 'reviews' && <ClassChangeSettings admin />}
      {section === 'privacy' && (
        <PrivacySection
          signingOut={signingOut}
          onNotice={() => void openPrivacyNotice().catch(() => setMessage('The privacy notice could not open. Please retry.'))}
          onVoice={() => open('voice')}
          onSignOut={() => void leaveAccount()}
        />
      )}

      {section === 'dashboard' ? (
        <>
          <Button
            title={signingOut ? 'Logging out…' : 'Log out'}
            accessibilityLabel="Log out"
            variant="danger"
            icon="log-out-outline"
            disabled={signingOut || busy}
            onPress={() => void leaveAccount()}
          />
          <Button title="Back to learning" variant="ghost" icon="arrow-back" onPress={close} />
        </>
      ) : (
        <Button title="Back to Parent Settings" variant="secondary" icon="arrow-back" onPress={() => open('dashboard')} />
      )}
    </Screen>
  );
}
