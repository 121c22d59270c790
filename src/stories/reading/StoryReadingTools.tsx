import { StyleSheet, type LayoutChangeEvent } from 'react-native';
import { AppText } from '../../ui/AppText';
import { s } from '../../ui/theme';
import { ReadingLine } from './ReadingLine';
import { isAttempt } from './readingPractice';
import { toolWords } from './readingToolWords';
import type { ReadingTurn, ReadingTurnState } from './readingTurn';
import { StoryPassageText, type StoryPassageTextProps } from './StoryPassageText';
import { WordHelp } from './WordHelp';

interface StoryReadingToolsProps extends Omit<StoryPassageTextProps, 'onWordPress' | 'focusAt' | 'language'> {
  turn: ReadingTurn;
  state: ReadingTurnState;
  /** The line that is read aloud, or the help for a word, has found its place. */
  onLineLayout: (event: LayoutChangeEvent) => void;
  onHelpLayout: (event: LayoutChangeEvent) => void;
}

/** A page's words for a child who reads them: each can be touched, and line by line they can be read aloud. */
export function StoryReadingTools({ turn, state, onLineLayout, onHelpLayout, ...passage }: StoryReadingToolsProps) {
  const { open, helped, practice } = state;
  return (
    <>
      {open ? (
        <ReadingLine turn={turn} state={state} {...passage} onLayout={onLineLayout} />
      ) : (
        <>
          <StoryPassageText {...passage} language={turn.language} onWordPress={turn.help} />
          <AppText translate={false} style={styles.hint}>
            {toolWords[turn.tongue].tapWord}
          </AppText>
        </>
      )}
      {helped && <WordHelp key={helped.at} turn={turn} word={helped} busy={isAttempt(practice)} onLayout={onHelpLayout} />}
    </>
  );
}

const styles = StyleSheet.create({ hint: { ...s.small, marginTop: 8 } });
