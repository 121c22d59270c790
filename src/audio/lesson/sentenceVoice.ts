/** Chooses who says one sentence: the companion's recording, or the device where the recording is late or missing. */
import type { AudioSource } from 'expo-audio';
import type { DeviceVoice } from '../../platform/deviceSpeech';
import type { ServiceClip } from '../served/lessonNarration';
import { mayReadLocally } from './readingVoice';

/** A recording that came with the app. */
interface PackagedClip {
  text: string;
  words: readonly [];
  asset: AudioSource;
  voiceSource?: 'offline';
}

export interface DeviceClip {
  text: string;
  words: readonly [];
  voiceSource: 'device';
  voice: DeviceVoice;
  /** Plays in its place when the voice never starts. */
  backup?: PackagedClip;
}

export type NarrationClip = ServiceClip | PackagedClip | DeviceClip;
type LocalClip = PackagedClip | DeviceClip;

const patienceMs = 1400;
const localReadingMs = 15_000;
const unusableRecordings = ['invalid_audio', 'invalid_timing', 'audio_identity_mismatch', 'audio_policy_mismatch'];

/** After the device has read a sentence it goes on for a while, so that the voice doesn't change back and forth. */
export function createLocalReading() {
  let reading = { scope: '', until: 0 };
  return {
    continues: (scope: string) => reading.scope === scope && Date.now() < reading.until,
    began(scope: string) {
      reading = { scope, until: Date.now() + localReadingMs };
    },
  };
}

interface SentenceVoice {
  signal: AbortSignal;
  /** Throws when the sentence may no longer be said. */
  check: () => void;
  /** Absent while nobody is signed in. */
  fetchRecording?: (signal: AbortSignal) => Promise<ServiceClip>;
  text: string;
  voice: Promise<DeviceVoice | undefined>;
  offline?: AudioSource;
  /** The sentence to show when there is neither a voice nor a recording. */
  missing: string;
  localReading: ReturnType<typeof createLocalReading>;
  /** Whose reading it is, and in which language. */
  scope: string;
}

export async function chooseSentenceVoice({
  signal,
  check,
  fetchRecording,
  text,
  voice,
  offline,
  missing,
  localReading,
  scope,
}: SentenceVoice): Promise<NarrationClip> {
  const backup: PackagedClip | undefined = offline === undefined ? undefined : { text, words: [], asset: offline, voiceSource: 'offline' };
  const findLocal = async (): Promise<LocalClip | undefined> => {
    const found = await voice;
    return found ? { text, words: [], voiceSource: 'device', voice: found, backup } : backup;
  };
  const readLocally = async () => {
    const clip = await findLocal();
    check();
    if (!clip) throw new Error(missing);
    return clip;
  };
  if (!fetchRecording || localReading.continues(scope)) return readLocally();

  const fetching = new AbortController();
  const stopFetching = () => fetching.abort();
  signal.addEventListener('abort', stopFetching);
  let timer: ReturnType<typeof setTimeout> | undefined;
  const outOfPatience = new Promise<LocalClip>((resolve) => {
    timer = setTimeout(async () => {
      const clip = signal.aborted ? undefined : await findLocal();
      if (clip) resolve(clip);
    }, patienceMs);
  });
  try {
    const clip = await Promise.race([fetchRecording(fetching.signal), outOfPatience]);
    check();
    if (!('provider' in clip)) localReading.began(scope);
    return clip;
  } catch (error) {
    check();
    const unusable = backup && unusableRecordings.includes((error as { code?: string }).code ?? '');
    if (!unusable && !mayReadLocally(error)) throw error;
    const clip = await readLocally();
    localReading.began(scope);
    return clip;
  } finally {
    clearTimeout(timer);
    signal.removeEventListener('abort', stopFetching);
    stopFetching();
  }
}
