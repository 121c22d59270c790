/*
 * Draws the current line of a reading turn between a head with its place and the buttons that move
 * on. The turn owns all progress: presses go to its methods, and the new state comes back through
 * the props. Word times arrive for the longer text that the lines were cut from and are narrowed
 * to this line before they reach the passage text.
 */
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { IconButton } from '../../ui/IconButton';
import { Arrives } from '../../ui/lesson/Arrives';
import { C, F } from '../../ui/theme';
import { Guidance } from './Guidance';
import { isAttempt } from './readingPractice';
import { toolWords } from './readingToolWords';
import type { ReadingTurn, ReadingTurnState } from './readingTurn';
import { StoryPassageText, type StoryPassageTextProps } from './StoryPassageText';
import { useReaderRoom } from './useReaderRoom';

interface ReadingLineProps extends Pick<StoryPassageTextProps, 'words' | 'player' | 'speaking' | 'style'> {
  turn: ReadingTurn;
  state: ReadingTurnState;
  /**
   * Measures the strip of paper alone, without the head above it or the buttons below.
   */
  onLayout: (event: LayoutChangeEvent) => void;
}

/** The line that the child reads now, on a strip of paper of its own, with the way to its neighbours. */
export function ReadingLine({ turn, state, words, player, speaking, style, onLayout }: ReadingLineProps) {
  const { flat } = useReaderRoom();
  const { line: index, target, hearing, practice } = state;
  const says = toolWords[turn.tongue];
  // The index has to lie within the turn's lines; an empty list would throw here.
  const { text, at: start, endAt: end } = turn.lines[index]!;
  // Moves the offsets from the whole text to the line: in a line that starts at 25, a word at 30
  // to 34 becomes 5 to 9. A word that crosses the line's edge is left out. The target needs no
  // such shift, because it is compared with the spans of the line itself.
  const own = words.filter(({ at, endAt }) => at >= start && endAt <= end).map((word) => ({ ...word, at: word.at - start, endAt: word.endAt - start }));
  // An attempt locks both neighbours and the words and hides the guidance, but closing stays
  // possible. Hearing locks the words alone.
  const busy = isAttempt(practice);
  // Changes only what the button says; on the last line, too, the press goes to nextLine, and the
  // turn decides what follows.
  const last = index === turn.lines.length - 1;
  return (
    <View style={flat ? styles.closely : styles.block}>
      <View style={styles.head}>
        <View style={styles.tab}>
          <AppText translate={false} style={styles.place}>
            {says.place(index + 1, turn.lines.length)}
          </AppText>
        </View>
        <IconButton name="close" label={says.close} onPress={turn.close} />
      </View>
      <View onLayout={onLayout}>
        <Arrives key={index} style={[styles.paper, flat && styles.thin]}>
          <StoryPassageText
            text={text}
            words={own}
            player={player}
            speaking={speaking}
            focusAt={target?.at}
            onWordPress={busy || hearing ? undefined : turn.help}
            language={turn.language}
            style={style}
          />
        </Arrives>
      </View>
      <View style={flat ? styles.row : styles.block}>
        <View style={styles.row}>
          <IconButton name="arrow-back" label={says.previousLine} disabled={index === 0 || busy} onPress={turn.previousLine} />
          <Button
            variant={practice.result?.correct ? 'primary' : 'secondary'}
            title={last ? says.lastLine : says.nextLineShown}
            accessibilityLabel={last ? says.lastLine : says.nextLine}
            disabled={busy}
            onPress={turn.nextLine}
            style={!flat && styles.fill}
          />
        </View>
        {!busy && <Guidance tongue={turn.tongue} state={state} style={flat && styles.fill} />}
      </View>
    </View>
  );
}

/**
 * The head's margin of -12 takes up the block's gap of 12, so the tab touches the paper. In the
 * closer layout the gap is 8, and the paper covers the tab's lowest 4. Change these numbers
 * together.
 */
const styles = StyleSheet.create({
  block: { gap: 12 },
  closely: { gap: 8 },
  head: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', marginBottom: -12 },
  // Sticks out of the paper like the tab of a picture book.
  tab: { marginLeft: 16, paddingHorizontal: 14, paddingTop: 6, paddingBottom: 14, borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: C.yellow },
  place: { fontFamily: F.strong, fontSize: 14, lineHeight: 20 },
  paper: { paddingHorizontal: 18, paddingVertical: 16, borderRadius: 24, backgroundColor: C.paper, boxShadow: '0 3px 12px rgba(58, 40, 110, 0.10)' },
  thin: { paddingVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fill: { flex: 1 },
});
