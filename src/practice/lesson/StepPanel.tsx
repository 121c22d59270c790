/*
 * Turns the step at hand into what is shown for it, by switching on its type. The progress is not
 * kept here: the picked choice, the built tiles and the hint come in through play, and touches go
 * back out as moves through onMove. Short panels are drawn in place, while the others have
 * components of their own.
 */
import { StyleSheet, View } from 'react-native';
import { foundationWordById } from '../../content/foundation/foundations';
import type { FoundationLesson, FoundationStep, FoundationWord, StepOf } from '../../content/foundation/lesson';
import { Button } from '../../ui/Button';
import { FingerTrail } from '../../ui/lesson/FingerTrail';
import { LargeText } from '../../ui/lesson/LargeText';
import { C } from '../../ui/theme';
import { BuildStep } from './BuildStep';
import { ChoiceStep } from './ChoiceStep';
import type { LessonMove, LessonPlay } from './lessonPlay';
import { PanelTip, PracticePanel } from './PracticePanel';
import { StoryStep } from './StoryStep';
import { SymbolTiles } from './SymbolTiles';
import { WordPicture } from './WordPicture';
import { WordStep } from './WordStep';

interface StepPanelProps {
  lesson: FoundationLesson;
  step: FoundationStep;
  /**
   * Filled on word steps alone, and even there the lookup may have found nothing.
   */
  word: FoundationWord | undefined;
  play: LessonPlay;
  /** The companion's name. */
  companion: string;
  onMove: (move: LessonMove) => void;
}

/** What the child sees and touches on a step. */
export function StepPanel({ lesson, step, word, play, companion, onMove }: StepPanelProps) {
  // The type narrows the step, so each case can read the fields of its own kind. A new step type
  // needs a case here, or the function returns undefined.
  switch (step.type) {
    case 'model':
      return <ModelStep lesson={lesson} step={step} hint={play.hint} />;
    // Sends no move: the tracing is not checked, and Next is open from the start.
    case 'trace':
      return (
        <PracticePanel color={C.yellow} icon="hand-left-outline" label="Make the shape">
          <FingerTrail>
            <SymbolTiles symbols={step.symbols} />
          </FingerTrail>
          <LargeText size={16} font="body">
            Try it in the air or on paper with a grown-up.
          </LargeText>
        </PracticePanel>
      );
    case 'word':
      // Without a word nothing is drawn, yet the child can still move on, since only a choice
      // holds Next back.
      return word && <WordStep word={word} hint={play.hint} />;
    case 'choice':
      // A pick replaces the one before it, so a wrong answer can be put right by tapping another.
      return <ChoiceStep step={step} selected={play.selected} onPick={(choice) => onMove({ type: 'pick', choice })} />;
    case 'build':
      // Tiles are told apart by number and not by letter. The reducer ignores a number that is
      // already in built, so a second tap on the same tile leaves the word as it was.
      return (
        <BuildStep step={step} built={play.built} onAdd={(tile) => onMove({ type: 'add', tile })} onClear={() => onMove({ type: 'clear' })} />
      );
    case 'read':
      // Asking for help here is the same move as the Hint button: it ends the trial, turns the
      // narration on and counts a replay.
      return <ReadStep step={step} companion={companion} onHelp={() => onMove({ type: 'hint' })} />;
    case 'story':
      return <StoryStep lesson={lesson} step={step} />;
  }
}

function ModelStep({ lesson, step, hint }: { lesson: FoundationLesson; step: StepOf<'model'>; hint: boolean }) {
  // Expects the lesson to have at least one word. It is used for the picture alone, and only where
  // the step has no symbols to show.
  const word = foundationWordById(lesson.word_ids[0]!);
  // The title is left out when it equals the lesson's, which the top bar shows already. A tip
  // needs both a hint asked for and some text, or an empty row would appear.
  return (
    <PracticePanel color={C.yellow} icon="sparkles-outline" label="Look & say">
      {step.symbols.length > 0 ? (
        <SymbolTiles symbols={step.symbols} />
      ) : (
        word && <WordPicture word={word} />
      )}
      {step.title !== lesson.title && (
        <LargeText size={26} translate={false}>
          {step.title}
        </LargeText>
      )}
      {hint && step.tip !== '' && (
        <PanelTip icon="bulb-outline">
          <LargeText size={16} font="body" translate={false} style={{ textAlign: 'left' }}>
            {step.tip}
          </LargeText>
        </PanelTip>
      )}
    </PracticePanel>
  );
}

function ReadStep({ step, companion, onHelp }: { step: StepOf<'read'>; companion: string; onHelp: () => void }) {
  // The button to read along belongs to fresh lines, the ones a child first tries alone. It stays
  // after the first tap, so the line can be asked for again.
  return (
    <PracticePanel color={C.mint} icon="book-outline" label="Read together, then try">
      <View style={styles.page}>
        <LargeText size={46} translate={false}>
          {step.text}
        </LargeText>
      </View>
      <PanelTip icon="heart-outline">
        <LargeText size={16} font="body">
          Read aloud with a grown-up.
        </LargeText>
      </PanelTip>
      {step.fresh && <Button variant="ghost" icon="book-outline" title={`Read it with ${companion}`} onPress={onHelp} />}
    </PracticePanel>
  );
}

const styles = StyleSheet.create({ page: { borderRadius: 24, paddingVertical: 22, paddingHorizontal: 10, backgroundColor: C.paper } });
