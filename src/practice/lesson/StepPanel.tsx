import { StyleSheet } from 'react-native';
import { foundationWordById } from '../../content/foundation/foundations';
import type { FoundationLesson, FoundationStep, FoundationWord, StepOf } from '../../content/foundation/lesson';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { C, F, s } from '../../ui/theme';
import { BuildStep } from './BuildStep';
import { ChoiceStep } from './ChoiceStep';
import type { LessonMove, LessonPlay } from './lessonPlay';
import { PanelTip, PracticePanel } from './PracticePanel';
import { SymbolTiles } from './SymbolTiles';
import { WordPicture } from './WordPicture';
import { WordStep } from './WordStep';

interface StepPanelProps {
  lesson: FoundationLesson;
  step: FoundationStep;
  word: FoundationWord | undefined;
  play: LessonPlay;
  /** The companion's name. */
  companion: string;
  onMove: (move: LessonMove) => void;
}

/** What the child sees and touches on a step. */
export function StepPanel({ lesson, step, word, play, companion, onMove }: StepPanelProps) {
  switch (step.type) {
    case 'model':
      return <ModelStep lesson={lesson} step={step} hint={play.hint} />;
    case 'trace':
      return (
        <PracticePanel color={C.yellow} icon="hand-left-outline" label="Make the shape">
          <SymbolTiles symbols={step.symbols} />
          <AppText style={styles.remark}>Try it in the air or on paper with a grown-up.</AppText>
        </PracticePanel>
      );
    case 'word':
      return word && <WordStep word={word} hint={play.hint} />;
    case 'choice':
      return <ChoiceStep step={step} selected={play.selected} hint={play.hint} onPick={(choice) => onMove({ type: 'pick', choice })} />;
    case 'build':
      return (
        <BuildStep step={step} built={play.built} onAdd={(tile) => onMove({ type: 'add', tile })} onClear={() => onMove({ type: 'clear' })} />
      );
    case 'read':
      return <ReadStep step={step} companion={companion} onHelp={() => onMove({ type: 'hint' })} />;
    case 'story':
      return (
        <PracticePanel color={C.blue} icon="planet-outline" label="A little story">
          <AppText translate={false} accessibilityRole="header" style={styles.title}>
            {step.title}
          </AppText>
          {step.lines.map((line) => (
            <AppText key={line} translate={false} style={styles.line}>
              {line}
            </AppText>
          ))}
        </PracticePanel>
      );
  }
}

function ModelStep({ lesson, step, hint }: { lesson: FoundationLesson; step: StepOf<'model'>; hint: boolean }) {
  const word = foundationWordById(lesson.word_ids[0]!);
  return (
    <PracticePanel color={C.yellow} icon="sparkles-outline" label="Look & say">
      {step.symbols.length > 0 ? (
        <SymbolTiles symbols={step.symbols} />
      ) : (
        word && <WordPicture word={word} />
      )}
      {step.title !== lesson.title && (
        <AppText translate={false} style={styles.title}>
          {step.title}
        </AppText>
      )}
      {hint && step.tip !== '' && (
        <PanelTip icon="bulb-outline">
          <AppText translate={false} style={s.body}>
            {step.tip}
          </AppText>
        </PanelTip>
      )}
    </PracticePanel>
  );
}

function ReadStep({ step, companion, onHelp }: { step: StepOf<'read'>; companion: string; onHelp: () => void }) {
  return (
    <PracticePanel color={C.mint} icon="book-outline" label="Read together, then try">
      <AppText translate={false} style={styles.reading}>
        {step.text}
      </AppText>
      <PanelTip icon="heart-outline">
        <AppText style={s.body}>Read aloud with a grown-up.</AppText>
      </PanelTip>
      {step.fresh && <Button variant="ghost" icon="book-outline" title={`Read it with ${companion}`} onPress={onHelp} />}
    </PracticePanel>
  );
}

const styles = StyleSheet.create({
  remark: { ...s.body, textAlign: 'center' },
  title: { fontFamily: F.display, fontSize: 26, lineHeight: 34 },
  line: { fontFamily: F.strong, fontSize: 24, lineHeight: 36 },
  reading: { fontFamily: F.display, fontSize: 44, lineHeight: 58, textAlign: 'center' },
});
