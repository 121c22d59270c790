/*
 * Records through the browser's MediaRecorder and measures the level on the same stream. An opened
 * microphone shares its stream, recorder, meter and result among its methods: prepare must finish
 * before start, stop fills in what recording hands out, and close lets go of all of it.
 */
import type { Microphone, MicrophoneStatus, Recording } from './microphone';

export type { Microphone, Recording };

const release = (stream?: MediaStream) => stream?.getTracks().forEach((track) => track.stop());
const openStream = () => navigator.mediaDevices.getUserMedia({ audio: true });

export async function microphoneAllowed() {
  try {
    return (await navigator.permissions.query({ name: 'microphone' })).state === 'granted';
  } catch {
    // Not every browser tells without asking.
    return false;
  }
}

export async function askForMicrophone() {
  try {
    // Opening a stream is what makes the browser ask; only the answer matters here, so the stream
    // is let go at once.
    release(await openStream());
    return true;
  } catch {
    return false;
  }
}

/** Reads the loudest moment since about a tenth of a second ago. */
function openMeter(stream: MediaStream) {
  const context = new AudioContext();
  const analyser = new AnalyserNode(context, { fftSize: 4096 });
  const samples = new Float32Array(analyser.fftSize);
  context.createMediaStreamSource(stream).connect(analyser);
  void context.resume();
  return {
    level() {
      // A context that isn't running yet would read as silence, so the level stays unknown.
      if (context.state !== 'running') return undefined;
      analyser.getFloatTimeDomainData(samples);
      const peak = samples.reduce((loudest, sample) => Math.max(loudest, Math.abs(sample)), 0);
      // A peak of 1 gives 0 dB and 0.1 gives -20. Silence has no finite logarithm, so it gets the
      // floor of -160.
      return peak > 0 ? Math.min(0, Math.max(-160, 20 * Math.log10(peak))) : -160;
    },
    close: () => void context.close(),
  };
}

/** The page itself holds what was recorded, so that nothing is left to delete. */
export function openMicrophone(): Microphone {
  let stream: MediaStream | undefined;
  let recorder: MediaRecorder | undefined;
  let meter: ReturnType<typeof openMeter> | undefined;
  let recorded: Blob | null = null;
  let lost = false;
  let closed = false;
  return {
    async prepare() {
      const opened = await openStream();
      // The child left while the browser was still asking.
      if (closed) return release(opened);
      stream = opened;
      meter = openMeter(stream);
      recorder = new MediaRecorder(stream, { audioBitsPerSecond: 64_000 });
    },
    start: () => recorder!.start(),
    status: (): MicrophoneStatus => ({ recording: recorder?.state === 'recording', level: meter?.level(), lost }),
    onLost(listen) {
      const lose = () => {
        lost = true;
        listen();
      };
      // Before prepare has finished there is no track, and nothing would be heard.
      const track = stream?.getAudioTracks()[0];
      // Browsers send this when the source itself ends, not when close stops the track.
      track?.addEventListener('ended', lose);
      return () => track?.removeEventListener('ended', lose);
    },
    stop: () =>
      new Promise((resolve) => {
        // The data event comes before the stop event, so the result is there once the promise
        // resolves.
        recorder!.addEventListener('dataavailable', ({ data }) => (recorded = data));
        recorder!.addEventListener('stop', () => resolve());
        recorder!.stop();
      }),
    recording: (): Recording | null =>
      recorded && { size: recorded.size, type: recorded.type, read: async () => new Uint8Array(await recorded!.arrayBuffer()) },
    async close() {
      closed = true;
      release(stream);
      meter?.close();
      recorded = null;
    },
  };
}
