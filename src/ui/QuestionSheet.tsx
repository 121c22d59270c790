import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from './AppText';
import { Button } from './Button';
import { Pressable } from './Pressable';
import { Sheet } from './Sheet';
import { C, s } from './theme';

interface QuestionSheetProps {
  title: string;
  body: string;
  /** Leaves everything as it is; so does a touch beside the question. */
  keep: string;
  onKeep: () => void;
  go: string;
  onGo: () => void;
  /** For what cannot be taken back. */
  final?: boolean;
}

/** Asks before something is replaced or lost, where the thumb is. A browser has no such dialog of its own. */
export function QuestionSheet({ title, body, keep, onKeep, go, onGo, final = false }: QuestionSheetProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Sheet visible transparent animationType="fade" onRequestClose={onKeep}>
      <View style={styles.whole}>
        <Pressable aria-hidden focusable={false} onPress={onKeep} style={styles.beside} />
        <View accessibilityRole="alert" style={[styles.question, { marginBottom: Math.max(12, bottom) }]}>
          <AppText accessibilityRole="header" style={s.h2}>
            {title}
          </AppText>
          <AppText style={s.body}>{body}</AppText>
          <View style={styles.answers}>
            <View style={styles.answer}>
              <Button title={keep} variant="secondary" onPress={onKeep} />
            </View>
            <View style={styles.answer}>
              <Button title={go} variant={final ? 'danger' : 'primary'} onPress={onGo} />
            </View>
          </View>
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1, justifyContent: 'flex-end', alignItems: 'center', backgroundColor: 'rgba(36,35,56,.45)' },
  beside: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  question: { width: '100%', maxWidth: 460, gap: 10, padding: 22, borderRadius: 28, backgroundColor: C.paper },
  answers: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 8 },
  answer: { flexGrow: 1, flexBasis: 130 },
});
