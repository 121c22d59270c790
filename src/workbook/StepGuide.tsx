import { useSyncExternalStore, type ComponentProps } from 'react';
import { LEARNING_NARRATOR } from '../account/profileRules';
import type { VoicePlace } from '../audio/lesson/voicePlace';
import { CompanionInScene } from '../companion/CompanionInScene';
import { ActivityHelpFeedback } from '../companion/help/ActivityHelpFeedback';
import { companionById } from '../content/companionPosters';
import type { InteractionKind, WorkbookInteractionSpec } from '../content/workbook/interaction';
import type { WorkbookLanguage } from '../content/workbook/narration';
import { workbookScene } from '../content/workbook/specs';
import type { WorkbookStep } from '../content/workbook/steps';
import { LargeText } from '../ui/lesson/LargeText';
import { useReduceMotion } from '../ui/useReduceMotion';
import { WorkbookConceptPicture } from './concepts/WorkbookConceptPicture';
import type { WorkbookSessionState } from './session/evidence';

interface StepGuideProps {
  step: WorkbookStep;
  spec: WorkbookInteractionSpec;
  state: WorkbookSessionState;
  voice: VoicePlace;
  language: WorkbookLanguage;
  /** The child touches the companion to hear the question. */
  onListen: () => void;
}

const moods: Partial<Record<WorkbookSessionState['phase'], string>> = { speaking: 'speaking', loading: 'reaction-think' };

/** The picture itself is touched, drawn on or folded: it lies among the answers, and nobody is to touch another one in vain. */
const handledPictures: readonly InteractionKind[] = ['plant', 'trace', 'pairing', 'allocation', 'fold-observe', 'construct'];

/** What a step is about, and Varumi, who says it. */
export function StepGuide({ step, spec, state: { phase, spokenText, speakingContentRole }, voice, language, onListen }: StepGuideProps) {
  const calm = useReduceMotion();
  const speaking = phase === 'speaking';
  const teaching = !calm && speaking && (speakingContentRole === 'model' || (speakingContentRole === 'prompt' && spec.unscored));
  return (
    <>
      {!handledPictures.includes(spec.kind) && <SpokenPicture scene={workbookScene(step)} language={language} teaching={teaching} voice={voice} />}
      <CompanionInScene
        buddyId={LEARNING_NARRATOR}
        state={moods[phase] ?? 'reaction-listen'}
        text={spokenText ?? ''}
        voice={voice}
        playing={speaking}
        teacherMode
        assessment={!spec.unscored}
        helpLevel="independent"
        onPress={onListen}
        onPlay={(_, source) => source !== 'hover' && onListen()}
        accessibilityLabel={companionById(LEARNING_NARRATOR).name}
      >
        <LargeText size={17} font="strong" translate={false} aria-live="polite" style={{ textAlign: 'left' }}>
          {(speaking && spokenText) || step.speech.prompt[language]}
        </LargeText>
      </CompanionInScene>
      <ActivityHelpFeedback buddyId={LEARNING_NARRATOR} />
    </>
  );
}

interface SpokenPictureProps extends Omit<ComponentProps<typeof WorkbookConceptPicture>, 'mediaPositionMs'> {
  voice: VoicePlace;
}

/** Moves with the voice, while the rest of the screen is left alone. */
function SpokenPicture({ voice, ...picture }: SpokenPictureProps) {
  const place = () => (picture.teaching ? voice.current().position * 1000 : 0);
  return <WorkbookConceptPicture {...picture} mediaPositionMs={useSyncExternalStore(voice.subscribe, place, place)} />;
}
