/** What the reader says about its voice, and what its main button does. */
import type { ReadingMode } from '../../audio/story/storyPassages';
import type { narrationStatus } from '../../audio/story/storyPlayer';
import type { IconName } from '../../ui/Icon';

export interface VoiceSituation {
  /** There is a recording of these pages. */
  audible: boolean;
  /** The page's words have their times in it. */
  aligned: boolean;
  /** The service is being asked for it. */
  loading: boolean;
  signedIn: boolean;
  status: ReturnType<typeof narrationStatus>;
  mode: ReadingMode;
  /** This page was the last one that was started. */
  heardHere: boolean;
  /** A place in the recording waits. */
  marked: boolean;
}

export interface VoiceButton {
  title: string;
  icon: IconName;
  /** "retry" asks the service again; the others are the reading's own. */
  act: 'wait' | 'retry' | 'wave' | 'voice';
}

const isVoiceBusy = (status: VoiceSituation['status']) => status === 'playing' || status === 'loading';

function companionTitle({ aligned, status, heardHere }: VoiceSituation) {
  if (isVoiceBusy(status)) return 'Pause';
  if (!aligned) return 'Hear the whole story';
  if (status === 'paused') return 'Continue reading';
  return heardHere || status === 'ended' ? 'Hear this part again' : 'Read with companion';
}

function storyTitle({ status, marked }: VoiceSituation) {
  if (isVoiceBusy(status)) return 'Pause story';
  return status === 'paused' || marked ? 'Continue story' : 'Listen to story';
}

export function voiceButton(situation: VoiceSituation, companion: string): VoiceButton {
  const { audible, loading, signedIn, status, mode } = situation;
  if (loading && !audible) return { title: 'Getting story voice…', icon: 'volume-high-outline', act: 'wait' };
  if (signedIn && (!audible || status === 'error')) return { title: 'Try story voice again', icon: 'refresh', act: 'retry' };
  if (!audible) return { title: `Wave to ${companion}`, icon: 'hand-left-outline', act: 'wave' };
  return {
    title: mode === 'companion' ? companionTitle(situation) : storyTitle(situation),
    icon: isVoiceBusy(status) ? 'pause' : 'volume-high-outline',
    act: 'voice',
  };
}

interface VoiceNews extends Pick<VoiceSituation, 'audible' | 'aligned' | 'loading' | 'signedIn'> {
  /** The service has a voice for other words than these. */
  otherEdition: boolean;
  preparing: boolean;
  failed: boolean;
}

/** Why there is no voice, or no marked word; undefined when all is well. */
export function voiceRemark({ audible, aligned, loading, signedIn, otherEdition, preparing, failed }: VoiceNews) {
  if (audible) {
    return aligned
      ? undefined
      : 'Word highlighting and page-by-page voice are not ready for this recording. You can read each page or hear the whole story together.';
  }
  if (loading) return 'Getting story time ready…';
  if (!signedIn) return 'Read together now. A parent can sign in to hear this story.';
  if (otherEdition) return 'The story voice is for a different edition. You can keep reading this one.';
  if (preparing) return 'The story voice is getting ready. We can read together now.';
  if (failed) return 'The story voice could not load. You can read together or try again.';
  return 'The words and pictures are ready. Story voice is not ready yet.';
}
