/** Decides from the microphone's level when a child has finished speaking. It learns how loud the room is on the way. */
const SPEECH_START_WAIT_MS = 30_000;
export const SPEECH_TURN_LIMIT_MS = 60_000;
const SPEECH_PAUSE_MS = 2000;

const openingMs = 500;
/** Frames in a row that make a sound speech. */
const steadyFrames = 3;

const amplitudeOf = (decibels: number) => 10 ** (decibels / 20);

/** A microphone's level in dBFS; anything else says nothing about the room. */
export const isLevel = (level: unknown): level is number => typeof level === 'number' && level >= -160 && level <= 0;

export class SpeechTurnGate {
  heard = false;

  private readonly pauseMs: number;
  private samples = 0;
  private meteredSamples = 0;
  private lastSound = 0;
  private lastInvalid = -Infinity;
  private noise = 0.0005;
  /** The loudest that the child has been for three frames. */
  private speechPeak = 0;
  /** The last three of the voiced frames that came in a row until now. */
  private run: readonly number[] = [];
  private openingLevels: number[] = [];
  private openingFloor: number | undefined;
  private louderFrames = 0;
  private ambientThreshold = 0;

  /** A pause of 1500 ms is for those who wait for an answer; any other wish gives the usual one. */
  constructor({ pauseMs }: { pauseMs?: number } = {}) {
    this.pauseMs = pauseMs === 1500 ? pauseMs : SPEECH_PAUSE_MS;
  }

  /** True when the turn is over. */
  update(level: unknown, elapsedMs: number) {
    this.samples += 1;
    const usable = isLevel(level);
    if (usable) this.listen(level, elapsedMs);
    else {
      this.run = [];
      this.lastInvalid = elapsedMs;
    }
    if (elapsedMs >= SPEECH_TURN_LIMIT_MS) return true;
    if (this.heard) return usable && this.silenceFor(elapsedMs) >= this.pauseMs;
    return elapsedMs >= SPEECH_START_WAIT_MS;
  }

  /** Whether there may be words in the recording: a microphone that tells no level gets the benefit of the doubt. */
  get shouldTranscribe() {
    return this.heard || this.meteredSamples < this.samples * 0.8;
  }

  silenceFor(elapsedMs: number) {
    return this.heard ? Math.max(0, elapsedMs - Math.max(this.lastSound, this.lastInvalid)) : 0;
  }

  private listen(level: number, elapsedMs: number) {
    this.meteredSamples += 1;
    this.learnRoom(level, elapsedMs);
    const amplitude = amplitudeOf(level);
    const threshold = Math.max(0.004, Math.min(0.03, this.noise * 3), this.ambientThreshold, this.speechPeak / 4);
    if (amplitude < threshold) {
      this.run = [];
      this.noise = this.noise * 0.95 + Math.min(amplitude, 0.01) * 0.05;
      return;
    }
    this.run = [...this.run, amplitude].slice(-steadyFrames);
    if (this.run.length === steadyFrames) {
      this.speechPeak = Math.max(this.speechPeak, Math.min(...this.run));
      this.heard = true;
    }
    if (this.heard) this.lastSound = elapsedMs;
  }

  /** A steady hum counts as speech until something is clearly louder than it was at the start. */
  private learnRoom(level: number, elapsedMs: number) {
    if (elapsedMs <= openingMs) this.openingLevels.push(level);
    else if (this.openingFloor === undefined && this.openingLevels.length >= steadyFrames) {
      const sorted = [...this.openingLevels].sort((one, other) => one - other);
      this.openingFloor = sorted[Math.floor(sorted.length / 2)];
    }
    const floor = this.openingFloor ?? Infinity;
    this.louderFrames = level >= floor + 9 ? this.louderFrames + 1 : 0;
    if (this.louderFrames >= steadyFrames) this.ambientThreshold = amplitudeOf(floor + 6);
  }
}
