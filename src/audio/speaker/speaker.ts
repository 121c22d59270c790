/** The device's loudspeaker, for whoever has its turn to sound. */
import { createAudioPlayer, setAudioModeAsync, type AudioPlayer, type AudioSource } from 'expo-audio';

/** Voices are heard with the ringer off, and no other app sounds beneath them. */
export const readySpeaker = () =>
  setAudioModeAsync({
    allowsRecording: false,
    playsInSilentMode: true,
    shouldPlayInBackground: false,
    interruptionMode: 'doNotMix',
  });

/**
 * An iPhone would close the app's audio session a moment after each sound, and with it whatever began meanwhile: the next
 * sentence, or the device's own voice.
 */
export const openPlayer = (source: AudioSource, updateInterval: number) =>
  createAudioPlayer(source, { updateInterval, keepAudioSessionActive: true });

/** Only `release` gives the device its player back at once; it has few of them. */
export function closePlayer(player: Pick<AudioPlayer, 'pause' | 'remove' | 'release'>) {
  for (const step of [() => player.pause(), () => player.remove(), () => player.release()]) {
    try {
      step();
    } catch {
      // A player that is gone already is what is wanted.
    }
  }
}
