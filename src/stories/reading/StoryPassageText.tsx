import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { StyleSheet, Text, type LayoutChangeEvent, type StyleProp, type TextStyle } from 'react-native';
import { spokenRange, type WordTiming } from '../../audio/lesson/wordTiming';
import type { StoryPlayer } from '../../audio/story/storyPlayer';
import { AppText } from '../../ui/AppText';
import { C } from '../../ui/theme';
import { tongueOf } from './practiceWords';
import { readingWordSpans, type ReadingWordSpan } from './readingWords';

export interface StoryPassageTextProps {
  text: string;
  /** When each word is said; offsets in the text. */
  words: readonly WordTiming[];
  player: Pick<StoryPlayer, 'current' | 'subscribe'>;
  /** The voice is reading this text. */
  speaking: boolean;
  /** How far into the text a word stands that has just been marked: from 0 to 1. */
  onSpoken?: (part: number) => void;
  /** Each word can be touched. */
  onWordPress?: (word: ReadingWordSpan) => void;
  /** The one word that is marked, whatever the voice says. */
  focusAt?: number;
  language?: string;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<TextStyle>;
}

/** A page's words, with the one marked that is being said. Only a new word draws it anew. */
export function StoryPassageText(props: StoryPassageTextProps) {
  const { text, words, player, speaking, onSpoken, onWordPress, focusAt, language = 'en', onLayout, style } = props;
  const spokenAt = () => (speaking ? (spokenRange(words, player.current().position)?.at ?? -1) : -1);
  const marked = useSyncExternalStore(player.subscribe, spokenAt, spokenAt);
  const spoken = words.find(({ at }) => at === marked);
  const tell = useEffectEvent((at: number) => onSpoken?.(at / text.length));
  useEffect(() => {
    if (marked >= 0) tell(marked);
  }, [marked]);

  const helpWith = tongueOf(language) === 'hi' ? 'शब्द की मदद' : 'Help with';
  const spans = readingWordSpans(text);
  const pieces = spans.flatMap((span, index) => {
    const { raw, word, at, endAt } = span;
    const isSpoken = spoken !== undefined && at < spoken.endAt && endAt > spoken.at;
    const isMarked = focusAt === undefined ? isSpoken : at === focusAt;
    const touch = onWordPress && {
      accessibilityRole: 'button' as const,
      accessibilityLabel: `${helpWith} ${word}`,
      suppressHighlighting: true,
      onPress: () => onWordPress(span),
    };
    return [
      text.slice(spans[index - 1]?.endAt ?? 0, at),
      <Text key={at} testID={isMarked ? 'spoken-word' : undefined} {...touch} style={isMarked && styles.marked}>
        {raw}
      </Text>,
    ];
  });
  return (
    <AppText translate={false} onLayout={onLayout} style={style}>
      {pieces}
      {text.slice(spans.at(-1)?.endAt ?? 0)}
    </AppText>
  );
}

const styles = StyleSheet.create({
  marked: { backgroundColor: C.yellow, borderRadius: 6, textDecorationLine: 'underline', textDecorationColor: '#E2A93B' },
});
