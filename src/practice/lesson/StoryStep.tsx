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

const wordsOf = (text: string) => text.toLowerCase().split(/[\s.,!?।]+/);

/** What the story tells of, as far as the lesson's own words have pictures. */
function picturesOf({ word_ids }: FoundationLesson, lines: readonly string[]) {
  const told = new Set(lines.flatMap(wordsOf));
  return word_ids.flatMap((id) => {
    const word = foundationWordById(id);
    return (word && told.has(word.text) && practiceWordArt(word)) || [];
  });
}

export function StoryStep({ lesson, step: { title, lines } }: { lesson: FoundationLesson; step: StepOf<'story'> }) {
  const { low, beside, grow } = useLessonRoom();
  const side = (low ? 52 : 88) * grow;
  return (
    <PracticePanel color={C.blue} icon="planet-outline" label="A little story">
      <LargeText size={27} translate={false} accessibilityRole="header">
        {title}
      </LargeText>
      <View style={[styles.telling, beside && styles.sideBySide]}>
        <View aria-hidden style={[styles.pictures, beside && styles.pile]}>
          {picturesOf(lesson, lines).map((picture) => (
            <Toy key={picture}>
              <SvgXml xml={picture} width={side} height={side} />
            </Toy>
          ))}
        </View>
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
  sideBySide: { flexDirection: 'row-reverse', justifyContent: 'center', alignItems: 'center' },
  pictures: { flexDirection: 'row', justifyContent: 'center', gap: 18 },
  pile: { flexDirection: 'column', gap: 4 },
  lines: { flexShrink: 1, gap: 8 },
});
