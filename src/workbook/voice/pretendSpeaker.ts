/** For tests: the audio library of a device on which the test itself says what is heard. */

interface Told {
  currentTime?: number;
  playing?: boolean;
  isBuffering?: boolean;
  didJustFinish?: boolean;
  error?: string;
  currentIndex?: number;
  trackCount?: number;
  loop?: string;
  isLoaded?: boolean;
  duration?: number;
}

/**
 * Shared by the tests and the pretend library. Opening a player replaces `tell`, so an earlier
 * player can no longer be told anything; `log` and `faults` stay until a test changes them.
 */
export const speaker = {
  /** What the app did with its players, in order. */
  log: [] as string[],
  /** Makes the named step fail with this message. */
  faults: new Map<string, string>(),
  /** The last player's report. */
  tell: (_status: Told) => {},
};

/**
 * One object serves as player and as playlist, so it has the steps of both.
 */
function openPretend(sources: readonly unknown[]) {
  const status = { currentTime: 0, playing: false, isBuffering: false, didJustFinish: false, currentIndex: 0, trackCount: sources.length, loop: 'none', isLoaded: true, duration: 3 };
  let report = (_status: object) => {};
  // What was told stays until told otherwise, except `didJustFinish`, which holds for a single
  // report.
  speaker.tell = (told) => report(Object.assign(status, { didJustFinish: false }, told));
  // Logs first and fails second, so a failed step is in the log too, while the status stays
  // unchanged: a `clear` that fails leaves its tracks in the list.
  const step = (name: string, change: Partial<typeof status> = {}) => () => {
    speaker.log.push(name);
    const fault = speaker.faults.get(name);
    if (fault) throw new Error(fault);
    Object.assign(status, change);
  };
  speaker.log.push(`open ${sources.join()}`);
  return {
    play: step('play', { playing: true }),
    pause: step('pause', { playing: false }),
    remove: step('remove'),
    clear: step('clear', { trackCount: 0 }),
    destroy: step('destroy'),
    release: step('release'),
    setPlaybackRate: (rate: number) => speaker.log.push(`rate ${rate}`),
    set playbackRate(rate: number) {
      speaker.log.push(`rate ${rate}`);
    },
    get playing() {
      return status.playing;
    },
    get currentStatus() {
      return status;
    },
    // Holds one listener; a second would replace the first. After `remove`, reports go nowhere.
    addListener(_event: string, next: typeof report) {
      report = next;
      return { remove: () => void (report = () => {}) };
    },
  };
}

export const createAudioPlayer = (source: unknown) => openPretend([source]);
export const createAudioPlaylist = ({ sources }: { sources: readonly unknown[] }) => openPretend(sources);
export const setAudioModeAsync = async () => {};
