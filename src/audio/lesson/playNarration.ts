/*
 * Plays one clip while it holds the audio device, whichever kind of clip it is. A clip with a
 * device voice is read aloud first, and if that voice never starts, its backup recording goes on
 * to the same player that other recordings use. Progress from either path reaches the caller
 * through one `onProgress`. `check` is called again after waits, because the right to sound may
 * have ended meanwhile.
 */
import { withAudioDevice } from '../speaker/audioDevice';
import { playHeldClip } from '../speaker/playClip';
import { readySpeaker } from '../speaker/speaker';
import type { NarrationProgressReport } from './narrationController';
import { playDeviceReading } from './readingVoice';
import type { DeviceClip, NarrationClip } from './sentenceVoice';

interface NarrationPlayback {
  buddy: string;
  /** 1 is the voice's own pace. */
  rate: number;
  signal: AbortSignal;
  /** Throws when the clip may no longer sound. */
  check: () => void;
  onProgress: NarrationProgressReport;
}

const says = {
  interrupted: 'The companion voice was interrupted. Tap to hear it again.',
  paused: 'The companion voice paused. Tap to hear it again.',
  stalled: 'The companion voice stopped loading. Tap to try again.',
  silent: 'The companion voice could not start.',
};

/** Resolves to the recording that has to step in when the device's voice never started. */
async function readAloud({ text, voice, backup }: DeviceClip, { rate, signal, check, onProgress }: NarrationPlayback) {
  let started = false;
  try {
    // A speaker that can't be made ready does not stop the attempt; the device's voice is tried
    // all the same.
    await readySpeaker().catch(() => undefined);
    check();
    await playDeviceReading(text, voice, rate, signal, (...progress) => {
      started = true;
      onProgress(...progress);
    });
    return undefined;
  } catch (error) {
    // Comes first so that an abort ends here with the error of `check` and does not set off the
    // backup.
    check();
    // Once the voice was heard, a backup would say the sentence over again from its beginning, so
    // the error goes to the caller.
    if (started || !backup) throw error;
    // Not playing yet, but the source is already 'offline': the narration controller turns this
    // into 'loading' with the new source.
    onProgress(0, 0, false, 'offline');
    return backup;
  }
}

/** Says one sentence. The speaker is free again between two of them. */
export const playNarration = (clip: NarrationClip, playback: NarrationPlayback) =>
  withAudioDevice(playback.signal, async () => {
    const { buddy, rate, signal, check, onProgress } = playback;
    check();
    const recording = 'voice' in clip ? await readAloud(clip, playback) : clip;
    // Nothing is left to play when the device has read the sentence to its end.
    if (!recording) return;
    let heard = false;
    await playHeldClip({
      source: 'asset' in recording ? recording.asset : { prefix: 'tembari-lesson', data: recording.bytes },
      rate,
      signal,
      check,
      says,
      onProgress(position, duration, playing) {
        // Progress comes many times for a clip; the flag keeps the log to one entry, written when
        // sound first plays.
        if (playing && !heard) {
          heard = true;
          const offline = 'voiceSource' in recording && recording.voiceSource === 'offline';
          console.info('[Tembari narration playback]', JSON.stringify(offline ? { provider: 'bundled_reader' } : { provider: 'elevenlabs', companion: buddy }));
        }
        onProgress(position, duration, playing);
      },
    });
  });
