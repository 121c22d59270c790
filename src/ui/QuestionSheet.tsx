import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from './AppText';
import { Button } from './Button';
import { useLessonRoom } from './lesson/useLessonRoom';
import { Notice } from './Notice';
import { Pressable } from './Pressable';
import { Sheet } from './Sheet';
import { C, s } from './theme';

interface QuestionSheetProps {
  title: string;
  body: string | readonly string[];
  /** Leaves everything as it is; so does a touch beside the question. */
  keep: string;
  onKeep: () => void;
  go: string;
  onGo: () => void;
  /** For what cannot be taken back: a thumb that taps on finds the way back. */
  final?: boolean;
  /** Has more to say: its answers take whole lines on an upright phone. */
  long?: boolean;
  /** The way on was taken and is not there yet. */
  working?: boolean;
  /** Why the way on could not be taken. */
  error?: string | null;
}

/** Asks before something is replaced or lost, where the thumb is. A browser has no such dialog of its own. */
export function QuestionSheet({ title, body, keep, onKeep, go, onGo, final = false, long = false, working = false, error }: QuestionSheetProps) {
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const { roomy } = useLessonRoom();
  const below = Math.max(12, bottom);
  const leave = () => {
    if (!working) onKeep();
  };
  const answer = final ? styles.finalAnswer : long ? styles.longAnswer : styles.answer;
  return (
    <Sheet visible transparent animationType="fade" onRequestClose={leave}>
      <View style={[styles.whole, roomy && styles.middle]}>
        <Pressable aria-hidden focusable={false} onPress={leave} style={styles.beside} />
        <View accessibilityRole="alert" style={[styles.question, (long || final) && styles.wide, { marginBottom: below, maxHeight: height - below - Math.max(12, top) }]}>
          <AppText accessibilityRole="header" style={s.h2}>
            {title}
          </AppText>
          <ScrollView style={styles.body} contentContainerStyle={styles.words}>
            {[body].flat().map((words) => (
              <AppText key={words} style={s.body}>
                {words}
              </AppText>
            ))}
          </ScrollView>
          {error && <Notice tone="error">{error}</Notice>}
          <View style={styles.answers}>
            <View style={answer}>
              <Button title={keep} variant={final ? 'primary' : 'secondary'} disabled={working} onPress={onKeep} />
            </View>
            <View style={answer}>
              <Button title={go} variant={final ? 'danger' : 'primary'} loading={working} onPress={onGo} />
            </View>
          </View>
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1, justifyContent: 'flex-end', alignItems: 'center', backgroundColor: 'rgba(36,35,56,.45)' },
  // A tablet’s buttons stand higher up: at its edge, the way on could come right below the finger.
  middle: { justifyContent: 'center' },
  beside: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  question: { width: '100%', maxWidth: 460, gap: 10, padding: 22, borderRadius: 28, backgroundColor: C.paper },
  wide: { maxWidth: 640 },
  body: { flexGrow: 0, flexShrink: 1 },
  words: { gap: 10 },
  answers: { flexDirection: 'row', flexWrap: 'wrap-reverse', gap: 10, marginTop: 8 },
  answer: { flexGrow: 1, flexBasis: 130 },
  longAnswer: { flexGrow: 1, flexBasis: 200 },
  finalAnswer: { width: '100%' },
});
