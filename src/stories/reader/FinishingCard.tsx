import { StyleSheet, View } from 'react-native';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Hop } from '../../ui/Hop';
import { Icon } from '../../ui/Icon';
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
    <Hop joy>
      <View aria-hidden style={styles.stars}>
        <Icon name="star" size={20} color="#F0B429" />
        <Icon name="star" size={30} color="#F0B429" />
        <Icon name="star" size={20} color="#F0B429" />
      </View>
    </Hop>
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
