/** What there is to hear of the pages on show: the voice kept with their copy, or else the service's. */
import { hasSavedVarumiAudio, isVarumiStoryRecording } from '../../account/narratorRules';
import type { WordTiming } from '../../audio/lesson/wordTiming';
import { storyPassages, type NarrationPassage } from '../../audio/story/storyPassages';
import { recordingResumeBinding, type RecordingBinding } from '../../storage/readingPlaces';
import { normalizeSavedNarration } from '../../storage/savedNarration';
import type { DownloadedStory } from '../../storage/storyCopy';
import { narrationMatchesText, type NarrationRecord } from '../narration';

export interface SpokenPage {
  /** As it is spoken. */
  text: string;
  /** Its place in the recording; missing without word times. */
  passage?: NarrationPassage;
  /** Offsets in the text above. */
  words: readonly WordTiming[];
}

export interface StoryVoice {
  /** The address of the recording, if there is one. */
  source?: string;
  revision?: string;
  binding?: RecordingBinding;
  /** The recording came with an identity: a place in it is kept only together with that. */
  bound: boolean;
  /** Names the recording. Positions never pass from one to another. */
  key: string;
  /** Seconds; 0 when nobody knows. */
  duration: number;
  /** None without word times. */
  passages: readonly NarrationPassage[];
  pages: readonly SpokenPage[];
}

/** Null for a narration of other words, or a recording in another voice. */
export function usableNarration(record: NarrationRecord | null, pages: readonly string[]) {
  const own = record && (record.status !== 'ready' || isVarumiStoryRecording(record));
  return own && narrationMatchesText(record, pages) ? record : null;
}

function spokenPage(text: string, words: readonly WordTiming[], page: string, passage?: NarrationPassage): SpokenPage {
  if (!passage) return { text: page, words: [] };
  const { at, endAt } = passage;
  const own = words.filter((word) => word.at >= at && word.endAt <= endAt);
  return { text: text.slice(at, endAt), passage, words: own.map((word) => ({ ...word, at: word.at - at, endAt: word.endAt - at })) };
}

function recordingOf(copy: DownloadedStory | null, record: NarrationRecord | null, pages: readonly string[]) {
  if (copy && hasSavedVarumiAudio(copy)) {
    const { audioUri: source, audioIdentity: identity, revision, narration } = copy;
    const binding = identity && recordingResumeBinding({ recordingId: identity.recordingId, audioSha256: identity.sha256 });
    return { source, revision, binding, bound: identity !== undefined, timed: revision === undefined ? undefined : normalizeSavedNarration(narration, pages) };
  }
  const ready = record?.status === 'ready';
  const published = record?.recordingContract?.recording;
  return {
    source: ready ? record.url : undefined,
    revision: record?.revision,
    binding: published && recordingResumeBinding({ recordingId: published.id, audioSha256: published.sha256 }),
    bound: record?.recordingContractStatus !== undefined,
    timed: ready && record.timing === 'aligned' ? record : undefined,
  };
}

export function storyVoice(pages: readonly string[], copy: DownloadedStory | null, record: NarrationRecord | null): StoryVoice {
  const { timed, ...recording } = recordingOf(copy, record, pages);
  const { source, revision, binding } = recording;
  const passages = storyPassages(timed, pages);
  // There are passages only where all words were found to be sound.
  const words = passages.length ? (timed!.words as WordTiming[]) : [];
  return {
    ...recording,
    key: JSON.stringify(binding ? [binding.recordingId, binding.audioSha256] : [source, revision]),
    duration: timed?.duration ?? 0,
    passages,
    pages: pages.map((page, index) => spokenPage(timed?.text ?? '', words, page, passages[index])),
  };
}
