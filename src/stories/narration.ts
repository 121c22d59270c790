/** What the service knows of a story's voice: how far it is, and where its recording lies. */
import * as v from 'valibot';
import { isVarumiStoryRecording } from '../account/narratorRules';
import { authorizedRequest } from '../api/client';
import { isMediaAddress } from '../api/secureAddress';
import type { StoryKind } from '../content/stories/story';
import { singleSpaced } from '../lib/singleSpaced';
import { validateStoryRecording, type StoryRecordingContract } from './recordingContract';

const statuses = ['ready', 'missing', 'queued', 'processing', 'failed', 'unavailable'] as const;

export interface NarrationRecord {
  status: (typeof statuses)[number];
  revision: string;
  text: string;
  /** The pieces of the text. */
  units: string[];
  /** Where the recording lies; always there when the status is "ready". */
  url?: string;
  duration?: number;
  /** As they came: whoever uses them checks them against the text. */
  words?: unknown[];
  /** "aligned" when the words may be marked as they are heard. */
  timing?: string;
  narrator?: string;
  voiceId?: string;
  /** Missing for a recording that came without a contract. */
  recordingContractStatus?: 'invalid' | 'unsupported' | 'validated';
  recordingContract?: StoryRecordingContract;
}

const given = <Value>(schema: v.GenericSchema<unknown, Value>) => v.fallback(v.optional(schema), undefined);

const answerSchema = v.object({
  status: v.picklist(statuses),
  revision: v.string(),
  text: v.string(),
  units: v.array(v.string()),
  url: given(v.string()),
  duration: given(v.number()),
  words: given(v.array(v.unknown())),
  timing: given(v.string()),
  narrator: given(v.string()),
  voiceId: given(v.string()),
  recording: given(v.object({ provenance: given(v.object({ source: given(v.string()), voiceId: given(v.string()) })) })),
});

const languageOf = (tag: string) => (tag === 'en-IN' ? 'en' : tag === 'hi-IN' ? 'hi' : tag);

export async function getNarration(storyKind: StoryKind, storyId: string, signal: AbortSignal, language: string): Promise<NarrationRecord> {
  const reply = await authorizedRequest(`/api/narration/${storyKind}/${encodeURIComponent(storyId)}`, { signal });
  if (typeof reply !== 'object' || !reply) throw new Error('Narration is not ready. You can keep reading.');
  const { success, output } = v.safeParse(answerSchema, reply);
  if (!success) throw new Error('Narration could not be checked. You can keep reading.');
  const { recording, ...record } = output;
  const ready = record.status === 'ready';
  if (ready && !isMediaAddress(record.url)) throw new Error('This recording is not available yet.');

  const outcome = validateStoryRecording(reply, { storyKind, storyId, language: languageOf(language) });
  const contract = outcome.status === 'validated' ? outcome.contract : undefined;
  if (ready && !isVarumiStoryRecording({ ...record, recording, recordingContract: contract })) {
    throw new Error('Varumi’s story recording is not ready. You can keep reading.');
  }
  const origin = contract?.recording.provenance;
  const voiceId = record.voiceId ?? (origin && 'voiceId' in origin ? origin.voiceId : undefined);
  if (outcome.status === 'legacy') return { ...record, voiceId };
  return { ...record, voiceId, timing: 'unverified', recordingContractStatus: outcome.status, recordingContract: contract };
}

const comparable = (text: string) => singleSpaced(text).normalize('NFC');

/** Whether a narration speaks exactly these pages. */
export const narrationMatchesText = ({ text }: Pick<NarrationRecord, 'text'>, pages: readonly string[]) =>
  comparable(text) === comparable(pages.join(' '));

/** One sentence about a narration, for screens that describe it. */
export function narrationAvailability({ status }: Pick<NarrationRecord, 'status'>) {
  switch (status) {
    case 'queued':
    case 'processing':
      return 'This story’s recording is being prepared. Read together while it gets ready.';
    case 'ready':
      return 'Full story narration. Turn the pages at your own pace.';
    default:
      return 'A saved recording is not available yet. The whole story is here to read together.';
  }
}
