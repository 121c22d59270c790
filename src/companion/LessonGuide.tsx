import type { ComponentProps, ReactNode } from 'react';
import type { useLessonNarration } from '../audio/lesson/useLessonNarration';
import type { CompanionRecord } from '../content/companionPosters';
import { useAppLanguage } from '../ui/AppLanguage';
import { CompanionInScene } from './CompanionInScene';

interface LessonGuideProps extends Pick<
  ComponentProps<typeof CompanionInScene>,
  'stageRef' | 'gazeTarget' | 'state' | 'reactionKey' | 'utteranceId' | 'assessment' | 'helpLevel' | 'storyMode' | 'teachingCues'
> {
  buddy: CompanionRecord;
  narration: ReturnType<typeof useLessonNarration>;
  /** Left out once the lesson is finished. */
  onListen?: () => void;
  /** What stands in the speech bubble. */
  children: ReactNode;
}

/** The companion in the lesson, which speaks its lines and reads them again when it is touched. */
export function LessonGuide({ buddy, narration, onListen, gazeTarget, state, children, ...stage }: LessonGuideProps) {
  const { t } = useAppLanguage();
  return (
    <CompanionInScene
      {...stage}
      whole={!onListen}
      buddyId={buddy.id}
      state={state}
      // Joy is shared with the child, face to face.
      gazeTarget={onListen && state !== 'reaction-approve' ? gazeTarget : undefined}
      teacherMode={onListen !== undefined}
      text={narration.text}
      voice={narration.voice}
      timing={narration.words}
      playing={narration.phase === 'speaking'}
      onPress={onListen}
      onPlay={(_, source) => source !== 'hover' && onListen?.()}
      accessibilityLabel={t(`${buddy.name}, your learning companion`, `${buddy.name}, तुम्हारा सीखने वाला साथी`)}
    >
      {children}
    </CompanionInScene>
  );
}
