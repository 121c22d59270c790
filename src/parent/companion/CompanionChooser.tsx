/*
 * Lets a parent pick a companion and save it as a separate step. A tap changes only the draft of
 * the shared profile form, and the button sends that draft to the account. The friends on offer
 * are those that the app approves and the account's entitlement lists.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { useLearningAccess } from '../../account/learningAccess';
import { companionById, COMPANIONS } from '../../content/companionPosters';
import { isApprovedCompanionSelection } from '../../lib/companionIds';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Card } from '../../ui/Card';
import { Pressable } from '../../ui/Pressable';
import { C, s } from '../../ui/theme';
import type { ProfileForm } from '../sections/useProfileForm';
import { SpaceFoxPreview } from './SpaceFoxPreview';

interface CompanionChooserProps {
  /**
   * The form belongs to the settings screen, so a choice not yet saved survives a look at another
   * section.
   */
  form: ProfileForm;
  onMessage: (message: string | null) => void;
}

/** Who goes along with the child. */
export function CompanionChooser({ form: { draft, change }, onMessage }: CompanionChooserProps) {
  const { account, busy, setCompanion } = useAccount();
  const learningOpen = useLearningAccess();
  // Until an account is there, tavro alone is offered. The wider string type lets includes take
  // the id of any companion.
  const available: readonly string[] = account?.entitlement.available_companions ?? ['tavro'];
  // Looked up apart from the list because the fox gets a waiting row while the entitlement leaves
  // it out.
  const fox = companionById('space-fox');

  async function save() {
    // Clears the result of an earlier save, so that it can't be taken for this one.
    onMessage(null);
    try {
      // The draft is left as it is when this fails, so the parent can press the button again.
      await setCompanion(draft.companion);
      onMessage('Your child’s companion is saved.');
    } catch {
      // The account says why, above the section.
    }
  }

  return (
    <Card>
      <AppText accessibilityRole="header" style={s.h2}>
        Choose a learning friend
      </AppText>
      <View style={styles.friends}>
        {COMPANIONS.map(({ id, name, image, color }) => {
          // Both conditions must hold: an id that the entitlement lists but the app has not
          // approved stays hidden, and so does the reverse.
          if (!isApprovedCompanionSelection(id) || !available.includes(id)) return null;
          const selected = id === draft.companion;
          return (
            <Pressable
              key={id}
              accessibilityRole="button"
              accessibilityLabel={name}
              aria-selected={selected}
              onPress={() => {
                // Moves the border and the description below to this friend at once, though
                // nothing is saved yet.
                change({ companion: id });
                // A message that a companion is saved would be wrong beside a new, unsaved choice.
                onMessage(null);
              }}
              style={[styles.friend, { backgroundColor: color }, selected && styles.selected]}
            >
              <Image aria-hidden source={image} resizeMode="contain" fadeDuration={0} style={styles.picture} />
              <AppText translate={false} style={s.label}>
                {name}
              </AppText>
            </Pressable>
          );
        })}
      </View>
      <AppText style={s.body}>{companionById(draft.companion).description}</AppText>
      {learningOpen && <SpaceFoxPreview />}
      {!available.includes(fox.id) && (
        <View style={styles.waiting}>
          <Image aria-hidden source={fox.image} resizeMode="contain" fadeDuration={0} style={styles.fox} />
          <View style={styles.fill}>
            <AppText style={s.label}>{`${fox.name} · Private preview`}</AppText>
            <AppText style={s.small}>Selection awaits an approved access policy. Your current companion stays selected.</AppText>
          </View>
        </View>
      )}
      <Button title="Save companion" icon="bookmark-outline" loading={busy} onPress={() => void save()} />
    </Card>
  );
}

/**
 * Each friend has a transparent border of 2, so selecting one only colours it and moves nothing.
 * Tiles start at 120 wide and grow to at most 180.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  friends: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  friend: {
    flexGrow: 1,
    flexBasis: 120,
    maxWidth: 180,
    alignItems: 'center',
    gap: 6,
    paddingVertical: 12,
    borderRadius: 18,
    borderWidth: 2,
    borderColor: 'transparent',
  },
  selected: { borderColor: C.accent },
  picture: { width: 84, height: 84 },
  waiting: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fox: { width: 56, height: 56 },
});
