/*
 * Chooses the words of the companion's bubble and draws the card for a hint. During the questions
 * the bubble holds the prompt, the feedback or a line about the shares; in other phases it holds
 * one fixed sentence. In a compact room feedback takes the prompt's place after an answer, so the
 * cases in which the prompt must stay are picked out first.
 */
import { StyleSheet, View } from 'react-native';
import { SpokenText } from '../../companion/SpokenText';
import { Button } from '../../ui/Button';
import { Card } from '../../ui/Card';
import { LargeText } from '../../ui/lesson/LargeText';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import type { Attempt } from './attempt';
import { Feedback } from './QuestionPanel';
import type { Question } from './useQuestion';

interface GuideTextProps {
  attempt: Attempt;
  asked: Question;
  compact: boolean;
  outcome: 'correct' | 'incorrect' | null;
}

/** What stands in the companion's bubble. */
export function GuideText({ attempt, asked, compact, outcome }: GuideTextProps) {
  const { phase, selected, correct, help } = attempt;
  if (phase === 'questions') {
    // In a room that isn't compact the bubble goes on to the lines below, even after an answer.
    if (compact && selected !== null) {
      // Without a "Try again" nothing else would bring the question back.
      const stays = !correct && !asked.family;
      // Wrong, no family, no help: the prompt with brief feedback. With help as well: the prompt
      // alone. Correct, or with a family: the feedback alone.
      return (
        <View style={styles.both}>
          {stays && <SpokenText size={14} strong>{asked.question.prompt}</SpokenText>}
          {!(stays && help) && <Feedback brief={stays} attempt={attempt} asked={asked} />}
        </View>
      );
    }
    // An outcome replaces the prompt, and any outcome but 'correct' asks for another try.
    if (outcome) return <LargeText size={17} font="strong">{outcome === 'correct' ? 'Everyone has a fair share!' : 'Can you make the shares fair?'}</LargeText>;
    return <SpokenText size={compact ? 18 : 20} strong>{asked.question.prompt}</SpokenText>;
  }
  // Phases without words of their own, such as 'learn', share the last sentence.
  const text = phase === 'kindness' ? 'Let’s practise a kind moment.' : phase === 'away' ? 'Your turn in your world.' : 'Look with me. Then it’s your turn.';
  return <LargeText size={17} font="body">{text}</LargeText>;
}

/** The companion's hint, beside the question and not in its place. */
export function HintCard({ line, buddyName, onBack }: { line: string; buddyName: string; onBack: () => void }) {
  // In a flat room the words and the button stand side by side.
  const { flat } = useLessonRoom();
  return (
    <Card style={flat && styles.flat}>
      <View style={styles.words}>
        <LargeText size={13} font="strong">{`${buddyName}’s hint`}</LargeText>
        <SpokenText>{line}</SpokenText>
      </View>
      <Button variant="secondary" title="Back to my turn" onPress={onBack} />
    </Card>
  );
}

const styles = StyleSheet.create({
  both: { gap: 6 },
  // So low that the question is still in sight.
  flat: { flexDirection: 'row', alignItems: 'center', paddingVertical: 6 },
  words: { flexGrow: 1, flexShrink: 1 },
});
