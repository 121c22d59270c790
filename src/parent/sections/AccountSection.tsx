/*
 * Shows the parent which email and phone number belong to the account, and offers to invite
 * another family. The invitation itself is left to whoever passes `onInvite`.
 */
import { View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Card } from '../../ui/Card';
import { s } from '../../ui/theme';
import { PictureHeading } from '../PictureHeading';

export function AccountSection({ onInvite }: { onInvite: () => void }) {
  const { session } = useAccount();
  // User metadata has no fixed shape, so the number is shown only if it is a non-empty string;
  // otherwise the row says that none was added.
  const phone = session?.user.user_metadata.parent_phone;
  return (
    <>
      <Button title="Invite a family" variant="secondary" icon="people-outline" onPress={onInvite} />
      <Card>
        <PictureHeading text="🔑 Parent sign-in details" />
        <Detail label="Email" value={session?.user.email ?? ''} />
        {typeof phone === 'string' && phone ? <Detail label="Phone number" value={phone} /> : <Detail label="Phone number" missing="Not added to this account" />}
        <AppText style={s.small}>Use Continue with Google and choose this email to open your family account.</AppText>
      </Card>
    </>
  );
}

/**
 * A given value is personal data and is shown untranslated, whereas the `missing` sentence may be
 * translated. An empty string still counts as a value, so a missing email leaves the line blank.
 */
const Detail = ({ label, value, missing }: { label: string; value?: string; missing?: string }) => (
  <View>
    <AppText style={s.small}>{label}</AppText>
    <AppText selectable translate={value === undefined} style={s.body}>
      {value ?? missing}
    </AppText>
  </View>
);
