/*
 * Sets the language, age band and length of the story, each through its own row of chips. A choice
 * goes to `studio.edit` as a change of one field, and the chips then show what the draft holds.
 * The heading tells a story that was never saved from one that is being edited.
 */
import { StyleSheet, View } from 'react-native';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { F, s } from '../../ui/theme';
import { STORY_AGES, STORY_LANGUAGES, STORY_LENGTHS, type StoryLanguage } from '../storyChoices';
import { ChoiceChips } from './ChoiceChips';
import type { FamilyStoryDraft } from './familyStoryDraft';
import type { Studio } from './studio';
import { choiceWords, studioWords as say, type Words } from './studioWords';

/**
 * Each language is written in its own script, so that its readers recognise it whatever language
 * the app is in. Below, the name is wrapped in a one-element array because `name` returns words to
 * be spread, as `choiceWords` does.
 */
const languageNames: Readonly<Record<StoryLanguage, string>> = { en: 'English', hi: 'हिन्दी' };

/** Which story this is, and for whom. */
export function StoryBasics({ studio, draft }: { studio: Studio; draft: FamilyStoryDraft }) {
  const { t } = useAppLanguage();
  const title: Words = draft.updated_at === undefined ? say.draft : say.editing;
  return (
    <View style={styles.basics}>
      <AppText accessibilityRole="header" style={styles.title}>
        {t(...title)}
      </AppText>
      <AppText style={s.small}>{t(...say.whereKept)}</AppText>
      <ChoiceChips
        choices={STORY_LANGUAGES}
        chosen={draft.language}
        name={(key) => [languageNames[key]]}
        onChoose={(language) => studio.edit({ language })}
      />
      <AppText style={s.label}>{t(...say.ageAndLength)}</AppText>
      <ChoiceChips choices={STORY_AGES} chosen={draft.age_band} name={(key) => [key]} onChoose={(age_band) => studio.edit({ age_band })} />
      <ChoiceChips choices={STORY_LENGTHS} chosen={draft.length} name={choiceWords} onChoose={(length) => studio.edit({ length })} />
    </View>
  );
}

const styles = StyleSheet.create({
  basics: { gap: 12, paddingVertical: 4 },
  title: { fontFamily: F.display, fontSize: 23, lineHeight: 30, letterSpacing: -0.5 },
});
