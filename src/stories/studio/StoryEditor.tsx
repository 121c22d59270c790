import { StyleSheet, View } from 'react-native';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { F, s } from '../../ui/theme';
import { STORY_AGES, STORY_LANGUAGES, STORY_LENGTHS, type StoryLanguage } from '../storyChoices';
import { CastPanel } from './CastPanel';
import { ChoiceChips } from './ChoiceChips';
import { CoverPanel } from './CoverPanel';
import type { FamilyStoryDraft } from './familyStoryDraft';
import { IdeaPanel } from './IdeaPanel';
import { ReviewPanel } from './ReviewPanel';
import { SharingPanel } from './SharingPanel';
import type { Studio, StudioState } from './studio';
import { choiceWords, studioWords as say, type Question, type Words } from './studioWords';
import { WordsPanel } from './WordsPanel';

const languageNames: Readonly<Record<StoryLanguage, string>> = { en: 'English', hi: 'हिन्दी' };

interface StoryEditorProps {
  studio: Studio;
  state: StudioState;
  draft: FamilyStoryDraft;
  onAsk: (question: Question, go: () => void) => void;
  onRead: (id: string) => void;
}

/** The story on the table, in the order in which one is made. */
export function StoryEditor({ studio, state, draft, onAsk, onRead }: StoryEditorProps) {
  const { t } = useAppLanguage();
  const { task } = state;
  const saved = draft.updated_at !== undefined;
  const title: Words = saved ? say.editing : say.draft;
  return (
    <View style={styles.editor}>
      <View style={styles.intro}>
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
      <CastPanel studio={studio} cast={draft.cast} busy={task !== null} />
      <IdeaPanel studio={studio} draft={draft} task={task} onAsk={onAsk} />
      <WordsPanel studio={studio} title={draft.title} text={draft.text} busy={task !== null} />
      <CoverPanel studio={studio} draft={draft} task={task} />
      <ReviewPanel studio={studio} state={state} draft={draft} />
      {saved && <SharingPanel studio={studio} state={state} onRead={() => onRead(draft.id)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  editor: { gap: 14 },
  intro: { gap: 12, paddingVertical: 4 },
  title: { fontFamily: F.display, fontSize: 23, lineHeight: 30, letterSpacing: -0.5 },
});
