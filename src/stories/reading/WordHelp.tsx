/*
 * Draws the card for one touched word. The word is split into parts, looked up anew on each
 * render, and the local index that the two arrows move decides which part is coloured. Sound and
 * navigation go through the turn: hearing plays the whole word whichever part is coloured, and the
 * line button opens reading at the line that holds it.
 */
import { useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { IconButton } from '../../ui/IconButton';
import { Arrives } from '../../ui/lesson/Arrives';
import { C, F, s } from '../../ui/theme';
import { toolWords } from './readingToolWords';
import type { ReadingTurn } from './readingTurn';
import { knownReadingParts } from './readingWordParts';
import type { ReadingWordSpan } from './readingWords';
import { useReaderRoom } from './useReaderRoom';

interface WordHelpProps {
  turn: ReadingTurn;
  /**
   * Its places must count from the start of the page, since clipOf and readItsLine compare them
   * with page offsets. The turn's help() has already shifted a word touched in an open line:
   * "home!" at 7 in a line that starts at 17 arrives as 24.
   */
  word: ReadingWordSpan;
  /** The child is being heard. */
  busy: boolean;
  onLayout: (event: LayoutChangeEvent) => void;
}

/** One word taken out of the page: its parts, its sound, and the way back into its line. */
export function WordHelp({ turn, word, busy, onLayout }: WordHelpProps) {
  const { flat } = useReaderRoom();
  // Stays within the parts because the parent keys this card by the word's place, so another word
  // mounts a new card that starts at 0 again.
  const [part, setPart] = useState(0);
  const says = toolWords[turn.tongue];
  // Takes the full language tag, while the sentences above take the tongue. A word without known
  // parts comes back whole as a single part, which hides both arrows and the colouring.
  const parts = knownReadingParts(word.word, turn.language);
  // Without a clip the hear button is disabled and a sentence says so, but the way into the line
  // stays open, as a line can be read without a voice.
  const audible = turn.clipOf(word) !== null;
  // While busy, all but the close button is locked: lead() returns at once during an attempt, so a
  // line opened then would not be read aloud.
  return (
    <View onLayout={onLayout} style={styles.place}>
      <Arrives style={[styles.card, flat && styles.low]}>
        <View style={styles.head}>
          <AppText translate={false} accessibilityRole="header" style={styles.title}>
            {says.wordTitle}
          </AppText>
          <IconButton name="close" label="Close word help" onPress={turn.endHelp} />
        </View>
        <View accessible accessibilityLabel={word.word} style={styles.word}>
          {parts.map((letters, index) => (
            <View key={index} style={[styles.part, parts.length > 1 && index === part && styles.chosen]}>
              <AppText translate={false} style={[styles.letters, flat && styles.smaller]}>
                {letters}
              </AppText>
            </View>
          ))}
        </View>
        <View style={styles.row}>
          {parts.length > 1 && (
            <IconButton name="chevron-back" label="Previous part" disabled={part === 0 || busy} onPress={() => setPart(part - 1)} />
          )}
          <AppText translate={false} style={[styles.hint, styles.fill, flat && styles.small]}>
            {parts.length > 1 ? says.manyParts : says.onePart}
          </AppText>
          {parts.length > 1 && (
            <IconButton name="chevron-forward" label="Next part" disabled={part === parts.length - 1 || busy} onPress={() => setPart(part + 1)} />
          )}
        </View>
        {!audible && (
          <AppText translate={false} style={styles.hint}>
            {says.noVoice}
          </AppText>
        )}
        <View style={styles.buttons}>
          <Button icon="volume-high-outline" title={says.hearWord} disabled={!audible || busy} onPress={() => turn.hearWord(word)} style={styles.button} />
          <Button variant="secondary" title={says.sameLine} disabled={busy} onPress={() => turn.readItsLine(word)} style={styles.button} />
        </View>
      </Arrives>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginTop: 16 },
  card: { gap: 12, padding: 16, borderRadius: 28, backgroundColor: C.learning },
  low: { gap: 6, padding: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { ...s.label, flex: 1, fontFamily: F.strong, fontSize: 16, lineHeight: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fill: { flex: 1 },
  word: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 4 },
  part: { paddingHorizontal: 10, paddingVertical: 6, borderRadius: 16, backgroundColor: C.paper },
  chosen: { backgroundColor: C.yellow },
  letters: { fontFamily: F.display, fontSize: 30, lineHeight: 42 },
  smaller: { fontSize: 24, lineHeight: 34 },
  hint: { ...s.body, textAlign: 'center' },
  small: { fontSize: 13, lineHeight: 18 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  button: { flexGrow: 1, flexBasis: 120 },
});
