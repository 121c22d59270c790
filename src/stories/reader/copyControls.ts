/** What the button that keeps a story on the device says, and when it rests. */
import { hasSavedVarumiAudio } from '../../account/narratorRules';
import type { StoryRecord } from '../../content/stories/story';
import type { DownloadedStory, StoryToKeep } from '../../storage/storyCopy';
import type { NarrationRecord } from '../narration';

interface CopySituation {
  copy: DownloadedStory | null;
  /** The library's newer edition is on show in place of the copy. */
  readingLatest: boolean;
  /** The service's narration of the pages on show. */
  narration: NarrationRecord | null;
}

const isReady = (narration: NarrationRecord | null): narration is NarrationRecord => narration?.status === 'ready' && narration.url !== undefined;

/** A copy that speaks is not given up for an edition that doesn't yet. */
export const holdsSavedVoice = ({ copy, readingLatest, narration }: CopySituation) =>
  readingLatest && copy !== null && hasSavedVarumiAudio(copy) && !isReady(narration);

function isUpdateDue({ copy, readingLatest, narration }: CopySituation) {
  if (!copy) return false;
  if (readingLatest) return true;
  if (!isReady(narration)) return false;
  if (!hasSavedVarumiAudio(copy) || copy.revision !== narration.revision) return true;
  const published = narration.recordingContract?.recording;
  return published ? published.sha256 !== copy.audioIdentity?.sha256 : narration.timing === 'aligned' && !copy.narration;
}

export function saveButton(situation: CopySituation, saving: number | null) {
  const { copy } = situation;
  if (saving !== null) return { title: `Saving… ${Math.round(saving * 100)}%`, enabled: false };
  if (holdsSavedVoice(situation)) return { title: 'Keeping your saved voice edition', enabled: false };
  if (isUpdateDue(situation)) return { title: 'Update saved story', enabled: true };
  if (!copy) return { title: 'Save story', enabled: true };
  return { title: hasSavedVarumiAudio(copy) ? 'Words and voice saved' : 'Words saved', enabled: false };
}

/** What is kept: the pages on show, and their voice where the service has it. */
export function storyToKeep({ title, language, paragraphs, cover_key }: StoryRecord, narration: NarrationRecord | null, revision?: string): Omit<StoryToKeep, 'id'> {
  const text = { title, language, paragraphs, coverKey: cover_key, revision: narration?.revision ?? revision };
  if (!isReady(narration)) return text;
  const { url, narrator, voiceId, recordingContract: contract } = narration;
  const recording = contract?.recording;
  return {
    ...text,
    audioUrl: url,
    audioVoice: { narrator, voiceId },
    audioIdentity: recording && {
      recordingId: recording.id,
      sha256: recording.sha256,
      byteLength: recording.byteLength,
      textSha256: contract!.textSha256,
    },
    narration,
  };
}
