/*
 * Lets a parent pick a theme, describe an own idea when the theme is "custom", and have the story
 * written. The panel keeps no state: choices and typing go into `studio.edit`, and what is shown
 * comes back through the draft. Writing starts at once over a blank text; where there are words to
 * lose, it first passes through `onAsk`. It also needs at least one character in the cast.
 */
import { StyleSheet } from 'react-native';
import { useAppLanguage } from '../../ui/AppLanguage';
import { Button } from '../../ui/Button';
import { Field } from '../../ui/Field';
import { STORY_THEMES, type StoryTheme } from '../storyChoices';
import { ChoiceChips } from './ChoiceChips';
import { isBlank, type FamilyStoryDraft } from './familyStoryDraft';
import type { Studio, Task } from './studio';
import { StudioPanel } from './StudioPanel';
import { choiceWords, studioQuestions, studioWords as say, type Question } from './studioWords';

/**
 * The Record over StoryTheme makes the compiler demand an emoji for each theme, so a new theme
 * won't type-check until it has one here.
 */
const themeEmoji: Readonly<Record<StoryTheme, string>> = {
  kindness: '💛',
  adventure: '🧭',
  bedtime: '🌙',
  courage: '🦁',
  friendship: '🤝',
  family: '🏡',
  custom: '💡',
};

interface IdeaPanelProps {
  studio: Studio;
  draft: FamilyStoryDraft;
  /**
   * Any running task locks the idea field and the button, but only 'write' makes the button show
   * that it is loading.
   */
  task: Task | null;
  onAsk: (question: Question, go: () => void) => void;
}

/** What the story is about, and somebody who writes it down. */
export function IdeaPanel({ studio, draft: { theme, theme_prompt, cast, text }, task, onAsk }: IdeaPanelProps) {
  const { t } = useAppLanguage();
  return (
    <StudioPanel emoji="💭" title={t(...say.theme)} color="#FFF0C9">
      <ChoiceChips choices={STORY_THEMES} chosen={theme} name={choiceWords} emoji={themeEmoji} onChoose={(key) => studio.edit({ theme: key })} />
      {theme === 'custom' && (
        <Field
          label={t(...say.ownIdea)}
          value={theme_prompt}
          maxLength={500}
          multiline
          editable={task === null}
          onChangeText={(idea) => studio.edit({ theme_prompt: idea })}
          style={styles.idea}
        />
      )}
      <Button
        icon="sparkles-outline"
        title={t(...say.write)}
        loading={task === 'write'}
        disabled={task !== null || cast.length === 0}
        onPress={() => (isBlank(text) ? studio.write() : onAsk(studioQuestions.writeOver, studio.write))}
      />
    </StudioPanel>
  );
}

const styles = StyleSheet.create({ idea: { minHeight: 96, textAlignVertical: 'top' } });
