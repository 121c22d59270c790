import { createContext, use, useSyncExternalStore } from 'react';
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';
import { placeInText } from '../audio/lesson/placeInText';
import type { useLessonNarration } from '../audio/lesson/useLessonNarration';
import { spokenRange } from '../audio/lesson/wordTiming';
import { LargeText } from '../ui/lesson/LargeText';
import { C } from '../ui/theme';

export type Narration = ReturnType<typeof useLessonNarration>;

/** What the companion says, for every text of a lesson. */
export const NarrationContext = createContext<Narration | null>(null);

export function useNarrationHere() {
  const narration = use(NarrationContext);
  if (!narration) throw new Error('NarrationContext missing');
  return narration;
}

/** The word being said, by its places in the spoken line: a screen is redrawn once for each word, not for every report of the voice. */
export function useSpokenWord({ phase, words, voice }: Narration) {
  const place = () => {
    const word = phase === 'speaking' ? spokenRange(words, voice.current().position) : null;
    return word ? `${word.at}-${word.endAt}` : '';
  };
  const [at, endAt] = useSyncExternalStore(voice.subscribe, place, place).split('-').map(Number);
  return endAt === undefined ? null : { at: at!, endAt };
}

interface SpokenTextProps {
  children: string;
  /** The whole that it is a part of, and where it begins there: the same words may come twice. */
  within?: { text: string; start: number };
  size?: number;
  strong?: boolean;
  style?: StyleProp<TextStyle>;
}

/** A text of the lesson, in the lesson's own language, that shows the word being said. */
export function SpokenText({ children: text, within = { text, start: 0 }, size = 17, strong = false, style }: SpokenTextProps) {
  const narration = useNarrationHere();
  const word = useSpokenWord(narration);
  const placeOf = (at: number) => {
    const place = placeInText(within.text, narration.text, at);
    return place === null ? -1 : place - within.start;
  };
  const [start, last] = word ? [placeOf(word.at), placeOf(word.endAt - 1)] : [-1, -1];
  const said = start >= 0 && start <= last && last < text.length ? { start, end: last + 1 } : null;
  return (
    <LargeText size={size} font={strong ? 'strong' : 'body'} translate={false} accessibilityLabel={text} style={style}>
      {text.slice(0, said?.start ?? 0)}
      {said && <Text style={styles.said}>{text.slice(said.start, said.end)}</Text>}
      {text.slice(said?.end ?? 0)}
    </LargeText>
  );
}

const styles = StyleSheet.create({ said: { color: C.ink, backgroundColor: C.yellow } });
