/** Where a family stopped in each story, and in which recording of it. */
import * as v from 'valibot';
import { digest, recordingId } from '../lib/recordingIdentity';
import { assertScope } from './scope';
import { storyDatabase, writeStories } from './storyStore';

/** The one recording that a position belongs to. */
export interface RecordingBinding {
  recordingId: string;
  audioSha256: string;
}

export interface ReadingCheckpoint extends Partial<RecordingBinding> {
  page: number;
  /** Seconds into the narration. */
  position?: number;
  completed?: boolean;
  /** Of the text or its narration. */
  revision?: string;
  updatedAt: string;
}

const binding = v.object({ recordingId: v.pipe(v.string(), v.toLowerCase(), recordingId), audioSha256: digest });

export function recordingResumeBinding(value: unknown): RecordingBinding | undefined {
  const { success, output } = v.safeParse(binding, value);
  return success ? output : undefined;
}

export function normalizeCheckpoint(input: Omit<ReadingCheckpoint, 'updatedAt'>): ReadingCheckpoint {
  const { page, position, completed, revision } = input;
  if (!Number.isInteger(page) || page < 0 || page > 10_000) throw new Error('The saved page is invalid.');
  if (position !== undefined && !(Number.isFinite(position) && position >= 0)) throw new Error('The saved audio position is invalid.');
  const binding = recordingResumeBinding(input);
  // A position without its recording would be used for another one.
  const broken = !binding && ('recordingId' in input || 'audioSha256' in input);
  return {
    page,
    ...(position !== undefined && !broken && { position }),
    ...binding,
    ...(completed !== undefined && { completed }),
    ...(revision !== undefined && { revision: revision.slice(0, 200) }),
    updatedAt: new Date().toISOString(),
  };
}

/** Whether a kept position may be used for the narration that plays now; `bound` says that it comes with an identity. */
export function checkpointMatchesRecording(
  checkpoint: Partial<ReadingCheckpoint>,
  revision: string | undefined,
  binding: RecordingBinding | undefined,
  bound: boolean,
) {
  if (!binding) return !bound && !checkpoint.recordingId && !checkpoint.audioSha256 && checkpoint.revision === revision;
  const own = recordingResumeBinding(checkpoint);
  return own?.recordingId === binding.recordingId && own.audioSha256 === binding.audioSha256;
}

export async function loadCheckpoint(owner: string, content: string): Promise<ReadingCheckpoint | null> {
  assertScope(owner, 'account');
  assertScope(content, 'content identifier');
  return JSON.parse((await (await storyDatabase()).checkpoint(owner, content)) ?? 'null');
}

export async function saveCheckpoint(owner: string, content: string, checkpoint: Omit<ReadingCheckpoint, 'updatedAt'>) {
  assertScope(owner, 'account');
  assertScope(content, 'content identifier');
  const payload = JSON.stringify(normalizeCheckpoint(checkpoint));
  await writeStories(owner, (database) => database.saveCheckpoint(owner, content, payload));
}
