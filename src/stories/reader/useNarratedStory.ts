import { useState, useSyncExternalStore } from 'react';
import { useAccount } from '../../account/AccountProvider';
import { useLoad } from '../../api/useLoad';
import { companionPace } from '../../audio/lesson/companionPace';
import { narrationStatus } from '../../audio/story/storyPlayer';
import { useStoryPlayer } from '../../audio/story/useNarration';
import { sceneForPage, storyScenePlan } from '../../content/stories/scenes/scenePlans';
import type { StoryRecord } from '../../content/stories/story';
import { getNarration } from '../narration';
import type { ReaderEdition } from '../readerEdition';
import { markedPosition } from './resumeMark';
import type { StoryKeeping } from './storyKeeping';
import { storyVoice, usableNarration } from './storyVoice';
import { useStoryReading } from './useStoryReading';
import { voiceButton, voiceRemark } from './voiceControls';

interface NarratedStory {
  story: StoryRecord;
  edition: ReaderEdition;
  keeping: StoryKeeping;
  companion: { name: string; wave: () => void };
  /** Asks the library again, together with the voice. */
  onReload: () => void;
}

/** A story with whatever there is to hear of it, and the page that it lies open at. */
export function useNarratedStory({ story, edition: { playbackDownload }, keeping, companion, onReload }: NarratedStory) {
  const { deviceOwner, reconnecting, classLevel } = useAccount();
  const signedIn = deviceOwner !== null;
  const { id, narrationKind, language, paragraphs } = story;

  const [attempt, setAttempt] = useState(0);
  const asked = useLoad(signedIn ? `${reconnecting}/${attempt}` : null, (signal) => getNarration(narrationKind, id, signal, language));
  // The voice of a copy comes first, and would break off the service's in the middle of a word.
  const copyKnown = useSyncExternalStore(keeping.subscribe, () => keeping.current().copy !== undefined);
  const answer = copyKnown ? asked.value : null;
  const narration = usableNarration(answer, paragraphs);
  const voice = storyVoice(paragraphs, playbackDownload, narration);
  const plan = narrationKind === 'family' ? null : storyScenePlan(id, paragraphs);

  const player = useStoryPlayer(voice.source);
  const { reading, state } = useStoryReading({ voice, plan, pace: companionPace(classLevel) }, { player, keeping, copyKnown, greet: companion.wave });
  const statusNow = () => narrationStatus(player.current());
  const status = useSyncExternalStore(player.subscribe, statusNow, statusNow);

  const page = Math.min(state.page, paragraphs.length - 1);
  const words = voice.pages[page]!;
  const aligned = words.words.length > 0;
  const sound = { audible: voice.source !== undefined, aligned, loading: asked.loading || !copyKnown, signedIn };
  const button = voiceButton(
    { ...sound, status, mode: state.mode, heardHere: state.heardPage === page, marked: markedPosition(state.mark, voice) !== undefined },
    companion.name,
  );
  const remark = voiceRemark({
    ...sound,
    otherEdition: answer !== null && !narration,
    preparing: narration?.status === 'queued' || narration?.status === 'processing',
    failed: asked.failure !== null,
  });

  function askAgain() {
    reading.hush();
    // A voice that is kept on the device doesn't come from the service.
    if (sound.audible && voice.source === playbackDownload?.audioUri) return reading.startReading();
    setAttempt(attempt + 1);
    onReload();
  }

  return {
    reading,
    state,
    player,
    status,
    /** The page on show, and its words as they are spoken. */
    page,
    words,
    scene: sceneForPage(plan, page),
    plan,
    voice,
    narration,
    button,
    remark,
    askAgain,
  };
}
