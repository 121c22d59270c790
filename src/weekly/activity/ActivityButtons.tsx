/*
 * Shows the hint button and the button that leads on, both chosen by the phase of the attempt.
 * `wayOn` picks the second one and leaves the questions to `QuestionButton`, which goes by the
 * state of the answer. Nothing is stored here: steps within the attempt are handed to `move` as
 * functions, while starting, the prayer and saving call the run's own methods.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../ui/Button';
import { askHint, check, nextIdea, nextQuestion, practise, toKindness, toQuestions, toSave, tryAgain } from './attempt';
import type { ActivityRun } from './useActivityRun';
import type { Question } from './useQuestion';

interface ActivityButtonsProps {
  run: ActivityRun;
  asked: Question;
  questions: number;
  /** How many little ideas there are. */
  ideas: number;
  /**
   * Until this is true, the kindness step offers no way to the shared practice.
   */
  mannerRight: boolean;
  onLeave: () => void;
}

/** The way on from each step, where the thumb is. */
export function ActivityButtons(props: ActivityButtonsProps) {
  const { attempt, busy, allowed, move } = props.run;
  const { phase, correct } = attempt;
  // An answered question needs no hint, so the button goes as soon as `correct` is set.
  const hints = phase === 'learn' || phase === 'away' || phase === 'kindness' || (phase === 'questions' && !correct);
  // This can be false, in the kindness step. The hint then takes the wide style and fills the row
  // alone.
  const next = wayOn(props);
  return (
    <View style={styles.row}>
      {hints && (
        <View style={next ? styles.hint : styles.next}>
          <Button variant="secondary" title="Hint" icon="help-circle-outline" disabled={busy || !allowed} onPress={() => move(askHint)} />
        </View>
      )}
      {next && <View style={styles.next}>{next}</View>}
    </View>
  );
}

function wayOn({ run, asked, questions, ideas, mannerRight, onLeave }: ActivityButtonsProps): ReactNode {
  const { attempt, busy, move, start, prayed, save, journey } = run;
  const { phase, idea, mannerTurn } = attempt;
  switch (phase) {
    case 'intro':
      return <Button title="Let’s explore" loading={busy} onPress={() => void start()} />;
    case 'prayer':
      return <Button title="I’m ready to learn" loading={busy} onPress={() => void prayed()} />;
    case 'learn':
      // `idea` counts from 0. With 3 ideas, 0 and 1 lead to the next model and 2 leads to the
      // questions. With no ideas, 1 < 0 is false, so the first press already goes to the
      // questions.
      return idea + 1 < ideas ? <Button title="Next little model →" onPress={() => move(nextIdea)} /> : <Button title="Let me try →" onPress={() => move(toQuestions)} />;
    case 'questions':
      return <QuestionButton attempt={attempt} asked={asked} questions={questions} move={move} />;
    case 'away':
      return <Button title="I tried it" onPress={() => move(toKindness)} />;
    case 'kindness':
      // The practice turn is looked at first, so its button stays whatever `mannerRight` says by
      // then.
      if (mannerTurn === 'practice') return <Button title="We practised together" onPress={() => move(toSave)} />;
      return mannerRight && <Button title="Let’s practise together" onPress={() => move(practise)} />;
    case 'save':
      // Both titles call the same `save`. Without a journey the title is the one for saving.
      return <Button title={journey?.admin_preview ? 'Finish preview' : 'Save this activity'} loading={busy} onPress={() => void save()} />;
    case 'done':
      return <Button title="Back to my week" onPress={onLeave} />;
  }
}

/**
 * The order of the checks matters: a correct answer comes before everything, and sharing before
 * the questions that are answered by picking.
 */
function QuestionButton({ attempt, asked, questions, move }: Pick<ActivityRun, 'attempt' | 'move'> & { asked: Question; questions: number }) {
  const { correct, selected, trial, question: place } = attempt;
  const { open, sharing, family, question, checkShares } = asked;
  const choices = question.choices.length;
  if (correct) {
    // `place` counts from 0: of 4 questions, 3 is the last, as 3 + 1 === 4.
    const last = place + 1 === questions;
    return <Button title={last ? 'Try it away from the screen →' : 'Next little challenge →'} disabled={!open} onPress={() => move((now) => nextQuestion(now, questions))} />;
  }
  // Baskets can't be checked while something is still being dragged or the sharing is incomplete.
  if (sharing) return <Button title="Check our baskets" disabled={!open || !sharing.complete || sharing.dragging} onPress={checkShares} />;
  // Without a family there is neither a check nor a "Try again" here, so the way on from an
  // unsolved question is help.
  if (!family) return <Button title="Help me" onPress={() => move(askHint)} />;
  // A correct answer has returned above, so a selection that gets here is a wrong one.
  if (selected !== null) return <Button title="Try again" disabled={!open} onPress={() => move((now) => tryAgain(now, choices))} />;
  // A picked answer is only a candidate until this button checks it. With none picked the button
  // is disabled.
  return <Button title="Check my answer" disabled={!open || trial.candidate === null} onPress={() => move((now) => check(now, question.answer, choices))} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, width: '100%', maxWidth: 668, alignSelf: 'center' },
  hint: { minWidth: 96 },
  next: { flex: 1 },
});
