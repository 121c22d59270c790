import { StyleSheet, View } from 'react-native';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Icon } from '../../ui/Icon';
import { Arrives } from '../../ui/lesson/Arrives';
import { C, F, s } from '../../ui/theme';

interface FinishingCardProps {
  /** What to talk about now, in the story's own language. */
  prompt: string;
  onLeave: () => void;
  onAgain: () => void;
}

export const finishingPrompt = (hindi: boolean) =>
  hindi ? 'तुम्हें कौन-सा हिस्सा अच्छा लगा? अपने बड़े को अपनी भाषा में बताओ।' : 'What did you notice? Tell your grown-up about your favourite part.';

export const FinishingCard = ({ prompt, onLeave, onAgain }: FinishingCardProps) => (
  <View style={styles.card}>
    <View aria-hidden style={styles.stars}>
      {[20, 32, 20].map((size, index) => (
        <Arrives key={index} sign after={200 + 160 * index}>
          <Icon name="star" size={size} color="#F0B429" />
        </Arrives>
      ))}
    </View>
    <AppText accessibilityRole="header" style={styles.title}>
      The end
    </AppText>
    <AppText translate={false} style={styles.prompt}>
      {prompt}
    </AppText>
    <Button title="Choose another story" icon="book-outline" onPress={onLeave} />
    <Button variant="ghost" title="Read it again" icon="refresh" onPress={onAgain} />
  </View>
);

const styles = StyleSheet.create({
  card: { borderRadius: 28, padding: 20, gap: 12, backgroundColor: C.learning },
  stars: { flexDirection: 'row', justifyContent: 'center', alignItems: 'flex-end', gap: 8 },
  title: { fontFamily: F.display, fontSize: 28, lineHeight: 36, textAlign: 'center' },
  prompt: { ...s.body, fontSize: 18, lineHeight: 28, textAlign: 'center' },
});
