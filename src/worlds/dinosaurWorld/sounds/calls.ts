import { bytesOf } from '../../../lib/page/clips';
import { SPECIES } from '../species';
import { CALL_TIMES } from './callTimes';

interface Voice {
  key: number | 'hatchling';
  source: AudioBufferSourceNode;
  gain: GainNode;
  fading: boolean;
}

interface Call {
  audio: AudioContext;
  output: AudioNode;
  index: number;
  young: boolean;
  pan: number;
  volume: number;
  /** Asked again when the call is about to sound. */
  allowed(): boolean;
}

const repeatsAfter = 0.42;
const voicesAtOnce = 3;

/** One recording holds two takes of each call. An animal never sounds twice at once; several answer one another. */
export function createCalls(recording: string) {
  const voices = new Set<Voice>();
  const tickets = new Map<Voice['key'], { at: number; take: number }>();
  let generation = 0;
  let decoding: Promise<AudioBuffer> | undefined;

  function decoded(audio: AudioContext) {
    decoding ??= audio.decodeAudioData(bytesOf(recording)).catch((error: unknown) => {
      decoding = undefined;
      throw error;
    });
    return decoding;
  }

  function fade(voice: Voice, audio: AudioContext) {
    voice.fading = true;
    voice.gain.gain.setTargetAtTime(0.0001, audio.currentTime, 0.014);
    voice.source.stop(audio.currentTime + 0.07);
  }

  return {
    prepare: (audio: AudioContext) => void decoded(audio).catch(() => {}),

    async play({ audio, output, index, young, pan, volume, allowed }: Call) {
      const key = young ? 'hatchling' : index;
      const before = tickets.get(key);
      if (before && audio.currentTime - before.at < repeatsAfter) return;
      const take = before ? 1 - before.take : index % 2;
      const ticket = { at: audio.currentTime, take };
      tickets.set(key, ticket);
      const asked = generation;
      const buffer = await decoded(audio).catch(() => null);
      if (!buffer || asked !== generation || tickets.get(key) !== ticket || !allowed() || audio.state !== 'running') return;

      for (const voice of voices) if (voice.key === key && !voice.fading) fade(voice, audio);
      const sounding = [...voices].filter(({ fading }) => !fading);
      if (sounding.length >= voicesAtOnce) fade(sounding[0]!, audio);

      const [start, lasts] = CALL_TIMES[young ? 'peep' : SPECIES[index]!.call][take]!;
      const playbackRate = (young ? 1.1 : 0.83 + 0.022 * ((7 * index) % 16)) * (take ? 0.99 : 1.015);
      const source = new AudioBufferSourceNode(audio, { buffer, playbackRate });
      const gain = new GainNode(audio, { gain: volume });
      const panner = 'createStereoPanner' in audio ? new StereoPannerNode(audio, { pan: Math.min(0.8, Math.max(-0.8, pan)) }) : undefined;
      source.connect(gain);
      if (panner) gain.connect(panner).connect(output);
      else gain.connect(output);
      const voice: Voice = { key, source, gain, fading: false };
      voices.add(voice);
      source.onended = () => {
        voices.delete(voice);
        gain.disconnect();
        panner?.disconnect();
      };
      source.start(0, start, lasts);
    },

    stop() {
      generation += 1;
      tickets.clear();
      for (const { source } of voices) source.stop();
      voices.clear();
    },
  };
}
