/*
 * Shows a story step: its title, its lines and, where one can be found, a picture for the cover.
 * The picture is not stored with the story but found by comparing the title with the words of the
 * lesson.
 */
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { foundationWordById } from '../../content/foundation/foundations';
import type { FoundationLesson, StepOf } from '../../content/foundation/lesson';
import { practiceWordArt } from '../../pictures/practiceWordArt';
import { LargeText } from '../../ui/lesson/LargeText';
import { Toy } from '../../ui/lesson/Toy';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { C } from '../../ui/theme';
import { PracticePanel } from './PracticePanel';

/**
 * Cuts at spaces and sentence marks, the Hindi full stop among them, and drops capitals: 'The Cat,
 * again' becomes the, cat and again.
 */
const wordsOf = (text: string) => text.toLowerCase().split(/[\s.,!?।]+/);

/** The first of the lesson's words that the story is named after, as a picture. */
function coverOf({ word_ids }: FoundationLesson, title: string) {
  const named = wordsOf(title);
  // Compares whole words, so cat is not found in a title that says Catch. Ids without a word are
  // passed over.
  const word = word_ids.map(foundationWordById).find((one) => one && named.includes(one.text));
  // Undefined when the title names none of the words; the story then stands without a picture.
  return word && practiceWordArt(word);
}

export function StoryStep({ lesson, step: { title, lines } }: { lesson: FoundationLesson; step: StepOf<'story'> }) {
  const { low, flat } = useLessonRoom();
  const side = low ? 76 : 104;
  const cover = coverOf(lesson, title);
  // The picture is hidden from screen readers because it only decorates the title. Each line
  // serves as its own key, so the lines of one story have to differ.
  return (
    <PracticePanel color={C.blue} icon="planet-outline" label="A little story">
      <LargeText size={27} translate={false} accessibilityRole="header">
        {title}
      </LargeText>
      <View style={[styles.telling, flat && styles.sideBySide]}>
        {cover && (
          <View aria-hidden style={styles.cover}>
            <Toy>
              <SvgXml xml={cover} width={side} height={side} />
            </Toy>
          </View>
        )}
        <View style={styles.lines}>
          {lines.map((line) => (
            <LargeText key={line} size={25} font="strong" translate={false}>
              {line}
            </LargeText>
          ))}
        </View>
      </View>
    </PracticePanel>
  );
}

const styles = StyleSheet.create({
  telling: { gap: 12 },
  sideBySide: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  cover: { alignItems: 'center' },
  lines: { flexShrink: 1, gap: 8 },
});
