import type { AudioSource } from 'expo-audio';
import { withAudioDevice } from './audioDevice';
import { hearClip, type ClipListener, type ClipPlayer } from './clipPlayback';
import { closePlayer, openPlayer, readySpeaker } from './speaker';
import { temporaryAudio } from './temporaryAudio';

interface Clip extends ClipListener {
  /** A packaged recording, or one in memory with the name of whoever plays it. */
  source: AudioSource | { prefix: string; data: Uint8Array | string };
  /** 1 is the recording's own pace; its pitch stays. */
  rate?: number;
}

const seconds = (value: number) => (value > 0 ? value : 0);

function clipPlayer(source: AudioSource, rate: number): ClipPlayer {
  const player = openPlayer(source, 100);
  player.shouldCorrectPitch = true;
  player.setPlaybackRate(rate, 'high');
  return {
    play: () => player.play(),
    listen(report) {
      const subscription = player.addListener('playbackStatusUpdate', (status) =>
        report({
          position: seconds(status.currentTime),
          duration: seconds(status.duration),
          playing: status.playing,
          buffering: status.isBuffering,
          finished: status.didJustFinish,
          interrupted: !!status.error || !!status.mediaServicesDidReset,
        }),
      );
      return () => subscription.remove();
    },
    release: () => closePlayer(player),
  };
}

/** Plays one clip for whoever holds the speaker already. */
export async function playHeldClip({ source, rate = 1, ...listener }: Clip) {
  // A device that cannot sound says so in words that help no child.
  const begin = async <Result>(step: () => Result) => {
    try {
      return await step();
    } catch {
      throw new Error(listener.says.silent);
    }
  };
  listener.check?.();
  await begin(readySpeaker);
  listener.check?.();
  const file = source && typeof source === 'object' && 'data' in source ? await begin(() => temporaryAudio(source.prefix, source.data)) : null;
  try {
    await hearClip(await begin(() => clipPlayer(file ? file.uri : (source as AudioSource), rate)), listener);
  } finally {
    file?.dispose();
  }
}

/** Takes the speaker, plays one clip to its end and gives the speaker back, whatever happens. */
export const playClip = (clip: Clip) => withAudioDevice(clip.signal, () => playHeldClip(clip));
