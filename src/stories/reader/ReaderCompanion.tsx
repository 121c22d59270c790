/*
 * Feeds the companion's stage with the state of the voice, the reading practice and the place in
 * the recording. The player's position is cut into coarse steps before it reaches React, and
 * storyCompanion turns it and the other facts into what the stage shows. A play that comes from
 * hovering doesn't count as a press; one from another source calls onPress, if there is one.
 */
import { useSyncExternalStore, type Ref } from 'react';
import type { narrationStatus, StoryPlayer } from '../../audio/story/storyPlayer';
import type { StoryCue } from '../../companion/channel';
import { CompanionStage, type CompanionStageHandle } from '../../companion/CompanionStage';
import type { CompanionRecord } from '../../content/companionPosters';
import { useAppLanguage } from '../../ui/AppLanguage';
import { isAttempt, type ReadingPracticeState } from '../reading/readingPractice';
import { storyCompanionPresentation, storyCompanionState } from './storyCompanion';
import type { SpokenPage } from './storyVoice';

interface ReaderCompanionProps {
  ref: Ref<CompanionStageHandle>;
  buddy: CompanionRecord;
  player: Pick<StoryPlayer, 'current' | 'subscribe'>;
  page: SpokenPage;
  cues: readonly StoryCue[];
  /** Of the whole recording. */
  duration: number;
  status: ReturnType<typeof narrationStatus>;
  completed: boolean;
  /**
   * Used twice: whole, to choose the companion's state, and through isAttempt as a plain flag for
   * the presentation.
   */
  practice: ReadingPracticeState;
  /** Names the page and its recording. */
  utteranceId: string;
  /** Missing while the child reads aloud. */
  onPress?: () => void;
}

/**
 * Four steps keep renders rare: positions from 3.5 up to just below 3.75 all count as 3.5.
 */
const stepsPerSecond = 4;

/** The companion beside the book, who acts out what is being read. Its own clock carries it on between two steps of the voice. */
export function ReaderCompanion({ ref, buddy, player, page, cues, duration, status, completed, practice, utteranceId, onPress }: ReaderCompanionProps) {
  const { t } = useAppLanguage();
  // Without timed words the position has nothing to be matched with.
  const aligned = page.words.length > 0;
  // The constant 0 for an unaligned page means that the player's progress causes no render here.
  // Rounding goes down, so the step doesn't run ahead of the voice.
  const step = () => (aligned ? Math.floor(player.current().position * stepsPerSecond) / stepsPerSecond : 0);
  const position = useSyncExternalStore(player.subscribe, step, step);
  return (
    <CompanionStage
      ref={ref}
      buddyId={buddy.id}
      state={storyCompanionState({ completed, status, practice })}
      {...storyCompanionPresentation({
        buddyId: buddy.id,
        text: page.text,
        aligned,
        timing: page.words,
        position,
        duration,
        playing: status === 'playing',
        cues,
        readingPractice: isAttempt(practice),
      })}
      utteranceId={utteranceId}
      accessibilityLabel={t(`${buddy.name}, your story companion`)}
      onPress={onPress}
      onPlay={(_, source) => source !== 'hover' && onPress?.()}
      style={{ width: 48, height: 48, minHeight: 48, borderRadius: 24, backgroundColor: buddy.color }}
    />
  );
}
