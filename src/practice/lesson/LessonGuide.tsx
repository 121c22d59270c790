/*
 * Draws the companion of a lesson and works out from the step and the play state what it shows:
 * its mood, the words in its bubble and how much help it may give. It keeps no state: the
 * narration comes in ready from the caller, and a tap goes back out through onListen.
 */
import type { ComponentProps } from 'react';
import type { useLessonNarration } from '../../audio/useLessonNarration';
import { CompanionInScene } from '../../companion/CompanionInScene';
import type { CompanionRecord } from '../../content/companionPosters';
import type { FoundationStep, FoundationWord } from '../../content/foundation/lesson';
import { useAppLanguage } from '../../ui/AppLanguage';
import { LargeText } from '../../ui/lesson/LargeText';
import { bubbleText, companionMood, isTrial, type LessonPlay } from './lessonPlay';

interface LessonGuideProps extends Pick<ComponentProps<typeof CompanionInScene>, 'stageRef' | 'gazeTarget'> {
  buddy: CompanionRecord;
  /** Undefined once the lesson is finished. */
  step: FoundationStep | undefined;
  word: FoundationWord | undefined;
  play: LessonPlay;
  narration: ReturnType<typeof useLessonNarration>;
  onListen: () => void;
}

/** The companion in the lesson, with its words in a bubble. */
export function LessonGuide({ buddy, step, word, play: { place, selected, replays, hint }, narration, onListen, gazeTarget, stageRef }: LessonGuideProps) {
  const { t } = useAppLanguage();
  const trial = isTrial(step, hint);
  // Undefined once the lesson is over, which makes both the press and the play handler below do
  // nothing.
  const listen = step && onListen;
  // Null means that the step has no line for the bubble, undefined that there is no step. Either
  // way a stock phrase stands in and is translated, while lesson text is shown as written.
  const text = step && bubbleText(step, word);
  // Worked out before the markup because the gaze depends on it: a right answer gives
  // reaction-approve, and the gaze target is then withheld.
  const state = companionMood(step, selected, narration);
  // The reaction key changes with each new pick or replay: going from choice 0 to choice 1 at
  // place 2 turns 2/0/0 into 2/1/0. Hovering is left out of onPlay, so passing over the companion
  // does not ask for the line.
  return (
    <CompanionInScene
      stageRef={stageRef}
      whole={!step}
      buddyId={buddy.id}
      state={state}
      reactionKey={[place, selected, replays].join('/')}
      // Joy is shared with the child, face to face.
      gazeTarget={step && state !== 'reaction-approve' ? gazeTarget : undefined}
      teacherMode={step !== undefined}
      text={narration.text}
      voice={narration.voice}
      timing={narration.words}
      playing={narration.phase === 'speaking'}
      assessment={trial}
      helpLevel={trial ? 'independent' : 'full'}
      storyMode={step?.type === 'story'}
      onPress={listen}
      onPlay={(_, source) => source !== 'hover' && listen?.()}
      accessibilityLabel={t(`${buddy.name}, your learning companion`, `${buddy.name}, तुम्हारा सीखने वाला साथी`)}
    >
      <LargeText size={(text ?? '').length > 90 ? 15 : 17} font="body" translate={text === undefined || text === null} style={{ textAlign: 'left' }}>
        {text ?? (step ? 'Let’s explore together.' : 'What did you notice?')}
      </LargeText>
    </CompanionInScene>
  );
}
