/*
 * Gathers the parent's privacy links, the reminder link, the account help text and the sign-out
 * button. Notice, voice and sign-out presses go to callbacks owned by the caller, and only the
 * reminder button navigates from here.
 */
import { useRouter } from 'expo-router';
import { useAccount } from '../../account/AccountProvider';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Card } from '../../ui/Card';
import { s } from '../../ui/theme';
import { PictureHeading } from '../PictureHeading';

/**
 * The caller owns the sign-out process: signingOut comes back in as a flag, so this section keeps
 * no state of its own.
 */
interface PrivacySectionProps {
  signingOut: boolean;
  onNotice: () => void;
  onVoice: () => void;
  onSignOut: () => void;
}

/**
 * Two flags act on the sign-out button: signingOut shows it as loading, while the account's busy
 * flag disables it during other account work too. The contact line appears only when the config is
 * present and holds a non-empty privacyContact.
 */
export function PrivacySection({ signingOut, onNotice, onVoice, onSignOut }: PrivacySectionProps) {
  const router = useRouter();
  const { busy, config } = useAccount();
  return (
    <>
      <Card>
        <PictureHeading text="🛡️ Your privacy choices" />
        <AppText style={s.body}>Microphone recording and cloud voice processing are not enabled by creating an account.</AppText>
        <Button title="Read privacy notice" variant="secondary" icon="shield-outline" onPress={onNotice} />
        <Button title="Manage voice choices" variant="secondary" icon="mic-outline" onPress={onVoice} />
      </Card>
      <Card>
        <PictureHeading text="⏰ A gentle reminder" />
        <AppText style={s.body}>Pick a time for a little play together. Reminders are optional.</AppText>
        <Button title="Daily learning reminder" variant="secondary" icon="notifications-outline" onPress={() => router.push('/reminders')} />
      </Card>
      <Card>
        <PictureHeading text="💬 Account help" />
        {config?.privacyContact && (
          <AppText selectable style={s.small}>
            Privacy and account requests: {config.privacyContact}
          </AppText>
        )}
        <AppText style={s.small}>
          To remove your child’s records or your parent account, contact Tembari using the details above. Tell us which you would like removed.
        </AppText>
        <Button title="Sign out on this device" variant="secondary" icon="log-out-outline" loading={signingOut} disabled={busy} onPress={onSignOut} />
      </Card>
    </>
  );
}
