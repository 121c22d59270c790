/*
 * Shows one short message with a picture beside it, chosen from the state of the reading turn. It
 * keeps no state of its own, so a new turn state is all that changes it.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { EmojiPicture } from '../../pictures/EmojiPicture';
import { AppText } from '../../ui/AppText';
import { Arrives } from '../../ui/lesson/Arrives';
import { Notice } from '../../ui/Notice';
import { s } from '../../ui/theme';
import { guidance, type StoryTongue } from './practiceWords';
import type { ReadingTurnState } from './readingTurn';
import { useReaderRoom } from './useReaderRoom';

interface GuidanceProps {
  tongue: StoryTongue;
  state: ReadingTurnState;
  style?: StyleProp<ViewStyle>;
}

/** What comes next, for those who can't read it yet. */
function signOf({ guide, practice }: ReadingTurnState) {
  // The order matters: a failed practice shows the family even while a guide is set, and a hearing
  // guide hides the star of an earlier correct result.
  if (practice.phase === 'error') return '👨‍👩‍👧';
  if (guide === 'hearWord' || guide === 'hearLine') return '👂';
  return practice.result?.correct ? '🌟' : '🗣️';
}

/** What the companion says about the line. */
export function Guidance({ tongue, state, style }: GuidanceProps) {
  const { flat } = useReaderRoom();
  const { guide, practice } = state;
  // A guide takes precedence over the practice's message; with neither, nothing is drawn.
  const news = guide ? guidance[tongue][guide] : practice.message;
  if (!news) return null;
  // The sign is also the key of its Arrives, so a different sign mounts afresh, while new words
  // under the same sign leave it in place.
  const sign = signOf(state);
  return (
    <View style={style}>
      <Notice tone={practice.phase === 'error' ? 'error' : 'info'}>
        <View style={styles.row}>
          <Arrives key={sign} sign>
            <EmojiPicture emoji={sign} size={flat ? 28 : 36} />
          </Arrives>
          {/* The menus' Hinglish would take “Read together …” for the name of a book. */}
          <AppText translate={guide !== 'lineAlone'} accessibilityLiveRegion="polite" style={[styles.words, flat && styles.small]}>
            {news}
          </AppText>
        </View>
      </Notice>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { ...s.body, flex: 1 },
  small: { fontSize: 13, lineHeight: 18 },
});
