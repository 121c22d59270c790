/*
 * Introduces a word with its picture, its text and something to do, and adds an example sentence
 * once a hint is asked for.
 */
import { StyleSheet, View } from 'react-native';
import type { FoundationWord } from '../../content/foundation/lesson';
import { LargeText } from '../../ui/lesson/LargeText';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { C } from '../../ui/theme';
import { PanelTip, PracticePanel } from './PracticePanel';
import { WordPicture } from './WordPicture';

export function WordStep({ word, hint }: { word: FoundationWord; hint: boolean }) {
  const { flat } = useLessonRoom();
  // In a flat room the picture moves beside the text, and the word shrinks from 60 to 44 to save
  // height. The example comes from the word itself and is left untranslated, as the word is.
  return (
    <PracticePanel color={C.peach} icon="chatbubble-ellipses-outline" label="Meet a word">
      <View style={[styles.meeting, flat && styles.sideBySide]}>
        <WordPicture word={word} />
        <View style={[styles.words, flat && styles.fill]}>
          <LargeText size={flat ? 44 : 60} translate={false}>
            {word.text}
          </LargeText>
          {hint && (
            <PanelTip>
              <LargeText size={16} font="body" translate={false}>
                {word.example}
              </LargeText>
            </PanelTip>
          )}
          <LargeText size={18} font="strong" translate={false}>
            {word.action}
          </LargeText>
        </View>
      </View>
    </PracticePanel>
  );
}

/**
 * Without fill, the text column beside the picture would be as wide as its content and not take
 * just the space that is left.
 */
const styles = StyleSheet.create({
  meeting: { gap: 8 },
  sideBySide: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { gap: 8 },
  fill: { flex: 1 },
});
