/*
 * Picks the row of buttons for the current step through a chain of early returns, so the order of
 * the tests matters. An open guide or the done step has no row; then come the intro, a question
 * still being assessed, and a worked example not yet revealed. Whatever is left gets the button
 * that moves on. State changes go through move, while checking an answer is left to `check`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../ui/Button';
import { askHint, begin, goOn, reveal } from './run';
import type { LessonRun } from './useLessonRun';

/** The way on from each step, where the thumb is. */
export function LessonButtons({ at }: { at: LessonRun }) {
  const { run, move, step, steps, buddy, assessing, pictures, baskets, busy, check } = at;
  if (run.guideOpen || step.kind === 'done') return null;
  if (step.kind === 'intro') return <Row><Button icon="play" title={`Begin with ${buddy.name}`} onPress={() => move((now) => begin(now, steps))} style={styles.wide} /></Row>;
  if (step.kind === 'question' && assessing) {
    // Baskets must be complete, with nothing being dragged and nothing busy; other questions need
    // at least one selected answer. Pictures that are not ready block both kinds.
    const open = baskets ? baskets.complete && !baskets.dragging && !busy : run.selected.length > 0;
    return (
      <Row>
        <Button variant="secondary" icon="help-circle-outline" title="Hint" onPress={() => move(askHint)} style={styles.hint} />
        <Button narrow={baskets !== null} icon="checkmark" title={baskets ? 'Check our baskets' : 'Check my idea'} disabled={!pictures.ready || !open} onPress={check} style={styles.wide} />
      </Row>
    );
  }
  if (step.kind === 'worked' && !run.revealed) return <Row><Button icon="hand-left-outline" title="Show me how" onPress={() => move(reveal)} style={styles.wide} /></Row>;
  // True on the step before the final one: with 6 steps that is index 4.
  const last = run.step === steps.length - 2;
  return (
    <Row>
      <Button icon={last ? 'flag-outline' : 'arrow-forward'} title={last ? 'Finish our discovery' : 'Continue'} disabled={assessing} onPress={() => move((now) => goOn(now, steps))} style={styles.wide} />
    </Row>
  );
}

const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, width: '100%', maxWidth: 668, alignSelf: 'center' },
  hint: { flex: 1 },
  wide: { flex: 2 },
});
