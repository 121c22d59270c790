/*
 * Closes a story with three stars, a question to talk about and two ways on: leaving for another
 * story or reading this one again. The card holds no state and leaves both moves to its callbacks.
 * The room reported by useReaderRoom decides between a tall layout and a low one.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Icon } from '../../ui/Icon';
import { Arrives } from '../../ui/lesson/Arrives';
import { C, F, s } from '../../ui/theme';
import { useReaderRoom } from '../reading/useReaderRoom';

interface FinishingCardProps {
  /** What to talk about now, in the story's own language. */
  prompt: string;
  onLeave: () => void;
  onAgain: () => void;
}

/**
 * Both sentences are already in their final language, which is why the card shows its prompt with
 * translation off.
 */
export const finishingPrompt = (hindi: boolean) =>
  hindi ? 'तुम्हें कौन-सा हिस्सा अच्छा लगा? अपने बड़े को अपनी भाषा में बताओ।' : 'What did you notice? Tell your grown-up about your favourite part.';

export function FinishingCard({ prompt, onLeave, onAgain }: FinishingCardProps) {
  // In a flat room the stars shrink to three quarters (20 becomes 15, 32 becomes 24), and the two
  // buttons share a row in equal parts instead of standing in a column.
  const { flat } = useReaderRoom();
  return (
    <View style={[styles.card, flat && styles.low]}>
      <View aria-hidden style={styles.stars}>
        {[20, 32, 20].map((size, index) => (
          <Arrives key={index} sign after={200 + 160 * index}>
            <Icon name="star" size={flat ? 0.75 * size : size} color="#F0B429" />
          </Arrives>
        ))}
      </View>
      <AppText accessibilityRole="header" style={[styles.title, flat && styles.lowTitle]}>
        The end
      </AppText>
      <AppText translate={false} style={[styles.prompt, flat && styles.lowPrompt]}>
        {prompt}
      </AppText>
      <View style={flat ? styles.row : styles.column}>
        <Button narrow={flat} title="Choose another story" icon="book-outline" onPress={onLeave} style={flat && styles.share} />
        <Button narrow={flat} variant="ghost" title="Read it again" icon="refresh" onPress={onAgain} style={flat && styles.share} />
      </View>
    </View>
  );
}

/**
 * The low variants stand after the base styles in each array, so they replace padding, gap and
 * type size but keep colour, radius and alignment.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 28, padding: 20, gap: 12, backgroundColor: C.learning },
  stars: { flexDirection: 'row', justifyContent: 'center', alignItems: 'flex-end', gap: 8 },
  title: { fontFamily: F.display, fontSize: 28, lineHeight: 36, textAlign: 'center' },
  prompt: { ...s.body, fontSize: 18, lineHeight: 28, textAlign: 'center' },
  column: { gap: 12 },
  // All of it shows on a phone held sideways.
  low: { padding: 12, gap: 6 },
  lowTitle: { fontSize: 22, lineHeight: 28 },
  lowPrompt: { fontSize: 16, lineHeight: 22 },
  row: { flexDirection: 'row', gap: 8 },
  share: { flex: 1 },
});
