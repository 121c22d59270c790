/** Loudspeaker and microphone. */
import { Shared } from './modules';
import type { Outside } from './outside';
import { cacheFolder } from './storage';

interface Source {
  uri?: string;
}

/**
 * In milliseconds. At rate 1 a report adds 0.1 seconds, and ten of these sum to slightly less than
 * 1, so a recording ends with the eleventh report; at rate 2 it ends with the fifth.
 */
const reportsEvery = 100;

/** `dialog` stands between the app and the parent's answer. */
export function soundModule({ device, did, endWait, repeat, wait }: Outside, dialog: () => Promise<void>) {
  /** Plays its recordings one after another, each for a second, and reports as Android's player does. */
  class Sounding extends Shared {
    playing = false;
    isLoaded = false;
    currentTime = 0;
    duration = 1;
    protected currentIndex = 0;
    protected sources: Source[];
    private event: string;
    private rate = 1;
    private timer = 0;
    /** Nobody has paused it: it sounds as soon as it can, after an end, too, once it is sent back. */
    private wanted = false;
    /**
     * Set when the last recording is over. It keeps `sound` from starting again until `seekTo`
     * clears it, so `play` alone doesn't repeat anything.
     */
    private ended = false;

    constructor(event: string, sources: Source[]) {
      super();
      this.event = event;
      this.sources = sources;
      this.load();
    }
    get currentStatus(): object {
      const { playing, currentTime, duration, isLoaded } = this;
      return { playing, currentTime, duration, isLoaded, isBuffering: !isLoaded, didJustFinish: false };
    }
    /** Events wait until the app has done what it is doing. */
    protected tell(news = {}) {
      // The status is taken now and only its delivery waits, so two changes in a row arrive as two
      // reports, each with its own values. The getter is asked through `this`, which lets a
      // playlist add its index.
      const status = { ...this.currentStatus, ...news };
      wait(() => this.emit(this.event, status), 0);
    }
    protected load() {
      this.isLoaded = false;
      wait(() => {
        this.isLoaded = true;
        this.tell();
        // Whoever called `play` during the 40 milliseconds of loading gets the sound now.
        this.sound();
      }, 40);
    }
    private sound() {
      // `load`, `play` and `seekTo` all come through here, in whatever order. Without the look at
      // `playing`, a second timer would start and the number of the first would be lost, so `hush`
      // could not end it.
      if (!this.wanted || this.playing || this.ended || !this.isLoaded) return;
      this.playing = true;
      this.tell();
      this.timer = repeat(() => this.advance(), reportsEvery);
    }
    private advance() {
      this.currentTime += (reportsEvery / 1000) * this.rate;
      const over = this.currentTime >= this.duration;
      // With three recordings the index goes from 0 to 1 to 2, and the timer runs on between them.
      // Only the end of the last one leads to the branch below.
      if (over && this.currentIndex < this.sources.length - 1) {
        this.currentIndex += 1;
        this.currentTime = 0;
      } else if (over) {
        this.currentTime = this.duration;
        this.ended = true;
        // Comes before the report, which thus says both that nothing plays and that it did just
        // finish.
        this.hush();
      }
      this.tell({ didJustFinish: this.ended });
    }
    private hush() {
      endWait(this.timer);
      this.playing = false;
    }
    play() {
      did('play', this.sources.map(({ uri }) => uri).join());
      this.wanted = true;
      this.sound();
    }
    pause() {
      // Comes before the early return, so that a pause during loading also keeps the sound from
      // starting.
      this.wanted = false;
      if (!this.playing) return;
      this.hush();
      this.tell();
    }
    async seekTo(seconds: number) {
      this.currentTime = seconds;
      this.ended = false;
      this.sound();
    }
    setPlaybackRate(rate: number) {
      this.rate = rate;
    }
    /**
     * Tells the app nothing, unlike `pause`. Clearing `wanted` matters if loading is still under
     * way, as that would otherwise start the sound.
     */
    override release() {
      this.hush();
      this.wanted = false;
    }
  }

  class AudioPlayer extends Sounding {
    constructor(source: Source | null) {
      super('playbackStatusUpdate', source ? [source] : []);
    }
    replace(source: Source) {
      this.sources = [source];
      this.load();
    }
    remove() {}
  }

  class AudioPlaylist extends Sounding {
    constructor(sources: Source[]) {
      super('playlistStatusUpdate', sources);
    }
    override get currentStatus() {
      return { ...super.currentStatus, currentIndex: this.currentIndex, trackCount: this.sources.length, loop: 'none' };
    }
    set playbackRate(rate: number) {
      this.setPlaybackRate(rate);
    }
    clear() {
      this.pause();
      this.sources = [];
      this.currentIndex = 0;
      this.tell();
    }
    destroy() {}
  }

  /** Somebody speaks into it for two seconds. */
  class AudioRecorder extends Shared {
    /**
     * The random number gives each recorder a file of its own.
     */
    uri = `${cacheFolder}/spoken-${Math.random()}.m4a`;
    private since = 0;

    async prepareToRecordAsync() {
      // The file is there from the preparation on, with 30,000 zero bytes, however long the
      // recording lasts.
      device.files.set(this.uri, new Uint8Array(30_000));
    }
    record() {
      this.since = Date.now();
      did('record');
    }
    async stop() {
      this.since = 0;
    }
    /**
     * Zero in `since` means that nothing is recorded; the difference is then huge, so the level is
     * that of silence. The two seconds are real ones, as `haste` only shortens timers.
     */
    getStatus = () => ({ isRecording: this.since > 0, metering: Date.now() - this.since < 2000 ? -15 : -60 });
  }

  const allowed = () => ({ status: device.microphone ? 'granted' : 'undetermined', granted: device.microphone, canAskAgain: true, expires: 'never' });
  return {
    AudioPlayer,
    AudioPlaylist,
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
