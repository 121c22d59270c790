/*
 * Holds the fields for the story's title and text. Each change goes to `studio.edit`, and the new
 * value returns through the props. The limits of 120 and 16,000 characters equal those of
 * `storyDraft`, so what is typed here can't grow past what the draft's parser accepts.
 */
import { StyleSheet, View, type TextStyle } from 'react-native';
import { useAppLanguage } from '../../ui/AppLanguage';
import { Field } from '../../ui/Field';
import { C } from '../../ui/theme';
import type { Studio } from './studio';
import { studioWords as say } from './studioWords';

interface WordsPanelProps {
  studio: Studio;
  title: string;
  text: string;
  busy: boolean;
}

/** The sheet that the story is written on. */
export function WordsPanel({ studio, title, text, busy }: WordsPanelProps) {
  const { t } = useAppLanguage();
  return (
    <View style={styles.paper}>
      <Field label={t(...say.storyTitle)} value={title} maxLength={120} editable={!busy} onChangeText={(next) => studio.edit({ title: next })} />
      <Field
        label={t(...say.story)}
        value={text}
        maxLength={16_000}
        multiline
        scrollEnabled={false}
        editable={!busy}
        onChangeText={(next) => studio.edit({ text: next })}
        style={[styles.story, asLongAsItsText]}
      />
    </View>
  );
}

/** Phones do this by themselves. */
const asLongAsItsText = { fieldSizing: 'content' } as TextStyle;

/**
 * The story field doesn't scroll by itself: it starts at 260 points and grows with its text, while
 * the page around it scrolls.
 */
const styles = StyleSheet.create({
  paper: { gap: 14, padding: 16, borderRadius: 24, borderWidth: 1, borderColor: C.line, backgroundColor: C.paper },
  story: { minHeight: 260, fontSize: 17, lineHeight: 28, textAlignVertical: 'top' },
});
