import { StyleSheet, View } from 'react-native';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { FingerTaps } from '../../ui/FingerTaps';
import { IconButton } from '../../ui/IconButton';
import { Notice } from '../../ui/Notice';
import { C, F, s } from '../../ui/theme';
import { isAttempt } from './readingPractice';
import { toolWords } from './readingToolWords';
import type { ReadingTurn, ReadingTurnState } from './readingTurn';
import { StoryPassageText, type StoryPassageTextProps } from './StoryPassageText';

interface ReadingLineProps extends Pick<StoryPassageTextProps, 'words' | 'player' | 'speaking' | 'style'> {
  turn: ReadingTurn;
  state: ReadingTurnState;
}

/** The line that the child reads now, with the way to its neighbours. */
export function ReadingLine({ turn, state, words, player, speaking, style }: ReadingLineProps) {
  const { line: index, target, hearing, message, practice } = state;
  const says = toolWords[turn.tongue];
  const { text, at: start, endAt: end } = turn.lines[index]!;
  const own = words.filter(({ at, endAt }) => at >= start && endAt <= end).map((word) => ({ ...word, at: word.at - start, endAt: word.endAt - start }));
  const busy = isAttempt(practice);
  const last = index === turn.lines.length - 1;
  const news = busy ? '' : message || practice.message;
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <View style={styles.ribbon}>
          <AppText translate={false} style={styles.place}>
            {says.place(index + 1, turn.lines.length)}
          </AppText>
        </View>
        <IconButton name="close" label={says.close} onPress={turn.close} />
      </View>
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
      <View style={styles.ways}>
        <IconButton name="arrow-back" label={says.previousLine} disabled={index === 0 || busy} onPress={turn.previousLine} />
        <FingerTaps onTap={turn.nextLine} disabled={busy} style={styles.next}>
          {(press) => (
            <Button
              variant="secondary"
              title={last ? says.lastLine : says.nextLineShown}
              accessibilityLabel={last ? says.lastLine : says.nextLine}
              disabled={busy}
              onPress={press}
            />
          )}
        </FingerTaps>
      </View>
      {news !== '' && (
        <Notice tone={practice.phase === 'error' ? 'error' : 'info'}>
          <AppText accessibilityLiveRegion="polite" style={s.body}>
            {news}
          </AppText>
        </Notice>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 14 },
  head: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
  ribbon: { paddingHorizontal: 14, paddingVertical: 8, borderRadius: 18, backgroundColor: C.yellow },
  place: { fontFamily: F.strong, fontSize: 14, lineHeight: 20 },
  ways: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  next: { flexGrow: 1 },
});
