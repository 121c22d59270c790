/** Notes how long a child waits for each stage of a spoken turn. */
type Record = Readonly<{ [name: string]: string | number }>;
type CaptureEnd = 'manual-send' | 'capture-limit' | 'meter-pause' | 'no-speech';

const write = (record: Record) => console.info('[Tembari voice timing]', JSON.stringify(record));

export function voiceLatency(now: () => number = () => performance.now(), log: (record: Record) => void = write) {
  const begun = new Map<string, number>();
  // The end of the latest recording, kept until the first sound that follows it has been logged.
  let capture: { at: number; reason: CaptureEnd; silenceMs: number } | undefined;

  // A start is used up by its end, so a second end, or one without a beginning, logs nothing.
  const end = (stage: string, as = stage) => {
    const start = begun.get(stage);
    if (start === undefined) return;
    begun.delete(stage);
    log({ stage: as, elapsedMs: Math.max(0, Math.round(now() - start)) });
  };
  return {
    reset() {
      begun.clear();
      capture = undefined;
    },
    captureEnded(reason: CaptureEnd, silenceMs = 0) {
      // Silence belongs to a pause in the level alone; the other ends store 0.
      capture = { at: now(), reason, silenceMs: reason === 'meter-pause' ? Math.max(0, silenceMs) : 0 };
    },
    /** The first time counts. */
    begin(stage: string) {
      if (!begun.has(stage)) begun.set(stage, now());
    },
    end: (stage: string) => end(stage),
    /** The companion's voice sounds. */
    firstAudio() {
      end('voice', 'voice-first-audio');
      if (!capture) return;
      const { at, reason, silenceMs } = capture;
      // Forgotten before the log, so that the next sounds of the same answer aren't taken for the
      // first.
      capture = undefined;
      const afterCaptureMs = Math.max(0, Math.round(now() - at));
      const silence = Math.round(silenceMs);
      // A voice 1500 ms after a capture that closed on 2000 ms of silence gives 3500 ms since the
      // estimated end of speech.
      log({
        stage: 'first-audio',
        afterCaptureMs,
        endpointBasis: reason,
        ...(reason === 'meter-pause' && { afterEstimatedSpeechMs: afterCaptureMs + silence, estimatedSilenceMs: silence }),
      });
    },
  };
}
export type VoiceLatency = ReturnType<typeof voiceLatency>;
