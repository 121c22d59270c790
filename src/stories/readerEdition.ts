/** Which edition of a story the reader shows: the copy on the device, the library's, or the one that the app carries. */
import type { StoryRecord } from '../content/stories/story';
import type { DownloadedStory } from '../storage/storyCopy';
import { familyPrefix, familyStoryDescription } from './library';

/** A kept copy as the shelf and the reader show it. */
export function savedStory({ id, title, language, paragraphs, coverKey }: DownloadedStory, builtIn?: StoryRecord): StoryRecord {
  const ofFamily = id.startsWith(familyPrefix);
  return {
    id: ofFamily ? id.slice(familyPrefix.length) : id,
    title,
    language,
    grades: builtIn?.grades ?? [],
    paragraphs,
    mode: 'story',
    kind: 'story',
    narrationKind: ofFamily ? 'family' : (builtIn?.narrationKind ?? 'community'),
    description: ofFamily ? familyStoryDescription : (builtIn?.description ?? 'A story from Tembari.'),
    cover_key: coverKey ?? builtIn?.cover_key ?? null,
  };
}

const editionOf = ({ id, narrationKind, title, language, cover_key, paragraphs }: StoryRecord) =>
  JSON.stringify([id, narrationKind, title, language.startsWith('hi'), cover_key ?? 'auto', paragraphs]);

interface Editions {
  /** Whose story this is; whatever was loaded for another scope counts as missing. */
  scope: string;
  savedScope: string;
  saved: DownloadedStory | null;
  remote: { scope: string; story: StoryRecord } | null;
  builtIn?: StoryRecord;
  /** Where the reader asked for the library's edition in place of the copy. */
  latestScope: string;
  /** The library refuses this story, so the one that the app carries may not stand in for it. */
  denied: boolean;
}

export interface ReaderEdition {
  download: DownloadedStory | null;
  newerAvailable: boolean;
  readingLatest: boolean;
  story: StoryRecord | null;
  /** The copy whose voice belongs to the pages on show. */
  playbackDownload: DownloadedStory | null;
}

export function readerEdition({ scope, savedScope, saved, remote, builtIn, latestScope, denied }: Editions): ReaderEdition {
  const download = savedScope === scope ? saved : null;
  const latest = remote?.scope === scope ? remote.story : null;
  const copy = download && savedStory(download, builtIn);
  const newerAvailable = Boolean(copy && latest && editionOf(copy) !== editionOf(latest));
  const readingLatest = newerAvailable && latestScope === scope;
  return {
    download,
    newerAvailable,
    readingLatest,
    story: (readingLatest ? latest : copy) ?? latest ?? (denied ? null : (builtIn ?? null)),
    playbackDownload: readingLatest ? null : download,
  };
}
