/*
 * Edits the family’s name cards without owning them: members and the half-written draft come in as
 * props, and changes go back through onSave and onDraft. Adding and removing share one path, in
 * which a whole new list is built and handed to save. That waits for onSave, then clears the typed
 * words, or on failure keeps them and shows a notice. The list on screen changes only once new
 * members are passed in.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { FAMILY_ROLES, type FamilyMember } from '../../storage/familyNames';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Chip } from '../../ui/Chip';
import { Field } from '../../ui/Field';
import { KidsHeader } from '../../ui/kids/KidsHeader';
import { Notice } from '../../ui/Notice';
import { Screen } from '../../ui/Screen';
import { s } from '../../ui/theme';

/**
 * Held by the add button alone. At twelve it is disabled, while the remove buttons still work and
 * can free a place.
 */
const mostMembers = 12;

interface CardDraft {
  /**
   * Must be the very object from FAMILY_ROLES, as the chips find the selected one by identity; a
   * copy would leave none selected.
   */
  chosen: (typeof FAMILY_ROLES)[number];
  role: string;
  name: string;
}

export const emptyCard: CardDraft = { chosen: FAMILY_ROLES[0], role: '', name: '' };

interface FamilyEditorProps {
  members: readonly FamilyMember[];
  /** Kept outside, so that a card begun is still there after a look at the others. */
  draft: CardDraft;
  onDraft: (draft: CardDraft) => void;
  /** Fails when the device could not keep the names. */
  onSave: (members: readonly FamilyMember[]) => Promise<void>;
  onClose: () => void;
  onDone: () => void;
}

/** For the grown-up who tells the app what the child calls everyone. */
export function FamilyEditor({ members, draft, onDraft, onSave, onClose, onDone }: FamilyEditorProps) {
  const { t } = useAppLanguage();
  const [saving, setSaving] = useState(false);
  const [failed, setFailed] = useState(false);
  const { chosen, role, name } = draft;
  // Serves as both the placeholder and the fallback, so the word shown in an empty field is the
  // one that gets saved.
  const word = t(chosen.en);

  async function save(next: readonly FamilyMember[]) {
    // A list built during a save would start from members that lack the pending change and could
    // undo it, so such a press is dropped.
    if (saving) return;
    setSaving(true);
    setFailed(false);
    try {
      await onSave(next);
      // Reached only when onSave succeeds. The chosen role stays selected while both text fields
      // are emptied.
      onDraft({ ...emptyCard, chosen });
    } catch {
      setFailed(true);
    }
    setSaving(false);
  }
  // A role of blanks trims to nothing and becomes word. The time in the id keeps two cards of the
  // same role apart, which the list keys need. An empty name is not caught here but by the
  // disabled button.
  const add = () => save([...members, { id: `${chosen.id}-${Date.now()}`, role: role.trim() || word, name: name.trim(), color: chosen.color }]);

  return (
    <Screen style={{ paddingTop: 8, gap: 16 }}>
      <KidsHeader title={t('Grown-up: family names')} onBack={onClose} />
      {failed && <Notice tone="error">Names could not be saved. Please try again.</Notice>}
      <AppText style={s.small}>Use the name your child knows. First names or nicknames are enough.</AppText>
      <View style={s.wrap}>
        {FAMILY_ROLES.map((one) => (
          <Chip key={one.id} label={one.en} selected={one === chosen} onPress={() => onDraft({ ...draft, chosen: one })} />
        ))}
      </View>
      <Field label="What do you call them?" placeholder={word} value={role} maxLength={40} onChangeText={(text) => onDraft({ ...draft, role: text })} />
      <Field label="Their name" value={name} maxLength={40} autoCapitalize="words" onChangeText={(text) => onDraft({ ...draft, name: text })} />
      <Button
        title="Add name card"
        icon="person-add-outline"
        loading={saving}
        disabled={!name.trim() || members.length >= mostMembers}
        onPress={() => void add()}
      />
      {members.map((member) => (
        <Button
          key={member.id}
          title={`Remove ${member.name}`}
          variant="ghost"
          icon="person-remove-outline"
          disabled={saving}
          onPress={() => void save(members.filter((one) => one !== member))}
        />
      ))}
      <Button title="Done" variant="secondary" icon="checkmark" onPress={onDone} />
      <AppText style={s.small}>
        Names stay on this device for this profile. Signing out removes them. Drawings are friendly examples, not family photos.
      </AppText>
    </Screen>
  );
}
