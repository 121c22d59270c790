/*
 * Shows the end of a lesson: its picture on a drawn stem, then its title and words on a card, then
 * a notice about what became of the progress. It only displays what it is given; saving has no
 * part in it, and the way back to the list stands in the footer of `JourneyLesson`.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { JourneyLanguage } from '../../content/journey/lesson';
import { Arrives } from '../../ui/lesson/Arrives';
import { LargeText } from '../../ui/lesson/LargeText';
import { Toy } from '../../ui/lesson/Toy';
import { Notice } from '../../ui/Notice';
import { C } from '../../ui/theme';
import { JourneyPicture } from './JourneyPicture';
import type { LanguageJourneyState, LanguageLesson } from './journeyRecords';
import { journeyWords } from './journeyWords';

interface JourneyFinishProps {
  lesson: LanguageLesson;
  language: JourneyLanguage;
  /**
   * Two flags of it choose the notice. `admin_preview` is asked before `review`, so a preview says
   * that nothing was saved even when the lesson is also a review.
   */
  state: LanguageJourneyState;
}

/**
 * Shared by the picture and the stem so that both have the same width. The stem's height is 84 ×
 * 0.6 = 50.4, which fits its 84 by 50 drawing almost one to one; another size scales both
 * together.
 */
const size = 84;

/** The lesson's picture has grown out of the meadow, over the words that the child took along. */
export function JourneyFinish({ lesson: { title, icon, words }, language, state: { admin_preview, review } }: JourneyFinishProps) {
  const texts = journeyWords[language];
  return (
    <View style={styles.finish}>
      <View aria-hidden style={styles.plant}>
        <Arrives after={250} sign>
          <Toy>
            <JourneyPicture emoji={icon} size={size} />
          </Toy>
        </Arrives>
        <Arrives style={styles.stem}>
          <Svg width={size} height={size * 0.6} viewBox="0 0 84 50">
            <Path d="M42 0C44 16 40 34 42 50" fill="none" stroke="#5B9A4B" strokeWidth={6} strokeLinecap="round" />
            <Path d="M42 34C28 36 16 30 12 16C28 14 40 20 42 34Z" fill="#8FC56B" />
            <Path d="M42 42C56 42 68 34 71 20C55 19 43 27 42 42Z" fill="#76AE62" />
          </Svg>
        </Arrives>
      </View>
      <View style={styles.card}>
        <LargeText size={16} font="strong" translate={false} style={styles.title}>
          {title}
        </LargeText>
        <LargeText size={26} translate={false} style={styles.words}>
          {words.join(' · ')}
        </LargeText>
      </View>
      <Notice>{admin_preview ? 'Preview only. No progress was saved.' : review ? texts.review : texts.saved}</Notice>
    </View>
  );
}

/**
 * The stem is pulled up by 8 to overlap the picture's lower edge, so the two read as one plant.
 * The card stretches over the full width while its neighbours stay centred.
 */
const styles = StyleSheet.create({
  finish: { alignItems: 'center', gap: 12 },
  plant: { alignItems: 'center' },
  stem: { marginTop: -8 },
  card: { alignSelf: 'stretch', gap: 6, borderRadius: 28, padding: 18, backgroundColor: C.paper },
  title: { color: C.muted },
  words: { color: C.accent },
});
