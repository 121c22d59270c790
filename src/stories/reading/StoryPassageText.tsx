import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';
import type { StoryPlayer } from '../../audio/storyPlayer';
import { spokenRange, type WordTiming } from '../../audio/wordTiming';
import { AppText } from '../../ui/AppText';
import { C } from '../../ui/theme';
import { readingWordSpans } from './readingWords';

interface StoryPassageTextProps {
  text: string;
  /** When each word is said; offsets in the text. */
  words: readonly WordTiming[];
  player: Pick<StoryPlayer, 'current' | 'subscribe'>;
  /** The voice is reading this text. */
  speaking: boolean;
  /** How far into the text a word stands that has just been marked: from 0 to 1. */
  onSpoken?: (part: number) => void;
  style?: StyleProp<TextStyle>;
}

/** A page's words, with the one marked that is being said. Only a new word draws it anew. */
export function StoryPassageText({ text, words, player, speaking, onSpoken, style }: StoryPassageTextProps) {
  const spokenAt = () => (speaking ? (spokenRange(words, player.current().position)?.at ?? -1) : -1);
  const marked = useSyncExternalStore(player.subscribe, spokenAt, spokenAt);
  const spoken = words.find(({ at }) => at === marked);
  const tell = useEffectEvent((at: number) => onSpoken?.(at / text.length));
  useEffect(() => {
    if (marked >= 0) tell(marked);
  }, [marked]);

  const spans = readingWordSpans(text);
  const pieces = spans.flatMap(({ raw, at, endAt }, index) => {
    const isSpoken = spoken !== undefined && at < spoken.endAt && endAt > spoken.at;
    return [
      text.slice(spans[index - 1]?.endAt ?? 0, at),
      <Text key={at} testID={isSpoken ? 'spoken-word' : undefined} style={isSpoken && styles.spoken}>
        {raw}
      </Text>,
    ];
  });
  return (
    <AppText translate={false} style={style}>
      {pieces}
      {text.slice(spans.at(-1)?.endAt ?? 0)}
    </AppText>
  );
}

const styles = StyleSheet.create({
  spoken: { backgroundColor: C.yellow, borderRadius: 6, textDecorationLine: 'underline', textDecorationColor: '#E2A93B' },
});
