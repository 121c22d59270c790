/** Loudspeaker and microphone. */
import { Shared } from './modules';
import type { Outside } from './outside';
import { cacheFolder } from './storage';

/** `dialog` stands between the app and the parent's answer. */
export function soundModule({ device, did, endWait, wait }: Outside, dialog: () => Promise<void>) {
  /** Every sound lasts a second. */
  class AudioPlayer extends Shared {
    playing = false;
    currentTime = 0;
    duration = 1;
    isLoaded = true;
    private source: { uri?: string } | null;
    private timer = 0;

    constructor(source: { uri?: string } | null) {
      super();
      this.source = source;
    }
    get currentStatus() {
      const { playing, currentTime, duration, isLoaded } = this;
      return { playing, currentTime, duration, isLoaded, isBuffering: false, didJustFinish: false };
    }
    play() {
      did('play', this.source?.uri);
      this.pause();
      this.playing = true;
      this.timer = wait(() => {
        this.playing = false;
        this.currentTime = this.duration;
        this.emit('playbackStatusUpdate', { ...this.currentStatus, didJustFinish: true });
      }, 1000);
    }
    pause() {
      endWait(this.timer);
      this.playing = false;
    }
    async seekTo(seconds: number) {
      this.currentTime = seconds;
    }
    replace(source: { uri?: string }) {
      this.source = source;
    }
    setPlaybackRate() {}
    remove() {}
    override release() {
      this.pause();
    }
  }

  /** Somebody speaks into it for two seconds. */
  class AudioRecorder extends Shared {
    uri = `${cacheFolder}/spoken-${Math.random()}.m4a`;
    private since = 0;

    async prepareToRecordAsync() {
      device.files.set(this.uri, new Uint8Array(30_000));
    }
    record() {
      this.since = Date.now();
      did('record');
    }
    async stop() {
      this.since = 0;
    }
    getStatus = () => ({ isRecording: this.since > 0, metering: Date.now() - this.since < 2000 ? -15 : -60 });
  }

  const allowed = () => ({ status: device.microphone ? 'granted' : 'undetermined', granted: device.microphone, canAskAgain: true, expires: 'never' });
  return {
    AudioPlayer,
    AudioRecorder,
    setAudioModeAsync: async () => {},
    getRecordingPermissionsAsync: async () => allowed(),
    async requestRecordingPermissionsAsync() {
      if (!device.microphone) await dialog();
      device.microphone = true;
      return allowed();
    },
  };
}
