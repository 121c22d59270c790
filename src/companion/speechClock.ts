const stalledAfter = 500;

/** Where a line is that sounds elsewhere and reports its position now and then. */
export class NativeSpeechClock {
  private position = 0;
  private duration = 0;
  private playing = false;
  private advancedAt = 0;

  constructor(private readonly now: () => number = () => performance.now()) {}

  update(position: number, duration: number, playing: boolean) {
    if (position !== this.position || (playing && !this.playing)) this.advancedAt = this.now();
    this.position = position;
    this.duration = duration;
    this.playing = playing;
  }

  get currentTime() {
    return this.position;
  }

  /** The position carried on since the last report. */
  get heardTime() {
    return this.position + (this.playing ? Math.min(stalledAfter, this.now() - this.advancedAt) / 1000 : 0);
  }

  get paused() {
    return !this.playing || this.now() - this.advancedAt > stalledAfter;
  }

  get ended() {
    return this.duration > 0 && this.position >= this.duration;
  }
}
