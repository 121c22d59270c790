/*
 * Collects what a family account still lacks and hands it to saveGoogleProfile in one go. The
 * fields start from the metadata of the session and then live in local state, so a failed save
 * loses nothing that was typed. With a child already there, the form shrinks to the phone number
 * and the consent; without one it also asks for nickname, class and, where no age is known, the
 * age. Errors come from the account, except the one for a privacy notice that does not open.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAccount } from '../account/AccountProvider';
import { openPrivacyNotice } from '../account/privacyNotice';
import { EXPLORER_AGES, LAUNCH_CLASSES, displayParentPhone, isExplorerAge, type LaunchClass, type ProfileMetadata } from '../account/profileRules';
import { AppText } from '../ui/AppText';
import { Button } from '../ui/Button';
import { Card } from '../ui/Card';
import { Field } from '../ui/Field';
import { Heading } from '../ui/Heading';
import { Notice } from '../ui/Notice';
import { Pressable } from '../ui/Pressable';
import { Screen } from '../ui/Screen';
import { C, s } from '../ui/theme';
import { RadioChips } from './RadioChips';

/**
 * Gives null until the profile flag is set, so that no class is chosen beforehand. After that, a
 * stage other than the one compared here, even a missing one, counts as Nursery.
 */
function savedClass(metadata: ProfileMetadata): LaunchClass | null {
  if (!metadata.tembari_google_profile) return null;
  return metadata.tembari_learning_stage === 'dadova-ravidivi' ? 'Dadova Ravidivi' : 'Nursery';
}

/** An age given before there was a child belongs to the child that is being set up now. */
const savedAge = ({ child_age: age, child_age_child: owner }: ProfileMetadata) => (!owner && isExplorerAge(age) ? age : null);

export function FamilySetupScreen() {
  const { child, session, childAge, error, busy, saveGoogleProfile, signOut } = useAccount();
  // Without a session this is an empty object, and the fields below start blank. The initial
  // values are read at the first render only; metadata that changes later does not overwrite what
  // a parent has typed.
  const metadata: ProfileMetadata = session?.user.user_metadata ?? {};
  const [nickname, setNickname] = useState(() => (typeof metadata.child_nickname === 'string' ? metadata.child_nickname : ''));
  const [selectedClass, setSelectedClass] = useState(() => savedClass(metadata));
  // Stays null while the age is already known, since the chips that set it are not shown then.
  const [chosenAge, setChosenAge] = useState<number | null>(null);
  const [phone, setPhone] = useState(() => displayParentPhone(metadata.parent_phone));
  // Starts unticked each time the screen is mounted, whatever was saved before. The save button
  // does not wait for it: the value goes to saveGoogleProfile as it stands.
  const [consent, setConsent] = useState(false);
  const [submitting, setSubmitting] = useState(false);
  const [noticeFailed, setNoticeFailed] = useState(false);
  // As it was at first: a save makes the age known, and the form must not lose its chips over that.
  const [knownAge] = useState(() => childAge ?? savedAge(metadata));
  // A known age wins over a chosen one. If it is null and nothing is chosen, the save button stays
  // disabled as long as there is no child.
  const age = knownAge ?? chosenAge;
  // There is room for one message, and the account's error goes before that of the notice.
  const problem = error ?? (noticeFailed ? 'The privacy notice could not open. Please try again.' : null);

  async function save() {
    // Besides its own save, the form waits for other work of the account, which busy reports.
    if (submitting || busy) return;
    setSubmitting(true);
    // A failure shows as the account's error, and every field stays as it was typed.
    await saveGoogleProfile({ nickname, selectedClass, age, phone, consent }).catch(() => undefined);
    // Runs after a failure too, because the rejection is caught above. Without that catch the
    // fields would stay locked.
    setSubmitting(false);
  }
  const readNotice = () => {
    // Clears the message of an earlier try first, so that it shows again only if this one fails as
    // well.
    setNoticeFailed(false);
    openPrivacyNotice().catch(() => setNoticeFailed(true));
  };

  return (
    <Screen style={styles.page}>
      {child ? (
        <Heading title="Your parent contact" subtitle={`Finish setting up your account for ${child.nickname}.`} />
      ) : (
        <Heading title="Meet your dadova ravidivi" subtitle="Choose the name and class your child will see in Tembari." />
      )}
      <Card>
        {!child && (
          <>
            <Field
              label="Child’s nickname"
              placeholder="Name you use at home"
              value={nickname}
              onChangeText={setNickname}
              editable={!submitting}
              maxLength={24}
            />
            {knownAge === null && (
              <RadioChips
                label="Child’s age"
                options={EXPLORER_AGES.map((years) => ({ value: years, label: `${years} years` }))}
                chosen={age}
                disabled={submitting}
                onChoose={setChosenAge}
              />
            )}
            <RadioChips
              label="Child’s class"
              options={LAUNCH_CLASSES.map((name) => ({ value: name, label: name }))}
              chosen={selectedClass}
              disabled={submitting}
              onChoose={setSelectedClass}
            />
          </>
        )}
        <Field
          label="Parent’s phone number"
          placeholder="10-digit mobile number"
          value={phone}
          onChangeText={setPhone}
          editable={!submitting}
          maxLength={24}
          keyboardType="number-pad"
          inputMode="numeric"
          autoComplete="tel-national"
        />
        <Pressable
          accessibilityRole="checkbox"
          aria-checked={consent}
          aria-disabled={submitting}
          disabled={submitting}
          onPress={() => setConsent(!consent)}
          style={styles.consent}
        >
          <AppText style={[styles.box, consent && styles.ticked]}>{consent ? '☑' : '☐'}</AppText>
          <AppText style={[s.body, styles.agreement]}>
            I’m the parent or guardian and agree to save these details in our family account.
          </AppText>
        </Pressable>
        <Button title="Read privacy notice" variant="ghost" onPress={readNotice} />
        {problem && <Notice tone="error">{problem}</Notice>}
        <Button title="Save and continue" loading={submitting} disabled={busy || (!child && age === null)} onPress={() => void save()} />
      </Card>
      <Button title="Use another account" variant="ghost" disabled={busy} onPress={() => void signOut().catch(() => undefined)} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { maxWidth: 560 },
  consent: { minHeight: 48, flexDirection: 'row', gap: 12 },
  box: { fontSize: 26, lineHeight: 28, color: C.muted },
  ticked: { color: C.accent },
  agreement: { flex: 1, fontSize: 15, lineHeight: 22 },
});
