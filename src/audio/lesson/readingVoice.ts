/** The device's own voice, which reads where the companion's recording can't be had. */
import { deviceVoices, silenceDevice, speakOnDevice, type DeviceVoice } from '../../platform/deviceSpeech';

const readingFeatures = ['alphabet_practice', 'foundation_practice', 'language_journey'];
export const supportsReadingFallback = (feature?: string) => readingFeatures.includes(feature ?? '');

const replaceableFailures = ['audio_unavailable', 'audio_policy_unsupported', 'content_update_required', 'timeout', 'network'];

/** Whether the device may read what the service failed to give. A refused family never gets around its refusal. */
export function mayReadLocally(error: unknown) {
  // Anything can be thrown, null included, which could not be destructured without the empty
  // object.
  const { status, code } = (error ?? {}) as { status?: unknown; code?: unknown };
  // Must stay ahead of the codes: a 401 that carries the code 'network' would otherwise count as
  // replaceable.
  if (status === 401 || status === 403) return false;
  const serviceDown = typeof status === 'number' && (status === 404 || (status >= 500 && status < 600));
  return serviceDown || replaceableFailures.some((replaceable) => replaceable === code);
}

const isHindi = (language: string) => language.startsWith('hi');

/**
 * 0 for a voice that needs the network, 8 when nothing is known, 12 for one on the device. The
 * gaps outweigh the 4 + 1 points that country and quality can add, except that an unknown voice of
 * the right country draws level with a local one from elsewhere.
 */
function localityScore({ identifier, localService }: DeviceVoice) {
  if (localService === false || /network|online/i.test(identifier)) return 0;
  return localService || /local|offline/i.test(identifier) ? 12 : 8;
}

export function chooseReadingVoice(voices: readonly DeviceVoice[], language: string): DeviceVoice | undefined {
  // Each language that doesn't start with 'hi' is read by an English voice.
  const wanted = isHindi(language) ? 'hi-in' : 'en-in';
  // Devices write both en_IN and en-IN; without this the first would miss its country points.
  const locale = (voice: DeviceVoice) => voice.language.toLowerCase().replaceAll('_', '-');
  const score = (voice: DeviceVoice) =>
    localityScore(voice) + (locale(voice) === wanted ? 4 : 0) + (voice.quality === 'Enhanced' ? 1 : 0);
  return voices
    .filter((voice) => voice.identifier && locale(voice).split('-')[0] === wanted.split('-')[0])
    .reduce<DeviceVoice | undefined>((best, voice) => (best && score(best) >= score(voice) ? best : voice), undefined);
}

const listLifeMs = 60_000;
const listLimitMs = 2300;
/**
 * `known` is the last list that wasn't empty, and `asking` the question under way, which callers
 * share.
 */
let known: { voices: DeviceVoice[]; readAt: number } | undefined;
let asking: Promise<DeviceVoice[]> | undefined;

/** An empty list is not remembered: devices give one while their speech service wakes up. */
async function askForVoices() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<DeviceVoice[]>((resolve) => (timer = setTimeout(() => resolve([]), listLimitMs)));
  // Stands apart from the race, so an answer that comes after the limit still fills `known` for
  // the next caller.
  const answer = deviceVoices().then((voices) => {
    if (voices.length) known = { voices, readAt: Date.now() };
    return voices;
  });
  try {
    return await Promise.race([answer, limit]);
  } catch {
    return [];
  } finally {
    clearTimeout(timer);
    // Without this the settled promise would be handed out again, and an empty answer would last.
    asking = undefined;
  }
}

export async function getReadingVoice(language: string) {
  // A list counts as fresh for 60 seconds after it was read; then the device is asked again.
  const fresh = known && Date.now() - known.readAt <= listLifeMs;
  return chooseReadingVoice(fresh ? known!.voices : await (asking ??= askForVoices()), language);
}

const startLimitMs = 4200;
/**
 * Grows with the text: 40 characters get 9000 + 175 × 40 = 16,000 ms, counted from the start of
 * the voice.
 */
const finishLimitMs = (text: string) => 9000 + 175 * text.length;

const stopped = () => new Error('Reading stopped.');
const notStarted = () => new Error('The reading voice did not start. Tap Listen to try again.');

/** Reads a text aloud to its end. Device voices may fail without a word, so every stage has a time limit. */
export function playDeviceReading(
  text: string,
  voice: DeviceVoice,
  rate: number,
  signal: AbortSignal,
  onProgress: (position: number, duration: number, playing: boolean) => void,
) {
  return new Promise<void>((resolve, reject) => {
    if (signal.aborted) return reject(stopped());
    let state: 'asked' | 'reading' | 'over' = 'asked';
    // The first outcome wins. Later callbacks find 'over' and do nothing, and the timer and the
    // abort listener go before the promise settles.
    const end = (settle: () => void) => {
      if (state === 'over') return;
      state = 'over';
      clearTimeout(timer);
      signal.removeEventListener('abort', cancel);
      settle();
    };
    const fail = (error: Error) => end(() => reject(error));
    const silence = (error: Error) =>
      end(() => {
        const failed = () => reject(error);
        // Rejects after the device has answered, whether silencing worked or not, so the caller
        // doesn't go on while it is still being silenced.
        silenceDevice().then(failed, failed);
      });
    const cancel = () => silence(stopped());
    let timer = setTimeout(() => silence(notStarted()), startLimitMs);
    signal.addEventListener('abort', cancel, { once: true });

    try {
      speakOnDevice(text, {
        voice: voice.identifier,
        language: voice.language.split(/[-_]/)[0],
        rate,
        pitch: 1,
        onStart() {
          // Ignores a second start, and one that comes after the limit or an abort, which would
          // otherwise set a new timer.
          if (state !== 'asked') return;
          state = 'reading';
          clearTimeout(timer);
          timer = setTimeout(() => silence(new Error('The reading voice stopped. Tap Listen to try again.')), finishLimitMs(text));
          onProgress(0, 0, true);
        },
        // Some end without having begun. That counts as a failure, so that a backup recording can
        // step in.
        onDone: () => (state === 'reading' ? end(resolve) : fail(notStarted())),
        onStopped: () => fail(stopped()),
        onError: () => fail(new Error('This voice could not play. Check the device’s text-to-speech language.')),
      });
    } catch (error) {
      fail(error instanceof Error ? error : stopped());
    }
  });
}
