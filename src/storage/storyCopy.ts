/** A story as it is kept on the device, for a journey without a network. */
import * as v from 'valibot';
import { audioIdentity, type AudioIdentity } from './audioIdentity';
import { normalizeSavedNarration, savedNarration } from './savedNarration';
import { assertScope } from './scope';

const text = v.string();

const storyCopy = v.object({
  /** The storage id: a family's story and one for everybody never share it. */
  id: text,
  title: text,
  language: text,
  paragraphs: v.array(text),
  text,
  coverKey: v.optional(text),
  revision: v.optional(text),
  /** Only for a recording without an identity. */
  narration: v.optional(savedNarration),
  audioVoice: v.optional(v.object({ narrator: text, voiceId: text })),
  downloadedAt: text,
  /** Whether its voice is kept too. */
  mediaAvailable: v.boolean(),
  downloadKind: v.picklist(['complete', 'text-only']),
  audioIdentity: v.optional(audioIdentity),
});
type StoryCopy = v.InferOutput<typeof storyCopy>;

/** The copy as its row holds it: files by the names that they have in its folder. */
export const storedDownload = v.object({ ...storyCopy.entries, audioFile: v.optional(text), coverFile: v.optional(text) });
export type StoredDownload = v.InferOutput<typeof storedDownload>;

export interface DownloadedStory extends StoryCopy {
  audioUri?: string;
  coverUri?: string;
}

/** What the reader hands over to be kept. */
export interface StoryToKeep {
  id: string;
  title: string;
  language?: string;
  paragraphs?: readonly string[];
  /** In place of paragraphs: a blank line stands between two. */
  text?: string;
  coverKey?: string | null;
  revision?: string;
  cover?: string;
  audioUrl?: string;
  audioVoice?: { narrator?: string; voiceId?: string };
  narration?: unknown;
  audioIdentity?: AudioIdentity;
}

export function normalizeStory({ narration, audioVoice, coverKey, ...story }: StoryToKeep): StoryCopy {
  assertScope(story.id, 'story identifier');
  const title = story.title.trim().slice(0, 300);
  if (!title) throw new Error('The story needs a title.');
  const written = story.paragraphs ?? story.text?.split(/\n\s*\n/) ?? [];
  const paragraphs = written.map((paragraph) => paragraph.trim()).filter(Boolean);
  if (!paragraphs.length) throw new Error('This story has no text to download.');
  const joined = paragraphs.join('\n\n');
  if (joined.length > 500_000 || paragraphs.length > 1000) throw new Error('This story is too large to save.');
  const { narrator, voiceId } = audioVoice ?? {};
  return {
    id: story.id,
    title,
    language: (story.language ?? 'English').slice(0, 40),
    paragraphs,
    text: joined,
    ...(coverKey && /^[a-z-]{1,40}$/.test(coverKey) && { coverKey }),
    ...(story.revision !== undefined && { revision: story.revision.slice(0, 200) }),
    narration: normalizeSavedNarration(narration, paragraphs),
    ...(narrator !== undefined && voiceId !== undefined && { audioVoice: { narrator: narrator.slice(0, 50), voiceId: voiceId.slice(0, 120) } }),
    downloadedAt: new Date().toISOString(),
    mediaAvailable: false,
    downloadKind: 'text-only',
  };
}
