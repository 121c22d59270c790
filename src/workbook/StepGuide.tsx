/*
 * Shows the narrator beside the words of the current step. The session's phase drives the pose and
 * the playing flag, and the caption switches between the prompt and what is being said. Touching
 * the companion and its play action both end in onListen, so the caller decides what is heard.
 */
import { StyleSheet } from 'react-native';
import { LEARNING_NARRATOR } from '../account/profileRules';
import type { VoicePlace } from '../audio/lesson/voicePlace';
import { CompanionInScene } from '../companion/CompanionInScene';
import { companionById } from '../content/companionPosters';
import { LargeText } from '../ui/lesson/LargeText';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';
import type { WorkbookSessionState } from './session/evidence';

interface StepGuideProps {
  prompt: string;
  unscored: boolean;
  state: WorkbookSessionState;
  voice: VoicePlace;
  /** The child touches Varumi to hear the question. */
  onListen: () => void;
}

/**
 * Phases without an entry take the listening pose.
 */
const moods: Partial<Record<WorkbookSessionState['phase'], string>> = { speaking: 'speaking', loading: 'reaction-think' };

/** Varumi, who says what there is to do. */
export function StepGuide({ prompt, unscored, state: { phase, spokenText }, voice, onListen }: StepGuideProps) {
  const { low, flat } = useLessonRoom();
  const speaking = phase === 'speaking';
  // A play action caused by hovering is ignored, so a pointer passing over starts nothing. The
  // caption shows the spoken text only while speaking; if that is missing or empty, it falls back
  // to the prompt.
  return (
    <CompanionInScene
      buddyId={LEARNING_NARRATOR}
      state={moods[phase] ?? 'reaction-listen'}
      text={spokenText ?? ''}
      voice={voice}
      playing={speaking}
      teacherMode
      assessment={!unscored}
      helpLevel="independent"
      onPress={onListen}
      onPlay={(_, source) => source !== 'hover' && onListen()}
      accessibilityLabel={companionById(LEARNING_NARRATOR).name}
    >
      <LargeText size={low || flat ? 14 : 15} font="strong" translate={false} aria-live="polite" style={styles.words}>
        {(speaking && spokenText) || prompt}
      </LargeText>
    </CompanionInScene>
  );
}

const styles = StyleSheet.create({ words: { textAlign: 'left' } });
