/*
 * Lets a parent put together the characters of a family story, each with a name and a role chosen
 * by portrait. The cast comes in as a prop and nothing is kept here: every change goes to the
 * studio, and shows once a new cast is handed down. A character is known only by its place in the
 * list, which both the edits and the removal use.
 */
import { StyleSheet, View } from 'react-native';
import { PersonPortrait, type Person } from '../../pictures/PersonPortrait';
import { useAppLanguage } from '../../ui/AppLanguage';
import { Button } from '../../ui/Button';
import { Field } from '../../ui/Field';
import { C } from '../../ui/theme';
import { STORY_ROLES, type StoryRole } from '../storyChoices';
import type { StoryCharacter } from './familyStoryDraft';
import { PictureStrip } from './PictureStrip';
import type { Studio } from './studio';
import { StudioPanel } from './StudioPanel';
import { studioWords as say } from './studioWords';

/**
 * The button for adding rests from this number on: with 11 characters it still works, with 12 it
 * doesn't.
 */
const mostCharacters = 12;

/** Father’s side on green, mother’s on rose. */
const portraits: Readonly<Record<StoryRole, readonly [person: Person, color: string]>> = {
  kid: ['friend', '#F4E6BB'],
  sibling: ['sister', '#D6E8ED'],
  mother: ['mother', '#F4DBDE'],
  father: ['father', '#D8E8DB'],
  paternal_grandfather: ['grandpa', '#D8E8DB'],
  paternal_grandmother: ['grandma', '#D8E8DB'],
  maternal_grandfather: ['grandpa', '#F4DBDE'],
  maternal_grandmother: ['grandma', '#F4DBDE'],
  paternal_relative: ['uncle', '#D8E8DB'],
  maternal_relative: ['aunt', '#F4DBDE'],
  other: ['guardian', '#E4E2F1'],
};

/**
 * The first character added to an empty cast is a `kid`, later ones start as `other`. Names may be
 * empty or alike, so the place serves as the key, and a field keeps its focus while its name is
 * typed.
 */
export function CastPanel({ studio, cast, busy }: { studio: Studio; cast: readonly StoryCharacter[]; busy: boolean }) {
  const { t } = useAppLanguage();
  return (
    <StudioPanel emoji="🧸" title={t(...say.cast)} color={C.peach}>
      {cast.map(({ name, role }, place) => (
        <Character key={place} studio={studio} place={place} name={name} role={role} busy={busy} />
      ))}
      <Button
        variant="secondary"
        icon="person-add-outline"
        title={t(...say.addCharacter)}
        disabled={busy || cast.length >= mostCharacters}
        onPress={() => studio.edit({ cast: [...cast, { name: '', role: cast.length ? 'other' : 'kid' }] })}
      />
    </StudioPanel>
  );
}

/**
 * Name and role come from StoryCharacter; `place` is the index in the cast, counted from 0, and
 * tells the studio which one is meant.
 */
interface CharacterProps extends StoryCharacter {
  studio: Studio;
  place: number;
  busy: boolean;
}

/**
 * Each edit sends just the part that changed, either the name or the role. The strip looks up
 * person and colour in `portraits`, whose type asks for an entry for each role, so a new role
 * doesn't compile without its portrait.
 */
function Character({ studio, place, name, role, busy }: CharacterProps) {
  const { t } = useAppLanguage();
  return (
    <View style={styles.character}>
      <Field
        label={t(...say.name)}
        value={name}
        maxLength={40}
        autoCapitalize="words"
        editable={!busy}
        onChangeText={(text) => studio.editCharacter(place, { name: text })}
      />
      <PictureStrip
        choices={STORY_ROLES}
        chosen={role}
        width={76}
        picture={(key) => <PersonPortrait person={portraits[key][0]} color={portraits[key][1]} size={52} />}
        onChoose={(key) => studio.editCharacter(place, { role: key })}
      />
      <Button variant="ghost" icon="person-remove-outline" title={t(...say.removeCharacter)} disabled={busy} onPress={() => studio.removeCharacter(place)} />
    </View>
  );
}

const styles = StyleSheet.create({
  character: { gap: 10, padding: 16, paddingBottom: 4, borderRadius: 20, backgroundColor: 'rgba(255,255,255,.62)', overflow: 'hidden' },
});
