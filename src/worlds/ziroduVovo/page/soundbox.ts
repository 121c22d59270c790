import { SOUNDS, type SoundName, type Tone } from '../sounds';

declare global {
  interface Window {
    webkitAudioContext?: typeof AudioContext;
  }
}

function play(audio: AudioContext, [pitch, delay, lasts, wave, level]: Tone) {
  const [from, to] = typeof pitch === 'number' ? [pitch, pitch] : pitch;
  const start = audio.currentTime + delay;
  const source = new OscillatorNode(audio, { type: wave });
  const gain = new GainNode(audio, { gain: 0.0001 });
  source.frequency.setValueAtTime(from, start);
  source.frequency.exponentialRampToValueAtTime(Math.max(30, to), start + lasts);
  gain.gain.setValueAtTime(0.0001, start);
  gain.gain.exponentialRampToValueAtTime(level, start + 0.014);
  gain.gain.exponentialRampToValueAtTime(0.0001, start + lasts);
  source.connect(gain).connect(audio.destination);
  source.start(start);
  source.stop(start + lasts + 0.02);
  source.onended = () => {
    source.disconnect();
    gain.disconnect();
  };
}

/** The harbour's own sounds. Where there is no speaker it stays silent, and goes on. */
export function createSoundbox(mayPlay: () => boolean) {
  let audio: AudioContext | undefined;

  function whenAwake(act: (audio: AudioContext) => void) {
    if (!mayPlay()) return;
    try {
      audio ??= new (window.AudioContext ?? window.webkitAudioContext)();
      const context = audio;
      if (context.state === 'running') act(context);
      else context.resume().then(() => mayPlay() && act(context)).catch(() => {});
    } catch {
      // A page may be refused a speaker.
    }
  }

  return {
    /** Phones let a page sound only after a touch. */
    wake: () => whenAwake(() => {}),
    tone: (tone: Tone) => whenAwake((context) => play(context, tone)),
    sound: (name: SoundName) => whenAwake((context) => SOUNDS[name].forEach((tone) => play(context, tone))),
    suspend: () => void audio?.suspend().catch(() => {}),
  };
}
