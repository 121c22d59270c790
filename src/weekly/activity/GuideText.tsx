import { Button } from '../../ui/Button';
import { LargeText } from '../../ui/lesson/LargeText';
import { partingWords } from '../weeklyNarration';
import type { Attempt } from './attempt';
import { Feedback } from './QuestionPanel';
import { SpokenText } from './SpokenText';
import type { Question } from './useQuestion';

interface GuideTextProps {
  attempt: Attempt;
  asked: Question;
  line: string;
  side: 'en' | 'hi';
  buddyName: string;
  compact: boolean;
  outcome: 'correct' | 'incorrect' | null;
  onBack: () => void;
}

/** What stands in the companion's bubble. */
export function GuideText({ attempt, asked, line, side, buddyName, compact, outcome, onBack }: GuideTextProps) {
  const { phase, help, selected } = attempt;
  if (help) {
    return (
      <>
        <LargeText size={13} font="strong">{`${buddyName}’s hint`}</LargeText>
        <SpokenText>{line}</SpokenText>
        <Button variant="secondary" title="Back to my turn" onPress={onBack} />
      </>
    );
  }
  if (phase === 'questions') {
    if (outcome) return <LargeText size={17} font="strong">{outcome === 'correct' ? 'Everyone has a fair share!' : 'Can you make the shares fair?'}</LargeText>;
    if (compact && selected !== null) return <Feedback attempt={attempt} asked={asked} />;
    return <SpokenText size={compact ? 18 : 20} strong>{asked.question.prompt}</SpokenText>;
  }
  if (phase === 'save') return <SpokenText>{line}</SpokenText>;
  if (phase === 'done') return <SpokenText size={15}>{partingWords[side]}</SpokenText>;
  const text = phase === 'kindness' ? 'Let’s practise a kind moment.' : phase === 'away' ? 'Your turn in your world.' : 'Look with me. Then it’s your turn.';
  return <LargeText size={17} font="body">{text}</LargeText>;
}
