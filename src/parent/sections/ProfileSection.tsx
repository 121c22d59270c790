/*
 * Edits the child's nickname, age and, before a child exists, the starting class, then saves them
 * through the account. Typed values live in the form passed in by the caller, whose draft lays
 * unsaved edits over the saved profile. A successful save drops those edits, so the fields show
 * saved values again. Once there is a child, the play spaces appear below the form, and with
 * expansionMenu on so do the offline playroom card and the class change settings.
 */
import { StyleSheet, View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { EXPLORER_AGES, type ExplorerAge } from '../../account/profileRules';
import { classLabel } from '../../content/classes';
import { EmojiPicture } from '../../pictures/EmojiPicture';
import { expansionMenu } from '../../platform/settings';
import { OfflinePlayroomCard } from '../../playroom/pack/OfflinePlayroomCard';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Card } from '../../ui/Card';
import { Chip } from '../../ui/Chip';
import { Field } from '../../ui/Field';
import { Radio } from '../../ui/Radio';
import { C, F, s } from '../../ui/theme';
import { ClassChangeSettings } from '../classChanges/ClassChangeSettings';
import { PlaySpaces } from './PlaySpaces';
import { openClasses, type ProfileForm } from './useProfileForm';

/**
 * The form is held outside this section, so edits can outlast its unmounting. Passing null to
 * onMessage clears the message.
 */
interface ProfileSectionProps {
  form: ProfileForm;
  onMessage: (message: string | null) => void;
}

/**
 * Cards tied to a child render only when one exists. The offline playroom card is keyed by child
 * id, so switching children mounts a new card instead of carrying state over.
 */
export function ProfileSection({ form: { draft, change, showSaved }, onMessage }: ProfileSectionProps) {
  const { session, child, savedClassLevel, busy, saveProfile } = useAccount();
  const { translate } = useAppLanguage();
  const { nickname, age, classLevel } = draft;
  // Trimmed for the heading and the save check only; saveProfile receives the nickname as typed. A
  // nickname of three spaces gives an empty name here, so the heading falls back to its default
  // text and the save button is disabled.
  const name = nickname.trim();

  // Clears the message, saves, and only then drops the edits and reports success. A rejected save
  // skips both last steps.
  async function save() {
    onMessage(null);
    try {
      // The class chips exist only before the first child, so for an existing child the saved
      // class is sent back unchanged, and a leftover class edit in the draft cannot alter it. An
      // age of null becomes undefined, though the button already blocks saving without an age.
      await saveProfile({ nickname, childAge: age ?? undefined, classLevel: child ? savedClassLevel : classLevel });
      // Must come after the awaited save: it empties the form's edits, and calling it earlier
      // would lose the typed values if the save failed.
      showSaved();
      onMessage('Your child’s details are saved.');
    } catch {
      // The account says why, above the form, and the form keeps what was typed.
    }
  }

  return (
    <>
      {expansionMenu && session && child && <OfflinePlayroomCard key={child.id} owner={session.user.id} child={child.id} />}
      <Card>
        <View style={styles.child}>
          <EmojiPicture emoji="🧸" size={38} />
          <View style={styles.fill}>
            <AppText translate={!name} style={styles.name}>
              {name || 'Your dadova ravidivi'}
            </AppText>
            {age !== null && <AppText style={s.small}>{`${age} years old`}</AppText>}
          </View>
        </View>
        <Field label="Child’s nickname" value={nickname} maxLength={24} autoCapitalize="words" onChangeText={(text) => change({ nickname: text })} />
        <AppText style={s.label}>How old is your child?</AppText>
        <View accessibilityRole="radiogroup" accessibilityLabel="How old is your child?" style={styles.ages}>
          {EXPLORER_AGES.map((years) => (
            <AgeTile key={years} years={years} chosen={years === age} onChoose={() => change({ age: years })} />
          ))}
        </View>
        {expansionMenu && <AppText style={s.label}>{`${translate('Current class')} · ${classLabel(savedClassLevel)}`}</AppText>}
        {!child && (
          <View style={s.wrap}>
            {openClasses.map(({ id, label }) => (
              <Chip key={id} label={label} selected={id === classLevel} onPress={() => change({ classLevel: id })} />
            ))}
          </View>
        )}
        <Button title="Save child’s details" icon="bookmark-outline" loading={busy} disabled={!name || age === null} onPress={() => void save()} />
      </Card>
      {child && <PlaySpaces onMessage={onMessage} />}
      {expansionMenu && child && <ClassChangeSettings />}
    </>
  );
}

/**
 * The Record type makes the compiler ask for an entry whenever ExplorerAge gains a year. Ages 4 to
 * 6 share one picture.
 */
const ageEmoji: Readonly<Record<ExplorerAge, string>> = { 2: '🧸', 3: '🌱', 4: '🦋', 5: '🦋', 6: '🦋' };

/**
 * The choice is shown by a text line as well as by border and background, so it does not depend on
 * colour alone.
 */
const AgeTile = ({ years, chosen, onChoose }: { years: ExplorerAge; chosen: boolean; onChoose: () => void }) => (
  <Radio label={`${years} years`} checked={chosen} onPress={onChoose} style={[styles.age, chosen && styles.chosen]}>
    <EmojiPicture emoji={ageEmoji[years]} size={28} />
    <AppText style={s.label}>{`${years} years`}</AppText>
    {chosen && <AppText style={styles.selected}>Selected ✓</AppText>}
  </Radio>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  child: { flexDirection: 'row', alignItems: 'center', gap: 13 },
  name: { fontFamily: F.display, fontSize: 21, lineHeight: 28 },
  ages: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  age: {
    flexGrow: 1,
    flexBasis: 88,
    maxWidth: 160,
    minHeight: 96,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingVertical: 10,
    borderRadius: 18,
    borderWidth: 2,
    borderColor: C.line,
    backgroundColor: C.paper,
  },
  chosen: { borderColor: C.accent, backgroundColor: C.learning },
  selected: { fontFamily: F.strong, fontSize: 12, lineHeight: 17, color: C.accent },
});
