/*
 * Shows a step's film as a panel: a picture, the step's model sentence and the controls. The
 * elapsed time held by useFilm drives both the picture and the count out of three, while the
 * playback phase in the same state picks the main button's title and icon. With reduced motion,
 * two buttons move between stills instead of playing and pausing. Restart is offered either way.
 */
import { StyleSheet, View } from 'react-native';
import { both, type BothLanguages } from '../../content/workbook/bothLanguages';
import type { WorkbookScene } from '../../content/workbook/scenes';
import { workbookSteps, type WorkbookStep } from '../../content/workbook/steps';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import type { IconName } from '../../ui/Icon';
import { C, s } from '../../ui/theme';
import type { DemonstrationState } from './demonstration';
import { demoPhase } from './models';
import { useFilm } from './useFilm';
import { WorkbookDemonstrationPicture } from './WorkbookDemonstrationPicture';

interface WorkbookTeachingViewProps {
  activityId: string;
  scene: WorkbookScene;
  language: 'en' | 'hi';
  /** Three still pictures in place of motion. */
  reduced?: boolean;
}

/**
 * Both languages sit side by side, and Film picks one at render.
 */
const words = {
  title: both('Let’s see how it works', 'आओ, देखकर समझें'),
  note: both('Watch what changes. You can pause, think, and watch again.', 'धीरे-धीरे देखो। रोककर सोच सकते हो और फिर से देख सकते हो।'),
  previous: both('Previous still frame', 'पिछला स्थिर दृश्य'),
  next: both('Next still frame', 'अगला स्थिर दृश्य'),
  restart: both('Restart visual model', 'दृश्य फिर से शुरू करें'),
};

const watch = { title: both('Watch the 12-second model', '12 सेकंड का मॉडल देखें'), icon: 'play' } as const;
/**
 * Typed by the playback phase, so a new phase needs a button before this compiles. Idle, ended and
 * closed share the watch button, and Film calls play for each phase but playing.
 */
const controls: Readonly<Record<DemonstrationState['phase'], { title: BothLanguages; icon: IconName }>> = {
  playing: { title: both('Pause model', 'दृश्य रोकें'), icon: 'pause' },
  paused: { title: both('Resume model', 'दृश्य जारी रखें'), icon: 'play' },
  idle: watch,
  ended: watch,
  closed: watch,
};

/** A step's short film, with the sentence that was just spoken. Another step or language begins a new one. */
export function WorkbookTeachingView({ scene, language, reduced = true }: WorkbookTeachingViewProps) {
  // A scene whose stepId matches no workbook step renders nothing. Since reduced defaults to true,
  // a caller that leaves it out gets the stills.
  const step = workbookSteps.find(({ id }) => id === scene.stepId);
  // The key joins step id and language, so a change in either makes React drop the old Film with
  // its useFilm state and mount a new one.
  return step ? <Film key={`${step.id} ${language}`} step={step} scene={scene} language={language} reduced={reduced} /> : null;
}

/**
 * Required makes reduced a definite boolean here, as the default has already been applied by the
 * outer component.
 */
interface FilmProps extends Omit<Required<WorkbookTeachingViewProps>, 'activityId'> {
  step: WorkbookStep;
}

function Film({ step, scene, language, reduced }: FilmProps) {
  const { state, play, pause, restart, show } = useFilm(reduced);
  // This is the third of the film, 0 to 2, not the playback phase in state.phase. Phase 1 shows as
  // 2/3, and the still buttons are disabled at 0 and 2 so that show is not asked for a frame
  // outside the range.
  const phase = demoPhase(state.elapsedMs);
  const control = controls[state.phase];
  return (
    <View style={styles.panel}>
      <AppText translate={false} style={s.h2}>
        {`${words.title[language]} · ${phase + 1}/3`}
      </AppText>
      <WorkbookDemonstrationPicture scene={scene} elapsedMs={state.elapsedMs} language={language} />
      <AppText translate={false} aria-live="polite" style={s.body}>
        {step.speech.model[language]}
      </AppText>
      <AppText translate={false} style={s.small}>
        {words.note[language]}
      </AppText>
      {reduced ? (
        <View style={styles.stills}>
          <Button variant="secondary" icon="chevron-back" title={words.previous[language]} disabled={phase === 0} onPress={() => show(phase - 1)} />
          <Button icon="chevron-forward" title={words.next[language]} disabled={phase === 2} onPress={() => show(phase + 1)} />
        </View>
      ) : (
        <Button icon={control.icon} title={control.title[language]} onPress={state.phase === 'playing' ? pause : play} />
      )}
      <Button variant="ghost" icon="refresh" title={words.restart[language]} onPress={restart} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 12, padding: 14, borderRadius: 18, backgroundColor: C.blue },
  stills: { gap: 8 },
});
